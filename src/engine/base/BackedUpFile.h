// A JSON record in the player's folder that outlives damage. It is written twice, as NAME and NAME.backup, each with a
// checksum; what is wrong with one is logged, and the other is read. A damaged or unreadable copy is never written
// over: it moves to NAME.damaged-1, -2 ... Only the player can read the files.
//
// What was written outlives a kill at once. Waiting for the disk can take longer than a frame, so the backup is written
// beside the game: it is whole also when the power fails, and then lacks no more than the last moment.
#pragma once

#include <future>
#include <mutex>
#include <optional>
#include <string>
#include <vector>

#include "engine/base/Data.h"

namespace Corvana::Engine {

class BackedUpFile {
 public:
  explicit BackedUpFile(std::string name) : name(std::move(name)) {}

  Data::Members Read();              // empty without a file, or when nothing of either copy can be read
  void Write(Data::Members record);  // throws GameError when the disk refuses, or has refused the last backup
  void WaitForBackup();
  bool NeedsRepair() const { return needsRepair; }  // since Read, a copy is missing, old or damaged: Write mends it

 private:
  void BeginBackup(std::string text);
  void WriteBackups(const std::string& path);

  std::string name;
  std::vector<std::string> damagedPaths;  // still to be moved aside
  bool needsRepair = false;

  std::mutex mutex;  // for what the writing thread shares
  std::optional<std::string> nextBackup;
  bool isWriting = false;
  std::string backupFailure;
  std::future<void> writing;  // the last member: it ends before the others do
};

}  // namespace Corvana::Engine
