#pragma once

#include "Clip.h"
#include "Score.h"

namespace sounds {

/// Plays a sound. What rings past the end of a loop is heard at its start, so that it goes round without a seam.
Clip Synthesize(const Sound& sound);

}  // namespace sounds
