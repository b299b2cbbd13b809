/*
 * Gives developers two limited counters to spend, one whose charges refill on a timer and one with
 * a number of uses a day. OnCreated builds and initializes both on objects of their own; it has to
 * run before the other methods, which use the two references unchecked.
 */
#include "features/devtools/UsageTester.h"

#include "core/DailyUsageSystemCustom.h"
#include "core/GenericTimedUsageSystem.h"

namespace game {

void UsageTester::OnCreated() {
    _charges = &GameObject::Create("Charges", &Object())
                    .Add<GenericTimedUsageSystem>(
                        TimerConfig{.TimerID = "Developer", .MaxCharges = 3, .ReplenishDuration = 10});
    _charges->Initialize();
    _daily = &GameObject::Create("DailyUses", &Object())
                  .Add<DailyUsageSystemCustom>(DailyUsageConfig{.UniqueKey = "Developer", .MaxDailyUsage = 5});
    _daily->Initialize();
}

std::string UsageTester::Charges() const {
    return std::to_string(_charges->CurrentCharges()) + " " + _charges->FormattedRemainingTime();
}

void UsageTester::UseCharge() { _charges->TryUseCharge(); }

std::string UsageTester::UsesToday() const { return std::to_string(_daily->GetRemainingCount()); }

void UsageTester::UseToday() { _daily->TryUse(); }

}  // namespace game
