/*
 * Checks the eggs, the hen, the ice cream and the syrup flowers of the enchanted café, above all
 * what becomes of them over a visit elsewhere or a restart. An egg holds a hidden pet until taps,
 * the hen or a direct call make it hatch, and the hen refills her nest by the next visit. Ice
 * cream balls hold one another like links of a chain, so a scene path tells how many are on a
 * cone. Things that may have moved in the meantime are found again by their saved identifier, not
 * by path. Finger scripts are used where timing or the exact way of a touch decides the outcome.
 */
#include <cmath>

#include "../../HomeTest.h"
#include "engine/data/Describe.h"
#include "engine/physics/Collider2D.h"
#include "devtools/TestFinger.h"
#include "game/content/Lurra/EnchantedCafe/CafeHen.h"
#include "game/content/Lurra/EnchantedCafe/CafeSyrupBlossom.h"
#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Lurra {
namespace {

struct EnchantedCafeTest : HomeTest {
  void SetUp() override {
    VeskGameName::SelectEdition("Lurra");
    Go(Cafe);
  }
  template <class T> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject("/EnchantedCafe/Ground/" + path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  // Nests are counted from 1. The result is null when the nest is empty, which tests use to see
  // that its egg has gone.
  static HatchableEgg* Egg(int nest) { return FirstHeld<HatchableEgg>(At<ActionAreaAttach>("Nest/Egg" + std::to_string(nest))); }
  // The name of the crack's picture tells how far the egg has hatched: Crack2 in the middle,
  // Crack4 at the end.
  static std::string Crack(HatchableEgg* egg) {
    return Scenes::FindObject(egg->Component::Owner().Path() + "/Shell/Crack")->Get<PictureRenderer>()->picture->Name();
  }
  static CafeIcecreamBall* Ball() { return At<CafeIcecreamBall>("Syrup/Top/CafeIcecreamCone/Top/CafeIcecreamBall"); }
  // Includes pets that are switched off, so those still inside eggs are counted along with those
  // that have hatched.
  static size_t Pets() { return Scenes::FindObject("/EnchantedCafe")->GetAllBelow<ItemPet>(Inactive::Include).size(); }
};

TEST_F(EnchantedCafeTest, AnEggKeepsItsPetOutOfSightUntilItHatches) {
  auto* egg = Egg(2);
  ItemPet* pet = nullptr;
  ASSERT_TRUE(egg && egg->TryGetPet(pet));
  EXPECT_EQ(Crack(egg), "cafe/Crack2") << "the egg is half hatched from the start";
  EXPECT_EQ(pet->CurrentState(), ObjectState::InActiveAndHiding);
  // A pet in an egg is shrunk to a scale of 0. Working out a position by dividing by that scale
  // would give infinity or not-a-number, which could then spread to whatever is computed from it.
  EXPECT_TRUE(std::isfinite(pet->Position().x) && std::isfinite(pet->Component::Owner().LocalPosition().x));

  // Goes beyond the end on purpose: 1.5 has to be cut to 1, which still shows the last crack.
  egg->SetHatchProgress(1.5f);
  EXPECT_EQ(egg->HatchProgress, 1);
  EXPECT_EQ(Crack(egg), "cafe/Crack4");
  egg->ChangeToPet();
  stage.Run(1);
  EXPECT_EQ(pet->CurrentState(), ObjectState::Active);
  EXPECT_EQ(egg->CurrentState(), ObjectState::InActiveAndHiding);
  // The pet must get its full size back, as it had none in the egg.
  EXPECT_NEAR(pet->Component::Owner().WorldScale().x, 1, 0.01f);
  EXPECT_EQ(pet->PetVisual()->body->picture->Name(), "pets/Unicorn/Pink/BodyStar");
  ASSERT_TRUE(pet->HoldingArea());
  // An empty path leads to the ground itself, so the pet stands there and no longer belongs to the
  // nest.
  EXPECT_EQ(pet->HoldingArea()->Path(), At<ActionAreaAttach>("")->Path());
}

TEST_F(EnchantedCafeTest, ABreakingEggStillHatchesAfterASave) {
  // The same check for two kinds of save: first by leaving the place, then by restarting the game.
  // The two passes use different eggs, as the first one is used up.
  for (const bool restarts : {false, true}) {
    auto* egg = At<HatchableEgg>(restarts ? "Eggcup2/Egg/HatchableEgg" : "Eggcup1/Egg/HatchableEgg");
    ItemPet* pet = nullptr;
    ASSERT_TRUE(egg && egg->TryGetPet(pet));
    // The pet is elsewhere in the scene after hatching, and its old pointer isn't used after the
    // return, so it has to be recognised by its identifier.
    const std::string id = pet->UniqueDataID();
    while (egg->CanHatch()) egg->AnswerTap();
    // This is the moment between the last tap and the hatching: the egg takes no more taps, but
    // the pet is still inside. A save made now must not lose the pet.
    ASSERT_TRUE(egg->HasPet()) << "the pet hasn't hatched yet";
    if (restarts) {
      // A restart doesn't pass through another place here, so the scene is saved by hand first.
      LocalSceneManager::Find()->SaveSceneData();
      Restart("Lurra");
    } else {
      Go(PetResort);
    }
    Go(Cafe);
    stage.Run(2);
    // Cleared so that the check below can't pass with the pointer from before the save.
    pet = nullptr;
    for (auto* each : Scenes::FindAll<ItemPet>(Inactive::Include))
      if (each->UniqueDataID() == id) pet = each;
    ASSERT_TRUE(pet) << restarts;
    EXPECT_EQ(pet->CurrentState(), ObjectState::Active) << restarts;
    EXPECT_NEAR(pet->Component::Owner().WorldScale().x, 1, 0.01f) << restarts;
    // The pet must have left the egg altogether and not just be visible while it still hangs below
    // the shell.
    EXPECT_FALSE(pet->Component::Owner().GetAbove<HatchableEgg>()) << restarts;
  }
}

TEST_F(EnchantedCafeTest, NoEggHatchesInItsWrapping) {
  auto* egg = At<HatchableEgg>("HatchableEgg");
  ASSERT_TRUE(egg && egg->CanHatch());
  // These taps bring the egg to the point of breaking. The wrapping follows without any time
  // passing, so it has to hold up a hatching that is already due.
  for (int i = 0; i < 4; ++i) egg->AnswerTap();
  egg->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);  // before the pet comes out
  stage.Run(1);
  EXPECT_TRUE(egg->HasPet());
  const std::string id = egg->UniqueDataID();
  Go(PetResort);
  Go(Cafe);
  egg = nullptr;
  for (auto* each : Scenes::FindAll<HatchableEgg>(Inactive::Include))
    if (each->UniqueDataID() == id) egg = each;
  ASSERT_TRUE(egg);
  EXPECT_TRUE(egg->IsWrapped() && egg->HasPet() && egg->CurrentState() == ObjectState::Active);
  // The first tap does nothing but unwrap. A second later the pet must still be inside, and it
  // takes another tap for the egg to hatch.
  egg->OnItemTap();  // unwraps the egg
  stage.Run(1);
  EXPECT_TRUE(egg->HasPet());
  egg->OnItemTap();
  stage.Run(1);
  EXPECT_FALSE(egg->HasPet());
}

TEST_F(EnchantedCafeTest, TheHenHatchesAllEggsInHerNest) {
  auto* hen = At<CafeHen>("Hen");
  auto* taken = Egg(1);
  const size_t pets = Pets();
  // Four times is enough to make the eggs in the nest hatch. No time passes before the first egg
  // is pulled out, so the hen has to leave out an egg that is no longer in her nest.
  for (int i = 0; i < 4; ++i) hen->Warm();
  Drop(taken, {20, 1});  // takes the egg out of the nest just before it hatches
  EXPECT_TRUE(taken->HasPet() && taken->CurrentState() == ObjectState::Active);
  EXPECT_FALSE(Egg(2) || Egg(3));
  std::string looks[2];
  for (auto& look : looks) {
    Go(PetResort);
    Go(Cafe);
    // The new eggs bring their pets with them, yet the number stays the same. Those pets were in
    // the place before, so laying must not add to them, on the second visit either.
    EXPECT_EQ(Pets(), pets);
    for (int nest = 1; nest <= 3; ++nest) {
      ASSERT_TRUE(Egg(nest) && Egg(nest)->HasPet() && Egg(nest)->CanHatch()) << "the hen has laid new eggs";
      // Collects the look of the three eggs as text. Two visits can then be compared in one go,
      // and a changed colour or pattern in any nest makes the texts differ.
      look += ToJson(*Egg(nest))["visualSettings"].Write();
    }
  }
  EXPECT_EQ(looks[0], looks[1]) << "the new eggs keep their look between visits";
}

TEST_F(EnchantedCafeTest, TheHenLaysNewEggsWhenAllHaveHatched) {
  // Switched-off eggs hatch here as well, so the hen has none left and has to make new ones.
  for (auto* egg : Scenes::FindAll<HatchableEgg>(Inactive::Include)) egg->ChangeToPet();
  stage.Run(2);
  const size_t pets = Pets();
  for (int visit = 0; visit < 3; ++visit) {
    Go(PetResort);
    Go(Cafe);
    // The number must not grow with the visits: it is 4 more after the first return and still 4
    // more after the third, not 12.
    EXPECT_EQ(Pets(), pets + 4) << "three new eggs are in the nest, and one is in the hen's stock";
    for (int nest = 1; nest <= 3; ++nest) EXPECT_TRUE(Egg(nest) && Egg(nest)->HasPet() && Egg(nest)->CanHatch()) << visit << ": " << nest;
  }
  for (int i = 0; i < 4; ++i) At<CafeHen>("Hen")->Warm();
  stage.Run(2);
  EXPECT_FALSE(Egg(1) || Egg(2) || Egg(3)) << "the new eggs hatch, too";
}

TEST_F(EnchantedCafeTest, AFingerCanTakeAPetFromANewEggByItsHead) {
  for (auto* egg : Scenes::FindAll<HatchableEgg>(Inactive::Include)) egg->ChangeToPet();
  Go(PetResort);
  Go(Cafe);  // the hen lays new eggs
  ItemPet* pet = nullptr;
  // The pet has to be fetched before the egg hatches, because the egg no longer has it afterwards.
  ASSERT_TRUE(Egg(1) && Egg(1)->TryGetPet(pet));
  Egg(1)->ChangeToPet();
  // The touch box must have the height of the grown pet. One sized while the pet was shrunk in the
  // egg would leave its head out of a finger's reach.
  EXPECT_GT(pet->Get<BoxCollider2D>()->size.y, 1.5f);
}

TEST_F(EnchantedCafeTest, TheHenHatchesAFourthEggInHerNest) {
  std::string why;
  // Carries an egg from its cup to the nest, where the three usual spots are taken, so it lands in
  // the fourth.
  ASSERT_TRUE(stage.RunScript("look world:12,5\nwait 0.3\ndrag /EnchantedCafe/Ground/Eggcup1/Egg/HatchableEgg to world:9.6,4 in 0.6\nwait 1", &why)) << why;
  ASSERT_TRUE(Egg(4) && Egg(4)->HasPet());
  for (int i = 0; i < 4; ++i) At<CafeHen>("Hen")->Warm();
  stage.Run(2);
  // The hen has to warm the added egg too, not just the three that she laid.
  EXPECT_FALSE(Egg(4));
}

TEST_F(EnchantedCafeTest, AFriendCanTakeAnEggAlong) {
  auto* child = Thing("/EnchantedCafe/Ground/Animal");
  auto* egg = At<HatchableEgg>("Eggcup1/Egg/HatchableEgg");
  ASSERT_TRUE(child && egg);
  // The egg cup has to let go of the egg first, so that the friend's hand can become its holder.
  egg->HoldingArea()->InterruptAction(egg);
  ASSERT_TRUE(child->Component::Owner().GetBelow<ActionAreaAnimalHandSlot>()->ForceTriggerAction(egg));
  const std::string id = egg->UniqueDataID();
  stage.Run(1);
  Go(PetResort);
  HatchableEgg* there = nullptr;
  for (auto* each : Scenes::FindAll<HatchableEgg>(Inactive::Include))
    if (each->UniqueDataID() == id) there = each;
  ASSERT_TRUE(there) << "the egg is in the dock with the friend who holds it";
  ItemPet* pet = nullptr;
  ASSERT_TRUE(there->TryGetPet(pet));
  EXPECT_NE(there->CurrentState(), ObjectState::InActiveAndHiding);
  EXPECT_EQ(pet->CurrentState(), ObjectState::InActiveAndHiding);
  // In the other place, too, the egg is in view while its pet stays hidden and shrunk. A pet at
  // full size would stick out of the shell.
  EXPECT_EQ(pet->Component::Owner().WorldScale().x, 0);
}

TEST_F(EnchantedCafeTest, AWrappedCupGetsNoSyrup) {
  const Vec2 below = At<ActionArea>("Syrup/Pink/Below")->Position().XY();
  // The pass with the unwrapped cup is the counterpart: it shows that syrup does flow into a cup
  // at this spot, so an empty wrapped cup is due to its wrapping.
  for (const bool wrapped : {true, false}) {
    auto* cup = stage.AddJson(R"({"template": "GameItems/Lurra/EnchantedCafe/CafeCup"})")->Get<ItemDrinkable>();
    cup->Initialize();
    // Puts the cup aside, well away from the flower, so that the finger has to bring it there.
    Drop(cup, below + Vec2{-5, -3});
    if (wrapped) cup->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    TestFinger::LookAt(below);
    TestFinger finger(*cup);
    finger.CarryTo(below + Vec2{0, -0.8f});
    while (finger.Rests()) stage.Step();
    stage.Run(1);
    // Reads as two checks: the wrapped cup is empty, and the unwrapped one isn't.
    EXPECT_EQ(cup->IsEmpty(), wrapped);
  }
}

TEST_F(EnchantedCafeTest, IceCreamKeepsItsSyrupAndFruitInASave) {
  auto* ball = Ball();
  ASSERT_TRUE(ball);
  EXPECT_EQ(ball->CurrentFlavor(), SyrupFlavor::None);
  At<CafeSyrupBlossom>("Syrup/Pink")->Pour();
  stage.Run(0.5f);
  EXPECT_EQ(ball->CurrentFlavor(), SyrupFlavor::Pink);

  auto* fruit = At<ItemDraggable>("Syrup/Top/CafeIcecreamAddOnFruit");
  // The fruit is let go up and to the left of the ball. Measured from the ball's position, 0.4
  // left and 0.3 up is about 53 degrees from upright, just inside the limit of 55.
  Drop(fruit, ball->Position().XY() + Vec2{-0.4f, 0.3f});
  auto* pivot = Scenes::FindObject(ball->Component::Owner().Path() + "/Pivot");
  const float angle = pivot->LocalAngle();
  EXPECT_TRUE(angle > 10 && angle <= 55.1f) << angle;
  Go(PetResort);
  Go(Cafe);
  // Both are looked up again, as the earlier ones belong to the visit before.
  ball = Ball();
  pivot = Scenes::FindObject(ball->Component::Owner().Path() + "/Pivot");
  EXPECT_EQ(ball->CurrentFlavor(), SyrupFlavor::Pink);
  EXPECT_NEAR(pivot->LocalAngle(), angle, 0.1f);
  EXPECT_TRUE(pivot->GetBelow<CafeIcecreamAddOnFruit>());

  auto record = std::dynamic_pointer_cast<CafeIcecreamBallSaveData>(ball->GetSaveData());
  // 330 degrees is the same as 30 to the other side, which is within the limits, so the ball must
  // take it over unchanged.
  record->SlotAngle = 330;
  record->Flavor = static_cast<SyrupFlavor>(77);
  ball->ApplySaveData(record);
  EXPECT_NEAR(pivot->LocalAngle(), 330, 0.1f);
  EXPECT_EQ(ball->CurrentFlavor(), SyrupFlavor::None) << "an unknown syrup in a save is ignored";
  // The fruit may lean 55 degrees to either side, so the angles from 55 up to 305 are out of
  // reach. 200 is 105 away from 305 but 145 away from 55, so it ends at 305.
  ball->SetSlotRotation(200.0f);
  EXPECT_NEAR(pivot->LocalAngle(), 305, 0.1f) << "the fruit stops at its lowest angle";
}

TEST_F(EnchantedCafeTest, AConeHeldToIceCreamTakesOneBall) {
  // A ball carries the next one in its topping, so the path grows by the same piece for each ball.
  // The cone starts with one, and these paths lead to the second and the third.
  const std::string cone = "Syrup/Top/CafeIcecreamCone", second = cone + "/Top/CafeIcecreamBall/Pivot/Topping/CafeIcecreamBall",
                    third = second + "/Pivot/Topping/CafeIcecreamBall";
  std::string failure;
  // Picks the cone up, follows the given way and lets go. A failed assertion in here ends just
  // this function, not the whole test.
  const auto carry = [&](const char* way) {
    ASSERT_TRUE(stage.RunScript("press /EnchantedCafe/Ground/" + cone + way + "\nrelease\nwait 1", &failure)) << failure;
  };
  // Rushes past the ice cream without a stop, so the cone must not take anything.
  carry("\nmove world:28,3.5 in 0.1\nmove world:26,5 in 0.1\nmove world:30.96,3.2 in 0.2");
  EXPECT_FALSE(At<CafeIcecreamBall>(second)) << "the cone only passed the ice cream";
  // This time the cone rests for two seconds. That is long enough for a ball, and the third must
  // still be missing although there was time for it.
  carry("\nmove world:28,3 in 0.3\nwait 2\nmove world:28.8,5 in 0.2\nmove world:30.96,3.4 in 0.3");
  ASSERT_TRUE(At<CafeIcecreamBall>(second));
  EXPECT_EQ(At<CafeIcecreamBall>(second)->FoodSVGIndex(), 1);
  EXPECT_FALSE(At<CafeIcecreamBall>(third)) << "the cone takes only one ball at a time";

  ItemDraggable* ball = nullptr;
  ASSERT_TRUE(At<VeskIcecreamContainer>("TubLilac")->DoGenerate(ball));
  // Lays a loose ball on the ground, so that the cone has to pick it up from there and not from a
  // tub.
  ball->TryToAttach({}, Vec2{31.1f, 0.8f});
  stage.Run(1);
  carry("\nmove world:31.1,1 in 0.4\nwait 0.6");
  // The holder of the loose ball must itself belong to a ball, which means it sits on top of the
  // others.
  EXPECT_TRUE(ball->HoldingArea() && dynamic_cast<CafeIcecreamBall*>(ball->HoldingArea()->Owner())) << ball->Component::Owner().Path();
  Go(PetResort);
  Go(Cafe);
  // After the visit elsewhere the cone stands on the ground and still has its three balls, one on
  // the other.
  EXPECT_TRUE(At<CafeIcecreamBall>("CafeIcecreamCone/Top/CafeIcecreamBall/Pivot/Topping/CafeIcecreamBall/Pivot/Topping/CafeIcecreamBall"));
}

TEST_F(EnchantedCafeTest, TwoConesHeldToATubTakeABallEach) {
  const std::string cone = "press /EnchantedCafe/Ground/Shelf/Top/CafeIcecreamCone";
  const auto balls = [] { return At<ActionAreaAttach>("TubLilac/Stock")->PossessedObjects().size(); };
  const size_t before = balls();
  // ":2" means the second object with the same path, and "finger 1" is a second finger. The cones
  // arrive almost together, so they must not both claim the same ball, which would leave the tub
  // with one too many.
  stage.RunScript(cone + "\n" + cone + ":2 finger 1\nmove world:25.4,3.2 in 0.5\nmove world:26.1,3.2 in 0.5 finger 1\nwait 2");
  EXPECT_EQ(balls(), before - 2);
}

TEST_F(EnchantedCafeTest, AConeTakesNoBallThatAnotherFingerHolds) {
  std::string failure;
  ASSERT_TRUE(stage.RunScript("look world:28,4\nwait 1\npress world:25.7,2.6\nmove world:24,5 in 0.4\nwait 0.3\n"
                              "press /EnchantedCafe/Ground/Shelf/Top/CafeIcecreamCone finger 1\nmove world:24,5.1 in 0.6 finger 1\nwait 1", &failure)) << failure;
  // The second finger brings the cone within 0.1 of the held ball. The ball has to stay in the
  // front layer, where the first finger carries it, and not move onto the cone.
  EXPECT_TRUE(Scenes::FindObject("/EnchantedCafe/FrontPlan/CafeIcecreamBall"));
}

TEST_F(EnchantedCafeTest, AFriendHeldToATubGetsTheBallOnHerCone) {
  auto* cone = At<ItemDraggable>("Shelf/Top/CafeIcecreamCone");
  // The first drag gives the cone to the friend. Then she is carried to the tub herself and isn't
  // let go, so the checks happen while the finger still holds her.
  stage.RunScript("drag /EnchantedCafe/Ground/Shelf/Top/CafeIcecreamCone to world:22.4,1.2 in 0.5\nwait 1\npress world:22.6,2.4\n"
                  "move world:25.7,4.6 in 0.6\nwait 1");
  EXPECT_TRUE(cone->HoldingArea()->IsAnimalHand());
  // The ball has to be on the cone in her hand, not in the hand or elsewhere on the friend.
  EXPECT_TRUE(FirstHeld<CafeIcecreamBall>(cone->GetSaveableAreas().front()));
}

TEST_F(EnchantedCafeTest, AFlowerPoursSyrupOverAFruitHeldIntoIt) {
  std::string failure;
  // The finger keeps holding the fruit in the flower until the end, so the syrup is seen while it
  // flows.
  ASSERT_TRUE(stage.RunScript("press world:31.6,3.2\nmove world:31,4.8 in 0.3\nwait 0.6", &failure)) << failure;
  EXPECT_TRUE(Scenes::FindObject("/EnchantedCafe/Ground/Syrup/Pink/Syrup", Inactive::Include)->IsActive());
  // The syrup passes the fruit and colours the ice cream below it.
  EXPECT_EQ(Ball()->CurrentFlavor(), SyrupFlavor::Pink);
}

TEST_F(EnchantedCafeTest, TheIceSinksWithEachBallTakenOut) {
  auto* tub = At<VeskIcecreamContainer>("TubLilac");
  auto* ice = Scenes::FindObject("/EnchantedCafe/Ground/TubLilac/Ice");
  const float full = ice->LocalPosition().y;
  EXPECT_EQ(tub->GetCurrentProgress(), 1);
  for (int left = 9; left >= 0; --left) {
    ItemDraggable* ball = nullptr;
    ASSERT_TRUE(tub->DoGenerate(ball));
    EXPECT_TRUE(ball->Component::Owner().IsActive());
    ball->TryToAttach({}, tub->Position().XY() + Vec2{0, -1});  // so far down that the tub doesn't take the ball back
    // The tub starts with ten balls, so the first one taken leaves 0.9 and the tenth leaves 0.
    EXPECT_NEAR(tub->GetCurrentProgress(), left / 10.0f, 0.001f);
  }
  stage.Run(1);
  // The surface follows the number of balls with a delay, which is why a second passes before its
  // height is compared.
  EXPECT_LT(ice->LocalPosition().y, full - 0.4f);
  ItemDraggable* none = nullptr;
  // An empty tub has to refuse instead of making an eleventh ball.
  EXPECT_FALSE(tub->DoGenerate(none));
}

}  // namespace
}  // namespace QX::Vesk::Lurra
