/*
 * Tests the forest: a soup that takes its colour from the food in it, a net for wild animals, a
 * trampoline, a waterfall and a fire. The fixture restarts the game and enters the forest before
 * each test. Its helpers put the one loose piece of food into the pot, find the animal on a seat,
 * or hold the net next to an animal. What a child leaves behind is checked by a trip to the beach
 * and back, after which the tests look their objects up again.
 */
#include "../../HomeTest.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Belvane/Forest/ForestThings.h"
#include "game/content/Belvane/WildAnimals/ItemBelvaneButterflyNet.h"
#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"
#include "game/content/Belvane/WildAnimals/WildAnimalAreas.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/Seen.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/StoveSwitch.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/Animal.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

const std::string Ground = "/Forest/Ground/", Pot = Ground + "Fire/Pot/Pot";

struct ForestTest : HomeTest {
  void SetUp() override {
    Restart("Belvane");
    Go(Forest);
  }
  // A missing object gives null, but a null result isn't checked by all callers, so paths must
  // match the scene.
  template <class T> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject(path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  static Color Soup() { return At<PictureRenderer>(Pot + "/Soup")->color; }
  // There is one piece of food for the whole test. Each call turns it into another kind, redraws
  // it and drops it into the pot again, even when it already lies there. A failed assertion ends
  // this helper, but not the test that called it.
  void AddToSoup(FoodItemTypes kind) {
    auto* food = At<ItemConsumable>(Ground + "ItemFood");
    food->SetFoodType(kind);
    food->UpdateVisual();
    Drop(food, {12.9f, 3.6f});
    ASSERT_EQ(food->HoldingArea(), At<ActionAreaAttach>(Pot + "/Inside"));
  }
  // Gives null for an empty seat and also when the first thing on it isn't a wild animal.
  static ItemWildAnimal* On(const std::string& seat) {
    const auto held = At<ActionAreaAttach>(Ground + seat)->PossessedObjects();
    return held.empty() ? nullptr : dynamic_cast<ItemWildAnimal*>(held.front());
  }
  static size_t Caught() { return Thing("ButterflyNet")->Component::Owner().GetBelow<BelvaneButterflyArea>()->PossessedObjects().size(); }
  /// Holds the net so that its hoop is `beside` units to the right of the animal.
  void Sweep(ItemWildAnimal* animal, float beside) {
    auto* net = dynamic_cast<ItemBelvaneButterflyNet*>(Thing("ButterflyNet"));
    // The net's position isn't that of its hoop, so the distance between them is taken off. If the
    // hoop is (1, 2) away from the net, the animal is at (5, 3) and `beside` is 0.2, the net goes
    // to (4.2, 1.5) and the hoop to (5.2, 3.5).
    const Vec3 hoop = Scenes::FindObject("Hoop")->Position() - net->Component::Owner().Position();
    net->Component::Owner().SetPosition(animal->Position() + Vec3{beside, 0.5f, 0} - hoop);
    // Asks the net to look for animals right now, as no finger is dragging it.
    net->CheckWildAnimalArea();
  }
};

TEST_F(ForestTest, ABirdEatsFoodHeldToItsBeak) {
  auto* food = At<ItemConsumable>(Ground + "ItemFood");
  // The food lands 0.7 above the bird's own position. It must be used up, while the bird stays on
  // its perch.
  Drop(food, On("Tree/Perch1")->Position().XY() + Vec2{0, 0.7f});
  EXPECT_NE(food->CurrentState(), ObjectState::Active);
  EXPECT_TRUE(On("Tree/Perch1"));
}

TEST_F(ForestTest, EachKindOfFoodColoursTheSoupOnceWhileItCooks) {
  const Color water = Soup();
  AddToSoup(FoodItemTypes::Tomato);
  const Color red = Soup();
  EXPECT_NE(red, water);
  AddToSoup(FoodItemTypes::Tomato);
  // The second tomato must not make the soup any redder, since its kind has already coloured it.
  EXPECT_EQ(Soup(), red);

  auto* fire = At<StoveSwitch>(Ground + "Fire");
  // The fire burns when the test starts, so this puts it out.
  fire->Toggle();
  AddToSoup(FoodItemTypes::Broccoli);
  EXPECT_EQ(Soup(), red) << "food doesn't colour the soup while the fire is out";
  // The broccoli is still in the pot. It needs no new drop to colour the soup once the fire burns
  // again.
  fire->Toggle();
  EXPECT_NE(Soup(), red);

  const Color mixed = Soup();
  Go(Beach);
  // Loads the forest directly and watches its first seconds, as food that is put back into the pot
  // by the save could sizzle then.
  VeskLoader::LoadSceneWithId(Forest);
  const auto sizzles = [] { return ItemSoundManager::Instance()->IsSoundPlaying("Cooking"); };
  EXPECT_FALSE(stage.RunUntil(sizzles, 6)) << "only food that a child puts in sizzles";
  EXPECT_EQ(Soup(), mixed) << "the soup keeps its colour in a save";

  // The banana goes in while the fire is out, so it is raw when the place is saved.
  At<StoveSwitch>(Ground + "Fire")->Toggle();
  AddToSoup(FoodItemTypes::Banana);
  Go(Beach);
  Go(Forest);
  EXPECT_NE(Soup(), mixed) << "the fire burns again, so the raw banana colours the soup";

  // An empty pot keeps its soup, unless so many kinds of food have coloured the soup that no other food can change it.
  for (auto* food : At<ActionAreaAttach>(Pot + "/Inside")->PossessedObjects()) Drop(dynamic_cast<ItemDraggable*>(food), {3, 1});
  for (const bool isSpoilt : {false, true}) {
    auto* pot = At<ItemBelvaneForestPot>(Pot);
    const auto record = std::dynamic_pointer_cast<ForestPotSaveData>(pot->GetSaveData());
    // Adds the kinds 1 to 12 to the record. With so many kinds the pot counts as spoilt and has
    // fresh water after the next visit. In the first round nothing is added, so the soup must
    // still be coloured.
    if (isSpoilt) for (int kind = 1; kind <= 12; ++kind) record->cookedFood->push_back(static_cast<FoodItemTypes>(kind));
    pot->ApplySaveData(record);
    Go(Beach);
    Go(Forest);
    EXPECT_EQ(Soup() == water, isSpoilt);
  }
}

TEST_F(ForestTest, TheNetCatchesThreeAnimalsFromTheRight) {
  const char* seats[] = {"Tree/Perch1", "Tree/Perch2", "Flower1/Blossom", "Flower3/Blossom"};
  // The hoop is first 0.2 to the left of the bird and then straight above it. Neither is a catch.
  // The loop below comes from the right, with 0.2.
  Sweep(On(seats[0]), -0.2f);
  Sweep(On(seats[0]), 0);
  EXPECT_EQ(Caught(), 0u) << "the net catches nothing from the left or from above";
  // There are four animals for a net that holds three, so the last sweep finds it full.
  for (const char* seat : seats) {
    auto* animal = On(seat);
    Sweep(animal, 0.2f);
    stage.Run(1);
  }
  EXPECT_EQ(Caught(), 3u);
  ASSERT_TRUE(On(seats[3])) << "the fourth animal stays where it is";
  EXPECT_FALSE(On(seats[3])->IsCaught());
}

TEST_F(ForestTest, AnAnimalInAFriendsNetIsSaved) {
  auto* net = Thing("ButterflyNet");
  auto* owl = On("Tree/Perch3");
  auto* hand = Scenes::FindObject(Ground + "Log/SeatLeft")->GetBelow<ActionAreaAnimalHandSlot>();
  // The net has to leave the place that holds it before the friend's hand can take it.
  net->HoldingArea()->InterruptAction(net);
  ASSERT_TRUE(hand->TriggerAction(net, false));
  stage.Run(1);
  auto& hoop = *Scenes::FindObject("Hoop");
  // Drops the owl 0.3 to the left of the hoop and 0.5 below it. This is nearly where `Sweep` has
  // an animal, but here the net rests in a hand and the owl is what moves.
  Drop(owl, {hoop.Position().x - 0.3f, hoop.Position().y - 0.5f});
  EXPECT_TRUE(owl->IsCaught());
  EXPECT_NEAR(owl->Component::Owner().LocalScale().x, 1, 0.01f);  // the owl also has this size after a save is loaded

  Go(Beach);
  Go(Forest);
  ASSERT_EQ(Caught(), 1u);
  auto* again = dynamic_cast<ItemWildAnimal*>(Thing("ButterflyNet")->Component::Owner().GetBelow<BelvaneButterflyArea>()->PossessedObjects().front());
  EXPECT_EQ(again->WildAnimalType(), WildAnimalTypes::Owl);
  EXPECT_TRUE(again->IsCaught());
}

TEST_F(ForestTest, AFriendTakenInASomersaultStaysAtTheFinger) {
  auto* mat = At<ActionAreaAttach>(Ground + "Bouncer1/Mat");
  auto* jumper = Thing((Ground + "Animal").c_str())->AsAnimal();
  // The friend is taken on its side, upside down and in the last quarter of the turn. At each of
  // these angles, the distance between its head and its feet points another way.
  for (float turned : {80, 180, 270}) {
    stage.RunScript("look Bouncer1\nwait 0.5");
    ASSERT_TRUE(mat->TriggerAction(jumper, false));
    // Waits until the somersault is within 30 degrees of the wanted angle, since a run of fixed
    // length could miss it.
    ASSERT_TRUE(stage.RunUntil([&] { return AngleBetween(jumper->Component::Owner().Angle(), turned) < 30; }));
    const Vec2 finger = stage.ScreenPoint(Vec3(jumper->FacePosition()));
    stage.Press(finger);
    stage.MoveTo(finger + Vec2{-60, 100});
    stage.Run(0.6f);
    // The face was under the finger at the start and must still be within 30 pixels of it,
    // although the friend has turned upright in the meantime.
    EXPECT_LT(Distance(stage.ScreenPoint(Vec3(jumper->FacePosition())), finger + Vec2{-60, 100}), 30) << turned;
    stage.Release();
    // Brings the friend back to the ground, so that the next round starts with a new jump.
    Drop(jumper, {46, 0.6f});
  }
}

TEST_F(ForestTest, ADraggedAnimalIsntCaughtAndATapMovesIt) {
  auto* bird = On("Tree/Perch1");
  // Starts the drag by its handler alone, without a finger. The sweep has the distance that
  // catches a bird in the other tests, so the drag is the reason why the net stays empty.
  bird->HandleOnDragStartSpecificActions();
  Sweep(bird, 0.2f);
  EXPECT_EQ(Caught(), 0u);
  bird->HandleOnDragEndSpecificActions();
  // Waits for the end of the bird's current animation, so that the movement checked below comes
  // from the tap.
  ASSERT_TRUE(stage.RunUntil([&] { return !bird->Get<OstrelSVGAnimator>()->IsPlaying(); }));
  bird->OnItemTap();
  stage.Run(0.1f);
  EXPECT_TRUE(bird->IsPlayingActiveAnimation);

  // A bird in a hand is calm. When it is free again, it soon moves by itself.
  auto* hand = Scenes::FindObject("/Forest/Ground")->GetBelow<ActionAreaAnimalHandSlot>();
  bird->HoldingArea()->InterruptAction(bird);
  ASSERT_TRUE(hand->ForceTriggerAction(bird));
  hand->InterruptAction(bird);
  ASSERT_TRUE(At<ActionAreaAttach>("/Forest/Ground")->ForceTriggerAction(bird));
  // The movement from the tap has to end first, or the next line would take it for one that the
  // bird began by itself.
  ASSERT_TRUE(stage.RunUntil([&] { return !bird->IsPlayingActiveAnimation; }));
  EXPECT_TRUE(stage.RunUntil([&] { return bird->IsPlayingActiveAnimation; }, 60));
}

TEST_F(ForestTest, APetCallsWhenItGetsUnderTheWaterfallAndThenIsQuiet) {
  ASSERT_TRUE(stage.RunScript("look world:60,4.5"));  // the water only finds what is in view
  auto* pet = Thing("Pet");
  const auto calls = [] { return ItemSoundManager::Instance()->IsSoundPlaying("Pet_Lizard_Slurp"); };
  // The pet is already wet, and this must not keep it from calling when it gets under the water.
  pet->EffectManager()->StartDrippingEffect(3);  // it has just been in the river
  pet->Component::Owner().SetPosition(Vec2{63.4f, 4});
  EXPECT_TRUE(stage.RunUntil(calls, 1));
  Drop(pet, {63.4f, 4});
  stage.Run(1);
  // More than 4 seconds after the drop, the pet still drips, although the effect was started for
  // 3. The water keeps it wet, but doesn't make it call again.
  EXPECT_FALSE(stage.RunUntil(calls, 3));
  EXPECT_TRUE(pet->EffectManager()->IsDripping());
}

TEST_F(ForestTest, AWrappedExtinguisherDoesNotPutOutTheFire) {
  auto* dragon = dynamic_cast<ItemBelvaneForestExtinguisher*>(Thing("Extinguisher"));
  auto* fire = At<StoveSwitch>(Ground + "Fire");
  // Carries the extinguisher by its middle to a point above the fire and then down to it. The
  // middle is looked up in each call, because the first carry and the wrapping can change it.
  const auto hold = [&] {
    std::string why;
    const std::string middle = "world:" + std::to_string(Seen::MiddleOf(*dragon).x) + "," + std::to_string(Seen::MiddleOf(*dragon).y);
    EXPECT_TRUE(stage.RunScript("look " + dragon->Path() + "\nwait 0.2\npress " + middle + "\nmove world:14.6,4 in 0.4\nmove world:14.6,3 in 0.2\nwait 0.6\nrelease\nwait 1", &why)) << why;
  };
  // The fire must burn at the start, or the check with the wrapped extinguisher would fail for
  // another reason.
  ASSERT_TRUE(fire->IsOn());
  dragon->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  hold();
  EXPECT_TRUE(fire->IsOn());
  dragon->EffectManager()->UnWrapItem(false);
  hold();
  EXPECT_FALSE(fire->IsOn());
}

}  // namespace
}  // namespace QX::Vesk::Belvane
