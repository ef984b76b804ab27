// Local services for one test or scenario: on free ports, on a clock of their own, and on the caller's thread.
//
//   TestServices services(folder);
//   services.UseInGame();
//   ...
//   services.Advance(seconds);   // before each frame
//   Frame::Run(seconds);
//
// The network is stepped (engine/net/Network.h), so what a frame sends is answered in the next one, however busy the
// machine is. What a fault holds back costs game time, and no real time.
#pragma once

#include "services/LocalServices.h"

namespace Corvana::Casual {

// Moves the network until nothing is in flight but what the server holds back. Without a server, until all has failed.
void SettleNetwork(Services::HttpServer* server);

class TestServices {
 public:
  using Fault = Services::Fault;

  explicit TestServices(const std::string& folder, Engine::UtcTime start = Engine::DeviceClock::UtcNow());
  ~TestServices() { Engine::Network::SetStepped(false); }

  void UseInGame() const;        // puts their addresses and keys into AppSettings
  void Advance(double seconds);  // moves their clock, and lets the network settle
  void SetFault(Fault fault) { local.server.SetFault(std::move(fault)); }
  void BackUp();
  void SetBack();  // to that backup, as operators do, but without a restart

  Engine::UtcTime now;
  Services::LocalServices local;  // local.backend has their database and settings
};

}  // namespace Corvana::Casual
