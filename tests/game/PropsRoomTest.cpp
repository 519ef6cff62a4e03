// Tests the furniture of the props room with the play script that demonstrates it.
#include <gtest/gtest.h>

#include <regex>

#include "app/Modules.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "game/core/items/ItemSoundManager.h"

namespace {

// Each test starts in a newly loaded room and ends with a check of the whole log.
struct PropsRoomTest : testing::Test {
  engine::Stage stage;
  void SetUp() override {
    QX::Vesk::RegisterGame();
    ASSERT_TRUE(engine::Scenes::Load("PropsRoom"));
  }
  void Play(const std::string& name) {
    // A file that cannot be read becomes an empty text, which the next line turns into a failure.
    const std::string script = engine::Files::Read(engine::Resources::ProjectFolder() + "scripts/" + name).value_or("");
    ASSERT_FALSE(script.empty());
    std::string failure;
    EXPECT_TRUE(stage.RunScript(std::regex_replace(script, std::regex("\nscreenshot [^\n]*"), ""), &failure)) << failure;
  }
  /// Expects the warnings of two outdated components.
  void TearDown() override {
    // The log must match exactly, in this order, so one more warning from the room or a script
    // fails the test.
    EXPECT_EQ(stage.TakeLog(), (std::vector<std::string>{"Penguin is using DEPRICATED script ObjectTapHelper!",
                                                         "WARNING : DEPRICATED SCRIPT 'LastAddInFrontArea'"}));
  }
};

TEST_F(PropsRoomTest, AllFurnitureReacts) {
  Play("props.txt");
  // Goes on in the state that the script has left, and the last wait gives the tapped alarm time
  // to start ringing.
  ASSERT_TRUE(stage.RunScript("drag world:12,9.3 to world:19,9.3\nwait 1\ntap world:2.5,8.75\nwait 0.3"));
  EXPECT_TRUE(QX::Vesk::Core::ItemSoundManager::Instance()->IsSoundPlaying("AlarmRing"));
}

}  // namespace
