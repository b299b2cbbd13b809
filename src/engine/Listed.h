#pragma once

#include <cstddef>
#include <vector>

namespace engine {

/// Keeps a list of all living objects of a class, for those who visit them each frame: `class X : ..., public Listed<X>`.
template <class T>
class Listed {
public:
    template <class Visit>
    static void ForEach(Visit&& visit) {
        for (Listed* item : _all) visit(static_cast<T&>(*item));
    }

    Listed(const Listed&) = delete;
    Listed& operator=(const Listed&) = delete;

protected:
    Listed() : _place(_all.size()) { _all.push_back(this); }
    ~Listed() {
        _all[_place] = _all.back();
        _all[_place]->_place = _place;
        _all.pop_back();
    }

private:
    inline static std::vector<Listed*> _all;
    std::size_t _place;
};

}  // namespace engine
