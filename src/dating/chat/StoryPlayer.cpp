/*
 * Runs the story as a loop of callbacks: RenderNextMessage asks the match what follows, stores it,
 * and PlayNextMessage puts it into a bubble whose reports lead back to RenderNextMessage. Storing
 * comes before showing, so by the time a bubble appears the match already looks behind that
 * message. The loop ends in Rest or Offer, and an answer starts it again through StoreMessage and
 * then PlayPlayerChoiceMessage, in that order. Hearts earned while storing wait in
 * pendingMessageReward until the bubble takes them.
 */
#include "dating/chat/StoryPlayer.h"

#include "data/player/GameSparksPlayer.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/NotificationManagerBehaviour.h"
#include "dating/chat/ScreenDateFinishedBehaviour.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {
namespace {

// Her next bubble begins to type while this one is still being read.
bool ShowNextMessageEarly(const NpcMessage& message, const NpcMessage* nextMessage) {
  // A picture or a message with hearts keeps the stage until it is fully rendered. The hearts are
  // read from the message, so rewardHearts must be set before this is asked.
  return nextMessage && message.IsFromNPC() && nextMessage->IsFromNPC() && !message.IsCG() && message.rewardHearts == 0;
}

// An event carries one currency: gems if the message costs any, else the soft price, so a free
// message reports "sc" with its costSC.
void LogDialogueProgress(const PlayerNpcMatch& match, const NpcMessage& message) {
  Game& game = Game::Instance();
  const bool costsGems = message.costHC > 0;
  game.FirebaseEngine()->LogEvent("dialogue_progress", {{"story_key", message.Key()},
                                                        {"current_level", game.LocalPlayer()->Level()},
                                                        {"girl", match.Npc().Name()},
                                                        {"premium", match.Npc().IsVip()},
                                                        {"virtual_currency_name", costsGems ? "hc" : "sc"},
                                                        {"value", costsGems ? message.costHC : message.costSC},
                                                        {"dlc", match.dlcIsUnlocked},
                                                        {"from_dlc", match.isRedirectedFromDlc}});
}

// Present 1 holds 50 gems and no booster, 2 holds 75 and booster 2, and 3 holds 150 with boosters
// 2 and 3.
Crate PresentOf(int number) {
  Crate crate{.hardCurrency = number == 1 ? 50 : number == 2 ? 75 : 150};
  for (int booster = 2; booster <= number; ++booster) crate.AddBooster(booster, 1);
  return crate;
}

}  // namespace

// The list and the view are plain references and must outlive the player. The match is a Ref that
// can become empty, hence the checks for it before the story goes on.
StoryPlayer::StoryPlayer(PlayerNpcMatch& match, ConversationList& list, IStoryPlayerView& view)
    : match(&match), list(list), view(view), playerNpcMessages(match.Npc()) {}

// --- Starting and stopping

void StoryPlayer::PlayChat() {
  if (!match || IsWaitingForChoice()) return;
  Stop();
  // A gate that has passed is over now; else the watch would deliver a message on top of what is played here.
  if (match->offLineUntilDateTime.IsSet() && match->IsOnline()) match->offLineUntilDateTime = {};

  const NpcMessagePtr last = match->lastMessage;
  // False here means that reopening a finished story doesn't announce its end again.
  if (!last || playerNpcMessages.ContainsMessage(last)) return RenderNextMessage(0, false);
  state = State::Playing;  // it was delivered while this conversation was out of sight
  Game::Instance().NakamaCache()->SaveTogether([&] {
    // The history comes first, so that StoreMessage finds the message there and skips
    // StoreNewMessage: no hearts, picture or gate for it here, only the chapter and the unread
    // count are brought up to date.
    AddToHistory(last);
    StoreMessage(last);
  });
  PlayNextMessage(last, false, 0);
}

// Offering survives this, since the answers still wait. PlayPlayerChoiceMessage therefore sets
// Playing itself.
void StoryPlayer::Stop() {
  list.FinishMessages();
  if (state == State::Playing) state = State::Resting;
}

// --- From message to message

