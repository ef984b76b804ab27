/*
 * Follows rewards from their configuration records to the player's stock and the screen. The first
 * tests need no running game: they check kinds, written amounts and crates. Those on the fixture
 * start a game whose wallet holds 250 gems and 250 coins, and the sums they expect build on that.
 * They buy, grant and open gifts through the game's own objects and then read the balance, the
 * match or the nodes that are left.
 */
#include <gtest/gtest.h>

#include "characters/NpcCollection.h"
#include "characters/PlayerNpcMatches.h"
#include "config/SizzleTreasureReward.h"
#include "dating/cards/NpcWin.h"
#include "engine/assets/Library.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/CountDownBehaviour.h"
#include "rewards/stock/PlayerSpecialsManager.h"
#include "tests/level/TestGame.h"
#include "wallet/RewardFlights.h"
#include "wallet/RewardIcons.h"
#include "wallet/ScreenCrateOpenBehaviour.h"
#include "wallet/ScreenGiftOpenBehaviour.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

TEST(RewardRecordsTest, TheirKindsAndAmountsAreWrittenAsPlayersReadThem) {
  // An empty record pays 250 coins, so the rows that test another kind set sc to 0, and hc alone
  // makes a mixed Present. Energy is in seconds and is cut to whole minutes before it is doubled:
  // 90 gives 1m and then 2m. Next to a multiplier it doesn't decide the kind.
  const std::tuple<const char*, RewardType, const char*, const char*> rewards[] = {
      {R"({})", RewardType::Coins, "250", "500"},
      {R"({"hc": 5})", RewardType::Present, "", ""},
      {R"({"sc": 0, "booster3": 2})", RewardType::Booster3, "2", "4"},
      {R"({"sc": 0, "scMultiplier": 1.5, "energy": 600})", RewardType::WinMultiplier, "1.5x", "3x"},
      {R"({"sc": 0, "energy": 90})", RewardType::Energy, "1m", "2m"},
      {R"({"sc": 0, "bombMinutes": 90})", RewardType::BombMinutes, "1h 30m", "3h"}};
  for (const auto& [json, type, single, doubled] : rewards) {
    const auto reward = FromJson<SizzlePassReward>(json);
    EXPECT_EQ(reward.Type(), type) << json;
    EXPECT_EQ(RewardTypeBehavior::FormatAmount(reward), single) << json;
    EXPECT_EQ(RewardTypeBehavior::FormatAmount(reward, 2), doubled) << json;
  }
  // Three amounts: the gems, the cloud minutes, and the 250 coins that the record doesn't mention.
  EXPECT_EQ(Crate::Of(FromJson<SizzlePassReward>(R"({"hc": 5, "cloudMinutes": 9})")).Amounts().size(), 3u);

  const SizzleTreasureReward treasure{{.hearts = 3, .booster1 = 2}};
  EXPECT_EQ(treasure.Type(), RewardType::Hearts);
  EXPECT_EQ(treasure.GetDefinedRewards().back().first, RewardType::Hearts);
}

TEST(RewardRecordsTest, RandomBoostersAreOfTypesThatTheCrateLacks) {
  Crate crate;
  // Amounts of 0 and below add nothing, and the fourth 1 finds no type left, so three items
  // remain. They are sorted because their order is random.
  for (const int amount : {0, -3, 1, 1, 1, 1}) crate.AddRandomBooster(amount);
  std::ranges::sort(crate.items, {}, &Crate::CrateItem::booster);
  ASSERT_EQ(crate.items.size(), 3u);
  for (const int id : {1, 2, 3}) EXPECT_EQ(crate.items[id - 1].booster, id);
}

TEST(CountDownTest, ItShowsTheTwoLargestUnits) {
  const std::pair<int, const char*> rests[] = {
      {-4, "0s"}, {59, "59s"}, {60, "1m 00s"}, {3600, "1h 00m"}, {86400 + 5 * 3600, "1d 05h"}};
  for (const auto& [seconds, text] : rests) EXPECT_EQ(CountDownBehaviour::Format(std::chrono::seconds(seconds)), text);
}

class WalletTest : public testing::Test {
 protected:
  template <class T>
  T& Make(const std::string& xml) {
    made.push_back(Template::Read("shown", xml));
    return *CanvasUtil::InstantiateSceneNode(made.back(), 2).GetBelow<T>();
  }

  // Must stay above the reference to the game: members are set up in this order, and the instance
  // is there once the test game has been built.
  TestGame running;
  Game& game = Game::Instance();
  std::vector<TemplateRef> made;
};

TEST_F(WalletTest, APriceThatCannotBePaidChangesNothingAndWhoHasExactlyThatMuchCanBuy) {
  bool isMarked = false;
  // The gems would do, but the coins are one short; neither may be taken, and the callback must
  // not run.
  EXPECT_FALSE(game.Wallet()->Buy({.gems = 10, .coins = 251}, {.hardCurrency = 99}, [&] { isMarked = true; }));
  EXPECT_FALSE(isMarked);
  // A negative price and a negative reward both leave the gems as they are, though the purchase
  // itself succeeds.
  EXPECT_TRUE(game.Wallet()->Buy(Price::Gems(-50), {.hardCurrency = -70, .items = {{7, 1}}}));
  EXPECT_EQ(game.Wallet()->Gems(), 250);
  EXPECT_TRUE(game.Wallet()->Buy({.gems = 250, .coins = 250}, {}));
  EXPECT_EQ(game.Wallet()->Gems() + game.Wallet()->Coins(), 0);
}

