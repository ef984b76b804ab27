/*
 * Finds a computer opponent through a chain of server requests in which each reply starts the next
 * step: the player's last matches, the scores on one or two levels, then the strengths of the
 * computer players there. The last matches and the strength cycle are requested on connecting and
 * kept for later selections; a selection that needs one of them too early sets a waiting flag, and
 * the reply carries it on. The callback is called nowhere but in Answer. After a duel the cycle
 * index moves on, and the score goes into the sets that the selection prepared, so without a
 * selection nothing is recorded.
 */
#include "opponents/AIOpponentSelecter.h"

#include <algorithm>
#include <cmath>

#include "engine/base/Log.h"
#include "foundation/AppSettings.h"
#include "level/duel/Arena.h"
#include "online/INakamaEngine.h"
#include "online/SimpleAppUpgrade.h"
#include "opponents/Playing.h"

namespace Corvana::Casual {

namespace {

constexpr int kInitialCycleIndexMax = 13;  // the cycle's later entries repeat, from this one on
constexpr int kMaxRequestAttempts = 2;
constexpr const char* kLastPlayed = "lastPlayed";

INakamaEngine& Server() { return *Game::Instance().NakamaEngine(); }
GameSparksPlayer& LocalPlayer() { return *Game::Instance().LocalPlayer(); }

// Serves reads and writes alike: a read needs only the key, a write brings the value too.
NKStorageRecord MatchRecord(std::string key, std::string value = "") {
  return {.bucket = "cc",
          .collection = "matches",
          .record = std::move(key),
          .recordValue = std::move(value),
          .userId = LocalPlayer().UserId()};
}
std::string KeyOfLevel(const std::string& guid) { return "levelVersion" + guid; }

}  // namespace

AIOpponentSelecter& AIOpponentSelecter::Instance() { return Game::Instance().Owned<AIOpponentSelecter>(); }

void AIOpponentSelecter::Init() {
  if (isAttached || !AppSettings::Installed().opponentsByStrength) return;
  isAttached = true;
  Game::Instance().NakamaManager()->Attach(*this);
  Playing().Attach(*this);
  // If the connection already stands, its notice may have gone out before Attach, so the first
  // requests are started here.
  if (Server().IsConnected()) AfterConnected();
}

// Runs the handling of a reply and turns a GameError from it into an answer without a player, so
// that the caller of SelectAIPlayer isn't left waiting.
template <class Use>
void AIOpponentSelecter::UseReply(Use use) {
  try {
    use();
  } catch (const GameError& error) {
    Log::Warning(std::string("The choice of an opponent gets an answer that it can't read: ") + error.what());
    Answer(nullptr);
  }
}

// --- What the server knows ------------------------------------------------------------------------------------------

void AIOpponentSelecter::AfterConnected() {
  getCycleAttempts = getPlayerLastMatchesAttempts = 0;
  GetAICycle();
  GetPlayerLastMatches();
}

void AIOpponentSelecter::GetAICycle() {
  ++getCycleAttempts;
  isFetchingCycle = true;
  Server().RuntimeRpc(
      "get_ai_cycle", "",
      WhileAlive(this, [this](const std::string&, const std::string& reply) { UseReply([&] { OnAICycle(reply); }); }),
      WhileAlive(this, [this](const std::string&) {
        isFetchingCycle = false;
        // The first failure finds the counter at 1 and asks again, the second finds it at 2 and
        // gives up. Only then does a waiting selection end.
        if (getCycleAttempts < kMaxRequestAttempts) return GetAICycle();
        if (waitsForCycle) Answer(nullptr);
      }));
}

// It is the first list that holds something, whatever its name.
void AIOpponentSelecter::OnAICycle(const std::string& reply) {
  // Cleared before anything can throw; otherwise GetAIStrength would go on waiting for a request
  // that is over.
  isFetchingCycle = false;
  std::vector<float> cycle;
  const Data lists = Data::FromJson(reply);
  for (const auto& [name, list] : lists.Fields()) {
    // Empty lists are passed over: {"a": [], "b": [0.8, 1.1]} gives the cycle 0.8, 1.1.
    if (!list.IsList() || !cycle.empty()) continue;
    for (const Data& multiplier : list.Items()) cycle.push_back(static_cast<float>(multiplier.Number()));
  }
  if (cycle.empty()) throw FormatError("a strength cycle without a strength");
  // Replaced only after the whole reply was read, so a bad one leaves the earlier cycle in place.
  strengthCycle = std::move(cycle);
  if (std::exchange(waitsForCycle, false)) GetAIStrength();
}

void AIOpponentSelecter::GetPlayerLastMatches() {
  ++getPlayerLastMatchesAttempts;
  // Bound to this object and not to the selection, because the matches serve later selections as
  // well.
  Server().StorageRead({MatchRecord(kLastPlayed)},
                       WhileAlive(this,
                                  [this](const std::vector<NKStorageRecord>& records) {
                                    // A player without a record gets an empty set. That differs
                                    // from no set at all, which means that nothing was read yet
                                    // and keeps RecordResult from writing.
                                    const bool isNew = records.empty() || records[0].recordValue == "{}";
                                    UseReply([&] {
                                      matchesLast =
                                          isNew ? MatchResultSet() : MatchResultSet::FromJSON(records[0].recordValue);
                                      if (std::exchange(waitsForMatches, false)) MeasurePlayer();
                                    });
                                  }),
                       WhileAlive(this, [this](const std::string&) {
                         if (getPlayerLastMatchesAttempts < kMaxRequestAttempts) return GetPlayerLastMatches();
                         if (waitsForMatches) Answer(nullptr);
                       }));
}

// --- Selecting ------------------------------------------------------------------------------------------------------

void AIOpponentSelecter::SelectAIPlayer(const LevelVersion& levelVersion, const Arena& ofArena,
                                        OnAIOpponentSelected whenSelected) {
  // Ends a selection that is still open with its own callback, before the new callback takes that
  // place.
  Answer(nullptr);
  opponentSelectedCallback = std::move(whenSelected);
  if (!isAttached) return Answer(nullptr);
  levelVersionGuid = levelVersion.LevelVersionGUID().ToText();
  // Only the address is kept, so the arena has to live until the answer.
  arena = &ofArena;
  // The scores of the former level must not be stored under the new level's key.
  currentLevelVersionResultSet.reset();
  if (matchesLast) return MeasurePlayer();
  waitsForMatches = true;
  getPlayerLastMatchesAttempts = 0;
  GetPlayerLastMatches();
}

void AIOpponentSelecter::MeasurePlayer() {
  // Without any match there is nothing to read. The score 0 makes the target 0 too, whatever the
  // multiplier, and the empty set lets the first result be recorded.
  if (!matchesLast->Results().empty()) return GetScoresOfLevels();
  currentLevelVersionResultSet = MatchResultSet(levelVersionGuid);
  playerStrength = {levelVersionGuid, 0};
  GetAIStrength();
}

void AIOpponentSelecter::Answer(std::shared_ptr<GameSparksPlayer> player) {
  // Replies bound to the selection are dropped from here on. The callback is moved out before it
  // is called, so it can't be called twice and may itself start a new selection.
  selection.Restart();
  waitsForMatches = waitsForCycle = false;
  if (const OnAIOpponentSelected answer = std::exchange(opponentSelectedCallback, nullptr)) answer(std::move(player));
}

// A player who is new to the level is measured by the one before.
void AIOpponentSelecter::GetScoresOfLevels() {
  std::vector<NKStorageRecord> wanted{MatchRecord(KeyOfLevel(levelVersionGuid))};
  const std::vector<MatchResult>& last = matchesLast->Results();
  // Searched from the back: with the matches A, B, B and B as the current level, A is found.
  const auto previous = std::find_if(last.rbegin(), last.rend(),
                                     [&](const MatchResult& r) { return r.levelVersionGuid != levelVersionGuid; });
  if (previous != last.rend()) wanted.push_back(MatchRecord(KeyOfLevel(previous->levelVersionGuid)));
  Server().StorageRead(
      wanted,
      WhileAlive(selection,
                 [this](const std::vector<NKStorageRecord>& records) { UseReply([&] { ChooseReference(records); }); }),
      WhileAlive(selection, [this](const std::string&) { Answer(nullptr); }));
}

void AIOpponentSelecter::ChooseReference(const std::vector<NKStorageRecord>& records) {
  constexpr size_t kEnoughResults = 3;
  MatchResultSet current(levelVersionGuid), previous;
  for (const NKStorageRecord& record : records) {
    // Sorted by the level named in the record and not by its place in the reply, since either
    // record may be missing. A missing one leaves its set empty.
    MatchResultSet set = MatchResultSet::FromJSON(record.recordValue);
    (set.LevelVersionGuid() == levelVersionGuid ? current : previous) = std::move(set);
  }
  // Two results here and some on the previous level: the previous one counts. With three here, or
  // none there, the current level does.
  const bool isNewHere = current.Results().size() < kEnoughResults && !previous.Results().empty();
  const MatchResultSet& reference = isNewHere ? previous : current;
  // Level and score come from the same set, because the computer players' scores are then
  // requested for that level. This has to precede the move below, as reference may be current
  // itself.
  playerStrength = {reference.LevelVersionGuid(), reference.AverageScore()};
  currentLevelVersionResultSet = std::move(current);
  GetAIStrength();
}

void AIOpponentSelecter::GetAIStrength() {
  if (strengthCycle.empty()) {
    // The flag makes OnAICycle come back here. A request under way is enough; otherwise a new one
    // starts with all its attempts.
    waitsForCycle = true;
    if (isFetchingCycle) return;
    getCycleAttempts = 0;
    return GetAICycle();
  }
  const Data payload =
      Data::Members{{"levelVersion", playerStrength.levelVersionGuid}, {"gameVersion", SimpleAppUpgrade::MaxVersion()}};
  Server().RuntimeRpc(
      "get_ai_strength", payload.ToJson(),
      WhileAlive(selection,
                 [this](const std::string&, const std::string& reply) { UseReply([&] { OnAIStrength(reply); }); }),
      WhileAlive(selection, [this](const std::string&) { Answer(nullptr); }));
}

// The weakest who makes as many points as the player is to meet.
void AIOpponentSelecter::OnAIStrength(const std::string& reply) {
  if (reply.empty()) return Answer(nullptr);  // nobody has measured this level
  MatchResultSet strengths = MatchResultSet::FromJSON(reply);
  if (strengths.Results().empty()) return Answer(nullptr);
  strengths.SortByForeSight();

  const int length = static_cast<int>(strengthCycle.size());
  // The stored index may come from a longer cycle. With 10 entries an index of 12 becomes 9; with
  // 20 entries an index of 20 becomes 13. The cycle can't be empty here, since GetAIStrength waits
  // for it.
  if (LocalPlayer().AICycleIndex() >= length)
    LocalPlayer().SetAICycleIndex(std::min(kInitialCycleIndexMax, length - 1));
  strengthMultiplier = strengthCycle[static_cast<size_t>(std::max(LocalPlayer().AICycleIndex(), 0))];
  // With a multiplier of 1.2 and a score of 500 the target is 600; of players who score 400, 650
  // and 900, in order of foresight, the one with 650 is taken. If nobody reaches it, the last in
  // that order is.
  const auto target = std::nearbyint(strengthMultiplier * static_cast<float>(playerStrength.score));
  const std::vector<MatchResult>& all = strengths.Results();
  const auto found = std::ranges::find_if(all, [&](const MatchResult& r) { return r.score >= target; });
  const MatchResult& chosen = found == all.end() ? all.back() : *found;
  // Reported before the answer, whose callback may start another selection and change the fields
  // that the report reads.
  ReportSelected(chosen, found == all.end());
  Answer(MakePlayer(chosen.foreSight));
}

std::shared_ptr<GameSparksPlayer> AIOpponentSelecter::MakePlayer(int foreSight) const {
  FastRandom& random = Playing().Random();
  const std::string name = Game::Instance().LocalizationEngine()->Get("Guest") + std::to_string(random.Next(200, 5000));
  auto player = std::make_shared<GameSparksPlayer>(kCycleAIUserId, name);
  player->SetSpeed(static_cast<float>(random.Next(6, 10) + 1));
  player->SetForeSight(static_cast<float>(foreSight));
  const int from = arena->FromRank();
  // The rank's span grows with the arena: from 0 the bounds are 0 and 15, from 40 they are 40 and
  // 80, from 100 they are 100 and 400.
  const int ranks = from < 1 ? 15 : from > 99 ? 300 : from;
  player->SetRank(random.Next(from, from + ranks));
  return player;
}

void AIOpponentSelecter::ReportSelected(const MatchResult& chosen, bool smartEnoughAINotFound) const {
  IMetricsEngine* metrics = Game::Instance().MetricsEngine();
  if (!metrics) return;
  MetricsGameEvent event{.eventName = "searchOpponentSelectedAI"};
  event.AddParam("arena", arena->Id());
  event.AddParam("cycleIndex", LocalPlayer().AICycleIndex());
  event.AddParam("playerStrength", playerStrength.score);
  event.AddParam("AIStrength", chosen.score);
  event.AddParam("AIForeSight", static_cast<float>(chosen.foreSight));
  event.AddParam("smartEnoughAINotFound", smartEnoughAINotFound);
  metrics->NewEventDesign("searchOpponent:selectedAI", 1, event.parameters);
  metrics->NewGameEvent(event);
}

// --- After a duel ---------------------------------------------------------------------------------------------------

void AIOpponentSelecter::OnGameFinished(bool fullMatchCompleted) {
  if (!Playing().Challenge().IsMultiplayer()) return;
  // MakePlayer gives this id to its players, and here it tells them from other opponents. The
  // index moves on even if the match wasn't completed; the result is recorded only if it was.
  if (Playing().RemotePlayer().Player().UserId() == kCycleAIUserId) {
    const int length = static_cast<int>(strengthCycle.size());
    const int next = LocalPlayer().AICycleIndex() + 1;
    // With 20 entries, 19 is followed by 13, so 13 to 19 go round. With 10 entries the index stays
    // at 9. The inner max keeps the upper bound of the clamp from falling below 0 while no cycle
    // is there.
    LocalPlayer().SetAICycleIndex(next < length ? next : std::clamp(kInitialCycleIndexMax, 0, std::max(length - 1, 0)));
    LocalPlayer().Save();
  }
  if (fullMatchCompleted) RecordResult();
}

// Only into what was read: else the results of earlier duels would be lost.
void AIOpponentSelecter::RecordResult() {
  if (!matchesLast || !currentLevelVersionResultSet) return;
  if (Playing().Challenge().levelVersionGUID != levelVersionGuid) return;  // the opponent's level was played
  const int score = Playing().LocalPlayer().Score();
  // A draw is stored as not won.
  const bool isWon = score > Playing().RemotePlayer().Score();
  matchesLast->AddResult({.levelVersionGuid = levelVersionGuid, .isWon = isWon});
  currentLevelVersionResultSet->AddResult({.score = score, .isWon = isWon});
  Server().StorageWrite({MatchRecord(KeyOfLevel(levelVersionGuid), currentLevelVersionResultSet->ToJSON())}, nullptr,
                        nullptr);
  Server().StorageWrite({MatchRecord(kLastPlayed, matchesLast->ToJSON())}, nullptr, nullptr);
}

}  // namespace Corvana::Casual
