/*
 * Plays through the title scene: its opening animation, the play button, update offers, the notice
 * about failed saving and the layout on several screen shapes. Begin restarts the game and loads
 * the start scene, and a test then usually waits until CanPlay turns true, which marks the end of
 * the opening. From there VeskLoader and Arrive lead into a place and back to the title.
 */
#include "PlaceTest.h"
#include "QXBase/QXBaseLanguage.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXUpdater/QXUpdater.h"
#include "engine/data/LetterCase.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "engine/ui/Elements.h"
#include "engine/ui/UIRect.h"
#include "game/core/scenes/QuitGameConfirmWindow.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/title/StartSceneLogoLocalizator.h"

namespace QX::Vesk::Core {
namespace {

struct TitleTest : PlaceTest {
  // A test may call this twice. The restart keeps what was stored, so the second opening knows
  // that it isn't the first.
  void Begin() {
    Restart();
    VeskPlayerPrefsHelper::ResetStatics();
    Scenes::Load("VeskGlobalStart");
    ASSERT_TRUE(stage.RunUntil([] { return Here() == "start"; }));
  }
  static bool CanPlay() { return Scenes::FindObject("PlayButton")->Get<Collider2D>()->Enabled(); }
  // Tap expects a point on the screen, so the button's position in the world is converted first.
  void TapPlay() { stage.Tap(stage.ScreenPoint(Scenes::FindObject("PlayButton")->Position())); }
};

TEST_F(TitleTest, OnlyTheFirstOpeningAnimationCantBeSkipped) {
  Begin();
  // The first opening must ignore this tap: the button is still off half a second later and comes
  // on without help within 4 more seconds.
  stage.Tap({600, 700});
  stage.Run(0.5f);
  EXPECT_FALSE(CanPlay());
  EXPECT_TRUE(stage.RunUntil(&CanPlay, 4));

  Begin();
  stage.Run(0.2f);
  EXPECT_FALSE(CanPlay());
  // In the second opening the same tap must enable the button at once, which is why no time passes
  // before the check.
  stage.Tap({600, 700});
  EXPECT_TRUE(CanPlay());
}

TEST_F(TitleTest, ThePlayButtonStartsTheGameOnce) {
  Begin();
  ASSERT_TRUE(stage.RunUntil(&CanPlay, 5));
  stage.Run(1);
  TapPlay();
  // The second tap must neither disturb nor repeat the start. Loading begins between 0.4 and 0.8
  // seconds after the taps.
  TapPlay();
  stage.Run(0.4f);
  EXPECT_FALSE(VeskLoader::IsLoading());
  EXPECT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }, 0.4f));
  Arrive();
  EXPECT_EQ(Here(), "House1");

  VeskLoader::LoadStartScene();
  Arrive();
  EXPECT_EQ(Here(), "start");
  EXPECT_TRUE(CanPlay());  // the opening animation isn't repeated
  TapPlay();
  EXPECT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }, 1));
}

TEST_F(TitleTest, UpdatesAreOfferedOnlyOnTheTitle) {
  Begin();
  auto* updater = SceneObject::Create("Updater");
  // The updater has to outlive the title, since the test goes on to a place and back with the same
  // one.
  updater->KeepAcrossScenes();
  updater->Add<Base::QXUpdater>()->Initialize();
  const auto hear = [] {
    Base::QXBaseEventAggregator::GetEvent<Base::OnUpdaterReceiveDataEvent>().Publish(R"({"core": {"title": "New", "appStoreUrl": "https://a"}})");
  };
  // Counts the messages shown on the device and clears them, so every call tells only of new
  // offers.
  const auto offers = [&] { return std::exchange(stage.Device().messages, {}).size(); };
  hear();
  EXPECT_EQ(offers(), 0) << "no update may be offered while the title still opens";
  ASSERT_TRUE(stage.RunUntil(&CanPlay, 5));
  stage.Run(1);
  EXPECT_EQ(offers(), 1);
  TapPlay();
  // This data arrives after the play button was tapped, so the offer has to wait through the
  // loading and the place until the title is shown again.
  hear();
  ASSERT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }, 2));
  Arrive();
  EXPECT_EQ(offers(), 0);
  VeskLoader::LoadStartScene();
  Arrive();
  stage.Step();
  EXPECT_EQ(offers(), 1);
}

