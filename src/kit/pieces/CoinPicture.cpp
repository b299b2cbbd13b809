/*
 * Builds a coin from a rim with a face and a number below it, so that both follow the rim, and
 * returns pointers to all three. The number starts empty for the caller to fill.
 */
#include "kit/pieces/CoinPicture.h"

#include "engine/ui/Image.h"

namespace game::kit {

CoinPicture AddCoinPicture(GameObject& parent, float size) {
    CoinPicture coin{};
    coin.rim = &AddBox(parent, "Frame",
                       {.top = vec4(1),
                        .bottom = vec4(1),
                        .radius = 1000,
                        .shadowBlur = 8,
                        .shadowOffset = {0, -4},
                        .shadowColor = Rgb(0x180C45, 0.5f)},
                       {.size = vec2(size)});
    GameObject& rim = coin.rim->Object();
    // Measures are shares of the size: at 100 the face is 88 wide with a border of 3.5.
    coin.face =
        &AddBox(rim, "Coin",
                {.radius = 1000, .border = size * 0.035f, .borderColor = vec4(0.94f, 0.94f, 0.94f, 1), .gloss = 0.25f},
                {.size = vec2(size * 0.88f)});
    coin.number =
        &AddLabel(rim, "Number", "", size * 0.5f, {.position = {0, 1}, .size = vec2(size * 0.7f, size * 0.6f)});
    return coin;
}

}  // namespace game::kit
