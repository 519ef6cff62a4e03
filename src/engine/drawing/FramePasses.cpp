#include "engine/drawing/FramePasses.h"

#include <algorithm>
#include <cmath>
#include <cstring>

namespace engine {
namespace {

constexpr float LargestShare = 0.7f;  // of the frame: what is more than that is painted whole
constexpr size_t MostParts = 12;

Rect Around(const Rect& a, const Rect& b) {
  const float left = std::min(a.x, b.x), low = std::min(a.y, b.y);
  return {left, low, std::max(a.Max().x, b.Max().x) - left, std::max(a.Max().y, b.Max().y) - low};
}
float Pixels(const Rect& r) { return r.width * r.height; }

/// Keeps the parts apart from each other, and few: neighbours become one.
void AddPart(std::vector<Rect>& parts, Rect part) {
  for (size_t i = 0; i < parts.size();) {
    const Rect both = Around(parts[i], part);
    if (!parts[i].Overlaps(part) && Pixels(both) > 1.3f * (Pixels(parts[i]) + Pixels(part)) && parts.size() < MostParts) {
      ++i;
      continue;
    }
    part = both;
    parts.erase(parts.begin() + static_cast<long>(i));
    i = 0;  // it may reach others now
  }
  parts.push_back(part);
}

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

/// The pixels that these vertices cover, with one more on each side for soft edges.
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

}  // namespace

FramePasses::Pass& FramePasses::Add() {
  if (count == static_cast<int>(passes.size())) passes.emplace_back();
  return passes[count++];
}

void FramePasses::TakePrints() {
  prints.clear();
  for (int p = 0; p < count; ++p) {
    const Pass& pass = passes[p];
    if (pass.clears) {
      Print cleared{1, pass.surface.part};
      MixBytes(cleared.look, &pass.background, sizeof pass.background);
      prints.push_back(cleared);
    }
    const auto& vertices = pass.list.Vertices();
    const auto& pieces = pass.list.Pieces();
    const auto& batches = pass.list.Batches();
    size_t batch = 0;
    for (size_t i = 0; i < pieces.size(); ++i) {
      const bool last = i + 1 == pieces.size();
      const int endVertex = last ? static_cast<int>(vertices.size()) : pieces[i + 1].firstVertex;
      const int endIndex = last ? static_cast<int>(pass.list.Indices().size()) : pieces[i + 1].firstIndex;
      const auto *from = vertices.data() + pieces[i].firstVertex, *to = vertices.data() + endVertex;
      Print print{static_cast<std::uint64_t>(endIndex - pieces[i].firstIndex), {}};
      if (from != to) {
        MixBytes(print.look, pass.toClip, sizeof pass.toClip);  // the view may move by less than a pixel
        MixBytes(print.look, from, (to - from) * sizeof *from);
        print.area = AreaOf(from, to, pass.toClip, pass.surface.part);
        while (batch < batches.size() && batches[batch].firstIndex + batches[batch].indexCount <= pieces[i].firstIndex) ++batch;
        for (size_t b = batch; b < batches.size() && batches[b].firstIndex < endIndex; ++b) {
          Mix(print.look, batches[b].texture * 4ull + batches[b].shades * 2 + batches[b].scissor);
          if (batches[b].scissor) MixBytes(print.look, &batches[b].clip, sizeof batches[b].clip);
        }
      }
      prints.push_back(print);
    }
  }
}

std::vector<Rect> FramePasses::FindChanges() const {
  std::vector<Rect> parts;
  const auto add = [&](const Print& print) {
    if (print.area.width > 0) AddPart(parts, print.area);
  };
  size_t first = 0, rest = 0;
  const size_t shorter = std::min(prints.size(), before.size());
  const auto same = [](const Print& a, const Print& b) { return a.look == b.look && a.area == b.area; };
  while (first < shorter && same(prints[first], before[first])) ++first;
  while (rest < shorter - first && same(prints[prints.size() - 1 - rest], before[before.size() - 1 - rest])) ++rest;
  if (prints.size() == before.size()) {
    for (size_t i = first; i < prints.size() - rest; ++i)
      if (!same(prints[i], before[i])) add(prints[i]), add(before[i]);
    return parts;
  }
  // Something came or went. What stands in both in the same order has stayed.
  size_t next = first;
  for (size_t i = first; i < prints.size() - rest; ++i) {
    size_t found = next;
    while (found < before.size() - rest && !same(prints[i], before[found])) ++found;
    if (found == before.size() - rest) {
      add(prints[i]);
      continue;
    }
    for (; next < found; ++next) add(before[next]);
    ++next;
  }
  for (; next < before.size() - rest; ++next) add(before[next]);
  return parts;
}

void FramePasses::Paint(const std::vector<Rect>& only) {
  std::vector<char> wanted;
  size_t print = 0;
  for (int p = 0; p < count; ++p) {
    Pass& pass = passes[p];
    if (pass.clears) Painter::Clear(pass.surface, pass.background, only);
    if (!only.empty()) {
      print += pass.clears;
      wanted.clear();
      for (size_t i = 0; i < pass.list.Pieces().size(); ++i, ++print)
        wanted.push_back(std::ranges::any_of(only, [&](auto& part) { return part.Overlaps(prints[print].area); }));
      pass.list.KeepPieces(wanted);
    }
    Painter::Draw(pass.list, pass.toClip, pass.surface, only);
  }
}

bool FramePasses::PaintChanges() {
  TakePrints();
  const Rect area = count > 0 ? passes[0].surface.part : Rect{};
  const bool all = before.empty() || texturesBefore != Painter::texturesChanged || area != areaBefore;
  areaBefore = area;
  auto parts = all ? std::vector<Rect>() : FindChanges();
  before = prints;
  texturesBefore = Painter::texturesChanged;
  if (!all && parts.empty()) return false;
  float pixels = 0;
  for (auto& part : parts) pixels += Pixels(part);
  if (pixels > LargestShare * Pixels(area)) parts.clear();
  Paint(parts);
  return true;
}

}  // namespace engine
