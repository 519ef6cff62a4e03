// The part of ItemDraggableVisualEffects that wraps things as gifts.
#include <algorithm>

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

// With a collider that isn't a box, dragCollider becomes null, and UpdateColliderSize then does
// nothing.
void ItemDraggableVisualEffects::InitializeWrapEffect(Collider2D* collider) {
  Owner().SetHidden(false);  // the package, and effects such as drops of water, are seen while the thing in it is hidden
  dragCollider = dynamic_cast<BoxCollider2D*>(collider);
  if (!dragCollider || isWrapped) return;  // while the thing is wrapped, the collider has the package's size
  itemColliderSize = dragCollider->size;
  itemColliderOffset = dragCollider->offset;
}

// While the thing is wrapped, the new size is only remembered. UnWrapItem puts it on the collider
// later.
void ItemDraggableVisualEffects::SetItemCollider(Vec2 size, Vec2 offset) {
  itemColliderSize = size;
  itemColliderOffset = offset;
  if (!isWrapped) UpdateColliderSize(false);
}

std::shared_ptr<Picture> ItemDraggableVisualEffects::GetWrapSVG(WrapEffectType wrapType, int index) {
  const auto kind = std::ranges::find(wrapEffectTypes, wrapType, &WrapEffectData::type);
  if (kind == wrapEffectTypes.end() || kind->svg.empty()) return nullptr;
  const int count = static_cast<int>(kind->svg.size());
  // A negative index asks for a random picture, limited to the first byChance ones if that number
  // is above 0. With 5 pictures and a byChance of 3, the draw gets 3 as its upper bound, while an
  // explicit index of 4 still reaches the last picture. The result is kept because GetSaveData
  // stores it.
  wrapSVGIndex = index < 0 ? Random::Range(0, kind->byChance > 0 ? std::min(kind->byChance, count) : count) : index;
  return wrapSVGIndex < count ? kind->svg[wrapSVGIndex] : nullptr;
}

void ItemDraggableVisualEffects::WrapItem(WrapEffectType wrapType, bool keepAspect, int index, bool runtime) {
  const auto picture = GetWrapSVG(wrapType, index);
  if (!picture || !canWrap) return;
  if (!wrappingSVG) {
    Log::Error((renderController ? renderController->Path() : Path()) +
               " has no wrapping picture. The item probably has an effects manager of its own: copy the renderer "
               "for the wrapping picture into the item's template.");
    return;
  }
  // Changing the wrapping of a thing that is already wrapped doesn't call OnWrapping again, and
  // neither does loading.
  if (runtime && !isWrapped) OnWrapping();
  maintainAspect = keepAspect;
  wrappingSVG->picture = picture;
  currentWrapType = wrapType;
  isWrapped = true;
  // Must come after the picture is set, as the package's size is read from it.
  UpdateColliderSize(true);
  NotifyWrapToggled(true, !runtime);
}

// ApplySaveData also calls this for things that aren't wrapped, so each step has to work without a
// package.
void ItemDraggableVisualEffects::UnWrapItem(bool fromData) {
  if (!fromData) PlayWrapEffect();
  if (wrappingSVG) wrappingSVG->picture = nullptr;
  isWrapped = false;
  UpdateColliderSize(false);
  NotifyWrapToggled(false, fromData);
}

void ItemDraggableVisualEffects::PlayWrapEffect() {
  if (!wrapEffect) return;
  wrapEffect->SetSortingRendererController(renderController);
  wrapEffect->Play(0);
}

void ItemDraggableVisualEffects::UpdateColliderSize(bool wrapped) {
  if (!dragCollider) return;
  if (!wrapped) {
    // A size of zero means that none has been recorded yet, so the collider keeps what it has.
    if (itemColliderSize == Vec2{}) return;
    dragCollider->size = itemColliderSize;
    dragCollider->offset = itemColliderOffset;
  } else if (wrappingSVG && wrappingSVG->picture) {
    const Rect package = wrappingSVG->picture->Area();
    dragCollider->size = package.Size();
    // The offset is in the local space of the collider's object, so the picture's position is
    // converted before the centre of its area is added.
    dragCollider->offset = dragCollider->Owner().ToLocal(wrappingSVG->Position()).XY() + package.Center();
  }
}

void ItemDraggableVisualEffects::UpdateWrappingSVGRenderOrder() {
  if (!wrappingSVG || !renderController) return;
  wrappingSVG->sortingLayer.value = renderController->GetTopSortingLayerValue();
  wrappingSVG->sortingOrder = renderController->GetTopOrderInLayer() + 1;
}

void ItemDraggableVisualEffects::UpdateWrappingSVGSize() {
  if (!renderController || !wrappingSVG || !wrappingSVG->picture) return;
  constexpr float margin = 0.1f;
  const Bounds item = ItemBounds();
  const Vec2 package = wrappingSVG->picture->Size();
  // The margin is added to the scale, not to the size. An item of 2 by 1 and a package of 1 by 1
  // give 2.1 and 1.1. With maintainAspect, both become 2.1, so that the package covers the item in
  // both directions.
  const Vec2 fit{item.Size().x / package.x + margin, item.Size().y / package.y + margin};
  const float even = std::max(fit.x, fit.y);
  SceneObject& wrapping = wrappingSVG->Owner();
  wrapping.SetLocalScale(maintainAspect ? Vec3{even, even, even} : Vec3{fit, 1});
  const Vec3 place = wrapping.LocalPosition();
  wrapping.SetLocalPosition({place.x, item.min.y, place.z});
}

EffectSaveData ItemDraggableVisualEffects::GetSaveData() const { return {isWrapped, currentWrapType, wrapSVGIndex, bakeTimer}; }

void ItemDraggableVisualEffects::ApplySaveData(const EffectSaveData& data) {
  // The exchange stores the loaded time and returns the old one, so the look is only updated if
  // the time has changed.
  if (std::exchange(bakeTimer, data.BakeTime) != data.BakeTime) ShowHowBrownItIs();
  if (data.IsWrapped) WrapItem(data.WrapType, true, data.WrapSVGIndex, false);
  else UnWrapItem(true);
}

}  // namespace QX::Vesk::Core
