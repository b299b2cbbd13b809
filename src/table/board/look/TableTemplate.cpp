/*
 * Builds a whole table in code: its tops, its slots, the plank for the next table and the tutorial
 * pointers, all below one object. CreateTable goes through the places of the layout, and
 * AddSlotSystem stacks five variants of a slot on each, of which only the inactive one starts
 * switched on. The helpers store the parts that they make in the fields of the components, which
 * is how other code reaches them. A slot's index decides its row and column, and the same index
 * finds it in SlotSystems.
 */
#include <algorithm>

#include "engine/physics/Collider.h"
#include "engine/render/ParticleSystem.h"
#include "engine/render/WorldSign.h"
#include "table/board/BoardLayers.h"
#include "table/board/SlotController.h"
#include "table/board/TableController.h"
#include "table/board/look/BoardLayout.h"
#include "table/board/look/BoardMeshes.h"
#include "table/board/look/BoardTemplates.h"
#include "table/board/look/TemplateParts.h"
#include "table/board/look/TutorialHandParent.h"
#include "table/board/slots/SlotCompleted.h"
#include "table/board/slots/SlotDecorator.h"
#include "table/board/slots/SlotInactive.h"
#include "table/board/slots/SlotLocked.h"
#include "table/board/slots/SlotLockedCheckpointVersion.h"
#include "table/board/slots/SlotLockedDecorator.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotPlacePoint.h"
#include "table/board/slots/SlotRentable.h"
#include "table/board/slots/SlotRentableBuyButton.h"
#include "table/board/slots/SlotSystem.h"
#include "table/board/slots/SlotWood.h"
#include "table/flow/PulsingButton.h"
#include "table/levels/NextTableBoardTargetUI.h"

