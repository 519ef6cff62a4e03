#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class CameraDragBlocker;

/// On what is drawn to be pulled or turned, as a lever or a wheel, beside its receiver: the finger that pulls gets what a
/// tap gets, as soon as it moves on, and the view stands still.
class PullHandle : public Component {
  DESCRIBED(PullHandle, Component, "QX.Vesk.Core.PullHandle")
 public:
  void Start() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouching(QXTouch* touch);
  bool HasLeft(const QXTouch& touch) const;
  void LetGo();

  bool alsoUpright = true;  ///< false: it is so wide that no swipe would get past it on an upright screen, where only taps count
  Ref<CameraDragBlocker> blocker;  ///< as long as it can be pulled
  QXRaycastHit held;               ///< of the finger that may still pull
};

}  // namespace QX::Vesk::Core
