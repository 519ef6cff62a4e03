#pragma once
#include <functional>

namespace engine {

/// Runs jobs that read sound files, one after the other, in a background thread.
class SoundReader {
 public:
  /// `first`: runs the job before all others that are waiting.
  static void Add(std::function<void()> work, bool first);
};

}  // namespace engine
