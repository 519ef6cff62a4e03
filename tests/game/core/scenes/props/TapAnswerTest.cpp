/*
 * Checks that furniture with a TapAnswer moves and sounds briefly when touched, and that a finger
 * dragging the view sets off only buttons.
 */
#include "game/core/scenes/props/TapAnswer.h"

#include "PropsTest.h"
#include "engine/drawing/PictureRenderer.h"

namespace QX::Vesk::Core {
namespace {

struct TapAnswerTest : PropsTest {
  SceneObject* Sofa(const std::string& motion) {
    auto* sofa = stage.AddJson(R"({"name": "Sofa", "PictureRenderer": {"picture": "furniture/SofaCoral"},
        "TapAnswer": {"motion": ")" + motion + R"(", "sound": "AnswerSoft"},
        "children": [{"name": "Toy", "at": [0, 0.5]}]})");
    stage.Step();
    return sofa;
  }
  // The picture has a nudge only while the answer runs, so its presence tells whether the piece
  // moves.
  static bool Moves(SceneObject* piece) { return piece->Get<PictureRenderer>()->nudge.has_value(); }
};

TEST_F(TapAnswerTest, TouchedFurnitureMovesAndSoundsForAMoment) {
  auto* sofa = Sofa("Squash");
  // Kept for comparison, as the nudge may shift only the sofa's picture and not its children.
  const Vec3 toy = sofa->Find("Toy")->Position();
  stage.Press(At({0, 0.8f}));
  stage.Run(0.1f);
  EXPECT_TRUE(Moves(sofa));
  EXPECT_TRUE(Heard("AnswerSoft"));
  EXPECT_EQ(sofa->Find("Toy")->Position(), toy) << "things on the sofa must not move";
  stage.Release();
  stage.Run(1);
  EXPECT_FALSE(Moves(sofa));
}

TEST_F(TapAnswerTest, OnlyButtonsReactWhenAFingerDragsTheView) {
  for (const bool isButton : {false, true}) {
    auto* piece = Sofa(isButton ? "Press" : "Sway");
    stage.Press(At({0, 0.8f}));
    stage.Step();
    // Sliding 0.8 units turns the touch into a drag of the view, which "Press" must survive and
    // "Sway" must not.
    stage.MoveTo(At({0.8f, 0.8f}));
    stage.Run(0.1f);
    EXPECT_EQ(Moves(piece), isButton);
    stage.Release();
    Destroy(piece);
    stage.Step();
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
