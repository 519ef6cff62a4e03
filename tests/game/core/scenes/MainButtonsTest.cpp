/*
 * Plays the main buttons through a running stage: which ones show in a scene, the two presses that
 * confirm, the back key, the slide into view and the question before a new game. A test loads a
 * scene, presses by a tap or a key, lets stage time pass and then looks at the button, the loader
 * or the save files. Presses go through the screen or key input where the test is about input,
 * while the new game test confirms its button directly.
 */
#include <algorithm>
#include <cstdio>

#include "PlaceTest.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Input.h"
#include "engine/ui/Controls.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/parentslock/QXParentsLockYearOfBirthParentsLock.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/MainUIButton.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"

namespace QX::Vesk::Core {
namespace {

struct MainButtonsTest : PlaceTest {
  // PlaceTest links only the templates that its small edition needs, and the question before a new
  // game is built from this one.
  MainButtonsTest() { assets.Link("templates/QXGenericPopup.json"); }
  /// Returns the visible buttons: B for back, H for home, A for a new game, M for the map.
  static std::string Shown() {
    auto& ui = MainUI::Instance();
    std::string shown;
    // The letters follow the order of this list, not the places on the screen, so an expected text
    // must keep the order B, H, A, M.
    for (auto& [button, letter] : {std::pair{ui.backButton, 'B'}, {ui.homeButton, 'H'}, {ui.resetButton, 'A'}, {ui.sharedOstrelButton, 'M'}})
      if (button->InScreen()) shown += letter;
    return shown;
  }
  // The button's position is in world units and a tap needs screen units, so the interface's own
  // camera converts it.
  void Press(MainUIButton* button) { stage.Tap(Camera()->WorldToScreen(button->Position()).XY()); }
  static engine::Camera* Camera() { return Scenes::FindObject("/MainUI/Camera")->Get<engine::Camera>(); }
  void Back() {
    Input::SetKey(Key::Back, true);
    // One step with the key down and one with it up make a complete press. Without the second
    // step, a following call would look like one long press.
    stage.Step();
    Input::SetKey(Key::Back, false);
    stage.Step();
  }
};

TEST_F(MainButtonsTest, EachSceneHasItsOwnButtons) {
  assets.Write("scenes/SharedOstrel.json", R"({"objects": []})");
  assets.Write("scenes/Ostrel1.json", Assets::House("Ostrel1", R"("Floor")"));
  Restart();
  struct { const char *scene, *buttons; } cases[]{{"Ostrel1", "HM"}, {"House1", "BM"}, {"SharedOstrel", "B"}, {"start", "A"}};
  for (auto& c : cases) {
    Scenes::Load(c.scene);
    MainUI::Instance().Show();
    EXPECT_EQ(Shown(), c.buttons) << c.scene;
  }
  MainUI::Instance().Hide();
  EXPECT_EQ(Shown(), "");
}

TEST_F(MainButtonsTest, ASecondPressConfirms) {
  Go(10200);
  stage.Run(2.2f);
  auto* back = MainUI::Instance().backButton.Get();
  int confirmed = 0;
  struct Listener { int* count; void Hear() { ++*count; } } listener{&confirmed};
  back->OnButtonConfirmed.Add(&listener, &Listener::Hear);
  Press(back);
  EXPECT_TRUE(back->IsPressedOnce());
  EXPECT_TRUE(back->onceMore->IsActive());
  // Four seconds are enough for the hint to end. The first press is then forgotten, so two new
  // presses are needed and the count stays at 0 until the second.
  stage.Run(4);
  EXPECT_FALSE(back->onceMore->IsActive());
  Press(back);  // the hint has ended, so this is a first press again
  EXPECT_EQ(confirmed, 0);
  Press(back);
  EXPECT_EQ(confirmed, 1);
  EXPECT_TRUE(VeskLoader::IsLoading());
  // The scene is already loading, so a further press must not confirm again.
  Press(back);
  EXPECT_EQ(confirmed, 1);
  Arrive();
  EXPECT_EQ(Here(), "House1");
}

TEST_F(MainButtonsTest, TwoFingertipsCountAsOnePress) {
  Go(10200);
  stage.Run(2.2f);
  auto* back = MainUI::Instance().backButton.Get();
  const Vec2 at = Camera()->WorldToScreen(back->Position()).XY();
  stage.Press(at, 0);
  // The second finger lands 12 units beside the first while that is still down. Counted
  // separately, the two would confirm and start loading. The single press further down confirms,
  // which proves that the two fingers made exactly one first press.
  stage.Press(at + Vec2(12, 0), 1);
  EXPECT_TRUE(back->IsPressedOnce());
  stage.Release(0);
  stage.Release(1);
  EXPECT_FALSE(VeskLoader::IsLoading());
  Press(back);
  EXPECT_TRUE(VeskLoader::IsLoading());
}

TEST_F(MainButtonsTest, TheBackKeyPressesTheBackButton) {
  Go(10200);
  Back();
  EXPECT_FALSE(VeskLoader::IsLoading());
  Back();
  EXPECT_TRUE(VeskLoader::IsLoading());
}

TEST_F(MainButtonsTest, HidingAButtonStopsItsSlide) {
  Go(10200);
  stage.Run(1.3f);
  auto* back = MainUI::Instance().backButton.Get();
  MainUI::Instance().Hide();
  const float out = back->Position().y;
  // In the viewport, 1 is the upper edge, so the button must be out of view at once. The exact
  // comparison after two more seconds shows that no slide still moves it.
  EXPECT_GT(Camera()->WorldToViewport(back->Position()).y, 1.1f);
  stage.Run(2);
  EXPECT_EQ(back->Position().y, out);
}

TEST_F(MainButtonsTest, OnlyAGrownUpCanStartTheGameAnew) {
  QXParentsLockManager gate;
  gate.Initialize();
  Go(10100);
  // Moves the ball off its home and saves, so that a new game leaves a visible trace: the ball is
  // back on the shelf.
  Put(Ball(), "Floor", {-4, -3});
  LinkerGameGlobalManager::Instance().TrySaveGameState();
  Scenes::Load("start");  // only the title has the button for a new game
  const std::string before = Save();
  WriteAs("Quorra_End");
  // Opens the question, taps yes or no and types a year if the lock appears. A failed ASSERT
  // leaves only this lambda, so the test would go on with the next answer.
  auto answer = [&](bool yes, const char* yearOfBirth) {
    MainUI::Instance().resetButton->ConfirmButton();
    stage.Run(0.6f);
    EXPECT_FALSE(QXParentsLockManager::IsActiveAndVisible());
    auto* question = Scenes::FindAny<Base::QXGenericPopupUI>();
    ASSERT_TRUE(question);
    stage.Tap((yes ? question->rightButton : question->leftButton)->Get<engine::UIRect>()->ScreenRect().Center());
    stage.Run(0.6f);
    auto* lock = Scenes::FindAny<Base::QXParentsLockYearOfBirthParentsLock>();
    ASSERT_EQ(lock != nullptr, yes);
    // Enters the year digit by digit, so "1985" gives 1, 9, 8 and 5. With the answer no there is
    // no lock, and the empty year keeps the loop from touching the null pointer.
    for (const char* digit = yearOfBirth; *digit; ++digit) lock->AddNumber(*digit - '0');
    stage.Run(1);
    // A lock that is still open would break the check at the start of the next answer.
    QXParentsLockManager::ForceClose();
    stage.Run(1);
  };
  answer(false, "");
  answer(true, "2024");
  EXPECT_EQ(Save(), before);
  EXPECT_EQ(Writer(), "Quorra_End");
  answer(true, "1985");
  EXPECT_EQ(Writer(), "Ostrel_End");  // tells other games which game has written the save
  Restart();
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Shelf");
}

}  // namespace
}  // namespace QX::Vesk::Core
