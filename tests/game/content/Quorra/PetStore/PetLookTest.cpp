/*
 * Checks which pictures a pet shows and how its face and head change over time. One test walks the
 * tables of PetVisualManager and looks up each picture by name. The others copy the look template,
 * give it a species, and compare picture names, faces and head heights after the stage has run for
 * set times. In the timed tests each wait counts from the steps before it, so changing one number
 * of seconds can shift the later checks.
 */
#include "../../../core/world/CharacterTest.h"
#include "game/content/Prelude.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/pets/PetVisualManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

using enum ItemPetFaceType;

struct PetLookTest : CharacterTest {
  PetVisual& Pet(ItemPetType type) {
    // Each call makes its own copy of the template, so a test can hold two pets at once, as the
    // one about colours does. Initialize comes before the species is set.
    auto& pet = *Copy(*Resources::Load<Template>("pets/Look"))->Get<PetVisual>();
    pet.Initialize();
    pet.SetAnimalType(type);
    return pet;
  }
  // A part without a picture gives an empty string, so a test can compare a hidden part with ""
  // and doesn't read through null.
  static std::string Shown(const Ref<PictureRenderer>& part) { return part->picture ? part->picture->Name() : ""; }
  static float HeadHeight(const PetVisual& pet) { return pet.headTransform->LocalPosition().y; }
};

// An empty name fails without a lookup. A failure doesn't end the test, so one run reports all
// missing pictures.
void ExpectPicture(const LatePicture& picture, const std::string& whose) {
  EXPECT_TRUE(!picture.name.empty() && Resources::Exists(Picture::Info(), picture.name)) << whose << ": " << picture.name;
}

TEST_F(PetLookTest, EverySpeciesHasAllPictures) {
  for (auto& member : EnumOf(ItemPetType{}).members) {
    const std::string name(member.name);
    const PetSVGs* parts = PetVisualManager::GetSVG(static_cast<ItemPetType>(member.value));
    // The lines below read through this pointer, so a species without an entry has to end the test
    // here.
    ASSERT_TRUE(parts) << name;
    for (const auto face : {Normal, Sleeping, Happy}) ExpectPicture(parts->GetFace(face), name);
    for (const auto part : {ItemPetBodyPart::Head, ItemPetBodyPart::Body, ItemPetBodyPart::Mud, ItemPetBodyPart::SleepMud})
      ExpectPicture(parts->GetBodyPart(part), name);
    ExpectPicture(parts->GetPoop(), name);
  }
  for (auto& necklace : PetVisualManager::Instance().PetNecklaces()) ExpectPicture(necklace, "necklaces");
  for (auto& species : PetVisualManager::Instance().hatchableAssets)
    for (auto& color : EnumOf(PetColor{}).members)
      for (auto& pattern : EnumOf(PetPattern{}).members) {
        // The same colour goes in first and third. The loops thus cover each colour with each
        // pattern, but no mixes of two colours.
        const auto asset = species.GetHatchablePetAsset(static_cast<PetColor>(color.value), static_cast<PetPattern>(pattern.value),
                                                        static_cast<PetColor>(color.value));
        for (auto& picture : {asset.Head, asset.Body, asset.HeadPattern, asset.BodyPattern})
          ExpectPicture(picture, NameOf(species.type) + " " + std::string(color.name) + " " + std::string(pattern.name));
      }
}

