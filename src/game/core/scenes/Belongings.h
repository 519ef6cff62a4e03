#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"

namespace QX::Vesk::Core {

class ActionArea;
class ObjectInitializer;
class SaveableObject;
class SortedRendererController;

/// Finds the areas, components and renderers that belong to an object, if the scene file doesn't list them. Searches its child
/// objects, too, in the order of the tree, except furniture and things, which have their own.
struct Belongings {
  static std::vector<Ref<ActionArea>> Areas(const SaveableObject& owner);
  /// Returns the components that `owner` must set up. An ObjectTappable comes after the other components on its object.
  static std::vector<Ref<Component>> Parts(const ObjectInitializer& owner);
  /// Returns the components that `owner` must set up on the objects below its own.
  static std::vector<Ref<Component>> PartsBelow(const ObjectInitializer& owner);
  /// Returns the renderers that `owner` sorts: pictures without KeepsItsDepth and without a sorting layer of their own, and all
  /// renderers on objects with SortedRendererData.
  static std::vector<Ref<Renderer>> Pictures(const SortedRendererController& owner);
};

}  // namespace QX::Vesk::Core
