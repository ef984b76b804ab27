// The game server's real-time socket. A message is a record under a name: {"match_leave": {"match_id": "..."}}.
// Everything is reported from Update, in the order in which it happened: the close of one connection always comes
// before anything of the next.
#pragma once

#include <functional>
#include <map>
#include <memory>
#include <string>

#include "engine/base/Data.h"
#include "engine/base/Event.h"
#include "engine/net/WebSocket.h"

namespace Corvana::Casual {

class NakamaSocket {
 public:
  using Failed = std::function<void(const std::string& error)>;
  using Answered = std::function<void(const Engine::Data& answer)>;  // nothing, where the server only acknowledges

  explicit NakamaSocket(double requestTimeOutSeconds) : requestTimeOutSeconds(requestTimeOutSeconds) {}

  void Update();  // once a frame
  void Connect(const std::string& url, double timeOutSeconds, Failed failed);
  void Close();
  bool IsConnected() const { return connection && hasOpened; }
  bool IsConnecting() const { return connection && !hasOpened; }
  Engine::UtcTime LastHeard() const { return lastHeard; }  // the server, by the steady clock; also after the close
  Engine::UtcTime ClosedAt() const { return closedAt; }    // the last connection, by the same clock

  // Both fail before they return when there is no connection, or the message is too long for the server.
  void Request(const std::string& name, Engine::Data message, Answered answered, Failed failed);
  void Send(const std::string& name, Engine::Data message, const Failed& failed);  // one that gets no answer

  Engine::Event<> onConnected;
  Engine::Event<> onClosed;                                               // once for each onConnected
  Engine::Event<const std::string&, const Engine::Data&> onNotification;  // name and message that nobody asked for

 private:
  struct OpenRequest {
    Answered answered;
    Failed failed;
    double deadline;
  };
  bool Write(Engine::Data::Members envelope, const Failed& failed);
  void Receive(const std::string& text);
  void FailOverdueRequests();
  void FailConnect(const std::string& error);

  double requestTimeOutSeconds;
  std::unique_ptr<Engine::WebSocket> connection;
  int connectionNumber = 0;  // moves on when a connection ends: what is left of its news is then dropped
  bool hasOpened = false;
  bool closeIsUnreported = false;
  Engine::UtcTime lastHeard, closedAt;
  double connectDeadline = 0;
  Failed connectFailed;
  int64_t lastRequestId = 0;
  std::map<int64_t, OpenRequest> requests;
};

}  // namespace Corvana::Casual
