// Every place that is built, as a child finds it when the game is new. Each is a case of its own.
#include "ExistingPlaces.h"
#include "devtools/PlaceInspector.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/portals/ScenePortal.h"

namespace QX::Vesk::Core {
namespace {

struct PlacesTest : testing::TestWithParam<int> {
  bool registered = (RegisterGame(), true);
  Stage stage;
};

TEST_P(PlacesTest, OpensAndAllItsDoorsLeadBack) {
  ASSERT_NO_FATAL_FAILURE(GoTo(stage, GetParam()));
  EXPECT_EQ(Scenes::Active()->Name(), ItemTypeHelper::GetSceneName(GetParam()));
  for (auto* door : LocalSceneManager::Instance()->Owner().GetAllBelow<ScenePortal>())
    EXPECT_NE(door->TryGetTargetSceneAreaID(), "") << "nobody arrives who leaves by " << door->Name();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_P(PlacesTest, EverythingIsInReachOnEveryScreen) {
  for (Vec2 screen : {Vec2{1280, 720}, Vec2{1560, 720}, Vec2{1024, 768}}) {
    stage.Device().screen = screen;
    ASSERT_NO_FATAL_FAILURE(GoTo(stage, GetParam()));
    stage.Run(2);  // the buttons slide in
    EXPECT_EQ(PlaceInspector::LostThings(), std::vector<std::string>{}) << screen.x << " x " << screen.y;
  }
}

INSTANTIATE_TEST_SUITE_P(Built, PlacesTest, testing::ValuesIn(ExistingPlaces()), PlaceName);

}  // namespace
}  // namespace QX::Vesk::Core
