#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A bowl for one tin or bag of pet food. The food is hidden until a pet eats it; the bowl shows a picture of a meal instead.
class ItemPetFoodBowl : public ItemDraggable {
  DESCRIBED(ItemPetFoodBowl, ItemDraggable, "QX.Vesk.Quorra.ItemPetFoodBowl")
 public:
  void ToggleFoodSVG(bool shown);
  void ToggleFoodArea(bool enabled);
  void CheckFoodArea();
  bool HasFood() const;

  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnOnItemPositioned(ActionArea* area) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  Ref<PictureRenderer> foodSVG;
  Ref<ActionAreaAttach> foodArea;
};

}  // namespace QX::Vesk::Core
