// What the hearts of a chat's answers are multiplied by, for the season pass.
#pragma once

#include "config/RemoteConfig.h"

namespace Corvana::Casual {

struct SizzlePassHeartMultiplierRemoteConfig {
  float heartMultiplier = 1;

  SizzlePassHeartMultiplierRemoteConfig() {
    constexpr std::string_view kKey = "sizzlepassHeartMultiplier";  // holds a bare number
    const Engine::Data value = RemoteConfigValue(kKey);
    try {
      if (!value.IsNothing()) heartMultiplier = static_cast<float>(value.Number());
    } catch (const Engine::GameError& error) {
      Details::BlameKey(kKey, error);
    }
  }
};

}  // namespace Corvana::Casual
