// Tests that food, drinks, hats and friends reach their target if a child aims only roughly.
#include "FingerTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/food/ItemGeneralDrinkable.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {
namespace {

// Each test opens a place, looks things up by their scene path, carries them to a point near a
// target and lets go. It then reads the outcome from the state of the thing or its target, and
// where eating or drinking takes a while, it lets the stage run on first. Give joins the carrying
// and the letting go. Its check for null ends only Give itself, so the test goes on after that
// failure.
struct ServingTest : FingerTest {
  void Give(ItemDraggable* thing, Vec2 at) {
    ASSERT_TRUE(thing);
    Carry(*thing, at);
    LetGo();
  }
};

TEST_F(ServingTest, FruitInAnEmptyGlassBecomesJuice) {
  Visit(Spa);
  auto *apple = Thing("/Spa/Floor/Bar/Shelf2/ItemFood:3"), *glass = Thing("/Spa/Floor/Bar/Shelf1/DrinkingGlass");
  // In the first round the glass is empty and takes the apple, so the apple is no longer to be
  // had. The glass is then full, and the apple of the second round must be left over. That is why
  // the apple is looked up again at the end of each round.
  for (const bool isEmpty : {true, false}) {
    Give(apple, Seen::MiddleOf(*glass));
    EXPECT_FALSE(dynamic_cast<ItemDrinkable*>(glass)->IsEmpty());
    EXPECT_EQ(PlaceInspector::IsToBeHad(*apple), !isEmpty) << "only an empty glass should take the apple";
    apple = Thing("/Spa/Floor/Bar/Shelf2/ItemFood:3");
  }
}

TEST_F(ServingTest, CafeConesGetOnlyOneBallOfIceCream) {
  Visit(Cafe);
  auto* cone = Thing("/EnchantedCafe/Ground/Shelf/Top/CafeIcecreamCone");
  for (const char* tub : {"TubLilac", "TubSky"}) {
    Give(cone, Scenes::FindObject(std::string("/EnchantedCafe/Ground/") + tub)->Position().XY() + Vec2{0, 1.2f});
    // The count must be 1 after both tubs: the first adds the ball, and the second must not add
    // another.
    EXPECT_EQ(ThingsOn(*cone).size(), 1u) << tub;
  }
}

TEST_F(ServingTest, HatsDroppedAboveTallHairLandOnTheHead) {
  Visit(Atlantis);
  auto* child = Scenes::FindObject("/Atlantis/Ground/Carousel")->GetBelow<Animal>();
  ASSERT_TRUE(child);
  for (const float above : {0.5f, 0.8f, 1.1f}) {
    auto* hat = Scenes::FindObject("/Atlantis/Ground")->GetBelow<ItemHat>();
    Give(hat, child->FacePosition() + Vec2{0, above});
    EXPECT_TRUE(child->HatArea()->Holds(hat)) << above;
  }
}

TEST_F(ServingTest, FoodHeldToTheEyesIsEaten) {
  Visit(Cafe);
  auto* sheep = dynamic_cast<Animal*>(Thing("/EnchantedCafe/Ground/Animal:4"));
  auto* cake = Thing("/EnchantedCafe/Ground/Table/Top/ItemFood");
  ASSERT_TRUE(sheep && cake);
  Give(cake, sheep->FacePosition() + Vec2{0, 0.2f});
  stage.Run(1);
  EXPECT_FALSE(PlaceInspector::IsToBeHad(*cake)) << cake->Path();
}

TEST_F(ServingTest, MealsDroppedOnASmallFriendsHeadAreConsumed) {
  Visit(Spa);
  auto* child = dynamic_cast<Animal*>(Thing("/Spa/Floor/Animal"));
  ASSERT_TRUE(child && child->IsChildAnimal());
  auto* juice = dynamic_cast<ItemGeneralDrinkable*>(Thing("/Spa/Floor/Bar/Shelf1/JuiceOrange"));
  Give(juice, child->FacePosition() + Vec2{0, 0.7f});
  stage.Run(2);
  EXPECT_TRUE(juice->IsEmpty()) << juice->Path();
  auto* apple = Thing("/Spa/Floor/Bar/Shelf2/ItemFood:3");
  Give(apple, child->FacePosition() + Vec2{0, 0.5f});
  stage.Run(2);
  EXPECT_FALSE(PlaceInspector::IsToBeHad(*apple)) << apple->Path();
}

TEST_F(ServingTest, FriendsDroppedOnABathsMiddleGoIn) {
  Visit(Cafe);
  auto* sheep = dynamic_cast<Animal*>(Thing("/EnchantedCafe/Ground/Animal:4"));
  auto* bath = Scenes::FindObject("/EnchantedCafe/Ground/Bath");
  PutFriend(*sheep, bath->Position().XY() + Vec2{0, 1.8f});
  // Asks only for a place somewhere below the bath, so it doesn't matter which of its seats takes
  // the sheep.
  EXPECT_TRUE(sheep->Owner().IsBelow(bath)) << sheep->Path();
  EXPECT_TRUE(PlaceSounds::Player()->IsSoundPlaying("DeepSea_WaterSurface_Splash"));
}

}  // namespace
}  // namespace QX::Vesk::Core
