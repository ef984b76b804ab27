// A puzzle picture of the album. Its two halves are won or bought one by one.
#pragma once

#include <string>
#include <vector>

#include "config/SizzlePassReward.h"
#include "foundation/StagioBase.h"

namespace Corvana::Casual {

struct PuzzleCgPart {
  int CgId = 0;
  int Part = 0;  // 1 is the upper half, 2 the lower
  bool Unlocked = false;

  PuzzlePart Id() const { return {CgId, Part}; }
  bool IsPurchasable() const;                          // on its own
  bool IsGivenAsRewardInCurrentActiveLiveOps() const;  // a running quest event's big prize
  static void Describe(Binder& b);
};

struct PuzzleCg {
  static constexpr int kHighestId = 999;  // so that no wrong number in a configuration fills the memory
  int Id = 0;                             // from 1
  std::vector<PuzzleCgPart> Parts;

  static PuzzleCg Locked(int id);
  PuzzleCgPart* GetPart(int part);  // none but for 1 and 2
  int UnlockedParts() const;
  bool HasLockedPart() const { return UnlockedParts() < static_cast<int>(Parts.size()); }
  bool HasUnlockedPart() const { return UnlockedParts() > 0; }
  bool AllPiecesPurchasable() const;  // only of a picture of which nothing is owned

  // --- The names of its pictures, for Image::ShowPicture
  std::string GetTextureThumbnail() const { return Picture("thumbnail"); }
  std::string GetTextureBlurred() const { return Picture("blurred"); }
  std::string GetTextureFull() const { return Picture("full"); }
  static void Describe(Binder& b);

 private:
  std::string Picture(const char* kind) const { return "puzzle" + std::to_string(Id) + "-" + kind; }
};

}  // namespace Corvana::Casual
