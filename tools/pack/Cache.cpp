#include "Cache.h"

#include <openssl/sha.h>

#include <fstream>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"

namespace Corvana::Pack {
namespace fs = std::filesystem;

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

Cache::Cache(fs::path folder) : folder(std::move(folder)) { fs::create_directories(this->folder); }

bool Cache::Has(const std::string& key) const { return fs::exists(folder / key); }

void Cache::Keep(const std::string& key) {
  const std::lock_guard guard(lock);
  used.insert(key);
}

std::string Cache::Get(const std::string& key, const std::function<std::string()>& make) {
  Keep(key);
  const fs::path path = folder / key;
  if (auto content = Engine::Files::Read(path.string())) return std::move(*content);
  std::string content = make();
  const fs::path fresh = folder / (key + "." + std::to_string(++writes));  // two threads may make the same
  std::ofstream file(fresh, std::ios::binary);
  if (!file.write(content.data(), static_cast<std::streamsize>(content.size())).flush()) {
    throw Engine::GameError("can't write " + fresh.string());
  }
  fs::rename(fresh, path);
  ++made;
  return content;
}

void Cache::RemoveUnused() {
  for (const fs::directory_entry& entry : fs::directory_iterator(folder)) {
    if (!used.contains(entry.path().filename().string())) fs::remove(entry.path());
  }
}

}  // namespace Corvana::Pack
