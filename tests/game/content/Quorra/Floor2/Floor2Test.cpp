// Tests of the photo corner, claw machine, washroom and shop windows.
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Quorra/Floor2/CameraPicture.h"
#include "game/core/scenes/props/QuorraFloor2Camera.h"
#include "game/content/Quorra/Floor2/QuorraFloor2PetShopDoor.h"
#include "game/core/scenes/props/QuorraFloor2PrinterArea.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ShopWindows.h"
#include "game/content/Quorra/Floor2/QuorraFloor2Toilet.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToiletBowl.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToyMachine.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

// Plays scenes on one floor of the shopping place and checks what a visitor would see and hear
// after given stretches of simulated time. The fixture restarts the game and opens the place, then
// tests fetch props by path, trigger them and let the stage run between expectations, so the run
// lengths add up to a timeline. Several tests leave for another place and come back to check what
// was saved; they look objects up again after that instead of using earlier pointers. The last
// test builds on the base fixture, because its script opens the place itself.
struct Floor2Test : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(ShoppingCentre);
  }
  // Inactive objects are included because some tests look up things that are switched off, such as
  // the hanging toilet roll once the holder is empty. An empty path leads to the floor itself,
  // which is how a toy gets put down on the floor's own area.
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/ShoppingQuorra/Floor2/Floor/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  // The list is returned by value, so a loop over it works on a snapshot. Loops below rely on this
  // when they take things out of the same area while iterating.
  static std::vector<SaveableObject*> On(const std::string& area) { return At<ActionAreaAttach>(area)->PossessedObjects(); }
  static bool Sounds(const char* name) { return PlaceSounds::Player()->IsSoundPlaying(name); }
};

TEST_F(Floor2Test, APhotoIsPrintedAndKeepsItsPicture) {
  auto* camera = At<QuorraFloor2Camera>("PhotoCamera/Eye");
  auto* printer = At<QuorraFloor2PrinterArea>("PrinterTable/Printer");
  const auto blanks = On("PrinterTable/Printer");
  ASSERT_GE(blanks.size(), 2u);
  auto* photo = dynamic_cast<CameraPicture*>(blanks.front());
  EXPECT_TRUE(photo->Picture().empty() && photo->CurrentState() == ObjectState::InActive);

  camera->TakePicture();
  // This starts the timeline of one print: at 1.25 s the effect sprite's height must lie between
  // 0.2 and 0.8, at 2.45 s the printer still holds the photo, and at 3.05 s it lies on the table
  // top. The second TakePicture at 1.25 s must neither restart the print nor queue another one, or
  // the later checks fail.
  stage.Run(1.25f);
  EXPECT_NEAR(photo->printEffectSprite->Owner().LocalScale().y, 0.5f, 0.3f);
  camera->TakePicture();
  stage.Run(1.2f);
  EXPECT_TRUE(printer->IsPrinting() && printer->Holds(photo));
  stage.Run(0.6f);
  EXPECT_TRUE(At<ActionAreaAttach>("PrinterTable/Top")->Holds(photo) && photo->CurrentState() == ObjectState::Active);
  EXPECT_EQ(On("PrinterTable/Printer").size(), blanks.size() - 1) << "only one photo is printed at a time";

  const auto picture = photo->Picture();
  EXPECT_FALSE(picture.empty());
  // This print gets 1 s before the place closes, while the first photo was still in the printer
  // after 2.45 s. It is therefore unfinished when the place is saved.
  camera->TakePicture();
  stage.Run(1);
  Go(ClothesStore);
  Go(ShoppingCentre);
  stage.Run(1);
  // Both photos are there, also the one that was still being printed.
  std::vector<SaveableObject*> photos = On("PrinterTable/Top");
  ASSERT_EQ(photos.size(), 2u);
  auto* again = dynamic_cast<CameraPicture*>(photos.front());
  EXPECT_TRUE(again->Picture() == picture && again->pictureSprite->texture && !again->printEffectSprite->Enabled());
  again->Reset();
  EXPECT_TRUE(again->Picture().empty() && !again->pictureSprite->texture && again->printEffectSprite->Enabled());
}

