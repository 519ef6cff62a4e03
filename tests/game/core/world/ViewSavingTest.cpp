/*
 * Checks that each place keeps its own view, even over a restart: the first place reopens at x =
 * 1, although the second opened at 0.
 */
#include "../scenes/PlaceTest.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(PlaceTest, APlaceOpensWhereTheViewWasLeft) {
  Go(10100);
  LocalSceneManager::Instance()->CameraController()->SetCameraPosition({1, 0});
  Go(10200);
  EXPECT_EQ(LocalSceneManager::Instance()->CameraController()->Position().x, 0);
  Restart();
  Go(10100);
  EXPECT_EQ(LocalSceneManager::Instance()->CameraController()->Position().x, 1);
}

}  // namespace
}  // namespace QX::Vesk::Core
