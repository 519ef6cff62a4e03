/*
 * Drives a changing booth through its scene: a test puts clothes, hats or other things into an
 * animal's hands, sends the animal into the room, lets stage time pass, and then checks who wears
 * or holds what. Entering can start the change at once, while things handed over inside the booth
 * are put on after a wait, and a tap can start the change too. Many checks come in pairs, one
 * before and one after the expected moment, so the lengths of the runs are part of what is tested.
 * The tests share a fixture that starts with a new friend outside the booth and an empty hanger.
 */
#include "../ShopTest.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/ClothesStore/ClothShopFittingRoom.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char* Booth = "/ClothesStore/Downstairs/FittingRoom";

struct FittingRoomTest : ShopTest {
  // A friend who enters swaps outfits with clothes on the hanger, as
  // FriendsSwapClothesWithTheHanger shows. The hanger is therefore emptied first, or the tests
  // about hands, hats and dropped clothes would see a change of costume that they didn't cause.
  // Tests that need a full hanger put `hung` back themselves.
  void SetUp() override {
    Go(20200);
    room = Find<ClothShopFittingRoom>(std::string(Booth) + "/Room");
    carpet = Find<ActionAreaClothesRedirect>(std::string(Booth) + "/Carpet");
    friend_ = Make<Animal>("characters/Human09");
    hanger = Find<ActionAreaAttach>(std::string(Booth) + "/Hanger");
    // Relies on the place opening with a wearable on the hanger: front() needs a non-empty list,
    // and the cast gives null for another kind of item.
    hung = dynamic_cast<ItemWearable*>(hanger->PossessedObjects().front());
    hanger->InterruptAction(hung);
    hung->TryToAttach({}, Vec2{18, 1});
  }
  // Returns whether the hand took the thing, so that a test can stop early when its setup fails.
  static bool Give(Animal* to, bool left, ItemDraggable* thing) { return (left ? to->LeftHandArea() : to->RightHandArea())->TriggerAction(thing, false); }
  static AnimalCostumeType Outfit(const Animal* who) { return who->AnimalVisual()->GetAnimalCostumeType(); }
  ClothShopFittingRoom* room;
  ActionAreaClothesRedirect* carpet;
  Animal* friend_;
  ActionAreaAttach* hanger;  // the booth's hanger, emptied by SetUp
  ItemWearable* hung;
};

TEST_F(FittingRoomTest, FriendsPutOnClothesFromTheirHands) {
  auto *hat = Make<ItemHat>("hats/Crown"), *second = Make<ItemHat>("hats/Cap");
  auto* dress = Make<ItemWearable>("clothes/Costume14");
  ASSERT_TRUE(Give(friend_, true, hat) && Give(friend_, false, dress));
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  EXPECT_FALSE(room->IsOpen());
  // The two runs bracket the moment of the change: at 0.4 the old outfit is still worn, at 0.4 +
  // 0.2 = 0.6 the new one is, and the curtain is still closed.
  stage.Run(0.4f);
  EXPECT_NE(Outfit(friend_), AnimalCostumeType::Costume14);
  stage.Run(0.2f);
  EXPECT_EQ(Outfit(friend_), AnimalCostumeType::Costume14);
  EXPECT_EQ(hat->HoldingArea(), friend_->HatArea());
  EXPECT_EQ(dress->HoldingArea(), friend_->RightHandArea()) << "the hand now holds the old outfit";
  EXPECT_FALSE(room->IsOpen());
  stage.Run(6);
  EXPECT_TRUE(room->IsOpen() && !room->IsBusy());

  // The friend gets two new hats, but only puts on `second`.
  dress->HoldingArea()->InterruptAction(dress);
  // Puts the old outfit away from the right hand, which `third` goes into next.
  dress->TryToAttach({}, Vec2{18, 1});
  auto* third = Make<ItemHat>("hats/PartyHat");
  ASSERT_TRUE(Give(friend_, true, second) && Give(friend_, false, third));
  // The friend is still inside from the first change, so the sequence is started directly and not
  // by entering.
  room->TriggerSequence();
  stage.Run(2);
  EXPECT_EQ(second->HoldingArea(), friend_->HatArea());
  // With a hat in both hands, the left one is put on and the right one stays where it is.
  EXPECT_EQ(third->HoldingArea(), friend_->RightHandArea());
  EXPECT_TRUE(hat->HoldingArea()) << "the old hat has landed somewhere";
}

