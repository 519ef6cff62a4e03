/*
 * Plays in real places with simulated fingers and checks where things end up, what the camera
 * shows and which sounds play. A test loads a place with Go, moves things with Drop, with presses
 * on the stage or with a script, and runs the stage long enough for the effects. Then it compares,
 * in many cases, the path of the area that holds a thing. Tests on saving go to another place or
 * restart, and look things up again afterwards. The tests that carry by finger share Try, which
 * frames the target in the view before it presses.
 */
#include "Faces.h"
#include "HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "engine/data/Asset.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/kinds/ItemBlot.h"
#include "game/core/items/kinds/ItemBlotPoolManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/VeskMusicPlayer.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(HomeTest, ThingsLandWhereAChildLetsThemGoAndStayThere) {
  Go(10100);
  Drop(Thing("Ball1"), {36.4f, 4.5f});
  Drop(Thing("Phone"), {15, 3.4f});
  Drop(Thing("Ball2"), {7.6f, 8.5f});
  Drop(Thing("Spoon"), {17, 2.4f});
  const std::vector<std::pair<const char*, std::string>> places{{"Ball1", "/House1/Downstairs"},
      {"Phone", "/House1/Downstairs/KitchenTable/Top"}, {"Ball2", "/House1/Upstairs/ToyBox/Inside"},
      {"Spoon", "/House1/Downstairs/KitchenTable/Top/Plate/Top"}};
  for (auto& [thing, area] : places) EXPECT_EQ(Holder(thing), area) << thing;
  const Vec3 ball = Thing("Ball1")->Position();
  // Leaving the place saves it, so after the restart the second check sees what the save brings
  // back and not the objects that were dropped above.
  Go(10700);
  Restart();
  Go(10100);
  for (auto& [thing, area] : places) EXPECT_EQ(Holder(thing), area) << thing << " after the restart";
  EXPECT_LT(Distance(Thing("Ball1")->Position(), ball), 0.01f);
}

/// A finger picks up something at `touched` and drops it at `letGo`. The finger holds a thing by its lower end, but a friend
/// by the spot that was touched.
struct CarryingTest : HomeTest {
  struct Case {
    const char* what;
    Vec2 touched, letGo;
    std::string holder;
    float letGoAt = 0.5f;  // where `letGo` is in the view, from 0 at the left to 1 at the right
  };
  void Try(const Case& c) {
    // Shifts the camera so that `letGo` appears at the wanted share of the width. With letGoAt =
    // 0.3 the camera stands 0.2 view widths to the right of the spot, which leaves the spot 0.3
    // widths from the left edge; 0.5 centres it.
    const float aside = (0.5f - c.letGoAt) * Camera::Main()->View().width;
    LocalSceneManager::Find()->CameraController()->SetCameraPosition({c.letGo.x + aside, c.letGo.y});
    stage.Run(1);
    auto* thing = PlaceInspector::ThingAt(c.touched);
    ASSERT_TRUE(thing) << c.what;
    stage.Press(stage.ScreenPoint(Vec3(c.touched)));
    // The finger first goes to a spot one unit above the target and then down to it. It rests 0.6
    // seconds at either, so the thing has time to follow before the release.
    for (const Vec2 spot : {Vec2{c.letGo.x, c.letGo.y + 1}, c.letGo}) {
      stage.MoveTo(stage.ScreenPoint(Vec3(spot)));
      stage.Run(0.6f);
    }
    stage.Release();
    stage.Run(1.2f);
    EXPECT_EQ(thing->HoldingArea() ? thing->HoldingArea()->Path() : "nowhere", c.holder) << c.what << ": " << thing->Name() << " at " << thing->Position().x << ", " << thing->Position().y;
  }
};

TEST_F(CarryingTest, ThingsAndFriendsDroppedNearATargetReachIt) {
  Go(10100);
  const std::string house = "/House1", shelf = house + "/Downstairs/Bookcase/Shelf";
  // The cases run one after the other in the same loaded place, so their order matters. The friend
  // for the pillow is picked up at {25, 7.9}, just above {25, 7.75}, where the case before let a
  // friend go. A failed ASSERT leaves Try but not this loop.
  for (auto& c : std::initializer_list<Case>{
           {"a book just below its shelf", {20.8f, 4}, {20.8f, 3.45f}, shelf + "1"},
           {"a book nearer to the second shelf", {20.8f, 4}, {20.8f, 3.2f}, shelf + "2"},
           {"a phone in front of a basket", {21, 2.2f}, {21.5f, 1.25f}, shelf + "4/Basket/Inside"},
           {"glasses over the mouth", {30.4f, 3.3f}, {30.95f, 1.4f}, house + "/Downstairs/Animal/Body/Breath/Head/Glasses"},
           {"a friend at the edge of the upper floor", {28.6f, 8}, {25, 7.75f}, house + "/Upstairs"},
           {"a friend whose face is on the pillow", {25, 7.9f}, {17.6f, 7.4f}, house + "/Upstairs/ParentsBed/Sleep"},
           {"a friend who is carried past the sofa", {30.95f, 1.5f}, {26, 1.45f}, house + "/Downstairs", 0.3f},
           {"a friend who is lifted by the head to the ceiling", {24.05f, 4.3f}, {30, 5.85f}, house + "/Downstairs"}}) Try(c);
}

