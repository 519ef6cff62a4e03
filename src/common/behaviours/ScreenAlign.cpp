/*
 * Places the object at a share of the screen's width, measured along the camera's right axis, and
 * then disables the component. Without a camera, Align leaves everything as it is.
 */
#include "common/behaviours/ScreenAlign.h"

#include "engine/drawing/Camera.h"

namespace QXCommon {

const EnumInfo& EnumOf(ScreenAlign::Mode) {
  static const EnumInfo info("Mode", {{"RelativeToScreenSizeBased", 0}, {"DistanceToEdgeBased", 1}});
  return info;
}

void ScreenAlign::Describe(Description& d) {
  Component::Describe(d);
  d("cameraToAlignTo", cameraToAlignTo)("manualAlignment", manualAlignment)("mode", mode);
  d("oldScreenWidth", oldScreenWidth)("oldScreenHeight", oldScreenHeight)("distanceFromLeftEdge", distanceFromLeftEdge);
}

void ScreenAlign::Awake() {
  if (!manualAlignment) Align();
}

void ScreenAlign::Align() {
  if (!cameraToAlignTo) return;
  const Camera& camera = *cameraToAlignTo;
  const Vec3 right = camera.Owner().Right(), place = Position();
  // The depth along the view direction, not the distance to the camera, so that both screen edges
  // are measured in the object's own plane.
  const float depth = Dot(place - camera.Position(), camera.Owner().Forward());
  const float width = static_cast<float>(Screen::Width()), height = static_cast<float>(Screen::Height());
  // Converts the screen column `x` to a distance along `right` in the world, at the object's depth.
  const auto at = [&](float x) { return Dot(camera.ScreenToWorld({x, 0, depth}), right); };

  float part = distanceFromLeftEdge;
  if (mode == Mode::RelativeToScreenSizeBased) {
    // Finds the columns that the old screen would fill at the current height. On 1920x1080 with
    // the default old size, `half` is 720, which gives columns 240 to 1680.
    const float half = height * oldScreenWidth / oldScreenHeight / 2;
    const float left = at(width / 2 - half), end = at(width / 2 + half);
    // The object's share of the old width, used in place of distanceFromLeftEdge. An object at
    // column 600 has a share of 0.25 and moves to column 480.
    part = 1 - (end - Dot(place, right)) / (end - left);
  }
  const float left = at(0), end = at(width);
  // Adds only the difference along `right`, so height and depth stay the same.
  Owner().SetPosition(place + right * (left + part * (end - left) - Dot(place, right)));
  DisableAfterSetPosition();
}

}  // namespace QXCommon
