/*
 * Turns two folder paths given as macros into constants that other sources reach through the
 * extern declarations.
 */
#include "engine/AssetPaths.h"

const char* const ASSETS_DIR = ASSETS_PATH;
const char* const GENERATED_ASSETS_DIR = GENERATED_ASSETS_PATH;
