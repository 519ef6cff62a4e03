#pragma once

namespace engine {

/// A GL context without a window, for tests, benchmarks and runs without a display. Needs no GPU.
class OffscreenContext {
 public:
  /// Creates the context, or makes the existing one current on this thread. Returns false and logs the reason if that fails. Call
  /// DrawEngine::Start afterwards.
  static bool Open();
  /// Destroys the context. Call DrawEngine::Stop first.
  static void Close();
};

}  // namespace engine
