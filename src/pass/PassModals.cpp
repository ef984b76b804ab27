#include "pass/PassModals.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "pass/PassButton.h"
#include "pass/ScreenSizzlePassBehaviour.h"
#include "wallet/ScreenGiftOpenBehaviour.h"
#include "wallet/refill/PopupHowToWinCoinsBehaviour.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {

namespace {

constexpr const char* kUnlockedShownCount = "ModalSizzlePassUnlockedShownCount";
constexpr const char* kOldBuyerShownCount = "ModalSizzlePassOldBuyerShownCount";

template <class Modal>
Modal* PassModal(Ref<Modal> Menu::*slot, const char* blueprint) {
  Menu& menu = *Game::Instance().Menu();
  return menu.MakeIfAbsent(menu.*slot, {"global", blueprint, 1});
}

void CountShowing(const char* key) {
  Preferences::SetInt(key, Preferences::GetInt(key) + 1);
  Preferences::Flush();
}

}  // namespace

void AnnouncePassIfNeeded() {
  if (ThePass().PlayerPurchasedOldSizzlePassSystem()) return ModalSizzlePassOldBuyerCompensations::ShowIfNeeded(false);
  if (ModalSizzlePassUnlocked::IsDue())
    Game::Instance().Menu()->WhenQuiet("pass", ModalSizzlePassUnlocked::ShowIfNeeded);
}

void AnnouncePassIfItUnlocksLate() {
  if (ThePass().Config().unlockedAtLevel >= 2) AnnouncePassIfNeeded();
}

// --- Notices

COMPONENT(ModalSizzlePassNotice)

void ModalSizzlePassNotice::Describe(Binder& b) {
  FIELDS(ModalSizzlePassNotice, message);
  OPERATIONS(ModalSizzlePassNotice, OnButtonClosePressed);
}

void ModalSizzlePassNotice::Show(bool closesOnBack) {
  popUp.Show([this, closesOnBack] {
    if (closesOnBack) popUp.Hide();
  });
}

void ModalSizzlePassNotice::ShowLocked() {
  auto* modal = PassModal(&Menu::modalSizzlePassLocked, "modalSizzlePassLocked");
  if (!modal) return;
  modal->message->SetParameter(std::to_string(ThePass().Config().unlockedAtLevel));
  modal->Show(true);
}

void ModalSizzlePassNotice::ShowNoSeason() {
  if (auto* modal = PassModal(&Menu::modalSizzlePassNoSeason, "modalSizzlePassNoSeason")) modal->Show(true);
}

void ModalSizzlePassNotice::ShowSeasonEndedIfNeeded() {
  if (!ThePass().TakeSeasonEndedNotice()) return;
  Game::Instance().Menu()->WhenFree("season ended", [] {
    if (auto* modal = PassModal(&Menu::modalSizzlePassSeasonEnded, "modalSizzlePassSeasonEnded")) modal->Show(false);
  });
}

// --- The pass is open

COMPONENT(ModalSizzlePassUnlocked)

void ModalSizzlePassUnlocked::Describe(Binder& b) {
  OPERATIONS(ModalSizzlePassUnlocked, OnButtonClosePressed, OnButtonShowMePressed);
}

bool ModalSizzlePassUnlocked::IsDue() {
  const SizzlePassManager& pass = ThePass();
  if (Preferences::GetInt(kUnlockedShownCount) != 0 || !pass.Config().displayTutorial) return false;
  // Not before its record is read: "Show me" would find no season, and who bought the old pass isn't known.
  if (!pass.HasReadySeason() || !pass.IsUnlocked() || pass.PlayerPurchasedOldSizzlePassSystem()) return false;
  return !Game::Instance().LocalPlayer()->PlayerEnteredNewSizzlePassAtLeastOnce();
}

void ModalSizzlePassUnlocked::ShowIfNeeded() {
  if (!IsDue()) return;
  CountShowing(kUnlockedShownCount);
  auto* modal = PassModal(&Menu::modalSizzlePassUnlocked, "modalSizzlePassUnlocked");
  if (modal) modal->popUp.Show([modal] { modal->OnButtonClosePressed(); });
}

