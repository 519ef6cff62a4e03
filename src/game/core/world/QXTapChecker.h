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

// Events of tappable things that scene data can wire.
using QXRaycastHitEvent = WiredEvent<QXRaycastHit>;
using QXTouchEvent = WiredEvent<QXTouch*>;

/// Tells short touches in one place from drags: quickly down and up on the same receiver.
class QXTapChecker : public Component {
  DESCRIBED(QXTapChecker, Component, "QX.Vesk.Core.QXTapChecker")
 public:
  bool setupOnStart = true;          ///< else its owner calls Setup
  Ref<QXRaycastReceiver> receiver;   ///< empty: the first one on its object or below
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
  float checkTapDistance = 0.3f;     ///< world units
  float checkTapTime = 0.3f;         ///< seconds
  bool initialized = false;
  std::optional<int> fingerId;
  Vec2 startPosition;
  double startTouchTime = 0;
  bool released = false;             ///< the finger was lifted elsewhere
};

}  // namespace QX::Vesk::Core
