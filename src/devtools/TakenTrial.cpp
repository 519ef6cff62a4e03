#include "devtools/TakenTrial.h"

#include <algorithm>

#include "common/touch/QXRaycastHit.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/QXRaycaster.h"
#include "common/touch/QXTouch.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Apart = 0.15f;  // from one point to the next
constexpr double Enough = 0.95;

/// What a finger on the screen gets.
const SceneObject* TouchedAt(Vec2 point, const Camera& camera) {
  QXTouch touch(-100, TouchPhase::Began, camera.WorldToScreen(Vec3(point)).XY(), {}, 0, false, true);
  const QXRaycastHit hit = QXRaycaster::FindReceiver(touch);
  return hit.raycastReceiver ? &hit.raycastReceiver->Owner() : nullptr;
}

}  // namespace

TakenTrial::TakenTrial() {
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing && thing->AsAnimal() && PlaceInspector::IsToBeHad(*thing))
      friends.push_back(thing->AsAnimal());
}

TakenTrial::Count TakenTrial::Touch(Animal& animal) const {
  const SceneObject& his = animal.Component::Owner();
  auto& controller = *LocalSceneManager::Instance()->CameraController();
  controller.SetCameraPosition(animal.FacePosition());
  controller.AlignCameraImmediately();
  const Camera& camera = *controller.MainCamera;
  const Rect view = camera.View();
  const auto buttons = ViewButton::All(camera);
  Bounds all;
  for (auto* part : his.GetAllBelow<PictureRenderer>()) all.Add(part->WorldBounds());

  Count count{PlaceInspector::Where(animal)};
  for (float x = all.min.x; x < all.max.x; x += Apart)
    for (float y = all.min.y; y < all.max.y; y += Apart) {
      const Vec2 point{x, y}, onScreen = camera.WorldToViewport(Vec3(point)).XY();
      if (!view.Contains(point) || std::ranges::any_of(buttons, [&](auto& button) { return button.Covers(onScreen); })) continue;
      const auto seen = Seen::At(point);
      if (seen.empty() || !seen.front()->Owner().IsBelow(&his)) continue;
      ++count.seen;
      const SceneObject* touched = TouchedAt(point, camera);
      if (touched && touched->IsBelow(&his)) ++count.taken;
      else ++count.lost["his " + seen.front()->Name() + " to " + (touched ? touched->Path() : "nobody")];
    }
  return count;
}

bool TakenTrial::Step() {
  if (counts.size() < friends.size()) {
    auto& animal = friends[counts.size()];
    counts.push_back(animal ? Touch(*animal) : Count{});
  }
  return counts.size() == friends.size();
}

std::vector<std::string> TakenTrial::Report() const {
  int seen = 0, taken = 0;
  std::vector<std::string> lines{""};
  for (auto& count : counts) {
    seen += count.seen, taken += count.taken;
    if (count.taken >= Enough * count.seen) continue;
    std::string line = "  " + count.who + ": " + std::to_string(count.taken) + " of " + std::to_string(count.seen);
    for (auto& [where, times] : count.lost) line += "; " + where + " " + std::to_string(times);
    lines.push_back(line);
  }
  lines.front() = "friends, taken where they are seen: " + std::to_string(taken) + " of " + std::to_string(seen) + " points";
  return lines;
}

}  // namespace QX::Vesk::Core
