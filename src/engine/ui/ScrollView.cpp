#include <algorithm>
#include <cmath>

#include "engine/objects/Description.h"
#include "engine/platform/Input.h"
#include "engine/time/Time.h"
#include "engine/ui/Controls.h"

namespace engine {
namespace {

constexpr float WheelStep = 80;       // canvas units for each notch of the mouse wheel
constexpr float SlowestSwing = 1;     // canvas units per second; slower content stops

/// Returns how far the content follows a finger that pulls it `over` units beyond its end: less and less.
float Rubber(float over, float window) {
  return window > 0 ? (1 - 1 / (std::abs(over) * 0.55f / window + 1)) * window * (over < 0 ? -1.0f : 1.0f) : 0;
}

/// Moves a value to a goal like a damped spring: fast at first, without a jerk at either end. Returns the new value.
float Ease(float from, float to, float& speed, float time, float step) {
  const float rate = 2 / std::max(time, 0.0001f), x = rate * step;
  const float fade = 1 / (1 + x + 0.48f * x * x + 0.235f * x * x * x);
  const float away = from - to, push = (speed + rate * away) * step;
  speed = (speed - rate * push) * fade;
  return to + (away + push) * fade;
}

}  // namespace

void ScrollView::Describe(Description& d) {
  Component::Describe(d);
  d("content", content)("horizontal", horizontal)("vertical", vertical)("elasticity", elasticity)("deceleration", deceleration)
   ("onChanged", onChanged)("StopMoving", &ScrollView::StopMoving);
}

void ScrollView::Awake() { Owner().GetOrAdd<UIRect>(); }

/// Adds an invisible image, so that touches between the contents reach the view, too.
void ScrollView::Start() { if (!Get<Graphic>()) Owner().Add<Image>()->color = Clear; }

const UIRect* ScrollView::Window() const {
  auto* above = content ? content->Parent() : nullptr;
  return above ? above->Get<UIRect>() : nullptr;
}

/// Returns how far the content can move, from `min` (left and down) to `max` (right and up). If it was pulled beyond its end, it
/// must move back, so 0 isn't in this range.
ScrollView::Room ScrollView::RoomLeft() const {
  const auto* frame = Window();
  if (!frame) return {};
  content->Place();
  const Rect window = frame->LocalRect(), area = content->LocalRect();
  Bounds box;
  for (Vec2 corner : {area.Min(), area.Max()}) {
    const Vec3 scaled = content->Owner().LocalScale() * Vec3(corner);
    box.Add(content->Owner().LocalPosition() + scaled);
  }
  // Content that is smaller than the window stays at the upper left.
  const float left = window.x - box.min.x, right = std::min(window.Max().x - box.max.x, left);
  const float top = window.Max().y - box.max.y, bottom = std::max(window.y - box.min.y, top);
  return {{right, top}, {left, bottom}};
}

void ScrollView::MoveContent(Vec2 by) {
  if (!horizontal) by.x = 0;
  if (!vertical) by.y = 0;
  if (!content || by == Vec2{}) return;
  content->anchoredPosition += by;
  onChanged();
}

Vec2 ScrollView::NormalizedPosition() const {
  const Room room = RoomLeft();
  auto share = [](float done, float length, float still) { return length > 0.01f ? done / length : still; };
  return {share(room.max.x, room.max.x - room.min.x, 0), share(room.max.y, room.max.y - room.min.y, 1)};
}

void ScrollView::SetNormalizedPosition(Vec2 to) {
  const Room room = RoomLeft();
  velocity = {};
  MoveContent({room.max.x - to.x * (room.max.x - room.min.x), room.max.y - to.y * (room.max.y - room.min.y)});
}

void ScrollView::OnBeginDrag(const PointerData& p) {
  const Vec2 way = p.position - p.pressPosition;
  const bool sideways = std::abs(way.x) > std::abs(way.y);
  outer = nullptr;
  if (!(sideways ? horizontal : vertical) && Parent()) outer = Parent()->GetAbove<ScrollView>();
  if (outer) return outer->OnBeginDrag(p);
  if (!Window()) return;
  dragging = true;
  velocity = {};
  fingerFrom = Window()->ScreenToLocal(p.position);
  contentFrom = lastPlace = content->anchoredPosition;
}

void ScrollView::OnDrag(const PointerData& p) {
  if (outer) return outer->OnDrag(p);
  const auto* frame = Window();
  if (!dragging || !frame) return;
  const Vec2 wanted = contentFrom + frame->ScreenToLocal(p.position) - fingerFrom;
  Vec2 by = wanted - content->anchoredPosition;
  const Room room = RoomLeft();
  auto past = [](float by, float min, float max) { return by < min ? by - min : by > max ? by - max : 0; };
  const Vec2 over{past(by.x, room.min.x, room.max.x), past(by.y, room.min.y, room.max.y)};
  by = by - over + (elasticity > 0 ? Vec2{Rubber(over.x, frame->Size().x), Rubber(over.y, frame->Size().y)} : Vec2{});
  MoveContent(by);
}

void ScrollView::OnEndDrag(const PointerData& p) {
  if (outer) outer->OnEndDrag(p);
  outer = nullptr;
  dragging = false;
}

void ScrollView::LateUpdate() {
  if (!content) return;
  const float step = Time::RealDelta();
  if (dragging) {
    const Vec2 speed = (content->anchoredPosition - lastPlace) / step;
    velocity = Lerp(velocity, speed, std::min(1.0f, step * 10));
    lastPlace = content->anchoredPosition;
    return;
  }
  if (velocity != Vec2{})  // a touch stops the content
    for (auto& touch : Input::Touches())
      if (touch.phase == TouchPhase::Began && Get<UIRect>()->ContainsScreenPoint(touch.position)) velocity = {};
  if (Input::Wheel() != 0) {
    auto* under = UI::ElementAt(Input::MousePosition());
    if (under && under->GetAbove<ScrollView>() == this) {
      const Room room = RoomLeft();
      const float by = -Input::Wheel() * WheelStep;
      if (vertical) MoveContent({0, std::clamp(by, std::min(room.min.y, 0.0f), std::max(room.max.y, 0.0f))});
      else MoveContent({std::clamp(-by, std::min(room.min.x, 0.0f), std::max(room.max.x, 0.0f)), 0});
    }
  }

  const Room room = RoomLeft();
  auto advance = [&](float& speed, float min, float max) {
    const float back = min > 0 ? min : max < 0 ? max : 0;  // distance back to the end if the content is beyond it
    if (std::abs(back) > 0.01f) {
      if (elasticity <= 0) { speed = 0; return back; }
      float by = Ease(0, back, speed, elasticity, step);
      if (std::abs(back - by) < 0.1f) { speed = 0; return back; }
      return by;
    }
    speed *= std::pow(deceleration, step);
    if (std::abs(speed) < SlowestSwing) speed = 0;
    const float by = speed * step;
    return elasticity > 0 ? by : std::clamp(by, min, max);
  };
  Vec2 by;
  if (horizontal) by.x = advance(velocity.x, room.min.x, room.max.x);
  if (vertical) by.y = advance(velocity.y, room.min.y, room.max.y);
  MoveContent(by);
}

}  // namespace engine
