/*
 * Tries out goods of the shops: cartons that unwrap and open on taps, a pallet that carries either
 * small goods or one large thing, plush toys that save their kind, and a bottle that friends drink
 * from. The tests make objects from templates in an opened place, then call their methods directly
 * or hold them with a simulated finger. Save records go to a second object or back to the same
 * one, to show that the picture follows the record.
 */
#include "../../../core/world/CharacterTest.h"
#include "game/content/Quorra/Shared/ItemDrinkableBottle.h"
#include "game/core/items/kinds/ItemPackable.h"
#include "game/content/Quorra/Shared/ItemPallet.h"
#include "game/content/Quorra/Shared/ItemPlucheToy.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

struct GoodsTest : CharacterTest {
  GoodsTest() { Open(); }
  // The named child must exist and carry a PictureRenderer, as neither lookup is checked.
  static bool Shows(const ItemDraggable* thing, const char* part) {
    return thing->Owner().Find(part)->Get<PictureRenderer>()->Enabled();
  }
};

TEST_F(GoodsTest, ATapUnwrapsACartonAndTheNextOpensIt) {
  auto* robot = Make<ItemPackable>("GameItems/Quorra/ToyStore/ToyRobot", {0, 0});
  // The toy passes through two inactive states before Active, so the checks catch a change of
  // state that shows the opened picture too early.
  robot->ToggleObject(ObjectState::InActiveAndHiding, true);
  robot->ToggleObject(ObjectState::InActive, true);
  EXPECT_FALSE(Shows(robot, "Unpacked"));
  robot->ToggleObject(ObjectState::Active, true);
  EXPECT_TRUE(Shows(robot, "Packed"));
  // With a wrap over the carton two taps are needed: the first removes just the wrap and leaves
  // Packed() true, the second opens the carton.
  robot->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  robot->OnItemTap();
  EXPECT_TRUE(robot->Packed());
  EXPECT_FALSE(robot->IsWrapped());
  robot->OnItemTap();
  EXPECT_FALSE(robot->Packed());
  EXPECT_TRUE(Shows(robot, "Unpacked"));
  EXPECT_FALSE(Shows(robot, "Packed"));

  auto* next = Make<ItemPackable>("GameItems/Quorra/ToyStore/ToyRobot", {2, 0});
  next->ApplySaveData(robot->GetSaveData());
  EXPECT_TRUE(Shows(next, "Unpacked"));
}

TEST_F(GoodsTest, APalletCarriesGoodsOrOneLargeThing) {
  auto* pallet = Make<ItemPallet>("GameItems/Quorra/ShoppingQuorra/Pallet", {0, 0});
  auto* slot = pallet->Owner().Find("Slot")->Get<ActionAreaAttach>();
  auto* goods = pallet->Owner().Find("Goods")->Get<ActionAreaAttach>();
  auto* one = Make<ItemDraggable>("GameItems/Ostrel/House1/Ball1", {0, 3});
  auto* two = Make<ItemDraggable>("GameItems/Ostrel/House1/Ball2", {1, 3});
  auto* box = Make<ItemDraggable>("GameItems/Ostrel/House1/Basket", {3, 3});
  ASSERT_TRUE(goods->TriggerAction(one, false));
  ASSERT_TRUE(goods->TriggerAction(two, false));
  EXPECT_FALSE(slot->TriggerAction(box, false));
  // One ball still lies on the pallet after this, so the box is refused until the second ball has
  // gone too.
  goods->InterruptAction(one);
  EXPECT_FALSE(slot->TriggerAction(box, false));
  goods->InterruptAction(two);
  ASSERT_TRUE(slot->TriggerAction(box, false));
  pallet->ToggleObject(ObjectState::InActive, true);
  pallet->ToggleObject(ObjectState::Active, true);  // the pallet must still refuse goods while it carries the box
  EXPECT_FALSE(goods->TriggerAction(one, false));
  slot->InterruptAction(box);
  EXPECT_TRUE(goods->TriggerAction(one, false));
}

TEST_F(GoodsTest, PlushAnimalsAreSavedWithTheirKind) {
  for (auto& kind : EnumOf(PlucheToyType{}).members)
    EXPECT_TRUE(PlucheToyManager::GetVisual(static_cast<PlucheToyType>(kind.value)).svg.Get()) << kind.name;
  EXPECT_FALSE(PlucheToyManager::GetVisual(static_cast<PlucheToyType>(77)).svg.Get());
  auto* toy = Make<ItemPlucheToy>("GameItems/Quorra/ShoppingQuorra/PlucheToy", {0, 0});
  auto record = std::static_pointer_cast<PlucheToySaveData>(toy->GetSaveData());
  // The kind is changed in the record alone, so the picture and the next record can only show Fox
  // if ApplySaveData took it over.
  record->plucheType = PlucheToyType::Fox;
  toy->ApplySaveData(record);
  EXPECT_EQ(toy->Get<PictureRenderer>()->picture->Name(), "hall/PlucheFox");
  EXPECT_EQ(std::static_pointer_cast<PlucheToySaveData>(toy->GetSaveData())->plucheType, PlucheToyType::Fox);
}

TEST_F(GoodsTest, FriendsDrinkFromABottleHeldToTheirMouth) {
  auto* leo = Character("Human02", 0);
  auto* mouth = leo->Owner().GetBelow<ActionAreaAnimalMouth>();
  auto* gulp = mouth->Transform().Find("Gulp")->Get<EffectController>();
  for (const Vec2 finger : {Vec2{0, 0.3f}, Vec2{0.32f, -0.47f}}) {  // first, the finger is at the mouth; then, the bottle's teat is there
    auto* bottle = Make<ItemDrinkableBottle>("GameItems/Quorra/PetStore/PetMilkBottle", {4, 0});
    EXPECT_FALSE(gulp->IsPlaying());
    // The bottle is gripped 0.3 above its position. In the second round the finger ends about 0.57
    // from the mouth's position, the length of (0.32, -0.47).
    Hold(bottle->Position().XY() + Vec2{0, 0.3f}, mouth->Transform().Position().XY() + finger);
    EXPECT_NEAR(bottle->Owner().Find("Model")->LocalAngle(), 45, 1);
    EXPECT_TRUE(gulp->IsPlaying()) << finger.x;
    stage.Release();
    // Three seconds let the bottle turn back upright and the gulp end, which the next round
    // expects before it starts.
    stage.Run(3);
    EXPECT_EQ(bottle->Owner().Find("Model")->LocalAngle(), 0);
  }
}

}  // namespace
}  // namespace QX::Vesk::Quorra
