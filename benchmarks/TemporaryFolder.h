// A folder that is empty at first and gone at the end. It stands before what writes into it, and so outlives it.
#pragma once

#include <unistd.h>

#include <filesystem>
#include <string>

namespace Corvana::Casual {

struct TemporaryFolder {
  explicit TemporaryFolder(const std::string& name)
      : path((std::filesystem::temp_directory_path() / ("heartline-" + name + "-" + std::to_string(getpid())))
                 .string()) {
    std::filesystem::remove_all(path);
  }
  ~TemporaryFolder() { std::filesystem::remove_all(path); }
  TemporaryFolder(const TemporaryFolder&) = delete;
  TemporaryFolder& operator=(const TemporaryFolder&) = delete;

  const std::string path;
};

}  // namespace Corvana::Casual
