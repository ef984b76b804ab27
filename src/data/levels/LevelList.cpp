/*
 * Reads a play list's identity from a service's answer, decides whether the running app is held
 * back at a highest position, and keeps the versions by position. SetLevelCapVersion splits the
 * version text into numbers once, and GetLevelCapForCurrentVersion compares these with the app's
 * version on each call.
 */
#include "data/levels/LevelList.h"

#include <charconv>

#include "engine/base/AppVersion.h"
#include "engine/base/Errors.h"

namespace Corvana::Casual {
namespace {

struct Version {
  int major = 0;
  int minor = 0;
  // Compares major first and then minor, as numbers, so 2.9 comes before 2.13. The order of the
  // two fields matters for this.
  auto operator<=>(const Version&) const = default;
};

int Whole(std::string_view text) {  // 0 for anything else
  int number = 0;
  const auto read = std::from_chars(text.data(), text.data() + text.size(), number);
  return read.ec == std::errc() && read.ptr == text.data() + text.size() ? number : 0;
}

// "2.13" has a minor part; "2.13.1" counts as 2.0.
Version ReadVersion(std::string_view text) {
  const size_t point = text.find('.');
  if (point == text.npos) return {};
  return {Whole(text.substr(0, point)), Whole(text.substr(point + 1))};
}

}  // namespace

void LevelList::FromJSON(const Engine::Data& json) {
  const Engine::Data* list = nullptr;
  // In a record the second field counts by its place, whatever its name.
  if (json.IsRecord() && json.Fields().size() > 1) list = &json.Fields()[1].second;
  if (json.IsList() && json.Items().size() > 1) list = &json.Items()[1];
  const Engine::Data* guid = list ? list->Find("levelListGUID") : nullptr;
  const Engine::Data* listName = list ? list->Find("name") : nullptr;
  // Thrown before either member is written, so the list keeps its old identity.
  if (!guid || !listName) throw Engine::FormatError("no level list: " + json.ToJson());
  levelListGUID = Engine::Guid::Parse(guid->Text());
  name = listName->Text();
}

void LevelList::SetLevelCapVersion(std::string version) {
  highestLevelCapVersion = std::move(version);
  if (highestLevelCapVersion.find('.') == std::string::npos) return;
  const Version capped = ReadVersion(highestLevelCapVersion);
  capVersionMajor = capped.major;
  capVersionMinor = capped.minor;
}

int LevelList::GetLevelCapForCurrentVersion() const {
  const Version capped{capVersionMajor, capVersionMinor};
  const Version app = ReadVersion(fakeAppVersion.empty() ? Engine::AppVersion() : fakeAppVersion);
  // The capped version itself is still held back: with 2.13, an app 2.9 or 2.13 gets the cap and
  // 2.14 gets 0. A major of 0 means that no version was set, so no cap applies.
  return capped.major >= 1 && app <= capped ? highestLevelCap : 0;
}

std::shared_ptr<LevelVersion> LevelList::GetLevelVersion(int position) const {
  const auto found = levelVersions.find(position);
  return found == levelVersions.end() ? nullptr : found->second;
}

void LevelList::AddLevelVersion(int position, std::shared_ptr<LevelVersion> version) {
  if (!levelVersions.emplace(position, std::move(version)).second) {
    throw Engine::ArgumentError("two levels at position " + std::to_string(position) + " of " + name);
  }
}

}  // namespace Corvana::Casual
