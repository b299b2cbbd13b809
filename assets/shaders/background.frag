in float height;

uniform vec3 top;
uniform vec3 middle;
uniform vec3 bottom;

out vec4 result;

void main() {
    vec3 color = height > 0.5 ? mix(middle, top, smoothstep(0.5, 1.0, height)) : mix(bottom, middle, smoothstep(0.0, 0.5, height));
    // Breaks up the steps between neighbouring shades.
    float noise = fract(52.98 * fract(dot(gl_FragCoord.xy, vec2(0.0671, 0.00584)))) - 0.5;
    result = vec4(color + noise / 255.0, 1);
}
