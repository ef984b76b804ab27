/*
 * Keeps results as files whose names are hashes of the tools' version and the caller's key, so
 * that a new version finds none of the old ones. Get hands out a stored result, or makes and
 * stores it. The time of last writing serves as the time of last use: Get renews it through Keep,
 * and Prune goes by it.
 */
#include "Cache.h"

#include <openssl/sha.h>
#include <unistd.h>

#include <algorithm>
#include <fstream>
#include <vector>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;

// Each part goes in behind its length, so that moving a border gives another hash: {"ab", "c"}
// becomes "2:ab1:c", {"a", "bc"} becomes "1:a2:bc".
std::string HashOf(std::initializer_list<std::string_view> parts) {
  std::string all;
  for (const std::string_view part : parts) all += std::to_string(part.size()) + ":" + std::string(part);
  unsigned char hash[SHA256_DIGEST_LENGTH];
  SHA256(reinterpret_cast<const unsigned char*>(all.data()), all.size(), hash);
  std::string text;
  for (int i = 0; i < 16; ++i) {
    text += "0123456789abcdef"[hash[i] >> 4];
    text += "0123456789abcdef"[hash[i] & 15];
  }
  return text;
}

Cache::Cache(fs::path folder, std::string toolsVersion)
    : folder(std::move(folder)), toolsVersion(std::move(toolsVersion)) {
  fs::create_directories(this->folder);
}

bool Cache::Has(const std::string& key) const { return fs::exists(PathOf(key)); }

void Cache::Keep(const std::string& key) {
  std::error_code notThere;
  fs::last_write_time(PathOf(key), fs::file_time_type::clock::now(), notThere);
}

std::string Cache::Get(const std::string& key, const std::function<std::string()>& make) {
  Keep(key);
  const fs::path path = PathOf(key);
  if (auto content = Engine::Files::Read(path.string())) return std::move(*content);
  std::string content = make();
  // Others may be making the same, and must never read half of it.
  const fs::path fresh = path.string() + "." + std::to_string(getpid()) + "." + std::to_string(++writes);
  std::ofstream file(fresh, std::ios::binary);
  // Flushing lets a failed write show here, before the rename puts the file where others read it.
  if (!file.write(content.data(), static_cast<std::streamsize>(content.size())).flush()) {
    throw Engine::GameError("can't write " + fresh.string());
  }
  fs::rename(fresh, path);
  ++made;
  return content;
}

void Cache::Prune() {
  constexpr auto kLongestUnused = std::chrono::days(30);
  constexpr uintmax_t kMostBytes = uintmax_t{2} << 30;
  std::error_code gone;  // another run may be pruning, too
  std::vector<std::pair<fs::file_time_type, fs::path>> files;
  for (const fs::directory_entry& entry : fs::directory_iterator(folder)) {
    const fs::file_time_type used = entry.last_write_time(gone);
    if (!gone) files.emplace_back(used, entry.path());
  }
  std::ranges::sort(files, std::greater());
  const auto oldest = fs::file_time_type::clock::now() - kLongestUnused;
  // Sums up from the newest on, removed files included: sizes of 1.5, 1 and 0.1 GiB give 1.5, 2.5
  // and 2.6, so the last two go.
  uintmax_t bytes = 0;
  for (const auto& [used, path] : files) {
    const uintmax_t size = fs::file_size(path, gone);
    if (!gone) bytes += size;
    if (used < oldest || bytes > kMostBytes) fs::remove(path, gone);
  }
}

}  // namespace Corvana::Pack
