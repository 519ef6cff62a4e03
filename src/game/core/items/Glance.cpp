/*
 * Lists the pictures around a spot once, then answers from that list who is at a point and what is
 * drawn before what. The queries depend on its order, front to back: the first match is the
 * frontmost. The list holds bare pointers, so it mustn't outlive the pictures.
 */
#include "game/core/items/Glance.h"

#include <algorithm>

#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/Seen.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/IMudVisual.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Far = 3.5f;  // pictures up to this far from the spot are listed, in units; about a friend's height

}  // namespace

bool Glance::Picture::Hides(Vec2 point) const { return PictureMask::Hides(*renderer, point); }

// Pictures without a SaveableObject above them are dropped, so the queries can use `owner` without
// a null check.
Glance::Glance(const ItemDraggable& carried, Vec2 spot) {
  for (auto* renderer : Seen::Within({Vec3(spot - Vec2{Far, Far}), Vec3(spot + Vec2{Far, Far})}, &carried))
    // Leaves out the dock's own pictures, but not its friends. The dock moves with the view, so it hides nothing permanently.
    if (auto* owner = renderer->Owner().GetAbove<SaveableObject>(); owner && !dynamic_cast<AnimalDock*>(owner))
      pictures.push_back({renderer, owner});
}

Animal* Glance::FriendAt(Vec2 point) const {
  for (auto& picture : pictures) {
    auto* animal = picture.renderer->WorldBounds().Contains(point) ? picture.owner->Component::Owner().GetAbove<Animal>() : nullptr;
    // The first friend found decides: if furniture hides him, no friend further back is tried.
    if (animal && picture.Hides(point)) return IsBehindFurniture(animal, point) ? nullptr : animal;
  }
  return nullptr;
}

ItemDraggable* Glance::PetAt(Vec2 point) const {
  for (auto& picture : pictures) {
    if (!picture.renderer->WorldBounds().Contains(point)) continue;
    auto* pet = dynamic_cast<ItemDraggable*>(picture.owner->Component::Owner().GetAbove<IMudVisual>());
    if (pet && !pet->AsAnimal() && picture.Hides(point)) return pet;
  }
  return nullptr;
}

bool Glance::IsDrawn(const SaveableObject* owner, Vec2 point) const {
  return std::ranges::any_of(pictures, [&](auto& picture) { return picture.owner == owner && picture.Hides(point); });
}

// Tests only what precedes the owner's frontmost picture. With pictures of A, B, A, C in this
// order, a query for B tests the first A, and one for A tests nothing. An owner that isn't listed
// gives false.
template <class Test> bool Glance::AnyBefore(const SaveableObject* owner, Test&& test) const {
  const auto own = std::ranges::find(pictures, owner, &Picture::owner);
  return own != pictures.end() && std::any_of(pictures.begin(), own, test);
}

bool Glance::IsCovered(const SaveableObject* owner, Vec2 point) const {
  // Pictures below the owner in the scene, such as things it holds, don't count as covering it.
  return AnyBefore(owner, [&](auto& picture) { return picture.Hides(point) && !picture.renderer->Owner().IsBelow(&owner->Component::Owner()); });
}

bool Glance::IsBehindFurniture(const SaveableObject* owner, Vec2 point) const {
  // Whatever isn't an ItemDraggable counts as furniture here.
  return AnyBefore(owner, [&](auto& picture) { return picture.Hides(point) && !dynamic_cast<ItemDraggable*>(picture.owner); });
}

bool Glance::IsBefore(const SaveableObject* one, const SaveableObject* other) const {
  return AnyBefore(other, [&](auto& picture) { return picture.owner == one; });
}

}  // namespace QX::Vesk::Core
