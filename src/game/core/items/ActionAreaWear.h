#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class Animal;
class EffectController;
class ItemWearable;

/// A friend's body, for clothes. The friend puts on an outfit that is dropped here. The dropped object then shows his old outfit,
/// and goes into his free hand or falls down.
class ActionAreaWear : public ActionArea {
  DESCRIBED(ActionAreaWear, ActionArea, "QX.Vesk.Core.ActionAreaWear")
 public:
  static constexpr const char* SOUNDNAME_CHANGE_CLOTHES = "SwitchingCostume";

  void SetAutoRedirectOldCloth(bool on) { autoRedirectOldCloth = on; }
  void ChangeOutfit(ItemWearable* newOutfit);
  void TryPlaceOldOutfit(ItemWearable* oldOutfit);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool WouldTake(ItemDraggable* item) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override {
    return TriggerAction(item, false, desiredPosition);
  }
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<Animal> parentAnimal;
  Ref<EffectController> changeClothEffect;
  Ref<SceneObject> fallDownPosition;  ///< where the old outfit is dropped if no hand takes it; null: at this area
  bool autoRedirectOldCloth = true;
};

}  // namespace QX::Vesk::Core
