// Tests dressing friends: clothes can be dropped anywhere on them. A friend holds the old outfit until the hand gets another thing.
#include <algorithm>

#include "FingerTest.h"
#include "engine/data/Asset.h"
#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

using DressingTest = FingerTest;

// Drops three outfits at different heights, each replacing the one before. The old outfits end up
// in the hands, which prepares the second half of the test.
TEST_F(DressingTest, OutfitsDroppedAnywhereOnAFriendArePutOn) {
  Visit(ClothesStore);
  auto* sheep = Scenes::FindObject("/ClothesStore/Downstairs/Animal")->Get<Animal>();
  const Vec2 feet = sheep->Position().XY(), face = sheep->FacePosition();
  for (auto [hook, height] : {std::pair{"Rack/Hook1", 0.3f}, {"Doll1/Hook", 0.5f}, {"Rack/Hook4", 1.0f}}) {
    auto* outfit = FirstHeld<ItemWearable>(Scenes::FindObject(std::string("/ClothesStore/Downstairs/") + hook)->Get<ActionAreaAttach>());
    // Read before the drop, to compare it with what the sheep wears afterwards.
    const auto kind = outfit->CostumeType();
    const auto spot = SpotOf(*outfit);
    finger = *spot;
    stage.Press(stage.ScreenPoint(Vec3(finger)));
    MoveFinger(finger + Vec2{0, 0.6f});
    stage.Run(0.3f);
    // Moves the view while the finger holds the outfit, so the sheep can be reached from the rack.
    LookAt(face);
    // A height of 0 would be the feet and 1 is the face, so 0.5 drops the outfit halfway between
    // them.
    MoveFinger(feet + (face - feet) * height);
    stage.Run(0.5f);
    LetGo();
    EXPECT_EQ(sheep->AnimalVisual()->GetAnimalCostumeType(), kind) << height;
  }

  auto* glass = Copy(*Resources::Load<Template>("GameItems/Ostrel/House1/DrinkingGlass"))->Get<ItemDraggable>();
  glass->Initialize();
  Drop(glass, feet + Vec2{3, 0});
  // Both hands must be full of clothes. Only then does the glass have to push an old outfit out of
  // a hand.
  ASSERT_TRUE(FirstHeld<ItemWearable>(sheep->LeftHandArea()) && FirstHeld<ItemWearable>(sheep->RightHandArea()));
  Take(*glass, face);
  MoveFinger(feet + (face - feet) * 0.4f);
  stage.Run(0.6f);
  LetGo();
  ASSERT_TRUE(glass->HoldingArea());
  EXPECT_TRUE(glass->HoldingArea()->IsAnimalHand()) << glass->HoldingArea()->Path();
  const auto clothes = Scenes::FindAll<ItemWearable>();
  // The outfit that made room must have found another area, so no clothes may be left without one.
  EXPECT_TRUE(std::ranges::all_of(clothes, [](auto* one) { return one->HoldingArea(); })) << "an old outfit lies in no area";
}

}  // namespace
}  // namespace QX::Vesk::Core