TEST_F(FittingRoomTest, OldClothesStayInTheHandUntilATap) {
  auto* dress = Make<ItemWearable>("clothes/Costume14");
  ASSERT_TRUE(friend_->ClothesArea()->TriggerAction(dress, false));  // swaps the costumes: the object `dress` is now the old clothes
  ASSERT_TRUE(dress->HoldingArea()->IsAnimalHand());
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  stage.Run(8);  // without a tap, the friend must not change again
  EXPECT_EQ(Outfit(friend_), AnimalCostumeType::Costume14);
  // A first tap may do no more than close the curtain, so this taps up to three times and stops
  // once the sequence is running. Tapping on regardless could disturb the change that is being
  // tested.
  for (int taps = 0; taps < 3 && !room->IsBusy(); ++taps) room->Touch(), stage.Run(0.1f);
  stage.Run(3);
  EXPECT_NE(Outfit(friend_), AnimalCostumeType::Costume14);
}

TEST_F(FittingRoomTest, WaterPistolsStopBehindTheClosedCurtain) {
  auto* pistol = Make("GameItems/Belvane/SwimmingPool/SwimmingPoolWaterGun");
  auto* jet = pistol->Component::Owner().Find("Spout")->Get<EffectController>();
  ASSERT_TRUE(Give(friend_, true, pistol));
  EXPECT_TRUE(jet->IsPlaying());
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  // At 0.3 the curtain must be closed and the jet off; at 0.3 + 2 = 2.3 both are back, although
  // nobody has touched the pistol.
  stage.Run(0.3f);
  EXPECT_FALSE(room->IsOpen() || jet->IsPlaying());
  stage.Run(2);
  EXPECT_TRUE(room->IsOpen() && jet->IsPlaying());
}

TEST_F(FittingRoomTest, LargeThingsWaitInFrontOfTheBooth) {
  auto* umbrella = Make("GameItems/Ostrel/House1/Umbrella");
  auto* cup = Make("GameItems/Ostrel/House1/DrinkingGlass");
  ASSERT_TRUE(Give(friend_, true, umbrella) && Give(friend_, false, cup));
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  stage.Run(4);  // a hidden monster comes out meanwhile
  // The cup goes in with the friend, while the umbrella is put down in an area of the shop floor.
  // This shows that the things in the two hands are judged separately.
  EXPECT_EQ(cup->HoldingArea(), friend_->RightHandArea());
  ASSERT_TRUE(umbrella->HoldingArea());
  EXPECT_EQ(umbrella->HoldingArea()->Path(), "/ClothesStore/Downstairs");
  // The umbrella can't be handed into the booth either.
  EXPECT_FALSE(carpet->TriggerAction(umbrella, true));
  // When a finger takes the friend out of the booth, the umbrella comes along.
  std::string failure;
  // The position is read after the friend has settled inside, because the script presses exactly
  // this point to pick her up.
  const Vec2 face = friend_->FacePosition();
  EXPECT_TRUE(stage.RunScript("look world:15,5\nwait 0.5\npress world:" + std::to_string(face.x) + "," + std::to_string(face.y) + "\nmove world:18,3 in 0.5\nrelease\nwait 1", &failure)) << failure;
  EXPECT_NE(friend_->HoldingArea(), room);
  // The umbrella returns to the left hand, the one it was taken from; the right hand still had the
  // cup.
  EXPECT_EQ(umbrella->HoldingArea(), friend_->LeftHandArea());
}

TEST_F(FittingRoomTest, ClothesDroppedOnTheCarpetArePutOn) {
  auto* dress = Make<ItemWearable>("clothes/Costume14");
  EXPECT_FALSE(carpet->TriggerAction(dress, true)) << "the carpet takes no clothes while the booth is empty";
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  // Empty hands and an empty hanger give the friend nothing to change into, so entering starts no
  // sequence.
  EXPECT_FALSE(room->IsBusy());
  EXPECT_FALSE(carpet->TriggerAction(Make<Animal>("characters/Human10"), true));
  ASSERT_TRUE(carpet->TriggerAction(dress, true));
  // The carpet passes the dress to the left hand first. It is still held there at 1, and worn at 1
  // + 1.2 = 2.2.
  stage.Run(1);
  EXPECT_EQ(dress->HoldingArea(), friend_->LeftHandArea());
  EXPECT_NE(Outfit(friend_), AnimalCostumeType::Costume14);
  stage.Run(1.2f);
  EXPECT_EQ(Outfit(friend_), AnimalCostumeType::Costume14);
}

