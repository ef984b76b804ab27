// The commands for the screens before and after a level.
#include <cmath>

#include "config/SizzleTreasureReward.h"
#include "engine/assets/Library.h"
#include "engine/motion/ParticleSystem.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "level/screens/LosingProgressBehaviour.h"
#include "rewards/stock/PlayerSpecialsManager.h"
#include "tests/scenario/Script.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual::Scenario {
namespace {

SpecialType SpecialNamed(const std::string& name) {
  return name == "rocket" ? SpecialType::Rocket : name == "bomb" ? SpecialType::Bomb : SpecialType::Cloud;
}

// give special bomb 3, give special bomb 20 minutes
void GiveSpecial(Run&, const Line& line) {
  const std::string member = Word(line, 2) + (line.words.size() > 4 ? "Minutes" : "");
  const auto special = FromJson<SizzleTreasureReward>("{\"" + member + "\": " + Word(line, 3) + "}");
  Game::Instance().Wallet()->Deliver(Crate::Of(special));
}

void ExpectSpecialInStock(Run&, const Line& line) {
  const int there =
      Game::Instance().PlayerSpecialsManager()->PlayerSpecials().Of(SpecialNamed(Word(line, 2))).Inventory;
  if (there != ToInt(Word(line, 3))) throw Difference("there are " + std::to_string(there));
}

void ExpectSpecialsOnBoard(Run&, const Line& line) {
  WhorlBoard& board = Game::Instance().LevelPlay()->Board();
  std::string there;
  for (const char* kind : {"specialBlast", "specialBomb", "specialLightning"}) {
    int count = 0;
    for (int row = 0; row < board.Rows(); ++row) {
      for (int column = 0; column < board.Columns(); ++column) {
        const PieceWhorl* piece = board.GetPiece({row, column});
        count += piece && piece->TagStartsWith(kind);
      }
    }
    there += " " + std::to_string(count);
  }
  if (there != " " + Word(line, 3) + " " + Word(line, 4) + " " + Word(line, 5)) throw Difference("there are" + there);
}

// All levels but the first have a pre-level screen.
void PassPreLevel(Run& run, const Line& line) {
  run.Frames(3);
  if (!FindVisible("screenPreLevel_Normal") && !FindVisible("screenPreLevel_Hard")) return;
  run.Seconds(0.5);
  Line press = line;
  press.words = {"press", "buttonStart"};
  Play(run, press);
}

void UseUpMoves(Run&, const Line&) {
  LevelPlay& level = *Game::Instance().LevelPlay();
  level.SetTurnMoveCount(level.MovesPerTurn());
  level.EndTurnIfNeeded();
}

// Watches the flight until it is over: each of its particles must have reached the node.
void ExpectFlightLands(Run& run, const Line& line) {
  constexpr float kNear = 0.25f;  // in the world
  ParticleSystem* particles = nullptr;
  const auto flies = [&] {
    const Node* node = FindVisible(Word(line, 2) + "/rewards");
    particles = node ? node->Get<ParticleSystem>() : nullptr;
    return particles && !particles->Particles().empty();
  };
  if (!run.FramesUntil(flies)) throw Difference("nothing flies");
  for (; flies(); run.Frames(1)) {
    for (const Particle& particle : particles->Particles()) {
      const Vec3 way = particles->Owner().ToWorld(particle.place) - Visible(Word(line, 5)).WorldPosition();
      const float distance = std::hypot(way.x, way.y);
      const bool isEnding = particle.life - particle.age < 1.0f / 60;
      if (isEnding && distance > kNear) throw Difference("one ends " + std::to_string(distance) + " away");
    }
  }
}

void SetPassMultiplier(Run&, const Line& line) {
  const auto multiplier = static_cast<float>(ToNumber(Word(line, 2)));
  Game::Instance().LevelPlay()->passMultiplier = [multiplier] { return multiplier; };
}

void SetPendingQuests(Run&, const Line&) {
  Game::Instance().Owned<PendingQuests>().list = [] {
    const auto sprite = [](std::string_view name) { return Library::Require<Sprite>(name); };
    return std::vector<PendingQuests::Quest>{{42, sprite("target-cube-1")},
                                             {2, sprite("icon-rocket"), sprite("icon-bomb")}};
  };
}

const bool kAroundLevelCommands[] = {
    Register("give special", GiveSpecial),
    Register("expect special", ExpectSpecialInStock),
    Register("expect board specials", ExpectSpecialsOnBoard),
    Register("pass pre-level", PassPreLevel),
    Register("use up moves", UseUpMoves),
    Register("expect flight", ExpectFlightLands),
    Register("pass multiplier", SetPassMultiplier),
    Register("quests pending", SetPendingQuests),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
