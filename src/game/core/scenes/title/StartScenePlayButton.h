#pragma once
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine { class Collider2D; }
namespace QXCommon {
class QXRaycastReceiver;
struct QXRaycastHit;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class StartScenePlayButton : public Component, public IInitializeable {
  DESCRIBED(StartScenePlayButton, Component, "QX.Vesk.Core.StartScenePlayButton")
 public:
  Ref<QXRaycastReceiver> buttonReceiver;
  Ref<Collider2D> buttonCollider;
  Event<> OnButtonTouched;

  void Initialize() override;
  void EnableButton();
  void DisableButton();
  /// False while a scene is loading or a window is open, and for touches on the user interface.
  bool CanPress(const QXRaycastHit& hit) const;

 private:
  void HandleOnTouch(const QXRaycastHit& hit);
};

}  // namespace QX::Vesk::Core
