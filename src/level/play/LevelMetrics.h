// What the metrics service hears of a level.
#pragma once

#include <string_view>

#include "board/Hit.h"

namespace Corvana::Casual::LevelMetrics {

void Started(int levelPosition);
void Completed(int levelPosition, int score, int movesRemaining);
void Failed(int levelPosition, int score);
void ValidMove(int levelPosition);
void InvalidMove(int levelPosition, const Hit& hit);
void BoosterUsed(int levelPosition, std::string_view name);  // a charge booster
void Shuffled(int levelPosition);
void SettingsOpened(int levelPosition);
void Quit(int levelPosition);
void OutOfMoves(int levelPosition, int continues);
void MovesBought(int price, int continues);  // this one included

}  // namespace Corvana::Casual::LevelMetrics
