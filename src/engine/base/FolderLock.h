// Keeps a second copy of the game out of a folder. The system frees the lock when the process ends, however it does.
#pragma once

#include <string>

namespace Corvana::Engine {

class FolderLock {
 public:
  explicit FolderLock(const std::string& fullFolder);  // makes the folder if need be
  ~FolderLock();
  FolderLock(const FolderLock&) = delete;
  FolderLock& operator=(const FolderLock&) = delete;

  bool IsHeldByAnother() const { return isHeldByAnother; }  // false also for a folder that can't be made or locked

 private:
  int descriptor = -1;
  bool isHeldByAnother = false;
};

}  // namespace Corvana::Engine
