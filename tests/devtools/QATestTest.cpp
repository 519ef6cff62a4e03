/*
 * Tests the random player, which drags and taps things with fingers of its own, and the menu that
 * controls it. The fixture opens a place with a ball and sends the player's logs to the stage's
 * data folder. Tests set the speed and number of fingers before StartTest(), then run the stage
 * until the wanted drag or tap occurs.
 */
#include "devtools/QATest.h"

#include <filesystem>

#include "../game/core/scenes/PlaceTest.h"
#include "common/drag/QXDrag2D.h"
#include "common/touch/QXInput.h"
#include "devtools/QATestUIController.h"
#include "engine/ui/Controls.h"

namespace QX::Vesk::Core {
namespace {

struct QATestTest : PlaceTest {
  QATestTest() {
    Go(10100);
    std::filesystem::create_directories(assets.path + "templates/Managers");
    QATest::folder = stage.DataFolder() + "/";
    tester = stage.Add("Tester")->Add<QATest>();
  }
  // The order matters: the tester writes its log while being destroyed and needs `folder` for
  // that, so it is cleared afterwards.
  ~QATestTest() override {
    Loop::Reset();  // destroys `tester`, which then writes its log
    QATest::folder.clear();
  }
  std::vector<std::string> FilesBelow(const std::string& folder) const {
    std::vector<std::string> files;
    if (std::filesystem::exists(folder))
      for (auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.is_regular_file()) files.push_back(entry.path());
    // Directories are listed in no particular order, so sorting keeps the result stable.
    std::ranges::sort(files);
    return files;
  }
  Ref<QATest> tester;
};

TEST_F(QATestTest, FingersStartOneAfterAnotherAndMoveThings) {
  tester->SetMultiTouch(3);
  tester->SetDragSpeed(4);
  const Vec3 before = Ball()->Position();
  tester->StartTest();
  ASSERT_TRUE(tester->IsRunning());
  std::vector<size_t> atOnce;
  // Looks after 0.9 and after 1.05 seconds. The first finger starts between the two, and the
  // others must not start along with it although three are allowed.
  for (float pause : {0.9f, 0.15f}) { stage.Run(pause); atOnce.push_back(tester->CurrentDrags().size()); }
  EXPECT_EQ(atOnce, (std::vector<size_t>{0, 1}));
  EXPECT_EQ(tester->CurrentDrags()[0].touch->fingerId, -2);
  EXPECT_TRUE(stage.RunUntil([&] { return Distance(Ball()->Position(), before) > 1; }, 30));
}

TEST_F(QATestTest, SavingThePlaceStopsTheRandomPlayer) {
  // A slow drag, so that the ball is still held when the place is saved.
  tester->SetDragSpeed(0.1f);
  tester->StartTest();
  ASSERT_TRUE(stage.RunUntil([&] { return Ball()->Drag()->IsDragging(); }, 20));
  EXPECT_TRUE(LocalSceneManager::Instance()->SaveSceneData());
  EXPECT_FALSE(tester->IsRunning());
  EXPECT_EQ(QXInput::TouchCount(), 0);
  // Saving has to end the drag as well, so the ball must have landed on something instead of
  // staying in the air.
  EXPECT_NE(BallIsOn(), "");
  stage.Run(5);
  EXPECT_EQ(tester->CurrentDrags().size(), 0u) << "no finger should go on dragging";
}

TEST_F(QATestTest, ATapEndsWithinFiveSteps) {
  tester->SetInvolveTaps(true);
  tester->SetDragSpeed(0.01f);
  tester->StartTest();
  // Waits for a finger that taps, as the player picks its actions at random. The steps are counted
  // from then on.
  ASSERT_TRUE(stage.RunUntil([&] { return !tester->CurrentDrags().empty() && tester->CurrentDrags()[0].tap > 0; }, 60));
  int steps = 0;
  while (!tester->CurrentDrags().empty()) stage.Step(), ++steps;
  EXPECT_LE(steps, 5);
}

TEST_F(QATestTest, EachErrorIsSavedWithTheLinesBeforeIt) {
  tester->StartTest();
  for (int i = 0; i < 9; ++i) Log::Info("line " + std::to_string(i));
  Log::Error("something broke");
  const auto files = FilesBelow(stage.DataFolder() + "/QALogs");
  ASSERT_EQ(files.size(), 1u);
  EXPECT_NE(files[0].find("/Error0("), std::string::npos);
  const std::string text = Files::Read(files[0]).value();
  EXPECT_TRUE(text.starts_with("line 2\nline 3\n")) << text;
  EXPECT_NE(text.find("line 8\n\n\nsomething broke\n"), std::string::npos) << text;
  Destroy(tester);
  stage.Step();
  EXPECT_EQ(FilesBelow(stage.DataFolder() + "/QALogs").size(), 2u) << "the whole run should have a log, too";
  stage.TakeLog();
}

TEST_F(QATestTest, TheMenuSetsUpAndStartsTheRandomPlayer) {
  auto* menu = QATestUIController::Instance();
  ASSERT_TRUE(menu);
  auto& object = menu->Owner();
  menu->ToggleQAUI();
  EXPECT_TRUE(object.FindBelow("Panel")->IsActive());
  menu->GoToAutomationMenu();
  stage.Step();
  object.FindBelow("MultiTouch")->Get<Slider>()->Set(3);
  EXPECT_EQ(menu->Tester()->MultiTouch(), 3);
  EXPECT_EQ(object.FindBelow("MultiTouchText")->Get<Label>()->text, "MultiTouch : 3");
  menu->ToggleQATest();
  EXPECT_TRUE(menu->Tester()->IsRunning());
  EXPECT_EQ(object.FindBelow("Status")->Get<Label>()->text, "QA Test (Status : Running)");

  // Some settings only take effect after a restart, so changing them shows a button for that.
  auto* refresh = object.FindBelow("Refresh");
  EXPECT_FALSE(refresh->IsActive());
  object.FindBelow("Target")->Get<Dropdown>()->Set(5);
  EXPECT_TRUE(refresh->IsActive());
  object.FindBelow("FilterItems")->Get<Toggle>()->Set(true);
  auto* types = object.FindBelow("ItemTypes")->Get<Dropdown>();
  ASSERT_TRUE(types->Owner().IsActive());
  const int last = int(types->options.size()) - 1;
  // The options carry two characters in front of the type's name, which have to go before the
  // comparison.
  const std::string name = types->options[size_t(last)].substr(2);
  types->Set(last);
  ASSERT_EQ(menu->Tester()->TargetItemTypes().size(), 1u);
  EXPECT_EQ(menu->Tester()->TargetItemTypes()[0]->name, name);
  // Choosing an entry adds its type to the targets, then the list jumps back to its first entry,
  // ready for another choice.
  EXPECT_EQ(types->Value(), 0);
  // The chosen types take effect here. The ball is of another type, so nothing is left to play
  // with.
  menu->Refresh();
  EXPECT_TRUE(menu->Tester()->SceneItems().empty()) << "the ball isn't one of the chosen types";

  menu->Tester()->StopTest();  // also happens when a child leaves the place
  // The tester was stopped directly and not through the menu, so the menu must notice the change
  // by itself.
  EXPECT_EQ(object.FindBelow("Status")->Get<Label>()->text, "QA Test (Status : Disabled)");
}

}  // namespace
}  // namespace QX::Vesk::Core
