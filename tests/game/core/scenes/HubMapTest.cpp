/*
 * Runs the project's real map and checks that it can be used on wide and tall screens: which
 * places have signs, how the camera glides between islands, and how a tap leads into a place or
 * into another game. Tests open the map, set the camera rig or the screen size, send touches and
 * then read positions back. Screen points depend on where the camera is, so they have to be worked
 * out again after it moves. On a wide screen the islands lie 46 units apart, at x = 0, 46, 92 and
 * 138.
 */
#include "PlaceTest.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/platform/Input.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/MainUIButton.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/map/SharedOstrelCamera.h"
#include "game/core/scenes/map/SharedOstrelPortal.h"

namespace QX::Vesk::Core {
namespace {

/// The project's own map, with House1, House2 and a place of another game.
struct HubMapTest : PlaceTest {
  HubMapTest() {
    // Links the real map files into the test's assets. Paths that exist are skipped, because
    // create_symlink throws for them, and Restart comes last so that the game starts with the
    // links in place.
    for (auto* name : {"templates/map", "scenes/SharedOstrel.json", "scenes/SharedOstrel", "scenes/ShoppingQuorra.json"})
      if (!std::filesystem::exists(assets.path + name)) std::filesystem::create_symlink(Resources::ProjectFolder() + name, assets.path + name);
    Restart();
  }
  void OpenMap() {
    VeskLoader::LoadSharedOstrel();
    Arrive();
  }
  // Searches anew on each call, because a reloaded map has a new rig and a kept pointer would be
  // dead.
  static SharedOstrelCamera* Rig() { return Scenes::FindObject("/Map/CameraRig")->Get<SharedOstrelCamera>(); }
  static SceneObject* Place(const std::string& path) { return Scenes::FindObject("/Map/" + path, Inactive::Include); }
  // Aims 2 units above the portal's position. The point holds for the current camera and screen
  // only.
  Vec2 In(const std::string& path) { return stage.ScreenPoint(Place(path + "/Portal")->Position() + Vec3{0, 2, 0}); }
  void TapPlace(const std::string& path) { stage.Tap(In(path)); }
};

TEST_F(HubMapTest, OnlyExistingPlacesHaveASign) {
  OpenMap();
  struct { const char* place; bool open; } cases[]{{"Ostrel/House1", true}, {"Ostrel/School", false}, {"Quorra/ShoppingQuorra", true},
      {"Belvane/Beach", false}};
  for (auto& c : cases)
    for (auto* part : {"/Portal", "/Sign"}) EXPECT_EQ(Place(std::string(c.place) + part)->IsActive(), c.open) << c.place << part;
  EXPECT_TRUE(Place("Belvane/ComingSoon")->IsActive());
  // Places that don't exist yet must be left out quietly, without a message in the log.
  EXPECT_TRUE(stage.TakeLog().empty());
}

TEST_F(HubMapTest, TheMapOpensAtTheRunningGamesIsland) {
  OpenMap();
  EXPECT_NEAR(Rig()->Position().x, 0, 0.01f);
  Restart("Quorra");
  OpenMap();
  EXPECT_NEAR(Rig()->Position().x, 46, 0.01f);
}

TEST_F(HubMapTest, AnIslandsNameCanBeReadOnEveryScreen) {
  OpenMap();
  auto* name = Place("Ostrel/Title")->Get<PictureRenderer>();
  // These are a wide phone, a 4:3 tablet and a phone held upright. The title must fill more than a
  // sixth of the width, which is 90 pixels on the narrowest, and lie within the screen.
  for (Vec2 screen : {Vec2{1170, 540}, {960, 720}, {540, 1170}}) {
    stage.Device().screen = screen;
    Rig()->ResetZoomInState();
    stage.Run(0.1f);
    const Vec2 low = stage.ScreenPoint(name->WorldBounds().min), high = stage.ScreenPoint(name->WorldBounds().max);
    EXPECT_GT(high.x - low.x, screen.x / 6) << screen.x;
    EXPECT_GT(low.x, 0) << screen.x;
    EXPECT_LT(high.x, screen.x);
    EXPECT_LT(high.y, screen.y);
  }
}

TEST_F(HubMapTest, PlacesAreLargeEnoughOnPortraitScreens) {
  stage.Device().screen = {540, 1170};
  OpenMap();
  stage.Run(3.5f);  // until the new places have popped up
  // One index walks along the stop points, so the names must stand in the same order as
  // cameraStopPoints.
  for (int island = 0; auto* name : {"Ostrel", "Quorra", "Belvane", "Lurra"}) {
    Rig()->Owner().SetPosition(Rig()->cameraStopPoints[island++]->Position());
    stage.Step();
    std::vector<Bounds> doors;
    for (auto* portal : Place(name)->GetAllBelow<SharedOstrelPortal>(Inactive::Include)) {
      const SceneObject* place = portal->Owner().Parent();
      const Vec3 size = place->WorldScale(), foot = place->Position();
      // Takes each place as a box 4 units wide and 5 high that stands on its foot, scaled by the
      // place's size.
      const Vec2 low = stage.ScreenPoint(foot + Vec3(-2 * size.x, 0)), high = stage.ScreenPoint(foot + Vec3(2 * size.x, 5 * size.y));
      // The limit is 0.16 * 540, or about 86 pixels, so that a finger can hit the place. Below, 70
      // pixels at the top of the screen must stay free.
      EXPECT_GT(high.x - low.x, 0.16f * 540) << place->Path();
      EXPECT_TRUE(low.x > 0 && high.x < 540 && low.y > 0 && high.y < 1100) << place->Path();
      for (auto& other : doors) EXPECT_FALSE(other.Overlaps({Vec3(low), Vec3(high)})) << place->Path();
      doors.push_back({Vec3(low), Vec3(high)});
    }
    // Keeps the test from passing without having looked at any places.
    EXPECT_GE(doors.size(), 5u);
  }
  const float portrait = Rig()->Position().x;
  // The rig still stands at the last island, so dragging to the right leads back to the third,
  // whose place on a wide screen is 2 * 46 = 92.
  stage.Drag({100, 300}, {400, 300});
  stage.Run(1);
  EXPECT_LT(Rig()->Position().x, portrait);
  // When the screen is turned, the same island stays in view.
  stage.Device().screen = {1280, 720};
  stage.Run(0.2f);
  EXPECT_NEAR(Rig()->Position().x, 92, 0.01f);
}

/// The screen is turned while the view moves by itself.
TEST_F(HubMapTest, ATurnedScreenShowsAWholeIsland) {
  const auto turn = [&](Vec2 screen, const char* name) {
    stage.Device().screen = screen;
    stage.Run(0.2f);
    for (auto* portal : Place(name)->GetAllBelow<SharedOstrelPortal>(Inactive::Include)) {
      const Vec2 door = stage.ScreenPoint(portal->Position());
      EXPECT_TRUE(Rect(0, 0, screen.x, screen.y).Contains(door)) << portal->Path() << " at " << screen.x;
    }
  };
  Go(10100);
  VeskPlayerPrefsHelper::Instance().SaveFirstlyOpenShareMap(false);
  OpenMap();
  // Makes sure that the view is still far from its home island at 0, so that the screen really
  // turns during the automatic move.
  ASSERT_GT(Rig()->Position().x, 100);
  turn({540, 1170}, "Ostrel");
  for (const Vec2 screen : {Vec2{1280, 720}, {540, 1170}}) {
    const bool goesOn = screen.x > screen.y;
    stage.Drag({270, 20}, {goesOn ? 20.0f : 520.0f, 20}, 0.2f);
    // The glide to the next island takes longer than this, so the screen turns in the middle of
    // it.
    stage.Run(0.1f);
    turn(screen, goesOn ? "Quorra" : "Ostrel");
  }
}

TEST_F(HubMapTest, AReleasedMapGlidesToAnIsland) {
  OpenMap();
  // A view 720 pixels high shows 24.6 units, so 300 pixels are about 10 units and 700 about 24.
  // Halfway to the next island is 23, which is why a slow drag of 300 pixels falls back and one of
  // 700 goes on.
  struct { float from, pixels, still; float to; } cases[]{
      {0, -300, 0, 46},      // a fast swipe leads to the next island
      {46, 300, 0, 0},
      {0, -300, 0.3f, 0},    // if the finger rests before lifting, the view glides to the nearest island
      {0, -700, 0.3f, 46},
      {138, -500, 0, 138},   // there is no island further on
  };
  for (auto& c : cases) {
    Rig()->Owner().SetPosition(Vec3{c.from, 0, 0});
    stage.Press({800, 20});
    // A move takes one frame of 1/60 second, so the swipe lasts a sixth of a second and is still
    // fast when the finger lifts at once.
    for (int i = 1; i <= 10; ++i) stage.MoveTo({800 + c.pixels * i / 10, 20});
    stage.Run(c.still);
    stage.Release();
    stage.Run(1);
    EXPECT_NEAR(Rig()->Position().x, c.to, 0.01f) << c.from << ", swiped by " << c.pixels << " pixels, seconds of rest: " << c.still;
  }
}

TEST_F(HubMapTest, ASwipeWorksBehindTheFadingLoadingScreen) {
  Go(10100);
  VeskLoader::LoadSharedOstrel();
  ASSERT_TRUE(stage.RunUntil([] { return Here() == "SharedOstrel"; }));
  ASSERT_TRUE(stage.RunUntil([] { return Scenes::FindObject("/Loader/Background")->Get<PictureRenderer>()->color.a < 0.7f; }, 5));
  stage.Press({900, 20});
  // The 36 moves add up to 720 pixels, or 24.6 units, just beyond the halfway point of 23. If the
  // first three were lost behind the loading screen, the rest would fall short and the map would
  // glide back to 0.
  for (int i = 1; i <= 36; ++i) stage.MoveTo({900 - 20.0f * float(i), 20});  // 0.6 seconds
  stage.Run(0.3f);
  stage.Release();
  stage.Run(1);
  EXPECT_NEAR(Rig()->Position().x, 46, 0.01f);
}

TEST_F(HubMapTest, SignsOutOfViewWaitAtTheEdge) {
  OpenMap();
  stage.Run(1.2f);
  auto* sign = Place("Quorra/ShoppingQuorra/Sign");
  const float half = 12.3f * 1280 / 720, home = 46;
  // In the second case the view's right edge lies at 34, 12 units short of the sign's home, so the
  // sign waits at that edge in half size. At camera 0 the edge is 24 units away, which is too far,
  // and the sign stays at home in full size.
  struct { float camera, x, size; } cases[]{{46, home, 1}, {46 - half - 12, 46 - 12, 0.5f}, {0, home, 1}};
  for (auto& c : cases) {
    Rig()->Owner().SetPosition(Vec3{c.camera, 0, 0});
    stage.Step();
    EXPECT_NEAR(sign->Position().x, c.x, 0.01f) << c.camera;
    EXPECT_NEAR(sign->Child(0)->LocalScale().x, c.size, 0.01f) << c.camera;
  }
}

TEST_F(HubMapTest, ATappedPlaceIsEntered) {
  OpenMap();
  const Vec2 house = In("Ostrel/House2");
  stage.Drag(house, house - Vec2(400, 0));  // a drag moves the map, but opens no place
  stage.Run(1);
  stage.Press(In("Ostrel/House2"));
  // A touch that the system cancels must not count as a tap. The wait below would reveal a place
  // that opens by mistake.
  Input::CancelFingers();
  TapPlace("Ostrel/School");  // there is no such place yet
  stage.Run(1.5f);
  EXPECT_FALSE(VeskLoader::IsLoading());
  TapPlace("Ostrel/House2");
  stage.Run(0.3f);
  TapPlace("Ostrel/House1");  // ignored, as House2 was tapped first
  EXPECT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }, 1));
  Arrive();
  EXPECT_EQ(Here(), "House2");
}