TEST_F(WalletTest, GemsTakeThePlaceOfACharacterWhoWasWonMeanwhile) {
  const Npc& npc = *game.NpcCollection()->GetNpc(10);
  const NpcPurchase purchase{npc.Id(), {.gems = 7}};
  purchase.Deliver();
  EXPECT_EQ(game.Wallet()->Gems(), 257);
  // The character is owned by now, so besides the 7 gems of the pack, 257 + 7 = 264, her worth in
  // gems is paid.
  purchase.Deliver();
  EXPECT_EQ(game.Wallet()->Gems(), 264 + GemsInPlaceOf(npc));
}

TEST_F(WalletTest, UnlimitedMinutesOfASpecialAreAddedToTheRemainingOnes) {
  // A reference, so it shows the new end after each grant, while the copy taken in between keeps
  // the old one. The second grant must extend that end, not count from the present.
  const DateTime& end = game.PlayerSpecialsManager()->PlayerSpecials().Bomb.InfiniteExpirationDateTime;
  game.Wallet()->Grant(Crate::Of({RewardType::BombMinutes, 60}));
  const DateTime before = end;
  game.Wallet()->Grant(Crate::Of({RewardType::BombMinutes, 15}));
  EXPECT_EQ(end - before, std::chrono::minutes(15));
}

TEST_F(WalletTest, UnlimitedLivesAreToldOfOnceTheyAreFull) {
  struct : ILivesObserver {
    void OnLifeAdded(int count) override { lives = count; }
    void OnInfiniteEnergyTimeAdded() override {}
    int lives = 0;
  } listener;
  Lives& lives = game.LocalPlayer()->Lives();
  lives.RemoveLives(3);
  lives.Attach(listener);
  game.Wallet()->Grant({.infiniteEnergyDuration = 15});
  EXPECT_EQ(listener.lives, Lives::kMaxLives);
}

TEST_F(WalletTest, AGiftThatOpensFromTheCallbackOfAnotherKeepsItsItems) {
  ScreenGiftOpenBehaviour& screen = *game.Menu()->screenGiftOpenGift;
  int closed = 0;
  // The second gift is opened from within the callback of the first, so closing the first must not
  // clear what the second has just set. The doubled click in the loop must neither skip the next
  // gift nor run a callback twice. 250 + 5 + 7 gives the 262 gems.
  screen.OpenGift({.hardCurrency = 5}, [&] { screen.OpenGift({.hardCurrency = 7}, [&] { ++closed; }); });
  for (int gift = 0; gift < 2; ++gift) {
    screen.OnClickButtonOK();  // too early
    running.Frames(100);
    EXPECT_TRUE(screen.Owner().FindBelow("Gems", true));
    screen.OnClickButtonOK();
    screen.OnClickButtonOK();
  }
  EXPECT_EQ(closed, 1);
  EXPECT_EQ(game.Wallet()->Gems(), 262);
  EXPECT_FALSE(game.ModalIsVisible());
}

TEST_F(WalletTest, StarsThatLandOnAFullGaugeCountForTheNextRound) {
  PlayerNpcMatch& match = game.PlayerNpcMatches()->RestoreNpc(*game.NpcCollection()->GetNpc(5));
  game.PlayerNpcMatches()->SetCurrentMatch(&match);
  match.stars = 279;
  auto& gauge = Make<ButtonStarCrateBehaviour>("<star-crate/>");
  gauge.DrawCurrentMatch();
  // The first star fills the gauge at 280. The other two follow 5 frames apart, while the full
  // gauge is still being dealt with, and 282 - 280 leaves 2.
  for (int star = 0; star < 3; ++star) gauge.ReceiveStar(), running.Frames(5);
  running.Frames(60);
  EXPECT_EQ(match.stars, 2);
}

TEST_F(WalletTest, WidgetsFlightsAndBubblesFindWhatTheyName) {
  Node& container = *CanvasUtil::GetCanvas(2);
  // Relies on AnimCg being the last kind; one added after it would go untested. Spawn may return
  // null for a kind without a widget.
  for (int kind = 0; kind <= static_cast<int>(RewardType::AnimCg); ++kind) {
    const auto type = static_cast<RewardType>(kind);
    EXPECT_TRUE(RewardIcons::Of(type)) << kind;
    if (RewardTypeBehavior* widget = RewardTypeBehavior::Spawn(type, true)) {
      widget->ShowDouble(SizzlePassReward(RewardAmounts::Of({{type, 90}})), container);
      // Here the 90 seconds are doubled before they are cut to minutes: 180 seconds are 3m.
      EXPECT_TRUE(type != RewardType::Energy || widget->Owner().GetBelow<Label>()->text == "3m");
      widget->Recycle();
    }
  }
  EXPECT_EQ(RewardIcons::OfObjective("specialbomb"), RewardIcons::Of(RewardType::Bomb));
  game.Menu()->crateToolTipBehaviour->Show({}, "", "x2");

  int completed = 0;
  RewardFlights::Fly({RewardType::WinMultiplier, 1}, {.from = {}, .to = Vec3(), .onCompleted = [&] { ++completed; }});
  // The reference becomes empty once the node is destroyed, which shows that the fan clears itself
  // away.
  const Ref<Node> fan = &CanvasUtil::InstantiateSceneNode(Library::Require<Template>("flyingCoinsFan"), 2);
  fan->Get<FlyingCoinsBehaviour>()->Show(50, {1, 1, 0}, container);
  running.Frames(200);
  EXPECT_EQ(completed, 1);
  EXPECT_FALSE(fan);
}

}  // namespace
}  // namespace Corvana::Casual
