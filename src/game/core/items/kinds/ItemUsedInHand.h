#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A thing that works automatically while a friend holds it, such as a torch. It stops while she sleeps or is put away in the dock.
/// After it was wrapped or unwrapped, it only works when a hand takes it again.
class ItemUsedInHand : public ItemDraggable {
  NAMED(ItemUsedInHand, ItemDraggable, "QX.Vesk.Core.ItemUsedInHand")
 public:
  bool IsDocked() const;  ///< True if the friend who holds it is in the dock. If nobody holds it, this and `IsAwake` are false.
  bool IsAwake() const;
  /// Switches the thing off (`true`) or on again, as when a curtain hides its holder.
  void Rest(bool rests);

  void Reset() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;

 protected:
  /// Called whenever the thing may start working, even if it already works.
  virtual void SwitchOn() {}
  /// Called whenever the thing must stop working, even if it never started.
  virtual void SwitchOff() {}
  Ref<Animal> parentAnimal;  ///< the friend who holds the thing, or null

 private:
  void LeaveHolder();
};

}  // namespace QX::Vesk::Core
