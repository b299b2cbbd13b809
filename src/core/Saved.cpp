/*
 * Backs five value types with the preferences store, with one reader and one writer per type.
 * Whole numbers, truth values and the restart type are stored as integers, fractions as floats and
 * dates as text. The type's default goes along with the lookup for numbers and truth values only.
 */
#include "core/Saved.h"

#include "core/Enumerations.h"
#include "core/TimeConverter.h"
#include "engine/Preferences.h"

namespace game {

template <>
int Saved<int>::Get() const {
    return Preferences::GetInt(_key, _missing);
}
template <>
Saved<int>& Saved<int>::operator=(const int& value) {
    Preferences::SetInt(_key, value);
    return *this;
}

template <>
bool Saved<bool>::Get() const {
    // The default becomes 1 or 0 on the way in, so a missing key passes through the same
    // comparison as a stored number.
    return Preferences::GetInt(_key, _missing) == 1;
}
template <>
Saved<bool>& Saved<bool>::operator=(const bool& value) {
    Preferences::SetInt(_key, value);
    return *this;
}

template <>
float Saved<float>::Get() const {
    return Preferences::GetFloat(_key, _missing);
}
template <>
Saved<float>& Saved<float>::operator=(const float& value) {
    Preferences::SetFloat(_key, value);
    return *this;
}

template <>
RestartType Saved<RestartType>::Get() const {
    // The stored number is cast unchecked, so renumbering the enumerators changes the meaning of
    // values already saved.
    return static_cast<RestartType>(Preferences::GetInt(_key));
}
template <>
Saved<RestartType>& Saved<RestartType>::operator=(const RestartType& value) {
    Preferences::SetInt(_key, static_cast<int>(value));
    return *this;
}

template <>
DateTime Saved<DateTime>::Get() const {
    return Preferences::Has(_key) ? TimeConverter::Parse(Preferences::GetText(_key)) : Time::Now();
}
template <>
Saved<DateTime>& Saved<DateTime>::operator=(const DateTime& value) {
    // The text holds whole seconds; anything finer is lost when the date is read back.
    Preferences::SetText(_key, TimeConverter::DateTimeToString(value));
    return *this;
}

}  // namespace game
