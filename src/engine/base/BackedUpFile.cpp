/*
 * Keeps a JSON record in two files, each ending in a checksum of the members before it. Read waits
 * for a running backup, compares both copies, returns the better one and remembers the damaged
 * ones. Write moves those aside, writes the main file itself and leaves the backup to a background
 * task. The mutex guards what the two threads share: the next text, the running flag and the last
 * failure.
 */
#include "engine/base/BackedUpFile.h"

#include <algorithm>
#include <utility>

#include "engine/base/Errors.h"
#include "engine/base/Files.h"
#include "engine/base/Guid.h"
#include "engine/base/Log.h"

namespace Corvana::Engine {
namespace {

constexpr char kChecksumKey[] = "$checksum";
constexpr char kBackupEnding[] = ".backup";

// Taken over the JSON of the members in their order, so another order gives another checksum.
std::string ChecksumOf(const Data::Members& record) { return Guid::Of(Data(record).ToJson()).ToText(); }

struct FileCopy {
  // From the worst to the best. One with a wrong checksum is still better than starting anew; one without any was
  // written by hand or by an early version of the game.
  enum class State { Missing, Unreadable, WrongChecksum, NoChecksum, Intact };

  std::string path;
  State state = State::Missing;
  Data::Members record;
};

FileCopy ReadFileCopy(const std::string& path) {
  using State = FileCopy::State;
  if (!Files::Exists(path)) return {path, State::Missing, {}};
  try {
    Data::Members record = Data::FromJson(Files::Read(path).value_or("")).Fields();
    // The checksum counts only as the last member, where Write puts it. Anywhere else it is a
    // field like others.
    if (record.empty() || record.back().first != kChecksumKey) return {path, State::NoChecksum, record};
    const Data checksum = record.back().second;
    record.pop_back();
    return {path, checksum == Data(ChecksumOf(record)) ? State::Intact : State::WrongChecksum, record};
  } catch (const FormatError&) {
    return {path, State::Unreadable, {}};
  }
}

void MoveAside(const std::string& path) {
  // Takes the first free number, so earlier damaged copies stay: beside -1 and -2 this one becomes
  // -3.
  int number = 1;
  while (Files::Exists(path + ".damaged-" + std::to_string(number))) ++number;
  if (Files::Exists(path)) Files::Move(path, path + ".damaged-" + std::to_string(number));
}

}  // namespace

Data::Members BackedUpFile::Read() {
  using State = FileCopy::State;
  WaitForBackup();
  const FileCopy first = ReadFileCopy(Files::PlayerPath(name));
  const FileCopy backup = ReadFileCopy(first.path + kBackupEnding);
  // On a tie the main file wins, since Write writes it before the backup.
  const FileCopy& best = first.state >= backup.state ? first : backup;
  damagedPaths.clear();
  for (const FileCopy* copy : {&first, &backup}) {
    // The bar is at least NoChecksum: two copies with wrong checksums both count as damaged,
    // though one of them is returned. Two without a checksum pass, but beside an intact copy one
    // without counts as damaged.
    if (copy->state == State::Missing || copy->state >= std::max(best.state, State::NoChecksum)) continue;
    damagedPaths.push_back(copy->path);
    Log::Error(copy->path + " is damaged and is kept aside; " +
               (best.state > State::Unreadable ? "going on with " + best.path : "there is no good copy"));
  }
  needsRepair = !damagedPaths.empty() || first.state != backup.state || first.record != backup.record;
  return best.record;
}

void BackedUpFile::Write(Data::Members record) {
  // These leave first, since the writes below use the same paths. A path is dropped from the list
  // only after its move, so a move that throws is tried again by the next Write.
  for (; !damagedPaths.empty(); damagedPaths.pop_back()) MoveAside(damagedPaths.back());
  record.emplace_back(kChecksumKey, ChecksumOf(record));
  std::string text = Data(std::move(record)).ToJson();
  Files::WritePrivateAtOnce(Files::PlayerPath(name), text);
  BeginBackup(std::move(text));
  // A repair is done only when both copies are written, so this Write waits and sees a failure of
  // the backup itself. Otherwise a later Write may be the one to throw it.
  if (needsRepair) WaitForBackup();
  const std::lock_guard guard(mutex);
  if (!backupFailure.empty()) throw GameError(std::exchange(backupFailure, ""));
  needsRepair = false;
}

void BackedUpFile::BeginBackup(std::string text) {
  const std::lock_guard guard(mutex);
  nextBackup = std::move(text);
  // The running task takes nextBackup in its loop, so it needs no second one.
  if (isWriting) return;
  writing =
      std::async(std::launch::async, [this, path = Files::PlayerPath(name) + kBackupEnding] { WriteBackups(path); });
  // The new task first waits for the mutex that is held here, so it can't have set this to false
  // already.
  isWriting = true;
}

// Until the newest is written; those that came while the disk was busy are left out.
void BackedUpFile::WriteBackups(const std::string& path) {
  std::unique_lock lock(mutex);
  while (nextBackup) {
    const std::string text = *std::exchange(nextBackup, std::nullopt);
    // Unlocked while the disk works, so that Write can leave a newer text without waiting.
    lock.unlock();
    std::string failure;
    try {
      Files::WritePrivate(path, text);
    } catch (const GameError& error) {
      failure = error.what();
    }
    lock.lock();
    // A later success clears an earlier failure, since the newer text has replaced the older.
    backupFailure = failure;
  }
  isWriting = false;
}

void BackedUpFile::WaitForBackup() {
  if (writing.valid()) writing.wait();
}

}  // namespace Corvana::Engine
