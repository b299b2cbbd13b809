#pragma once

/// Folder of the authored data: tables, balances, texts, shaders.
extern const char* const ASSETS_DIR;

/// Folder of what the build makes or installs: `icons/NAME.svg`, `fonts/`, `Sounds/`.
extern const char* const GENERATED_ASSETS_DIR;
