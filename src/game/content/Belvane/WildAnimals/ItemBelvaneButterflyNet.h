#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Belvane {

/// Catches up to three small animals, in the child's hand or in a friend's. It has to come from the right.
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
  Ref<SceneObject> catchPoint;  ///< at the hoop
  Ref<ActionAreaAttach> catchArea;
  bool isInHand = false;
};

}  // namespace QX::Vesk::Belvane
