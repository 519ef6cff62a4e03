// What is to be worn, held by its middle and let go on a friend: on his tummy as on his face, as that is most of him.
#include "FingerTest.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

using DressingTest = FingerTest;

TEST_F(DressingTest, AnOutfitIsPutOnWhereverItIsLetGoOnAFriend) {
  Visit(ClothesStore);
  auto* sheep = Scenes::FindObject("/ClothesStore/Downstairs/Animal")->Get<Animal>();
  const Vec2 feet = sheep->Position().XY(), face = sheep->FacePosition();
  for (auto [hook, height] : {std::pair{"Rack/Hook1", 0.3f}, {"Doll1/Hook", 0.5f}, {"Rack/Hook4", 1.0f}}) {
    auto* outfit = FirstHeld<ItemWearable>(Scenes::FindObject(std::string("/ClothesStore/Downstairs/") + hook)->Get<ActionAreaAttach>());
    const auto kind = outfit->CostumeType();
    const auto spot = SpotOf(*outfit);
    finger = *spot;
    stage.Press(stage.ScreenPoint(Vec3(finger)));
    MoveFinger(finger + Vec2{0, 0.6f});
    stage.Run(0.3f);
    LookAt(face);
    MoveFinger(feet + (face - feet) * height);
    stage.Run(0.5f);
    LetGo();
    EXPECT_EQ(sheep->AnimalVisual()->GetAnimalCostumeType(), kind) << height;
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
