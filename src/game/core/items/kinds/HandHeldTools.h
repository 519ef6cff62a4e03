#pragma once
#include "engine/physics/Collider2D.h"
#include <optional>

#include "game/core/items/kinds/ItemUsedInHand.h"

namespace QX::Vesk::Core {

class EffectController;
class OstrelSVGAnimator;

/// A torch that shines while a friend holds it.
class ItemFlashLight : public ItemUsedInHand {
  DESCRIBED(ItemFlashLight, ItemUsedInHand, "QX.Vesk.Ostrel.ItemFlashLight")
 protected:
  void SwitchOn() override;
  void SwitchOff() override;

 private:
  Ref<EffectController> effect;
};

/// A water gun that squirts while a friend holds it. It is mirrored in the right hand.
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
  std::optional<int> soundId;  // sound of the running water; empty while it doesn't play
};

/// A megaphone. A tap switches it on or off, with the first or second of `customSounds`. It is mirrored in the right hand.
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

/// An umbrella that opens while a friend holds it.
class Umbrella : public ItemDraggable {
  DESCRIBED(Umbrella, ItemDraggable, "QX.Vesk.Ostrel.Umbrella")
 public:
  void Reset() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;

 private:
  void Unfold(bool open);
  Ref<OstrelSVGAnimator> animation;  ///< plays forwards to open the umbrella
  Ref<Collider2D> roof;  ///< lets fingers touch the open umbrella
};

/// Mirrors things that point to one side, such as a water gun, in one of a friend's hands. Wrapped things aren't mirrored.
class FacesHolder {
 public:
  /// Returns the thing's usual rotation in degrees, but mirrored if `type` is `turnedHand`.
  static Vec3 Turn(const ItemDraggable& item, Vec3 usual, ItemRotationType type, ItemRotationType turnedHand);
  /// Mirrors the thing immediately if `area` is the friend's hand on the side `turnedHand`.
  static void TryMirrorInHand(ItemDraggable& item, const ActionArea* area, AnimalHandSide turnedHand);
  static void TurnBack(ItemDraggable& item);
};

}  // namespace QX::Vesk::Core
