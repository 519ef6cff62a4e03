/*
 * Plays through what can happen to a friend: sitting, sleeping, being carried, being saved and
 * restored, and being reused from the pool. The fixture sets up a seat and a bed, and the tests
 * bring friends there by finger or with ForceTriggerAction, then check pose, face, position and
 * hands. Changes must be undone completely, so several tests end by checking that the old state is
 * back. Records go from GetSaveData of one friend to ApplySaveData of another, who takes on the
 * type, look and voice of the first.
 */
#include "CharacterTest.h"
#include "common/drag/QXDrag2D.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

struct AnimalTest : CharacterTest {
  void SetUp() override {
    // Both areas are added before Open, so they are already there when the place opens.
    seat = Area<ActionAreaAttachSlot>("Seat", {-5, -1}, {2, 1}, R"("triggerAnimalPose": true, "animalPose": "Sit")");
    bed = Area<ActionAreaAttachSlot>("Bed", {5, -1}, {2, 1},
                                     R"("triggerAnimalPose": true, "animalPose": "Sleep", "sleepDirection": "Left")");
    Open();
  }
  ActionAreaAttachSlot *seat, *bed;
};

// A listener that writes down calls in their order, so a test can check the sequence and not just
// the number. It derives from Object because the events take such a listener.
struct Diary : Object {
  std::vector<std::string> entries;
  void Sleeps() { entries.push_back("sleeps"); }
  void Wakes() { entries.push_back("wakes"); }
  void Carried(bool any) { entries.push_back(any ? "some" : "none"); }
};

TEST_F(AnimalTest, AFriendSitsAtTheHeightOfTheSeat) {
  auto* animal = Character("Cat", 0);
  Carry(animal, {-5, 0}, 1);
  EXPECT_EQ(animal->HoldingArea(), seat);
  // A seated friend's position is 0.66 below the middle of the seat: -1 - 0.66 = -1.66. For a
  // child, whose size is 0.7, it is 0.462, which gives -1.462.
  ExpectAt(animal, {-5, -1 - 0.66f});
  EXPECT_EQ(animal->AnimalLimpManager()->CurrentPose(), AnimalPose::Sit);
  Carry(animal, {4, -2}, 1);
  EXPECT_EQ(animal->AnimalLimpManager()->CurrentPose(), AnimalPose::Normal);
  auto* child = Character("HumanChild01", 0);
  ASSERT_TRUE(seat->ForceTriggerAction(child));
  ExpectAt(child, {-5, -1 - 0.66f * 0.7f});
}

TEST_F(AnimalTest, SittingLegsReachAtMostToTheFloor) {
  auto* child = Character("HumanChild01", 0);
  auto* limbs = child->AnimalLimpManager();
  // Looked up anew at each call, because the pose exchanges the picture.
  const auto picture = [&] { return child->AnimalVisual()->Owner().Find("Body/Breath/Torso/Skin")->Get<PictureRenderer>()->picture->Name(); };
  // The end of the leg, not its joint: a leg of 0.76 at the child's size of 0.7 reaches 0.532
  // below its position.
  const auto feet = [&] { return child->Owner().Find("Body/LeftLeg")->Position().y - 0.76f * 0.7f; };
  const float seat = limbs->TorsoTransform()->Position().y, standing = feet();
  limbs->SetPose(AnimalPose::Sit);
  EXPECT_EQ(picture(), "people/HumanChild01/BodySitting");
  // Pairs of the room below the seat and how far the feet hang down. With no room they stay level
  // with the seat, with 0.3 they reach the floor, and with plenty of room the leg's own length
  // stops them at 0.56.
  for (auto [room, hang] : {std::pair{0.0f, 0.0f}, {0.3f, 0.3f}, {5.0f, 0.56f}}) {
    limbs->SetLegRoom(room);
    EXPECT_NEAR(seat - feet(), hang, 0.01f) << room;
  }
  limbs->SetPose(AnimalPose::Normal);
  // Standing up must cancel the leg room of 5 that was set last.
  EXPECT_NEAR(feet(), standing, 0.001f);
  EXPECT_EQ(picture(), "people/HumanChild01/Body");
}

