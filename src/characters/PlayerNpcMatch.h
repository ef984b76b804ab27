// A character whom the player has won, and how far their chat has come. Whoever changes a match saves the list
// (PlayerNpcMatches.h); whoever keeps one holds a Ref.
#pragma once

#include <optional>

#include "characters/Npc.h"
#include "characters/messages/NpcMessageProvider.h"
#include "foundation/AnalyticsFacts.h"

namespace Corvana::Casual {

// What is stored of a match.
struct PlayerNpcMatchRecord {
  int npcId = 0;
  int order = 0;  // in the order of matching, from 1
  DateTime matchDateTime;
  bool isPurchased = false;
  bool isVip = false, isVipIsSet = false;  // she, when the match was made

  NpcMessagePtr lastMessage;     // none before the first
  DateTime lastMessageDateTime;  // the list is sorted by it
  int levelIndex = 0;            // the chapter
  int unreadMessages = 0;
  DateTime offLineUntilDateTime;  // the end of the current time gate
  int timeGatesReached = 0;
  bool dlcIsUnlocked = false;

  int pictures = 0;           // unlocked in the chat; the album counts her portrait, too
  int newPictures = 0;        // not yet seen in the album
  int stars = 0;              // of her gift gauge
  int presents = 0;           // nothing changes it
  int lastFinishedLevel = 0;  // while this was the current match

  static void Describe(Binder& b);
};

class PlayerNpcMatch : public StagioBase, public PlayerNpcMatchRecord {
 public:
  explicit PlayerNpcMatch(const class Npc& npc);  // made just now
  PlayerNpcMatch(const PlayerNpcMatch&) = delete;
  void Read(const PlayerNpcMatchRecord& stored);

  const class Npc& Npc() const { return npc; }
  bool isRedirectedFromDlc = false;  // it was opened from another character's continuation; not stored

  // --- The story
  NpcMessageList GetNextMessage();  // one message, or the answers to choose from; empty at the end
  bool NextMessageIsStartOfDlc();
  bool IsNew() const { return !lastMessage || lastMessage->Type() == MessageType::Open; }
  bool IsCompleted();  // also before a locked continuation; one that it finds open is marked, and logged once
  bool IsOnline();     // not completed, and no time gate holds her back
  bool IsAtLastLevel() const { return false; }  // no story ends with a level so far

  AnalyticsFacts::Match Facts() const;
  static DateTime GetAdjustedNow() { return DateTime::Now(); }

 private:
  const class Npc& npc;
  std::optional<NpcMessageProvider> npcMessageProvider;  // made on first use: it reads her texts
};

}  // namespace Corvana::Casual
