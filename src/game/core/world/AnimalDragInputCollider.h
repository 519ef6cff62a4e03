#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/ISortingProxy.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

class Animal;

/// Gives the touch box of a friend the same depth as the friend. A touch on it never scrolls the view.
class AnimalDragInputCollider : public Component, public ISortingProxy, public ICameraBlocker {
  DESCRIBED(AnimalDragInputCollider, Component, "QX.Vesk.Core.AnimalDragInputCollider")
 public:
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

 private:
  Ref<Animal> parentAnimal;
};

}  // namespace QX::Vesk::Core
