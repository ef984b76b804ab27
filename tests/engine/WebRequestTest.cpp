/*
 * Runs WebRequest against real sockets on this machine. A Server listens on a port of its own,
 * tells its address in `url` and answers one request from a thread with a fixed text. A test
 * starts a request, waits for it in Await and then checks its error and answer, and through
 * Question what reached the server.
 */
#include <arpa/inet.h>
#include <gtest/gtest.h>
#include <sys/socket.h>
#include <unistd.h>

#include <chrono>
#include <thread>

#include "engine/net/WebRequest.h"

namespace Corvana::Engine {
namespace {

// A web server that gives one answer to one question.
class Server {
 public:
  explicit Server(std::string answer) : door(socket(AF_INET, SOCK_STREAM, 0)) {
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof address;
    // The port is still 0, so the system picks a free one, and getsockname tells which for the
    // url.
    bind(door, reinterpret_cast<sockaddr*>(&address), size);
    listen(door, 1);
    getsockname(door, reinterpret_cast<sockaddr*>(&address), &size);
    url = "http://127.0.0.1:" + std::to_string(ntohs(address.sin_port)) + "/";
    // Started last, when the door is already listening.
    server = std::jthread([this, answer = std::move(answer)] {
      const int guest = accept(door, nullptr, nullptr);
      char part[4096];
      const auto isWhole = [&] {  // the questions of these tests end so
        return question.ends_with("\r\n\r\n") || question.ends_with("=end");
      };
      while (!isWhole()) {
        const ssize_t count = recv(guest, part, sizeof part, 0);
        if (count <= 0) break;
        question.append(part, static_cast<size_t>(count));
      }
      // Without the flag a client that has hung up would end the whole program with SIGPIPE.
      send(guest, answer.data(), answer.size(), MSG_NOSIGNAL);
      close(guest);
    });
  }
  ~Server() {
    // Question may have joined the thread already. The join comes before the close because the
    // thread still uses the door.
    if (server.joinable()) server.join();
    close(door);
  }
  // Waits for the thread, so that the text is complete and no longer written to. It may be called
  // once per server, as a second join would throw.
  std::string Question() {
    server.join();
    return question;
  }

  std::string url;

 private:
  int door;
  std::string question;
  std::jthread server;
};

// Gives up after 5000 waits of at least a millisecond without failing, which leaves it to the
// checks that follow.
void Await(WebRequest& request) {
  for (int i = 0; i < 5000 && !request.IsDone(); ++i) std::this_thread::sleep_for(std::chrono::milliseconds(1));
}

TEST(WebRequestTest, BringsTheAnswer) {
  Server server("HTTP/1.1 200 OK\r\nContent-Length: 5\r\n\r\nhello");
  const auto request = WebRequest::Get(server.url + "time?zone=utc");
  Await(*request);
  EXPECT_EQ(request->Error(), "");
  EXPECT_EQ(request->Answer(), "hello");
  EXPECT_EQ(request->Progress(), 1);
  EXPECT_TRUE(server.Question().starts_with("GET /time?zone=utc "));
}

TEST(WebRequestTest, PostsAFormWhoseValuesMayHoldAnything) {
  Server server("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n");
  const auto request = WebRequest::Post(server.url, {{"records", "a&b=\u00e9 +"}, {"", ""}, {"at", "end"}});
  Await(*request);
  EXPECT_EQ(request->Error(), "");
  // Letters beyond ASCII are sent as their UTF-8 bytes, a space as %20 and a plus as %2B. A field
  // with neither name nor value still leaves its "=".
  EXPECT_TRUE(server.Question().ends_with("\r\n\r\nrecords=a%26b%3D%C3%A9%20%2B&=&at=end"));
}

TEST(WebRequestTest, TellsWhyThereIsNoAnswer) {
  Server server("HTTP/1.1 404 Not Found\r\nContent-Length: 4\r\n\r\ngone");
  const auto refused = WebRequest::Get(server.url);
  Await(*refused);
  EXPECT_NE(refused->Error().find("404"), std::string::npos);

  for (const char* url : {"http://127.0.0.1:1/", "file:///etc/hostname", "no address"}) {
    const auto request = WebRequest::Get(url);
    Await(*request);
    EXPECT_NE(request->Error(), "") << url;
    EXPECT_EQ(request->Answer(), "") << url;
  }

  const auto plain = WebRequest::Get("http://192.0.2.1/");  // refused before anything is sent
  Await(*plain);
  // Plain http is accepted for this machine, as above, but not for another address.
  EXPECT_NE(plain->Error().find("\"http\""), std::string::npos) << plain->Error();

  const auto slow = WebRequest::Get("http://127.0.0.1:1/");
  slow->Abort();
  // There is no Await here: Abort itself ends the request.
  EXPECT_TRUE(slow->IsDone());
  EXPECT_EQ(slow->Error(), "aborted");
}

}  // namespace
}  // namespace Corvana::Engine
