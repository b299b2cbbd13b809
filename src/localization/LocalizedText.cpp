/*
 * Sets the label on the same object from the text of its key, on enabling and again after a
 * language change while enabled. Disabling ends the subscription, so the refresh on enabling also
 * catches up with a change made meanwhile.
 */
#include "localization/LocalizedText.h"

#include "core/EventTypes.h"
#include "engine/ui/Label.h"
#include "localization/LanguageManager.h"

namespace game {

void LocalizedText::OnEnabled() {
    Subscribe(EventTypes::ON_LANGUAGE_CHANGED, this, &LocalizedText::Refresh);
    Refresh();
}

void LocalizedText::OnDisabled() { Unsubscribe(EventTypes::ON_LANGUAGE_CHANGED, this, &LocalizedText::Refresh); }

void LocalizedText::Refresh() {
    if (auto* language = LanguageManager::Instance()) Object().Get<Label>()->SetText(language->GetText(_key));
}

}  // namespace game
