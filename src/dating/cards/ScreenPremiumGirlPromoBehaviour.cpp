/*
 * Promotes one premium character in a pop-up, with a button for gems or for videos.
 * ShowIfUnlockedByPlayer draws a random card that can be sold here and passes it to Show, which
 * other callers may use directly. The swipe card holds the character from then on: the buy buttons
 * and the video count read her from it, so it has to be filled before them.
 */
#include "dating/cards/ScreenPremiumGirlPromoBehaviour.h"

#include <algorithm>

#include "data/player/GameSparksPlayer.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "foundation/Game.h"
#include "wallet/Counters.h"
#include "wallet/refill/ScreenBuyMoreCoinsBehaviour.h"

namespace Corvana::Casual {
namespace {

// There is no button for a character whom only the store sells.
bool CanBePromoted(const PlayerNpcDeckItem& card) {
  return Game::Instance().GirlsRvManager()->CheckIfIsRvGirl(card.npcId)
             ? NpcSale::VideosLeft(card.Npc()) > 0
             : card.Npc().RemoteConfigNpc().ActiveType() == ActiveTypes::hc;
}

}  // namespace

COMPONENT(ScreenPremiumGirlPromoBehaviour)

void ScreenPremiumGirlPromoBehaviour::Describe(Binder& b) {
  using Screen = ScreenPremiumGirlPromoBehaviour;
  FIELDS(Screen, swipeCard, btnBuyRV, btnBuyHC, textPriceRV, textPriceHC, buttonRVAnimator, topBar);
  OPERATIONS(Screen, OnClickBuyHC, OnClickBuyRV);
  b.Operation("OnClickButtonClose", &Screen::Hide);
}

bool ScreenPremiumGirlPromoBehaviour::ShowIfUnlockedByPlayer() {
  Game& game = Game::Instance();
  const RemoteConfigPremiumGirls premium;
  if (game.LocalPlayer()->Level() < premium.unlockLevel || !premium.ShowPopup()) return false;
  PlayerNpcDeck& deck = *game.PlayerNpcVipDeck();
  // Trimmed before the test and the draw, so both work on the same cards.
  deck.TrimInvalidGirls();
  // This guards the loop below, which draws until a card fits and would not end if none did.
  if (std::ranges::none_of(deck.GetPlayerNpcDeckItems(), CanBePromoted)) return false;
  const PlayerNpcDeckItem* card = deck.GetRandomDeckItem();
  while (!CanBePromoted(*card)) card = deck.GetRandomDeckItem();
  Show(card->Npc());
  return true;
}

void ScreenPremiumGirlPromoBehaviour::Show(const Npc& npc) {
  Game& game = Game::Instance();
  if (!popUp.Show([this] { Hide(); })) return;
  const PlayerNpcDeckItem* card = game.PlayerNpcVipDeck()->GetNpcDeckItem(npc);
  // A character who isn't in the deck still gets a card, made from her id alone.
  swipeCard->Show(card ? *card : PlayerNpcDeckItem{npc.Id()});
  const bool isRvGirl = game.GirlsRvManager()->CheckIfIsRvGirl(npc.Id());
  btnBuyRV->SetActive(isRvGirl);
  btnBuyHC->SetActive(!isRvGirl && npc.RemoteConfigNpc().ActiveType() == ActiveTypes::hc);
  textPriceHC->text = std::to_string(npc.RemoteConfigNpc().priceHC);
  // Only after swipeCard->Show, since the number is read for the character on that card.
  UpdateRVAmount();
  topBar->Show([] { ScreenBuyMoreCoinsBehaviour::Open("buy_gems_chat", false, nullptr, true); });
}

void ScreenPremiumGirlPromoBehaviour::Hide() {
  // The sale is withdrawn only if the pop-up really closed; otherwise pending answers still count.
  if (popUp.Hide()) sale.Withdraw();
}

void ScreenPremiumGirlPromoBehaviour::UpdateRVAmount() {
  textPriceRV->text = std::to_string(NpcSale::VideosLeft(*swipeCard->Npc()));
}

void ScreenPremiumGirlPromoBehaviour::OnVideoSeen() {
  buttonRVAnimator->PlayFromStart("Reduce");
  // The video was consumed before this call, so the number is already the lower one.
  UpdateRVAmount();
}

void ScreenPremiumGirlPromoBehaviour::CompleteMatch(const NpcWin& win) {
  ScreenSwipeUIMatchBehaviour::Celebrate(win, win.npc->GetSwipeTexture());
}

}  // namespace Corvana::Casual
