/*
 * Checks what happens when characters wear, hold or swap things: clothes, hats, glasses, held
 * items and hair colour. Most tests make an item, bring it to an area of the character either by a
 * simulated carry or by calling TriggerAction, and then ask which area holds it and which picture
 * it shows. An area that is already taken gives up its old item, so many checks follow the
 * displaced item to a hand, a free hook or the floor. The last argument of TriggerAction decides
 * whether the move is animated, and animated moves need stage time before positions are compared.
 */
#include "../world/CharacterTest.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaChangeHair.h"
#include "game/core/items/ActionAreaClothesHanger.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalPartsManager.h"

namespace QX::Vesk::Core {
namespace {

struct WearingTest : CharacterTest {
  void SetUp() override {
    hanger = Area<ActionAreaClothesHanger>("Hanger", {6, 3}, {2, 1});
    Open();
    girl = Character("Human01", 0);
  }
  AnimalCostumeType Outfit() const { return girl->AnimalVisual()->GetAnimalCostumeType(); }
  // Returns the picture's address, so two things compare as equal only if they share the same
  // picture object.
  static const Picture* Shown(const ItemDraggable* thing) { return thing->Owner().GetBelow<PictureRenderer>()->picture.get(); }
  Animal* girl;
  ActionAreaClothesHanger* hanger;
};

TEST_F(WearingTest, ANewOutfitReplacesTheOldOne) {
  auto* garment = Make<ItemWearable>("clothes/Costume27", {5, -4});
  ASSERT_TRUE(floor->ForceTriggerAction(garment));
  Carry(garment, {0, -3});
  // The garment and the girl swap costumes: she gets Costume27, and the same item now stands for
  // the Costume1 she wore before. It is the item that goes to her hand, not a new one.
  EXPECT_EQ(Outfit(), AnimalCostumeType::Costume27);
  EXPECT_EQ(garment->CostumeType(), AnimalCostumeType::Costume1);
  EXPECT_EQ(garment->HoldingArea(), girl->LeftHandArea());

  // Neither hand can take the old outfit, so it falls to the floor.
  auto* second = Make<ItemWearable>("clothes/Costume28", {5, -4});
  // The left hand still holds the first garment, so refusing forced items on the right leaves no
  // hand free.
  girl->RightHandArea()->CanBeForceAttachItem = false;
  ASSERT_TRUE(girl->ClothesArea()->TriggerAction(second, true));
  stage.Run(2);
  EXPECT_EQ(Outfit(), AnimalCostumeType::Costume28);
  EXPECT_EQ(second->CostumeType(), AnimalCostumeType::Costume27);
  EXPECT_EQ(second->HoldingArea(), floor);

  // Old clothes that are wrapped as a gift count as new, so that the next friend tries them on.
  EXPECT_TRUE(second->IsTakenOff());
  second->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(second->IsTakenOff());
}

TEST_F(WearingTest, GarmentsAreFoldedOnlyWhereTheyLie) {
  auto* garment = Make<ItemWearable>("clothes/Costume3", {5, -4});
  auto& parts = *AnimalPartsManager::GetCostume(AnimalCostumeType::Costume3);
  const auto folded = parts.folded.Get(), unfolded = parts.unfolded.Get();
  ASSERT_TRUE(floor->ForceTriggerAction(garment));
  EXPECT_EQ(Shown(garment), folded.get());
  // Hold keeps the finger down, so the garment is checked while it hangs in the air, before
  // Release lets it go at the hanger.
  Hold({5, -3.8f}, {6, 3});
  EXPECT_EQ(Shown(garment), unfolded.get());
  // The collider must follow the picture, or touches would still use the folded shape.
  EXPECT_EQ(garment->Get<BoxCollider2D>()->size, unfolded->Size());
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(garment->HoldingArea(), hanger);
  EXPECT_EQ(Shown(garment), unfolded.get());
  // A garment hangs below the middle of its hanger by a height that belongs to its costume, here
  // measured from y = 3.
  ExpectAt(garment, {6, 3 - parts.hangerHeight});
}

TEST_F(WearingTest, AGarmentPushesTheOldOneOffItsHanger) {
  const auto hooks = Make<SaveableObjectStatic>("spa/Rack", {6, -4})->Owner().GetAllBelow<ActionAreaClothesHanger>();
  ASSERT_EQ(hooks.size(), 3u);
  std::vector<ItemWearable*> garments;
  // Every garment goes to the first hook. The second pushes Costume3 to hook 1, the third pushes
  // Costume4 to hook 2, and the fourth finds no hook free for Costume5, which falls to the floor.
  for (const char* name : {"clothes/Costume3", "clothes/Costume4", "clothes/Costume5", "clothes/Costume6"}) {
    garments.push_back(Make<ItemWearable>(name, {6, 0}));
    ASSERT_TRUE(hooks[0]->TriggerAction(garments.back(), true)) << name;
    // Each displaced garment has to settle before the next one arrives, as the free hooks decide
    // where that one goes.
    stage.Run(2);
  }
  EXPECT_EQ(garments[0]->HoldingArea(), hooks[1]);
  EXPECT_EQ(garments[1]->HoldingArea(), hooks[2]);
  EXPECT_EQ(garments[2]->HoldingArea(), floor);
  EXPECT_EQ(garments[3]->HoldingArea(), hooks[0]);
}

TEST_F(WearingTest, HatsAndGlassesSitWhereTheyBelong) {
  auto* hat = Make<ItemHat>("hats/Crown", {4, -4});
  auto* glasses = Make<ItemGlasses>("glasses/SunGlasses", {6, -4});
  Carry(hat, girl->Position().XY() + Vec2{0.1f, 2.7f});
  Carry(glasses, girl->Position().XY() + Vec2{0.1f, 2.1f});
  ASSERT_EQ(hat->HoldingArea(), girl->HatArea());
  ASSERT_EQ(glasses->HoldingArea(), girl->GlassesArea());
  EXPECT_NEAR(hat->Position().y, girl->AnimalVisual()->HatPosition().y, 0.01f);
  const float eyes = girl->Owner().Find("Body/Breath/Head/GlassesPoint")->Position().y;
  // The position of the glasses isn't the middle of their lenses, so the offset is added before
  // comparing with the point on the face.
  EXPECT_NEAR(glasses->Position().y + glasses->GetGlassCenterPoint(), eyes, 0.02f);

  auto* cup = Thing("Cup", {-4, -4});  // a cup isn't worn, but stands on the head
  ASSERT_TRUE(girl->HatArea()->TriggerAction(cup, false));
  // The same area places a cup more than 0.3 higher than a hat, so the height depends on the kind
  // of item.
  EXPECT_GT(cup->Position().y, girl->AnimalVisual()->HatPosition().y + 0.3f);
  stage.Run(2);
  EXPECT_EQ(hat->HoldingArea(), floor);  // the cup has pushed the hat off
}

TEST_F(WearingTest, GlassesDroppedOnAHatGoToTheNose) {
  auto* boy = Character("HumanChild02", -3);
  for (auto* wearer : {girl, boy}) {
    auto* hat = Make<ItemHat>("hats/Crown", {4, -4});
    ASSERT_TRUE(wearer->HatArea()->TriggerAction(hat, false));
    auto* glasses = Make<ItemGlasses>("glasses/SunGlasses", {6, -4});
    // The drop point lies just above the hat's own position. The hat must neither take the glasses
    // nor be pushed off by them, so both areas are occupied in the end.
    Carry(glasses, hat->Position().XY() + Vec2{0, 0.2f});
    EXPECT_EQ(glasses->HoldingArea(), wearer->GlassesArea());
    EXPECT_EQ(hat->HoldingArea(), wearer->HatArea());
    const float eyes = wearer->Owner().Find("Body/Breath/Head/GlassesPoint")->Position().y;
    EXPECT_NEAR(glasses->Position().y + glasses->GetGlassCenterPoint(), eyes, 0.02f) << wearer->Name();
  }
}

TEST_F(WearingTest, RecordsRestoreTheKindOfClothing) {
  auto* hat = Make<ItemHat>("hats/Cap", {});
  auto* other = Make<ItemHat>("hats/Crown", {});
  // The record carries the kind of hat, so a crown that receives a cap's record must look like the
  // cap.
  other->ApplySaveData(hat->GetSaveData());
  EXPECT_EQ(Shown(other), Shown(hat));
  auto* glasses = Make<ItemGlasses>("glasses/StarGlasses", {});
  auto* changed = Make<ItemGlasses>("glasses/SunGlasses", {});
  changed->ApplySaveData(glasses->GetSaveData());
  EXPECT_EQ(Shown(changed), Shown(glasses));
  // The type 1000 must leave the former picture in place, even after an explicit update.
  changed->SetGlassType(1000);
  changed->UpdateVisual();
  EXPECT_EQ(Shown(changed), Shown(glasses));
  auto* garment = Make<ItemWearable>("clothes/Costume4", {});
  auto* worn = Make<ItemWearable>("clothes/Costume5", {});
  worn->ApplySaveData(garment->GetSaveData());
  EXPECT_EQ(worn->CostumeType(), AnimalCostumeType::Costume4);
  // A record of another class is refused with an exception instead of being applied in part.
  EXPECT_THROW(worn->ApplySaveData(hat->GetSaveData()), std::exception);
}

TEST_F(WearingTest, ReusedClothingForgetsItsFormerWearer) {
  auto& pool = ItemDraggablePoolManager::Instance();
  // Makes a returned thing usable again: it is switched on first and then initialised.
  auto wake = [&](ItemDraggable* thing) {
    thing->Owner().SetActive(true);
    thing->Initialize();
  };
  auto* glasses = Make<ItemGlasses>("glasses/SunGlasses", {});
  ASSERT_TRUE(girl->GlassesArea()->TriggerAction(glasses, false));
  // Glasses can't be wrapped while they are worn. They go back to the pool straight from the nose,
  // so this state must be gone when they are used again.
  EXPECT_FALSE(glasses->EffectManager()->CanWrap());
  pool.ReturnItem(glasses);
  wake(glasses);
  EXPECT_TRUE(glasses->EffectManager()->CanWrap());

  auto* garment = dynamic_cast<ItemWearable*>(pool.GetItem(200));
  ASSERT_TRUE(garment);
  // The costume is noted before the change to Costume9. ReturnItem itself must bring it back, as
  // the check runs without waking the garment again.
  const auto asMade = garment->CostumeType();
  wake(garment);
  garment->SetCostumeType(AnimalCostumeType::Costume9);
  pool.ReturnItem(garment);
  EXPECT_EQ(garment->CostumeType(), asMade);
}

TEST_F(WearingTest, HandsHoldThingsByTheirHandle) {
  auto* pan = Thing("Pan", {3, 0}, R"("animalAttachPoints": [{"attachPoint": "/Handle", "handside": "Right"}])");
  // The handle lies half a unit to the right of the pan's middle, and the pan names it as the
  // point for a right hand.
  stage.Add("Handle", {3.5f, 0}, &pan->Owner());
  auto* hand = girl->RightHandArea();
  EXPECT_TRUE(hand->CanAttach());
  ASSERT_TRUE(hand->TriggerAction(pan, false));
  // A hand holds one thing at a time, so it reports that it is full.
  EXPECT_FALSE(hand->CanAttach());
  // The pan's expected angle adds up the local angles of the arm and the hand and subtracts 42, so
  // it follows the pose of the arm.
  const float tilt = girl->Owner().Find("Body/Breath/RightArm")->LocalAngle() + hand->Transform().LocalAngle() - 42;
  EXPECT_NEAR(AngleBetween(pan->Owner().Angle(), tilt), 0, 0.5f);
  // The face is reset first, so that a happy face can only come from the cup and not from the pan.
  girl->AnimalVisual()->SetFace(AnimalFaceType::Normal, 0);
  auto* cup = Thing("Cup", {-3, 0});
  ASSERT_TRUE(girl->LeftHandArea()->TriggerAction(cup, true));
  EXPECT_EQ(Face(girl), AnimalFaceType::Happy);
  stage.Run(2);
  EXPECT_LT(Distance(cup->Position().XY(), girl->LeftHandArea()->Position().XY()), 0.01f);
  // A held thing is drawn between the sleeve and the fingers.
  const auto order = [&](const char* part) { return girl->Owner().Find(part)->Get<PictureRenderer>()->sortingOrder; };
  EXPECT_GT(cup->GetOrderInLayer(), order("Body/Breath/LeftArm/Cloth"));
  EXPECT_LT(cup->GetOrderInLayer(), order("Body/Breath/LeftArm/Fingers"));
}

TEST_F(WearingTest, FrogsWearRibbonsLowerThanHats) {
  auto* frog = Character("Frog", -3);
  // The head's own height serves as the reference, because the hat position is what the ribbon
  // must not use.
  const float crown = frog->Owner().Find("Body/Breath/Head")->Position().y;
  auto* hat = Make<ItemHat>("hats/StrawHat", {4, -4});
  auto* ribbon = Make<ItemHat>("hats/Ribbon", {6, -4});
  ASSERT_TRUE(frog->HatArea()->TriggerAction(hat, false));
  EXPECT_NEAR(hat->Position().y, frog->AnimalVisual()->HatPosition().y, 0.01f);
  // The ribbon goes onto the same area while the hat is still there.
  ASSERT_TRUE(frog->HatArea()->TriggerAction(ribbon, false));
  EXPECT_LT(ribbon->Position().y, crown - 0.35f);
}

TEST_F(WearingTest, HairChangesItsColourGradually) {
  struct Spray : ItemDraggable {
    NAMED(Spray, ItemDraggable, "Spray")
   public:
    // The hair area hands over the head, and the item decides which colour it gets.
    void StyleHair(AnimalVisual& head) override { head.SetHairColor(AnimalHairColorType::Green, false); }
  };
  auto* spray = Thing<Spray>("Spray", {5, -3});
  auto* hair = girl->Owner().GetBelow<ActionAreaChangeHair>();
  const Color green = AnimalPartsManager::GetHairColor(AnimalHairColorType::Green);
  EXPECT_EQ(hair->GetHairColor(), AnimalPartsManager::GetHairColor(AnimalHairColorType::DarkBrown));
  // No stage step runs inside the loop, so the repeated calls alone must bring the colour to its
  // goal.
  for (int i = 0; i < 60; ++i) hair->OnItemHovering(spray);
  EXPECT_EQ(hair->GetHairColor(), green);
  const auto& shown = girl->Owner().Find("Body/Breath/Head/FrontHair")->Get<PictureRenderer>()->color;
  // The drawn hair may differ slightly from the goal, whereas the area's own colour must match it
  // exactly.
  EXPECT_NEAR(shown.r, green.r, 0.1f);
  // The spray only acts while it hovers; the hair never takes hold of it.
  EXPECT_FALSE(hair->TriggerAction(spray, false));
}

}  // namespace
}  // namespace QX::Vesk::Core
