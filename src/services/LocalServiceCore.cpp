/*
 * Reports the start of the services and the state of their dependencies, as the answers for "core"
 * and "dependencies" tell it to.
 */
#include "services/LocalServiceCore.h"

#include <stdexcept>

#include "services/Services.h"

namespace services {

void LocalServiceCore::WhenInitialized(std::function<void()> callback) {
    _services.AnswerLater("core", std::move(callback));
}

void LocalServiceCore::CheckDependencies(std::function<void(const std::string&, const std::string&)> answered) {
    // Thrown out of the call itself, before anything is queued, so in this case the callback never
    // runs.
    if (_services.Answer("dependencies") == "cancel") throw std::runtime_error("the service can't be reached");
    _services.AnswerLater("dependencies", [this, answered = std::move(answered)] {
        const std::string& answer = _services.Answer("dependencies");
        answered(answer == "none" ? "UnavailableMissing" : "Available", answer == "fail" ? "the check failed" : "");
    });
}

}  // namespace services
