/*
 * Answers as if the last step were active: a list passes only if it holds TutorialSectionComplete,
 * and an empty one fails.
 */
#include "ui/tutorial/TutorialController.h"

#include <algorithm>

namespace game {

bool TutorialController::IsCurrentStateValid(std::initializer_list<TutorialSectionType> kinds) const {
    return std::ranges::find(kinds, TutorialSectionType::TutorialSectionComplete) != kinds.end();
}

}  // namespace game
