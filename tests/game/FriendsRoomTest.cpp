// Tests the open dock: a child puts friends into it and takes them out, and gives them things.
#include "HomeTest.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Quorra/Floor4/QuorraFloor4BalloonItem.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

// Moves a simulated finger over the open dock and checks where friends and things end up. Open()
// points the view at a spot and toggles the dock, Take() picks something up and brings it to a
// spot, and Carry() also drops it and waits until it has landed. Spots are shares of the screen,
// with y growing upward, so a low y such as 0.15 lies in the dock and 0.6 in the place above it.
// As Open() toggles, it must only be called while the dock is closed.
constexpr Vec2 Landscape{1280, 720}, Portrait{540, 1170};

struct FriendsRoomTest : HomeTest {
  static AnimalDock& Room() { return *LocalSceneManager::Find()->AnimalDock(); }
  // Gives null if there is no such thing or if it isn't a friend.
  static Animal* Friend(const std::string& path) { return dynamic_cast<Animal*>(Thing(path.c_str())); }
  void Open(Vec2 lookAt) {
    auto& view = *LocalSceneManager::Find()->CameraController();
    // The view is set before the dock opens, so the dock's friends appear around the spot that the
    // test uses.
    view.SetCameraPosition(lookAt);
    view.AlignCameraImmediately();
    Room().ToggleAnimalDock();
    stage.Run(1.5f);
  }
  // On a screen of 1280 by 720, the share {0.5, 0.15} is the pixel {640, 108}.
  Vec2 At(Vec2 share) const { return stage.Device().screen * share; }
  void Take(const ItemDraggable* thing, Vec2 share) {
    const auto* guest = dynamic_cast<const Animal*>(thing);
    // Friends are picked up by the face and things slightly above their position. What is carried
    // hangs from that point, so it ends up lower than the finger.
    const Vec2 from = stage.ScreenPoint(guest ? Vec3(guest->FacePosition()) : thing->Position() + Vec3{0, 0.2f}), to = At(share);
    stage.Press(from);
    // Moves in 30 small steps with a frame before each, so the game sees a drag and not a jump.
    // The last step lands exactly on the goal.
    for (int i = 1; i <= 30; ++i) stage.Step(), stage.MoveTo(from + (to - from) * (i / 30.0f));
    stage.Run(0.4f);
  }
  void Carry(const ItemDraggable* thing, Vec2 share) {
    Take(thing, share);
    stage.Release();
    stage.Run(1.2f);
  }
  // 0 is the left edge of the view and 1 the right edge. Values outside this range are out of
  // view.
  static float ShareOf(const ItemDraggable* thing) { return Camera::Main()->WorldToViewport(thing->Position()).x; }
};

TEST_F(FriendsRoomTest, HeldParcelsStayVisibleInTheDock) {
  Go(PostOffice);
  auto* penguin = Friend("/Postoffice/Floor/Animal:2");
  auto* parcel = Thing("/Postoffice/Floor/Ball1");
  ASSERT_TRUE(penguin && parcel && parcel->IsWrapped());
  ASSERT_TRUE(penguin->LeftHandArea()->ForceTriggerAction(parcel));
  Open(penguin->Position().XY());
  // The first spot is in the dock and the second in the place, so the parcel is checked on the way
  // in and on the way out.
  for (const Vec2 spot : {Vec2{0.4f, 0.2f}, {0.7f, 0.55f}}) {
    Carry(penguin, spot);
    EXPECT_EQ(AnimalDock::Holds(penguin), spot.y < 0.3f);
    EXPECT_TRUE(parcel->EffectManager()->Owner().IsActive()) << "the parcel's paper is hidden";
    EXPECT_TRUE(penguin->LeftHandArea()->Holds(parcel));
  }
  // The parcel must still react to a tap after both moves, and not only be visible.
  stage.Tap(stage.ScreenPoint(parcel->Get<Collider2D>()->WorldBounds().Center()));
  stage.Run(1);
  EXPECT_FALSE(parcel->IsWrapped());
}

