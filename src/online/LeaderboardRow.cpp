#include "online/LeaderboardRow.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Preferences.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/HeldConnection.h"
#include "online/INakamaEngine.h"
#include "online/cache/NKCache.h"
#include "online/social/ProfilePictureBehaviour.h"

namespace Corvana::Casual {
namespace {

constexpr const char* kIsDue = "leaderboardNameIsDue";  // the name or the rank

struct RowEvents {
  Event<> nameIsWritten;
};

void NoteDue() {
  Preferences::SetInt(kIsDue, 1);
  Preferences::Flush();
}

void WriteRow(int64_t score, NKOnLeaderboard written) {
  if (Game::Instance().NakamaCache()->IsWiping()) return;  // it would outlive the account
  const std::string socialId = ProfilePictureBehaviour::OfLocalPlayer();
  const std::string metaData = socialId.empty() ? "" : Data(Data::Members{{"facebookId", socialId}}).ToJson();
  Game::Instance().NakamaEngine()->WriteLeaderboardRecord(AppSettings::Installed().leaderboardGlobalId, score, metaData,
                                                          std::move(written), nullptr);
}

int64_t LocalRank() { return Game::Instance().LocalPlayer()->Rank(); }

// The server takes another name only with another score.
Steplet WriteAnew() {
  const auto connection = HoldConnection();
  co_await Seconds(0.2);
  // Which may bring a newer rank, or the end of the account.
  co_await Until([] { return !Game::Instance().NakamaCache()->sync.IsBusy(); });
  if (!Game::Instance().NakamaEngine()->IsConnected() || !Preferences::HasKey(kIsDue)) co_return;
  const auto nameIsWritten = [connection](const auto&) {
    Preferences::Delete(kIsDue);
    LeaderboardRow::NameIsWritten().Raise();
  };
  const auto writeRank = [nameIsWritten](const auto&) { WriteRow(LocalRank(), nameIsWritten); };
  WriteRow(LocalRank() + 1, writeRank);
}

}  // namespace

void LeaderboardRow::WriteRank() {
  const INakamaEngine* server = Game::Instance().NakamaEngine();
  NoteDue();  // until the server has it: the game may be closed before
  if (server && server->IsConnected()) WriteRow(LocalRank(), [](const auto&) { Preferences::Delete(kIsDue); });
}

void LeaderboardRow::WriteName() {
  NoteDue();
  Game::Instance().NakamaEngine()->IsConnected() ? WriteIfDue() : Game::Instance().NakamaCache()->sync.PeriodicSync();
}

void LeaderboardRow::WriteIfDue() {
  if (Preferences::HasKey(kIsDue)) Game::Instance().StepletExecuter()->StartSteplet(WriteAnew());
}

Event<>& LeaderboardRow::NameIsWritten() { return Game::Instance().Owned<RowEvents>().nameIsWritten; }

}  // namespace Corvana::Casual