TEST_F(PetLookTest, PetsBlinkSmileAndChew) {
  auto& pet = Pet(ItemPetType::Cat02);
  // A blink shows as the Sleeping face. One must come within 4.1 seconds and be over 0.25 seconds
  // after it was seen.
  ASSERT_TRUE(stage.RunUntil([&] { return pet.GetPetFaceType() == Sleeping; }, 4.1f));
  stage.Run(0.25f);
  EXPECT_EQ(pet.GetPetFaceType(), Normal);
  pet.SetFace(Happy, 1);
  // The happy face was asked for one second: it still shows after 0.9 seconds and is gone after
  // 1.1.
  stage.Run(0.9f);
  EXPECT_EQ(Shown(pet.face), "pets/Cat02/FaceHappy");
  stage.Run(0.2f);
  EXPECT_EQ(pet.GetPetFaceType(), Normal);
  EXPECT_TRUE(stage.RunUntil([&] { return pet.GetPetFaceType() == Sleeping; }, 4.1f));

  pet.Owner().SetActive(false);  // the pet is hidden in the middle of a blink
  stage.Run(1);
  pet.Owner().SetActive(true);
  // Read before the stage runs again, so the blink must already be undone when the pet reappears.
  EXPECT_EQ(pet.GetPetFaceType(), Normal);

  pet.PlayEatAnimation();
  stage.Run(0.75f);
  pet.PlayEatAnimation();
  // Counting begins at the second call, 0.75 seconds into the first meal. The 60 steps cover one
  // second, and only a change to the happy face counts, not the frames in which it stays.
  int happy = 0;
  for (auto last = Normal; float step : std::vector<float>(60, 1 / 60.0f)) {
    stage.Run(step);
    if (pet.GetPetFaceType() == Happy && last != Happy) ++happy;
    last = pet.GetPetFaceType();
  }
  EXPECT_EQ(happy, 5);
  EXPECT_EQ(pet.GetPetFaceType(), Normal);
}

TEST_F(PetLookTest, SleepingPetsLowerTheirHeadsAndDream) {
  auto& pet = Pet(ItemPetType::Dog08);
  // Kept as the exact height to return to: the checks after waking use equality, so a head that
  // comes back almost to its place fails.
  const float awake = HeadHeight(pet);
  pet.LetItemMud();
  EXPECT_EQ(Shown(pet.mudMask), "pets/Dog08/Mud");
  pet.ToggleSleep(true);
  EXPECT_EQ(Shown(pet.mudMask), "pets/Dog08/SleepMud");
  EXPECT_LT(HeadHeight(pet), awake - 0.3f);
  // Further down, 0.6 seconds of sleep are enough for dreams. A start left pending from these 0.3
  // seconds would show within the second that follows waking.
  stage.Run(0.3f);
  pet.ToggleSleep(false);  // the pet wakes before the first dream appears
  stage.Run(1);
  EXPECT_FALSE(pet.sleepParticle->IsPlaying());
  EXPECT_EQ(HeadHeight(pet), awake);

  pet.ToggleSleep(true);
  stage.Run(0.6f);
  EXPECT_TRUE(pet.sleepParticle->IsPlaying());
  stage.Run(8);
  EXPECT_EQ(pet.GetPetFaceType(), Sleeping);
  for (int i = 0; i < 2; ++i) {  // the sleeping pet is stroked
    pet.SetFace(Happy, 1);
    EXPECT_EQ(HeadHeight(pet), awake);
    // The stroke lasts one second, so after 5.5 the pet must have gone back to sleep by itself.
    // The second round shows that this works repeatedly.
    stage.Run(5.5f);
    EXPECT_EQ(pet.GetPetFaceType(), Sleeping);
    EXPECT_LT(HeadHeight(pet), awake);
  }
  pet.ToggleParticle(false);
  stage.Run(3);  // until the dreams that are in the air have faded
  EXPECT_FALSE(pet.sleepParticle->IsPlaying());
  pet.CleanItemMud();
  EXPECT_EQ(Shown(pet.mudMask), "");
}

TEST_F(PetLookTest, PetsFromEggsShowTheirColours) {
  auto& dragon = Pet(ItemPetType::Dragon);
  dragon.SetPetVisualSettings({.Color1 = PetColor::Red, .Pattern = PetPattern::Dot});
  EXPECT_EQ(Shown(dragon.head), "pets/Dragon/Red/HeadDot");
  EXPECT_EQ(Shown(dragon.body), "pets/Dragon/Red/BodyDot");
  EXPECT_EQ(Shown(dragon.extraBody), "");
  dragon.SetPetVisualSettings({});  // the default settings, which all pets of the shop have
  EXPECT_EQ(Shown(dragon.body), "pets/Dragon/None/BodyNone");

  // The pictures of this species don't depend on the settings: neither Blue nor Star appears in
  // the name.
  auto& cat = Pet(ItemPetType::Cat01);
  cat.SetPetVisualSettings({.Color1 = PetColor::Blue, .Pattern = PetPattern::Star});
  EXPECT_EQ(Shown(cat.head), "pets/Cat01/Head");
}

}  // namespace
}  // namespace QX::Vesk::Quorra
