#pragma once
#include <optional>

#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"

namespace QX::Vesk::Core {

struct TapInfo {
  int FingerID;
  explicit TapInfo(int fingerId) : FingerID(fingerId) {}
};

// Touch events that can be wired in scene files.
using QXRaycastHitEvent = WiredEvent<QXRaycastHit>;
using QXTouchEvent = WiredEvent<QXTouch*>;

/// Detects taps on a QXRaycastReceiver: short touches that end near the spot where they began.
class QXTapChecker : public Component {
  DESCRIBED(QXTapChecker, Component, "QX.Vesk.Core.QXTapChecker")
 public:
  bool setupOnStart = true;          ///< if false, the owner must call Setup()
  Ref<QXRaycastReceiver> receiver;   ///< null: the first one on this object or below it
  WiredEvent<TapInfo> OnTap;
  float CheckTapDistance() const { return checkTapDistance; }

  void Setup();
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnRelease(QXRaycastHit hit);
  void HandleOnTouchUp(QXTouch* touch);
  bool IsTap(Vec2 releasePosition) const;
  void SendTapEvent(int finger) { OnTap(TapInfo(finger)); }

  void Start() override;
  void OnDestroy() override;

 private:
  float checkTapDistance = 0.3f;     ///< largest distance between touch and lift, in units
  float checkTapTime = 0.3f;         ///< longest duration of a tap in seconds; no effect below 1.1, as small children are slow
  bool initialized = false;
  std::optional<int> fingerId;
  Vec2 startPosition;
  double startTouchTime = 0;
  bool released = false;             ///< true when the finger has been lifted, wherever that was
};

}  // namespace QX::Vesk::Core
