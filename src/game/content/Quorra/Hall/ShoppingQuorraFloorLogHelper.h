/*
 * Declares a listener that Awake() ties to a camera, whose signal then calls OnFloorReached().
 */
#pragma once
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core { class CameraController; }

namespace QX::Vesk::Quorra {

/// Reports visited floors to the usage statistics.
class ShoppingQuorraFloorLogHelper : public Component {
  DESCRIBED(ShoppingQuorraFloorLogHelper, Component, "QX.Vesk.Quorra.ShoppingQuorraFloorLogHelper")
 public:
  // May be null; then no floors are reported.
  Ref<CameraController> camera;

  void Awake() override;

 private:
  void OnFloorReached(int floorIndex);
};

}  // namespace QX::Vesk::Quorra
