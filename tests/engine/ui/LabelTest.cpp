/*
 * Checks how tagged text is split into lines and runs, by writing the result as a short string
 * that shows alignment and whether a run has a colour.
 */
#include "engine/ui/Label.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

// Writes lines as "c[text|~coloured]" with the first letter of their alignment.
std::string Describe(const std::string& text) {
    std::string all;
    for (const TextLine& line : ReadTags(text)) {
        // The enumerator's value is the index into "lcr", so the two must keep the same order.
        all += line.align ? std::string(1, "lcr"[static_cast<int>(*line.align)]) : "";
        all += '[';
        for (const TextRun& run : line.runs)
            all += (all.back() == '[' ? "" : "|") + std::string(run.color ? "~" : "") + run.text;
        all += ']';
    }
    return all;
}

TEST(Label, ReadsTheTagsThatTextsUse) {
    EXPECT_EQ(Describe("plain"), "[plain]");
    EXPECT_EQ(Describe("a <color=green>b</color> c"), "[a |~b| c]");
    EXPECT_EQ(Describe("<align=center>one\ntwo</align>\nthree"), "c[one]c[two][three]");
    EXPECT_EQ(Describe("1 < 2, <b>, 3 > 2"), "[1 < 2, <b>, 3 > 2]");
    // Closing the inner colour returns to the outer one, so z is still coloured.
    EXPECT_EQ(Describe("<color=#FFFF00>x<color=red>y</color>z</color>"), "[~x|~y|~z]");
    EXPECT_EQ(ReadTags("<color=#FF8000>x</color>")[0].runs[0].color, Rgb(0xFF8000));
}

}  // namespace
}  // namespace engine
