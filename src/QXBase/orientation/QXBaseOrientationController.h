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

/// Turns the screen, one change at a time: a new wish ends the one under way, and that is then never complete.
class QXBaseOrientationController {
 public:
  struct RotationChangeExtraConfig { float PreRotateDelay = 0, PostRotateDelay = 0; };  ///< seconds of real time
  using Done = std::function<void()>;

  static QXBaseOrientationController& Instance();
  ~QXBaseOrientationController();
  bool IsLandscape() const;
  /// As it was before the latest change.
  ScreenOrientation PreviousScreenOrientation() const { return previous; }
  Event<ScreenOrientation> OnScreenOrientationChanged;

  /// Done at once when the screen stands so already.
  void ChangeOrientation(ScreenOrientation target, Done onComplete = {}, std::optional<RotationChangeExtraConfig> extra = {});
  /// FollowApp changes nothing; the others turn the screen even to where it is.
  void ChangeOrientation(QXBaseOrientationType type, Done onComplete = {}, std::optional<RotationChangeExtraConfig> extra = {});

 private:
  friend class Single<QXBaseOrientationController>;
  QXBaseOrientationController();
  void StopChange();
  void StartChange(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra);
  Routine Change(ScreenOrientation target, Done onComplete, std::optional<RotationChangeExtraConfig> extra);
  void UpdateAutoRotation();

  ScreenOrientation previous;
  AutoRotation allowed;  // by the app, before anything was turned
  std::unique_ptr<QXBaseTask> change;
};

}  // namespace QX::Base
