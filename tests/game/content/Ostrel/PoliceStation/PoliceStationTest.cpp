/*
 * Checks the cell with its lock and key, the tools, the donut box, the ring and the poster press
 * of the police station. SetUp enters the station, and the helpers find its objects anew at each
 * call, so they still work after a trip or a restart. Things that a test needs in addition are
 * copied from templates by `Make`. Locks, lids and effects take time, so tests let the stage run
 * between an action and its check, and some choose a short run to act in the middle of a movement.
 */
#include "../../../HomeTest.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/content/Ostrel/PoliceStation/ItemDonutsBox.h"
#include "game/content/Ostrel/PoliceStation/ItemPrisonLock.h"
#include "game/content/Ostrel/PoliceStation/PrisonHasp.h"
#include "game/content/Ostrel/PoliceStation/Valuables.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/kinds/HandHeldTools.h"
#include "game/core/items/kinds/PrintedPicture.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {
namespace {

struct PoliceStationTest : HomeTest {
  void SetUp() override { Go(PoliceStation); }

  // Finds inactive objects too, but the path must exist, because the result is used without a
  // check.
  template <class T> static T* At(const std::string& path) { return Scenes::FindObject("/PoliceStation/Floor/" + path, Inactive::Include)->Get<T>(); }
  static PrisonHasp* Hasp() { return At<PrisonHasp>("Gaol/Hasp"); }
  static bool GateOpen() { return At<DoorMechanism>("Gaol")->IsOpen(); }
  static ItemPrisonLock* Lock() { return static_cast<ItemPrisonLock*>(Thing("PrisonLock")); }
  // The key slot belongs to the lock, so it is found through the lock and goes wherever the lock
  // goes.
  static ActionAreaAttachSlot* KeySlot() { return Lock()->Owner().GetBelow<ActionAreaAttachSlot>(); }
  // Copies a template, puts the copy at a fixed point and only then initialises it. The object
  // must have a component of type T.
  template <class T = ItemDraggable> static T* Make(const std::string& name) {
    SceneObject* object = Copy(*Resources::Load<Template>(name));
    object->SetPosition({22, 3, 0});
    auto* thing = object->Get<T>();
    thing->Initialize();
    return thing;
  }
  template <class T> static T* Police(const std::string& name) { return Make<T>("GameItems/Ostrel/PoliceStation/" + name); }
  static bool Heard(const char* sound) { return ItemSoundManager::Instance()->IsSoundPlaying(sound); }
  // A tool counts as working while its effect plays. It must have an EffectController below it.
  static bool Works(ItemDraggable* tool) { return tool->Owner().GetBelow<EffectController>()->IsPlaying(); }
};

// Opens the cell by key, then by the guard's button, and then by the button while the lock is
// still moving. After each opening the lock must refuse the key, and while locked it must accept
// it once it is at rest.
TEST_F(PoliceStationTest, OnlyAKeyOrTheGuardOpensTheLockedCell) {
  EXPECT_EQ(Lock()->CurrentState(), ObjectState::InActive) << "a locked lock can't be taken off";
  // A touch on the locked gate must leave it shut.
  Hasp()->TouchGate();
  stage.Run(1);
  EXPECT_FALSE(GateOpen());
  auto* key = Thing("PrisonKey");
  ASSERT_TRUE(KeySlot()->TriggerAction(key, true));
  stage.Run(2);
  EXPECT_TRUE(GateOpen() && Lock()->IsUnlocked());
  EXPECT_EQ(Holder("PrisonKey"), "/PoliceStation/Floor") << "the key drops out of the opened lock";
  EXPECT_EQ(key->CurrentState(), ObjectState::Active);
  EXPECT_FALSE(KeySlot()->CanItemTriggerArea(key, false)) << "an open lock takes no key";

  Hasp()->TouchGate();  // closes the gate, and the lock locks itself
  // At 0.9 seconds the lock has locked itself but is still moving, so it refuses the key. One
  // second later it accepts it.
  stage.Run(0.9f);
  EXPECT_FALSE(Lock()->IsUnlocked());
  EXPECT_FALSE(KeySlot()->CanItemTriggerArea(key, false)) << "the lock takes no key while it moves";
  stage.Run(1);
  EXPECT_TRUE(KeySlot()->CanItemTriggerArea(key, false));
  Hasp()->PressButton();
  stage.Run(1);
  EXPECT_TRUE(GateOpen()) << "the guard's button opens the gate without a key";

  Hasp()->TouchGate();
  stage.Run(0.9f);
  // The same 0.9 seconds as above, so the button is pressed in the middle of the lock's movement.
  // It must still leave gate and lock open, not half changed.
  Hasp()->PressButton();  // while the locked lock still shakes
  stage.Run(2);
  EXPECT_TRUE(GateOpen() && Lock()->IsUnlocked());
  EXPECT_FALSE(KeySlot()->CanItemTriggerArea(key, false)) << "an open lock takes no key";
}

TEST_F(PoliceStationTest, TheCellKeepsItsStateInASave) {
  Hasp()->PressButton();
  stage.Run(1.5f);
  Go(Street);
  Restart();
  Go(PoliceStation);
  EXPECT_TRUE(GateOpen() && Lock()->IsUnlocked());
  // Without its lock, the gate opens and closes at a touch. A lock that is hung on the closed gate locks itself.
  auto* lock = Lock();
  // Takes the lock off the open gate. Hung in its place it would lock again as the gate closes.
  Drop(lock, {20, 3});
  EXPECT_FALSE(Hasp()->Holds(lock));
  Hasp()->TouchGate();
  stage.Run(1);
  // The gate has closed but is not locked, because the hasp holds no lock now.
  EXPECT_FALSE(GateOpen() || Hasp()->IsLocked());
  ASSERT_TRUE(Hasp()->TriggerAction(lock, true));
  stage.Run(2);
  EXPECT_TRUE(Hasp()->IsLocked());
  Go(Street);
  Go(PoliceStation);
  EXPECT_TRUE(Hasp()->IsLocked() && !GateOpen());
  // The key fits again after loading, so the lock has come back at rest and locked.
  EXPECT_TRUE(KeySlot()->CanItemTriggerArea(Thing("PrisonKey"), false));
}

TEST_F(PoliceStationTest, ATurningKeyStillOpensTheCellAfterASave) {
  // The stage doesn't run between this call and the save, so the key is recorded while it is still
  // turning.
  ASSERT_TRUE(KeySlot()->TriggerAction(Thing("PrisonKey"), false));
  // Saves directly instead of going to the street, then restarts. The loaded lock has to finish
  // the turn, open the gate and drop the key.
  LocalSceneManager::Instance()->SaveSceneData();
  Restart();
  Go(PoliceStation);
  stage.Run(2);
  EXPECT_TRUE(GateOpen());
  EXPECT_EQ(Holder("PrisonKey"), "/PoliceStation/Floor");
}

// Takes both tools through one cycle: asleep, awake, in the dock, out of it, and out of the hand.
// They may work only in an awake friend's hand outside the dock.
TEST_F(PoliceStationTest, ToolsWorkInTheHandsOfAwakeFriends) {
  auto* friendly = Make<Animal>("characters/Cat");
  for (auto* tool : std::vector<ItemDraggable*>{Police<ItemFlashLight>("Flashlight"), Police<ItemWaterGun>("WaterGun")}) {
    // The friend sleeps before it gets the tool, so putting a tool into a sleeping hand must not
    // start it.
    friendly->AnimalLimpManager()->SetPose(AnimalPose::Sleep);
    ASSERT_TRUE(friendly->LeftHandArea()->TriggerAction(tool, false));
    EXPECT_FALSE(Works(tool)) << tool->Name();
    friendly->AnimalLimpManager()->SetPose(AnimalPose::Normal);
    friendly->OnAnimalWeekUp();
    EXPECT_TRUE(Works(tool)) << tool->Name();
    friendly->OnAttachToDock();
    // The effect gets 1.5 seconds to end before it is checked. Starting needs no such wait: both
    // checks for a working tool follow the call at once.
    stage.Run(1.5f);
    EXPECT_FALSE(Works(tool)) << tool->Name();
    friendly->OnDettachFromDock();
    EXPECT_TRUE(Works(tool)) << tool->Name();
    friendly->LeftHandArea()->InterruptAction(tool);
    // The friend is woken once more after losing the tool. It must not start something that it no
    // longer holds.
    friendly->OnAnimalWeekUp();
    stage.Run(1.5f);
    EXPECT_FALSE(Works(tool)) << tool->Name() << " has been taken away";
  }
}

TEST_F(PoliceStationTest, ATorchDoesntClickWhenAPlaceOpens) {
  auto* torch = Police<ItemFlashLight>("Flashlight");
  // Applies the torch's own state to it, as loading a place does. Setting the switch this way must
  // stay silent.
  torch->ApplySaveData(torch->GetSaveData());
  EXPECT_FALSE(Heard("SFX_Flashlight_Off"));
}

TEST_F(PoliceStationTest, AnUmbrellaIsOpenOnlyInAHand) {
  // Compares picture pointers, which works because loading the same name gives the same picture.
  const auto looks = [](const char* picture) { return Thing("Umbrella")->Get<PictureRenderer>()->picture == Resources::Load<Picture>(picture); };
  EXPECT_TRUE(looks("things/UmbrellaShut"));
  auto* friendly = Make<Animal>("characters/Cat");
  ASSERT_TRUE(friendly->RightHandArea()->TriggerAction(Thing("Umbrella"), false));
  stage.Run(1);
  EXPECT_TRUE(looks("things/Umbrella"));
  Drop(Thing("Umbrella"), {5, 2});
  EXPECT_TRUE(looks("things/UmbrellaShut"));
  // An umbrella that was wrapped in the hand is shut when it is unwrapped elsewhere. No finger can touch its roof.
  ASSERT_TRUE(friendly->RightHandArea()->TriggerAction(Thing("Umbrella"), false));
  // Wrapped while open in the hand, so the open state has to be undone although the wrapping hides
  // it.
  Thing("Umbrella")->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Run(1);
  Drop(Thing("Umbrella"), {5, 2});
  Thing("Umbrella")->OnItemTap();
  // Three units above the umbrella's position is where the open roof would be. No touch shape of
  // the umbrella may be left there.
  for (auto* shape : Physics2D::PointQueryAll(Thing("Umbrella")->Position().XY() + Vec2{0, 3})) EXPECT_FALSE(shape->Get<Umbrella>());
  Go(Street);
  Go(PoliceStation);  // reuses the umbrella's object, which must still be shut
  EXPECT_TRUE(looks("things/UmbrellaShut"));
}

TEST_F(PoliceStationTest, AMegaphoneIgnoresTapsWhileItSpeaks) {
  auto* megaphone = static_cast<ItemMegaphone*>(Thing("Megaphone"));
  std::string failure;
  ASSERT_TRUE(stage.RunScript("tap Megaphone\nwait 0.1", &failure)) << failure;
  EXPECT_TRUE(megaphone->IsOn() && Heard("MegaphoneOn"));
  // Called 0.1 seconds after it was switched on, so this tap is ignored. Two seconds later the
  // same call switches it off.
  megaphone->OnItemTap();
  EXPECT_TRUE(megaphone->IsOn()) << "the megaphone is still speaking";
  stage.Run(2);
  megaphone->OnItemTap();
  EXPECT_FALSE(megaphone->IsOn());
}

// Follows the box through taps, a friend's hand, two trips to the street and a wrapping. Open, it
// shows its donuts; shut, it hides them.
TEST_F(PoliceStationTest, ABoxShowsItsDonutsOnlyWhileItIsOpen) {
  auto* box = static_cast<ItemDonutsBox*>(Thing("DonutsBox"));
  auto* inside = box->GetSaveableAreas().front();
  ASSERT_EQ(inside->PossessedObjects().size(), 3u);
  auto* donut = static_cast<ItemDraggable*>(inside->PossessedObjects().front());
  EXPECT_EQ(donut->CurrentState(), ObjectState::InActiveAndHiding);
  // Taps the screen at a given height above the box's position, so a tap reaches the box only if
  // its shape extends that far.
  const auto tap = [&](float height) { stage.Tap(stage.ScreenPoint(box->Position() + Vec3{0, height})); };
  const float onTheFront = 0.35f, onTheLid = 1.1f;  // heights in units; the closed box is lower than `onTheLid`
  std::string failure;
  EXPECT_TRUE(stage.RunScript("drag 70%,15% to 30%,15%\nwait 1", &failure)) << failure;
  // The closed box is too low for this tap. Once it is open, the same height hits the lid and
  // closes it.
  tap(onTheLid);
  EXPECT_FALSE(box->IsOpen());
  tap(onTheFront);
  tap(onTheFront);  // has no effect so soon after the first tap
  EXPECT_TRUE(box->IsOpen());
  EXPECT_EQ(donut->CurrentState(), ObjectState::Active);
  donut->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  EXPECT_FALSE(donut->IsWrapped()) << "a donut in the box can't be wrapped";
  // Lets the short pause pass in which the box ignores further taps.
  stage.Run(0.3f);
  tap(onTheLid);
  EXPECT_EQ(donut->CurrentState(), ObjectState::InActiveAndHiding);

  // The box opens in a friend's hand. A save keeps whether it is open.
  auto* hand = Scenes::FindObject("/PoliceStation/Floor/Animal")->GetBelow<ActionAreaAnimalHandSlot>();
  stage.Run(0.3f);
  box->HoldingArea()->InterruptAction(box);
  ASSERT_TRUE(hand->TriggerAction(box, false));
  // The box enters the first round open, because the hand opened it. The tap at the end of that
  // round shuts it for the second, and the last tap opens it again for the check after the loop.
  for (bool open : {true, false}) {
    EXPECT_EQ(box->IsOpen(), open);
    // Marks the left donut as eaten, and in the second round the middle one.
    LocalSceneManager::Instance()->NotifyOrphanItem(ThingsOn(*box).front(), false);
    Go(Street);
    Go(PoliceStation);
    box = static_cast<ItemDonutsBox*>(Thing("DonutsBox"));
    EXPECT_TRUE(box->HoldingArea()->IsAnimalHand());
    // A donut that returns goes to the end of the list but keeps its place in the box. The left
    // one is eaten first and is then last, at x -0.5. That leaves the middle one in front, so it
    // is eaten in the second round and is last at x 0.
    EXPECT_NEAR(ThingsOn(*box).back()->Owner().LocalPosition().x, open ? -0.5f : 0, 0.01f) << "the eaten donut is back where it lay in the box";
    EXPECT_EQ(box->IsOpen(), open);
    stage.Run(0.3f);
    box->OnItemTap();
  }
  ASSERT_TRUE(box->IsOpen());
  box->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  ASSERT_TRUE(box->IsWrapped());
  // This one tap takes the wrapping off. The box was open when it was wrapped but must come out
  // shut.
  box->OnItemTap();
  EXPECT_FALSE(box->IsWrapped() || box->IsOpen()) << "the unwrapped box is closed";
}

TEST_F(PoliceStationTest, ARingKeepsItsStone) {
  // Reads the picture that is shown and not the stored type, so it also proves that the type
  // reached the stone.
  const auto stone = [](ItemDiamondRing* ring) { return ring->Owner().Find("Stone")->Get<PictureRenderer>()->picture; };
  auto record = std::make_shared<DiamondRingSaveData>();
  record->diamondRingType = DiamondRingType::Diamond04;
  auto* ring = Police<ItemDiamondRing>("DiamondRing");
  ring->ApplySaveData(record);
  EXPECT_EQ(stone(ring), Resources::Load<Picture>("police/Diamond04"));
  auto* twin = Police<ItemDiamondRing>("DiamondRing");
  // Passes the stone on through the ring's own save data, which tests writing as well as reading.
  twin->ApplySaveData(ring->GetSaveData());
  EXPECT_EQ(stone(twin), stone(ring));
  // A number outside the known types must give a ring without a picture, not an error or the
  // previous stone.
  record->diamondRingType = static_cast<DiamondRingType>(70);  // an unknown stone, as from a later edition
  ring->ApplySaveData(record);
  EXPECT_EQ(stone(ring), nullptr);
}

TEST_F(PoliceStationTest, TheCameraPrintsPostersForTheBoard) {
  // Gives what an area holds right now. Callers that use `front` need a filled area, which is why
  // the press is asserted to hold one poster first.
  const auto on = [](const char* area) { return At<ActionAreaAttach>(area)->PossessedObjects(); };
  EXPECT_FALSE(static_cast<PrintedPicture*>(on("Board/Nail1").front())->Picture().empty());
  std::string failure;
  // Counted before the camera is used. Each print takes one sheet from the printer and lays it on
  // top of the press, so the count must fall by one.
  const size_t blanks = on("Press/Printer").size();
  // Two swipes bring the camera into view. The wait after the tap covers the whole printing.
  ASSERT_TRUE(stage.RunScript("drag 85%,97% to 15%,97% in 0.3\nwait 1\ndrag 85%,97% to 15%,97% in 0.3\nwait 1\ntap /PoliceStation/Floor/Camera\nwait 3.5", &failure)) << failure;
  EXPECT_EQ(on("Press/Printer").size(), blanks - 1);
  ASSERT_EQ(on("Press/Top").size(), 1u);
  auto* poster = static_cast<PrintedPicture*>(on("Press/Top").front());
  EXPECT_FALSE(poster->Picture().empty());
  EXPECT_TRUE(At<ActionAreaAttachSlot>("Board/Nail3")->TriggerAction(poster, false));
}

}  // namespace
}  // namespace QX::Vesk::Ostrel
