/*
 * Checks the language of play scripts: how spots turn into touches, how conditions are judged and
 * how failures are worded. A script's fingers arrive through Input, and the Ball component reacts
 * to them in its Update, as a game would. Scripts then read the ball's fields by the names that
 * Describe registers. Play returns the failure's text, which is empty if the script succeeded.
 */
#include "engine/play/Script.h"

#include <gtest/gtest.h>

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Physics2D.h"
#include "engine/platform/Input.h"
#include "engine/play/ScriptPlace.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

/// A ball that a finger can carry. It counts touches and notes its way.
class Ball : public Component {
  DESCRIBED(Ball, Component, "test.Ball")
 public:
  int touched = 0;
  std::vector<Vec2> way;
  std::string mood = "calm";
  void Update() override {
    // The checks follow the life of a touch: one that begins on the ball also moves it in the same
    // step, and one that ends moves it a last time before the ball lets go.
    for (auto& touch : Input::Touches()) {
      const Vec2 place = Camera::Main()->ScreenToWorld(touch.position).XY();
      if (touch.phase == TouchPhase::Began && Physics2D::PointQuery(place) == Get<Collider2D>()) {
        ++touched;
        finger = touch.finger;
      }
      if (touch.finger == finger) {
        Owner().SetPosition(place);
        way.push_back(place);
      }
      if (touch.finger == finger && touch.phase == TouchPhase::Ended) finger = -1;
    }
  }

 private:
  // The finger that carries the ball, or -1 if none does.
  int finger = -1;
};
void Ball::Describe(Description& d) {
  Component::Describe(d);
  d("touched", touched)("mood", mood)("way", way);
}

class ScriptTest : public ::testing::Test {
 protected:
  ScriptTest() {
    stage.AddCamera();
    SceneObject* object = stage.Add("Ball", {2, 1, 0});
    object->Add<CircleCollider2D>();
    ball = object->Add<Ball>();
    Script::SetOutputFolder(stage.DataFolder() + "/out");
  }
  std::string Play(std::string_view text) {
    std::string failure;
    stage.RunScript(text, &failure);
    return failure;
  }
  Stage stage;
  Ball* ball;
};

