#pragma once

#include <optional>
#include <string>
#include <vector>

#include "core/Enumerations.h"
#include "engine/Record.h"

namespace game {

/// A thing on the stage of a demonstration: a row of coins, an icon, or a slot. Places are counted from the stage's
/// middle.
struct DemonstrationPiece {
    std::string Name;
    float X = 0, Y = 0;
    std::vector<int> Coins;  ///< their numbers, bottom first
    std::string Icon;
    float Width = 0, Height = 0;  ///< of the icon or slot
    bool IsGlow = false;          ///< the light around a slot that can merge
    bool IsHidden = false;        ///< at the beginning
    FIELDS(Name, X, Y, Coins, Icon, Width, Height, IsGlow, IsHidden)
};

/// What is left out stays as it is.
struct DemonstrationMove {
    std::string Piece;
    float Seconds = 0.3f;
    float Delay = 0;
    std::vector<float> To;
    std::optional<float> Scale;
    std::optional<float> Angle;
    std::optional<bool> IsShown;
    bool ToFront = false;  ///< right behind the last piece, which is the hand
    FIELDS(Piece, Seconds, Delay, To, Scale, Angle, IsShown, ToFront)
};

/// Shows what a booster does, on the panel that offers it.
struct DemonstrationPlay {
    std::vector<DemonstrationPiece> Pieces;             ///< from back to front
    std::vector<std::vector<DemonstrationMove>> Steps;  ///< the moves of a step begin together
    FIELDS(Pieces, Steps)

    /// Throws when there is none, or one that moves unknown pieces.
    static const DemonstrationPlay& Of(BoosterTypes type);
};

}  // namespace game
