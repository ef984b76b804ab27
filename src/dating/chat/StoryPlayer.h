// Plays the story of the open conversation: it stores what follows the match's last message, hands it to a bubble, and
// goes on when the bubble reports. It keeps no cursor, so wherever it is stopped or the game is killed, it resumes
// behind what is stored. It rests while answers wait, at a time gate, and at the end.
#pragma once

#include <memory>

#include "characters/PlayerNpcMatch.h"
#include "dating/chat/ConversationList.h"

namespace Corvana::Casual {

class IStoryPlayerView {
 public:
  virtual ~IStoryPlayerView() = default;
  virtual void OfferChoices(const NpcMessageList& choices) = 0;  // answers, or one line of the player's
  virtual void UpdateChatDetailsOnlineStatus() = 0;
};

class StoryPlayer : public StagioBase {
 public:
  StoryPlayer(PlayerNpcMatch& match, ConversationList& list, IStoryPlayerView& view);

  PlayerNpcMatch* Match() const { return match.Get(); }  // none once she is removed
  PlayerNpcMessages& History() { return playerNpcMessages; }

  bool IsResting() const { return state == State::Resting; }  // nothing plays, and nothing is offered
  bool IsWaitingForChoice() const { return state == State::Offering; }
  void PlayChat();  // ends what plays, and begins behind the last message; answers that wait stay
  void Stop();      // likewise, and nothing begins

  // What the player has paid for is stored in the same save as the price, and played after it.
  void StoreMessage(const NpcMessagePtr& message);
  void PlayPlayerChoiceMessage(const NpcMessagePtr& message);

  void UnpackPresent(int number);  // 1 to 3: the story pauses for a gift

 private:
  enum class State { Resting, Playing, Offering };

  void RenderNextMessage(float extraWaitTime, bool triggerTimeGateIfEndOfNarrative);
  void Rest(bool triggerTimeGateIfEndOfNarrative);
  void Offer(const NpcMessageList& choices);
  void PlayNextMessage(const NpcMessagePtr& message, bool skipTyping, float extraWaitTime);
  NpcMessagePtr PeekBehind(const NpcMessage& message);
  void OnMessageIsRendered(bool showsNextEarly);
  void UpdateOnlineStatus();
  void StoreNewMessage(const NpcMessagePtr& message);
  void AddToHistory(const NpcMessagePtr& message);
  void StartTimeGate(const NpcMessage& message);
  void DelayedUnpackPresent();
  void CallbackRenderNextMessage();

  Ref<PlayerNpcMatch> match;
  ConversationList& list;
  IStoryPlayerView& view;
  PlayerNpcMessages playerNpcMessages;
  State state = State::Resting;
  EarnedHearts pendingMessageReward;  // of the message that was stored last
  int presentUnpackNumber = 0;
};

}  // namespace Corvana::Casual
