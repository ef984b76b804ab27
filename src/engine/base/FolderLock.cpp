#include "engine/base/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>

namespace Corvana::Engine {

// The folder itself is locked and not a file in it, which a full or read-only disk would refuse.
FolderLock::FolderLock(const std::string& fullFolder) {
  std::error_code ignored;
  std::filesystem::create_directories(fullFolder, ignored);
  descriptor = open(fullFolder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
  isHeldByAnother = descriptor >= 0 && flock(descriptor, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK;
}

FolderLock::~FolderLock() {
  if (descriptor >= 0) close(descriptor);
}

}  // namespace Corvana::Engine
