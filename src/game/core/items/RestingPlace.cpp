#include "game/core/items/RestingPlace.h"

#include <algorithm>
#include <cmath>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ILiesBeside.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/Animal.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

using Depth = SortedRendererCoordinates;

// The largest shares of a thing that may be covered by buttons, hidden by others, or out of a finger's reach.
constexpr float UnderButtons = 0.1f, BehindOthers = 0.4f, OutOfTouch = 0.8f;
// The largest share that two things may hide of each other, unless a finger has laid one on the other (`mayCover`).
constexpr float Overlap = 0.15f;
constexpr float MostOfAnother = 0.75f;  // the largest share of a thing that a child may hide by laying another on it
constexpr float MostUnderHat = 0.4f;    // the largest share of another thing that a dropped hat may hide
constexpr float Sideways = 4, Upright = 1, Step = 0.2f;  // how far a thing may be moved, and in what steps, in units
constexpr float AmongFriends = 7;       // units that an arriving friend may be moved sideways, as many may arrive at one spot
constexpr float TallHat = 1.5f;
constexpr float BehindSomebody = 1.25f;  // how bad a spot behind another friend is; up to 1 is good enough
constexpr float WorthMoving = 0.2f;      // on the same scale: least improvement for which another spot is chosen
// Lower things are in front. If their heights differ by less than this, in units, the newer one is.
constexpr float SameHeight = 0.0005f;
constexpr int Samples = 7;

std::vector<Vec2> Spread(Vec2 from, Vec2 size) {
  std::vector<Vec2> points;
  for (int i = 0; i < Samples * Samples; ++i)
    points.push_back(from + size * Vec2{(float(i % Samples) + 0.5f) / Samples, (float(i / Samples) + 0.5f) / Samples});
  return points;
}

std::vector<Vec2> Face(Vec2 eyes) {
  constexpr Vec2 Size{1.2f, 0.8f};
  return Spread(eyes - Size * 0.5f, Size);
}

/// Returns the offsets to try, the shortest first. Their height only counts a quarter, as it is less noticeable.
std::vector<Vec2> MakeWays(float sideways) {
  std::vector<Vec2> ways;
  for (float y = 0; y <= Upright; y += Step)
    for (float x = 0; x <= sideways; x += Step)
      for (const Vec2 way : {Vec2{-x, -y}, Vec2{x, -y}, Vec2{-x, y}, Vec2{x, y}}) ways.push_back(way);
  std::ranges::stable_sort(ways, {}, [](Vec2 way) { return std::abs(way.x) + std::abs(way.y) / 4; });
  return ways;
}

Depth DepthOf(const Renderer& renderer) {
  Depth depth{renderer.sortingLayer.value, renderer.sortingOrder};
  for (auto* object = &renderer.Owner(); object; object = object->Parent())
    if (const auto* group = object->Get<SortingGroup>()) depth = {group->sortingLayer.value, group->sortingOrder};
  return depth;
}

/// Remembers where moving things will come to rest. RestingPlace treats them as if they were there already.
class OnTheirWay {
 public:
  static void Add(ItemDraggable& item, Vec2 goal) {
    std::erase_if(all, [&](auto& one) { return !one.IsMoving() || one.item == &item; });
    all.push_back({&item, goal});
  }
  static Vec2 Left(const SceneObject& part) {
    for (auto& one : all)
      if (one.item && part.IsBelow(&one.item->Component::Owner()) && one.IsMoving()) return one.goal - one.item->Position().XY();
    return {};
  }

 private:
  struct One {
    Ref<ItemDraggable> item;
    Vec2 goal;
    bool IsMoving() const {
      auto* holder = item ? item->HoldingArea() : nullptr;
      return holder && holder->IsPlacing(item);
    }
  };
  static inline std::vector<One> all;
};

/// True if a friend was dropped on a taken seat. He lands beside the seat, where he must not hide other friends' faces.
bool IsOverTakenSeat(ItemDraggable& item, const ActionArea& floor) {
  const Vec2 feet = item.Position().XY();
  if (!item.AsAnimal() || !floor.IsFloorArea() || floor.AreaCollider()->Contains(feet)) return false;
  return std::ranges::any_of(Physics2D::PointQueryAll(feet), [](auto* collider) {
    auto* seat = collider->template Get<ActionAreaAttach>();
    return seat && seat->AnimalPose() == AnimalPose::Sit && !seat->PossessedObjects().empty();
  });
}

