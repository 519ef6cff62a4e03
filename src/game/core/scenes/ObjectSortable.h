#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/ISortingProxy.h"

namespace QX::Vesk::Core {

class SortedRendererController;

/// Lets an area draw decoration in front of some of its things and behind others.
class ObjectSortable : public Component, public IInitializeable, public ISortingProxy {
  DESCRIBED(ObjectSortable, Component, "QX.Vesk.Core.ObjectSortable")
 public:
  Ref<SortedRendererController> sortedRendererController;

  void Initialize() override;
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
};

}  // namespace QX::Vesk::Core
