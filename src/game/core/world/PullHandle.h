#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class CameraDragBlocker;

/// Lets a lever or wheel be pulled: a finger that moves on it has the same effect as a tap, and doesn't scroll the view. Needs a
/// QXRaycastReceiver on the same object.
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

  /// If false, the handle can be tapped, but not pulled, while the screen is in portrait format. A very wide handle would catch swipes that
  /// should scroll the view.
  bool alsoPortrait = true;
  Ref<CameraDragBlocker> blocker;  ///< keeps the view still; null while the handle can't be pulled
  QXRaycastHit held;               ///< the touch that may become a pull
};

}  // namespace QX::Vesk::Core
