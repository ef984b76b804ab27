// The game server's client over loopback, with the network and the services each on a thread of their own.
#include <benchmark/benchmark.h>

#include <thread>

#include "benchmarks/TemporaryFolder.h"
#include "data/player/NKCacheStore.h"
#include "engine/base/Files.h"
#include "engine/base/Secrets.h"
#include "online/NKRecords.h"
#include "online/nakama/NakamaClient.h"
#include "services/LocalServices.h"

namespace Corvana::Casual {
namespace {

class LoggedInClient {
 public:
  LoggedInClient() {
    client.AuthenticateDevice(
        "the-benchmark", [this] { isAnswered = true; }, Fail);
    Await();
  }

  void Push(int number) {
    const NKStorageRecord record{.collection = "benchmark",
                                 .record = std::to_string(number),
                                 .recordValue = R"({"text":")" + std::string(2000, 'x') + "\"}",
                                 .updatedAt = Engine::UtcTime::FromUnix(1)};
    client.Rpc(
        "write_storage_user_record", StorageRecordToJson(record), [this](const auto&) { isAnswered = true; }, Fail);
  }
  void Await() {
    for (; !std::exchange(isAnswered, false); std::this_thread::yield()) client.Update();
  }

 private:
  static void Fail(const std::string& error) {
    fprintf(stderr, "%s\n", error.c_str());
    std::abort();
  }

  const TemporaryFolder folder{"online"};
  Services::LocalServices services{{.folder = folder.path, .gamePort = 0, .webPort = 0}};
  NakamaClient client{"http://127.0.0.1:" + std::to_string(services.gamePort), services.backend.settings.serverKey, 10};
  std::jthread serving{[this](std::stop_token stop) {
    while (!stop.stop_requested()) services.server.Poll(10);
  }};
  bool isAnswered = false;
};

// Without frames in between: in the game each answer waits for the next one.
void PushTwoHundredRecords(benchmark::State& state) {
  LoggedInClient client;
  for (auto _ : state) {
    for (int number = 0; number < 200; ++number) {
      client.Push(number);
      client.Await();
    }
  }
}
BENCHMARK(PushTwoHundredRecords)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(3);

// What a call costs the frame that makes it.
void StartAServerCall(benchmark::State& state) {
  LoggedInClient client;
  for (auto _ : state) {
    client.Push(0);
    state.PauseTiming();
    client.Await();
    state.ResumeTiming();
  }
}
BENCHMARK(StartAServerCall)->Unit(benchmark::kMicrosecond)->Iterations(500);

// What a feature's save costs the frame: 2 KB, encrypted and stored.
void SaveARecord(benchmark::State& state) {
  const TemporaryFolder folder("cache");
  Engine::Files::SetFolders("assets", folder.path);
  NKStorageRecord record{"cc", "benchmark", "player", "", std::string(2000, 'x')};
  {
    NKCacheStore store;
    store.Database();
    for (auto _ : state) store.SaveStorageRecord(record, true);
  }
  Engine::Secrets::Forget();
}
BENCHMARK(SaveARecord)->Unit(benchmark::kMicrosecond)->UseRealTime()->Iterations(2000);

}  // namespace
}  // namespace Corvana::Casual
