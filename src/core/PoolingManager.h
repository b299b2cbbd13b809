#pragma once

#include <deque>
#include <map>
#include <vector>

#include "core/Engine.h"

namespace game {

enum class PoolingItemTypes : uint8_t {
    IN_GAME_COIN,
    HIDDEN_COIN,
    OFFER_COIN,
    UI_COIN,
    RAINBOW_COIN,
    ICED_COIN,
    STICKED_COIN,
    UI_BADGE,
    UI_HEART,
    UI_SHIELD,
    UI_HAT,
    UI_NOT_ENOUGH_MONEY,
};

/// What a pool tells the component of an object that it keeps. Returning hides the object; the pool doesn't.
class IPoolingItem {
public:
    virtual ~IPoolingItem() = default;
    virtual void Reset() = 0;
    virtual void PushToPool() = 0;
    virtual void PullFromPool() = 0;
    virtual void OnInstantiate() = 0;
    virtual void OnDestroyItem() = 0;
};

struct PoolingItemInfo {
    PoolingItemTypes ItemType{};
    GameObject& (*ItemTemplate)() = nullptr;  ///< builds one object
    int HowManyCreatedPerRequest = 1;
};

/// Keeps coins and flying reward icons for the next use. Pools start empty and grow in batches.
class PoolingManager final : public Singleton<PoolingManager> {
public:
    /// One for each kind that is pulled.
    std::vector<PoolingItemInfo> PoolingItemInfos;

    /// The list is the same at each call: copy what you keep.
    const std::vector<GameObject*>& Pull(PoolingItemTypes itemType, int count);
    void Push(PoolingItemTypes itemType, GameObject& poolingItem);
    void DestroyItem(GameObject& poolingItem);

private:
    using Pool = std::deque<Ref<GameObject>>;

    void Grow(Pool& pool, PoolingItemTypes itemType);

    std::map<PoolingItemTypes, Pool> _pools;
    std::vector<GameObject*> _result;
};

}  // namespace game
