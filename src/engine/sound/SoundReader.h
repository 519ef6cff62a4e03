#pragma once
#include <functional>

namespace engine {

/// Reads sounds from the disk beside the game, one after the other, in a thread of its own.
class SoundReader {
 public:
  /// `first`: before all that waits already.
  static void Add(std::function<void()> work, bool first);
};

}  // namespace engine