/// When the screen is turned, the islands move, and the camera would zoom into the sea. So the screen turns white immediately.
TEST_F(HubMapTest, TurningTheScreenDuringAZoomShowsWhite) {
  Go(10200);
  OpenMap();
  TapPlace("Ostrel/House1");
  stage.Run(0.2f);
  // The zoom's own white must hardly have begun, or the checks below would not show that turning
  // the screen caused it.
  ASSERT_LT(Rig()->whiteMask->color.a, 0.1f);
  stage.Device().screen = {540, 1170};
  // Stops early when the map has been replaced, because the rig and its mask no longer exist then.
  for (int step = 0; step < 20 && Scenes::FindObject("/Map/CameraRig"); ++step) {
    stage.Step();
    const Rect view = Camera::Main()->View();
    const Bounds white = Rig()->whiteMask->WorldBounds();
    EXPECT_EQ(Rig()->whiteMask->color.a, 1) << step;
    EXPECT_TRUE(white.Contains(view.Min()) && white.Contains(view.Max())) << step;
  }
  Arrive();
  EXPECT_EQ(Scenes::Active()->Name(), "House1");
}

TEST_F(HubMapTest, TappingAnotherGamesPlaceStartsThatGame) {
  Go(10100);
  Put(Ball(), "Floor", {-4, -3});
  OpenMap();
  Rig()->Owner().SetPosition(Vec3{46, 0, 0});
  stage.Step();
  TapPlace("Quorra/ShoppingQuorra");
  const auto white = [] {
    const auto* background = Scenes::FindObject("/Loader/Background");
    return background ? background->Get<PictureRenderer>()->color.a : 0;
  };
  ASSERT_TRUE(stage.RunUntil([&] { return white() == 1; }, 3));
  const std::string animal = Scenes::FindObject("/Loader/Animal")->Get<PictureRenderer>()->picture->Name();
  // Ends when the white screen fades or the other game's place appears, whichever is first. The
  // next line then fails if the white was interrupted during the change of game.
  ASSERT_TRUE(stage.RunUntil([&] { return white() != 1 || Here() == "ShoppingQuorra"; }, 10));
  EXPECT_EQ(Here(), "ShoppingQuorra");
  EXPECT_EQ(VeskGameName::GameName(), Games::Quorra);
  EXPECT_EQ(stage.Device().AppId(), "org.vesk.quorra");
  // The new game's loader must continue with the same animal. Comparing nine characters allows for
  // a different picture of it.
  EXPECT_EQ(Scenes::FindObject("/Loader/Animal")->Get<PictureRenderer>()->picture->Name().substr(0, 9), animal.substr(0, 9));
  Arrive();
  int source = 0, target = 0;
  // The request has been used up, so it can't open the place a second time.
  EXPECT_FALSE(QXApplicationLinkerManager::HasPortal(source, target));

  GameStart::GoTo(Games::Ostrel, 10100);
  // Finding the ball on the floor shows that the save outlived the trip to the other game and
  // back.
  ASSERT_TRUE(stage.RunUntil([] { return BallIsOn() == "Floor"; }));
}

