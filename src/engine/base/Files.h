// Files. Two places exist: the game's own files, which are only read ("assets"), and the player's, which are read and
// written ("player"). Every path is relative to one of them and uses "/".
#pragma once

#include <cstdint>
#include <memory>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

struct SDL_RWops;

namespace Corvana::Engine::Files {

// Where the two places are; set once at start, before anything is read.
void SetFolders(std::string assets, std::string player);
std::string AssetPath(std::string_view path);   // the full path of one of the game's files
std::string PlayerPath(std::string_view path);  // the full path of one of the player's files

bool Exists(const std::string& fullPath);
std::optional<std::string> Read(const std::string& fullPath);      // none when there is no such file
std::string ReadStart(const std::string& fullPath, size_t bytes);  // as many as there are

// `size` bytes from `at`, or as many as there are; none when there is no such file.
std::optional<std::string> ReadPart(const std::string& fullPath, int64_t at, int64_t size);

// The same for a file that many parts are read of, from any thread: it stays open.
class OpenFile {
 public:
  explicit OpenFile(const std::string& fullPath);
  bool IsThere() const { return file != nullptr; }
  std::string ReadPart(int64_t at, int64_t size) const;

 private:
  std::unique_ptr<SDL_RWops, int (*)(SDL_RWops*)> file;
  int64_t bytes = 0;
  mutable std::mutex reading;
};

// All or nothing: the text goes to a temporary file that then takes the file's name, so that a kill at any moment
// leaves the old text or the new one. Folders are made as needed. Throws GameError when the disk refuses.
void Write(const std::string& fullPath, std::string_view text);
void WritePrivate(const std::string& fullPath, std::string_view text);  // no other user of the machine may read it
// The same without waiting for the disk, which can take longer than a frame. Only a power cut may damage the file.
void WritePrivateAtOnce(const std::string& fullPath, std::string_view text);
void Copy(const std::string& from, const std::string& to);     // all or nothing, too
void Move(const std::string& from, const std::string& to);     // throws GameError
void Remove(const std::string& fullPath);                      // no such file is fine
std::vector<std::string> List(const std::string& fullFolder);  // names in order; none for a missing folder

// Tells a folder from its copies, here and on other devices. It stays when the folder is renamed, or its disk mounted
// anew.
std::string IdentityOf(const std::string& fullFolder);

}  // namespace Corvana::Engine::Files
