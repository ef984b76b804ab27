/*
 * Holds one socket to the game server, matches answers to requests by their "cid", and raises
 * events for the rest. Connect and Close just change the state; Update polls the socket and
 * reports what came of it. Callbacks may connect, close or send, so the state is brought up to
 * date before they run.
 */
#include "online/nakama/NakamaSocket.h"

#include <utility>

#include "engine/scene/Guard.h"
#include "engine/scene/Time.h"
#include "online/nakama/NakamaJson.h"

namespace Corvana::Casual {
using namespace Engine;
namespace {

constexpr size_t kMaxEnvelopeBytes = 4096;  // a longer one costs the connection

void ReportSocketFailure(const NakamaSocket::Failed& failed, const std::string& error) {
  if (failed) Guard(nullptr, [&] { failed(error); });
}

}  // namespace

void NakamaSocket::Connect(const std::string& url, double timeOutSeconds, Failed failed) {
  // An attempt that is still under way ends here without a report, as its callback is replaced
  // below.
  Close();
  connection = std::make_unique<WebSocket>(url);
  connectDeadline = Time::Real() + timeOutSeconds;
  connectFailed = std::move(failed);
}

void NakamaSocket::Close() {
  if (IsConnected()) {
    closeIsUnreported = true;
    closedAt = DeviceClock::SteadyNow();
  }
  connection = nullptr;
  hasOpened = false;
  ++connectionNumber;
}

void NakamaSocket::Update() {
  // While a close is unreported, a new connection is not polled, which keeps its news behind
  // onClosed.
  if (connection && !closeIsUnreported) {
    const int number = connectionNumber;
    const WebSocket::News news = connection->Poll();
    lastHeard = news.lastHeard;
    // `hasOpened` is set before the event, so its handlers can already send.
    if (news.hasOpened && !std::exchange(hasOpened, true)) Guard(nullptr, [&] { onConnected.Raise(); });
    for (const std::string& text : news.messages) {
      // If the first of three messages makes its handler close the socket, the number has moved on
      // and the other two are dropped.
      if (number == connectionNumber) Guard(nullptr, [&] { Receive(text); });
    }
    if (number == connectionNumber && news.isClosed) hasOpened ? Close() : FailConnect(news.error);
    if (IsConnecting() && Time::Real() >= connectDeadline) FailConnect("The connection timed out.");
  }
  if (std::exchange(closeIsUnreported, false)) {
    // The map is emptied first, so a request made by one of these callbacks isn't failed along
    // with the old ones.
    for (const auto& [id, request] : std::exchange(requests, {})) {
      ReportSocketFailure(request.failed, "Disconnected from the game server.");
    }
    Guard(nullptr, [&] { onClosed.Raise(); });
  }
  FailOverdueRequests();
}

void NakamaSocket::FailConnect(const std::string& error) {
  Close();
  ReportSocketFailure(std::exchange(connectFailed, nullptr), error);
}

void NakamaSocket::FailOverdueRequests() {
  // All requests have the same time-out and rising ids, so the first in the map is the next one
  // due. It is taken out before its callback can change the map.
  while (!requests.empty() && Time::Real() >= requests.begin()->second.deadline) {
    ReportSocketFailure(requests.extract(requests.begin()).mapped().failed, "The request timed out.");
  }
}

void NakamaSocket::Request(const std::string& name, Data message, Answered answered, Failed failed) {
  const int64_t id = ++lastRequestId;
  if (!Write({{"cid", std::to_string(id)}, {name, std::move(message)}}, failed)) return;
  // Filed after the write, since a message that was refused has already reported its failure.
  requests[id] = {std::move(answered), std::move(failed), Time::Real() + requestTimeOutSeconds};
}

void NakamaSocket::Send(const std::string& name, Data message, const Failed& failed) {
  Write({{name, std::move(message)}}, failed);
}

bool NakamaSocket::Write(Data::Members envelope, const Failed& failed) {
  std::string text = Data(std::move(envelope)).ToJson();
  if (!IsConnected() || text.size() > kMaxEnvelopeBytes) {
    ReportSocketFailure(failed, IsConnected() ? "The message is too long." : "The socket is not connected.");
    return false;
  }
  connection->Send(std::move(text));
  return true;
}

void NakamaSocket::Receive(const std::string& text) {
  const Data envelope = Data::FromJson(text);
  // An answer of {"cid":"7"} alone leaves this empty, and the request is answered with nothing.
  Data::Member message;
  for (const Data::Member& member : envelope.Fields()) {
    if (member.first != "cid") message = member;
  }
  if (!envelope.Find("cid")) return onNotification.Raise(message.first, message.second);

  const auto request = requests.extract(NakamaJson::Whole(envelope, "cid"));
  if (!request) return;  // it has timed out, or this is its second answer
  if (message.first == "error") {
    ReportSocketFailure(request.mapped().failed, NakamaJson::Text(message.second, "message"));
  } else if (request.mapped().answered) {
    request.mapped().answered(message.second);
  }
}

}  // namespace Corvana::Casual
