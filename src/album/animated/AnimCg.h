// An animated picture: a short film of a character, cut into 18 pieces that cover it until they are uncovered.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Casual {

struct AnimCg {
  static constexpr int kTotalParts = 18;
  static constexpr int kHighestId = 49;

  int id = 0;                           // from 1
  std::vector<int> unlockedParts = {};  // in the order of their uncovering, none twice

  bool IsUnlocked(int part) const;
  bool HasLockedPart() const { return UnlockedCount() < kTotalParts; }
  bool HasUnlockedPart() const { return UnlockedCount() > 0; }
  int UnlockedCount() const { return static_cast<int>(unlockedParts.size()); }
  std::vector<int> LockedParts() const;

  std::string Name() const { return "animCg" + std::to_string(id); }
  std::string GetTextureThumbnail() const { return Name() + "-thumbnail"; }  // a picture of that name
  std::string GetClipUrl() const { return "videoCg/" + Name() + ".webm"; }   // among the game's files

  static void Describe(Engine::Binder& b);

 private:
  int TotalParts() const { return kTotalParts; }
};

}  // namespace Corvana::Casual
