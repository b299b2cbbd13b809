/*
 * Keeps for one kind of special coin the stage from which it may be dealt and whether it is
 * active, and gives each kind its own singleton. The base class holds the logic and receives its
 * kind through the constructor. The template only supplies that kind, so each alias names a
 * separate object with its own state and subscriptions.
 */
#pragma once

#include "core/Engine.h"
#include "core/Enumerations.h"

namespace game {

struct LevelUpEParams;

/// Decides from which checkpoint on a kind of special coin may be dealt, and announces its first unlock.
class InGameElementActivationController : public Component {
public:
    explicit InGameElementActivationController(CoinUsageType kind) : _kind(kind) {}

    int GetActivationStage() const { return _activationStage; }
    bool IsActivated() const { return _isActive; }
    void ActivateInGameElement();

    void OnCreated() override;
    void OnEnabled() override;
    void OnDisabled() override;

private:
    void CheckActivationConditions(const LevelUpEParams& checkpoint);
    void CheckSavedStage();

    CoinUsageType _kind;
    // Goes from false to true only; nothing in the class sets it back.
    bool _isActive = false;
    // Stays -1 until OnCreated has run, and also after it when the kind is not dealt.
    int _activationStage = -1;
};

template <CoinUsageType Kind>
class ActivationController final : public Singleton<ActivationController<Kind>, InGameElementActivationController> {
public:
    ActivationController() : Singleton<ActivationController<Kind>, InGameElementActivationController>(Kind) {}
};
using HiddenCoinActivationController = ActivationController<CoinUsageType::HiddenCoin>;
using IcedCoinActivationController = ActivationController<CoinUsageType::IcedCoin>;
using RainbowCoinActivationController = ActivationController<CoinUsageType::Rainbow>;
using StickedCoinActivationController = ActivationController<CoinUsageType::StickedCoin>;

}  // namespace game
