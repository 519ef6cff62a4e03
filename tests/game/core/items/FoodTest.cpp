/*
 * Checks how food combines, cooks, wraps, saves and gets used up in a running stage. A test puts
 * food on the floor through the fixture and then moves it in one of two ways: Carry takes it to a
 * point where the target may refuse it, while ForceTriggerAction puts it straight into an area.
 * Afterwards the tests read the picture's name, the holding area and the number of stains, because
 * a dish keeps the object of the food that received the other one.
 */
#include "../world/CharacterTest.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/FoodManager.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/kinds/ItemBlotPoolManager.h"
#include "game/core/items/kinds/ItemGenerator.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {
namespace {

using Kind = FoodItemTypes;

struct FoodTest : CharacterTest {
  FoodTest() { Open(); }
  // Food is forced onto the floor at y -4, so it starts with a holding area and a refused drop can
  // be seen by comparing with the floor.
  ItemConsumable* Food(const char* name, float x) {
    auto* food = Make<ItemConsumable>(std::string("food/") + name, {x, -4});
    EXPECT_TRUE(floor->ForceTriggerAction(food));
    return food;
  }
  // A dish reuses the food's object and changes its picture, so the picture's name tells which
  // dish it has become.
  static std::string Look(const ItemConsumable* food) { return food->Get<PictureRenderer>()->picture->Name(); }
  // Counts the blots in use as the pool's size minus the free ones. Tests compare it with fixed
  // numbers, so the shared pool must be full when they start.
  static size_t Stains() { return ItemBlotPoolManager::PoolSize - ItemBlotPoolManager::Instance().FreeBlots().size(); }
};

TEST_F(FoodTest, EveryFoodAndCombinationIsDefined) {
  for (auto& kind : EnumOf(Kind{}).members) {
    auto& entry = FoodManager::GetFoodItemData(static_cast<Kind>(kind.value));
    ASSERT_FALSE(entry.foodSVGs.empty()) << kind.name;
    for (auto& look : entry.foodSVGs) EXPECT_TRUE(Resources::Exists(Picture::Info(), look.foodSVG.name)) << look.foodSVG.name;
  }
  EXPECT_GE(FoodManager::FoodCombinationDataList().size(), 40u);
  for (auto& pair : FoodManager::FoodCombinationDataList()) {
    // The two types are passed in reverse of the stored order, so this also shows that a pair
    // works both ways round.
    EXPECT_TRUE(FoodManager::IsFoodCombination(pair.foodType2, pair.foodType1));
    // Compares addresses: the combination must lead to the result kind's own list and not to an
    // equal copy.
    EXPECT_EQ(&FoodManager::GetCombinedFoodSVGList(pair.foodType2, pair.foodType1), &FoodManager::GetFoodItemData(pair.resultType).foodSVGs);
  }
  EXPECT_TRUE(FoodManager::GetCombinedFoodSVGList(Kind::Banana, Kind::Egg).empty());
}

TEST_F(FoodTest, TwoKindsOfFoodMakeADish) {
  auto* bread = Food("Bread", 0);
  auto* egg = Food("Egg", 3);
  auto* banana = Food("Banana", 6);
  Carry(banana, {0, -3.6f});
  EXPECT_EQ(banana->HoldingArea(), floor);
  Carry(egg, {0.1f, -3.6f});
  EXPECT_EQ(Look(bread), "food/BreadWithFriedEgg");
  // The bread's object has become the dish. The egg's object is switched off but still exists, so
  // its pointer can be used here.
  EXPECT_FALSE(egg->Owner().IsActive());
  EXPECT_EQ(bread->FoodColor(), FoodManager::GetFoodItemData(Kind::BreadWithFriedEgg).foodSVGs[0].foodColor);
  EXPECT_EQ(Stains(), 1u);
  // The dish takes no more food, and can't become part of another dish.
  auto* tomato = Food("Tomato", 3);
  Carry(tomato, {0.1f, -3.6f});
  EXPECT_EQ(tomato->HoldingArea(), floor);
  Carry(bread, tomato->Position().XY() + Vec2{0, 0.3f});
  EXPECT_EQ(bread->HoldingArea(), floor);
  EXPECT_EQ(Look(tomato), "food/Tomato");
}

TEST_F(FoodTest, ABreadBasketGivesPiecesAndStaysFull) {
  auto *basket = Food("BreadBasket", 0), *egg = Food("Egg", 4), *tomato = Food("Tomato", -4);
  Carry(egg, {0.1f, -3.6f});
  EXPECT_EQ(Look(egg), "food/BreadWithFriedEgg");
  EXPECT_EQ(egg->HoldingArea(), floor);
  Carry(basket, tomato->Position().XY() + Vec2{0, 0.3f});
  EXPECT_EQ(Look(tomato), "food/Pizza");
  EXPECT_EQ(Look(basket), "food/BreadBasket");
  EXPECT_EQ(basket->HoldingArea(), floor);
  EXPECT_EQ(Stains(), 2u);

  // The egg must get only one piece of bread.
  auto* piece = egg->GetSaveableAreas().front()->PossessedObjects().front();
  Carry(egg, basket->Position().XY() + Vec2{0, 0.3f});
  // Comparing the whole list fails if a second piece is added and also if the first is replaced.
  EXPECT_EQ(egg->GetSaveableAreas().front()->PossessedObjects(), std::vector{piece});
  EXPECT_LT(piece->OwnSaveData()->DefaultLocationId, 0) << "a piece from the basket must not reappear after it was eaten";
}

/// Food in a shopping basket stays separate, as each piece must be paid for.
TEST_F(FoodTest, FoodCombinesInPotsButNotInShoppingBaskets) {
  const struct { const char *holder, *area; bool makesDishes; } cases[] = {
      {"Ostrel/House1/Plate", "Top", true}, {"Ostrel/Restaurant/CookingPan1", "Inside", true}, {"Ostrel/Restaurant/CookingPan2", "Inside", true},
      {"Ostrel/Supermarket/ShoppingBasket", "Inside", false}, {"Ostrel/Supermarket/ShoppingCart", "Inside", false}};
  float x = -8;
  for (auto& c : cases) {
    // x grows before use, so the holders stand at -5, -2, 1, 4 and 7, clear of the new food at 12
    // and 14.
    auto* holder = Make<ItemDraggable>(std::string("GameItems/") + c.holder, {x += 3, -4});
    ASSERT_TRUE(floor->ForceTriggerAction(holder));
    auto* area = holder->Owner().Find(c.area)->Get<ActionAreaAttach>();
    auto *tomato = Food("Tomato", 12), *lettuce = Food("Lettuce", 14);
    ASSERT_TRUE(area->ForceTriggerAction(tomato));
    Carry(lettuce, tomato->Position().XY() + Vec2{0, 0.3f});
    // In a dish the lettuce is held by the tomato's own area. Otherwise it lies beside the tomato,
    // in the container's area.
    EXPECT_EQ(lettuce->HoldingArea(), c.makesDishes ? tomato->GetSaveableAreas().front() : area) << c.holder;
    // ForceTriggerAction, also called while loading a save, makes a dish in any container.
    auto *bread = Food("Bread", 12), *egg = Food("Egg", 14);
    ASSERT_TRUE(area->ForceTriggerAction(bread));
    EXPECT_TRUE(bread->GetSaveableAreas().front()->ForceTriggerAction(egg)) << c.holder;
    EXPECT_EQ(Look(bread), "food/BreadWithFriedEgg") << c.holder;
  }
}

TEST_F(FoodTest, AnIceCreamConeHoldsThreeBalls) {
  auto* cone = Food("IceCreamCone", 0);
  std::vector<ItemConsumable*> balls;
  for (auto* name : {"IceCreamBallMint", "IceCreamBall", "IceCreamBallLemon", "IceCreamBallChocolate"}) {
    balls.push_back(Food(name, 4));
    // After the first, a ball aims 0.4 above the one before it. The second needs a fixed point
    // instead, because the first ball is switched off once it has become part of the cone's
    // picture.
    const Vec2 top = balls.size() > 1 ? balls[balls.size() - 2]->Position().XY() + Vec2{0, 0.4f} : Vec2{0, -3.5f};
    Carry(balls.back(), balls.size() == 2 ? Vec2{0, -3} : top);
  }
  EXPECT_EQ(Look(cone), "food/IceCreamOneMint");
  EXPECT_FALSE(balls[0]->Owner().IsActive());
  for (int i : {1, 2}) {
    EXPECT_EQ(balls[i]->HoldingArea()->Owner(), cone) << i;
    EXPECT_TRUE(balls[i]->Owner().IsActive()) << i;
  }
  EXPECT_GT(balls[2]->Position().y, balls[1]->Position().y);
  EXPECT_EQ(balls[3]->HoldingArea(), floor);

  const float gap = balls[1]->Position().y;
  Carry(balls[1], {-4, -3.5f});
  EXPECT_EQ(balls[1]->HoldingArea(), floor);
  EXPECT_NEAR(balls[2]->Position().y, gap, 0.01f) << "the upper ball must not float above the gap";
}

TEST_F(FoodTest, AnEggIsFriedInAPanAndBoiledInAPot) {
  auto* pan = Make<ItemDraggable>("GameItems/Ostrel/House1/CookingPan", {0, -4});
  auto* pot = Make<ItemDraggable>("GameItems/Ostrel/Restaurant/CookingPan2", {4, -4});
  ItemConsumable *eggs[] = {Food("Egg", 0), Food("Egg", 4)}, *dish = Food("PastaBolognese", -4);
  ASSERT_TRUE(pan->GetSaveableAreas().front()->ForceTriggerAction(eggs[0]) && pot->GetSaveableAreas().front()->ForceTriggerAction(eggs[1]));
  // The dish is heated directly, the eggs through what holds them. The cast gives the list one
  // element type.
  for (ItemDraggable* thing : {pan, pot, static_cast<ItemDraggable*>(dish)}) thing->ToggleCookingOnItem(thing, true);
  stage.Run(5);
  EXPECT_EQ(Look(eggs[0]), "food/FriedEgg");
  EXPECT_EQ(Look(eggs[1]), "food/Egg");
  EXPECT_EQ(dish->Get<PictureRenderer>()->color, White) << "a dish in a bowl must not turn brown";
  auto* again = Food("Egg", 6);
  again->ApplySaveData(eggs[0]->GetSaveData());
  EXPECT_EQ(Look(again), "food/FriedEgg");
}

TEST_F(FoodTest, RestoringASavedDishLeavesNoStains) {
  auto *rice = Food("Rice", 0), *egg = Food("Egg", 3);
  auto* combine = rice->GetSaveableAreas().front();
  // Force is used as in loading, and no stain may appear; the same kind of mix made with Carry
  // leaves one.
  ASSERT_TRUE(combine->ForceTriggerAction(egg));
  EXPECT_EQ(Look(rice), "food/FriedRice");
  EXPECT_EQ(Stains(), 0u);
}

TEST_F(FoodTest, TheColliderFitsTheFoodAndItsWrapping) {
  auto* cake = Food("Cake", 0);
  const Vec2 size = cake->Get<PictureRenderer>()->picture->Size();
  auto* box = cake->Get<BoxCollider2D>();
  EXPECT_EQ(box->size, size);
  // The box rests on the origin: for a picture 2 units high the offset is 1, so it reaches from 0
  // to 2.
  EXPECT_EQ(box->offset, (Vec2{0, size.y / 2}));

  cake->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  const Vec2 parcel = box->size;
  const auto record = cake->GetSaveData();
  // Starts as an egg, so that the cake's type and sizes can only come from the record.
  auto* other = Food("Egg", 3);
  other->ApplySaveData(record);
  place->OnSceneInitialized();
  EXPECT_EQ(other->Get<BoxCollider2D>()->size, parcel);
  other->OnItemTap();
  EXPECT_EQ(other->Get<BoxCollider2D>()->size, size);
  EXPECT_EQ(other->FoodType(), Kind::Cake);
}

TEST_F(FoodTest, ThingsOnATrayAreUsedUpFirst) {
  auto* tray = Thing<ItemConsumable>("Tray", {0, 0});
  auto* top = Area("Top", {0, 0}, {4, 1}, "", tray);
  // Thing() has already initialised the tray, but before it had an area, so this second call is
  // needed for Top to work.
  tray->Initialize();
  auto* plate = Thing("Plate", {-1, 0});
  auto* plateTop = Area("PlateTop", {-1, 0}, {1, 1}, "", plate);
  plate->Initialize();
  auto *spoon = Thing("Spoon", {-1, 0}), *cup = Thing("Cup", {1, 0});
  ASSERT_TRUE(floor->ForceTriggerAction(tray) && top->ForceTriggerAction(plate) && top->ForceTriggerAction(cup) &&
              plateTop->ForceTriggerAction(spoon));
  tray->Consume();
  std::string order;
  for (auto& item : place->OrphanItems()) order += item->Name() + " ";
  // Contents come before what holds them: the spoon leaves before the plate, and the tray goes
  // last.
  EXPECT_EQ(order, "Spoon Plate Cup Tray ");
  for (auto* item : std::vector<ItemDraggable*>{spoon, plate, cup}) EXPECT_FALSE(item->HoldingArea()) << item->Name();
  EXPECT_EQ(tray->CurrentState(), ObjectState::InActiveAndHiding);
}

TEST_F(FoodTest, TheCookieJarTurnsItsContentsIntoCookies) {
  SceneObject* counter = stage.AddJson(R"({"template": "furniture/CookieCounter", "below": {"Jar/Stock": {"children": [
      {"template": "food/Apple"}, {"template": "food/Egg"}]}}})");
  counter->Get<SaveableObject>()->Initialize();
  auto* jar = counter->GetBelow<ItemGenerator>();
  ItemDraggable* item = nullptr;
  for (int i = 0; i < 2; ++i) {
    ASSERT_TRUE(jar->DoGenerate(item));
    EXPECT_EQ(Look(dynamic_cast<ItemConsumable*>(item)), "food/Cookie");
  }
  EXPECT_FALSE(jar->DoGenerate(item));
}

TEST_F(FoodTest, AnUnknownFoodTypeKeepsTheOldPicture) {
  auto* egg = Food("Egg", 0);
  // Takes out earlier messages, so that the count at the end covers just the unknown type.
  stage.TakeLog();
  egg->SetFoodType(static_cast<Kind>(46));
  egg->UpdateVisual();
  EXPECT_EQ(Look(egg), "food/Egg");
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace QX::Vesk::Core
