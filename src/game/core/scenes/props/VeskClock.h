#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// A clock that shows the real time when its place opens. While a finger is held on it, the hands race ahead
/// hour by hour; the next visit finds the real time again.
class VeskClock : public Component, public IInitializeable {
  DESCRIBED(VeskClock, Component, "QX.Vesk.Core.VeskClock")
 public:
  static constexpr float AUTO_MOVE_DURATION = 1.5f;  ///< seconds for a racing hour

  bool autoSetup = false;              ///< else its owner initialises it
  Ref<SceneObject> hourHand, minuteHand;  ///< both point to twelve at angle 0
  Ref<QXRaycastReceiver> touchReceiver;   ///< none: it only shows the time
  bool useTimeZoneOffset = false;      ///< the time of another part of the world
  int timeZoneOffset = 0;              ///< hours ahead of universal time

  void Start() override;
  /// Once a visit; further calls do nothing.
  void Initialize() override;
  /// `hour` may be any number. The hour hand points to whole hours.
  void ShowTime(int hour, int minute);
  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit touch);
  void HandleOnTouchUp(QXTouch* touch);
  void MoveArrow();
  void OnMoveArrowFinish();

  bool initialized = false, isMoving = false, isTouching = false;
  Ref<LocalSceneManager> place;        // in which it was set up
  int soundID = -1;
  Tween minuteTween, hourTween;
};

}  // namespace QX::Vesk::Core
