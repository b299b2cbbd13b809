/*
 * Builds a small stage of coins, icons and slots from a DemonstrationPlay and animates it in an
 * endless loop. OnCreated makes the pieces once and files them by name, and the moves find them by
 * that name. Each round starts with Reset, then runs the steps one after another, with the moves
 * of a step side by side.
 */
#include "features/boosters/BoosterDemonstration.h"

#include <algorithm>

#include "engine/ui/Image.h"
#include "features/boosters/DemonstrationPlay.h"
#include "kit/pieces/Pieces.h"
#include "table/board/coins/CoinHold2.h"
#include "table/board/coins/GameDataContainer.h"

namespace game {

namespace {

using namespace kit;

constexpr float kCoinSize = 118;
constexpr float kCoinStep = 34;

void AddCoins(GameObject& piece, const std::vector<int>& numbers) {
    float y = 0;
    for (int number : numbers) {
        // Coins are numbered from 1 but looked up from 0, so coin 5 takes its color from entry 4.
        const vec4 color =
            GameDataContainer::Instance()->GetCalculatedAndSelectedCoinInfo(number - 1).newCoinMaterial.Color;
        AddCoinPicture(piece, color, std::to_string(number), {.position = {0, y}, .size = vec2(kCoinSize)});
        // The step is smaller than a coin, so the coins overlap like a stack: the third one lies
        // at -68.
        y -= kCoinStep;
    }
}

GameObject& AddPiece(GameObject& stage, const DemonstrationPiece& piece) {
    const vec2 size(piece.Width, piece.Height);
    GameObject& object = AddObject(stage, piece.Name, {.size = size});
    AddCoins(object, piece.Coins);
    // The first match wins: an icon, then a glow, then an empty slot. A piece that has coins and
    // neither of the first two gets no further picture.
    if (!piece.Icon.empty())
        AddIcon(object, piece.Icon, {.size = size});
    else if (piece.IsGlow)
        AddBox(object, "Glow",
               {.top = vec4(0), .bottom = vec4(0), .radius = 50, .border = 10, .borderColor = engine::Rgb(0xFFE27A)},
               {.size = size});
    else if (piece.Coins.empty())
        AddBox(object, "Slot", HollowShape(46), {.size = size});
    return object;
}

float Start(GameObject& piece, const DemonstrationMove& move) {
    Pose& pose = piece.Transform();
    // A target needs exactly two numbers, x and y; with any other count the piece stays where it
    // is.
    if (move.To.size() == 2)
        Tween::AnchoredMoveTo(piece.Rect(), {move.To[0], move.To[1]}, move.Seconds).Delay(move.Delay);
    if (move.Scale) Tween::ScaleTo(pose, *move.Scale, move.Seconds).Delay(move.Delay);
    if (move.Angle) Tween::RotateTo(pose, {0, 0, *move.Angle}, move.Seconds).Delay(move.Delay);
    // Takes effect at once, even when the move has a delay.
    if (move.IsShown) piece.SetActive(*move.IsShown);
    if (move.ToFront)
        Tween::DelayedCall(move.Delay, [&piece] {
            // This is the place before the last one, so one sibling stays in front: among 6
            // children the piece gets index 4.
            piece.SetSiblingIndex(piece.Parent()->Children().size() - 2);
        }).BelongsTo(piece);
    return move.Delay + move.Seconds;
}

}  // namespace

BoosterDemonstration::BoosterDemonstration(BoosterTypes type) : _play(DemonstrationPlay::Of(type)) {}

void BoosterDemonstration::OnCreated() {
    // Names have to differ, or a later piece would take the earlier one's place in the map.
    for (const DemonstrationPiece& piece : _play.Pieces) _pieces[piece.Name] = &AddPiece(Object(), piece);
}

void BoosterDemonstration::OnEnabled() {
    // Shows the starting position during the opening wait, before Play does its own reset.
    Reset();
    StartSteps(Play());
}

void BoosterDemonstration::OnDisabled() {
    for (const auto& [name, piece] : _pieces)
        if (piece) Tween::KillOf(*piece);
}

void BoosterDemonstration::Reset() {
    std::size_t order = 0;
    for (const DemonstrationPiece& start : _play.Pieces) {
        GameObject& piece = *_pieces[start.Name];
        // Goes first, as a tween still running would pull the piece away from its start again.
        Tween::KillOf(piece);
        piece.Rect().SetAnchoredPosition({start.X, start.Y});
        piece.Transform().SetLocalScale(1);
        piece.Transform().SetLocalEulerAngles(vec3(0));
        piece.SetActive(!start.IsHidden);
        // Brings back the order of the list, which moves to the front have changed.
        piece.SetSiblingIndex(order++);
    }
}

StepSequence BoosterDemonstration::Play() {
    constexpr float kOpening = 0.3f, kPause = 1;
    co_await UnscaledSeconds(kOpening);
    for (;;) {
        Reset();
        co_await Seconds(kPause);
        for (const auto& step : _play.Steps) {
            float seconds = 0;
            // The longest move sets the wait: with one of 0.5 seconds and one of 0.6 delayed by
            // 0.2, the next step begins after 0.8.
            for (const DemonstrationMove& move : step) seconds = std::max(seconds, Start(*_pieces[move.Piece], move));
            co_await Seconds(seconds);
        }
    }
}

}  // namespace game
