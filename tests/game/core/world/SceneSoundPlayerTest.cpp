/*
 * Checks that a place stays silent while it is built, that its ambient sound can be stopped and
 * started again, and that things brought from other places still find their sounds. The first test
 * goes through Initialize(), which mutes, and OnSceneInitialized(), after which the sound returns
 * with a short delay.
 */
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/SceneSoundPlayer.h"

#include "../items/ItemTest.h"

namespace QX::Vesk::Core {
namespace {

using SceneSoundPlayerTest = ItemTest;

TEST_F(SceneSoundPlayerTest, SoundsAreMutedWhileAPlaceIsBuilt) {
  stage.AddJson(R"({"name": "Sounds", "children": [{"name": "List", "SoundList": {"sounds": ["sounds/AmbientGarden", "sounds/Clock", "sounds/Fame"]}}],
                    "SceneSoundPlayer": {"autoInitialize": false, "soundLists": ["List"], "ambientSoundName": "AmbientGarden",
                                         "playAmbientOnInitialized": true}})");
  auto* sounds = Scenes::FindAny<SceneSoundPlayer>();
  sounds->Initialize();
  EXPECT_TRUE(SoundPlayer::AreSoundsMute());
  sounds->Play("Clock");  // a loop: OnSceneInitialized() keeps it playing
  sounds->Play("Fame");   // a short sound: OnSceneInitialized() stops it
  place->OnSceneInitialized();
  // The mute outlasts OnSceneInitialized(): it still holds after 0.05 seconds and has ended by
  // 1.05.
  stage.Run(0.05f);
  EXPECT_TRUE(SoundPlayer::AreSoundsMute());
  stage.Run(1);
  EXPECT_FALSE(SoundPlayer::AreSoundsMute());
  EXPECT_TRUE(sounds->IsSoundPlaying("Clock"));
  EXPECT_FALSE(sounds->IsSoundPlaying("Fame"));
  EXPECT_TRUE(sounds->IsSoundPlaying("AmbientGarden"));

  sounds->PlaySceneAmbient();  // mustn't start the sound a second time
  sounds->StopSceneAmbient();
  // Gives the ambient sound time to end after it was told to stop.
  stage.Run(2);
  EXPECT_FALSE(sounds->IsSoundPlaying("AmbientGarden"));
  sounds->PlaySceneAmbient();
  EXPECT_TRUE(sounds->IsSoundPlaying("AmbientGarden"));
}

TEST_F(SceneSoundPlayerTest, ThingsFromOtherPlacesKeepTheirSounds) {
  // This player is given no sound lists, so the sounds below have to come from somewhere else.
  place->soundPlayer = stage.AddJson(R"({"name": "Sounds", "SceneSoundPlayer": {}})")->Get<SceneSoundPlayer>();
  auto* candle = Thing("Candle", {0, 0});
  const int lit = PlaceSounds::Play("Beach_Candle", candle->Owner());
  // Play() gives a number for Stop(), or -1 if there is no such sound.
  ASSERT_NE(lit, -1);
  EXPECT_NE(PlaceSounds::Play("PetResort_Burrow_Open", candle->Owner()), -1);
  EXPECT_TRUE(place->SoundPlayer()->IsSoundPlaying("Beach_Candle"));
  PlaceSounds::Stop(lit, 0);
  stage.Run(0.1f);
  EXPECT_FALSE(place->SoundPlayer()->IsSoundPlaying("Beach_Candle"));
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
  EXPECT_EQ(PlaceSounds::Play("Nonsense", candle->Owner()), -1);
  // The log was empty just before, so its single entry comes from the unknown name.
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace QX::Vesk::Core
