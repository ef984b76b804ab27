/*
 * Runs the table on which cards are liked, disliked or bought. `isVip` chooses between the regular
 * and the premium side, and with it the deck and the stack that the other methods work on. Taps
 * pass through TakesTap and swipes through OnSwiped; CurrentOffer says what a card asks for. Likes
 * and payments lead to Celebrate, dislikes to CompleteDislikeAction, and both move the stack on
 * and redraw. `cardHasFlown` remembers, while a payment is pending, that the player has already
 * swiped the card.
 */
#include "dating/cards/ScreenSwipeUIBehaviour.h"

#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/cards/ScreenSwipeUIMatchBehaviour.h"
#include "dating/cards/ScreenSwipeUINotices.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Time.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "foundation/PlayerInput.h"
#include "menus/MainUIBehaviour.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/RewardFlights.h"

namespace Corvana::Casual {
namespace {

constexpr double kSecondsUntilSwipeHint = 3.5;
constexpr const char* kSwipeHintSound = "sfx-chat-tutorial-swipe-left-right";

// One sign of earlier play is enough: a level, the stored key, a match or the finished tutorial
// step. It decides between the tab and the welcome layout.
bool PlayerHasPlayed() {
  Game& game = Game::Instance();
  return game.LocalPlayer()->Level() > 0 || Preferences::HasKey("levelCompleted") ||
         game.PlayerNpcMatches()->Count() > 0 || game.DataAdapter()->PlayerStore().CompletedTutorial(1);
}

}  // namespace

COMPONENT(ScreenSwipeUIBehaviour)

void ScreenSwipeUIBehaviour::Describe(Binder& b) {
  using Screen = ScreenSwipeUIBehaviour;
  FIELDS(Screen, animator, table, tabPlace, welcomePlace, cardsRegular, cardsPremium, buttonLike, buttonDislike,
         buttonOK, buttonBuyRV, buttonRVAnimator, textPriceRV, buttonBuyHC, textPriceHC, tabRegular, tabPremium,
         noGirlsAvailable, noPremiumGirlsAvailable, badgeBlue, textBadgeBlue, lockedPremiumGirls,
         textPremiumUnlockEnergy, textPremiumGirlsUnlockBalloon);
  OPERATIONS(Screen, OnClickButtonLike, OnClickButtonDislike, OnClickButtonBuyHC, OnClickButtonBuyRV, OnClickButtonOK,
             OnClickTabRegular, OnClickTabPremium);
}

void ScreenSwipeUIBehaviour::Created() {
  Game& game = Game::Instance();
  // Read once; IsPremiumGirlsUnlocked compares the level with this value from then on.
  unlockLevel = RemoteConfigPremiumGirls().unlockLevel;
  cardsRegular->onSwiped = cardsPremium->onSwiped = [this](bool toTheRight) { OnSwiped(toTheRight); };
  game.PlayerNpcDeck()->Attach(*this);
  game.PlayerNpcVipDeck()->Attach(*this);
  game.PlayerNpcMatches()->Attach(*this);
}

// --- Showing

void ScreenSwipeUIBehaviour::Show() {
  // Only a screen that was hidden restarts the hint's clock, so repeated calls don't put the hint
  // off.
  if (!Owner().IsActive()) timeStampSinceInteraction = Time::Fixed();
  Owner().SetActive(true);
  PositionSwipeUI();
  Draw();
  if (premiumTabOverlay) {
    // Has to run before the overlay is let go, because the reward flies from its position.
    ClaimUnlockPremiumGirlsReward();
    // The member is emptied at once, so the next Show doesn't claim the reward again.
    std::exchange(premiumTabOverlay, {})->Hide();
    isVip = true;
    LoadInitialSwipeCardState();
  } else if (CurrentDeck().IsReady() && CurrentDeck().IsEmpty()) {
    // With no card left in the current deck the premium side opens, and the table is drawn again
    // for it.
    isVip = true;
    Draw();
  }
}

void ScreenSwipeUIBehaviour::ShowOnboarding() {
  Show();
  animator->PlayFromStart("Onboarding");
  // Show leaves the clock alone if the screen was already visible, so it is restarted here in any
  // case.
  timeStampSinceInteraction = Time::Fixed();
}

void ScreenSwipeUIBehaviour::Hide() {
  StopHint();
  // A purchase still pending then no longer calls back into the hidden table.
  sale.Withdraw();
  Owner().SetActive(false);
}

// For a new player it covers the main interface, but no pop-up.
void ScreenSwipeUIBehaviour::PositionSwipeUI() {
  const Ref<MainUIBehaviour> mainUI = Game::Instance().Menu()->mainUIBehaviour;
  const bool isInItsTab = mainUI && PlayerHasPlayed();
  Owner().SetParent(isInItsTab ? &*mainUI->screensContainer : CanvasUtil::GetSafeArea(0), Keep::LocalPlace);
  if (mainUI && !isInItsTab) Owner().SetSiblingIndex(mainUI->Owner().SiblingIndex() + 1);
  welcomePlace->SetActive(!isInItsTab);
  // There is one table, moved between the two places with its local placement kept.
  table->SetParent(isInItsTab ? &*tabPlace : &*welcomePlace, Keep::LocalPlace);
}

void ScreenSwipeUIBehaviour::LoadInitialSwipeCardState() {
  // Puts the cursor back to the start, so after the OK button the cards that were passed over come
  // round again.
  CurrentDeck().MoveFirst();
  Draw();
}

// A sync may show that the player isn't new at all, and has no card left to like.
void ScreenSwipeUIBehaviour::OnMatchesAreReady() {
  if (!Owner().IsActive()) return;
  PositionSwipeUI();
  Draw();
}

// All from the decks as they are now: a character may have been won elsewhere, or on another device. A card that is in
// the air keeps its face, and its landing draws.
void ScreenSwipeUIBehaviour::Draw() {
  Game& game = Game::Instance();
  PlayerNpcDeck &regular = *game.PlayerNpcDeck(), &premium = *game.PlayerNpcVipDeck();
  if (!regular.IsReady() || !premium.IsReady() || CurrentCards().IsBusy()) return;
  for (PlayerNpcDeck* deck : {&premium, &regular}) {
    // Both decks are trimmed, not just the visible one, because the blue badge counts the premium
    // deck from either tab.
    deck->TrimInvalidGirls();
    // Only for the first drawing. Later ones have to keep the cursor where the player has got to.
    if (!hasBeenDrawn) deck->MoveFirst();
  }
  hasBeenDrawn = true;
  cardsRegular->Owner().SetActive(!isVip);
  cardsPremium->Owner().SetActive(isVip && IsPremiumGirlsUnlocked());
  tabRegular->SetActive(!isVip);
  tabPremium->SetActive(isVip);
  CurrentCards().Draw(CurrentDeck());
  // Follows the drawing of the stack, since the offer is read from its top card.
  UpdateButtons();
  UpdateBadgeBlue();
}

void ScreenSwipeUIBehaviour::UpdateButtons() {
  const bool isLocked = isVip && !IsPremiumGirlsUnlocked(), isEmpty = CurrentDeck().IsEmpty();
  const Npc* npc = CurrentNpc();
  const Offer offer = CurrentOffer();
  lockedPremiumGirls->SetActive(isLocked);
  noGirlsAvailable->SetActive(isEmpty && !isVip);
  noPremiumGirlsAvailable->SetActive(isEmpty && isVip && !isLocked);
  // There are cards in the deck but none on the table: the player has gone through them, and OK
  // starts over.
  buttonOK->SetActive(!isLocked && !isEmpty && !npc);
  buttonDislike->SetActive(npc);
  buttonLike->SetActive(offer == Offer::Like);
  buttonBuyHC->SetActive(offer == Offer::Gems);
  buttonBuyRV->SetActive(offer == Offer::Videos);
  // Offers of gems or videos exist only with a character on top, so `npc` isn't null in these two
  // lines.
  if (offer == Offer::Gems) textPriceHC->text = std::to_string(npc->RemoteConfigNpc().priceHC);
  if (offer == Offer::Videos) textPriceRV->text = std::to_string(NpcSale::VideosLeft(*npc));
  if (!isLocked) return;
  const RemoteConfigPremiumGirls premium;
  const std::string balloon = Game::Instance().LocalizationEngine()->Get("swipeUI_premiumLocked_balloon");
  // Whole minutes again: a bonusTime of 3600 reads "60m".
  textPremiumUnlockEnergy->text = std::to_string(premium.bonusTime / 60) + "m";
  textPremiumGirlsUnlockBalloon->text = FillNamed(balloon, "[level]", std::to_string(premium.unlockLevel));
}

void ScreenSwipeUIBehaviour::UpdateBadgeBlue() {
  const int count = Game::Instance().PlayerNpcVipDeck()->NewItemsCount();
  badgeBlue->SetActive(count >= 1 && IsPremiumGirlsUnlocked());
  textBadgeBlue->text = std::to_string(count);
}

void ScreenSwipeUIBehaviour::ClaimUnlockPremiumGirlsReward() {
  const int minutes = RemoteConfigPremiumGirls().bonusTime / 60;
  // If the wallet doesn't take the grant, nothing flies and nothing is logged.
  if (!Game::Instance().Wallet()->Grant({.infiniteEnergyDuration = minutes})) return;
  RewardFlights::Fly(Currency::EnergyMinutes, minutes,
                     {.from = premiumTabOverlay->RewardPosition(), .showAmount = false});
  FirebaseHelper::LogEarnVirtualCurrencyEvent(minutes, "energyPremiumUnlock", "energy");
  FirebaseHelper::LogPlayerWalletEvent("energyPremiumUnlock");
}

// --- What is on the table

PlayerNpcDeck& ScreenSwipeUIBehaviour::CurrentDeck() const {
  return isVip ? *Game::Instance().PlayerNpcVipDeck() : *Game::Instance().PlayerNpcDeck();
}

bool ScreenSwipeUIBehaviour::IsPremiumGirlsUnlocked() const {
  return Game::Instance().LocalPlayer()->Level() >= unlockLevel;
}

// The card that the player sees decides, not the deck's cursor.
const Npc* ScreenSwipeUIBehaviour::CurrentNpc() const {
  const SwipeCardBehaviour& top = CurrentCards().Top();
  // Null while the stack is hidden, as on the locked premium tab, or when its top card is.
  return CurrentCards().Owner().IsActive() && top.Owner().IsActive() ? top.Npc() : nullptr;
}

ScreenSwipeUIBehaviour::Offer ScreenSwipeUIBehaviour::CurrentOffer() const {
  const Npc* npc = CurrentNpc();
  if (!npc) return Offer::Nothing;
  // Videos come first, on both tabs. Once they are used up she is a plain like; with two left the
  // offer is Videos.
  if (Game::Instance().GirlsRvManager()->IsUnlockedByVideos(npc->Id())) {
    return NpcSale::VideosLeft(*npc) > 0 ? Offer::Videos : Offer::Like;
  }
  if (!isVip) return Offer::Like;
  // A premium card of another sale type has no offer, so it can only be passed over.
  return npc->RemoteConfigNpc().ActiveType() == ActiveTypes::hc ? Offer::Gems : Offer::Nothing;
}

// --- Buttons and swipes

bool ScreenSwipeUIBehaviour::TakesTap(std::string_view sound) {
  // Even a tap that is refused below ends the hint and restarts its clock.
  StopHint();
  // While a card is in the air its landing still has to run, so a second action must not begin.
  if (Game::Instance().ModalIsVisible() || CurrentCards().IsBusy()) return false;
  Game::Instance().AudioEngine()->PlaySoundAndForget(sound);
  // A tap starts afresh: a swipe that led to an unfinished purchase no longer counts, and OnWon
  // will fly the card.
  cardHasFlown = false;
  return true;
}

void ScreenSwipeUIBehaviour::OnClickTab(bool premium) {
  if (!TakesTap("sfx-button")) return;
  // CurrentCards and CurrentDeck follow this flag, so it changes only after TakesTap has made sure
  // that no card is flying.
  isVip = premium;
  Draw();
}

void ScreenSwipeUIBehaviour::OnClickButtonOK() {
  if (TakesTap("sfx-button")) LoadInitialSwipeCardState();
}

void ScreenSwipeUIBehaviour::OnClickButtonDislike() {
  if (!TakesTap("sfx-button-cancel")) return;
  Game::Instance().AudioEngine()->PlaySoundAndForget("sfx-chat-tutorial-swipe-left");
  // The deck moves on when the card lands, not at the tap.
  CurrentCards().Fly(false, [this] { CompleteDislikeAction(); });
}

void ScreenSwipeUIBehaviour::OnClickButtonLike() {
  if (TakesTap("sfx-button")) CurrentCards().Fly(true, [this] { CompleteLikeAction(); });
}

void ScreenSwipeUIBehaviour::OnClickButtonBuyHC() {
  // The button shows only for Offer::Gems, which needs a visible character, so CurrentNpc can be
  // dereferenced.
  if (TakesTap("sfx-button")) sale.BuyHC(*CurrentNpc());
}

void ScreenSwipeUIBehaviour::OnClickButtonBuyRV() {
  if (TakesTap("sfx-button")) sale.BuyRV(*CurrentNpc());
}

// A card that isn't paid for at once waits on the stack.
void ScreenSwipeUIBehaviour::OnSwiped(bool toTheRight) {
  const Offer offer = toTheRight ? CurrentOffer() : Offer::Nothing;
  // Covers each swipe to the left, and one to the right on a card that has no offer.
  if (offer == Offer::Nothing) return CompleteDislikeAction();
  if (offer == Offer::Like) return CompleteLikeAction();
  CurrentCards().PutBack();
  // Tells OnWon to celebrate at once, rather than send the card off a second time.
  cardHasFlown = true;
  offer == Offer::Gems ? sale.BuyHC(*CurrentNpc()) : sale.BuyRV(*CurrentNpc());
}

void ScreenSwipeUIBehaviour::CompleteDislikeAction() {
  PlayerNpcDeck& deck = CurrentDeck();
  // The deck may have changed since the card was drawn. Only if its cursor still points to the
  // visible character is that card marked as seen and passed; otherwise just the stack moves on.
  if (PlayerNpcDeckItem* card = deck.CurrentDeckItem(); card && &card->Npc() == CurrentNpc()) {
    card->isNew = false;
    deck.MoveNext();
    deck.Save();
  }
  PostLikeOrDislikeAction();
}

void ScreenSwipeUIBehaviour::CompleteLikeAction() {
  const Npc& npc = *CurrentNpc();
  // At level 3 with a minimum of 5 there is no match: the notice opens and the card goes the way
  // of a dislike.
  if (Game::Instance().LocalPlayer()->Level() < npc.RankMinimum()) {
    ScreenSwipeUINoMatchBehaviour::Open(npc.Name(), npc.RankMinimum(), npc.GetSwipeTexture());
    return CompleteDislikeAction();
  }
  const std::optional<NpcWin> win = WinNpc(npc, NpcReward::Of(npc));
  // Without a win nothing was saved, so the card returns to the stack and can be liked again.
  win ? Celebrate(*win) : CurrentCards().PutBack();
}

void ScreenSwipeUIBehaviour::OnVideoSeen() {
  buttonRVAnimator->PlayFromStart("Reduce");
  // The card stays, only the buttons change. After the last video the offer turns from Videos to
  // Like until the win arrives.
  UpdateButtons();
}

void ScreenSwipeUIBehaviour::OnWon(const NpcWin& win) {
  // The lambda holds a copy of the win, which keeps the reward off the counters until the card has
  // landed.
  cardHasFlown ? Celebrate(win) : CurrentCards().Fly(true, [this, win] { Celebrate(win); });
}

void ScreenSwipeUIBehaviour::Celebrate(const NpcWin& win) {
  // The table goes first, so CurrentNpc may already be the next one; the picture is therefore
  // taken from the win.
  PostLikeOrDislikeAction();
  ScreenSwipeUIMatchBehaviour::Celebrate(win, win.npc->GetSwipeTexture());
}

void ScreenSwipeUIBehaviour::PostLikeOrDislikeAction() {
  // The deck's cursor isn't moved here: a dislike has done that already, and a win has taken the
  // card out of the deck.
  CurrentCards().MoveOn(CurrentDeck());
  Draw();
}

// --- The hint for a player who does nothing

void ScreenSwipeUIBehaviour::Update() {
  const Game& game = Game::Instance();
  // Runs on each frame with a modal or a touch, so the 3.5 seconds count from the end of the last
  // disturbance.
  if (game.ModalIsVisible() || game.VisibleModalCount() > 0 || PlayerInput::TouchCount() > 0) return StopHint();
  const bool isDue = Time::Fixed() - timeStampSinceInteraction > kSecondsUntilSwipeHint;
  if (isDue && !swipeAnimationIsPlaying && CurrentNpc()) StartHint();
}

void ScreenSwipeUIBehaviour::StartHint() {
  Game& game = Game::Instance();
  // The exchange is reached only at level 0, and it lets the event through once in the life of
  // this object.
  if (game.LocalPlayer()->Level() == 0 && !std::exchange(swipeAnimationHasStartedOnce, true)) {
    game.FirebaseEngine()->LogEvent("tutorial_girlTutorial");
  }
  CurrentCards().Top().ShowHint();
  game.AudioEngine()->PlaySound(kSwipeHintSound);
  swipeAnimationIsPlaying = true;
}

void ScreenSwipeUIBehaviour::StopHint() {
  timeStampSinceInteraction = Time::Fixed();
  // The clock above restarts in any case, but without a running hint there is nothing to hide or
  // silence.
  if (!std::exchange(swipeAnimationIsPlaying, false)) return;
  // Works on the card that is on top now, so the hint has to stop before the tab changes or the
  // stack moves on.
  CurrentCards().Top().HideHint();
  Game::Instance().AudioEngine()->StopAllOfSound(kSwipeHintSound);
}

}  // namespace Corvana::Casual
