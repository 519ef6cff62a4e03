// Tests packing things into baskets, trolleys, shelves and hands.
#include <algorithm>

#include "HomeTest.h"
#include "common/drag/QXDrag2D.h"
#include "devtools/TestFinger.h"
#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/scenes/props/PropSwitch.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

// Each test puts things in place directly and then plays the part that matters with a real finger.
// LetGo() is the usual path: it frames the spot, takes the thing, brings it down from above and
// passes the finger to RestAndLift(). Results are read from HoldingArea(), ThingsOn() or positions
// only after that, when the drop has been handled.
struct PackingTest : HomeTest {
  template <class T> static T* At(const std::string& path) { return Scenes::FindObject(path)->Get<T>(); }
  // The copy has no holder and no chosen position after Initialize(), so callers must set its
  // position or give it to an area before a finger can take it.
  static ItemDraggable* Make(const std::string& name) {
    auto* thing = Copy(*Resources::Load<Template>(name))->Get<ItemDraggable>();
    thing->Initialize();
    return thing;
  }
  // Time must go on while the finger rests, since areas react to a held thing during these steps.
  // The 1.2 seconds afterwards let the thing land before a test asks who holds it.
  void RestAndLift(TestFinger& finger) {
    while (finger.Rests()) stage.Step();
    stage.Run(1.2f);
  }
  // `foot` is a point in the world, not on the screen. The view must be set before the finger is
  // made, because the finger takes the thing where it is shown. The thing goes to one unit above
  // `foot` first and then down, so it enters baskets from the top and not through their sides.
  void LetGo(ItemDraggable& thing, Vec2 foot) {
    TestFinger::LookAt(foot + Vec2{4, 0});  // the dock's button in the middle must not cover `foot`
    stage.Run(0.1f);
    TestFinger finger(thing);
    finger.CarryTo(foot + Vec2{0, 1});
    finger.CarryTo(foot);
    RestAndLift(finger);
  }
};

/// The shelves and other areas behind the basket or box must not get the thing.
TEST_F(PackingTest, ThingsDroppedOnABasketOrBoxStayThere) {
  // `before` is where the holder is put on the floor first, and `foot` is relative to the position
  // of the holder's area. A thing for the cart is thus let go 0.2 to the right of and 0.8 above
  // the origin of "Inside", wherever the cart stands.
  struct { const char* edition; int place; const char *holder; Vec2 before; const char *area, *thing; Vec2 foot; } cases[] = {
      {"Ostrel", Supermarket, "ShoppingCart", {30.9f, 1}, "Inside", "/Supermarket/Floor/Cow/Shelf1/Milk", {0.2f, 0.8f}},
      {"Ostrel", Supermarket, "ShoppingBasket", {30.9f, 1}, "Inside", "/Supermarket/Floor/Melon/Shelf1/ItemFood", {0, 0.5f}},
      {"Ostrel", House1, "BrickOrange", {}, "Top", "BrickRed", {0.1f, 0.15f}},
      {"Belvane", Ship, "BaggageCar", {45, 0.4f}, "Top", "/Ship/Cabins/ItemHat", {0.3f, 0.6f}},
      {"Quorra", ToyStore, "/ToyStore/Downstairs/LetterBox:2", {11.6f, 0.43f}, "Top", "ToyCar", {-0.06f, 0.1f}},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    auto* holder = Thing(c.holder);
    ASSERT_TRUE(holder) << c.holder;
    // A zero `before` leaves the holder where the place has it, as for the orange brick.
    if (c.before != Vec2{}) {
      // Any place other than the supermarket and the ship gets the toy store's floor, so a new
      // case with a `before` elsewhere needs its own branch here.
      const char* path = c.place == Supermarket ? "/Supermarket/Floor" : c.place == Ship ? "/Ship/Cabins" : "/ToyStore/Downstairs";
      auto* floor = At<ActionAreaAttach>(path);
      ASSERT_TRUE(floor->ForceTriggerAction(holder, c.before));
    }
    auto* inside = holder->Owner().Find(c.area)->Get<ActionAreaAttach>();
    auto* thing = Thing(c.thing);
    ASSERT_TRUE(thing) << c.thing;
    // The area's position is read only now, after the holder has been moved, so that `foot` counts
    // from the new spot.
    LetGo(*thing, inside->Position().XY() + c.foot);
    EXPECT_EQ(thing->HoldingArea(), inside) << c.holder << ": " << thing->Owner().Path();
  }
}

