/*
 * Keeps play lists in the SQLite database: one table names the lists, the other ties a level
 * version to a position on a list. The lists returned here carry only GUID and name; their
 * versions must be filled in by someone else. Changes go to the database alone and leave the
 * LevelList objects passed in as they were. SyncListVersions is the exception in what it reads: it
 * compares the versions held in those objects.
 */
#include "data/levels/LevelListStore.h"

#include "data/database/DatabaseSettings.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// Every query whose rows come here must select both columns.
LevelList ReadList(const DataRow& row) { return {Guid::Parse(row["levelListGUID"].Text()), row["name"].Text()}; }

std::optional<LevelList> First(const DataTable& found) {
  return found.rows.empty() ? std::nullopt : std::optional(ReadList(found.rows[0]));
}

}  // namespace

LevelListStore::LevelListStore() : db(std::make_shared<SqliteDatabase>(DatabaseSettings::kConnectionString, false)) {}

std::optional<LevelList> LevelListStore::Load(const std::string& listName) {
  return First(db->ExecuteQuery("SELECT levelListGUID, name FROM tblLevelList WHERE name = ?", {listName}));
}

std::optional<LevelList> LevelListStore::Load(const Guid& levelListGUID) {
  // GUIDs are compared as text, so queries must use the same ToText form that the inserts write.
  return First(db->ExecuteQuery("SELECT levelListGUID, name FROM tblLevelList WHERE levelListGUID = ?",
                                {levelListGUID.ToText()}));
}

std::vector<LevelList> LevelListStore::LoadLists() {
  std::vector<LevelList> lists;
  const DataTable found = db->ExecuteQuery("SELECT levelListGUID, name FROM tblLevelList ORDER BY name");
  for (const DataRow& row : found.rows) lists.push_back(ReadList(row));
  return lists;
}

// Makes the GUID itself, and returns a list with the same GUID as the new row. It doesn't look
// whether the name is already in use.
LevelList LevelListStore::CreateList(const std::string& listName) {
  const LevelList list(Guid::New(), listName);
  db->ExecuteNonQuery("INSERT INTO tblLevelList (levelListGUID, name) VALUES (?, ?)",
                      {list.LevelListGUID().ToText(), listName});
  return list;
}

bool LevelListStore::Exists(int position, const LevelList& list) {
  return !db->ExecuteQuery("SELECT 1 FROM tblLevelListSelection WHERE levelListGUID = ? AND Position = ?",
                           {list.LevelListGUID().ToText(), position})
              .rows.empty();
}

bool LevelListStore::Exists(const LevelVersion& version, const LevelList& list) {
  return !db->ExecuteQuery("SELECT 1 FROM tblLevelListSelection WHERE levelListGUID = ? AND levelVersionGUID = ?",
                           {list.LevelListGUID().ToText(), version.LevelVersionGUID().ToText()})
              .rows.empty();
}

// The lowest position if the version is on the list more than once, and 0 if it isn't there.
// Positions begin at 1, so 0 can't be mistaken for one.
int LevelListStore::GetVersionPosition(const LevelVersion& version, const LevelList& list) {
  const DataTable found = db->ExecuteQuery(
      "SELECT Position FROM tblLevelListSelection WHERE levelListGUID = ? AND levelVersionGUID = ? ORDER BY Position",
      {list.LevelListGUID().ToText(), version.LevelVersionGUID().ToText()});
  return found.rows.empty() ? 0 : found.rows[0]["Position"].Int();
}

// A list appears once for each position at which it has the version, so it may come repeatedly.
std::vector<LevelListPosition> LevelListStore::GetLevelVersionLists(const LevelVersion& version) {
  std::vector<LevelListPosition> lists;
  const DataTable found = db->ExecuteQuery(
      "SELECT List.levelListGUID, List.name, Selection.Position FROM tblLevelListSelection Selection "
      "INNER JOIN tblLevelList List ON List.levelListGUID = Selection.levelListGUID "
      "WHERE Selection.levelVersionGUID = ? ORDER BY List.name",
      {version.LevelVersionGUID().ToText()});
  for (const DataRow& row : found.rows) lists.push_back({ReadList(row), row["Position"].Int()});
  return lists;
}

