/*
 * Checks how a pass reward read from JSON becomes a crate: each text goes through FromJson and
 * PassRewards::CrateOf, and the amounts must match in number, order and value.
 */
#include <gtest/gtest.h>

#include "foundation/StagioBase.h"
#include "pass/PassRewards.h"

namespace Corvana::Casual {
namespace {

using enum RewardType;
using Amounts = std::vector<RewardAmount>;

TEST(PassRewardsTest, ARewardPaysByItsKind) {
  // A reward without "sc" pays 250 coins, so the cases that want another kind alone set it to 0.
  // Energy of 3659 is paid as 3600.
  const std::pair<const char*, Amounts> cases[] = {{"{}", {{Coins, 250}}},
                                                   {R"({"sc": 0, "energy": 3659})", {{Energy, 3600}}},
                                                   {R"({"sc": 0, "rocketMinutes": 90})", {{RocketMinutes, 90}}},
                                                   {R"({"hc": 5, "bomb": 1, "rocketMinutes": 90})",
                                                    {{Gems, 5}, {Coins, 250}, {Bomb, 1}}},  // a present has no minutes
                                                   {R"({"sc": 0, "scMultiplier": 1.5, "energy": 600})", {}},
                                                   {R"({"sc": 0, "cgId": 3})", {}},
                                                   {R"({"sc": 0})", {}}};
  for (const auto& [json, paid] : cases)
    EXPECT_EQ(PassRewards::CrateOf(FromJson<SizzlePassReward>(json)).Amounts(), paid) << json;

  // "cgId" alone gives no amounts; with "cgPart" beside it the crate holds the part {3, 1}.
  const Crate picture = PassRewards::CrateOf(FromJson<SizzlePassReward>(R"({"sc": 0, "cgId": 3, "cgPart": 1})"));
  EXPECT_EQ(picture.puzzleParts, (std::vector<PuzzlePart>{{3, 1}}));
}

}  // namespace
}  // namespace Corvana::Casual
