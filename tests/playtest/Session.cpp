/*
 * Turns lines of text into actions on one game in this process and answers each with JSON. Run
 * cuts a line at its first space, finds the name in kCommands and calls the member function listed
 * there; what that returns or throws becomes the answer. Seed, clock and service answers given
 * before the start wait in the session until Start has created the application and can hand them
 * over. From then on frames run only while a command steps them, so nothing moves between two
 * commands. The list of raised events and the flag for a built table belong to the whole process;
 * the observer fills them and a new Session resets them.
 */
#include "playtest/Session.h"
#include "engine/Saving.h"

#include <cmath>
#include <cstdio>
#include <sstream>
#include <stdexcept>

#include "core/GameStateManager.h"
#include "core/GetSetPlayerDataValues.h"
#include "core/GlobalVariables.h"
#include "core/events/GameEvents.h"
#include "core/records/LevelValuesVirtual.h"
#include "engine/EventBus.h"
#include "engine/Files.h"
#include "engine/Input.h"
#include "engine/Log.h"
#include "engine/Preferences.h"
#include "engine/Random.h"
#include "engine/RecordJson.h"
#include "engine/render/Renderer.h"
#include "engine/render/Screen.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "features/boosters/BoosterStock.h"
#include "features/challenge/ChallengeModeGamePlayManager.h"
#include "features/challenge/ChallengeModeLevelSelectionController.h"
#include "features/rewards/GiftBoxManager.h"
#include "playtest/GameView.h"
#include "table/flow/MoneyManager.h"

