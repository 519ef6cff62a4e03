#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/ISortingProxy.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

class Animal;

/// Beside the collider by which a character is touched: it lies as deep as the character does.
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
