#pragma once
#include <optional>

namespace engine {

/// Finds out whether any part of a window can be seen. The desktop must report when it has shown the window's next frame. Without a
/// report, the window counts as hidden.
class WindowSight {
 public:
  void Reset() { *this = {}; }  ///< called when the window comes to the front
  bool MayAsk(double now) const { return !waiting && now >= asked + Pause; }
  void Ask(double now);
  void Hear(bool shown);
  bool IsHidden(double now) const { return unsureSince && now > *unsureSince + Patience; }

 private:
  // Seconds between two questions to the desktop, and seconds without a shown frame until the window counts as hidden. A busy
  // desktop reports late.
  static constexpr double Pause = 0.2, Patience = 1;
  bool waiting = false;
  double asked = 0;
  std::optional<double> unsureSince;  // time when the desktop was first asked after the last shown frame
};

}  // namespace engine
