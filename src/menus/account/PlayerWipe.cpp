#include "menus/account/PlayerWipe.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Log.h"
#include "engine/scene/Time.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "foundation/adapters/IFirebaseDatabase.h"
#include "menus/Menu.h"
#include "online/HeldConnection.h"
#include "online/LeaderboardRow.h"
#include "online/cache/NKCache.h"
#include "platform/ModalNoticeBehaviour.h"
#include "platform/analytics/FirebaseHelper.h"

namespace Corvana::Casual {
namespace {

constexpr double kMostSecondsForDatabase = 10;  // whoever deletes an account makes no further start to do it in

// A call to the server. Its answer may come when nobody waits for it any more.
struct ServerStep {
  bool isDone = false, hasFailed = false;

  static auto Completed(const std::shared_ptr<ServerStep>& step) {
    return [step](const auto&...) { step->isDone = true; };
  }
  static NKOnFailed Failed(const std::shared_ptr<ServerStep>& step, int number) {
    return [step, number](const std::string& error) {
      Log::Error("PerformResetProgress step " + std::to_string(number) + " error: " + error);
      step->hasFailed = true;
    };
  }
};

// Later than all that was pushed before, whatever the clock says.
UtcTime TimeOfPush() {
  const UtcTime last = Game::Instance().NakamaCache()->SelfFetch()->UpdatedAt();
  return std::max(DeviceClock::UtcNow(), last + std::chrono::seconds(1));
}

// As a new one, but for its ids, and perhaps the mark of the wipe.
NKPlayer BlankProfile(UtcTime wipedAt) {
  const GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  auto blank = std::make_shared<GameSparksPlayer>(player.UserId(), std::string(AppSettings::kDefaultPlayerName));
  blank->SetUserName(player.UserName());
  blank->SetUpdatedAt(std::max(TimeOfPush(), wipedAt));
  blank->SetWipedAt(wipedAt);
  return blank;
}

Steplet Wipe(std::function<void(bool)> completed) {
  Game& game = Game::Instance();
  INakamaEngine& server = *game.NakamaEngine();
  const double deadline = Time::Real() + PlayerWipe::kMostSeconds;
  const auto isLate = [deadline] { return Time::Real() >= deadline; };
  FirebaseHelper::LogSupportGifts("playerprogress", 1, "removed");
  auto connection = HoldConnection();
  game.NakamaCache()->BeginWipe();
  co_await Until([&] { return server.IsConnected() || isLate(); });

  const auto account = std::make_shared<ServerStep>(), records = std::make_shared<ServerStep>(),
             mark = std::make_shared<ServerStep>();
  UtcTime pushedAt, wipedAt;
  const auto replaceAccount = [&](const std::shared_ptr<ServerStep>& step, int number) {
    const NKPlayer blank = BlankProfile(wipedAt);
    server.SelfUpdate(blank, ServerStep::Completed(step), ServerStep::Failed(step, number),
                      std::exchange(pushedAt, blank->UpdatedAt()));  // the mark replaces nothing but the blank one
    game.LocalPlayer()->StoreOnLocalStorage();  // that call has put the blank one into the device's second copy
  };
  if (!isLate()) {
    replaceAccount(account, 1);
    co_await Until([&] { return account->isDone || account->hasFailed || isLate(); });
  }
  if (account->isDone) {
    server.RuntimeRpc("delete_storage_user_records", "", ServerStep::Completed(records),
                      ServerStep::Failed(records, 2));
    co_await Until([&] { return records->isDone || records->hasFailed || isLate(); });
  }
  if (records->isDone) {
    wipedAt = TimeOfPush();
    replaceAccount(mark, 3);
    co_await Until([&] { return mark->isDone || mark->hasFailed || isLate(); });
  }
  connection.reset();
  if (!mark->isDone) {
    game.NakamaCache()->CancelWipe(wipedAt);
    if (game.LocalPlayer()->Rank() > 0) LeaderboardRow::WriteName();  // the server may have taken the row already
    co_return completed(false);
  }
  game.Menu()->Reset();
  game.NakamaCache()->FinishWipe();  // after a kill before it, the next start finds the mark and clears the rest
  const IFirebaseDatabase& database = *game.FirebaseEngine()->Database();
  const double end = Time::Real() + kMostSecondsForDatabase;
  co_await Until([&] { return !database.DeletionIsUnderWay() || Time::Real() >= end; });
  completed(true);
}

}  // namespace

void PlayerWipe::Perform(std::function<void(bool)> completed) {
  Game::Instance().StepletExecuter()->StartSteplet(Wipe(std::move(completed)));
}

void PlayerWipe::TellOfFailure() {
  ModalNoticeBehaviour::Open({.titleKey = "wipeFailedTitle", .textKey = "wipeFailedText"});
}

}  // namespace Corvana::Casual
