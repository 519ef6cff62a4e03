/*
 * Plays through meals, drinks and tooth brushing with a character and a few household items. Items
 * reach the mouth either through a finger, with Hold and Release, or through a direct call of
 * TriggerAction. A meal or a drink takes time, after which food is found among the place's orphan
 * items and an emptied plate or cup goes to a hand or to the floor. Faces, the foam effect and the
 * holding areas show how far things have come, so the seconds between the checks matter.
 */
#include "../world/CharacterTest.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/food/ReachToMouth.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

struct MouthTest : CharacterTest {
  MouthTest() {
    Open();
    girl = Character("Human01", 0);
    mouth = girl->Owner().GetBelow<ActionAreaAnimalMouth>();
    plate = Make<ItemDraggable>("GameItems/Ostrel/House1/Plate", {4, -4});
    spoon = Make<ItemDraggable>("GameItems/Ostrel/House1/Spoon", {});
    cup = Make<ItemDrinkable>("GameItems/Ostrel/House1/DrinkingGlass", {-4, -4});
    egg = Make<ItemConsumable>("food/Egg", {6, -4});
    // The spoon is left out, so that tests can put it on the plate themselves.
    for (auto* thing : std::vector<ItemDraggable*>{plate, cup, egg}) EXPECT_TRUE(floor->ForceTriggerAction(thing));
  }
  // Food counts as eaten once it is in the place's list of orphans. The projection turns each Ref
  // into a plain pointer, so the very same object is looked for.
  bool Eaten(const ItemDraggable* thing) const {
    return std::ranges::find(place->OrphanItems(), thing, &Ref<ItemDraggable>::Get) != place->OrphanItems().end();
  }
  Vec2 Lips() const { return mouth->Position().XY(); }
  Animal* girl;
  ActionAreaAnimalMouth* mouth;
  ItemDraggable *plate, *spoon;
  ItemDrinkable* cup;
  ItemConsumable* egg;
};

TEST_F(MouthTest, AMouthRefusesInedibleAndWrappedThings) {
  // The cup has not been filled and the plate is bare, so there is nothing to consume. A spoon on
  // the plate must not change that.
  EXPECT_FALSE(mouth->TriggerAction(cup, false));
  EXPECT_FALSE(mouth->TriggerAction(plate, false));
  ASSERT_TRUE(plate->GetSaveableAreas()[0]->ForceTriggerAction(spoon));
  EXPECT_FALSE(mouth->TriggerAction(plate, false));
  // The wrapping alone makes the difference here: the mouth takes the same egg unwrapped in the
  // test of meals and saves.
  egg->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(mouth->TriggerAction(egg, false));
}

TEST_F(MouthTest, AnEmptiedPlateFallsIntoAHand) {
  auto* top = plate->GetSaveableAreas()[0];
  ASSERT_TRUE(top->ForceTriggerAction(spoon) && top->ForceTriggerAction(egg));
  Hold(plate->Position().XY() + Vec2{-0.3f, 0}, Lips());
  stage.Release();
  stage.Run(0.5f);
  // Half a second after the release the meal is still going on: the egg has not shrunk to nothing
  // and isn't an orphan yet. After two seconds it must be over.
  EXPECT_GT(egg->Owner().LocalScale().x, 0);
  EXPECT_FALSE(Eaten(egg));
  stage.Run(1.5f);
  EXPECT_TRUE(Eaten(egg));
  EXPECT_FALSE(Eaten(plate));
  // Only the food is consumed. The spoon stays on the plate, which moves into the hand with it.
  EXPECT_EQ(spoon->HoldingArea(), top);
  EXPECT_EQ(plate->HoldingArea(), girl->RightHandArea());
}

TEST_F(MouthTest, AnEmptiedCupFallsIfBothHandsAreFull) {
  // With something in each hand, the cup has nowhere to go but the floor.
  ASSERT_TRUE(girl->LeftHandArea()->ForceTriggerAction(plate));
  ASSERT_TRUE(girl->RightHandArea()->ForceTriggerAction(egg));
  cup->Fill({1, 0, 0, 1}, false);
  Hold(cup->Position().XY() + Vec2{0, 0.2f}, Lips());
  stage.Release();
  stage.Run(0.6f);
  // The cup is empty before the girl has finished: at 0.6 seconds her face is still happy, and by
  // 2.6 seconds the cup has landed and the face is normal.
  EXPECT_TRUE(cup->IsEmpty());
  EXPECT_EQ(Face(girl), AnimalFaceType::Happy);
  stage.Run(2);
  EXPECT_EQ(cup->HoldingArea(), floor);
  EXPECT_EQ(Face(girl), AnimalFaceType::Normal);
}

TEST_F(MouthTest, MealsEndBeforeThePlaceIsSaved) {
  // The stage doesn't run between the bite and the save, so preparing the save must itself finish
  // the meal. The apple comes second and shows that the mouth is free again afterwards.
  for (ItemConsumable* food : {egg, Make<ItemConsumable>("food/Apple", {})}) {
    ASSERT_TRUE(mouth->TriggerAction(food, false));
    EXPECT_FALSE(Eaten(food));
    place->OnScenePreparingSave();
    EXPECT_TRUE(Eaten(food));
  }
  cup->Fill({1, 0, 0, 1}, false);
  // The cup is taken off the floor first. The empty holding area below then shows that the mouth
  // doesn't become the holder while the girl drinks.
  floor->InterruptAction(cup);
  ASSERT_TRUE(mouth->TriggerAction(cup, false));
  EXPECT_FALSE(cup->HoldingArea());
  place->OnScenePreparingSave();
  stage.Run(1);
  // Any holder will do here, a hand or an area of the place; the cup must only not be left without
  // one.
  EXPECT_TRUE(cup->HoldingArea());
}

