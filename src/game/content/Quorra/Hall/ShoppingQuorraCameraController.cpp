/*
 * Chooses the floor where the view begins when the place is entered from one of two given scenes,
 * and counts these visits in the player's settings. All other cases, a reload among them, go to
 * CameraController with the saved data.
 */
#include "game/content/Quorra/Hall/ShoppingQuorraCameraController.h"

#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int VisitsToTopFloor = 2;
constexpr int TopFloor = 3;

bool ComesFromStreet() {
  if (VeskLoader::IsReload()) return false;  // when a place is reloaded, the view stays where it was
  return VeskLoader::PreviousSceneName == VeskLoader::sceneStart || VeskLoader::PreviousSceneName == VeskLoader::sceneSharedOstrel;
}

}  // namespace

void ShoppingQuorraCameraController::Describe(Description& d) {
  CameraController::Describe(d);
  d("floorPoints", floorPoints)("portraitFloorPoints", portraitFloorPoints)("enableRandomFloor", enableRandomFloor);
}

void ShoppingQuorraCameraController::ApplySaveData(std::shared_ptr<SaveData> data) {
  if (!enableRandomFloor || floorPoints.empty() || !ComesFromStreet()) return CameraController::ApplySaveData(data);
  auto& settings = VeskPlayerPrefsHelper::Instance();
  settings.SaveBelvaneQuorraOpenedTimes(settings.belvaneQuorraOpenedTimes + 1);
  // An aspect below 1 is higher than wide. Without portrait points, such a screen uses
  // `floorPoints` too.
  const bool isPortrait = MainCamera && MainCamera->Aspect() < 1 && !portraitFloorPoints.empty();
  const auto& points = isPortrait ? portraitFloorPoints : floorPoints;
  const int count = static_cast<int>(points.size());
  // The limit keeps the index within the list: four points give min(3, 3) = 3, two points give
  // min(3, 1) = 1.
  const int floor = settings.belvaneQuorraOpenedTimes <= VisitsToTopFloor ? std::min(TopFloor, count - 1) : Random::Range(0, count);
  if (SceneObject* point = points[floor]) SetCameraPosition(point->Position().XY(), floor);
  StartHere();
}

}  // namespace QX::Vesk::Quorra
