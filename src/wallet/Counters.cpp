#include "wallet/Counters.h"

#include "data/player/GameSparksPlayer.h"
#include "foundation/Game.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "menus/ModalSettingsBehaviour.h"
#include "wallet/RewardFlights.h"
#include "wallet/Wallet.h"
#include "wallet/refill/PopupHowToWinCoinsBehaviour.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

// Before that there is nothing to shop for.
bool HasWonALevel() { return Game::Instance().LocalPlayer()->Level() >= 1; }

}  // namespace

void BalanceCounter::Describe(Binder& b) { FIELDS(BalanceCounter, animator, text); }

void BalanceCounter::UpdateLabel(int64_t balance, bool isGrouped) {
  const std::optional<int64_t> before = std::exchange(visibleBalance, balance);
  if (before == balance) return;
  const Locale locale = Locale::Of(Game::Instance().LocalizationEngine()->CurrentLanguage());
  text->text = FormatIndexed(locale, isGrouped ? "{0:n0}" : "{0}", balance);
  if (before && balance > *before) animator->Play("IncreaseCoins");
}

void BalanceCounter::ShowPlus(bool isShown) {
  if (Node* plus = Owner().At("face/plus")) plus->SetActive(isShown);
}

// --- Gems

COMPONENT(ButtonAddCoinsBehaviour)

void ButtonAddCoinsBehaviour::Describe(Binder& b) {
  BalanceCounter::Describe(b);
  OPERATIONS(ButtonAddCoinsBehaviour, OnClickButtonOpenShop, OnClickButtonOpenCoinsModal);
}

void ButtonAddCoinsBehaviour::LateUpdate() {
  Game& game = Game::Instance();
  UpdateLabel(game.Wallet()->ShownGems(), game.Wallet()->Gems() == balanceOfCountUp);
  ShowPlus(onClickAction && HasWonALevel());
}

void ButtonAddCoinsBehaviour::OnClickButtonOpenShop() {
  if (onClickAction && HasWonALevel()) onClickAction();
}

void ButtonAddCoinsBehaviour::OnClickButtonOpenCoinsModal() {
  ScreenBuyMoreCoinsBehaviour::Open("buy_gems_chat", false, nullptr, false);
}

void ButtonAddCoinsBehaviour::AddAndReceiveCoins(int gems, float delay) {
  Game::Instance().Wallet()->GrantGemsWhenReady(gems);
  ReceiveCoins(gems, delay);
}

Steplet ButtonAddCoinsBehaviour::DelayedReceivedCoins(int gems, float delay) {
  constexpr int kSteps = 10;
  Game& game = Game::Instance();
  while (game.Wallet()->GemsAreWaiting()) co_await NextFrame();
  const auto incoming = game.Wallet()->Withhold(Currency::Gems, gems);
  co_await Seconds(delay);
  game.AudioEngine()->PlaySound("sfx-money-animation");
  co_await Seconds(2);
  animator->PlayFromStart("IncreaseCoins");
  game.AudioEngine()->PlaySound("sfx-money-count-update-loop");
  balanceOfCountUp = game.Wallet()->Gems();
  for (int step = 1; step <= kSteps; ++step) {
    incoming->amount = step == kSteps ? 0 : incoming->amount - gems / (kSteps - 1);
    co_await Seconds(0.09);
  }
}

// --- Coins

COMPONENT(ButtonAddSoftCurrencyBehaviour)

void ButtonAddSoftCurrencyBehaviour::Describe(Binder& b) {
  BalanceCounter::Describe(b);
  OPERATIONS(ButtonAddSoftCurrencyBehaviour, OnClickButton);
}

void ButtonAddSoftCurrencyBehaviour::LateUpdate() {
  UpdateLabel(Game::Instance().Wallet()->ShownCoins());
  ShowPlus(onClickAction || HasWonALevel());
}

void ButtonAddSoftCurrencyBehaviour::OnClickButton() {
  if (onClickAction) return onClickAction();
  if (!Game::Instance().ModalIsVisible() && HasWonALevel()) PopupHowToWinCoinsBehaviour::Open();
}

// --- Lives

COMPONENT(ButtonAddLivesBehaviour)

void ButtonAddLivesBehaviour::Describe(Binder& b) { FIELDS(ButtonAddLivesBehaviour, animator, textTotal, countdown); }

void ButtonAddLivesBehaviour::LateUpdate() {
  Game& game = Game::Instance();
  const GameSparksPlayer& player = *game.LocalPlayer();
  const std::chrono::minutes stillFlying(game.Wallet()->Withheld(Currency::EnergyMinutes));
  const UtcTime end = player.UnlimitedEnergyExpirationDateUtc() + -stillFlying;
  const int lives = player.Lives().CurrentLives();
  const bool isInfinite = end > DeviceClock::UtcNow();
  const char* state = isInfinite ? "Infinite" : lives == Lives::kMaxLives ? "Full" : "Lives";
  if (animator->CurrentState() != state) animator->Play(state);
  if (isInfinite) countdown->Configure(end, nullptr, false);
  textTotal->text = std::to_string(lives);
}

// --- The header

COMPONENT(HeaderCounters)

void HeaderCounters::Describe(Binder& b) {
  FIELDS(HeaderCounters, buttonAddCoins, buttonAddSoftCurrency, buttonAddLives, stock);
}

ButtonAddCoinsBehaviour& HeaderCounters::Gems() {
  return *Game::Instance().Menu()->mainUIBehaviour->Owner().Get<HeaderCounters>()->buttonAddCoins;
}

void HeaderCounters::Created() {
  RewardFlights::SetLandingPlaces({&buttonAddCoins->Owner(), buttonAddSoftCurrency, buttonAddLives, stock});
}

// --- The top bar

COMPONENT(TopBarBehaviour)

void TopBarBehaviour::Describe(Binder& b) {
  FIELDS(TopBarBehaviour, animator, buttonAddCoins, buttonSettings);
  OPERATIONS(TopBarBehaviour, OnClickButtonSettings);
}

void TopBarBehaviour::Show(std::function<void()> coinsButtonAction) {
  Owner().SetActive(true);
  buttonSettings->SetActive(false);
  buttonAddCoins->SetOnClickAction(std::move(coinsButtonAction));
  animator->PlayFromStart("Appear");
}

void TopBarBehaviour::ShowFull() {
  Show(nullptr);
  buttonSettings->SetActive(true);
}

void TopBarBehaviour::Hide() { animator->Play("Disappear"); }

void TopBarBehaviour::OnClickButtonSettings() {
  if (const auto settings = Game::Instance().Menu()->modalSettingsBehaviour) settings->Show();
}

// --- Not enough

COMPONENT(ModalNotEnoughCoinsBehaviour)

void ModalNotEnoughCoinsBehaviour::Describe(Binder& b) {
  OPERATIONS(ModalNotEnoughCoinsBehaviour, OnClickButtonOK, OnClickButtonClose);
}

void ModalNotEnoughCoinsBehaviour::OnClickButtonOK() {
  const auto mainUI = Game::Instance().Menu()->mainUIBehaviour;
  if (popUp.Hide() && mainUI) mainUI->OnClickButtonShop();
}

}  // namespace Corvana::Casual
