#pragma once
#include <initializer_list>
#include <string>
#include <string_view>

namespace engine {

/// Object layers, which queries and cameras can leave out. Names and numbers come from
/// assets/data/layers.json; "Default" is 0.
class Layers {
 public:
  static int Find(std::string_view name);  ///< -1 when unknown
  static const std::string& NameOf(int layer);  ///< empty when unknown
  static void Forget();                         ///< reads the file anew at the next call
};

/// A set of object layers. In data: a list of names, or "Everything".
struct LayerMask {
  unsigned bits = ~0u;
  bool Has(int layer) const { return bits >> layer & 1; }
  static LayerMask Of(std::initializer_list<std::string_view> names);
  /// What a ray sees unless told otherwise: all but "Ignore Raycast".
  static LayerMask Default();
  bool operator==(const LayerMask&) const = default;
};

}  // namespace engine
