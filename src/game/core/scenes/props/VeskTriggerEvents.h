#pragma once
#include "engine/objects/WiredEvent.h"
#include "game/core/scenes/props/VeskTrigger.h"

namespace QX::Vesk::Core {

/// Owns the trigger beside it, and lets the scene say what happens when that meets another one: two toys that like
/// each other.
class VeskTriggerEvents : public Component, public IVeskTriggerListener {
  DESCRIBED(VeskTriggerEvents, Component, "QX.Vesk.Core.VeskTriggerEvents")
 public:
  WiredEvent<> OnMeet, OnPart;

  void OnEnable() override;
  void OnHolderContactBegin(IVeskTriggerHolder*) override { OnMeet(); }
  void OnHolderContactEnd(IVeskTriggerHolder*) override { OnPart(); }
};

}  // namespace QX::Vesk::Core
