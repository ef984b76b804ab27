// A level of the makers: it groups the versions that were drawn of it.
#pragma once

#include <string>
#include <vector>

#include "data/levels/User.h"
#include "engine/base/Dates.h"
#include "engine/base/Guid.h"

namespace Corvana::Casual {

struct LevelListSelection {
  int position = 0;
  std::string listName;
};

struct Level {
  Engine::Guid levelGUID;
  std::string name;
  Engine::UtcTime lastVersionModification;
  std::vector<User> authors;
  std::vector<LevelListSelection> onLists;

  void AddAuthor(User user) { authors.push_back(std::move(user)); }
  void AddList(std::string listName, int position) { onLists.push_back({position, std::move(listName)}); }
};

}  // namespace Corvana::Casual
