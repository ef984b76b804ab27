/*
 * Turns the pasted table into daily quests, puts them in random order and saves them on the server
 * one by one. A click first cuts off any upload still running, then reads the whole table, so a
 * line that can't be read stops everything before the first quest is sent. Each successful reply
 * triggers the next save, and the label shows the progress.
 */
#include <sstream>

#include "devtools/operators/OperatorScene.h"
#include "engine/base/Log.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "quests/Installation.h"

namespace Corvana::Casual {

COMPONENT(SceneQuestUpdater)

namespace {

constexpr size_t kColumns = 10;

// Empty columns are kept, so the positions hold: "a", two tabs and "b" give "a", "" and "b".
std::vector<std::string> ColumnsOf(const std::string& line) {
  std::vector<std::string> columns{""};
  for (const char c : line) c == '\t' ? void(columns.emplace_back()) : columns.back().push_back(c);
  return columns;
}

int NumberIn(const std::string& column) { return FromData<int>(Data(column)); }

}  // namespace

void SceneQuestUpdater::Describe(Binder& b) {
  FIELDS(SceneQuestUpdater, input, status);
  OPERATIONS(SceneQuestUpdater, OnClickButtonUpdateQuests);
}

void SceneQuestUpdater::Started() { StartDailyQuests(Game::Instance()); }

std::vector<QuestBackup> SceneQuestUpdater::ReadQuests(const std::string& table) {
  std::vector<QuestBackup> quests;
  std::istringstream lines(table);
  for (std::string line; std::getline(lines, line);) {
    // Text with Windows line ends leaves a '\r' on each line, which would otherwise stick to the
    // last column and hide its "1".
    if (line.ends_with('\r')) line.pop_back();
    if (line.empty()) continue;
    Log::Info("Quest: " + line);
    const std::vector<std::string> columns = ColumnsOf(line);
    // More than ten columns are accepted and the rest ignored.
    if (columns.size() < kColumns) throw FormatError("a quest has ten columns: " + line);
    // Tested before the other columns are parsed, so a line that is left out may hold unfinished
    // values.
    if (columns[9] == "1") {
      Log::Warning("Skip this Quest.");
      continue;
    }
    quests.push_back({.questGuid = Guid::Parse(columns[0]),
                      .arenaId = NumberIn(columns[1]),
                      .questType = columns[6],
                      .meta = columns[8],
                      .monitorType = columns[7],
                      .useProgressBar = NumberIn(columns[2]) != 0,
                      .target = NumberIn(columns[3]),
                      .rewardCoins = NumberIn(columns[4]),
                      .rewardBooster = columns[5].empty() ? 0 : NumberIn(columns[5])});
    Log::Info(ToJson(quests.back()));
  }
  return quests;
}

void SceneQuestUpdater::OnClickButtonUpdateQuests() {
  // The callbacks of an earlier upload are bound to this lifetime. Without the restart, a late
  // reply would advance the new list.
  upload.Restart();
  next = 0;
  quests.clear();
  if (input->Text().empty()) return Log::Error("No Quests text found.");
  try {
    quests = ReadQuests(input->Text());
  } catch (const GameError& error) {
    status->text = EscapeMarkup(error.what());
    return Log::Error(error.what());
  }
  ShuffleQuests();
  SaveNextQuest();
}

// Draws a random quest from those left until none remain. The order numbers follow the draw: three
// quests get 1, 2 and 3.
void SceneQuestUpdater::ShuffleQuests() {
  Log::Warning("Randomizing quest order now.");
  FastRandom random;
  std::vector<QuestBackup> ordered;
  while (!quests.empty()) {
    const auto picked = quests.begin() + random.Next(static_cast<int32_t>(quests.size()));
    picked->orderId = static_cast<int>(ordered.size()) + 1;
    ordered.push_back(std::move(*picked));
    quests.erase(picked);
  }
  quests = std::move(ordered);
  Log::Warning("Randomizing completed, save Quests to backend now.");
}

// Sends one quest and returns; its success callback calls this again. With three quests the label
// goes from "0 / 3" to "3 / 3". A failure shows the error and ends the chain, with the quests
// saved so far left on the server.
void SceneQuestUpdater::SaveNextQuest() {
  status->text = std::to_string(next) + " / " + std::to_string(quests.size());
  if (next == quests.size()) return;
  const auto saved = [this](const std::string&, const std::string&) { SaveNextQuest(); };
  const auto failed = [this](const std::string& error) {
    status->text = EscapeMarkup(error);
    Log::Error("NKOnSaveQuestRuntimeRpcFailed error: " + error);
  };
  Game::Instance().NakamaEngine()->RuntimeRpc("save_quest", ToJson(quests[next++]), WhileAlive(upload, saved),
                                              WhileAlive(upload, failed));
}

}  // namespace Corvana::Casual
