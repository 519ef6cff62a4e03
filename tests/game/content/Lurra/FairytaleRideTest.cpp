/*
 * Checks the fairy-tale ride: the cauldron and its potions, the cake and the giant, the beanstalk,
 * the wand, the train and the things that friends wear or hold. The cauldron links many of the
 * tests, as things dye its brew, bottles take the brew's colour, and a pet makes it explode so
 * that it stays empty for some seconds. Tests act through direct calls and drops where the result
 * matters, and through a pressed finger where something must happen before the release. Many end
 * with a visit elsewhere and a restart, to see that the outcome was saved. After that they fetch
 * their objects anew.
 */
#include "../../HomeTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Animation.h"
#include "game/content/Lurra/FairytaleRide/Cauldron.h"
#include "game/content/Lurra/FairytaleRide/FairytaleThings.h"
#include "game/content/Lurra/FairytaleRide/StoryProps.h"
#include "game/content/Lurra/FairytaleRide/Wand.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/WrapEffectType.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetAccessoryAreas.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Lurra {
namespace {

const std::string Ground = "/FairytaleRide/Ground/", Brewing = Ground + "Cauldron/Brewing", Cake = Ground + "Table/Top/BigCake", Nest = Ground + "Beanstalk/Nest";
// Two points used throughout: one where a thing that is let go falls into the cauldron, and one on
// free ground where things can be put down.
constexpr Vec2 OverTheBrew{6.5f, 5}, Lawn{19, 1};

struct FairytaleRideTest : HomeTest {
  // GoogleTest builds the fixture anew for each test, so entering the place here gives every test
  // a visit of its own.
  FairytaleRideTest() {
    VeskGameName::SelectEdition("Lurra");
    Go(FairytaleRide);
  }
  template <class T = ItemDraggable> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject(path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  static FairytaleRideCauldronArea* Cauldron() { return At<FairytaleRideCauldronArea>(Brewing); }
  // Gives an empty text for a thing that nothing holds, so a comparison with a path fails with a
  // readable message instead of reading through null.
  static std::string HolderOf(const ItemDraggable* item) { return item->HoldingArea() ? item->HoldingArea()->Path() : ""; }
  /// Leaves the place, restarts the game and returns.
  void Return() {
    // The place is left before the restart. Pointers taken before this call aren't meant for use
    // after it, so the tests look their things up again.
    Go(Street);
    Restart("Lurra");
    Go(FairytaleRide);
  }
};

TEST_F(FairytaleRideTest, APetMakesTheCauldronExplodeAndTheBrewReturns) {
  auto* ruby = At(Ground + "MagicStone01");
  Drop(ruby, OverTheBrew);
  EXPECT_EQ(Cauldron()->CurrentLiquidColor(), dynamic_cast<FairytaleRideMagicItem*>(ruby)->ItemColor());
  auto* pet = At(Ground + "Pet");
  Drop(pet, OverTheBrew);
  EXPECT_TRUE(Cauldron()->PossessedObjects().empty());
  // Both the pet and the stone must land somewhere after the explosion: held by an area and
  // active, not left hanging in the air.
  for (auto* item : {ruby, pet}) {
    EXPECT_FALSE(HolderOf(item).empty()) << item->Name();
    EXPECT_EQ(item->CurrentState(), ObjectState::Active);
  }
  EXPECT_FALSE(Cauldron()->CanItemTriggerArea(ruby, false)) << "the empty cauldron takes nothing";
  // The brew needs a few seconds to come back. After that the cauldron takes the same stone that
  // it refused just before.
  stage.Run(6);
  Drop(ruby, OverTheBrew);
  EXPECT_EQ(HolderOf(ruby), Brewing);
}

TEST_F(FairytaleRideTest, AThingThatStillFallsInIsThrownOutWithThePet) {
  // The pet goes in first, and the stone follows a tenth of a second later, before the fall is
  // over. The explosion must not miss the stone because it hasn't arrived yet.
  for (auto* item : {At(Ground + "Pet"), At(Ground + "MagicStone01")}) {
    // The thing has to leave its present area first, as the cauldron is called directly here and
    // no finger picks it up.
    item->HoldingArea()->InterruptAction(item);
    item->Owner().SetPosition(OverTheBrew + Vec2{0, 2});
    EXPECT_TRUE(Cauldron()->TriggerAction(item, true));
    stage.Run(0.1f);
  }
  stage.Run(2);
  EXPECT_TRUE(Cauldron()->PossessedObjects().empty());
}

TEST_F(FairytaleRideTest, TwoPetsLeaveTheCauldronSilent) {
  const auto bubbles = [] { return PlaceSounds::Player()->IsSoundPlaying("FairyTailRide_Cauldron"); };
  // Both pets have the same path, so ":2" picks the second, and a second finger carries it.
  const std::string first = Ground + "Pet\n", second = Ground + "Pet:2 finger 1\n";
  // The pets are let go right after each other, so two explosions overlap. Eight seconds later the
  // brew is back, and its bubbling is heard again.
  stage.RunScript("wait 1\npress " + first + "press " + second + "move world:6,5.8 in 0.6\nmove world:7.2,5.8 in 0.6 finger 1\n"
                  "wait 0.1\nrelease\nrelease finger 1\nwait 8");
  EXPECT_TRUE(bubbles());
  Drop(At(Ground + "Pet"), OverTheBrew);
  // One more pet must silence the cauldron completely. Bubbling that had been started twice after
  // the double explosion could go on here.
  EXPECT_FALSE(bubbles()) << "the brew is gone, so it can't be heard";
}

TEST_F(FairytaleRideTest, PetsThatNoAreaTakesStayInTheCauldron) {
  auto* pet = At(Ground + "Pet");
  // Switches off the areas on the tree and the ground that could take the pet.
  for (auto* place : {"Tree/Low", "Tree/High"}) At<ActionArea>(Ground + place)->ToggleArea(ObjectState::InActive, true);
  At<ActionArea>("/FairytaleRide/Ground")->ToggleArea(ObjectState::InActive, false);
  // With the other areas switched off, the explosion has nowhere to throw the pet, so the cauldron
  // has to take it back.
  Drop(pet, OverTheBrew);
  EXPECT_EQ(HolderOf(pet), Brewing);
  EXPECT_NEAR(pet->Position().y, 4.92f, 0.1f) << "the pet is back in the brew, not in the air";
  // The pet must be usable again once the explosion is over, not stay locked while it waits for a
  // new place.
  stage.Run(6);
  EXPECT_EQ(pet->CurrentState(), ObjectState::Active) << "the pet can be taken out";
}

TEST_F(FairytaleRideTest, AClosedBottleIsFilledWhenItsStopperIsTakenOff) {
  const std::string shelf = Ground + "Tree/Low/MagicPotion01";
  auto* bottle = At<FairytaleRideMagicPotionItem>(shelf);
  auto* neck = At<ActionAreaAttach>(shelf + "/Model/Neck");
  auto* stopper = At(shelf + "/Model/Neck/MagicPotionStoper01");
  ASSERT_TRUE(bottle->HasStopper());
  EXPECT_FALSE(bottle->Consume()) << "nobody can drink from a closed bottle";
  Drop(stopper, Lawn);
  // Has to succeed, as the passes below need an empty bottle to begin with.
  ASSERT_TRUE(bottle->Consume());

  // The order matters. In the first pass the bottle leaves the brew before it is opened and stays
  // empty, so the second pass can start with an empty one. The other way round, it would start
  // full.
  for (const bool moved : {true, false}) {
    ASSERT_TRUE(neck->TriggerAction(stopper, false));
    Drop(bottle, OverTheBrew);
    EXPECT_TRUE(bottle->IsEmpty()) << "a closed bottle isn't filled";
    if (moved) Drop(bottle, Lawn);
    Drop(stopper, Lawn);
    // Reads as two checks: a bottle opened on the lawn is still empty, and one opened in the brew
    // is full.
    EXPECT_EQ(bottle->IsEmpty(), moved) << "only a bottle that is still in the brew is filled";
  }
  EXPECT_EQ(bottle->LiquidColor(), Cauldron()->CurrentLiquidColor());

  // An empty bottle that a save puts back into the brew isn't filled.
  ASSERT_TRUE(bottle->Consume());
  Return();
  // The path shows that the bottle is in the brew again after the restart. Putting it there while
  // loading must not work like a dip by a player, or the drink would come back for free.
  bottle = At<FairytaleRideMagicPotionItem>(Brewing + "/MagicPotion01");
  ASSERT_TRUE(bottle);
  EXPECT_TRUE(bottle->IsEmpty());
}

TEST_F(FairytaleRideTest, AClosedBottleOpensAtAMouth) {
  const std::string shelf = Ground + "Tree/Low/";
  // This bottle has no stopper of its own, so it gets one first. Both bottles are then closed.
  ASSERT_TRUE(At<ActionAreaAttach>(shelf + "MagicPotion03/Model/Neck")->TriggerAction(At(shelf + "MagicPotionStoper02"), false));
  struct Drinker { const char* bottle; Vec2 face; };
  // A friend and a pet drink here. Their mouths are found in different ways, but the steps after
  // that are the same.
  for (const auto& [name, face] : {Drinker{"MagicPotion01", At<Animal>(Ground + "Animal:2")->FacePosition()},
                                   Drinker{"MagicPotion03", Scenes::FindObject(Ground + "Pet/Head/MouthPoint")->Position().XY()}}) {
    auto* bottle = At<FairytaleRideMagicPotionItem>(shelf + name);
    Drop(bottle, {face.x + 3, 1});
    ASSERT_TRUE(bottle->HasStopper() && !bottle->IsEmpty());
    // The bottle stands 3 to the right of the face. Looking at a point 5 to its right brings the
    // two into view together, so the finger can get from one to the other.
    stage.RunScript("look world:" + std::to_string(face.x + 5) + ",5\nwait 0.5");
    stage.Press(stage.ScreenPoint(Vec3(Seen::MiddleOf(*bottle))));
    stage.Run(0.2f);
    stage.MoveTo(stage.ScreenPoint(Vec3(face)));
    stage.Run(1);
    // The stopper comes off while the finger still holds the bottle at the mouth. The drinking is
    // checked after the release.
    EXPECT_FALSE(bottle->HasStopper()) << name;
    stage.Release();
    stage.Run(1);
    EXPECT_TRUE(bottle->IsEmpty()) << "somebody has drunk " << name;
  }
}

TEST_F(FairytaleRideTest, AStopperDoesntPushTheCrownOffTheFrogKing) {
  auto* bottle = At<FairytaleRideMagicPotionItem>(Ground + "Tree/Low/MagicPotion01");
  auto* head = At<Animal>(Ground + "Animal:4")->HatArea();
  // This is a copy of the list, so it still tells what the king wore once the bottle has been at
  // his mouth.
  const auto crown = head->PossessedObjects();
  ASSERT_EQ(crown.size(), 1u);
  Drop(bottle, {50, 1});
  TestFinger::LookAt({52, 5.6f});
  TestFinger finger(*bottle);
  finger.CarryTo({53.3f, 3.1f});  // high enough for the stopper to be in front of the crown
  while (finger.Rests()) stage.Step();
  stage.Run(2);
  // The king must really have drunk and the stopper must have come off. Without that, an untouched
  // crown would mean nothing.
  EXPECT_TRUE(bottle->IsEmpty() && !bottle->HasStopper());
  EXPECT_EQ(head->PossessedObjects(), crown);
}

TEST_F(FairytaleRideTest, BottlesDyeTheBrewAndPotionsChangeFriends) {
  auto* bottle = At<FairytaleRideMagicPotionItem>(Ground + "MagicPotion02");
  auto* ruby = dynamic_cast<FairytaleRideMagicItem*>(At(Ground + "MagicStone01"));
  ASSERT_TRUE(bottle->Consume());
  // The stone goes in before the bottle, so that the brew has a known colour which the bottle then
  // has to change.
  Drop(ruby, OverTheBrew);
  Drop(bottle, OverTheBrew);
  EXPECT_NE(Cauldron()->CurrentLiquidColor(), ruby->ItemColor()) << "an empty bottle dyes the brew, too";
  EXPECT_FALSE(bottle->IsEmpty());
  // The bottle first dyes the brew and is then filled from it, so both end up with the same
  // colour.
  EXPECT_EQ(bottle->LiquidColor(), Cauldron()->CurrentLiquidColor());
  ASSERT_TRUE(bottle->Consume() && bottle->Fill(ruby->ItemColor(), false));
  EXPECT_EQ(bottle->EffectType, DrinkSpecialEffectType::Heart) << "the colour of the potion decides its effect";
  struct Drinker { const char* who; AnimalHairType hair; };
  // The same potion turns the hair of both friends red, but they end up with different hair types.
  // The second value is the one expected for each.
  for (const auto& [who, hair] : {Drinker{"Animal:2", AnimalHairType::Default}, Drinker{"Animal:3", AnimalHairType::HairStyle18}}) {
    auto* animal = At<Animal>(Ground + who);
    // The friend before has emptied the bottle, so it is filled again for each one.
    bottle->Fill(ruby->ItemColor(), false);
    animal->Component::Owner().GetBelow<ActionAreaAnimalMouth>()->ConsumeConsumables(bottle, bottle->HoldingArea());
    EXPECT_EQ(animal->AnimalVisual()->GetHairColor(), AnimalHairColorType::Red) << who;
    EXPECT_EQ(animal->AnimalVisual()->GetHairType(), hair) << who;
  }

  // A full bottle that is held over the cauldron pours everything into it.
  Drop(bottle, {10, 1});
  ASSERT_TRUE(bottle->Fill(ruby->ItemColor(), false));
  stage.RunScript("look world:9,5\nwait 0.5");
  stage.Press(stage.ScreenPoint(Vec3(Seen::MiddleOf(*bottle))));
  stage.Run(0.2f);
  // Holds the bottle well above the brew without letting go. Pouring has to happen while it is
  // held, so the checks come before the release.
  stage.MoveTo(stage.ScreenPoint({6.6f, 7.1f}));
  stage.Run(1.8f);
  EXPECT_TRUE(bottle->IsEmpty());
  EXPECT_EQ(Cauldron()->CurrentLiquidColor(), ruby->ItemColor());
  auto* spout = bottle->Component::Owner().Find("Model/Spout")->Get<EffectController>();
  // The stream has to have the colour of the potion that was in the bottle, though the bottle is
  // empty by now.
  EXPECT_EQ(spout->Effect().particles.front()->startColor, ruby->ItemColor());
  stage.Release();
}

TEST_F(FairytaleRideTest, PiecesOfTheCakeFitOnlyTheirOwnGaps) {
  auto* cake = At<FairytaleRideBigCake>(Cake);
  // The state of the area behind a piece of the cake, where other things can be put once the piece
  // is gone.
  const auto gap = [](int i) { return At<ActionArea>(Cake + "/Gap" + std::to_string(i))->CurrentState(); };
  EXPECT_FALSE(cake->IsUnlocked());
  EXPECT_EQ(gap(1), ObjectState::InActive);
  cake->UnlockCake();
  EXPECT_EQ(gap(1), ObjectState::InActive) << "a thing behind the piece couldn't be seen";
  auto* piece = At(Cake + "/Piece1/BigCakePiece");
  auto* other = At(Cake + "/Piece3/BigCakePiece");
  Drop(piece, Lawn);
  Drop(other, Lawn);
  // Two things are needed before a gap can be used: the cake is unlocked, and the piece in front
  // of the gap has been taken away.
  EXPECT_EQ(gap(1), ObjectState::Active);
  auto* slot = At<ActionArea>(Cake + "/Piece1");
  // The first slot refuses the third piece, even though it is empty.
  EXPECT_FALSE(slot->TriggerAction(other, false));
  Drop(piece, slot->Position().XY() + Vec2{0, 0.35f});
  EXPECT_EQ(HolderOf(piece), slot->Path()) << "the giant behind the cake has eaten the piece";
  // With its piece back, the gap closes again, so its state follows the piece both ways.
  EXPECT_EQ(gap(1), ObjectState::InActive);
  cake->UpdateItemAreaState(7, true);  // has no effect, as there is no such piece

  Return();
  // The unlocking is saved, and the cover has to stay off with it. A saved state without its look
  // would show a covered cake that is open.
  EXPECT_TRUE(At<FairytaleRideBigCake>(Cake)->IsUnlocked());
  EXPECT_FALSE(Scenes::FindObject(Cake + "/Cover", Inactive::Include)->IsActive());
}

TEST_F(FairytaleRideTest, ATapBesideTheWrappedCakeDoesntOpenIt) {
  At(Cake)->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // Taps beside the middle of the cake, at the given distance to the right, and tells whether the
  // wrapping has come off.
  const auto opensAtTap = [&](float distance) {
    const Vec2 spot = At(Cake)->Position().XY() + Vec2{distance, 0.5f};
    stage.RunScript("look world:32,5\ntap world:" + std::to_string(spot.x) + "," + std::to_string(spot.y) + "\nwait 0.5");
    return !At(Cake)->IsWrapped();
  };
  EXPECT_FALSE(opensAtTap(1.5f));
  Return();
  EXPECT_FALSE(opensAtTap(1.5f)) << "after a second visit";
  // Comes last, because it takes the wrapping off. It also proves that a tap at this height can
  // open the cake, so the two misses above are due to the distance.
  EXPECT_TRUE(opensAtTap(0));
}

TEST_F(FairytaleRideTest, TheAxeCutsTheBeanstalkAndEmptiesTheNest) {
  auto* chop = At<ClipPlayer>(Ground + "GiantAxe/Model");
  auto* egg = At(Nest + "/GoldEgg");
  // Puts a friend on a leaf of the beanstalk, close to the spot where the axe will strike later.
  stage.RunScript("look world:40,5\nwait 0.5\ndrag friend:ChildPig to world:42.7,6 in 0.6\nwait 1");
  const auto at = [&](Vec2 spot) { return stage.ScreenPoint(Vec3(spot)); };
  stage.Press(at(Seen::MiddleOf(*At(Ground + "GiantAxe"))));
  stage.Run(0.2f);
  stage.MoveTo(at({41.4f, 3.9f}));
  stage.Run(0.2f);
  EXPECT_TRUE(chop->IsPlaying());
  // One short stroke isn't enough: the axe swings already, but the egg is still in its nest.
  EXPECT_EQ(HolderOf(egg), Nest);
  stage.Run(0.6f);
  stage.MoveTo(at({42.7f, 5.2f}));
  stage.Run(0.2f);
  // Taking the largest time shows that a stroke really goes on. A clip that the friend kept
  // starting over would be playing, too, but would not get past its first moments.
  float swung = 0;  // the furthest that the clip gets, in seconds
  for (int i = 0; i < 60; ++i) {
    stage.Step();
    swung = std::max(swung, chop->Find()->time);
  }
  EXPECT_GT(swung, 0.2f) << "the friend on the leaf doesn't stop the axe";
  stage.MoveTo(at({37, 5}));
  // Away from the stem the axe must stop swinging, although the finger still holds it.
  stage.Run(0.4f);
  EXPECT_FALSE(chop->IsPlaying());
  stage.Release();
  stage.Run(2);
  // The stem is cut by now, and the egg has fallen from the nest to the ground.
  EXPECT_EQ(HolderOf(egg), "/FairytaleRide/Ground");
  Return();
  EXPECT_TRUE(Scenes::FindObject(Ground + "Beanstalk/Stem/Notch", Inactive::Include)->IsActive());
}

TEST_F(FairytaleRideTest, AGoldenEggHatchesOnlyOnce) {
  // Counts the birds of this kind among the place's active items, wherever they are after
  // hatching.
  const auto chicks = [] {
    int count = 0;
    for (auto& item : LocalSceneManager::Find()->ActiveItems())
      if (auto* pet = dynamic_cast<ItemPet*>(item.Get()); pet && pet->PetVisual()->GetPetType() == ItemPetType::Bird02) ++count;
    return count;
  };
  for (int taps = 1; taps <= 3; ++taps) {
    At(Nest + "/GoldEgg")->OnItemTap();
    stage.Run(2);
    // The comparison turns into a number: no chick after the first tap, one after the second, and
    // still one after the third.
    EXPECT_EQ(chicks(), taps > 1) << taps;
  }
  Return();
  EXPECT_EQ(chicks(), 1);
  // The broken egg is still in the nest after the restart. It has to remember that its chick is
  // out, or a tap would bring a second one.
  At(Nest + "/GoldEgg")->OnItemTap();
  EXPECT_EQ(chicks(), 1);
}

TEST_F(FairytaleRideTest, TheWandCrownsTheFrogWithOneCrown) {
  // Uses the wand on the frog and gives what is on its head a second later, or null if there is
  // nothing.
  const auto crowned = [&] {
    auto* frog = At<ItemPet>(Ground + "Pet:2");
    At<FairytaleRideWandItem>(Ground + "MagicTruncheon")->Treat(*frog);
    stage.Run(1);
    return frog->HatArea()->PossessedObjects().empty() ? nullptr : dynamic_cast<ItemDraggable*>(frog->HatArea()->PossessedObjects().front());
  };
  auto* crown = crowned();
  ASSERT_TRUE(crown);
  Drop(crown, Lawn);
  // The same pointer means the same crown. The wand must not make another one while the first
  // still exists.
  EXPECT_EQ(crowned(), crown) << "the wand uses the crown that lies on the lawn again";
  Return();
  EXPECT_EQ(At<ItemPet>(Ground + "Pet:2")->HatArea()->PossessedObjects().size(), 1u);
}

TEST_F(FairytaleRideTest, ALidHidesWhatIsInItsBox) {
  const auto isSeen = [] { return At(Ground + "Box1/Inside/PirateKnife")->CurrentState() != ObjectState::InActiveAndHiding; };
  // Lets the lid go over the box, which puts it on. The knife inside has to disappear with that.
  Drop(At(Ground + "BoxCap01"), {54.6f, 2.6f});
  EXPECT_FALSE(isSeen());
  Return();
  EXPECT_FALSE(isSeen());
  // The lid's path now runs through the box, which shows that it was saved as lying on it. Tapping
  // it brings the knife into view at once.
  At(Ground + "Box1/Cap/BoxCap01")->OnItemTap();
  EXPECT_TRUE(isSeen());
}

TEST_F(FairytaleRideTest, ThingsKeepTheirStateAndPlace) {
  const std::string pile = Ground + "WoodPile01", mug = Ground + "Table/Top/BeerGlass";
  // Tells whether the picture of the unpacked toy is animated at the moment.
  const auto moves = [&](ItemDraggable* toy) { return Scenes::FindObject(toy->Component::Owner().Path() + "/Unpacked")->Get<OstrelSVGAnimator>()->IsPlaying(); };
  auto* toy = At<FairytaleRideWoodPileItem>(pile);
  toy->OnItemTap();
  EXPECT_TRUE(moves(toy));
  auto* friends = At<Animal>(Ground + "Animal");
  // A hand stops the toy without packing it, so it must start to move by itself when it is put
  // down again.
  ASSERT_TRUE(friends->RightHandArea()->TriggerAction(toy, false));
  EXPECT_FALSE(moves(toy)) << "the toy stands still in a friend's hand";
  Drop(toy, Lawn);
  EXPECT_TRUE(moves(toy));
  ASSERT_TRUE(At<FairytaleRideBeerGlassItem>(mug)->Consume());
  Drop(At(Ground + "Stone/Slot/TreasuredSword"), Lawn);
  // The sword is taken out of the stone and dropped near it, so the slot has to catch it again.
  // The path in the next line proves that it did.
  Drop(At(Ground + "TreasuredSword"), {45.2f, 3});
  ASSERT_TRUE(At(Ground + "Stone/Slot/TreasuredSword"));

  Return();
  EXPECT_FALSE(At<FairytaleRideWoodPileItem>(pile)->Packed());
  EXPECT_TRUE(At<FairytaleRideBeerGlassItem>(mug)->IsEmpty());
  auto* sword = At(Ground + "Stone/Slot/TreasuredSword");
  ASSERT_TRUE(sword);
  // The slot alone isn't enough. After loading, the sword must also stick at its proper height.
  EXPECT_NEAR(sword->Position().y, 3.95f, 0.01f);
}

TEST_F(FairytaleRideTest, NoFingerTakesTheCakeOutOfAClosedCupboard) {
  auto* cake = At<FairytaleRideBigCake>(Cake);
  const auto canBeTouched = [&] {
    // Looks 2 above the cake's position. Whatever is hit there has to be part of the cake, so
    // something else in front of it doesn't count.
    const auto* touched = TouchedAt(cake->Position().XY() + Vec2{0, 2});
    return touched && touched->IsBelow(&cake->Component::Owner());
  };
  cake->ToggleObject(ObjectState::InActiveAndHiding, true);
  EXPECT_FALSE(canBeTouched());
  cake->ToggleObject(ObjectState::Active, true);
  EXPECT_TRUE(canBeTouched());
}

TEST_F(FairytaleRideTest, TheGiantEatsCakeAndTheTrainComesHome) {
  auto* cake = At<FairytaleRideBigCake>(Cake);
  auto* piece = At(Cake + "/Piece0/BigCakePiece");
  Drop(cake, {32, 6});
  // The whole cake is held to the giant while it is still covered, so its piece has to stay in
  // place. The same spot works once the cake is unlocked.
  EXPECT_EQ(HolderOf(piece), Cake + "/Piece0") << "the giant doesn't eat through the glass cover";
  cake->UnlockCake();
  Drop(piece, {32, 6});
  EXPECT_EQ(piece->CurrentState(), ObjectState::InActiveAndHiding);

  At<FairytaleRideTrain>(Ground + "Train")->HandleOnTouchAndRelease({});
  auto* cars = Scenes::FindObject(Ground + "Train/Cars");
  auto* view = LocalSceneManager::Find()->cameraController.Get();
  // The ride in seconds: at 9 the train is far to the right and heard, at 12 it waits in silence,
  // at 17 it is on its way back, and at 26 it stands at its start again.
  stage.Run(9);
  EXPECT_GT(cars->Position().x, 40);
  EXPECT_GT(view->Position().x, 40) << "the view follows the train";
  const auto isHeard = [] { return PlaceSounds::Player()->IsSoundPlaying("Fairytale_TrainRides"); };
  EXPECT_TRUE(isHeard());
  stage.Run(3);
  EXPECT_FALSE(isHeard()) << "the train waits for the way back";
  stage.Run(5);
  EXPECT_TRUE(isHeard());
  stage.Run(9);
  EXPECT_FALSE(isHeard());
  // The tolerance is tiny, because the cars must come home exactly. A small error would add up
  // from ride to ride.
  EXPECT_NEAR(cars->Position().x, 20.3f, 0.01f);
}

TEST_F(FairytaleRideTest, TheDragonIsAwakeOnEachFlight) {
  auto* face = At<OstrelSVGAnimator>(Ground + "Dragon/Whole/Head/Skull/Face");
  // The second round matters most: an animation that played once could stay stopped when the
  // dragon takes off again. The six seconds at the end give the first flight time to finish.
  for (int flight = 0; flight < 2; ++flight) {
    At<VeskTapPlayEngineAnimation>(Ground + "Dragon")->PlayTapAnimation();
    stage.Run(1.2f);
    EXPECT_TRUE(face->IsPlaying()) << flight;
    stage.Run(6);
  }
}

TEST_F(FairytaleRideTest, TheFrogKingLooksThroughTheTelescopeAndKeepsHisCrown) {
  // A function and not a pointer, so that the king is looked up again after the restart.
  const auto king = [] { return At<Animal>(Ground + "Animal:4"); };
  ASSERT_TRUE(king() && !king()->HatArea()->PossessedObjects().empty());
  // Moves the view to the king and lets it get there without the usual glide, so the script's
  // points are in view from the start.
  LocalSceneManager::Find()->cameraController->SetCameraPosition({54, 5.6f});
  LocalSceneManager::Find()->cameraController->AlignCameraImmediately();
  const Vec2 face = king()->GlassesArea()->Position().XY() + Vec2{0.4f, -0.6f};
  EXPECT_TRUE(stage.RunScript("press PirateTelescope\nmove world:" + std::to_string(face.x) + "," + std::to_string(face.y) + " in 0.6\nwait 0.8\nrelease\nwait 1"));
  // The same checks run right after the finger lets go and again after a restart, as loading puts
  // the telescope on his face in another way than a finger does.
  for (const bool isBack : {false, true}) {
    if (isBack) Return();
    const auto held = king()->GlassesArea()->PossessedObjects();
    ASSERT_EQ(held.size(), 1u) << isBack;
    const Vec2 eyepiece = held.front()->Component::Owner().Find("Eyepiece")->Position().XY();
    const Vec2 nose = king()->Component::Owner().Find("Body/Breath/Head/GlassesPoint")->Position().XY();
    // It is the eyepiece that has to sit at the eye, 0.36 to the right of the middle and at the
    // same height. Comparing the telescope's own position wouldn't show whether it is held the
    // right way.
    EXPECT_NEAR(eyepiece.x - nose.x, 0.36f, 0.05f) << isBack;
    EXPECT_NEAR(eyepiece.y, nose.y, 0.05f) << isBack;
    EXPECT_EQ(king()->HatArea()->PossessedObjects().size(), 1u) << isBack;
  }
}

}  // namespace
}  // namespace QX::Vesk::Lurra
