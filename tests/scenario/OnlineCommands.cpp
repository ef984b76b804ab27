// The commands for the connectivity probe, the offline screens and the table sync.
#include <filesystem>

#include "data/database/DataAdapter.h"
#include "data/database/DatabaseSettings.h"
#include "engine/base/Files.h"
#include "foundation/AssetBundleManager.h"
#include "foundation/CanvasUtil.h"
#include "foundation/Game.h"
#include "level/screens/ModalConnectionProblemsBehaviour.h"
#include "menus/start/ScreenNoInternetConnectionBehavior.h"
#include "online/InternetConnectionCheckerBehavior.h"
#include "online/SecureTime.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

// --- The connection

void GiveTrustedTime(Run& run) {
  // Runs after a launch, so the game knows the run's trusted time from the start. A scenario that
  // wants it unknown has to say so before launching.
  if (!run.world.values.contains("no trusted time")) SecureTime::TakeAnswer(run.TrustedNow());
}

// One check for both commands; the expected answer is fixed at compile time.
template <bool isExpected>
void ExpectOnline(Run& run, const Line&) {
  run.Game();
  if (Game::Instance().InternetConnectionCheckerBehavior()->ConnectionIsAvailable() != isExpected) {
    throw Difference(isExpected ? "the probe has found no connection" : "the probe has found a connection");
  }
}

// Makes the screen straight from its bundle and leaves showing it to the caller. The Screen
// component has to sit on the template's topmost node, as it is looked for there alone and used
// without a check.
template <class Screen>
Screen& MakeOfflineScreen(Run& run, std::string_view bundle, std::string_view name) {
  run.Game();
  Node& node = CanvasUtil::InstantiateSceneNode(AssetBundleManager::LoadAsset<Template>(bundle, name), 2);
  CanvasUtil::FixName(node);
  return *node.Get<Screen>();
}

void OpenOfflineScreen(Run& run, const Line&) {
  // The screen's own rule decides first. If it says no, nothing opens and the command still
  // succeeds, so the scenario has to check what can be seen.
  if (!ScreenNoInternetConnectionBehavior::MustShowOfflinePopup()) return;
  MakeOfflineScreen<ScreenNoInternetConnectionBehavior>(run, "global", "screenNoInternetConnection").Show("scenario");
  run.Seconds(0.5);
}

void OpenDuelProblem(Run& run, const Line& line) {
  using enum ModalConnectionProblemsBehaviour::Problem;
  const std::string& kind = Word(line, 3);
  if (kind == "reconnecting") {
    MakeOfflineScreen<ScreenReconnectingBehaviour>(run, "ingame", "screenReconnecting").Show();
  } else {
    auto& modal = MakeOfflineScreen<ModalConnectionProblemsBehaviour>(run, "ingame", "modalConnectionProblems");
    // Here the modal is made but not shown: the event is raised as if the other player had gone,
    // and showing it is left to whoever observes that. The modal has to exist before the event.
    if (kind == "opponent") {
      Game::Instance().LevelPlay()->Raise(&ILevelPlayObserver::OnRemotePlayerDisconnected);
    } else {
      // "offline" stands for no internet at all; any other word for a player who can't connect.
      modal.Show(kind == "offline" ? NoInternet : LocalCantConnect);
    }
  }
  run.Seconds(0.5);
}

// --- Levels in two installations

void SwitchInstallation(Run& run, const Line&) {
  namespace fs = std::filesystem;
  // The folders are about to be renamed, which must not happen under a running game. It is a
  // mistake in the scenario and no difference in the game, hence the other kind of error.
  if (run.app) throw ArgumentError("the game is running: say \"kill\" or \"quit\" first");
  const std::string current = run.PlayerFolder(), other = current + "-other", between = current + "-between";
  // emplace succeeds only the first time in this world, so the second installation starts empty
  // once and keeps its data at later switches.
  if (run.world.values.emplace("switch installation", "").second) fs::remove_all(other);  // an earlier run's
  fs::remove_all(between);
  // Does nothing if the folder is there. At the first switch it makes the empty one that becomes
  // the new player's folder.
  fs::create_directories(other);
  // Three renames exchange the two folders, with "-between" holding the current one meanwhile.
  // After a second switch each is back in its old place.
  fs::rename(current, between);
  fs::rename(other, current);
  fs::rename(between, other);
}

void BecomeLevelEditor(Run&, const Line&) {
  // The changed copy goes to the player's folder and the shipped file stays as it is. If the
  // shipped one is missing, value() throws.
  const std::string shipped = Files::Read(Files::AssetPath(DatabaseSettings::kSyncConfigFileLive)).value();
  Files::Write(Files::PlayerPath(DatabaseSettings::kSyncConfigFileLive),
               FillNamed(shipped, "push=\"false\"", "push=\"true\""));
}