namespace playtest {

namespace {

using engine::vec2;

// Seconds of game time in one step, whatever real time it takes.
constexpr float kFrame = 1.0f / 60;
// Counted in frames: 60 * 60 are 3600 steps, or one minute of game time.
constexpr int kLongestStart = 60 * 60;
// Also in frames: 1200 steps, or 20 seconds.
constexpr int kLongestBoardChange = 60 * 20;

// Kept as text until somebody asks: most runs raise thousands and look at few.
struct Raised {
    // Both are views that own no text, so the names passed to the observer must outlive the entry,
    // until Events or a new Session empties the list. Only the data is a copy.
    std::string_view bus, event;
    std::string data;
};
std::vector<Raised> raised;
// Stays true for the rest of the session once the first LEVEL_INITIALIZATION_COMPLETE has been
// raised.
bool isTableBuilt = false;

// Called from within each raise. The parameters come as a bare pointer, so they are written out
// here and not kept for later. An event without parameters gets the text "null", because Events
// parses every entry as JSON.
void NoteRaise(std::string_view bus, std::string_view event, const engine::EventParameters* parameters) {
    Raised one{bus, event, {}};
    if (parameters)
        parameters->WriteTo(one.data);
    else
        one.data = "null";
    raised.push_back(std::move(one));
    if (event == "LEVEL_INITIALIZATION_COMPLETE") isTableBuilt = true;
}

// Takes the first word only and ignores what follows: "frames 10 20" runs 10 frames. A missing or
// unreadable value throws the usage text, which Run turns into an error answer.
template <class T>
T Read(const std::string& arguments, const char* usage) {
    std::istringstream words(arguments);
    T value{};
    if (!(words >> value)) throw std::invalid_argument(std::string("usage: ") + usage);
    return value;
}

// Splits at the first space only, so the value may hold spaces itself: "pref Name a b" gives
// "Name" and "a b". No space at all, or one at the very beginning, is refused; an empty value
// after the space is not.
std::pair<std::string, std::string> KeyAndRest(const std::string& arguments, const char* usage) {
    std::size_t space = arguments.find(' ');
    if (space == std::string::npos || space == 0) throw std::invalid_argument(std::string("usage: ") + usage);
    return {arguments.substr(0, space), arguments.substr(space + 1)};
}

}  // namespace

// The flag tells whether a command needs the running game; Run refuses those before Start. A
// command marked false must cope with an empty _application. Of two entries with one name, the
// later would win.
const Session::Command Session::kCommands[] = {
    {"seed", false, &Session::Seed},
    {"clock", false, &Session::SetClock},
    {"pref", false, &Session::Preference},
    {"remote", false, &Session::Remote},
    {"service", false, &Session::Service},
    {"tutorial", false, &Session::Tutorial},
    {"start", false, &Session::Start},
    {"frames", true, &Session::Frames},
    {"run", true, &Session::RunSeconds},
    {"advance", false, &Session::Advance},
    {"pause", true, &Session::Pause},
    {"resume", true, &Session::Resume},
    {"focus", true, &Session::Focus},
    {"quit", true, &Session::Quit},
    {"tap", true, &Session::Tap},
    {"press", true, &Session::Press},
    {"board", true, &Session::Board},
    {"money", true, &Session::Money},
    {"stage", true, &Session::Stage},
    {"gifts", true, &Session::Gifts},
    {"checkpoint", true, &Session::CheckPoint},
    {"booster", true, &Session::Booster},
    {"open", true, &Session::Open},
    {"lastopened", true, &Session::Opened},
    {"challenge", true, &Session::Challenge},
    {"state", true, &Session::State},
    {"record", true, &Session::Record},
    {"buttons", true, &Session::Buttons},
    {"texts", true, &Session::Texts},
    {"events", false, &Session::Events},
    {"shot", true, &Session::Shot},
};

// The data folder is set first because the path of remote-config.json is built from it. An
// existing file is left alone, so values written by "remote" survive into the next process on the
// same folder. The event list is emptied before the observer is hooked in.
Session::Session(const std::string& home) {
    engine::SetDataFolder(home);
    engine::Preferences::Reload();
    // Nobody who tests the table wants to be sold something. "remote" switches offers on.
    if (!std::filesystem::exists(engine::DataFolder() / "remote-config.json"))
        engine::WriteFile(engine::DataFolder() / "remote-config.json",
                          R"({"ShopLandingAtNewSession":false,"ShopLandingAfterInter":"","StarterBundleType":0})");
    // Taps by coordinates refer to this size: x runs to 1080 and y to 1920.
    engine::Screen::SetSize({1080, 1920});
    raised.clear();
    isTableBuilt = false;
    engine::raiseObserver = NoteRaise;
}

Session::~Session() = default;

// "tap slot 3" becomes the name "tap" and the arguments "slot 3"; a line without a space has empty
// arguments. Standard exceptions from a command end up in the answer, so one failed command
// doesn't end the session.
std::string Session::Run(const std::string& line) {
    std::string name = line.substr(0, line.find(' '));
    std::string arguments = name.size() < line.size() ? line.substr(name.size() + 1) : "";
    Json answer;
    try {
        const Command* found = nullptr;
        for (const Command& command : kCommands)
            if (name == command.name) found = &command;
        if (!found) throw std::invalid_argument("there is no command " + name);
        if (found->needsGame && !_application) throw std::logic_error("the game isn't started");
        answer = (this->*found->run)(arguments);
        // An "ok" set by the command itself stays, which lets Start report a failure together with
        // the state.
        if (!answer.contains("ok")) answer["ok"] = true;
        // A player's frames leave the disk time enough; these pass far faster.
        engine::Saving::Finish();
    } catch (const std::exception& failure) {
        answer = {{"ok", false}, {"error", failure.what()}};
    }
    // This runs outside the try block. Broken UTF-8, perhaps from an argument repeated in an error
    // text, is therefore replaced and not thrown. The indent of -1 keeps the answer on a single
    // line, as the reader at the other end expects.
    return answer.dump(-1, ' ', false, Json::error_handler_t::replace);
}

// _clock is only the time to start with and isn't moved by frames, so a running game is asked for
// its own time.
std::string Session::Clock() const {
    engine::DateTime now = _application ? engine::Time::Now() : _clock;
    char text[32];
    std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02d", now.Year(), now.Month(), now.Day(), now.Hour(),
                  now.Minute(), now.Second());
    return text;
}

// Works on both sides of the start: the number is kept for Start, and a running game is seeded
// anew at once.
Session::Json Session::Seed(const std::string& arguments) {
    _seed = Read<uint64_t>(arguments, "seed N");
    if (_application) engine::Random::Seed(*_seed);
    return Json::object();
}

Session::Json Session::SetClock(const std::string& arguments) {
    int year, month, day, hour, minute, second = 0;
    // Five values are enough, as the seconds may be left out: "2025-03-30T12:00" fills five and
    // leaves second at 0.
    if (std::sscanf(arguments.c_str(), "%d-%d-%dT%d:%d:%d", &year, &month, &day, &hour, &minute, &second) < 5)
        throw std::invalid_argument("usage: clock 2025-03-30T12:00:00");
    _clock = engine::DateTime::Of(year, month, day, hour, minute, second);
    if (_application) engine::World::Current().UseManualClock(_clock);
    return Json::object();
}

