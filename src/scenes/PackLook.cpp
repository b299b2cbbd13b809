/*
 * Draws what a shop product contains and builds the cards that sell it. The contents come from
 * IAPCatalogue, and small helpers turn one into an icon name, an amount text and a share of the
 * width. Both kinds of card end in SellBy, which puts the IAPUIItem on the card and ties it to the
 * price button. The catalogue's answer is used without a check, so a product must be listed there
 * before it is drawn.
 */
#include "scenes/PackLook.h"

#include "engine/Wording.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "features/shop/IAPCatalogue.h"
#include "features/shop/IAPUIItem.h"
#include "kit/pieces/Row.h"

namespace game {

namespace {

using namespace kit;

// AddPackContents draws the noads sign by itself and doesn't ask for its icon here.
const char* IconOf(IAPProductName item) {
    switch (item) {
        case IAPProductName::hammer: return "hammer";
        case IAPProductName::shuffle: return "shuffle";
        case IAPProductName::free_move: return "feather";
        case IAPProductName::undo: return "undo";
        case IAPProductName::reverse: return "reverse";
        case IAPProductName::heart_with_second: return "heart";
        case IAPProductName::break_piggy_bank: return "piggy-bank";
        case IAPProductName::all_challenges: return "calendar";
        // Money ends here, and so does any item without a case of its own: a new kind shows a coin
        // until it gets one.
        default: return "coin";
    }
}

// Hearts are counted in seconds and shown in hours, so 7200 becomes "2h". Money is a bare number,
// and the rest reads like "x3".
std::string AmountOf(const IAPContent& content) {
    switch (content.item) {
        case IAPProductName::money: return std::to_string(content.amount);
        case IAPProductName::heart_with_second: return std::to_string(content.amount / 3600) + "h";
        default: return "x" + std::to_string(content.amount);
    }
}

// Of the height.
constexpr float kGap = 0.02f;
// AddPackContents uses this twice, to find the height that fits and to size the chips, so both
// must get the same answer.
float WidthOf(const IAPContent& content) { return content.item == IAPProductName::money ? 0.8f : 0.62f; }

// Starts from the common panel shape and changes what makes a card; the top colour is the given
// one, moved 12 percent towards white.
BoxStyle CardShape(unsigned color) {
    BoxStyle shape = PanelShape();
    shape.top = glm::mix(engine::Rgb(color), vec4(1), 0.12f);
    shape.bottom = engine::Rgb(color);
    shape.radius = 48;
    shape.border = 5;
    shape.lip = 10;
    shape.shadowBlur = 16;
    shape.shadowOffset = {0, -8};
    return shape;
}

/// What the sign alone doesn't tell.
void AddNoAdsWords(GameObject& row, vec2 size) {
    Label& words = AddLabel(row, "Words", "NoAds_Offer_Description", 40, {.size = size}, Align::Left);
    words.SetWrapping(true);
}

/// What a pack of coins gives besides. False when there is nothing.
bool AddExtras(GameObject& card, IAPProductType product) {
    constexpr float kIcon = 46, kAmount = 44;
    GameObject& row = AddObject(card, "Extras", {.position = {0, -44}, .size = {0, kIcon}});
    for (const IAPContent& content : IAPCatalogue::Get().Find(product)->contents) {
        // Coins are left out because the card shows their amount in large figures already.
        if (content.item == IAPProductName::money || !IsGiven(content)) continue;
        AddIcon(row, IconOf(content.item), {.size = vec2(kIcon)});
        AddLabel(row, "Amount", AmountOf(content), 32, {.size = {kAmount, kIcon}});
    }
    row.Add<Row>(2.0f);
    // The answer comes from the children, so the row object stays on the card even when nothing
    // was put in it.
    return !row.Children().empty();
}

}  // namespace

// Measures come from the width alone, so `place` should be square. A size of 100 gives a border of
// 10, letters of 46 and a bar of 86 by 9.
void AddNoAdsSign(GameObject& parent, const Place& place) {
    const float size = place.size.x;
    const vec4 red = engine::Rgb(0xEC4257);
    BoxStyle disc{.top = vec4(1), .bottom = vec4(1), .radius = 1000, .border = size * 0.1f, .borderColor = red};
    GameObject& sign = AddBox(parent, "NoAds", disc, place).Object();
    // Nobody translates these two letters, wherever he plays.
    AddLabel(sign, "Word", "AD", size * 0.46f, {.size = vec2(size)}).SetColor(engine::Rgb(0x3F2A93));
    // Added after the word, so that it crosses the letters.
    AddBox(sign, "Bar", {.top = red, .bottom = red, .radius = size * 0.04f}, {.size = {size * 0.86f, size * 0.09f}})
        .Transform()
        .SetLocalEulerAngles({0, 0, -45});
}

GameObject& AddPackContents(GameObject& parent, IAPProductType product, const Place& place) {
    GameObject& row = AddObject(
        parent, "Contents",
        {.anchor = place.anchor, .position = place.position, .size = {0, place.size.y}, .pivot = place.pivot});
    const auto& contents = IAPCatalogue::Get().Find(product)->contents;
    const bool isOnlySign = contents.size() == 1 && contents[0].item == IAPProductName::noads;
    // A sign alone would leave the row bare, so words join it. In a place of 600 by 200 the sign
    // takes 160, the gap 24 and the words 400, which makes 584.
    if (isOnlySign) {
        AddNoAdsSign(row, {.size = vec2(place.size.y * 0.8f)});
        AddNoAdsWords(row, place.size - vec2(place.size.y, 0));
        row.Add<Row>(24.0f);
        return row;
    }
    // Adds up the row's width in units of its height. Coins and two other items make 0.8 + 0.62 +
    // 0.62 + 3 * 0.02 = 2.1, so a place of 315 by 200 allows a height of 150, while one of 588 by
    // 200 keeps its 200.
    float shares = 0;
    for (const IAPContent& content : contents) shares += WidthOf(content) + kGap;
    const float height = std::min(place.size.y, place.size.x / shares);
    for (const IAPContent& content : contents) {
        const bool isMain = content.item == IAPProductName::money;
        // At a height of 200, coins get a chip 160 wide with an icon of 132, and other items 124
        // with 104.
        const float width = height * WidthOf(content), icon = height * (isMain ? 0.66f : 0.52f);
        GameObject& chip = AddObject(row, "Content", {.size = {width, height}});
        // Lifted above the middle to leave room for the amount below.
        const Place middle{.position = {0, height * 0.14f}, .size = vec2(icon)};
        if (content.item == IAPProductName::noads)
            AddNoAdsSign(chip, middle);
        else
            AddIcon(chip, IconOf(content.item), middle);
        // The sign has no amount to show.
        if (content.item == IAPProductName::noads) continue;
        AddLabel(chip, "Amount", AmountOf(content), height * (isMain ? 0.32f : 0.25f),
                 {.position = {0, -height * 0.36f}, .size = {width, height * 0.3f}});
    }
    row.Add<Row>(height * kGap);
    return row;
}

// Finds the price label by the name "Text" inside the button. The click handler refers to the item
// on the card, so the button must not outlive the card.
IAPUIItem& SellBy(GameObject& card, IAPProductType product, Button& button) {
    auto& item = card.Add<IAPUIItem>(product);
    item.PriceText = button.Object().Find("Text")->Get<Label>();
    button.OnClick([&item] { item.OnClickBuyButton(); });
    return item;
}

// Contents stand on the left and the button on the right. The contents end 284 before the right
// edge and the button begins at 270, so 14 stay free between them. Their top is 93 below the
// card's, just under the title, which ends at 80.
IAPUIItem& AddPackCard(GameObject& parent, IAPProductType product, const char* title, unsigned color,
                       const Place& place) {
    const std::string name(EnumName(product));
    GameObject& card = AddBox(parent, name, CardShape(color), place).Object();
    const vec2 size = place.size;
    AddLabel(card, "Title", engine::TextInCapitals(title), 52,
             {.anchor = {0, 1}, .position = {36, -48}, .size = {size.x - 72, 64}, .pivot = {0, 0.5f}}, Align::Left);
    GameObject& contents = AddPackContents(card, product,
                                           {.anchor = {0, 0},
                                            .position = {28, (size.y - 74) / 2},
                                            .size = {size.x - 312, size.y - 112},
                                            .pivot = {0, 0.5f}});
    Button& buy = AddBigButton(card, "Buy_" + name, Tone::Green, "...",
                               {.anchor = {1, 0}, .position = {-148, 96}, .size = {244, 124}});
    IAPUIItem& item = SellBy(card, product, buy);
    item.SpawnTransform = &contents;
    return item;
}

IAPUIItem& AddCoinCard(GameObject& parent, IAPProductType product, int rank, const Place& place) {
    const std::string name(EnumName(product));
    GameObject& card = AddBox(parent, name, CardShape(0x4B63D8), place).Object();
    // The first content gives the large figure, so coins must come first in the catalogue entry.
    AddLabel(card, "Amount", std::to_string(IAPCatalogue::Get().Find(product)->contents.at(0).amount), 60,
             {.anchor = {0.5f, 1}, .position = {0, -48}, .size = {place.size.x - 40, 70}});
    GameObject& heap = AddObject(card, "Heap", {.position = {0, 26}, .size = vec2(0)});
    // Rows of coins, the longest one at the bottom and in front.
    const int rows = rank < 2 ? 1 : rank < 4 ? 2 : 3;
    const float size = rows == 1 ? 130.0f : rows == 2 ? 100.0f : 84.0f;
    // With `rows` this sets the heap: ranks 1 to 6 give 1, 3, 5, 6, 9 and 12 coins. Rank 5, for
    // one, has rows of 4, 3 and 2.
    const int longest = rank == 1 ? 1 : rank == 2 ? 2 : rank == 3 ? 3 : rank - 1;
    // Coins are spread evenly around the middle of their row: three of size 100 stand at -58, 0
    // and 58 and so overlap.
    for (int row = rows - 1; row >= 0; --row)
        for (int i = 0, count = std::max(longest - row, 1); i < count; ++i)
            AddIcon(heap, "coin",
                    {.position = {(static_cast<float>(i) - static_cast<float>(count - 1) / 2) * size * 0.58f,
                                  (static_cast<float>(row) - static_cast<float>(rows - 1) / 2) * size * 0.5f},
                     .size = vec2(size)});
    // Extras need room under the heap, so it shrinks to three quarters and moves up from 26 to 48.
    if (AddExtras(card, product)) {
        heap.Transform().SetLocalScale(0.75f);
        heap.Rect().SetAnchoredPosition({0, 48});
    }
    Button& buy = AddBigButton(card, "Buy_" + name, Tone::Green, "...",
                               {.anchor = {0.5f, 0}, .position = {0, 70}, .size = {place.size.x - 56, 96}});
    IAPUIItem& item = SellBy(card, product, buy);
    item.SpawnTransform = &heap;
    return item;
}

}  // namespace game
