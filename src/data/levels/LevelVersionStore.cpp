/*
 * Turns rows of the level database into LevelVersion objects and back into rows. The loads build
 * their SQL on Select, so a version comes with its author's name, and pass rows through ReadOrSkip
 * to LoadFromDataRow; a row with a format error costs that one version and not the whole result.
 * Save goes the other way: Columns lists names and values, and one statement is put together from
 * them. kPlainColumns serves both directions. Clone works differently, since it copies the stored
 * row itself and then loads the copy. The methods share the database handle and keep no loaded
 * version.
 */
#include "data/levels/LevelVersionStore.h"

#include <utility>

#include "data/levels/LessonCheck.h"
#include "data/levels/LevelCheck.h"
#include "data/levels/LevelSection.h"
#include "engine/base/Errors.h"
#include "engine/base/Log.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// The columns of a version and its author's name; `more` are further ones, taken first.
std::string Select(const std::string& more = "") {
  // The inner join drops a version whose author has no row in tblUser, so the loads don't find it.
  // `more` must end in a comma and a space, as LevelVersion.* follows directly.
  return "SELECT " + more +
         "LevelVersion.*, User.name FROM tblLevelVersion LevelVersion INNER JOIN tblUser User ON User.userGUID = "
         "LevelVersion.userGUID ";
}

// Stops inside the WHERE clause, with the list's GUID as the first parameter. A caller goes on
// with AND or ORDER BY and gives its own parameters after that GUID.
std::string SelectOfList() {
  return Select("ListSelection.Position, ") +
         "INNER JOIN tblLevelListSelection ListSelection "
         "ON ListSelection.levelVersionGUID = LevelVersion.levelVersionGUID "
         "WHERE ListSelection.levelListGUID = ? ";
}

// A bad lesson is no reason to lose the level.
void ReadLesson(LevelVersion& version, const std::string& json) {
  if (json.empty()) return;
  try {
    // The lesson is read into a copy, so one that fails halfway or doesn't pass the check leaves
    // no steps behind in the version itself.
    LevelVersion withLesson = version;
    withLesson.AddTutorialFromJSON(Data::FromJson(json));
    if (const auto faults = LessonCheck::WhyNotPlayable(withLesson); !faults.empty()) throw FormatError(faults[0]);
    version = std::move(withLesson);
  } catch (const GameError& error) {
    Log::Warning("The lesson of " + version.LevelVersionGUID().ToText() + " is left out: " + error.what());
  }
}

// A record whose members all share one name, one for each entry of a table.
template <class Table, class Write>
std::string Entries(const char* name, const Table& table, Write write) {
  // Two colours come out as {"piece": {...}, "piece": {...}}; the repeated name is intended, since
  // the reading side goes by position. An empty table gives a record without members, not an empty
  // text, so saving it does clear the column.
  Data json = Data::Members{};
  for (const auto& entry : table) json.Add(name, write(entry));
  return json.ToJson();
}

// The order counts: the entry's tag or name first, its number second, because entries are read
// back by position and not by these keys.
Data Pair(const char* key, Data value, const char* countKey, int count) {
  return Data::Members{{key, std::move(value)}, {countKey, count}};
}

// A number or a mark, which the database holds as it is.
struct PlainColumn {
  const char* name;
  SqlValue (*write)(const LevelVersion&);
  void (*read)(LevelVersion&, const SqlValue&);
};

// The lambdas capture nothing, since Get and Set are template arguments; that lets them become
// plain function pointers and the table below be constexpr. Value is the getter's type without
// const and reference, so one template serves int and bool.
template <auto Get, auto Set>
constexpr PlainColumn Plain(const char* name) {
  using Value = std::remove_cvref_t<std::invoke_result_t<decltype(Get), const LevelVersion&>>;
  // The number is cast to the property's type on reading: for a bool, 0 is false and any other
  // number true.
  return {name, [](const LevelVersion& version) -> SqlValue { return (version.*Get)(); },
          [](LevelVersion& version, const SqlValue& value) { (version.*Set)(static_cast<Value>(value.Whole())); }};
}