TEST_F(FriendsRoomTest, NothingFallsThroughTheDockToTheStoreyBelow) {
  Go(House2);
  auto* cat = Friend("/House2/Upstairs/Animal");
  ASSERT_TRUE(cat);
  Open(cat->Position().XY());
  // The spots go down to the very bottom of the screen, where a drop is closest to the storey
  // below.
  for (const Vec2 spot : {Vec2{0.3f, 0.3f}, {0.5f, 0.08f}, {0.7f, 0}}) {
    Carry(cat, spot);
    EXPECT_TRUE(AnimalDock::Holds(cat)) << spot.y;
    Carry(cat, {0.6f, 0.6f});
    // Taken out again, the cat must stand on the upper floor and not on the one beneath it.
    EXPECT_EQ(cat->HoldingArea()->Path(), "/House2/Upstairs") << spot.y;
  }
  auto* box = Thing("/House2/Upstairs/BigBox");
  LocalSceneManager::Find()->CameraController()->SetCameraPosition(box->Position().XY());
  // The view isn't aligned at once here, so it gets a second to move to the box.
  stage.Run(1);
  for (const float height : {0.3f, 0.05f}) {
    Carry(box, {0.3f, height});
    EXPECT_GT(box->Position().y, PlaceEdges::View().min.y) << height;
  }
  auto* balloon = Copy(*Resources::Load<Template>("GameItems/Quorra/ShoppingQuorra/Balloon"))->Get<Quorra::QuorraFloor4BalloonItem>();
  // The balloon is made by the test and not by the place, so it has to be initialized here.
  balloon->Initialize();
  balloon->ChangeBalloonLevel(Quorra::BalloonLevelEnum::Big, true);
  // Puts the balloon in the middle of the view, where the finger can reach it.
  Drop(balloon, PlaceEdges::View().Center().XY());
  Carry(balloon, {0.3f, 0.2f});
  EXPECT_GT(balloon->Position().y, PlaceEdges::View().min.y) << balloon->HoldingArea()->Path();
}

TEST_F(FriendsRoomTest, ThingsDroppedByFriendsInTheDockStayInView) {
  Go(House2);
  auto* cat = Friend("/House2/Upstairs/Animal");
  auto *brick = Thing("/House2/Upstairs/BrickGreen"), *bear = Thing("ToyBear");
  ASSERT_TRUE(cat && brick && bear);
  // Both hands are filled, so the cat can take the brick only if it lets go of something.
  ASSERT_TRUE(cat->LeftHandArea()->ForceTriggerAction(bear) && cat->RightHandArea()->ForceTriggerAction(Thing("Robot")));
  Open({27, 12});
  Carry(cat, {0.56f, 0.15f});
  const Vec3 hand = cat->LeftHandArea()->Transform().Position();
  const auto* shelf = Scenes::FindObject("/House2/Gallery/BookWall/Shelf2")->Get<ActionAreaAttach>()->AreaCollider();
  // A shelf of the place has to lie behind the cat's hand. Without this overlap, the test wouldn't
  // show that the bear stays in view even there.
  ASSERT_TRUE(shelf->Contains({hand.x, cat->Position().y}));
  const Vec2 to = stage.ScreenPoint(hand - Vec3{0, 0.2f});
  // Carry() expects shares, so the pixel is divided by the size of the screen: 640 of 1280 gives
  // 0.5. This holds only while the device has the landscape screen.
  Carry(brick, {to.x / Landscape.x, to.y / Landscape.y});
  EXPECT_TRUE(cat->LeftHandArea()->Holds(brick));
  // The bear has made room for the brick and must still be above the lower edge of the view.
  EXPECT_GT(bear->Position().y, PlaceEdges::View().min.y);
}

/// A book is held to three spots of each friend, from the face down to the middle.
TEST_F(FriendsRoomTest, FriendsInTheDockTakeThingsHeldToThem) {
  Go(House1);
  auto* book = Thing("/House1/Downstairs/Bookcase/Shelf1/Book");
  ASSERT_TRUE(book);
  Open(book->Position().XY());
  const auto friends = Room().DockArea()->AnimalList();
  int takers = 0;
  for (auto* one : friends) {
    const auto& host = *one->AsAnimal();
    // Skips friends close to the edges of the view or beyond them. A share of 0.05 is skipped,
    // 0.15 is used.
    if (std::abs(ShareOf(one) - 0.5f) > 0.4f) continue;
    for (const float height : {0.95f, 0.75f, 0.5f}) {
      // The height runs from the friend's position at 0 to the face at 1. With the face 2 units
      // above the position, 0.75 is 1.5 units up.
      const Vec2 goal = stage.ScreenPoint(Vec3(Lerp(host.Position().XY(), host.FacePosition(), height)));
      Carry(book, {goal.x / Landscape.x, goal.y / Landscape.y});
      // It doesn't matter which part of the friend holds the book, only that it is somewhere below
      // this friend.
      EXPECT_TRUE(book->Component::Owner().IsBelow(&one->Component::Owner())) << height << ": " << book->Path();
      ++takers;
    }
  }
  // Six means two friends at three heights each. It keeps the test from passing when the loop has
  // skipped everybody.
  EXPECT_GE(takers, 6);
}

