/*
 * Checks how characters look: that their pictures exist, that faces change and return in time, and
 * that hair takes on its colour. The first test walks through the whole catalogue of
 * AnimalPartsManager and creates one character of each type. The others create a single friend,
 * change the look through AnimalVisual and let the stage run, because blinking and passing smiles
 * depend on its time.
 */
#include "CharacterTest.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Core {
namespace {

struct AnimalLookTest : CharacterTest {
  // The path starts at the animal's own object. A wrong path or a missing renderer isn't caught
  // here, so it must match the character's template.
  PictureRenderer& Part(const Animal* animal, const char* path) { return *animal->Owner().Find(path)->Get<PictureRenderer>(); }
};

void ExpectPicture(const LatePicture& picture, const std::string& whose) {
  EXPECT_TRUE(!picture.name.empty() && Resources::Exists(Picture::Info(), picture.name)) << whose << ": " << picture.name;
}

TEST_F(AnimalLookTest, EveryCharacterIsCompleteAndDressed) {
  // The list comes from the enum itself. A new AnimalType is therefore tested at once, and needs
  // its parts as well as a template named after it under "characters/".
  for (auto& member : EnumOf(AnimalType{}).members) {
    const std::string name(member.name);
    auto* parts = AnimalPartsManager::GetSVG(static_cast<AnimalType>(member.value));
    ASSERT_TRUE(parts) << name;
    for (auto face : {AnimalFaceType::Normal, AnimalFaceType::Sleeping, AnimalFaceType::Happy}) ExpectPicture(parts->GetFace(face), name);
    for (auto part : {AnimalPartType::Arm, AnimalPartType::Leg, AnimalPartType::Body, AnimalPartType::Head, AnimalPartType::Mud})
      ExpectPicture(parts->GetBodyPart(part), name);
    auto* animal = Make("characters/" + name, {});
    EXPECT_EQ(animal->AnimalVisual()->GetAnimalType(), parts->animalType);
    // Secret animals may come without a costume; the rest must wear one.
    EXPECT_TRUE(animal->IsSecretAnimal() || animal->AnimalVisual()->GetAnimalCostumeType() != AnimalCostumeType::None) << name;
  }
  auto& catalogue = AnimalPartsManager::Instance();
  for (auto& hair : catalogue.hairSVGs)
    for (auto& picture : {hair.frontHairSVG, hair.backHairSVG})
      if (!picture.name.empty()) ExpectPicture(picture, NameOf(hair.hairType));
  for (auto& costume : catalogue.costumes)
    if (costume.costumeType != AnimalCostumeType::None) {
      ExpectPicture(costume.folded, costume.costumeTypeName);
      ExpectPicture(costume.unfolded, costume.costumeTypeName);
      ExpectPicture(costume.body, costume.costumeTypeName);
    }
  for (auto* list : {&catalogue.animalHatList, &catalogue.animalGlassesList})
    for (auto& picture : list->visuals) ExpectPicture(picture, "hats and glasses");
  // Anything logged while the characters were made fails the test, even if their pictures exist.
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(AnimalLookTest, FriendsBlinkAndSmileForAWhile) {
  auto* animal = Character("Human03", 0);
  auto& look = *animal->AnimalVisual();
  // A duration of 0 means that the face stays. Blinking still interrupts it: within 4.1 seconds
  // the eyes close, and a quarter of a second later they are open again.
  look.SetFace(AnimalFaceType::Normal, 0);
  ASSERT_TRUE(stage.RunUntil([&] { return Face(animal) == AnimalFaceType::Sleeping; }, 4.1f));
  stage.Run(0.25f);
  EXPECT_EQ(Face(animal), AnimalFaceType::Normal);
  // Hiding a friend must not end the blinking for good, so another blink has to come after he is
  // shown again.
  for (bool on : {false, true}) animal->Owner().SetActive(on);  // the friend is hidden for a moment
  ASSERT_TRUE(stage.RunUntil([&] { return Face(animal) == AnimalFaceType::Sleeping; }, 4.1f));
  // This face lasts one second: it is still there after 0.9 seconds and gone after 1.1.
  look.SetFace(AnimalFaceType::Happy, 1);
  stage.Run(0.9f);
  EXPECT_EQ(Face(animal), AnimalFaceType::Happy);
  stage.Run(0.2f);
  EXPECT_EQ(Face(animal), AnimalFaceType::Normal);
  look.SetFace(AnimalFaceType::Happy, 0);
  stage.Run(10);
  EXPECT_EQ(Face(animal), AnimalFaceType::Happy);
}

TEST_F(AnimalLookTest, HairIsColouredGradually) {
  auto* animal = Character("Human08", 0);
  auto& look = *animal->AnimalVisual();
  const Color before = Part(animal, "Body/Breath/Head/FrontHair").color;
  const Color blue = AnimalPartsManager::GetHairColor(AnimalHairColorType::Blue);
  EXPECT_EQ(before, AnimalPartsManager::GetHairColor(AnimalHairColorType::Orange));
  // Without `true`, a call moves the colour 5% of the remaining way. After 20 calls, 0.95 to the
  // power of 20, about 0.3585, is left, so 0.6415 of the way is done.
  for (int i = 0; i < 20; ++i) look.SetHairColor(AnimalHairColorType::Blue, false);
  EXPECT_NEAR(Part(animal, "Body/Breath/Head/FrontHair").color.r, Lerp(before.r, blue.r, 0.6415f), 0.001f);
  // With `true`, the colour is reached at once, for the hair at the back too.
  look.SetHairColor(AnimalHairColorType::Blue, true);
  EXPECT_EQ(Part(animal, "Body/Breath/Head/BackHair").color, blue);
  look.SetHairType(AnimalHairType::HairStyle9);  // each hairstyle has its own usual colour
  look.SetHairColor(AnimalHairColorType::Default, true);
  EXPECT_EQ(Part(animal, "Body/Breath/Head/FrontHair").color, AnimalPartsManager::GetHairColor(AnimalHairColorType::White));
}

}  // namespace
}  // namespace QX::Vesk::Core
