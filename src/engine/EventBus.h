#pragma once

#include <array>
#include <cstring>
#include <memory>
#include <typeinfo>
#include <vector>

#include "engine/Names.h"
#include "engine/Record.h"
#include "engine/Singleton.h"
#include "engine/World.h"

namespace engine {

/// Base of the records that travel with events: plain public fields, listed once with EVENT_FIELDS.
struct EventParameters {
    virtual ~EventParameters() = default;
    virtual void WriteTo(std::string& json) const { json += "{}"; }
};

#define EVENT_FIELDS(...) \
    FIELDS(__VA_ARGS__)   \
    void WriteTo(std::string& json) const override;

/// Stands once for each such record, in a source file: how to write a record is slow to compile.
#define EVENT_WRITER(Record) \
    void Record::WriteTo(std::string& json) const { engine::WriteJson(json, *this); }

/// What every raise on any bus tells the event log.
using RaiseObserver = void (*)(std::string_view bus, std::string_view event, const EventParameters* parameters);
inline RaiseObserver raiseObserver = nullptr;

/// The listener lists of a bus, without its key type.
class ListenerLists {
public:
    struct Listener {
        void* owner;
        uint32_t slot, generation;  // the owner's life; slot 0 always lives
        void (*call)(const Listener&, EventParameters*);
        alignas(void*) std::array<std::byte, 2 * sizeof(void*)> method;

        bool SameAs(const Listener& other) const {
            return owner == other.owner && call == other.call && method == other.method;
        }
    };

    void Add(std::size_t key, const Listener& listener);
    void Remove(std::size_t key, const Listener& listener);
    void Deliver(std::size_t key, EventParameters* parameters) const;
    void Clear() { _lists.clear(); }

    template <class Owner, class Class, class... Args>
    static Listener Make(Owner* owner, void (Class::*method)(Args...)) {
        static_assert(sizeof(method) == sizeof(Listener::method));
        Class* target = owner;
        Listener listener{target, 0, 0, &Call<Class, Args...>, {}};
        if constexpr (std::is_base_of_v<Living, Owner>) {
            listener.slot = owner->LifeSlot();
            listener.generation = owner->LifeGeneration();
        }
        std::memcpy(listener.method.data(), &method, sizeof method);
        return listener;
    }

private:
    using List = std::vector<Listener>;

    template <class Class, class... Args>
    static void Call(const Listener& listener, [[maybe_unused]] EventParameters* parameters) {
        void (Class::*method)(Args...);
        std::memcpy(&method, listener.method.data(), sizeof method);
        (static_cast<Class*>(listener.owner)->*method)(Pass<Args>(parameters)...);
    }
    template <class Arg>
    static Arg Pass(EventParameters* parameters) {
        using Record = std::remove_cvref_t<std::remove_pointer_t<Arg>>;
        constexpr bool kMayBeMissing = std::is_pointer_v<Arg>;
        if (parameters ? !Is<Record>(*parameters) : !kMayBeMissing) RefuseRecord(parameters, typeid(Record));
        if constexpr (kMayBeMissing)
            return static_cast<Arg>(parameters);
        else
            return static_cast<Arg>(*parameters);
    }
    // Comparing the addresses costs next to nothing, and each record has one type object. Some listeners take any record.
    template <class Record>
    static bool Is(const EventParameters& parameters) {
        return std::is_same_v<Record, EventParameters> || &typeid(parameters) == &typeid(Record);
    }
    [[noreturn]] static void RefuseRecord(const EventParameters* brought, const std::type_info& expected);

    // A list that is being delivered is copied before it changes, so every raise serves the list as it began.
    std::vector<std::shared_ptr<List>> _lists;
};

/// The name of a bus in the event log.
template <class Key>
inline constexpr std::string_view kBusName = "";

/// Delivers events to their listeners at once, inside `Raise`, in subscription order. A listener is an object and one of
/// its operations, which takes the record (`const MergeEventParameters&`, or a pointer where it may be missing) or nothing.
template <class Key>
class EventBus final : public Singleton<EventBus<Key>> {
public:
    using EventTypes = Key;

    template <class Owner, class Class, class... Args>
    void Subscribe(Key key, Owner* owner, void (Class::*method)(Args...)) {
        _listeners.Add(static_cast<std::size_t>(key), ListenerLists::Make(owner, method));
    }
    /// Removes every registration of that operation of that object.
    template <class Owner, class Class, class... Args>
    void UnSubscribe(Key key, Owner* owner, void (Class::*method)(Args...)) {
        _listeners.Remove(static_cast<std::size_t>(key), ListenerLists::Make(owner, method));
    }
    /// A listener's failure ends the delivery and reaches the caller.
    void Raise(EventParameters* parameters, Key key) {
        if (raiseObserver) raiseObserver(kBusName<Key>, EnumName(key), parameters);
        _listeners.Deliver(static_cast<std::size_t>(key), parameters);
    }
    void Raise(EventParameters&& parameters, Key key) { Raise(&parameters, key); }
    void Raise(EventParameters& parameters, Key key) { Raise(&parameters, key); }
    void RemoveAllListeners() { _listeners.Clear(); }

    void OnDestroyed() override { RemoveAllListeners(); }

private:
    ListenerLists _listeners;
};

/// Subscribes on the bus that carries events of this kind.
template <class Key, class Owner, class Method>
void Subscribe(Key key, Owner* owner, Method method) {
    EventBus<Key>::Instance()->Subscribe(key, owner, method);
}

/// Does nothing when the bus is gone or the application quits, as listeners are then torn down with it.
template <class Key, class Owner, class Method>
void Unsubscribe(Key key, Owner* owner, Method method) {
    if (IsQuitting()) return;
    if (auto* bus = EventBus<Key>::Instance()) bus->UnSubscribe(key, owner, method);
}

/// Raises an event, with its record where it has one. Nothing happens when the bus is gone.
template <class Key>
void Raise(Key key) {
    if (auto* bus = EventBus<Key>::Instance()) bus->Raise(nullptr, key);
}
template <class Key, class Parameters>
    requires std::derived_from<std::remove_cvref_t<Parameters>, EventParameters>
void Raise(Key key, Parameters&& parameters) {
    if (auto* bus = EventBus<Key>::Instance()) bus->Raise(parameters, key);
}

}  // namespace engine
