#pragma once

#include "features/boosters/BoosterKind.h"

namespace game {

/// The player's boosters of one kind, the same ones in all modes. Throws for kinds that can't be owned.
class BoosterStock {
public:
    explicit BoosterStock(BoosterTypes type) : _kind(BoosterKind::Of(type)) {}

    const BoosterKind& Kind() const { return _kind; }
    int Count() const;
    bool IsUnlocked() const;
    /// Opens the booster to the player for good.
    void Unlock();
    /// What that many cost.
    int Price(int count) const;

    /// Adds, takes (a negative `value`, which counts as used), or with `additive` off sets the count.
    void ChangeAmount(int value, bool additive, bool updateButtons = true);
    /// Adds or takes, without counting uses for the checkpoint.
    void ChangeAmountUncounted(int value);
    /// A welcome that the player gets once; the preference `marker` says that he has it.
    void GiveOnce(const char* marker, int count);
    /// Gives boosters, for the level's money when they are bought. False: nothing was given.
    bool ObtainBooster(int obtainCount, BoosterPurchasedSubTypes boosterPurchasedSubTypes);

    /// Tells that one was used.
    void ReportUse() const;
    /// Tells that the player was refused for want of money.
    void ReportNotEnoughMoney() const;

private:
    void Change(int value, bool additive, bool updateButtons);
    bool Buy(int count);
    void Report(BoosterSubTypes what, BoosterPurchasedSubTypes how, int count) const;

    const BoosterKind& _kind;
};

}  // namespace game
