#include "opponents/MatchResult.h"

#include <algorithm>
#include <cstdint>
#include <limits>

#include "engine/base/Errors.h"

namespace Corvana::Casual {

namespace {

int WholeMember(const Data& record, std::string_view name) {
  const Data* member = record.Find(name);
  if (!member) return 0;
  const int64_t value = member->Whole();
  if (value < std::numeric_limits<int>::min() || value > std::numeric_limits<int>::max()) {
    throw FormatError("too large a number for \"" + std::string(name) + "\": " + std::to_string(value));
  }
  return static_cast<int>(value);
}

const Data& Required(const Data& record, std::string_view name) {
  const Data* member = record.Find(name);
  if (!member) throw FormatError("a duel's result without \"" + std::string(name) + "\"");
  return *member;
}

}  // namespace

MatchResult MatchResult::FromJSON(const Data& json) {
  const Data* guid = json.Find("l");
  return {.levelVersionGuid = guid ? guid->Text() : "",
          .foreSight = WholeMember(json, "f"),
          .speed = WholeMember(json, "sp"),
          .score = WholeMember(json, "sc"),
          .isWon = Required(json, "w").Whole() != 0};
}

Data MatchResult::ToJSON() const {
  Data json = Data::Members{{"w", isWon ? 1 : 0}};
  if (score > 0) json.Add("sc", score);
  if (!levelVersionGuid.empty()) json.Add("l", levelVersionGuid);
  if (foreSight > 0) json.Add("f", foreSight);
  if (speed > 0) json.Add("sp", speed);
  return json;
}

MatchResultSet::MatchResultSet(std::string levelVersion, int gameVersion)
    : levelVersion(std::move(levelVersion)), gameVersion(gameVersion) {}

MatchResultSet MatchResultSet::FromJSON(std::string_view json) {
  const Data data = Data::FromJson(json);
  const Data* guid = data.Find("levelVersion");
  MatchResultSet set(guid ? guid->Text() : "", WholeMember(data, "gameVersion"));
  const Data& results = Required(data, "m");
  if (results.IsNothing()) return set;
  for (const Data& result : results.Items()) set.AddResult(MatchResult::FromJSON(result));
  return set;
}

std::string MatchResultSet::ToJSON() const {
  Data json = Data::Members{};
  if (!levelVersion.empty()) json.Add("levelVersion", levelVersion);
  if (gameVersion > 0) json.Add("gameVersion", gameVersion);
  Data results;  // null when there are none
  for (const MatchResult& result : matchResults) results.Add(result.ToJSON());
  json.Add("m", std::move(results));
  return json.ToJson();
}

void MatchResultSet::AddResult(MatchResult result) {
  constexpr size_t kMostOfALevel = 40, kMost = 15;
  if (!levelVersion.empty() && result.score == 0) return;
  matchResults.push_back(std::move(result));
  if (matchResults.size() > (levelVersion.empty() ? kMost : kMostOfALevel)) matchResults.erase(matchResults.begin());
}

int MatchResultSet::AverageScore() const {
  int64_t total = 0;
  for (const MatchResult& result : matchResults) total += result.score;
  return matchResults.empty() ? 0 : static_cast<int>(total / std::ssize(matchResults));
}

void MatchResultSet::SortByForeSight() { std::ranges::stable_sort(matchResults, {}, &MatchResult::foreSight); }

}  // namespace Corvana::Casual
