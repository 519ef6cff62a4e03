#include "devtools/RandomTaps.h"

#include <algorithm>

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Visible = 0.1f;  // so far, in the world, a child sees that it moved
constexpr float SlipPixels = 12;
constexpr int LongPress = 60, StepsToWatch = 20;

std::string Where(const ActionAreaAttach* area) { return area ? area->Path() : "nowhere"; }

/// What a finger takes it by; null while it is shut in, or waits in a stock that deals it out.
const Collider2D* Handle(const ItemDraggable& thing) {
  const auto* drag = thing.Drag();
  if (!drag || drag->settings.raycastReceivers.empty() || !drag->settings.raycastReceivers.front()) return nullptr;
  const auto* shape = drag->settings.raycastReceivers.front()->Get<Collider2D>();
  return shape && shape->IsActive() ? shape : nullptr;
}

Vec2 PointOn(const Collider2D& shape) {
  const Bounds box = shape.WorldBounds();
  return box.Center().XY() + box.Size().XY() * Vec2(Random::Range(-0.4f, 0.4f), Random::Range(-0.4f, 0.4f));
}

}  // namespace

std::vector<RandomTaps::Lying> RandomTaps::ThingsAtRest() {
  std::vector<Lying> things;
  for (auto& item : LocalSceneManager::Find()->ActiveItems()) {
    auto* thing = dynamic_cast<ItemDraggable*>(item.Get());
    if (auto* holder = thing && Handle(*thing) ? thing->RestingArea() : nullptr)
      things.push_back({thing, holder, holder->Transform().ToLocal(thing->Position()).XY(), thing->IsWrapped()});
  }
  return things;
}

bool RandomTaps::HaveWatched() {
  const auto now = ThingsAtRest();
  if (stepsWatched == 0) before = now;
  std::erase_if(before, [&](auto& was) {
    return std::ranges::none_of(now, [&](auto& is) {
      return is.thing == was.thing && is.holder == was.holder && Distance(is.at, was.at) < 1e-5f;
    });
  });
  stepsWatched = (stepsWatched + 1) % StepsToWatch;
  return stepsWatched == 0 && !before.empty();
}

std::optional<RandomRounds::Way> RandomTaps::Begin() {
  auto* place = LocalSceneManager::Find();
  auto* view = place ? place->CameraController() : nullptr;
  if (!view || !view->MainCamera) return {};
  if (!HaveWatched()) return {};
  const auto& thing = *before[size_t(Random::Range(0, int(before.size())))].thing;
  const auto* handle = Handle(thing);
  if (!handle) return {};
  const Vec2 point = PointOn(*handle);
  view->SetCameraPosition(point);
  const Vec2 at = view->MainCamera->WorldToScreen(point).XY();
  if (!Rect{0, 0, float(Screen::Width()), float(Screen::Height())}.Contains(at)) return {};
  tapped = thing.Name();
  const Vec2 slip(Random::Range(-SlipPixels, SlipPixels), Random::Range(-SlipPixels, SlipPixels));
  const bool isLong = Random::Range(0, 4) == 0;
  return Way{.from = at, .to = at + slip, .hold = isLong ? LongPress : 0, .rest = 90};
}

void RandomTaps::End() {
  if (HasLeft()) return;
  for (auto& was : before) {
    if (!was.thing || !was.holder || !was.thing->Owner().IsActive()) continue;  // used up
    if (was.wrapped && !was.thing->IsWrapped()) continue;  // what a parcel shows settles anew
    const auto* holder = was.thing->HoldingArea();
    const float way = Distance(was.holder->Transform().ToWorld(Vec3(was.at)).XY(), was.thing->Position().XY());
    if (holder == was.holder && way < Visible) continue;
    Complain("a touch on " + tapped + " moved " + was.thing->Name() + " by " + std::to_string(way) + " from " +
             Where(was.holder) + " to " + Where(holder));
  }
}

}  // namespace QX::Vesk::Core
