/*
 * Checks the prizes, turns a draw into a prize, builds the fields and turns the wheel to the
 * winning one. The prizes' order ties this together: the index that PickSpinPrize returns is also
 * the field's place on the wheel, from which Spin works out where to stop. SpinPin reads the
 * wheel's angle in each frame and bends the pointer by it.
 */
#include "features/rewards/SpinWheel.h"

#include <cmath>
#include <numeric>
#include <stdexcept>

#include "engine/RecordJson.h"
#include "engine/ui/Image.h"
#include "features/rewards/GiftKind.h"
#include "kit/VibrationController.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

using namespace kit;

void AddField(GameObject& field, const SpinItemInject& prize, int number, float degrees) {
    constexpr unsigned kColors[] = {0x2FBF9B, 0x8E6FF0, 0xFF7A8C, 0x4C9BFF};
    const vec2 size = field.Rect().SizeDelta();
    vec4 color = Rgb(kColors[number % std::size(kColors)]);
    Image& slice = AddBox(field, "Slice", {.top = color, .bottom = color, .radius = 1000}, {.size = size});
    slice.SetFillMethod(Image::FillMethod::Radial);
    slice.SetFillAmount(degrees / 360);
    slice.Transform().SetLocalEulerAngles({0, 0, degrees / 2});
    AddIcon(field, IconOf(prize.SpinItemtype), {.position = {0, size.y * 0.35f}, .size = vec2(size.y * 0.14f)});
    AddLabel(field, "Amount", AmountText({prize.SpinItemtype, prize.Amount}), size.y * 0.068f,
             {.position = {0, size.y * 0.235f}, .size = {size.y * 0.2f, size.y * 0.08f}});
}

}  // namespace

std::vector<SpinItemInject> ReadSpinPrizes(const std::string& json) {
    auto prizes = FromJson<std::vector<SpinItemInject>>(Json::parse(json));
    int total = 0;
    for (const SpinItemInject& prize : prizes) {
        if (!GiftKind::Of(prize.SpinItemtype) || prize.Amount <= 0 || prize.Percent < 0)
            throw std::invalid_argument("the spin wheel can't give " + std::to_string(prize.Amount) + " " +
                                        std::string(EnumName(prize.SpinItemtype)));
        total += prize.Percent;
    }
    // PickSpinPrize relies on this sum: with 100 percent, each draw from 0 to 99 ends inside the
    // list.
    if (total != 100)
        throw std::invalid_argument("the prizes of the spin wheel make " + std::to_string(total) + " percent");
    return prizes;
}

int PickSpinPrize(const std::vector<SpinItemInject>& prizes, int draw) {
    int prize = 0;
    // With 10, 20 and 70 percent a draw of 9 gives prize 0, while 10 moves on to prize 1, where
    // the sum of 30 is above it. A prize of 0 percent is passed over.
    for (int passed = prizes[0].Percent; passed <= draw; passed += prizes[prize].Percent) ++prize;
    return prize;
}

void SpinWheel::CreateSpinItems(const std::vector<SpinItemInject>& prizes) {
    for (const auto& item : _items) item->Destroy();
    _items.clear();
    SetAngle(0);
    const int count = static_cast<int>(prizes.size());
    const vec2 size = Rect().SizeDelta();
    for (int i = 0; i < count; ++i) {
        GameObject& item = AddObject(Object(), "Prize", {.size = size});
        item.Transform().SetLocalEulerAngles({0, 0, static_cast<float>(360 / count * i)});
        AddField(item, prizes[i], i, 360.0f / static_cast<float>(count));
        _items.push_back(&item);
    }
}

void SpinWheel::Spin(int prize, Action onStopped) {
    spinTween.Kill();
    const float from = _angle;
    // Field 2 of 8 stands at 90 degrees, so the wheel stops at 5 * 360 - 45 * 2 = 1710, which
    // brings that field to the top. Needs the fields from CreateSpinItems, as StepAngle divides by
    // their number.
    const float to = static_cast<float>(spinCount * 360 - StepAngle() * prize);
    auto turn = [this, from, to](float share) { SetAngle(from + (to - from) * share); };
    spinTween = Tween::Drive(*this, spinSecondTime, turn)
                    .Ease(Ease::OutQuad)
                    .OnComplete([this, stopped = std::move(onStopped)]() mutable {
                        // Brings 1710 back to 270. The next target is counted from 0, so a larger
                        // start would shorten the next turn.
                        SetAngle(std::fmod(_angle, 360.0f));
                        stopped();
                    });
}

void SpinWheel::SetAngle(float angle) {
    _angle = angle;
    Transform().SetLocalEulerAngles({0, 0, angle});
}

void SpinPin::OnFrame() {
    constexpr float kPegs = 45, kFirstPeg = 22.5f, kReach = 12, kBend = 37;
    // Pegs pass at 22.5, 67.5 and so on. At 70.5 degrees one is 3 past, which bends the pointer by
    // 3 * 37 / -12 = -9.25.
    const float past = std::fmod(spinContainer->Angle() - kFirstPeg, kPegs);
    if (past > 0 && past < kReach) {
        _angle = past * kBend / -kReach;
        SelectionHaptic();
    } else {
        _angle = glm::mix(_angle, 0.0f, glm::min(Time::Delta() * 10, 1.0f));
    }
    Transform().SetLocalEulerAngles({0, 0, _angle});
}

}  // namespace game