TEST_F(FittingRoomTest, ClothesDroppedOnAHandArePutOn) {
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  stage.Run(8);
  const Vec2 hand = friend_->RightHandArea()->AreaCollider()->WorldBounds().Center().XY();
  auto* dress = Make<ItemWearable>("clothes/Costume14");
  // The doll's hook serves as a known place to pick the dress up from: the script presses world
  // 20,2.8 to grab it.
  ASSERT_TRUE(Find<ActionAreaAttach>("/ClothesStore/Downstairs/Doll1/Hook")->TriggerAction(dress, false));
  std::string failure;
  EXPECT_TRUE(stage.RunScript("look world:17,5\nwait 0.5\npress world:20,2.8\nmove world:" + std::to_string(hand.x) + "," + std::to_string(hand.y) + " in 0.6\nwait 0.5\nrelease\nwait 4", &failure)) << failure;
  EXPECT_EQ(Outfit(friend_), AnimalCostumeType::Costume14);
}

/// A finger drops three costumes in front of the booth. The friend inside puts on each of them, and none goes to the hanger.
TEST_F(FittingRoomTest, ClothesDroppedAtTheBoothAreForTheFriendInside) {
  // Undoes the emptying in SetUp, so that the test can tell whether a dropped costume goes to the
  // friend or to the hanger.
  ASSERT_TRUE(hanger->ForceTriggerAction(hung));
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  stage.Run(8);
  auto* doll = Find<ActionAreaAttach>("/ClothesStore/Downstairs/Doll1/Hook");
  // Three costumes are one more than the friend has hands, so the last change must also work when
  // old outfits from earlier rounds are still held.
  for (const char* kind : {"Costume14", "Costume5", "Costume6"}) {
    auto* dress = Make<ItemWearable>(std::string("clothes/") + kind);
    ASSERT_TRUE(doll->TriggerAction(dress, false));
    std::string failure;
    EXPECT_TRUE(stage.RunScript("look world:17,5\nwait 0.5\npress world:20,2.8\nmove world:15.4,5 in 0.4\nwait 0.6\nrelease\nwait 4", &failure)) << failure;
    // The costume's name equals the last part of the item's path: "clothes/Costume5" must give
    // "Costume5".
    EXPECT_EQ(NameOf(Outfit(friend_)), kind);
    EXPECT_EQ(hung->HoldingArea(), hanger);
    EXPECT_TRUE(dress->HoldingArea() && dress->HoldingArea()->IsAnimalHand());
  }
  room->InterruptAction(friend_);
  // `hung` is still on the hanger here, so the hanger accepts clothes even when it isn't empty.
  // What made the difference in the loop was the friend inside.
  ASSERT_TRUE(hanger->TriggerAction(Make<ItemWearable>("clothes/Costume9"), false)) << "an empty booth's hanger takes clothes";
}

TEST_F(FittingRoomTest, FriendsSwapClothesWithTheHanger) {
  // Closes the curtain, or the check that hanging up clothes opens it would prove nothing.
  room->Touch();
  ASSERT_TRUE(hanger->TriggerAction(hung, false));
  EXPECT_TRUE(room->IsOpen()) << "the curtain opens so that the hung clothes are seen";
  const auto own = Outfit(friend_), other = hung->CostumeType();
  // Entering is what starts the swap, so the friend is taken out and put in again. ASSERT_TRUE
  // returns from this lambda alone; the test itself goes on.
  const auto goIn = [&] {
    room->InterruptAction(friend_);
    ASSERT_TRUE(room->ForceTriggerAction(friend_));
    stage.Run(8);
  };
  // A glass in the hand is nothing to wear, so it must not keep the friend from using the hanger.
  ASSERT_TRUE(Give(friend_, true, Make("GameItems/Ostrel/House1/DrinkingGlass")));
  goIn();
  EXPECT_EQ(Outfit(friend_), other);
  EXPECT_EQ(hung->CostumeType(), own);
  EXPECT_EQ(hung->HoldingArea(), hanger);
  // The objects stay in place and the costumes trade: after the first visit the friend wears
  // `other` and `hung` shows `own`, and after the second it is the reverse.
  goIn();
  EXPECT_EQ(Outfit(friend_), own) << "the friend wears the first outfit again";
  ASSERT_TRUE(Give(friend_, false, Make<ItemWearable>("clothes/Costume14")));
  goIn();
  EXPECT_EQ(Outfit(friend_), AnimalCostumeType::Costume14);
  // Clothes in the hand go before clothes on the hanger: the friend took Costume14, and `hung`
  // kept `other` from the second visit.
  EXPECT_EQ(hung->CostumeType(), other);
}

