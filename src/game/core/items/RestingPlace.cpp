#include "game/core/items/RestingPlace.h"

#include <algorithm>
#include <cmath>
#include <functional>

#include "engine/drawing/PictureMask.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

using Depth = SortedRendererCoordinates;

constexpr float UnderButtons = 0.1f, BehindFurniture = 0.4f;  // as much of a thing may be hidden
constexpr float Sideways = 4, Upright = 1, Step = 0.2f;       // how far it may be moved
constexpr int Samples = 7;

/// The offsets to try, the shortest first: on the ground towards the child, in water up to its surface. That costs less
/// than sideways, as it is seldom noticed.
std::vector<Vec2> MakeWays(float upright) {
  std::vector<Vec2> ways;
  for (float y = 0; y <= Upright; y += Step)
    for (float x = 0; x <= Sideways; x += Step)
      for (const float side : {-x, x}) ways.push_back({side, y * upright});
  std::ranges::stable_sort(ways, {}, [](Vec2 way) { return std::abs(way.x) + std::abs(way.y) / 4; });
  return ways;
}

Depth DepthOf(const Renderer& renderer) {
  Depth depth{renderer.sortingLayer.value, renderer.sortingOrder};
  for (auto* object = &renderer.Owner(); object; object = object->Parent())
    if (const auto* group = object->Get<SortingGroup>()) depth = {group->sortingLayer.value, group->sortingOrder};
  return depth;
}

/// Where its pictures are drawn around its own place, once it is turned like that.
std::vector<Vec2> PointsOf(const ItemDraggable& item, Vec3 turn) {
  std::vector<const PictureRenderer*> pictures;  // none for friends, who are made of many and fill their box
  if (item.Size() != ItemDraggableSize::Animal)
    for (auto* picture : item.Component::Owner().GetAllBelow<PictureRenderer>())
      if (picture->IsActive() && picture->Owner().GetAbove<ItemDraggable>() == &item) pictures.push_back(picture);
  const Quaternion rotation = Quaternion::Euler(turn);
  const Bounds own = item.EffectManager()->ItemBounds();
  std::vector<Vec2> all, drawn;
  for (int i = 0; i < Samples * Samples; ++i) {
    const Vec3 local = own.min + own.Size() * Vec3((float(i % Samples) + 0.5f) / Samples, (float(i / Samples) + 0.5f) / Samples);
    const Vec2 now = item.Component::Owner().ToWorld(local).XY();
    all.push_back((rotation * local).XY());
    if (std::ranges::any_of(pictures, [&](auto* picture) { return PictureMask::Hides(*picture, now); })) drawn.push_back(all.back());
  }
  return drawn.empty() ? all : drawn;
}

/// All that stays where it is while things are moved, and might hide some.
class Surroundings {
 public:
  Surroundings(Vec2 wanted, std::vector<Vec2> points, std::optional<Depth> depth)
      : points(std::move(points)), depth(depth), reach(Around(wanted)), buttons(ViewButton::Over(PlaceEdges::View())) {}

  bool Hide(Vec2 at) {
    const float all = float(points.size());
    return Hidden(at, buttons, &Bounds::Contains) > UnderButtons * all ||
           Hidden(at, Before(at), [](auto* picture, Vec2 point) { return PictureMask::Hides(*picture, point); }) > BehindFurniture * all;
  }

 private:
  /// All spots that will be asked for.
  Bounds Around(Vec2 wanted) const {
    Bounds all;
    for (const Vec2 point : points)
      for (const Vec2 way : {Vec2{-Sideways, -Upright}, Vec2{Sideways, Upright}}) all.Add(Vec3(wanted + point + way));
    return all;
  }

  struct Piece {
    const PictureRenderer* picture;
    Depth depth;
  };

  /// How many of the thing's points there are hidden by one of these.
  template <class Covers> float Hidden(Vec2 at, const auto& covers, Covers hides) const {
    return float(std::ranges::count_if(points, [&](Vec2 point) {
      return std::ranges::any_of(covers, [&](auto& cover) { return std::invoke(hides, cover, at + point); });
    }));
  }

  std::vector<const PictureRenderer*> Before(Vec2 at) {
    if (furniture.empty()) Collect();
    const Depth mine = depth.value_or(SortedRendererCalculator::GetSortingCoordinatesInLocation(at));
    std::vector<const PictureRenderer*> before;
    for (auto& piece : furniture)
      if (std::pair(piece.depth.sortingLayerValue, piece.depth.sortingOrder) > std::pair(mine.sortingLayerValue, mine.sortingOrder))
        before.push_back(piece.picture);
    return before;
  }

  void Collect() {
    const auto* place = LocalSceneManager::Find();
    if (!place) return;
    for (auto* picture : place->Component::Owner().GetAllBelow<PictureRenderer>())
      if (picture->IsActive() && picture->visible && reach.Overlaps(picture->WorldBounds()) && !picture->Owner().GetAbove<ItemDraggable>())
        furniture.push_back({picture, DepthOf(*picture)});
  }

  const std::vector<Vec2> points;
  const std::optional<Depth> depth;
  const Bounds reach;
  const std::vector<Bounds> buttons;
  std::vector<Piece> furniture;
};

}  // namespace

Vec2 RestingPlace::Near(Vec2 point, const ItemDraggable& item, Vec3 turn, const ActionArea& area, std::optional<Depth> depth) {
  const Vec2 wanted = PlaceEdges::Within(item, point, turn);
  // The dock lies below all floors, and nothing of the place hides what is in it.
  if (PlaceEdges::View().Empty() || !item.EffectManager() || PlaceEdges::IsInDock(area.Component::Owner())) return wanted;
  Surroundings surroundings(wanted, PointsOf(item, turn), depth);
  if (!surroundings.Hide(wanted)) return wanted;
  const auto outside = [&](Vec2 at) { return Distance(at, ActionArea::GetClampPositionInArea(area.AreaCollider(), at)); };
  const float allowed = outside(wanted) + 0.01f;
  const auto* ground = dynamic_cast<const ActionAreaAttach*>(&area);
  static const std::vector<Vec2> forwards = MakeWays(-1), upwards = MakeWays(1);
  for (const Vec2 way : ground && ground->IsFloorArea() ? forwards : upwards) {
    const Vec2 at = wanted + way;
    if (outside(at) <= allowed && PlaceEdges::Within(item, at, turn) == at && !surroundings.Hide(at)) return at;
  }
  return wanted;
}

}  // namespace QX::Vesk::Core
