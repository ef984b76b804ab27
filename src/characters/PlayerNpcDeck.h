// A swipe deck: the cards of the characters who can still be liked, with a cursor on the current one. There are two,
// the regular and the premium one. Each read mends it: who is matched leaves, and who is new to the game joins.
#pragma once

#include <vector>

#include "characters/Npc.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct PlayerNpcDeckItem {
  int npcId = 0;
  bool isNew = false;  // neither liked nor passed yet
  int watchedRVs = 0;  // towards unlocking her

  class Npc& Npc() const;  // a deck holds no card of a character whom the roster doesn't know
  static void Describe(Binder& b);
};

struct PlayerNpcDeckStorageRecord {
  int deckIndex = 0;
  std::vector<PlayerNpcDeckItem> playerNpcDeckItems;

  static void Describe(Binder& b);
};

// After every read.
class IPlayerNpcDeckObserver : public Observer {
 public:
  virtual void OnDeckIsReady() {}
  virtual void OnDeckVipIsReady() {}
};

class PlayerNpcDeck : public StagioBase {
 public:
  explicit PlayerNpcDeck(bool isVip);
  static PlayerNpcDeck& Of(const Npc& npc);  // the one in which her card belongs

  void Load();  // after the matches
  bool IsReady() const { return isReady; }
  void Save() { stored.Save(); }

  // --- The cards. A pointer to one holds until the deck changes; views keep a copy.
  std::vector<PlayerNpcDeckItem>& GetPlayerNpcDeckItems() { return Cards(); }
  int DeckCount() const { return static_cast<int>(stored->playerNpcDeckItems.size()); }
  bool IsEmpty() const { return DeckCount() == 0; }
  int NewItemsCount() const;
  bool ContainsNpc(const Npc& npc) const { return IndexOf(npc.Id()) >= 0; }
  PlayerNpcDeckItem* GetNpcDeckItem(const Npc& npc) { return At(IndexOf(npc.Id())); }
  PlayerNpcDeckItem* GetRandomDeckItem();

  // --- The cursor. It may stand behind the last card, where there is no current one.
  int DeckIndex() const { return stored->deckIndex; }
  PlayerNpcDeckItem* CurrentDeckItem() { return At(DeckIndex()); }
  PlayerNpcDeckItem* NextDeckItem() { return At(DeckIndex() + 1); }
  bool MoveFirst();  // both answer whether there is a current card now
  bool MoveNext();
  void MovePrevious();

  // --- Changes that the caller saves; they leave the cursor alone
  void AddDeckItem(const PlayerNpcDeckItem& item) { Cards().push_back(item); }
  void AddDeckItems(const std::vector<PlayerNpcDeckItem>& items);
  void Remove(const Npc& npc);

  // --- Changes that are saved. The current card stays the current one; if it goes, the next takes its place.
  void TakeOut(const Npc& npc);
  void TrimInvalidGirls();  // those who are matched, and those who belong in the other deck

  void Attach(IPlayerNpcDeckObserver& observer) { observers.Attach(observer); }
  void Detach(IPlayerNpcDeckObserver& observer) { observers.Detach(observer); }

 private:
  std::vector<PlayerNpcDeckItem>& Cards() { return stored->playerNpcDeckItems; }
  PlayerNpcDeckItem* At(int index) { return index >= 0 && index < DeckCount() ? &Cards()[index] : nullptr; }
  int IndexOf(int npcId) const;  // -1 without a card
  template <class Test>
  bool RemoveIf(Test mustGo);
  void OnLoaded(bool isNew);
  void Create();
  bool Repair();
  bool TopUp();
  bool IsMatchedOrInDeck(int npcId) const;
  void SortNewestFirst();

  const bool isVip;
  StoredRecord<PlayerNpcDeckStorageRecord> stored;
  bool isReady = false;
  QueuedObservers<IPlayerNpcDeckObserver> observers;
};

}  // namespace Corvana::Casual
