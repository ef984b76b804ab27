/*
 * Reads the top of the global leaderboard and lays it out in rows. A connection, an opened screen
 * or a newly written name leads to AfterConnected, which requests the records; the answer rebuilds
 * the whole list in OnLeaderboardRead, and a failure leads to a delayed retry. The first rows are
 * fixed nodes of the scene, and further ones are copied from a template and destroyed before the
 * next answer is laid out.
 */
#include "menus/profile/ScreenLeaderboardBehaviour.h"

#include "data/player/GameSparksPlayer.h"
#include "engine/base/Callback.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "online/HeldConnection.h"
#include "online/LeaderboardRow.h"
#include "online/cache/NKCache.h"

namespace Corvana::Casual {

// --- A row

COMPONENT(LeaderboardItemBehaviour)

namespace {

// Players write these texts themselves. One that is broken costs only its own picture.
std::string SocialIdIn(const std::string& metaData) {
  try {
    const Data data = metaData.empty() ? Data() : Data::FromJson(metaData);
    const Data* id = data.Find("facebookId");
    // A missing ID or one that isn't text ends like broken JSON, as an empty ID, and the row keeps
    // its other texts.
    return id && id->IsText() ? id->Text() : "";
  } catch (const GameError&) {
    return "";
  }
}

}  // namespace

void LeaderboardItemBehaviour::Describe(Binder& b) {
  FIELDS(LeaderboardItemBehaviour, positionText, nameText, rankText, avatar);
}

void LeaderboardItemBehaviour::Configure(const NKLeaderboardRecord& record) {
  // Ranks in the records count from zero: rank 0 is shown as place 1. The label called rankText
  // gets the score.
  positionText->text = std::to_string(record.rank + 1);
  rankText->text = std::to_string(record.score);
  nameText->text = EscapeMarkup(record.handle);
  avatar->Show(SocialIdIn(record.metaData));
}

// --- The list

COMPONENT(ScreenLeaderboardBehaviour)

void ScreenLeaderboardBehaviour::Describe(Binder& b) {
  FIELDS(ScreenLeaderboardBehaviour, scrollRect, notice, items, rankOfMe, itemMe);
  OPERATIONS(ScreenLeaderboardBehaviour, Hide);
}

void ScreenLeaderboardBehaviour::Created() {
  Game& game = Game::Instance();
  game.NakamaManager()->Attach(*this);
  LeaderboardRow::NameIsWritten().Add(this, [this] { AfterConnected(); });
  // The connection may be older than this screen. The list is then read at once, provided the
  // player already has an ID to find their own row by.
  if (game.NakamaEngine()->IsConnected() && !game.LocalPlayer()->UserId().empty()) AfterConnected();
}

void ScreenLeaderboardBehaviour::Show() {
  if (!popUp.Show([this] { Hide(); })) return;
  Game& game = Game::Instance();
  game.NakamaEngine()->IsConnected() ? AfterConnected() : game.NakamaCache()->sync.PeriodicSync();  // which connects
  popUp.Run(ScrollToEnd());
}

Steplet ScreenLeaderboardBehaviour::ScrollToEnd() {
  // Waits until the frame is over, so that rows switched on or copied during it are in place
  // before the scrolling.
  co_await EndOfFrame();
  scrollToSceneNode ? scrollRect->ScrollTo(*scrollToSceneNode) : scrollRect->SetVerticalPosition(1);
}

void ScreenLeaderboardBehaviour::AfterConnected() {
  constexpr int kRows = 25;
  const auto connection = HoldConnection();  // a sync that is over would cut it before the answer
  // The callback keeps its copy of the connection, which is thereby held for as long as the
  // callback exists.
  const auto read = [this, connection](const auto& records) { OnLeaderboardRead(records); };
  const auto failed = [this](const std::string&) { OnLeaderboardReadFailed(); };
  Game::Instance().NakamaEngine()->ListLeaderboardRecords(AppSettings::Installed().leaderboardGlobalId, kRows, "",
                                                          WhileAlive(this, read), WhileAlive(this, failed));
}

void ScreenLeaderboardBehaviour::OnLeaderboardReadFailed() {
  // A hidden screen doesn't retry; Show requests the list again anyway.
  if (Owner().IsActiveInHierarchy()) StartSteplet(DelayedLoadLeaderboard());
}

Steplet ScreenLeaderboardBehaviour::DelayedLoadLeaderboard() {
  constexpr int kMaxRetries = 3;  // in the life of this screen
  co_await Seconds(1);
  // Checked after the pause, since the connection can be lost meanwhile. An attempt that is given
  // up here doesn't use up a retry.
  if (retryCount >= kMaxRetries || !Game::Instance().NakamaEngine()->IsConnected()) co_return;
  ++retryCount;
  AfterConnected();
}

void ScreenLeaderboardBehaviour::OnLeaderboardRead(const std::vector<NKLeaderboardRecord>& records) {
  // Row appends copies without looking for old ones, so those of the last answer have to go first.
  // Fixed rows are only hidden, as they are used again.
  for (const auto& copy : std::exchange(copies, {})) copy->Owner().Destroy();
  for (const auto& row : items) row->Owner().SetActive(false);
  itemMe->Owner().SetActive(false);
  // Must not go on pointing at a row of the last answer, which may just have been destroyed.
  scrollToSceneNode = nullptr;
  for (size_t i = 0; i < records.size(); ++i) {
    LeaderboardItemBehaviour& row = Row(i);
    row.Owner().SetActive(true);
    row.Configure(records[i]);
    if (records[i].ownerId != Game::Instance().LocalPlayer()->UserId()) continue;
    scrollToSceneNode = &row.Owner();
    itemMe->Owner().SetActive(true);
    itemMe->Configure(records[i]);
  }
  const int myRank = Game::Instance().LocalPlayer()->Rank();
  rankOfMe->Say("leaderboardMyRank", std::to_string(myRank));
  // The separate line with the rank is for players who have one but aren't among the records read.
  rankOfMe->Owner().SetActive(!records.empty() && !scrollToSceneNode && myRank > 0);
  records.empty() ? notice->Say("leaderboardEmpty") : notice->Owner().SetActive(false);
  if (popUp.IsVisible()) popUp.Run(ScrollToEnd());
}

LeaderboardItemBehaviour& ScreenLeaderboardBehaviour::Row(size_t index) {
  // The last item is the template. With four items, indexes 0 to 2 use the fixed rows and 3
  // onwards get copies, so 25 records make 22 of them. The list has to hold at least the template,
  // or the subtraction wraps around.
  const size_t fixedRows = items.size() - 1;
  if (index < fixedRows) return *items[index];
  const Node& blueprint = items.back()->Owner();
  Node& copy = blueprint.Copy();
  copy.SetName(blueprint.Name());
  copy.SetParent(blueprint.Parent(), Keep::LocalPlace);
  copies.push_back(copy.Get<LeaderboardItemBehaviour>());
  return *copies.back();
}

}  // namespace Corvana::Casual
