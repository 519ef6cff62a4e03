/*
 * Finds the buttons that lie over the place. All pairs each button's shape with the camera that
 * shows it, Covers uses this camera to test a point of the viewport, and Over converts the shapes
 * into areas of the place.
 */
#include "game/core/world/ViewButtons.h"

#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "common/touch/QXRaycaster.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Renderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {

bool ViewButton::Covers(Vec2 viewport) const { return shape->Contains(camera->ViewportToWorld(viewport).XY()); }

std::vector<ViewButton> ViewButton::All(const Camera& view) {
  std::vector<ViewButton> buttons;
  for (auto& by : QXRaycaster::raycastCameraList) {
    const auto* camera = by ? by->Get<Camera>() : nullptr;
    if (!camera || camera->depth <= view.depth) continue;
    const Rect seen = camera->View();
    // A shape counts if this camera's mask has its layer, it has a receiver, and its centre is in
    // view. So a button whose centre is off screen is left out.
    for (auto* shape : Collider2D::Active())
      if (by->mask.Has(shape->Owner().Layer()) && shape->Get<QXRaycastReceiver>() && seen.Contains(shape->WorldBounds().Center().XY()))
        buttons.push_back({camera, shape});
  }
  const auto* place = LocalSceneManager::Find();
  const auto* dock = place ? place->AnimalDock() : nullptr;
  if (dock && dock->DockButton()) buttons.push_back({&view, dock->DockButton()->Get<Collider2D>()});
  return buttons;
}

std::vector<Bounds> ViewButton::Over(const Bounds& view) {
  const auto* place = LocalSceneManager::Find();
  const auto* controller = place ? place->CameraController() : nullptr;
  if (!controller || !controller->MainCamera) return {};
  std::vector<Bounds> areas;
  for (auto& button : All(*controller->MainCamera)) {
    // The dock's button moves with the place's camera. All other buttons have their own camera.
    const bool isInPlace = button.camera == controller->MainCamera;
    const Vec3 middle = isInPlace ? controller->Position() : button.camera->Position();
    // If the button's camera sees a height of 10 and the view is 5 high, the scale is 0.5: a shape
    // 2 to the right of its camera lies 1 to the right of the view's centre.
    const float scale = isInPlace ? 1 : view.Size().y / button.camera->View().height;
    Bounds shape = button.shape->WorldBounds();
    // The picture may be larger than the shape that takes the touches.
    if (const auto* picture = button.shape->Get<Renderer>()) shape.Add(picture->WorldBounds());
    areas.push_back({view.Center() + (shape.min - middle) * scale, view.Center() + (shape.max - middle) * scale});
  }
  return areas;
}

}  // namespace QX::Vesk::Core
