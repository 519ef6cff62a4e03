#pragma once
#include <functional>
#include <string>
#include <vector>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/objects/Event.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A door or curtain that a tap opens or closes.
class ToyStoreDoor : public Component {
  DESCRIBED(ToyStoreDoor, Component, "QX.Vesk.Quorra.ToyStoreDoor")
 public:
  using Toggled = std::function<void(bool open)>;
  Event<> OnDoorClosed;

  /// `callback` is called when the door has opened and when it begins to close.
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
  Ref<QXRaycastReceiver> openCollider, closedCollider;
  /// The doors' animations, from open to closed. When `doors[0]` ends, all count as ended.
  std::vector<Ref<OstrelSVGAnimator>> doors;
  std::string openSound, closeSound;
  bool isOpen = true, animating = false;
};

}  // namespace QX::Vesk::Quorra
