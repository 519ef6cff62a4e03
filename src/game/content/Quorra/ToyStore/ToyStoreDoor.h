#pragma once
#include <functional>
#include <string>
#include <vector>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/objects/Event.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A curtain or door of flip-books that run from open to closed. A tap closes or opens it.
class ToyStoreDoor : public Component {
  DESCRIBED(ToyStoreDoor, Component, "QX.Vesk.Quorra.ToyStoreDoor")
 public:
  using Toggled = std::function<void(bool open)>;
  Event<> OnDoorClosed;  ///< each time it is shut

  /// The callback hears when closing begins and when opening has ended.
  void Initialize(Toggled callback);
  bool IsOpen() const { return isOpen; }
  void Open(bool withAnimation) { withAnimation ? OpenWithAnimation() : OpenImmediately(); }
  void Close(bool withAnimation) { withAnimation ? CloseWithAnimation() : CloseImmediately(); }
  void ToggleCurtain();

 private:
  void HandleOnTouch(QXRaycastHit) { ToggleCurtain(); }
  void OpenWithAnimation();
  void OnOpenFinish(OstrelSVGAnimator* animator);
  void OpenImmediately();
  void CloseWithAnimation();
  void OnCloseFinsih(OstrelSVGAnimator* animator);
  void CloseImmediately();
  void PlayDoors(bool closing);
  void ShowDoors(float progress);

  Toggled ToggleDelegatee;
  Ref<QXRaycastReceiver> openCollider, closedCollider;  ///< what is touched while it is open, and while it is closed
  std::vector<Ref<OstrelSVGAnimator>> doors;            ///< the first one tells when all are through
  std::string openSound, closeSound;
  bool isOpen = true, animating = false;
};

}  // namespace QX::Vesk::Quorra
