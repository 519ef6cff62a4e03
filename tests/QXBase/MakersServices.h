#pragma once
#include <gtest/gtest.h>

#include <algorithm>
#include <map>
#include <mutex>
#include <string>
#include <vector>

#include "../engine/data/LoopbackServer.h"
#include "engine/drawing/Picture.h"

/// The requests that a service has received.
struct Requests : std::vector<std::string> {
  /// If there is no such request, the test fails, and the result is empty.
  std::string operator[](size_t number) const {
    if (number < size()) return at(number);
    ADD_FAILURE() << "There is no request " << number << ": the game has sent only " << size();
    return "";
  }
};

/// Simulates the makers' web services. Each path has its answer, and all requests are kept.
class MakersServices {
 public:
  MakersServices() { setenv("no_proxy", "127.0.0.1", 1); }
  std::string Url(const std::string& path = "") const { return server.Url(path); }
  /// Sets the answer to all further requests for the path. Paths without an answer return 404.
  void Answer(const std::string& path, const std::string& body, const std::string& status = "200 OK") {
    std::lock_guard lock(mutex);
    answers[path] = LoopbackServer::Reply(status, body);
  }
  /// Makes the path return a PNG of 16 KB.
  void Show(const std::string& path) {
    engine::Pixels noise{64, 64, std::vector<std::uint8_t>(64 * 64 * 4)};
    unsigned chance = 1;
    for (auto& value : noise.rgba) value = std::uint8_t((chance = chance * 1664525 + 1013904223) >> 24);
    const auto png = engine::EncodePng(noise);
    Answer(path, {png.begin(), png.end()});
  }
  /// Returns all requests since the last call, with headers and bodies.
  Requests TakeAsked() {
    std::lock_guard lock(mutex);
    return std::exchange(asked, {});
  }
  size_t CountAsked() {
    std::lock_guard lock(mutex);
    return asked.size();
  }

 private:
  std::string Hear(const std::string& request) {
    std::lock_guard lock(mutex);
    asked.push_back(request);
    const size_t from = request.find(' ') + 1;
    const auto found = answers.find(request.substr(from, request.find_first_of(" ?", from) - from));
    return found == answers.end() ? LoopbackServer::Reply("404 Not Found", "") : found->second;
  }
  std::mutex mutex;
  std::map<std::string, std::string> answers;
  Requests asked;
  LoopbackServer server{[this](const std::string& request) { return Hear(request); }};
};
