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

void UIScrollView::ConsiderCanvasScaler() {
  const Canvas* canvas = viewport->InCanvas();
  if (canvas && (canvas->match == 0 || canvas->match == 1)) unitsPerPixel = 1 / canvas->ScaleFactor();
  else Log::Error("ScrollView only support canvas scaler with Scale With Screen Size option and matchWidthOrHeight set to 0 or 1.");
}

void UIScrollView::Start() {
  if (!viewport || !container) return Log::Error(Path() + ": UIScrollView: needs a viewport and a container");
  scroller.emplace(ConvertRectToBound(*viewport), ConvertRectToBound(*container), 2000, 300);
  ConsiderCanvasScaler();
}

void UIScrollView::OnBeginDrag(const PointerData& pointer) {
  if (!scroller || finger) return;
  finger = pointer.finger;
  lastX = pointer.position.x;
  scroller->DoTouch({lastX, 0});
}

void UIScrollView::OnEndDrag(const PointerData& pointer) {
  if (finger != pointer.finger) return;
  finger.reset();
  scroller->DoUntouch();
}

void UIScrollView::Update() {
  if (!scroller || !container) return;
  for (const Touch& touch : Input::Touches())
    if (finger == touch.finger) lastX = touch.position.x;
  container->anchoredPosition += scroller->DoUpdate({lastX, 0}, Time::SmoothDelta()) * unitsPerPixel;
}

}  // namespace QXCommon