namespace game {

namespace {

constexpr int kSlotsPerRow = 5;

// The icon is tilted by the camera angle of the ten-slot view, so that it faces the player there.
GameObject& AddIcon(GameObject& parent, const char* icon, vec3 position, float size) {
    GameObject& node = AddNode(parent, icon, position, {BoardLayout::Get().ViewOf10Slots.Angle, 0, 0});
    node.Add<WorldIcon>(icon, size).IsCovered = false;
    return node;
}

/// A pointing hand that is shown when the player needs it.
Ref<GameObject> AddHand(GameObject& parent, vec3 position = {0.3f, 0.6f, -0.9f}) {
    GameObject& hand = AddIcon(parent, "hand", position, 1.1f);
    hand.Add<TutorialHandParent3D>();
    // Hands start hidden. Switching one on also starts its pulse, through
    // TutorialHandParent3D::OnEnabled.
    hand.SetActive(false);
    return &hand;
}

/// Its words stay within the slot in every language.
WorldText& AddSlotSign(GameObject& slot, vec3 position, float size, const std::string& text = "") {
    WorldText& sign = AddSign(slot, position, size, text);
    // The limit is 84% of the step between two columns: columns 2 apart leave 1.68 for the words.
    sign.MaxWidth = (BoardLayout::Get().Columns[1] - BoardLayout::Get().Columns[0]) * 0.84f;
    return sign;
}

/// A part of the table itself: it takes the table's colour, in this shade.
GameObject& AddTablePart(GameObject& parent, MeshPtr mesh, vec4 shade = vec4(1)) {
    return AddMesh(parent, kTablePart, std::move(mesh), vec3(0), {.Color = shade, .Gloss = 0.15f}).Object();
}

// The area is as wide as the step from the first column to the second and as long as a tray. With
// evenly spaced columns, neighbours in a row meet without a gap or an overlap.
vec3 TapArea() {
    return {BoardLayout::Get().Columns[1] - BoardLayout::Get().Columns[0], 0.5f, BoardLayout::Get().Tray.Length};
}

// Makes the part that all variants of a slot share: a child object with its layer, the slot
// component, its index and a collider for taps. The caller adds the looks.
template <class Slot>
Slot& AddVariant(GameObject& position, const char* name, int index, int layer) {
    GameObject& object = AddNode(position, name);
    object.Layer = layer;
    // The variants of one slot stand at the same place, so each starts hidden; AddSlotSystem
    // switches on the one to begin with.
    object.SetActive(false);
    auto& slot = object.Add<Slot>();
    slot.SlotIndex = index;
    // Columns count from the middle and rows from 0: index 7 gives x = 7 % 5 - 2 = 0 and y = 7 / 5
    // = 1.
    slot.x = index % kSlotsPerRow - kSlotsPerRow / 2;
    slot.y = index / kSlotsPerRow;
    object.Add<Collider>(TapArea());
    return slot;
}

// Gives a slot its outline and its particles, and stores the decorator in the slot's own field,
// which comes in by reference. Without that last step the slot would have the looks but no way to
// play them.
void AddDecorator(SlotBase& slot, Ref<SlotDecorator>& decorator) {
    GameObject& object = slot.Object();
    auto& look = object.Add<SlotDecorator>();
    auto& outline = AddMesh(object, "Outline", BoardMeshes::SlotOutline(), vec3(0),
                            {.Color = BoardColor("Outline"), .Emission = 0.6f});
    outline.Object().SetActive(false);
    look.OutlineTransform = &outline.Object();
    look.appearingParticle = &AddParticles(object, ParticleStyle::Sparkle(), BoardColor("Sparkle"), {0, 0.4f, 0});
    const vec3 mergedAt(0, 1.1f, BoardLayout::Get().Places.First - 0.5f);  // over the coins, not among them
    look.disappearParticle = &AddParticles(object, ParticleStyle::CoinDust(), BoardColor("Outline"), mergedAt);
    look.mergeableParticle = &AddParticles(object, ParticleStyle::Sparkle(), BoardColor("Outline"), {0, 0.5f, 0});
    look.mergedParticles = {&AddParticles(object, ParticleStyle::Flash(2.6f, 0.3f), vec4(1), mergedAt),
                            &AddParticles(object, ParticleStyle::Sparks(), vec4(1), mergedAt)};
    decorator = &look;
}

// Lays out the places as stairs: each one is a Rise higher and a Step nearer to the player than
// the one before. They must be added from the bottom up, because CoinSlot takes the order of this
// list for the order of the stack. The parent may be a part of the slot, so that the places show
// and hide with it.
void AddPlaces(CoinSlot& slot, GameObject& parent) {
    const PlaceRow& row = BoardLayout::Get().Places;
    for (int i = 0; i < row.Count; ++i) {
        auto order = static_cast<float>(i);
        // With First 1.5 and Step 0.3, place 2 lies at z = 1.5 - 2 * 0.3 = 0.9.
        vec3 position(0, row.Height + order * row.Rise, row.First - order * row.Step);
        slot.slots.emplace_back(&AddNode(parent, "Place", position, {-row.Lean, 0, 0}).Add<SlotPlacePoint>());
    }
    // Both spawn points are one and the same node, so moving one moves the other.
    slot.moneyVirtualSpawnPoint = slot.moneyIndicatorSpawnPoint = &AddNode(parent, "RewardPoint", {0, 1, 0});
}

SlotOpened& AddOpened(GameObject& position, int index) {
    auto& slot = AddVariant<SlotOpened>(position, "Opened", index, SlotOpenedLayer);
    GameObject& object = slot.Object();
    AddTablePart(object, BoardMeshes::Tray());
    AddDecorator(slot, slot.decorator);
    AddPlaces(slot, object);
    slot.SlotWood = &object.Add<SlotWood>();
    slot.TutorialHandParent = AddHand(object);
    // This second collider is 1.5 higher and 0.4 longer than the one for taps. It is switched off
    // here, so that it does not catch taps beside the slot in normal play.
    auto& wide = object.Add<Collider>(TapArea() + vec3(0, 1.5f, 0.4f));
    wide.SetEnabled(false);
    slot.ExtraColliderForFreeMove = &wide;
    return slot;
}

// The common look of both offers of a rentable slot. The strip around z = -0.8 stays free for what
// the caller adds, such as the price.
GameObject& AddRentOffer(GameObject& slot, const char* name) {
    GameObject& offer = AddNode(slot, name);
    AddTablePart(offer, BoardMeshes::ClosedSlot(), BoardColor("RentableSlot"));
    AddIcon(offer, "hourglass", {0, 0.15f, 0.55f}, 0.85f);
    AddSlotSign(offer, {0, 0.15f, -0.2f}, 0.4f, "SlotRentable_Rent");
    return offer;
}

// A rentable slot has three faces at the same place: the opened tray with its coins, the offer to
// rent, and the offer by booster. Each is a node of its own, so that it can be shown or hidden as
// a whole. None of them is switched off here.
SlotRentable& AddRentable(GameObject& position, int index) {
    auto& slot = AddVariant<SlotRentable>(position, "Rentable", index, SlotRentableLayer);
    GameObject& object = slot.Object();
    AddDecorator(slot, slot.decorator);

    slot.OpenedArea = &AddNode(object, "OpenedArea");
    AddTablePart(*slot.OpenedArea, BoardMeshes::Tray(), vec4(1.12f, 1.02f, 0.9f, 1));
    AddPlaces(slot, *slot.OpenedArea);
    // The tray is centred on the slot, so a length of 4 puts its near edge at -2 and the timer at
    // -2.05, just in front of it.
    float nearEdge = -BoardLayout::Get().Tray.Length / 2;
    AddIcon(*slot.OpenedArea, "hourglass", {-0.3f, 0.3f, nearEdge - 0.05f}, 0.42f);
    slot.CloseTimerText = &AddSign(*slot.OpenedArea, {0.16f, 0.3f, nearEdge - 0.05f}, 0.42f, "60");

    GameObject& offer = AddRentOffer(object, "BuyArea");
    auto& button = object.Add<SlotRentableBuyButton>();
    button.RewardedPlacementName = "RentSlot";
    button.openPriceText = &AddSlotSign(offer, {0, 0.15f, -0.8f}, 0.34f, "SlotRentable_Free").Object();
    // The icon takes the same spot as the price text above, so only one of the two can show at a
    // time.
    button.rentRewardButton = &AddIcon(offer, "video", {0, 0.15f, -0.8f}, 0.45f);
    slot.slotRentablebuyButton = &button;
    slot.BuyArea = &offer;

    GameObject& boosterOffer = AddRentOffer(object, "BuyAreaIngameBooster");
    slot.RentBoosterButton = &AddRentBoosterButton(boosterOffer);
    slot.BuyAreaIngameBooster = &boosterOffer;
    slot.tutorialHandParentCanvas = AddHand(object);
    return slot;
}

// A locked slot carries the parts for all of its states at once; the sign component keeps a
// reference to each part that changes with the state. The lock is the one part that no field
// refers to.
SlotLocked& AddLocked(GameObject& position, int index) {
    auto& slot = AddVariant<SlotLocked>(position, "Locked", index, SlotLockedLayer);
    GameObject& object = slot.Object();
    slot.slotLockedDecorator = &object.Add<SlotLockedDecorator>();
    slot.TutorialHandParent = AddHand(object, {0.35f, 0.6f, -1.7f});  // below the price

    auto& sign = object.Add<SlotLockedCheckpointVersion>();
    // Both plates have the same mesh and the same place and differ only in colour, so one has to
    // be hidden for the other to be seen.
    sign.openablePlate = &AddTablePart(object, BoardMeshes::ClosedSlot(), BoardColor("OpenableSlot"));
    sign.lockedPlate = &AddTablePart(object, BoardMeshes::ClosedSlot(), BoardColor("LockedSlot"));
    sign.badgeIcon = AddIcon(object, "star", {0, 0.15f, 1.4f}, 0.74f).Get<WorldIcon>();
    sign.unlockAtText = &AddSign(object, {0, 0.15f, 1.36f}, 0.3f);
    AddMesh(object, "Lock", BoardMeshes::Lock(), {0, 0.06f, 0.35f}, {.Gloss = 0.8f}).Transform().SetLocalScale(1.25f);
    sign.coinTransform = &AddIcon(object, "coin", {0, 0.15f, -0.98f}, 0.36f);
    sign.priceText = &AddSign(object, {0, 0.15f, -0.5f}, 0.44f);
    // These words lie exactly where the price does and stand in for it; the two must not show
    // together.
    sign.unlockText = &AddSlotSign(object, {0, 0.15f, -0.5f}, 0.44f, "SlotRentable_Free").Object();
    slot.slotLockedCheckpointVersion = &sign;
    return slot;
}

SlotInactive& AddInactive(GameObject& position, int index) {
    auto& slot = AddVariant<SlotInactive>(position, "Inactive", index, SlotInactiveLayer);
    AddTablePart(slot.Object(), BoardMeshes::ClosedSlot(), BoardColor("InactiveSlot"));
    return slot;
}

// The decorator of this variant gets nothing but confetti. The outline and the particles that
// AddDecorator sets up elsewhere are left unset here, so code that handles any decorator has to
// reckon with that.
SlotCompleted& AddCompleted(GameObject& position, int index) {
    auto& slot = AddVariant<SlotCompleted>(position, "Completed", index, 0);
    GameObject& object = slot.Object();
    AddTablePart(object, BoardMeshes::ClosedSlot(), BoardColor("OpenableSlot"));
    AddIcon(object, "check", {0, 0.2f, 0}, 0.9f);
    auto& look = object.Add<SlotDecorator>();
    // Three bursts, spread along the length of the slot.
    for (float z : {1.0f, 0.0f, -1.0f})
        look.confettiParticles.emplace_back(
            &AddNode(object, "Confetti", {0, 0.4f, z}).Add<ParticleSystem>(ParticleStyle::Confetti()));
    return slot;
}

SlotSystem& AddSlotSystem(GameObject& table, int index) {
    // Index 7 takes column 2 and row 1. An index past the layout makes at() throw instead of
    // placing a slot somewhere odd.
    vec3 place(BoardLayout::Get().Columns.at(index % kSlotsPerRow), 0,
               BoardLayout::Get().Rows.at(index / kSlotsPerRow));
    GameObject& object = AddNode(table, "Slot", place);
    auto& slot = object.Add<SlotSystem>();
    slot.SlotOpened = &AddOpened(object, index);
    slot.SlotLocked = &AddLocked(object, index);
    slot.SlotInactive = &AddInactive(object, index);
    slot.SlotRentable = &AddRentable(object, index);
    slot.SlotCompleted = &AddCompleted(object, index);
    // Only the two variants with places for coins get a way back to their system here.
    // CoinSlot::OnSlotSave goes through it, and without it saves nothing.
    slot.SlotOpened->parentSlotSystem = slot.SlotRentable->parentSlotSystem = &slot;
    slot.HammerPlacementPosition = &AddNode(object, "HammerPlace", {1.15f, 1.1f, 0});
    slot.particlePlayer = &AddParticles(object, ParticleStyle::Sparkle(), BoardColor("Sparkle"), {0, 0.5f, 0});
    // The active slot and the object that is switched on have to agree, so both are set together.
    slot.CurrentActiveSlot = slot.SlotInactive.Get();
    slot.SlotInactive->Object().SetActive(true);
    return slot;
}

// The top reaches over its rows from the nearest one on.
Ref<GameObject> AddTop(GameObject& table, int rows) {
    const auto& z = BoardLayout::Get().Rows;
    // The rows need not be listed from near to far, so the two ends are searched for. Rows at 1
    // and -4 put the top's middle at -1.5. The count must not exceed the rows of the layout, or
    // the search runs past their end.
    auto [nearest, farthest] = std::minmax_element(z.begin(), z.begin() + rows);
    GameObject& top = AddTablePart(table, BoardMeshes::TableTop(rows));
    top.Transform().SetLocalPosition({0, 0, (*nearest + *farthest) / 2});
    return &top;
}

void AddNextTableBoard(TableController& table) {
    // The plank stands 0.05 in front of the near edge of the second row.
    const float nearEdge = BoardLayout::Get().Rows[1] - BoardLayout::Get().Tray.Length / 2 - 0.05f;
    GameObject& board = AddNode(table.Object(), "NextTableBoard", {0, 0.1f, nearEdge});
    auto& next = board.Add<NextTableBoardTargetUI>();
    AddMesh(board, "Plank", BoardMeshes::WoodCover(2), {0, 0, 0.3f}, {.Gloss = 0.1f});
    AddIcon(board, "crown", {-0.28f, 0.35f, 0}, 0.36f);
    Ref<WorldText> number = &AddSign(board, {0.2f, 0.35f, 0}, 0.4f);
    // The callback is the only link to the sign, so the component can change the number without
    // knowing how it is drawn.
    next.ShowText = [number](const std::string& text) { number->Text = text; };
    board.SetActive(false);
    table.NextTableBoardTargetUI = &next;
}

}  // namespace

// Makes a table with all its parts at a place in the world and returns its controller. The order
// inside matters: the components come first, then the slots, then the lists that refer to them.
TableController& CreateTable(const std::string& name, vec3 position) {
    TableController* made = nullptr;
    GameObject::Create(name, nullptr, [&](GameObject& object) {
        object.Transform().SetPosition(position);
        auto& table = object.Add<TableController>();
        auto& slots = object.Add<SlotController>();
        // The callback runs within Create, so this is set by the time the function returns it.
        made = &table;
        table.slotController = &slots;
        // The first top covers two rows and the second one three. They overlap, and neither is
        // hidden here.
        table.TableFor10Slot = AddTop(object, 2);
        table.TableFor15Slot = AddTop(object, 3);
        // Slots are added in the order of their index, so that SlotSystems.at(i) is the slot with
        // SlotIndex i.
        for (int i = 0; i < static_cast<int>(BoardLayout::Get().Rows.size()) * kSlotsPerRow; ++i)
            slots.SlotSystems.emplace_back(&AddSlotSystem(object, i));
        // The layout names rentable slots by index, so this needs the full list from above. The
        // entries refer to the same slot systems; no further ones are made.
        for (int index : BoardLayout::Get().RentableSlots)
            slots.RentableSlotSystems.push_back(slots.SlotSystems.at(index));
        AddNextTableBoard(table);

        // The slots have hands of their own; these say what to do there.
        auto addPointer = [&object](Ref<GameObject>& pointer, Ref<GameObject>& text, const char* key) {
            // The key serves twice, as the name of the node and as the text of its sign.
            pointer = &AddNode(object, key);
            WorldText& words = AddSign(*pointer, {0, 0, -3.3f}, 0.6f, key);
            words.MaxWidth = 4.3f;  // up to the slot for rent
            text = &words.Object();
            pointer->SetActive(false);
        };
        addPointer(table.MovementFromClickTutorialObject, table.MovementFromClickTutorialObjectText,
                   "Tutorial_TapToSelect");
        addPointer(table.MovementToClickTutorialObject, table.MovementToClickTutorialObjectText, "Tutorial_TapToMove");
        addPointer(table.OpenSlotTutorialObject, table.OpenSlotTutorialObjectText, "Tutorial_TapToUnlockNewSlot");
    });
    return *made;
}

}  // namespace game
