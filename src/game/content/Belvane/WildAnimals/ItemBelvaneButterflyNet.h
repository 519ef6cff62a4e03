#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Belvane {

/// A net that catches up to three small animals, but only those to the left of `catchPoint`.
class ItemBelvaneButterflyNet : public ItemDraggable {
  DESCRIBED(ItemBelvaneButterflyNet, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneButterflyNet")
 public:
  void CheckWildAnimalArea();
  void TryToCatchWildAnimal(ActionArea* area);

  Vec3 GetRotationByType(ItemRotationType type) override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void TriggerHooverAreas() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void Reset() override;
  void FixedUpdate() override;

 private:
  bool IsFull() const;
  Ref<SceneObject> catchPoint;  ///< a point inside the net
  Ref<ActionAreaAttach> catchArea;
  bool isInHand = false;
};

}  // namespace QX::Vesk::Belvane
