/*
 * Gives a thing's box-shaped areas and its touch box one common size and offset, derived from its
 * picture.
 */
#include "game/core/items/kinds/PictureBox.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Core {
namespace {

constexpr float SmallestForFingers = 0.7f;

}  // namespace

void FitBoxes(ItemDraggable& item, Vec2 size, float side) {
  size = {std::max(size.x, SmallestForFingers), std::max(size.y, SmallestForFingers)};
  // For example, 2 by 0.4 units was raised to 2 by 0.7, so the offset is (0, 0.35), or (-1, 0.35)
  // if `side` is -1.
  const Vec2 offset{size.x / 2 * side, size.y / 2};
  for (ActionArea* area : item.ownedAreas)
    if (auto* box = area ? area->Get<BoxCollider2D>() : nullptr) {
      box->size = size;
      box->offset = offset;
    }
  // A wrapped thing gets the new touch box when it is unwrapped.
  if (auto* effects = item.EffectManager()) effects->SetItemCollider(size, offset);
}

}  // namespace QX::Vesk::Core
