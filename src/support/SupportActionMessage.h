// What the customer support writes for a player: changes to what they have, and a few words. It is the record
// "support/actions" in the player's storage on the game server, which players can only read and delete.
#pragma once

#include <optional>
#include <string>
#include <vector>

#include "engine/base/Describe.h"

namespace Corvana::Casual {

// An amount below 1 takes away.
struct SupportAction {
  std::string Type;           // "hc" (gems), "booster", "npc" ...: SupportActions.cpp has them all
  int Id = 0;                 // of a booster, a special or a character
  std::optional<int> Amount;  // "level" 12 is the level that comes next. Only a picture may go without it
  std::string Units;          // of "prelevelspecial": "items", or else minutes
  int npcId = 0, cgId = 0;    // "cg": a character's story picture; "puzzlepiece": the puzzle picture alone
  int partId = 0;             // "puzzlepiece": 1 is the upper half, 2 the lower

  int Change() const { return Amount.value_or(1); }
  static void Describe(Engine::Binder& b);
};

struct SupportActionMessage {
  static constexpr const char* kCollection = "support";
  static constexpr const char* kKey = "actions";

  std::vector<SupportAction> Actions;
  std::string CreatedBy, CreatedDate;  // for the support alone
  std::string Message;                 // to the player

  bool AsksForReset() const;  // of all progress; then nothing else counts
  static void Describe(Engine::Binder& b);
};

}  // namespace Corvana::Casual
