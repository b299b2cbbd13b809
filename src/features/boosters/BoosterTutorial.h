#pragma once

#include "features/boosters/BoosterKind.h"
#include "kit/QueuedPanel.h"

namespace game {

/// Introduces a booster that the player has just been given: shows what it does, then sends the player to its button.
class BoosterTutorialBase : public QueuedPanel {
public:
    BoosterTutorialBase(BoosterTypes type, const char* name) : QueuedPanel(name), _type(type) { SetPriority(1); }

    Ref<GameObject> ClaimVirtualIcon;  ///< flies to the booster's button
    Ref<GameObject> claimButton;       ///< comes after a second

    BoosterTypes Type() const { return _type; }

    void OnCreated() override { _iconPlace = ClaimVirtualIcon->Rect().AnchoredPosition(); }
    void OnEnabled() override;
    /// Works once each time the panel opens.
    void Claim();

protected:
    /// The button that the booster's icon flies to, or null.
    virtual GameObject* ClaimTarget() const;
    /// The icon has arrived.
    virtual void OnClaimed();
    void OnClosing() override;

private:
    StepSequence ShowClaimButtonLater();

    BoosterTypes _type;
    vec2 _iconPlace{0};
    bool OnlyOnceClickedClaimButton = false;
};

template <BoosterTypes Type>
class BoosterTutorial final : public Singleton<BoosterTutorial<Type>, BoosterTutorialBase> {
public:
    static constexpr BoosterTypes kType = Type;
    explicit BoosterTutorial(const char* name) : Singleton<BoosterTutorial<Type>, BoosterTutorialBase>(Type, name) {}
};

using FreeMoveTutorial = BoosterTutorial<BoosterTypes::FREE_MOVE>;
using ShuffleTutorial = BoosterTutorial<BoosterTypes::SHUFFLE>;
using HammerTutorial = BoosterTutorial<BoosterTypes::HAMMER>;

}  // namespace game
