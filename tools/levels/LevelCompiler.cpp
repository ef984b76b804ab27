/*
 * Turns a folder of level texts into a database, in two stages. ReadTexts gathers levels, lists
 * and faults in one Texts, going on after a fault so that many are told at once. Levels are read
 * before lists, because ReadList looks their names up. Only when there are no faults does Fill
 * write the rows, into a new file that replaces the old one at the end. Keys are made from names,
 * so that a level keeps its key from build to build.
 */
#include "tools/levels/LevelCompiler.h"

#include <algorithm>
#include <filesystem>
#include <map>
#include <set>

#include "config/RemoteConfigLevelList.h"
#include "data/database/SqliteDatabase.h"
#include "data/levels/LessonCheck.h"
#include "data/levels/LessonTextKey.h"
#include "data/levels/LevelStore.h"
#include "data/levels/LevelText.h"
#include "data/levels/LevelVersionStore.h"
#include "data/levels/UserStore.h"
#include "data/tidemark/SyncProviderSQLite.h"
#include "engine/base/Files.h"
#include "tools/levels/Repeats.h"
#include "tools/levels/TeachingOrder.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

// Positions have no unique index: closing the gap that a removed level leaves could then fail half-way.
constexpr const char* kSchema[] = {
    "CREATE TABLE tblLevel (levelGUID TEXT PRIMARY KEY, name TEXT)",
    "CREATE TABLE tblLevelVersion (levelVersionGUID TEXT PRIMARY KEY, levelGUID TEXT, userGUID TEXT, comment TEXT, "
    "createdAt INTEGER, modifiedAt INTEGER, private INTEGER, columns INTEGER, rows INTEGER, "
    "clearFrozenPieces INTEGER, clearCookies INTEGER, clearWafels INTEGER, clearSuns INTEGER, "
    "clearMultiLayerBlockers INTEGER, clearMoveableBlockers INTEGER, pieces TEXT, spawnPieces TEXT, "
    "clearTargets TEXT, targetScore1 INTEGER, targetScore2 INTEGER, targetScore3 INTEGER, moveLimit INTEGER, "
    "timeLimit INTEGER, pieceTypes TEXT, targetPieces TEXT, boardDefinition TEXT, boardDefinitionJSON TEXT, "
    "tutorial TEXT, generatorSpawnPercentage INTEGER, doggy INTEGER)",
    "CREATE TABLE tblLevelList (levelListGUID TEXT PRIMARY KEY, name TEXT)",
    "CREATE TABLE tblLevelListSelection (levelListSelectionGUID TEXT PRIMARY KEY, levelListGUID TEXT, "
    "levelVersionGUID TEXT, Position INTEGER)",
    "CREATE TABLE tblLevelVersionScore (levelVersionGUID TEXT PRIMARY KEY, playerScore INTEGER, "
    "completedByPlayer INTEGER)",
    "CREATE TABLE tblUser (userGUID TEXT PRIMARY KEY, name TEXT, playLevelListGUID TEXT, playLevelVersionGUID TEXT)",
    "CREATE TABLE tblDevSettings (userGUID TEXT PRIMARY KEY, preferredLevelListGUID TEXT)",
    "CREATE TABLE tblLevelVersionAutoPlay (levelVersionAIPlayGUID TEXT PRIMARY KEY, levelVersionGUID TEXT, "
    "playTimeStamp TEXT, targetCollect TEXT, targetClear TEXT, score TEXT, movesLeft TEXT, isWon TEXT)",
    "CREATE TABLE syncLog (CompletedAt INTEGER)",
    "CREATE INDEX selectionOfList ON tblLevelListSelection (levelListGUID, Position)",
};

// With their keys; the sync configuration names the same.
constexpr std::pair<const char*, const char*> kSyncedTables[] = {{"tblLevel", "levelGUID"},
                                                                 {"tblUser", "userGUID"},
                                                                 {"tblLevelVersion", "levelVersionGUID"},
                                                                 {"tblLevelList", "levelListGUID"},
                                                                 {"tblLevelListSelection", "levelListSelectionGUID"}};

// The two vectors run side by side: places[i] tells where levels[i] was written, so both must grow
// together.
struct PlayList {
  std::string name;
  std::vector<std::string> levels;
  std::vector<std::string> places;  // of each level's line, for faults
};

// The levels go by the name of their file without its ending. Any entry in faults keeps the
// database from being written.
struct Texts {
  std::map<std::string, LevelText> levels;
  std::vector<PlayList> lists;
  std::vector<std::string> faults;
};

