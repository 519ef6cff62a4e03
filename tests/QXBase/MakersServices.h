#pragma once
#include <algorithm>
#include <map>
#include <mutex>
#include <string>
#include <vector>

#include "../engine/data/LoopbackServer.h"
#include "engine/drawing/Picture.h"

/// The makers' services, within the test: each path has its answer, and what was asked is kept.
class MakersServices {
 public:
  MakersServices() { setenv("no_proxy", "127.0.0.1", 1); }
  std::string Url(const std::string& path = "") const { return server.Url(path); }
  /// To all that is asked of the path from now on; other paths aren't there.
  void Answer(const std::string& path, const std::string& body, const std::string& status = "200 OK") {
    std::lock_guard lock(mutex);
    answers[path] = LoopbackServer::Reply(status, body);
  }
  /// To all who ask for it: a PNG of 16 KB, as pictures are larger than what services say.
  void Show(const std::string& path) {
    engine::Pixels noise{64, 64, std::vector<std::uint8_t>(64 * 64 * 4)};
    unsigned chance = 1;
    for (auto& value : noise.rgba) value = std::uint8_t((chance = chance * 1664525 + 1013904223) >> 24);
    const auto png = engine::EncodePng(noise);
    Answer(path, {png.begin(), png.end()});
  }
  /// Whole requests, in their order, since the start or the last call.
  std::vector<std::string> TakeAsked() {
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
  std::vector<std::string> asked;
  LoopbackServer server{[this](const std::string& request) { return Hear(request); }};
};