/// True for a tool that was dropped on a friend or pet. It must come to rest where it hides hardly anything.
bool WasUsedOnSomebody(const ItemDraggable& item) { return IsTool(item) && SomebodyAt(item.Position().XY()); }

bool WasUsedOnThing(const ItemDraggable& item) {
  const auto* used = ThingAs<const ILiesBeside>(&item);
  return used && used->MustNotHideOthers();
}

/// Returns those of the points at which `thing` can be seen. `letGo`, the dropped item, doesn't hide any.
std::vector<Vec2> SeenNow(const ItemDraggable& thing, std::vector<Vec2> points, const ItemDraggable& letGo) {
  Bounds box;
  for (const Vec2 point : points) box.Add(Vec3(point));
  const auto pictures = Seen::Within(box, &letGo);
  std::erase_if(points, [&](Vec2 point) {
    const auto foremost = std::ranges::find_if(pictures, [&](auto* picture) { return PictureMask::Hides(*picture, point); });
    return foremost != pictures.end() && !(*foremost)->Owner().IsBelow(&thing.Component::Owner());
  });
  return points;
}

/// Everything near a thing's resting place that could hide the thing, take its touches or be hidden by it.
class Surroundings {
 public:
  Surroundings(ItemDraggable& item, Vec2 wanted, std::vector<Vec2> points, ActionArea& area, std::optional<Depth> depth)
      : item(item), points(std::move(points)), area(area.Transform()), depth(depth), buttons(ViewButton::Over(PlaceEdges::View())),
        mayCover(item.IsBlot() || (item.Drag() && item.Drag()->IsLettingGo() && !item.Drag()->HasFingerStayed() &&
                                   !IsOverTakenSeat(item, area) && !WasUsedOnSomebody(item) && !WasUsedOnThing(item))),
        newcomer(mayCover ? nullptr : item.AsAnimal()), overlap(mayCover || newcomer ? BehindOthers : Overlap) {
    for (const Vec2 point : this->points) box.Add(Vec3(point));
    if (newcomer) face = Face(newcomer->FaceIn(area) - area.RestingPointOf(item, item.Position().XY()));
    const Vec2 reach{Reach(), Upright};
    const Bounds around{box.min + Vec3(wanted - reach), box.max + Vec3(wanted + reach)};
    Collect(around);
    // Behind the front of a tub or a chest, little is seen of each thing. There a thing must not hide others, even if a finger
    // put it there.
    const auto isFront = [&](auto* piece) { return piece->picture && piece->picture->Owner().template GetAbove<SaveableObject>() == area.Owner() && piece->Covers(wanted); };
    if (!mayCover || item.IsBlot() || item.AsAnimal() || std::ranges::none_of(Before(wanted), isFront)) return;
    mayCover = false;
    pieces.clear();
    others.clear();
    Collect(around);
  }

  float Reach() const { return newcomer ? AmongFriends : Sideways; }

  /// Returns how much the thing would be hidden or hide others at this spot, as a multiple of what is allowed.
  float Hide(Vec2 at) const {
    const auto before = Before(at);
    const auto isBehind = [&](Vec2 there, bool pictures) {
      return std::ranges::any_of(before, [&](auto* piece) { return (pictures == !piece->handle) && piece->Covers(there); });
    };
    int underButtons = 0, hidden = 0, outOfTouch = 0;
    for (const Vec2 point : points) {
      const Vec2 there = at + point;
      const bool isHidden = isBehind(there, true);
      underButtons += std::ranges::any_of(buttons, [&](auto& button) { return button.Contains(there); });
      hidden += isHidden;
      outOfTouch += isHidden || isBehind(there, false);
    }
    const auto hiddenFace = std::ranges::count_if(face, [&](Vec2 point) { return isBehind(at + point, true); });
    const float own = std::max({float(underButtons) / UnderButtons, float(hidden) / overlap, float(outOfTouch) / OutOfTouch, float(hiddenFace) / Overlap});
    return std::max(own / float(points.size()), HidesOthersBy(at));
  }

  bool IsFootHidden(Vec2 at, bool byThings) const {
    return std::ranges::any_of(Before(at), [&](auto* piece) { return piece->picture && (byThings || !piece->neighbour) && piece->Covers(at); });
  }

  Bounds BoxAt(Vec2 at) const { return {box.min + Vec3(at), box.max + Vec3(at)}; }

