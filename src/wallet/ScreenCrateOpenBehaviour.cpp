#include "wallet/ScreenCrateOpenBehaviour.h"

#include <algorithm>

#include "characters/PlayerNpcMatches.h"
#include "data/player/GameSparksPlayer.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "rewards/stock/BoosterCollection.h"

namespace Corvana::Casual {

// --- A card

COMPONENT(CrateCardBehaviour)

void CrateCardBehaviour::Describe(Binder& b) {
  FIELDS(CrateCardBehaviour, typeIsBooster, typeIsOther, coinsArt, boosterArt, labelRound, labelRect);
}

void CrateCardBehaviour::ConfigureCoins(int amount) { ShowLabel(amount, true); }

void CrateCardBehaviour::ConfigureBooster(const BoosterType& boosterType, int amount) {
  boosterArt->SetSprite(boosterType.ButtonImage());
  ShowLabel(amount, false);
}

void CrateCardBehaviour::ShowLabel(int amount, bool isCoins) {
  Owner().SetActive(true);
  for (Node* node : {&*typeIsOther, &*coinsArt}) node->SetActive(isCoins);
  for (Node* node : {&*typeIsBooster, &boosterArt->Owner()}) node->SetActive(!isCoins);
  labelRect->SetActive(amount > 9);
  labelRound->SetActive(amount <= 9);
  const std::string plus =
      isCoins ? "<voffset=0.05em><size=36>+</size></voffset>" : "<voffset=0.1em><size=36>+</size></voffset>";
  (amount > 9 ? labelRect : labelRound)->GetBelow<Label>()->text = plus + std::to_string(amount);
}

// --- The screen

COMPONENT(ScreenCrateOpenBehaviour)

void ScreenCrateOpenBehaviour::Describe(Binder& b) {
  FIELDS(ScreenCrateOpenBehaviour, crateAnimator, summaryAnimator, crateFrontLabel, summaryCards, screenAppearWaitTime,
         crateFallWaitTime);
  OPERATIONS(ScreenCrateOpenBehaviour, OnClickButtonOK);
}

bool ScreenCrateOpenBehaviour::UnpackCrate(const Crate& crate, const Wallet::Mark& mark) {
  const auto addAndMark = [&] {
    AddChargeBoosters(crate);
    if (mark) mark();
  };
  if (!Game::Instance().Wallet()->Grant({.hardCurrency = crate.hardCurrency}, addAndMark)) return false;
  popUp.Leave();      // a second crate takes the place of the first
  popUp.Show([] {});  // the back key does nothing
  popUp.Run(UnpackCrateRoutine(crate));
  return true;
}

void ScreenCrateOpenBehaviour::AddChargeBoosters(const Crate& crate) {
  Game& game = Game::Instance();
  BoosterCollection& boosters = *game.BoosterCollection();
  for (const auto& [id, amount] : crate.items) {
    const BoosterType* type = boosters.GetBoosterType(id);
    if (!type) continue;
    if (type->available == 0) game.LocalPlayer()->SetLastUsedBoosterId(id);
    boosters.AddBooster(id, amount);
  }
  if (!crate.items.empty()) boosters.Save();
}

void ScreenCrateOpenBehaviour::FillSummary(const Crate& crate) {
  for (const auto& card : summaryCards) card->Hide();
  auto card = summaryCards.begin();
  if (crate.hardCurrency > 0) (*card++)->ConfigureCoins(crate.hardCurrency);
  for (const auto& [id, amount] : crate.items) {
    const BoosterType* type = Game::Instance().BoosterCollection()->GetBoosterType(id);
    if (type && card != summaryCards.end()) (*card++)->ConfigureBooster(*type, amount);
  }
}

Steplet ScreenCrateOpenBehaviour::UnpackCrateRoutine(Crate crate) {
  IAudioEngine& audio = *Game::Instance().AudioEngine();
  audio.PlaySoundAndForget("sfx-crate-open-loop", 1, {}, 0.7f);
  crateAnimator->Play("Hidden");
  summaryAnimator->Play("Hidden");
  co_await EndOfFrame();
  co_await Seconds(screenAppearWaitTime);
  crateFrontLabel->SetSprite(crate.CrateTypeSprite());
  crateAnimator->PlayFromStart("Fall");
  co_await Seconds(crateFallWaitTime);
  FillSummary(crate);
  audio.PlaySound("sfx-crate-3-items-at-end");
  summaryAnimator->PlayFromStart("Appear");
}

// --- The bubble

COMPONENT(CrateToolTipBehaviour)

void CrateToolTipBehaviour::Describe(Binder& b) { FIELDS(CrateToolTipBehaviour, animator, coinsLine, boostersLine); }

void CrateToolTipBehaviour::Show(Vec3 position, const std::string& coinsText, const std::string& boostersText) {
  Owner().ToFront();
  Owner().SetWorldPosition(position);
  for (const auto& [line, text] : {std::pair{coinsLine, coinsText}, {boostersLine, boostersText}}) {
    line->text = text;
    line->Owner().SetActive(!text.empty());
  }
  animator->PlayFromStart("AppearShort");
}

// --- The gauge

COMPONENT(ButtonStarCrateBehaviour)

void ButtonStarCrateBehaviour::Describe(Binder& b) { FIELDS(ButtonStarCrateBehaviour, animator, fill, text, star); }

void ButtonStarCrateBehaviour::Draw(PlayerNpcMatch* match) {
  playerNpcMatch = match;
  Owner().SetActive(match);
  if (!match) return;
  DrawGauge();
  animator->Play("Default");
}

void ButtonStarCrateBehaviour::DrawCurrentMatch() {
  const PlayerNpcMatches& matches = *Game::Instance().PlayerNpcMatches();
  Draw(matches.CurrentMatch() ? matches.CurrentMatch() : matches.FindMatch(matches.LastVisitedNpc()));
}

void ButtonStarCrateBehaviour::DrawGauge() {
  const int stars = std::min(playerNpcMatch->stars, AppSettings::kMaxStars);
  fill->fillAmount = static_cast<float>(stars) / AppSettings::kMaxStars;
  text->text = std::to_string(stars) + "/" + std::to_string(AppSettings::kMaxStars);
}

void ButtonStarCrateBehaviour::ReceiveStar() {
  if (!playerNpcMatch) return;
  const bool isFull = ++playerNpcMatch->stars >= AppSettings::kMaxStars;
  DrawGauge();
  if (!isFull) return animator->PlayFromStart("Bump");
  animator->Play("Full");
  if (!reset.IsRunning()) reset = StartSteplet(ResetCrate());
}

// Stars that land meanwhile count for the next round.
Steplet ButtonStarCrateBehaviour::ResetCrate() {
  const Ref<PlayerNpcMatch> full = playerNpcMatch;
  co_await Seconds(0.5);
  if (full) full->stars -= AppSettings::kMaxStars;
  Game::Instance().PlayerNpcMatches()->Save();
  if (playerNpcMatch) DrawGauge();
}

}  // namespace Corvana::Casual