// A line with a fault still enters the list, so that the levels after it keep their positions.
// What follows a # is a remark, and lines left empty count for the line number only.
PlayList ReadList(const std::string& name, const std::string& file, const std::string& text, Texts& texts) {
  PlayList list{name, {}, {}};
  std::set<std::string> seen;
  size_t start = 0;
  for (int line = 1; start < text.size(); ++line) {
    // The last line may lack its line break; find then returns npos, and the end of the text is
    // taken instead.
    const size_t end = std::min(text.find('\n', start), text.size());
    std::string level = text.substr(start, std::min(text.find('#', start), end) - start);
    // On a blank line nothing is found, and npos + 1 is 0, so all of it is erased. Blanks before a
    // name are kept and make it a different name.
    level.erase(level.find_last_not_of(" \t\r") + 1);
    start = end + 1;
    if (level.empty()) continue;
    const std::string place = file + ":" + std::to_string(line) + ": ";
    if (!texts.levels.contains(level)) texts.faults.push_back(place + "no such level: " + level);
    if (!seen.insert(level).second) texts.faults.push_back(place + level + " a second time");
    list.levels.push_back(level);
    list.places.push_back(place);
    if (name != RemoteConfigLevelList::kBuiltIn || !texts.levels.contains(level)) continue;
    // The level is already in the list here, so its size is the position counted from 1.
    const std::string why = WhyMisplaced(level, texts.levels.at(level).version, static_cast<int>(list.levels.size()));
    if (!why.empty()) texts.faults.push_back(place + level + ": " + why);
  }
  if (list.levels.empty()) texts.faults.push_back(file + ":1: a list without levels");
  return list;
}

// The packer sees to it that a text is there in every language.
std::vector<LevelFault> CheckLesson(const std::string& name, const LevelText& level, const std::string& lessonTexts) {
  if (name.find("lesson-") != name.npos && level.version.Tutorials().empty()) return {{1, "a lesson without steps"}};
  const auto hasText = [&](int step) {
    // The line breaks on both sides make it match a whole line only: for step 2 of lesson-003, the
    // line "lesson-003/2/select".
    return lessonTexts.find("\n" + name + "/" + std::to_string(step) + "/select\n") != std::string::npos;
  };
  std::vector<LevelFault> faults;
  for (std::string& what : LessonCheck::WhyNotFitToShip(level.version, hasText)) {
    faults.push_back({level.lines.at("tutorial"), std::move(what)});
  }
  return faults;
}

// What the basket shows comes after what everyone plays.
void CheckRepeats(Texts& texts) {
  // One Repeats serves all four lists, so a board used in two of them is reported at the later
  // one. Every name in these lists must be known, or at() throws; that is why ReadTexts calls this
  // only when it has found no faults.
  Repeats repeats;
  for (const char* name : {RemoteConfigLevelList::kBuiltIn, "Basket-easy", "Basket-medium", "Basket-hard"}) {
    const auto list = std::ranges::find(texts.lists, name, &PlayList::name);
    if (list == texts.lists.end()) continue;
    for (size_t i = 0; i < list->levels.size(); ++i) {
      const std::string& level = list->levels[i];
      const std::string earlier = repeats.Add(level, texts.levels.at(level).version);
      if (!earlier.empty()) texts.faults.push_back(list->places[i] + level + " repeats the board of " + earlier);
    }
  }
}

Texts ReadTexts(const std::string& folder) {
  Texts texts;
  // The line break in front lets CheckLesson find a key on the very first line.
  const std::string lessonTexts = "\n" + Files::Read(folder + "/lessons/lessons.texts").value_or("");
  for (const auto& [name, file] : FindLevelFiles(folder)) {
    LevelText level = ReadLevelText(Files::Read(file).value_or(""));
    std::vector<LevelFault> faults = level.faults;
    // Each check runs only on what passed the one before, so a level that can't be read properly
    // brings no further faults in its wake.
    if (faults.empty()) faults = CheckLevel(level);
    if (faults.empty()) faults = CheckLesson(name, level, lessonTexts);
    for (const LevelFault& fault : faults) {
      texts.faults.push_back(file + ":" + std::to_string(fault.line) + ": " + fault.what);
    }
    // Sub-folders don't count in the name, so two files of one name in different folders clash.
    // The map keeps the first, which is the one whose path sorts first.
    if (!texts.levels.emplace(name, std::move(level)).second) texts.faults.push_back(file + ":1: the name is taken");
  }
  for (const std::string& name : Files::List(folder)) {
    if (!name.ends_with(".list")) continue;
    const std::string file = folder + "/" + name;
    texts.lists.push_back(ReadList(name.substr(0, name.rfind('.')), file, Files::Read(file).value_or(""), texts));
  }
  if (texts.lists.empty()) texts.faults.push_back(folder + ":1: no play lists");
  if (texts.faults.empty()) CheckRepeats(texts);
  return texts;
}