/// Behind tall things, small ones would be hidden.
TEST_F(PackingTest, SmallThingsInBasketsAreInFrontOfTallOnes) {
  Go(House1);
  auto* inside = Thing("Basket")->GetSaveableAreas()[0];
  auto *egg = Thing("/House1/Downstairs/Counter/Top/ItemFood"), *book = Thing("Book");
  // Both orders are tried, so that the egg can't be in front merely because it was put in last.
  for (auto [first, second] : {std::pair{egg, book}, std::pair{book, egg}}) {
    for (auto* thing : {first, second}) {
      LetGo(*thing, inside->Position().XY() + Vec2{0, 0.3f});
      ASSERT_EQ(thing->HoldingArea(), inside) << thing->Path();
    }
    EXPECT_GT(egg->GetOrderInLayer(), book->GetOrderInLayer()) << first->Name() << " was put in first";
    // Takes both out again, so that the second round doesn't start with things in the basket.
    for (auto* thing : {first, second}) inside->InterruptAction(thing);
  }
}

/// Small fruit must not get the touch, though its touch area reaches above the handle.
TEST_F(PackingTest, FullBasketsCanBePickedUpByTheHandle) {
  Go(House1);
  auto* basket = Thing("Basket");
  auto* inside = basket->GetSaveableAreas()[0];
  for (const float x : {-0.2f, 0.2f, 0.0f}) {
    auto* orange = Make("food/Orange");
    // TriggerAction() is given no position, so each orange is first placed half a unit above the
    // basket's origin. The three lie at the left, at the right and in the middle.
    orange->Owner().SetPosition(inside->Position() + Vec3{x, 0.5f});
    ASSERT_TRUE(inside->TriggerAction(orange, true));
    stage.Run(1);
  }
  TestFinger::LookAt(basket->Position().XY() + Vec2{4, 0});
  stage.Run(0.1f);
  const Bounds box = basket->Get<PictureRenderer>()->WorldBounds();
  // Tells who gets a press at this height in the middle of the basket's picture. The touch must be
  // read before the release. The basket is asked first, so "fruit" means that the basket was not
  // touched. The pause afterwards lets things settle before the next press.
  const auto taken = [&](float height) {
    stage.Press(stage.ScreenPoint({box.Center().x, height}));
    const auto held = ThingsOn(*basket);
    const bool isFruit = std::ranges::any_of(held, [](auto* thing) { return thing->Drag()->IsTouched(); });
    const char* who = basket->Drag()->IsTouched() ? "basket" : isFruit ? "fruit" : "nothing";
    stage.Release();
    stage.Run(0.5f);
    return std::string(who);
  };
  // The handle is at the top edge of the picture. A press slightly above the edge must count as
  // well as one slightly below it, while one 0.3 below the edge must reach the fruit.
  for (const float above : {-0.04f, 0.04f}) EXPECT_EQ(taken(box.max.y + above), "basket") << above;
  EXPECT_EQ(taken(box.max.y - 0.3f), "fruit");
}

TEST_F(PackingTest, FriendsOnlyEatFromABasketAtTheirMouth) {
  Go(House1);
  auto* dad = At<Animal>("/House1/Downstairs/Animal");
  auto* basket = Thing("Basket");
  auto* inside = basket->GetSaveableAreas()[0];
  Ref<ItemDraggable> egg = Thing("/House1/Downstairs/Counter/Top/ItemFood");
  ASSERT_TRUE(inside->ForceTriggerAction(egg));
  const Vec2 feet = dad->Position().XY(), mouth = dad->Owner().GetBelow<ActionAreaAnimalMouth>()->AreaCollider()->WorldBounds().Center().XY();
  TestFinger::LookAt(feet + Vec2{4, 0});
  // Both heights are near the body but away from the mouth. The friend must take the basket into a
  // hand, and the egg must still be in it.
  for (const float height : {1.1f, 1.5f}) {
    TestFinger gives(*basket);
    gives.CarryMiddleTo(feet + Vec2{-0.3f, height});
    RestAndLift(gives);
    stage.Run(1);
    EXPECT_TRUE(basket->HoldingArea() == dad->LeftHandArea() || basket->HoldingArea() == dad->RightHandArea()) << height;
    EXPECT_EQ(ThingsOn(*basket).size(), 1u) << height;
  }
  TestFinger feeds(*basket);
  // Aims the egg and not the basket at the mouth, by adding the basket's offset from the egg. If
  // the egg lay 0.3 above the basket's position, the basket would go to 0.3 + 0.2 = 0.5 below the
  // middle of the mouth.
  feeds.CarryTo(mouth + basket->Position().XY() - egg->Position().XY() - Vec2{0, 0.2f});
  RestAndLift(feeds);
  stage.Run(1);
  EXPECT_TRUE(ThingsOn(*basket).empty());
}

