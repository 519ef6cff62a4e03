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
#include "game/core/world/Animal.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

using Depth = SortedRendererCoordinates;

constexpr float UnderButtons = 0.1f, BehindOthers = 0.4f, OutOfTouch = 0.8f;  // as much of a thing may be
constexpr float Overlap = 0.15f;                             // of what falls by itself, and of what it falls on
constexpr float MostOfAnother = 0.75f;                       // so much of one thing a child may hide by laying another on it
constexpr float MostUnderHat = 0.4f;                         // toys wear none: it lies before them, and both are seen
constexpr float Sideways = 4, Upright = 1, Step = 0.2f;       // how far it may be moved
constexpr float AmongFriends = 7;                            // sideways, where one friend after the other arrives
constexpr float TallHat = 1.5f;
constexpr float BehindSomebody = 1.25f;                      // a newcomer stands in front if he can
constexpr float WorthMoving = 0.2f;                          // so much less hidden, of what is allowed
constexpr float SameHeight = 0.0005f;                        // of two such, the later one lies in front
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

/// The offsets to try, the shortest first. Towards the child or away costs less than sideways, as it is seldom noticed.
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

/// Those that are still on their way count where they will lie.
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

/// Whose place is taken stands beside whoever sits there, as if he had come by himself.
bool IsOverTakenSeat(ItemDraggable& item, const ActionArea& floor) {
  const Vec2 feet = item.Position().XY();
  if (!item.AsAnimal() || !floor.IsFloorArea() || floor.AreaCollider()->Contains(feet)) return false;
  return std::ranges::any_of(Physics2D::PointQueryAll(feet), [](auto* collider) {
    auto* seat = collider->template Get<ActionAreaAttach>();
    return seat && seat->AnimalPose() == AnimalPose::Sit && !seat->PossessedObjects().empty();
  });
}

/// A tool that was used lies beside whom it was used on, and beside the others.
bool WasUsedOnSomebody(const ItemDraggable& item) { return IsTool(item) && SomebodyAt(item.Position().XY()); }

bool WasUsedOnThing(const ItemDraggable& item) {
  const auto* used = dynamic_cast<const ILiesBeside*>(&item);
  return used && used->LiesBeside();
}

/// Those of the thing's points that are seen, as if the one that is let go weren't there.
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

