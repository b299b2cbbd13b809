#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

class DailyUsageSystemCustom;
class GenericTimedUsageSystem;

/// Charges that come back within seconds and a few uses a day, for developers to spend.
class UsageTester : public Singleton<UsageTester> {
public:
    void OnCreated() override;

    /// How many are left, and the time to the next.
    std::string Charges() const;
    void UseCharge();
    std::string UsesToday() const;
    void UseToday();

private:
    Ref<GenericTimedUsageSystem> _charges;
    Ref<DailyUsageSystemCustom> _daily;
};

}  // namespace game
