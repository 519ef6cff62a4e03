/*
 * Plays the pet store's two scripts and checks sleeping pets and the light with scripted fingers.
 * The scripts pass when PlaceInspector has collected no faults. The other tests load the store,
 * drag or tap at positions in the world, and then read the state of the objects there.
 */
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "game/content/Quorra/PetStore/PetShopFurniture.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Quorra {
namespace {

using PetStoreTest = ShopTest;

TEST_F(PetStoreTest, ThePetStoreScriptRunsWithoutFaults) {
  Restart("Quorra");
  Play("petstore");
  // Comparing with an empty list, instead of asking for its size, prints the faults themselves
  // when the test fails.
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(PetStoreTest, ThePetFoodScriptRunsWithoutFaults) {
  Restart("Quorra");
  Play("petfood");
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(PetStoreTest, SleepingPetsRefuseThings) {
  Restart("Quorra");
  Go(PetStore);
  const auto pets = Scenes::FindAll<ItemPet>();
  // Picks a pet whose parent is a bed. The check below must come before the iterator is read.
  const auto found = std::ranges::find_if(pets, [](auto* pet) { return dynamic_cast<PetBed*>(pet->Parent()); });
  ASSERT_NE(found, pets.end());
  ItemPet* sleeper = *found;
  // Measured once, so all three drags end at the same spot, 0.1 units above this point.
  const Vec2 mouth = sleeper->Component::Owner().GetBelow<ActionAreaPetMouth>()->Position().XY();
  const auto give = [&](const std::string& thing) {
    std::string failure;
    const std::string there = std::to_string(mouth.x) + "," + std::to_string(mouth.y + 0.1f);
    EXPECT_TRUE(stage.RunScript("look world:" + there + "\nwait 1\ndrag " + thing + " to world:" + there + " in 0.6\nwait 1.5", &failure)) << failure;
  };
  const auto sleeps = [&] { return sleeper->PetVisual()->IsSleeping() && sleeper->PetVisual()->GetPetFaceType() == ItemPetFaceType::Sleeping; };
  // The awake pet takes the thermometer first. This proves that the drag reaches the mouth;
  // otherwise the refusals below could simply be misses.
  sleeper->ToggleSleep(false, false);
  give("PetToyThermometer");
  EXPECT_EQ(Thing("PetToyThermometer")->Parent(), sleeper);
  sleeper->ToggleSleep(true, false);
  give("PetMilkBottle");
  EXPECT_TRUE(sleeps());
  const auto isBottle = [](auto* thing) { return thing->Name() == "PetMilkBottle"; };
  EXPECT_TRUE(std::ranges::any_of(Find<ActionAreaAttach>("/PetStore/Floor")->PossessedObjects(), isBottle)) << "the bottle lands on the floor, not in the pond";
  // The pet still held the thermometer from the first drag. Dragging it away and back to the mouth
  // must leave it with another parent, and the pet asleep.
  give("PetToyThermometer");
  EXPECT_TRUE(sleeps() && Thing("PetToyThermometer")->Parent() != sleeper);
}

TEST_F(PetStoreTest, TheSwitchAndTheLanternsControlTheSameLight) {
  Restart("Quorra");
  EXPECT_TRUE(stage.RunScript("load PetStore\nwait 1"));
  const auto lit = [] { return Scenes::FindObject("LightSwitch")->Find("On")->IsActive(); };
  auto* sounds = LocalSceneManager::Find()->soundPlayer.Get();
  EXPECT_FALSE(sounds->IsSoundPlaying("General_Light_On"));  // must not sound while the place loads
  EXPECT_TRUE(stage.RunScript("tap LightSwitch"));
  EXPECT_FALSE(lit());
  EXPECT_TRUE(sounds->IsSoundPlaying("General_Light_Off"));
  // This tap lands away from the switch, yet the switch's own "On" object must become active
  // again.
  EXPECT_TRUE(stage.RunScript("tap world:24.4,9"));
  EXPECT_TRUE(lit());
  EXPECT_TRUE(sounds->IsSoundPlaying("General_Light_On"));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
