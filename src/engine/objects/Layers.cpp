/*
 * Reads the layer names on first use and turns them into numbers and mask bits. A layer's number
 * is its position in the list, and every lookup goes through Names(), which loads the file if the
 * list is empty.
 */
#include "engine/objects/Layers.h"

#include <algorithm>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"

namespace engine {
namespace {

// One layer for each bit of a mask; `1u << layer` would be undefined from 32 on.
constexpr size_t MaxLayers = 32;
std::vector<std::string> names;

const std::vector<std::string>& Names() {
  if (!names.empty()) return names;
  std::string error = "assets/data/layers.json has no list \"objects\"";
  const std::string file = Resources::Folder() + "data/layers.json";
  if (const auto json = Json::ReadFile(file, &error))
    for (auto& name : (*json)["objects"].Items()) names.push_back(name.Text());
  if (names.size() > MaxLayers) {
    Log::Error(Resources::ShownName(file) + ": only the first " + std::to_string(MaxLayers) + " layers are used, as a layer mask has no room for more");
    names.resize(MaxLayers);
  }
  // An empty list means "not loaded", so without these names each call would read the file and log
  // the error again.
  if (names.empty()) {
    Log::Error(Resources::ShownName(error));
    names = {"Default", "Ignore Raycast"};
  }
  return names;
}

}  // namespace

int Layers::Find(std::string_view name) {
  auto& all = Names();
  const auto at = std::ranges::find(all, name);
  return at == all.end() ? -1 : static_cast<int>(at - all.begin());
}

const std::string& Layers::NameOf(int layer) {
  static const std::string none;
  auto& all = Names();
  return layer >= 0 && layer < static_cast<int>(all.size()) ? all[layer] : none;
}

void Layers::Unload() { names.clear(); }

LayerMask LayerMask::Of(std::initializer_list<std::string_view> wanted) {
  LayerMask mask{0};
  for (auto name : wanted) {
    const int layer = Layers::Find(name);
    if (layer >= 0) mask.bits |= 1u << layer;
    else Log::Once(Log::Level::Error, "no layer is called \"" + std::string(name) + "\"");
  }
  return mask;
}

LayerMask LayerMask::Default() {
  const int ignored = Layers::Find("Ignore Raycast");
  // If "Ignore Raycast" is layer 1, the result is 0xFFFFFFFD. Bits without a named layer are set,
  // too.
  return {ignored < 0 ? ~0u : ~(1u << ignored)};
}

}  // namespace engine
