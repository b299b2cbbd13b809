#pragma once

#include <string>

namespace game {

struct TableRemoteData;

/// What makes the definition unplayable, as "table 3: field: reason"; empty for a sound one.
std::string FindTableFault(const TableRemoteData& table);

}  // namespace game
