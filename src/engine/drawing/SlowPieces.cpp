#include "engine/drawing/SlowPieces.h"

#include <algorithm>
#include <cmath>

namespace engine {
namespace {

// Pixels that an object must move to be painted again. `Slow` applies in every second frame, to save time.
constexpr float Unseen = 0.1f, Slow = 0.5f;
constexpr float SameSpot = 3e-6f;  // tolerance for texture coordinates, as turned pictures have rounding errors

}  // namespace

void SlowPieces::Next(FramePasses& frame) {
  waits = !waits;
  Hold(frame);
  shown.assign(frame.Passes().begin(), frame.Passes().end());
}

void SlowPieces::Hold(FramePasses& frame) const {
  const float limit = waits ? Slow : Unseen;
  for (size_t p = 0; p < std::min(frame.Passes().size(), shown.size()); ++p) {
    auto& now = frame.Passes()[p];
    const auto& before = shown[p];
    const auto& m = now.toClip;
    if (!std::ranges::equal(m, before.toClip)) continue;
    const float width = std::hypot(m[0], m[3]) * now.surface.part.width / 2, height = std::hypot(m[1], m[4]) * now.surface.part.height / 2;
    const auto isNear = [&](const DrawList::Vertex& a, const DrawList::Vertex& b) {
      return std::abs(a.x - b.x) * width < limit && std::abs(a.y - b.y) * height < limit && a.color == b.color &&
             std::abs(a.u - b.u) < SameSpot && std::abs(a.v - b.v) < SameSpot;
    };
    for (size_t i = 0; i < std::min(now.list.Pieces().size(), before.list.Pieces().size()); ++i)
      if (std::ranges::equal(now.list.VerticesOf(i), before.list.VerticesOf(i), isNear)) std::ranges::copy(before.list.VerticesOf(i), now.list.VerticesOf(i).begin());
  }
}

}  // namespace engine