TEST_F(TitleTest, TheTitleWarnsWhileNothingCanBeSaved) {
  assets.Link("templates/SaveNotice.json");
  Restart();
  Go(10100);
  // Moving the ball makes a change that is still to be saved when the folder becomes unusable.
  Put(Ball(), "Floor", {-4, -3});
  const std::string folder = stage.DataFolder() + "/shared", aside = stage.DataFolder() + "/aside";
  std::filesystem::rename(folder, aside);
  // A plain file now has the folder's name, so nothing can be written inside it.
  Files::Write(folder, "no folder");
  VeskLoader::LoadStartScene();
  Arrive();
  stage.Run(5);
  const auto* notice = Scenes::FindObject("SaveNotice");
  ASSERT_TRUE(notice);
  EXPECT_TRUE(notice->Find("Plate/Words")->Get<Label>()->text.ends_with(folder + "/"));

  // The file has to go first, as a folder can't be renamed onto an existing file.
  std::filesystem::remove(folder);
  std::filesystem::rename(aside, folder);
  stage.Run(4);
  EXPECT_FALSE(Scenes::FindObject("SaveNotice"));
  Restart();
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Floor");  // saved when the missing shared folder returned
}

TEST_F(TitleTest, APortraitScreenShowsAllFriendsAndTheLogo) {
  Begin();
  ASSERT_TRUE(stage.RunUntil(&CanPlay, 5));
  const float usualSize = Camera::Main()->size;
  const Vec2 usualScreen = stage.Device().screen;
  // The camera adapts to the new screen only as time passes, hence the short run after each change
  // of size.
  stage.Device().screen = {720, 1280};
  stage.Run(0.1f);
  const Rect view = Camera::Main()->View();
  for (const char* name : {"Cat", "Elephant", "Logo"})
    EXPECT_TRUE(view.Contains(Scenes::FindObject(name)->Position().XY())) << name;
  stage.Device().screen = {540, 1200};
  auto* question = Copy(*Resources::Load<Template>("UI/QuitGameConfirm"))->Get<QuitGameConfirmWindow>();
  question->PopOutDialogWindow();
  stage.Run(0.1f);
  const auto* window = question->Owner().Find("Window")->Get<UIRect>();
  // On a screen 540 wide, the whole window must lie between 0 and 540.
  EXPECT_GT(window->ScreenRect().Min().x, 0);
  EXPECT_LT(window->ScreenRect().Max().x, 540);
  std::string failure;
  EXPECT_TRUE(stage.RunScript("key Back\nwait 0.2", &failure)) << failure;
  EXPECT_FALSE(question->IsOnScreen());
  // Going back to the first screen must also restore the camera size, so nothing of the portrait
  // layout may stick.
  stage.Device().screen = usualScreen;
  stage.Run(0.1f);
  EXPECT_FLOAT_EQ(Camera::Main()->size, usualSize);
}

TEST_F(TitleTest, EveryTranslatedNameHasALogoThatFits) {
  for (auto* game : {"Belvane", "Lurra"}) assets.Link("texts/VeskGameNameData/" + std::string(game) + ".json");
  Begin();
  ASSERT_TRUE(stage.RunUntil(&CanPlay, 5));
  auto* shown = Scenes::FindObject("Logo")->GetBelow<PictureRenderer>();
  const auto plain = [](std::string name) {  // so that "Lurra-resort" equals "Lurra Resort"
    std::erase_if(name, [](char c) { return c == ' ' || c == '-'; });
    return LowerCase(name);
  };
  // One wide, one nearly square and one upright screen, because the logo's room depends on the
  // shape.
  for (Vec2 screen : {Vec2{1170, 540}, {960, 720}, {540, 1170}}) {
    stage.Device().screen = screen;
    stage.Run(0.1f);
    for (const std::string game : {"Ostrel", "Quorra", "Belvane", "Lurra"}) {
      const auto names = VeskGameNameDataLoader().Load(game).LocalisedTextDictionary;
      const auto* logos = Resources::Load<Template>("titles/Logo" + game)->Get<StartSceneLogoLocalizator>();
      for (auto& [language, name] : names) {
        shown->picture = logos->GetLogoData(language)->LogoSVG();
        const bool isEnglish = shown->picture == logos->GetLogoData(QXBaseLanguage::English)->LogoSVG();
        // The two sides must agree. A translated name that still shows the English logo fails, and
        // so does an untranslated name with a logo of its own.
        EXPECT_EQ(isEnglish, plain(name) == plain(names.at(QXBaseLanguage::English))) << game << " " << NameOf(language);
        const Bounds logo = shown->WorldBounds();
        const Rect view = Camera::Main()->View();
        // Both corners inside the view mean that the entire logo is inside, as both are upright
        // rectangles.
        EXPECT_TRUE(view.Contains(logo.min.XY()) && view.Contains(logo.max.XY())) << game << " " << NameOf(language) << " " << screen.x;
      }
    }
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
