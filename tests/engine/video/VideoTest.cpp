/*
 * Plays a short film through VideoPlayer, with a texture for its pictures and a sound source
 * beside it, and checks that it ends with one event: OnEnd after a whole film, OnError for a
 * broken one. Open() starts the preparation, which goes on while the stage runs, so tests run the
 * stage before they call Play(). The fixture counts ends and collects errors for the tests to
 * compare.
 */
#include "engine/video/VideoPlayer.h"

#include <fcntl.h>
#include <gtest/gtest.h>
#include <sys/stat.h>
#include <unistd.h>

#include "engine/data/Files.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/play/Stage.h"
#include "engine/sound/Sound.h"

namespace engine {
namespace {

struct VideoTest : testing::Test {
  // Listens before Prepare(), so that no early error is missed. The player is returned unprepared.
  VideoPlayer* Open(const std::string& file) {
    auto* object = stage.Add("Film");
    object->Add<TextureRenderer>();
    object->Add<SoundSource>();
    auto* player = object->Add<VideoPlayer>();
    player->clip = std::make_shared<VideoClip>();
    player->clip->file = file;
    player->OnEnd.Add(this, &VideoTest::NoteEnd);
    player->OnError.Add(this, &VideoTest::NoteError);
    player->Prepare();
    return player;
  }
  void NoteEnd() { ++ends; }
  void NoteError(std::string error) { errors.push_back(error); }

  Stage stage;
  int ends = 0;
  std::vector<std::string> errors;
  const std::string film = Resources::ProjectFolder() + "videos/IntroEnglish.ogv";
};

TEST_F(VideoTest, AFilmPlaysToItsEnd) {
  auto* player = Open(film);
  EXPECT_FALSE(player->IsPrepared());
  player->Play();
  stage.Run(0.5f);
  ASSERT_TRUE(player->IsPrepared());
  EXPECT_FALSE(player->IsPlaying()) << "Play() should do nothing before the film is prepared";
  player->Play();
  stage.Run(1);
  const auto texture = player->Get<TextureRenderer>()->texture;
  ASSERT_TRUE(texture);
  EXPECT_EQ(texture->Height(), 720);
  EXPECT_TRUE(player->Get<SoundSource>()->IsPlaying());
  player->Pause();
  stage.Run(1);
  // Only the second of playing counts, not the paused one after it. The picture must also stay in
  // the same texture object.
  EXPECT_NEAR(player->Time(), 1, 0.05);
  EXPECT_EQ(player->Get<TextureRenderer>()->texture, texture);
  player->SetTime(3);
  player->Play();
  stage.Run(0.4f);
  // The film must still run at about 3.4 seconds and be over at about 3.8, so another film needs
  // other times here.
  EXPECT_EQ(ends, 0);
  stage.Run(0.4f);
  EXPECT_EQ(ends, 1);
  EXPECT_FALSE(player->IsPlaying());
  EXPECT_TRUE(errors.empty());
}

TEST_F(VideoTest, JumpingPastTheEndEndsTheFilm) {
  auto* player = Open(film);
  stage.Run(0.2f);
  player->Play();
  stage.Run(0.2f);
  player->SetTime(7);
  stage.Run(0.1f);
  EXPECT_EQ(ends, 1);
  EXPECT_TRUE(errors.empty());
}

TEST_F(VideoTest, AFilmThatBreaksMidwayRaisesAnError) {
  // The film's intact beginning lets it be prepared. The sound file joined to its end is what
  // breaks it while it plays, and this must not pass for a normal end.
  Files::Write(stage.DataFolder() + "/mixed.ogv", *Files::Read(film) + *Files::Read(Resources::ProjectFolder() + "sounds/ButtonPress.ogg"));
  auto* player = Open(stage.DataFolder() + "/mixed.ogv");
  stage.Run(0.2f);
  player->Play();
  ASSERT_TRUE(stage.RunUntil([&] { return ends > 0 || !errors.empty(); }, 6));
  ASSERT_EQ(errors.size(), 1u);
  EXPECT_FALSE(errors[0].empty());
  EXPECT_EQ(ends, 0);
}

TEST_F(VideoTest, FilesThatAreNoFilmRaiseAnError) {
  Files::Write(stage.DataFolder() + "/words.ogv", "once upon a time there was no film");
  Files::Write(stage.DataFolder() + "/cut.ogv", Files::Read(film)->substr(0, 3000));
  const std::string silent = stage.DataFolder() + "/silent.ogv";  // nothing can be read from it, as on a disk that doesn't respond
  mkfifo(silent.c_str(), 0600);
  // Opening a pipe only for reading would wait for a writer. Holding it open for both lets the
  // player open it, but reading then finds neither data nor an end, so the player has to give up
  // by itself.
  const int writer = open(silent.c_str(), O_RDWR);
  for (const std::string& file : {stage.DataFolder() + "/words.ogv", stage.DataFolder() + "/cut.ogv", std::string("/nowhere.ogv"), silent}) {
    auto* player = Open(file);
    stage.Run(0.2f);
    EXPECT_FALSE(player->IsPrepared());
    // Empties the list as it is checked, so each file must raise exactly one error of its own.
    EXPECT_EQ(std::exchange(errors, {}).size(), 1u) << file;
  }
  close(writer);
}

}  // namespace
}  // namespace engine
