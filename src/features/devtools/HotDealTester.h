#pragma once

#include <string>

#include "core/Engine.h"

namespace engine {
class Label;
}

namespace game {

/// A clock of its own, with which testers look ahead at the week's deals.
class HotDealTester : public Component {
public:
    Ref<Label> logText;

    void OnFirstFrame() override { _testTime = Time::Now(); }
    void OnFrame() override;
    void Advance(int minutes);
    /// Clock, phase and what remains of it.
    static std::string Describe(DateTime time);

private:
    void LogCurrentState();

    DateTime _testTime;
    float _timer = 1;
};

}  // namespace game
