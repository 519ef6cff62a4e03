#pragma once
#include <initializer_list>
#include <string>
#include <string_view>

namespace engine {

/// Each object is on a layer. Cameras and physics queries can leave out layers. Names and numbers come from
/// assets/data/layers.json; "Default" is 0.
class Layers {
 public:
  static int Find(std::string_view name);  ///< -1 if there is no such layer
  static const std::string& NameOf(int layer);  ///< empty if there is no such layer
  static void Unload();                         ///< makes the next call read the file again
};

/// A set of object layers. In data files, this is a list of names or "Everything".
struct LayerMask {
  unsigned bits = ~0u;
  bool Has(int layer) const { return bits >> layer & 1; }
  static LayerMask Of(std::initializer_list<std::string_view> names);
  /// The layers that physics queries find by default: all except "Ignore Raycast".
  static LayerMask Default();
  bool operator==(const LayerMask&) const = default;
};

}  // namespace engine
