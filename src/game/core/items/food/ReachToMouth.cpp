/*
 * Turns the repeated report that a thing is in use into a smooth glide to the lips and back. To
 * sets a flag that the next Step clears, so one step without To already starts the way back.
 */
#include "game/core/items/food/ReachToMouth.h"

#include <cmath>

#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Time.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Core {
namespace {

constexpr float GlideTime = 0.12f;
constexpr float RubWidth = 0.07f, RubSpeed = 20;

}  // namespace

void ReachToMouth::To(ActionAreaAnimalMouth& there) {
  mouth = &there;
  works = true;
}

Vec3 ReachToMouth::Step(Vec3 tip, float above) {
  // With steps of 0.03 seconds, `part` changes by 0.25 each time and reaches the mouth after four
  // steps.
  part = Clamp(part + (works ? 1 : -1) * Time::Delta() / GlideTime, 0.0f, 1.0f);
  works = false;
  if (part == 0 || !mouth) return {};
  const Vec2 way = mouth->Lips() + Vec2{0, above} - tip.XY();
  return Vec3{way.x, way.y, 0} * part;
}

void BristlesOnTeeth::Describe(Description& d) {
  Component::Describe(d);
  d("bristles", bristles);
}

void BristlesOnTeeth::LateUpdate() {
  auto* picture = reach.Rests() ? nullptr : Get<PictureRenderer>();
  if (!picture) return;
  Vec3 way = reach.Step(Owner().World().Point(bristles), 0);
  // Must come before the rubbing is added, or the brush would go on swaying in its usual place.
  if (way == Vec3{}) return picture->nudge.reset();
  way.x += RubWidth * std::sin(static_cast<float>(Time::Now()) * RubSpeed);
  picture->nudge = Affine{.origin = way};
}

}  // namespace QX::Vesk::Core
