#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {
namespace {

using PetStoreTest = ShopTest;

TEST_F(PetStoreTest, PlaysThrough) {
  Restart("Quorra");
  Play("petstore");
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(PetStoreTest, FeedsAPet) {
  Restart("Quorra");
  Play("petfood");
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(PetStoreTest, SwitchAndLanternsWorkTheSameLight) {
  Restart("Quorra");
  EXPECT_TRUE(stage.RunScript("load PetStore\nwait 1"));
  const auto lit = [] { return Scenes::FindObject("LightSwitch")->Find("On")->IsActive(); };
  auto* sounds = LocalSceneManager::Find()->soundPlayer.Get();
  EXPECT_FALSE(sounds->IsSoundPlaying("General_Light_On"));  // not while the place is set up
  EXPECT_TRUE(stage.RunScript("tap LightSwitch"));
  EXPECT_FALSE(lit());
  EXPECT_TRUE(sounds->IsSoundPlaying("General_Light_Off"));
  EXPECT_TRUE(stage.RunScript("tap world:24.4,9"));
  EXPECT_TRUE(lit());
  EXPECT_TRUE(sounds->IsSoundPlaying("General_Light_On"));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
