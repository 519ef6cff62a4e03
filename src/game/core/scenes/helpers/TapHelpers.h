#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/helpers/SharedEvents.h"

namespace QX::Vesk::Core {

/// Raises events when a finger touches this object. Only one finger counts at a time. Deprecated: use ObjectTappable.
class ObjectTapHelper : public Component, public IInitializeable {
  DESCRIBED(ObjectTapHelper, Component, "QX.Vesk.Ostrel.ObjectTapHelper")
 public:
  std::vector<Ref<QXRaycastReceiver>> overrideReceivers;  ///< if empty, the first one on this object or below it
  float releaseMoveLimit = 0;    ///< largest distance between touch and release, squared: 400 for 20 pixels; 0: no limit
  float releaseTimeLimit = 0;    ///< longest time between touch and release, in seconds; 0: no limit
  float dragDistance = -1;       ///< pixels that a finger must move for TouchDragPlay; below 0: never raised
  QXRaycastHitEvent TouchPlay;
  QXRaycastHitEvent TouchDragPlay;        ///< raised at most once for each touch
  QXRaycastHitEvent TouchAndReleasePlay;  ///< raised for a tap within `releaseMoveLimit` and `releaseTimeLimit`
  QXTouchEvent TouchUpPlay;               ///< raised wherever the finger is lifted

  void Initialize() override;
  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouching(QXRaycastHit hit);
  void HandleOnTouchAndRelease(QXRaycastHit hit);
  void HandleOnTouchUp(QXTouch* touch);
  static constexpr int none = 2147483647;
  bool initialized = false, dragTriggered = false;
  // A tap clears `touchID`. HandleOnTouchUp is called after that, and needs `touchUpID`.
  int touchID = none, touchUpID = none;
  double touchTime = 0;
  Vec2 touchPosition;
};

/// Raises an event after every `needTapCount` taps.
class TapCountHelper : public Component {
  DESCRIBED(TapCountHelper, Component, "QX.Vesk.Ostrel.TapCountHelper")
 public:
  WiredEvent<> TapPlay;
  int needTapCount = 1;
  float timeLimit = -1;          ///< seconds without a tap after which counting starts again; -1: never
  void IncreaseTapCount();
  int TapCount() const { return tapCount; }

 private:
  int tapCount = 0;
  double lastTimeTaped = -1;     // time of the last tap; -1: none since the last TapPlay
};

}  // namespace QX::Vesk::Core
