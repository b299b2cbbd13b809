layout(location = 0) in vec3 position;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;

uniform mat4 toClip;

void main() {
    vec4 place = vec4(position, 1);
    gl_Position = toClip * vec4(dot(rowX, place), dot(rowY, place), dot(rowZ, place), 1);
}
