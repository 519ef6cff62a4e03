#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/helpers/SharedEvents.h"

namespace QX::Vesk::Core {

/// Tells what one finger does on its object. The older form of ObjectTappable, which says so in the log.
class ObjectTapHelper : public Component, public IInitializeable {
  DESCRIBED(ObjectTapHelper, Component, "QX.Vesk.Ostrel.ObjectTapHelper")
 public:
  std::vector<Ref<QXRaycastReceiver>> overrideReceivers;  ///< empty: the first one on its object or below
  float releaseMoveLimit = 0;    ///< squared pixels between touch and release; 0: none
  float releaseTimeLimit = 0;    ///< seconds; 0: none
  float dragDistance = -1;       ///< pixels; below 0: no drag event
  QXRaycastHitEvent TouchPlay;
  QXRaycastHitEvent TouchDragPlay;        ///< once a touch
  QXRaycastHitEvent TouchAndReleasePlay;  ///< within the limits
  QXTouchEvent TouchUpPlay;               ///< wherever the finger is lifted

  void Initialize() override;
  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouching(QXRaycastHit hit);
  void HandleOnTouchAndRelease(QXRaycastHit hit);
  void HandleOnTouchUp(QXTouch* touch);
  static constexpr int none = 2147483647;
  bool initialized = false, dragTriggered = false;
  int touchID = none, touchUpID = none;   // the release is told first, and forgets only the one
  double touchTime = 0;
  Vec2 touchPosition;
};

/// Raises an event at every so-many-th tap.
class TapCountHelper : public Component {
  DESCRIBED(TapCountHelper, Component, "QX.Vesk.Ostrel.TapCountHelper")
 public:
  WiredEvent<> TapPlay;
  int needTapCount = 1;
  float timeLimit = -1;          ///< seconds between two taps, after which counting begins anew; -1: any
  void IncreaseTapCount();
  int TapCount() const { return tapCount; }

 private:
  int tapCount = 0;
  double lastTimeTaped = -1;     // -1: no tap pending
};

}  // namespace QX::Vesk::Core
