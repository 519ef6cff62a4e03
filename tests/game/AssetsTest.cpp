#include <gtest/gtest.h>

#include "engine/data/Check.h"
#include "engine/play/Stage.h"
#include "game/Module.h"

TEST(AssetsTest, AreSound) {
  engine::Stage stage;
  QX::Vesk::RegisterGame();
  EXPECT_EQ(engine::CheckAssets(), std::vector<std::string>{});
}
