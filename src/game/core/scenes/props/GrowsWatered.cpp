#include "game/core/scenes/props/GrowsWatered.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {
namespace {

constexpr float GrowTime = 3;  // seconds from the smallest to the largest size
// Share of the full growth that each pour adds. With less, the flower would stop growing between two pours.
constexpr float GrowthPerPour = 0.55f;

}  // namespace

void GrowsWatered::Describe(Description& d) {
  Component::Describe(d);
  d("picture", picture)("largest", largest)("grown", grown)("watered", watered);
}

const std::string& GrowsWatered::SoundAtTap() const {
  static const std::string song = "FlowerSing";  // watering cans recognise flowers by this sound
  return song;
}

void GrowsWatered::AnswerTool() { watered = std::min(watered + GrowthPerPour, 1.0f); }

void GrowsWatered::Update() {
  if (!picture) return;
  if (grown < watered) grown = std::min(grown + Time::Delta() / GrowTime, watered);
  const Vec2 size = Lerp(Vec2{1, 1}, largest, grown);
  // Checks the picture itself, as `grown` also changes when the flower is loaded or reused.
  if (picture->LocalScale().XY() == size) return;
  picture->SetLocalScale(Vec3(size, 1));
  auto* box = Get<BoxCollider2D>();
  if (!box) return;
  if (boxSize == Vec2{}) boxSize = box->size, boxOffset = box->offset;
  box->size = boxSize * size, box->offset = boxOffset * size;
}

}  // namespace QX::Vesk::Core
