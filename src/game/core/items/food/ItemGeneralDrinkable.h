#pragma once
#include "game/core/items/DrinkSpecialEffectType.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// What mouths and fill areas ask of everything that can hold a drink.
class ItemGeneralDrinkable : public ItemDraggable {
  DESCRIBED(ItemGeneralDrinkable, ItemDraggable, "QX.Vesk.Core.ItemGeneralDrinkable")
 public:
  DrinkSpecialEffectType EffectType = DrinkSpecialEffectType::None;  ///< shown by who drinks it

  virtual bool IsConsumable() const { return true; }      ///< it can be emptied by drinking
  virtual Color LiquidColor() const { return White; }
  virtual bool IsEmpty() const { return true; }
  virtual bool Consume() { return true; }                  ///< whether it became empty
  virtual bool Fill(Color /*c*/, bool /*playSound*/) { return true; }  ///< whether it became full
  /// A cup, which a tap fills; false for a jug, which pours into cups.
  virtual bool IsCanFiilOther() const { return true; }
  virtual bool IsChewed() const { return false; }          ///< what is in it is eaten
  virtual void OnDrunkBy(ItemDraggable& /*who*/) {}  ///< while it is still full
};

}  // namespace QX::Vesk::Core
