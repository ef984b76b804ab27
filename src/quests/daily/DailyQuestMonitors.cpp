// What watches the older daily quests. In duels they compare the two sides; in a level without an opponent those
// conditions aren't met.
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "level/play/LevelPlay.h"
#include "online/social/FacebookManagerBehaviour.h"
#include "quests/daily/QuestManager.h"
#include "rewards/stock/BoosterCollection.h"

namespace Corvana::Casual {

namespace {

// Target and Meta read questBackup unchecked. That holds because MakeDailyQuestMonitor makes no
// monitor for an empty slot. The quest is held by reference and has to outlive its monitor.
struct DailyMonitor : DailyQuestMonitor {
  explicit DailyMonitor(BackupPlayerQuest& quest) : quest(quest) {}

 protected:
  int Target() const { return quest.questBackup->target; }
  const std::string& Meta() const { return quest.questBackup->meta; }

  // An unchanged value ends here, so a result that adds 0 neither marks the record dirty nor tells
  // the observers. Passing false saves the change on the device only; it is sent on a later
  // occasion, such as the end of a level.
  void SetProgress(int progress) {
    if (progress == quest.Progress()) return;
    quest.SetProgress(progress);
    Game::Instance().QuestManager()->OnProgressChanged(quest, false);
  }
  void AddProgress(int amount) { SetProgress(quest.Progress() + amount); }
  void CompleteIf(bool isDone) {
    if (isDone) SetProgress(Target());
  }

  BackupPlayerQuest& quest;
};

struct DailyLevelMonitor : DailyMonitor, ILevelPlayObserver {
  explicit DailyLevelMonitor(BackupPlayerQuest& quest) : DailyMonitor(quest) { Level().Attach(*this); }

  void OnGameStarted() override {
    quest.progressBeforeLastMatch = quest.Progress();
    // No value means no opponent, while 0 is an opponent without points yet. Without the reset, a
    // level after a duel would still be compared with the old opponent's score.
    remoteScore.reset();
    if (Level().Challenge().IsMultiplayer()) remoteScore = 0;
  }
  void OnPointsAdded(bool toLocalPlayer, int totalPlayerScore) override {
    if (!toLocalPlayer) remoteScore = totalPlayerScore;
  }

 protected:
  static LevelPlay& Level() { return *Game::Instance().LevelPlay(); }
  static int LocalScore() { return Level().LocalPlayer().Score(); }
  // Lead is 0 for a level without an opponent as well as for a lost or drawn duel; this tells them
  // apart.
  bool IsDuel() const { return remoteScore.has_value(); }
  // By how much the local side has won a duel; 0 for any other end.
  int Lead() const { return remoteScore ? std::max(LocalScore() - *remoteScore, 0) : 0; }

 private:
  std::optional<int> remoteScore;
};

// --- The results of levels that were played to their end

struct DailyResultMonitor : DailyLevelMonitor {
  using DailyLevelMonitor::DailyLevelMonitor;
  virtual void OnCompleted() = 0;
  // A reached goal is left alone, or a lost duel would set a finished streak back to 0.
  void OnGameFinished(bool fullMatchCompleted) override {
    if (fullMatchCompleted && !quest.GoalIsReached()) OnCompleted();
  }
};

struct QuestMonitorMatchPlay : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  void OnCompleted() override { AddProgress(1); }
};

struct QuestMonitorMatchScore : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  // All or nothing: with a target of 500, a score of 480 changes nothing and 500 completes the
  // quest. The scores of several levels aren't added up.
  void OnCompleted() override { CompleteIf(LocalScore() >= Target()); }
};

struct QuestMonitorAchieveRank : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  // The rank is looked at only when a level is completed, so a player who already has it must
  // still finish one.
  void OnCompleted() override { CompleteIf(Game::Instance().LocalPlayer()->Rank() >= Target()); }
};

struct QuestMonitorWinMatch : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  void OnCompleted() override { AddProgress(Lead() > 0); }
};

struct QuestMonitorStreak : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  void OnCompleted() override {
    // With a target of 3, two wins and then a draw end at 0, since a draw gives no lead. A level
    // without an opponent neither extends the streak nor breaks it.
    if (IsDuel()) Lead() > 0 ? AddProgress(1) : SetProgress(0);
  }
};

struct QuestMonitorWinScoreDiff : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  void OnCompleted() override { CompleteIf(Lead() > 0 && Lead() >= Target()); }
};

// Against somebody of a higher rank.
struct QuestMonitorWinRankDiff : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  void OnCompleted() override {
    if (Lead() == 0) return;
    const Arena& arena = Game::Instance().ArenaCollection()->GetArenaById(quest.questBackup->arenaId);
    const int lead = Level().Challenge().RemotePlayer()->Rank() - Level().LocalPlayer().Player().Rank();
    // Rank 130 against a local 110 is a lead of 20; with a WinRank of 8 and a LoseRank of 5 that
    // makes 33, enough for a target of 30. Without the first condition the arena's share could
    // complete the quest against an equal or weaker opponent.
    CompleteIf(lead > 0 && lead + arena.WinRank() + arena.LoseRank() >= Target());
  }
};

struct QuestMonitorWinUsingBooster : DailyResultMonitor {
  using DailyResultMonitor::DailyResultMonitor;
  void OnGameStarted() override {
    // The base has to run too, or remoteScore would keep its value from the last level.
    DailyResultMonitor::OnGameStarted();
    boosterUseCount = 0;
  }
  void OnBooster(int) override {
    const GameSparksChallenge& duel = Level().Challenge();
    if (!Level().LocalPlayerIsActive() || !duel.IsMultiplayer()) return;
    // The id that is passed in isn't used. The booster that the local side brought to the duel
    // decides, and its field depends on who was the challenger.
    const auto& brought = duel.LocalPlayer() == duel.challenger ? duel.challengerBooster : duel.challengedBooster;
    const BoosterType* type =
        brought ? Game::Instance().BoosterCollection()->GetBoosterType(brought->boosterID) : nullptr;
    boosterUseCount += type && type->name == Meta();
  }
  // Three uses in one won duel add 1, not 3.
  void OnCompleted() override { AddProgress(boosterUseCount > 0 && Lead() > 0); }

