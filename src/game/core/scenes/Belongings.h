#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"

namespace QX::Vesk::Core {

class ActionArea;
class ObjectInitializer;
class SaveableObject;
class SortedRendererController;

/// What belongs to a piece of furniture or a thing that has no list of it: all that lies below it, in the order of the
/// tree, down to the next one that has belongings itself.
struct Belongings {
  static std::vector<Ref<ActionArea>> Areas(const SaveableObject& owner);
  /// Whatever waits to be set up; of one object what a tap calls comes before the tap.
  static std::vector<Ref<Component>> Parts(const ObjectInitializer& owner);
  /// The same without what lies beside the owner itself. Of a place: what hangs on its walls.
  static std::vector<Ref<Component>> PartsBelow(const ObjectInitializer& owner);
  /// All pictures but those with a layer of their own or a KeepsItsDepth, and whatever else has SortedRendererData.
  static std::vector<Ref<Renderer>> Pictures(const SortedRendererController& owner);
};

}  // namespace QX::Vesk::Core