TEST_F(MouthTest, ABrushGoesIntoTheHandUnderTheFinger) {
  auto* brush = Make<ItemDraggable>("GameItems/Ostrel/House1/ToothBrush", {-2, -4});
  ASSERT_TRUE(floor->ForceTriggerAction(brush));
  for (auto* hand : {girl->LeftHandArea(), girl->RightHandArea()}) {
    // The brush's position is read anew each time, because in the second round the finger takes it
    // out of the left hand.
    Hold(brush->Position().XY() + Vec2{0, 0.3f}, hand->Position().XY());
    stage.Release();
    stage.Run(0.5f);
    EXPECT_EQ(brush->HoldingArea(), hand);
  }
}

TEST_F(MouthTest, BrushingEndsASecondAfterTheBrushLeaves) {
  auto* foam = mouth->Owner() ? mouth->Transform().Find("Foam")->Get<EffectController>() : nullptr;
  ASSERT_TRUE(foam);
  // The effect has to be requested again at each step, as if the brush were still on the teeth. It
  // runs out only after the last request: the happy face lasts 0.9 seconds but not 1.1, and the
  // foam has ended by 2.1.
  for (int i = 0; i < 90; ++i) mouth->ToggleToothBrushEffect(true), stage.Step();
  EXPECT_EQ(Face(girl), AnimalFaceType::Happy);
  stage.Run(0.9f);
  EXPECT_TRUE(foam->IsPlaying());
  EXPECT_EQ(Face(girl), AnimalFaceType::Happy);
  stage.Run(0.2f);
  EXPECT_EQ(Face(girl), AnimalFaceType::Normal);
  stage.Run(1);
  EXPECT_FALSE(foam->IsPlaying());

  mouth->ToggleToothBrushEffect(true);
  // A face set by something else during the brushing must stay. The end of the foam may not put
  // the normal face over it.
  girl->AnimalVisual()->SetFace(AnimalFaceType::Sleeping, 0);
  stage.Run(1);
  EXPECT_FALSE(foam->IsPlaying());
  EXPECT_EQ(Face(girl), AnimalFaceType::Sleeping);
}

TEST_F(MouthTest, ToothbrushAndToothpasteMakeFoam) {
  auto* foam = mouth->Transform().Find("Foam")->Get<EffectController>();
  for (auto* name : {"ToothBrush", "ToothPaste"}) {
    SCOPED_TRACE(name);
    auto* thing = Make<ItemDraggable>("GameItems/Ostrel/House1/" + std::string(name), {7, -4});
    ASSERT_TRUE(floor->ForceTriggerAction(thing));
    Hold(thing->Position().XY() + Vec2{0, 0.2f}, Lips());
    EXPECT_TRUE(foam->IsPlaying());
    // The item moves away but is still held, so the foam must end because of the distance and not
    // because of the release.
    stage.MoveTo(At({7, 2}));
    stage.Run(2.5f);
    EXPECT_FALSE(foam->IsPlaying());
    stage.Release();
    stage.Run(3);
    EXPECT_EQ(thing->HoldingArea(), floor);
    // Back on the floor, the item must have lost any tilt it had at the mouth.
    EXPECT_LT(AngleBetween(thing->Owner().LocalRotation(), {}), 0.1f);
    // The next item is made at the same spot, so this one must be out of the finger's way.
    thing->Owner().SetActive(false);
  }
}

TEST_F(MouthTest, BristlesTouchTheTeethWhenTheBrushIsNear) {
  for (auto* name : {"House1/ToothBrush", "Supermarket/ToothbrushPink"}) {
    auto* brush = Make<ItemDraggable>("GameItems/Ostrel/" + std::string(name), {7, -4});
    ASSERT_TRUE(floor->ForceTriggerAction(brush));
    brush->OnItemTap();  // takes a new toothbrush out of its package
    // The search includes inactive objects, so the bristles are found even if their object is
    // switched off.
    auto* bristles = brush->Owner().GetBelow<BristlesOnTeeth>(Inactive::Include);
    ASSERT_TRUE(bristles);
    auto* picture = bristles->Get<PictureRenderer>();
    Hold(brush->Position().XY() + Vec2{0, 0.4f}, mouth->Lips());
    // The finger stops at the lips and at points up to about 0.45 from them. At each one the nudge
    // must bring the drawn bristles to within 0.12 of the lips, although the brush itself follows
    // the finger.
    for (Vec2 beside : {Vec2{}, Vec2{0.4f, 0}, Vec2{-0.4f, -0.2f}, Vec2{0, 0.3f}, Vec2{0, -0.3f}}) {
      SCOPED_TRACE(std::string(name) + " " + std::to_string(beside.x) + " " + std::to_string(beside.y));
      stage.MoveTo(At(mouth->Lips() + beside));
      stage.Run(0.6f);
      ASSERT_TRUE(picture->nudge);
      // The nudge changes where the picture is drawn, so it is applied to the bristles' world
      // position before the distance is measured.
      EXPECT_LT(Distance(picture->nudge->Point(picture->Owner().ToWorld(bristles->bristles)).XY(), mouth->Lips()), 0.12f);
    }
    stage.MoveTo(At({7, 2}));
    stage.Run(0.5f);
    EXPECT_FALSE(picture->nudge);
    stage.Release();
    stage.Run(2);
    brush->Owner().SetActive(false);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
