/*
 * Measures how much of the visible part of friends and things a finger can take. Step handles one
 * of them per call: Touch centres the view on it, lays a grid of points over its pictures, and
 * compares the front picture at each point with the object that a simulated touch reaches there.
 * `counts` grows along with `all`, so that its size is also the index of the next candidate.
 * Report sums up friends and things separately.
 */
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

constexpr float Apart = 0.15f;  // units between two tested points
constexpr double Enough = 0.95;

/// Returns the object that a finger touches at this point, or null.
const SceneObject* TouchedAt(Vec2 point, const Camera& camera) {
  QXTouch touch(-100, TouchPhase::Began, camera.WorldToScreen(Vec3(point)).XY(), {}, 0, false, true);
  const QXRaycastHit hit = QXRaycaster::FindReceiver(touch);
  return hit.raycastReceiver ? &hit.raycastReceiver->Owner() : nullptr;
}

}  // namespace

TakenTrial::TakenTrial() {
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing && thing->Drag() && PlaceInspector::IsToBeHad(*thing)) all.push_back(thing);
}

TakenTrial::Count TakenTrial::Touch(const ItemDraggable& item) const {
  const bool isFriend = item.Size() == ItemDraggableSize::Animal;
  // What a friend wears and holds is part of him. What lies in a basket isn't part of the basket.
  const auto isOf = [&](const SceneObject& part) {
    return isFriend ? part.IsBelow(&item.Component::Owner()) : part.GetAbove<ItemDraggable>() == &item;
  };
  auto& controller = *LocalSceneManager::Instance()->CameraController();
  // The view has to be in place before points are converted, since the filter below and the
  // simulated touch both depend on it.
  controller.SetCameraPosition(Seen::MiddleOf(item));
  controller.AlignCameraImmediately();
  const Camera& camera = *controller.MainCamera;
  const Rect view = camera.View();
  const auto buttons = ViewButton::All(camera);
  Bounds box;
  for (auto* part : item.Component::Owner().GetAllBelow<PictureRenderer>()) box.Add(part->WorldBounds());

  Count count{PlaceInspector::Where(item), isFriend};
  for (float x = box.min.x; x < box.max.x; x += Apart)
    for (float y = box.min.y; y < box.max.y; y += Apart) {
      const Vec2 point{x, y}, onScreen = camera.WorldToViewport(Vec3(point)).XY();
      // Points out of view or under a button are left out, so they count neither as seen nor as
      // lost.
      if (!view.Contains(point) || std::ranges::any_of(buttons, [&](auto& button) { return button.Covers(onScreen); })) continue;
      const auto seen = Seen::At(point);
      // Something else in front means that the item isn't visible here, so a touch that misses it
      // is no failure.
      if (seen.empty() || !isOf(seen.front()->Owner())) continue;
      ++count.seen;
      const SceneObject* touched = TouchedAt(point, camera);
      if (touched && isOf(*touched)) ++count.taken;
      else ++count.lost[seen.front()->Name() + ", where the touch reaches " + (touched ? touched->Path() : "nothing")];
    }
  return count;
}

bool TakenTrial::Step() {
  if (counts.size() < all.size()) {
    auto& item = all[counts.size()];
    // A thing that no longer exists gets an empty count, which keeps the index right and adds
    // nothing to the totals.
    counts.push_back(item ? Touch(*item) : Count{});
  }
  return counts.size() == all.size();
}

std::vector<std::string> TakenTrial::Report() const {
  std::vector<std::string> lines;
  for (const bool isFriend : {true, false}) {
    int seen = 0, taken = 0;
    const size_t at = lines.size();
    for (auto& count : counts) {
      if (count.isFriend != isFriend) continue;
      seen += count.seen, taken += count.taken;
      // Of 40 visible points, 38 have to be taken; 37 give a line. An item without visible points
      // passes, as 0 >= 0.
      if (count.taken >= Enough * count.seen) continue;
      std::string line = "  " + count.what + ": " + std::to_string(count.taken) + " of " + std::to_string(count.seen);
      for (auto& [where, times] : count.lost) line += "; " + where + ": " + std::to_string(times);
      lines.push_back(line);
    }
    // The totals are known only now, so the heading goes in at `at`, before the lines of its
    // group.
    lines.insert(lines.begin() + std::ptrdiff_t(at), std::string(isFriend ? "friends" : "things") + " that a touch takes where they are visible: " +
                                                         std::to_string(taken) + " of " + std::to_string(seen) + " points");
  }
  return lines;
}

}  // namespace QX::Vesk::Core
