/*
 * Measures and shows the frame rate, and describes the fields of some components that only hold
 * data. OnGUI adds up the rate of each drawn frame, and Measure turns the sum into a text and a
 * colour at regular intervals and starts again from zero.
 */
#include "devtools/DeveloperComponents.h"

#include <cmath>

#include "engine/data/Numbers.h"
#include "engine/time/Time.h"

namespace QXCommon {

void FramesPerSecond::Describe(Description& d) {
  GuiPass::Describe(d);
  d("startRect", startRect)("updateColor", updateColor)("allowDrag", allowDrag)("frequency", frequency)("nbDecimal", nbDecimal);
}

void FramesPerSecond::Start() {
  Owner().KeepAcrossScenes();
  // Gives the window a text before the first interval is over. No frame has been counted yet, so
  // it shows "NaN".
  Measure();
  CallLater(&FramesPerSecond::Measure, frequency, frequency);
}

Color FramesPerSecond::ColorFor(float rate) {
  // NaN fails both comparisons and gets the last colour.
  if (rate >= 30) return {0.4f, 0.95f, 0.45f, 1};
  return rate > 10 ? Color{1, 0.4f, 0.38f, 1} : Color{1, 0.9f, 0.35f, 1};
}

void FramesPerSecond::Measure() {
  // The mean of the single rates, not frames divided by time. Frames of 0.01 and 0.03 seconds give
  // about 66.7, not 50.
  const float rate = frames ? accum / float(frames) : std::nanf("");
  sFPS = std::isnan(rate) ? "NaN" : Numbers::Write(rate, std::clamp(nbDecimal, 0, 10));
  color = ColorFor(rate);
  accum = 0;
  frames = 0;
}

void FramesPerSecond::OnGUI(Gui& gui) {
  // Only the drawing pass counts frames. Other passes handle dragging and would otherwise be
  // counted too.
  if (gui.IsDrawing()) {
    const double now = Time::Real();
    // The first frame has no predecessor, and equal times would divide by zero.
    if (lastFrame > 0 && now > lastFrame) accum += float(1 / (now - lastFrame)), ++frames;
    lastFrame = now;
  } else if (allowDrag) {
    const Vec2 by = gui.Dragged({0, 0, gui.Screen().x, gui.Screen().y});
    startRect.x += by.x;
    startRect.y += by.y;
  }
  gui.Box(startRect, {0.1f, 0.1f, 0.15f, 0.8f});
  gui.Text(startRect, sFPS + "FPS", {updateColor ? color : White, 13});
}

void ArrangeGameobjects::Describe(Description& d) {
  Component::Describe(d);
  d("lineLength", lineLength)("offset", offset)("StartPosition", StartPosition);
}

void EnemyListenListEvent::Box::Describe(Description& d) { d("center", center)("size", size); }
void EnemyListenListEvent::Describe(Description& d) {
  Component::Describe(d);
  d("listOfTarget", listOfTarget);
}

}  // namespace QXCommon
