#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// A clock that is set to the real time when its place opens, and then stands still. While a finger is held on it, the hands
/// quickly move forward.
class VeskClock : public Component, public IInitializeable {
  DESCRIBED(VeskClock, Component, "QX.Vesk.Core.VeskClock")
 public:
  static constexpr float AUTO_MOVE_DURATION = 1.5f;  ///< seconds in which the hands move forward by an hour

  bool autoSetup = false;              ///< false: the clock's owner must call Initialize
  Ref<SceneObject> hourHand, minuteHand;  ///< both point to twelve at angle 0
  Ref<QXRaycastReceiver> touchReceiver;   ///< null: the clock doesn't react to touches
  bool useTimeZoneOffset = false;      ///< true: shows the time of another time zone
  int timeZoneOffset = 0;              ///< hours ahead of UTC

  void Start() override;
  /// Sets the clock to the real time. Only the first call after the place opens has an effect.
  void Initialize() override;
  /// `hour` may be any number. The hour hand ignores the minutes.
  void ShowTime(int hour, int minute);
  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit touch);
  void HandleOnTouchUp(QXTouch* touch);
  void MoveArrow();
  void OnMoveArrowFinish();

  bool initialized = false, isMoving = false, isTouching = false;
  int finger = 0;                      // the finger that holds the clock while `isTouching` is true
  Ref<LocalSceneManager> place;        // the place where the clock was last set
  int soundID = -1;
  Tween minuteTween, hourTween;
};

}  // namespace QX::Vesk::Core