 private:
  struct Piece {
    const PictureRenderer* picture;  ///< null if `handle` is set
    const Collider2D* handle;        ///< collider by which a finger takes a thing; null for a picture
    Vec2 left;                       ///< from a moving thing's position to its goal; else zero
    Bounds box;
    Depth depth;
    const SceneObject* neighbour;    ///< the thing in the item's new area that has or carries this picture or handle; else null
    bool Covers(Vec2 point) const {
      // `Shape()` is much faster than the collider's own test, which looks at all pictures of a friend for each point.
      return box.Contains(point) && (handle ? handle->Shape().Contains(point - left) : PictureMask::Hides(*picture, point - left));
    }
    /// True if this is drawn in front of an item at `at`. In the item's area, lower things are in front. Elsewhere, a higher
    /// drawing order decides. If `onGround` is true, an equal one is enough.
    bool IsBefore(Vec2 at, Depth mine, bool onGround) const {
      if (neighbour) return neighbour->Position().y + left.y < at.y - SameHeight;
      return std::pair(depth.sortingLayerValue, depth.sortingOrder) > std::pair(mine.sortingLayerValue, mine.sortingOrder - onGround);
    }
  };
  struct Other {
    Piece piece;
    const ItemDraggable* thing;
    std::vector<Vec2> drawn;
    std::optional<std::vector<Vec2>> seen;  ///< the visible ones of `drawn`; no value until they are needed
  };

  std::vector<const Piece*> Before(Vec2 at) const {
    const Bounds own = BoxAt(at);
    const Depth mine = DepthAt(at);
    std::vector<const Piece*> before;
    for (auto& piece : pieces)
      if (own.Overlaps(piece.box) && piece.IsBefore(at, mine, !depth)) before.push_back(&piece);
    return before;
  }

  /// Returns how much the item would hide others at that spot, as a multiple of what is allowed. A dropped thing may lie on another
  /// if both can still be seen. A thing that no finger has dropped must hide hardly anything. Friends who arrive through a door or
  /// on a slide may hide things, but not each other.
  float HidesOthersBy(Vec2 at) const {
    Bounds own = BoxAt(at);
    if (newcomer) own.max.y += TallHat;
    const Depth mine = DepthAt(at);
    const float allowed = !mayCover ? Overlap : ThingAs<const ItemHat>(&item) ? MostUnderHat : MostOfAnother;
    float most = 0;
    for (auto& other : others) {
      if (!own.Overlaps(other.piece.box)) continue;
      const bool isBehind = other.piece.IsBefore(at, mine, !depth);
      most = std::max({most, isBehind ? 0 : HiddenOf(other, own) / allowed, isBehind && newcomer ? BehindSomebody : 0});
    }
    return most;
  }

  /// Returns the share of `other` that the box hides. With `mayCover`, adds what is hidden already, as some of `other` must stay
  /// visible.
  float HiddenOf(Other& other, const Bounds& box) const {
    const auto isCovered = [&](Vec2 point) { return box.Contains(point); };
    const auto all = std::ssize(other.drawn);
    auto hidden = std::ranges::count_if(other.drawn, isCovered);
    if (mayCover && hidden > 0 && other.piece.left == Vec2{}) {  // not if `other` moves, as it isn't drawn at its goal yet
      if (!other.seen) other.seen = SeenNow(*other.thing, other.drawn, item);
      const auto covered = std::ranges::count_if(*other.seen, isCovered);
      hidden = covered > 0 ? all - std::ssize(*other.seen) + covered : 0;
    }
    return float(hidden) / float(all);
  }

  Depth DepthAt(Vec2 at) const { return depth ? *depth : SortedRendererCalculator::GetSortingCoordinatesInLocation(at); }

