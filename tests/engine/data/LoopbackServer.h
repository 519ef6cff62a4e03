/*
 * Serves one connection after another on a single thread, which reads a request, passes it to
 * `answer` and sends the reply in up to two portions. A reply that is held back therefore delays
 * later connections too. Tests steer the running thread through atomic members.
 */
#pragma once
#include <arpa/inet.h>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

#include <atomic>
#include <functional>
#include <string>
#include <thread>
#include <vector>

/// A web server on 127.0.0.1, within the test. `answer` turns a request into its response. The last `holdBack` bytes of the
/// response are only sent when `release` is true.
class LoopbackServer {
 public:
  using Answer = std::function<std::string(const std::string& request)>;

  // The port is left at 0, so the system picks a free one, which getsockname then reports. The
  // thread starts last because it uses the listener, and `Url` needs the port.
  explicit LoopbackServer(Answer answer) : answer(std::move(answer)) {
    listener = socket(AF_INET, SOCK_STREAM, 0);
    sockaddr_in address{};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t size = sizeof address;
    bind(listener, reinterpret_cast<sockaddr*>(&address), size);
    listen(listener, 8);
    getsockname(listener, reinterpret_cast<sockaddr*>(&address), &size);
    port = ntohs(address.sin_port);
    thread = std::thread([this] { Run(); });
  }
  // The listener is closed only after the thread has ended, as the thread polls it until then.
  ~LoopbackServer() {
    ending = true;
    thread.join();
    close(listener);
  }
  std::string Url(const std::string& path) const { return "http://127.0.0.1:" + std::to_string(port) + path; }

  std::atomic<size_t> holdBack = 0;
  std::atomic<bool> release = false;

  // Each line in `headers` must end with "\r\n", since the blank line before the body follows
  // directly.
  static std::string Reply(const std::string& status, const std::string& body, const std::string& headers = {}) {
    return "HTTP/1.1 " + status + "\r\nConnection: close\r\nContent-Length: " + std::to_string(body.size()) + "\r\n" +
           headers + "\r\n" + body;
  }

 private:
  void Run() {
    while (!ending) {
      pollfd waiting{listener, POLLIN, 0};
      // Waits at most 10 milliseconds, so that `ending` is noticed without a connection.
      if (poll(&waiting, 1, 10) <= 0) continue;
      const int peer = accept(listener, nullptr, nullptr);
      const std::string reply = answer(ReadRequest(peer));
      // The minimum keeps the unsigned subtraction from wrapping when `holdBack` exceeds the
      // reply; then nothing is sent at first.
      const size_t first = reply.size() - std::min<size_t>(reply.size(), holdBack);
      // Without MSG_NOSIGNAL, sending to a client that has gone could end the whole test with
      // SIGPIPE.
      send(peer, reply.data(), first, MSG_NOSIGNAL);
      char more;
      // recv returns 0 when the client has closed the connection.
      while (first < reply.size() && !release && !ending && recv(peer, &more, 1, MSG_DONTWAIT) != 0) usleep(1000);
      send(peer, reply.data() + first, reply.size() - first, MSG_NOSIGNAL);
      close(peer);
    }
  }
  static std::string ReadRequest(int peer) {
    std::string request;
    char block[4096];
    // `whole` is unknown, and so greater than any size, until the blank line after the headers
    // arrives.
    for (size_t whole = std::string::npos; request.size() < whole;) {
      const auto got = recv(peer, block, sizeof block, 0);
      if (got <= 0) break;
      request.append(block, static_cast<size_t>(got));
      const auto end = request.find("\r\n\r\n");
      if (end == std::string::npos) continue;
      const auto length = request.find("Content-Length: ");
      // Without a Content-Length, `length` is npos and the body counts as empty. A match within
      // the body is also ignored. 16 is the length of "Content-Length: ".
      whole = end + 4 + (length < end ? std::stoul(request.substr(length + 16)) : 0);
    }
    return request;
  }

  Answer answer;
  int listener = -1;
  unsigned short port = 0;
  std::atomic<bool> ending = false;
  std::thread thread;
};
