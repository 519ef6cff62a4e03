#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"

namespace QX::Vesk::Core {

class ActionArea;
class ObjectInitializer;
class SaveableObject;
class SortedRendererController;

/// Finds what belongs to a place, furniture or a thing if the scene file doesn't list it: everything below the object, in the order
/// of the tree. Leaves out children that have belongings of their own.
struct Belongings {
  static std::vector<Ref<ActionArea>> Areas(const SaveableObject& owner);
  /// Returns the components that `owner` must set up. Of each object, ObjectTappable comes last.
  static std::vector<Ref<Component>> Parts(const ObjectInitializer& owner);
  /// The same without the components on the owner's own object.
  static std::vector<Ref<Component>> PartsBelow(const ObjectInitializer& owner);
  /// Returns the pictures that `owner` moves in depth: all with SortedRendererData, and all others that have neither a sorting
  /// layer of their own nor a KeepsItsDepth component.
  static std::vector<Ref<Renderer>> Pictures(const SortedRendererController& owner);
};

}  // namespace QX::Vesk::Core
