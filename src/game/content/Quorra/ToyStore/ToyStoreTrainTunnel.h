#pragma once
#include <vector>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Quorra {

/// The toy train's tunnel. A tap switches its lights.
class ToyStoreTrainTunnel : public Component, public IInitializeable {
  DESCRIBED(ToyStoreTrainTunnel, Component, "QX.Vesk.Quorra.ToyStoreTrainTunnel")
 public:
  void Initialize() override;
  void ToggleLights();

 private:
  void HandleOnTouch(QXRaycastHit) { ToggleLights(); }

  Ref<QXRaycastReceiver> touchReceiver;  ///< may be null
  std::vector<Ref<PictureRenderer>> lights;
  bool on = false;
};

}  // namespace QX::Vesk::Quorra
