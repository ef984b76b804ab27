#include "online/NakamaManagerBehaviour.h"

#include "data/database/DataAdapter.h"
#include "engine/base/Callback.h"
#include "engine/base/Preferences.h"
#include "engine/scene/Guard.h"
#include "foundation/Game.h"
#include "foundation/adapters/IdleAdapters.h"
#include "online/HeldConnection.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/LeaderboardRow.h"
#include "online/cache/Accounts.h"
#include "online/cache/NKCache.h"
#include "online/social/FacebookManagerBehaviour.h"

namespace Corvana::Casual {

COMPONENT(NakamaManagerBehaviour)

namespace {

constexpr const char* kWaitingForLink = "waitingForFacebookAccountLink";

INakamaEngine& GameServer() { return *Game::Instance().NakamaEngine(); }
NKCache& StorageCache() { return *Game::Instance().NakamaCache(); }

void TakeNames(const GameSparksPlayer& account) {
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  player.SetDisplayName(account.DisplayName());
  player.SetUserId(account.UserId());
  player.SetUserName(account.UserName());
}

}  // namespace

void NakamaManagerBehaviour::Created() {
  StorageCache().TakeOverLocalCopy();
  Game::Instance().LocalPlayer()->saveThrough = WhileAlive(this, &NakamaManagerBehaviour::SaveProfile);
  Attach(StorageCache().sync);
  StorageCache().Attach(*this);  // before any feature: they find the profile in place
  if (auto* social = Game::Instance().FacebookManager()) social->Attach(*this);
  StartSteplet(InitializeDelayed());
}

Steplet NakamaManagerBehaviour::InitializeDelayed() {
  constexpr int kFramesToWait = 5;
  for (int frame = 0; frame < kFramesToWait; ++frame) co_await EndOfFrame();
  const auto afterDisconnected = [this] {
    isConnected = false;
    observers.Raise(&INakamaManagerObserver::AfterDisconnected);
  };
  const auto beforeDisconnected = [this] {
    reconnectsAfterPause = isConnected && !StorageCache().sync.WillCloseTheConnection();
    isConnectionUnderWay = reconnectsAfterPause;
    observers.Raise(&INakamaManagerObserver::BeforeDisconnected);
  };
  GameServer().Initialize(WhileAlive(this, &NakamaManagerBehaviour::AfterConnectedCallback),
                          WhileAlive(this, afterDisconnected), WhileAlive(this, beforeDisconnected),
                          [](const std::string& debugData) { Game::Instance().debugData = debugData; });
  GameServer().ClearSessionData();
  isInitialized = true;
  if (auto* probe = Game::Instance().InternetConnectionCheckerBehavior()) {
    probe->OnConnectionAvailable.Add(this, [this] { OnConnectionAvailable(); });
  }
}

// --- The connection

void NakamaManagerBehaviour::Connect() {
  GameServer().Disconnect();
  isConnectionUnderWay = true;
  GameServer().ConnectAutoSelect();
}

// Whose progress counts is for the sync to decide, which follows. It only needs to know who the player is.
void NakamaManagerBehaviour::AfterConnectedCallback() {
  isConnected = true;
  isConnectionUnderWay = false;
  const auto raise = [this] {
    observers.Raise(&INakamaManagerObserver::AfterConnected);
    LeaderboardRow::WriteIfDue();
  };
  const auto announce = [this, raise](const NKPlayer& account) {
    if (!StorageCache().IsReady()) TakeNames(*account);
    if (!account->DisplayName().empty()) raise();
  };
  const NKPlayer saved = StorageCache().SelfFetch();
  if (saved->UserId().empty()) return GameServer().SelfFetch(WhileAlive(this, announce));
  if (!StorageCache().IsReady()) TakeNames(*saved);
  raise();
}

// The player may have played elsewhere meanwhile. An open connection comes back by itself, and a sync with it.
void NakamaManagerBehaviour::Paused(bool paused) {
  if (paused) StorageCache().WriteBackup();
  if (!paused && !std::exchange(reconnectsAfterPause, false) && StorageCache().IsReady())
    StorageCache().sync.PeriodicSync();
}

// Nothing else connects again after a loss. A connection that is under way brings its own sync, and this one would cut
// it; should it fail, the next probe has its turn.
void NakamaManagerBehaviour::OnConnectionAvailable() {
  if (std::exchange(isConnectionUnderWay, false)) return;
  if (StorageCache().IsReady() && !StorageCache().sync.IsBusy()) StorageCache().sync.PeriodicSync();
}

// --- The account

void NakamaManagerBehaviour::OnIsReady(bool) {
  const NKPlayer account = StorageCache().SelfFetch();
  if (!account->UserId().empty()) return CopyIntoLocalProfile(*account);
  Accounts::NameAsLocal(*account);
  TakeNames(*account);  // and no more: with a store that can't be read, the preferences' copy is all there is
}

void NakamaManagerBehaviour::OnAdopted(const Adopted& adopted) {
  const NKPlayer account = adopted.account ? StorageCache().SelfFetch() : nullptr;
  if (account && !account->UserId().empty()) CopyIntoLocalProfile(*account);
}

void NakamaManagerBehaviour::CopyIntoLocalProfile(const GameSparksPlayer& account) {
  GameSparksPlayer& player = *Game::Instance().LocalPlayer();
  isCopyingAccount = true;
  Guard(nullptr, [&] { TakeNames(account); });
  player.SetFacebookId("");  // which is left out after a logout
  Guard(nullptr, [&] { player.ReadMetaData(account.MetaData()); });
  isCopyingAccount = false;
  player.SetUpdatedAt(account.UpdatedAt());
  player.StoreOnLocalStorage();
  Preferences::Flush();  // a kill may have left an older copy there
  DataAdapter* data = Game::Instance().DataAdapter();
  if (!data || player.MatchCount() < 2) return;
  for (const int tutorial : {1, 2}) {
    if (!data->PlayerStore().CompletedTutorial(tutorial)) data->PlayerStore().SetCompletedTutorial(tutorial);
  }
}

// The profile's observers hear of each value as it is copied. What they save then would be half the old profile.
void NakamaManagerBehaviour::SaveProfile(GameSparksPlayer::Change change) {
  if (!isCopyingAccount) StorageCache().SaveProfile(change);
}

// --- The social login

void NakamaManagerBehaviour::OnInitialized(bool isLoggedIn) {
  if (!isLoggedIn) return;
  GameServer().ConnectAutoSelect();
  if (Preferences::HasKey(kWaitingForLink)) StartSteplet(LinkWhenConnected());  // the game was closed too early
}

void NakamaManagerBehaviour::OnAuthentication() {
  if (!Game::Instance().FacebookEngine()->IsLoggedIn()) return;
  if (!GameServer().IsConnected()) StorageCache().sync.PeriodicSync();  // it connects
  StartSteplet(LinkWhenConnected());
}

Steplet NakamaManagerBehaviour::LinkWhenConnected() {
  co_await Until([] { return GameServer().IsConnected(); });
  const auto connection = HoldConnection();  // the first sync would close it too early
  // At a start the cache isn't ready yet, and would replace the name with the saved one.
  co_await Until([] { return GameServer().IsConnected() && StorageCache().IsReady(); });
  if (!Game::Instance().FacebookEngine()->IsLoggedIn()) co_return;  // the account has ended meanwhile
  const auto named = WhileAlive(this, [](const std::string& firstName) {
    Preferences::Delete(kWaitingForLink);
    if (!firstName.empty()) {
      Game::Instance().LocalPlayer()->SetDisplayName(firstName);
      Game::Instance().LocalPlayer()->Save();
    }
    LeaderboardRow::WriteName();  // with the picture
  });
  const auto linked = [named] {
    IFacebookEngine& network = *Game::Instance().FacebookEngine();
    Game::Instance().LocalPlayer()->SetFacebookId(network.UserId());  // others find the player's picture by it
    Game::Instance().LocalPlayer()->Save();
    network.GetName(named);
  };
  const auto failed = [this](const std::string&) {
    Preferences::Delete(kWaitingForLink);
    LogInAfresh();
  };
  GameServer().LinkFacebookAccount(WhileAlive(this, linked), WhileAlive(this, failed));
}

void NakamaManagerBehaviour::OnLogout() {
  Game::Instance().LinkEngine()->Logout();
  Game::Instance().LocalPlayer()->SetFacebookId("");  // or opponents would go on to see the picture
  Game::Instance().LocalPlayer()->Save();
  LeaderboardRow::WriteName();  // without the picture
  LogInAfresh();
}

void NakamaManagerBehaviour::LogInAfresh() {
  GameServer().ClearSessionData();
  Connect();
}

}  // namespace Corvana::Casual
