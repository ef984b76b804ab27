/*
 * Carries fixed-size blocks over the joined socket, by which the leading process drives the second
 * one. Begin hands over the clock and the settings file; after that each order is one byte. A
 * network order is answered with that process's traffic, while a frame order lets AwaitFrame
 * return. A failed transfer clears isPlaying, and then Send and Step do nothing until the next
 * Begin.
 */
#include "tests/scenario/Partner.h"

#include <sys/socket.h>
#include <unistd.h>

#include <cstdio>

#include "engine/base/Errors.h"
#include "tests/scenario/Script.h"

namespace Corvana::Casual::Scenario {
namespace {

constexpr char kStepNetwork = 'n', kRunFrame = 'f';

struct Beginning {
  int64_t clock = 0;
  char settingsFile[500] = "";
};

}  // namespace

Partner& Partner::Instance() {
  static Partner partner;
  return partner;
}

void Partner::Join(int newSocket, bool newIsLeading) {
  socket = newSocket;
  isLeading = newIsLeading;
}

void Partner::Send(const void* data, size_t size) {
  if (isPlaying && send(socket, data, size, MSG_NOSIGNAL) != static_cast<ssize_t>(size)) isPlaying = false;
}

bool Partner::Receive(void* data, size_t size) {
  const bool isWhole = recv(socket, data, size, MSG_WAITALL) == static_cast<ssize_t>(size);
  if (!isWhole) isPlaying = false;
  return isWhole;
}

// --- The one who leads

void Partner::Begin(int64_t clock, const std::string& settingsFile) {
  if (socket < 0) throw ArgumentError("there is no second player");
  Beginning beginning{clock};
  // copy writes no end mark. The zeroed array supplies it, as at most 499 of its 500 bytes are
  // filled; a longer path is cut.
  settingsFile.copy(beginning.settingsFile, sizeof beginning.settingsFile - 1);
  isPlaying = true;
  Send(&beginning, sizeof beginning);
}

Network::Traffic Partner::Step() {
  Network::Traffic traffic;
  Send(&kStepNetwork, 1);
  return isPlaying && Receive(&traffic, sizeof traffic) ? traffic : Network::Traffic();
}

void Partner::RunFrame() { Send(&kRunFrame, 1); }

// --- The second player

bool Partner::AwaitBegin(int64_t& clock, std::string& settingsFile) {
  Beginning beginning;
  if (!Receive(&beginning, sizeof beginning)) return false;
  clock = beginning.clock;
  settingsFile = beginning.settingsFile;
  return true;
}

void Partner::AwaitFrame() {
  isPlaying = true;
  for (char order = 0; Receive(&order, 1);) {
    if (order == kRunFrame) return;
    const Network::Traffic traffic = Network::Step();
    Send(&traffic, sizeof traffic);
  }
  // _exit doesn't flush stdio, so what is still buffered would be lost.
  fflush(stdout);
  _exit(0);
}

}  // namespace Corvana::Casual::Scenario
