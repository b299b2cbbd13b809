/*
 * Fills the leading fields of an event record from a run of values, and generates the constructor
 * that does so. The macro ties the listed fields into a tuple of references, and the helper pairs
 * values with fields by position. The order of the list is therefore part of a record's interface.
 * The constraint on the first argument keeps another event record, as in a copy, out of this
 * constructor.
 */
#pragma once

#include <tuple>

#include "core/Engine.h"

namespace game::detail {

// The tuple holds references, so assigning through it changes the record even though the tuple
// itself is passed by value. The index sequence is as long as the values: fields beyond them keep
// their defaults, and more values than fields don't compile. The explicit cast lets a bool fill an
// int or a double fill a float.
template <class Fields, class... Values>
void AssignInOrder(Fields fields, Values&&... values) {
    [&]<std::size_t... I>(std::index_sequence<I...>) {
        ((std::get<I>(fields) =
              static_cast<std::remove_cvref_t<std::tuple_element_t<I, Fields>>>(std::forward<Values>(values))),
         ...);
    }
    (std::index_sequence_for<Values...>{});
}

}  // namespace game::detail

/// Lists an event record's fields, and lets it be built from the values of the first ones, in order:
/// `MergeEventParameters{coin, combo, slot}`.
#define EVENT_RECORD(Name, ...)                                                                                      \
    EVENT_FIELDS(__VA_ARGS__)                                                                                        \
    Name() = default;                                                                                                \
    template <class First, class... Rest>                                                                            \
        requires(!std::derived_from<std::remove_cvref_t<First>, engine::EventParameters>)                            \
    explicit(false) Name(First&& first, Rest&&... rest) {                                                            \
        game::detail::AssignInOrder(std::tie(__VA_ARGS__), std::forward<First>(first), std::forward<Rest>(rest)...); \
    }
