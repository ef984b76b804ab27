#include "data/player/GameSparksPlayer.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "platform/ads/AdManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/Counters.h"
#include "wallet/RewardFlights.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// Gems for a video, without a wait between two. Each visit to the shop hides it, and nothing brings it back yet.
class FreeGemsButton : public StagioBaseComponent {
 public:
  void OnClickButtonFreeCoins();
  static void Describe(Binder& b) { OPERATIONS(FreeGemsButton, OnClickButtonFreeCoins); }

 private:
  void Pay();
  Steplet HideOnceCounted();
};

namespace {

constexpr int kFreeGems = 50;
constexpr double kSecondsToCountThem = 3.1;
constexpr Vec3 kAboveButton{0, 0.9f, 0};

void TellOfClick() {
  Game& game = Game::Instance();
  const GameSparksPlayer& player = *game.LocalPlayer();
  const Data fields = Data::Members{{"UILocation", "buttonFreeCoinsShop"},
                                    {"playerCoins", game.Wallet()->Gems()},
                                    {"playerRank", player.Rank()},
                                    {"playerRankPeek", player.RankPeek()},
                                    {"playerMatchCount", player.MatchCount()}};
  game.MetricsEngine()->NewEventDesign("clickedButton:freeCoins", 1, fields);
  game.MetricsEngine()->NewGameEvent({"clickedButtonFreeCoins", fields});
}

}  // namespace

COMPONENT(FreeGemsButton)

void FreeGemsButton::OnClickButtonFreeCoins() {
  TellOfClick();
  Game::Instance().AdManager()->WatchVideo(this, {.onRewarded = [this] { Pay(); }});
}

void FreeGemsButton::Pay() {
  ButtonAddCoinsBehaviour& counter = HeaderCounters::Gems();
  counter.AddAndReceiveCoins(kFreeGems, 0.2f);
  FirebaseHelper::LogEarnVirtualCurrencyEvent(kFreeGems, "freeCoins", "hc");
  Node& fan = CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>("global", "flyingCoinsFan"), 2);
  fan.Get<FlyingCoinsBehaviour>()->Show(kFreeGems, Owner().WorldPosition() + kAboveButton,
                                        *counter.Owner().FindBelow("icon"));
  StartSteplet(HideOnceCounted());
}

Steplet FreeGemsButton::HideOnceCounted() {
  co_await Seconds(kSecondsToCountThem);
  Owner().SetActive(false);
}

}  // namespace Corvana::Casual
