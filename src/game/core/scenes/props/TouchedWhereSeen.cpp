#include "game/core/scenes/props/TouchedWhereSeen.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/QXRaycaster.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/props/TapAnswer.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Finger = 0.1f, LooksOut = 0.21f;  // so near to what is seen of a thing it is meant, also of what is in a bag
constexpr float BesidePiece = 0.31f;              // the same of small furniture, and between the wheels of a car
constexpr float MuchSmaller = 0.25f;              // so much of the wall behind it, or the window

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

/// Whom a finger that drags there would take. Null for furniture, and for what a thing does when it is touched.
const ItemDraggable* ThingOf(const Hit2D& hit) {
  auto* thing = hit.collider->Owner().GetAbove<ItemDraggable>();
  const auto isHandle = [&](auto& receiver) { return receiver && receiver->template Get<Collider2D>() == hit.collider; };
  return thing && thing->Drag() && std::ranges::any_of(thing->Drag()->settings.raycastReceivers, isHandle) ? thing : nullptr;
}

const ItemDraggable* ThingSeenAt(Vec2 point) {
  const auto pictures = Seen::At(point);
  return pictures.empty() ? nullptr : pictures.front()->Owner().GetAbove<ItemDraggable>();
}

/// The nearest that is seen there or beside it.
const ItemDraggable* ThingSeenNear(Vec2 point, float farthest) {
  for (float reach = Finger; reach <= farthest; reach += Finger)
    for (const Vec2 way : {Vec2{0, reach}, {0, -reach}, {reach, 0}, {-reach, 0}})
      if (const auto* thing = ThingSeenAt(point + way)) return thing;
  return nullptr;
}

/// Whoever touches a lens means the glasses, and not the coat behind them.
bool IsLens(const ItemDraggable& thing, Vec2 point) {
  const auto* picture = dynamic_cast<const ItemGlasses*>(&thing) ? thing.Get<PictureRenderer>() : nullptr;
  const Bounds box = picture ? picture->WorldBounds() : Bounds();
  return picture && box.Contains(point - Vec2{Finger, Finger}) && box.Contains(point + Vec2{Finger, Finger});
}

/// As if its box were larger.
bool AddBeside(std::vector<Hit2D>& hits, const ItemDraggable& thing, Vec2 point) {
  for (auto& receiver : thing.Drag()->settings.raycastReceivers)
    if (auto* box = receiver ? receiver->Get<Collider2D>() : nullptr; box && box->IsActive()) {
      hits.push_back({box, point});
      return true;
    }
  return false;
}

/// The full basket whose handle the finger reaches for, on it or just above: the boxes of small fruit are higher.
const ItemDraggable* HandleAt(Vec2 point, const ItemDraggable& fruit) {
  const auto* inside = dynamic_cast<const ActionAreaAttachRedirect*>(fruit.HoldingArea());
  if (!inside || !inside->IsHandleAt(point)) return nullptr;
  const ItemDraggable* seen = nullptr;
  for (float below = 0; below <= LooksOut && !seen; below += Finger) seen = ThingSeenAt(point - Vec2{0, below});
  return seen == inside->Owner() ? seen : nullptr;
}

/// Small things have boxes for small fingers. Beside them, what lies below or before them is taken where it is seen.
void ChooseThing(std::vector<Hit2D>& hits, const Hit2D& topmost, const ItemDraggable& top) {
  const bool isFriend = top.Size() == ItemDraggableSize::Animal;
  const auto* seen = ThingSeenAt(topmost.point);
  if (!seen && isFriend) seen = ThingSeenNear(topmost.point, BesidePiece);  // between a car's wheels, where its driver's legs would be
  const auto* handle = HandleAt(topmost.point, top);
  if (!seen && handle) AddBeside(hits, *(seen = handle), topmost.point);
  if (!seen || seen == &top || IsLens(top, topmost.point) || std::ranges::none_of(hits, [&](auto& hit) { return ThingOf(hit) == seen; })) return;
  const bool isInside = top.Component::Owner().IsBelow(&seen->Component::Owner());
  if (isInside && seen->Size() == ItemDraggableSize::Animal) return;  // whoever touches a hand means what is in it
  const float around = isInside && !isFriend ? LooksOut : Finger;
  for (float reach = Finger; reach <= around; reach += Finger)
    for (const Vec2 way : {Vec2{reach, 0}, {-reach, 0}, {0, reach}, {0, -reach}})
      if (!(handle && way.y < 0) && ThingSeenAt(topmost.point + way) == &top) return;
  std::erase_if(hits, [&](auto& hit) { return ThingOf(hit) != seen; });
}

