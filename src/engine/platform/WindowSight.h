#pragma once
#include <optional>

namespace engine {

/// Finds out whether any part of a window can be seen, by asking the desktop to report when it has shown a frame. Without such a
/// report, the window counts as hidden.
class WindowSight {
 public:
  void Reset() { *this = {}; }  ///< called when the window comes to the front
  bool MayAsk(double now) const { return !waiting && now >= asked + Pause; }
  void Ask(double now);
  void Hear(bool shown);
  bool IsHidden(double now) const { return unsureSince && now > *unsureSince + Patience; }

 private:
  // `Pause`: seconds between two requests for a report. `Patience`: seconds without a report until the window counts as hidden. Busy
  // desktops report late.
  static constexpr double Pause = 0.2, Patience = 1;
  bool waiting = false;
  double asked = 0;
  std::optional<double> unsureSince;  // time of the first request since a frame was last reported as shown
};

}  // namespace engine
