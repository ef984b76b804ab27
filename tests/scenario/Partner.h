// Two games that are played in step: that of the scenario, whose process has the services, and that of a second player,
// whose script stands below the line "rival". Each has processes of its own; a pair of sockets joins them.
//
// In every frame the first one lets the network settle for both, and then both run their frame at the same time.
#pragma once

#include <cstdint>
#include <string>

#include "engine/net/Network.h"

namespace Corvana::Casual::Scenario {

class Partner {
 public:
  static Partner& Instance();  // of this process; it may have none
  void Join(int newSocket, bool isLeading);

  // --- For the one who leads
  void Begin(int64_t clock, const std::string& settingsFile);  // the second player's script may go on
  bool IsPlaying() const { return isPlaying; }                 // until that script is over
  Engine::Network::Traffic Step();                             // of the second player's network
  void RunFrame();

  // --- For the second player
  bool IsFollowing() const { return socket >= 0 && !isLeading; }
  bool AwaitBegin(int64_t& clock, std::string& settingsFile);
  void AwaitFrame();  // the process ends here when the other script is over

 private:
  void Send(const void* data, size_t size);
  bool Receive(void* data, size_t size);

  int socket = -1;
  bool isLeading = true, isPlaying = false;
};

}  // namespace Corvana::Casual::Scenario
