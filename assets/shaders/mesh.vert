layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 face;
layout(location = 4) in vec4 rowX;
layout(location = 5) in vec4 rowY;
layout(location = 6) in vec4 rowZ;
layout(location = 7) in vec4 tint;
layout(location = 8) in vec4 look;   // gloss, rim, emission, cell of the face

uniform mat4 toClip;
uniform mat4 toShadow;
uniform vec3 eye;
uniform vec3 toLight;
uniform vec3 sky;
uniform vec3 ground;

out vec4 albedo;
out vec4 light;    // soft light, and how much the sun's is turned to us
out vec4 shadow;   // place in the shadow map, and the shine
#ifdef FACE
out vec2 facePlace;
#endif

void main() {
    vec3 world = vec3(dot(rowX, vec4(position, 1)), dot(rowY, vec4(position, 1)), dot(rowZ, vec4(position, 1)));
    // Divided by the squared scale, so that normals stay upright on stretched objects.
    vec3 columnX = vec3(rowX.x, rowY.x, rowZ.x), columnY = vec3(rowX.y, rowY.y, rowZ.y), columnZ = vec3(rowX.z, rowY.z, rowZ.z);
    vec3 up = normalize(columnX * (normal.x / max(dot(columnX, columnX), 1e-9)) +
                        columnY * (normal.y / max(dot(columnY, columnY), 1e-9)) +
                        columnZ * (normal.z / max(dot(columnZ, columnZ), 1e-9)));
    vec3 toEye = normalize(eye - world);
    float sun = max(dot(up, toLight) * 0.8 + 0.18, 0.0);   // softened, so that turned coins keep their colour
    float shine = look.x * pow(max(dot(up, normalize(toEye + toLight)), 0.0), 48.0);
    float rim = look.y * pow(1.0 - max(dot(up, toEye), 0.0), 3.0) * (0.5 + 0.5 * up.y);

    albedo = color * tint;
    light = vec4(mix(mix(ground, sky, up.y * 0.5 + 0.5), vec3(1), look.z), sun * (1.0 - look.z));
    shadow = vec4((toShadow * vec4(world + up * 0.03, 1)).xyz * 0.5 + 0.5, shine + rim);
#ifdef FACE
    vec2 cell = vec2(mod(look.w, 8.0), floor(look.w / 8.0));
    facePlace = (cell + 0.5 + vec2(0.48, -0.48) * face) / 8.0;
#endif
    gl_Position = toClip * vec4(world, 1);
}