/// On the desktop, a menu offers the other games even while a place is loading.
TEST_F(HubMapTest, AnotherGameCanBeChosenAtAnyMoment) {
  for (const float moment : {0.0f, 0.3f, 1.2f, 2.0f, 2.6f, 3.5f}) {
    Restart();
    Scenes::Load("House1");
    GameStart::GoTo(Games::Ostrel);  // this game is already running
    VeskLoader::LoadSceneWithId(10200);
    stage.Run(moment);
    GameStart::GoTo(Games::Quorra);
    ASSERT_TRUE(stage.RunUntil([] { return VeskGameName::GameName() == Games::Quorra && Here() == "start"; }, 30)) << moment;
    EXPECT_FALSE(Scenes::FindObject("/Loader")) << moment;
  }
}

TEST_F(HubMapTest, OnlyKnownGamesAndPlacesAreOpened) {
  // Letter case in the address doesn't matter, and place 0 asks for the game alone. 10100 is
  // refused for quorra because it is a place of Ostrel, and the running game doesn't open itself.
  struct { const char* address; int place; bool opens; } cases[]{
      {"ORG.vesk.quorra", 20100, true}, {"org.vesk.quorra", 0, true}, {"org.vesk.quorra", 20300, false},
      {"org.vesk.quorra", 10100, false}, {"org.vesk.ostrel", 10100, false}, {"org.vesk.belvane", 0, false}, {"; rm -rf /", 0, false}};
  for (auto& c : cases) EXPECT_EQ(QXApplicationLinkerManager::TryOpenApplication(c.address, c.place), c.opens) << c.address << c.place;
}

TEST_F(HubMapTest, EarlyVisitsBeginAtTheNewestIsland) {
  Go(10100);
  VeskPlayerPrefsHelper::Instance().SaveFirstlyOpenShareMap(false);
  for (int visit = 0; visit < 4; ++visit) {
    VeskLoader::LoadSharedOstrel();
    ASSERT_TRUE(stage.RunUntil([] { return Here() == "SharedOstrel"; }));
    stage.Step();
    // The first three visits begin at the newest island, the fourth at home. The reload during the
    // first visit doesn't use one up, or the third would already begin at home.
    EXPECT_EQ(Rig()->Position().x > 100, visit < 3) << visit;
    Arrive();
    stage.Run(2);
    EXPECT_NEAR(Rig()->Position().x, 0, 0.01f);
    if (visit == 0) {  // a reloaded map mustn't begin at the newest island
      VeskLoader::ReloadCurrentScene(false);
      Arrive();
      EXPECT_NEAR(Rig()->Position().x, 0, 0.01f);
    }
    Go(10100);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
