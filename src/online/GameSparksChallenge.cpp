#include "online/GameSparksChallenge.h"

#include <algorithm>
#include <charconv>

#include "data/database/DataAdapter.h"
#include "engine/base/Chance.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "foundation/Game.h"

namespace Corvana::Casual {
namespace {

// The first level between two positions of the current list that can be played, or none.
std::shared_ptr<GameSparksChallenge> FindPlayable(int first, int last) {
  constexpr int kMaxTried = 50;  // a damaged list may end at any number
  Game& game = Game::Instance();
  const LevelList& list = *game.GetCurrentLevelList();
  for (int position = first; position <= last && position - first < kMaxTried; ++position) {
    for (const auto& [at, version] : game.DataAdapter()->LevelVersionStore().LoadFromLevelList(list, position)) {
      return GameSparksChallenge::ForSinglePlayer(version->LevelVersionGUID().ToText(), at, version->MoveLimit());
    }
  }
  return nullptr;
}

// Throws when the fault is not one level's, but the whole database's.
std::shared_ptr<GameSparksChallenge> FindNextLevel() {
  const int highest = GameSparksChallenge::HighestPosition();
  const int position = std::min(Game::Instance().LocalPlayer()->Level(), highest - 1) + 1;
  if (auto next = FindPlayable(position, position)) return next;
  if (!FindPlayable(1, highest)) throw MissingError("the play list has no level that can be played");
  return GameSparksChallenge::ForSinglePlayer("", position, 0);
}

}  // namespace

GameSparksChallengeBooster GameSparksChallengeBooster::FromFactoryTag(std::string_view tag) {
  GameSparksChallengeBooster booster;
  const char* end = tag.data() + tag.size();
  const auto id = std::from_chars(tag.data(), end, booster.boosterID);
  const bool hasPoint = id.ec == std::errc() && id.ptr != end && *id.ptr == '.';
  if (!hasPoint || std::from_chars(id.ptr + 1, end, booster.charge).ec != std::errc()) {
    throw FormatError("no booster: " + std::string(tag));
  }
  return booster;
}

std::string GameSparksChallengeBooster::FactoryTag() const {
  return std::to_string(boosterID) + "." + std::to_string(charge);
}

std::shared_ptr<GameSparksChallenge> GameSparksChallenge::ForSinglePlayer(const std::string& levelVersionGUID,
                                                                          int levelPosition, int moves) {
  auto challenge = std::make_shared<GameSparksChallenge>();
  challenge->challenger = Game::Instance().LocalPlayer.Share();
  challenge->ChooseFirstMovePlayer();
  challenge->isRanked = true;
  challenge->levelVersionGUID = levelVersionGUID;
  challenge->levelPosition = levelPosition;
  challenge->moves = moves;
  return challenge;
}

std::shared_ptr<GameSparksChallenge> GameSparksChallenge::ForNextLevel() {
  Game& game = Game::Instance();
  try {
    return FindNextLevel();
  } catch (const GameError& error) {
    Log::Error(std::string("The level database is damaged and is replaced by the shipped one: ") + error.what());
  }
  game.DataAdapter()->RestoreShippedLevels();
  game.GetCurrentLevelList.Install(nullptr);
  try {
    return FindNextLevel();
  } catch (const GameError& error) {
    Log::Error(error.what());
    return ForSinglePlayer("", game.LocalPlayer()->Level() + 1, 0);
  }
}

std::shared_ptr<GameSparksChallenge> GameSparksChallenge::ForLevelAfter(int position) {
  try {
    return FindPlayable(position + 1, HighestPosition());
  } catch (const GameError& error) {
    Log::Error(error.what());
    return nullptr;
  }
}

int GameSparksChallenge::HighestPosition() {
  Game& game = Game::Instance();
  const LevelList& list = *game.GetCurrentLevelList();
  return game.DataAdapter()->LevelVersionStore().GetHighestLevelPosition(list);
}

bool GameSparksChallenge::LocalPlayerIsChallenger() const {
  return IsTrial() || challenger->UserId() == Game::Instance().LocalPlayer()->UserId();
}

GameSparksChallenge::Player GameSparksChallenge::LocalPlayer() const {
  return !IsMultiplayer() || LocalPlayerIsChallenger() ? challenger : challenged.front();
}

GameSparksChallenge::Player GameSparksChallenge::RemotePlayer() const {
  return LocalPlayerIsChallenger() ? challenged.at(0) : challenger;
}

std::optional<GameSparksChallengeBooster>& GameSparksChallenge::LocalPlayerBooster() {
  return LocalPlayerIsChallenger() ? challengerBooster : challengedBooster;
}

std::optional<GameSparksChallengeBooster>& GameSparksChallenge::RemotePlayerBooster() {
  return LocalPlayerIsChallenger() ? challengedBooster : challengerBooster;
}

void GameSparksChallenge::ChooseFirstMovePlayer() {
  const bool isAgainstPerson = IsMultiplayer() && RemotePlayer()->IsOnline();
  const bool remoteBegins = isAgainstPerson && Chance::Below(2) == 0;
  firstMovePlayerId = (remoteBegins ? RemotePlayer() : LocalPlayer())->UserId();
}

}  // namespace Corvana::Casual
