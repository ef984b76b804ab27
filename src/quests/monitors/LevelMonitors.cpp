// The quests about levels. Deeds are counted while a level runs, and belong to the player only once it is won; the
// result of a level counts at its end. Both count as soon as the win is saved, so that no kill can take them away; the
// bonus that follows may still add stars.
#include "board/ILevelPlayObserver.h"
#include "foundation/Game.h"
#include "level/play/LevelPlay.h"
#include "quests/QuestEventManager.h"
#include "quests/monitors/MoveObjectives.h"
#include "quests/monitors/QuestMonitorBase.h"

namespace Corvana::Casual {

namespace {

constexpr double kSecondsToShowResult = 2;

struct LevelMonitor : QuestMonitorBase, ILevelPlayObserver {
  LevelMonitor(PlayerQuest& quest, PlayerQuestEvent& event) : QuestMonitorBase(quest, event) {
    Game::Instance().LevelPlay()->Attach(*this);
    Game::Instance().LevelPlay()->OnWinRecorded.Add(this, [this] { OnGameFinished(true); });
  }
};

// --- Deeds. They are counted whatever the quest's state, which only their commit asks for.

struct DeedMonitor : LevelMonitor {
  using LevelMonitor::LevelMonitor;
  void OnGameStarted() override { pendingProgress = 0; }
  void OnGameFinished(bool isWon) override {
    if (!isWon || !IsInProgress() || pendingProgress < 1) return;
    playerQuest.SetProgress(playerQuest.Progress() + pendingProgress);
    RaiseOnProgressChanged(false);
    pendingProgress = 0;
  }
};

struct QuestMonitorCubeCollect : DeedMonitor {
  using DeedMonitor::DeedMonitor;
  void OnMove(const Hit& move) override {
    if (const auto color = MetaNumber()) pendingProgress += MoveObjectives::CubesOfColor(move, *color);
  }
};

struct QuestMonitorSpecial : DeedMonitor {
  using DeedMonitor::DeedMonitor;
  void OnMove(const Hit& move) override { pendingProgress += MoveObjectives::Fires(move, Meta()); }
};

struct QuestMonitorUseBooster : DeedMonitor {
  using DeedMonitor::DeedMonitor;
  void OnBooster(int boosterId) override { pendingProgress += std::to_string(boosterId) == Meta(); }
};

struct QuestMonitorPreSpecial : DeedMonitor {
  using DeedMonitor::DeedMonitor;
  void OnGameStarted() override {
    pendingProgress = 0;
    if (!IsInProgress()) return;
    const LevelPlaySpecials& specials = Game::Instance().LevelPlay()->placedSpecials;
    pendingProgress = Meta() == "rocket"      ? specials.rocket
                      : Meta() == "bomb"      ? specials.bomb
                      : Meta() == "lightning" ? specials.cloud
                                              : 0;
    if (playerQuest.HasPendingProgress()) RaiseOnProgressChanged(false);
  }
};

// --- Results. Only a single-player level has a goal; a duel counts for none of them.

struct ResultMonitor : LevelMonitor {
  using LevelMonitor::LevelMonitor;
  virtual bool Counts(const LevelPlay&) const { return true; }
  virtual void OnNotCounted() {}

  void OnGameStarted() override { isCounted = false; }
  void OnGameFinished(bool fullMatchCompleted) override {
    if (isCounted) return;
    const LevelPlay& level = *Game::Instance().LevelPlay();
    const bool isWon = fullMatchCompleted && level.LevelGoalIsReached();
    isCounted = isWon && Counts(level);
    isCounted ? Commit(1, kSecondsToShowResult) : OnNotCounted();
  }

 private:
  bool isCounted = Game::Instance().LevelPlay()->StarsWon() > 0;  // the win was saved before this monitor was made
};

struct QuestMonitorLevelFinish : ResultMonitor {
  using ResultMonitor::ResultMonitor;
};

struct QuestMonitorLevelMoves : ResultMonitor {
  using ResultMonitor::ResultMonitor;
  bool Counts(const LevelPlay& level) const override { return MetaNumber() && level.MovesPerTurn() > *MetaNumber(); }
};

struct QuestMonitorLevelStars : ResultMonitor {
  using ResultMonitor::ResultMonitor;
  bool Counts(const LevelPlay& level) const override { return MetaNumber() && level.StarsWon() >= *MetaNumber(); }
  void OnPointsAdded(bool, int) override {  // those that come in after the win was saved are saved at once, too
    if (Game::Instance().LevelPlay()->StarsWon() > 0) OnGameFinished(true);
  }
};

struct QuestMonitorLevelStreak : ResultMonitor {
  using ResultMonitor::ResultMonitor;
  void OnNotCounted() override {
    if (!IsInProgress() || playerQuest.Progress() == 0) return;
    playerQuest.SetProgress(0);
    Game::Instance().QuestEventManager()->Save();  // at once, or a kill would bring the streak back
  }
};

}  // namespace

const MonitorMakers& LevelMonitors() {
  static const MonitorMakers kMakers = {
      {"cube", MakeMonitor<QuestMonitorCubeCollect>},         {"special", MakeMonitor<QuestMonitorSpecial>},
      {"pre-special", MakeMonitor<QuestMonitorPreSpecial>},   {"booster", MakeMonitor<QuestMonitorUseBooster>},
      {"level-finish", MakeMonitor<QuestMonitorLevelFinish>}, {"level-moves", MakeMonitor<QuestMonitorLevelMoves>},
      {"level-stars", MakeMonitor<QuestMonitorLevelStars>},   {"level-streak", MakeMonitor<QuestMonitorLevelStreak>}};
  return kMakers;
}

}  // namespace Corvana::Casual
