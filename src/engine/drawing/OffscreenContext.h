#pragma once

namespace engine {

/// A GL context without a window, for tests, benchmarks and runs without a display. Needs no GPU. It has no
/// screen of its own: DrawEngine then draws into a texture of `Screen`'s size.
class OffscreenContext {
 public:
  /// Makes it and makes it current on this thread. Calling again only makes it current. False, with the reason
  /// in the log, when the machine can't. Then DrawEngine::Start.
  static bool Open();
  /// After DrawEngine::Stop. Not needed at the program's end.
  static void Close();
};

}  // namespace engine
