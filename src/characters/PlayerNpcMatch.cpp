#include "characters/PlayerNpcMatch.h"

#include "characters/NpcDlc.h"

namespace Corvana::Casual {

void PlayerNpcMatchRecord::Describe(Binder& b) {
  using Record = PlayerNpcMatchRecord;
  b.Field("DlcIsUnlocked", &Record::dlcIsUnlocked);
  b.Field("IsVip", &Record::isVip);
  b.Field("IsVipIsSet", &Record::isVipIsSet);
  b.Field("LastMessage", &Record::lastMessage);
  b.Field("LastMessageDateTime", &Record::lastMessageDateTime);
  b.Field("MatchDateTime", &Record::matchDateTime);
  b.Field("TimeGatesReached", &Record::timeGatesReached);
  b.Field("OffLineUntilDateTime", &Record::offLineUntilDateTime);
  b.Field("UnreadMessages", &Record::unreadMessages);
  b.Field("LevelIndex", &Record::levelIndex);
  b.Field("LastFinishedLevel", &Record::lastFinishedLevel);
  b.Field("Stars", &Record::stars);
  b.Field("Order", &Record::order);
  b.Field("Presents", &Record::presents);
  b.Field("Pictures", &Record::pictures);
  b.Field("NewPictures", &Record::newPictures);
  b.Field("NpcId", &Record::npcId);
  b.Field("IsPurchased", &Record::isPurchased);
}

PlayerNpcMatch::PlayerNpcMatch(const class Npc& npc) : npc(npc) {
  npcId = npc.Id();
  isVip = npc.IsVip();
  isVipIsSet = true;
  matchDateTime = GetAdjustedNow();
  newPictures = 1;
}

void PlayerNpcMatch::Read(const PlayerNpcMatchRecord& stored) {
  static_cast<PlayerNpcMatchRecord&>(*this) = stored;
  if (!matchDateTime.IsSet()) matchDateTime = lastMessageDateTime;
}

NpcMessageList PlayerNpcMatch::GetNextMessage() {
  if (!npcMessageProvider) npcMessageProvider.emplace(*this);
  return npcMessageProvider->GetNextMessage();
}

bool PlayerNpcMatch::NextMessageIsStartOfDlc() {
  const NpcMessageList next = GetNextMessage();
  return !next.empty() && NpcDlc(*next.front()).IsValid();
}

bool PlayerNpcMatch::IsCompleted() {
  if (!lastMessage) return false;
  if (GetNextMessage().empty()) return true;
  const NpcDlc dlc(*lastMessage);
  if (!dlc.IsValid()) return false;
  if (!dlc.IsUnlocked()) return true;
  if (!dlcIsUnlocked) dlc.LogUnlock();
  dlcIsUnlocked = true;
  return false;
}

bool PlayerNpcMatch::IsOnline() { return !IsCompleted() && offLineUntilDateTime <= DateTime(DeviceClock::UtcNow()); }

AnalyticsFacts::Match PlayerNpcMatch::Facts() const {
  return {.character = {npc.Name(), npc.IsVip()},
          .lastFinishedLevel = lastFinishedLevel,
          .order = order,
          .pictures = pictures,
          .levelIndex = levelIndex,
          .timeGatesReached = timeGatesReached,
          .timeGateDuration = lastMessage ? NpcMessages(npc).GetTimeGateDuration(lastMessage->Key()) : 0,
          .offLineUntil = UtcTime::FromTicks(offLineUntilDateTime.Ticks()),
          .dlcIsUnlocked = dlcIsUnlocked,
          .isRedirectedFromDlc = isRedirectedFromDlc};
}

}  // namespace Corvana::Casual
