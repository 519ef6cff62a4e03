// Every place that is built, as a child finds it when the game is new. Each is a case of its own.
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "devtools/GameCheck.h"
#include "devtools/RandomPlay.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

using Faults = std::vector<std::string>;

struct PlacesTest : testing::TestWithParam<int> {
  bool registered = (RegisterGame(), true);
  Stage stage;
};

TEST_P(PlacesTest, IsSoundOnEveryScreen) {
  for (Vec2 screen : GameCheck::Screens) {
    stage.Device().screen = screen;
    EXPECT_EQ(GameCheck::Place(GetParam()), Faults{}) << screen.x << " x " << screen.y;
  }
}

TEST_P(PlacesTest, RestlessFingersLoseAndBreakNothing) {
  for (int seed : {1, 2}) {
    Loop::Reset();
    VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(GetParam()));
    VeskLoader::LoadSceneWithId(GetParam());
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
    RandomPlay play({.seconds = 15, .seed = seed, .fingers = 1 + 2 * seed, .folder = stage.DataFolder()});
    while (!play.Step()) stage.Step();
    EXPECT_EQ(play.Faults(), Faults{}) << "seed " << seed;
  }
}

INSTANTIATE_TEST_SUITE_P(Built, PlacesTest, testing::ValuesIn(GameCheck::BuiltPlaces()),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

}  // namespace
}  // namespace QX::Vesk::Core