/// A friend in the dock is behind the balloon's string, but must not get the balloon.
TEST_F(FriendsRoomTest, BalloonsGoToTheFriendTheyAreHeldTo) {
  // The edition must be chosen before the place is opened.
  VeskGameName::SelectEdition("Lurra");
  Go(AmusementPark);
  const auto* ground = Scenes::FindObject("/AmusementPark/Ground");
  auto* balloon = ground->FindBelow("Balloon")->Get<ItemDraggable>();
  Open({balloon->Position().x - 2, 0});
  const auto friends = Room().DockArea()->AnimalList();
  const auto inView = [&](auto* one) { return std::abs(ShareOf(one) - 0.5f) < 0.3f; };
  // Needs at least one friend between 0.2 and 0.8 of the view's width, as the result is used
  // without a check.
  auto* guest = (*std::ranges::find_if(friends, inView))->AsAnimal();
  Carry(guest, {0.3f, 0.45f});
  // The list is read again, because the guest has left the dock by now.
  for (auto* below : Room().DockArea()->AnimalList()) {
    if (!inView(below)) continue;
    // Puts the guest straight above the right hand of the friend in the dock, so the balloon's
    // string hangs in front of that hand.
    Carry(guest, {Camera::Main()->WorldToViewport(below->AsAnimal()->RightHandArea()->Position()).x, 0.45f});
    const Vec2 chest = stage.ScreenPoint(Vec3(Lerp(guest->Position().XY(), guest->FacePosition(), 0.6f)));
    Carry(balloon, {chest.x / Landscape.x, chest.y / Landscape.y});
    EXPECT_TRUE(balloon->Component::Owner().IsBelow(&guest->Component::Owner())) << balloon->Path();
  }
}

TEST_F(FriendsRoomTest, FriendsDroppedOnTheDocksHouseEnterTheDock) {
  Go(PostOffice);
  auto* penguin = Friend("/Postoffice/Floor/Animal:2");
  Open(penguin->Position().XY());
  // All three heights are at the middle of the view, where the dock's button is.
  for (const float height : {0.52f, 0.47f, 0.4f}) {
    Carry(penguin, {0.5f, height});
    EXPECT_TRUE(AnimalDock::Holds(penguin)) << height;
    // Takes the penguin out beside the button, so that each round starts from the place.
    Carry(penguin, {0.35f, 0.6f});
    EXPECT_FALSE(AnimalDock::Holds(penguin));
  }
}

/// The dock's button, a small house, covers a friend's ears. That friend must not get the things.
TEST_F(FriendsRoomTest, ThingsDroppedOnTheDocksHouseLandOnTheFloor) {
  Go(House1);
  for (const char* name : {"Hat5", "TeaGlass"}) {
    auto* thing = Thing(name);
    ASSERT_TRUE(thing) << name;
    // Looks 3 units to the right of the thing, because the button in the middle of the view would
    // otherwise cover it.
    Open(thing->Position().XY() + Vec2{3, 0});
    for (const Vec2 spot : {Vec2{0.48f, 0.39f}, {0.52f, 0.41f}, {0.5f, 0.45f}}) {
      Carry(thing, spot);
      EXPECT_EQ(thing->HoldingArea()->Path(), "/House1/Downstairs") << name << " " << spot.x << " " << spot.y;
    }
    // Just below the house, the same thing must reach a friend. This shows that the house, and not
    // the dock as a whole, keeps things out.
    Carry(thing, {0.5f, 0.33f});
    EXPECT_TRUE(PlaceEdges::IsInDock(thing->Component::Owner())) << name << " was dropped on a friend's head in the dock, but is at " << thing->Path();
    // Closes the dock again, or the next Open() would close it instead of opening it.
    Room().ToggleAnimalDock();
    stage.Run(1.5f);
  }
}