/// All that might hide it or take its touches: buttons, furniture, other things and friends. And those that it might hide.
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
    // In a tub or a chest little is seen of a thing anyway: there nothing is laid on another.
    const auto isFront = [&](auto* piece) { return piece->picture && piece->picture->Owner().template GetAbove<SaveableObject>() == area.Owner() && piece->Covers(wanted); };
    if (!mayCover || item.IsBlot() || item.AsAnimal() || std::ranges::none_of(Before(wanted), isFront)) return;
    mayCover = false;
    pieces.clear();
    others.clear();
    Collect(around);
  }

  float Reach() const { return newcomer ? AmongFriends : Sideways; }

  /// How badly it would lie there: up to 1 is fine.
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
    return std::max(own / float(points.size()), Covers(at));
  }

  bool HidesFoot(Vec2 at, bool byThings) const {
    return std::ranges::any_of(Before(at), [&](auto* piece) { return piece->picture && (byThings || !piece->neighbour) && piece->Covers(at); });
  }

  Bounds BoxAt(Vec2 at) const { return {box.min + Vec3(at), box.max + Vec3(at)}; }

 private:
  struct Piece {
    const PictureRenderer* picture;  ///< either this
    const Collider2D* handle;        ///< or by what a finger takes it
    Vec2 left;                       ///< of its way
    Bounds box;
    Depth depth;
    const SceneObject* neighbour;    ///< the thing in the same area that it belongs to
    bool Covers(Vec2 point) const {
      // A handle by its plain shape: that of a friend would look at all pictures for each point.
      return box.Contains(point) && (handle ? handle->Shape().Contains(point - left) : PictureMask::Hides(*picture, point - left));
    }
    /// On the ground, what stands at the very same depth hides it, too.
    bool IsBefore(Vec2 at, Depth mine, bool onGround) const {
      if (neighbour) return neighbour->Position().y + left.y < at.y - SameHeight;
      return std::pair(depth.sortingLayerValue, depth.sortingOrder) > std::pair(mine.sortingLayerValue, mine.sortingOrder - onGround);
    }
  };
  struct Other {
    Piece piece;
    const ItemDraggable* thing;
    std::vector<Vec2> drawn;
    std::optional<std::vector<Vec2>> seen;  ///< of these, once that is asked for
  };

  std::vector<const Piece*> Before(Vec2 at) const {
    const Bounds own = BoxAt(at);
    const Depth mine = DepthAt(at);
    std::vector<const Piece*> before;
    for (auto& piece : pieces)
      if (own.Overlaps(piece.box) && piece.IsBefore(at, mine, !depth)) before.push_back(&piece);
    return before;
  }

  /// A child may lay one thing on another, but sees that both are there. What falls by itself or is handed out hides none.
  /// Friends who come by a door, stairs or a slide stand before things, and beside each other, the last one in front.
  float Covers(Vec2 at) const {
    Bounds own = BoxAt(at);
    if (newcomer) own.max.y += TallHat;
    const Depth mine = DepthAt(at);
    const float allowed = !mayCover ? Overlap : dynamic_cast<const ItemHat*>(&item) ? MostUnderHat : MostOfAnother;
    float most = 0;
    for (auto& other : others) {
      if (!own.Overlaps(other.piece.box)) continue;
      const bool isBehind = other.piece.IsBefore(at, mine, !depth);
      most = std::max({most, isBehind ? 0 : HiddenOf(other, own) / allowed, isBehind && newcomer ? BehindSomebody : 0});
    }
    return most;
  }

  /// The part of it that is behind that box, and then also what was behind other things before: nothing might be left to be seen.
  float HiddenOf(Other& other, const Bounds& box) const {
    const auto isCovered = [&](Vec2 point) { return box.Contains(point); };
    const auto all = std::ssize(other.drawn);
    auto hidden = std::ranges::count_if(other.drawn, isCovered);
    if (mayCover && hidden > 0 && other.piece.left == Vec2{}) {  // what is on its way isn't there to be looked at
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
    for (auto* picture : place->Component::Owner().GetAllBelow<PictureRenderer>())
      if (picture->visible) add(*picture, picture, nullptr, picture->WorldBounds(), [&] { return DepthOf(*picture); });
    for (auto& active : place->ActiveItems()) {
      auto* thing = dynamic_cast<ItemDraggable*>(active.Get());
      if (!thing || !thing->Drag()) continue;
      bool isNear = false;
      for (auto& receiver : thing->Drag()->settings.raycastReceivers)
        if (auto* handle = receiver ? receiver->Get<Collider2D>() : nullptr)
          isNear |= add(*handle, nullptr, handle, handle->WorldBounds(), [&] { return Depth{thing->GetSortingLayerValue(), thing->GetOrderInLayer()}; });
      if (isNear && MakesWayFor(*thing) && thing->EffectManager() && !area.IsBelow(&thing->Component::Owner())) AddOther(*thing);
    }
  }

  /// A friend whom a finger puts down stands before things, and they lie before others' feet. A car stays where it was driven.
  bool MakesWayFor(ItemDraggable& other) {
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
    if (const auto* somebody = thing.AsAnimal()) add(Face(somebody->FacePosition() - thing.Position().XY()));  // a brush hides little of him, but his nose
  }

  const SceneObject* NeighbourOf(const SceneObject& part) const {
    for (auto* object = &part; object->Parent(); object = object->Parent())
      if (object->Parent() == &area) return object->Get<ItemDraggable>() ? object : nullptr;
    return nullptr;
  }

  ItemDraggable& item;
  const std::vector<Vec2> points;
  Bounds box;  // of these
  const SceneObject& area;
  const std::optional<Depth> depth;
  const std::vector<Bounds> buttons;
  bool mayCover;        // most of another thing: a finger has carried it here. A mere tap on a machine lets its thing go too
  Animal* const newcomer;  // whom no finger has carried here
  std::vector<Vec2> face;  // the newcomer's
  const float overlap;
  std::vector<Piece> pieces;
  mutable std::vector<Other> others;  // things that it mustn't hide
};

