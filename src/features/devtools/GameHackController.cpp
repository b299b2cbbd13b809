/*
 * Carries out developer shortcuts on the running game, mostly by placing special coins on the
 * table. The coin shortcuts share one path: find the first open slot with enough free places,
 * spawn into it, then add the ropes, ice or icons that the kind needs, and where needed save the
 * slot. Spawning runs as a step sequence, so work that depends on the finished coins either awaits
 * it or is delayed. The remaining shortcuts pass on to the managers for money, hearts, languages
 * and challenges, or switch a global setting.
 */
#include "features/devtools/GameHackController.h"

#include "core/CurrentGame.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "core/remote/RemoteConfigData.h"
#include "engine/render/Renderer.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "kit/language/LanguageManager.h"
#include "reports/ads/AdsController.h"
#include "table/board/SlotController.h"
#include "table/board/TableManager.h"
#include "table/board/coins/GameDataContainer.h"
#include "table/board/slots/SlotOpened.h"
#include "table/board/slots/SlotSystem.h"
#include "table/board/slots/SlotWood.h"
#include "table/flow/GamePlayUIController.h"
#include "table/flow/HeartController.h"
#include "table/flow/MoneyManager.h"
#include "table/levels/SpawnManager.h"
#include "table/offers/CoinOfferWithRewardedAd.h"

