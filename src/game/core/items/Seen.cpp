/*
 * Answers what is visible at a point or in a box of the place by walking the renderers in drawing
 * order. Shown() keeps that order between calls, and the searches walk it backwards, so that they
 * meet the frontmost picture first. Within compares only bounds, while At and IsBehindFurniture
 * also ask PictureMask about the exact point. MiddleOf and FingerOn don't use the list: they turn
 * an item's own data and its drag into world positions.
 */
#include "game/core/items/Seen.h"

#include <algorithm>
#include <ranges>

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/CameraEye.h"
#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/drawing/RenderOrder.h"
#include "engine/objects/World.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

/// Returns everything that the place's camera shows, from back to front. The list is only updated after a change, as one touch
/// needs it often.
const std::vector<Renderer*>& Shown() {
  static const std::vector<Renderer*> nothing;
  static RenderOrder order;
  static const std::vector<Renderer*>* shown = &nothing;
  struct View {
    unsigned changes;
    const Camera* camera;
    float size, aspect;
    bool operator==(const View&) const = default;
  };
  static View last{};
  const auto* place = LocalSceneManager::Find();
  const Camera* camera = place && place->CameraController() ? place->CameraController()->MainCamera.Get() : nullptr;
  if (!camera) return nothing;
  const View view{World::changes, camera, camera->size, camera->Aspect()};
  // A new size or aspect renews the list even if the counter stands still. The first camera always
  // does, as `last` starts with none.
  if (!(view == last)) shown = &order.For(CameraEye(*camera));
  last = view;
  return *shown;
}

}  // namespace

std::vector<const PictureRenderer*> Seen::Within(const Bounds& box, const ItemDraggable* carried) {
  std::vector<const PictureRenderer*> pictures;
  for (auto* renderer : std::views::reverse(Shown())) {
    if (!box.Overlaps(renderer->WorldBounds()) || (carried && renderer->Owner().IsBelow(&carried->Component::Owner()))) continue;
    if (auto* picture = dynamic_cast<PictureRenderer*>(renderer)) pictures.push_back(picture);
  }
  return pictures;
}

std::vector<const PictureRenderer*> Seen::At(Vec2 point, const ItemDraggable* carried) {
  // A box without extent leaves only pictures whose bounds reach the point, so the mask is asked
  // about few of them.
  auto pictures = Within({Vec3(point), Vec3(point)}, carried);
  std::erase_if(pictures, [&](auto* picture) { return !PictureMask::Hides(*picture, point); });
  return pictures;
}

// Walks from the front until it meets the first renderer of the thing itself. Finding a cover
// doesn't end the walk, as the answer is still false if the thing isn't drawn.
bool Seen::IsBehindFurniture(const ItemDraggable& thing, Vec2 point) {
  bool isCovered = false;
  for (auto* renderer : std::views::reverse(Shown())) {
    if (renderer->Owner().IsBelow(&thing.Component::Owner())) return isCovered;
    const auto* picture = isCovered ? nullptr : dynamic_cast<PictureRenderer*>(renderer);
    if (!picture || !PictureMask::Hides(*picture, point)) continue;
    // Ignores the dock, which covers lower storeys, unless the thing is in the dock, too.
    if (PlaceEdges::IsInDock(picture->Owner()) && !PlaceEdges::IsInDock(thing.Component::Owner())) continue;
    const auto* other = picture->Owner().GetAbove<ItemDraggable>();
    // A picture with no ItemDraggable above it counts as furniture. Otherwise, its item must hold
    // the thing: a doll in a car is covered by the car, but not by a ball in front of it.
    isCovered = !other || thing.Component::Owner().IsBelow(&other->Component::Owner());
  }
  return false;  // the thing isn't drawn at all
}

Vec2 Seen::MiddleOf(const ItemDraggable& item) {
  const auto* effects = item.EffectManager();
  return effects ? item.Component::Owner().ToWorld(effects->ItemBounds().Center()).XY() : item.Position().XY();
}

std::optional<Vec2> Seen::FingerOn(const ItemDraggable& item) {
  const auto* drag = item.Drag();
  const Camera* camera = drag ? drag->settings.raycastCamera.Get() : nullptr;
  if (!camera || !(drag->IsTouched() || drag->IsLettingGo())) return {};
  const auto& pivot = drag->settings.customPivot;  // the point by which a finger holds the item, if not its origin
  const Vec3 held = item.Position() + (pivot.enabled ? item.Component::Owner().Rotation() * Vec3(pivot.pivot) : Vec3());
  // The offset is in screen units and leads from the finger to the held point. If that point is at
  // (300, 200) and the offset is (20, -10), the finger is at (280, 210).
  return camera->ScreenToWorld(camera->WorldToScreen(held) - Vec3(drag->initialOffset)).XY();
}

}  // namespace QX::Vesk::Core
