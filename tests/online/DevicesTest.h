// One player with several devices, of which one is switched on at a time.
#pragma once

#include "engine/scene/Scene.h"
#include "online/cache/StoredRecord.h"
#include "tests/config/TestConfig.h"
#include "tests/engine/TestErrors.h"
#include "tests/online/OnlineTest.h"

namespace Corvana::Casual {

class DevicesTest : public DataTest {
 protected:
  using Fault = Services::Fault;

  DevicesTest() { NKCache::SetWaiting(true); }
  ~DevicesTest() override { NKCache::SetWaiting(false); }

  // The player's records, which the test owns. The destructor of the test itself has to switch off.
  virtual void LoadRecords() = 0;
  virtual void ForgetRecords() = 0;

  void SwitchOff() {
    ForgetRecords();
    Frame::Clear();
    Game::Reset();
    StartAgain();
  }
  void SwitchOn(const std::string& device, bool syncs = true) {
    SwitchOff();
    Files::SetFolders(folder + "/assets", folder + "/" + device);
    Files::Write(Files::PlayerPath("device-id"), login);
    services.UseInGame();
    config = &TestConfig::Install();
    Game& game = Game::Instance();
    game.LocalPlayer.Install(std::make_shared<GameSparksPlayer>());
    Player().ReadFromLocalStorage();
    InstallOnline(game);
    Node::Make("NakamaManager").Add<NakamaManagerBehaviour>();
    LoadRecords();
    Play(0.2);
    if (syncs) Sync();
  }
  void Frames(int count) {
    for (; count > 0; --count) {
      services.Advance(0.02);
      Frame::Run(0.02);
      Cache().Update();
    }
  }
  void Play(double seconds) { Frames(static_cast<int>(seconds * 50)); }
  int FinishSync() {
    int frames = 0;
    for (; Cache().sync.IsBusy() && frames < 10'000; ++frames) Frames(1);
    Frames(2);
    return frames;
  }
  int Sync() {
    Cache().sync.PeriodicSync();
    return FinishSync();
  }
  void Trouble(Fault fault) {
    AllowErrors(" exception: ");
    services.SetFault(std::move(fault));
  }
  static GameSparksPlayer& Player() { return *Game::Instance().LocalPlayer(); }
  static NKCache& Cache() { return *Game::Instance().NakamaCache(); }
  static void Sql(const std::string& statement) { SqliteDatabase("nkcache.db").ExecuteNonQuery(statement); }

  std::string login = "one-player-everywhere";
  TestServices services{folder + "/services"};
  TestConfig* config = nullptr;
};

}  // namespace Corvana::Casual
