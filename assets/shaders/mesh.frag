in vec4 albedo;
in vec4 light;
in vec4 shadow;
#ifdef FACE
in vec2 facePlace;
uniform sampler2D faces;
#endif

uniform mediump sampler2DShadow shadowMap;
uniform vec3 sunColor;
uniform float shadowStrength;
uniform float texel;

out vec4 result;

void main() {
    vec3 place = shadow.xyz;
#ifdef FAST
    float lit = (texture(shadowMap, place + vec3(-0.75, -0.5, 0) * texel) + texture(shadowMap, place + vec3(0.75, 0.5, 0) * texel)) * 0.5;
#else
    float lit = 0.0;
    for (int i = 0; i < 8; ++i) {
        float angle = float(i) * 2.4;
        lit += texture(shadowMap, place + vec3(cos(angle), sin(angle), 0) * (sqrt(float(i) + 0.5) * texel)) * 0.125;
    }
#endif
    lit = 1.0 - shadowStrength * (1.0 - lit);

    vec3 own = albedo.rgb;
#ifdef FACE
    vec3 signs = texture(faces, facePlace).rgb;   // white, lighter, darker
    own = mix(own, vec3(1), signs.g);
    own *= 1.0 - signs.b;
    own = mix(own, vec3(1), signs.r);
#endif
    // The sun's part is taken away by shadows, and a little of the soft light too.
    vec3 seen = own * (light.rgb * (0.6 + 0.4 * lit) + sunColor * (light.a * lit)) + shadow.w * lit;
    result = vec4(seen * albedo.a, albedo.a);
}