using V = LevelVersion;
// A column added here is both saved and loaded, with no other line to change in this file. The
// name must be that of the database column, even where it differs from the property, as "doggy"
// does for IsHardLevel.
constexpr PlainColumn kPlainColumns[] = {
    Plain<&V::IsPrivate, &V::SetIsPrivate>("private"),
    Plain<&V::Columns, &V::SetColumns>("columns"),
    Plain<&V::Rows, &V::SetRows>("rows"),
    Plain<&V::MoveLimit, &V::SetMoveLimit>("moveLimit"),
    Plain<&V::TimeLimit, &V::SetTimeLimit>("timeLimit"),
    Plain<&V::TargetScore1, &V::SetTargetScore1>("targetScore1"),
    Plain<&V::TargetScore2, &V::SetTargetScore2>("targetScore2"),
    Plain<&V::TargetScore3, &V::SetTargetScore3>("targetScore3"),
    Plain<&V::GeneratorSpawnPercentage, &V::SetGeneratorSpawnPercentage>("generatorSpawnPercentage"),
    Plain<&V::IsHardLevel, &V::SetIsHardLevel>("doggy"),
    Plain<&V::ClearFrozenPieces, &V::SetClearFrozenPieces>("clearFrozenPieces"),
    Plain<&V::ClearCookies, &V::SetClearCookies>("clearCookies"),
    Plain<&V::ClearWafels, &V::SetClearWafels>("clearWafels"),
    Plain<&V::ClearSuns, &V::SetClearSuns>("clearSuns"),
    Plain<&V::ClearMultiLayerBlockers, &V::SetClearMultiLayerBlockers>("clearMultiLayerBlockers"),
    Plain<&V::ClearMoveableBlockers, &V::SetClearMoveableBlockers>("clearMoveableBlockers"),
};

struct Column {
  const char* name;
  SqlValue value;
};

// What Save writes, in the order of its placeholders. The version's own GUID is left out because
// Save adds it last, as the key. ModifiedAt goes out as the version has it; no time is stamped
// here.
std::vector<Column> Columns(const LevelVersion& version) {
  std::vector<Column> columns;
  const auto add = [&](const char* name, SqlValue value) { columns.push_back({name, std::move(value)}); };
  add("levelGUID", version.Level().levelGUID.ToText());
  add("userGUID", version.Author().userGUID.ToText());
  add("comment", version.AuthorComment());
  add("createdAt", version.CreatedAt().Unix());
  add("modifiedAt", version.ModifiedAt().Unix());
  for (const PlainColumn& column : kPlainColumns) add(column.name, column.write(version));
  add("pieceTypes", Entries("piece", version.PieceTypes(),
                            [](const ColourCount& type) { return Pair("tag", type.tag, "probability", type.count); }));
  add("targetPieces", Entries("piece", version.PieceTargets(), [](const ColourCount& target) {
        return Pair("tag", target.tag, "target", target.count);
      }));
  add("spawnPieces", Entries("piece", version.SpawnPieces(), [](const SpawnPiece& piece) {
        return Pair("tag", piece.tag, "numberOfPieces", piece.count);
      }));
  add("clearTargets", Entries("target", version.ClearTargets(), [](const ClearTarget& target) {
        return Pair("name", target.name, "target", target.target);
      }));
  // What a load leaves empty stays as it is in the database, but for a tutorial that was taken away.
  if (!version.Contents().empty()) add("boardDefinition", version.Contents());
  // Squares() and Pieces() aren't turned into text here. A board changed through SetSquares or
  // SetPieces reaches the database only if ContentsJson and PieceContentsJson are set to match.
  if (!version.ContentsJson().empty()) add("boardDefinitionJSON", version.ContentsJson());
  if (!version.PieceContentsJson().empty()) add("pieces", version.PieceContentsJson());
  // A tutorial that was taken away is written as an empty text, which ReadLesson later passes
  // over.
  if (!version.TutorialContentsJson().empty() || version.TutorialContentsJsonIsDirty()) {
    add("tutorial", version.TutorialContentsJson());
  }
  return columns;
}

}  // namespace

int LevelVersionStore::GetHighestLevelPosition(const LevelList& list) {
  // The subquery leaves out list entries whose version no longer exists, so the highest position
  // is one that still has a version row.
  const DataTable found = db->ExecuteQuery(
      "SELECT Position FROM tblLevelListSelection "
      "WHERE levelListGUID = ? AND levelVersionGUID IN (SELECT levelVersionGUID FROM tblLevelVersion) "
      "ORDER BY Position DESC LIMIT 1",
      {list.LevelListGUID().ToText()});
  if (found.rows.empty()) return 0;
  const int highest = found.rows[0]["Position"].Int();
  const int cap = list.GetLevelCapForCurrentVersion();
  // A cap below 1 means no cap. With a highest position of 500, a cap of 300 gives 300, while caps
  // of 0 and 600 both give 500.
  return cap >= 1 && cap < highest ? cap : highest;
}

