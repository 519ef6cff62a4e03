#pragma once
#include "game/content/Quorra/HairSalon/HairSalonTools.h"

namespace QX::Vesk::Quorra {

/// An electric hair clipper. It buzzes while a finger or friend holds it. A tap switches it on or off.
class ShoppingQuorraHairSalonShaver : public ItemHairCutter {
  DESCRIBED(ShoppingQuorraHairSalonShaver, ItemHairCutter, "QX.Vesk.Quorra.ShoppingQuorraHairSalonShaver")
 public:
  void ToggleAnimation(bool enabled);
  void TryStartPlaying();  ///< switches the clipper on if a friend holds it
  void StopPlaying() { ToggleAnimation(false); }
  bool IsDocked() const;   ///< true if the friend who holds the clipper is in the dock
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
  Ref<SceneObject> svg;    ///< the clipper's picture, which shakes
  Ref<EffectController> effect;
  float tapTriggerTime = 0.2f;
  Tween shakeTween;
  ToolSound sound;
  bool isOn = false;
  double dragStartT = 0;
  Ref<Animal> parentAnimal;
};

}  // namespace QX::Vesk::Quorra
