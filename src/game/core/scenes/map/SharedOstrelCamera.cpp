/*
 * Moves the map's view between stop points and zooms into places. Initialize must run first: it
 * finds the camera, chooses the first view and listens for touches. A finger's drag goes through
 * Update, and its release picks a stop point, to which a tween glides. Drags and glides move this
 * object, while ZoomIn moves the camera's own object below it, so ResetZoomInState can undo a zoom
 * without losing the place on the map. `cameraEnabled` blocks drags during a tour or a zoom.
 */
#include "game/core/scenes/map/SharedOstrelCamera.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "QXBase/QXBase.h"
#include "QXBase/QXParentsLockManager.h"
#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/map/PortraitSpot.h"
#include "game/core/scenes/map/SharedOstrelPortal.h"

namespace QX::Vesk::Core {

void SharedOstrelCamera::Describe(Description& d) {
  Component::Describe(d);
  d("leftBoarder", leftBoarder)("rightBoarder", rightBoarder)("cameraStopPoints", cameraStopPoints)("portals", portals);
  d("checkDistance", checkDistance)("whiteMask", whiteMask);
}

// The height grows on narrow screens until the smallest width fits. A 1920 by 1080 screen needs
// 20.8 * 1080 / 1920 = 11.7, so 12.3 applies, but 1024 by 768 needs 15.6. In portrait, 1080 by
// 2400 gives 24 instead of 23.5.
float SharedOstrelCamera::NormalSize() {
  if (PortraitSpot::IsPortrait()) return std::max(PortraitHalfHeight, PortraitHalfWidth * float(Screen::Height()) / float(Screen::Width()));
  return std::max(CAMERA_NORMAL_HALF_HEIGHT, IslandHalfWidth * float(Screen::Height()) / float(Screen::Width()));
}
float SharedOstrelCamera::UnitsPerPixel() { return 2 * NormalSize() / float(Screen::Height()); }
float SharedOstrelCamera::ScreenHalfWidth() { return NormalSize() * float(Screen::Width()) / float(Screen::Height()); }

void SharedOstrelCamera::Initialize(int gameIndex) {
  camera = Owner().GetBelow<Camera>();
  cameraOriginalPosition = camera->Owner().LocalPosition();
  // Counts from 1 and clamps: with three stop points, point(4) is the third.
  const auto point = [this](int k) -> SceneObject* {
    return cameraStopPoints.empty() ? nullptr : cameraStopPoints[std::clamp(k - 1, 0, int(cameraStopPoints.size()) - 1)];
  };
  if (portals.empty()) {
    const auto all = Owner().Parent()->GetAllBelow<SharedOstrelPortal>();
    portals.assign(all.begin(), all.end());
  }
  const auto& settings = VeskPlayerPrefsHelper::Instance();
  SceneObject *home = point(gameIndex), *newest = point(4);
  stopPoint = std::clamp(gameIndex - 1, 0, std::max(int(cameraStopPoints.size()) - 1, 0));
  fittedSize = NormalSize();
  // The tour is also left out if both ends are the same point, as there would be no way to go.
  if (settings.LookLurraShareMapTimes > 2 || settings.firstlyOpenShareMap || home == newest || VeskLoader::IsReload()) {
    PlaceAt(home);
  } else {
    PlaceAt(newest);
    Tour(home);
  }
  QXInput::Instance().OnTouchDown.AddOnce(this, &SharedOstrelCamera::HandleOnTouchDown);
  ResetZoomInState();
  initialized = true;
}

void SharedOstrelCamera::PlaceAt(SceneObject* point) {
  if (point) Owner().SetPosition(point->Position());
}

/// Moves the view from the newest island to `home`. Touches are ignored meanwhile.
void SharedOstrelCamera::Tour(SceneObject* home) {
  auto& settings = VeskPlayerPrefsHelper::Instance();
  settings.SaveLookLurraShareMapTimes(settings.LookLurraShareMapTimes + 1);
  if (!home) return;
  cameraEnabled = false;
  isOnTour = true;
  VeskGameSettings::ToggleInput(false);
  VeskLoader::OnLoaderCompleted.AddOnce(this, &SharedOstrelCamera::OnLoaderCompleted);
  cameraMoveTweener = tween::Move(&Owner(), home->Position(), 1).SetDelay(2).OnComplete([this] {
    cameraEnabled = true;
    EndTour();
  });
}

/// Switches touches off again during the tour, as the loader has just switched them on.
void SharedOstrelCamera::OnLoaderCompleted() {
  VeskLoader::OnLoaderCompleted.Remove(this, &SharedOstrelCamera::OnLoaderCompleted);
  if (isOnTour) VeskGameSettings::ToggleInput(false);
}

void SharedOstrelCamera::EndTour() {
  // The exchange makes a second call harmless. During loading, touches are left to the loader.
  if (std::exchange(isOnTour, false) && !VeskLoader::IsLoading()) VeskGameSettings::ToggleInput(true);
}

void SharedOstrelCamera::HandleOnTouchDown(QXTouch* touch) {
  // Only one finger drags at a time. Others are ignored until it is lifted.
  if (QXParentsLockManager::IsActiveAndVisible() || QXBase::IsOnScreen() || !cameraEnabled || fingerId) return;
  fingerId = touch->fingerId;
  // A finger stops a gliding view, or the tween and the drag would both move it.
  cameraMoveTweener.Kill();
  QXInput::Instance().OnTouchUp.AddOnce(this, &SharedOstrelCamera::HandleOnTouchUp);
}

void SharedOstrelCamera::HandleOnTouchUp(QXTouch* touch) {
  if (fingerId != touch->fingerId) return;
  QXInput::Instance().OnTouchUp.Remove(this, &SharedOstrelCamera::HandleOnTouchUp);
  fingerId = {};
  dragData.Clear();
  // TargetPoint() reads `deltaOffset`, so it is set to 0 only afterwards. If the finger's tap has
  // started a zoom, there is no glide.
  if (cameraEnabled) TweenToTargetPoint();
  deltaOffset = 0;
}

void SharedOstrelCamera::Update() {
  const QXTouch* touch = cameraEnabled && fingerId ? QXInput::GetTouch(*fingerId) : nullptr;
  if (!touch) return;
  dragData.Append(touch->deltaPosition.x * UnitsPerPixel());
  // The minus sign lets the map follow the finger: a drag to the right moves the view to the left.
  deltaOffset = -dragData.Average();
  Owner().Move({deltaOffset, 0, 0});
  if (leftBoarder && Position().x < leftBoarder->Position().x) PlaceAt(leftBoarder);
  else if (rightBoarder && Position().x > rightBoarder->Position().x) PlaceAt(rightBoarder);
}

/// Adapts the view when the screen's shape has changed. The map's islands may have moved, too, so a gliding view jumps to its
/// target.
void SharedOstrelCamera::Fit() {
  if (fittedSize == NormalSize()) return;
  // `fittedSize` keeps its old value here, so the view is fitted once the mask is off.
  if (whiteMask && whiteMask->Enabled()) return zoomSequence.Complete();  // the view is zooming into a place: completes that immediately
  fittedSize = NormalSize();
  camera->size = fittedSize;
  cameraMoveTweener.Complete();
  if (stopPoint < int(cameraStopPoints.size())) PlaceAt(cameraStopPoints[stopPoint]);
}

void SharedOstrelCamera::LateUpdate() {
  if (initialized) Fit();
  if (initialized && cameraEnabled) UpdatePortalLabelPosition();
}

/// Returns the index of the stop point to which the view glides after a drag. -1 if there are no stop points.
int SharedOstrelCamera::TargetPoint() const {
  const int count = static_cast<int>(cameraStopPoints.size());
  const float x = Position().x;
  const auto at = [this](int i) { return cameraStopPoints[i] ? cameraStopPoints[i]->Position().x : 0.0f; };
  // Gives -1 for no stop points and 0 for a single one.
  if (count < 2 || x > at(count - 1)) return count - 1;
  // Finds the last stop point that the view has reached, but not the very last one, so `a + 1`
  // stays valid. The points must be in order from left to right. With stops at 0, 40 and 80, a
  // view at 50 gives 1. A fast drag then leads to 80 or back to 40, and a slow one to 40, which is
  // nearer.
  int a = 0;
  while (a < count - 2 && x >= at(a + 1) - 0.01f) ++a;
  if (std::abs(deltaOffset) > CAMERA_MIN_GLIDE_SPEED) return deltaOffset > 0 ? a + 1 : a;
  return x - at(a) >= at(a + 1) - x ? a + 1 : a;
}

void SharedOstrelCamera::TweenToTargetPoint() {
  const int target = TargetPoint();
  if (target < 0) return;
  // Stored before the glide ends, so that Fit() knows where to jump.
  stopPoint = target;
  if (cameraStopPoints[target])
    cameraMoveTweener = tween::Move(&Owner(), cameraStopPoints[target]->Position(), 0.5f);
}

void SharedOstrelCamera::UpdatePortalLabelPosition() {
  const float x = Position().x, half = ScreenHalfWidth();
  for (auto& portal : portals) {
    if (!portal || !portal->IsActive()) continue;
    const float away = portal->Position().x - x;
    // With a half width of 20, a place 25 units away gets its label at the edge with scale 0.5. At
    // 15 units the scale is 1.5 and at 35 it is -0.5. SetLabelPositionX takes values outside 0 to
    // 1 as a sign to put the label back at its own place in full size.
    portal->SetLabelPositionX(x + (away < 0 ? -half : half), 1 - (std::abs(away) - half) / checkDistance);
  }
}

void SharedOstrelCamera::ZoomIn(Vec3 position, std::function<void()> callback) {
  ToggleCameraFunction(false);
  KillZoom();
  cameraMoveTweener.Kill();
  SceneObject* lens = &camera->Owner();
  // Keeps the camera's depth, so it moves only across the map.
  position.z = lens->Position().z;
  zoomSequence = Sequence::Create();
  zoomSequence.Append(tween::Move(lens, position, CAMERA_ZOOM_DURATION));
  zoomSequence.Join(tween::Value([this] { return camera->size; }, [this](float size) { camera->size = size; },
                                 CAMERA_ZOOM_IN_HALF_HEIGHT, CAMERA_ZOOM_DURATION).SetTarget(this));
  if (whiteMask) {
    // The mask is made clear before it is enabled, or an old white would flash up.
    whiteMask->color.a = 0;
    whiteMask->SetEnabled(true);
    // The fade lasts 0.6 seconds, so it ends together with the zoom.
    zoomSequence.Insert(WHITE_SCREEN_FADE_IN_DELAY,
                        tween::Value([this] { return whiteMask->color.a; }, [this](float a) { whiteMask->color.a = a; }, 1,
                                     CAMERA_ZOOM_DURATION - WHITE_SCREEN_FADE_IN_DELAY).SetTarget(this));
  }
  zoomSequence.OnComplete(std::move(callback));
}

void SharedOstrelCamera::ResetZoomInState() {
  if (whiteMask) {
    whiteMask->color.a = 0;
    whiteMask->SetEnabled(false);
  }
  // Before Initialize there is no camera yet.
  if (!camera) return;
  camera->size = NormalSize();
  camera->Owner().SetLocalPosition(cameraOriginalPosition);
}

void SharedOstrelCamera::OnPause(bool paused) {
  KillZoom();
  // A pause only stops the zoom. The normal view returns on resuming.
  if (paused) return;
  ToggleCameraFunction(true);
  ResetZoomInState();
}

void SharedOstrelCamera::OnDestroy() {
  QXInput::Instance().OnTouchDown.Remove(this, &SharedOstrelCamera::HandleOnTouchDown);
  QXInput::Instance().OnTouchUp.Remove(this, &SharedOstrelCamera::HandleOnTouchUp);
  KillZoom();
  // If the map goes away during a tour, touches must be switched on again.
  EndTour();
}

}  // namespace QX::Vesk::Core
