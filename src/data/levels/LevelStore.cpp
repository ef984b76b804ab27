/*
 * Reads levels from the database and writes their names back. The full load gets one joined result
 * and folds the neighbouring rows of a level into one object, so it relies on the sort order of
 * the query. The lookups of a single level fill in only its GUID and name and leave authors and
 * lists empty.
 */
#include "data/levels/LevelStore.h"

#include <algorithm>

namespace Corvana::Casual {
using namespace Engine;
namespace {

std::optional<Level> FirstLevel(const DataTable& found) {
  if (found.rows.empty()) return std::nullopt;
  Level level;
  level.levelGUID = Guid::Parse(found.rows[0]["levelGUID"].Text());
  level.name = found.rows[0]["name"].Text();
  return level;
}

}  // namespace

// Levels come in descending order of name. The inner join needs at least one version, so a level
// without any gives no row.
std::vector<Level> LevelStore::Load() {
  // One row for each author and list of a level.
  const DataTable found = db->ExecuteQuery(
      "SELECT List.name AS LevelListName, Selection.Position, Level.name AS levelName, Level.levelGUID, User.userGUID, "
      "User.name AS userName, (SELECT MAX(modifiedAt) FROM tblLevelVersion WHERE levelGUID = Level.levelGUID) "
      "AS lastLevelVersionModifiedAt "
      "FROM tblLevel Level INNER JOIN tblLevelVersion LevelVersion ON LevelVersion.levelGUID = Level.levelGUID "
      "LEFT JOIN tblUser User ON User.userGUID = LevelVersion.userGUID "
      "LEFT JOIN tblLevelListSelection Selection ON Selection.levelVersionGUID = LevelVersion.levelVersionGUID "
      "LEFT JOIN tblLevelList List ON List.levelListGUID = Selection.levelListGUID "
      "GROUP BY Level.levelGUID, User.userGUID, List.levelListGUID "
      "ORDER BY Level.name DESC, Level.levelGUID, User.name, User.userGUID, List.name, Selection.Position");
  std::vector<Level> levels;
  for (const DataRow& row : found.rows) {
    const Guid levelGUID = Guid::Parse(row["levelGUID"].Text());
    // Sorting by GUID after the name keeps the rows of a level together even when two levels share
    // a name. That is why a look at the last level is enough.
    if (levels.empty() || levels.back().levelGUID != levelGUID) {
      Level& started = levels.emplace_back();
      started.levelGUID = levelGUID;
      started.name = row["levelName"].Text();
      started.lastVersionModification = UtcTime::FromUnix(row["lastLevelVersionModifiedAt"].Whole());
    }
    Level& level = levels.back();
    // The user is null when a version's author has no row of his own; the level still appears,
    // without that author.
    if (!row["userGUID"].IsNull()) {
      User author;
      author.userGUID = Guid::Parse(row["userGUID"].Text());
      author.name = row["userName"].Text();
      if (level.authors.empty() || level.authors.back().userGUID != author.userGUID) level.AddAuthor(author);
    }
    if (const std::string list = row["LevelListName"].Text(); !row["LevelListName"].IsNull()) {
      // Unlike authors, a list can return later: two authors on list A give the rows (X, A) and
      // (Y, A). The second is dropped, so the position of the first row stays.
      const bool known = std::any_of(level.onLists.begin(), level.onLists.end(),
                                     [&](const LevelListSelection& each) { return each.listName == list; });
      if (!known) level.AddList(list, row["Position"].Int());
    }
  }
  return levels;
}

std::optional<Level> LevelStore::Load(const Guid& levelGUID) {
  return FirstLevel(db->ExecuteQuery("SELECT levelGUID, name FROM tblLevel WHERE levelGUID = ?", {levelGUID.ToText()}));
}

std::optional<Level> LevelStore::GetLevelVersionLevel(const LevelVersion& version) {
  return FirstLevel(db->ExecuteQuery(
      "SELECT Level.levelGUID, Level.name FROM tblLevel Level "
      "INNER JOIN tblLevelVersion Version ON Version.levelGUID = Level.levelGUID WHERE Version.levelVersionGUID = ?",
      {version.LevelVersionGUID().ToText()}));
}

void LevelStore::Save(const Level& level) {
  // An existing GUID gets the new name in place, so callers need no test with Exists() first.
  db->ExecuteNonQuery(
      "INSERT INTO tblLevel (levelGUID, name) VALUES (?, ?) ON CONFLICT (levelGUID) DO UPDATE SET name = excluded.name",
      {level.levelGUID.ToText(), level.name});
}

bool LevelStore::Exists(const Level& level) { return Load(level.levelGUID).has_value(); }

}  // namespace Corvana::Casual
