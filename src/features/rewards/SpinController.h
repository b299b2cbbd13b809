#pragma once

#include <optional>
#include <vector>

#include "core/Engine.h"
#include "core/records/Gifts.h"

namespace game {

struct GameStateChangedEParams;
struct LevelUpEParams;

/// The rules of the daily spin wheel: when it is offered, what it gives, and that each prize that was hit is given once,
/// even when the game ends before the player has claimed it.
class SpinController : public Singleton<SpinController> {
public:
    /// Whether the player has come far enough.
    static bool SpinIsActive();
    /// The same, while the feature is switched on.
    static bool IsOpen();

    static bool GetHasDailyFreeSpin();
    static void SetHasDailyFreeSpin(bool value);
    /// How often the wheel was spun today.
    int SpinStep() const;

    const std::vector<SpinItemInject>& GetPrizes() const { return _prizes; }
    /// Chooses a prize, which then waits for its claim. None when there is no spin left, or a prize waits.
    std::optional<int> Spin(bool isFree);
    /// The same for a player who has closed the wheel: he gets the prize in a gift box.
    void SpinUnseen();
    const std::optional<SpinItemInject>& GetPrize() const { return _prize; }
    void DoublePrize();
    void ClaimPrize();
    /// Beside the one that waits.
    static void GivePrize(const SpinItemInject& prize);

    void OnCreated() override;
    void OnEnabled() override;
    void OnFirstFrame() override;
    void OnDisabled() override;

private:
    void OnLevelUp(const LevelUpEParams* stage);
    void OnGameStateChanged(const GameStateChangedEParams& change);
    void OnNewDay();
    void HandOutPrize();
    void Keep(std::optional<SpinItemInject> prize);

    std::vector<SpinItemInject> _prizes;
    std::optional<SpinItemInject> _prize;
};

}  // namespace game