// The type follows from how the value reads as JSON: true is stored as the integer 1, 9 as an
// integer, 0.5 as a float and "9" in quotes as the text 9. The parser is told not to throw, so a
// bare word arrives as a discarded value and is stored as typed. Lists and objects are stored as
// their text too.
Session::Json Session::Preference(const std::string& arguments) {
    auto [key, text] = KeyAndRest(arguments, "pref KEY VALUE");
    Json value = Json::parse(text, nullptr, false);
    if (value.is_boolean())
        engine::Preferences::SetInt(key, value.get<bool>());
    else if (value.is_number_integer())
        engine::Preferences::SetInt(key, value.get<int>());
    else if (value.is_number())
        engine::Preferences::SetFloat(key, value.get<float>());
    else
        engine::Preferences::SetText(key, value.is_string() ? value.get<std::string>() : text);
    engine::Saving::Now();
    return Json::object();
}

// Changes one key in the file and keeps the others, so several "remote" commands add up. A missing
// file counts as an empty object.
Session::Json Session::Remote(const std::string& arguments) {
    auto [key, text] = KeyAndRest(arguments, "remote KEY VALUE");
    auto path = engine::DataFolder() / "remote-config.json";
    Json values = Json::parse(engine::ReadFile(path).value_or("{}"));
    Json value = Json::parse(text, nullptr, false);
    // A text that is no JSON is a remote value too, if only a useless one.
    values[key] = value.is_discarded() ? Json(text) : value;
    engine::WriteFile(path, values.dump(1));
    return Json::object();
}

Session::Json Session::Service(const std::string& arguments) {
    auto [service, answer] = KeyAndRest(arguments, "service NAME ANSWER");
    // Checked before anything is stored, so that a misspelt name fails at this command and not
    // later in Start.
    if (!services::Services::CanAnswer(service, answer)) throw std::invalid_argument("unknown service or answer");
    if (_application)
        services::Services::Current().SetAnswer(service, answer);
    else
        _serviceAnswers.emplace_back(service, answer);
    return Json::object();
}

Session::Json Session::Tutorial(const std::string& arguments) {
    if (arguments != "done") throw std::invalid_argument("usage: tutorial done");
    // Stages beyond the last one count as the last.
    engine::Preferences::SetInt("TutorialStage", 100);
    engine::Preferences::SetInt("TutorialShownCount", 1);
    engine::Saving::Now();
    return Json::object();
}

// Clock, seed and service answers are set after the application is created and before the first
// frame, so that every frame already runs with them.
Session::Json Session::Start(const std::string&) {
    if (_application) throw std::logic_error("the game is started already");
    _application = std::make_unique<game::Application>(services::Services::Options{.isHeadless = true});
    engine::World::Current().UseManualClock(_clock);
    if (_seed) engine::Random::Seed(*_seed);
    for (const auto& [service, answer] : _serviceAnswers) services::Services::Current().SetAnswer(service, answer);
    // Stops at the first frame after which the view takes taps, or after 3600 frames.
    for (int i = 0; i < kLongestStart && !view::TakesTaps(isTableBuilt); ++i) Frame();
    Json answer = view::State();
    // The state stays in the answer next to the error, so the caller can see where the start got
    // stuck.
    if (!view::TakesTaps(isTableBuilt)) answer.update({{"ok", false}, {"error", "nothing takes taps after a minute"}});
    return answer;
}

// All commands that let frames pass come through here, so each step has the same length.
void Session::Frame() {
    _application->Frame(kFrame);
    // The wall clock doesn't wait for a paused game.
    if (engine::World::Current().IsPaused()) engine::World::Current().AdvanceClock(kFrame);
}

// Zero or a negative number runs no frame and is no error.
Session::Json Session::Frames(const std::string& arguments) {
    for (int count = Read<int>(arguments, "frames N"); count > 0; --count) Frame();
    return Json::object();
}

// Rounds to whole frames and doesn't cut off: kFrame as a float is slightly more than a sixtieth,
// so 0.4 / kFrame comes out just below 24 and would lose a frame if cut.
Session::Json Session::RunSeconds(const std::string& arguments) {
    for (auto frames = std::lround(Read<double>(arguments, "run SECONDS") / kFrame); frames > 0; --frames) Frame();
    return Json::object();
}

