/*
 * Follows which tune sounds in Quorra and how loudly, by travelling between places and asking the
 * shared music player. A tune chosen by hand replaces that of the place, friends' instruments
 * silence both, and a volume set during the silence still counts afterwards.
 */
#include <algorithm>

#include "../../../HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/content/Quorra/Shared/QuorraMusicPlayer.h"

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

  // Takes the loudest source under the player that is playing, and gives 0 when all are silent.
  const auto volume = [] {
    float loudest = 0;
    for (auto* source : QuorraMusicPlayer::Instance()->Owner().GetAllBelow<SoundSource>())
      if (source->IsPlaying()) loudest = std::max(loudest, source->Volume());
    return loudest;
  };
  const float before = volume();
  QuorraMusicPlayer::Instance()->SetCurrentMusicVolume(0.1f);  // the dancing machine also does this
  // The volume given is a share of the tune's usual volume, so 0.1 leaves a tenth of it.
  EXPECT_NEAR(volume(), before / 10, 0.01f);
  QuorraMusicPlayer::Instance()->SetCurrentMusicVolume(1);
  EXPECT_FLOAT_EQ(volume(), before);

  SoundPlayer::onTuneAlone.Raise(true);  // as if friends began to play instruments
  stage.Run(2);
  QuorraMusicPlayer::Instance()->SetCurrentMusicVolume(0.5f);
  // The tune requested during the silence must wait, then start as soon as the friends stop.
  QuorraMusicPlayer::PlayLoadedSceneMusic();
  EXPECT_FALSE(Heard("BGM_ToyStoreStage") || Heard("BGM_ShoppingQuorra"));
  SoundPlayer::onTuneAlone.Raise(false);
  EXPECT_TRUE(Heard("BGM_ShoppingQuorra"));
  stage.Run(2);
  const float quiet = volume();
  QuorraMusicPlayer::Instance()->SetCurrentMusicVolume(1);
  EXPECT_FLOAT_EQ(quiet, volume() / 2) << "the music comes back as quiet as the dancing machine wants it";
  Go(20200);
  EXPECT_TRUE(Heard("BGM_ClothesStore"));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
