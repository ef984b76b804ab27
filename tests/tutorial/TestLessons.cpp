/*
 * Prepares a lesson as a single-player challenge and tells where its hand points on the screen.
 * Prepare works on the running Game: it sets the player's level and may change the level's row in
 * the database before it builds the challenge.
 */
#include "tests/tutorial/TestLessons.h"

#include "data/database/DataAdapter.h"
#include "data/levels/LessonTextKey.h"
#include "engine/draw/Camera.h"
#include "foundation/Game.h"
#include "level/effects/Hand.h"
#include "level/play/LevelPlay.h"

namespace Corvana::Casual::Lessons {

// Pads the number to three digits: position 7 gives "lesson-007".
std::string LevelAt(int position) { return FormatIndexed("lesson-{0:D3}", position); }

std::shared_ptr<GameSparksChallenge> Prepare(const std::string& levelName, int position) {
  Game& game = Game::Instance();
  // The player has finished the level before this one; the lower bound keeps position 0 from
  // giving -1.
  game.LocalPlayer()->SetLevel(std::max(position - 1, 0));
  const Guid guid = VersionGUIDOf(levelName);
  const auto version = game.DataAdapter()->LevelVersionStore().Load(guid);
  if (!version) throw MissingError("there is no level " + levelName);
  if (version->IsMultiplayer()) {  // played alone, a level without a goal would be won at once
    game.DataAdapter()->GetDatabase()->ExecuteNonQuery(
        "UPDATE tblLevelVersion SET targetScore1 = 99999, targetScore2 = 99999, targetScore3 = 99999 "
        "WHERE levelVersionGUID = ?",
        {guid.ToText()});
  }
  return GameSparksChallenge::ForSinglePlayer(guid.ToText(), position, version->MoveLimit());
}

// Empty unless a step is open and the hand is really shown, so tests can wait on it.
std::optional<Vec2> HandPixels() {
  LevelPlay& level = *Game::Instance().LevelPlay();
  const Node* hand = level.hand ? level.hand->SceneNode() : nullptr;
  if (level.Tutorials().empty() || !hand || !hand->IsActiveInHierarchy()) return std::nullopt;
  return Camera::Main()->ToScreen(hand->WorldPosition());
}

}  // namespace Corvana::Casual::Lessons
