#include "dating/chat/PlayerChoicesBehaviour.h"

#include "dating/chat/ChatHelper.h"
#include "dating/chat/ChatPrices.h"
#include "dating/chat/ChatTutorial.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "engine/scene/Sized.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "pass/SmallHeartBehaviour.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {
namespace {

constexpr float kSlideSeconds = 0.3f;

GirlsRvManager& CharacterVideos() { return *Game::Instance().GirlsRvManager(); }

}  // namespace

COMPONENT(PlayerChoicesBehaviour)

void PlayerChoicesBehaviour::Describe(Binder& b) {
  using Panel = PlayerChoicesBehaviour;
  FIELDS(Panel, animator, playerChoices, online, offline, locked, emptyChoice, buttonClose);
  OPERATIONS(Panel, OnClickButtonChoice, OnClickButtonBack);
}

void PlayerChoicesBehaviour::Created() {
  SmallHeartBehaviour::CacheRequiredResources();
  Game::Instance().LocalizationEngine()->OnLanguageChanged.Add(this, [this] { UpdateOnlineStatus(); });
  offline->skipped.Add(this, [] {
    ChatHelper::ChatScreen()->UpdateChatDetailsOnlineStatus();
    ChatHelper::ChatScreen()->PlayChat();
  });
}

// --- In sight or not

void PlayerChoicesBehaviour::Show() {
  if (!std::exchange(isVisible, true)) ChatHelper::PlaySound("sfx-chat-buttons-appear");
  animator->Play("Show");
  UpdateOnlineStatus();
}

void PlayerChoicesBehaviour::Hide() {
  isVisible = false;
  animator->Play("Hide");
  SlideToFace();
}

void PlayerChoicesBehaviour::OnClickButtonBack() {
  FirebaseHelper::LogTimeGateReachedEvent("back");
  closed.Raise();
  Hide();
}

void PlayerChoicesBehaviour::UpdateOnlineStatus() {
  PlayerNpcMatch* match = ChatHelper::Matches().CurrentMatch();
  if (!match) return;
  const bool isOnline = match->IsOnline(), isLocked = !isOnline && ContinuationFace::IsOffered(*match);
  if (online->IsActive() != isOnline) Button::ScreenHasChanged();
  online->SetActive(isOnline);
  locked->Owner().SetActive(isLocked);
  offline->Owner().SetActive(!isOnline && !isLocked);
  if (!isOnline) isLocked ? locked->Draw(*match) : offline->Draw(*match);
  SlideToFace();
}

void PlayerChoicesBehaviour::SlideToFace() {
  const Node& face = online->IsActive() ? *online : locked->Owner().IsActive() ? locked->Owner() : offline->Owner();
  const float height = isVisible ? face.Get<Sized>()->SizeWithin(Sized::kUnlimited).y : 0;
  if (std::exchange(targetHeight, height) == height) return;
  slide.Cancel();
  slide = Tween::Value(Owner(), shownHeight, height, kSlideSeconds, [this](float now) { SetShownHeight(now); });
  slide.By(Ease::InOutSine);
}

// It hangs below the screen by its upper edge.
void PlayerChoicesBehaviour::SetShownHeight(float height) {
  shownHeight = height;
  Owner().SetPlace({0, height});
  heightChanged.Raise(height + headroom);
}

void PlayerChoicesBehaviour::SetHeadroom(float room) {
  headroomSlide.Cancel();
  headroomSlide = Tween::Value(Owner(), headroom, room, kSlideSeconds, [this](float now) {
    headroom = now;
    SetShownHeight(shownHeight);
  });
  headroomSlide.By(Ease::InOutSine);
}

// --- Offering

void PlayerChoicesBehaviour::InitializeChoices(const NpcMessageList& npcMessages, bool showChatOptions) {
  LogTutorialAnswerShownEvent();
  ResetChatChoices();
  ChatPrices::SetAnswerCosts(npcMessages, ChatHelper::IsNewPlayer());
  emptyChoice->SetActive(false);
  for (size_t i = 0; i < npcMessages.size(); ++i) playerChoices[i]->Initialize(npcMessages[i]);
  UpdateOnlineStatus();

  const int videosToStart = CharacterVideos().GetUsageCount(GirlRvInteractionType::Start, npcMessages[0]->NpcId());
  if (CharacterVideos().IsStartRvEnabled() && videosToStart > 0) return Hide();
  if (showChatOptions) Show();
}

