/*
 * Checks when the game saves by itself while a place is open: after a change, during a drag, after
 * a failed write and when nothing happens. The tests drag the ball, let time pass, restart without
 * saving and look where the ball lies. As a restart keeps the files but not the running state,
 * only what reached the save file survives.
 */
#include "PlaceTest.h"
#include "common/drag/QXDrag2D.h"

namespace QX::Vesk::Core {
namespace {

struct OpenPlaceTest : PlaceTest {
  void CutPower() {
    Restart();
    Go(10100);
    // The result isn't needed; the call makes sure that the manager exists.
    LinkerGameGlobalManager::Instance();
  }
  /// Runs the game, and waits in each step until the save is written.
  void Wait(float seconds) {
    // The comma expression waits for the save and then yields false, so the run lasts the full
    // time.
    stage.RunUntil([] { return SaveDataManager::FinishCopy(), false; }, seconds);
  }
  Vec2 OnBall() const { return stage.ScreenPoint(Ball()->Position()); }
};

TEST_F(OpenPlaceTest, APowerCutLosesOnlyTheLastSeconds) {
  CutPower();
  stage.Drag(OnBall(), stage.ScreenPoint({-4, -3}));
  stage.Run(16);
  CutPower();
  EXPECT_EQ(BallIsOn(), "Floor");

  const Vec3 before = Ball()->Position();
  stage.Press(OnBall());
  stage.MoveTo(stage.ScreenPoint({2, 2}));
  // Gives the ball time to catch up with the finger before its held position is noted.
  stage.Run(1);
  const Vec3 held = Ball()->Position();
  stage.Run(16);
  EXPECT_TRUE(Ball()->Drag()->IsDragging());
  EXPECT_LT(Distance(Ball()->Position(), held), 0.01f);
  CutPower();
  EXPECT_EQ(BallIsOn(), "Floor");
  EXPECT_LT(Distance(Ball()->Position(), before), 0.01f);
}

TEST_F(OpenPlaceTest, ThingsThatFellDuringASaveAreSavedAgain) {
  // Shifts the drag by 0.3 seconds per round, so that in some round the ball falls while a save is
  // being written.
  for (float moment = 7; moment < 10; moment += 0.3f) {
    CutPower();
    stage.Run(moment);
    // Changes sides in each round, so an old save can't pass for the new one.
    const float x = Ball()->Position().x < 0 ? 4.0f : -4.0f;
    stage.Drag(OnBall(), stage.ScreenPoint({x, 3}));
    Wait(16);
    const Vec3 lies = Ball()->Position();
    CutPower();
    EXPECT_LT(Distance(Ball()->Position(), lies), 0.01f) << moment;
  }
}

TEST_F(OpenPlaceTest, AFailedSaveIsRepeated) {
  const std::string obstacle = Platform::Current().SharedFolder() + "savedata.json.tmp";
  for (const float rounds : {2, 3}) {
    CutPower();
    // A folder with the name of the temporary file keeps the save from being written until it is
    // removed.
    std::filesystem::create_directory(obstacle);
    const bool wasOnFloor = BallIsOn() == "Floor";
    // Moves the ball to the other area, so that success differs from what the previous round
    // saved.
    stage.Drag(OnBall(), stage.ScreenPoint(wasOnFloor ? Vec3{2, 1.2f} : Vec3{-4, -3}));
    Wait(10 * rounds);
    std::filesystem::remove(obstacle);
    Wait(11);
    CutPower();
    EXPECT_EQ(BallIsOn(), wasOnFloor ? "Shelf" : "Floor") << rounds;
  }
}

TEST_F(OpenPlaceTest, NothingIsSavedWhileNobodyPlays) {
  CutPower();
  stage.Drag(OnBall(), stage.ScreenPoint({-4, -3}));
  const auto written = [&] {
    stage.Run(30);
    SaveDataManager::FinishCopy();
    return Save();
  };
  const std::string save = written();
  EXPECT_NE(save, "");
  EXPECT_EQ(written(), save);  // no second save: its time stamp would differ
}

}  // namespace
}  // namespace QX::Vesk::Core
