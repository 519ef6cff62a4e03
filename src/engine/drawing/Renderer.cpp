/*
 * Looks up sorting layers by name or number, and works out where renderers are in the world and
 * whether a camera shows them. The layer functions share one static list, which LayersFromFile
 * loads at first use and again when the assets folder changes. WorldBounds turns the result of
 * LocalBounds into an upright box around it.
 */
#include "engine/drawing/Renderer.h"

#include <algorithm>

#include "engine/data/Asset.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/drawing/CameraEye.h"

namespace engine {
namespace {

/// The sorting layers of one assets folder, read only once.
struct LayerList {
  std::string file;
  std::vector<std::string> names;
  EnumInfo info{"SortingLayer", {}};
};

const LayerList& LayersFromFile() {
  static LayerList list;
  const std::string file = Resources::Folder() + "data/layers.json";
  if (file == list.file) return list;
  // Stored before reading, so that a file that can't be read is logged once and not at each
  // lookup. The list is then empty, and Find returns -1.
  list.file = file;
  list.names.clear();
  list.info.members.clear();
  std::string error;
  if (const auto json = Json::ReadFile(file, &error)) {
    for (auto& name : (*json)["sorting"].Items()) list.names.push_back(name.Text());
  } else {
    Log::Error(file + ": " + error);
  }
  for (size_t i = 0; i < list.names.size(); ++i) list.info.members.push_back({list.names[i], static_cast<int>(i)});
  return list;
}

}  // namespace

int SortingLayers::Find(std::string_view name) { return LayersFromFile().info.ValueOf(name).value_or(-1); }
const std::string& SortingLayers::NameOf(int layer) {
  // Static because it is returned by reference and must outlive the call.
  static const std::string none;
  auto& names = LayersFromFile().names;
  return layer >= 0 && layer < static_cast<int>(names.size()) ? names[layer] : none;
}
int SortingLayers::Count() { return static_cast<int>(LayersFromFile().names.size()); }

template <> void Description::Visit(SortingLayer& layer) { Enum(layer.value, LayersFromFile().info); }

void Renderer::Describe(Description& d) {
  Component::Describe(d);
  d("color", color)("sortingLayer", sortingLayer)("sortingOrder", sortingOrder)("visible", visible);
}

void SortingGroup::Describe(Description& d) {
  Component::Describe(d);
  d("sortingLayer", sortingLayer)("sortingOrder", sortingOrder);
}

Bounds Renderer::WorldBounds() const {
  const Bounds local = LocalBounds();
  if (local.Empty()) return {};
  const Affine& world = Owner().World();
  const Vec3 center = world.Point(local.Center()), half = local.Size() * 0.5f;
  // Half the box's extent along one world axis. The absolute values give the farthest corner
  // without visiting all eight: half sizes of 1 and 0.5, turned by 90 degrees, reach 0.5 in x and
  // 1 in y.
  const auto reach = [&](float x, float y, float z) { return std::abs(x) * half.x + std::abs(y) * half.y + std::abs(z) * half.z; };
  const Vec3 size{reach(world.x.x, world.y.x, world.z.x), reach(world.x.y, world.y.y, world.z.y),
                  reach(world.x.z, world.y.z, world.z.z)};
  return {center - size, center + size};
}

bool Renderer::IsSeen() const {
  return IsActive() && !Owner().IsHidden() && std::ranges::any_of(Camera::All(), [&](auto* camera) { return CameraEye(*camera).Shows(*this); });
}

}  // namespace engine
