// Sets the random player loose in every place there is.
#include "devtools/RandomPlay.h"

#include "ExistingPlaces.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace QX::Vesk::Core {
namespace {

struct RandomPlayTest : testing::TestWithParam<int> {
  // Members are built in the order they are declared, so RegisterGame() has already run when the
  // stage is constructed.
  bool registered = (RegisterGame(), true);
  Stage stage;
};

TEST_P(RandomPlayTest, NothingIsLostOrStuck) {
  ASSERT_NO_FATAL_FAILURE(GoTo(stage, GetParam()));
  for (int seed : {1, 2}) {
    // Seed 1 plays with 3 fingers and seed 2 with 5. Both use the same stage, with no new start
    // between them.
    RandomPlay play({.seconds = 15, .seed = seed, .fingers = 1 + 2 * seed, .folder = stage.DataFolder()});
    while (!play.Step()) stage.Step();
    EXPECT_EQ(play.Faults(), std::vector<std::string>{}) << "seed " << seed;
  }
  stage.TakeLog();
}

INSTANTIATE_TEST_SUITE_P(Places, RandomPlayTest, testing::ValuesIn(ExistingPlaces()), PlaceName);

}  // namespace
}  // namespace QX::Vesk::Core
