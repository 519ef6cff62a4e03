// What a picture promises comes true, by a finger, everywhere where such a thing is.
#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/food/HungryMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

struct PicturesPromiseTest : HomeTest, testing::WithParamInterface<int> {
  void Open() {
    Restart(ItemTypeHelper::GetGameName(GetParam()).c_str());
    Go(GetParam());
  }
  /// From anywhere: as if a child had brought it along.
  ItemDraggable* Bring(int id, Vec2 to) {
    auto* thing = ItemDraggablePoolManager::Instance().GetItem(id);
    thing->Owner().SetActive(true);
    thing->Initialize();
    Drop(thing, to);
    return thing;
  }
  /// A finger that trembles a little, and rests before it lifts.
  void Carry(ItemDraggable& thing, Vec2 to) {
    TestFinger::LookAt(to + Vec2{4, 0});  // the friends' house stands in the middle
    stage.Run(0.1f);
    TestFinger finger(thing);
    finger.CarryMiddleTo(to);
    while (finger.Rests()) stage.Step();
    stage.Run(2);
  }
};

TEST_P(PicturesPromiseTest, WhoLooksHungryEatsAndDrinks) {
  constexpr int Food = 300, Cup = 10106;
  Open();
  for (auto* mouth : Scenes::FindAll<HungryMouth>()) {
    std::printf("MOUTH %s\n", mouth->Path().c_str());
    const Vec2 lips = mouth->Position().XY();
    Ref<ItemDraggable> apple = Bring(Food, lips + Vec2{2.5f, 0});
    Carry(*apple, lips);
    EXPECT_FALSE(apple && PlaceInspector::IsToBeHad(*apple)) << mouth->Path();
    auto* cup = dynamic_cast<ItemDrinkable*>(Bring(Cup, lips + Vec2{2.5f, 0}));
    cup->Fill(White, false);
    Carry(*cup, lips);
    EXPECT_TRUE(cup->IsEmpty()) << mouth->Path();
    EXPECT_TRUE(PlaceInspector::IsToBeHad(*cup)) << mouth->Path();
  }
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

INSTANTIATE_TEST_SUITE_P(Built, PicturesPromiseTest, testing::ValuesIn(GameCheck::BuiltPlaces()),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

}  // namespace
}  // namespace QX::Vesk::Core
