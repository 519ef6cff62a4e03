// Tests must not depend on each other, so each game in a process must get the same random numbers.
#include <gtest/gtest.h>

#include <set>

#include "app/Modules.h"
#include "engine/math/Random.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {
namespace {

TEST(RepeatedPlayTest, EachGameGetsTheSameRandomNumbers) {
  RegisterGame();
  std::set<float> drawn;
  for (int game = 0; game < 2; ++game) {
    Stage stage;
    VeskGameName::SelectEdition("Quorra");
    EXPECT_TRUE(stage.RunScript("load PlayGround\nwait 13"));  // the wind chime rings for the first time after 10 seconds
    drawn.insert(Random::Value());
  }
  EXPECT_EQ(drawn.size(), 1u);
}

}  // namespace
}  // namespace QX::Vesk::Core
