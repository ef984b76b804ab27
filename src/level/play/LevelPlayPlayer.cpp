#include "level/play/LevelPlayPlayer.h"

namespace Corvana::Casual {

LevelPlayPlayer::LevelPlayPlayer(std::shared_ptr<GameSparksPlayer> player, int totalTurns,
                                 std::unique_ptr<IMoveGenerator> moveGenerator)
    : player(std::move(player)), moveGenerator(std::move(moveGenerator)), turnsRemaining(totalTurns) {}

}  // namespace Corvana::Casual
