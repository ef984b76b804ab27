// A test with an empty scene, a new player, services of its own, and the game server's adapter installed.
#pragma once

#include "data/player/GameSparksPlayer.h"
#include "engine/Frame.h"
#include "foundation/Game.h"
#include "online/INakamaEngine.h"
#include "online/Installation.h"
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
  INakamaEngine& Server() { return *game.NakamaEngine(); }

  TestServices services{folder + "/services"};
  Game& game = Game::Instance();
};

}  // namespace Corvana::Casual