// Moves the wall clock without running a frame. Before the start it moves the stored time that
// Start will hand over.
Session::Json Session::Advance(const std::string& arguments) {
    double seconds = Read<double>(arguments, "advance SECONDS");
    if (_application)
        engine::World::Current().AdvanceClock(seconds);
    else
        _clock = _clock.AddSeconds(seconds);
    return Json::object();
}

Session::Json Session::Pause(const std::string&) {
    engine::World::Current().Pause(true);
    return Json::object();
}

Session::Json Session::Resume(const std::string&) {
    engine::World::Current().Pause(false);
    return Json::object();
}

Session::Json Session::Focus(const std::string& arguments) {
    if (arguments != "on" && arguments != "off") throw std::invalid_argument("usage: focus on, or focus off");
    engine::World::Current().Focus(arguments == "on");
    return Json::object();
}

// The answer to "quit" still goes out, because the loop around Run looks at HasEnded only before
// it reads the next command.
Session::Json Session::Quit(const std::string&) {
    _application->Quit();
    _hasEnded = true;
    return Json::object();
}

// Finger down and finger up each get a frame of their own; fed within one frame, the release would
// overwrite the press before the game had run. A tap thus costs two frames, or a thirtieth of a
// second.
void Session::Touch(vec2 pixel) {
    engine::Input::FeedPointer(pixel, true);
    Frame();
    engine::Input::FeedPointer(pixel, false);
    Frame();
}

// A slot is touched only if the game isn't paused and nothing covers the point; otherwise "taken"
// is false and no frame runs. Coordinates are touched in any case, and there "taken" tells only
// whether the game is unpaused after the touch. On the 1920 high screen "tap 540 100" feeds y =
// 1820.
Session::Json Session::Tap(const std::string& arguments) {
    std::istringstream words(arguments);
    if (arguments.starts_with("slot ")) {
        std::string slot;
        int index;
        if (!(words >> slot >> index)) throw std::invalid_argument("usage: tap slot I");
        auto point = view::SlotPoint(index);
        if (!point) throw std::out_of_range("there is no slot " + std::to_string(index));
        bool isTaken = !engine::World::Current().IsPaused() && !view::IsCovered(*point);
        if (isTaken) Touch(*point);
        return {{"taken", isTaken}};
    }
    vec2 point;
    if (!(words >> point.x >> point.y)) throw std::invalid_argument("usage: tap slot I, or tap X Y");
    // As in a picture, y begins at the top.
    Touch({point.x, engine::Screen::Size().y - point.y});
    return {{"taken", !engine::World::Current().IsPaused()}};
}

// Goes through the same Touch as a finger. A button that isn't showing is an error without
// "taken"; one that shows but is disabled, out of reach or in a paused game answers false and is
// left untouched.
Session::Json Session::Press(const std::string& name) {
    engine::Ref<engine::Button> button = view::FindButton(name);
    if (!button) throw std::out_of_range("no button " + name + " is showing");
    vec2 point = button->ScreenPoint();
    bool isTaken = !engine::World::Current().IsPaused() && button->IsInteractable() && view::IsReachable(*button);
    if (isTaken) Touch(point);
    return {{"taken", isTaken}};
}

// Text that is no JSON throws before the board is changed. The frames then let the change play
// out, for 20 seconds of game time at most.
Session::Json Session::Board(const std::string& arguments) {
    view::SetBoard(Json::parse(arguments));
    for (int i = 0; i < kLongestBoardChange && view::IsSettingBoard(); ++i) Frame();
    return Json::object();
}

Session::Json Session::Money(const std::string& arguments) {
    auto* money = game::MoneyManager::Instance();
    if (!money) throw std::logic_error("there is no table");
    money->SetMoneyAmount(Read<float>(arguments, "money N"));
    return Json::object();
}

Session::Json Session::Stage(const std::string& arguments) {
    game::GetSetPlayerDataValues::SetCheckPointRealStage(Read<int>(arguments, "stage N"));
    return Json::object();
}

