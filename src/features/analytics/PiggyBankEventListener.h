#pragma once

#include "features/analytics/AnalyticsListener.h"

namespace game {

struct PiggyBankMoneyAddEventParameters;

/// Reports the piggy bank as missions, each completed by its breaking.
class PiggyBankEventListener : public AnalyticsListener {
protected:
    void Listen() override;

private:
    void OnPiggBankStart();
    void OnPiggyBankBreak(const PiggyBankMoneyAddEventParameters& bank);
    void OnPiggyBankOpened();
    void OnPiggyBankClosed();
    void OnPiggyBankCompleted();
};

}  // namespace game
