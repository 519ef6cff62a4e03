#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Sets up a tree of components in the order that the scene lists them in. The place's manager is the root.
class ObjectInitializer : public Component, public IInitializeable {
  DESCRIBED(ObjectInitializer, Component, "QX.Vesk.Core.ObjectInitializer")
 public:
  std::vector<Ref<Component>> initializeableComponents;  ///< each an IInitializeable
  std::vector<Ref<ObjectInitializer>> childInitializers;

  void Initialize() override;
  void InitializeComponents();
  void InitializeChildObjects();
};

}  // namespace QX::Vesk::Core
