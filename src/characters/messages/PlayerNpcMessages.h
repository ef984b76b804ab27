// The history of one chat: every message that was shown, oldest first, and none twice. It is stored in parts of ten
// chapters, "PlayerNpcMessages5-0" and so on. Whoever needs it makes one; Save keeps what another has stored meanwhile.
#pragma once

#include <map>
#include <set>

#include "characters/messages/NpcMessage.h"
#include "online/cache/INKCacheObserver.h"

namespace Corvana::Casual {

class IPlayerNpcMessagesObserver : public Observer {
 public:
  virtual void OnMessagesAreReady() = 0;
};

struct PlayerNpcMessagesStorageRecord {
  struct Entry {  // only the short key, so that one which can't be read spoils no other
    std::string shortKey;
    static void Describe(Binder& b);
  };
  int npcId = 0;
  std::vector<Entry> npcMessages;

  static void Describe(Binder& b);
};

class PlayerNpcMessages : public StagioBase, public INKCacheObserver {
 public:
  explicit PlayerNpcMessages(const class Npc& npc);  // reads at once, or when the storage cache becomes ready
  bool IsReady() const { return isReady; }           // it stays false while a part can't be read

  const class Npc& Npc() const { return npc; }
  const NpcMessageList& Messages() const { return messages; }
  int Count() const { return static_cast<int>(messages.size()); }
  bool ContainsMessage(const NpcMessagePtr& message) const { return message && messageKeys.contains(message->Key()); }
  bool ContainsMessages(const NpcMessageList& list) const;  // any of them
  int NonConsecutiveMsgsFromNPC() const;                    // the runs of her messages between the player's

  void AddMessage(const NpcMessagePtr& message);
  void AddMessages(const NpcMessageList& list);
  void Save();  // the part of the last message
  // All of it. Its parts stay, without a message: a missing one would come back from the player's other device.
  static void Delete(const class Npc& npc);

  void Attach(IPlayerNpcMessagesObserver& observer) { observers.Attach(observer); }
  void Detach(IPlayerNpcMessagesObserver& observer) { observers.Detach(observer); }

 private:
  void OnIsReady(bool) override { Load(); }
  void OnAdopted(const Adopted&) override { Load(); }
  void Load();
  void AddStored(const PlayerNpcMessagesStorageRecord& part);

  const class Npc& npc;
  NpcMessageList messages;
  std::set<std::string> messageKeys;
  std::map<int, int> timesAdopted;  // of each part, when it was read: a sync may have replaced it since
  bool isReady = false;
  QueuedObservers<IPlayerNpcMessagesObserver> observers;
};

}  // namespace Corvana::Casual
