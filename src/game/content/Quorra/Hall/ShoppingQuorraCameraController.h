#pragma once
#include "game/content/Prelude.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Quorra {

/// The camera of the shopping centre. Who comes in from the street is shown the top floor at first and later any one,
/// so that children find out how much there is; who comes back from a shop is where they were.
class ShoppingQuorraCameraController : public CameraController {
  DESCRIBED(ShoppingQuorraCameraController, CameraController, "QX.Vesk.Quorra.ShoppingQuorraCameraController")
 public:
  std::vector<Ref<SceneObject>> floorPoints;  ///< where the view begins, the lowest floor first
  std::vector<Ref<SceneObject>> uprightFloorPoints;  ///< the same for upright screens, which show less at once
  bool enableRandomFloor = true;

  void ApplySaveData(std::shared_ptr<SaveData> data) override;
};

}  // namespace QX::Vesk::Quorra
