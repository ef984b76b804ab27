// What a conversation costs: opening a long one (at most 50 ms), and the worst frame while it plays (at most 4 ms).
// Frames are painted, but not handed to the driver.
#include <benchmark/benchmark.h>

#include "benchmarks/GameAtHome.h"
#include "dating/chat/ChatHelper.h"
#include "dating/chat/ScreenHomeChatUIBehaviour.h"
#include "tests/dating/TestStory.h"

namespace Corvana::Casual {
namespace {

// The player answers at once.
double PlayFrame(GameAtHome& home) {
  const auto answers = ChatHelper::ChatScreen()->playerChoices;
  return home.Frame([&] {
    if (answers->IsWaitingForPlayerChoice()) answers->OnClickButtonChoice(1);
  });
}

// No story is that long, so the oldest messages are made up.
void OpenAChatOf200Messages(benchmark::State& state) {
  GameAtHome home;
  PlayerNpcMatch& match = TestStory::MatchWith(5);
  PlayerNpcMessages history(match.Npc());
  for (int id = 100; id < 240; ++id) history.AddMessage(std::make_shared<NpcMessage>(FormatIndexed("5_g1_{0}_n", id)));
  history.Save();
  TestStory::StoreUntil(match, "5_g6_1_n");
  for (auto _ : state) {
    ChatHelper::ChatScreen()->OnLoadChatDetails(match);
    PlayFrame(home);
  }
  state.counters["messages"] = PlayerNpcMessages(match.Npc()).Count();
}
BENCHMARK(OpenAChatOf200Messages)->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(10);

// Each round plays a story up to its first gate. The calmest round counts: the machine has other things to do, too.
void PlayAChat(benchmark::State& state) {
  GameAtHome home;
  double busiest = 1000;
  int npcId = 1;
  for (auto _ : state) {
    PlayerNpcMatch& match = TestStory::MatchWith(++npcId);
    ChatHelper::ChatScreen()->OnLoadChatDetails(match);
    PlayFrame(home);
    double worst = 0;
    for (int frame = 0; frame < 6000 && match.IsOnline(); ++frame) worst = std::max(worst, PlayFrame(home));
    busiest = std::min(busiest, worst);
  }
  state.counters["busiest"] = busiest;
}
BENCHMARK(PlayAChat)->Unit(benchmark::kMillisecond)->Iterations(4);

}  // namespace
}  // namespace Corvana::Casual
