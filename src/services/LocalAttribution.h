#pragma once

#include "services/Attribution.h"
#include "services/Services.h"

namespace services {

/// Everybody found the game without advertising, on a device without an identity. Answers of "attribution": "ready", "none"
/// (knows nothing), "silent", "late".
class LocalAttribution final : public Attribution {
public:
    explicit LocalAttribution(Services& services) : _services(services) {}

    void AskDeviceId(std::function<void(const std::string&)> answered) override {
        _services.AnswerLater("attribution",
                              [this, answered = std::move(answered)] { answered(IsKnown() ? "local-device" : ""); });
    }
    void AskRecord(std::function<void(std::shared_ptr<const AttributionRecord>)> answered) override {
        _services.AnswerLater("attribution", [this, answered = std::move(answered)] {
            AttributionRecord record;
            record.network = record.trackerName = "Organic";
            answered(IsKnown() ? std::make_shared<AttributionRecord>(record) : nullptr);
        });
    }

private:
    bool IsKnown() const { return _services.Answer("attribution") != "none"; }

    Services& _services;
};

}  // namespace services
