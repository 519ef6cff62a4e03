/*
 * Plays the opening of the game on a simulated stage and checks what appears and when: the film or
 * the logo, the title, then the removal of the opening scene. The fixture's listeners append words
 * to `notes`, so one string shows which events came and in what order. Start() loads the scene,
 * and SecondsUntilTitle() then measures the time up to the title. The last test does without the
 * fixture, as it needs a new stage with another screen for each case.
 */
#include <gtest/gtest.h>

#include "QXBase/QXBase.h"
#include "QXBase/QXDeepLinker.h"
#include "QXBase/QXStarter.h"
#include "QXBase/proxies/QXBaseStarterProxyManager.h"
#include "QXBase/starter/QXStarterVideo.h"
#include "QXGameSettings/QXGameSettingsProxy.h"
#include "app/Modules.h"
#include "engine/data/Preferences.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"
#include "engine/time/Time.h"
#include "engine/video/VideoPlayer.h"

namespace QX::Base {
namespace {

/// Runs the real start of the game, up to its title.
struct StarterTest : testing::Test {
  StarterTest() { QX::Vesk::RegisterGame(); }
  void Start() {
    // The listeners have to be added before the scene is loaded, or an early event would be
    // missing from `notes`.
    auto& manager = QXBaseStarterProxyManager::Instance();
    manager.OnIntroComplete.Add(this, &StarterTest::NoteIntro);
    manager.OnReleaseStart.Add(this, &StarterTest::NoteRelease);
    Scenes::Load("QXStarter");
    stage.Step();
  }
  void NoteIntro() { notes += "intro "; }
  void NoteRelease() { notes += "release "; }
  void NoteGone() { notes += "gone "; }
  static bool IsTitleThere() { return Scenes::Find("start"); }
  float SecondsUntilTitle() {
    const double from = Time::Now();
    // The ASSERT macros can't be used in a function that returns a value. After a timeout the
    // result is about 12, so the callers' range checks fail as well.
    EXPECT_TRUE(stage.RunUntil(&IsTitleThere, 12));
    return float(Time::Now() - from);
  }

  Stage stage;
  std::string notes;
};

TEST_F(StarterTest, TheTitleFollowsTheFilm) {
  Start();
  EXPECT_TRUE(stage.RunUntil([] { return QXBaseStarterProxyManager::Instance().IsShowingIntro(); }, 0.5f));
  EXPECT_NEAR(SecondsUntilTitle(), 3.8f, 0.3f);
  EXPECT_FALSE(QXBaseStarterProxyManager::Instance().IsShowingIntro());
  EXPECT_EQ(notes, "intro ");

  // The same listener is added twice, yet the final notes contain "gone " once: AddOnce must
  // ignore the duplicate.
  QXStarter::OnReleaseComplete.AddOnce(this, &StarterTest::NoteGone);
  QXStarter::OnReleaseComplete.AddOnce(this, &StarterTest::NoteGone);
  Ref<QXStarter> starter = QXStarter::Instance();
  auto* second = SceneObject::Create("Second");
  // A second starter must neither replace the first one as Instance() nor take it along when it is
  // destroyed.
  second->Add<QXStarter>();
  stage.Step();
  Destroy(second);
  stage.Step();
  ASSERT_EQ(QXStarter::Instance(), starter);
  stage.RunUntil([&] { return starter->IsReleasePending(); }, 1);  // the title screen calls Release; a second call changes nothing
  starter->Release();
  stage.Run(1.5f);
  EXPECT_EQ(notes, "intro release ");
  EXPECT_TRUE(stage.RunUntil([] { return !Scenes::Find("QXStarter"); }, 0.5f));
  EXPECT_EQ(notes, "intro release gone ");
  EXPECT_FALSE(QXStarter::IsPresent());
  EXPECT_TRUE(Scenes::FindObject("StarterEvents"));
}

TEST_F(StarterTest, TheLogoReplacesTheFilmIfNecessary) {
  struct { const char* name; float seconds; void (*spoil)(); } cases[] = {  // `seconds`: when the film is disturbed
      {"films are switched off", 0, [] { QXBase::Instance().RuntimeCoreData.qxStarterData.showIntroVideo = false; }},
      {"the film is missing", 0, [] { Scenes::FindAny<QXStarterVideo>()->videoClipEnglish = nullptr; }},
      {"the game was paused during the film", 0.5f, [] { Loop::SetPaused(true); }}};
  for (auto& c : cases) {
    // The first case changes shared settings, which must not carry over to the next one.
    Loop::Reset();
    Scenes::Load("QXStarter");
    // With 0 seconds the film is spoiled before the first step after loading, so it never gets to
    // start.
    if (c.seconds > 0) stage.Run(c.seconds);
    c.spoil();
    stage.Step();
    Loop::SetPaused(false);
    // The measurement begins after the disturbance, so a film stopped at 0.5 s is still followed
    // by the whole 5.2 s of the logo.
    EXPECT_NEAR(SecondsUntilTitle(), 5.2f, 0.2f) << c.name;
  }
}

TEST_F(StarterTest, ATapSkipsTheFilm) {
  Start();
  stage.Run(1);
  stage.Tap({640, 360});
  // Without the tap, about 3.8 - 1 = 2.8 seconds would be left.
  EXPECT_LT(SecondsUntilTitle(), 0.5f);
}

TEST_F(StarterTest, TheFilmIsSilentIfSoundsAreOff) {
  for (bool on : {true, false}) {
    Loop::Reset();
    GameSettings::GameSettingsDataManager::SaveToggleState("SFX", on);
    Scenes::Load("QXStarter");
    stage.Step();
    auto* jingle = Scenes::FindAny<QXStarterVideo>()->videoPlayer->Get<SoundSource>();
    ASSERT_TRUE(stage.RunUntil([&] { return jingle->IsPlaying(); }, 1));
    // The sound plays in both cases and is only muted, so waiting for IsPlaying() works with
    // sounds off too.
    EXPECT_EQ(jingle->Mute(), !on);
  }
}

TEST_F(StarterTest, AWaitingLinkSkipsTheIntro) {
  Preferences::Set(QXDeepLinker::AccessPointKey, "testaccesspoint");
  QXBase::Instance();
  Loop::SetFocused(false);  // a change of focus must not use up the link
  Loop::SetFocused(true);
  Start();
  EXPECT_LT(SecondsUntilTitle(), 0.3f);
  EXPECT_TRUE(stage.RunUntil([] { return !QXDeepLinker::HasAccessPointData(); }, 2));
}

TEST(StarterFilmTest, TheFilmIsAStripOnPortraitScreens) {
  QX::Vesk::RegisterGame();
  // On 1080 x 1920 the strip is 0.815625 * 1920 = 1566 pixels high, with 177 pixels free above and
  // below. A wide screen is filled.
  struct { Vec2 screen; float y, height; } cases[] = {{{1080, 1920}, 0.0921875f, 0.815625f}, {{1560, 720}, 0, 1}};
  for (auto& c : cases) {
    Stage stage({.screen = {c.screen.y, c.screen.x}});
    Scenes::Load("QXStarter");
    stage.Step();
    stage.Device().screen = c.screen;  // the screen is turned during the film
    stage.Step();
    const auto& camera = *Scenes::FindAny<QXStarterVideo>()->videoCamera;
    const Rect viewport = camera.viewport;
    EXPECT_NEAR(viewport.y, c.y, 1e-5f);
    EXPECT_NEAR(viewport.height, c.height, 1e-5f);
    EXPECT_GT(camera.View().width, 12) << "the film should show the whole name";
  }
}

}  // namespace
}  // namespace QX::Base
