#pragma once
#include <functional>
#include <memory>
#include <optional>

#include "common/Prelude.h"
#include "engine/objects/Event.h"
#include "engine/platform/Platform.h"
#include "engine/time/Routine.h"

namespace QX::Base {

class QXBaseTask;
template <class T> class Single;

enum class QXBaseOrientationType { FollowApp, Portrait, Landscape, Previous };

/// Turns the screen. A new change cancels the one before it, whose callback is then never called.
class QXBaseOrientationController {
 public:
  /// Pauses before and after the turn, in seconds of real time.
  struct RotationChangeExtraConfig { float PreRotateDelay = 0, PostRotateDelay = 0; };
  using Done = std::function<void()>;

  static QXBaseOrientationController& Instance();
  ~QXBaseOrientationController();
  bool IsLandscape() const;
  /// Returns the orientation before the latest change.
  ScreenOrientation PreviousScreenOrientation() const { return previous; }
  Event<ScreenOrientation> OnScreenOrientationChanged;

  /// If the screen already has this orientation, only calls `onComplete`.
  void ChangeOrientation(ScreenOrientation target, Done onComplete = {}, std::optional<RotationChangeExtraConfig> extra = {});
  /// FollowApp only calls `onComplete`. All other types run the whole change, even if the screen already has the orientation.
  void ChangeOrientation(QXBaseOrientationType type, Done onComplete = {}, std::optional<RotationChangeExtraConfig> extra = {});

 private:
  friend class Single<QXBaseOrientationController>;
  QXBaseOrientationController();
  void StopChange();
  void StartChange(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra);
  Routine Change(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra);
  void UpdateAutoRotation();

  ScreenOrientation previous;
  AutoRotation allowed;  // the orientations that the app allowed at first
  std::unique_ptr<QXBaseTask> change;
};

}  // namespace QX::Base