// Null for a free position. The list's row gives only the GUID; the version itself is loaded
// through the caller's store.
std::shared_ptr<LevelVersion> LevelListStore::GetLevelVersionOnListPosition(const LevelList& list, int position,
                                                                            LevelVersionStore& versions) {
  const DataTable found =
      db->ExecuteQuery("SELECT levelVersionGUID FROM tblLevelListSelection WHERE levelListGUID = ? AND Position = ?",
                       {list.LevelListGUID().ToText(), position});
  return found.rows.empty() ? nullptr : versions.Load(Guid::Parse(found.rows[0]["levelVersionGUID"].Text()));
}

// Puts the version at the position and replaces what is there; nothing is moved up to make room.
// Position 0 stands for no place and does nothing.
void LevelListStore::AddToList(const LevelVersion& version, const LevelList& list, int position) {
  if (position == 0) return;
  if (Exists(position, list)) {
    Log::Info("Position " + std::to_string(position) + " exists on list");
    db->ExecuteNonQuery(
        "UPDATE tblLevelListSelection SET levelVersionGUID = ? WHERE levelListGUID = ? AND Position = ?",
        {version.LevelVersionGUID().ToText(), list.LevelListGUID().ToText(), position});
  } else {
    Log::Info("Position " + std::to_string(position) + " is not on list");
    InsertVersionRecord(version, list, position);
    Log::Info("Added levelversion: " + version.AuthorComment() + " to list on position " + std::to_string(position));
  }
}

// Doesn't check whether the position is taken; AddToList asks that first.
void LevelListStore::InsertVersionRecord(const LevelVersion& version, const LevelList& list, int position) {
  db->ExecuteNonQuery(
      "INSERT INTO tblLevelListSelection (levelListSelectionGUID, levelListGUID, levelVersionGUID, Position) "
      "VALUES (?, ?, ?, ?)",
      {Guid::New().ToText(), list.LevelListGUID().ToText(), version.LevelVersionGUID().ToText(), position});
}

// Takes the version out and lets the later ones move up: when position 3 of 5 goes, 4 becomes 3
// and 5 becomes 4. Does nothing if the version isn't on the list.
void LevelListStore::RemoveFromList(const LevelVersion& version, const LevelList& list) {
  const int position = GetVersionPosition(version, list);
  Log::Info("Remove current pos: " + std::to_string(position));
  if (position < 1) return;
  const auto logAndRun = [&](const char* statement, const std::vector<SqlValue>& values) {
    Log::Info(statement);
    db->ExecuteNonQuery(statement, values);
  };
  // Deletion and renumbering belong together, as a deletion alone would leave a gap in the list.
  // The row goes first, so that its successor doesn't move onto a position that is still taken.
  Transaction transaction(*db);
  logAndRun("DELETE FROM tblLevelListSelection WHERE levelListGUID = ? AND levelVersionGUID = ?",
            {list.LevelListGUID().ToText(), version.LevelVersionGUID().ToText()});
  logAndRun("UPDATE tblLevelListSelection SET Position = Position - 1 WHERE levelListGUID = ? AND Position > ?",
            {list.LevelListGUID().ToText(), position});
  transaction.Commit();
}

// Leaves the position free and renumbers nothing, unlike the removal by version. SyncListVersions
// needs it so, because it goes on to remove others by the positions they had at the start.
void LevelListStore::RemoveFromList(const LevelList& list, int position) {
  db->ExecuteNonQuery("DELETE FROM tblLevelListSelection WHERE levelListGUID = ? AND Position = ?",
                      {list.LevelListGUID().ToText(), position});
}

// Makes the target list's rows follow the source, position by position. Both lists must have been
// loaded with their versions, since the differences are found in memory.
void LevelListStore::SyncListVersions(const LevelList& fromList, const LevelList& toList, bool trimToListIfNeeded) {
  Transaction transaction(*db);
  int lastPosition = 0;
  for (const auto& [position, version] : fromList.GetLevelVersions()) {
    // Ends as the source's last position, which relies on the entries coming in ascending order.
    lastPosition = position;
    const auto there = toList.GetLevelVersion(position);
    // Positions that already hold the same version cost no statement.
    if (!there || there->LevelVersionGUID() != version->LevelVersionGUID()) AddToList(*version, toList, position);
  }
  if (trimToListIfNeeded) {
    // With 3 positions in the source and 5 in the target, 4 and 5 are removed. An empty source
    // leaves lastPosition at 0, so trimming then removes every position loaded in the target.
    for (const auto& [position, version] : toList.GetLevelVersions()) {
      if (position > lastPosition) RemoveFromList(toList, position);
    }
  }
  transaction.Commit();
}

}  // namespace Corvana::Casual
