#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A thing that works automatically in the hand of a friend who is awake and not in the dock, such as a torch. After it was wrapped
/// or unwrapped in a hand, it must be put into a hand again.
class ItemUsedInHand : public ItemDraggable {
  NAMED(ItemUsedInHand, ItemDraggable, "QX.Vesk.Core.ItemUsedInHand")
 public:
  bool IsDocked() const;  ///< True if the friend who holds it is in the dock. If nobody holds it, this and `IsAwake` are false.
  bool IsAwake() const;
  void Rest(bool rests);  ///< true switches the thing off, as its holder can't be seen; false switches it on again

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
