/*
 * Reads files through SDL and writes, moves and lists them through the standard library. Every
 * write and copy takes one path: Replace has a fill step make a fresh file beside the target, may
 * wait for the disk, and then renames it into place. Failed reads give none or an empty string,
 * while failed writes throw GameError. The two folders are shared without a lock, so they must be
 * set before other threads build paths from them.
 */
#include "engine/base/Files.h"

#include <SDL_rwops.h>
#include <SDL_stdinc.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <memory>

#include "engine/base/Errors.h"

#ifndef _WIN32
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>
#endif

namespace Corvana::Engine::Files {
namespace fs = std::filesystem;
namespace {

std::string assetFolder = ".";
std::string playerFolder = ".";

std::string Join(const std::string& folder, std::string_view path) { return folder + "/" + std::string(path); }

// fsync works on the file and not on the descriptor that wrote it, so opening it anew for reading
// is enough. A failure here isn't reported.
void ToDisk(const std::string& path) {
#ifndef _WIN32
  if (const int file = open(path.c_str(), O_RDONLY); file >= 0) {
    fsync(file);
    close(file);
  }
#endif
}

// Fills "path.new" by `fill`, then gives it the file's name.
template <class Fill>
void Replace(const std::string& path, Fill fill, bool waitsForDisk = true) {
  // A folder that can't be made isn't an error yet: the fill then can't open its file, and that
  // throws.
  std::error_code failed;
  if (const fs::path folder = fs::path(path).parent_path(); !folder.empty()) fs::create_directories(folder, failed);
  // In the same folder as the target, since a rename can't cross from one disk to another.
  const std::string fresh = path + ".new";
  if (!fill(fresh)) {
    Remove(fresh);  // on a full disk, half a file would take the room that a smaller one needs
    throw GameError("can't write " + fresh);
  }
  // Before the rename: otherwise a power cut could leave the file's name on contents that never
  // reached the disk.
  if (waitsForDisk) ToDisk(fresh);
  Move(fresh, path);
}

bool Fill(const std::string& path, std::string_view text) {
  std::ofstream file(path, std::ios::binary | std::ios::trunc);
  file.write(text.data(), static_cast<std::streamsize>(text.size()));
  // A stream that failed to open or to write stays failed, so this one check covers all three
  // steps.
  return static_cast<bool>(file.flush());
}

bool FillPrivate(const std::string& path, std::string_view text) {
  // O_EXCL refuses a file that exists, so one left behind by a kill must go first. It might also
  // be open to others.
  Remove(path);
#ifndef _WIN32
  // Closed to others from its first moment, and so before it holds anything.
  const int file = open(path.c_str(), O_CREAT | O_EXCL | O_WRONLY, S_IRUSR | S_IWUSR);
  if (file < 0) return false;
  close(file);
#endif
  // Truncating a file that exists keeps its permissions, so the text lands in the closed one.
  return Fill(path, text);
}

}  // namespace

void SetFolders(std::string assets, std::string player) {
  assetFolder = std::move(assets);
  playerFolder = std::move(player);
}

std::string AssetPath(std::string_view path) { return Join(assetFolder, path); }
std::string PlayerPath(std::string_view path) { return Join(playerFolder, path); }

bool Exists(const std::string& fullPath) {
  std::error_code ignored;
  return fs::exists(fullPath, ignored);
}

std::optional<std::string> Read(const std::string& fullPath) {
  if (std::error_code ignored; fs::is_directory(fullPath, ignored)) return std::nullopt;  // SDL would crash on it
  size_t size = 0;  // SDL also reads the files inside a phone's package
  const std::unique_ptr<void, decltype(&SDL_free)> bytes(SDL_LoadFile(fullPath.c_str(), &size), SDL_free);
  if (!bytes) return std::nullopt;
  // With its size given, the text keeps any zero bytes inside it.
  return std::string(static_cast<const char*>(bytes.get()), size);
}

std::optional<std::string> ReadPart(const std::string& fullPath, int64_t at, int64_t size) {
  const OpenFile file(fullPath);
  if (!file.IsThere()) return std::nullopt;
  return file.ReadPart(at, size);
}

// The size is asked of the file just opened, so `file` must stay declared before `bytes`. A
// missing file counts as 0 bytes.
OpenFile::OpenFile(const std::string& fullPath)
    : file(SDL_RWFromFile(fullPath.c_str(), "rb"), SDL_RWclose), bytes(file ? SDL_RWsize(file.get()) : 0) {}

std::string OpenFile::ReadPart(int64_t at, int64_t size) const {
  // Also catches a missing file, whose size is 0, before the null handle is used.
  if (at < 0 || at >= bytes || size <= 0) return "";
  // From a file of 10 bytes, 5 asked for at 8 become min(5, 10 - 8) = 2. Subtracting can't
  // overflow, as at + size could.
  std::string part(static_cast<size_t>(std::min(size, bytes - at)), '\0');
  // The handle has one position for all threads, so seek and read must happen under the same lock.
  const std::lock_guard guard(reading);
  if (SDL_RWseek(file.get(), at, RW_SEEK_SET) != at) return "";
  // A read that comes up short cuts the text to what arrived.
  part.resize(SDL_RWread(file.get(), part.data(), 1, part.size()));
  return part;
}

std::string ReadStart(const std::string& fullPath, size_t bytes) {
  return ReadPart(fullPath, 0, static_cast<int64_t>(bytes)).value_or("");
}

void Write(const std::string& fullPath, std::string_view text) {
  Replace(fullPath, [&](const std::string& fresh) { return Fill(fresh, text); });
}

void WritePrivate(const std::string& fullPath, std::string_view text) {
  Replace(fullPath, [&](const std::string& fresh) { return FillPrivate(fresh, text); });
}

void WritePrivateAtOnce(const std::string& fullPath, std::string_view text) {
  Replace(
      fullPath, [&](const std::string& fresh) { return FillPrivate(fresh, text); }, false);
}

void Copy(const std::string& from, const std::string& to) {
  Replace(to, [&](const std::string& fresh) {
    std::error_code failed;
    fs::copy_file(from, fresh, fs::copy_options::overwrite_existing, failed);
    return !failed;
  });
}

// Remove takes away only an empty folder. One with files in it stays, and the rename onto it fails
// and throws.
void Move(const std::string& from, const std::string& to) {
  std::error_code failed;
  if (fs::is_directory(to, failed)) Remove(to);  // an empty one that a mended disk has left in a file's place
  fs::rename(from, to, failed);
  if (failed) throw GameError("can't move " + from + ": " + failed.message());
}

void Remove(const std::string& fullPath) {
  std::error_code ignored;
  fs::remove(fullPath, ignored);
}

std::vector<std::string> List(const std::string& fullFolder) {
  std::vector<std::string> names;
  std::error_code ignored;
  // On an error the iterator starts at its end, so the loop doesn't run. Folders are listed along
  // with files.
  for (const fs::directory_entry& entry : fs::directory_iterator(fullFolder, ignored)) {
    names.push_back(entry.path().filename().string());
  }
  // The system gives the names in no particular order.
  std::sort(names.begin(), names.end());
  return names;
}

// The moment in which it was made. Where the disk doesn't keep that, its number, which elsewhere may change with each
// start.
std::string IdentityOf(const std::string& fullFolder) {
#ifdef STATX_BTIME
  struct statx found {};
  if (statx(AT_FDCWD, fullFolder.c_str(), 0, STATX_BTIME | STATX_INO, &found) != 0) return "";
  // The call can succeed without the time of making; the mask says which fields were filled.
  if (!(found.stx_mask & STATX_BTIME)) return std::to_string(found.stx_ino);
  return std::to_string(found.stx_btime.tv_sec) + "." + std::to_string(found.stx_btime.tv_nsec);
#else
  return "";
#endif
}

}  // namespace Corvana::Engine::Files
