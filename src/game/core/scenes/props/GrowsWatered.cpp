#include "game/core/scenes/props/GrowsWatered.h"

#include <algorithm>

#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {
namespace {

constexpr float GrowTime = 3;  // seconds
constexpr float Draught = 0.55f;  // that much of its growth comes of one pour; a can answers again before that ends

}  // namespace

void GrowsWatered::Describe(Description& d) {
  Component::Describe(d);
  d("picture", picture)("largest", largest)("grown", grown)("watered", watered);
}

const std::string& GrowsWatered::SoundAtTap() const {
  static const std::string song = "FlowerSing";  // by this a can knows it
  return song;
}

void GrowsWatered::AnswerTool() { watered = std::min(watered + Draught, 1.0f); }

void GrowsWatered::Update() {
  if (!picture) return;
  const auto size = [this] { return Lerp(Vec2{1, 1}, largest, grown); };
  if (grown < watered) {
    auto* box = Get<BoxCollider2D>();
    if (box && grown == 0) boxSize = box->size, boxOffset = box->offset;
    grown = std::min(grown + Time::Delta() / GrowTime, watered);
    if (box) box->size = boxSize * size(), box->offset = boxOffset * size();
  }
  if (picture->LocalScale().XY() != size()) picture->SetLocalScale(Vec3(size(), 1));  // also of one that is used again as new
}

}  // namespace QX::Vesk::Core
