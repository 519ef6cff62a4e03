/*
 * Shows message windows and answers them through short scripts of taps and keys, then checks the
 * reported answer, which window gets the keys, and that the window fits on the screen.
 */
#include "engine/ui/MessageWindow.h"

#include <gtest/gtest.h>

#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"

using namespace engine;

namespace {

TEST(MessageWindowTest, MessagesAreAnsweredByTouchOrKeys) {
  Stage stage;
  // Back gives the last answer, or 0 without buttons. Enter alone takes the first of two, but
  // nothing when there are four. The first arrow or Tab only selects the first button: Right, then
  // Left, wraps around from 0 to 1.
  struct { std::vector<std::string> buttons; const char* script; int answer; } cases[] = {
      {{"Yes", "No"}, "tap Answer0", 0}, {{"Yes", "No"}, "tap Answer1", 1}, {{"Yes", "No"}, "key Enter", 0},
      {{"Yes", "No"}, "key Back", 1}, {{"Yes", "No"}, "key Right\nkey Left\nkey Enter", 1},
      {{"1", "2", "3", "Stop"}, "key Enter\ntap Answer2", 2}, {{"1", "2", "3", "Stop"}, "key Tab\nkey Tab\nkey Space", 1},
      {{"1", "2", "3", "Stop"}, "key Back", 3}, {{}, "key Back", 0}};
  for (auto& c : cases) {
    std::vector<int> answers;
    MessageWindow::Show("Title", "Text", c.buttons, [&](int answer) { answers.push_back(answer); });
    stage.Run(0.3f);
    std::string failure;
    EXPECT_TRUE(stage.RunScript(c.script, &failure)) << failure;
    stage.Step(2);
    // Comparing the whole list also catches a message that answers twice or not at all.
    EXPECT_EQ(answers, std::vector{c.answer}) << c.script;
    EXPECT_FALSE(stage.RunScript("expect Message exists"));
  }
}

TEST(MessageWindowTest, OnlyTheTopmostMessageGetsKeys) {
  Stage stage;
  std::string answers;
  // `name` is captured by value, as the loop variable is gone when the answer comes.
  for (char name : {'a', 'b'}) MessageWindow::Show("", "", {"OK"}, [&, name](int) { answers += name; });
  stage.RunScript("key Enter");
  EXPECT_EQ(answers, "b");
  stage.RunScript("key Back");
  EXPECT_EQ(answers, "ba");
}

TEST(MessageWindowTest, MessagesFitOnEveryScreen) {
  for (Vec2 screen : {Vec2{1560, 720}, {1024, 768}, {720, 1280}, {320, 180}}) {
    Stage stage({.screen = screen});
    std::string text;
    for (int i = 0; i < 60; ++i) text += "Worte ";
    MessageWindow::Show("Title", text, {"Yes", "No"}, {});
    stage.Run(0.5f);
    const Rect window = Scenes::FindAny<MessageWindow>()->Owner().Find("Window")->Get<UIRect>()->ScreenRect();
    EXPECT_TRUE(window.x >= 0 && window.y >= 0 && window.Max().x <= screen.x && window.Max().y <= screen.y) << screen.x;
  }
}

}  // namespace
