/*
 * Sets the static pause and quit flags, which can be read without an object, and logs each call in
 * Turkish, even when the value is unchanged.
 */
#include "core/GamePauseQuitHandler.h"

#include <string>

#include "core/CustomLogger.h"

namespace game {

void GamePauseQuitHandler::SetPaused(bool isPaused) {
    _isPaused = isPaused;
    CustomLogger::Log(std::string("Oyun durumu güncellendi: ") + (isPaused ? "Duraklatıldı" : "Devam ediyor"),
                      CustomLogger::Yellow);
}

void GamePauseQuitHandler::SetQuitting() {
    _isQuitting = true;
    CustomLogger::Log("Oyun kapanıyor.", CustomLogger::Red);
}

}  // namespace game
