/*
 * Tests generators, which hand out the things of a stock area one at a time. The fixture fills the
 * stock with A, B and C and writes the name of each generated thing into a string, so the tests
 * can check order and number together. An area that a test adds must exist before it calls
 * Generator, because that method opens the place.
 */
#include "ItemTest.h"
#include "common/touch/QXRaycastReceiver.h"
#include "game/core/items/kinds/ItemAutoGenerator.h"
#include "game/core/items/kinds/ItemTapGenerator.h"
#include "game/core/items/kinds/StockLook.h"

namespace QX::Vesk::Core {
namespace {

struct GeneratorTest : ItemTest {
  GeneratorTest() { stock = Area("Stock", {0, 4}, {1, 1}); }
  /// Creates a generator with the things A, B and C in stock.
  template <class T> T* Generator(const std::string& fields = "") {
    // The fields are pasted inside the generator's braces, so they must start with a comma, or
    // with a closing brace when they add another component.
    stage.AddJson(Object("Generator", {0, 1}, {2, 2}, R"("PictureRenderer": {}, "QXRaycastReceiver": {}, ")" + ClassOf<T>() +
                                                          R"(": {"itemPool": "/Place/Stock")" + fields + "}"));
    Open();
    for (const char* name : {"A", "B", "C"}) {
      things.push_back(Thing(name, {0, 4}));
      EXPECT_TRUE(stock->ForceTriggerAction(things.back()));
    }
    // The stock is switched off with its contents, so Hear can check that a generated thing has
    // been made active again.
    stock->Transform().SetActive(false);
    auto* generator = Scenes::FindAny<T>();
    generator->Initialize();
    generator->OnItemGenerated.Add(this, &GeneratorTest::Hear);
    return generator;
  }
  void Hear(ItemDraggable* item) {
    EXPECT_TRUE(item->Owner().IsActive());
    made += item->Name();
  }
  ActionAreaAttach* stock;
  std::vector<ItemDraggable*> things;
  std::string made;
};

TEST_F(GeneratorTest, EachTouchTakesOneThingFromTheStock) {
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  auto* bucket = Generator<ItemTapGenerator>();
  Hold({0, 1}, {4, -2});
  EXPECT_EQ(place->frontPlan->DraggedCount(), 1);
  ExpectAt(things[0], {4, -2});
  stage.Release();
  stage.Run(1);
  EXPECT_EQ(things[0]->HoldingArea(), floor);

  bucket->ToggleEnableGenerato(false);
  Drag({0, 1}, {4, -2});
  EXPECT_EQ(made, "A");
  bucket->ToggleEnableGenerato(true);
  // Only B and C are left, so the third drag must add nothing.
  for (int i = 0; i < 3; ++i) Drag({0, 1}, {-4, -2});
  EXPECT_EQ(made, "ABC");
}

TEST_F(GeneratorTest, AnEmptyGeneratorChangesItsPicture) {
  auto* bucket = Generator<ItemTapGenerator>(R"(}, "StockLook": {"stocks": ["/Place/Stock"], "empty": "furniture/FlowerBucketEmpty")");
  const auto isEmpty = [&] { return bucket->Get<PictureRenderer>()->picture == bucket->Get<StockLook>()->empty; };
  for (int i = 0; i < 3; ++i) {
    EXPECT_FALSE(isEmpty());
    Drag({0, 1}, {4, -2});
  }
  EXPECT_TRUE(isEmpty());
  stock->ForceTriggerAction(things[0]);
  EXPECT_FALSE(isEmpty());
}

TEST_F(GeneratorTest, TakingAThingMakesTheNextOneAppear) {
  auto* floor = Area("Floor", {0, -4}, {16, 1});
  auto* tray = Area("Tray", {-5, 2}, {2, 2}, R"("maxItems": 1)");
  auto* chest = Generator<ItemAutoGenerator>(R"(, "targetArea": "/Place/Tray")");
  EXPECT_EQ(made, "");
  // Nothing is generated until the scene is initialised, as the empty string above shows.
  place->OnSceneInitialized();
  stage.Run(1);
  EXPECT_EQ(things[0]->HoldingArea(), tray);
  // Taking a wrapped thing must also make the next one appear.
  things[0]->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Run(1);
  Drag(things[0]->Position().XY() + Vec2{0, 0.3f}, {5, -2});
  EXPECT_EQ(made, "AB");
  EXPECT_EQ(things[0]->HoldingArea(), floor);
  EXPECT_EQ(things[1]->HoldingArea(), tray);
  EXPECT_EQ(chest->CurrentItem(), things[1]);
  // The tray holds one thing, so a new one appears after the last is taken. Taking C empties the
  // stock, and nothing follows.
  Drag(things[1]->Position().XY(), {3, -2});
  Drag(things[2]->Position().XY(), {1, -2});
  EXPECT_EQ(made, "ABC");
  EXPECT_TRUE(tray->PossessedObjects().empty());
  EXPECT_EQ(chest->CurrentItem(), nullptr);
}

}  // namespace
}  // namespace QX::Vesk::Core