  void Collect(const Bounds& reach) {
    const auto* place = LocalSceneManager::Find();
    if (!place) return;
    const auto add = [&](const Component& part, const PictureRenderer* picture, const Collider2D* handle, Bounds box, auto depthOf) {
      static const int held = SortingLayers::Find(SortedRendererStaticValues::SortingLayerFrontPlan);
      const Vec2 left = OnTheirWay::Left(part.Owner());
      box = {box.min + Vec3(left), box.max + Vec3(left)};
      if (!part.IsActive() || !reach.Overlaps(box) || part.Owner().IsBelow(&item.Component::Owner())) return false;
      const Depth at = depthOf();
      if (at.sortingLayerValue < held) pieces.push_back({picture, handle, left, box, at, NeighbourOf(part.Owner())});
      return at.sortingLayerValue < held;
    };
    // A lid or door that is still opening for the item won't hide it for long.
    const auto* door = area.GetAbove<DoorMechanism>();
    const auto* opening = door && door->IsAnimating() && door->animation ? &door->animation->Owner() : nullptr;
    for (auto* picture : place->Component::Owner().GetAllBelow<PictureRenderer>())
      if (!picture->IsHidden() && &picture->Owner() != opening)
        add(*picture, picture, nullptr, picture->WorldBounds(), [&] { return DepthOf(*picture); });
    for (auto& active : place->ActiveItems()) {
      auto* thing = dynamic_cast<ItemDraggable*>(active.Get());
      if (!thing || !thing->Drag()) continue;
      bool isNear = false;
      for (auto& receiver : thing->Drag()->settings.raycastReceivers)
        if (auto* handle = receiver ? receiver->Get<Collider2D>() : nullptr; handle && ItemDraggable::IsInReach(*handle))
          isNear |= add(*handle, nullptr, handle, handle->WorldBounds(), [&] { return Depth{thing->GetSortingLayerValue(), thing->GetOrderInLayer()}; });
      if (isNear && MustLeaveVisible(*thing) && thing->EffectManager() && !area.IsBelow(&thing->Component::Owner())) AddOther(*thing);
    }
  }

  /// True if the item must leave a part of `other` visible. Arriving friends must only do this for friends, and dropped things only
  /// for things. Dropped friends and cars may hide everything.
  bool MustLeaveVisible(ItemDraggable& other) {
    if (other.IsBlot()) return false;
    if (newcomer) return other.AsAnimal();
    return !mayCover || !(item.IsBlot() || item.AsAnimal() || other.AsAnimal() || item.KeepsItsLane());
  }

  void AddOther(ItemDraggable& thing) {
    const auto add = [&](std::vector<Vec2> drawn) {
      for (Vec2& point : drawn) point += thing.Position().XY() + pieces.back().left;
      others.push_back({pieces.back(), &thing, std::move(drawn), {}});
    };
    if (!newcomer) add(RestingPlace::PointsOf(thing, {0, 0, thing.Component::Owner().Rotation().Angle()}));
    // The face counts separately: a brush hides little of a friend, but could hide his nose.
    if (const auto* somebody = thing.AsAnimal()) add(Face(somebody->FacePosition() - thing.Position().XY()));
  }

  const SceneObject* NeighbourOf(const SceneObject& part) const {
    for (auto* object = &part; object->Parent(); object = object->Parent())
      if (object->Parent() == &area) return object->Get<ItemDraggable>() ? object : nullptr;
    return nullptr;
  }

  ItemDraggable& item;
  const std::vector<Vec2> points;
  Bounds box;  // around `points`
  const SceneObject& area;
  const std::optional<Depth> depth;
  const std::vector<Bounds> buttons;
  bool mayCover;           // usually true if a finger has dropped the item, which may then hide most of another thing
  Animal* const newcomer;  // null unless the item is a friend without `mayCover`, who usually arrives through a door
  std::vector<Vec2> face;
  const float overlap;
  std::vector<Piece> pieces;
  mutable std::vector<Other> others;  // things of which a part must stay visible
};

/// Moves a car so that all of it is on its storey. Otherwise it could stick out of a wall.
Vec2 WithinStorey(const ItemDraggable& item, Vec2 at, const ActionArea& area) {
  if (!item.KeepsItsLane() || !area.IsFloorArea() || !area.AreaCollider() || !item.EffectManager()) return at;
  const Bounds own = item.EffectManager()->ItemBounds(), floor = area.AreaCollider()->WorldBounds();
  const float lowest = floor.min.x - own.min.x, highest = floor.max.x - own.max.x;
  return {lowest < highest ? Clamp(at.x, lowest, highest) : at.x, at.y};
}

