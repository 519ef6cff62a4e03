#pragma once
#include "game/core/items/DrinkSpecialEffectType.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Base class of all things that can contain a drink.
class ItemGeneralDrinkable : public ItemDraggable {
  DESCRIBED(ItemGeneralDrinkable, ItemDraggable, "QX.Vesk.Core.ItemGeneralDrinkable")
 public:
  DrinkSpecialEffectType EffectType = DrinkSpecialEffectType::None;  ///< special effect on the friend who drinks from it

  virtual bool IsConsumable() const { return true; }  ///< true if drinking empties it
  virtual Color LiquidColor() const { return White; }
  virtual bool IsEmpty() const { return true; }
  virtual bool Consume() { return true; }  ///< returns true if the thing was full, and is empty now
  virtual bool Fill(Color /*c*/, bool /*playSound*/) { return true; }  ///< returns true if the thing was empty, and is full now
  /// Despite its name, true if the thing can be filled, like a cup. False for a jug, which fills cups.
  virtual bool IsCanFiilOther() const { return true; }
  virtual bool IsChewed() const { return false; }  ///< true if its content is eaten, such as popcorn
  virtual void OnDrunkBy(ItemDraggable& /*who*/) {}  ///< called when somebody drinks from it, before it is emptied
};

}  // namespace QX::Vesk::Core
