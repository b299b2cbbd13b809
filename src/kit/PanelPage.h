#pragma once

#include <string>

#include "core/Engine.h"

namespace game {

/// One page of a panel: its title jumps when it opens. With a name it announces itself, as panels do.
class PanelPage : public Component {
public:
    explicit PanelPage(Ref<GameObject> titleImage, std::string announcedName = {})
        : _titleImage(titleImage), _announcedName(std::move(announcedName)) {}

    void OnEnabled() override;
    void OnDisabled() override;

private:
    Ref<GameObject> _titleImage;
    std::string _announcedName;
    Tween _titlePunch;
};

}  // namespace game
