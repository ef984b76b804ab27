#include "wallet/ScreenOutOfLivesBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/scene/Names.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(ScreenOutOfLivesBehaviour)

namespace {
GameSparksPlayer& Player() { return *Game::Instance().LocalPlayer(); }
}  // namespace

void ScreenOutOfLivesBehaviour::Describe(Binder& b) {
  b.Field("livesCountText", &ScreenOutOfLivesBehaviour::livesCountText);
  b.Field("countDownText", &ScreenOutOfLivesBehaviour::countDownText);
  b.Field("priceText", &ScreenOutOfLivesBehaviour::priceText);
  b.Field("buyLivesButton", &ScreenOutOfLivesBehaviour::buyLivesButton);
  b.Field("buyLivesCost", &ScreenOutOfLivesBehaviour::buyLivesCost);
  b.Operation("OnClickButtonContinue", &ScreenOutOfLivesBehaviour::OnClickButtonContinue);
  b.Operation("OnClickButtonClose", &ScreenOutOfLivesBehaviour::OnClickButtonClose);
}

bool ScreenOutOfLivesBehaviour::MayPlay() { return Player().HasLives() || Player().Level() < 1; }

void ScreenOutOfLivesBehaviour::Open(std::function<void()> whenClosed) {
  const auto blueprint = AssetBundleManager::LoadAsset<Template>("global", "screenOutOfLives");
  auto* screen = PopUp::Make<ScreenOutOfLivesBehaviour>(blueprint, 2);
  if (!screen) return;
  screen->callback = std::move(whenClosed);
  screen->Show();
}

void ScreenOutOfLivesBehaviour::Show() {
  priceText->text = std::to_string(buyLivesCost);
  buyLivesButton->SetInteractable(Player().Coins() >= buyLivesCost);
  popUp.Show([this] { OnClickButtonClose(); });
}

void ScreenOutOfLivesBehaviour::Update() {
  livesCountText->text = std::to_string(Player().Lives().CurrentLives());
  countDownText->SetParameter(Player().Lives().RegenerateInTime());
}

void ScreenOutOfLivesBehaviour::OnClickButtonContinue() {
  if (!popUp.IsVisible() || Player().Coins() < buyLivesCost) return;
  Player().SetCoins(Player().Coins() - buyLivesCost);
  Player().Lives().AddLives(Lives::kMaxLives);
  Player().Save();
  OnClickButtonClose();
}

void ScreenOutOfLivesBehaviour::OnClickButtonClose() { popUp.Hide(callback); }

}  // namespace Corvana::Casual
