#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Calls Initialize() of its components in a fixed order, and then of its child initializers. The place's manager is the root of
/// this tree.
class ObjectInitializer : public Component, public IInitializeable {
  DESCRIBED(ObjectInitializer, Component, "QX.Vesk.Core.ObjectInitializer")
 public:
  /// Components to set up, each an IInitializeable. If empty, Belongings::Parts() finds them.
  std::vector<Ref<Component>> initializeableComponents;
  std::vector<Ref<ObjectInitializer>> childInitializers;

  void Initialize() override;
  void InitializeComponents();
  /// True if the class sets up its components itself, in an order of its own.
  virtual bool SetsUpItsParts() const { return false; }
  void InitializeChildObjects();
};

}  // namespace QX::Vesk::Core