/// No two goods may lie at the same spot.
TEST_F(PackingTest, GoodsInATrolleySinkWhenTheLowestIsTaken) {
  Go(Supermarket);
  auto* trolley = Thing("ShoppingCart");
  auto* inside = trolley->Owner().Find("Inside")->Get<ActionAreaAttach>();
  ASSERT_TRUE(At<ActionAreaAttach>("/Supermarket/Floor")->ForceTriggerAction(trolley, Vec2{20, 1}));
  // Kept as a plain value that all heights are measured from, also after the return to the place.
  // It must be read after the trolley has been moved.
  const Vec2 bottom = inside->Position().XY();
  for (int i = 0; i < 12; ++i) {
    // Four foods come from the first shelf, five from the second and three from the third. The
    // same path finds another food each time, as the previous one has left the shelf.
    auto* food = Thing(i < 4 ? "/Supermarket/Floor/Melon/Shelf1/ItemFood" : i < 9 ? "/Supermarket/Floor/Melon/Shelf2/ItemFood" : "/Supermarket/Floor/Melon/Shelf3/ItemFood");
    // The drops go through five columns from -0.9 to 0.7, so the sixth food (i = 5) is dropped at
    // -0.9 again and has to find room among the first ones.
    LetGo(*food, bottom + Vec2{-0.9f + 0.4f * float(i % 5), 0.4f});
    ASSERT_EQ(food->HoldingArea(), inside) << i;
  }
  const auto goods = ThingsOn(*trolley);
  for (auto* one : goods)
    for (auto* other : goods)
      EXPECT_TRUE(one == other || Distance(one->Position().XY(), other->Position().XY()) > 0.09f) << one->Position().x;
  // The sum covers all goods, so it doesn't matter which of them sink. The trolley is looked up in
  // each call, so that this also works after the place has been left and entered again.
  const auto heights = [&] {
    float sum = 0;
    for (auto* one : ThingsOn(*Thing("ShoppingCart"))) sum += one->Position().y - bottom.y;
    return sum;
  };
  const float before = heights();
  auto* lowest = *std::ranges::min_element(goods, {}, [](auto* one) { return one->Position().y; });
  // This spot is on the floor, three units to the left of the trolley, so the food can't fall back
  // into it.
  LetGo(*lowest, {17, 0.5f});
  ASSERT_NE(lowest->HoldingArea(), inside);
  const float after = heights();
  EXPECT_LT(after, before - 0.25f);
  Go(House1);
  Go(Supermarket);
  EXPECT_NEAR(heights(), after, 0.01f) << "the goods lie at other heights after a return";
}

/// A basket with three foods is held to a mouth, which eats only one. From a trolley, it eats none.
TEST_F(PackingTest, MouthsTakeOnlyOneFoodFromABasket) {
  // `left` is how many of the three foods must remain: 3 if none may be eaten, 2 if one may.
  // `feet` is where the eater is put on the floor.
  const struct { const char *holder, *eater; Vec2 feet; size_t left; } cases[] = {
      {"ShoppingCart", "characters/Sheep", {27.6f, 0.7f}, 3},
      {"ShoppingBasket", "characters/Sheep", {27.6f, 0.7f}, 2},
      {"ShoppingBasket", "GameItems/Quorra/PetStore/Pet", {24, 0.7f}, 2},
      {"ShoppingBasket", "characters/Sheep", {32.3f, 0.6f}, 2},  // only the sheep may eat, not the mouse beside it
  };
  for (auto& c : cases) {
    Restart();
    Go(Supermarket);
    auto* eater = Make(c.eater);
    ASSERT_TRUE(At<ActionAreaAttach>("/Supermarket/Floor")->ForceTriggerAction(eater, c.feet));
    const ActionArea* mouth = eater->Owner().GetBelow<ActionAreaAnimalMouth>();
    // Pets have another kind of mouth than friends. Only the collider is needed from here on, so
    // the common base class is enough.
    if (!mouth) mouth = eater->Owner().GetBelow<ActionAreaPetMouth>();
    const Vec2 lips = mouth->AreaCollider()->WorldBounds().Center().XY();
    auto* holder = Thing(c.holder);
    auto* inside = holder->Owner().Find("Inside")->Get<ActionAreaAttach>();
    for (int i = 0; i < 3; ++i) ASSERT_TRUE(inside->ForceTriggerAction(Thing("/Supermarket/Floor/Melon/Shelf2/ItemFood")));
    // The offset of one food from its holder. Subtracting it from the lips brings this food to the
    // mouth: if it lay 0.4 above the holder's position, the holder would go to 0.4 + 0.3 = 0.7
    // below the lips.
    const Vec2 food = ThingsOn(*holder).front()->Position().XY() - holder->Position().XY();
    TestFinger::LookAt(lips + Vec2{4, 0});
    stage.Run(0.1f);
    TestFinger finger(*holder);
    finger.CarryTo(lips - food - Vec2{0, 0.3f});
    RestAndLift(finger);
    // A second bite within these seconds would show as a lower count.
    stage.Run(3);
    EXPECT_EQ(ThingsOn(*holder).size(), c.left) << c.holder << " held to the mouth of " << c.eater << " at " << c.feet.x;
    // Shows that the holder really stayed near the eater, as otherwise a trolley with all its
    // foods would prove nothing.
    EXPECT_LT(std::abs(holder->Position().x - lips.x), 2) << c.holder << " should land near " << c.eater << " at " << c.feet.x;
  }
}