Vec2 Search(Vec2 letGo, ItemDraggable& item, Vec3 turn, ActionArea& area, std::optional<Depth> depth) {
  const auto spotFor = [&](Vec2 at) { return WithinStorey(item, PlaceEdges::Within(item, area.RestingPointOf(item, at), turn), area); };
  const Vec2 wanted = spotFor(letGo);
  // In the dock, nothing of the place can hide the thing, so it stays at `wanted`.
  if (PlaceEdges::View().Empty() || !item.EffectManager() || PlaceEdges::IsInDock(area.Component::Owner())) return wanted;
  const Surroundings surroundings(item, wanted, RestingPlace::PointsOf(item, turn), area, depth);
  Vec2 best = wanted;
  float leastHidden = surroundings.Hide(wanted);
  if (leastHidden <= 1) return wanted;
  const auto outside = [&](Vec2 at) { return Distance(at, ActionArea::GetClampPositionInArea(area.AreaCollider(), at)); };
  const float allowed = outside(wanted) + 0.01f;
  // A thing must not be moved out of view. If it is outside already, it may be moved in any direction.
  const Bounds view = PlaceEdges::View();
  const bool isInView = view.Overlaps(surroundings.BoxAt(wanted));
  const auto beyondView = [&](Vec2 at) {
    const Bounds box = surroundings.BoxAt(at);
    return !isInView ? 0 : std::max({view.min.x - box.min.x, box.max.x - view.max.x, box.max.y - view.max.y, 0.0f});
  };
  const float allowedBeyond = beyondView(wanted) + 0.01f;
  const float lowest = std::min(PlaceEdges::Place().min.y, wanted.y);
  const Vec2 from = wanted - area.GetAnimalTargetPositionOffset(&item);
  static const std::vector<Vec2> nearestFirst = MakeWays(AmongFriends);
  std::vector<Vec2> ways = nearestFirst;
  const bool beside = WasUsedOnSomebody(item);  // if true, the tool isn't moved up, where it could look like the friend's hat
  std::erase_if(ways, [&](Vec2 way) { return std::abs(way.x) > surroundings.Reach() || (beside && way.y > 0); });
  // Things that don't rise in water should lie on the bottom, so higher spots are tried last.
  if (area.IsWater() && item.Density() != ItemDraggableDensity::LowerThanWater)
    std::ranges::stable_partition(ways, [](Vec2 way) { return way.y <= 0; });
  std::vector<Vec2> tried;  // on a narrow shelf, many offsets lead to the same spot
  for (const Vec2 way : ways) {
    if (way.y != 0 && item.KeepsItsLane()) continue;
    const Vec2 at = spotFor(from + way);
    if (at.y < lowest || outside(at) > allowed || beyondView(at) > allowedBeyond || std::ranges::find(tried, at) != tried.end()) continue;
    tried.push_back(at);
    if (const float hidden = surroundings.Hide(at); hidden < leastHidden - WorthMoving) leastHidden = hidden, best = at;
    if (leastHidden <= 1) return best;
  }
  // Raises the thing until it can be seen. Something must still hide its lower end, or it would seem to hang in the air.
  const auto* surface = dynamic_cast<const ActionAreaAttachRedirect*>(&area);
  const bool isDeep = surface && surface->IsDeep();
  for (Vec2 at = best; at.y < best.y + Upright && outside(at) <= allowed; at.y += Step / 2)
    if (surroundings.IsFootHidden(at, isDeep) && surroundings.Hide(at) <= 1) return at;
  return best;
}

}  // namespace

std::vector<Vec2> RestingPlace::PointsOf(const ItemDraggable& item, Vec3 turn) {
  std::vector<const PictureRenderer*> pictures;  // empty for friends: their box is used instead of their many pictures
  if (item.Size() != ItemDraggableSize::Animal)
    for (auto* picture : item.Component::Owner().GetAllBelow<PictureRenderer>())
      if (picture->IsActive() && picture->Owner().GetAbove<ItemDraggable>() == &item) pictures.push_back(picture);
  const Quaternion rotation = Quaternion::Euler(turn);
  Bounds own = item.EffectManager()->ItemBounds();
  if (item.FloatsInSky() && own.min.y < -own.max.y) own.min.y = 0;  // leaves out a balloon's string, which is hard to see
  std::vector<Vec2> all, drawn;
  for (const Vec2 point : Spread(own.min.XY(), own.Size().XY())) {
    const Vec2 now = item.Component::Owner().ToWorld(Vec3(point)).XY();
    all.push_back((rotation * Vec3(point)).XY());
    if (std::ranges::any_of(pictures, [&](auto* picture) { return PictureMask::Hides(*picture, now); })) drawn.push_back(all.back());
  }
  return drawn.empty() ? all : drawn;
}

Vec2 RestingPlace::Near(Vec2 letGo, ItemDraggable& item, Vec3 turn, ActionArea& area, std::optional<Depth> depth) {
  const Vec2 spot = Search(letGo, item, turn, area, depth);
  OnTheirWay::Add(item, spot);
  return spot;
}

}  // namespace QX::Vesk::Core
