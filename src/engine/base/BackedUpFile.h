// A JSON record in the player's folder that outlives damage. It is written twice, as NAME and NAME.backup, each with a
// checksum; what is wrong with one is logged, and the other is read. A damaged or unreadable copy is never written
// over: it moves to NAME.damaged-1, -2 ... Only the player can read the files.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Data.h"

namespace Corvana::Engine {

class BackedUpFile {
 public:
  explicit BackedUpFile(std::string name) : name(std::move(name)) {}

  Data::Members Read();                             // empty without a file, or when nothing of either copy can be read
  void Write(Data::Members record);                 // throws GameError when the disk refuses
  bool NeedsRepair() const { return needsRepair; }  // since Read, a copy is missing or damaged: Write mends it

 private:
  std::string name;
  std::vector<std::string> damagedPaths;  // still to be moved aside
  bool needsRepair = false;
};

}  // namespace Corvana::Engine
