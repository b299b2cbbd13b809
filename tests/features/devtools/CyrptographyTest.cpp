/*
 * Checks that a text's MD5 digest comes out as uppercase hex, and that the developer settings
 * unlock for the text whose digest they hold.
 */
#include "features/devtools/Cyrptography.h"

#include <gtest/gtest.h>

#include "features/devtools/DeveloperSettings.h"

namespace game {
namespace {

// The digests that RFC 1321 publishes.
TEST(Cyrptography, DigestsTexts) {
    EXPECT_EQ(Cyrptography::EncryptPassword(""), "D495655882F9D46F63A4F23FEACB0C09");
    EXPECT_EQ(Cyrptography::EncryptPassword("message digest"), "F94B7AE0C0671D92327529976AD73185");
    EXPECT_EQ(Cyrptography::EncryptPassword(
                  "12345678901234567890123456789012345678901234567890123456789012345678901234567890"),
              "57EDF4A22BE3C955AC49DA2E2107B67A");
    // A character outside ASCII is digested as one question mark, so different texts can share a
    // digest.
    EXPECT_EQ(Cyrptography::EncryptPassword("é"), Cyrptography::EncryptPassword("?"));
}

TEST(DeveloperSettings, OnlyThePasswordUnlocksThem) {
    DeveloperSettings settings;
    settings.UnlockDigest = "FD7EF3E73D284907A9D0E0BA890679B2";
    EXPECT_TRUE(settings.Unlocks("open sesame"));
    // The stored digest is itself refused, because the input is digested before it is compared.
    for (const std::string& wrong : {std::string(), std::string("Open sesame"), settings.UnlockDigest,
                                     Cyrptography::EncryptPassword("open sesame")})
        EXPECT_FALSE(settings.Unlocks(wrong)) << wrong;
}

}  // namespace
}  // namespace game
