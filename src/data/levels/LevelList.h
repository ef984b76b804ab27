// A play list: which version of which level is played at each position, from 1 on.
#pragma once

#include <string>

#include "data/levels/LevelVersion.h"
#include "engine/base/Guid.h"

namespace Corvana::Casual {

class LevelList {
 public:
  LevelList() = default;
  LevelList(Engine::Guid levelListGUID, std::string name) : levelListGUID(levelListGUID), name(std::move(name)) {}

  Engine::Guid LevelListGUID() const { return levelListGUID; }
  void SetLevelListGUID(Engine::Guid value) { levelListGUID = value; }
  const std::string& Name() const { return name; }
  void SetName(std::string value) { name = std::move(value); }
  void FromJSON(const Engine::Data& json);  // a service's answer, whose second entry names the list; throws FormatError

  // Installations up to a certain version of the app may be held back at a highest position, whose levels they can't
  // show yet. 0 for no cap; a version without a "." changes nothing.
  int LevelCap() const { return highestLevelCap; }
  void SetLevelCap(int cap) { highestLevelCap = cap; }
  const std::string& LevelCapVersion() const { return highestLevelCapVersion; }
  void SetLevelCapVersion(std::string version);
  const std::string& FakeAppVersion() const { return fakeAppVersion; }
  void SetFakeAppVersion(std::string version) { fakeAppVersion = std::move(version); }  // instead of the app's own
  int GetLevelCapForCurrentVersion() const;

  // Filled only when the list is loaded with its versions.
  int NumberOfLevelVersions() const { return static_cast<int>(levelVersions.size()); }
  std::shared_ptr<LevelVersion> GetLevelVersion(int position) const;          // none for a free position
  void AddLevelVersion(int position, std::shared_ptr<LevelVersion> version);  // throws for a taken position
  const LevelVersions& GetLevelVersions() const { return levelVersions; }

 private:
  Engine::Guid levelListGUID;
  std::string name;
  int highestLevelCap = 0;
  std::string highestLevelCapVersion;
  int capVersionMajor = 0, capVersionMinor = 0;
  std::string fakeAppVersion;
  LevelVersions levelVersions;
};

struct LevelListPosition {
  LevelList list;
  int position = 0;
};

}  // namespace Corvana::Casual