TEST_F(CarryingTest, NoStainRunsIntoAShutCupboard) {
  Go(10100);
  int shut = 0;
  for (auto* area : Scenes::FindAll<ActionArea>()) {
    // Keeps just the areas that would take stains but aren't there at the moment, such as the
    // inside of a shut cupboard.
    if (area->IsThere() || !area->AcceptsStains()) continue;
    auto* stain = ItemBlotPoolManager::Instance().CreateBlot(area->Position().XY() + Vec2{0, 1}, area->Position().XY(), {1, 0, 0, 1});
    ASSERT_TRUE(stain);
    stage.Run(1);
    auto* holder = stain->Component::Owner().Parent() ? stain->Component::Owner().Parent()->Get<ActionArea>() : nullptr;
    // A stain may hang on nothing or on an area that is there. The message can use `holder`
    // because it is built on failure, and a null holder passes.
    EXPECT_TRUE(!holder || holder->IsThere()) << holder->Path();
    stain->ReturnItem();
    ++shut;
  }
  // Guards against a loop that found nothing: at least six shut areas must have been tried.
  EXPECT_GT(shut, 5);
}

TEST_F(CarryingTest, ThingsDroppedAtTheViewsEdgeStayThere) {
  Go(10100);
  const std::string house = "/House1";
  // The last value puts the target close to a side of the view. 0.06 is near the left edge; 0.94
  // moves the camera 0.44 view widths to the left of the spot, so that the spot lies near the
  // right edge.
  for (auto& c : std::initializer_list<Case>{
           {"a phone into a basket", {21, 2.2f}, {21.5f, 1.25f}, house + "/Downstairs/Bookcase/Shelf4/Basket/Inside", 0.06f},
           {"a friend onto the upper floor", {28.6f, 8}, {25, 7.75f}, house + "/Upstairs", 0.1f},
           {"a friend onto the floor", {30.95f, 1.5f}, {34, 1.45f}, house + "/Downstairs", 0.94f}}) Try(c);
}

TEST_F(CarryingTest, TheViewMovesToAFriendWhoLiesDown) {
  Go(10100);
  const std::string bed = "/House1/Upstairs/ParentsBed/Sleep";
  Try({"a friend at the foot of a bed", {28.6f, 8.6f}, {19.4f, 7.2f}, bed, 0.07f});
  auto* sleeper = Thing((bed + "/Animal").c_str());
  ASSERT_TRUE(sleeper);
  EXPECT_GT(SeenPartOfFace(*sleeper->AsAnimal()), 0.5f);

  // One finger holds the sleeper while another one scrolls the view. After the release, the view must not jump back.
  const auto view = [] { return LocalSceneManager::Instance()->CameraController()->Position().x; };
  const float before = view();
  stage.Press(stage.ScreenPoint(sleeper->AsAnimal()->GlassesArea()->Transform().Position()), 4);
  stage.Run(0.3f);
  // Pulling from 80% to 30% of the width draws the view to the right, hence the larger x below.
  ASSERT_TRUE(stage.RunScript("drag 80%,97% to 30%,97% in 0.4\nwait 1"));
  const float pulled = view();
  EXPECT_GT(pulled, before + 5);
  stage.Release(4);
  stage.Run(1.5f);
  EXPECT_NEAR(view(), pulled, 0.3f);
}

TEST_F(CarryingTest, FriendsLedAlongTheGroundStayOnTheirStorey) {
  Restart("Quorra");
  ASSERT_TRUE(stage.RunScript("load ShoppingQuorra\nwait 1"));
  auto& camera = *LocalSceneManager::Find()->CameraController();
  camera.SetCameraPosition({30, 43});
  stage.Run(0.5f);
  auto* hippo = PlaceInspector::ThingAt({28.3f, 38.9f});
  ASSERT_TRUE(hippo);
  // The path is read before the walk, so the test asks for the same storey without naming it. The
  // finger rises by just 0.3 units on its way, from 38.9 to 39.2.
  const std::string ground = hippo->HoldingArea()->Path();
  ASSERT_TRUE(stage.RunScript("press world:28.3,38.9\nmove world:32,39.2 in 3\nwait 0.5\nrelease\nwait 2"));
  EXPECT_EQ(hippo->HoldingArea()->Path(), ground);
}

