/*
 * Keeps up to cloudMaxLimit clouds alive: enabling fills the sky, and each cloud that drifts out
 * is replaced by a new one.
 */
#include "kit/scenery/CloudManager.h"

namespace game {

void CloudManager::OnEnabled() {
    clouds.clear();
    for (int i = 0; i < cloudMaxLimit; ++i) SpawnCloud(true);
}

void CloudManager::OnDisabled() {
    for (const auto& cloud : clouds)
        if (cloud) cloud->Destroy();
    clouds.clear();
}

void CloudManager::SpawnCloud(bool isFirstLoad) {
    if (static_cast<int>(clouds.size()) >= cloudMaxLimit) return;
    GameObject& cloud = cloudPrefabs.at(Random::Range(0, static_cast<int>(cloudPrefabs.size())))(*canvasRect);
    clouds.emplace_back(&cloud);
    vec2 half = canvasRect->Rect().Size() * 0.5f;
    // A full cloud width past the right edge, so that a replacement enters from outside; the first
    // clouds are spread over the whole width instead.
    float beyondEdge = half.x + extraSpawnPadding + cloud.Rect().Size().x;
    cloud.Rect().SetAnchoredPosition(
        {isFirstLoad ? Random::Range(-half.x, half.x) : beyondEdge, Random::Range(-half.y, half.y)});
    StartSteps(Drift(&cloud, Random::Range(speedRange.x, speedRange.y)));
}

StepSequence CloudManager::Drift(Ref<GameObject> cloud, float speed) {
    // A cloud 200 units wide drifts until its x is -600.
    float goal = -3 * cloud->Rect().Size().x;
    while (cloud->Rect().AnchoredPosition().x > goal) {
        cloud->Rect().SetAnchoredPosition(cloud->Rect().AnchoredPosition() - vec2(speed * Time::Delta(), 0));
        co_await NextFrame();
    }
    // Must precede SpawnCloud, which refuses while the list is still full.
    std::erase(clouds, cloud);
    cloud->Destroy();
    SpawnCloud(false);
}

}  // namespace game