LevelVersions LevelVersionStore::LoadFromLevelList(const LevelList& list, int levelNumber) {
  const DataTable found = db->ExecuteQuery(SelectOfList() + "AND ListSelection.Position = ? LIMIT 1",
                                           {list.LevelListGUID().ToText(), levelNumber});
  LevelVersions versions;
  for (const DataRow& row : found.rows) {
    // The strictest reading, as this level is about to be played: a version that fails the checks
    // is left out and the result is empty, just as for a position that isn't in the list.
    if (auto version = ReadOrSkip(row, Reading::Checked)) versions.emplace(version->Position(), version);
  }
  return versions;
}

std::shared_ptr<LevelVersion> LevelVersionStore::Load(const Guid& levelVersionGUID) {
  const DataTable found =
      db->ExecuteQuery(Select() + "WHERE LevelVersion.levelVersionGUID = ?", {levelVersionGUID.ToText()});
  return found.rows.empty() ? nullptr : ReadOrSkip(found.rows[0], Reading::WithBoard);
}

LevelVersions LevelVersionStore::LoadMultiplayerPartialVersions(const LevelList& list) {
  const DataTable found =
      db->ExecuteQuery(SelectOfList() + "AND LevelVersion.moveLimit = ? ORDER BY ListSelection.Position",
                       {list.LevelListGUID().ToText(), kMultiplayerMoveLimit});
  LevelVersions versions;
  for (const DataRow& row : found.rows) {
    // The key is a running number, not the position in the list: duels at 7, 30 and 52 become 1, 2
    // and 3. A skipped row leaves no gap, so without a readable 30 the one at 52 becomes 2.
    // Position() still tells the place in the list.
    if (auto version = ReadOrSkip(row, Reading::WithoutBoard))
      versions.emplace(static_cast<int>(versions.size()) + 1, version);
  }
  return versions;
}

LevelVersions LevelVersionStore::LoadSectionPartialVersions(const LevelSection& section, const LevelList& list) {
  // BETWEEN takes in both ends: 21 to 40 covers twenty positions. No ORDER BY is needed, since the
  // map sorts by position.
  const DataTable found = db->ExecuteQuery(SelectOfList() + "AND ListSelection.Position BETWEEN ? AND ?",
                                           {list.LevelListGUID().ToText(), section.fromLevel, section.toLevel});
  LevelVersions versions;
  for (const DataRow& row : found.rows) {
    if (auto version = ReadOrSkip(row, Reading::WithoutBoard)) versions.emplace(version->Position(), version);
  }
  return versions;
}

LevelList& LevelVersionStore::LoadVersions(LevelList& list, bool loadPlayerScores) {
  std::string select = SelectOfList();
  if (loadPlayerScores) {
    // Written out in full because the score's join has to stand before the WHERE that SelectOfList
    // already ends with. It is a left join, so a version without a score stays in the result.
    select = Select("ListSelection.Position, Score.playerScore, Score.completedByPlayer, ") +
             "INNER JOIN tblLevelListSelection ListSelection "
             "ON ListSelection.levelVersionGUID = LevelVersion.levelVersionGUID "
             "LEFT JOIN tblLevelVersionScore Score ON Score.levelVersionGUID = LevelVersion.levelVersionGUID "
             "WHERE ListSelection.levelListGUID = ? ";
  }
  const DataTable found = db->ExecuteQuery(select + "ORDER BY ListSelection.Position", {list.LevelListGUID().ToText()});
  // The versions are added to the caller's list; what it already holds isn't cleared first.
  for (const DataRow& row : found.rows) {
    if (auto version = ReadOrSkip(row, Reading::WithBoard)) list.AddLevelVersion(version->Position(), version);
  }
  return list;
}

