// The furniture of the room of props, tried by the same script that shows it.
#include <gtest/gtest.h>

#include <regex>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "game/Module.h"
#include "game/core/items/ItemSoundManager.h"

TEST(PropsRoomTest, AllFurnitureAnswers) {
  engine::Stage stage;
  QX::Vesk::RegisterGame();
  const std::string script = engine::Files::Read(engine::Resources::ProjectFolder() + "scripts/props.txt").value_or("");
  ASSERT_FALSE(script.empty());
  ASSERT_TRUE(engine::Scenes::Load("PropsRoom"));
  std::string failure;
  EXPECT_TRUE(stage.RunScript(std::regex_replace(script, std::regex("\nscreenshot [^\n]*"), ""), &failure)) << failure;
  ASSERT_TRUE(stage.RunScript("drag world:12,9.3 to world:19,9.3\nwait 1\ntap world:2.5,8.75"));
  EXPECT_TRUE(QX::Vesk::Core::ItemSoundManager::Instance()->IsSoundPlaying("AlarmRing"));
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}
