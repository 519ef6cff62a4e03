#pragma once
#include "game/content/Prelude.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Quorra {

/// The camera of the shopping centre. When the child comes from the title or the map, the view begins on the top floor in the first
/// two visits, and later on a random floor. When she comes from a shop, it is where she left it.
class ShoppingQuorraCameraController : public CameraController {
  DESCRIBED(ShoppingQuorraCameraController, CameraController, "QX.Vesk.Quorra.ShoppingQuorraCameraController")
 public:
  std::vector<Ref<SceneObject>> floorPoints;  ///< the view's first position on each floor, the lowest floor first
  /// The same for portrait screens. May be empty.
  std::vector<Ref<SceneObject>> portraitFloorPoints;
  bool enableRandomFloor = true;

  void ApplySaveData(std::shared_ptr<SaveData> data) override;
};

}  // namespace QX::Vesk::Quorra
