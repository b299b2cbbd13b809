#pragma once

namespace engine {
class GameObject;
}

namespace game {

class BoosterTutorialBase;
class ChallengeModeUI;

/// The boosters' controllers.
void AddBoosters();
/// The hammer, below the camera's rig: it hangs over whatever table is in play.
void AddHammer(engine::GameObject& rig);
/// The bar of boosters, and above it the hints of those that wait for a tap.
void AddBoosterBar(engine::GameObject& column);
/// The boosters of the challenge screen, with their hints.
void AddChallengeBoosterBar(engine::GameObject& column, ChallengeModeUI& screen);
/// The panel that sells boosters and those that introduce them.
void AddBoosterPopups(engine::GameObject& canvas);

/// Dresses the panel that introduces a booster.
void BuildBoosterTutorial(BoosterTutorialBase& panel, const char* title, const char* sentence);

}  // namespace game
