#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/ISortingProxy.h"

namespace QX::Vesk::Core {

class SortedRendererController;

/// Deprecated: use ObjectSortable. Initialize() logs an error if a scene still has this component.
class ObjectBase : public Component, public IInitializeable, public ISortingProxy {
  DESCRIBED(ObjectBase, Component, "QX.Vesk.Core.ObjectBase")
 public:
  Ref<SortedRendererController> sortedRendererController;
  std::vector<Ref<Component>> ownedAdditionalInitializeables;

  void Initialize() override;
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
};

}  // namespace QX::Vesk::Core
