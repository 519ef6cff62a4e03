// Tests that held and dropped things do what their pictures suggest.
#include <algorithm>

#include "FingerTest.h"
#include "engine/drawing/Particles.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

// Adds nothing to `FingerTest` but a suite name of its own. Things are found by path after each
// visit, and a missing or wrongly typed one is null, which the assertions catch before it is used.
struct HeldAsDrawnTest : FingerTest {};

TEST_F(HeldAsDrawnTest, WaterGunsKeepTheirAngleAfterATap) {
  Visit(10800);
  auto* gun = Thing("WaterGun");
  auto* officer = dynamic_cast<Animal*>(Thing("/PoliceStation/Floor/Animal"));
  ASSERT_TRUE(gun && officer);
  for (auto* hand : {officer->LeftHandArea(), officer->RightHandArea()}) {
    ASSERT_TRUE(hand->TriggerAction(gun, false));
    stage.Run(1.5f);
    // Taken after 1.5 seconds in the hand, so that the angle is compared with the settled one and
    // not with one on the way there.
    const auto held = gun->Owner().LocalRotation();
    const auto spot = SpotOf(*gun);
    ASSERT_TRUE(spot);
    stage.Tap(stage.ScreenPoint(Vec3(*spot)));
    stage.Run(1);
    EXPECT_LT(AngleBetween(gun->Owner().LocalRotation(), held), 1);
    // Takes the gun out of this hand, so that the next round can put it into the other one.
    hand->InterruptAction(gun);
  }
}

TEST_F(HeldAsDrawnTest, RockingHorsesDontRockWhileCarried) {
  Visit(10100);
  auto* toy = Thing("/House1/Upstairs/RockingHorse");
  auto* horse = toy->Owner().Find("Horse");
  const auto upright = horse->LocalRotation();
  const auto spot = SpotOf(*toy);
  ASSERT_TRUE(spot);
  stage.Tap(stage.ScreenPoint(Vec3(*spot)));
  stage.Run(0.9f);
  // Proves that the tap set the horse rocking. Without this the checks below would also pass for a
  // horse that can't rock at all.
  EXPECT_GT(AngleBetween(horse->LocalRotation(), upright), 5);
  stage.Press(stage.ScreenPoint(Vec3(*spot)));
  MoveFinger(*spot + Vec2{0.5f, 0.8f});
  // Looks five times within a second, because a rocking horse passes through its upright position
  // and a single look could hit just that moment.
  for (int i = 0; i < 5; ++i) {
    stage.Run(0.2f);
    EXPECT_LT(AngleBetween(horse->LocalRotation(), upright), 1) << i;
  }
}

/// Ribbons and wreaths have no rim, so they must sit lower than other hats.
TEST_F(HeldAsDrawnTest, RibbonsAndWreathsSitOnAPetAndLieOnTheFloor) {
  Visit(HairSalon);
  auto* poodle = Thing("/HairSalon/Floor/Pet");
  const auto* head = poodle->Owner().Find("Head/Skin")->Get<Renderer>();
  auto *ribbon = Thing("/HairSalon/Floor/Shelf4/Top/ItemHat"), *wreath = Thing("/HairSalon/Floor/Shelf4/Top/ItemHat:2");
  for (auto* hat : {ribbon, wreath}) {
    const auto* picture = hat->Get<PictureRenderer>();
    SCOPED_TRACE(picture->picture->Name());
    // Worked out anew for each hat from the head's current bounds: 0.4 units above the middle of
    // the head.
    const Vec2 onHead = head->WorldBounds().Center().XY() + Vec2{0, 0.4f};
    Take(*hat, onHead);
    Move(onHead, 0.5f);
    stage.Run(0.4f);
    LetGo();
    ASSERT_EQ(hat->Parent(), poodle);
    // The hat's lower edge must lie more than 0.17 units below the top of the head. With the top
    // at 5, an edge at 4.8 passes and one at 4.9 floats too high.
    EXPECT_LT(picture->WorldBounds().min.y, head->WorldBounds().max.y - 0.17f);
    Take(*hat, {24, 0.4f});
    Move({24, 0.4f}, 0.5f);
    stage.Run(0.4f);
    LetGo();
    // On the floor the picture's lower edge must meet the hat's own position, give or take 0.1, so
    // the hat neither hovers nor sinks in.
    EXPECT_NEAR(picture->WorldBounds().min.y, hat->Position().y, 0.1f);
  }
}