/// It moves and sounds, and has neither doors nor buttons.
bool OnlyAnswers(const SceneObject& machine) {
  return std::ranges::all_of(machine.GetAllBelow<QXRaycastReceiver>(), [](auto* receiver) {
    return receiver->template Get<TapAnswerTouch>() || receiver->Owner().template GetAbove<ItemBase>();
  });
}

/// A finger's width beside an apple in a tree the apple is meant, not the leaves, which only rustle.
bool AddWhatHangsBeside(std::vector<Hit2D>& hits, const Hit2D& topmost) {
  if (!topmost.collider->Get<TapAnswerTouch>()) return false;
  const auto* thing = ThingSeenNear(topmost.point, 2 * Finger);
  if (!thing || thing->Size() != ItemDraggableSize::ItemSmall || !thing->Drag()) return false;
  const auto* machine = MachineOf(PieceOf(topmost));
  if (!machine || !thing->Component::Owner().IsBelow(machine) || !OnlyAnswers(*machine)) return false;
  return AddBeside(hits, *thing, topmost.point);
}

/// A finger that rests on a thing lets it grow. What is beside it stays within reach of the other fingers.
bool HasOnlyGrownThere(const Hit2D& hit) {
  const auto* thing = hit.collider->Owner().GetAbove<ItemDraggable>();
  if (!thing || !thing->IsOnlyTouched()) return false;
  const float growth = std::min(thing->Component::Owner().LocalScale().y, ItemTweener::scaleUpValue);
  const Vec2 foot = thing->Position().XY();
  return growth > 1 && !hit.collider->Contains(foot + (hit.point - foot) * growth);
}

using Pieces = std::vector<const SceneObject*>;

/// Of these pieces the one that is seen there. Things don't count: they are taken before all furniture.
const SceneObject* PieceSeenAt(Vec2 point, const Pieces& pieces) {
  for (auto* picture : Seen::At(point)) {
    if (picture->Owner().GetAbove<ItemBase>()) continue;
    for (auto* piece = &picture->Owner(); piece; piece = piece->Parent())
      if (std::ranges::count(pieces, piece)) return piece;
  }
  return nullptr;
}

/// Small pieces are touched with a finger's width around them, whatever large one is seen there.
const SceneObject* MeantAt(Vec2 point, const Pieces& pieces, const std::vector<Hit2D>& hits) {
  const auto sizeOf = [&](const SceneObject* piece) {
    const Vec3 size = hits[size_t(std::ranges::find(pieces, piece) - pieces.begin())].collider->WorldBounds().Size();
    return size.x * size.y;
  };
  const auto* seen = PieceSeenAt(point, pieces);
  for (const Vec2 way : {Vec2{BesidePiece, 0}, {-BesidePiece, 0}, {0, BesidePiece}, {0, -BesidePiece}}) {
    const auto* beside = seen ? PieceSeenAt(point + way, pieces) : nullptr;
    if (beside && beside != seen && MachineOf(beside) != MachineOf(seen) && sizeOf(beside) < MuchSmaller * sizeOf(seen)) return beside;
  }
  return seen;
}

}  // namespace

void TouchedWhereSeen::Choose(std::vector<Hit2D>& hits, const Hit2D& topmost) {
  if (HasOnlyGrownThere(topmost)) {
    std::erase_if(hits, HasOnlyGrownThere);
    const auto next = std::ranges::min_element(hits, [](auto& a, auto& b) { return QXRaycaster::SortRaycastHit2D(a, b) < 0; });
    if (next != hits.end()) Choose(hits, Hit2D(*next));
    return;
  }
  if (auto* thing = ThingOf(topmost)) return ChooseThing(hits, topmost, *thing);
  if (!PieceOf(topmost) || AddWhatHangsBeside(hits, topmost)) return;
  Pieces pieces;
  for (auto& hit : hits) pieces.push_back(PieceOf(hit));
  const auto* meant = MeantAt(topmost.point, pieces, hits);
  std::erase_if(hits, [&](auto& hit) {
    const auto* piece = PieceOf(hit);
    if (!piece || piece == meant) return false;
    const auto* touch = hit.collider->template Get<TapAnswerTouch>();
    if (!meant) return touch && touch->HandsOn();
    return touch || MachineOf(piece) != MachineOf(meant);
  });
}

}  // namespace QX::Vesk::Core
