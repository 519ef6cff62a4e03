#pragma once
#include <optional>

namespace engine {

/// Finds out whether any part of a window can be seen. Desktops don't tell that, but some report when they have shown its next
/// frame. If no report comes, the window counts as hidden.
class WindowSight {
 public:
  void Reset() { *this = {}; }  ///< called when the window comes to the front
  bool MayAsk(double now) const { return !waiting && now >= asked + Pause; }
  void Ask(double now);
  void Hear(bool shown);
  bool IsHidden(double now) const { return unsureSince && now > *unsureSince + Patience; }

 private:
  // Seconds between two requests, and seconds without a shown frame until the window counts as hidden. A busy desktop reports late.
  static constexpr double Pause = 0.2, Patience = 1;
  bool waiting = false;
  double asked = 0;
  std::optional<double> unsureSince;  // time of the first request since the window was last seen
};

}  // namespace engine