TEST_F(FriendsRoomTest, TheOpenDockFillsTheWidestWindow) {
  stage.Device().screen = {2600, 720};
  Go(House1);
  Open({20, 0});
  // Checks the row first unmoved and then after each of two pulls by a tenth of the width, which
  // add up.
  for (const float pull : {0.0f, 0.1f, 0.1f}) {
    stage.Drag(At({0.3f, 0.03f}), At({0.3f + pull, 0.03f}));
    stage.Run(1);
    // On 2600 pixels, these spots are 13 pixels from the left and the right edge.
    for (const float end : {0.005f, 0.995f}) {
      const auto seen = Seen::At(Camera::Main()->ViewportToWorld({end, 0.2f, 0}).XY());
      EXPECT_TRUE(std::ranges::any_of(seen, [](auto* picture) { return PlaceEdges::IsInDock(picture->Owner()); })) << pull << " " << end;
    }
  }
}

TEST_F(FriendsRoomTest, FriendsDroppedInTheDockStayUnderTheFinger) {
  for (const Vec2 screen : {Landscape, Portrait}) {
    stage.Device().screen = screen;
    Go(PostOffice);
    auto* penguin = Friend("/Postoffice/Floor/Animal:2");
    Open(penguin->Position().XY());
    // Counted while the penguin is still outside. Each round takes it out again, so each drop must
    // give exactly one more.
    const auto count = Room().DockArea()->AnimalList().size();
    for (const float at : {0.3f, 0.5f, 0.75f}) {
      Carry(penguin, {at, 0.15f});
      EXPECT_TRUE(AnimalDock::Holds(penguin));
      EXPECT_EQ(Room().DockArea()->AnimalList().size(), count + 1);
      // The row must make room where the friend was dropped. The tolerance of 0.1 is 128 pixels on
      // the landscape screen and 54 on the portrait one.
      EXPECT_NEAR(ShareOf(penguin), at, 0.1f) << screen.x;
      Carry(penguin, {0.5f, 0.6f});
      // The row may not close up in a way that leaves the view of the dock empty after the penguin
      // has gone.
      const auto others = Room().DockArea()->AnimalList();
      EXPECT_TRUE(std::ranges::any_of(others, [](auto* one) { return std::abs(ShareOf(one) - 0.5f) < 0.4f; })) << "no friends are in view in the dock";
    }
  }
}

/// The view must not move to friends elsewhere in the place.
TEST_F(FriendsRoomTest, ResizingTheWindowKeepsAViewWithoutFriends) {
  Go(House2);
  const auto& view = *Camera::Main();
  // Sends each visible friend in view into the dock, so the place has none left in view that could
  // justify moving the camera.
  for (auto* one : Scenes::FindAll<Animal>())
    if (view.View().Contains(one->FacePosition()) && !one->IsHidden) EXPECT_TRUE(Room().LetIn(one));
  // The view has to come to rest before its position is noted, as it is compared exactly.
  stage.Run(2);
  const Vec3 before = view.Position();
  stage.Device().screen = {1280, 760};
  stage.Run(1);
  EXPECT_EQ(view.Position(), before);
}

/// After several pulls in one direction, the row of friends moves on by itself. After a pull back, it doesn't.
TEST_F(FriendsRoomTest, OnlyRepeatedPullsLetTheRowRollOn) {
  stage.Device().screen = Portrait;  // so narrow that few friends are in view
  Go(PostOffice);
  Open({15, 0});
  const auto& row = Room().DockArea()->Transform();
  const auto pull = [&](float share) {
    const auto friends = Room().DockArea()->AnimalList();
    const auto next = std::ranges::find_if(friends, [](auto* one) { return ShareOf(one) > 0.5f; });
    // The finger presses halfway between two neighbours, so it pulls the row and doesn't pick up a
    // friend. Neighbours at 0.3 and 0.6 give 0.45. This needs a list in order from left to right,
    // with a friend on each side of the middle.
    const float gap = (ShareOf(*next) + ShareOf(*(next - 1))) / 2;
    stage.Press(At({gap, 0.05f}));
    for (int i = 1; i <= 12; ++i) stage.Step(), stage.MoveTo(At({gap + share * i / 12, 0.05f}));
    stage.Run(0.3f);
    // Measured just before the release, so the way that the finger itself has pulled the row
    // doesn't count.
    const float from = row.LocalPosition().x;
    stage.Release();
    stage.Run(1.2f);
    // Returns how far the row has moved since the release, in widths of the view.
    return (row.LocalPosition().x - from) / Camera::Main()->View().width;
  };
  // The first pull must not start the roll, and the third must. What the second does is left open.
  // The pull back has to stop the row again.
  EXPECT_NEAR(pull(0.4f), 0, 0.1f);
  pull(0.4f);
  EXPECT_GT(pull(0.4f), 0.3f);
  EXPECT_NEAR(pull(-0.4f), 0, 0.1f);
}

