#include "core/GamePauseQuitHandler.h"

#include "core/CustomLogger.h"

namespace game {

void GamePauseQuitHandler::SetPaused(bool isPaused) {
    _isPaused = isPaused;
    CustomLogger::Log(std::string("Oyun durumu güncellendi: ") + (isPaused ? "Duraklatıldı" : "Devam ediyor"), "yellow");
}

void GamePauseQuitHandler::SetQuitting() {
    _isQuitting = true;
    CustomLogger::Log("Oyun kapanıyor.", "red");
}

}  // namespace game
