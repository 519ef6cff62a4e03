#pragma once
#include "game/content/Lurra/EnchantedCafe/IceCream.h"
#include "game/core/items/ActionArea.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {

/// A flower from which syrup runs for a while: over each ball of ice cream that it meets, and into cups. For a cup that is held
/// below, and for a fruit that is held into the flower, it runs by itself.
class CafeSyrupBlossom : public Component, public IVeskTriggerListener {
  DESCRIBED(CafeSyrupBlossom, Component, "QX.Vesk.Lurra.CafeSyrupBlossom")
 public:
  void Start() override;
  void Pour();
  void OnHolderContactBegin(IVeskTriggerHolder* contactHolder) override;
  void OnHolderContactEnd(IVeskTriggerHolder*) override {}

 private:
  void OnItemHeldBelow(ItemDraggable* item);
  void FillWhatStandsBelow();
  void Stop();
  SyrupFlavor flavor = SyrupFlavor::Pink;
  Ref<VeskTrigger> syrup;  ///< on the object that is there while it runs
  Color color = White;      ///< of the drink
  Ref<ActionArea> below;    ///< feels what is held there
  float pourTime = 1.6f;
  InvokeHelper::Handle end;
};

}  // namespace QX::Vesk::Lurra
