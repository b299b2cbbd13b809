#pragma once

#include "services/Device.h"

namespace services {

/// What the machine tells about itself; 0 where it doesn't say.
Device ThisDevice();

}  // namespace services
