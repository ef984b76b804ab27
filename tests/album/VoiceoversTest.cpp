/*
 * Buys voice lines for two characters out of a made-up configuration and checks the rows of the
 * album, the prices, the gems that are left and what is remembered. The constructor puts the
 * configuration in place before the segmentation starts and before the manager loads. Each test
 * then buys through the one manager and reads rows and wallet again, so the expected numbers build
 * on the purchases above them.
 */
#include <gtest/gtest.h>

#include <algorithm>

#include "album/voices/VoiceoversManager.h"
#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "config/SegmentationManager.h"
#include "tests/config/TestConfig.h"
#include "tests/level/TestGame.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

using enum VoiceoverItemType;

class VoiceoversTest : public testing::Test {
 protected:
  VoiceoversTest() {
    // "nobody" stands in the list without an entry of its own; the two others must work all the
    // same.
    config.values["voiceoverNpcList"] = R"(["mara", "yuna", "nobody"])";
    config.values["mara"] = R"({"npc": 5, "pricing": [{"segmentID": "all", "price": {"type": "hc", "value": 35}}]})";
    config.values["yuna"] = R"({"npc": 6, "pricing": [{"segmentID": "all", "price": {"type": "rv", "value": 2}}]})";
    config.values["segmentation"] = R"([{"SegmentID": "all", "SegmentPriority": 0, "Criterias": []}])";
    Game::Instance().SegmentationManager()->Start();
    for (const int npc : {5, 6})
      Game::Instance().PlayerNpcMatches()->AddNpc(*Game::Instance().NpcCollection()->GetNpc(npc), false, false);
    // The tests count from 1000, so a new game brings the other 250 itself.
    Game::Instance().Wallet()->AddGems(750);
    voices.Load();
    voices.Init();
  }
  std::vector<VoiceoverItemType> Rows(int npc) {
    std::vector<VoiceoverItemType> types;
    for (const VoiceoverUIData& row : voices.GetAllVoicelinesForNpc(npc)) types.push_back(row.type);
    return types;
  }
  std::string FirstLocked(int npc) {
    const auto rows = voices.GetAllVoicelinesForNpc(npc);
    // Needs a locked row to be left, since what is found is read at once. The key is returned as a
    // copy because the rows end with this function.
    return std::ranges::find(rows, Locked, &VoiceoverUIData::type)->key;
  }
  static int64_t Gems() { return Game::Instance().Wallet()->Gems(); }

  // Made first and destroyed last, because the members below are built and torn down while the
  // game exists.
  TestGame game;
  TestConfig& config = TestConfig::Install();
  VoiceoversManager voices;
};

TEST_F(VoiceoversTest, TheFirstLineIsFreeAndThePackIsCheaper) {
  using Types = std::vector<VoiceoverItemType>;
  EXPECT_EQ(Rows(5), (Types{PackOffer, Locked, Locked, Locked, Locked, Locked, Locked}));
  const std::string first = FirstLocked(5);
  EXPECT_EQ(voices.PriceOf(5, first)->amount, 0);
  voices.Purchase(5, first, "album");
  // Buying the same line again must neither cost anything nor use up a second line, as the rows
  // below show.
  voices.Purchase(5, first, "album");
  EXPECT_EQ(Gems(), 1000);
  // What is owned moves to the top, and the pack offer stays directly above the lines that are
  // still locked.
  EXPECT_EQ(Rows(5), (Types{Unlocked, PackOffer, Locked, Locked, Locked, Locked, Locked}));
  EXPECT_FALSE(voices.HasUnlockedLine(6)) << "each character has a free one";

  voices.Purchase(5, FirstLocked(5), "album");
  voices.Purchase(5, FirstLocked(5), "album");
  EXPECT_EQ(Gems(), 1000 - 2 * 35);
  // Six lines less one free and two bought leave three: 3 * 35 = 105, of which 10 and not 10.5 are
  // taken off.
  EXPECT_EQ(voices.GetPackPrice(5), 95) << "a tenth of 105 is cut off";
  voices.PurchasePack(5);
  EXPECT_EQ(Gems(), 1000 - 2 * 35 - 95);
  // With nothing left to sell the offer row goes too, and the second purchase of the pack below is
  // free of charge.
  EXPECT_EQ(Rows(5), Types(6, Unlocked));
  voices.PurchasePack(5);
  EXPECT_EQ(Gems(), 1000 - 2 * 35 - 95);

  // A second manager that only loads must know the line, so a purchase has to be stored when it is
  // made, not when the first manager ends.
  VoiceoversManager later;
  later.Load();
  EXPECT_TRUE(later.WasVOAlreadyBought(5, first));
}

TEST_F(VoiceoversTest, WhoHasNoLinesSellsNone) {
  EXPECT_TRUE(voices.NpcHasVo(6));
  EXPECT_FALSE(voices.NpcHasVo(1));
  EXPECT_TRUE(Rows(1).empty());
  EXPECT_FALSE(voices.PriceOf(1, "npc1_open2_npc"));
  EXPECT_FALSE(voices.CheckIfIsVo(1, "npc1_open2_npc"));
  EXPECT_EQ(voices.GetBioVoiceover(1), "");
  EXPECT_EQ(voices.GetBioVoiceover(5), "npc5_description");
  // Takes the free line first; only the next locked one shows the configured price.
  voices.Purchase(6, FirstLocked(6), "album");
  EXPECT_EQ(voices.PriceOf(6, FirstLocked(6))->type, "rv");
  EXPECT_EQ(voices.PriceOf(6, FirstLocked(6))->amount, 2);
  // Five lines are left, and 450 is 500 less its tenth, so each line counts as 100 gems in the
  // pack.
  EXPECT_EQ(voices.GetPackPrice(6), 450) << "videos have a price in gems";
}

TEST_F(VoiceoversTest, AllLinesMayBeFree) {
  config.values["mara"] = R"({"npc": 5, "pricing": [{"segmentID": "all", "price": {"type": "hc", "value": 0}}]})";
  // Init reads the prices anew. At the old price the second line would cost 35 gems, which the
  // count below would show.
  voices.Init();
  for (int line = 0; line < 2; ++line) voices.Purchase(5, FirstLocked(5), "album");
  EXPECT_EQ(std::ranges::count(Rows(5), Unlocked), 2);
  EXPECT_EQ(Gems(), 1000);
}

}  // namespace
}  // namespace Corvana::Casual