std::vector<std::shared_ptr<LevelVersion>> LevelVersionStore::Load(const Level& level) {
  // One row comes back for each list that holds a version, and one with nulls for a version in no
  // list. The position has its own alias here, as it belongs to ListPositions() and not to
  // Position().
  const DataTable found = db->ExecuteQuery(
      Select("tblLevelList.name AS LevelListName, tblLevelListSelection.Position AS LevelListPosition, ") +
          "LEFT JOIN tblLevelListSelection ON tblLevelListSelection.levelVersionGUID = LevelVersion.levelVersionGUID "
          "LEFT JOIN tblLevelList ON tblLevelList.levelListGUID = tblLevelListSelection.levelListGUID "
          "WHERE LevelVersion.levelGUID = ? "
          "ORDER BY LevelVersion.comment, LevelVersion.levelVersionGUID, tblLevelList.name DESC",
      {level.levelGUID.ToText()});
  std::vector<std::shared_ptr<LevelVersion>> versions;
  std::shared_ptr<LevelVersion> current;
  std::string currentGUID;
  for (const DataRow& row : found.rows) {
    // A new GUID starts a new version; further rows with the same GUID only add lists to it. This
    // needs the rows of a version to be adjacent, which sorting by GUID after the comment ensures
    // even when two versions share a comment.
    if (const std::string guid = row["levelVersionGUID"].Text(); guid != currentGUID) {
      currentGUID = guid;
      current = ReadOrSkip(row, Reading::WithBoard);
      if (current) versions.push_back(current);
    }
    // The version was skipped as unreadable. Its GUID is remembered all the same, so its other
    // rows aren't read and logged again.
    if (!current) continue;
    if (!row["LevelListName"].IsNull()) current->AddList(row["LevelListName"].Text());
    if (!row["LevelListPosition"].IsNull()) current->AddListPosition(row["LevelListPosition"].Int());
  }
  return versions;
}

std::shared_ptr<LevelVersion> LevelVersionStore::Clone(const LevelVersion& version, const User& cloneAuthor) {
  // The copy is made from the stored row, so changes to `version` that weren't saved don't get
  // into it, except for the comment. Columns that LevelVersion has no property for are copied too.
  const DataTable source = db->ExecuteQuery("SELECT * FROM tblLevelVersion WHERE levelVersionGUID = ?",
                                            {version.LevelVersionGUID().ToText()});
  if (source.rows.empty()) throw MissingError("no level version " + version.LevelVersionGUID().ToText());
  const Guid clone = Guid::New();
  const int64_t now = DeviceClock::UtcNow().Unix();
  // Found by exact name, so the spelling must match the table's. levelGUID isn't among them: the
  // clone belongs to the same level.
  const std::map<std::string, SqlValue> changed = {
      {"levelVersionGUID", clone.ToText()},
      {"userGUID", cloneAuthor.userGUID.ToText()},
      {"comment", version.AuthorComment() + " - Copy"},
      {"createdAt", now},
      {"modifiedAt", now},
  };
  std::string places;
  std::vector<SqlValue> values;
  for (const std::string& column : source.columns) {
    const auto other = changed.find(column);
    places += places.empty() ? "?" : ", ?";
    values.push_back(other == changed.end() ? source.rows[0][column] : other->second);
  }
  // No columns are named, so the values must stand in the table's own order, as SELECT * delivered
  // them.
  db->ExecuteNonQuery("INSERT INTO tblLevelVersion VALUES (" + places + ")", values);
  // Gives null if cloneAuthor has no row in tblUser, although the clone has then been inserted.
  // The clone is entered in no list here.
  return Load(clone);
}

void LevelVersionStore::Save(const LevelVersion& version) {
  const bool exists = Exists(version);
  std::string names;
  std::string places;
  std::vector<SqlValue> values;
  for (Column& column : Columns(version)) {
    // For an update this makes "a = ?, b = ?", for an insert "a, b" with the question marks in
    // `places`.
    names += (names.empty() ? "" : ", ") + SqlName(column.name) + (exists ? " = ?" : "");
    places += "?, ";
    values.push_back(std::move(column.value));
  }
  // Must come last: the GUID fills the WHERE of the update or the final question mark of the
  // insert.
  values.emplace_back(version.LevelVersionGUID().ToText());
  db->ExecuteNonQuery(exists ? "UPDATE tblLevelVersion SET " + names + " WHERE levelVersionGUID = ?"
                             : "INSERT INTO tblLevelVersion (" + names + ", levelVersionGUID) VALUES (" + places + "?)",
                      values);
}

void LevelVersionStore::Remove(const LevelVersion& version) {
  // Names no other table. A list entry that still points to the removed version is passed over by
  // GetHighestLevelPosition and by the joins of the loads.
  db->ExecuteNonQuery("DELETE FROM tblLevelVersion WHERE levelVersionGUID = ?", {version.LevelVersionGUID().ToText()});
}