/// The friend wears one hat and holds another, and clothes hang in the booth. She must not change clothes when the place opens again.
TEST_F(FittingRoomTest, AFriendInTheBoothIsSavedUnchanged) {
  ASSERT_TRUE(hanger->ForceTriggerAction(hung));
  std::vector<ItemHat*> hats;
  Animal* customer = nullptr;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems()) {
    if (auto* hat = dynamic_cast<ItemHat*>(item.Get())) hats.push_back(hat);
    auto* one = dynamic_cast<Animal*>(item.Get());
    // Animals that are held elsewhere, or by no area, are passed over. If several stand on the
    // floor, the last one found is used.
    if (one && one->HoldingArea() && one->HoldingArea()->IsFloorArea()) customer = one;
  }
  ASSERT_TRUE(customer && hats.size() > 1);
  ASSERT_TRUE(room->ForceTriggerAction(customer));
  stage.Run(8);
  ASSERT_TRUE(customer->HatArea()->TriggerAction(hats[0], false) && Give(customer, true, hats[1]));
  stage.Run(0.5f);  // the friend hasn't put on the second hat yet
  const auto outfit = Outfit(customer);
  // IDs are kept as strings because the customer and both hats are looked up again once the place
  // has been left and reopened.
  const std::string worn = hats[0]->UniqueDataID(), held = hats[1]->UniqueDataID();
  Go(20100);
  Go(20200);
  // Long enough for a change to happen: one that starts on entering is done by 0.6. A restored
  // friend who was treated as a new visitor would wear the second hat by now.
  stage.Run(4);
  customer = Find<ClothShopFittingRoom>(std::string(Booth) + "/Room")->HasAnimalInside();
  ASSERT_TRUE(customer);
  EXPECT_TRUE(customer->HatArea()->GetPossessedObjectWithID(worn));
  EXPECT_TRUE(customer->LeftHandArea()->GetPossessedObjectWithID(held));
  EXPECT_EQ(Outfit(customer), outfit);
}

TEST_F(FittingRoomTest, FriendsWhoLeaveTheBoothEarlyKeepTheirClothes) {
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  stage.Run(8);
  ASSERT_TRUE(Give(friend_, true, Make<ItemWearable>("clothes/Costume14")));
  // Short enough that the wait before the change is still running when the friend is taken out.
  stage.Run(0.5f);
  room->InterruptAction(friend_);
  friend_->TryToAttach({}, Vec2{18, 1});
  auto* next = Make<Animal>("characters/Human10");
  ASSERT_TRUE(room->ForceTriggerAction(next));
  stage.Run(0.7f);
  ASSERT_TRUE(Give(next, true, Make<ItemWearable>("clothes/Costume5")));
  // The first dress was handed over 0.5 + 0.7 = 1.2 before the second. If the first friend's wait
  // ran on, the room would be busy too early at this point; the second dress must get a full wait
  // of its own.
  stage.Run(1);
  EXPECT_FALSE(room->IsBusy()) << "the new clothes are seen in the hand first";
  stage.Run(2);
  EXPECT_EQ(Outfit(next), AnimalCostumeType::Costume5);
  EXPECT_NE(Outfit(friend_), AnimalCostumeType::Costume14);
}

/// A finger already touches the friend when the curtain begins to close, and then takes her out.
TEST_F(FittingRoomTest, FriendsTakenOutOfTheClosingBoothKeepTheirClothes) {
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  stage.Run(8);
  ASSERT_TRUE(stage.RunScript("look world:15,5\nwait 0.5"));
  const Vec3 face(friend_->FacePosition());
  // The finger goes down before the dress is handed over, so the touch is already under way when
  // the curtain starts to close.
  stage.Press(stage.ScreenPoint(face));
  auto* dress = Make<ItemWearable>("clothes/Costume14");
  ASSERT_TRUE(Give(friend_, true, dress));
  ASSERT_TRUE(stage.RunUntil([&] { return room->IsBusy(); }, 3));
  // Drags the friend 12 x 0.3 = 3.6 units to the right in small steps, not in one jump.
  for (int step = 1; step <= 12; ++step) stage.MoveTo(stage.ScreenPoint(face + Vec3{0.3f * float(step), 0, 0}));
  // The sequence runs on although the friend has left, so it must cope with an empty room: she
  // keeps her outfit, the dress stays in her hand, and the curtain still opens at the end.
  EXPECT_TRUE(room->IsBusy() && !room->Holds(friend_));
  stage.Run(1);
  stage.Release();
  stage.Run(1);
  EXPECT_NE(Outfit(friend_), AnimalCostumeType::Costume14);
  EXPECT_EQ(dress->HoldingArea(), friend_->LeftHandArea());
  EXPECT_TRUE(room->IsOpen() && !room->IsBusy());
}