TEST_F(CarryingTest, ThingsDroppedOverACartFallIntoIt) {
  Go(10400);
  Try({"paper from the till", {12.3f, 3.7f}, {18.4f, 1.5f}, "/Supermarket/Floor/BabyShoppingCart/Inside"});
}

TEST_F(CarryingTest, StairsTakeFriendsWhoseFaceIsOnTheArrow) {
  Go(10200);
  Try({"a friend whose feet are below the first step", {29, 8.9f}, {24.5f, 8.3f}, "/House2/Downstairs/Stairs/Down"});
}

TEST_F(HomeTest, TheViewFollowsAThingDraggedToTheEdge) {
  Go(10100);
  const auto view = [] { return Camera::Main()->Position().x; };
  const Vec2 ball = Thing("Ball1")->Position().XY() + Vec2{0, 0.3f};
  const float edge = 0.4f * Camera::Main()->View().width;
  // The ball lies 0.4 view widths to the right of the camera, which is 90% of the way across the
  // view. It is already near the edge, so the first check shows that a resting finger alone
  // doesn't scroll.
  LocalSceneManager::Find()->CameraController()->SetCameraPosition({ball.x - edge, Camera::Main()->Position().y});
  stage.Run(0.5f);
  const float before = view();
  stage.Press(stage.ScreenPoint(Vec3(ball)));
  stage.Run(0.5f);
  EXPECT_NEAR(view(), before, 0.01f) << "the view moved while the finger only rested on the ball";
  stage.MoveTo({1240, 290});
  stage.Run(0.8f);
  EXPECT_NEAR(view(), before, 0.01f) << "the view moved too soon: the child may just want to drop the ball at the edge";
  // The finger has now been at the edge for 2 seconds in all. Scrolling must start after the first
  // 0.8 seconds and have covered more than 2 units by now.
  stage.Run(1.2f);
  EXPECT_GT(view(), before + 2);
  stage.Release();
  stage.Run(1);
  const float after = view();
  stage.Run(1);
  EXPECT_NEAR(view(), after, 0.01f);
  EXPECT_EQ(Holder("Ball1"), "/House1/Downstairs");
}

TEST_F(HomeTest, ThingsHeldAtTheEdgeReachThePlacesEnd) {
  Go(10100);
  auto& camera = *LocalSceneManager::Find()->CameraController();
  const float height = Camera::Main()->Position().y;
  // A position far beyond the place is cut off at its end, so reading the camera back gives the
  // furthest x that it can reach.
  camera.SetCameraPosition({1000, height});
  stage.Run(0.5f);
  const float end = Camera::Main()->Position().x;
  camera.SetCameraPosition({Thing("Ball1")->Position().x - 4, height});  // so that the dock's button doesn't cover the ball
  stage.Run(0.5f);
  ASSERT_GT(end, Camera::Main()->Position().x + 5);
  stage.Press(stage.ScreenPoint(Thing("Ball1")->Position() + Vec3{0, 0.3f}));
  stage.MoveTo({1240, 290});
  stage.Run(10);
  EXPECT_NEAR(Camera::Main()->Position().x, end, 0.1f);
  EXPECT_LT(Distance(Thing("Ball1")->Position().XY(), Camera::Main()->ScreenToWorld({1240, 290}).XY()), 1);
  stage.Release();
}

TEST_F(HomeTest, APresentOpensAtATapAndNotByBeingCarried) {
  Go(10100);
  auto* ball = Thing("Ball1");
  ball->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  std::string failure;
  ASSERT_TRUE(stage.RunScript("drag Ball1 to world:24.4,2 in 0.8\nwait 1.5", &failure)) << failure;
  EXPECT_TRUE(ball->IsWrapped());
  ASSERT_TRUE(stage.RunScript("tap Ball1\nwait 1.5", &failure)) << failure;
  EXPECT_FALSE(ball->IsWrapped());
}