TEST_F(ScriptTest, FingersCanAimAtObjectsWorldAndScreen) {
  // The middle of the screen is (640, 360) and a unit has 72 pixels, so 396 is 36 pixels above the
  // middle, which is y = 0.5. The tap, the drag and the press each begin on the ball, so it counts
  // 3 touches.
  EXPECT_EQ(Play(R"(
    # by name, by path, in the world, on the screen
    tap Ball
    drag /Ball to world:-3,2 in 0.5
    expect Ball near -3,2
    expect Ball Ball.touched = 2
    press Ball finger 4
    move 50%,50% finger 4
    move 640,396 finger 4
    release finger 4
    expect Ball near 0,0.5
    expect Ball Ball.touched = 3)"), "");
  EXPECT_TRUE(Input::Touches().empty() || Input::Touches()[0].phase == TouchPhase::Ended);
}

TEST_F(ScriptTest, FingersOnlyReachObjectsThatACameraShows) {
  // A second camera draws another part of the world in front of the first camera's view. Some buttons are drawn like this.
  stage.Add("Eye", {0, 500, -10})->Add<Camera>()->depth = 5;
  // The ball is at (2, 1) as seen from the second camera, which gives the pixels 640 + 144 and 360
  // + 72.
  ball->Owner().SetPosition(Vec3(2, 501, 0));
  auto place = ScriptPlace::Parse("Ball").OnScreen();
  EXPECT_LT(Distance(place, {640 + 2 * 72, 360 + 72}), 1);
  ball->Owner().SetPosition(Vec3(100, 1, 0));
  EXPECT_EQ(Play("tap Ball"), "script:1: /Ball isn't on the screen, so no finger can touch it");
}

TEST_F(ScriptTest, TheSameScriptMovesFingersTheSameWay) {
  // The second drag returns the ball to its start at (2, 1), so both runs begin alike.
  const char* script = "drag Ball to world:-3,2 in 0.4\ndrag Ball to world:2,1";
  ASSERT_EQ(Play(script), "");
  const auto first = std::exchange(ball->way, {});
  ASSERT_EQ(Play(script), "");
  EXPECT_GT(first.size(), 40u);
  ASSERT_EQ(first.size(), ball->way.size());
  EXPECT_LT(Distance(first[10], ball->way[10]), 1e-4f);
}

TEST_F(ScriptTest, FailuresNameTheLineAndTheRealValue) {
  const struct { const char *line, *failure; } cases[]{
      {"expect Ball exists", ""},
      {"expect Ball active", ""},
      {"expect Ball Ball.mood = calm", ""},
      {"expect Ball Ball.mood != angry", ""},
      {"expect Ball angle < 1", ""},
      {"expect Ball position = [2,1,0]", ""},
      {"expect Cube gone", ""},
      {"expect Ball gone", "script:2: the condition isn't true: Ball exists"},
      {"expect Ball Ball.touched > 0", "script:2: the condition isn't true: Ball Ball.touched is 0"},
      {"expect Ball Ball.mood = angry", "script:2: the condition isn't true: Ball Ball.mood is \"calm\""},
      {"expect Ball Ball.size = 1", "script:2: /Ball has no Ball.size"},
      {"tap Cube", "script:2: there is no object Cube"},
      {"wait until Cube exists limit 0.1", "script:2: the condition didn't become true in time: there is no object Cube"},
      {"release", "script:2: finger 0 isn't pressed"},
      {"load Nowhere", "script:2: can't load the scene Nowhere"}};
  for (auto& c : cases) EXPECT_EQ(Play(std::string("wait 1 steps\n") + c.line + "\n"), c.failure) << c.line;
}

TEST_F(ScriptTest, InvalidLinesAreReportedBeforeTheScriptRuns) {
  const struct { const char *line, *why; } cases[]{
      {"jump", "there is no command \"jump\""},
      {"tap", "missing: a spot, such as an object or world:1.5,2"},
      {"tap world:1", "\"world:1\" should look like world:1.5,2"},
      {"tap Ball twice", "not understood: \"twice\""},
      {"drag Ball", "\"to\" is missing between the two spots"},
      {"edition ostrel", "\"edition\" must be the first command of the script"},
      {"wait soon", "\"soon\" is no number; expected: a number of seconds or steps"},
      {"key Any", "there is no key \"Any\""},
      {"log \"half", "a closing \" is missing"},
      {"screenshot ../x", "\"../x\" is no file name. It must not contain a slash or begin with a dot"},
      {"expect Ball mood is calm", "\"is\" is no comparison; there are =, !=, < and >"}};
  for (auto& c : cases) EXPECT_EQ(Play(std::string("tap Ball\n") + c.line), std::string("script:2: ") + c.why);
  // The first line is valid, yet its tap never happened: the whole script is checked before any of
  // it runs.
  EXPECT_EQ(ball->touched, 0);
}

TEST_F(ScriptTest, StateIsWrittenWithAllChildren) {
  stage.Add("Spot", {0, 0.5f, 0}, &ball->Owner());
  ASSERT_EQ(Play("state Ball ball"), "");
  auto state = Json::ReadFile(stage.DataFolder() + "/out/ball.json");
  ASSERT_TRUE(state);
  EXPECT_EQ((*state)["name"].Text(), "Ball");
  ASSERT_EQ((*state)["components"].Count(), 2);
  // Components keep the order in which they were added, so the ball comes after its collider.
  EXPECT_EQ((*state)["components"].Items()[1]["mood"].Text(), "calm");
  // The position is in the world: the ball's 1 plus the child's 0.5.
  EXPECT_EQ((*state)["children"].Items().at(0)["position"].Items()[1].Number(), 1.5);
}

TEST_F(ScriptTest, AScriptFailsIfTheGameQuitsFirst) {
  std::string error;
  auto script = Script::Parse("quit 3\ntap Cube", "s", &error);
  // Quitting ends the script at once. The tap on Cube, which doesn't exist, isn't reached, so no
  // failure is noted.
  EXPECT_FALSE(script->Step());
  EXPECT_EQ(script->ExitCode(), 3);
  EXPECT_EQ(script->Failure(), "");

  script = Script::Parse("wait 1\n", "s", &error);
  EXPECT_TRUE(script->Step());
  Loop::Quit();
  // Here the quit comes from outside the script, so the unfinished wait counts as a failure, with
  // exit code 1.
  EXPECT_FALSE(script->Step());
  EXPECT_EQ(script->Failure(), "s:1: the game ended before the script did");
  EXPECT_EQ(script->ExitCode(), 1);
}

}  // namespace
}  // namespace engine