// The shipped play list tells which version is meant, also when the player's database no longer has it.
std::string VersionAt(const Line& line, size_t word) {
  // `word` is the index of the word that holds the position. The list is the player's current one,
  // but its rows are read from the shipped tables.
  const DataTable found =
      SqliteDatabase::InMemory(DatabaseSettings::kConnectionString)
          ->ExecuteQuery("SELECT levelVersionGUID FROM tblLevelListSelection WHERE levelListGUID = ? AND Position = ?",
                         {Game::Instance().GetCurrentLevelList()->LevelListGUID().ToText(), ToInt(Word(line, word))});
  if (found.rows.empty()) throw Difference("the list has no such level");
  return found.rows[0]["levelVersionGUID"].Text();
}

SqliteDatabase& PlayersLevels(Run& run) {
  run.Game();
  return *Game::Instance().DataAdapter()->GetDatabase();
}

void EditLevel(Run& run, const Line& line) {
  // For "edit level 7 moves 20", word 2 is the position and word 4 the new limit. The version
  // itself is changed, so the edit counts in every list that uses it.
  PlayersLevels(run).ExecuteNonQuery("UPDATE tblLevelVersion SET moveLimit = ? WHERE levelVersionGUID = ?",
                                     {ToInt(Word(line, 4)), VersionAt(line, 2)});
}

void DeleteLevel(Run& run, const Line& line) {
  // The version is looked up again for each table. That still works after the first deletion,
  // because VersionAt doesn't read the player's tables.
  for (const std::string table : {"tblLevelListSelection", "tblLevelVersion"}) {
    PlayersLevels(run).ExecuteNonQuery("DELETE FROM " + table + " WHERE levelVersionGUID = ?", {VersionAt(line, 2)});
  }
}

// copy level list NAME: the beginning of the one that is played
void CopyLevelList(Run& run, const Line& line) {
  // The list's GUID is made from its name, and the name itself is stored beside it.
  const std::string list = Guid::Of(Word(line, 3)).ToText();
  PlayersLevels(run).ExecuteNonQuery("INSERT INTO tblLevelList VALUES (?, ?)", {list, line.words[3]});
  // The copied entries get IDs of their own by the ending "-copy", but point to the same level
  // versions, so an edited level is changed in both lists. Positions above 30 are left out.
  PlayersLevels(run).ExecuteNonQuery(
      "INSERT INTO tblLevelListSelection (levelListSelectionGUID, levelListGUID, levelVersionGUID, Position) "
      "SELECT levelListSelectionGUID || '-copy', ?, levelVersionGUID, Position FROM tblLevelListSelection "
      "WHERE levelListGUID = ? AND Position <= 30",
      {list, Game::Instance().GetCurrentLevelList()->LevelListGUID().ToText()});
}

void ExpectLevelList(Run& run, const Line& line) {
  run.Game();
  const std::string& name = Game::Instance().GetCurrentLevelList()->Name();
  if (name != Word(line, 3)) throw Difference("the player's list is " + name);
}

void ExpectLevel(Run& run, const Line& line) {
  // Puts a level into words, for either database: "deleted" if its version has no row, otherwise
  // "moves 20" or whatever its limit is.
  const auto describe = [&](SqliteDatabase& db) {
    const DataTable found =
        db.ExecuteQuery("SELECT moveLimit FROM tblLevelVersion WHERE levelVersionGUID = ?", {VersionAt(line, 2)});
    return found.rows.empty() ? "deleted" : "moves " + found.rows[0]["moveLimit"].Text();
  };
  const std::string there = describe(PlayersLevels(run)), &word = Word(line, 3);
  // "shipped" is described from the shipped database in the same words, "moves 20" is put together
  // from two words, and anything else, such as "deleted", is compared as it stands.
  const std::string expected = word == "shipped"
                                   ? describe(*SqliteDatabase::InMemory(DatabaseSettings::kConnectionString))
                               : word == "moves" ? "moves " + Word(line, 4)
                                                 : word;
  if (there != expected) throw Difference("the level: " + there);
}

// GiveTrustedTime stands here as a hook and not as a command. "no trusted time" merely leaves the
// mark that it looks for at the next launch.
const bool kOnlineCommands[] = {
    AfterLaunch(GiveTrustedTime),
    Register("no trusted time", [](Run& run, const Line&) { run.world.values["no trusted time"]; }),
    Register("expect online", ExpectOnline<true>),
    Register("expect offline", ExpectOnline<false>),
    Register("open offline screen", OpenOfflineScreen),
    Register("open duel problem", OpenDuelProblem),
    Register("switch installation", SwitchInstallation),
    Register("become level editor", BecomeLevelEditor),
    Register("edit level", EditLevel),
    Register("delete level", DeleteLevel),
    Register("expect level", ExpectLevel),
    Register("copy level list", CopyLevelList),
    Register("expect level list", ExpectLevelList),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
