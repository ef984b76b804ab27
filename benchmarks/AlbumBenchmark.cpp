// What the album costs with everybody in it: the worst frame (at most 8 ms) while the player scrolls through all of it,
// and while 50 pictures are swiped; and how much of their budget the pictures' textures take. Frames are painted, but
// not handed to the driver; new textures are.
#include <benchmark/benchmark.h>

#include <chrono>
#include <thread>

#include "album/screen/ScreenAlbumBehaviour.h"
#include "album/viewer/ScreenLargeImageBehaviourCarousel.h"
#include "benchmarks/GameAtHome.h"
#include "characters/NpcCollection.h"
#include "engine/assets/Pictures.h"
#include "menus/MainUIBehaviour.h"

namespace Corvana::Casual {
namespace {

void MatchEverybody() {
  PlayerNpcMatches& matches = *Game::Instance().PlayerNpcMatches();
  for (const Npc& npc : Game::Instance().NpcCollection()->Npcs()) {
    matches.RestoreNpc(npc).pictures = npc.MaxCGs() - 1;
  }
}

class AlbumFrames {
 public:
  AlbumFrames() {
    MatchEverybody();
    Game::Instance().Menu()->mainUIBehaviour->OnClickButtonAlbum();
    for (int frame = 0; frame < 60; ++frame) home.Frame([] {});
  }
  void Run(int count, const std::function<void(int)>& deed) {
    for (int frame = 0; frame < count; ++frame) {
      busiest = std::max(busiest, home.Frame([&] { deed(frame); }));
      std::this_thread::sleep_for(std::chrono::milliseconds(5));  // pictures are decoded meanwhile, as on a device
      mostBytes = std::max(mostBytes, Pictures::BytesInUse());
    }
  }
  void Report(benchmark::State& state) const {
    state.counters["busiest"] = busiest;
    state.counters["budget"] = static_cast<double>(mostBytes) / Pictures::kDefaultBudget;
  }

 private:
  GameAtHome home;
  double busiest = 0;
  size_t mostBytes = 0;
};

void ScrollThroughTheAlbum(benchmark::State& state) {
  for (auto _ : state) {
    AlbumFrames album;
    RecyclingList& list =
        *Game::Instance().Menu()->screenAlbumBehaviour->Owner().FindBelow("people")->Get<RecyclingList>();
    list.ScrollToCell(list.TotalCount() - 1, 2400);
    album.Run(300, [](int) {});
    album.Report(state);
  }
}
BENCHMARK(ScrollThroughTheAlbum)->Unit(benchmark::kMillisecond)->Iterations(1);

void SwipeFiftyPictures(benchmark::State& state) {
  for (auto _ : state) {
    AlbumFrames album;
    ScreenLargeImageBehaviourCarousel& viewer = *Game::Instance().Menu()->screenLargeImageBehaviourCarousel;
    for (int id = 24; id > 0; --id) {
      for (const int part : {1, 2}) Game::Instance().PlayerPuzzleCgs()->Win({id, part});
    }
    viewer.ShowPuzzleCg(1);
    Pointer finger;
    album.Run(50 * 24, [&](int frame) {
      const int step = frame % 24;
      finger.position = {600.0f - 40.0f * static_cast<float>(step), 640};
      if (step == 0) viewer.OnBeginDrag(finger);
      if (step < 10) viewer.OnDrag(finger);
      if (step == 10) viewer.OnEndDrag(finger);
    });
    album.Report(state);
  }
}
BENCHMARK(SwipeFiftyPictures)->Unit(benchmark::kMillisecond)->Iterations(1);

}  // namespace
}  // namespace Corvana::Casual
