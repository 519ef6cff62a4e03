#include "engine/drawing/FramePasses.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <utility>

#include "engine/drawing/FramePicture.h"

namespace engine {
namespace {

constexpr int CellSize = 32;          // width and height of a cell, in pixels
// If more than this share of the frame's cells must be painted completely, the whole frame is painted.
constexpr float LargestShare = 0.7f;
// A piece is clipped to the changed cells only if that saves this many pixels, as it costs a draw call.
constexpr float WorthCutting = 40000;
// If a drawn piece's bounding rectangle has more pixels than this, its triangles decide which of the frame's cells it touches.
constexpr float WorthTracing = 10000;
// After this many changes in a cell, the layers behind the changing ones are painted on the background picture.
constexpr int ChangesToTrust = 8;
// Frames between additions to the background picture. An addition wakes all threads of a software renderer.
constexpr int GroundEvery = 16;
// If a part of the frame hasn't changed for this many frames, it is copied to the background picture before something new covers it.
constexpr int RestToKeep = 30;
std::uint64_t changesSeen = 0;

void Mix(std::uint64_t& look, std::uint64_t value) {
  look = (look ^ value) * 0x9e3779b97f4a7c15ull;
  look ^= look >> 32;
}

void MixBytes(std::uint64_t& look, const void* data, size_t size) {
  const auto* at = static_cast<const char*>(data);
  for (; size >= 8; at += 8, size -= 8) {
    std::uint64_t value;
    std::memcpy(&value, at, 8);
    Mix(look, value);
  }
  std::uint64_t rest = size;
  std::memcpy(&rest, at, size);
  Mix(look, rest);
}

/// Returns the pixels that these vertices cover, with one more on each side for soft edges.
Rect AreaOf(const DrawList::Vertex* from, const DrawList::Vertex* to, const float (&m)[6], const Rect& part) {
  float left = 1e30f, right = -1e30f, low = 1e30f, high = -1e30f;
  for (; from != to; ++from) {
    const float x = m[0] * from->x + m[1] * from->y + m[2], y = m[3] * from->x + m[4] * from->y + m[5];
    left = std::min(left, x), right = std::max(right, x), low = std::min(low, y), high = std::max(high, y);
  }
  const auto pixel = [](float clip, float start, float size) { return start + (std::clamp(clip, -1.0f, 1.0f) + 1) / 2 * size; };
  const float x0 = std::floor(pixel(left, part.x, part.width)) - 1, x1 = std::ceil(pixel(right, part.x, part.width)) + 1;
  const float y0 = std::floor(pixel(low, part.y, part.height)) - 1, y1 = std::ceil(pixel(high, part.y, part.height)) + 1;
  return {x0, y0, x1 - x0, y1 - y0};
}

/// True if these vertices show a part of the texture that has changed.
bool ShowsChange(unsigned texture, const DrawList::Vertex* from, const DrawList::Vertex* to) {
  Bounds shown;
  for (; from != to; ++from) shown.Add({from->u, from->v, 0});
  return std::ranges::any_of(Painter::changes, [&](const Painter::Change& change) {
    return !change.texture || (change.texture == texture && shown.min.x < change.uv.Max().x && shown.max.x > change.uv.x &&
                               shown.min.y < change.uv.Max().y && shown.max.y > change.uv.y);
  });
}

Rect Around(const Rect& a, const Rect& b) {
  const float left = std::min(a.x, b.x), low = std::min(a.y, b.y);
  return {left, low, std::max(a.Max().x, b.Max().x) - left, std::max(a.Max().y, b.Max().y) - low};
}

float SizeOf(const Rect& r) { return r.width * r.height; }

/// Returns a piece's depth value, which grows from back to front.
float StackHeightOf(int piece) { return static_cast<float>(piece + 1) / 32768; }
/// Returns a depth value between this piece and the one behind it: half-way, as graphics cards may round.
float LimitBelow(int piece) { return (static_cast<float>(piece) + 0.5f) / 32768; }

}  // namespace

FramePasses::Pass& FramePasses::Add() {
  if (count == static_cast<int>(passes.size())) passes.emplace_back();
  return passes[count++];
}

void FramePasses::Paint() {
  for (int p = 0; p < count; ++p) {
    const Pass& pass = passes[p];
    if (pass.clears) Painter::Clear(pass.surface, pass.background);
    Painter::Draw(pass.list, pass.toClip, pass.surface);
  }
}

void FramePasses::TakeFingerprints() {
  prints.clear();
  for (int p = 0; p < count; ++p) {
    const Pass& pass = passes[p];
    if (pass.clears) {
      Print cleared{1, pass.surface.part};
      MixBytes(cleared.look, &pass.background, sizeof pass.background);
      MixBytes(cleared.look, &pass.surface.part, sizeof pass.surface.part);
      prints.push_back(cleared);
    }
    const auto& pieces = pass.list.Pieces();
    const auto& batches = pass.list.Batches();
    size_t batch = 0;
    for (size_t i = 0; i < pieces.size(); ++i) {
      const int endIndex = i + 1 < pieces.size() ? pieces[i + 1].firstIndex : static_cast<int>(pass.list.Indices().size());
      const auto vertices = pass.list.VerticesOf(i);
      const auto *from = vertices.data(), *to = from + vertices.size();
      Print print{static_cast<std::uint64_t>(endIndex - pieces[i].firstIndex), {}};
      if (from != to) {
        MixBytes(print.look, pass.toClip, sizeof pass.toClip);  // a movement of the camera also changes the fingerprint
        MixBytes(print.look, &pass.surface.part, sizeof pass.surface.part);
        MixBytes(print.look, from, (to - from) * sizeof *from);
        print.area = AreaOf(from, to, pass.toClip, pass.surface.part);
        print.pass = &pass;
        print.from = pieces[i].firstIndex;
        print.to = endIndex;
        while (batch < batches.size() && batches[batch].firstIndex + batches[batch].indexCount <= pieces[i].firstIndex) ++batch;
        for (size_t b = batch; b < batches.size() && batches[b].firstIndex < endIndex; ++b) {
          Mix(print.look, batches[b].texture * 8ull + static_cast<int>(batches[b].blend) * 2 + batches[b].scissor);
          if (batches[b].scissor) MixBytes(print.look, &batches[b].clip, sizeof batches[b].clip);
          if (!Painter::changes.empty() && ShowsChange(batches[b].texture, from, to)) Mix(print.look, ++changesSeen);
        }
      }
      prints.push_back(print);
    }
  }
}

void FramePasses::FillCells(int width, int height) {
  const int across = (width + CellSize - 1) / CellSize, up = (height + CellSize - 1) / CellSize;
  if (across != columns || cells.size() != static_cast<size_t>(across) * up) {
    columns = across;
    cells.assign(static_cast<size_t>(across) * up, {});
    limitsLost = {true, true};
  }
  for (Cell& cell : cells) {
    cell.before.swap(cell.layers);
    cell.layers.clear();
  }
  for (size_t i = 0; i < prints.size(); ++i)
    if (prints[i].area.width > 0) FillCells(prints[i], static_cast<int>(i), width, height);
}

void FramePasses::FillCells(const Print& print, int layer, int width, int height) {
  const auto cellAt = [](float pixel, int size) { return std::clamp(static_cast<int>(pixel), 0, size - 1) / CellSize; };
  const Rect& area = print.area;
  const int low = cellAt(area.y, height), high = cellAt(area.Max().y - 1, height);
  const auto fill = [&](int row, float from, float to) {
    const int right = cellAt(to - 1, width);
    for (int x = cellAt(from, width); x <= right; ++x) {
      auto& layers = cells[row * columns + x].layers;
      if (layers.empty() || layers.back().piece != layer) layers.push_back({static_cast<std::uint32_t>(print.look), layer});
    }
  };
  if (!print.pass || SizeOf(area) < WorthTracing) {
    for (int row = low; row <= high; ++row) fill(row, area.x, area.Max().x);
    return;
  }
  // Finds the cells that the triangles touch.
  const auto& m = print.pass->toClip;
  const Rect& part = print.pass->surface.part;
  const auto& vertices = print.pass->list.Vertices();
  const auto& indices = print.pass->list.Indices();
  for (int i = print.from; i + 2 < print.to; i += 3) {
    Vec2 corners[3];
    for (int c = 0; c < 3; ++c) {
      const auto& v = vertices[indices[i + c]];
      corners[c] = {part.x + (m[0] * v.x + m[1] * v.y + m[2] + 1) / 2 * part.width, part.y + (m[3] * v.x + m[4] * v.y + m[5] + 1) / 2 * part.height};
    }
    const auto [lowest, highest] = std::minmax({corners[0].y, corners[1].y, corners[2].y});
    const int last = std::min(high, cellAt(highest + 1, height));
    for (int row = std::max(low, cellAt(lowest - 1, height)); row <= last; ++row) {
      const float bottom = float(row * CellSize - 1), top = float((row + 1) * CellSize + 1);
      float left = 1e30f, right = -1e30f;
      for (int c = 0; c < 3; ++c) {  // finds how far each side of the triangle reaches in this row
        Vec2 a = corners[c], b = corners[(c + 1) % 3];
        if (a.y > b.y) std::swap(a, b);
        if (b.y < bottom || a.y > top) continue;
        const float slope = b.y > a.y ? (b.x - a.x) / (b.y - a.y) : 0;
        const float x0 = a.y < bottom ? a.x + (bottom - a.y) * slope : a.x, x1 = b.y > top ? a.x + (top - a.y) * slope : b.x;
        left = std::min({left, x0, x1}), right = std::max({right, x0, x1});
      }
      left = std::max(left - 1, area.x), right = std::min(right + 1, area.Max().x);
      if (left < right) fill(row, left, right);
    }
  }
}

bool FramePasses::FindChanges(bool anew) {
  bool any = anew;
  const bool groundTime = ++frame % GroundEvery == 0;
  for (Cell& cell : cells) {
    const auto& layers = cell.layers;
    const auto differs = std::ranges::mismatch(layers, cell.before, {}, &Cell::Layer::look, &Cell::Layer::look).in1;
    cell.newGround = cell.keeps = false;
    ++cell.rest;
    cell.changed = differs != layers.end() || layers.size() != cell.before.size();
    if (cell.changed) {
      any = true;
      const auto first = static_cast<size_t>(differs - layers.begin());
      if (first < cell.ground) cell.ground = 0;
      cell.keeps = cell.rest > RestToKeep && first == cell.before.size() && first > cell.ground;
      if (cell.keeps) cell.ground = first;
      cell.rest = 0;
      cell.still = cell.changes ? std::min(cell.still, first) : first;
      if (++cell.changes >= ChangesToTrust && groundTime) {
        cell.newGround = cell.still > cell.ground;
        cell.ground = std::max(cell.ground, cell.still);
        cell.changes = 0;
      }
    }
    if (anew) {
      cell.changed = true;
      cell.keeps = false;
      cell.newGround = cell.ground > 0;
    }
    cell.from = cell.ground < layers.size() ? layers[cell.ground].piece : static_cast<int>(prints.size());
  }
  return any;
}

/// Returns the areas of all cells for which `holds` is true, in pixels from the lower left. Neighbours are joined.
template <class F> std::vector<Rect> FramePasses::PartsWhere(F&& holds) const {
  std::vector<Rect> parts;
  for (size_t i = 0; i < cells.size(); ++i) {
    if (!holds(cells[i])) continue;
    const size_t first = i, row = i / columns;
    while (i + 1 < cells.size() && (i + 1) / columns == row && holds(cells[i + 1])) ++i;
    const Rect part{float(first % columns * CellSize), float(row * CellSize), float((i + 1 - first) * CellSize), CellSize};
    const auto below = std::ranges::find_if(parts, [&](auto& p) { return p.x == part.x && p.width == part.width && p.Max().y == part.y; });
    if (below != parts.end()) below->height += CellSize;
    else parts.push_back(part);
  }
  return parts;
}

void FramePasses::PaintCells(const Surface& surface, bool ground) {
  const auto concerned = [&](const Cell& cell) { return ground ? cell.newGround : cell.changed; };
  if (ground && std::ranges::none_of(cells, concerned)) return;
  if (std::exchange(limitsLost[frame % 2], false)) {
    Painter::ClearLimits(surface);
    for (Cell& cell : cells) cell.limits[frame % 2] = 1;
  }
  std::vector<Painter::Limit> limits;
  for (size_t i = 0; i < cells.size(); ++i) {
    // Pieces below the limit are painted on the background picture (0: none), those above it on the frame (1: none).
    const float limit = concerned(cells[i]) ? LimitBelow(cells[i].from) : ground ? 0 : 1;
    if (std::exchange(cells[i].limits[frame % 2], limit) == limit) continue;
    const float x = float(i % columns * CellSize), y = float(i / columns * CellSize);
    if (!limits.empty() && limits.back().height == limit && limits.back().area.y == y && limits.back().area.Max().x == x) limits.back().area.width += CellSize;
    else limits.push_back({{x, y, CellSize, CellSize}, limit});
  }
  if (!limits.empty()) Painter::SetLimits(surface, limits);
  const auto side = ground ? Painter::Side::Below : Painter::Side::Above;
  std::vector<float> heights;
  int piece = 0;
  for (int p = 0; p < count; ++p) {
    const Pass& pass = passes[p];
    Surface part = surface;
    part.part = pass.surface.part;
    if (pass.clears) {
      const auto parts = PartsWhere([&](const Cell& cell) { return concerned(cell) && (ground ? piece < cell.from : piece >= cell.from); });
      if (!parts.empty()) Painter::Clear(part, pass.background, parts);
      ++piece;
    }
    const auto& pieces = pass.list.Pieces();
    heights.resize(pass.list.Vertices().size());
    for (size_t i = 0; i < pieces.size(); ++i, ++piece)
      std::fill_n(heights.begin() + pieces[i].firstVertex, pass.list.VerticesOf(i).size(), StackHeightOf(piece));
    Painter::Draw(pass.list, pass.toClip, part, side, heights, std::span(parts).subspan(piece - pieces.size(), pieces.size()));
  }
}

bool FramePasses::PaintChanges(const FramePicture& picture, bool anew) {
  TakeFingerprints();
  Painter::changes.clear();
  const Surface surface = picture.Frame();
  FillCells(surface.width, surface.height);
  if (!FindChanges(anew)) return false;
  if (anew) limitsLost = {true, true};
  picture.CopyToGround(PartsWhere([](const Cell& cell) { return cell.keeps; }));
  const auto fromTheBack = std::ranges::count_if(cells, [&](auto& cell) { return cell.changed && (cell.ground == 0 || (cell.newGround && !anew)); });
  if (fromTheBack > LargestShare * cells.size()) {
    for (Cell& cell : cells) if (cell.newGround) cell.ground = 0;
    return Paint(), true;
  }
  // Finds the pieces that must be painted, and the part of the frame where each is needed.
  std::vector<char> wanted(prints.size());
  parts.assign(prints.size(), surface.part);
  for (size_t c = 0; c < cells.size(); ++c) {
    const Cell& cell = cells[c];
    if (!cell.changed) continue;
    const Rect area{float(c % columns * CellSize), float(c / columns * CellSize), CellSize, CellSize};
    for (size_t i = cell.newGround ? 0 : cell.ground; i < cell.layers.size(); ++i) {
      const int piece = cell.layers[i].piece;
      parts[piece] = wanted[piece] ? Around(parts[piece], area) : area;
      wanted[piece] = true;
    }
  }
  for (size_t i = 0; i < prints.size(); ++i)
    if (SizeOf(prints[i].area) - SizeOf(parts[i]) < WorthCutting) parts[i] = surface.part;
  auto at = wanted.begin();
  for (int p = 0; p < count; ++p) {
    at += passes[p].clears;
    const auto end = at + static_cast<long>(passes[p].list.Pieces().size());
    passes[p].list.KeepPieces({at, end});
    at = end;
  }
  // Slowly moving objects are repainted only in every second frame, so the cells to paint alternate. Two depth buffers that take
  // turns thus need few changes.
  picture.UseDepthBuffer(frame % 2);
  PaintCells(picture.Ground(), true);
  picture.CopyFromGround(PartsWhere([](const Cell& cell) { return cell.changed && cell.ground > 0; }));
  PaintCells(surface, false);
  limitsLost[frame % 2] |= anew;  // requests clearing the depth buffer: after a full repaint, that is cheaper than resetting each cell
  return true;
}

}  // namespace engine
