#pragma once

#include "kit/pieces/Fitting.h"

namespace game {

/// Lays out the ways from the table to events and offers, its children, so that no two of them ever meet: beside the header,
/// and between the money and the buttons above it. The header takes the room that they leave.
class TableEntries : public kit::Fitting {
public:
    static constexpr float kSize = 104;

    Ref<GameObject> header;
    Ref<GameObject> checkPointBar;  ///< the part of the header that grows and shrinks
    Ref<GameObject> topButtons;

protected:
    void Fit() override;

private:
    void FitHeader(float left) const;
};

}  // namespace game