/// An upper storey ends at a wall, and no car may stick out of that.
Vec2 WithinStorey(const ItemDraggable& item, Vec2 at, const ActionArea& area) {
  if (!item.KeepsItsLane() || !area.IsFloorArea() || !area.AreaCollider() || !item.EffectManager()) return at;
  const Bounds own = item.EffectManager()->ItemBounds(), floor = area.AreaCollider()->WorldBounds();
  const float lowest = floor.min.x - own.min.x, highest = floor.max.x - own.max.x;
  return {lowest < highest ? Clamp(at.x, lowest, highest) : at.x, at.y};
}

Vec2 Search(Vec2 letGo, ItemDraggable& item, Vec3 turn, ActionArea& area, std::optional<Depth> depth) {
  const auto spotFor = [&](Vec2 at) { return WithinStorey(item, PlaceEdges::Within(item, area.RestingPointOf(item, at), turn), area); };
  const Vec2 wanted = spotFor(letGo);
  // The dock lies below all floors, and nothing of the place hides what is in it.
  if (PlaceEdges::View().Empty() || !item.EffectManager() || PlaceEdges::IsInDock(area.Component::Owner())) return wanted;
  const Surroundings surroundings(item, wanted, RestingPlace::PointsOf(item, turn), area, depth);
  Vec2 best = wanted;
  float leastHidden = surroundings.Hide(wanted);
  if (leastHidden <= 1) return wanted;
  const auto outside = [&](Vec2 at) { return Distance(at, ActionArea::GetClampPositionInArea(area.AreaCollider(), at)); };
  const float allowed = outside(wanted) + 0.01f;
  // Nothing makes way out of view. What comes home while nobody looks there may go either way.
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
  const bool beside = WasUsedOnSomebody(item);  // behind her it would look like a hat
  std::erase_if(ways, [&](Vec2 way) { return std::abs(way.x) > surroundings.Reach() || (beside && way.y > 0); });
  // What doesn't come up lies on the bottom, and hangs above it only where it would never be seen again.
  if (area.IsWater() && item.Density() != ItemDraggableDensity::LowerThanWater)
    std::ranges::stable_partition(ways, [](Vec2 way) { return way.y <= 0; });
  std::vector<Vec2> tried;  // on a narrow shelf many ways lead to the same spot
  for (const Vec2 way : ways) {
    if (way.y != 0 && item.KeepsItsLane()) continue;
    const Vec2 at = spotFor(from + way);
    if (at.y < lowest || outside(at) > allowed || beyondView(at) > allowedBeyond || std::ranges::find(tried, at) != tried.end()) continue;
    tried.push_back(at);
    if (const float hidden = surroundings.Hide(at); hidden < leastHidden - WorthMoving) leastHidden = hidden, best = at;
    if (leastHidden <= 1) return best;
  }
  // In a tub or a chest it stands higher, so that it looks out. Nobody sees that nothing is below it.
  // Reeds have gaps, so all heights are tried. On a table, behind other things, it would hang in the air.
  const auto* surface = dynamic_cast<const ActionAreaAttachRedirect*>(&area);
  const bool isDeep = surface && surface->IsDeep();
  for (Vec2 at = best; at.y < best.y + Upright && outside(at) <= allowed; at.y += Step / 2)
    if (surroundings.HidesFoot(at, isDeep) && surroundings.Hide(at) <= 1) return at;
  return best;
}

}  // namespace

std::vector<Vec2> RestingPlace::PointsOf(const ItemDraggable& item, Vec3 turn) {
  std::vector<const PictureRenderer*> pictures;  // none for friends, who are made of many and fill their box
  if (item.Size() != ItemDraggableSize::Animal)
    for (auto* picture : item.Component::Owner().GetAllBelow<PictureRenderer>())
      if (picture->IsActive() && picture->Owner().GetAbove<ItemDraggable>() == &item) pictures.push_back(picture);
  const Quaternion rotation = Quaternion::Euler(turn);
  Bounds own = item.EffectManager()->ItemBounds();
  if (item.FloatsInSky() && own.min.y < -own.max.y) own.min.y = 0;  // nobody finds a balloon by its string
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
