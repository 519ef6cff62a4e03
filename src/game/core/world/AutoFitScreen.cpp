/*
 * Moves an object to a given share of the camera's view and keeps its distance from the camera.
 * UpdatePosition asks the virtual GetViewPosition for the spot, so the subclass only changes
 * margins and leaves the placing to the base. Awake tries first, and Start tries again if there
 * was no camera.
 */
#include "game/core/world/AutoFitScreen.h"

#include "engine/drawing/Camera.h"

namespace QX::Vesk::Core {
namespace {

constexpr float NotchWidth = 88 / AutoFitScreenForIPhoneX::IPHONEX_SCREEN_WIDTH;
constexpr float NotchHeight = -88 / AutoFitScreenForIPhoneX::IPHONEX_SCREEN_HEIGHT;

}  // namespace

void AutoFitScreen::Describe(Description& d) {
  Component::Describe(d);
  d("viewPosition", viewPosition)("overrideCamera", overrideCamera);
}

void AutoFitScreen::Awake() { UpdatePosition(); }
void AutoFitScreen::Start() {
  if (!placed) UpdatePosition();  // the camera may not exist yet in Awake
}

void AutoFitScreen::UpdatePosition() {
  const Camera* camera = overrideCamera ? overrideCamera.Get() : Camera::Main();
  if (!camera) return;
  placed = true;
  // The depth in the camera's own space goes back into ViewportToWorld below, so the object shifts
  // across the view but comes no nearer.
  const float distance = camera->Owner().ToLocal(Position()).z;
  Owner().SetPosition(camera->ViewportToWorld(GetViewPosition(distance)));
}

Vec3 AutoFitScreen::GetViewPosition(float distanceToCamera) { return {viewPosition, distanceToCamera}; }

void AutoFitScreenForIPhoneX::Describe(Description& d) {
  AutoFitScreen::Describe(d);
  d("applyHorizontalChange", applyHorizontalChange)("applyVerticalChange", applyVerticalChange);
}

Vec3 AutoFitScreenForIPhoneX::GetViewPosition(float distanceToCamera) {
  // Squeezes the range from 0 to 1 between two equal margins: with 88 / 2436, about 0.036, 0
  // becomes 0.036, 0.5 stays and 1 becomes 0.964.
  const auto within = [](float margin, float at) { return Lerp(margin, 1 - margin, Clamp01(at)); };
  const bool onItsSide = Screen::Height() == IPHONEX_SCREEN_HEIGHT, portrait = Screen::Width() == IPHONEX_SCREEN_HEIGHT;
  Vec3 place(viewPosition, distanceToCamera);
  if (applyHorizontalChange) place.x = within(onItsSide && !portrait ? NotchWidth : 0, place.x);
  if (applyVerticalChange) place.y = within(portrait ? NotchHeight : 0, place.y);
  return place;
}

}  // namespace QX::Vesk::Core