TEST_F(HeldAsDrawnTest, WetThingsOnlyDripOutsideTheBasin) {
  Visit(HairSalon);
  auto* bottle = Thing("/HairSalon/Floor/Washbasin/Top/Shampoo");
  LookAt({27.4f, 3});
  stage.Tap(stage.ScreenPoint({27.4f, 3.65f, 0}));
  stage.Run(1);
  // Dripping and visible drops are two separate states. In the basin the effect is on while its
  // particles are hidden, so both have to be checked.
  ASSERT_TRUE(bottle->EffectManager()->IsDripping());
  const auto* drops = bottle->EffectManager()->Owner().Find("Dripping")->GetBelow<ParticleSystem>();
  EXPECT_FALSE(drops->visible);
  Take(*bottle, {27.4f, 3});
  stage.Run(0.2f);
  // The flag alone could be set on an empty system, so there must also be drops.
  EXPECT_TRUE(drops->visible && drops->Count() > 0);
}

TEST_F(HeldAsDrawnTest, ThingsFromTheSeaOnlyDripAboveTheWater) {
  Visit(30500);
  auto* shell = Thing("/Beach/Lagoon/SeaWaterArea/Beach_Conch_06");
  LookAt({57, 5.6f});
  Take(*shell, {58.4f, 2});
  stage.Run(0.3f);
  ASSERT_TRUE(shell->EffectManager()->IsDripping());
  const auto* drops = shell->EffectManager()->Owner().Find("Dripping")->GetBelow<ParticleSystem>();
  EXPECT_FALSE(drops->visible) << "the shell drips under water";
  Move({57, 4.6f}, 0.5f);
  stage.Run(0.2f);
  EXPECT_TRUE(drops->visible);
  Move({58.4f, 2}, 0.5f);
  LetGo();
  // The shell must still be dripping here. If the effect had ended, hidden drops would prove
  // nothing about the water.
  ASSERT_TRUE(shell->EffectManager()->IsDripping());
  EXPECT_FALSE(drops->visible) << "the shell drips on the sea bed";

  auto* ring = Thing("/Beach/Lagoon/SeaWaterArea/Beach_SwimRing");
  ring->EffectManager()->StartDrippingEffect(9);
  stage.Step();
  drops = ring->EffectManager()->Owner().Find("Dripping")->GetBelow<ParticleSystem>();
  // `RunUntil` returns true as soon as the drops show, so false means that they stayed hidden for
  // all 8 seconds.
  EXPECT_FALSE(stage.RunUntil([&] { return drops->visible; }, 8)) << "the swimming ring drips while it floats";
}

/// The car is dropped near the house's outer wall, where a hat is in the way.
TEST_F(HeldAsDrawnTest, ACarUpstairsNeverSticksOutOfTheHouse) {
  Visit(10100);
  auto* car = Thing("/House1/Upstairs/Car");
  const Bounds floor = car->HoldingArea()->AreaCollider()->WorldBounds();
  // Distances from the left edge of the floor to the spot where the car is let go.
  for (const float beside : {0.5f, 1.2f, 2.0f, 2.8f}) {
    Carry(*car, {floor.min.x + beside, car->Position().y});
    LetGo();
    // The item bounds are added to the position to get the car's left edge. A car 2 units inside
    // whose bounds begin at -1.5 has its edge 0.5 inside. At most 0.05 may stick out.
    EXPECT_GT(car->Position().x + car->EffectManager()->ItemBounds().min.x, floor.min.x - 0.05f) << beside;
  }
}

