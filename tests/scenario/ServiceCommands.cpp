// The scenario's own services. They live in the game's process: after a kill they start again with their data, on other
// ports, and as troubled as they were.
#include <filesystem>

#include "engine/base/Files.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/NakamaManagerBehaviour.h"
#include "tests/engine/TestErrors.h"
#include "tests/online/TestServices.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

using Services::Fault;

// In the world's values: the last fault's line, or "start"; missing while the scenario has no services.
constexpr const char* kServicesKey = "services";
// Its value waits in the world for the next new player: GiveDeviceId runs only at a start, so an
// id set while the game runs doesn't change that game.
constexpr const char* kDeviceIdKey = "device id";

// services KIND [SECONDS or KILOBITS] [for TEXT] [after N]
Fault ReadFault(const Line& line) {
  static const std::map<std::string, Fault::Kind> kKinds{
      {"start", Fault::Kind::None},  {"stop", Fault::Kind::Down},      {"silent", Fault::Kind::Silent},
      {"slow", Fault::Kind::Slow},   {"narrow", Fault::Kind::Narrow},  {"fail", Fault::Kind::Failing},
      {"twice", Fault::Kind::Twice}, {"garbage", Fault::Kind::Garbage}};
  const auto kind = kKinds.find(Word(line, 1));
  if (kind == kKinds.end()) throw FormatError("the services can't " + line.words[1]);
  Fault fault{kind->second};
  // Points behind the kind. Slow and narrow take a number first, then come pairs: "services slow 2
  // for login after 3" gives 2 seconds, only "login", after 3.
  size_t at = 2;
  if (fault.kind == Fault::Kind::Slow) fault.seconds = ToNumber(Word(line, at++));
  if (fault.kind == Fault::Kind::Narrow) fault.kilobits = ToNumber(Word(line, at++));
  // Goes by twos, a keyword and its value. A keyword without a value throws in Word; of two equal
  // keywords the last one counts.
  for (; at < line.words.size(); at += 2) {
    if (line.words[at] == "for") {
      fault.only = Word(line, at + 1);
    } else if (line.words[at] == "after") {
      fault.after = ToInt(Word(line, at + 1));
    } else {
      throw FormatError("neither \"for\" nor \"after\": " + line.words[at]);
    }
  }
  return fault;
}

void ApplyFault(Run& run, const Fault& fault) {
  if (fault.kind != Fault::Kind::None) AllowErrors(" exception: ");  // how the game logs a call that failed
  run.services->SetFault(fault);
  run.services->local.server.Poll(0);  // a stop cuts the connections now
}

void OpenServices(Run& run) {
  const auto kept = run.world.values.find(kServicesKey);
  // Does nothing when the services run or were never asked for, so that both the launch hook and
  // the commands can call it.
  if (run.services || kept == run.world.values.end()) return;
  run.services = std::make_unique<TestServices>(run.ServicesFolder(), run.TrustedNow());
  Line line;
  // The kept value is the command's words as a JSON list. They are read as if the line were played
  // again, which brings the fault back in a new process. The list is held by the loop's own
  // variable, so it lives as long as its items are used.
  for (const Data words = Data::FromJson(kept->second); const Data& word : words.Items()) {
    line.words.push_back(word.Text());
  }
  ApplyFault(run, ReadFault(line));
}

void SetServicesFault(Run& run, const Line& line) {
  // Read before anything changes: a line with a mistake throws and leaves the services and the
  // kept value as they were.
  const Fault fault = ReadFault(line);
  if (!run.world.values.contains(kServicesKey)) {
    if (run.app) throw ArgumentError("the game learns of its services when it starts: say \"services stop\" before");
    // Only the first command of a world clears the folder. After a kill the key is still there,
    // and so the data stays.
    std::filesystem::remove_all(run.ServicesFolder());
  }
  // Must come before OpenServices, which returns at once while the key is missing.
  run.world.values[kServicesKey] = Data(Data::List(line.words.begin(), line.words.end())).ToJson();
  OpenServices(run);
  ApplyFault(run, fault);
}

void RestartServices(Run& run, const Line&) {
  // Plays two made-up lines through the usual way. The kept line ends as "start", so an earlier
  // fault is gone in later processes too.
  for (const char* word : {"stop", "start"}) SetServicesFault(run, {0, {"services", word}, "", 0, ""});
}

// The method is a template argument, which makes each use a plain function that fits Command.
template <void (TestServices::*act)()>
void Restore(Run& run, const Line&) {
  OpenServices(run);
  if (!run.services) throw ArgumentError("there are no services: say \"services start\" first");
  (*run.services.*act)();
}

// services set NAME VALUE
void SetServicesSetting(Run& run, const Line& line) {
  OpenServices(run);
  if (!run.services) throw ArgumentError("there are no services: say \"services start\" first");
  if (!Binder::Of<Services::Settings>().FindField(Word(line, 2))) throw FormatError("no setting " + line.words[2]);
  Services::Backend& backend = run.services->local.backend;
  // The present settings are written out to learn whether this one is a list. A list takes all the
  // words left, even none; anything else takes exactly one.
  const bool isList = WriteRecord(backend.settings).FindAnyCase(line.words[2])->IsList();
  const Data value = isList ? Data(Data::List(line.words.begin() + 3, line.words.end())) : Data(Word(line, 3));
  ReadRecord(backend.settings, Data::Members{{line.words[2], value}});
  Files::WritePrivate(backend.Path("settings.json"), WriteRecord(backend.settings).ToJson());
}

void GiveDeviceId(Run& run) {
  const auto id = run.world.values.find(kDeviceIdKey);
  // Runs after Start has emptied the folder and before the App is made, so the game finds the file
  // on its first look.
  if (id != run.world.values.end()) Files::Write(Files::PlayerPath("device-id"), id->second);
}

template <bool isExpected>
void ExpectConnected(Run& run, const Line&) {
  // Called for its throw alone: without a running game the scenario gets a clear message before
  // Game::Instance() is used.
  run.Game();
  if (Game::Instance().NakamaEngine()->IsConnected() != isExpected) {
    throw Difference(isExpected ? "the game isn't connected" : "the game is connected");
  }
}

// And stays connected, as with a feature that needs it.
void ConnectToGameServer(Run& run, const Line&) {
  run.Game();
  Game::Instance().NakamaManager()->AddConnectionConsumer();
  Game::Instance().NakamaManager()->Connect();
  // Six frames, each of which lets the network settle. Whether the game is connected by then isn't
  // checked here; "expect connected" does that.
  run.Seconds(0.1);
}

// The array is there for its initialisers, which register everything before the first scenario is
// read. "services set back" wins over "services set", so "back" can't be the name of a setting.
const bool kServiceCommands[] = {
    BeforeLaunch(OpenServices),
    BeforeNewPlayer(GiveDeviceId),
    Register("services", SetServicesFault),
    Register("services restart", RestartServices),
    Register("services set", SetServicesSetting),
    Register("services back up", Restore<&TestServices::BackUp>),
    Register("services set back", Restore<&TestServices::SetBack>),
    Register("device id", [](Run& run, const Line& line) { run.world.values[kDeviceIdKey] = Word(line, 2); }),
    Register("connect", ConnectToGameServer),
    Register("expect connected", ExpectConnected<true>),
    Register("expect disconnected", ExpectConnected<false>),
};

}  // namespace
}  // namespace Corvana::Casual::Scenario
