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

/// The title's big button. It can be touched while its collider is on.
class StartScenePlayButton : public Component, public IInitializeable {
  DESCRIBED(StartScenePlayButton, Component, "QX.Vesk.Core.StartScenePlayButton")
 public:
  Ref<QXRaycastReceiver> buttonReceiver;
  Ref<Collider2D> buttonCollider;
  Event<> OnButtonTouched;

  void Initialize() override;
  void EnableButton();
  void DisableButton();
  /// Not while anything else has the screen, and not through a user interface.
  bool CanPress(const QXRaycastHit& hit) const;

 private:
  void HandleOnTouch(const QXRaycastHit& hit);
};

}  // namespace QX::Vesk::Core