TEST_F(HeldAsDrawnTest, SleepingFriendsOnlyTakeGlassesAndClothes) {
  const struct { const char* gift; bool isTaken; } cases[] = {
      {"food/Apple", false}, {"GameItems/Ostrel/House1/DrinkingGlass", false}, {"hats/Crown", false}, {"glasses/SunGlasses", true}, {"clothes/Costume5", true}};
  for (auto& c : cases) {
    Visit(House1);
    const auto* sleeper = dynamic_cast<Animal*>(Thing("/House1/Upstairs/ChildrensBed/Sleep/Animal"));
    auto* gift = Copy(*Resources::Load<Template>(c.gift))->Get<ItemDraggable>();
    ASSERT_TRUE(sleeper && gift) << c.gift;
    gift->Initialize();
    Drop(gift, sleeper->Position().XY() + Vec2{-4, 0});
    // The glass needs a drink in it, or the check at the end couldn't tell whether the sleeper
    // drank.
    if (auto* cup = dynamic_cast<ItemDrinkable*>(gift)) cup->Fill(White, false);
    const auto costume = sleeper->AnimalVisual()->GetAnimalCostumeType();
    Carry(*gift, sleeper->FacePosition());
    LetGo();
    EXPECT_EQ(sleeper->AnimalVisual()->GetAnimalFaceType(), AnimalFaceType::Sleeping) << c.gift;
    // A gift can be taken in three ways: it is no longer active, it hangs on the sleeper, or it
    // has changed her costume. One is enough, since clothes and glasses needn't end up the same
    // way.
    const bool isHers = gift->CurrentState() != ObjectState::Active || gift->Parent() == sleeper || sleeper->AnimalVisual()->GetAnimalCostumeType() != costume;
    EXPECT_EQ(isHers, c.isTaken) << c.gift;
    if (auto* cup = dynamic_cast<ItemDrinkable*>(gift)) EXPECT_FALSE(cup->IsEmpty());
  }
}

/// The friend must eat the apple, though the apple's lower end touches the chair's tray.
TEST_F(HeldAsDrawnTest, ChildrenInHighChairsEatFoodHeldToTheirMouth) {
  Visit(10100);
  const auto friends = Scenes::FindAll<Animal>();
  const auto child = std::ranges::find_if(friends, [](auto* one) { return one->AnimalVisual()->GetAnimalType() == AnimalType::HumanChild04; });
  ASSERT_NE(child, friends.end());
  auto* apple = Copy(*Resources::Load<Template>("food/Apple"))->Get<ItemDraggable>();
  apple->Initialize();
  Drop(apple, (*child)->Position().XY() + Vec2{2.2f, -1});
  const Vec2 mouth = (*child)->Owner().GetBelow<ActionAreaAnimalMouth>()->AreaCollider()->WorldBounds().Center().XY();
  // Aims the middle of the apple at the mouth, not its position. If the middle is 0.4 above the
  // position, the apple is carried to 0.4 below the mouth.
  Carry(*apple, mouth - (Seen::MiddleOf(*apple) - apple->Position().XY()));
  LetGo();
  // An eaten apple is no longer active, while one that landed on the tray would be.
  EXPECT_NE(apple->CurrentState(), ObjectState::Active);
}

