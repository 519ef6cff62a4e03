#pragma once
#include "game/content/Lurra/EnchantedCafe/IceCream.h"
#include "game/core/items/ActionArea.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {

/// A flower that pours syrup over balls of ice cream and into cups. It starts at a tap, when an empty cup is held below it, or when
/// a fruit is held into it.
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
  Ref<VeskTrigger> syrup;  ///< the stream of syrup; its object is only active while it runs
  Color color = White;      ///< colour of the syrup in a cup
  Ref<ActionArea> below;    ///< notices cups and fruits that are held to the flower
  float pourTime = 1.6f;
  InvokeHelper::Handle end;
};

}  // namespace QX::Vesk::Lurra
