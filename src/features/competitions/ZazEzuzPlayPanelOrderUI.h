#pragma once

#include <vector>

#include "core/Engine.h"

namespace engine {
class Image;
class Label;
class ScrollView;
}  // namespace engine

namespace game {

namespace kit {
struct Place;
}
class GiftBubble;
struct ZazEzuzGamerData;

/// The tournament's standings, which scroll to the player. A tap on a gift tells what that rank wins.
class ZazEzuzPlayPanelOrderUI : public Component {
public:
    static ZazEzuzPlayPanelOrderUI& AddTo(GameObject& body, const kit::Place& place);

    void SetGamerDatasToUI();

private:
    struct Row {
        Ref<Image> ground;
        Ref<Label> rank, name, score;
    };
    void AddRow();
    void FocusToPlayerItem(int index);

    Ref<ScrollView> _scrollView;
    Ref<GameObject> _content;
    Ref<GiftBubble> _bubble;
    std::vector<Row> _items;
    Tween _focusTween;
};

}  // namespace game