bool LevelVersionStore::Exists(const LevelVersion& version) {
  return !db->ExecuteQuery("SELECT 1 FROM tblLevelVersion WHERE levelVersionGUID = ?",
                           {version.LevelVersionGUID().ToText()})
              .rows.empty();
}

bool LevelVersionStore::IsOnLevelSelectionList(const LevelVersion& version) {
  return !db->ExecuteQuery("SELECT 1 FROM tblLevelListSelection WHERE levelVersionGUID = ? LIMIT 1",
                           {version.LevelVersionGUID().ToText()})
              .rows.empty();
}

std::shared_ptr<LevelVersion> LevelVersionStore::ReadOrSkip(const DataRow& row, Reading reading) const {
  try {
    // The board is read for Checked as well as for WithBoard, since the checks below judge the
    // version as a whole.
    auto version = LoadFromDataRow(row, reading != Reading::WithoutBoard);
    if (reading == Reading::Checked) {
      LevelCheck::ThrowIfAny(LevelCheck::WhyNotPlayable(*version));
      LevelCheck::ThrowIfAny(LevelCheck::WhyNotWinnable(*version));
    }
    return version;
  } catch (const FormatError& error) {
    // The GUID is taken from the row as text, because parsing it may be the very thing that
    // failed. Errors other than FormatError aren't caught here and end the whole load.
    Log::Error("The level version " + row["levelVersionGUID"].Text() +
               " can't be read and is skipped: " + error.what());
    return nullptr;
  }
}

std::shared_ptr<LevelVersion> LevelVersionStore::LoadFromDataRow(const DataRow& row, bool loadBoardDefinition) const {
  auto version = std::make_shared<LevelVersion>();
  // The setters below would otherwise mark the version as changed. Tracking comes back on at the
  // end, so IsDirty() tells only of changes made after the load.
  version->SetRegisterDirty(false);
  version->SetLevelVersionGUID(Guid::Parse(row["levelVersionGUID"].Text()));
  version->SetAuthorComment(row["comment"].Text());
  for (const PlainColumn& column : kPlainColumns) column.read(*version, row[column.name]);
  version->SetCreatedAt(UtcTime::FromUnix(row["createdAt"].Whole()));
  version->SetModifiedAt(UtcTime::FromUnix(row["modifiedAt"].Whole()));
  // Not every query asks for the score, so a row without that column must answer as null here. The
  // version then keeps a score of 0 and counts as not completed.
  if (!row["playerScore"].IsNull()) {
    version->SetPlayerScore(row["playerScore"].Int());
    version->SetCompletedByPlayer(row["completedByPlayer"].GetBool());
  }
  // Must be set before the tutorial is read, as hasTutorial is asked about this position.
  version->SetPosition(row["Position"].Int());
  User author;
  author.userGUID = Guid::Parse(row["userGUID"].Text());
  author.name = row["name"].Text();
  version->SetAuthor(std::move(author));
  Level level;
  level.levelGUID = Guid::Parse(row["levelGUID"].Text());
  version->SetLevel(std::move(level));

  // An empty text isn't valid JSON, so it is not parsed and the reader gets a default Data
  // instead.
  const auto json = [&](const char* column) {
    const std::string text = row[column].Text();
    return text.empty() ? Data() : Data::FromJson(text);
  };
  // Without the board, Contents() stays empty too, so saving such a partial version leaves the
  // stored board columns as they are.
  if (loadBoardDefinition) {
    version->SetContents(row["boardDefinition"].Text());
    version->AddSquaresFromJSON(json("boardDefinitionJSON"));
    version->AddPiecesFromJSON(json("pieces"));
  }
  // Without a rule, each stored lesson is read. The lesson is checked with the board read so far,
  // before the tables below are filled.
  if (!row["tutorial"].IsNull() && (!hasTutorial || hasTutorial(version->Position()))) {
    ReadLesson(*version, row["tutorial"].Text());
  }
  // Unlike a bad lesson, a format error in one of these tables gets out to ReadOrSkip and costs
  // the whole version.
  version->AddPieceTypesFromJSON(json("pieceTypes"));
  version->AddSpawnPiecesFromJSON(json("spawnPieces"));
  version->AddClearTargetsFromJSON(json("clearTargets"));
  version->AddPieceTargetsFromJSON(json("targetPieces"));
  version->SetRegisterDirty(true);
  return version;
}

}  // namespace Corvana::Casual
