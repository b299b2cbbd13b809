layout(location = 0) in vec4 position;
layout(location = 1) in vec2 picture;
layout(location = 2) in vec4 color;
layout(location = 3) in float greyness;

out vec2 place;
out vec4 tint;
out float grey;

void main() {
    place = picture;
    tint = color;
    grey = greyness;
    gl_Position = position;
}
