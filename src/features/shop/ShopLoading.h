#pragma once

#include "core/Engine.h"

namespace game {

/// The shade that covers everything while the store is at work.
class ShopLoading : public Singleton<ShopLoading> {};

}  // namespace game
