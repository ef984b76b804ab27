#include <gtest/gtest.h>

#include <set>

#include "album/PicturePrizes.h"
#include "album/animated/AnimatedCgManager.h"
#include "data/player/GameSparksPlayer.h"
#include "online/SecureTime.h"
#include "tests/config/TestConfig.h"
#include "tests/level/TestGame.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

class AnimatedPicturesTest : public testing::Test {
 protected:
  AnimatedPicturesTest() { SecureTime::SetIsSecure(true); }

  AnimatedCgManager& Pictures(const std::string& configuration) {
    config.values["animcg_info"] = configuration;
    manager = std::make_unique<AnimatedCgManager>();
    return *manager;
  }
  static int64_t Gems() { return Game::Instance().Wallet()->Gems(); }

  TestGame game;
  TestConfig& config = TestConfig::Install();
  PicturePrizes& prizes = Game::Instance().Owned<PicturePrizes>();
  std::unique_ptr<AnimatedCgManager> manager;
};

TEST_F(AnimatedPicturesTest, TheListGrowsToTheNewestThatIsKnown) {
  const auto piece = [](int cgId) {
    SizzlePassReward prize;
    prize.animCgId = cgId;
    return prize;
  };
  const struct {
    const char* config;
    PicturePrizes::Prizes running, past;
    int count;
  } cases[] = {{"{}", {}, {}, 0},
               {R"({"currentMonthCgID": [3, 5]})", {piece(2)}, {piece(4)}, 5},
               {R"({"currentMonthCgID": [3, 5]})",
                {piece(7), piece(6)},
                {piece(9)},
                7},  // what was a prize waits until nothing newer runs
               {R"({"currentMonthCgID": [3, 5]})", {}, {piece(9)}, 9},
               {"{}", {}, {}, 9},  // and none is taken away
               {"{}", {piece(1000)}, {}, AnimCg::kHighestId}};
  for (const auto& each : cases) {
    AnimatedCgManager& pictures = Pictures(each.config);
    prizes.ofRunningEvents = [&] { return each.running; };
    prizes.ofPastEvents = [&] { return each.past; };
    pictures.Load();
    EXPECT_EQ(pictures.GetAnimCgCount(), each.count) << each.config;
  }
  EXPECT_EQ(manager->GetAnimCg(0), nullptr);
  EXPECT_EQ(manager->GetAnimCg(AnimCg::kHighestId + 1), nullptr);
}

TEST_F(AnimatedPicturesTest, WonPiecesAreNewUntilThePictureIsComplete) {
  const std::string terms = R"({"pieceCostHcOldCgs": 30, "rewardOldCgs": {"hc": 100, "sc": 0}})";
  AnimatedCgManager& pictures = Pictures(terms);
  pictures.Load();
  const int64_t gems = Gems();
  for (int i = 0; i < AnimCg::kTotalParts; ++i) {
    pictures.CheckIfFullyUnlocked(2, {});
    pictures.WinPiece(2, "event");  // no list has it yet
  }
  const AnimCg& cg = *pictures.GetAnimCg(2);
  EXPECT_EQ(std::set<int>(cg.unlockedParts.begin(), cg.unlockedParts.end()).size(), 18u);
  EXPECT_FALSE(cg.HasLockedPart());
  EXPECT_EQ(Gems(), gems);

  pictures.WinPiece(2, "event");
  EXPECT_EQ(Gems(), gems + 7) << "a quarter of 30, cut off";
  pictures.CheckIfFullyUnlocked(2, {});
  pictures.CheckIfFullyUnlocked(2, {});
  EXPECT_EQ(Gems(), gems + 107) << "all pieces pay once";

  AnimatedCgManager& later = Pictures(terms);
  later.Load();
  EXPECT_FALSE(later.GetAnimCg(2)->HasLockedPart()) << "it is stored";
  later.CheckIfFullyUnlocked(2, {});
  EXPECT_EQ(Gems(), gems + 107);
}

TEST_F(AnimatedPicturesTest, ABoughtPieceThatIsThereAlreadyIsPaidBackInPart) {
  AnimatedCgManager& pictures = Pictures(R"({"currentMonthCgID": [1], "pieceCostHc": 30, "pieceCostHcOldCgs": 99})");
  pictures.Load();
  Game::Instance().Wallet()->AddGems(750);
  const int64_t before = Gems();
  int bought = 0;
  for (bool isNew = true; isNew; ++bought) pictures.PurchaseWithHC(1, [&](const auto& piece) { isNew = piece->isNew; });
  EXPECT_EQ(Gems(), before - bought * 30 + 7);
}

TEST_F(AnimatedPicturesTest, ANullInTheRecordCostsNoPiece) {
  const auto stored = FromJson<PlayerAnimatedCgData>(
      R"({"animatedCGs": [{"cgData": {"TotalParts": null, "Id": 1, "UnlockedParts": [4, 11]}, "rewardCollected": null}]})");
  EXPECT_EQ(stored.animatedCGs.at(0).cgData.UnlockedCount(), 2);
}

}  // namespace
}  // namespace Corvana::Casual