void StoryPlayer::RenderNextMessage(float extraWaitTime, bool triggerTimeGateIfEndOfNarrative) {
  if (!match) return Stop();
  // Asked before the next message is fetched, because fetching leads straight to storing: what
  // lies behind a gate must not enter the history while she is away.
  if (!match->IsOnline()) return Rest(triggerTimeGateIfEndOfNarrative);
  const NpcMessageList next = match->GetNextMessage();
  if (next.empty()) return Rest(false);  // she has no story at all
  if (!next.front()->IsFromNPC()) return Offer(next);
  state = State::Playing;
  StoreMessage(next.front());
  PlayNextMessage(next.front(), false, extraWaitTime);
}

void StoryPlayer::Rest(bool triggerTimeGateIfEndOfNarrative) {
  state = State::Resting;
  Game& game = Game::Instance();
  game.NotificationManager()->SendSecondDlcNotification(*match);
  // A null message tells listeners that the story has ended; StartTimeGate passes the message that
  // closed the gate.
  if (triggerTimeGateIfEndOfNarrative && match->IsCompleted()) game.RaiseOnTimeGateReached(nullptr);
}

// A chapter counts as reached only once the player has answered in it.
void StoryPlayer::Offer(const NpcMessageList& choices) {
  state = State::Offering;
  // With answers of chapter 4 this stores 3, and StoreMessage makes it 4 once one is chosen. The
  // list isn't empty here, as RenderNextMessage has ruled that out.
  match->levelIndex = choices.front()->LevelId() - 1;
  ChatHelper::Matches().Save();
  view.OfferChoices(choices);
}

// The answer must have been stored already, or the match would still look behind the older message
// and offer the same choices again.
void StoryPlayer::PlayPlayerChoiceMessage(const NpcMessagePtr& message) {
  Stop();
  state = State::Playing;
  PlayNextMessage(message, true, 0);
}

void StoryPlayer::PlayNextMessage(const NpcMessagePtr& message, bool skipTyping, float extraWaitTime) {
  LogDialogueProgress(*match, *message);
  // Taking the reward empties the field, so a following message that earned nothing can't show
  // these hearts a second time.
  const EarnedHearts hearts = std::exchange(pendingMessageReward, {});
  message->rewardHearts = hearts.count;
  const NpcMessagePtr nextMessage = PeekBehind(*message);
  const bool showsNextEarly = ShowNextMessageEarly(*message, nextMessage.get()) && presentUnpackNumber == 0;
  // The next message is started by exactly one of the two callbacks: this one if it may come
  // early, else the one for the finished bubble. Both use the same captured flag, so a present
  // that arrives in between can't make them disagree.
  const auto onMessageContentSet = [this, showsNextEarly](float waitTime) {
    if (showsNextEarly) RenderNextMessage(waitTime, true);
  };
  const auto onMessageIsRendered = [this, showsNextEarly] { OnMessageIsRendered(showsNextEarly); };
  list.Append(message->IsFromNPC())
      .DisplayMessage(message, {.nextMessage = nextMessage,
                                .hearts = hearts,
                                .extraWaitTime = extraWaitTime,
                                .skipTyping = skipTyping,
                                .onMessageContentSet = WhileAlive(this, onMessageContentSet),
                                .onMessageIsPreRendered = WhileAlive(this, &StoryPlayer::UpdateOnlineStatus),
                                .onMessageIsRendered = WhileAlive(this, onMessageIsRendered)});
}

// None at the end of a chapter, which makes a small pause.
NpcMessagePtr StoryPlayer::PeekBehind(const NpcMessage& message) {
  const NpcMessageList next = match->GetNextMessage();
  // After a message of chapter 3, one of chapter 3 goes on and one of chapter 4 gives none. The
  // minimum of 1 joins chapter 0 to chapter 1 without a pause.
  const bool goesOn = !next.empty() && next.front()->LevelId() <= std::max(1, message.LevelId());
  return goesOn ? next.front() : nullptr;
}

void StoryPlayer::OnMessageIsRendered(bool showsNextEarly) {
  UpdateOnlineStatus();
  if (showsNextEarly) return;
  // With a present pending the state must become Resting, since CallbackRenderNextMessage only
  // goes on from there.
  presentUnpackNumber == 0 ? RenderNextMessage(0, true) : void(state = State::Resting);
}

// Her farewell is stored, and her gate runs, while she still types it: she doesn't leave before it is there.
void StoryPlayer::UpdateOnlineStatus() {
  if (!list.IsTyping()) view.UpdateChatDetailsOnlineStatus();
}

