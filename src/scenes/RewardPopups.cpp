#include "engine/render/ParticleSystem.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "liveops/rewards/GiftBoxPicture.h"
#include "liveops/rewards/GiftBoxUI.h"
#include "scenes/AddPanel.h"
#include "scenes/Popups.h"
#include "ui/kit/PanelFrame.h"

namespace game {

namespace {

using namespace kit;

// Gifts

GameObject* AddPoint(GameObject& parent, const char* name, vec2 position) {
    return &AddObject(parent, name, {.position = position, .size = vec2(0)});
}

void BuildGiftBox(GiftBoxUI& panel) {
    constexpr vec2 kBox{0, -260};
    GameObject& screen = panel.Object();
    ShadeScreen(screen);
    panel.giftBoxTitle = AddRibbon(screen, "Title", "CModeGiftBox_Title", {.position = {0, 700}}).Object().Parent();
    panel.giftBoxFirstPosition = AddPoint(screen, "BoxPosition", kBox);
    panel.giftBox = &GiftBoxPicture::AddTo(screen, {.position = kBox, .size = vec2(440)});
    GameObject& stars = AddObject(screen, "Stars", {.position = kBox + vec2(0, 60), .size = vec2(0)});
    stars.Transform().SetLocalScale(150);
    panel.StarEffect = &stars.Add<ParticleSystem>(ParticleStyle::Sparkle());
    panel.rewardSpawnStart = AddPoint(screen, "Gifts", kBox + vec2(0, 80));
    panel.collectGiftPosition = AddPoint(screen, "CollectPosition", {0, -900});
    for (vec2 place : {vec2(-250, 220), {250, 220}, {0, 330}, {-250, 470}, {250, 470}, {0, 580}, {-390, 345}, {390, 345}, {0, 80}})
        panel.giftSpawnTargetPoints.push_back(AddPoint(screen, "GiftPlace", place));

    constexpr Place kButton{.position = {0, -660}, .size = {520, 158}};
    Button& open = AddBigButton(screen, "OpenGiftBoxButton", Tone::Yellow, "CModeGiftBox_Open", kButton);
    open.OnClick([&panel] { panel.OnClickOpenButton(); });
    panel.openBoxButton = &open.Object();
    Button& claim = AddBigButton(screen, "ClaimGiftsButton", Tone::Green, "CModeGiftBox_Claim", kButton);
    claim.OnClick([&panel] { panel.OnClickClaimButton(); });
    panel.claimButton = &claim.Object();
}

}  // namespace

void AddRewardPopups(GameObject& canvas) { AddPanel<GiftBoxUI>(canvas, "GiftBox", BuildGiftBox); }

}  // namespace game
