/*
 * Checks how face masks and mud get onto friends and pets in the Belvane spa, how the sponge and
 * the running water take them off, and when a candle's flame shows. Carry and MoveFinger keep a
 * tool in the hand until LetGo, so time can pass while it touches a face, whereas Drop puts things
 * down at a point. Tests that leave for the beach and return look their objects up again before
 * they use them.
 */
#include "../../FingerTest.h"
#include "game/content/Belvane/Spa/CareTools.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/tools/WashingEnd.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Belvane {
namespace {

struct SpaTest : FingerTest {
  void SetUp() override {
    VeskGameName::SelectEdition("Belvane");
    Go(Spa);
  }

  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Spa/Floor/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) {
    auto* object = Object(path);
    return object ? object->Get<T>() : nullptr;
  }
  static Animal* Guest() { return At<Animal>("Stool/Seat/Animal"); }
  // The path is built from the animal's present owner, so this works wherever the animal has been
  // dropped. An alpha of 0 means that no mask is left.
  static Color Mask(Animal* animal) { return Scenes::FindObject(animal->Owner().Path() + "/Body/Breath/Head/FaceMask")->Get<PictureRenderer>()->color; }
  static Vec2 FaceOf(Animal* animal) { return animal->GlassesArea()->Transform().Position().XY() - Vec2{0, 0.5f}; }
};

TEST_F(SpaTest, ASpongeWashesOffAMaskThatAStickPainted) {
  auto* guest = Guest();
  ASSERT_TRUE(guest);
  auto* bowl = At<SpaColorItem>("Vanity/Top/FacialMaskBowl");
  auto* stick = At<FacialMaskStick>("Vanity/Top/FacialMaskStick");
  bowl->OnItemTap();
  bowl->OnItemTap();
  Carry(*stick, bowl->Position().XY() + Vec2{0, 0.5f}, 0.2f);
  EXPECT_EQ(stick->CurrentColor(), bowl->CurrentColor());
  // Moves the finger by the gap between tip and face, so that the tip and not the finger lands on
  // the face: with the tip at (3, 4) and the face at (10, 6), the finger moves by (7, 2).
  MoveFinger(finger + FaceOf(guest) - stick->Component::Owner().Find("Tip")->Position().XY());
  stage.Run(0.6f);
  EXPECT_EQ(Mask(guest), bowl->CurrentColor());
  LetGo();

  guest->LetItemMud();
  auto* sponge = At<ItemDraggable>("Vanity/Top/SpaSponge");
  // Half the washing time must leave the mask on. The sponge stays in place, and a further full
  // washing time brings the total to one and a half, which is enough.
  Carry(*sponge, FaceOf(guest), Washing::Takes / 2);
  EXPECT_GT(Mask(guest).a, 0) << "a short touch doesn't wash the mask off";
  stage.Run(Washing::Takes);
  EXPECT_EQ(Mask(guest).a, 0);
  EXPECT_FALSE(guest->AnimalVisual()->HaveMud);
}

TEST_F(SpaTest, MudAndMasksStayUntilTheShowerRuns) {
  auto* guest = Guest();
  Drop(guest, {47.9f, 2.6f});
  EXPECT_TRUE(guest->AnimalVisual()->HaveMud);
  Go(Beach);
  Go(Spa);
  guest = At<Animal>("Hippo/Left/Animal");
  ASSERT_TRUE(guest);
  EXPECT_TRUE(guest->AnimalVisual()->HaveMud);
  guest->AnimalVisual()->TrySetFaceMaskColor(White);
  // Both mud and mask have to be present, so losing either one too early fails the checks. The
  // guest is captured by reference.
  const auto isDirty = [&] { return guest->AnimalVisual()->HaveMud && Mask(guest).a > 0; };
  Drop(guest, {15.7f, 2.5f});
  EXPECT_TRUE(Object("Swan/Under/Animal"));
  EXPECT_TRUE(isDirty()) << "the shower doesn't run yet";
  std::string failure;
  EXPECT_TRUE(stage.RunScript("tap world:18.2,3", &failure)) << failure;
  EXPECT_TRUE(isDirty()) << "the water is still falling";
  stage.Run(1.2f);
  EXPECT_FALSE(guest->AnimalVisual()->HaveMud);
  EXPECT_EQ(Mask(guest).a, 0);
  // The second tap turns the water off; fresh mud that outlasts the same 1.2 seconds proves it.
  EXPECT_TRUE(stage.RunScript("tap world:18.2,3", &failure)) << failure;
  guest->LetItemMud();
  stage.Run(1.2f);
  EXPECT_TRUE(guest->AnimalVisual()->HaveMud) << "the shower is off again";
}

TEST_F(SpaTest, PetsGetMuddyAndAreWashedToo) {
  auto* dog = At<ItemPet>("Pet");
  ASSERT_TRUE(dog);
  Drop(dog, {47.9f, 2.6f});
  EXPECT_TRUE(dog->PetVisual()->HaveMud());
  Drop(dog, {9.9f, 3.2f});
  // Here the mud is gone without a tap, while the swan further down has to be tapped first.
  EXPECT_FALSE(dog->PetVisual()->HaveMud()) << "the frog's water washes the mud off";
  dog->LetItemMud();
  Drop(dog, {15.7f, 1.8f});
  EXPECT_TRUE(Object("Swan/Under/Pet"));
  EXPECT_TRUE(stage.RunScript("look world:17,4\nwait 0.1\ntap world:18.2,3\nwait 1.2"));
  EXPECT_FALSE(dog->PetVisual()->HaveMud()) << "the swan's water washes the mud off";
}

TEST_F(SpaTest, ACandleKeepsBurningExceptWhileWrapped) {
  auto* candle = At<SpaColorItem>("Rack/Top/SpaCandle");
  const auto burns = [] {
    const auto* flame = Object("Rack/Top/SpaCandle/Flame");
    // The flame must be active and also not hidden, as wrapping the candle may hide it without
    // putting it out.
    return flame->ActiveSelf() && !flame->IsHidden();
  };
  EXPECT_FALSE(burns());
  candle->OnItemTap();
  EXPECT_TRUE(burns());
  candle->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(burns());
  candle->OnItemTap();  // the tap unwraps the candle
  EXPECT_TRUE(burns());
  Go(Beach);
  Go(Spa);
  EXPECT_TRUE(burns());

  candle = At<SpaColorItem>("Rack/Top/SpaCandle");
  auto record = std::dynamic_pointer_cast<SpaColorSaveData>(candle->GetSaveData());
  ASSERT_TRUE(record);
  // Puts an index into the record that the candle doesn't know; applying it must give 0 instead of
  // keeping 99.
  record->colorIndex = 99;
  candle->ApplySaveData(record);
  EXPECT_EQ(candle->ColorIndex(), 0) << "an unknown colour in a save is replaced";
}

}  // namespace
}  // namespace QX::Vesk::Belvane
