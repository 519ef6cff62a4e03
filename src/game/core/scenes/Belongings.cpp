/*
 * Works out ownership from the object tree. Each search starts at the owner's object and stops at
 * a child that has an owner of its own, so nested owners keep what is below them. Areas() and
 * Pictures() share Walk(), while Parts() and PartsBelow() test the components on each object with
 * PartsOn().
 */
#include "game/core/scenes/Belongings.h"

#include <algorithm>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/KeepsItsDepth.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/SortedRendererData.h"
#include "game/core/scenes/ObjectSortable.h"
#include "game/core/scenes/ObjectTappable.h"
#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {
namespace {

/// Calls `take` for the object and everything below it. Skips children with a component of type `Owner`, and all below them.
template <class Owner, class Take> void Walk(const SceneObject& object, const Take& take) {
  // The first object is taken without a test, as it normally carries an `Owner` itself. Only
  // children can end the descent.
  take(object);
  for (auto* child : object.Children())
    if (!child->Get<Owner>()) Walk<Owner>(*child, take);
}

/// True if the component waits until an ObjectInitializer sets it up. Areas, renderer controllers, furniture, things, and decoration
/// in areas are set up elsewhere.
bool WaitsForItsOwner(Component* part) {
  // Null for an object at the root. An ObjectSortable there counts as waiting, as only a direct
  // parent with ActionAreaAttach excludes it.
  const auto* above = part->Owner().Parent();
  return dynamic_cast<IInitializeable*>(part) && !dynamic_cast<ActionArea*>(part) && !dynamic_cast<SortedRendererController*>(part) &&
         !dynamic_cast<SaveableObject*>(part) && !(dynamic_cast<ObjectSortable*>(part) && above && above->Get<ActionAreaAttach>());
}

std::vector<Ref<Component>> PartsOn(SceneObject& object, const Component* owner = nullptr) {
  std::vector<Ref<Component>> parts;
  // Two passes: the first takes everything except ObjectTappable, the second only those. Within a
  // pass, the order of the components is kept.
  for (const bool isTap : {false, true})
    for (auto* c : object.Components())
      if (c != owner && WaitsForItsOwner(c) && isTap == !!dynamic_cast<ObjectTappable*>(c)) parts.emplace_back(c);
  return parts;
}

}  // namespace

std::vector<Ref<ActionArea>> Belongings::Areas(const SaveableObject& owner) {
  std::vector<Ref<ActionArea>> areas;
  Walk<ObjectInitializer>(owner.Component::Owner(), [&](const SceneObject& object) {
    for (auto* area : object.GetAll<ActionArea>()) areas.emplace_back(area);
  });
  return areas;
}

std::vector<Ref<Component>> Belongings::Parts(const ObjectInitializer& owner) {
  // If an object has several initializers, only the one that Get() returns answers for it. The
  // others get an empty list, so no part is set up twice.
  if (owner.SetsUpItsParts() || owner.Get<ObjectInitializer>() != &owner) return {};
  auto parts = PartsBelow(owner);
  const auto own = PartsOn(owner.Owner(), &owner);
  parts.insert(parts.begin(), own.begin(), own.end());
  return parts;
}

std::vector<Ref<Component>> Belongings::PartsBelow(const ObjectInitializer& owner) {
  std::vector<Ref<Component>> parts;
  const auto& later = owner.childInitializers;
  const auto search = [&](auto& self, SceneObject& object) -> void {
    for (auto* child : object.Children()) {
      if (auto* next = child->Get<ObjectInitializer>()) {
        // A nested initializer is itself a part, unless `childInitializers` already lists it.
        // Either way, the search doesn't go below it, as it answers for its own parts.
        if (WaitsForItsOwner(next) && std::ranges::find(later, next, &Ref<ObjectInitializer>::Get) == later.end()) parts.emplace_back(next);
        continue;
      }
      std::ranges::move(PartsOn(*child), std::back_inserter(parts));
      self(self, *child);
    }
  };
  search(search, owner.Owner());
  return parts;
}

std::vector<Ref<Renderer>> Belongings::Pictures(const SortedRendererController& owner) {
  std::vector<Ref<Renderer>> pictures;
  Walk<SortedRendererController>(owner.Owner(), [&](const SceneObject& object) {
    // SortedRendererData outweighs the other tests: a renderer with its own sorting layer, or
    // beside KeepsItsDepth, is still taken if the object has it.
    const bool isSorted = object.Get<SortedRendererData>(), keepsItsDepth = object.Get<KeepsItsDepth>();
    for (auto* renderer : object.GetAll<Renderer>())
      if (isSorted || (!keepsItsDepth && renderer->sortingLayer == SortingLayer() && dynamic_cast<PictureRenderer*>(renderer)))
        pictures.emplace_back(renderer);
  });
  return pictures;
}

}  // namespace QX::Vesk::Core
