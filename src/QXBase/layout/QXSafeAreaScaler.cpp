/*
 * Turns a safe area in pixels into panel anchors, which are fractions of the screen. Both
 * components do this through Fit when their rectangle changes, and remember the last area to skip
 * repeated work.
 */
#include "QXBase/layout/QXSafeAreaScaler.h"

#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

void Fit(const std::vector<Ref<UIRect>>& panels, const Rect& area) {
  const Vec2 screen{float(Screen::Width()), float(Screen::Height())};
  for (auto& panel : panels) {
    if (!panel) continue;
    // On a screen 2000 high, an area with y = 100 and height 1800 gives anchors from 0.05 to 0.95.
    panel->anchorMin = {area.x / screen.x, area.y / screen.y};
    panel->anchorMax = {(area.x + area.width) / screen.x, (area.y + area.height) / screen.y};
  }
}

}  // namespace

void QXSafeAreaScaler::Describe(Description& d) {
  Component::Describe(d);
  d("panelList", panelList);
}

void QXSafeAreaScaler::EnableSafeAreaForAndroid() {
  enableOnAndroid = true;
  // The flag must be set before this call, which otherwise returns at once on Android.
  OnRectChanged();
}

void QXSafeAreaScaler::OnRectChanged() {
  if (Platform::Current().System() == OperatingSystem::Android && !enableOnAndroid) return;
  const Rect area = Screen::SafeArea();
  // The screen's size counts too, because the same area gives other anchors on another screen.
  if (area == cachedSafeArea && Screen::Width() == cachedScreenWidth && Screen::Height() == cachedScreenHeight) return;
  cachedScreenWidth = Screen::Width();
  cachedScreenHeight = Screen::Height();
  Fit(panelList, area);
  cachedSafeArea = area;
}

void QXSetCanvasBoundsIPhoneX::Describe(Description& d) {
  Component::Describe(d);
  d("panelList", panelList)("currentsafeArea", currentsafeArea);
}

void QXSetCanvasBoundsIPhoneX::Awake() { Log::Error("This class is obsolote. Please, use QXSafeAreaScaler instead."); }

void QXSetCanvasBoundsIPhoneX::OnRectChanged() {
  if (currentsafeArea == lastSafeArea) return;
  Fit(panelList, currentsafeArea);
  lastSafeArea = currentsafeArea;
}

}  // namespace QX::Base
