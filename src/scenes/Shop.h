#pragma once

namespace engine {
class GameObject;
}

namespace game {

/// The store, the shop's screen and what opens it. The popups have to be there.
void AddShop();
void AddShopPopups(engine::GameObject& canvas);
/// What the store has to say, in front of the shop.
void AddStoreMessages(engine::GameObject& canvas);

}  // namespace game
