/*
 * Builds a scrolling list of standings and fills it from the tournament's current field. AddTo
 * creates the view once; each later SetGamerDatasToUI fetches the field, adds rows until there are
 * enough, rewrites their texts and scrolls to the player's row. Rows have a fixed height, so the
 * index alone gives a row's place, both when it is built and when the scroll target is worked out.
 */
#include "features/competitions/ZazEzuzPlayPanelOrderUI.h"

#include <cmath>

#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/ScrollView.h"
#include "features/competitions/ZazEzuzContent.h"
#include "features/competitions/ZazEzuzController.h"
#include "features/rewards/GiftBubble.h"
#include "kit/pieces/Pieces.h"

namespace game {

namespace {

using namespace kit;

constexpr float kRow = 104, kListEdge = 16;

BoxStyle Ground(bool isPlayer) {
    if (isPlayer) return ButtonShape(Tone::Yellow, 34);
    return {.top = Rgb(0x5E46BE), .bottom = Rgb(0x5640B0), .radius = 34};
}

}  // namespace

ZazEzuzPlayPanelOrderUI& ZazEzuzPlayPanelOrderUI::AddTo(GameObject& body, const Place& place) {
    GameObject& view = AddLayer(AddBox(body, "Standings", FieldShape(50), place).Object(), "View");
    // Rows end before the rounded corners.
    view.Rect().Stretch(0, kListEdge, 0, kListEdge);
    view.Add<Image>(BoxStyle{.top = vec4(0), .bottom = vec4(0)});
    auto& standings = view.Add<ZazEzuzPlayPanelOrderUI>();
    standings._content = &AddObject(view, "Rows", {.size = place.size});
    standings._scrollView = &view.Add<ScrollView>();
    standings._scrollView->Bind(standings._content);
    standings._bubble = &GiftBubble::AddTo(body);
    return standings;
}

void ZazEzuzPlayPanelOrderUI::AddRow() {
    const auto index = static_cast<int>(_items.size());
    const float width = _content->Rect().SizeDelta().x - 2 * kListEdge;
    // Rows hang from the content's top edge, so y is negative: the centre of row 0 is at -52, that
    // of row 1 at -156.
    const float y = -kRow * (static_cast<float>(index) + 0.5f);
    Row row;
    row.ground =
        &AddBox(*_content, "Row", Ground(false), {.anchor = {0.5f, 1}, .position = {0, y}, .size = {width, kRow - 10}});
    GameObject& object = row.ground->Object();
    row.rank = &AddLabel(object, "Rank", "", 46, {.anchor = {0, 0.5f}, .position = {58, 2}, .size = {90, 60}});
    row.name =
        &AddLabel(object, "Name", "", 44,
                  {.anchor = {0, 0.5f}, .position = {120, 2}, .size = {280, 60}, .pivot = {0, 0.5f}}, Align::Left);
    AddIcon(object, "hat", {.anchor = {1, 0.5f}, .position = {-276, 2}, .size = vec2(58)});
    row.score =
        &AddLabel(object, "Score", "", 44,
                  {.anchor = {1, 0.5f}, .position = {-238, 2}, .size = {110, 60}, .pivot = {0, 0.5f}}, Align::Left);
    _items.push_back(row);
    // Only as many rows as there are rewards get a gift button.
    if (index >= static_cast<int>(ZazEzuzContent::Get().RewardDatas.size())) return;
    Button& gift = AddSquareButton(object, "TournamentGiftButton" + std::to_string(index + 1), "gift",
                                   {.anchor = {1, 0.5f}, .position = {-58, 0}, .size = vec2(82)});
    // Ranks begin at 1, so row 0 shows the reward of rank 1.
    gift.OnClick([this, &gift, rank = index + 1] {
        _bubble->ShowAbove(gift.Object(), ToGiftInfos(ZazEzuzContent::Get().GetRewardData(rank)));
    });
}

void ZazEzuzPlayPanelOrderUI::SetGamerDatasToUI() {
    _bubble->Close();
    const ZazEzuzField field = ZazEzuzController::GetGamerDatas();
    while (_items.size() < field.gamerDatas.size()) AddRow();
    _content->Rect().SetSizeDelta({_content->Rect().SizeDelta().x, kRow * static_cast<float>(_items.size())});
    for (std::size_t i = 0; i < field.gamerDatas.size(); ++i) {
        const ZazEzuzGamerData& gamer = field.gamerDatas[i];
        const Row& row = _items[i];
        // Rows are reused and the player may have moved to another one, so each gamer's background
        // is set anew.
        row.ground->SetShape(Ground(gamer.IsPlayer()));
        row.rank->SetText(std::to_string(gamer.Rank));
        row.name->SetText(gamer.Name);
        row.score->SetText(std::to_string(std::lround(gamer.Score)));
        if (gamer.IsPlayer()) FocusToPlayerItem(static_cast<int>(i));
    }
}

// From the top to where the player stands in the middle.
void ZazEzuzPlayPanelOrderUI::FocusToPlayerItem(int index) {
    const float view = Rect().Size().y, room = _content->Rect().SizeDelta().y - view;
    // The share of the scrollable room that lies above the view. With 20 rows (2080 high) in a
    // view of 1000, room is 1080, and row 9 gives (988 - 500) / 1080 = 0.45. Row 0 would give a
    // negative share and is clamped to the top. The minimum of 1 avoids dividing by zero or less
    // when the rows fit the view.
    const float target =
        Clamp((kRow * (static_cast<float>(index) + 0.5f) - view / 2) / glm::max(room, 1.0f), 0.0f, 1.0f);
    _scrollView->ScrollTo(0);
    // A tween left from an earlier call would pull the list towards its old target.
    _focusTween.Kill();
    _focusTween = Tween::Drive(*this, 1.5f, [this, target](float share) { _scrollView->ScrollTo(share * target); })
                      .Delay(0.3f)
                      .Ease(Ease::InOutQuart);
}

}  // namespace game
