// For the developers' tools and the operators' scenes.
#include "data/database/DataAdapter.h"
#include "data/player/GameSparksPlayer.h"
#include "devtools/benchmark/AutoPlayResults.h"
#include "engine/base/Files.h"
#include "foundation/AppSettings.h"
#include "foundation/Game.h"
#include "services/web/Developers.h"
#include "tests/online/TestServices.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

Services::Backend& OperatorsBackend(const Run& run) {
  if (!run.services) throw ArgumentError("there are no services: say \"services start\" first");
  return run.services->local.backend;
}

void ListDeveloper(Run& run, const Line& line) {
  AddDeveloper(OperatorsBackend(run), Word(line, 1), "Ana", Word(line, 2));
  if (line.words.size() > 3) SetLevelOfDeveloper(OperatorsBackend(run), Word(line, 1), Word(line, 3));
}

void OpenDeveloperTools(Run& run, const Line& line) {
  const auto play = [&](std::vector<std::string> words) {
    Play(run, {line.number, std::move(words), "", 0, line.place});
  };
  play({"press", "settings"});
  play({"wait", "for", "modalSettings"});
  play({"scroll", "to", "modalSettings/version"});
  for (int tap = 0; tap < 7; ++tap) play({"press", "modalSettings/version"});
  run.Seconds(0.5);
}

// measured POSITION: the last result is still to be played
void MeasureLevel(Run&, const Line& line) {
  DataAdapter& data = *Game::Instance().DataAdapter();
  const auto list = data.LevelListStore().Load(std::string(AppSettings::kLevelListName));
  const auto level = data.LevelVersionStore().LoadMultiplayerPartialVersions(*list).at(ToInt(Word(line, 1)));
  LevelVersionAutoPlayStore results(data.GetDatabase());
  for (const float speed : {8, 9, 10}) {
    for (float foreSight = 1; foreSight <= 10; ++foreSight) {
      const bool isLast = speed == 10 && foreSight == 10;
      for (int play = 0; play < (isLast ? 4 : 5); ++play) {
        results.Save(
            {.levelVersionGUID = level->LevelVersionGUID(), .score = 100, .aiSpeed = speed, .aiForeSight = foreSight});
      }
    }
  }
}

void ExpectMeasurements(Run&, const Line& line) {
  const auto found = Game::Instance().DataAdapter()->GetDatabase()->ExecuteQuery(
      "SELECT count(*) AS n FROM tblLevelVersionAutoPlay WHERE CAST(playTimeStamp AS INTEGER) > 0");
  const int count = found.rows.at(0)["n"].Int();
  if (count != ToInt(Word(line, 2))) throw Difference("there are " + std::to_string(count));
}

void ExpectStrengths(Run& run, const Line& line) {
  const auto found = OperatorsBackend(run).db.ExecuteQuery(
      "SELECT count(*) AS n FROM storage WHERE collection = 'ai' AND key LIKE 'strength-%'");
  const int count = found.rows.at(0)["n"].Int();
  if (count != ToInt(Word(line, 2))) throw Difference("there are " + std::to_string(count));
}

const bool kDevCommands[] = {
    Register("developer", ListDeveloper),
    Register("open developer tools", OpenDeveloperTools),
    Register("measured", MeasureLevel),
    Register("expect measurements", ExpectMeasurements),
    Register("expect strengths", ExpectStrengths),
    Register("scene", [](Run& run, const Line& line) { run.world.values["scene"] = Word(line, 1); }),
    Register("administrator",
             [](Run& run, const Line&) {
               Services::Backend& backend = OperatorsBackend(run);
               backend.settings.administrators = {Game::Instance().LocalPlayer()->UserId()};
               Files::WritePrivate(backend.Path("settings.json"), WriteRecord(backend.settings).ToJson());
             }),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