// --- Storing

void StoryPlayer::StoreMessage(const NpcMessagePtr& message) {
  PlayerNpcMatches& matches = ChatHelper::Matches();
  const int picturesBefore = match->newPictures, unreadBefore = match->unreadMessages;
  Game::Instance().NakamaCache()->SaveTogether([&] {
    match->lastMessage = message;
    match->levelIndex = message->LevelId();
    // Storing a known message again is harmless to the counts: hearts, pictures and gates are
    // granted only on its first entry into the history.
    if (!playerNpcMessages.ContainsMessage(message)) StoreNewMessage(message);
    match->unreadMessages = 0;
    matches.Save();
  });
  // Observers hear of it after the save, and only if a picture came or unread messages were
  // cleared.
  if (match->newPictures != picturesBefore || unreadBefore > 0) matches.RaiseOnMatchUpdated(*match);
}

void StoryPlayer::StoreNewMessage(const NpcMessagePtr& message) {
  if (message->timeGateUnlocks > DeviceClock::UtcNow()) StartTimeGate(*message);
  Game::Instance().RaiseOnMessageSent(*message);
  match->lastMessageDateTime = PlayerNpcMatch::GetAdjustedNow();
  ChatHelper::Matches().SortMatches(*match);
  if (message->IsCG()) {
    // The picture count rises by one at most and not beyond the picture's number: with 2 owned,
    // number 3 makes it 3, while number 2 leaves it.
    if (match->pictures < message->CGNumber()) ++match->pictures;
    ++match->newPictures;
  }
  // Credited before AddToHistory, so it sees the history without this message. The player's own
  // lines leave the pending reward alone.
  if (message->IsFromNPC()) pendingMessageReward = EarnedHearts::Credit(playerNpcMessages);
  AddToHistory(message);
}

// Each run of her messages counts towards the next task in her room. The rooms are asked before it is stored, since
// they begin with what the stored history says.
void StoryPlayer::AddToHistory(const NpcMessagePtr& message) {
  RoomsSystemManager& rooms = *Game::Instance().RoomsSystemManager();
  const int npcId = match->npcId;
  const bool unlocksTasks = rooms.IsEnabled(npcId) && !rooms.HasUnlockedAllTasks(npcId);
  const int runsBefore = playerNpcMessages.NonConsecutiveMsgsFromNPC();
  playerNpcMessages.AddMessage(message);
  playerNpcMessages.Save();
  // If the player spoke last, her next message begins a new run and is reported; a second one
  // right behind it leaves the number of runs as it was.
  if (unlocksTasks && playerNpcMessages.NonConsecutiveMsgsFromNPC() > runsBefore) {
    rooms.OnNonConsecutiveMessagesIncremented(npcId);
  }
}

void StoryPlayer::StartTimeGate(const NpcMessage& message) {
  Game::Instance().RaiseOnTimeGateReached(&message);
  match->offLineUntilDateTime = message.timeGateUnlocks;
  // Counted per match, so this is raised at the first gate of each one. StoreMessage saves the
  // count along with the gate's end.
  if (++match->timeGatesReached == 1) Game::Instance().Menu()->onFirstTimeGate.Raise();
}

// --- Presents

void StoryPlayer::UnpackPresent(int number) {
  // Set before the delay, so that a bubble which finishes within these 0.4 seconds already holds
  // the story back.
  presentUnpackNumber = number;
  Game::Instance().StepletExecuter()->DelayedCallback(Seconds(0.4),
                                                      WhileAlive(this, &StoryPlayer::DelayedUnpackPresent));
}

void StoryPlayer::DelayedUnpackPresent() {
  auto goOn = WhileAlive(this, &StoryPlayer::CallbackRenderNextMessage);
  // If no gift opens, the story must be released here, or it would stay at rest with the number
  // still set.
  if (!OpenAffectionGift(PresentOf(presentUnpackNumber), goOn)) goOn();
}

void StoryPlayer::CallbackRenderNextMessage() {
  presentUnpackNumber = 0;
  // If a bubble is still playing, clearing the number is enough: OnMessageIsRendered then goes on
  // by itself.
  if (IsResting() && list.IsEnabled()) RenderNextMessage(0, true);
}

}  // namespace Corvana::Casual
