/*
 * Connects drag events of the UI to a Scroller that works in screen pixels. OnBeginDrag creates
 * the scroller, Update reads the finger's position and moves the container, and OnEndDrag lets the
 * content slide on. The step is converted from pixels to canvas units just before it is applied.
 */
#include "common/scrollers/UIScrollView.h"

#include "engine/data/Log.h"
#include "engine/platform/Input.h"
#include "engine/time/Time.h"
#include "engine/ui/UIRect.h"

namespace QXCommon {

void UIScrollView::Describe(Description& d) {
  Component::Describe(d);
  d("viewport", viewport)("container", container);
}

Bounds UIScrollView::ConvertRectToBound(const UIRect& rect) {
  const Rect pixels = rect.ScreenRect();
  return {pixels.Min(), pixels.Max()};
}

float UIScrollView::UnitsPerPixel() const {
  const Canvas* canvas = viewport->InCanvas();
  // A scale factor of 2 gives 0.5, so a step of 10 pixels moves the container by 5 units. With 0,
  // Update leaves the container where it is.
  return canvas && (canvas->match == 0 || canvas->match == 1) ? 1 / canvas->ScaleFactor() : 0;
}

void UIScrollView::Start() {
  if (!viewport || !container) return Log::Error(Path() + ": UIScrollView: needs a viewport and a container");
  if (UnitsPerPixel() == 0)
    Log::Error("ScrollView only support canvas scaler with Scale With Screen Size option and matchWidthOrHeight set to 0 or 1.");
}

void UIScrollView::OnBeginDrag(const PointerData& pointer) {
  // A second finger can't take over a drag that is going on.
  if (finger || !viewport || !container) return;
  finger = pointer.finger;
  lastX = pointer.position.x;
  // Measures both rectangles for each drag, as the row or the window may have changed.
  scroller.emplace(ConvertRectToBound(*viewport), ConvertRectToBound(*container), 2000, 300);
  // y is 0 here and in Update, so only sideways movement of the finger counts.
  scroller->DoTouch({lastX, 0});
}

void UIScrollView::OnEndDrag(const PointerData& pointer) {
  // Also returns if OnDisable has already ended the drag, so DoUntouch isn't called twice.
  if (finger != pointer.finger) return;
  finger.reset();
  scroller->DoUntouch();
}

void UIScrollView::OnDisable() {
  if (finger) scroller->DoUntouch();
  finger.reset();  // a disabled component doesn't notice that the finger is lifted
}

void UIScrollView::Update() {
  if (!scroller || !viewport || !container) return;
  // The position is read here, as OnDrag does nothing. Without a matching touch, lastX keeps its
  // value.
  for (const Touch& touch : Input::Touches())
    if (finger == touch.finger) lastX = touch.position.x;
  container->anchoredPosition += scroller->DoUpdate({lastX, 0}, Time::SmoothDelta()) * UnitsPerPixel();
}

}  // namespace QXCommon
