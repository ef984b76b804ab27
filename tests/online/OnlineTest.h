// A test with an empty scene, a new player, services of its own, and the game server's adapter installed.
#pragma once

#include "data/player/GameSparksPlayer.h"
#include "engine/Frame.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/Installation.h"
#include "online/NakamaManagerBehaviour.h"
#include "online/SecureTime.h"
#include "online/cache/NKCache.h"
#include "tests/data/DataTest.h"
#include "tests/online/TestServices.h"

namespace Corvana::Casual {

class OnlineTest : public DataTest {
 protected:
  static constexpr double kFrameSeconds = 0.02;

  OnlineTest() {
    Frame::Clear();
    services.UseInGame();
    game.LocalPlayer.Install(std::make_shared<GameSparksPlayer>());
    InstallOnline(game);
  }
  ~OnlineTest() override {
    Frame::Clear();
    Game::Reset();
  }

  void Play(double seconds = 0.2) {
    for (long frames = std::lround(seconds / kFrameSeconds); frames > 0; --frames) {
      services.Advance(kFrameSeconds);
      Frame::Run(kFrameSeconds);
    }
  }
  // Until the player's records can be read. The trusted time is known by then.
  void StartStorageCache() {
    SecureTime::SetIsSecure(true);
    Node::Make("NakamaManager").Add<NakamaManagerBehaviour>();
    game.NakamaCache()->sync.PeriodicSync();
    for (int i = 0; i < 100 && !game.NakamaCache()->IsReady(); ++i) Play(), game.NakamaCache()->Update();
  }
  INakamaEngine& Server() { return *game.NakamaEngine(); }

  TestServices services{folder + "/services"};
  Game& game = Game::Instance();
};

}  // namespace Corvana::Casual
