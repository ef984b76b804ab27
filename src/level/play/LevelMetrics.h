// What the metrics service hears of a level.
#pragma once

#include "board/Hit.h"

namespace Corvana::Casual::LevelMetrics {

void Started(int levelPosition);
void Completed(int levelPosition, int score, int movesRemaining);
void Failed(int levelPosition, int score);
void ValidMove(int levelPosition);
void InvalidMove(int levelPosition, const Hit& hit);
void Shuffled(int levelPosition);

}  // namespace Corvana::Casual::LevelMetrics