TEST_F(FittingRoomTest, MonstersPutOnNothingButHats) {
  auto* monster = Make<Animal>("characters/Monster08");
  auto* glass = Make("GameItems/Ostrel/House1/DrinkingGlass");
  ASSERT_TRUE(Give(monster, true, glass));
  ASSERT_TRUE(room->ForceTriggerAction(monster));
  EXPECT_FALSE(room->IsBusy());
  // The hands are looked at on entering, so the monster has to leave and come back with the hat.
  room->InterruptAction(monster);
  auto* hat = Make<ItemHat>("hats/Crown");
  ASSERT_TRUE(Give(monster, false, hat));
  ASSERT_TRUE(room->ForceTriggerAction(monster));
  EXPECT_TRUE(room->IsBusy());
  stage.Run(1.2f);
  EXPECT_EQ(hat->HoldingArea(), monster->HatArea());
  EXPECT_EQ(glass->HoldingArea(), monster->LeftHandArea());
}

TEST_F(FittingRoomTest, TheFirstTapOnlyClosesTheCurtain) {
  // The index depends on the order of the booth's saveable areas: the third one is where the
  // monster hides. AMonsterFromAnOldSaveHidesInTheBooth relies on the same index.
  auto* hidden = Find<SaveableObjectStatic>(Booth)->GetSaveableAreas()[2];
  ASSERT_EQ(hidden->PossessedObjects().size(), 1u);
  ASSERT_TRUE(room->ForceTriggerAction(friend_));
  room->Touch();
  EXPECT_FALSE(room->IsOpen() || room->IsBusy());
  auto* curtain = Find<Collider2D>(std::string(Booth) + "/ToOpen");
  // Touch() is called directly here and doesn't pass through the collider, so the test checks the
  // collider itself: it is off at 0.5 and on again at 0.5 + 0.6 = 1.1.
  stage.Run(0.5f);
  EXPECT_FALSE(curtain->Enabled()) << "a quick second tap doesn't open the curtain again";
  stage.Run(0.6f);
  EXPECT_TRUE(curtain->Enabled());
  EXPECT_EQ(hidden->PossessedObjects().size(), 1u);
  // With the curtain closed, this tap starts the sequence, and that brings the hidden monster out;
  // the first tap left it inside.
  room->Touch();
  EXPECT_TRUE(room->IsBusy());
  stage.Run(6);
  EXPECT_TRUE(hidden->PossessedObjects().empty());
  EXPECT_TRUE(room->IsOpen());
}

TEST_F(FittingRoomTest, AMonsterFromAnOldSaveHidesInTheBooth) {
  // Makes an old save: in it, the monster hides in an area of the wardrobe upstairs that no longer exists.
  const std::string booth = Find<SaveableObjectStatic>(Booth)->UniqueDataID();
  // Both IDs are read while the shop is open, as Find can't reach its objects after the move to
  // the other place.
  const std::string wardrobe = Find<SaveableObjectStatic>("/ClothesStore/Upstairs/Wardrobe2")->UniqueDataID();
  Go(20100);
  const auto tree = SaveDataManager::LoadData(false)->GetSceneHierarchyData(20200);
  auto& inBooth = *HierarchyHelper::GetHierarchyFromId(tree, booth)->children;
  ASSERT_EQ(inBooth.size(), 1u);
  // The entry is copied before the booth's list is cleared, because front() refers to an element
  // that clear() destroys. Clearing leaves the monster in one place in the save, so finding it in
  // the booth proves that it was moved there on loading.
  HierarchyHelper::GetHierarchyFromId(tree, wardrobe)->children->push_back({inBooth.front().node, 5});
  inBooth.clear();
  Go(20200);
  const auto hidden = Find<SaveableObjectStatic>(Booth)->GetSaveableAreas()[2]->PossessedObjects();
  ASSERT_EQ(hidden.size(), 1u);
  EXPECT_TRUE(dynamic_cast<Animal&>(*hidden.front()).IsHidden);
  EXPECT_EQ(hidden.front()->Owner().Parent()->Path(), std::string(Booth) + "/Hideout");
  stage.TakeLog();  // ignores the warning about the wardrobe's missing area
}

}  // namespace
}  // namespace QX::Vesk::Quorra
