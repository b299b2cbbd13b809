/*
 * Keeps typed settings in memory and stores them as one JSON file in the data folder. Each access
 * goes through `Loaded`, which reads the file when its path differs from the one in `store`. A
 * real change sets `hasChanged` and asks for a save; `AddToSave` then hands over the values and
 * clears the flag.
 */
#include "engine/Preferences.h"

#include <map>
#include <variant>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/RecordJson.h"
#include "engine/Saving.h"

namespace engine {

namespace {

using Value = std::variant<int, float, std::string>;
using Values = std::map<std::string, Value, std::less<>>;

struct Store {
    Values values;
    std::filesystem::path file;
    bool hasChanged = false;
};

Values ReadStored(const std::filesystem::path& file) {
    auto text = ReadFile(file);
    if (!text) return {};
    try {
        Values values;
        const Json json = Json::parse(*text);
        for (const auto& [key, value] : json.items()) {
            // Integers come first because `is_number` holds for them too: 3 is read as an int, 3.0
            // as a float.
            if (value.is_number_integer())
                values[key] = value.get<int>();
            else if (value.is_number())
                values[key] = value.get<float>();
            else if (value.is_string())  // a float that was no number is stored as null
                values[key] = value.get<std::string>();
        }
        return values;
    } catch (const std::exception& error) {
        LogError("The preferences are damaged: " + std::string(error.what()));
        SetAside(file);
        return {};
    }
}

Store& Loaded() {
    static Store store;
    auto file = DataFolder() / "Preferences.json";
    // A new data folder or a cleared path leads to a fresh read, which also resets `hasChanged`.
    if (store.file != file) store = {ReadStored(file), file};
    return store;
}

std::string Written(const Values& values) {
    Json json = Json::object();
    for (const auto& [key, value] : values) json[key] = std::visit([](const auto& item) { return Json(item); }, value);
    // Text that is not valid UTF-8 gets replacement characters; the default handling would throw.
    return json.dump(0, ' ', false, Json::error_handler_t::replace);
}

template <class T>
T Get(std::string_view key, T missing) {
    const Values& values = Loaded().values;
    auto found = values.find(key);
    // A value stored under another type counts as missing.
    const T* value = found == values.end() ? nullptr : std::get_if<T>(&found->second);
    return value ? *value : missing;
}

Values& Changing() {
    Loaded().hasChanged = true;
    Saving::Ask();
    return Loaded().values;
}

void Set(std::string_view key, Value value) {
    const Values& values = Loaded().values;
    auto found = values.find(key);
    // The type is compared too, so int 1 replaces float 1.
    if (found != values.end() && found->second == value) return;
    Changing().insert_or_assign(std::string(key), std::move(value));
}

}  // namespace

int Preferences::GetInt(std::string_view key, int missing) { return Get(key, missing); }
float Preferences::GetFloat(std::string_view key, float missing) { return Get(key, missing); }
std::string Preferences::GetText(std::string_view key, std::string_view missing) {
    return Get(key, std::string(missing));
}

void Preferences::SetInt(std::string_view key, int value) { Set(key, value); }
void Preferences::SetFloat(std::string_view key, float value) { Set(key, value); }
void Preferences::SetText(std::string_view key, std::string_view value) { Set(key, std::string(value)); }

bool Preferences::Has(std::string_view key) { return Loaded().values.contains(key); }

void Preferences::Delete(std::string_view key) {
    if (Has(key)) Changing().erase(Loaded().values.find(key));
}

void Preferences::DeleteAll() { Changing().clear(); }

void Preferences::AddToSave() {
    Store& store = Loaded();
    if (!std::exchange(store.hasChanged, false)) return;
    // The values are copied, so later changes don't reach this save.
    Saving::Add(store.file, [values = store.values] { return Written(values); });
}

// Makes the next `AddToSave` write even unchanged values, without asking for a save itself.
void Preferences::JoinNextSave() { Loaded().hasChanged = true; }

void Preferences::Reload() {
    // Saving comes first, because the fresh read replaces whatever is in memory.
    Saving::Now();
    Loaded().file.clear();
}

}  // namespace engine
