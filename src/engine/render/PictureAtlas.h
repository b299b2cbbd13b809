#pragma once

#include <functional>
#include <string>
#include <unordered_map>

#include "engine/render/Fonts.h"

namespace engine {

/// One large texture with all icons, letters and pictures that the frame's flat things need, at about the size in which
/// they are seen. When it is full it begins anew.
class PictureAtlas {
public:
    struct Entry {
        vec2 min{0}, max{0};  ///< place in the texture, min is the lower left corner of the picture
        vec2 pixels{0};
        vec2 corner{0};   ///< of a letter, see Fonts::Drawn
        float scale = 1;  ///< of a letter: wanted size / drawn size
    };

    PictureAtlas();
    ~PictureAtlas();
    PictureAtlas(const PictureAtlas&) = delete;

    unsigned Texture() const { return _texture; }
    /// Called before all entries given out so far become void.
    std::function<void()> OnRestart;

    vec2 White() const { return _white; }
    Entry Glow();
    Entry Icon(std::string_view name, float pixels);
    Entry File(std::string_view path);
    Entry Letter(uint32_t sign, FontWeight weight, float pixels, float outline);

private:
    Entry Find(uint64_t key, const std::function<Fonts::Drawn()>& draw);
    Entry Place(const Fonts::Drawn& drawn);
    void Restart();

    unsigned _texture = 0;
    int _x = 0, _y = 0, _rowHeight = 0;
    vec2 _white{0};
    std::unordered_map<uint64_t, Entry> _entries;
};

}  // namespace engine
