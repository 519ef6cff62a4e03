#pragma once
#include "engine/physics/Collider2D.h"
#include <optional>

#include "game/core/items/kinds/ItemUsedInHand.h"

namespace QX::Vesk::Core {

class EffectController;
class OstrelSVGAnimator;

/// Shines in a hand.
class ItemFlashLight : public ItemUsedInHand {
  DESCRIBED(ItemFlashLight, ItemUsedInHand, "QX.Vesk.Ostrel.ItemFlashLight")
 protected:
  void SwitchOn() override;
  void SwitchOff() override;

 private:
  Ref<EffectController> effect;
};

/// Squirts in a hand. In the right one it faces the other way.
class ItemWaterGun : public ItemUsedInHand {
  DESCRIBED(ItemWaterGun, ItemUsedInHand, "QX.Vesk.Ostrel.ItemWaterGun")
 public:
  Vec3 GetRotationByType(ItemRotationType type) override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;

 protected:
  void SwitchOn() override;
  void SwitchOff() override;

 private:
  Ref<EffectController> effect;
  std::optional<int> soundId;  // of the running water
};

/// A tap switches it on and off, each with its own sound: the first and the second of `customSounds`. In the right
/// hand it faces the other way.
class ItemMegaphone : public ItemDraggable {
  NAMED(ItemMegaphone, ItemDraggable, "QX.Vesk.Ostrel.ItemMegaphone")
 public:
  bool IsOn() const { return isOn; }
  Vec3 GetRotationByType(ItemRotationType type) override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;
  void Reset() override;

 private:
  bool isOn = false;
};

/// Opens in a hand.
class Umbrella : public ItemDraggable {
  DESCRIBED(Umbrella, ItemDraggable, "QX.Vesk.Ostrel.Umbrella")
 public:
  void Reset() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  void Unfold(bool open);
  Ref<OstrelSVGAnimator> animation;  ///< forward: it opens
  Ref<Collider2D> roof;  ///< for fingers, while it is open
};

/// For things that look to one side: turned over in one of the hands.
class FacesHolder {
 public:
  /// The item's own turn, turned over when it is for that hand.
  static Vec3 Turn(const ItemDraggable& item, Vec3 usual, ItemRotationType type, ItemRotationType turnedHand);
  /// Turns it over at once when that hand takes it.
  static void TurnIn(ItemDraggable& item, const ActionArea* area, AnimalHandSide turnedHand);
  static void TurnBack(ItemDraggable& item);
};

}  // namespace QX::Vesk::Core