namespace game {

namespace {

constexpr int kPlacesPerSlot = 10;

int FreePlaces(const SlotSystem& slot) { return slot.GetSlotOpened()->GetEmptySlotPlacePointCount(); }

void Save(SlotSystem& slot) { slot.GetCurrentActiveSlot()->OnSlotSave(); }

}  // namespace

std::vector<SlotSystem*> GameHackController::GetNotCoinOfferedSlotSystemOnSlotOpened() const {
    const SlotController* slots = TableManager::GetSlotsInPlay();
    // Without a table in play the list is empty, so the shortcuts built on it find no slot and do
    // nothing.
    return slots ? slots->DetectNotCoinOfferedSlotSystemOnSlotOpened() : std::vector<SlotSystem*>{};
}

CoinInfo GameHackController::GetNotClosedOpenedFirstCoin() const {
    return GameDataContainer::Instance()->GetNotClosedOpenedFirstCoin();
}

SlotSystem* GameHackController::FirstSlotWithRoom(int places) const {
    for (SlotSystem* slot : GetNotCoinOfferedSlotSystemOnSlotOpened())
        if (FreePlaces(*slot) >= places) return slot;
    return nullptr;
}

void GameHackController::Spawn(SlotSystem& slot, CoinUsageType kind, int value, int count, const std::string& groupId,
                               const CoinMaterial* material) {
    // Only starts the spawning and returns; the coins needn't be there yet when the caller goes
    // on.
    StartSteps(SpawnManager::Instance()->COR_Spawn(&slot, kind, CoinSpawnReason::ByDeal, value, count, false, groupId,
                                                   material));
}

void GameHackController::OnClickChangeMoneyAmountButton(float value) {
    MoneyManager::Instance()->ChangeMoneyAmount(value);
}

void GameHackController::OnClickCoinOfferButton() {
    constexpr int kCoins = 3;
    if (SlotSystem* slot = FirstSlotWithRoom(kCoins))
        CoinOfferWithRewardedAd::Offer(*slot->GetSlotOpened(), Level().LastOpenedCoinNumber - 1, kCoins);
}

void GameHackController::OnClickSpawnLastOpenedCoinButton(int spawnCount) {
    // Coin values are one below the coin number: with 6 as the last opened number, coins of value
    // 5 are spawned.
    SpawnOpened(Level().LastOpenedCoinNumber - 1, spawnCount);
}

void GameHackController::OnClickSpawnLastOpenedCoinMinus1Button(int spawnCount) {
    // With 6 as the last opened number this gives value 4; with 1 it would give -1 and is raised
    // to 0.
    SpawnOpened(std::max(Level().LastOpenedCoinNumber - 2, 0), spawnCount);
}

void GameHackController::SpawnOpened(int value, int count) {
    if (SlotSystem* slot = FirstSlotWithRoom())
        StartSteps(SpawnPlainCoins(slot, value, std::min(count, FreePlaces(*slot))));
}

StepSequence GameHackController::SpawnPlainCoins(Ref<SlotSystem> slot, int value, int count) {
    co_await SpawnManager::Instance()->COR_Spawn(slot, CoinUsageType::InGameCoin, CoinSpawnReason::ByDeal, value, count,
                                                 false, "Null");
    // The spawning is awaited, so the slot is saved with its new coins and the merge checks see
    // them.
    Save(*slot);
    // The table is looked up again, as it may have gone while the coins were spawning.
    if (SlotController* slots = TableManager::GetSlotsInPlay()) {
        slots->ReSetAllSlotsIsMergeable();
        slots->HasAnyMergeableSlotSystems();
    }
    Raise(EventTypes::GAMEHACK_SPAWN_LAST_COINS);
}

void GameHackController::OnClickDeal() { GamePlayUIController::Instance()->OnClickDealButton(); }

void GameHackController::OnClickMergeButton() { GamePlayUIController::Instance()->OnClickMergeButton(); }

void GameHackController::OnClickHeartButton(int value) {
    if (value != 0) HeartController::Instance()->GiveSpesificAmountOfHeart(value, false);
}

void GameHackController::OnClickCompleteChallengeLevel() { ChallengeModeGamePlayManager::Instance()->CompleteLevel(); }

void GameHackController::OnClickFailChallengeLevel() {
    auto& challenge = *ChallengeModeGamePlayManager::Instance();
    // Without a current challenge level there is nothing to fail.
    if (challenge.GetCurrentChallengeLevel()) challenge.FailLevel(ChallengeLevelFailReason::TimeConsumed);
}

void GameHackController::OnclickChangeLanguage() {
    constexpr int kLanguages = 11;
    LanguageManager& manager = *LanguageManager::Instance();
    const int current = static_cast<int>(manager.CurrentLanguage);
    // Goes round the first 11 languages: 3 leads to 4, and 10 back to 0. A value of 11 or more
    // stays as it is.
    manager.ChangeLanguage(
        static_cast<LanguageManager::Languages>(current < kLanguages ? (current + 1) % kLanguages : current));
}

void GameHackController::StopInterstitial() { AdsController::InterstitialBlockForDebug = true; }

void GameHackController::SpawnCoinRainbow() {
    if (SlotSystem* slot = FirstSlotWithRoom()) Spawn(*slot, CoinUsageType::Rainbow, -1, 1, Random::Guid());
}

void GameHackController::SpawnStickedCoin() {
    SlotSystem* slot = FirstSlotWithRoom();
    if (!slot) return;
    // The table needs no check here: a slot can only have been found with one in play.
    SlotController& slots = *TableManager::GetSlotsInPlay();
    const int first = GetNotClosedOpenedFirstCoin().coinIndex;
    // The random value starts at the first coin that is open and not closed, so the coins fit the
    // current stage of the game.
    Spawn(*slot, CoinUsageType::StickedCoin, Random::Range(first, first + 7), emptySlotCountForSticked, Random::Guid());
    SpawnManager::Instance()->SpawnStickRope->SpawnRope(slots, slots.GetSlotSystemIndexByGivenSlotSystem(slot));
    Save(*slot);
}

void GameHackController::SpawnIcedCoin() {
    constexpr int kCoins = 4, kMerges = 4;
    SlotSystem* slot = FirstSlotWithRoom();
    if (!slot) return;
    SlotController& slots = *TableManager::GetSlotsInPlay();
    Spawn(*slot, CoinUsageType::IcedCoin, GetNotClosedOpenedFirstCoin().coinIndex, kCoins, Random::Guid());
    SpawnManager::Instance()->SpawnIcedCoinMesh->SpawnIcedMesh(slots, slots.GetSlotSystemIndexByGivenSlotSystem(slot),
                                                               kMerges);
    Save(*slot);
}

void GameHackController::SpawnBombCoin() {
    constexpr int kCoins = 3, kMoves = 5;
    SlotSystem* slot = FirstSlotWithRoom();
    if (!slot) return;
    const int index = TableManager::GetSlotsInPlay()->GetSlotSystemIndexByGivenSlotSystem(slot);
    Spawn(*slot, CoinUsageType::BombedCoin, GetNotClosedOpenedFirstCoin().coinIndex, kCoins, Random::Guid());
    // The move count is added to the level's data before the delayed call below, which reads it to
    // make the icons.
    Level().Slots.at(index).BombCoinMoveCounts.push_back(kMoves);
    // Gives the coins time to appear before their icons are made. Only the index is kept and the
    // table is looked up again, since it may be gone by then.
    CallLater(0.15f, [index] {
        if (SlotController* slots = TableManager::GetSlotsInPlay())
            SpawnManager::Instance()->SpawnBombedCoinsBombIcon->SpawnBombedCoinsBombIcons(
                *slots, index, Level().Slots.at(index).BombCoinMoveCounts);
    });
}

void GameHackController::SpawnLockedCoinsAndKeyCoin() {
    const std::vector<SlotSystem*> slots = GetNotCoinOfferedSlotSystemOnSlotOpened();
    std::vector<int> freePlaces;
    // The indexes of freePlaces match those of slots, so the chosen numbers can be used on both
    // lists.
    for (const SlotSystem* slot : slots) freePlaces.push_back(FreePlaces(*slot));
    const LockAndKeySlots chosen = ChooseLockAndKeySlots(freePlaces);
    if (chosen.lockSlot >= 0) PlaceLockedGroup(slots[chosen.lockSlot], slots[chosen.keySlot]);
}

void GameHackController::PlaceLockedGroup(Ref<SlotSystem> lockSlot, Ref<SlotSystem> keySlot) {
    // The lock and its key belong together through this shared id; the plain coin that follows the
    // key doesn't get it.
    const std::string groupId = Random::Guid();
    const CoinMaterial* material = &GameDataContainer::Instance()->GetLockAndKeyMaterial();
    const int value = GetNotClosedOpenedFirstCoin().coinIndex;
    Spawn(*lockSlot, CoinUsageType::LockedCoin, value, 3, groupId);
    // Everything is captured by value, because the function may run after PlaceLockedGroup has
    // returned.
    auto spawnKey = [this, keySlot, value, groupId, material] {
        Spawn(*keySlot, CoinUsageType::KeyCoin, -2, 1, groupId, material);
        Spawn(*keySlot, CoinUsageType::InGameCoin, value, 1, "Null");
    };
    // The locked coins come one per frame, and lie below the key. All of it ends with their table.
    if (lockSlot == keySlot)
        lockSlot->CallLater(3 * Time::Delta(), spawnKey);
    else
        spawnKey();
    // Ten frames leave time for the coins of both slots. By then the table may have gone or the
    // slot changed its kind, so both are checked before the lock icons are made.
    lockSlot->CallLater(10 * Time::Delta(), [lockSlot, material] {
        SlotController* slots = TableManager::GetSlotsInPlay();
        if (!slots || !lockSlot->GetCurrentActiveSlot()->As<IPointsInSlot>()) return;
        SpawnManager::Instance()->SpawnLockedCoinLockIcon->SpawnLockedCoinLockIcons(
            *slots, slots->GetSlotSystemIndexByGivenSlotSystem(lockSlot.Get()), material);
    });
}

// Picks a slot with 3 free places for the locked coins and another with 2 for the key and the coin
// on it. {2, 3} gives lock 1 and key 0; {3, 6} gives lock 0 and key 1, as the first fitting slot
// takes the lock.
LockAndKeySlots ChooseLockAndKeySlots(const std::vector<int>& freePlaces) {
    LockAndKeySlots chosen;
    for (int i = 0; i < static_cast<int>(freePlaces.size()); ++i) {
        if (freePlaces[i] >= 3 && chosen.lockSlot < 0)
            chosen.lockSlot = i;
        else if (freePlaces[i] >= 2 && chosen.keySlot < 0)
            chosen.keySlot = i;
        if (chosen.lockSlot >= 0 && chosen.keySlot >= 0) return chosen;
    }
    // With a lock slot but no key slot, every other slot has fewer than 2 places. The lock slot
    // must then hold all 5 coins itself: {6, 1} gives 0 for both, while {3, 1} gives no choice.
    if (chosen.lockSlot >= 0 && freePlaces[chosen.lockSlot] >= 5) return {chosen.lockSlot, chosen.lockSlot};
    return {};
}

void GameHackController::OnClickCreateWoodCoveredSlot() {
    std::vector<SlotSystem*> slots = GetNotCoinOfferedSlotSystemOnSlotOpened();
    // When no slot is found the usual way, those with empty places are taken instead.
    if (slots.empty() && TableManager::GetSlotsInPlay())
        slots = TableManager::GetSlotsInPlay()->DetectEmptySlotPointsOnSlotOpened();
    for (SlotSystem* slot : slots) {
        // Wood goes only on a slot whose ten places are all free.
        if (FreePlaces(*slot) != kPlacesPerSlot) continue;
        std::array<SlotWoodData, 3> drawn;
        for (SlotWoodData& cover : drawn) {
            cover.WoodPlacesCount = Random::Range(3, 10);
            cover.DamageCount = Random::Range(1, 3);
        }
        SlotOpened& opened = *slot->GetSlotOpened();
        // Returning here limits the wood to the first fitting slot.
        return opened.SlotWood->CreateWoodSlots(opened, ChooseCovers(drawn));
    }
}

// Takes the covers in the order drawn and skips one that would go beyond the slot's ten places.
// Sizes 4, 7 and 5 give 4 and 5: the 7 would make 11, but the 5 after it still fits with 9. The
// first always fits if it is at most ten.
std::vector<SlotWoodData> ChooseCovers(const std::array<SlotWoodData, 3>& drawn) {
    std::vector<SlotWoodData> chosen;
    int places = 0;
    for (const SlotWoodData& cover : drawn) {
        if (places + cover.WoodPlacesCount > kPlacesPerSlot) continue;
        places += cover.WoodPlacesCount;
        chosen.push_back(cover);
    }
    return chosen;
}

void GameHackController::OnClickDeleteAllCoins() {
    SlotController* slots = TableManager::GetSlotsInPlay();
    if (!slots) return;
    for (const CoinInfo& coin : GameDataContainer::Instance()->GetNotClosedOpenedCoins())
        slots->DeleteAllGivenCoinTypeEvent(coin.coinIndex);
    slots->DeleteAllGivenCoinTypeEvent(-1);  // rainbow coins
    // The count is cleared before the event is raised, so that a check of it starts from 0.
    GlobalVariables::SpawnedIngameElementCount = 0;
    if (Remote().IngameElementDeal) Raise(EventTypes::CHECK_INGAME_ELEMENTCOUNT);
}

void GameHackController::OnChangeAppTargetFrameRateChanged() {
    RenderSettings& settings = Renderer::Settings();
    // Any rate other than 30, not only 60, switches to 30.
    settings.FramesPerSecond = settings.FramesPerSecond == 30 ? 60 : 30;
    Log(LogKind::Info, "TargetFrameRate = " + std::to_string(settings.FramesPerSecond));
    Log(LogKind::Info,
        "render scale " + std::to_string(settings.Scale) + ", samples " + std::to_string(settings.Multisamples));
}

// Any scale other than 1 counts as paused, so a slowed game goes back to normal speed first.
void GameHackController::PauseUnPauseGame() { Time::SetScale(Time::Scale() == 1 ? 0.0f : 1.0f); }

void GameHackController::OnClikNextDay() { Raise(EventTypes::NewDay, NewDayEParams{}); }

}  // namespace game
