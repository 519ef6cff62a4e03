#pragma once
#include "game/content/Quorra/HairSalon/HairSalonTools.h"

namespace QX::Vesk::Quorra {

/// The electric clipper. It buzzes while it is held, by a finger or a friend, and a tap switches it on where it lies.
class ShoppingQuorraHairSalonShaver : public ItemHairCutter {
  DESCRIBED(ShoppingQuorraHairSalonShaver, ItemHairCutter, "QX.Vesk.Quorra.ShoppingQuorraHairSalonShaver")
 public:
  void ToggleAnimation(bool enabled);
  void TryStartPlaying();  ///< for whoever holds it
  void StopPlaying() { ToggleAnimation(false); }
  bool IsDocked() const;   ///< its holder waits below the view
  bool IsOn() const { return isOn; }
  void ToggleObject(ObjectState state, bool withChildren) override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void OnDisable() override;

 private:
  Ref<SceneObject> svg;    ///< its picture, at rest on its parent's own place
  Ref<EffectController> effect;
  float tapTriggerTime = 0.2f;
  Tween shakeTween;
  ToolSound sound;
  bool isOn = false;
  double dragStartT = 0;
  Ref<Animal> parentAnimal;
};

}  // namespace QX::Vesk::Quorra
