/*
 * Sets up a tree of objects from the top down: an object's own components come first, then its
 * child initializers, which by default do the same. The links between initializers must not form a
 * circle, or the calls would never end.
 */
#include "game/core/scenes/ObjectInitializer.h"

#include "engine/data/Log.h"
#include "game/core/scenes/Belongings.h"

namespace QX::Vesk::Core {

void ObjectInitializer::Describe(Description& d) {
  Component::Describe(d);
  d("initializeableComponents", initializeableComponents)("childInitializers", childInitializers);
}

void ObjectInitializer::Initialize() {
  InitializeComponents();
  InitializeChildObjects();
}

void ObjectInitializer::InitializeComponents() {
  // The parts found are kept in the field, so later calls use the same list.
  if (initializeableComponents.empty()) initializeableComponents = Belongings::Parts(*this);
  for (Component* c : std::vector<Ref<Component>>(initializeableComponents)) {
    if (auto* initializeable = dynamic_cast<IInitializeable*>(c))
      initializeable->Initialize();
    else if (c)
      Log::Info(c->Path() + ": " + std::string(c->GetClass().ShortName()) + " which is not initializeable.");
    else
      Log::Error("ObjectInitializer: some objects in initializeableComponents of " + Name() + " are missing reference!");
  }
}

void ObjectInitializer::InitializeChildObjects() {
  // Copied, as a child's setup may change the list.
  for (ObjectInitializer* child : std::vector<Ref<ObjectInitializer>>(childInitializers))
    if (child) child->Initialize();
}

}  // namespace QX::Vesk::Core
