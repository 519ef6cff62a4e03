#include "engine/drawing/SlowPieces.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/FramePasses.h"

namespace engine {
namespace {

constexpr float Unseen = 0.1f, Slow = 0.5f;  // pixels
constexpr float SameSpot = 3e-6f;            // of a texture: what turns has rounding errors

int EndOf(const std::vector<DrawList::Piece>& pieces, size_t piece, const std::vector<DrawList::Vertex>& vertices) {
  return piece + 1 < pieces.size() ? pieces[piece + 1].firstVertex : static_cast<int>(vertices.size());
}

}  // namespace

void SlowPieces::Next(FramePasses& frame) {
  waits = !waits;
  Hold(frame);
  const auto passes = frame.Passes();
  shown.resize(passes.size());
  for (size_t p = 0; p < passes.size(); ++p) {
    std::ranges::copy(passes[p].toClip, shown[p].toClip.begin());
    shown[p].vertices = passes[p].list.Vertices();  // into the same memory
    shown[p].pieces = passes[p].list.Pieces();
  }
}

void SlowPieces::Hold(FramePasses& frame) const {
  const auto passes = frame.Passes();
  for (size_t p = 0; p < std::min(passes.size(), shown.size()); ++p) {
    const auto& before = shown[p];
    const auto& toClip = passes[p].toClip;
    const Rect& part = passes[p].surface.part;
    if (!std::ranges::equal(toClip, before.toClip)) continue;
    const float width = std::hypot(toClip[0], toClip[3]) * part.width / 2, height = std::hypot(toClip[1], toClip[4]) * part.height / 2;
    const float limit = waits ? Slow : Unseen;
    const auto isNear = [&](const DrawList::Vertex& a, const DrawList::Vertex& b) {
      return std::abs(a.x - b.x) * width < limit && std::abs(a.y - b.y) * height < limit && a.color == b.color &&
             std::abs(a.u - b.u) < SameSpot && std::abs(a.v - b.v) < SameSpot;
    };
    const auto& pieces = passes[p].list.Pieces();
    for (size_t i = 0; i < std::min(pieces.size(), before.pieces.size()); ++i) {
      const auto now = passes[p].list.VerticesOf(pieces[i].firstVertex, EndOf(pieces, i, passes[p].list.Vertices()));
      const std::span then(before.vertices.begin() + before.pieces[i].firstVertex, before.vertices.begin() + EndOf(before.pieces, i, before.vertices));
      if (std::ranges::equal(now, then, isNear)) std::ranges::copy(then, now.begin());
    }
  }
}

}  // namespace engine
