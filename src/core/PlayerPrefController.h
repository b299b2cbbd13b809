/*
 * Turns enumerators into preference keys by their names and picks the storage call from the
 * value's type at compile time.
 */
#pragma once

#include <string>
#include <type_traits>

#include "engine/Names.h"
#include "engine/Preferences.h"

namespace game {

// Values are stored under these names, so renaming an entry cuts it off from what is already
// saved, while the order is free.
enum class PlayerPrefKeys : unsigned char {
    TEST_KEY_1,
    TEST_KEY_2,
    TEST_KEY_3,
    TEST_KEY_4,
    TUTORIAL_LIST_INDEX,
    TUTORIAL_STEP_INDEX,
    SESSION_COUNT,
    TIMER_LEVEL,
    ANALYTIC_EVENT_QUEU_STARTED,
    TOTAL_PLAY_TIME,
    LEVEL_ATTEMPT_COUNT,
    INSTALL_DATE,
    INSTALL_VERSION,
    LAST_OPEN_DATE,
    DAY_SERIES,
    BUILD_TYPE_SET_TO_DEVELOPMENT,
    DAILY_BONUS_LAST_DAY
};

/// Preferences whose keys are names of an enumeration. Whole numbers, decimals and texts.
struct PlayerPrefController {
    template <class T>
    static void Set(PlayerPrefKeys key, const T& value) {
        using engine::Preferences;
        // Only exactly int and float are stored as numbers; a value of another type goes to
        // SetText and has to fit there.
        if constexpr (std::is_same_v<T, int>)
            Preferences::SetInt(engine::EnumName(key), value);
        else if constexpr (std::is_same_v<T, float>)
            Preferences::SetFloat(engine::EnumName(key), value);
        else
            Preferences::SetText(engine::EnumName(key), value);
    }

    /// A missing one is stored with its default.
    template <class T>
    static T Get(PlayerPrefKeys key, const T& defaultValue) {
        using engine::Preferences;
        // The first default sticks: after Get(SESSION_COUNT, 5) with nothing stored,
        // Get(SESSION_COUNT, 9) still gives 5, and Contains is true from then on.
        if (!Contains(key)) Set(key, defaultValue);
        if constexpr (std::is_same_v<T, int>)
            return Preferences::GetInt(engine::EnumName(key), defaultValue);
        else if constexpr (std::is_same_v<T, float>)
            return Preferences::GetFloat(engine::EnumName(key), defaultValue);
        else
            return Preferences::GetText(engine::EnumName(key), defaultValue);
    }

    static bool Contains(PlayerPrefKeys key) { return engine::Preferences::Has(engine::EnumName(key)); }
};

}  // namespace game
