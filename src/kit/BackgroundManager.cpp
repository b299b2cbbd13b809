/*
 * Turns the theme's background colours into materials, gives them out by table number, and keeps
 * colour choices in Preferences under one key per index.
 */
#include "kit/BackgroundManager.h"

#include "core/GetSetPlayerDataValues.h"
#include "engine/Preferences.h"
#include "kit/ThemeData.h"

namespace game {

namespace {

std::string Key(int index) { return "BackgroundColor_" + std::to_string(index); }

}  // namespace

void BackgroundManager::OnCreated() {
    for (vec4 color : ReadThemeData().backgrounds) _backgroundMaterials.push_back({.Color = color});
}

const Material& BackgroundManager::GetBackgroundSprite() const {
    // Table numbers start at 1, so with 6 backgrounds table 7 gives 6 % 6 = 0, the first again.
    auto table = static_cast<std::size_t>(GetSetPlayerDataValues::GetCurrentTableNumber() - 1);
    return _backgroundMaterials.at(table % _backgroundMaterials.size());
}

void BackgroundManager::ChangeButtonColor(int index) {
    // An index without a stored choice stands for itself: index 2 moves to 3 at its first change.
    int choice = Preferences::GetInt(Key(index), index) + 1;
    Preferences::SetInt(Key(index), choice >= static_cast<int>(_backgroundMaterials.size()) ? 0 : choice);
}

std::string BackgroundManager::GetColorNameByIndex(int index) const {
    int choice = Preferences::GetInt(Key(index), index);
    std::string_view name = choice < 0 ? "" : EnumName(static_cast<BackgroundColorType>(choice));
    return name.empty() ? "Invalid" : std::string(name);
}

}  // namespace game
