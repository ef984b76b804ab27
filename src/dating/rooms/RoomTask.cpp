#include "dating/rooms/RoomTask.h"

#include <algorithm>

#include "dating/rooms/RoomsSystemManager.h"
#include "foundation/Game.h"
#include "pass/HeartMeter.h"
#include "pass/SizzlePassManager.h"
#include "platform/analytics/FirebaseHelper.h"
#include "wallet/Wallet.h"

namespace Corvana::Casual {
namespace {

constexpr const char* kAnalyticsItem = "roomRenovation";

int RewardOfStageThatEndsWith(RoomsSystemManager& rooms, int tasksDone) {
  if (tasksDone == rooms.RenovationTasksCount()) return rooms.HCRewardOnRenovationCompleted();
  return tasksDone == rooms.TasksCount() ? rooms.HCRewardOnDecorationCompleted() : 0;
}

void LogRoomTask(const Npc& npc, int taskIndex, int coins, const DoneRoomTask& done) {
  FirebaseHelper::LogSpendVirtualCurrencyEvent(coins, kAnalyticsItem, "sc", {.roomStage = taskIndex});
  FirebaseHelper::LogRoomProgressEvent(taskIndex, Game::Instance().RoomsSystemManager()->TasksCount(), npc.Name());
  for (const auto& [amount, currency] : {std::pair(done.gems, "hc"), {done.hearts, "heart"}}) {
    if (amount > 0)
      FirebaseHelper::LogEarnVirtualCurrencyEvent(amount, kAnalyticsItem, currency, {.roomStage = taskIndex});
  }
}

}  // namespace

std::optional<DoneRoomTask> PerformRoomTask(const Npc& npc, int taskIndex) {
  Game& game = Game::Instance();
  RoomsSystemManager& rooms = *game.RoomsSystemManager();
  if (!rooms.IsEnabled(npc.Id()) || !rooms.MayPerform(npc.Id(), taskIndex)) return std::nullopt;
  const RoomsSystemTaskRemoteConfig& task = rooms.GetConfigForTaskIndex(taskIndex);
  const DoneRoomTask done{
      .hearts = HeartMeter::IsCounting() ? std::max(0, task.rewardHeartsCount) : 0,
      .gems = RewardOfStageThatEndsWith(rooms, rooms.GetNpcPlayerData(npc.Id()).TasksCompletedCount() + 1)};
  // The player could pay when the work began. Whoever has less by now gives what there is.
  const int coins = std::min(task.costInSC, game.Wallet()->Coins());
  const auto mark = [&] {
    rooms.OnTaskComplete(npc.Id(), taskIndex);
    if (done.hearts > 0) ThePass().GrantHearts(done.hearts);
  };
  if (!game.Wallet()->Buy(Price::Coins(coins), {.hardCurrency = done.gems}, mark)) return std::nullopt;
  LogRoomTask(npc, taskIndex, coins, done);
  return done;
}

}  // namespace Corvana::Casual
