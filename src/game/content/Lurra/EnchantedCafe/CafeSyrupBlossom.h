#pragma once
#include "game/content/Lurra/EnchantedCafe/IceCream.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {

/// A flower from which syrup runs for a while, onto each ball of ice cream that it meets.
class CafeSyrupBlossom : public Component, public IVeskTriggerListener {
  DESCRIBED(CafeSyrupBlossom, Component, "QX.Vesk.Lurra.CafeSyrupBlossom")
 public:
  void Pour();
  void OnHolderContactBegin(IVeskTriggerHolder* contactHolder) override;
  void OnHolderContactEnd(IVeskTriggerHolder*) override {}

 private:
  void Stop();
  SyrupFlavor flavor = SyrupFlavor::Pink;
  Ref<VeskTrigger> syrup;  ///< on the object that is there while it runs
  float pourTime = 1.6f;
  InvokeHelper::Handle end;
};

}  // namespace QX::Vesk::Lurra
