#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/Pose.h"
#include "engine/Record.h"

namespace game {

using engine::vec4;

/// How the camera stands to a table: above it and before its middle, looking down by an angle.
struct TableView {
    float Height = 0;
    float Distance = 0;
    float Angle = 0;
    float FieldOfView = 0;
    FIELDS(Height, Distance, Angle, FieldOfView)
};

struct TraySize {
    float Width = 0;
    float Length = 0;
    float Corner = 0;
    FIELDS(Width, Length, Corner)
};

/// The places of a slot run towards the player; each lies a little higher than the one before, all leaning towards him.
struct PlaceRow {
    int Count = 0;
    float First = 0;
    float Height = 0;
    float Step = 0;
    float Rise = 0;
    float Lean = 0;
    FIELDS(Count, First, Height, Step, Rise, Lean)
};

struct CoinSize {
    float Radius = 0;
    float Thickness = 0;
    FIELDS(Radius, Thickness)
};

/// Where everything on a table stands, and how it is coloured: `assets/board.json`.
struct BoardLayout {
    std::vector<float> Columns;      ///< x of the slots of a row
    std::vector<float> Rows;         ///< z of each row, in the order of the slots' indices
    std::vector<int> RentableSlots;  ///< indices, those tried first in front
    TraySize Tray;
    PlaceRow Places;
    CoinSize Coin;
    TableView ViewOf10Slots;
    TableView ViewOf15Slots;
    std::map<std::string, std::string> Colors;
    FIELDS(Columns, Rows, RentableSlots, Tray, Places, Coin, ViewOf10Slots, ViewOf15Slots, Colors)

    static const BoardLayout& Get();
};

/// A colour of the layout by its name.
vec4 BoardColor(const std::string& name);

}  // namespace game
