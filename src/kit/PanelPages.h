#pragma once

#include <map>

#include "core/Engine.h"

namespace game {

/// The pages of a panel, of which one shows at a time. A section without a page shows none.
template <class Section>
class PanelPages {
public:
    void Add(Section section, GameObject& page) { _pages[section] = &page; }
    void Show(Section section) {
        SetActive(_current, false);
        _current = section;
        SetActive(_current, true);
    }
    void HideAll() {
        for (const auto& [section, page] : _pages)
            if (page) page->SetActive(false);
    }
    Section Current() const { return _current; }

private:
    void SetActive(Section section, bool isShown) {
        auto found = _pages.find(section);
        if (found != _pages.end()) found->second->SetActive(isShown);
    }

    std::map<Section, Ref<GameObject>> _pages;
    Section _current{};
};

}  // namespace game
