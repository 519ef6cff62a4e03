// Tests drops of things and friends that earlier versions got wrong.
#include <algorithm>

#include "FingerTest.h"
#include "devtools/Sight.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockButton.h"

namespace QX::Vesk::Core {
namespace {

struct PutDownTest : FingerTest {
  template <class T> static T* At(const std::string& path) { return Scenes::FindObject(path)->Get<T>(); }
  // Leaves out pictures named String, because a long string would pull the middle down. With a
  // balloon from height 4 to 5 and its string from 1 to 4, the middle is 4.5 and not 3.
  static Vec2 MiddleOf(const ItemDraggable& thing) {
    Bounds seen;
    for (auto* picture : thing.Component::Owner().GetAllBelow<PictureRenderer>())
      if (picture->Name() != "String") seen.Add(picture->WorldBounds());
    return seen.Center().XY();
  }
  /// Carries the thing until its visible middle is at `to`, and drops it.
  void Put(ItemDraggable& thing, Vec2 to) {
    // A fatal failure inside Take ends only Take itself. This macro also ends Put, so that nothing
    // is moved without being held.
    ASSERT_NO_FATAL_FAILURE(Take(thing, to));
    MoveFinger(to);
    // The finger seldom holds a thing at its middle, so the finger is moved by the error that
    // remains. If the middle hangs at 4.4 and should be at 5, the finger goes up by 0.6. The
    // second look corrects what has shifted during the first correction.
    for (int look = 0; look < 2; ++look) stage.Run(0.3f), MoveFinger(finger + to - MiddleOf(thing));
    stage.Run(0.3f);
    LetGo();
  }
  static float SeenPartOf(const ItemDraggable& thing) {
    const auto spots = Sight().Of(thing, *LocalSceneManager::Instance()->CameraController()->MainCamera, Sight::Hides::Everything);
    // Gives the share of spots that are not hidden: 3 open spots of 12 give 0.25. A thing without
    // spots counts as unseen, which also avoids a division by zero.
    return spots.empty() ? 0 : float(std::ranges::count(spots, false, &Sight::Spot::isHidden)) / float(spots.size());
  }
};

/// The kite's long string is only visible while a friend flies the kite.
TEST_F(PutDownTest, AFriendFliesTheKiteThatIsHeldToHim) {
  Visit(Park);
  auto* kite = Thing("NotUsed");
  auto* string = kite->Component::Owner().Find("String");
  auto* child = At<Animal>("/Park/Ground/Animal");
  const Vec2 feet = child->Position().XY(), face = child->FacePosition() - feet;
  // The points go from 0.7 above the face down to about a third of its height, there 0.4 to the
  // side.
  for (const Vec2 at : {face + Vec2{0, 0.7f}, face, 0.5f * face, 0.35f * face + Vec2{0.4f, 0}}) {
    Put(*kite, feet + at);
    ASSERT_TRUE(kite->HoldingArea()) << at.y;
    EXPECT_TRUE(kite->HoldingArea()->IsAnimalHand()) << at.y << ": " << kite->Path();
    EXPECT_TRUE(string->IsActive()) << at.y;
    // Takes the kite away again, so that the next point starts with the friend's hand free.
    Put(*kite, feet + Vec2{-4, 4});
    EXPECT_FALSE(string->IsActive()) << at.y;
  }
}

/// The friend must get the balloon though its string hangs down to the floor.
TEST_F(PutDownTest, AFriendGetsTheBalloonThatIsHeldToHim) {
  Visit(ShoppingCentre);
  auto* hippo = At<Animal>("/ShoppingQuorra/Floor4/Floor/Animal:2");
  const Vec2 feet = hippo->Position().XY(), face = hippo->FacePosition() - feet;
  for (const auto& [ring, height] : {std::pair{"Ring1", 1.0f}, {"Ring3", 0.45f}}) {
    // The joined text is a temporary that lives until the end of this statement, so its pointer is
    // valid during the call but must not be kept.
    auto* balloon = Thing(("/ShoppingQuorra/Floor4/Floor/BalloonTable/" + std::string(ring) + "/Balloon").c_str());
    Put(*balloon, feet + height * face - Vec2{0.3f, 0});
    // Accepts any place below the hippo in the scene tree, so it does not matter which of its
    // areas takes the balloon.
    EXPECT_TRUE(balloon->Component::Owner().IsBelow(&hippo->Component::Owner())) << height << ": " << balloon->Path();
  }
}

TEST_F(PutDownTest, DogsTakeABallDroppedAnywhereOnThem) {
  Visit(Park);
  auto* dog = Scenes::FindAll<ItemPet>().front();
  auto* ball = Thing("Football");
  const Bounds own = dog->EffectManager()->ItemBounds();
  for (const Vec2 part : {Vec2{0.2f, 0.6f}, {0.8f, 0.3f}, {0.85f, 0.6f}}) {
    // The bounds are added to the dog's position, so they count from the dog itself. The part
    // (0.2, 0.6) is a fifth of the width from the left and three fifths of the height up.
    Put(*ball, dog->Position().XY() + own.min.XY() + part * own.Size().XY());
    EXPECT_EQ(ball->HoldingArea(), dog->Mouth()) << part.x << "," << part.y << ": " << ball->Path();
    // Empties the mouth for the next point. Without this, a ball that had never left the mouth
    // would pass.
    Put(*ball, dog->Position().XY() + Vec2{-3, 0.3f});
  }
}

/// The balloons themselves must be visible, not only their strings.
TEST_F(PutDownTest, BalloonsDroppedAtOneSpotStayApart) {
  Visit(ShoppingCentre);
  ItemDraggable* balloons[]{Thing("/ShoppingQuorra/Floor4/Floor/BalloonTable/Ring1/Balloon"), Thing("/ShoppingQuorra/Floor4/Floor/BalloonTable/Ring3/Balloon")};
  for (auto* balloon : balloons) Put(*balloon, {36, 42});
  // Gives the balloons time to drift apart after the drop.
  stage.Run(5);
  EXPECT_GT(Distance(MiddleOf(*balloons[0]), MiddleOf(*balloons[1])), 0.8f);
}

TEST_F(PutDownTest, TwoEggsOnOneSpotAreBothSeen) {
  Visit(Cafe);
  auto *first = Thing("/EnchantedCafe/Ground/HatchableEgg"), *second = Thing("/EnchantedCafe/Ground/HatchableEgg:2");
  // Read before the second egg arrives, since the first may make room for it. Both eggs are then
  // measured against this spot.
  const Vec2 spot = Seen::MiddleOf(*first);
  Put(*second, spot);
  for (auto* egg : {first, second}) {
    EXPECT_GE(SeenPartOf(*egg), 0.25f) << egg->Position().x;
    // The eggs may move apart to be seen, but neither may end up far from where the second was
    // dropped.
    EXPECT_LT(Distance(Seen::MiddleOf(*egg), spot), 0.6f);
  }
}

/// Friends only enter if lifted to the door, or held in front of it until it opens.
TEST_F(PutDownTest, FriendsLedAlongTheGroundDontEnterDoors) {
  // The first two cases differ only in `rest`, the time for which the finger stays at the door:
  // 0.3 seconds are too short and 1.2 are enough. The third lifts the friend by one unit and needs
  // less time.
  struct { const char* how; float height, rest; bool goes; } cases[] = {{"led past the door", 0, 0.3f, false}, {"held in front of the door", 0, 1.2f, true}, {"lifted to the door", 1, 0.6f, true}};
  for (auto& [how, height, rest, goes] : cases) {
    // Loads the place again for each case, because a friend who goes through the door starts
    // loading another place.
    Visit(ShoppingCentre);
    const Vec2 door = At<Collider2D>("/ShoppingQuorra/Floor1/Floor/ClothesStoreDoor/Doorway")->WorldBounds().Center().XY();
    auto* who = Scenes::FindAll<Animal>().front();
    // Puts the friend on the floor three units to the right of the door, so that each case has the
    // same way to go.
    ASSERT_TRUE(At<ActionAreaAttach>("/ShoppingQuorra/Floor1/Floor")->ForceTriggerAction(who, Vec2{door.x + 3, 0.4f}));
    stage.Run(1);
    LookAt(who->FacePosition());
    finger = who->FacePosition();
    stage.Press(stage.ScreenPoint(Vec3(finger)));
    if (height > 0) MoveFinger(finger + Vec2{0, height}), stage.Run(0.3f);
    const float way = door.x - finger.x;
    // Moves in a hundred small steps at one height. For a way of -3, each step is 0.03 to the
    // left, so the friend is led there and does not jump.
    for (int step = 0; step < 100; ++step) MoveFinger(finger + Vec2{way / 100, 0});
    stage.Run(rest);
    stage.Release();
    stage.Run(0.5f);
    EXPECT_EQ(VeskLoader::IsLoading(), goes) << how;
  }
}

/// The finger holds the lady's head at the door's threshold, so that her feet are far below the floor.
TEST_F(PutDownTest, FriendsHeldAtADoorsThresholdStayInside) {
  Visit(ClothesStore);
  auto* lady = At<Animal>("/ClothesStore/Upstairs/Armchair/Seat/Animal");
  const Bounds door = At<Collider2D>("/ClothesStore/Downstairs/FrontDoor/Doorway")->WorldBounds();
  PutFriend(*lady, {door.Center().x, door.min.y + 0.4f});
  EXPECT_FALSE(VeskLoader::IsLoading());
  // A lady held by no area gives an empty path, so the test reports a plain mismatch and does not
  // follow a null pointer.
  EXPECT_EQ(lady->HoldingArea() ? lady->HoldingArea()->Path() : "", "/ClothesStore/Downstairs/FrontDoor/Arrivals") << "the lady should be on the rug in front of the door";
}

/// A friend only enters the closed dock if held on its button, the house, for a moment.
TEST_F(PutDownTest, TheDocksHouseOnlyTakesFriendsHeldOnIt) {
  Visit(House1);
  auto* who = At<Animal>("/House1/Downstairs/Animal");
  auto& view = *LocalSceneManager::Find()->CameraController();
  // The short touch comes first, as it should leave the friend outside the dock and ready for the
  // second round.
  for (const bool isHeld : {false, true}) {
    view.SetCameraPosition(who->Position().XY());
    view.AlignCameraImmediately();
    stage.Run(0.1f);
    // Looked up in each round after the view has been aligned, so that the point fits the present
    // view.
    const Vec2 house = LocalSceneManager::Find()->AnimalDock()->DockButton()->Position().XY() + Vec2{0, 1.2f};
    finger = {who->Position().x, house.y + 0.7f};
    stage.Press(stage.ScreenPoint(Vec3(finger)));
    // Each step covers a fifth of the way that is left. After 20 steps about 1 percent remains, as
    // 0.8 to the power of 20 is about 0.01, so the finger slows down and practically rests on the
    // house.
    for (int step = 0; step < 20; ++step) MoveFinger(Lerp(finger, house, 0.2f));
    // Only this time differs between the rounds: 0.6 seconds count as holding, 0.1 seconds do not.
    stage.Run(isHeld ? 0.6f : 0.1f);
    LetGo();
    EXPECT_EQ(AnimalDock::Holds(who), isHeld);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
