// The player's puzzle pictures. The first ones are there from the start; each quest event whose big prize is a part of
// a later one adds the pictures up to that one. A part of a crate reaches the player through the wallet:
//
//   wallet.Grant(Crate::Of(event.reward), [&] { event.isClaimed = true; ... });
#pragma once

#include <memory>

#include "album/puzzle/PuzzleCg.h"
#include "config/RemoteConfigAlbum.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

class IPlayerPuzzleCgsObserver : public Observer {
 public:
  virtual void OnUnlockedPuzzlePart(PuzzlePart) {}
  virtual void OnPartsSeen() {}  // no part counts as unseen any more
  virtual void OnIsReady() {}    // after every read
};

struct PlayerPuzzleCgsStorageRecord {
  std::vector<PuzzleCg> PlayerPuzzleCgs;  // 1, 2, 3 ... without a gap
  int UnSeenPiecesCount = 0;              // won since the player last looked at the puzzle pictures

  static void Describe(Binder& b);
};

class PlayerPuzzleCgs : public StagioBase {
 public:
  void Load();
  bool IsReady() const { return isReady; }
  void Save() { stored.Save(); }

  // --- The pictures. A pointer to one holds until the next frame: keep its id.
  int PuzzleCgCount() const { return static_cast<int>(stored->PlayerPuzzleCgs.size()); }
  PuzzleCg* GetPuzzleCg(int cgId);  // none if the player has no such picture
  PuzzleCgPart* GetPart(PuzzlePart part);
  bool ContainsUnlockedPieces() const;
  int UnSeenPiecesCount() const { return stored->UnSeenPiecesCount; }
  void MarkAsSeen();  // and saves it

  // --- Parts. Winning one is the wallet's, which saves it together with all else that a crate holds. One that the
  // player has pays its price instead; whoever shows a prize beforehand shows that, too.
  void Win(PuzzlePart part);
  SizzlePassReward AsPaid(SizzlePassReward prize);
  void BuyParts(const std::vector<PuzzlePart>& parts);  // with the detour through the gems, if need be
  int PriceOf(const std::vector<PuzzlePart>& parts) const;
  PuzzlePart MostRecentPuzzleCgPartPurchasable() const;  // all before it are for sale, too
  const struct RemoteConfigPuzzleCg& RemoteConfigPuzzleCg() const { return remoteConfigPuzzleCg; }

  void AddMissingPictures();  // those that quest events pay (PicturePrizes.h); when such an event starts, too

  void Attach(IPlayerPuzzleCgsObserver& observer) { observers.Attach(observer); }
  void Detach(const IPlayerPuzzleCgsObserver& observer) { observers.Detach(observer); }

 private:
  void OnLoaded();
  bool AddPicturesUpTo(int cgId);
  void Pay(const std::vector<PuzzlePart>& parts);
  void LogBought(const std::vector<PuzzlePart>& parts, int price);

  const struct RemoteConfigPuzzleCg remoteConfigPuzzleCg;
  StoredRecord<PlayerPuzzleCgsStorageRecord> stored{"puzzleCg", "playerPuzzleCgs"};
  bool isReady = false;
  CopiedObservers<IPlayerPuzzleCgsObserver> observers;
};

}  // namespace Corvana::Casual
