/*
 * Builds an OpenGL program from a vertex and a fragment shader file and sets its uniforms. The
 * constructor compiles both through `Compile`, links them and throws with the driver's log if a
 * step fails. The setters look up the name on each call and write to whichever program is in use,
 * so `Use` has to come first.
 */
#include "engine/render/GlProgram.h"

#include <GLES3/gl3.h>

#include <fstream>
#include <sstream>
#include <stdexcept>

#include "engine/AssetPaths.h"

namespace engine {

namespace {

unsigned Compile(GLenum kind, const std::string& file, const std::string& defines) {
    std::ifstream stream(file);
    if (!stream) throw std::runtime_error("shader " + file + " is missing");
    std::stringstream text;
    // The version line must open the source, so the files can't bring their own. Line numbers in
    // the log also count this header and the defines.
    text << "#version 300 es\nprecision highp float;\nprecision highp int;\n" << defines << stream.rdbuf();
    // Kept in a variable, as `start` points into it until OpenGL has copied the text.
    const std::string source = text.str();
    const char* start = source.c_str();
    const unsigned shader = glCreateShader(kind);
    glShaderSource(shader, 1, &start, nullptr);
    glCompileShader(shader);
    int isGood = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &isGood);
    if (isGood) return shader;
    char log[2000] = "";
    glGetShaderInfoLog(shader, sizeof log, nullptr, log);
    throw std::runtime_error("shader " + file + ": " + log);
}

}  // namespace

GlProgram::GlProgram(const std::string& name, const std::string& defines) : _program(glCreateProgram()) {
    const std::string path = std::string(ASSETS_DIR) + "/shaders/" + name;
    for (const unsigned shader :
         {Compile(GL_VERTEX_SHADER, path + ".vert", defines), Compile(GL_FRAGMENT_SHADER, path + ".frag", defines)}) {
        glAttachShader(_program, shader);
        // Only marks the shader: it lives on while attached and goes with the program.
        glDeleteShader(shader);
    }
    glLinkProgram(_program);
    int isGood = 0;
    glGetProgramiv(_program, GL_LINK_STATUS, &isGood);
    if (isGood) return;
    char log[2000] = "";
    glGetProgramInfoLog(_program, sizeof log, nullptr, log);
    throw std::runtime_error("shader " + name + ": " + log);
}

GlProgram::~GlProgram() { glDeleteProgram(_program); }

void GlProgram::Use() const { glUseProgram(_program); }

// A name the program doesn't use gives location -1, which OpenGL ignores silently; this holds for
// all setters. GLM stores columns first as OpenGL does, hence no transposing.
void GlProgram::Set(const char* name, const glm::mat4& value) const {
    glUniformMatrix4fv(glGetUniformLocation(_program, name), 1, GL_FALSE, &value[0][0]);
}
void GlProgram::Set(const char* name, vec3 value) const {
    glUniform3f(glGetUniformLocation(_program, name), value.x, value.y, value.z);
}
void GlProgram::Set(const char* name, float value) const { glUniform1f(glGetUniformLocation(_program, name), value); }
// Takes the number of the texture unit, such as 0 for GL_TEXTURE0, not the texture's name.
void GlProgram::SetTexture(const char* name, int unit) const {
    glUniform1i(glGetUniformLocation(_program, name), unit);
}

}  // namespace engine
