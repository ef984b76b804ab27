// The player's animated pictures: what is uncovered of them, what a piece costs, and what a complete one pays.
//
// A piece of a crate reaches the player through the wallet, and is shown by itself as soon as no pop-up is open:
//
//   wallet.Grant(Crate::Of(event.reward), [&] { event.isClaimed = true; ... });
#pragma once

#include <functional>
#include <optional>

#include "album/animated/AnimCg.h"
#include "config/RemoteConfigAlbum.h"
#include "engine/base/Event.h"
#include "foundation/StagioBase.h"
#include "online/cache/StoredRecord.h"

namespace Corvana::Casual {

struct AnimCgSaveData {
  AnimCg cgData;
  bool rewardCollected = false;

  static void Describe(Binder& b);
};

struct PlayerAnimatedCgData {
  std::vector<AnimCgSaveData> animatedCGs;  // by their ids, from 1; none is ever removed

  static void Describe(Binder& b);
};

// What the player got. A piece that was uncovered before pays gems instead.
struct AnimCgPiece {
  int cgId = 0;
  int part = 0;
  int refund = 0;  // gems, already paid
  bool isNew = true;
};

class AnimatedCgManager : public StagioBase {
 public:
  void Init() { config.emplace(); }  // at each load of the menu: the configuration is read afresh
  void Load();
  bool IsReady() const { return record.IsLoaded(); }
  Event<> onIsReady;  // after every read

  // --- The pictures
  const AnimCg* GetAnimCg(int cgId) const;  // none if the player doesn't know it yet
  bool IsMonthlyCg(int cgId);
  int GetAnimCgCount() const { return static_cast<int>(record->animatedCGs.size()); }

  void AddMissingPictures();  // those that events pay (PicturePrizes.h); when such an event starts, too

  // --- Prices and rewards; those of the current month have their own
  int GetPieceCost(int cgId);
  int GetRefundValue(int cgId);                 // for a piece that is drawn twice
  const SizzlePassReward* GetReward(int cgId);  // for all pieces; may be none

  // --- Pieces. Any may be drawn for the price, also one that is uncovered already. Only who asked is answered, once,
  // perhaps after a detour through the packs of gems, and with none if nothing was bought.
  using PieceAnswer = std::function<void(const std::optional<AnimCgPiece>&)>;
  void PurchaseWithHC(int cgId, PieceAnswer onAnswered);
  Event<int> onPurchaseCompleted;  // that picture has a new piece, bought or won

  // A free one, always new while the picture has any left. Winning it is the wallet's, which saves it together with all
  // else that a crate holds. The source is for analytics.
  void WinPiece(int cgId, const std::string& source);
  void ReceivePieceFromEvent(int cgId, const std::string& source);  // and shows it at once

  // Pays for a complete picture, once, and lets it fly from there.
  void CheckIfFullyUnlocked(int cgId, Vec3 fromPosition);

  // --- A picture's own sound, round after round until it is stopped. False when the player's sounds are off.
  bool PlayAnimCgAudio(int cgId);
  void StopAudio(int cgId);

 private:
  const RemoteConfigAnimCg& AnimCgConfig();
  int MostRecentAnimCg();
  void AddPicturesUpTo(int cgId);
  AnimCgSaveData* Find(int cgId);
  std::optional<AnimCgPiece> UnlockPieceWithRandomChance(int cgId);
  void Uncover(AnimCg& cg, int part);
  Steplet ShowWonPieces();

  std::optional<RemoteConfigAnimCg> config;
  std::vector<AnimCgPiece> wonPieces;  // not yet shown
  StepletHandle showing;
  StoredRecord<PlayerAnimatedCgData> record{"animatedCg", "playerAnimatedCgData"};
};

}  // namespace Corvana::Casual
