/*
 * Offers the character whom a won level has unlocked, in a pop-up or, a second later, in a small
 * notification. Show keeps her and the two callbacks, RefreshButtons picks the road that is open,
 * and a win by chat button, gems or videos ends in GoToChat. The ways out pass through Disappear,
 * whose answer decides whether a callback runs. The handlers read `npc`, so Show has to come
 * first.
 */
#include "dating/cards/ScreenGirlJustUnlockedBehaviour.h"

#include "characters/CarouselMenuManager.h"
#include "characters/CrossPromoManager.h"
#include "characters/PlayerNpcMatches.h"
#include "dating/cards/NpcSale.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

COMPONENT(ScreenGirlJustUnlockedBehaviour)

void ScreenGirlJustUnlockedBehaviour::Describe(Binder& b) {
  using Screen = ScreenGirlJustUnlockedBehaviour;
  FIELDS(Screen, nameText, tagText, chatText, btnChatText, imageProfile, premiumLook, btnChat, btnBuyHC, btnBuyRV,
         priceHCText, priceRVText);
  OPERATIONS(Screen, CloseButtonClicked, OnChatButtonClicked, OnClickButtonBuyHC, OnClickButtonBuyRV);
}

// With paysReward off, NpcSale passes an empty reward to WinNpc: a win here brings the match and
// nothing else. A video only refreshes the buttons, and the last one is followed by onWon.
ScreenGirlJustUnlockedBehaviour::ScreenGirlJustUnlockedBehaviour()
    : sale(std::make_unique<NpcSale>(
          NpcSale::Terms{.onWon = [this](const NpcWin&) { GoToChat(); },
                         .onVideoSeen = [this](GirlRvInteractionType, bool) { RefreshButtons(); },
                         .paysReward = false,
                         .gemsSource = "buy_gems_girlJustUnlocked",
                         .gemsItem = "girlPurchase_girlJustUnlocked",
                         .videoItem = "girlPurchase",
                         .videoType = "GirlJustUnlockedScreen"})) {}

// Defaulted here, where NpcSale is a complete type; the header only declares it, and the
// unique_ptr needs the full type to delete it.
ScreenGirlJustUnlockedBehaviour::~ScreenGirlJustUnlockedBehaviour() = default;

const Npc* ScreenGirlJustUnlockedBehaviour::UnlockedBy(int completedLevel) {
  if (completedLevel < 1 || !CarouselMenuManager::IsOn()) return nullptr;
  return Game::Instance().CarouselMenuManager()->GetFirstUnlockedNpcOnLevel(completedLevel);
}

void ScreenGirlJustUnlockedBehaviour::Show(const Npc& newNpc, std::function<void()> newOnClose,
                                           std::function<void()> newOnMatched) {
  // If the pop-up doesn't open, the character and callbacks of an earlier Show stay untouched.
  if (!popUp.Show([this] { CloseButtonClicked(); })) return;
  npc = &newNpc;
  onClose = std::move(newOnClose);
  onMatched = std::move(newOnMatched);
  Game& game = Game::Instance();
  game.AudioEngine()->PlaySoundAndForget(npc->IsVip() ? "sfx-swipe-match-premium" : "sfx-swipe-match");
  nameText->text = npc->Name();
  tagText->text = npc->Tag();
  chatText->text = FillNamed(game.LocalizationEngine()->Get("chatWithNpcName"), "[npc-name]", npc->Name());
  btnChatText->text = chatText->text;
  imageProfile->ShowPicture(CarouselMenuManager::GetNpcTexture(*npc, ECarouselMenuTextureType::full));
  premiumLook->SetActive(npc->IsVip());
  RefreshButtons();
}

// Who was won before her level came, as a gift or in the store, is not sold again.
void ScreenGirlJustUnlockedBehaviour::RefreshButtons() {
  Game& game = Game::Instance();
  const bool isMatched = game.PlayerNpcMatches()->ContainsNpc(npc);
  const bool asksForVideos = !isMatched && game.GirlsRvManager()->IsUnlockedByVideos(npc->Id());
  // Someone matched counts as not for sale, which leaves the chat button. Otherwise videos come
  // before the sale type: an unmatched character with both videos and a gem price shows the video
  // button alone. A type other than none or hc, without videos, shows none of the three.
  const ActiveTypes type = isMatched ? ActiveTypes::none : npc->CarouselSaleType();
  btnBuyRV->SetActive(asksForVideos);
  btnChat->SetActive(!asksForVideos && type == ActiveTypes::none);
  btnBuyHC->SetActive(!asksForVideos && type == ActiveTypes::hc);
  // Reads the two buttons back, so it has to follow the lines that set them.
  chatText->Owner().SetActive(btnBuyRV->IsActive() || btnBuyHC->IsActive());
  priceRVText->text = std::to_string(NpcSale::VideosLeft(*npc));
  priceHCText->text = std::to_string(npc->RemoteConfigNpc().priceHC);
}

void ScreenGirlJustUnlockedBehaviour::OnClickButtonBuyHC() { sale->BuyHC(*npc); }
void ScreenGirlJustUnlockedBehaviour::OnClickButtonBuyRV() { sale->BuyRV(*npc); }

void ScreenGirlJustUnlockedBehaviour::OnChatButtonClicked() {
  // Free and without reward. While the records are not read no win comes back, and the pop-up
  // stays open for another try.
  if (WinNpc(*npc, {})) GoToChat();
}

void ScreenGirlJustUnlockedBehaviour::GoToChat() {
  // The match has to exist by now: with null, OpenConversation would show the overview instead of
  // her chat.
  OpenConversation(Game::Instance().PlayerNpcMatches()->FindMatch(npc));
  if (Disappear()) onMatched();
}

void ScreenGirlJustUnlockedBehaviour::CloseButtonClicked() {
  // A second tap finds the pop-up already hidden and stops here, so onClose doesn't run twice.
  if (!Disappear()) return;
  // A character of the current promotion is won for free even by closing. The result isn't looked
  // at, and onClose follows either way.
  if (Game::Instance().CrossPromoManager()->IsFromCurrentPromo(npc->Id())) WinNpc(*npc, {});
  onClose();
}

bool ScreenGirlJustUnlockedBehaviour::Disappear() {
  // Withdrawn whatever Hide answers, so that a late answer from the gem shop or a video can't
  // reach a closed offer.
  sale->Withdraw();
  return popUp.Hide();
}

COMPONENT(NpcUnlockedNotificationBehaviour)

void NpcUnlockedNotificationBehaviour::Describe(Binder& b) {
  FIELDS(NpcUnlockedNotificationBehaviour, notification, vipBackground, avatar, text);
}

void NpcUnlockedNotificationBehaviour::Show(int completedLevel) { StartSteplet(DelayedShow(completedLevel)); }

Steplet NpcUnlockedNotificationBehaviour::DelayedShow(int completedLevel) {
  co_await Seconds(1);
  Game& game = Game::Instance();
  // Asked after the wait, so the list reflects matches made during that second.
  const std::vector<const Npc*> waiting = game.CarouselMenuManager()->GetListOfUnlockedNpc(completedLevel);
  if (waiting.empty()) co_return;
  const Npc& npc = *waiting.back();
  avatar->ShowPicture(CarouselMenuManager::GetNpcTexture(npc, ECarouselMenuTextureType::avatar));
  text->text = game.LocalizationEngine()->Get("npcUnlockedNotification", npc.Name());
  vipBackground->SetActive(npc.IsVip());
  // Comes last, when picture, text and background are already set.
  notification->SetActive(true);
}

}  // namespace Corvana::Casual
