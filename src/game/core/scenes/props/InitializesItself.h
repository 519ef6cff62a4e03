#pragma once
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Beside components that wait for their owner, on an object that has none: a curtain or a clock on the wall.
class InitializesItself : public Component {
  NAMED(InitializesItself, Component, "QX.Vesk.Core.InitializesItself")
 public:
  void Start() override {
    for (auto* component : Owner().GetAll<IInitializeable>()) component->Initialize();
  }
};

}  // namespace QX::Vesk::Core
