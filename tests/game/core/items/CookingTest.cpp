/*
 * The tests put a pan with an egg in it on grills, burners and a copied stove, and check which
 * things cook or steam and which sounds play. The fixture builds a sound player and the things,
 * and puts the egg into the pan, so a test starts with a stack and sees whether heat reaches what
 * lies inside. Stage time matters, because sounds fade and steam ends only while the stage runs.
 */
#include "../world/CharacterTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/core/items/food/ActionAreaCook.h"
#include "game/core/items/food/ActionAreaSlotCook.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/StoveSwitch.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
namespace {

struct CookingTest : CharacterTest {
  CookingTest() {
    SceneObject* sounds = stage.AddJson(R"({"name": "Sounds", "SoundPlayer": {"soundLists": ["List"]}, "children": [{"name": "List",
        "SoundList": {"sounds": ["sounds/BBQ", "sounds/CookingFire", "sounds/CookingFirePotBoil", "sounds/StoveOn"]}}]})");
    place->soundPlayer = sounds->Get<SoundPlayer>();
    Open();
    pan = Make<ItemDraggable>("GameItems/Ostrel/House1/CookingPan", {});
    egg = Make<ItemDraggable>("food/Egg", {});
    spoon = Make<ItemDraggable>("GameItems/Ostrel/House1/Spoon", {});
    // The second half only runs if the floor has taken the pan, so a refusal here also leaves the
    // egg outside.
    EXPECT_TRUE(floor->ForceTriggerAction(pan) && pan->GetSaveableAreas()[0]->ForceTriggerAction(egg));
  }
  static bool Cooks(ItemDraggable* item) { return item->EffectManager()->IsCooking(); }
  static bool Steams(ItemDraggable* item) { return item->EffectManager()->IsSteaming(); }
  // Each call moves the stage on by 0.6 seconds, so two calls in one expectation take 1.2 seconds,
  // and the state checked after them is that much older.
  bool Sounds(const char* name) {
    stage.Run(0.6f);  // until sounds have faded out
    return place->soundPlayer->IsSoundPlaying(std::string(name));
  }
  SaveableObjectStatic* Furniture(const char* name) {
    SceneObject* made = Copy(*Resources::Load<Template>(std::string("furniture/") + name));
    auto* piece = made->Get<SaveableObjectStatic>();
    piece->Initialize();
    return piece;
  }
  ItemDraggable *pan, *egg, *spoon;
};

TEST_F(CookingTest, AStackWithAnythingUncookableIsRefused) {
  auto* grill = Area<ActionAreaCook>("Grill", {0, 0}, {4, 1});
  auto* burner = Area<ActionAreaSlotCook>("Burner", {4, 0}, {1, 1});
  grill->Initialize();
  burner->Initialize();
  ASSERT_TRUE(pan->GetSaveableAreas()[0]->ForceTriggerAction(spoon));
  EXPECT_FALSE(grill->TriggerAction(pan, false));
  EXPECT_FALSE(burner->TriggerAction(pan, false));
  // Only the spoon leaves. That the same pan is accepted next shows that its contents were the
  // reason for the refusal.
  spoon->HoldingArea()->InterruptAction(spoon);
  ASSERT_TRUE(grill->TriggerAction(pan, false));
  EXPECT_FALSE(Cooks(pan));
  // Heat must reach things that are already on the grill, and the egg inside the pan as well.
  // Being accepted doesn't start the cooking.
  grill->ToggleCanCook(true);
  EXPECT_TRUE(Cooks(pan) && Cooks(egg));
  // It is enough that one of the two refuses: the pan's area may take the spoon as long as the
  // spoon isn't accepted for cooking there.
  EXPECT_FALSE(pan->GetSaveableAreas()[0]->CanItemTriggerArea(spoon, false) && spoon->AcceptedForCooking(pan->GetSaveableAreas()[0]));
  egg->HoldingArea()->InterruptAction(egg);
  EXPECT_TRUE(Cooks(pan) && !Cooks(egg)) << "the egg must stop cooking outside the pan";
}

TEST_F(CookingTest, TheGrillSizzlesUntilItIsEmpty) {
  auto* grill = Area<ActionAreaCook>("Grill", {0, 0}, {4, 1});
  grill->Initialize();
  grill->TriggerAction(pan, false);
  grill->ToggleCanCook(true);
  EXPECT_FALSE(Sounds("BBQ"));  // heating a full grill is silent: only an added thing starts the sound
  auto* tomato = Make<ItemDraggable>("food/Tomato", {});
  grill->TriggerAction(tomato, false);
  EXPECT_TRUE(Sounds("BBQ"));
  // The tomato is still on the grill, so the sound goes on, while the egg stops cooking together
  // with the pan that carries it.
  grill->InterruptAction(pan);
  EXPECT_TRUE(Sounds("BBQ"));
  EXPECT_FALSE(Cooks(pan) || Cooks(egg));
  grill->InterruptAction(tomato);
  EXPECT_FALSE(Sounds("BBQ"));
}

TEST_F(CookingTest, ATapLightsTheStoveAndPutsItOut) {
  auto* stove = Furniture("Stove");
  auto* lights = stove->Get<StoveSwitch>();
  const auto areas = stove->GetSaveableAreas();
  auto* pot = Make<ItemDraggable>("GameItems/Ostrel/Restaurant/CookingPan2", {});
  // Pots go to a burner, wherever on the stove they are dropped. Other things lie between the burners.
  ASSERT_TRUE(areas[0]->ForceTriggerAction(pan) && areas[0]->ForceTriggerAction(pot) && areas[0]->ForceTriggerAction(spoon));
  EXPECT_EQ(pan->HoldingArea(), areas[1]);
  EXPECT_EQ(pot->HoldingArea(), areas[2]);
  EXPECT_EQ(spoon->HoldingArea(), areas[0]);

  lights->Toggle();
  EXPECT_TRUE(Cooks(pan) && Cooks(egg) && Cooks(pot));
  EXPECT_FALSE(Cooks(spoon));
  EXPECT_TRUE(Sounds("CookingFire") && Sounds("CookingFirePotBoil"));
  EXPECT_TRUE(stove->Owner().Find("BurnerLeft/Flame")->IsActive());
  // Only the boiling sound may stop here. The pan stays on the other burner.
  areas[2]->InterruptAction(pot);
  EXPECT_FALSE(Sounds("CookingFirePotBoil"));
  lights->Toggle();
  EXPECT_FALSE(Cooks(pan) || Sounds("CookingFire"));
  EXPECT_FALSE(stove->Owner().Find("BurnerLeft/Flame")->IsActive());
  // The sound check above has already used 0.6 seconds, so the steam must outlast that, but be
  // gone 3 seconds later.
  EXPECT_TRUE(Steams(pan));
  stage.Run(3);
  EXPECT_FALSE(Steams(pan) || Steams(egg));

  // A burner stays off while its pan contains something that can't be cooked.
  ASSERT_TRUE(pan->GetSaveableAreas()[0]->TriggerAction(spoon, false));
  lights->Toggle();
  EXPECT_FALSE(stove->Owner().Find("BurnerLeft/Flame")->IsActive());
  // The switch is on although no flame burns on this burner, so the flame can't be used to tell
  // the state of the switch.
  EXPECT_TRUE(lights->IsOn());
}

}  // namespace
}  // namespace QX::Vesk::Core
