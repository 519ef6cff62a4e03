/*
 * Turns pointer positions into a number between two limits and shows that number by moving
 * anchors. Presses and drags both end in Set(), which limits, rounds and stores the value before
 * Place() lays out the fill and the handle. Start() first builds a groove and a knob if the slider
 * has no parts of its own, so that Place() has something to move.
 */
#include <algorithm>
#include <cmath>

#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"
#include "engine/ui/Look.h"

namespace engine {

void Slider::Describe(Description& d) {
  Control::Describe(d);
  d("min", min)("max", max)("whole", whole)("vertical", vertical)("value", value)("fill", fill)("handle", handle)("onChanged", onChanged);
}

void Slider::Start() {
  if (!fill && !handle && !graphic && !Look::HasOwnLook(Owner())) {
    constexpr float groove = 20, knob = 56;
    auto across = [&](UIRect* rect, float thickness) {
      (vertical ? rect->anchorMin.x : rect->anchorMin.y) = 0.5f;
      (vertical ? rect->anchorMax.x : rect->anchorMax.y) = 0.5f;
      // Makes the track 56 units shorter than the distance between its anchors, which leaves half
      // a knob, 28 units, at either end.
      rect->sizeDelta = vertical ? Vec2{thickness, -knob} : Vec2{-knob, thickness};
      return rect;
    };
    // Makes the whole rectangle react to touches, not just the thin groove.
    Look::Box(&Owner(), "Touch", Clear, 0);
    auto* track = Look::Box(&Owner(), "Track", Look::Of("pearl"), groove / 2);
    across(track->Get<UIRect>(), groove);
    fill = Look::Box(&track->Owner(), "Fill", Look::Of("teal"), groove / 2)->Get<UIRect>();
    auto* button = Look::Box(&track->Owner(), "Knob", Look::Of("marigold"), knob / 2);
    handle = button->Get<UIRect>();
    handle->sizeDelta = {knob, knob};
    graphic = button;
  }
  // Brings the initial value into range without calling onChanged. Set() returns early if the
  // value is already right, so Place() is still needed after it.
  Set(value, false);
  Place();
}

void Slider::Set(float to, bool tell) {
  if (std::isnan(to)) return;
  // std::clamp needs its limits in order, but `min` may be greater than `max` for a slider that
  // runs backwards.
  to = std::clamp(to, std::min(min, max), std::max(min, max));
  if (whole) to = std::round(to);
  if (to == value) return;
  value = to;
  Place();
  if (tell) onChanged(value);
}

void Slider::Place() {
  // With limits 10 and 20, the value 15 gives 0.5. Equal limits would divide by zero.
  const float share = max != min ? (value - min) / (max - min) : 0;
  if (fill) {
    fill->anchorMin = {0, 0};
    fill->anchorMax = vertical ? Vec2{1, share} : Vec2{share, 1};
    fill->sizeDelta = {};
    fill->anchoredPosition = {};
  }
  if (handle) {
    handle->anchorMin = handle->anchorMax = vertical ? Vec2{0.5f, share} : Vec2{share, 0.5f};
    handle->anchoredPosition = {};
  }
}

void Slider::OnPointerDown(const PointerData& p) {
  Control::OnPointerDown(p);
  OnDrag(p);
}

void Slider::OnDrag(const PointerData& p) {
  if (!IsInteractable()) return;
  // Measured along the handle's parent, which may be shorter than the slider.
  auto* lane = handle && handle->Parent() ? handle->Parent()->Get<UIRect>() : fill && fill->Parent() ? fill->Parent()->Get<UIRect>() : nullptr;
  if (!lane) lane = Get<UIRect>();
  const Rect r = lane->LocalRect();
  const Vec2 at = lane->ScreenToLocal(p.position) - r.Min();
  const float length = vertical ? r.height : r.width;
  // On a lane 200 long with limits 0 and 10, a pointer at 50 gives 2.5, or 3 if `whole` is set.
  // Pointers beyond the lane give the nearer limit.
  if (length > 0) Set(Lerp(min, max, Clamp01((vertical ? at.y : at.x) / length)));
}

}  // namespace engine