TEST_F(Floor2Test, PhotosWithBadImageDataStayEmpty) {
  auto* photo = Make<CameraPicture>("GameItems/Quorra/ShoppingQuorra/CameraPicture");
  // The image is 2 wide and 3 high with 4 bytes per pixel, hence 2 * 3 * 4 = 24 bytes. The height
  // of 3 is what the texture must report below.
  Pixels pixels{2, 3, std::vector<std::uint8_t>(24, 200)};
  auto png = EncodePng(pixels);
  photo->Print(png, 0);
  EXPECT_EQ(photo->pictureSprite->texture->Height(), 3);
  // The signature takes 8 bytes, and the header chunk's length and type 4 each, so index 16 is the
  // top byte of the big-endian width. The width of 2 turns into 0x7f000002, over two billion
  // pixels.
  png[16] = 0x7f;  // makes the width in the PNG's header huge
  // The second sample is five bytes of value 7, which is shorter than a PNG signature. The good
  // image printed before must not stay visible when either sample is shown.
  for (const auto& bad : {png, std::vector<unsigned char>(5, 7)}) {
    photo->Print(bad, 0);
    EXPECT_FALSE(photo->pictureSprite->texture);
    EXPECT_EQ(stage.TakeLog().size(), 1u);
    EXPECT_EQ(static_cast<CameraPictureSaveData&>(*photo->GetSaveData()).picture, bad) << "image data that can't be shown is still saved";
  }
}

TEST_F(Floor2Test, TheClawFetchesTheTopmostToy) {
  auto* machine = At<QuorraFloor2ToyMachine>("ToyMachine");
  const auto toys = On("ToyMachine/Toys");
  auto* topmost = toys.front();
  // The comparison is strict, so of two toys at the same height the one listed first is kept.
  for (auto* toy : toys) if (toy->Position().y > topmost->Position().y) topmost = toy;
  // The lambda captures the machine pointer by reference. After the pointer is assigned anew
  // further down, it counts the bulbs of the reloaded machine.
  const auto lit = [&] { return std::ranges::count_if(machine->machineLight->lightList, [](auto& bulb) { return bulb->IsActive(); }); };

  machine->GrabToy();
  stage.Run(0.3f);
  EXPECT_EQ(lit(), 2);
  machine->GrabToy();
  // At 6.3 s the toy still belongs to the heap but can't be used, and by 6.7 s it has changed over
  // to the target area. The second GrabToy must have had no effect, as the heap ends up just one
  // toy smaller.
  stage.Run(6);
  EXPECT_TRUE(machine->toysArea->Holds(topmost) && topmost->CurrentState() == ObjectState::InActive);
  stage.Run(0.4f);
  EXPECT_TRUE(machine->targetToyArea->Holds(topmost) && machine->IsGrabbing());
  EXPECT_EQ(lit(), 9);
  stage.Run(1);
  EXPECT_EQ(topmost->CurrentState(), ObjectState::Active);
  machine->targetToyArea->InterruptAction(dynamic_cast<ItemDraggable*>(topmost));
  At<ActionAreaAttach>("")->TriggerAction(dynamic_cast<ItemDraggable*>(topmost), false);
  stage.Run(1.5f);
  EXPECT_FALSE(machine->IsGrabbing());
  EXPECT_EQ(On("ToyMachine/Toys").size(), toys.size() - 1);

  // If the place closes while the claw holds a toy, the toy returns to its old spot.
  const auto heap = [&] {
    std::vector<float> heights;
    // Heights are rounded to hundredths and then sorted, so neither tiny position differences nor
    // another order after loading affects the comparison.
    for (auto* toy : On("ToyMachine/Toys")) heights.push_back(std::round(toy->Position().y * 100));
    std::ranges::sort(heights);
    return heights;
  };
  const auto before = heap();
  machine->GrabToy();
  // The claw is stopped at 5 s, before the toy changes over to the target area, which the first
  // grab showed to happen after 6.3 s.
  stage.Run(5);
  Go(ClothesStore);
  Go(ShoppingCentre);
  machine = At<QuorraFloor2ToyMachine>("ToyMachine");
  EXPECT_EQ(heap(), before);

  for (auto* toy : On("ToyMachine/Toys")) machine->toysArea->InterruptAction(dynamic_cast<ItemDraggable*>(toy));
  machine->machineLight->Stop();
  // With an empty heap no grab begins. The count of 9 after 0.3 s shows this too, since a real
  // grab has 2 bulbs lit at that moment.
  machine->GrabToy();
  stage.Run(0.3f);
  EXPECT_TRUE(!machine->IsGrabbing() && lit() == 9);
}

TEST_F(Floor2Test, TheShutToiletHidesWhoIsInIt) {  // the light of his torch would be seen beside the door
  auto* friendly = Thing("/ShoppingQuorra/Floor2/Floor/Animal");
  // The door starts shut, so the three calls open, shut and open it. The friend is seated between
  // the first two, as the seat refuses him while the door is shut.
  const auto isHiddenAfterTap = [&] {
    At<QuorraFloor2Toilet>("Washroom")->door->ToggleDoor();
    stage.Run(1);
    return friendly->Component::Owner().IsHidden();
  };
  EXPECT_FALSE(isHiddenAfterTap());
  ASSERT_TRUE(At<ActionAreaAttach>("Washroom/Room/Toilet/Seat")->TriggerAction(friendly, false));
  EXPECT_TRUE(isHiddenAfterTap());
  EXPECT_FALSE(isHiddenAfterTap());
}

