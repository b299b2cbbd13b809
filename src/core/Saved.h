#pragma once

#include <string>
#include <utility>

#include "core/Engine.h"

namespace game {

/// A value that outlives the application, under its key in the preferences. Reads like a plain variable; each read looks it
/// up. A truth value is true only when 1 is stored. A date that is missing reads as now, an unreadable one as a year ago.
template <class T>
class Saved {
public:
    explicit Saved(std::string key, T missing = {}) : _key(std::move(key)), _missing(missing) {}
    Saved(const Saved&) = delete;

    T Get() const;
    operator T() const { return Get(); }
    Saved& operator=(const T& value);
    Saved& operator=(const Saved& other) { return *this = other.Get(); }
    Saved& operator++() { return *this = Get() + 1; }

private:
    std::string _key;
    T _missing;
};

}  // namespace game
