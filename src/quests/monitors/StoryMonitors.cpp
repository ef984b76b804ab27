// The quests about everything outside of the levels. What happens there counts at once.
#include "characters/PlayerNpcMatches.h"
#include "characters/messages/NpcMessage.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/rooms/RoomsSystemManager.h"
#include "foundation/Game.h"
#include "menus/Menu.h"
#include "menus/start/AppStart.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"
#include "pass/SizzlePassManager.h"
#include "quests/monitors/QuestMonitorBase.h"
#include "quests/ui/ModalQuestEventBehavior.h"

namespace Corvana::Casual {

namespace {

// The panel waits until the chat has shown what was done.
constexpr double kSecondsToShow = 2, kSecondsToShowAnswer = 0.2, kSecondsToShowPicture = 6.3, kSecondsToShowMatch = 1;

struct GameMonitor : QuestMonitorBase, IGameObserver {
  GameMonitor(PlayerQuest& quest, PlayerQuestEvent& event) : QuestMonitorBase(quest, event) {
    Game::Instance().Attach(*this);
  }
};

// --- The chat

struct QuestMonitorChat : GameMonitor {
  using GameMonitor::GameMonitor;
  void OnMessageSent(const NpcMessage& message) override {
    if (!message.IsFromNPC()) Commit(1, kSecondsToShowAnswer);
  }
};

struct QuestMonitorChathNpc : GameMonitor {
  using GameMonitor::GameMonitor;
  void OnMessageSent(const NpcMessage& message) override {
    if (!message.IsFromNPC() && message.NpcId() == MetaNumber().value_or(0)) Commit(1, kSecondsToShowAnswer);
  }
};

struct QuestMonitorCG : GameMonitor {
  using GameMonitor::GameMonitor;
  void OnMessageSent(const NpcMessage& message) override {
    if (message.IsFromNPC() && message.IsCG()) Commit(1, kSecondsToShowPicture);
  }
};

// The match counts the picture only after this.
struct QuestMonitorCGComplete : GameMonitor {
  using GameMonitor::GameMonitor;
  void OnMessageSent(const NpcMessage& message) override {
    if (!message.IsFromNPC() || !message.IsCG() || !message.Npc()) return;
    const int picturesBefore = Game::Instance().PlayerNpcMatches()->GetUnlockedPicturesNumberOfNpc(message.NpcId());
    if (picturesBefore + 1 >= message.Npc()->MaxCGs()) Commit(1, kSecondsToShowPicture);
  }
};

struct QuestMonitorTimeGateReached : GameMonitor {
  using GameMonitor::GameMonitor;
  void OnTimeGateReached(const NpcMessage*) override { Commit(1, kSecondsToShow); }
};

struct QuestMonitorTimeGateSkipped : GameMonitor {
  using GameMonitor::GameMonitor;
  void OnTimeGateSkipped() override { Commit(1, kSecondsToShow); }
};

// --- Days in a row, as the player's own clock shows them. The profile remembers the last one, for all such quests
// together: the first to hear of a start counts the day, or of a return to a game that was left open.

struct QuestMonitorLoginStreak : GameMonitor {
  QuestMonitorLoginStreak(PlayerQuest& quest, PlayerQuestEvent& event) : GameMonitor(quest, event) {
    if (!AppStart::HasHappened()) return;  // the events were late, and this day counts all the same
    Game::Instance().StepletExecuter()->DelayedCallback(NextFrame(),
                                                        WhileAlive(this, &QuestMonitorLoginStreak::OnAppStarted));
  }

  void OnFocusChange(bool hasFocus) override {
    if (hasFocus && AppStart::HasHappened()) OnAppStarted();
  }
  void OnAppStarted() override {
    if (!IsInProgress()) return;
    const DateTime today = DayOf(SecureTime::UtcNow());
    const DateTime next = DayOf(Game::Instance().LocalPlayer()->LastLoginDay()).AddDays(1);
    if (today < next) return;
    Game::Instance().NakamaCache()->SaveTogether([&] {
      if (today > next) playerQuest.SetProgress(0);
      GameSparksPlayer& player = *Game::Instance().LocalPlayer();
      player.SetLastLoginDay(SecureTime::UtcNow());
      player.Save();
      Commit(1, kSecondsToShow);
    });
    if (const auto modal = Game::Instance().Menu()->modalQuestEventBehavior) modal->Refresh();
  }

 private:
  static DateTime DayOf(UtcTime time) { return DateTime(time).ToLocal().Date(); }
};

// --- Matches and hearts

struct QuestMonitorMatch : QuestMonitorBase, IPlayerNpcMatchesObserver {
  QuestMonitorMatch(PlayerQuest& quest, PlayerQuestEvent& event) : QuestMonitorBase(quest, event) {
    Game::Instance().PlayerNpcMatches()->Attach(*this);
  }

  void OnNewMatch(PlayerNpcMatch*) override { Commit(1, kSecondsToShowMatch); }
};

struct QuestMonitorHeart : QuestMonitorBase, SizzlePassObserver {
  QuestMonitorHeart(PlayerQuest& quest, PlayerQuestEvent& event) : QuestMonitorBase(quest, event) {
    if (Game::Instance().SizzlePassManager()) ObserveThePass();
  }

  void OnHeartsReceived(int hearts) override { Commit(hearts, kSecondsToShow); }
};

// --- Rooms. Of all of them, or of the person whom the quest names.

struct QuestMonitorRooms : QuestMonitorBase {
  QuestMonitorRooms(PlayerQuest& quest, PlayerQuestEvent& event) : QuestMonitorBase(quest, event) {
    Game::Instance().RoomsSystemManager()->OnTaskCompleted.Add(
        this, [this](int npcId, int taskIndex) { UpdateProgress(npcId, taskIndex); });
  }
  void UpdateProgress(int npcId, int taskIndex) {
    const std::string_view type = playerQuest.quest.type;
    const bool isRenovation = taskIndex < Game::Instance().RoomsSystemManager()->RenovationTasksCount();
    const bool isHers = !type.ends_with("-npc") || npcId == MetaNumber().value_or(0);
    if (isHers && isRenovation == type.starts_with("renovate")) Commit(1, kSecondsToShow);
  }
};

}  // namespace

const MonitorMakers& StoryMonitors() {
  static const MonitorMakers kMakers = {{"chat", MakeMonitor<QuestMonitorChat>},
                                        {"chat-npc", MakeMonitor<QuestMonitorChathNpc>},
                                        {"cg", MakeMonitor<QuestMonitorCG>},
                                        {"cg-complete", MakeMonitor<QuestMonitorCGComplete>},
                                        {"timegate", MakeMonitor<QuestMonitorTimeGateReached>},
                                        {"timegate-skip", MakeMonitor<QuestMonitorTimeGateSkipped>},
                                        {"streak", MakeMonitor<QuestMonitorLoginStreak>},
                                        {"match", MakeMonitor<QuestMonitorMatch>},
                                        {"heart", MakeMonitor<QuestMonitorHeart>},
                                        {"renovate", MakeMonitor<QuestMonitorRooms>},
                                        {"renovate-npc", MakeMonitor<QuestMonitorRooms>},
                                        {"decorate", MakeMonitor<QuestMonitorRooms>},
                                        {"decorate-npc", MakeMonitor<QuestMonitorRooms>}};
  return kMakers;
}

}  // namespace Corvana::Casual
