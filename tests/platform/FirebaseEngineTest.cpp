/*
 * Checks how the engine holds back events until logging is allowed, and which remote values a run
 * of the game gets to see. A scripted client stands in for the network and keeps each fetch open
 * until a test answers it. Starting a new run replaces engine and client, while stored values and
 * event files stay, so tests can follow a value from one run to the next.
 */
#include "engine/Frame.h"
#include "platform/analytics/FirebaseEngine.h"
#include "tests/data/DataTest.h"

namespace Corvana::Casual {
namespace {

// Fetch only stores its callback. The index given to Answer or End is the number of the fetch
// within the current run, beginning at 0.
struct ScriptedConfigClient : RemoteConfigClient {
  ScriptedConfigClient() : RemoteConfigClient("") {}
  void Fetch(double, std::function<void(const FetchResult&)> onDone) override { fetches.push_back(std::move(onDone)); }
  void Answer(size_t fetch, const std::string& value) {
    // Stored before the callback runs, so that the value is there when the engine hears of the
    // success.
    Keep({{"key", value}});
    End(fetch, {});
  }
  // Calls a copy, because the callback may start another fetch. That adds to the vector, which can
  // move its elements and destroy the function while it is running.
  void End(size_t fetch, const FetchResult& result) { std::function(fetches.at(fetch))(result); }

  std::vector<std::function<void(const FetchResult&)>> fetches;
};

class FirebaseEngineTest : public DataTest {
 protected:
  FirebaseEngineTest() { StartRun(); }
  void StartRun() {
    // Drops what the previous engine left with the frame loop, before that engine is replaced.
    Frame::Clear();
    client = new ScriptedConfigClient;
    // The engine owns the client; the plain pointer is for the test and is valid until the next
    // run begins.
    engine = std::make_unique<FirebaseEngine>(std::unique_ptr<RemoteConfigClient>(client));
    engine->Initialize(false);
  }
  std::string Value() const { return engine->GetConfigValue("key").stringValue; }
  static std::optional<std::string> Events() { return Files::Read(Files::PlayerPath("analytics/run-00001.txt")); }

  ScriptedConfigClient* client = nullptr;
  std::unique_ptr<FirebaseEngine> engine;
};

TEST_F(FirebaseEngineTest, NothingIsWrittenWithoutConsentAndThenTheLast25Events) {
  engine->SetUserProperty("hc", "250");
  // Thirty events with room for 25 lose the first five, so the file begins with level 6. The line
  // break in the text is written escaped, which keeps one event to one line.
  for (int i = 1; i <= 30; ++i) engine->LogEvent("won", {{"level", i}, {"by", "a\nb"}, {"share", 0.5}, {"hard", true}});
  engine->SetLoggingEnabled(false);
  EXPECT_FALSE(Events());
  engine->SetLoggingEnabled(true);
  const std::string events = Events().value();
  EXPECT_TRUE(events.starts_with(R"(2027-01-15T08:00:00 won level=6 by="a\nb" share=0.5 hard=1)")) << events;
  EXPECT_EQ(std::ranges::count(events, '\n'), 25);
  // Switching logging off keeps what is already in the file but adds nothing to it.
  engine->SetLoggingEnabled(false);
  engine->LogEvent("lost");
  EXPECT_EQ(Events(), events);
}

TEST_F(FirebaseEngineTest, ValuesStayTheSameOnceTheGameHasBegunToReadThem) {
  client->Answer(0, "first");
  EXPECT_TRUE(engine->FetchCompleted());
  EXPECT_EQ(Value(), "first");

  StartRun();
  // The failed fetch lets the game start and makes the engine try once more, which is why index 1
  // exists below.
  client->End(0, {FetchResult::Task::Failed, FetchResult::Status::Error});
  EXPECT_TRUE(engine->FetchCompleted()) << "while the second fetch is still under way";
  client->Answer(1, "late");
  // The late value is stored but not shown, since the run has already begun with "first".
  EXPECT_EQ(Value(), "first");

  StartRun();
  EXPECT_EQ(Value(), "late");
}

TEST_F(FirebaseEngineTest, AValueThatCanNotBeReadGivesWayToTheOneBefore) {
  client->Answer(0, "good");
  // The bad value arrives once in time and once too late for its own run. In both cases discarding
  // it must bring back "good", in this run and in the next.
  for (const bool isLate : {false, true}) {
    StartRun();
    if (isLate) {  // so that only the next run gets to know it
      client->End(0, {FetchResult::Task::Failed, FetchResult::Status::Error});
      client->Answer(1, "broken");
      StartRun();
    } else {
      client->Answer(0, "broken");
    }
    EXPECT_EQ(Value(), "broken");
    engine->DiscardConfigValue("key");
    EXPECT_EQ(Value(), "good") << isLate;
    StartRun();
    EXPECT_EQ(Value(), "good") << isLate;
  }
  // With "good" discarded too, there is nothing earlier to fall back on.
  engine->DiscardConfigValue("key");
  EXPECT_EQ(Value(), "");
}

TEST_F(FirebaseEngineTest, AValueThatWasMendedMeanwhileHoldsFromTheNextRunOn) {
  for (const char* value : {"good", "broken", "mended"}) {
    StartRun();
    // Each value comes late and holds only from the following run, so the third run works with
    // "broken" while "mended" is already stored.
    client->End(0, {FetchResult::Task::Failed, FetchResult::Status::Error});
    client->Answer(1, value);
  }
  EXPECT_EQ(Value(), "broken");
  engine->DiscardConfigValue("key");
  // Discarding doesn't bring "mended" forward into the current run; it takes effect after the
  // restart.
  EXPECT_EQ(Value(), "");
  StartRun();
  EXPECT_EQ(Value(), "mended");
}

TEST_F(FirebaseEngineTest, AFetchThatLeadsNowhereHoldsTheStartForTenSeconds) {
  client->End(0, {FetchResult::Task::Completed, FetchResult::Status::Pending});
  // 99 frames of 0.1 make 9.9 seconds, just short of the limit. The two further frames reach 10.1,
  // so rounding in the sum can't decide the result.
  for (int frame = 0; frame < 99; ++frame) Frame::Run(0.1);
  EXPECT_FALSE(engine->FetchCompleted());
  for (int frame = 0; frame < 2; ++frame) Frame::Run(0.1);
  EXPECT_TRUE(engine->FetchCompleted());
}

}  // namespace
}  // namespace Corvana::Casual