TEST_F(AnimalTest, AFriendSleepsInBedUntilLifted) {
  auto* animal = Character("Human01", 0);
  auto* cup = Thing("Cup", {0, 0});
  // The cup is there to show what happens to things in hand: it is switched off during sleep and
  // returns on waking.
  ASSERT_TRUE(animal->RightHandArea()->TriggerAction(cup, false));
  Diary diary;
  animal->OnAnimalSleep.Add(&diary, &Diary::Sleeps);
  animal->OnAnimalWeekUp.Add(&diary, &Diary::Wakes);

  Carry(animal, {5, 0}, 1);
  EXPECT_EQ(animal->HoldingArea(), bed);
  ExpectAt(animal, {5 + 3.05f, -1});  // moved aside, so that the head is on the pillow
  EXPECT_NEAR(animal->AnimalLimpManager()->BodyTransform()->LocalAngle(), 90, 0.1f);
  stage.Run(5);
  EXPECT_EQ(Face(animal), AnimalFaceType::Sleeping);
  // A sleeping friend's hands accept nothing new, while the area for glasses stays active.
  EXPECT_FALSE(animal->LeftHandArea()->CanItemTriggerArea(Thing("Spoon", {0, 0}), false));
  EXPECT_EQ(cup->CurrentState(), ObjectState::InActive);
  EXPECT_EQ(animal->GlassesArea()->CurrentState(), ObjectState::Active);

  // Takes the sleeping friend by the body, beside the middle of the bed, and lifts him to {0, 2}
  // without letting go. Waking happens during the lift, before the release.
  Hold({6, -1}, {0, 2});
  EXPECT_EQ(diary.entries, (std::vector<std::string>{"sleeps", "wakes"}));
  EXPECT_NEAR(animal->AnimalLimpManager()->BodyTransform()->LocalAngle(), 0, 0.1f);
  EXPECT_NEAR(animal->Position().x, 0, 0.1f);
  EXPECT_NEAR(animal->Position().y, 0.6f, 0.1f);  // the feet, as the finger holds the middle of the body
  EXPECT_EQ(cup->CurrentState(), ObjectState::Active);
  stage.Release();
  stage.Run(2);
  // Lifting a lying friend needs a different grip. These two settings must be back to normal
  // afterwards, or the next ordinary drag would hold him wrongly.
  EXPECT_TRUE(animal->Drag()->settings.keepInitialTouchScreenOffset);
  EXPECT_FALSE(animal->Drag()->settings.customPivot.enabled);
  EXPECT_EQ(Face(animal), AnimalFaceType::Normal);
}

TEST_F(AnimalTest, AFriendCanSleepStanding) {
  auto* animal = Character("Bear", 0);
  // He sleeps for 3 seconds and then wakes up happy by himself.
  animal->ToogleAnimalStandSleep(true, 3);
  EXPECT_EQ(Face(animal), AnimalFaceType::Sleeping);
  stage.Run(3.1f);
  EXPECT_EQ(Face(animal), AnimalFaceType::Happy);
  ASSERT_TRUE(bed->ForceTriggerAction(animal));
  // Ending the standing sleep must not wake a friend who lies in bed.
  animal->ToogleAnimalStandSleep(false, 0);
  EXPECT_EQ(Face(animal), AnimalFaceType::Sleeping);
}

TEST_F(AnimalTest, AnEventTellsWhetherAFriendIsCarried) {
  auto *cat = Character("Cat", -2), *bear = Character("Bear", 2);
  Diary diary;
  // The event is static and outlives this test, while the diary is a local variable. It must be
  // cleared at the end, or later tests would call a destroyed listener.
  Animal::OnAnimalDragToggled.Add(&diary, &Diary::Carried);
  stage.Press(At({-2, -3}), 0);
  stage.Press(At({2, -3}), 1);
  stage.Run(0.3f);
  stage.Release(0);
  stage.Step();
  DestroyNow(&bear->Owner());
  // The value tells whether anyone is still carried. Two presses give "some" twice, releasing the
  // cat gives "some" because the bear is still held, and destroying the held bear gives "none"
  // although no finger was lifted.
  EXPECT_EQ(diary.entries, (std::vector<std::string>{"some", "some", "some", "none"}));
  EXPECT_EQ(Face(cat), AnimalFaceType::Happy);
  Animal::OnAnimalDragToggled.Clear();
}

