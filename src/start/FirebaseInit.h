#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// Brings up the push and analytics service, then starts the fetch of the remote values. Survives scene loads.
class FirebaseInit : public Singleton<FirebaseInit> {
public:
    void OnCreated() override;
    void InitializeFireBase();

private:
    void CheckDependencies();
    void DependenciesAreChecked(const std::string& status, const std::string& error);

    int _failedStarts = 0;
};

}  // namespace game