TEST_F(Floor2Test, TheToiletFlushesAfterEachVisit) {
  auto* room = At<QuorraFloor2Toilet>("Washroom");
  auto* bowl = At<QuorraFloor2ToiletBowl>("Washroom/Room/Toilet");
  auto* lid = bowl->doorMechanism.Get();
  auto* over = At<ActionAreaAttach>("Washroom/Room/Toilet/Over");
  auto* seat = At<ActionAreaAttach>("Washroom/Room/Toilet/Seat");
  auto* friendly = Thing("/ShoppingQuorra/Floor2/Floor/Animal");
  const auto lamp = [&] { return At<PictureRenderer>("Washroom/Lamp")->picture->Name(); };
  EXPECT_FALSE(seat->TriggerAction(friendly, false)) << "friends can't use the toilet while the door is shut";

  room->door->ToggleDoor();
  stage.Run(0.5f);
  Drop(friendly, over->Position().XY() + Vec2{-4, 0});
  std::string why;
  const std::string toilet = bowl->Path(), isOpen = "\nexpect " + toilet + " QuorraFloor2ToiletBowlDoor.isOpen = ";
  // The point lies 1.2 above the feet, so that the finger touches the body.
  const auto tummyAt = [](Vec2 feet) { return " world:" + std::to_string(feet.x) + "," + std::to_string(feet.y + 1.2f); };
  // The friend is dragged until his feet are 1 above the area over the toilet, and the lid must
  // open while he is still held there. Once he is dragged away to the left of the screen it must
  // shut again, before he is released.
  EXPECT_TRUE(stage.RunScript("look " + toilet + "\nwait 0.5\npress" + tummyAt(friendly->Position().XY()) + "\nmove" +
                              tummyAt(over->Position().XY() + Vec2{0, 1}) + " in 0.5\nwait 0.1" + isOpen + "true\nwait 0.6\nmove 20%,50% in 0.4\nwait 0.1" +
                              isOpen + "false\nrelease\nwait 1", &why)) << why;

  EXPECT_TRUE(seat->TriggerAction(friendly, false));
  EXPECT_EQ(lamp(), "floor2/LampOccupied");
  stage.Run(1);
  EXPECT_TRUE(lid->IsOpen());
  seat->InterruptAction(friendly);
  EXPECT_EQ(lamp(), "floor2/LampFree");
  // After the friend gets up, the flush is silent at 0.45 s and heard at 0.55 s. The lid is still
  // open at 1.45 s and closed at 1.55 s.
  stage.Run(0.45f);
  EXPECT_FALSE(Sounds("Toilet") || Sounds("WaterSplash"));
  stage.Run(0.1f);
  EXPECT_TRUE(Sounds("Toilet"));
  stage.Run(0.9f);
  EXPECT_TRUE(lid->IsOpen());
  stage.Run(0.1f);
  EXPECT_FALSE(lid->IsOpen());

  // The roll is fetched before the loop empties the holder, because it is thrown into the bowl
  // afterwards.
  auto* roll = dynamic_cast<ItemDraggable*>(On("Washroom/Room/Holder/Rolls").front());
  EXPECT_TRUE(Object("Washroom/Room/Holder/Hanging")->IsActive());
  for (auto* object : On("Washroom/Room/Holder/Rolls")) At<ActionAreaAttach>("Washroom/Room/Holder/Rolls")->InterruptAction(dynamic_cast<ItemDraggable*>(object));
  EXPECT_FALSE(Object("Washroom/Room/Holder/Hanging")->IsActive());
  EXPECT_TRUE(At<ActionAreaAttach>("Washroom/Room/Toilet/Bowl")->TriggerAction(roll, false));
  EXPECT_TRUE(Sounds("WaterSplash") && !roll->Component::Owner().IsActive());

  Go(ClothesStore);
  Go(ShoppingCentre);
  stage.Run(0.5f);
  EXPECT_TRUE(At<QuorraFloor2Toilet>("Washroom")->door->IsOpen());
  EXPECT_TRUE(At<ActionAreaAttach>("Washroom/Room/Toilet/Seat")->TriggerAction(Thing("/ShoppingQuorra/Floor2/Floor/Animal"), false));
  // A toy thrown into the bowl must not free the toilet: the lamp depends on the seat, which the
  // friend still occupies.
  EXPECT_TRUE(At<ActionAreaAttach>("Washroom/Room/Toilet/Bowl")->TriggerAction(Thing("/ShoppingQuorra/Floor2/Floor/PlucheToy"), false));
  EXPECT_EQ(lamp(), "floor2/LampOccupied") << "the friend still sits on the toilet";

  Go(ClothesStore);
  Go(ShoppingCentre);
  stage.Run(0.5f);
  // The place was loaded with the friend already seated, so getting up must close the lid without
  // a preceding sit-down in this visit. The 2 s that follow exceed the roughly 1.5 s the lid
  // needs.
  At<ActionAreaAttach>("Washroom/Room/Toilet/Seat")->InterruptAction(dynamic_cast<ItemDraggable*>(On("Washroom/Room/Toilet/Seat").front()));
  stage.Run(2);
  EXPECT_FALSE(At<QuorraFloor2ToiletBowl>("Washroom/Room/Toilet")->doorMechanism->IsOpen()) << "the lid closes when the friend gets up";
}

