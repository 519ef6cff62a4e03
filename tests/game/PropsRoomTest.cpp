// The furniture of the room of props, tried by the same script that shows it.
#include <gtest/gtest.h>

#include <regex>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "game/Module.h"

TEST(PropsRoomTest, AllFurnitureAnswers) {
  engine::Stage stage;
  QX::Vesk::RegisterGame();
  const std::string script = engine::Files::Read(engine::Resources::ProjectFolder() + "scripts/props.txt").value_or("");
  ASSERT_FALSE(script.empty());
  ASSERT_TRUE(engine::Scenes::Load("PropsRoom"));
  std::string failure;
  EXPECT_TRUE(stage.RunScript(std::regex_replace(script, std::regex("\nscreenshot [^\n]*"), ""), &failure)) << failure;
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}
