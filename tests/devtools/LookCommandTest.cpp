/*
 * Runs short scripts against an open place to test how commands find and reach things. A tap fails
 * if something else covers its target, and `look` moves the view until the target is free. Names
 * starting with "friend:" lead to characters and the objects below them.
 */
#include "../game/core/world/ViewTest.h"
#include "engine/play/ScriptPlace.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockButton.h"

namespace QX::Vesk::Core {
namespace {

using LookCommandTest = ViewTest;

TEST_F(LookCommandTest, LookMovesTheViewUntilNoButtonCoversTheThing) {
  Open();
  const Vec2 house = place->AnimalDock()->DockButton()->Position().XY();
  // The lamp sits 0.3 above the dock's button with a radius of 0.4, so it reaches over the
  // button's centre and is covered by it.
  stage.AddJson(R"({"name": "Lamp", "CircleCollider2D": {"radius": 0.4}, "QXRaycastReceiver": {}})")->SetPosition(house + Vec2{0, 0.3f});
  std::string failure;
  stage.RunScript("tap Lamp", &failure);
  EXPECT_NE(failure.find("/Lamp is covered by " + place->AnimalDock()->DockButton()->Path()), std::string::npos) << failure;
  stage.RunScript("look Lamp\ntap Lamp", &failure);
  EXPECT_EQ(failure, "");
  // The window lies in front of the dock, so the tap must work without a `look` before it.
  stage.AddJson(R"({"name": "Window", "Canvas": {"order": 90}, "children": [{"name": "Yes", "UIRect": {"anchorMin": [0.5, 0], "anchorMax": [0.5, 0], "anchoredPosition": [0, 50]}, "Image": {}, "Button": {}}]})");
  stage.RunScript("tap /Window/Yes", &failure);
  EXPECT_EQ(failure, "") << "a window in front of the dock's house should take the tap";
}

TEST_F(LookCommandTest, ScriptsFindFriendsByTheirNames) {
  Open();
  Make("Fox");
  auto& bear = Make("Bear")->Component::Owner();
  EXPECT_EQ(&FindForScript("friend:Bear"), &bear);
  EXPECT_EQ(&FindForScript("friend:Bear/Body"), bear.Find("Body"));
  EXPECT_FALSE(TryFindForScript("friend:Nobody"));
}

}  // namespace
}  // namespace QX::Vesk::Core
