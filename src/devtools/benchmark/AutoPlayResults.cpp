#include "devtools/benchmark/AutoPlayResults.h"

#include <cmath>

#include "online/SimpleAppUpgrade.h"

namespace Corvana::Casual {
namespace {

int VersionOfData() {
  SimpleAppUpgrade upgrade;
  upgrade.ReadMaxVersion();
  return upgrade.CurrentVersion();
}

int RoundedNumber(const SqlValue& value) { return static_cast<int>(std::nearbyint(Data(value.Text()).Number())); }

}  // namespace

// Some columns hold what their names don't say: targetCollect the foresight, targetClear the speed, and isWon the
// version of the game's data.
void LevelVersionAutoPlayStore::Save(const LevelVersionAutoPlayResult& result) {
  db->ExecuteNonQuery(
      "INSERT INTO tblLevelVersionAutoPlay (levelVersionAIPlayGUID, levelVersionGUID, playTimeStamp, targetCollect, "
      "targetClear, score, movesLeft, isWon) VALUES (?, ?, ?, ?, ?, ?, 0, ?) "
      "ON CONFLICT (levelVersionAIPlayGUID) DO UPDATE SET levelVersionGUID = excluded.levelVersionGUID, "
      "playTimeStamp = excluded.playTimeStamp, targetCollect = excluded.targetCollect, "
      "targetClear = excluded.targetClear, score = excluded.score",
      {result.guid.ToText(), result.levelVersionGUID.ToText(), result.playTimeStamp.Unix(), result.aiForeSight,
       result.aiSpeed, result.score, VersionOfData()});
}

void LevelVersionAutoPlayStore::Remove(const LevelVersion& levelVersion) {
  db->ExecuteNonQuery("DELETE FROM tblLevelVersionAutoPlay WHERE levelVersionGUID = ?",
                      {levelVersion.LevelVersionGUID().ToText()});
}

int LevelVersionAutoPlayStore::Count(const LevelVersion& levelVersion, int appVersion, float speed, float foreSight) {
  const DataTable found = db->ExecuteQuery(
      "SELECT count(*) AS Plays FROM tblLevelVersionAutoPlay WHERE levelVersionGUID = ? AND isWon = ? "
      "AND CAST(targetCollect AS REAL) = ? AND CAST(targetClear AS REAL) = ?",
      {levelVersion.LevelVersionGUID().ToText(), appVersion, foreSight, speed});
  return found.rows.empty() ? 0 : found.rows[0]["Plays"].Int();
}

MatchResultSet LevelVersionAutoPlayStore::GetStrengthResultSet(const std::string& levelVersionGuid, int appVersion) {
  MatchResultSet strengths(levelVersionGuid, SimpleAppUpgrade::MaxVersion());
  const DataTable found = db->ExecuteQuery(
      "SELECT targetCollect, avg(score) AS avgScore FROM tblLevelVersionAutoPlay "
      "WHERE isWon = ? AND levelVersionGUID = ? GROUP BY CAST(targetCollect AS REAL)",
      {appVersion, levelVersionGuid});
  for (const DataRow& row : found.rows) {
    strengths.AddResult({.foreSight = RoundedNumber(row["targetCollect"]), .score = RoundedNumber(row["avgScore"])});
  }
  return strengths;
}

}  // namespace Corvana::Casual