void PlayerChoicesBehaviour::LogTutorialAnswerShownEvent() {
  ++playerChoiceMomentsInitialized;
  if (!ChatHelper::IsNewPlayer()) return;
  Game& game = Game::Instance();
  const auto& overlay = game.Menu()->tutorialChatScreen4Behaviour;
  if (playerChoiceMomentsInitialized == 1 && overlay) overlay->Show();
  game.FirebaseEngine()->LogEvent(FormatIndexed("tutorial_answer{0}Shown", playerChoiceMomentsInitialized));
}

void PlayerChoicesBehaviour::ResetChatChoices() {
  for (const auto& choice : playerChoices) choice->Hidden();
  emptyChoice->SetActive(true);
  SlideToFace();
}

PlayerChoiceBehaviour* PlayerChoicesBehaviour::ButtonOf(const NpcMessagePtr& answer) const {
  const auto found = std::ranges::find(playerChoices, answer, [](const auto& choice) { return choice->Message(); });
  return answer && found != playerChoices.end() ? found->Get() : nullptr;
}

// --- Choosing

void PlayerChoicesBehaviour::OnClickButtonChoice(int buttonId) {
  Game& game = Game::Instance();
  PlayerChoiceBehaviour& choice = *playerChoices.at(buttonId - 1);
  const NpcMessagePtr answer = choice.Message();
  if (!answer || !isVisible || slide.IsRunning()) return;  // a finger that meant what was there before
  if (const auto& overlay = game.Menu()->tutorialChatScreen4Behaviour) overlay->Hide();

  const Price price = answer->costHC > 0 ? Price::Gems(answer->costHC) : Price::Coins(answer->costSC);
  if (choice.IsRvGirlMessage()) {
    CharacterVideos().TriggerRewardVideoIfNeeded(
        answer->NpcId(), GirlRvInteractionType::PremiumAnswer,
        {WhileAlive(this, [this, answer] { OnGirlRvRewarded(answer); }), [] { ChatPrices::LogFailedVideo("chatRv"); }});
  } else if (ChatHelper::IsNewPlayer() && !game.Wallet()->CanAfford(price)) {
    ContinueFUTXAfterCurrencyDepletion();
  } else {
    ChatPrices::WhenAffordable(price, WhileAlive(this, [=, this] { PurchaseMessage(answer, price, false); }));
  }
}

void PlayerChoicesBehaviour::PurchaseMessage(const NpcMessagePtr& answer, Price price, bool isPaidByVideos) {
  Game& game = Game::Instance();
  ScreenHomeChatUIBehaviour& chatUI = *ChatHelper::ChatScreen();
  if (!ButtonOf(answer) || !game.Wallet()->Buy(price, {}, [&] { chatUI.StoreMessage(answer); })) return;
  const char* item = answer->costHC > 0 ? "chatMessagePremium" : "chatMessageNormal";
  if (isPaidByVideos) {
    FirebaseHelper::LogPlayerWalletEvent(item);
    FirebaseHelper::LogSpendVirtualCurrencyEvent(1, item, "ad");
  } else {
    ChatPrices::LogSpent(price, item);
  }
  if (ChatHelper::IsNewPlayer()) {
    game.FirebaseEngine()->LogEvent(FormatIndexed("tutorial_answer{0}Chosen", playerChoiceMomentsInitialized));
  }
  ResetChatChoices();
  chatUI.PlayPlayerChoiceMessage(answer);
}

void PlayerChoicesBehaviour::ContinueFUTXAfterCurrencyDepletion() {
  Game& game = Game::Instance();
  game.FirebaseEngine()->LogEvent("tutorial_moreSc");
  if (const auto& overlay = game.Menu()->tutorialChatScreen1Behaviour) overlay->Show();
  Hide();
}

void PlayerChoicesBehaviour::OnGirlRvRewarded(const NpcMessagePtr& answer) {
  PlayerChoiceBehaviour* choice = ButtonOf(answer);
  if (!isVisible || !choice) return;
  const bool isLast = ChatPrices::CountVideo(*answer->Npc(), GirlRvInteractionType::PremiumAnswer, "chatRv");
  isLast ? PurchaseMessage(answer, {}, true) : choice->UpdateText();
}

}  // namespace Corvana::Casual
