#include "game/core/scenes/props/TouchedWhereSeen.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/QXRaycaster.h"
#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/props/TapAnswer.h"

namespace QX::Vesk::Core {
namespace {

// A touch counts for a thing up to these distances from its picture, in units. LooksOut: a container hides part of the thing.
constexpr float Finger = 0.1f, LooksOut = 0.21f;
constexpr float BesidePiece = 0.31f;  // the distance for small furniture, and for a car that is touched between its wheels
constexpr float MuchSmaller = 0.25f;  // furniture is small if its area is less than this share of its neighbour's

bool HasPicture(const SceneObject& object) {
  if (object.Get<ItemBase>()) return false;
  return object.Get<PictureRenderer>() || std::ranges::any_of(object.Children(), [](auto* child) { return HasPicture(*child); });
}

/// Returns the furniture that was hit, or only a part, such as a door. Null for things, the dock and objects without a picture.
const SceneObject* PieceOf(const Hit2D& hit) {
  const SceneObject& object = hit.collider->Owner();
  if (object.GetAbove<ItemBase>() || PlaceEdges::IsInDock(object)) return nullptr;
  if (object.Get<TapAnswerTouch>()) return object.Parent();
  return HasPicture(object) ? &object : nullptr;
}

/// Returns the whole piece of furniture that a part belongs to. Pictures decide which piece is touched. Touch boxes then decide
/// which part of it.
const SceneObject* WholePieceOf(const SceneObject* part) {
  const SceneObject* machine = part;
  for (; part; part = part->Parent())
    if (part->Get<TapAnswer>()) machine = part;
  return machine;
}

/// Returns the thing or friend that a finger would pick up here. Null for furniture, and for parts of a thing that only react to
/// touches.
const ItemDraggable* ThingOf(const Hit2D& hit) {
  auto* thing = hit.collider->Owner().GetAbove<ItemDraggable>();
  const auto isHandle = [&](auto& receiver) { return receiver && receiver->template Get<Collider2D>() == hit.collider; };
  return thing && thing->Drag() && std::ranges::any_of(thing->Drag()->settings.raycastReceivers, isHandle) ? thing : nullptr;
}

const ItemDraggable* ThingSeenAt(Vec2 point) {
  const auto pictures = Seen::At(point);
  return pictures.empty() ? nullptr : pictures.front()->Owner().GetAbove<ItemDraggable>();
}

/// Returns the thing that is seen closest above, below or beside the point. Null if none is within `farthest` units.
const ItemDraggable* ThingSeenNear(Vec2 point, float farthest) {
  for (float reach = Finger; reach <= farthest; reach += Finger)
    for (const Vec2 way : {Vec2{0, reach}, {0, -reach}, {reach, 0}, {-reach, 0}})
      if (const auto* thing = ThingSeenAt(point + way)) return thing;
  return nullptr;
}

/// True if the thing is a pair of glasses and the point is on a lens or between the lenses.
bool IsLens(const ItemDraggable& thing, Vec2 point) {
  const auto* picture = dynamic_cast<const ItemGlasses*>(&thing) ? thing.Get<PictureRenderer>() : nullptr;
  const Bounds box = picture ? picture->WorldBounds() : Bounds();
  return picture && box.Contains(point - Vec2{Finger, Finger}) && box.Contains(point + Vec2{Finger, Finger});
}

/// Adds a hit as if the finger were on the thing. Returns false if the thing can't be touched.
bool AddHitOn(std::vector<Hit2D>& hits, const ItemDraggable& thing, Vec2 point) {
  for (auto& receiver : thing.Drag()->settings.raycastReceivers)
    if (auto* box = receiver ? receiver->Get<Collider2D>() : nullptr; box && box->IsActive()) {
      hits.push_back({box, point});
      return true;
    }
  return false;
}

/// Returns the basket or bag that holds `fruit`, if the point is on its handle or just above. Null otherwise. The fruit's touch box
/// may cover the handle.
const ItemDraggable* FindContainerByHandle(Vec2 point, const ItemDraggable& fruit) {
  const auto* inside = dynamic_cast<const ActionAreaAttachRedirect*>(fruit.HoldingArea());
  if (!inside || !inside->IsHandleAt(point)) return nullptr;
  const ItemDraggable* seen = nullptr;
  for (float below = 0; below <= LooksOut && !seen; below += Finger) seen = ThingSeenAt(point - Vec2{0, below});
  return seen == inside->Owner() ? seen : nullptr;
}

/// If another thing's picture is under the finger, keeps only the hits on that thing, although `top` has the topmost touch box. But
/// `top` counts if it is seen right beside the finger.
void ChooseThing(std::vector<Hit2D>& hits, const Hit2D& topmost, const ItemDraggable& top) {
  const bool isFriend = top.Size() == ItemDraggableSize::Animal;
  const auto* seen = ThingSeenAt(topmost.point);
  // The touch box of a car's driver covers the gap between the wheels. A touch there means the car.
  if (!seen && isFriend) seen = ThingSeenNear(topmost.point, BesidePiece);
  const auto* handle = FindContainerByHandle(topmost.point, top);
  if (!seen && handle) AddHitOn(hits, *(seen = handle), topmost.point);
  if (!seen || seen == &top || IsLens(top, topmost.point) || std::ranges::none_of(hits, [&](auto& hit) { return ThingOf(hit) == seen; })) return;
  const bool isInside = top.Component::Owner().IsBelow(&seen->Component::Owner());
  if (isInside && seen->Size() == ItemDraggableSize::Animal) return;  // a friend is seen, but `top` in his hand is meant
  const float around = isInside && !isFriend ? LooksOut : Finger;
  for (float reach = Finger; reach <= around; reach += Finger)
    for (const Vec2 way : {Vec2{reach, 0}, {-reach, 0}, {0, reach}, {0, -reach}})
      if (!(handle && way.y < 0) && ThingSeenAt(topmost.point + way) == &top) return;
  std::erase_if(hits, [&](auto& hit) { return ThingOf(hit) != seen; });
}

/// True if a touch only makes the furniture move and sound. False if it has doors or buttons.
bool HasOnlyTapAnswers(const SceneObject& machine) {
  return std::ranges::all_of(machine.GetAllBelow<QXRaycastReceiver>(), [](auto* receiver) {
    return receiver->template Get<TapAnswerTouch>() || receiver->Owner().template GetAbove<ItemBase>();
  });
}

/// Adds a hit for a small thing beside the finger on the touched furniture, such as an apple in a tree. Returns false if it adds
/// none.
bool AddWhatHangsBeside(std::vector<Hit2D>& hits, const Hit2D& topmost) {
  if (!topmost.collider->Get<TapAnswerTouch>()) return false;
  const auto* thing = ThingSeenNear(topmost.point, 2 * Finger);
  if (!thing || thing->Size() != ItemDraggableSize::ItemSmall || !thing->Drag()) return false;
  const auto* machine = WholePieceOf(PieceOf(topmost));
  if (!machine || !thing->Component::Owner().IsBelow(machine) || !HasOnlyTapAnswers(*machine)) return false;
  return AddHitOn(hits, *thing, topmost.point);
}

/// If the finger is on a thing that is seen in an open drawer, or just beside it, keeps only the hits on that thing, and returns true.
/// An open drawer's touch box stays where the closed drawer was, so it covers the things inside.
bool ChooseThingInOpenDrawer(std::vector<Hit2D>& hits, const Hit2D& topmost) {
  const auto* drawer = topmost.collider->Get<DoorMechanism>();
  if (!drawer || !drawer->IsOpen()) return false;
  const auto pictures = Seen::At(topmost.point);
  const bool isBesideThings = !pictures.empty() && pictures.front() == drawer->Get<PictureRenderer>();  // it shows the drawer's inside
  const auto* thing = isBesideThings ? ThingSeenNear(topmost.point, LooksOut) : ThingSeenAt(topmost.point);
  if (!thing || std::ranges::none_of(hits, [&](auto& hit) { return ThingOf(hit) == thing; })) return false;
  std::erase_if(hits, [&](auto& hit) { return ThingOf(hit) != thing; });
  return true;
}

/// True if the finger is on a part of a thing that is wrapped, hidden or can't be used.
bool IsOutOfReach(const Hit2D& hit) { return !ItemDraggable::IsInReach(*hit.collider); }

/// True if the finger is on the thing only because the thing grows while a finger rests on it.
bool HasOnlyGrownThere(const Hit2D& hit) {
  const auto* thing = hit.collider->Owner().GetAbove<ItemDraggable>();
  if (!thing || !thing->IsOnlyTouched()) return false;
  const float growth = std::min(thing->Component::Owner().LocalScale().y, ItemTweener::scaleUpValue);
  const Vec2 foot = thing->Position().XY();
  return growth > 1 && !hit.collider->Contains(foot + (hit.point - foot) * growth);
}

bool IsSeenWithin(const Bounds& box, const ItemDraggable& thing) {
  const auto pictures = Seen::Within(box);  // much faster than to search all pictures of the place for each point
  for (float y = box.max.y; y > box.min.y; y -= Finger)  // things in a drawer look out at the top
    for (float x = box.min.x; x < box.max.x; x += Finger) {
      const auto foremost = std::ranges::find_if(pictures, [&](auto* picture) { return PictureMask::Hides(*picture, {x, y}); });
      if (foremost != pictures.end() && (*foremost)->Owner().GetAbove<ItemDraggable>() == &thing) return true;
    }
  return false;
}

/// True if the finger is on the front of an open drawer or present, and the hit is on a thing hidden behind this front. A finger close
/// to the thing's visible part still means the thing. So does any finger on a thing that is hidden completely, as a child could never
/// take the thing out otherwise.
bool IsBehindFront(const Hit2D& hit) {
  const auto* thing = ThingOf(hit);
  const auto* drawer = thing ? thing->Component::Owner().GetAbove<DoorMechanism>() : nullptr;
  if (!drawer || !drawer->IsOpen() || drawer->Component::Owner().GetAbove<ItemBase>()) return false;
  return Seen::IsBehindFurniture(*thing, hit.point) && !ThingSeenNear(hit.point, LooksOut) &&
         IsSeenWithin(hit.collider->WorldBounds(), *thing);
}

using Pieces = std::vector<const SceneObject*>;

/// Returns the frontmost of these pieces of furniture at the point, or null. Things on them don't count.
const SceneObject* PieceSeenAt(Vec2 point, const Pieces& pieces) {
  for (auto* picture : Seen::At(point)) {
    if (picture->Owner().GetAbove<ItemBase>()) continue;
    for (auto* piece = &picture->Owner(); piece; piece = piece->Parent())
      if (std::ranges::count(pieces, piece)) return piece;
  }
  return nullptr;
}

/// Returns the furniture that the child wants to touch: a small piece just beside the point, or else the piece at the point. Null
/// if there is none.
const SceneObject* MeantAt(Vec2 point, const Pieces& pieces, const std::vector<Hit2D>& hits) {
  const auto sizeOf = [&](const SceneObject* piece) {
    const Vec3 size = hits[size_t(std::ranges::find(pieces, piece) - pieces.begin())].collider->WorldBounds().Size();
    return size.x * size.y;
  };
  const auto* seen = PieceSeenAt(point, pieces);
  for (const Vec2 way : {Vec2{BesidePiece, 0}, {-BesidePiece, 0}, {0, BesidePiece}, {0, -BesidePiece}}) {
    const auto* beside = seen ? PieceSeenAt(point + way, pieces) : nullptr;
    if (beside && beside != seen && WholePieceOf(beside) != WholePieceOf(seen) && sizeOf(beside) < MuchSmaller * sizeOf(seen)) return beside;
  }
  return seen;
}

}  // namespace

void TouchedWhereSeen::Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) {
  for (auto* isNotMeant : {IsOutOfReach, HasOnlyGrownThere, IsBehindFront}) {
    if (!isNotMeant(topmost)) continue;
    std::erase_if(hits, isNotMeant);
    const auto next = std::ranges::min_element(hits, [](auto& a, auto& b) { return QXRaycaster::SortRaycastHit2D(a, b) < 0; });
    if (next != hits.end()) Choose(hits, Hit2D(*next));
    return;
  }
  if (auto* thing = ThingOf(topmost)) return ChooseThing(hits, topmost, *thing);
  if (!PieceOf(topmost) || ChooseThingInOpenDrawer(hits, topmost) || AddWhatHangsBeside(hits, topmost)) return;
  Pieces pieces;
  for (auto& hit : hits) pieces.push_back(PieceOf(hit));
  const auto* meant = MeantAt(topmost.point, pieces, hits);
  std::erase_if(hits, [&](auto& hit) {
    const auto* piece = PieceOf(hit);
    if (!piece || piece == meant) return false;
    const auto* touch = hit.collider->template Get<TapAnswerTouch>();
    if (!meant) return touch && touch->PassesTouchesOn();
    return touch || WholePieceOf(piece) != WholePieceOf(meant);
  });
}

}  // namespace QX::Vesk::Core
