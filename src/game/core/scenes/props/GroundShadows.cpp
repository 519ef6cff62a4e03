/*
 * Creates a shadow object for each item that the area reports as in position, and destroys it when
 * the item is detached. Awake() connects Add() and Remove() to the area's events, and both work on
 * the list `shadows`. LateUpdate() goes through the same list to move the shadows along.
 */
#include "game/core/scenes/props/GroundShadows.h"

#include "engine/drawing/Picture.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {
namespace {

constexpr float WidthOfTouchBox = 0.95f, FadeTime = 0.2f;

}  // namespace

void GroundShadows::Describe(Description& d) {
  Component::Describe(d);
  d("picture", picture)("sortingOrder", sortingOrder);
}

void GroundShadows::Awake() {
  auto* area = Get<ActionAreaAttach>();
  if (!area) return;
  area->OnItemInPosition.AddOnce(this, &GroundShadows::Add);
  area->OnItemDetached.AddOnce(this, &GroundShadows::Remove);
}

void GroundShadows::LateUpdate() {
  // Runs after the ordinary updates, so the shadow takes the position that the item got in this
  // step.
  for (auto& [under, object] : shadows)
    if (under && object && object->Position() != under->Position()) object->SetPosition(under->Position());
}

void GroundShadows::Add(ActionAreaAttach* area, ItemDraggable* item) {
  // Keeps one shadow per item, even if the item is reported twice without being detached.
  Remove(area, item);
  auto* touched = item->Owner().GetBelow<Collider2D>();
  if (!picture || !touched) return;
  auto* object = SceneObject::Create("Shadow", &Owner());
  object->SetTag("Bright");  // otherwise, the night would tint only the shadows that exist when the place opens
  object->SetPosition(item->Position());
  // An item 2 units wide and a picture 4 units wide give 2 * 0.95 / 4 = 0.475. Using this for both
  // axes keeps the picture's proportions.
  const float wide = touched->WorldBounds().Size().x * WidthOfTouchBox / picture->Size().x;
  object->SetLocalScale({wide, wide, 1});
  auto* renderer = object->Add<PictureRenderer>();
  renderer->picture = picture;
  renderer->sortingLayer.value = SortingLayers::Find("Background");
  renderer->sortingOrder = sortingOrder;
  renderer->color.a = 0;
  tween::Value([=] { return renderer->color; }, [=](Color color) { renderer->color = color; }, White, FadeTime).SetTarget(renderer);
  shadows.push_back({item, object});
}

void GroundShadows::Remove(ActionAreaAttach*, ItemDraggable* item) {
  std::erase_if(shadows, [&](auto& shadow) {
    // Entries whose item no longer exists are cleared here too, whichever item is being removed.
    if (shadow.under && shadow.under != item) return false;
    if (shadow.object) Destroy(shadow.object);
    return true;
  });
}

}  // namespace QX::Vesk::Core
