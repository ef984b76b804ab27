#include "level/LevelPlayPlayer.h"

#include "level/MoveGeneratorLocal.h"

namespace Corvana::Casual {

LevelPlayPlayer::LevelPlayPlayer(std::shared_ptr<GameSparksPlayer> player, int totalTurns)
    : player(std::move(player)), moveGenerator(std::make_unique<MoveGeneratorLocal>()), turnsRemaining(totalTurns) {}

}  // namespace Corvana::Casual
