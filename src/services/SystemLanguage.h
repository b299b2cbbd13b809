#pragma once

#include <string>

namespace services {

/// The language that the device is set to, as `Device::language` has it.
std::string SystemLanguage();

}  // namespace services
