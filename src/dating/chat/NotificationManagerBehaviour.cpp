#include "dating/chat/NotificationManagerBehaviour.h"

#include "characters/CrossPromoManager.h"
#include "characters/NpcDlc.h"
#include "characters/messages/NpcMessages.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/EarnedHearts.h"
#include "dating/chat/NotificationBehaviour.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "online/cache/NKCache.h"
#include "pass/HeartMeter.h"

namespace Corvana::Casual {
namespace {

// Chosen first, since a delivery sorts the matches anew.
template <class Test>
std::vector<PlayerNpcMatch*> MatchesWhere(Test holds) {
  std::vector<PlayerNpcMatch*> chosen;
  for (const auto& match : ChatHelper::Matches().Matches()) {
    if (holds(*match)) chosen.push_back(match.get());
  }
  return chosen;
}

bool GateHasPassed(const PlayerNpcMatch& match) {
  return match.offLineUntilDateTime.IsSet() && match.offLineUntilDateTime < DateTime(DeviceClock::UtcNow());
}

}  // namespace

COMPONENT(NotificationManagerBehaviour)

void NotificationManagerBehaviour::Enable() {
  ShortenTimeGates();
  SendDlcNotifications();
  isWatching = true;
  if (ScreenHomeChatUIBehaviour* chat = ChatHelper::ChatScreen()) chat->Resume();
}

void NotificationManagerBehaviour::Update() {
  if (!isWatching) return;
  for (PlayerNpcMatch* match : MatchesWhere(GateHasPassed)) EndTimeGate(*match);
}

bool NotificationManagerBehaviour::IsMessageDue() const { return isWatching && !MatchesWhere(GateHasPassed).empty(); }

// One that ends later than if it began now was timed by a wrong clock, and would keep her away for weeks.
void NotificationManagerBehaviour::ShortenTimeGates() {
  bool hasChanged = false;
  for (const auto& match : ChatHelper::Matches().Matches()) {
    if (!match->offLineUntilDateTime.IsSet() || !match->lastMessage) continue;
    const UtcTime latest = NpcMessages(match->Npc()).GetTimeGateUnlock(match->lastMessage->Key());
    if (!latest.IsSet() || match->offLineUntilDateTime <= DateTime(latest)) continue;
    match->offLineUntilDateTime = latest;
    hasChanged = true;
  }
  if (hasChanged) ChatHelper::Matches().Save();
}

void NotificationManagerBehaviour::EndTimeGate(PlayerNpcMatch& match) {
  Game::Instance().NakamaCache()->SaveTogether([&] {
    match.offLineUntilDateTime = {};
    ChatHelper::Matches().Save();
    SendNotification(match);
  });
}

void NotificationManagerBehaviour::SendDlcNotifications() {
  const auto isDue = [](PlayerNpcMatch& match) { return match.NextMessageIsStartOfDlc(); };
  for (PlayerNpcMatch* match : MatchesWhere(isDue)) SendNotification(*match);
}

void NotificationManagerBehaviour::SendSecondDlcNotification(const PlayerNpcMatch& completedMatch) {
  const auto hasWaitedForHer = [&](const PlayerNpcMatch& match) {
    if (!match.lastMessage) return false;
    const NpcDlc dlc(*match.lastMessage);
    return dlc.IsValid() && dlc.RequiredNpc() == &completedMatch.Npc() && dlc.IsUnlocked();
  };
  for (PlayerNpcMatch* match : MatchesWhere(hasWaitedForHer)) {
    if (!std::exchange(match->dlcIsUnlocked, true)) NpcDlc(*match->lastMessage).LogUnlock();
    SendNotification(*match);
  }
}

void NotificationManagerBehaviour::SendCrossPromoMatchNotification() {
  const auto isPromoted = [](const PlayerNpcMatch& match) {
    return Game::Instance().CrossPromoManager()->IsFromCurrentPromo(match.npcId);
  };
  for (PlayerNpcMatch* match : MatchesWhere(isPromoted)) SendNotification(*match);
}

void NotificationManagerBehaviour::SendNotification(PlayerNpcMatch& match) {
  const ScreenHomeChatUIBehaviour* chat = ChatHelper::ChatScreen();
  const bool mayDeliver = match.IsOnline() && !(chat && chat->IsOpenOn(match));
  const NpcMessageList next = mayDeliver ? match.GetNextMessage() : NpcMessageList();
  if (!next.empty() && next.front()->IsFromNPC() && !next.front()->IsCG()) {
    StoreNewMessage(next.front(), match);
    const Menu& menu = *Game::Instance().Menu();
    const auto& banner = match.Npc().IsVip() ? menu.notificationVipBehaviour : menu.notificationBehaviour;
    if (banner) banner->Show(next.front(), match);
  }
  ChatHelper::Matches().RaiseOnMatchUpdated(match);
}

void NotificationManagerBehaviour::StoreNewMessage(const NpcMessagePtr& nextMessage, PlayerNpcMatch& match) {
  Game& game = Game::Instance();
  game.NakamaCache()->SaveTogether([&] {
    PlayerNpcMessages history(match.Npc());
    HeartMeter::Arrive(EarnedHearts::Credit(history).Total());
    history.AddMessage(nextMessage);
    history.Save();
    ++match.unreadMessages;
    match.lastMessage = nextMessage;
    match.levelIndex = nextMessage->LevelId();
    match.lastMessageDateTime = PlayerNpcMatch::GetAdjustedNow();
    ChatHelper::Matches().SortMatches(match);
    ChatHelper::Matches().Save();
  });
}

}  // namespace Corvana::Casual
