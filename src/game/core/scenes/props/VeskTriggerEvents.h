#pragma once
#include "engine/objects/WiredEvent.h"
#include "game/core/scenes/props/VeskTrigger.h"

namespace QX::Vesk::Core {

/// Raises events when the VeskTrigger on this object touches another one, and when they part.
class VeskTriggerEvents : public Component, public IVeskTriggerListener {
  DESCRIBED(VeskTriggerEvents, Component, "QX.Vesk.Core.VeskTriggerEvents")
 public:
  WiredEvent<> OnMeet, OnPart;

  void OnEnable() override;
  void OnHolderContactBegin(IVeskTriggerHolder*) override { OnMeet(); }
  void OnHolderContactEnd(IVeskTriggerHolder*) override { OnPart(); }
};

}  // namespace QX::Vesk::Core
