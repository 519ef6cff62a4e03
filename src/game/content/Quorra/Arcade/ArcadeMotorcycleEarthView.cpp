/*
 * Draws a planet of radius 1 as flat shapes, seen by a camera that looks down on its top. Draw
 * first stores the camera's position relative to the planet's centre in `eye`, which all
 * projection depends on. Ground points are given by their distance beside the middle and their
 * angle ahead of the top. Later layers cover earlier ones, so scenery beyond the horizon comes
 * before the planet.
 */
#include "game/content/Quorra/Arcade/ArcadeMotorcycleEarthView.h"

#include <algorithm>
#include <cmath>

#include "engine/drawing/DrawList.h"
#include "engine/drawing/Picture.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreenEarth.h"

namespace QX::Vesk::Quorra {
namespace {

// The road is drawn from the planet's top to Horizon, in pieces of length Step. Both are angles in degrees.
constexpr float Step = 4, Horizon = 60;
constexpr std::uint16_t Square[] = {0, 1, 2, 0, 2, 3};

}  // namespace

void ArcadeMotorcycleEarthView::Describe(Description& d) {
  Renderer::Describe(d);
  d("earth", earth)("planet", planet)("band", band)("road", road)("border", border)("stripe", stripe);
  d("zoom", zoom)("width", width)("cabinetWidth", cabinetWidth);
}

Bounds ArcadeMotorcycleEarthView::LocalBounds() const { return {{-width / 2, 0, 0}, {width / 2, zoom, 0}}; }

Vec2 ArcadeMotorcycleEarthView::Project(Vec3 point) const {
  const Vec3 way = point - eye;
  // Things shrink with their depth below the camera. The minimum of 0.1 avoids a division by zero
  // or a flipped picture.
  return Vec2(way.x, -way.z) * (zoom / std::max(-way.y, 0.1f));
}

Vec2 ArcadeMotorcycleEarthView::ProjectGroundPoint(float beside, float ahead) const {
  // `beside` must lie between -1 and 1. For 0.6 beside and 60 ahead, the height is 0.8 and the
  // point is (0.6, 0.4, -0.69).
  const float height = std::sqrt(1 - beside * beside), angle = ahead * DegToRad;
  return Project({beside, height * std::cos(angle), -height * std::sin(angle)});
}

void ArcadeMotorcycleEarthView::Draw(DrawList& list) {
  if (!earth) return;
  eye = earth->Camera()->Position() - earth->Center()->Position();
  DrawScenery(list, true);
  if (planet) list.AddPicture(*planet, Owner().World(), color);
  DrawBands(list);
  DrawRoad(list);
  DrawScenery(list, false);
}

/// Draws pale stripes across the grass. They show that the planet turns.
void ArcadeMotorcycleEarthView::DrawBands(DrawList& list) const {
  constexpr float Every = 24;
  const Vec3 end = earth->Roads().front()->EndPoint() - earth->Center()->Position();
  // The stripes are tied to the end of the first road, so there must be one. Adding 720, a
  // multiple of 24, keeps the remainder positive. With the end at 30 degrees, `first` is -18: that
  // stripe is skipped as already past, and the next ones cover 6 to 18, 30 to 42 and 54 to 60.
  const float first = std::fmod(std::atan2(-end.z, end.y) * RadToDeg + 720, Every) - Every;
  for (float from = first; from < Horizon; from += Every) {
    const float near = std::max(from, 0.0f), far = std::min(from + Every / 2, Horizon);
    if (near >= far) continue;
    // Twelve narrow slices follow the planet's curve. The limit is just under 0.6, so that
    // rounding can't add a thirteenth.
    for (float x = -0.6f; x < 0.59f; x += 0.1f) {
      Vec2 corners[] = {ProjectGroundPoint(x, near), ProjectGroundPoint(x + 0.1f, near), ProjectGroundPoint(x + 0.1f, far), ProjectGroundPoint(x, far)};
      for (auto& corner : corners) corner.x = Clamp(corner.x, -width / 2, width / 2);
      list.AddTriangles(corners, Square, Owner().World(), band);
    }
  }
}

void ArcadeMotorcycleEarthView::DrawRoad(DrawList& list) const {
  constexpr float Half = ArcadeMotorcycleScreenEarth::RoadWidth / 2;
  std::vector<Vec2> left, right;
  for (float ahead = 0; ahead <= Horizon; ahead += Step) {
    const float middle = earth->RoadMiddle(ahead);
    left.push_back(ProjectGroundPoint(middle - Half, ahead));
    right.push_back(ProjectGroundPoint(middle + Half, ahead));
  }
  for (size_t i = 1; i < left.size(); ++i) {
    const Vec2 piece[] = {left[i - 1], right[i - 1], right[i], left[i]};
    list.AddTriangles(piece, Square, Owner().World(), road);
  }
  list.AddLine(left, 0.14f, 0.07f, Owner().World(), border);
  list.AddLine(right, 0.14f, 0.07f, Owner().World(), border);
  const Vec3 end = earth->Roads().front()->EndPoint() - earth->Center()->Position();
  constexpr float Every = 15;
  // Dashes are 6 degrees long, so none starts at 54 or later. With the road's end at 50 degrees,
  // they start at 5, 20, 35 and 50.
  for (float at = std::fmod(std::atan2(-end.z, end.y) * RadToDeg + 720, Every); at < Horizon - 6; at += Every) {
    const Vec2 dash[] = {ProjectGroundPoint(earth->RoadMiddle(at), at), ProjectGroundPoint(earth->RoadMiddle(at + 6), at + 6)};
    list.AddLine(dash, 0.12f, 0.08f, Owner().World(), stripe);
  }
}

void ArcadeMotorcycleEarthView::DrawScenery(DrawList& list, bool beyondHorizon) const {
  const Vec3 center = earth->Center()->Position();
  auto& scenery = earth->Scenery();
  for (size_t i = scenery.size(); i-- > 0;) {  // from the farthest to the nearest
    const Vec3 at = scenery[i]->Position() - center;
    const auto* look = scenery[i]->Look();
    // On a sphere of radius 1, this product is 1 exactly at the horizon. With the eye 2 above the
    // centre, that is 60 degrees from the top.
    const bool hidden = Dot(at, eye) < 1;
    if (!look || hidden != beyondHorizon || at.y <= 0 || at.z > 0.25f) continue;
    const Vec2 foot = Project(at);
    // The picture is scaled down to stay inside the cabinet. With a cabinet width of 4 and the
    // foot at 1.5, half the picture may take 0.5; with the foot at 2.2, the room is negative and
    // the picture is skipped.
    const float half = look->Size().x / 2, room = cabinetWidth / 2 - std::abs(foot.x);
    const float size = std::min(scenery[i]->Owner().LocalScale().x * zoom / std::max(eye.y - at.y, 0.1f), room / half);
    if (size <= 0) continue;
    const Vec3 scale(size, size, 1);
    list.AddPicture(*look, Owner().World() * Affine::Place(Vec3(foot), {}, scale), color);
  }
}

}  // namespace QX::Vesk::Quorra
