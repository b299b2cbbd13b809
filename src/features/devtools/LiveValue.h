#pragma once

#include <span>
#include <string>

#include "core/Engine.h"

namespace game {

/// A value of the game that testers see on a button and change by pressing it.
struct LiveValue {
    const char* name;
    std::string (*value)();
    void (*change)();

    static std::span<const LiveValue> All();
};

/// Makes its object's label follow a value.
class LiveText : public Component {
public:
    explicit LiveText(const LiveValue& value) : _value(value) {}
    void OnFrame() override;

private:
    LiveValue _value;
};

}  // namespace game
