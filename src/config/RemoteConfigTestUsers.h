// Who tests: these players get the list of levels that are still to be released.
#pragma once

#include <algorithm>
#include <string>
#include <vector>

#include "config/RemoteConfig.h"
#include "data/player/GameSparksPlayer.h"

namespace Corvana::Casual {

struct RemoteConfigTestUsers {
  std::vector<std::string> users;  // their ids

  RemoteConfigTestUsers() { ReadRemoteConfig("testUsers", *this); }
  static void Describe(Engine::Binder& b) { FIELDS(RemoteConfigTestUsers, users); }

  bool ContainsPlayer(const GameSparksPlayer& player) const {
    return !player.UserId().empty() && std::any_of(users.begin(), users.end(), [&](const std::string& user) {
      return Engine::EqualAnyCase(user, player.UserId());
    });
  }
};

}  // namespace Corvana::Casual
