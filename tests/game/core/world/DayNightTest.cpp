/*
 * Drives the change between day and night in a small place and checks what it does to tagged
 * objects, the sun's position in the view, lamps and tints. Put() hangs objects under the place
 * before Open() starts it; then taps or direct calls on `sky` change the time. The change takes a
 * while, so the tests run the stage forward and look at the colours on the way or at the end.
 */
#include "ViewTest.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/VeskLight.h"
#include "game/core/world/VeskLightingController.h"

namespace QX::Vesk::Core {
namespace {

struct DayNightTest : ViewTest {
  SceneObject* Put(const char* json) {
    auto* object = stage.AddJson(json);
    object->SetParent(&place->Owner());
    return object;
  }
  DayNightController* sky = place->DayNightController();
};

TEST_F(DayNightTest, ATapSwitchesBetweenDayAndNight) {
  auto* stars = Put(R"({"name": "Stars", "tag": "Night", "PictureRenderer": {"picture": "sky/Moon"}})")->Get<Renderer>();
  auto* clouds = Put(R"({"name": "Clouds", "tag": "Day", "PictureRenderer": {"picture": "sky/CloudBig"}})")->Get<Renderer>();
  auto* owl = Put(R"({"name": "Owl", "tag": "Night"})");
  auto* window = Put(R"({"template": "rooms/Window", "name": "Window", "at": [-2, 0]})");
  Open();
  auto* view = window->Find("Night")->Get<Renderer>();  // the window has its own picture for the night
  // The owl has no renderer, so he is checked by his whole object being inactive, the others by
  // their renderers.
  EXPECT_TRUE(clouds->Enabled() && !stars->Enabled() && !owl->IsActive() && !view->Enabled());

  const Vec2 glass = stage.ScreenPoint(window->Position() + Vec3(0, 1));
  stage.Drag(glass, glass + Vec2(200, 0), 0.2f);  // a drag only scrolls the view
  EXPECT_EQ(sky->GetTimeState(), TimeState::Day);
  stage.Run(1);
  // Works out the point again for each tap, because the drag has scrolled the view and `glass` is
  // out of date.
  const auto tap = [&] { stage.Tap(stage.ScreenPoint(window->Position() + Vec3(0, 1))); };
  tap();
  // About half of the change: the night picture is half faded in, and the things of both times are
  // shown.
  stage.Run(1.2f);
  EXPECT_NEAR(view->color.a, 0.5f, 0.05f);
  EXPECT_TRUE(clouds->Enabled() && stars->Enabled() && owl->IsActive());
  tap();  // ignored during the transition
  stage.Run(1.2f);
  EXPECT_EQ(sky->GetTimeState(), TimeState::Night);
  EXPECT_TRUE(!clouds->Enabled() && view->color.a == 1);
  tap();
  stage.Run(2.4f);
  EXPECT_EQ(sky->GetTimeState(), TimeState::Day);
  EXPECT_TRUE(clouds->Enabled() && !stars->Enabled() && !owl->IsActive());
}

TEST_F(DayNightTest, TheSunStaysInViewInNarrowPlaces) {
  // A ground 40 units wide puts the sun at 0.225 of the view's width, one of 5 units at 0.2. The
  // tolerance of 0.01 is smaller than the gap of 0.025, so the two cases can't be confused.
  for (float width : {40.0f, 5.0f}) {
    Scenes::FindObject("Ground")->Get<BoxCollider2D>()->size = {width, 10};
    Open();
    stage.Run(0.1f);
    EXPECT_NEAR(camera->MainCamera->WorldToViewport(sky->Position()).x, width > 20 ? 0.225f : 0.2f, 0.01f) << width;
  }
}

TEST_F(DayNightTest, APlaceGetsDarkerWhenLampsGoOut) {
  const auto lamp = [&](const char* x, const char* on) {
    return Put((R"({"template": "furniture/FloorLamp", "name": "Lamp", "at": [)" + std::string(x) + R"(, 0], "VeskLight": {"on": )" + on + "}}").c_str());
  };
  auto* first = lamp("0", "true");
  lamp("3", "true");
  lamp("6", "false");
  auto* lantern = Put(R"({"template": "furniture/Lantern", "name": "Lantern", "at": [9, 0], "VeskLight": {"weight": 0}})")->Get<VeskLight>();
  Open();
  auto* day = Scenes::FindObject("Shade")->Get<Renderer>();
  auto* night = Scenes::FindObject("Dark")->Get<Renderer>();
  stage.Run(0.2f);
  // The expected shade is 0.7 times the share of lamps that are out: 1 of 3 gives 0.2333, and 2 of
  // 3 give 0.4667 after the tap. The lantern is off by day as well, but its weight of 0 keeps it
  // out of the count; otherwise 2 of 4 would give 0.35.
  EXPECT_NEAR(day->color.a, 0.2333f, 0.001f);
  stage.Tap(stage.ScreenPoint(first->Position() + Vec3(0, 1)));
  EXPECT_TRUE(first->Find("Off")->Get<Renderer>()->Enabled());
  EXPECT_FALSE(first->Find("Glow")->IsActive());
  stage.Run(1);
  EXPECT_NEAR(day->color.a, 0.4667f, 0.001f);
  EXPECT_FALSE(lantern->On());
  sky->OnTouch();
  EXPECT_TRUE(lantern->On());
  stage.Run(2.3f);
  // The same darkness has moved from the day's shade to the night's, and the lantern, now lit,
  // doesn't change it.
  EXPECT_NEAR(night->color.a, 0.4667f, 0.001f);
  EXPECT_EQ(day->color.a, 0);
}

TEST_F(DayNightTest, MoonlightLeavesFriendsAndLightsBright) {
  // `more` must close the renderer's brace itself. This lets it add fields of the object behind
  // it, such as the sign's tag.
  const auto paint = [&](const char* more) { return Put((R"({"name": "Piece", "PictureRenderer": {"picture": "sky/Moon", "color": "#ffffff80", )" + std::string(more) + "}").c_str())->Get<PictureRenderer>(); };
  auto* wall = paint(R"("sortingLayer": "Background"})");
  auto* sign = paint(R"("sortingLayer": "Background"}, "tag": "Bright")");
  auto* table = paint(R"("sortingOrder": 1}, "SortedRendererData": {})");
  auto* lantern = Put(R"({"template": "furniture/Lantern", "name": "Lantern"})")->Get<VeskLight>();
  auto* friendly = Make("Cat");
  friendly->Owner().SetParent(&place->Owner());
  sky->SetTimeState(TimeState::Night);
  Open();
  sky->SetTimeState(TimeState::Night);  // a repeated call must not darken anything more
  EXPECT_TRUE(lantern->On());
  EXPECT_LT(wall->tint.r, 0.5f);
  EXPECT_GT(wall->tint.b, wall->tint.r * 1.5f);
  // The table is darkened too, but less than the background.
  EXPECT_GT(table->tint.r, wall->tint.r);
  EXPECT_LT(table->tint.r, 1);
  EXPECT_EQ(sign->tint, White);
  EXPECT_EQ(friendly->Owner().Find("Body/Breath/Head/Skin")->Get<PictureRenderer>()->tint, White);
  sky->SetTimeState(TimeState::Day);
  EXPECT_EQ(wall->tint, White);
}

TEST_F(DayNightTest, APlaceWithoutLampsIsBright) {
  Open();
  // With no lamps, 0 of 0 are out, which must count as no shade at all.
  stage.Run(0.5f);
  EXPECT_EQ(Scenes::FindObject("Shade")->Get<Renderer>()->color.a, 0);
}

}  // namespace
}  // namespace QX::Vesk::Core
