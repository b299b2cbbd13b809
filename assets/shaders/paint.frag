in vec2 place;
in vec4 tint;
in float grey;

uniform sampler2D pictures;

out vec4 result;

void main() {
    vec4 color = textureLod(pictures, place, 0.0) * tint;
    result = vec4(mix(color.rgb, vec3(dot(color.rgb, vec3(0.35, 0.5, 0.15)) * 0.85), grey), color.a);
}
