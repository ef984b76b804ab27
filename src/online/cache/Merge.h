// What two devices made of one record, or of the account, becomes one by what this device and the server last agreed
// on. Where one side changed a value, its change holds. Where both did, balances and stocks add up both changes, and of
// anything else the greater one holds, so that no clock decides; where they never agreed, of everything. Merge.cpp
// begins with the members that need a word.
#pragma once

#include <string_view>

#include "engine/base/Data.h"

namespace Corvana::Casual {

constexpr std::string_view kBalances[] = {"coins", "sc", "stars", "rank", "matchCount"};  // of the account

struct MergeCopies {
  const Engine::Data& agreed;  // nothing if they never did
  const Engine::Data& sent;    // a later push whose answer never came; nothing without one
  const Engine::Data& mine;
  const Engine::Data& theirs;
};

Engine::Data Merge(std::string_view key, const MergeCopies& copies);  // a record's combined key, or kAccountKey
bool HoldSame(const Engine::Data& a, const Engine::Data& b);          // a server may store members in another order
Engine::Data ParsedJson(std::string_view text);                       // nothing for what can't be understood

}  // namespace Corvana::Casual
