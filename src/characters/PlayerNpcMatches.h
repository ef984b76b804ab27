// The player's matches, the newest conversation first; the one whose chat is open; and who was visited last. All is one
// stored record. When a sync brings a newer one, the matches are updated in place.
#pragma once

#include <memory>
#include <optional>
#include <vector>

#include "characters/PlayerNpcMatch.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

class IPlayerNpcMatchesObserver : public Observer {
 public:
  virtual void OnMatchesAreReady() {}  // after every read
  virtual void OnVipGirlsAdded() {}
  virtual void OnMatchUpdated(PlayerNpcMatch*) {}
  virtual void OnMatchRemoved() {}
  virtual void OnNewMatch(PlayerNpcMatch*) {}
};

struct PlayerNpcMatchesStorageRecord {
  int lastVisitedNpcId = 0;
  std::optional<PlayerNpcMatchRecord> currentMatch;  // a second copy of its entry
  std::vector<PlayerNpcMatchRecord> matches;

  static void Describe(Binder& b);
};

class PlayerNpcMatches : public StagioBase {
 public:
  using List = std::vector<std::unique_ptr<PlayerNpcMatch>>;

  void Load();
  bool IsReady() const { return isReady; }
  void Save();

  // --- Who is there. None is never matched.
  const List& Matches() const { return matches; }
  int Count() const { return static_cast<int>(matches.size()); }
  PlayerNpcMatch* FindMatch(const Npc* npc) const;
  bool ContainsNpc(const Npc* npc) const { return FindMatch(npc); }
  bool HasMatchedRegularNpc() const;

  PlayerNpcMatch* CurrentMatch() const { return currentMatch.Get(); }
  void SetCurrentMatch(PlayerNpcMatch* match);  // she is then the last visited one, and stays so after none
  const Npc* LastVisitedNpc() const { return lastVisitedNpc; }
  NpcMessagePtr GetLastChatMessage() const;  // of the current match, else of who was visited last

  // --- Changes, which the caller saves
  PlayerNpcMatch& AddNpc(const Npc& npc, bool isPurchased, bool isNextMonthNpc);
  void RemoveNpc(const Npc* npc);
  void SortMatches(const PlayerNpcMatch& changed);

  // --- Changes that are saved. With a price or a reward, go through WinNpc (cards/NpcWin.h).
  PlayerNpcMatch& RestoreNpc(const Npc& npc);   // her match, made if need be; her card leaves its deck
  void OnPurchase(std::string_view productId);  // the characters whom a product of the store holds
  bool ignorePurchase = false;                  // while a screen waits for a purchase that it delivers itself

  // --- Counts
  int CompletedStoryCount() const;
  int GetTotalPicturesToUnlock() const;
  int GetUnlockedPicturesNumberOfNpc(int npcID) const;  // with her portrait; 0 without a match
  int GetMatchesWithIncompleteAlbums() const;
  int GetTotalRemainingTimegates() const;
  int GetTotalTimegatesReached() const;

  // --- Notifications
  void Attach(IPlayerNpcMatchesObserver& observer) { observers.Attach(observer); }
  void Detach(IPlayerNpcMatchesObserver& observer) { observers.Detach(observer); }
  void RaiseOnVipGirlsAdded() { observers.Raise(&IPlayerNpcMatchesObserver::OnVipGirlsAdded); }
  void RaiseOnNewMatch(PlayerNpcMatch& match) { observers.Raise(&IPlayerNpcMatchesObserver::OnNewMatch, &match); }
  void RaiseOnMatchUpdated(PlayerNpcMatch& match) {
    observers.Raise(&IPlayerNpcMatchesObserver::OnMatchUpdated, &match);
  }
  void RaiseOnMatchRemoved() { observers.Raise(&IPlayerNpcMatchesObserver::OnMatchRemoved); }

 private:
  void OnLoaded();
  void ReadMatches();
  void ReadLastVisitedNpc();
  void RemoveCrossPromoMatchIfNeeded();
  template <class Value>
  int Sum(Value valueOf) const;

  StoredRecord<PlayerNpcMatchesStorageRecord> stored{"npcMatches", "PlayerNpcMatches"};
  List matches;
  std::vector<PlayerNpcMatchRecord> matchesOfUnknownNpcs;  // perhaps a later version's; they are only kept
  Ref<PlayerNpcMatch> currentMatch;
  const Npc* lastVisitedNpc = nullptr;
  bool isReady = false;
  QueuedObservers<IPlayerNpcMatchesObserver> observers;
};

}  // namespace Corvana::Casual
