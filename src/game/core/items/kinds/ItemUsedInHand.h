#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Something that works by itself in the hand of whoever is awake and out of the dock: a torch, an instrument. When
/// it is wrapped or unwrapped there, it has to be put into the hand anew.
class ItemUsedInHand : public ItemDraggable {
  NAMED(ItemUsedInHand, ItemDraggable, "QX.Vesk.Core.ItemUsedInHand")
 public:
  bool IsDocked() const;  ///< false when nobody holds it, as is IsAwake
  bool IsAwake() const;
  void Rest(bool rests);    ///< as long as its holder is behind a shut door

  void Reset() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool fromSaveData) override;

 protected:
  /// Called whenever it may begin, also while it is at work.
  virtual void SwitchOn() {}
  /// Called whenever it must end, also when it never began.
  virtual void SwitchOff() {}
  Ref<Animal> parentAnimal;  ///< who holds it

 private:
  void LeaveHolder();
};

}  // namespace QX::Vesk::Core
