#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Sets up a tree of components in the order of the scene, or of its list. The place's manager is the root.
class ObjectInitializer : public Component, public IInitializeable {
  DESCRIBED(ObjectInitializer, Component, "QX.Vesk.Core.ObjectInitializer")
 public:
  std::vector<Ref<Component>> initializeableComponents;  ///< each an IInitializeable; empty: its Belongings
  std::vector<Ref<ObjectInitializer>> childInitializers;

  void Initialize() override;
  void InitializeComponents();
  virtual bool SetsUpItsParts() const { return false; }  ///< by itself, in an order of its own
  void InitializeChildObjects();
};

}  // namespace QX::Vesk::Core
