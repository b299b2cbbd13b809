#pragma once

#include <string>

#include "engine/Pose.h"

namespace engine {

/// A shader pair of ASSETS_DIR "shaders/NAME.vert" and ".frag".
class GlProgram {
public:
    /// `defines` are lines put in front of both. Throws std::runtime_error with the compiler's words.
    explicit GlProgram(const std::string& name, const std::string& defines = "");
    ~GlProgram();
    GlProgram(const GlProgram&) = delete;

    /// Setting values below needs it to be in use.
    void Use() const;
    void Set(const char* name, const glm::mat4& value) const;
    void Set(const char* name, vec3 value) const;
    void Set(const char* name, float value) const;
    void SetTexture(const char* name, int unit) const;

private:
    unsigned _program = 0;
};

}  // namespace engine
