/*
 * A ride compares the touch count taken at its start with the current one, and moves the view only
 * while the two are equal.
 */
#include "game/core/world/RideView.h"

#include <algorithm>

#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

// Starts at 1, so the 0 stored for a ride that begins while something is held never matches.
int touchesSoFar = 1;

bool IsHoldingSomething() {
  const auto* place = LocalSceneManager::Find();
  return place && place->CameraController() && place->CameraController()->IsHoldingSomething();
}

}  // namespace

RideView::RideView() : touches(IsHoldingSomething() ? 0 : touchesSoFar) {}

void RideView::NoteTouch() { ++touchesSoFar; }

void RideView::Show(Vec2 spot) const {
  if (touches == touchesSoFar) LocalSceneManager::Show(spot);
}

void RideView::ShowAhead(const std::vector<Vec3>& way, int point) const {
  // At the end the last point is shown again: with 4 points, point 3 gives way[3]. `way` must not
  // be empty, as size() - 1 would wrap around.
  Show(way[std::min<size_t>(point + 1, way.size() - 1)].XY());
}

}  // namespace QX::Vesk::Core
