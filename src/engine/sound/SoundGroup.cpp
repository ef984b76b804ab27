/*
 * Turns a parsed sound file into a group that can be played, each recording read under a name of
 * its own.
 */
#include "engine/sound/SoundGroup.h"

#include "engine/assets/Bundle.h"

namespace Corvana::Engine {
namespace {

const AssetKind kSoundGroups = AssetKind::Of<SoundGroup>({"sound", "wav", "ogg"}, SoundGroup::Read);

}  // namespace

std::shared_ptr<const SoundGroup> SoundGroup::Read(const std::string& name, const std::string& content) {
  SoundFile file = SoundFile::Read(content);
  const auto group = std::make_shared<SoundGroup>();
  group->name = name;
  group->settings = std::move(file.settings);
  for (std::string& recording : file.recordings) {
    // Counted before the new one is added: two recordings of "hit" become "hit-1" and "hit-2", the
    // names that an Order can ask for.
    const std::string number = file.recordings.size() > 1 ? "-" + std::to_string(group->recordings.size() + 1) : "";
    group->recordings.push_back(Sound::Read(name + number, std::move(recording)));
  }
  return group;
}

}  // namespace Corvana::Engine