/// Only a thing that is dropped from above pushes the hat off.
TEST_F(HeldAsDrawnTest, ThingsHeldToTheFaceLeaveTheHatOn) {
  Visit(10100);
  auto* dad = dynamic_cast<Animal*>(Thing("/House1/Downstairs/Animal"));
  ASSERT_TRUE(dad);
  const auto make = [&](const char* name) {
    auto* thing = Copy(*Resources::Load<Template>(name))->Get<ItemDraggable>();
    thing->Initialize();
    Drop(thing, dad->Position().XY() + Vec2{2, 0});
    return thing;
  };
  auto* hat = make("hats/Crown");
  auto* trumpet = make("GameItems/Quorra/ToyStore/Trumpet");
  ASSERT_TRUE(dad->HatArea()->TriggerAction(hat, false));
  // Fills both hands first, so the trumpet finds no empty hand when it is let go for the first
  // time.
  for (auto* hand : {dad->LeftHandArea(), dad->RightHandArea()}) ASSERT_TRUE(hand->TriggerAction(make("GameItems/Ostrel/House1/Ball1"), false));
  for (const float above : {-0.2f, 0.1f}) {
    Carry(*trumpet, dad->FacePosition() + Vec2{0, above});
    LetGo();
    EXPECT_EQ(hat->HoldingArea(), dad->HatArea()) << above;
    // The trumpet may replace a ball in either hand or fall to the floor, but it must not end up
    // anywhere else, such as in the place of the hat.
    EXPECT_TRUE(trumpet->HoldingArea() == dad->LeftHandArea() || trumpet->HoldingArea() == dad->RightHandArea() || trumpet->HoldingArea()->IsFloorArea()) << above;
  }
}

TEST_F(HeldAsDrawnTest, DressesDroppedBesideASittersHeadArePutOn) {
  Visit(House2);
  auto* sitter = dynamic_cast<Animal*>(Thing("/House2/Downstairs/ChairMiddle/Seat/Animal"));
  auto* line = Scenes::FindObject("/House2/Terrace/WashingLine/Hook1");
  // Without the hook there is no dress either, so the assertion below covers both.
  auto* dress = line ? line->GetBelow<ItemWearable>() : nullptr;
  ASSERT_TRUE(sitter && dress);
  const auto before = sitter->AnimalVisual()->GetAnimalCostumeType();
  LookAt(sitter->FacePosition());
  Drop(dress, sitter->FacePosition() + Vec2{0.7f, 0});
  EXPECT_NE(sitter->AnimalVisual()->GetAnimalCostumeType(), before) << dress->HoldingArea()->Path();
}

TEST_F(HeldAsDrawnTest, FriendsDroppedInFrontOfTheScalesStandOnThem) {
  Visit(10500);
  auto* penguin = dynamic_cast<Animal*>(Thing("/Postoffice/Floor/Animal:2"));
  auto* scales = Scenes::FindObject("/Postoffice/Floor/Scales");
  ASSERT_TRUE(penguin && scales);
  for (const float height : {-0.1f, 0.1f, 0.4f, 1.2f}) {
    // Adds the height of the face above the friend's position, so `height` tells where the feet
    // go. With a face 2 units up, a height of 0.4 gives a spot 2.4 above the scales.
    PutFriend(*penguin, scales->Position().XY() + Vec2{0, height + penguin->FacePosition().y - penguin->Position().y});
    EXPECT_EQ(penguin->HoldingArea()->Path(), "/Postoffice/Floor/Scales/Plate") << height;
    // Takes the penguin off the scales again, so that no round passes just because of the one
    // before.
    PutFriend(*penguin, {11.3f, 3});
  }
}

TEST_F(HeldAsDrawnTest, FriendsLeftInThePipeAreDownstairsLater) {
  Visit(House2);
  const char* pig = "/House2/Downstairs/Animal";
  auto* rider = dynamic_cast<Animal*>(Thing(pig));
  ASSERT_TRUE(rider);
  PutFriend(*rider, {10, 8});
  EXPECT_EQ(rider->CurrentState(), ObjectState::InActiveAndHiding);
  // The id outlasts the visit. The friend is searched for by it after the return, as `rider`
  // belongs to the visit that ends here.
  const auto id = rider->UniqueDataID();
  Go(10100);
  Go(House2);
  const auto friends = Scenes::FindAll<Animal>();
  const auto again = std::ranges::find(friends, id, [](auto* one) { return one->UniqueDataID(); });
  ASSERT_NE(again, friends.end());
  EXPECT_TRUE(PlaceInspector::IsToBeHad(**again));
  EXPECT_EQ((*again)->HoldingArea()->Path(), "/House2/Downstairs");
}

}  // namespace
}  // namespace QX::Vesk::Core
