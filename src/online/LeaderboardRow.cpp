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

// How often the name or the rank has changed since the server was told.
constexpr const char* kChanges = "leaderboardNameIsDue";

struct RowEvents {
  Event<> nameIsWritten;
};

int NoteChange() {
  const int changes = Preferences::GetInt(kChanges) + 1;
  Preferences::SetInt(kChanges, changes);
  Preferences::Flush();
  return changes;
}

// What has changed since then is still due.
void NoteWritten(int changes) {
  if (Preferences::GetInt(kChanges) == changes) Preferences::Delete(kChanges);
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
  const int changes = Preferences::GetInt(kChanges);
  if (!Game::Instance().NakamaEngine()->IsConnected() || changes == 0) co_return;
  const auto nameIsWritten = [connection, changes](const auto&) {
    NoteWritten(changes);
    LeaderboardRow::NameIsWritten().Raise();
  };
  const auto writeRank = [nameIsWritten](const auto&) { WriteRow(LocalRank(), nameIsWritten); };
  WriteRow(LocalRank() + 1, writeRank);
}

}  // namespace

void LeaderboardRow::WriteRank() {
  const INakamaEngine* server = Game::Instance().NakamaEngine();
  const int changes = NoteChange();  // until the server has it: the game may be closed before
  if (server && server->IsConnected()) WriteRow(LocalRank(), [changes](const auto&) { NoteWritten(changes); });
}

void LeaderboardRow::WriteName() {
  NoteChange();
  Game::Instance().NakamaEngine()->IsConnected() ? WriteIfDue() : Game::Instance().NakamaCache()->sync.PeriodicSync();
}

void LeaderboardRow::WriteIfDue() {
  if (Preferences::HasKey(kChanges)) Game::Instance().StepletExecuter()->StartSteplet(WriteAnew());
}

Event<>& LeaderboardRow::NameIsWritten() { return Game::Instance().Owned<RowEvents>().nameIsWritten; }

}  // namespace Corvana::Casual
