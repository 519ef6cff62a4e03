#include "PlaceTest.h"
#include "common/drag/QXDrag2D.h"

namespace QX::Vesk::Core {
namespace {

struct OpenPlaceTest : PlaceTest {
  void CutPower() {
    Restart();
    Go(10100);
    LinkerGameGlobalManager::Instance();
  }
  Vec2 OnBall() const { return stage.ScreenPoint(Ball()->Position()); }
};

TEST_F(OpenPlaceTest, APowerCutCostsAFewSecondsAndWhatIsHeldLiesWhereItLay) {
  CutPower();
  stage.Drag(OnBall(), stage.ScreenPoint({-4, -3}));
  stage.Run(16);
  CutPower();
  EXPECT_EQ(BallIsOn(), "Floor");

  const Vec3 before = Ball()->Position();
  stage.Press(OnBall());
  stage.MoveTo(stage.ScreenPoint({2, 2}));
  stage.Run(1);
  const Vec3 held = Ball()->Position();
  stage.Run(16);
  EXPECT_TRUE(Ball()->Drag()->IsDragging());
  EXPECT_LT(Distance(Ball()->Position(), held), 0.01f);
  CutPower();
  EXPECT_EQ(BallIsOn(), "Floor");
  EXPECT_LT(Distance(Ball()->Position(), before), 0.01f);
}

TEST_F(OpenPlaceTest, NothingIsWrittenWhereNobodyPlays) {
  CutPower();
  stage.Drag(OnBall(), stage.ScreenPoint({-4, -3}));
  const auto written = [&] {
    stage.Run(30);
    SaveDataManager::FinishCopy();
    return Save();
  };
  const std::string save = written();
  EXPECT_NE(save, "");
  EXPECT_EQ(written(), save);  // a new one would have another time in it
}

}  // namespace
}  // namespace QX::Vesk::Core
