/*
 * Turns the screen in a routine that can span several frames. Both public overloads first stop a
 * running change, then either finish at once or hand the target to StartChange, which keeps the
 * routine in `change`. At its end the routine narrows auto-rotation, raises the event and calls
 * the callback, in that order.
 */
#include "QXBase/orientation/QXBaseOrientationController.h"

#include "QXBase/Single.h"
#include "QXBase/threads/QXBaseTask.h"

namespace QX::Base {
namespace {
bool IsInEditor() { return Platform::Current().InstallationKind() == Installation::Editor; }
}  // namespace

using Controller = QXBaseOrientationController;

Controller& Controller::Instance() { return Single<Controller>::Get(); }
Controller::QXBaseOrientationController()
    : previous(Platform::Current().Orientation()), allowed(Platform::Current().autoRotation) {}
Controller::~QXBaseOrientationController() { StopChange(); }

bool Controller::IsLandscape() const {
  const Vec2 size = Platform::Current().ScreenSize();
  return size.x > size.y;
}

void Controller::StopChange() {
  if (change) change->Stop();
  change.reset();
}

void Controller::ChangeOrientation(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra) {
  StopChange();
  if (target != Platform::Current().Orientation() && !IsInEditor()) StartChange(target, std::move(onComplete), extra);
  else if (onComplete) onComplete();
}

void Controller::ChangeOrientation(QXBaseOrientationType type, Done onComplete, std::optional<RotationChangeExtraConfig> extra) {
  StopChange();
  if (type == QXBaseOrientationType::FollowApp || IsInEditor()) {
    if (onComplete) onComplete();
    return;
  }
  // `previous` is read here, before StartChange overwrites it with the current orientation. So
  // repeated use of Previous goes back and forth, from Portrait to LandscapeLeft and then to
  // Portrait again.
  const ScreenOrientation target = type == QXBaseOrientationType::Portrait    ? ScreenOrientation::Portrait
                                   : type == QXBaseOrientationType::Landscape ? ScreenOrientation::LandscapeLeft
                                                                              : previous;
  StartChange(target, std::move(onComplete), extra);
}

void Controller::StartChange(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra) {
  previous = Platform::Current().Orientation();
  change = std::make_unique<QXBaseTask>(Change(target, std::move(onComplete), extra));
}

Routine Controller::Change(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra) {
  if (extra) co_await RealSeconds(extra->PreRotateDelay);
  Platform::Current().SetOrientation(target);
  while (Platform::Current().Orientation() != target) co_await NextFrame();
  if (extra) co_await RealSeconds(extra->PostRotateDelay);
  UpdateAutoRotation();
  // Taking the task out of `change` lets the listeners below start a new change: StopChange would
  // otherwise stop and destroy this routine while it is running. `self` keeps the task alive until
  // the end.
  const auto self = std::move(change);
  OnScreenOrientationChanged(target);
  if (onComplete) onComplete();
}

void Controller::UpdateAutoRotation() {
  // Starts from `allowed`, not from the current flags, which an earlier turn may have narrowed. On
  // a 1920 by 1080 screen both portrait flags become false, and the landscape flags get their
  // first values.
  const bool wide = IsLandscape();
  Platform::Current().autoRotation = {!wide && allowed.portrait, !wide && allowed.portraitUpsideDown, wide && allowed.landscapeLeft,
                                      wide && allowed.landscapeRight};
}

}  // namespace QX::Base
