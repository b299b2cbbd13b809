/*
 * Checks the pooling manager through a scene with one pool that makes its coins on demand.
 * PoolsScene registers Make as the source of new objects, and the tests pull and push through the
 * scene. PooledThing counts how often it is made and reset, which shows the tests what the pool
 * did inside.
 */
#include <gtest/gtest.h>

#include <set>

#include "core/CoreScene.h"
#include "core/PoolingManager.h"

namespace game {
namespace {

struct PooledThing : Component, IPoolingItem {
    void Reset() override { ++resets; }
    void PushToPool() override { Object().SetActive(false); }
    void PullFromPool() override {}
    void OnInstantiate() override { ++made; }
    void OnDestroyItem() override {}

    int resets = 0;
    inline static int made = 0;
};

struct PoolsScene : CoreScene {
    PoolsScene() {
        // The counter is static and outlives a scene, so it has to start from zero with each one.
        PooledThing::made = 0;
        pools.PoolingItemInfos = {{PoolingItemTypes::IN_GAME_COIN, &Make, 3}};
    }
    static GameObject& Make() {
        return GameObject::Create("coin", nullptr, [](GameObject& coin) { coin.Add<PooledThing>(); });
    }
    std::vector<GameObject*> Pull(int count) { return pools.Pull(PoolingItemTypes::IN_GAME_COIN, count); }
    void Push(GameObject& object) { pools.Push(PoolingItemTypes::IN_GAME_COIN, object); }

    // Initialised before the constructor body, which already fills in its infos.
    PoolingManager& pools = GameObject::Create("pools").Add<PoolingManager>();
};

TEST(Pools, OneObjectAlwaysStaysBehind) {
    PoolsScene scene;
    EXPECT_TRUE(scene.Pull(0).empty());
    EXPECT_EQ(PooledThing::made, 0);
    EXPECT_EQ(scene.Pull(3).size(), 3u);
    // Three objects would cover the request exactly; six show that the pool makes more before it
    // gives out its last one.
    EXPECT_EQ(PooledThing::made, 6);
}

TEST(Pools, AnObjectPushedTwiceIsPulledOnce) {
    PoolsScene scene;
    GameObject& coin = *scene.Pull(1)[0];
    scene.Push(coin);
    scene.Push(coin);
    EXPECT_EQ(coin.Get<PooledThing>()->resets, 2);
    auto pulled = scene.Pull(5);
    // The set drops repeats, so a coin handed out twice would leave fewer than five.
    EXPECT_EQ(std::set<GameObject*>(pulled.begin(), pulled.end()).size(), 5u);
}

TEST(Pools, ReferencesFromTheFormerLifeAreEmpty) {
    PoolsScene scene;
    Ref<PooledThing> thing = scene.Pull(1)[0]->Get<PooledThing>();
    scene.Push(thing->Object());
    EXPECT_FALSE(thing);
}

TEST(Pools, DestroyedObjectsAreLeftOut) {
    PoolsScene scene;
    auto pulled = scene.Pull(2);
    for (GameObject* coin : pulled) scene.Push(*coin), coin->Destroy();
    scene.Frame();
    auto again = scene.Pull(4);
    EXPECT_EQ(again.size(), 4u);
    EXPECT_EQ(std::count(again.begin(), again.end(), nullptr), 0);
}

}  // namespace
}  // namespace game