Session::Json Session::CheckPoint(const std::string&) {
    using game::EventTypes;
    using Player = game::GetSetPlayerDataValues;
    // Comes first, so that the parameters built below carry the new stage. The three events then
    // follow each other with no frame in between.
    Player::SetCheckPointRealStage(Player::GetCheckPointRealStage() + 1);
    game::LevelUpEParams reached{Player::GetCheckPointStage(), Player::GetCheckPointRealStage(), true};
    engine::Raise(EventTypes::LEVEL_UP, reached);
    engine::Raise(EventTypes::CHECKPOINT_REACHED, reached);
    engine::Raise(EventTypes::LEVELUP_PANEL_CLOSED);
    return Json::object();
}

Session::Json Session::Challenge(const std::string& arguments) {
    const int level = Read<int>(arguments, "challenge N");
    game::GameStateManager::Instance()->ChangeState(game::GameStates::CHALLENGE_MODE);
    if (!game::ChallengeModeLevelSelectionController::PlayChallengeLevel(level))
        throw std::out_of_range("there is no such level");
    // Bound once, but its state is read anew after each frame; the loop lasts as long as the level
    // is in the state Opened.
    const auto& running = *game::ChallengeModeGamePlayManager::Instance();
    while (running.GetChallengeLevelState() == game::ChallengeLevelStates::Opened) Frame();
    return view::State();
}

Session::Json Session::Gifts(const std::string& arguments) {
    game::GiftBoxManager::Instance()->GiveGifts(engine::FromJson<std::vector<game::GiftInfos>>(Json::parse(arguments)),
                                                {"test"});
    return Json::object();
}

// Unlocking comes before the amount, so "booster RENT 0" unlocks a kind without adding to it.
Session::Json Session::Booster(const std::string& arguments) {
    auto [name, count] = KeyAndRest(arguments, "booster KIND COUNT");
    const auto type = engine::EnumFromName<game::BoosterTypes>(name);
    if (!type) throw std::invalid_argument("unknown booster " + name);
    game::BoosterStock stock(*type);
    stock.Unlock();
    stock.ChangeAmount(Read<int>(count, "booster KIND COUNT"), false);
    return Json::object();
}

// Looks at each root itself and then below it; the first match wins, so a second object of the
// same name isn't reached.
Session::Json Session::Open(const std::string& name) {
    for (engine::GameObject* root : engine::World::Current().Roots())
        if (engine::GameObject* object = root->Name() == name ? root : root->Find(name)) {
            object->SetActive(true);
            return Json::object();
        }
    throw std::out_of_range("there is no " + name);
}

Session::Json Session::Opened(const std::string& arguments) {
    game::GlobalVariables::CurrentLevelData->LastOpenedCoinNumber = Read<int>(arguments, "lastopened N");
    return Json::object();
}

Session::Json Session::State(const std::string&) { return view::State(); }

Session::Json Session::Texts(const std::string&) { return view::Texts(); }

Session::Json Session::Buttons(const std::string&) {
    Json names = Json::array();
    for (const engine::Button* button : view::PressableButtons()) names.push_back(button->Object().Name());
    return {{"buttons", names}};
}

Session::Json Session::Record(const std::string&) {
    auto record = game::GlobalVariables::CurrentLevelData;
    // Without a record this text remains and the answer holds a JSON null.
    std::string json = "null";
    if (record) {
        json.clear();
        engine::WriteJson(json, *record);
    }
    return {{"record", Json::parse(json)}};
}

// Hands out each event once. The list is emptied only after every entry has been parsed, so the
// next question covers just what was raised since.
Session::Json Session::Events(const std::string&) {
    Json events = Json::array();
    for (const Raised& one : raised)
        events.push_back({{"bus", one.bus}, {"event", one.event}, {"data", Json::parse(one.data)}});
    raised.clear();
    return {{"events", std::move(events)}};
}

// The size is optional: if it is left out, both numbers stay 0 and go to SaveShot like that.
Session::Json Session::Shot(const std::string& arguments) {
    std::istringstream words(arguments);
    std::string file;
    int width = 0, height = 0;
    if (!(words >> file)) throw std::invalid_argument("usage: shot FILE.png [WIDTH HEIGHT]");
    words >> width >> height;
    engine::Renderer::SaveShot(file, width, height);
    // The next tap may come in the same frame.
    for (engine::GameObject* root : engine::World::Current().Roots())
        for (engine::Canvas* canvas : root->GetAllInChildren<engine::Canvas>()) canvas->OnFrame();
    return Json::object();
}

}  // namespace playtest
