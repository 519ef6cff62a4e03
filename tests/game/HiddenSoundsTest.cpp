/*
 * Checks whether a sound is heard while its source is shut away, wrapped, or inside the dock. Each
 * test makes a thing from a template, puts it into its place by code, starts its sound if need be,
 * and then asks `Hears` by the sound's name. Time has to run between a change and the question, so
 * `Toggle` waits for two seconds and the other steps run the stage themselves.
 */
#include "HomeTest.h"
#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/PropSwitch.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"

namespace QX::Vesk::Core {
namespace {

struct HiddenSoundsTest : HomeTest {
  // Makes a copy of the template and initializes it, which has to happen before the thing is
  // placed or tapped.
  static ItemDraggable* Make(const char* name) {
    auto* thing = Copy(*Resources::Load<Template>(name))->Get<ItemDraggable>();
    thing->Initialize();
    return thing;
  }
  /// Opens or closes the cupboard or fridge, and looks at it.
  void Toggle(const std::string& furniture) {
    auto* object = Scenes::FindObject(furniture);
    TestFinger::LookAt(object->Position().XY());
    // Furniture without a `DoorMechanism` is worked by its `PropSwitch`, so it must have one of
    // the two.
    if (auto* door = object->Get<DoorMechanism>()) door->ToggleDoor();
    else object->Get<PropSwitch>()->Toggle();
    stage.Run(2);
  }
};

TEST_F(HiddenSoundsTest, ABurningSparklerIsSilentWhileItIsShutAway) {
  for (auto [furniture, shelf] : {std::pair("/House1/Upstairs/Wardrobe", "/Bottom"), std::pair("/House1/Downstairs/Fridge", "/On/Shelf2")}) {
    Go(House1);
    Toggle(furniture);
    auto* sparkler = Make("GameItems/Ostrel/ChineseNewYear/Sparkler");
    ASSERT_TRUE(Scenes::FindObject(std::string(furniture) + shelf)->Get<ActionAreaAttach>()->ForceTriggerAction(sparkler)) << furniture;
    sparkler->OnItemTap();
    stage.Run(0.1f);
    EXPECT_TRUE(Hears("NewYear_Sparkler")) << furniture;
    Toggle(furniture);
    EXPECT_FALSE(Hears("NewYear_Sparkler")) << furniture;
    Toggle(furniture);
    EXPECT_TRUE(Hears("NewYear_Sparkler")) << furniture;
    // Shuts the furniture before leaving. At the next visit the sparkler must therefore be silent
    // until the next toggle opens the door.
    Toggle(furniture);
    Go(Street);
    Go(House1);
    EXPECT_FALSE(Hears("NewYear_Sparkler")) << furniture << " at the next visit";
    Toggle(furniture);
    EXPECT_TRUE(Hears("NewYear_Sparkler")) << furniture << " at the next visit";
    EXPECT_EQ(Holder("Sparkler"), std::string(furniture) + shelf);
    // The sparkler is looked up by name, as the pointer stems from the visit before. It is tapped
    // again because one that burns on in open furniture could be heard in the next round.
    Thing("Sparkler")->OnItemTap();
  }
}

TEST_F(HiddenSoundsTest, AMusicBoxIsSilentInTheClosedDock) {
  Go(House1);
  auto* holder = Scenes::FindObject("/House1/Downstairs")->GetBelow<Animal>();
  auto* box = Make("GameItems/Ostrel/House1/Robot");
  TestFinger::LookAt(holder->Position().XY());
  ASSERT_TRUE(holder->RightHandArea()->TriggerAction(box, false));
  PlaceSounds::Play("MusicBoxTune", box->Owner());
  stage.Step();
  EXPECT_TRUE(Hears("MusicBoxTune"));
  auto& dock = *Scenes::FindAll<AnimalDock>().front();
  // The holder has to leave his present place before the dock can let him in.
  holder->HoldingArea()->InterruptAction(holder);
  ASSERT_TRUE(dock.LetIn(holder));
  stage.Step(5);
  EXPECT_FALSE(holder->Component::Owner().IsHidden()) << "he is seen while he walks in";
  for (const bool open : {false, true, false}) {
    // Toggles only if the dock isn't yet in the wanted state, so the loop works whether it starts
    // open or closed.
    if (open != dock.IsOpen()) dock.ToggleAnimalDock();
    stage.Run(1);
    EXPECT_EQ(Hears("MusicBoxTune"), open);
  }
}

TEST_F(HiddenSoundsTest, AWrappedWateringCanIsSilentWhileAFingerCarriesIt) {
  Go(House1);
  auto* can = Make("GameItems/Ostrel/House1/WateringCan");
  Drop(can, {14, 1});
  // The bare can goes first and must be heard, which proves that this way of carrying it makes the
  // sound at all.
  for (const bool wrapped : {false, true}) {
    if (wrapped) can->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    TestFinger::LookAt(can->Position().XY());
    stage.Run(0.5f);
    TestFinger finger(*can);
    finger.CarryTo(can->Position().XY() + Vec2{1, 1});
    for (int step = 0; step < 10; ++step) finger.Rests(), stage.Step();
    EXPECT_EQ(Hears("Watering"), !wrapped);
    finger.LetGo();
    stage.Run(1);
  }
}

TEST_F(HiddenSoundsTest, FoodSizzlesInTheShutOven) {
  Go(House1);
  Toggle("/House1/Downstairs/Oven");
  auto* food = Make("food/Tomato");
  ASSERT_TRUE(Scenes::FindObject("/House1/Downstairs/Oven/Rack")->Get<ActionAreaAttach>()->ForceTriggerAction(food));
  // Calls the door directly, since `Toggle` would run two more seconds. Here the sound is checked
  // one step after the food is hidden.
  Scenes::FindObject("/House1/Downstairs/Oven")->Get<DoorMechanism>()->ToggleDoor();
  ASSERT_TRUE(stage.RunUntil([&] { return food->Owner().IsHidden(); }, 1));
  stage.Step();
  EXPECT_TRUE(Hears("Cooking"));
}

}  // namespace
}  // namespace QX::Vesk::Core
