#include "engine/Preferences.h"

#include <map>
#include <mutex>
#include <variant>

#include "engine/Files.h"
#include "engine/Log.h"
#include "engine/RecordJson.h"

namespace engine {

namespace {

using Value = std::variant<int, float, std::string>;
using Values = std::map<std::string, Value, std::less<>>;

// The writing thread reads the values while the main thread may be changing them.
struct Store {
    std::mutex mutex;
    Values values;
    std::filesystem::path file;
};

Values ReadStored(const std::filesystem::path& file) {
    auto text = ReadFile(file);
    if (!text) return {};
    try {
        Values values;
        const Json json = Json::parse(*text);
        for (const auto& [key, value] : json.items()) {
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
    static Store& store = *new Store;  // outlives the writing thread
    auto file = DataFolder() / "Preferences.json";
    if (store.file != file) {
        Values values = ReadStored(file);
        std::lock_guard lock(store.mutex);
        store.values = std::move(values);
        store.file = file;
    }
    return store;
}

std::string Written(Store& store) {
    std::unique_lock lock(store.mutex);
    Values values = store.values;
    lock.unlock();
    Json json = Json::object();
    for (const auto& [key, value] : values) std::visit([&](const auto& item) { json[key] = item; }, value);
    return json.dump(0, ' ', false, Json::error_handler_t::replace);
}

template <class T>
T Get(std::string_view key, T missing) {
    const Values& values = Loaded().values;
    auto found = values.find(key);
    const T* value = found == values.end() ? nullptr : std::get_if<T>(&found->second);
    return value ? *value : missing;
}

void Change(const std::function<void(Values&)>& change) {
    Store& store = Loaded();
    {
        std::lock_guard lock(store.mutex);
        change(store.values);
    }
    WriteFileSoon(store.file, [&store] { return Written(store); });
}

void Set(std::string_view key, Value value) {
    const Values& values = Loaded().values;
    auto found = values.find(key);
    if (found != values.end() && found->second == value) return;
    Change([&](Values& all) { all.insert_or_assign(std::string(key), std::move(value)); });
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
    if (Has(key)) Change([key](Values& values) { values.erase(values.find(key)); });
}

void Preferences::DeleteAll() {
    Change([](Values& values) { values.clear(); });
}

void Preferences::Flush() { FinishWrites(); }

void Preferences::Reload() {
    FinishWrites();
    Loaded().file.clear();
}

}  // namespace engine
