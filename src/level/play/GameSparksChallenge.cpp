#include "level/play/GameSparksChallenge.h"

#include <algorithm>
#include <charconv>

#include "data/database/DataAdapter.h"
#include "engine/base/Chance.h"
#include "engine/base/Errors.h"
#include "foundation/Game.h"

namespace Corvana::Casual {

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
  LevelVersionStore levels = game.DataAdapter()->LevelVersionStore();
  const LevelList& list = *game.GetCurrentLevelList();
  const int position = std::min(game.LocalPlayer()->Level() + 1, levels.GetHighestLevelPosition(list));
  for (const auto& [at, version] : levels.LoadFromLevelList(list, position)) {
    return ForSinglePlayer(version->LevelVersionGUID().ToText(), position, version->MoveLimit());
  }
  return nullptr;
}

bool GameSparksChallenge::LocalPlayerIsChallenger() const {
  return challenger->UserId() == Game::Instance().LocalPlayer()->UserId();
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