void ModalSizzlePassUnlocked::OnButtonClosePressed() {
  if (!popUp.Hide()) return;
  Game::Instance().AudioEngine()->PlaySound("sfx-button-cancel");
  if (ThePass().HasReadySeason() && (*ThePass().CurrentSeasonPlayer())->CurrentLevel > 0)
    TutorialSizzlePassBehaviour::Open();
}

void ModalSizzlePassUnlocked::OnButtonShowMePressed() {
  if (popUp.Hide()) ScreenSizzlePassBehaviour::Open();
}

// --- For those who bought the pass before it had seasons

COMPONENT(ModalSizzlePassOldBuyerCompensations)

void ModalSizzlePassOldBuyerCompensations::Describe(Binder& b) {
  FIELDS(ModalSizzlePassOldBuyerCompensations, message);
  OPERATIONS(ModalSizzlePassOldBuyerCompensations, OnButtonClaimGiftPressed);
}

void ModalSizzlePassOldBuyerCompensations::ShowIfNeeded(bool forceShow) {
  const SizzlePassManager& pass = ThePass();
  if ((Preferences::GetInt(kOldBuyerShownCount) != 0 && !forceShow) || !pass.OldBuyerGiftIsDue() || !pass.IsUnlocked())
    return;
  CountShowing(kOldBuyerShownCount);
  auto* modal = PassModal(&Menu::modalSizzlePassOldBuyerCompensations, "modalSizzlePassOldBuyer");
  if (!modal) return;
  modal->message->SetParameter(std::to_string(pass.Config().oldBuyerCompensations.seasonsCountGivenForFree));
  modal->popUp.Show([] {});
}

void ModalSizzlePassOldBuyerCompensations::OnButtonClaimGiftPressed() {
  if (!popUp.Hide()) return;
  const auto gift = ThePass().ClaimOldBuyerGift();
  if (gift) Game::Instance().Menu()->screenGiftOpenGift->ShowGift(*gift, ScreenSizzlePassBehaviour::Open);
}

// --- Skipping a level

COMPONENT(ModalSizzlePassSkipLevelConfirmation)

void ModalSizzlePassSkipLevelConfirmation::Describe(Binder& b) {
  using Modal = ModalSizzlePassSkipLevelConfirmation;
  FIELDS(Modal, scVisual, hcVisual, currencyText, levelText);
  OPERATIONS(Modal, OnButtonConfirmPressed, Hide);
}

void ModalSizzlePassSkipLevelConfirmation::Show(int level) {
  auto* modal = PassModal(&Menu::modalSizzlePassSkipLevelConfirmation, "modalSizzlePassConfirmSkipLevel");
  if (!modal || !modal->popUp.Show([modal] { modal->Hide(); })) return;
  const SizzlePassSkipLevel& skip = ThePass().Config().skipLevel;
  modal->level = level;
  modal->levelText->text = std::to_string(level + 1);
  modal->currencyText->text = std::to_string(skip.price);
  modal->hcVisual->SetActive(skip.CostsGems());
  modal->scVisual->SetActive(!skip.CostsGems());
}

void ModalSizzlePassSkipLevelConfirmation::OnButtonConfirmPressed() {
  const Price price = ThePass().SkipPrice();
  if (price.gems > 0) {
    return ScreenBuyMoreCoinsBehaviour::WhenAffordable(price.gems, "buy_gems_album",
                                                       popUp.WhileVisible([this] { Skip(); }));
  }
  if (Game::Instance().Wallet()->CanAfford(price)) return Skip();
  if (popUp.Hide()) PopupHowToWinCoinsBehaviour::Open();
}

void ModalSizzlePassSkipLevelConfirmation::Skip() {
  if (popUp.Hide()) ThePass().SkipLevel(level);
}

}  // namespace Corvana::Casual
