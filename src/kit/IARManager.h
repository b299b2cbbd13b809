#pragma once

#include <memory>

#include "core/Engine.h"

namespace services {
struct ReviewInfo;
}

namespace game {

struct NewCoinOpenedEventParameters;

/// Asks the store to offer its rating dialog, once a player has got somewhere.
class IARManager : public Component {
public:
    void OnEnabled() override;
    void OnFrame() override { _timer += Time::Delta(); }
    void OnDisabled() override;

private:
    void OnNewCoinOpened(const NewCoinOpenedEventParameters& opened);
    void DeleyadRequest();
    StepSequence RequestReview();

    std::shared_ptr<services::ReviewInfo> _playReviewInfo;
    float _timer = 0;  ///< seconds of play since the scene was loaded
};

}  // namespace game
