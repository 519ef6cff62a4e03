#include "game/core/world/SceneSoundPlayer.h"

#include "../items/ItemTest.h"

namespace QX::Vesk::Core {
namespace {

using SceneSoundPlayerTest = ItemTest;

TEST_F(SceneSoundPlayerTest, APlaceIsSilentWhileItIsBuiltAndThenHasItsBackground) {
  stage.AddJson(R"({"name": "Sounds", "children": [{"name": "List", "SoundList": {"sounds": ["sounds/AmbientGarden", "sounds/Clock"]}}],
                    "SceneSoundPlayer": {"autoInitialize": false, "soundLists": ["List"], "ambientSoundName": "AmbientGarden",
                                         "playAmbientOnInitialized": true}})");
  auto* sounds = Scenes::FindAny<SceneSoundPlayer>();
  sounds->Initialize();
  EXPECT_TRUE(SoundPlayer::AreSoundsMute());
  sounds->Play("Clock");  // something settles
  place->OnSceneInitialized();
  stage.Run(0.05f);
  EXPECT_TRUE(SoundPlayer::AreSoundsMute());
  stage.Run(1);
  EXPECT_FALSE(SoundPlayer::AreSoundsMute());
  EXPECT_FALSE(sounds->IsSoundPlaying("Clock"));
  EXPECT_TRUE(sounds->IsSoundPlaying("AmbientGarden"));

  sounds->PlaySceneAmbient();  // it plays already
  sounds->StopSceneAmbient();
  stage.Run(2);
  EXPECT_FALSE(sounds->IsSoundPlaying("AmbientGarden"));
  sounds->PlaySceneAmbient();
  EXPECT_TRUE(sounds->IsSoundPlaying("AmbientGarden"));
}

}  // namespace
}  // namespace QX::Vesk::Core
