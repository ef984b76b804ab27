#pragma once

#include <vector>

#include "characters/PlayerNpcMatch.h"
#include "dating/chat/ContinuationFace.h"
#include "dating/chat/PlayerChoiceBehaviour.h"
#include "dating/chat/TimeGateFace.h"
#include "engine/motion/Animator.h"
#include "engine/motion/Tween.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {

// The panel at the foot of a conversation. It has three faces: her answers while she is online (a placeholder between
// two sets), her time gate, and her locked continuation. It slides to the height of the face that it shows.
class PlayerChoicesBehaviour : public StagioBaseComponent {
 public:
  Event<float> heightChanged;  // of what can be seen of it, with its headroom
  Event<> closed;              // by the player

  void Show();
  void Hide();
  bool IsVisible() const { return isVisible; }
  void OnClickButtonBack();
  void SetCloseButtonVisible(bool isShown) { buttonClose->SetActive(isShown); }
  void SetHeadroom(float room);  // kept free above it, for a hint
  void UpdateOnlineStatus();     // chooses the face for the current match

  // --- Answers
  void InitializeChoices(const NpcMessageList& npcMessages, bool showChatOptions);
  void ResetChatChoices();
  bool IsWaitingForPlayerChoice() const { return online->IsActive() && !emptyChoice->IsActive() && !slide.IsRunning(); }
  void OnClickButtonChoice(int buttonId);  // 1 to 3
  const std::vector<Ref<PlayerChoiceBehaviour>>& Choices() const { return playerChoices; }

  void Created();
  void Enabled() { animator->Play(isVisible ? "Show" : "Hide"); }
  static void Describe(Binder& b);

 private:
  void SlideToFace();
  void SetShownHeight(float height);
  void LogTutorialAnswerShownEvent();
  PlayerChoiceBehaviour* ButtonOf(const NpcMessagePtr& answer) const;  // none once it is no longer offered
  void PurchaseMessage(const NpcMessagePtr& answer, Price price, bool isPaidByVideos);
  void ContinueFUTXAfterCurrencyDepletion();
  void OnGirlRvRewarded(const NpcMessagePtr& answer);

  Ref<Animator> animator;
  std::vector<Ref<PlayerChoiceBehaviour>> playerChoices;
  Ref<Node> online, emptyChoice, buttonClose;
  Ref<TimeGateFace> offline;
  Ref<ContinuationFace> locked;

  bool isVisible = false;
  int playerChoiceMomentsInitialized = 0;
  float shownHeight = 0, targetHeight = 0, headroom = 0;
  Tween slide, headroomSlide;
};

}  // namespace Corvana::Casual
