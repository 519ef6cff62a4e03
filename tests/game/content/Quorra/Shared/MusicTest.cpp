#include "../../../HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"
#include "game/core/world/InstrumentMusicPlayer.h"

namespace QX::Vesk::Quorra {
namespace {

struct QuorraMusicTest : HomeTest {
  QuorraMusicTest() { Restart("Quorra"); }
  static bool Heard(const std::string& tune) { return QuorraMusicPlayer::Instance()->Get<SoundPlayer>()->IsSoundPlaying(tune); }
};

TEST_F(QuorraMusicTest, EachPlaceHasItsTuneUnlessFriendsPlay) {
  Go(20100);
  EXPECT_TRUE(Heard("BGM_ShoppingQuorra"));
  QuorraMusicPlayer::PlayMusic(MusicType::ToyStoreStage);
  stage.Run(2);
  EXPECT_TRUE(Heard("BGM_ToyStoreStage"));
  EXPECT_FALSE(Heard("BGM_ShoppingQuorra"));

  auto& friends = *InstrumentMusicPlayer::Instance();
  friends.OnInstrumentMusicStart();
  stage.Run(2);
  QuorraMusicPlayer::Instance()->SetCurrentMusicVolume(0.5f);
  QuorraMusicPlayer::PlayLoadedSceneMusic();
  EXPECT_FALSE(Heard("BGM_ToyStoreStage") || Heard("BGM_ShoppingQuorra"));
  friends.OnInstrumentMusicStop();
  EXPECT_TRUE(Heard("BGM_ShoppingQuorra"));
  Go(20200);
  EXPECT_TRUE(Heard("BGM_ClothesStore"));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