  int boosterUseCount = 0;
};

// --- Deeds of the local side. They count also in a level that is lost.

struct DailyDeedMonitor : DailyLevelMonitor {
  using DailyLevelMonitor::DailyLevelMonitor;
  void OnGameStarted() override {
    DailyLevelMonitor::OnGameStarted();
    count = 0;
  }
  void OnGameFinished(bool) override {
    if (!quest.GoalIsReached()) AddProgress(std::exchange(count, 0));
  }
  // What happens while the local player isn't active is left out.
  void CountIf(bool isIt) { count += isIt && Level().LocalPlayerIsActive(); }

  int count = 0;
};

struct QuestMonitorPieceCollect : DailyDeedMonitor {
  using DailyDeedMonitor::DailyDeedMonitor;
  void OnPieceCollected(PieceWhorl& piece) override { CountIf(piece.Tag() == Meta()); }
};

struct QuestMonitorSpecialCreate : DailyDeedMonitor {
  using DailyDeedMonitor::DailyDeedMonitor;
  // A prefix is enough here, so one Meta can cover several tags; a collected piece has to match
  // exactly.
  void OnSpecialCreated(PieceWhorl& special) override { CountIf(special.TagStartsWith(Meta())); }
};

// With one move, or one booster, as many as the target asks for.
struct DailyOneTapMonitor : DailyDeedMonitor {
  using DailyDeedMonitor::DailyDeedMonitor;
  void OnMove(const Hit&) override { CompleteTracking(); }
  void OnBooster(int) override { CompleteTracking(); }
  void OnGameFinished(bool) override { CompleteTracking(); }
  // Each move or booster closes the count gathered since the one before, and the end of the level
  // closes the last. With a target of 5, counts of 4 and 3 add nothing, while a 6 completes the
  // quest. This is why OnGameFinished is overridden: the inherited one would add up the smaller
  // counts.
  void CompleteTracking() {
    if (!quest.GoalIsReached() && count >= std::max(Target(), 1)) AddProgress(count);
    count = 0;
  }
};

struct QuestMonitorPieceCollectOneTap : DailyOneTapMonitor {
  using DailyOneTapMonitor::DailyOneTapMonitor;
  void OnPieceCollected(PieceWhorl& piece) override { CountIf(piece.Tag() == Meta()); }
};

struct QuestMonitorSpecialExecute : DailyOneTapMonitor {
  using DailyOneTapMonitor::DailyOneTapMonitor;
  void OnSpecialExecuted(PieceWhorl& special) override { CountIf(special.TagStartsWith(Meta())); }
};

// --- Beside the levels

struct QuestMonitorFacebookConnect : DailyMonitor, IFacebookManagerObserver {
  explicit QuestMonitorFacebookConnect(BackupPlayerQuest& quest) : DailyMonitor(quest) {
    // A player who is already logged in completes the quest while the monitor is being made. If
    // the goal was reached before, SetProgress finds no change and nothing is saved.
    OnAuthentication();
    Game::Instance().FacebookManager()->Attach(*this);
  }
  void OnInitialized(bool isLoggedIn) override { CompleteIf(isLoggedIn); }
  void OnAuthentication() override { CompleteIf(Game::Instance().FacebookEngine()->IsLoggedIn()); }
};

using DailyMonitorMaker = std::unique_ptr<DailyQuestMonitor> (*)(BackupPlayerQuest&);
template <class Monitor>
std::unique_ptr<DailyQuestMonitor> MakeDaily(BackupPlayerQuest& quest) {
  return std::make_unique<Monitor>(quest);
}

}  // namespace

std::unique_ptr<DailyQuestMonitor> MakeDailyQuestMonitor(BackupPlayerQuest& quest) {
  // The keys are views of string literals, which live as long as the program. A new monitor has to
  // be entered here, or its quests aren't watched.
  static const std::map<std::string_view, DailyMonitorMaker> kMakers = {
      {"MatchPlay", MakeDaily<QuestMonitorMatchPlay>},
      {"MatchScore", MakeDaily<QuestMonitorMatchScore>},
      {"AchieveRank", MakeDaily<QuestMonitorAchieveRank>},
      {"WinMatch", MakeDaily<QuestMonitorWinMatch>},
      {"Streak", MakeDaily<QuestMonitorStreak>},
      {"WinScoreDiff", MakeDaily<QuestMonitorWinScoreDiff>},
      {"WinRankDiff", MakeDaily<QuestMonitorWinRankDiff>},
      {"WinUsingBooster", MakeDaily<QuestMonitorWinUsingBooster>},
      {"PieceCollect", MakeDaily<QuestMonitorPieceCollect>},
      {"PieceCollectOneTap", MakeDaily<QuestMonitorPieceCollectOneTap>},
      {"SpecialCreate", MakeDaily<QuestMonitorSpecialCreate>},
      {"SpecialExecute", MakeDaily<QuestMonitorSpecialExecute>},
      {"FacebookConnect", MakeDaily<QuestMonitorFacebookConnect>}};
  // An empty slot is treated like an unknown type, which keeps the monitors from reading a missing
  // questBackup.
  const auto maker = quest.questBackup ? kMakers.find(quest.questBackup->monitorType) : kMakers.end();
  return maker == kMakers.end() ? nullptr : maker->second(quest);
}

}  // namespace Corvana::Casual
