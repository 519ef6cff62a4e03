/*
 * Plays through the first aid centre on a simulated stage and checks what its items do to
 * patients, to each other and across visits. The fixture enters the scene, then a test acts
 * through finger scripts, drops or direct calls to an item's methods, and runs the stage so that
 * movement can finish before it checks the result. An item's path changes with the area that holds
 * it, so some tests keep a pointer while others look the item up again, above all after leaving
 * the place and coming back. The last test needs no scene and checks plain line geometry.
 */
#include "../../HomeTest.h"
#include "game/content/Lurra/FirstAidCenter/Bandages.h"
#include "game/content/Lurra/FirstAidCenter/ClinicThings.h"
#include "game/content/Lurra/FirstAidCenter/Patients.h"
#include "game/content/Lurra/FirstAidCenter/RopeMachines.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Lurra {
namespace {

struct FirstAidCenterTest : HomeTest {
  void SetUp() override {
    // The edition has to be chosen before Go enters one of its places.
    VeskGameName::SelectEdition("Lurra");
    Go(FirstAidCenter);
  }
  // Takes a path relative to the scene's ground and also finds inactive objects, so hidden items
  // can be checked. Gives null if no object is there, which lets tests assert that an item exists.
  // At("") looks up the ground itself.
  template <class T> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject("/FirstAidCenter/Ground/" + path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  // Finds the syringe only while it lies on the counter. Once another area holds it, a caller
  // needs a pointer fetched earlier.
  static FirstAidCenterInjector* Syringe() { return At<FirstAidCenterInjector>("Counter/Top/Injector"); }
  static FirstAidCenterBandage* Roll() { return At<FirstAidCenterBandage>("Counter/Top/Bandage"); }
  // Counts the plasters that the roll still holds. The count is unsigned, so an expectation such
  // as "all - 1" needs a roll that isn't empty.
  static size_t OnRoll() { return At<ActionAreaAttach>("Counter/Top/Bandage/Patches")->PossessedObjects().size(); }
  static void Suck(Color medicine, int steps) {
    for (int i = 0; i < steps; ++i) Syringe()->Fill(medicine);
  }
};

TEST_F(FirstAidCenterTest, ASyringeMixesMedicinesAndEmptiesOnAPatient) {
  const Color blue{0, 0, 1, 1}, green{0, 1, 0, 1};
  EXPECT_EQ(Syringe()->GetFillRatio(), 0);
  // Thirty steps of blue against ten of green: the mixture must contain both, with blue still the
  // stronger.
  Suck(blue, 30);
  EXPECT_EQ(Syringe()->CurrentColor(), blue);
  const float half = Syringe()->GetFillRatio();
  EXPECT_GT(half, 0.2f);
  Suck(green, 10);
  EXPECT_GT(Syringe()->CurrentColor().g, 0);
  EXPECT_GT(Syringe()->CurrentColor().b, Syringe()->CurrentColor().g);
  // Far more steps than the syringe has room for, so this checks that the fill ratio stops at 1.
  Suck(green, 1000);
  EXPECT_FLOAT_EQ(Syringe()->GetFillRatio(), 1);

  const Color mixed = Syringe()->CurrentColor();
  // Leaving and returning shows that colour and amount outlast the visit. Syringe() then searches
  // anew, as the objects from before may be gone.
  Go(PetResort);
  Go(FirstAidCenter);
  ASSERT_TRUE(Syringe());
  EXPECT_EQ(Syringe()->CurrentColor(), mixed);
  EXPECT_FLOAT_EQ(Syringe()->GetFillRatio(), 1);

  // Kept as a pointer, because the syringe is about to leave the counter path that Syringe()
  // searches.
  auto* syringe = Syringe();
  // The counter must let go first, so that the syringe is free to attach to the neck.
  syringe->HoldingArea()->InterruptAction(syringe);
  syringe->Owner().SetPosition(At<FirstAidCenterPatient>("Giraffe")->Position().XY() + Vec2{0, 4.7f});
  syringe->TryToAttach();
  // Long enough for the needle to reach the spot. The further three seconds below let the syringe
  // empty itself and drop.
  stage.Run(0.8f);
  const Vec2 spot = Scenes::FindObject("/FirstAidCenter/Ground/Giraffe/Neck")->Position().XY();
  // Compares the needle's tip, not the syringe's own position, with the sore spot.
  EXPECT_LT(Distance(syringe->TipPoint()->Position().XY(), spot), 0.01f);
  stage.Run(3);
  EXPECT_EQ(syringe->GetFillRatio(), 0);
  EXPECT_EQ(syringe->CurrentColor(), White);
  EXPECT_EQ(syringe->HoldingArea(), Scenes::FindObject("/FirstAidCenter/Ground")->Get<ActionAreaAttach>()) << "the empty syringe falls out of the neck";
  EXPECT_FALSE(Scenes::FindObject("/FirstAidCenter/Ground/Giraffe/Neck")->Get<PictureRenderer>()->Enabled()) << "the spot doesn't hurt again without the syringe";
}

TEST_F(FirstAidCenterTest, APatientSmilesWhenSheGetsMedicine) {
  auto* patient = At<Animal>("Couch/Seat/Animal");
  ASSERT_TRUE(patient);
  // Another object in this scene is also called Animal, so the patient gets a name of her own for
  // the script to refer to.
  patient->Owner().SetName("Patient");
  std::string failure;
  ASSERT_TRUE(stage.RunScript("look world:30,4\nwait 1", &failure)) << failure;
  // Read only after the view has moved and settled, since the script's coordinates are built from
  // this point.
  const Vec2 lips = patient->Owner().GetBelow<ActionAreaAnimalMouth>(Inactive::Include)->Lips();
  // Builds a script coordinate with a trailing space, so that the next word can follow directly.
  // With lips at 30,4, at(0.5f, 0.25f) gives "30.500000,4.250000 ".
  const auto at = [&](float x, float y) { return std::to_string(lips.x + x) + "," + std::to_string(lips.y + y) + " "; };
  // The bottle is let go of only after both expectations, so they are checked while she is
  // drinking. The finger stops at 0.3,0.2 from the lips, yet the spout must be right above them.
  EXPECT_TRUE(stage.RunScript("press BrownBottle\nmove world:" + at(0.3f, 0.2f) + "in 0.5\nwait 0.8\n"
                              "expect /FirstAidCenter/FrontPlan/BrownBottle/Look/Spout near " + at(0, 0.25f) + "within 0.1\n"
                              "expect Patient AnimalVisual.faceType = Happy\nrelease\nwait 1", &failure)) << failure;
  // After pouring, the bottle looks as before.
  auto& bottle = Thing("BrownBottle")->Owner();
  EXPECT_FALSE(bottle.Find("Look/Glass")->Get<PictureRenderer>()->nudge);
  EXPECT_LT(Distance(bottle.Find("Look/Spout")->LocalPosition().XY(), {0, 0.3f}), 0.001f);
}

TEST_F(FirstAidCenterTest, TheBedHasRoomForAFriendAndAPet) {
  auto* seat = At<ActionAreaAttach>("Couch/Seat");
  auto* patient = At<Animal>("Couch/Seat/Animal");
  auto* pet = At<ItemDraggable>("Pet");
  ASSERT_TRUE(patient && pet);
  // Puts the patient down away from the couch, so the pet finds the seat empty and must still
  // choose the pillow.
  Drop(patient, {28, 0.6f});
  Drop(pet, {33.4f, 2.2f});
  EXPECT_EQ(pet->HoldingArea(), At<ActionAreaAttach>("Couch/Pillow"));
  pet->HoldingArea()->InterruptAction(pet);
  // The seat accepts the call, but the pet must end up on the pillow, which leaves the seat free
  // for the patient.
  ASSERT_TRUE(seat->ForceTriggerAction(pet)) << "older saves have the pet on the seat";
  EXPECT_EQ(pet->HoldingArea(), At<ActionAreaAttach>("Couch/Pillow"));
  Drop(patient, {34.6f, 2.2f});
  EXPECT_EQ(patient->HoldingArea(), seat);
}

TEST_F(FirstAidCenterTest, PlastersStayOnTheRollUnlessAnAreaTakesThem) {
  const size_t all = OnRoll();
  ASSERT_GT(all, 2u);
  // Calls the roll's reaction to the scissors directly, so no finger movement affects the result.
  Roll()->OnForfexOver();
  stage.Run(1);
  EXPECT_EQ(OnRoll(), all - 1);
  EXPECT_TRUE(At<FirstAidCenterBandagePatch>("Counter/Top/BandagePatch"));

  // Switches off all areas where a plaster could land.
  for (auto* name : {"/FirstAidCenter/Ground/Counter/Top", "/FirstAidCenter/Ground/Shelf/Top", "/FirstAidCenter/Ground"})
    Scenes::FindObject(name)->Get<ActionArea>()->ToggleArea(ObjectState::InActive, false);
  // With no area to take the plaster, the cut must leave the roll as it was: the count stays at
  // all - 1 and doesn't fall to all - 2.
  Roll()->OnForfexOver();
  EXPECT_EQ(OnRoll(), all - 1);
}

TEST_F(FirstAidCenterTest, ScissorsCutOnlyTheRollToWhichTheyAreHeld) {
  // Each case is a path for the held scissors and the number of plasters it may cut. The first
  // passes x = 26 without stopping and cuts none. The second ends there and cuts one. The third
  // lingers half a second longer and must still cut just one.
  const struct { const char *way; size_t plasters; } cases[] = {
      {"move world:23.6,3 in 0.3\nmove world:28,3 in 0.4\nmove world:28,0.8 in 0.2", 0},
      {"move world:26,2.9 in 0.3", 1},
      {"move world:26,2.9 in 0.3\nwait 0.5", 1}};
  for (auto& c : cases) {
    // Counted anew for each case, because the cases share one scene and earlier cuts have already
    // shortened the roll.
    const size_t all = OnRoll();
    std::string failure;
    EXPECT_TRUE(stage.RunScript(std::string("look world:25.5,5\nwait 0.5\ndrag Forfex to world:28,0.8\nwait 1\npress Forfex\n") + c.way + "\nrelease\nwait 1.5", &failure)) << failure;
    EXPECT_EQ(OnRoll(), all - c.plasters) << c.way;
  }
}

TEST_F(FirstAidCenterTest, PlastersInTheRollAreNeverSeen) {
  // True only if no plaster on the roll has a state other than hidden. An empty roll would also
  // pass.
  const auto hidden = [] {
    for (auto* patch : At<ActionAreaAttach>("Counter/Top/Bandage/Patches")->PossessedObjects())
      if (patch->CurrentState() != ObjectState::InActiveAndHiding) return false;
    return true;
  };
  const auto& end = At<Collider2D>("Counter/Top/Bandage/End")->Owner();
  // Compares addresses, so it is true only if the roll's loose end itself is what a finger would
  // touch there.
  const auto canBePulledOff = [&] { return TouchedAt(end.Position().XY()) == &end; };
  EXPECT_TRUE(hidden());
  Roll()->ToggleObject(ObjectState::InActiveAndHiding, true);  // as in a closed suitcase
  EXPECT_FALSE(canBePulledOff());
  // Showing the roll again must bring back its loose end without also showing the plasters it
  // holds.
  Roll()->ToggleObject(ObjectState::Active, true);
  EXPECT_TRUE(hidden() && canBePulledOff());
  Roll()->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(canBePulledOff());
  // The tap unwraps the parcel, and the run gives that time to finish before the end is touched
  // again.
  Roll()->OnItemTap();
  stage.Run(1);
  EXPECT_TRUE(hidden() && canBePulledOff());
}

TEST_F(FirstAidCenterTest, AParcelIsTouchedWhereItIsSeen) {
  for (const std::string name : {"FirstAidCenter/Bandage", "FairytaleRide/BigCake"}) {
    // The raw string stops before the name, so the second round yields {"template":
    // "GameItems/Lurra/FairytaleRide/BigCake"}.
    auto* thing = stage.AddJson(R"({"template": "GameItems/Lurra/)" + name + "\"}")->Get<ItemDraggable>();
    thing->Initialize();
    thing->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    LocalSceneManager::Find()->OnSceneInitialized();  // as on the next visit
    const Vec2 parcel = thing->EffectManager()->wrappingSVG->picture->Size();
    EXPECT_LT(Distance(thing->Get<BoxCollider2D>()->size, parcel), 0.01f) << name;
  }
}

TEST_F(FirstAidCenterTest, APlasterSticksToTheNearestBodyPart) {
  auto* plaster = At<ItemDraggable>("Counter/Top/BandagePatch");
  const auto* girl = At<ItemDraggable>("Animal");
  const auto* teddy = At<ItemDraggable>("ToyBear");
  // The offsets count from the girl's or the bear's own position, so the cases hold wherever those
  // two stand.
  const struct { Vec2 at; const char* holder; } cases[] = {
      {girl->Position().XY() + Vec2{0.2f, 0.3f}, "Body/Knees"},
      {girl->Position().XY() + Vec2{0, 0.95f}, "Body/Tummy"},
      {girl->Position().XY() + Vec2{0, 1.9f}, "Head/Cheek"},
      {girl->Position().XY() + Vec2{-0.7f, 0.7f}, "Hand"},
      {teddy->Position().XY() + Vec2{0.2f, 0.2f}, "ToyBear/Sore"}};
  for (auto& c : cases) {
    Drop(plaster, c.at);
    // Compares only the end of the path, as the body parts lie at different depths below their
    // owner.
    EXPECT_TRUE(plaster->HoldingArea()->Path().ends_with(c.holder)) << c.holder << ": " << plaster->HoldingArea()->Path();
  }
}

TEST_F(FirstAidCenterTest, PatientsAreWellWhileAllSoreSpotsAreCovered) {
  // Searches on each call, because the patient is a different object after the scene has been left
  // and entered again.
  const auto patient = [] { return At<FirstAidCenterPatient>("Giraffe"); };
  for (Vec2 spot : {Vec2{0, 4.7f}, Vec2{-1.15f, 1.5f}}) {
    // Checked before each plaster, so the second round proves that covering one of the two spots
    // isn't enough.
    EXPECT_FALSE(patient()->IsWell());
    Roll()->OnForfexOver();
    stage.Run(1);
    Drop(At<ItemDraggable>("Counter/Top/BandagePatch"), patient()->Position().XY() + spot);
  }
  EXPECT_TRUE(patient()->IsWell());
  Go(PetResort);
  Go(FirstAidCenter);
  EXPECT_TRUE(patient()->IsWell());
  // After the return, the plaster is found below the neck, which shows that its place was kept
  // too.
  auto* plaster = At<ItemDraggable>("Giraffe/Neck/BandagePatch");
  ASSERT_TRUE(plaster);
  Drop(plaster, {26, 0.6f});
  EXPECT_FALSE(patient()->IsWell());
}

TEST_F(FirstAidCenterTest, MovingAMachineKeepsItsHeadsDrawingOrder) {
  auto* machine = At<ItemDraggable>("BreathingMachine");
  // Gives the head's sorting order relative to the body's, so the result doesn't change when both
  // are raised together.
  const auto aboveItsBody = [&] {
    return machine->Component::Owner().Find("Head")->Get<PictureRenderer>()->sortingOrder - machine->Get<PictureRenderer>()->sortingOrder;
  };
  const int before = aboveItsBody();
  // The first finger holds the head while a second one, number 1, grips and moves the body.
  stage.Press(stage.ScreenPoint(machine->Component::Owner().Find("Head")->Position()));
  stage.Run(0.3f);
  stage.Press(stage.ScreenPoint(machine->Position() + Vec3{0.5f, 1.5f, 0}), 1);
  stage.MoveTo(stage.ScreenPoint(machine->Position() + Vec3{1.5f, 2.5f, 0}), 1);
  stage.Run(0.5f);
  EXPECT_GT(aboveItsBody(), before);
  stage.Release();
  stage.Release(1);
  stage.Run(1.5f);
  EXPECT_EQ(aboveItsBody(), before);
}

TEST_F(FirstAidCenterTest, ALidHidesTheContentOfTheChest) {
  const auto inside = [] { return At<ItemDraggable>("Counter/Top/MedicineChest/Inside/Bottle")->CurrentState(); };
  auto* chest = At<FirstAidCenterMedicineChest>("Counter/Top/MedicineChest");
  EXPECT_EQ(inside(), ObjectState::InActiveAndHiding);
  // Activating the chest must not reach its content while the lid is on. Only taking the lid off,
  // below, may show the bottle.
  chest->ToggleObject(ObjectState::Active, true);
  EXPECT_EQ(inside(), ObjectState::InActiveAndHiding);
  Drop(At<ItemDraggable>("Counter/Top/MedicineChest/Lid/MedicineChestCover"), {20, 0.6f});
  EXPECT_EQ(inside(), ObjectState::Active);
}

TEST_F(FirstAidCenterTest, TheScannerPrintsTheBonesOfItsPatient) {
  // Reads the type from the film's save data and looks the film up each time, so a newly printed
  // one is seen as well.
  const auto film = [] { return std::dynamic_pointer_cast<CTFilmSaveData>(At<FirstAidCenterCTFilm>("Scanner/Film/CTFilm")->GetSaveData())->filmType; };
  EXPECT_EQ(film(), static_cast<int>(FilmType::Animal));
  ItemDraggable* crab = nullptr;
  // The name Pet alone doesn't settle which one is meant, so the crab is picked by where it sits,
  // within 0.3 of its spot.
  for (auto* object : At<ActionAreaAttach>("")->PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object); item && item->Name() == "Pet" && Distance(item->Position().XY(), {56.2f, 0.4f}) < 0.3f) crab = item;
  ASSERT_TRUE(crab);
  Drop(crab, {42.2f, 3});
  stage.Run(2);
  EXPECT_EQ(film(), static_cast<int>(FilmType::Crab));