/// Elsewhere, the two foods would make a dish.
TEST_F(PackingTest, FoodsInShopsAndFridgesDontBecomeDishes) {
  // With a `plate`, the foods are put on that plate in the fridge, which must be opened first.
  // Without one, they lie on the shelf itself.
  const struct { int place; const char *shelf, *plate, *first, *second; } cases[] = {
      {Supermarket, "/Supermarket/Floor/Melon/Shelf2", nullptr, "Lettuce", "Tomato"},
      {Supermarket, "/Supermarket/Floor/Loaf/Shelf3", nullptr, "Bread", "Tomato"},
      {House1, "/House1/Downstairs/Fridge/On/Shelf1", "GameItems/Ostrel/House1/Plate", "Lettuce", "Tomato"},
  };
  for (auto& c : cases) {
    Go(c.place);
    if (c.plate) At<PropSwitch>("Fridge")->Toggle();
    auto* shelf = At<ActionAreaAttach>(c.shelf);
    // The shelf's own goods are hidden, so that the second food can only meet the first one.
    for (auto* object : shelf->PossessedObjects()) object->Owner().SetActive(false);
    if (c.plate) {
      auto* plate = Make(c.plate);
      ASSERT_TRUE(shelf->ForceTriggerAction(plate, shelf->Position().XY() + Vec2{0, 2.6f}));
      // From here on, `shelf` is the top of the plate, so the checks below are the same for all
      // cases.
      shelf = plate->Owner().Find("Top")->Get<ActionAreaAttach>();
    }
    auto *first = Make(std::string("food/") + c.first), *second = Make(std::string("food/") + c.second);
    ASSERT_TRUE(shelf->ForceTriggerAction(first));
    // The second food has no holder yet. It starts two units beside and one above the first, so
    // that it is truly carried there.
    second->Owner().SetPosition(first->Position() + Vec3{2, 1, 0});
    LetGo(*second, first->Position().XY() + Vec2{0, 0.2f});
    EXPECT_EQ(second->HoldingArea(), shelf) << c.shelf;
    EXPECT_TRUE(second->Owner().IsActive()) << c.shelf;
  }
}

TEST_F(PackingTest, ApplesInABasketLieApart) {
  Go(Street);
  auto* inside = Thing("Basket")->GetSaveableAreas()[0];
  std::vector<float> places;
  for (const char* twig : {"1", "2"}) {
    auto* apple = Thing(("/Ostrel1/Ground/TreeApple/Twig" + std::string(twig) + "/ItemFood").c_str());
    ASSERT_TRUE(apple);
    // Both apples are let go at the same point, so any distance between them comes from the
    // basket.
    LetGo(*apple, inside->Position().XY() + Vec2{0.1f, 0.3f});
    ASSERT_EQ(apple->HoldingArea(), inside);
    places.push_back(apple->Position().x);
  }
  EXPECT_GT(std::abs(places[1] - places[0]), 0.15f);
}

// The child keeps the second seat. The guest is dropped exactly on the child and may end up on
// either neighbouring seat, but nowhere else.
TEST_F(PackingTest, FriendsDroppedOnATakenSeatSitBesideIt) {
  Restart("Quorra");
  Go(Cinema);
  auto* child = Thing("/Cinema/Floor/Seat2/Slot/Animal");
  auto* guest = Thing("/Cinema/Floor/Animal");
  LetGo(*guest, child->Position().XY());
  const std::string seat = guest->HoldingArea()->Path();
  EXPECT_TRUE(seat == "/Cinema/Floor/Seat1/Slot" || seat == "/Cinema/Floor/Seat3/Slot") << seat;
}

}  // namespace
}  // namespace QX::Vesk::Core