TEST_F(FriendsRoomTest, TheDockStaysOpenWhileAFriendIsCarried) {
  Go(PostOffice);
  auto* penguin = Friend("/Postoffice/Floor/Animal:2");
  Open(penguin->Position().XY());
  Take(penguin, {0.5f, 0.5f});
  // Longer than an untouched dock stays open, so only the carried friend can keep it from closing.
  stage.Run(AnimalDock::StaysOpen + 2);
  EXPECT_TRUE(Room().IsOpen());
  stage.MoveTo(At({0.5f, 0.15f}));
  stage.Run(0.4f);
  stage.Release();
  stage.Run(1);
  EXPECT_TRUE(AnimalDock::Holds(penguin));
  // With the second above, this is one second less than StaysOpen since the drop. The two seconds
  // below make it one second more, so the time must count from the drop.
  stage.Run(AnimalDock::StaysOpen - 2);
  EXPECT_TRUE(Room().IsOpen()) << "the dock closed too soon after the drop";
  stage.Run(2);
  EXPECT_FALSE(Room().IsOpen());
}

TEST_F(FriendsRoomTest, TheDockStaysOpenWhileItsThingsAreUsed) {
  Go(House1);
  auto* drum = Thing("AfricanDrum01");
  ASSERT_TRUE(drum);
  Open(drum->Position().XY());
  const auto friends = Room().DockArea()->AnimalList();
  const auto& host = *(*std::ranges::find_if(friends, [](auto* one) { return ShareOf(one) > 0.3f; }))->AsAnimal();
  ASSERT_TRUE(host.LeftHandArea()->ForceTriggerAction(drum));
  // Worked out anew for each touch, because the drum can move in the friend's hand.
  const auto on = [&] { return stage.ScreenPoint(drum->Get<Collider2D>()->WorldBounds().Center()); };
  // The taps span twice the time that the dock stays open, but the pauses are half of it. The dock
  // stays open only if each tap starts the time again.
  for (int taps = 0; taps < 4; ++taps) {
    stage.Tap(on());
    stage.Run(AnimalDock::StaysOpen / 2);
  }
  EXPECT_TRUE(Room().IsOpen());
  stage.Press(on());
  stage.Run(AnimalDock::StaysOpen + 1);
  EXPECT_TRUE(Room().IsOpen()) << "the dock closed while a finger rested on a thing in it";
  stage.Release();
  // After the release, the time must run out as usual, so the rest of the finger may not keep the
  // dock open for good.
  stage.Run(AnimalDock::StaysOpen + 1);
  EXPECT_FALSE(Room().IsOpen());
}

TEST_F(FriendsRoomTest, CarriedFriendsDontFeedOthers) {
  Go(PostOffice);
  auto* penguin = Friend("/Postoffice/Floor/Animal:2");
  const auto* girl = Friend("/Postoffice/Floor/Animal");
  auto* donut = Copy(*Resources::Load<Template>("food/Donut"))->Get<ItemDraggable>();
  donut->Initialize();
  ASSERT_TRUE(penguin->LeftHandArea()->ForceTriggerAction(donut));
  // The way from the penguin's position to its face, where Carry() picks it up. Adding it to the
  // goal brings the feet to the girl's face instead of the penguin's own face.
  const Vec2 face = penguin->FacePosition() - penguin->Position().XY();
  for (const float height : {0.2f, 0.0f, -0.2f}) {  // the penguin's feet are held `height` units above the girl's face
    // If the girl's face is at y = 1.5 and the penguin's face is 2 above its feet, a height of 0.2
    // puts the finger at 3.7 and the feet at 1.7.
    const Vec2 goal = stage.ScreenPoint(Vec3(girl->FacePosition() + face + Vec2{0, height}));
    Carry(penguin, {goal.x / Landscape.x, goal.y / Landscape.y});
    // Ends the test at the first failure, since the next round needs the donut in the penguin's
    // hand.
    ASSERT_TRUE(penguin->LeftHandArea()->Holds(donut)) << height;
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