  auto* printed = At<FirstAidCenterCTFilm>("Scanner/Film/CTFilm");
  auto record = std::dynamic_pointer_cast<CTFilmSaveData>(printed->GetSaveData());
  // Stands for a record whose number matches no known film. Applying it must still leave a picture
  // to draw.
  record->filmType = 99;
  printed->ApplySaveData(record);
  EXPECT_TRUE(printed->Get<PictureRenderer>()->picture) << "a film of an unknown type still has a picture";
}

TEST_F(FirstAidCenterTest, OrgansComeOutOfAModelThatWasInTheDock) {
  std::string failure;
  // First moves the heart into its place in the model, which the expected path Heart/Heart
  // confirms.
  EXPECT_TRUE(stage.RunScript("look world:56,4\ndrag world:50.9,0.6 to world:51.9,1.6 in 0.5\nwait 1.3\n"
                              "expect /FirstAidCenter/Ground/OrganModel/Heart/Heart exists", &failure)) << failure;
  for (auto state : {ObjectState::InActive, ObjectState::Active}) {  // as when the model is in the closed dock, and then comes out
    At<ItemDraggable>("OrganModel")->ToggleObject(state, true);
    stage.Run(0.1f);
  }
  // The heart must still react to a finger after the model was switched off and on, and land on
  // the ground as an item of its own.
  EXPECT_TRUE(stage.RunScript("drag world:51.9,1.5 to world:50.4,0.5 in 0.5\nwait 1.3\nexpect /FirstAidCenter/Ground/Heart exists", &failure)) << failure;
}

TEST(RopeHead, LinesCrossExceptAtTheirStartingPoints) {
  struct Case { Vec2 a, b, c, d; bool crosses; };
  for (const auto& [a, b, c, d, crosses] : {
           // The first pair meets at 1,1 and crosses, while the parallel pair doesn't. Of the next
           // three, one starts on the other line and one stops at height 0.5, so neither counts.
           // The last runs from height 2 to -2 and crosses at 1,0.
           Case{{0, 0}, {2, 2}, {0, 2}, {2, 0}, true}, Case{{0, 0}, {2, 0}, {0, 1}, {2, 1}, false},
           Case{{0, 0}, {2, 0}, {1, 0}, {1, 2}, false}, Case{{0, 0}, {2, 0}, {1, 2}, {1, 0.5f}, false},
           Case{{0, 0}, {2, 0}, {1, 2}, {1, -2}, true}})
    EXPECT_EQ(FirstAidCenterRopeHead::IsIntersecting(a, b, c, d), crosses) << a.x << c.x << c.y << d.y;
}

}  // namespace
}  // namespace QX::Vesk::Lurra
