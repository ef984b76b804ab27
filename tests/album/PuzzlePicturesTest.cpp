#include <gtest/gtest.h>

#include "album/PicturePrizes.h"
#include "album/puzzle/PlayerPuzzleCgs.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "online/SecureTime.h"
#include "tests/level/TestGame.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

using Parts = std::vector<PuzzlePart>;

PicturePrizes::Prizes PrizesOf(const Parts& parts) {
  PicturePrizes::Prizes prizes;
  for (const PuzzlePart& part : parts) {
    SizzlePassReward& prize = prizes.emplace_back();
    prize.cgId = part.cgId;
    prize.cgPart = part.part;
  }
  return prizes;
}

class PuzzlePicturesTest : public testing::Test {
 protected:
  PuzzlePicturesTest() {
    SecureTime::SetIsSecure(true);
    Pictures().AddMissingPictures();
  }
  static PlayerPuzzleCgs& Pictures() { return *Game::Instance().PlayerPuzzleCgs(); }
  static bool Owns(PuzzlePart part) { return Pictures().GetPart(part) && Pictures().GetPart(part)->Unlocked; }
  static bool IsForSale(PuzzlePart part) { return Pictures().GetPart(part)->IsPurchasable(); }

  TestGame running;
  Game& game = Game::Instance();
  PicturePrizes& prizes = game.Owned<PicturePrizes>();
};

TEST_F(PuzzlePicturesTest, WhatIsForSaleEndsBeforeThePrizesOfRunningEvents) {
  Pictures().Win({14, 1});  // lists what comes before it, too
  const std::tuple<Parts, Parts, PuzzlePart> cases[] = {
      {{}, {}, {11, 1}},
      {{{1, 1}}, {}, {0, 2}},
      {{{5, 1}}, {{9, 1}}, {4, 2}},
      {{{7, 2}, {6, 2}}, {}, {6, 1}},
      {{}, {{8, 2}, {8, 1}, {3, 2}}, {8, 2}},
  };
  for (const auto& [running, past, newest] : cases) {
    prizes.ofRunningEvents = [&] { return PrizesOf(running); };
    prizes.ofPastEvents = [&] { return PrizesOf(past); };
    EXPECT_EQ(Pictures().MostRecentPuzzleCgPartPurchasable(), newest) << newest.cgId << ':' << newest.part;
    for (int id = 1; id <= 13; ++id) {
      for (const PuzzlePart part : {PuzzlePart{id, 1}, {id, 2}}) EXPECT_EQ(IsForSale(part), part <= newest) << id;
    }
  }
}

TEST_F(PuzzlePicturesTest, TheListGrowsWithThePrizes) {
  EXPECT_EQ(Pictures().PuzzleCgCount(), 11);
  prizes.ofRunningEvents = [] { return PrizesOf({{14, 1}, {12, 2}}); };
  Pictures().AddMissingPictures();
  EXPECT_EQ(Pictures().PuzzleCgCount(), 14);
  EXPECT_TRUE(Pictures().GetPart({14, 1})->IsGivenAsRewardInCurrentActiveLiveOps());

  PlayerPuzzleCgs afterARestart;
  afterARestart.Load();
  EXPECT_EQ(afterARestart.PuzzleCgCount(), 14);

  prizes.ofRunningEvents = [] { return PrizesOf({{2'000'000'000, 1}}); };
  Pictures().AddMissingPictures();
  EXPECT_EQ(Pictures().PuzzleCgCount(), PuzzleCg::kHighestId);
}

TEST_F(PuzzlePicturesTest, APrizeArrivesAlsoInAPictureThatIsNotListedYetAndOnceMoreAsGems) {
  const auto prize = FromJson<SizzlePassReward>(R"({"hc": 5, "sc": 0, "cgId": 20, "cgPart": 2})");
  EXPECT_EQ(Pictures().AsPaid(prize), prize);
  for (const int gems : {255, 270}) {
    ASSERT_TRUE(game.Wallet()->Grant(Crate::Of(prize)));
    PlayerPuzzleCgs afterARestart;
    afterARestart.Load();
    EXPECT_TRUE(afterARestart.GetPart({20, 2})->Unlocked);
    EXPECT_EQ(afterARestart.UnSeenPiecesCount(), 1);
    EXPECT_EQ(game.Wallet()->Gems(), gems);
    EXPECT_EQ(Pictures().AsPaid(prize), (SizzlePassReward({.hc = 15}))) << "and an event says so beforehand";
  }
}

TEST_F(PuzzlePicturesTest, OnlyWhatIsForSaleIsBoughtAndOnce) {
  for (int taps = 0; taps < 3; ++taps) Pictures().BuyParts({{3, 1}, {3, 2}});
  Pictures().BuyParts({{11, 2}});
  Pictures().BuyParts({{12, 1}});
  EXPECT_TRUE(Owns({3, 1}) && Owns({3, 2}));
  EXPECT_FALSE(Owns({11, 2}));
  EXPECT_EQ(game.Wallet()->Gems(), 230);
  EXPECT_EQ(Pictures().UnSeenPiecesCount(), 0);
}

TEST(FirstPuzzlePictures, ComeAsSoonAsTheTimeIsKnown) {
  const TestGame startedOffline;
  PlayerPuzzleCgs& pictures = *Game::Instance().PlayerPuzzleCgs();
  ASSERT_EQ(pictures.PuzzleCgCount(), 0);
  SecureTime::TakeAnswer(DeviceClock::UtcNow());
  EXPECT_EQ(pictures.PuzzleCgCount(), 11);
}

}  // namespace
}  // namespace Corvana::Casual
