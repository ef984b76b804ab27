// What earlier runs have made, under a hash of all that it was made from. Every build folder of the user shares it:
// several threads and processes may use it at once.
#pragma once

#include <atomic>
#include <filesystem>
#include <functional>
#include <initializer_list>
#include <string>
#include <string_view>

namespace Corvana::Pack {

std::string HashOf(std::initializer_list<std::string_view> parts);

class Cache {
 public:
  Cache(std::filesystem::path folder, std::string toolsVersion);
  bool Has(const std::string& key) const;
  std::string Get(const std::string& key, const std::function<std::string()>& make);
  void Keep(const std::string& key);  // though this run doesn't need it
  void Prune();                       // removes what no run has needed for long, and the oldest if all is too large
  int Made() const { return made; }

 private:
  std::filesystem::path PathOf(const std::string& key) const { return folder / HashOf({toolsVersion, key}); }

  std::filesystem::path folder;
  std::string toolsVersion;
  std::atomic<int> made = 0, writes = 0;
};

}  // namespace Corvana::Pack
