#include "devtools/benchmark/AIBenchmark.h"

#include "config/DevSettings.h"
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "dating/ScreenSplashBehaviour.h"
#include "devtools/benchmark/AutoPlayResults.h"
#include "duels/search/ScreenSearchOpponentBehaviour.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "foundation/AppSettings.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "level/play/LevelPlay.h"
#include "menus/Menu.h"
#include "online/SimpleAppUpgrade.h"
#include "rewards/stock/BoosterCollection.h"

namespace Corvana::Casual {
namespace {

LevelVersionAutoPlayStore AutoPlayStore() {
  return LevelVersionAutoPlayStore(Game::Instance().DataAdapter()->GetDatabase());
}

int CurrentDataVersion() {
  SimpleAppUpgrade upgrade;
  upgrade.ReadMaxVersion();
  return upgrade.CurrentVersion();
}

class BenchmarkSearch : public StagioBase, public IChallengeNegotiator {
 public:
  explicit BenchmarkSearch(std::shared_ptr<GameSparksChallenge> challenge) : challenge(std::move(challenge)) {}

  void StartNegotiation(IChallengeNegotiatorObserver& observer) override {
    const auto answer = [this, &observer] {
      challenge ? observer.OnChallengeIsReady(challenge) : observer.OnChallengeNegotiationFailed();
    };
    Game::Instance().StepletExecuter()->DelayedCallback(Seconds(0.7), WhileAlive(this, answer));
  }

 private:
  std::shared_ptr<GameSparksChallenge> challenge;
};

}  // namespace

AIBenchmark& AIBenchmark::Instance() { return Game::Instance().Owned<AIBenchmark>(); }

bool AIBenchmark::IsEnabled() {
  const DevSettings& settings = Developer::Settings();
  return settings.author && settings.autoPlayEnabled;
}

// --- What is to be played

void AIBenchmark::Start() {
  forcedLevelVersion = nullptr;
  levelVersionList.clear();
  levelListIndexPosition = 0;
  speed = kMinSpeed;
  foreSight = kMinForeSight;
  playCount = 0;

  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(Developer::ListOfDuels());
  if (!list) return;
  for (const auto& [position, version] : data.LevelVersionStore().LoadMultiplayerPartialVersions(*list)) {
    version->SetPosition(position);
    if (position != 1) levelVersionList.push_back(version);
  }
  MoveNext();
}

void AIBenchmark::MoveNext() {
  for (size_t i = levelListIndexPosition; i < levelVersionList.size(); ++i) {
    levelListIndexPosition = i;
    if (FindSettingsToPlay(*levelVersionList[i])) {
      forcedLevelVersion = levelVersionList[i];
      return;
    }
    if (i + 1 == levelVersionList.size()) return;
    speed = kMinSpeed;
    foreSight = kMinForeSight;
  }
}

// From the current ones on. False, and they are the highest, when the level has all its results.
bool AIBenchmark::FindSettingsToPlay(const LevelVersion& levelVersion) {
  const int version = CurrentDataVersion();
  while (true) {
    playCount = AutoPlayStore().Count(levelVersion, version, speed, foreSight);
    if (playCount < kMaxPlayCount) return true;
    if (foreSight < kMaxForeSight) {
      ++foreSight;
    } else if (speed < kMaxSpeed) {
      foreSight = kMinForeSight;
      ++speed;
    } else {
      return false;
    }
  }
}

bool AIBenchmark::IsDone() const {
  if (!IsEnabled() || levelVersionList.empty()) return true;
  const bool isAtLastLevel = levelListIndexPosition + 1 >= levelVersionList.size();
  const bool hasHigherSettings = speed < kMaxSpeed && foreSight < kMaxForeSight;
  return isAtLastLevel && !hasHigherSettings && playCount >= kMaxPlayCount;
}

// --- Playing it

void AIBenchmark::ContinueOnceMenuIsOpen() {
  if (!IsEnabled()) return;
  if (levelVersionList.empty()) Start();
  if (IsDone()) return;
  Game::Instance().StepletExecuter()->DelayedCallback(
      Seconds(0.5), WhileAlive(this, [this] {
        const Menu& menu = *Game::Instance().Menu();
        if (!IsEnabled() || !menu.searchOpponentBehaviour) return;
        if (menu.screenSplash) menu.screenSplash->OnClickPlay();  // nobody is there to press it
        menu.searchOpponentBehaviour->Search(forcedLevelVersion);
      }));
}

NKPlayer AIBenchmark::GetPlayer(bool isLocal) const {
  auto player = std::make_shared<GameSparksPlayer>(isLocal ? "AITrue" : "AIFalse",
                                                   FormatIndexed("#{0} s{1} f{2}", playCount, speed, foreSight));
  player->SetSpeed(speed);
  player->SetForeSight(foreSight);
  return player;
}

std::unique_ptr<IChallengeNegotiator> AIBenchmark::MakeSearch(const DuelWish& wish) const {
  if (IsDone()) return std::make_unique<BenchmarkSearch>(nullptr);
  const BoosterCollection& boosters = *Game::Instance().BoosterCollection();
  const auto challenge = std::make_shared<GameSparksChallenge>();
  challenge->challengeId = "AIchallenge";
  challenge->challenger = GetPlayer(true);
  challenge->challenged = {GetPlayer(false)};
  challenge->challengerBooster = {boosters.GetRandomBoosterType().id, 0};
  challenge->challengedBooster = {boosters.GetRandomBoosterType().id, 0};
  challenge->arena = wish.arena;
  challenge->duelPosition = wish.levelVersion->Position();
  challenge->levelVersionGUID = wish.levelVersion->LevelVersionGUID().ToText();
  challenge->isRanked = true;
  challenge->seed = FastRandom().NextInt();
  challenge->turns = AppSettings::Current().multiplayerPlayTurns;
  challenge->moves = AppSettings::Current().multiplayerPlayMovesPerTurn;
  challenge->firstMovePlayerId = challenge->challenger->UserId();
  challenge->whenTrialIsOver = [](const LevelPlay& level) { Instance().OnDuelFinished(level); };
  return std::make_unique<BenchmarkSearch>(challenge);
}

void AIBenchmark::OnDuelFinished(const LevelPlay& level) {
  const auto save = [&](const LevelPlayPlayer& side) {
    AutoPlayStore().Save({.levelVersionGUID = Guid::Parse(level.Challenge().levelVersionGUID),
                          .score = side.Score(),
                          .aiSpeed = side.Player().Speed(),
                          .aiForeSight = side.Player().ForeSight(),
                          .playTimeStamp = DeviceClock::UtcNow()});
  };
  save(level.LocalPlayer());
  if (forcedLevelVersion->Position() > 2) save(level.RemotePlayer());
  MoveNext();
}

}  // namespace Corvana::Casual
