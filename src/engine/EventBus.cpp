/*
 * Keeps one shared list of listeners for each event key and calls them in order. Deliver holds a
 * reference of its own while it runs, which tells Add and Remove to change a copy instead of the
 * list being walked.
 */
#include "engine/EventBus.h"

namespace engine {

void ListenerLists::Add(std::size_t key, const Listener& listener) {
    // Keys serve as indexes, so key 5 on an empty bus makes six places, with null for those not
    // yet used.
    if (key >= _lists.size()) _lists.resize(key + 1);
    auto& list = _lists[key];
    if (!list)
        list = std::make_shared<List>();
    else if (list.use_count() > 1)
        list = std::make_shared<List>(*list);
    list->push_back(listener);
}

void ListenerLists::Remove(std::size_t key, const Listener& listener) {
    if (key >= _lists.size() || !_lists[key]) return;
    auto& list = _lists[key];
    if (list.use_count() > 1) list = std::make_shared<List>(*list);
    std::erase_if(*list, [&](const Listener& other) { return other.SameAs(listener); });
}

void ListenerLists::Deliver(std::size_t key, EventParameters* parameters) const {
    if (key >= _lists.size() || !_lists[key]) return;
    // A listener removed during the delivery is still called in this round if it is alive. The
    // life check comes right before each call because an earlier listener may have destroyed a
    // later one.
    std::shared_ptr<const List> served = _lists[key];
    for (const Listener& listener : *served)
        if (Living::IsAlive(listener.slot, listener.generation)) listener.call(listener, parameters);
}

void ListenerLists::RefuseRecord(const EventParameters* brought, const std::type_info& expected) {
    throw std::invalid_argument(std::string("a listener expects ") + expected.name() + ", but its event brought " +
                                (brought ? typeid(*brought).name() : "no record"));
}

}  // namespace engine