void Fill(const std::shared_ptr<SqliteDatabase>& db, Texts& texts, UtcTime buildTime) {
  User author;
  author.userGUID = Guid::Of("user Heartline");
  author.name = "Heartline";
  UserStore(db).Save(author);
  // The map is sorted by name, so the rows go in in the same order each time.
  for (auto& [name, text] : texts.levels) {
    Level level;
    level.levelGUID = Guid::Of("level " + name);
    level.name = name;
    LevelStore(db).Save(level);
    LevelVersion& version = text.version;
    version.SetLevelVersionGUID(VersionGUIDOf(name));
    version.SetLevel(level);
    version.SetAuthor(author);
    version.SetAuthorComment(name + (version.IsFriendLevel() ? " [friend]" : ""));
    // A fixed time, so that the same texts give the same rows whenever they are built.
    version.SetCreatedAt(UtcTime::FromUnix(0));
    version.SetModifiedAt(UtcTime::FromUnix(0));
    LevelVersionStore(db).Save(version);
  }
  for (const PlayList& list : texts.lists) {
    const std::string listGUID = Guid::Of("level list " + list.name).ToText();
    db->ExecuteNonQuery("INSERT INTO tblLevelList VALUES (?, ?)", {listGUID, list.name});
    // Positions are stored from 1. The key of a row is made from the names of list and level, so a
    // level that stood twice in one list would break the primary key; ReadList reports that
    // beforehand.
    for (int position = 0; const std::string& level : list.levels) {
      ++position;
      db->ExecuteNonQuery("INSERT INTO tblLevelListSelection VALUES (?, ?, ?, ?)",
                          {Guid::Of("selection " + list.name + " " + level).ToText(), listGUID,
                           VersionGUIDOf(level).ToText(), position});
    }
  }
  // The time of the build stands in the log and in the head of the file, by which the game knows newer levels.
  db->ExecuteNonQuery("INSERT INTO syncLog VALUES (?)", {buildTime.Unix()});
  // SQLite keeps the application_id as a signed 32-bit number. From 2147483648 on, the time wraps
  // to a negative one, and whoever reads it must turn it back to unsigned.
  const auto head = static_cast<int32_t>(static_cast<uint32_t>(buildTime.Unix()));
  db->ExecuteNonQuery("PRAGMA application_id = " + std::to_string(head));
}

}  // namespace

// The set sorts by name, then by path, whatever order the file system gives. A folder that can't
// be opened gives an empty set, not an exception.
std::set<std::pair<std::string, std::string>> FindLevelFiles(const std::string& folder) {
  std::set<std::pair<std::string, std::string>> files;
  std::error_code missing;
  for (const std::filesystem::path& file : std::filesystem::recursive_directory_iterator(folder, missing)) {
    if (file.extension() == ".level") files.emplace(file.stem(), file);
  }
  return files;
}

std::vector<std::string> CompileLevels(const std::string& folder, const std::string& database, UtcTime buildTime) {
  Texts texts = ReadTexts(folder);
  if (!texts.faults.empty()) return texts.faults;
  // Beside the old database, so that the rename stays within one folder. If anything throws before
  // that, the old one is still whole.
  const std::string fresh = database + ".fresh";
  Files::Write(fresh, "");  // an empty file is an empty database
  {
    // The block ends the transaction first and then lets go of the database, both before the file
    // is renamed.
    const auto db = std::make_shared<SqliteDatabase>(fresh);
    Transaction transaction(*db);
    for (const char* statement : kSchema) db->ExecuteNonQuery(statement);
    Fill(db, texts, buildTime);
    // Only now: what is shipped is nobody's change.
    for (const auto& [table, key] : kSyncedTables) SyncProviderSQLite::AddTracking(*db, table, key);
    transaction.Commit();
  }
  std::filesystem::rename(fresh, database);
  return {};
}

}  // namespace Corvana::Casual