TEST_F(HomeTest, TheWashingMachineOpensForClothesAndKeepsThemWhenShut) {
  const struct { int place; const char* machine; } houses[]{{10100, "/House1/Upstairs/WashingMachine"}, {10200, "/House2/Terrace/WashingMachine"}};
  for (auto& house : houses) {
    Go(house.place);
    const Vec2 machine = Scenes::FindObject(house.machine)->Position().XY(), window = machine + Vec2{0, 0.6f}, beside = machine + Vec2{1.5f, -0.5f};
    auto* coat = Copy(*Resources::Load<Template>("clothes/Costume8"))->Get<ItemDraggable>();
    coat->Initialize();
    Drop(coat, beside);
    LocalSceneManager::Show(machine);
    stage.Run(1);
    const auto carry = [&](Vec2 from, Vec2 to) {
      stage.Press(stage.ScreenPoint(Vec3(from)));
      // Moves in thirty small parts with a stage step before each, so the machine can react while
      // the coat approaches. At i = 15 the finger is halfway.
      for (int i = 1; i <= 30; ++i) stage.Step(), stage.MoveTo(stage.ScreenPoint(Vec3(from + (to - from) * (i / 30.0f))));
      stage.Run(0.4f);
      stage.Release();
      stage.Run(1.5f);
      return coat->HoldingArea()->Name();
    };
    EXPECT_EQ(carry(coat->Position().XY() + Vec2{0, 0.1f}, window), "Drum") << house.machine;
    stage.Run(1);
    EXPECT_EQ(carry(window, beside), "Drum") << house.machine << " should have shut and kept the coat";
  }
}

TEST_F(HomeTest, PlacesStaySilentUntilTheyHaveLoaded) {
  VeskLoader::LoadSceneWithId(10100);
  // Waits until the mute has been seen; otherwise the second wait could end before loading had
  // muted anything. One step after the sounds return, loading must be over.
  ASSERT_TRUE(stage.RunUntil([] { return SoundPlayer::AreSoundsMute(); }));
  ASSERT_TRUE(stage.RunUntil([] { return !SoundPlayer::AreSoundsMute(); }));
  stage.Step();
  EXPECT_FALSE(VeskLoader::IsLoading());
}

TEST_F(HomeTest, ThePlacesOwnMusicPlaysAfterAReturn) {
  const auto isHeard = [](IMusicPlayer* player) {
    return dynamic_cast<Component*>(player)->Get<SoundPlayer>()->IsSoundPlaying("BGM_Day");
  };
  Go(10200);
  ASSERT_TRUE(Scenes::FindObject("/House2/Upstairs/Animal")->Get<Animal>()->LeftHandArea()->ForceTriggerAction(Thing("Guitar")));
  stage.Run(3);
  EXPECT_FALSE(isHeard(VeskMusicPlayer::IMusicPlayerInsance())) << "the friend's new tune should replace the place's music";
  Go(10100);
  Go(10200);
  stage.Run(3);
  EXPECT_TRUE(isHeard(VeskMusicPlayer::IMusicPlayerInsance()));
}

TEST_F(HomeTest, EatenFoodIsBackAtTheNextVisit) {
  Go(10100);
  auto* bread = Thing("BreadBasket");
  const std::string home = Holder("BreadBasket");
  bread->HoldingArea()->InterruptAction(bread);
  auto* mouth = Scenes::FindObject("/House1/Downstairs")->GetBelow<ActionAreaAnimalMouth>();
  ASSERT_TRUE(mouth->TriggerAction(bread, false));  // the bread is still being chewed when the game is saved
  LocalSceneManager::Instance()->SaveSceneData();
  // Restarts without leaving the place, so the next visit depends on the save made while the
  // friend was chewing.
  Restart();
  Go(10100);
  EXPECT_EQ(Holder("BreadBasket"), home);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(HomeTest, ReturningFoodLiesBesideWhatTookItsPlace) {
  Go(10100);
  auto *bread = Thing("BreadBasket"), *sponge = Thing("WashingSponge");
  auto* rack = bread->HoldingArea();
  // Rack and spot are remembered before the bread is eaten, since the sponge then goes to this
  // very spot and the returning bread is compared with it.
  const Vec2 place = bread->Position().XY();
  dynamic_cast<ItemConsumable*>(bread)->Consume();
  sponge->HoldingArea()->InterruptAction(sponge);
  ASSERT_TRUE(rack->ForceTriggerAction(sponge, place));
  Go(10700);
  Go(10100);
  EXPECT_EQ(Holder("BreadBasket"), "/House1/Downstairs/Oven/Rack");
  EXPECT_NEAR(Thing("BreadBasket")->Position().y, place.y, 0.1f) << "the bread should lie at its old height";
  EXPECT_NE(Thing("BreadBasket")->Position().x, Thing("WashingSponge")->Position().x);
}

}  // namespace
}  // namespace QX::Vesk::Core
