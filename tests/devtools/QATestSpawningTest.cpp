/*
 * Spawns clothes, food and accessories through the testers' menu and counts what arrives on the
 * visible floor. The clothes and food are compared with their enums, so a new member without an
 * item makes the test fail.
 */
#include "../game/HomeTest.h"
#include "devtools/QATestUIController.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/world/AnimalCostumeType.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(HomeTest, TheTestersMenuDropsThingsOntoTheFloor) {
  Go(10100);
  auto* menu = QATestUIController::Instance();
  auto* floor = menu->GetFloorInScreen();
  ASSERT_TRUE(floor);
  // Takes a pointer to one of the menu's methods, calls it, and returns by how many objects the
  // floor's list has grown.
  const auto more = [&](auto spawn) {
    const auto before = floor->PossessedObjects().size();
    (menu->*spawn)();
    return floor->PossessedObjects().size() - before;
  };
  EXPECT_EQ(more(&QATestUIController::SpawnAllClothes), EnumOf(AnimalCostumeType{}).members.size() - 1) << "there should be clothes for each costume except None";
  EXPECT_EQ(more(&QATestUIController::SpawnAllFood), EnumOf(FoodItemTypes{}).members.size());
  EXPECT_GT(more(&QATestUIController::SpawnAllAccessoires), 10u);
  stage.Run(2);
  for (auto& line : stage.TakeLog()) EXPECT_EQ(line, floor->Name()) << "the log should only contain the floor's name";
}

}  // namespace
}  // namespace QX::Vesk::Core