TEST_F(Floor2Test, ThePuppyIsHappyForTwoSeconds) {
  auto* pet = At<QuorraFloor2PetTap>("PetWindow");
  EXPECT_TRUE(pet->effect->IsPlaying());
  pet->ReceiveInput();
  stage.Run(1.5f);
  // A tap at 1.5 s must not prolong the mood. At 2.1 s the puppy sleeps again, whereas a restarted
  // period would last until 3.5 s.
  pet->ReceiveInput();
  EXPECT_TRUE(pet->CurrentState() == QuorraFloor2PetTap::petState::happy && pet->faceToSwap->picture == pet->happySVG);
  stage.Run(0.6f);
  EXPECT_TRUE(pet->CurrentState() == QuorraFloor2PetTap::petState::sleeping && pet->faceToSwap->picture == pet->sleepSVG);

  auto* neon = At<OstrelSVGAnimator>("NeonSign/Tubes");
  At<QuorraFloor2HairSalonNeon>("NeonSign")->Toggle();
  const auto stopped = At<PictureRenderer>("NeonSign/Tubes")->picture;
  stage.Run(1);
  EXPECT_TRUE(!neon->IsPlaying() && At<PictureRenderer>("NeonSign/Tubes")->picture == stopped);
  At<QuorraFloor2HairSalonNeon>("NeonSign")->Toggle();
  EXPECT_TRUE(neon->IsPlaying());
}

TEST_F(Floor2Test, BirdsFlyOutAndHomeAgain) {
  auto* birds = At<QuorraFloor2PetShopWindowBirds>("PetWindow/Birds");
  const auto flying = [&] { return birds->FlyingBird()->IsActive(); };
  ASSERT_TRUE(stage.RunUntil([&] { return !flying(); }));
  // Waiting first for no flight and then for a flight catches the very start of one, so the
  // position read next is the bird's home.
  ASSERT_TRUE(stage.RunUntil([&] { return flying(); }));
  const Vec3 start = birds->FlyingBird()->Position();
  stage.Run(1.6f);
  const Vec3 out = birds->FlyingBird()->Position();
  EXPECT_GT(Distance(start, out), 1);
  // Counted from the start, the bird is out at 1.6 s, hasn't moved at 3.4 s, is home but still
  // shown at 4.8 s, and is gone at 5.1 s.
  stage.Run(1.8f);
  EXPECT_EQ(birds->FlyingBird()->Position(), out);
  stage.Run(1.4f);
  EXPECT_TRUE(flying() && Distance(birds->FlyingBird()->Position(), start) < 0.001f);
  stage.Run(0.3f);
  EXPECT_FALSE(flying());
}

TEST_F(Floor2Test, TheMovingPetShopDoorIgnoresFurtherCommands) {
  auto* door = Copy(*Resources::Load<Template>("floor2/PetShopDoor"))->Get<QuorraFloor2PetShopDoor>();
  door->PlayDoorAnimation(true);
  EXPECT_TRUE(door->animatorOpen->IsPlaying() && !door->animatorClose->Owner().IsActive() && !door->canInteract);
  // Closing is refused while the opening animation plays. The same call is accepted after 0.6 s,
  // when canInteract is true again.
  door->PlayDoorAnimation(false);
  EXPECT_TRUE(door->animatorOpen->IsPlaying() && !door->animatorClose->IsPlaying());
  stage.Run(0.6f);
  EXPECT_TRUE(door->canInteract);
  door->PlayDoorAnimation(false);
  EXPECT_TRUE(door->animatorClose->IsPlaying() && !door->animatorOpen->Owner().IsActive());
}

using Floor2Play = ShopTest;  // unlike Floor2Test, doesn't open the place: the play script does that

TEST_F(Floor2Play, ThePlayScriptRunsWithoutFaults) {
  Restart("Quorra");
  Play("floor2");
  // Comparing with an empty list instead of testing for emptiness makes a failure print the faults
  // themselves.
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
