#include "duels/search/OpponentSearch.h"

#include <algorithm>

#include "data/database/DataAdapter.h"
#include "engine/base/Callback.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "foundation/FastRandom.h"
#include "foundation/Game.h"
#include "level/duel/Arena.h"
#include "level/duel/DuelConnection.h"
#include "level/duel/PlayedDuel.h"
#include "online/HeldConnection.h"
#include "online/INakamaEngine.h"
#include "online/SimpleAppUpgrade.h"
#include "opponents/AIOpponentSelecter.h"
#include "rewards/stock/BoosterCollection.h"

namespace Corvana::Casual {
namespace {

INakamaEngine& GameServer() { return *Game::Instance().NakamaEngine(); }
GameSparksPlayer& Player() { return *Game::Instance().LocalPlayer(); }
bool IsDone(int lesson) { return Game::Instance().DataAdapter()->PlayerStore().CompletedTutorial(lesson); }

// Both devices must have the level that is played.
bool IsDuelLevel(const std::string& guid) {
  const auto version = Game::Instance().DataAdapter()->LevelVersionStore().Load(Guid::Parse(guid));
  return version && version->IsMultiplayer();
}

int32_t NewSeed() { return static_cast<int32_t>(DeviceClock::UtcNow().Ticks()); }

constexpr const char* kComputerId = "AIFalse";

NKPlayer ComputerPlayer(const std::string& id, const std::string& name, int rank, float speed, float foreSight) {
  const auto player = std::make_shared<GameSparksPlayer>(id, name);
  player->SetRank(rank);
  player->SetSpeed(speed);
  player->SetForeSight(foreSight);
  return player;
}

NKPlayer Trainer() {  // of the lessons
  const auto trainer = ComputerPlayer("AI-trainer", Game::Instance().LocalizationEngine()->Get("Trainer"), 15, 8.5f, 3);
  trainer->SetFacebookId("AI-trainer");
  return trainer;
}

NKPlayer ComputerPlayerOfStrength(int strength) {  // that a developer has chosen
  if (strength == 1) return ComputerPlayer(kComputerId, "EasyAI", 15, 8.5f, 3);
  if (strength == 2) return ComputerPlayer(kComputerId, "AverageAI", 100, 8.9f, 6);
  if (strength == 3) return ComputerPlayer(kComputerId, "HardAI", 500, 9.4f, 9.6f);
  return ComputerPlayer(kComputerId, "", 0, 0, 0);
}

NKPlayer GuestOf(const Arena& arena) {
  constexpr int kRanks = 300;
  FastRandom random;
  const int speed = random.Next(5, 10) + 1, foreSight = random.Next(2, 10) + 1;
  const std::string name = Game::Instance().LocalizationEngine()->Get("Guest") + std::to_string(random.Next(200, 5000));
  const int rank = random.Next(arena.FromRank(), arena.FromRank() + kRanks);
  NKPlayer guest = ComputerPlayer(kComputerId, name, rank, static_cast<float>(speed), static_cast<float>(foreSight));
  guest->SetPlaysAnything(true);  // nobody has compared them with the player
  return guest;
}

}  // namespace

OpponentSearch::~OpponentSearch() {
  timer.Stop();
  if (!Game::Exists() || !Game::Instance().NakamaEngine() || !observer) return;
  GameServer().MatchMakeCancel();
  LeaveMatch();
}

void OpponentSearch::StartNegotiation(IChallengeNegotiatorObserver& newObserver) {
  observer = &newObserver;
  LeavePlayedDuelNow();
  StartMatchMaking();
}

void OpponentSearch::Wait(double seconds, void (OpponentSearch::*next)()) {
  timer.Stop();
  timer = Game::Instance().StepletExecuter()->DelayedCallback(Seconds(seconds), WhileAlive(this, next));
}

// --- The matchmaker -------------------------------------------------------------------------------------------------

void OpponentSearch::StartMatchMaking() {
  receivedOpponentUserInfo = receivedMatchData = receivedOpponentBooster = false;
  if (!IsDone(2) || Game::Instance().forceAILevel != 0 || !GameServer().HasServer()) return StartMatchAgainstAI();
  if (!connection) connection = HoldConnection();
  const NKMatchRequest request = Request();
  if (!GameServer().IsConnected()) {
    isWaitingForConnection = true;
    Game::Instance().NakamaManager()->Attach(*this);
    return Wait(request.timeOutSeconds, &OpponentSearch::MeetAI);
  }
  AIOpponentSelecter::Instance().SelectAIPlayer(
      *wish.levelVersion, *wish.arena, WhileAlive(this, [this](const NKPlayer& player) { selected = player; }));
  GameServer().SetOnMatchPresenceHandler(WhileAlive(this, &OpponentSearch::NKOnMatchPresence));
  GameServer().SetOnMatchDataHandler(WhileAlive(this, &OpponentSearch::NKOnMatchData));
  GameServer().MatchMake(request, WhileAlive(this, &OpponentSearch::NKMatchMakeFailed),
                         WhileAlive(this, &OpponentSearch::NKMatchJoined));
}

void OpponentSearch::AfterConnected() {
  if (!std::exchange(isWaitingForConnection, false)) return;
  timer.Stop();
  StartMatchMaking();
}

NKMatchRequest OpponentSearch::Request() const {
  constexpr int kShortestSeconds = 5, kLongestSeconds = 8;
  const std::string group = wish.arena->MatchShortCode();
  const int index = Player().ArenaLevelIndex();
  NKMatchRequest request{
      .query = "+properties.match-group:" + group,
      .stringProperties = {{"match-group", group}},
      .numericProperties = {{"arena-level-index", index}, {"game-version", SimpleAppUpgrade::MaxVersion()}},
      .timeOutSeconds = static_cast<double>(FastRandom().Next(kShortestSeconds, kLongestSeconds + 1))};
  if (Player().HasBeatenAllLevels(wish.arena->LevelCount())) {
    request.numericProperties["all-levels-beaten"] = 1;
  } else {
    request.query += " +properties.arena-level-index:" + std::to_string(index);
  }
  return request;
}

void OpponentSearch::NKMatchMakeFailed(const std::string& error) {
  if (error != "noConnection") return MeetAI();
  Game::Instance().NakamaManager()->RaiseAfterConnectRetryFailed();
  Fail();
}

void OpponentSearch::NKMatchJoined(std::shared_ptr<GameSparksChallenge> joined) {
  constexpr double kSetupSeconds = 6;
  challenge = std::move(joined);
  Wait(kSetupSeconds, &OpponentSearch::CatchMatchSetupTimeOut);
}

// Whoever doesn't answer may be found again, and again.
void OpponentSearch::CatchMatchSetupTimeOut() {
  if (std::exchange(hasBegunAnew, true)) return MeetAI();
  LeaveMatch();
  StartMatchMaking();
}

void OpponentSearch::LeaveMatch() {
  GameServer().SetOnMatchPresenceHandler(nullptr);
  GameServer().SetOnMatchDataHandler(nullptr);
  if (std::exchange(challenge, nullptr)) GameServer().LeaveMatch();
  opponent = nullptr;
}

// --- The set-up -----------------------------------------------------------------------------------------------------

void OpponentSearch::NKOnMatchPresence(const NKMatchPresence& presences) {
  if (!challenge || presences.id != challenge->challengeId) return;
  if (!presences.leave.empty()) return Fail();
  if (opponent || presences.join.empty()) return;
  opponent = presences.join.front();
  challenge->accepted.push_back(opponent);
  localPlayerIsChallenger = Player().UserId() > opponent->UserId();
  GameServer().UsersFetch({opponent->UserId()}, WhileAlive(this, &OpponentSearch::NKOnUsersFetched));
}

void OpponentSearch::NKOnUsersFetched(const std::vector<NKPlayer>& players) {
  const auto found = std::ranges::find_if(
      players, [this](const NKPlayer& player) { return opponent && player->UserId() == opponent->UserId(); });
  if (!challenge || found == players.end()) return;  // the set-up then runs out of time
  opponent->ReadMetaData((*found)->MetaData());
  opponent->SetDisplayName((*found)->DisplayName());
  opponent->SetIsOnline(true);
  receivedOpponentUserInfo = true;
  SetupMatchDetails();
  StartChallengeIfReady();
}

void OpponentSearch::SetupMatchDetails() {
  challenge->challenger = Game::Instance().LocalPlayer.Share();
  challenge->challenged = {opponent};
  challenge->challengerBooster = {wish.boosterId, 0};
  if (!localPlayerIsChallenger) return;
  const CurrentSettings& settings = AppSettings::Current();
  challenge->levelVersionGUID = wish.levelVersion->LevelVersionGUID().ToText();
  challenge->isRanked = true;
  challenge->seed = NewSeed();
  challenge->turns = settings.multiplayerPlayTurns;
  challenge->moves = settings.multiplayerPlayMovesPerTurn;
  challenge->ChooseFirstMovePlayer();
  challenge->challengerArenaLevelIndex = Player().ArenaLevelIndex();
  receivedMatchData = true;
  GameServer().SendMatchdata(MatchSetupMessage(*challenge));
}

void OpponentSearch::NKOnMatchData(const NKMatchData& received) {
  if (!challenge || !opponent || received.id != challenge->challengeId) return;
  try {
    if (received.opCode == kOpCodeMatchSetup && !localPlayerIsChallenger) return OnSetup(MatchSetupMessage(received));
    if (received.opCode == kOpCodeMatchChallengedBooster && localPlayerIsChallenger && receivedMatchData) {
      return OnAnswer(MatchChallengedBoosterMessage(received));
    }
    if (received.opCode == kOpCodeCalledOff) return MeetAI();
  } catch (const FormatError& error) {
    Log::Warning(std::string("The match is refused: ") + error.what());
    Refuse();
  }
}

void OpponentSearch::OnSetup(const MatchSetupMessage& setup) {
  const CurrentSettings& settings = AppSettings::Current();
  const bool isUsual =
      setup.turns == settings.multiplayerPlayTurns && setup.moves == settings.multiplayerPlayMovesPerTurn;
  const bool isOneOfUs = setup.firstMovePlayerId == Player().UserId() || setup.firstMovePlayerId == opponent->UserId();
  if (!isUsual || !isOneOfUs) throw FormatError("a set-up that the game doesn't make");

  // Who has won all of the arena's levels plays any of them; the other one has to win a certain one.
  const bool opponentPlaysAny = setup.challengerArenaLevelIndex >= wish.arena->LevelCount();
  const bool isOwnLevel = opponentPlaysAny && !Player().HasBeatenAllLevels(wish.arena->LevelCount());
  const std::string level = isOwnLevel ? wish.levelVersion->LevelVersionGUID().ToText() : setup.levelVersionGuid;
  if (!IsDuelLevel(level)) throw FormatError("a level that isn't on this device");

  challenge->levelVersionGUID = level;
  challenge->isRanked = setup.isRanked;
  challenge->seed = setup.seed;
  challenge->turns = setup.turns;
  challenge->moves = setup.moves;
  challenge->firstMovePlayerId = setup.firstMovePlayerId;
  challenge->challengedBooster = setup.challengerBooster;
  GameServer().SendMatchdata(MatchChallengedBoosterMessage({wish.boosterId, 0}, Player().ArenaLevelIndex(), level));
  receivedMatchData = receivedOpponentBooster = true;
  StartChallengeIfReady();
}

void OpponentSearch::OnAnswer(const MatchChallengedBoosterMessage& answer) {
  if (!IsDuelLevel(answer.challengedLevelVersionGuid)) throw FormatError("a level that isn't on this device");
  challenge->levelVersionGUID = answer.challengedLevelVersionGuid;
  challenge->challengedBooster = answer.challengedBooster;
  receivedOpponentBooster = true;
  StartChallengeIfReady();
}

// The next search would find the same two again.
void OpponentSearch::Refuse() {
  GameServer().SendMatchdata(DuelCalledOffMessage());
  MeetAI();
}

void OpponentSearch::StartChallengeIfReady() {
  if (receivedOpponentUserInfo && receivedMatchData && receivedOpponentBooster) Finish();
}

// --- The computer player --------------------------------------------------------------------------------------------

void OpponentSearch::StartMatchAgainstAI() { Wait(0.7, &OpponentSearch::MeetAI); }

void OpponentSearch::MeetAI() {
  isWaitingForConnection = false;
  LeaveMatch();
  connection = nullptr;
  const CurrentSettings& settings = AppSettings::Current();
  constexpr int kTurnsInLessons = 4;
  challenge = std::make_shared<GameSparksChallenge>();
  challenge->challengeId = "AIchallenge";
  challenge->challenger = Game::Instance().LocalPlayer.Share();
  challenge->challenged = {GetPlayerAI()};
  challenge->challengerBooster = {wish.boosterId, 0};
  challenge->challengedBooster = {Game::Instance().BoosterCollection()->GetRandomBoosterType().id, 0};
  challenge->levelVersionGUID = wish.levelVersion->LevelVersionGUID().ToText();
  challenge->isRanked = true;
  challenge->seed = NewSeed();
  challenge->moves = IsDone(1) ? settings.multiplayerPlayMovesPerTurn : 1;
  challenge->turns = IsDone(2) ? settings.multiplayerPlayTurns : kTurnsInLessons;
  challenge->ChooseFirstMovePlayer();
  Finish();
}

NKPlayer OpponentSearch::GetPlayerAI() const {
  if (!IsDone(2)) return Trainer();
  if (const int strength = Game::Instance().forceAILevel; strength != 0) return ComputerPlayerOfStrength(strength);
  if (selected) return selected;
  const MetricsGameEvent failed{.eventName = "failedToSelectFromAICycle",
                                .parameters = Data::Members{{"arena", wish.arena->Id()}}};
  IMetricsEngine& metrics = *Game::Instance().MetricsEngine();
  metrics.NewEventDesign("searchOpponent:" + failed.eventName, 1, failed.parameters);
  metrics.NewGameEvent(failed);
  return GuestOf(*wish.arena);
}

// --- The one outcome. The observer may end the search as it hears of it. --------------------------------------------

void OpponentSearch::Finish() {
  timer.Stop();
  GameServer().SetOnMatchPresenceHandler(nullptr);
  GameServer().SetOnMatchDataHandler(nullptr);
  challenge->arena = wish.arena;
  if (opponent) {
    challenge->connection =
        std::make_shared<DuelConnection>(challenge->challengeId, opponent->UserId(), std::move(connection));
  }
  challenge->duelPosition = wish.levelVersion->Position();
  for (const auto& [position, version] : wish.filteredLevelVersionsList) {  // it may be the opponent's level
    if (version->LevelVersionGUID().ToText() == challenge->levelVersionGUID) challenge->duelPosition = position;
  }
  std::exchange(observer, nullptr)->OnChallengeIsReady(std::exchange(challenge, nullptr));
}

void OpponentSearch::Fail() {
  timer.Stop();
  LeaveMatch();
  connection = nullptr;
  std::exchange(observer, nullptr)->OnChallengeNegotiationFailed();
}

}  // namespace Corvana::Casual
