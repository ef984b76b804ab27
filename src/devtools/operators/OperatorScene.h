// Scenes for those who run the game server, in place of the game: ./play --scene maintenance, ./play --scene
// questUpdater. The server takes what they send only from the administrators in its settings.
#pragma once

#include <optional>

#include "engine/text/Label.h"
#include "engine/ui/TextField.h"
#include "foundation/BaseLoader.h"
#include "foundation/FeatureBundle.h"
#include "online/NKRecords.h"
#include "quests/daily/BackupPlayerQuests.h"

namespace Corvana::Casual {

// Opens a screen of the developers' bundle, and keeps the connection.
class OperatorScene : public BaseLoader {
 public:
  void Started() { StartSteplet(StartUp()); }
  void Update();
  static void Describe(Binder& b);

 private:
  Steplet StartUp();

  std::string screen;
  std::optional<FeatureBundle> bundle;
  std::shared_ptr<const void> connection;
};

// The computer player's measured strengths and its cycle, the leaderboard, and the data on this device.
class SceneMaintenance : public StagioBaseComponent {
 public:
  void Started() { StartSteplet(StoreAndReadStrengths()); }

  void OnClickButtonGetAICycle();
  void OnClickButtonUpdateAICycle();
  void OnClickButtonReloadDatabase();
  void OnClickButtonResetPlayerSettings();
  void StoreAIStrength();  // of each level that the benchmark has measured (AIBenchmark.h)
  void ReadAIStrength();
  void CreateLeaderboard();
  void ReadFromLeaderboard();
  void WriteToLeaderboard();
  void DebugMatchMaking();
  void StoreMatches();
  void ReadMatches();
  static void Describe(Binder& b);

 private:
  Steplet StoreAndReadStrengths();
  void Tell(const std::string& what);
  NKOnRuntimeRpc Telling(const std::string& what);
  void Call(const std::string& procedure, const std::string& payload);

  Ref<Label> status;
  std::vector<float> cycleA, cycleB;  // as the server has them
};

// Makes a list of daily quests out of a pasted table. Its columns are separated by tabs: id, arena, progress bar,
// target, gems, booster, type, monitor type, meta, and "1" for a line to be left out.
class SceneQuestUpdater : public StagioBaseComponent {
 public:
  void Started();
  void OnClickButtonUpdateQuests();

  static std::vector<QuestBackup> ReadQuests(const std::string& table);  // throws FormatError
  static void Describe(Binder& b);

 private:
  void ShuffleQuests();
  void SaveNextQuest();

  Ref<TextField> input;
  Ref<Label> status;
  std::vector<QuestBackup> quests;
  size_t next = 0;
  Lifetime upload;
};

}  // namespace Corvana::Casual
