#include "dating/chat/ScreenDateFinishedBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/HeartsBehaviour.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/ScreenGiftOpenBehaviour.h"

namespace Corvana::Casual {

bool OpenAffectionGift(const Crate& crate, std::function<void()> callback) {
  const auto& giftScreen = Game::Instance().Menu()->screenGiftOpenGift;
  if (!giftScreen || !giftScreen->OpenGift(crate, std::move(callback))) return false;
  FirebaseHelper::LogEarnVirtualCurrencyEvent(crate.hardCurrency, "unlockPresent", "hc");
  return true;
}

COMPONENT(ScreenDateFinishedBehaviour)

void ScreenDateFinishedBehaviour::Describe(Binder& b) {
  FIELDS(ScreenDateFinishedBehaviour, buttonAnimator, image);
  OPERATIONS(ScreenDateFinishedBehaviour, OnClickButton);
}

void ScreenDateFinishedBehaviour::Show() {
  PlayerNpcMatches& matches = ChatHelper::Matches();
  PlayerNpcMatch* match = matches.CurrentMatch();
  if (!match) return;
  Owner().SetActive(true);
  image->ShowPicture(match->Npc().GetDateTexture());
  ++match->levelIndex;
  matches.SetCurrentMatch(nullptr);
  matches.Save();

  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  player.SetJustUnlockedArenaId(0);
  player.SetJustCompletedLevel(0);
  player.Save();
  if (ScreenHomeChatUIBehaviour* chat = ChatHelper::ChatScreen()) chat->OnClickButtonBack();
  StartSteplet(ShowRoutine());
}

Steplet ScreenDateFinishedBehaviour::ShowRoutine() {
  while (Game::Instance().ModalIsVisible()) co_await EndOfFrame();
  isGiftShown = false;
  buttonAnimator->Play("Hidden");
  popUp.Show([this] { OnClickButton(); });
  co_await EndOfFrame();
  if (const auto& hearts = Game::Instance().Menu()->heartsBehaviour) {
    ChatHelper::PlaySound("sfx-ingame-present-heart-to-button");
    hearts->CompleteTransferToPosition(buttonAnimator->Owner().WorldPosition(),
                                       popUp.WhileVisible([this] { ShowGift(); }));
    co_return;
  }
  co_await Seconds(0.3);
  ShowGift();
}

void ScreenDateFinishedBehaviour::ShowGift() {
  isGiftShown = true;
  buttonAnimator->Play("Appear");
}

void ScreenDateFinishedBehaviour::OnClickButton() {
  if (isGiftShown && popUp.Hide()) OpenAffectionGift({.hardCurrency = 100, .items = {{.booster = 1, .amount = 1}}});
}

}  // namespace Corvana::Casual
