#include "game/core/scenes/props/TouchedWhereSeen.h"

#include <algorithm>

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/props/TapAnswer.h"

namespace QX::Vesk::Core {
namespace {

bool HasPicture(const SceneObject& object) {
  if (object.Get<ItemBase>()) return false;
  return object.Get<PictureRenderer>() || std::ranges::any_of(object.Children(), [](auto* child) { return HasPicture(*child); });
}

/// The piece of furniture that is touched there. Null for things, the friends' house and spots without a picture.
const SceneObject* PieceOf(const Hit2D& hit) {
  const SceneObject& object = hit.collider->Owner();
  if (object.GetAbove<ItemBase>() || PlaceEdges::IsInDock(object)) return nullptr;
  if (object.Get<TapAnswerTouch>()) return object.Parent();
  return HasPicture(object) ? &object : nullptr;
}

/// The whole that it is a part of. Its maker has laid out its parts, some with boxes to play in.
const SceneObject* MachineOf(const SceneObject* part) {
  const SceneObject* machine = part;
  for (; part; part = part->Parent())
    if (part->Get<TapAnswer>()) machine = part;
  return machine;
}

}  // namespace

void TouchedWhereSeen::Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) {
  if (!PieceOf(topmost)) return;
  std::vector<const SceneObject*> pieces;
  for (auto& hit : hits) pieces.push_back(PieceOf(hit));
  const SceneObject* seen = nullptr;
  for (auto* picture : Seen::At(topmost.point)) {
    if (picture->Owner().GetAbove<ItemBase>()) continue;
    for (seen = &picture->Owner(); seen && std::ranges::find(pieces, seen) == pieces.end();) seen = seen->Parent();
    if (seen) break;
  }
  size_t next = 0;
  std::erase_if(hits, [&](auto& hit) {
    const SceneObject* piece = pieces[next++];
    if (!piece || piece == seen) return false;
    const auto* touch = hit.collider->template Get<TapAnswerTouch>();
    if (!seen) return touch && touch->HandsOn();
    return touch || MachineOf(piece) != MachineOf(seen);
  });
}

}  // namespace QX::Vesk::Core
