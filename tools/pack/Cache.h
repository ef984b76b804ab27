// What earlier runs have made, kept in the build folder under a hash of all that it was made from.
#pragma once

#include <atomic>
#include <filesystem>
#include <functional>
#include <initializer_list>
#include <mutex>
#include <set>
#include <string>
#include <string_view>

namespace Corvana::Pack {

std::string HashOf(std::initializer_list<std::string_view> parts);

class Cache {  // may be used from several threads at once
 public:
  explicit Cache(std::filesystem::path folder);
  bool Has(const std::string& key) const;
  std::string Get(const std::string& key, const std::function<std::string()>& make);
  void Keep(const std::string& key);  // though this run doesn't need it
  void RemoveUnused();
  int Made() const { return made; }

 private:
  std::filesystem::path folder;
  std::mutex lock;
  std::set<std::string> used;
  std::atomic<int> made = 0, writes = 0;
};

}  // namespace Corvana::Pack
