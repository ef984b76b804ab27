// The rules by which two copies of the player's account are compared, and what the sync notes in the preferences.
#pragma once

#include <functional>
#include <optional>
#include <string>

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Data.h"

namespace Corvana::Casual::Accounts {

constexpr const char* kLocalName = "local";

// Configuration says what a new player begins with, and gives it here.
struct ConfiguredStart {
  std::function<void(GameSparksPlayer&)> give = [](GameSparksPlayer&) {};
};

bool IsNew(const GameSparksPlayer& account);  // it still looks like a new player's
// The later one prevails; but one that still looks like a new player's never does over one that has played.
bool Prevails(const GameSparksPlayer& one, const GameSparksPlayer& over);
std::string Progress(const GameSparksPlayer& account);  // its metadata without time and shares
Engine::Data ToMerge(const GameSparksPlayer& account);  // the same and the name, as Merge.h takes it
// What an account that began on this device and the server's have in common.
Engine::Data Beginning(const GameSparksPlayer& mine, const GameSparksPlayer& theirs);
void TakeMerged(GameSparksPlayer& account, const Engine::Data& merged);

void NameAsLocal(GameSparksPlayer& account);  // one that the server hasn't seen yet

std::optional<Engine::UtcTime> SyncedAt();  // the last sync that went well
void SetSyncedAt(Engine::UtcTime time);
bool EarlierVersionHasSynced();  // since then: one that notes no agreed copies

// The player was told that nothing is deleted, whether or not the server has got the mark of that wipe.
void CallOffWipe(Engine::UtcTime wipedAt);
bool IsCalledOff(Engine::UtcTime wipedAt);

}  // namespace Corvana::Casual::Accounts
