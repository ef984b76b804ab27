#include "level/play/LevelMetrics.h"

#include "foundation/Game.h"
#include "foundation/MathUtil.h"

namespace Corvana::Casual::LevelMetrics {
namespace {

IMetricsEngine& Metrics() {
  static IMetricsEngine nobody;
  IMetricsEngine* installed = Game::Instance().MetricsEngine();
  return installed ? *installed : nobody;
}

std::string LevelName(int position) { return "level" + MathUtil::ToNumberOfDigits(position, 4); }

Data LevelFields(int position) {
  Data fields;
  fields.Add("levelString", MathUtil::ToNumberOfDigits(position, 3));
  fields.Add("levelNumber", position);
  return fields;
}

void Move(int position, bool isValid, int cubedSpecials) {
  const std::string digits = MathUtil::ToNumberOfDigits(position, 3);
  Data fields = LevelFields(position);
  if (!isValid) fields.Add("isCubedSpecial", cubedSpecials);
  Metrics().NewEventDesign((isValid ? "move:validMove:level" : "move:invalidMove:level") + digits, 1, fields);

  MetricsGameEvent event{"movePerformed"};
  event.AddParam("validMove", isValid ? 1 : 0);
  for (const auto& [name, value] : fields.Fields()) event.AddParam(name, value);
  Metrics().NewGameEvent(event);
}

}  // namespace

void Started(int position) { Metrics().NewEventProgression(MetricsProgression::Started, LevelName(position)); }

void Completed(int position, int score, int movesRemaining) {
  Metrics().NewEventProgression(MetricsProgression::Completed, LevelName(position), "", "", score);
  Metrics().NewEventDesign("level:completed-moves-remaining:" + LevelName(position),
                           static_cast<float>(movesRemaining));
}

void Failed(int position, int score) {
  Metrics().NewEventProgression(MetricsProgression::Failed, LevelName(position), "", "", score);
}

void ValidMove(int position) { Move(position, true, 0); }
void InvalidMove(int position, const Hit& hit) { Move(position, false, hit.CubedSpecialCount()); }
void Shuffled(int position) { Metrics().NewEventDesign("shuffle:" + LevelName(position), 1); }
void SettingsOpened(int position) { Metrics().NewEventDesign("modal:settings-ingame:" + LevelName(position), 1); }
void Quit(int position) { Metrics().NewEventDesign("level:quit-level:" + LevelName(position), 1); }

void BoosterUsed(int position, std::string_view name) {
  Metrics().NewEventDesign("booster:used:" + std::string(name), 1, LevelFields(position));
  MetricsGameEvent event{"boosterUsed", LevelFields(position)};
  event.AddParam("booster", std::string(name));
  Metrics().NewGameEvent(event);
}

void OutOfMoves(int position, int continues) {
  Metrics().NewEventDesign("modal:OutOfMoves" + std::to_string(continues) + ":" + LevelName(position), 1);
}

void MovesBought(int price, int continues) {
  Metrics().NewResourceEvent(MetricsResourceFlow::Sink, MetricCurrency::Coin, static_cast<float>(price),
                             MetricItemType::Moves, "moves" + std::to_string(continues));
}

}  // namespace Corvana::Casual::LevelMetrics