TEST_F(AnimalTest, ARecordRestoresAFriend) {
  auto* animal = Character("Human02", 0);
  animal->AnimalVisual()->SetHairType(AnimalHairType::HairStyle3);
  animal->AnimalVisual()->SetHairColor(AnimalHairColorType::Green, true);
  // Both costumes are only tried on (`true`), and not saved.
  animal->AnimalVisual()->SetCostumeType(AnimalCostumeType::Costume9, true);
  animal->AnimalVisual()->SetCostumeType(AnimalCostumeType::Costume11, true);
  animal->LetItemMud();
  animal->SetLastDockPosition(4);
  const int usage = animal->CurrentUsage();

  auto* other = Character("Cat", 3);
  other->ApplySaveData(animal->GetSaveData());
  auto* look = other->AnimalVisual();
  EXPECT_EQ(look->GetAnimalType(), AnimalType::Human02);
  EXPECT_EQ(look->GetHairType(), AnimalHairType::HairStyle3);
  EXPECT_EQ(look->GetHairColor(), AnimalHairColorType::Green);
  // The record holds the costume worn before the two fittings, so neither Costume9 nor Costume11
  // arrives.
  EXPECT_EQ(look->GetAnimalCostumeType(), AnimalCostumeType::Costume2);
  EXPECT_TRUE(look->HaveMud);
  EXPECT_EQ(other->LastDockPosition(), 4);
  EXPECT_EQ(other->CurrentUsage(), usage);

  // A record of another class is refused with an exception, and the friend keeps his ItemId.
  EXPECT_THROW(other->ApplySaveData(std::make_shared<ItemSaveData>()), std::exception);
  EXPECT_EQ(other->ItemId(), 100);
}

TEST_F(AnimalTest, MonstersKeepTheirLookAndHidingPlace) {
  auto* monster = Character("Monster04", 0);
  monster->IsHidden = true;
  EXPECT_EQ(monster->GetSaveData()->DefaultLocationId, 30400);
  // Setting IsHidden also enters the monster in the static dictionary of secret animals.
  EXPECT_TRUE(Animal::SecretAnimalDictionary().at(AnimalType::Monster04));
  monster->AnimalVisual()->SetHairType(AnimalHairType::Bald);
  monster->AnimalVisual()->SetHairColor(AnimalHairColorType::Red, true);
  // Changes of hair are ignored for a monster, in style and colour.
  EXPECT_EQ(monster->AnimalVisual()->GetHairType(), AnimalHairType::Default);
  EXPECT_EQ(monster->AnimalVisual()->GetHairColor(), AnimalHairColorType::Default);
  monster->ToggleAttachAreas(true);
  // Switching the areas on doesn't include the clothes: that area stays hidden, while hats are
  // allowed.
  EXPECT_EQ(monster->ClothesArea()->CurrentState(), ObjectState::InActiveAndHiding);
  EXPECT_EQ(monster->HatArea()->CurrentState(), ObjectState::Active);
}

TEST_F(AnimalTest, AReusedFriendCanBecomeAnyOther) {
  auto& pool = ItemDraggablePoolManager::Instance();
  // Friends share the item id 100, so the pool may hand out the same object for any character.
  auto* item = pool.GetItem(100);
  ASSERT_TRUE(item && item->AsAnimal());
  auto* animal = item->AsAnimal();
  // Puts a pooled friend into use: he is activated, initialized and switched on before the record
  // is applied. The look comes from a freshly made model, which for Human05 gets an unusual
  // hairstyle that must not show up on the next character.
  auto enter = [&](const char* who) {
    auto* model = Character(who, 5);
    if (who == std::string("Human05")) model->AnimalVisual()->SetHairType(AnimalHairType::HairStyle9);
    animal->Owner().SetActive(true);
    animal->Initialize();
    animal->ToggleObject(ObjectState::Active, true);
    animal->ApplySaveData(model->GetSaveData());
  };
  enter("Human05");
  // He goes back to the pool straight from bed, lying and with his hands switched off. Without a
  // full reset, the next character would appear in that state.
  ASSERT_TRUE(bed->ForceTriggerAction(animal));
  pool.ReturnItem(animal);
  // Makes sure that it really is the same object. With a new one, the checks below would prove
  // nothing.
  ASSERT_EQ(pool.GetItem(100), animal);
  enter("Monster05");
  EXPECT_EQ(animal->AnimalVisual()->GetHairType(), AnimalHairType::Default);
  EXPECT_EQ(animal->AnimalLimpManager()->BodyTransform()->LocalAngle(), 0);
  EXPECT_EQ(animal->AnimalLimpManager()->CurrentPose(), AnimalPose::Normal);
  EXPECT_EQ(animal->LeftHandArea()->CurrentState(), ObjectState::Active);
}

TEST_F(AnimalTest, AFriendMadeFromARecordHasHisOwnVoice) {
  auto* animal = Character("Cat", 0);
  // The cat takes over the cow's record, so lifting him must play the cow's voice and not the one
  // he was created with.
  animal->ApplySaveData(Make("characters/Cow", {0, -4})->GetSaveData());
  stage.Press(At({0, -2}));
  stage.MoveTo(At({0, -1}));
  stage.Run(0.1f);
  EXPECT_TRUE(ItemSoundManager::Instance()->IsSoundPlaying("Voice_Cow"));
}

}  // namespace
}  // namespace QX::Vesk::Core
