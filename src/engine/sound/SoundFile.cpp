/*
 * Packs a group's settings and recordings into one string and takes them apart again. Nothing
 * separates the recordings, so Read walks the sizes in the order in which Write added them.
 */
#include "engine/sound/SoundFile.h"

#include "engine/base/Errors.h"

// A line of JSON with the settings and the recordings' sizes, then the recordings.
namespace Corvana::Engine {

void SoundSettings::Describe(Binder& b) { FIELDS(SoundSettings, bus, volume, spread, apart, limit, loops, climb); }

SoundFile SoundFile::Read(const std::string& content) {
  SoundFile file;
  // WAV begins with RIFF and Ogg with OggS, so neither is taken for a head. Such content becomes
  // the one recording, with default settings.
  if (!content.starts_with('{')) {
    file.recordings.push_back(content);
    return file;
  }
  size_t at = std::min(content.find('\n'), content.size());
  const Data head = Data::FromJson(std::string_view(content).substr(0, at));
  ReadRecord(file.settings, head);
  const Data* sizes = head.Find("sizes");
  if (!sizes || sizes->Items().empty()) throw FormatError("a sound group without a recording");
  // Steps over the line break. Without one it stays at the end, so that the subtraction below
  // cannot wrap around.
  at = std::min(at + 1, content.size());
  for (const Data& item : sizes->Items()) {
    const int64_t size = item.Whole();
    if (size < 0 || static_cast<uint64_t>(size) > content.size() - at) throw FormatError("a recording is cut off");
    file.recordings.push_back(content.substr(at, static_cast<size_t>(size)));
    at += static_cast<size_t>(size);
  }
  return file;
}

std::string SoundFile::Write() const {
  Data head = WriteRecord(settings);
  Data sizes = Data::List{};
  std::string all;
  for (const std::string& recording : recordings) {
    sizes.Add(static_cast<int64_t>(recording.size()));
    all += recording;
  }
  head.Add("sizes", std::move(sizes));
  return head.ToJson() + "\n" + all;
}

}  // namespace Corvana::Engine
