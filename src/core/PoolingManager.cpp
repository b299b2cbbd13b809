/*
 * Lends objects out of one queue per kind: Pull takes from the front and Push puts back at the
 * end, while Grow builds more when a queue runs short.
 */
#include "core/PoolingManager.h"

#include <algorithm>

namespace game {

const std::vector<GameObject*>& PoolingManager::Pull(PoolingItemTypes itemType, int count) {
    auto& pool = _pools[itemType];
    _result.clear();
    while (static_cast<int>(_result.size()) < count) {
        // One object always stays behind.
        while (static_cast<int>(pool.size()) <= count - static_cast<int>(_result.size())) Grow(pool, itemType);
        Ref<GameObject> object = pool.front();
        pool.pop_front();
        // An object that was destroyed while it waited is dropped, and the loop goes on until the
        // list has its full count.
        if (!object) {
            LogError("PoolingItem is null");
            continue;
        }
        object->Get<IPoolingItem>()->PullFromPool();
        _result.push_back(object.Get());
    }
    return _result;
}

void PoolingManager::Push(PoolingItemTypes itemType, GameObject& poolingItem) {
    auto* item = poolingItem.Get<IPoolingItem>();
    item->Reset();
    item->PushToPool();
    auto& pool = _pools[itemType];
    // A second entry would hand the same object to two callers. Leaving here also spares the
    // waiting entry, itself a Ref, from the ForgetReferences below; for the same reason push_back
    // comes last.
    if (std::find(pool.begin(), pool.end(), &poolingItem) != pool.end()) return;
    // Whoever still points at the object must not meet it in its next life.
    poolingItem.ForgetReferences();
    dynamic_cast<Living&>(*item).ForgetReferences();
    pool.push_back(&poolingItem);
}

void PoolingManager::DestroyItem(GameObject& poolingItem) {
    if (auto* item = poolingItem.Get<IPoolingItem>()) item->OnDestroyItem();
    poolingItem.Destroy();
}

void PoolingManager::Grow(Pool& pool, PoolingItemTypes itemType) {
    auto info = std::find_if(PoolingItemInfos.begin(), PoolingItemInfos.end(),
                             [itemType](const auto& each) { return each.ItemType == itemType && each.ItemTemplate; });
    if (info == PoolingItemInfos.end())
        throw std::logic_error("nothing tells how to make a " + std::string(EnumName(itemType)));
    // At least one is built, because Pull repeats Grow until the pool is large enough and would
    // not end otherwise.
    for (int i = 0; i < std::max(info->HowManyCreatedPerRequest, 1); ++i) {
        GameObject& object = info->ItemTemplate();
        auto* item = object.Get<IPoolingItem>();
        if (!item) throw std::logic_error("a pool's template makes objects that can't be pooled: " + object.Name());
        item->OnInstantiate();
        item->PullFromPool();
        object.SetActive(false);
        pool.push_back(&object);
    }
}

}  // namespace game
