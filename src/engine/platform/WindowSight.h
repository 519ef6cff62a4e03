#pragma once
#include <optional>

namespace engine {

/// Whether anything of a window can be seen. No desktop says so, but some tell when they have shown its next frame.
/// Where nothing has been asked, it counts as seen.
class WindowSight {
 public:
  void Reset() { *this = {}; }  ///< it is in front
  bool MayAsk(double now) const { return !waiting && now >= asked + Pause; }
  void Ask(double now);
  void Hear(bool shown);
  bool IsHidden(double now) const { return unsureSince && now > *unsureSince + Patience; }

 private:
  static constexpr double Pause = 0.2, Patience = 1;  // seconds; a busy desktop is late, too
  bool waiting = false;
  double asked = 0;
  std::optional<double> unsureSince;  // the first question that wasn't answered by a sight of it
};

}  // namespace engine
