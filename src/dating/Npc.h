// A character of the story. Her texts and pictures are made from her cast file, and found by her id.
#pragma once

#include <string>

#include "foundation/StagioBase.h"

namespace Corvana::Casual {

class Npc : public StagioBase {
 public:
  explicit Npc(int id) : id(id) {}

  int Id() const { return id; }

  // The names of her pictures; story pictures count from 1.
  std::string GetCGTexture(int cgId) const { return "npc" + std::to_string(id) + "-cg" + std::to_string(cgId); }
  std::string GetCGThumbnailTexture(int cgId) const { return GetCGTexture(cgId) + "-thumbnail"; }

 private:
  int id;
};

}  // namespace Corvana::Casual
