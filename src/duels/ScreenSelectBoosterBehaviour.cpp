#include "duels/ScreenSelectBoosterBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "duels/arenas/ScreenHomeArenasBehaviour.h"
#include "duels/home/HomeWorldCameraBehaviour.h"
#include "duels/search/ScreenSearchOpponentBehaviour.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "platform/analytics/SingularHelper.h"
#include "rewards/stock/BoosterCollection.h"
#include "wallet/Wallet.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

COMPONENT(SelectBoosterItemBehaviour)
COMPONENT(ScreenSelectBoosterBehaviour)

// --- One booster ----------------------------------------------------------------------------------------------------

void SelectBoosterItemBehaviour::Describe(Binder& b) {
  FIELDS(SelectBoosterItemBehaviour, boosterId, animator, art, amountBadge, price, playButton, payAndPlayButton, info,
         textPrice, textPriceButton, textAvailable, textInfo);
  OPERATIONS(SelectBoosterItemBehaviour, OnClickButton, OnClickButtonInfo, OnClickButtonPlay, OnClickButtonPayAndPlay);
}

const BoosterType& SelectBoosterItemBehaviour::Type() const {
  return *Game::Instance().BoosterCollection()->GetBoosterType(boosterId);
}

ScreenSelectBoosterBehaviour& SelectBoosterItemBehaviour::Screen() const {
  return *Owner().GetAbove<ScreenSelectBoosterBehaviour>();
}

void SelectBoosterItemBehaviour::Draw() {
  const BoosterType& type = Type();
  const bool isOwned = type.available >= 1;
  art->SetSprite(type.ButtonImage());
  textPrice->text = textPriceButton->text = std::to_string(type.cost);
  textAvailable->text = std::to_string(type.available);
  textInfo->Say("boosterInfo" + std::to_string(boosterId));
  amountBadge->SetActive(isOwned);
  playButton->SetActive(isOwned);
  price->SetActive(!isOwned);
  payAndPlayButton->SetActive(!isOwned);
}

void SelectBoosterItemBehaviour::OnBoosterItemSelected(int selectedId) {
  if (selectedId != boosterId) return ToNormal();
  if (std::exchange(isSelected, true)) return;
  animator->Play("ToSelected");
}

void SelectBoosterItemBehaviour::ToNormal() {
  if (!std::exchange(isSelected, false)) return;
  info->SetActive(false);
  animator->Play("ToNormal");
}

void SelectBoosterItemBehaviour::OnClickButton() {
  Screen().Select(boosterId);
  info->SetActive(false);
}

void SelectBoosterItemBehaviour::OnClickButtonInfo() {
  Screen().Select(boosterId);
  info->SetActive(true);
}

void SelectBoosterItemBehaviour::OnClickButtonPlay() { Screen().Play(Type()); }

// The booster is the player's before the duel begins, and is staked there.
void SelectBoosterItemBehaviour::OnClickButtonPayAndPlay() {
  Game& game = Game::Instance();
  if (!game.BoosterCollection()->IsReady()) return;
  const Price cost = Price::Gems(Type().cost);
  if (!game.Wallet()->CanAfford(cost)) return ScreenBuyMoreCoinsBehaviour::Open("buy_gems_level", true, nullptr, false);
  const bool isBought = game.Wallet()->Buy(cost, {}, [&] {
    game.BoosterCollection()->AddBooster(boosterId, 1);
    game.BoosterCollection()->Save();
  });
  if (!isBought) return;
  SingularHelper::LogSpentCreditsEvent("hc", cost.gems, game.Wallet()->Gems());
  FirebaseHelper::LogSpendVirtualCurrencyEvent(cost.gems, Type().name, "hc");
  game.MetricsEngine()->NewResourceEvent(MetricsResourceFlow::Sink, MetricCurrency::Coin, static_cast<float>(cost.gems),
                                         MetricItemType::Booster, Type().name);
  OnClickButtonPlay();
}

// --- The screen -----------------------------------------------------------------------------------------------------

void ScreenSelectBoosterBehaviour::Describe(Binder& b) {
  FIELDS(ScreenSelectBoosterBehaviour, items);
  OPERATIONS(ScreenSelectBoosterBehaviour, OnClickButtonBack);
}

void ScreenSelectBoosterBehaviour::Show(const Arena& arena) {
  if (!popUp.Show([this] { OnClickButtonBack(); })) return;
  duelArena = &arena;
  Menu& menu = *Game::Instance().Menu();
  menu.Hide();
  if (menu.homeWorldCamera) menu.homeWorldCamera->ZoomIn();
  for (const Ref<SelectBoosterItemBehaviour>& item : items) item->Draw();
  popUp.Run(SelectLastUsed());
}

Steplet ScreenSelectBoosterBehaviour::SelectLastUsed() {
  co_await EndOfFrame();
  co_await EndOfFrame();
  Select(Game::Instance().LocalPlayer()->LastUsedBoosterId());
}

void ScreenSelectBoosterBehaviour::Select(int boosterId) {
  for (const Ref<SelectBoosterItemBehaviour>& item : items) item->OnBoosterItemSelected(boosterId);
}

bool ScreenSelectBoosterBehaviour::Hide() {
  if (!popUp.Hide()) return false;
  for (const Ref<SelectBoosterItemBehaviour>& item : items) item->OnHide();
  return true;
}

void ScreenSelectBoosterBehaviour::OnClickButtonBack() {
  if (!Hide()) return;
  Menu& menu = *Game::Instance().Menu();
  menu.Show();
  menu.mainUIBehaviour->Show();
  if (menu.screenHomeArenasBehaviour) menu.screenHomeArenasBehaviour->Show();
  if (menu.homeWorldCamera) menu.homeWorldCamera->ZoomOut();
}

void ScreenSelectBoosterBehaviour::Play(const BoosterType& booster) {
  if (!Hide()) return;
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  player.SetLastUsedBoosterId(booster.id);
  player.Save();
  Game::Instance().Menu()->searchOpponentBehaviour->Search(*duelArena, &booster);
}

}  // namespace Corvana::Casual
