// Tests of the coffee bar, checkout, photo corner and cinema entrance.
#include "../ShopTest.h"
#include "common/drag/QXDrag2D.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Quorra/Floor3/QuorraFloor3CashRegister.h"
#include "game/content/Quorra/Floor3/QuorraFloor3CinemaFront.h"
#include "game/content/Quorra/Floor3/QuorraFloor3CoffeMachineArea.h"
#include "game/content/Quorra/Floor3/QuorraFloor3ConveyorBelt.h"
#include "game/content/Quorra/Floor3/QuorraFloor3GlassDoors.h"
#include "game/content/Quorra/Floor3/QuorraFloor3JuiceMachine.h"
#include "game/content/Quorra/Floor3/QuorraFloor3PhotoCorner.h"
#include "game/content/Quorra/Floor3/QuorraFloor3PopcornMachine.h"
#include "game/content/Quorra/Floor3/QuorraFloor3SodaMachineArea.h"
#include "game/content/Quorra/Floor3/QuorraFloor3TrashBinArea.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/kinds/OstrelHouse1Plate.h"
#include "game/core/items/kinds/PrintedPicture.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/QuorraFloor2Camera.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Quorra {
namespace {

// Works the machines, doors and goods on another floor of the shopping place and checks their
// pictures, sounds, positions and item states as simulated time passes. The fixture opens the
// place, and its helpers find props by path, take the first thing out of an area, read the till's
// digits and tell whether an item was used up. Tests act through the props' own methods or through
// finger input, then run the stage up to and past the moment where something must change.
// Returning from another place reloads the floor, after which props are looked up again. Some
// tests depend on state left by their earlier steps, so their steps can't be reordered freely.
struct Floor3Test : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(ShoppingCentre);
  }
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/ShoppingQuorra/Floor3/Floor/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  // The result is null if the area is empty or if its first object isn't a T. Further objects in
  // the area are not tried.
  template <class T = ItemDraggable> static T* First(const std::string& area) {
    const auto held = At<ActionAreaAttach>(area)->PossessedObjects();
    return held.empty() ? nullptr : dynamic_cast<T*>(held.front());
  }
  static bool Sounds(const char* name) { return PlaceSounds::Player()->IsSoundPlaying(name); }
  static bool IsUsedUp(const ItemDraggable* thing) {
    // An item counts as used up while it is listed among the scene's orphan items. This is
    // independent of whether it is still visible: the frog bin lists a thing before it has
    // finished shrinking.
    return std::ranges::find(LocalSceneManager::Instance()->OrphanItems(), thing, &Ref<ItemDraggable>::Get) != LocalSceneManager::Instance()->OrphanItems().end();
  }
  std::string Digits() {
    std::string shown;
    // Each digit is the last character of its picture's name, so the three pictures together read
    // like "180" for a sum of 1.80.
    for (const char* digit : {"Digit1", "Digit2", "Digit3"}) shown += At<PictureRenderer>(std::string("Checkout/Till/") + digit)->picture->Name().back();
    return shown;
  }
};

TEST_F(Floor3Test, GoodsAddUpAndACoinPaysThem) {
  auto* money = At<QuorraFloor3CashRegisterArea>("Checkout/Drawer/Money");
  auto* counter = At<ActionAreaAttach>("Checkout/Counter");
  auto* drawer = Object("Checkout/Drawer");
  const Vec3 shut = drawer->Position();
  auto* plate = First("Belt/Slot1");
  auto* food = dynamic_cast<ItemDraggable*>(plate->GetSaveableAreas().front()->PossessedObjects().front());
  // Fixed prices make the sums predictable. The plate and the food on it cost 0.90 each, so
  // putting the plate down must lead to 1.80, which shows that the till also counts what lies on a
  // plate.
  money->dicPrice[plate->UniqueDataID()] = 0.9f;
  money->dicPrice[food->UniqueDataID()] = 0.9f;

  counter->TriggerAction(plate, false);
  EXPECT_TRUE(Sounds("Scanner"));
  EXPECT_EQ(Digits(), "000");
  stage.Run(0.35f);
  EXPECT_EQ(Digits(), "180");
  // Taking the food off lowers the display at once, without running the stage, whereas an added
  // price shows up within 0.35 s.
  food->HoldingArea()->InterruptAction(food);
  EXPECT_EQ(Digits(), "090");
  for (int i = 0; i < 10; ++i) money->AddItemPrice(food, true);
  stage.Run(0.35f);
  // Ten more at 0.90 on top of 0.90 are nominally 9.90, and the till shows a hundredth less. A
  // change in how the float sum is added up or cut into digits would show here.
  EXPECT_EQ(Digits(), "989");
  // Another 0.90 takes the sum beyond 10, which three digits can't show, so the display stays at
  // its highest value.
  money->AddItemPrice(food, true);
  stage.Run(0.35f);
  EXPECT_EQ(Digits(), "999");

  auto* coin = Thing("/ShoppingQuorra/Floor3/Floor/Coin");
  money->OpenByHoovering(plate->ItemId());
  EXPECT_FALSE(money->IsOpen()) << "only money opens the drawer";
  money->OpenByHoovering(coin->ItemId());
  EXPECT_TRUE(money->IsOpen());
  stage.Run(0.6f);
  EXPECT_LT(drawer->Position().y, shut.y - 0.2f);
  // The coin shuts the drawer. IsOpen turns false at once, although the drawer needs up to 0.6 s
  // to slide back, and the coin is used up and the sum cleared by then.
  money->TriggerAction(coin, false);
  EXPECT_FALSE(money->IsOpen());
  money->Open();
  EXPECT_FALSE(money->IsOpen()) << "the drawer can't be opened while it closes";
  stage.Run(0.6f);
  EXPECT_EQ(drawer->Position(), shut);
  EXPECT_EQ(Digits(), "000");
  EXPECT_TRUE(IsUsedUp(coin) && !coin->Component::Owner().IsActive() && money->PossessedObjects().empty());

  money->AddItemPrice(food, true);
  money->Toggle();
  money->Toggle();  // the drawer is empty, so nothing is paid
  stage.Run(0.6f);
  // The sum of 0.90 remains, whereas closing the drawer on a coin cleared it to 000.
  EXPECT_EQ(Digits(), "090");

  // Paying has switched the coin's object off, so it is switched on again before it serves as
  // money a second time.
  coin->Component::Owner().SetActive(true);
  money->TriggerAction(coin, false);  // happens if a place is loaded with a coin in the closed drawer
  stage.Run(0.6f);
  EXPECT_FALSE(money->IsOpen());
  EXPECT_TRUE(IsUsedUp(coin) && money->PossessedObjects().empty());

  // Food that has been paid is taken off its plate. This doesn't change the next sum.
  plate->GetSaveableAreas().front()->ForceTriggerAction(food);
  // The plate is added with the food on it and then paid with the coin. Lifting the food off later
  // must not subtract its 0.90 from the new sum, which consists of the coin priced as goods at
  // 0.50.
  money->AddItemPrice(plate, true);
  coin->Component::Owner().SetActive(true);
  money->TriggerAction(coin, false);
  stage.Run(0.6f);
  money->dicPrice[coin->UniqueDataID()] = 0.5f;
  money->AddItemPrice(coin, true);
  food->HoldingArea()->InterruptAction(food);
  stage.Run(0.35f);
  EXPECT_EQ(Digits(), "050");
}

TEST_F(Floor3Test, FruitBecomesJuiceOfItsMixedColours) {
  auto* machine = At<QuorraFloor3JuiceMachine>("Juicer");
  auto* fruit = At<ActionAreaAttach>("Juicer/Fruit");
  auto* glass = First<ItemDrinkable>("Juicer/Glass");
  // This time sets the checks below: at 1.9 s the glass is still empty and the fruit still in
  // place, and at 2.1 s the juice runs and the fruit is used up.
  EXPECT_FLOAT_EQ(machine->MixingTime(), 2);
  const auto held = fruit->PossessedObjects();
  ASSERT_EQ(held.size(), 2u);
  auto* orange = dynamic_cast<ItemConsumable*>(held[0]);
  auto* banana = dynamic_cast<ItemConsumable*>(held[1]);
  // With two fruits the mixture lies halfway between their colours. It is computed here, before
  // the fruit is used up.
  const Color mixed = Lerp(orange->FoodColor(), banana->FoodColor(), 0.5f);
  EXPECT_EQ(machine->GetJuiceColor(), mixed);

  machine->OnClick();
  EXPECT_TRUE(Sounds("Item_JuicerMachine") && !machine->tapCollider->Enabled());
  EXPECT_EQ(orange->CurrentState(), ObjectState::InActive);
  stage.Run(1.9f);
  EXPECT_TRUE(glass->IsEmpty() && fruit->Holds(orange));
  stage.Run(0.2f);
  EXPECT_TRUE(machine->IsFlowingOut() && IsUsedUp(orange) && IsUsedUp(banana) && fruit->PossessedObjects().empty());
  stage.Run(0.3f);
  EXPECT_EQ(glass->LiquidColor(), mixed);
  // A second cup is put under the machine while juice still flows.
  At<ActionAreaAttach>("Juicer/Glass")->InterruptAction(glass);
  auto* second = First<ItemDrinkable>("CoffeeMachine/Machine/Cup");
  // The cup must be filled by the act of putting it down, since the stage doesn't run before the
  // next check.
  At<ActionAreaAttach>("Juicer/Glass")->TriggerAction(second, false);
  EXPECT_FALSE(second->IsEmpty());

  // The machine accepts taps again as soon as the flow ends, but the pouring sound is given
  // another 0.3 s to stop.
  ASSERT_TRUE(stage.RunUntil([&] { return !machine->IsFlowingOut(); }));
  EXPECT_TRUE(machine->tapCollider->Enabled());
  stage.Run(0.3f);
  EXPECT_FALSE(Sounds("Item_Drink_Pour"));
  machine->OnClick();
  EXPECT_FALSE(Sounds("Item_JuicerMachine")) << "the juicer doesn't run without fruit";

  Go(ClothesStore);
  Go(ShoppingCentre);
  EXPECT_EQ(At<ActionAreaAttach>("Juicer/Fruit")->PossessedObjects().size(), 2u) << "the used fruit is back at the next visit";
}

TEST_F(Floor3Test, SodaFillsOnlyCupsThatStayUnderTheTap) {
  auto* tap = At<QuorraFloor3SodaMachineArea>("SodaTap/Cup");
  auto* cup = dynamic_cast<ItemDrinkable*>(Thing("/ShoppingQuorra/Floor3/Floor/SodaCup"));
  tap->TriggerAction(cup, false);
  // The cup leaves after 0.05 s, and the following second shows that neither filling nor sound
  // starts later. A cup that stays hears the machine by 0.3 s and is full by 0.6 s.
  stage.Run(0.05f);
  tap->InterruptAction(cup);
  stage.Run(1);
  EXPECT_TRUE(cup->IsEmpty() && !Sounds("Item_SodaMachine"));
  tap->TriggerAction(cup, false);
  stage.Run(0.3f);
  EXPECT_TRUE(cup->IsEmpty() && Sounds("Item_SodaMachine"));
  stage.Run(0.3f);
  EXPECT_FALSE(cup->IsEmpty());
  // The cup is drunk from while it stays under the tap. After the reload it must hold soda and the
  // machine must be heard, though nobody puts it there anew.
  cup->Consume();

  Go(ClothesStore);
  Go(ShoppingCentre);
  EXPECT_FALSE(First<ItemDrinkable>("SodaTap/Cup")->IsEmpty());
  EXPECT_TRUE(Sounds("Item_SodaMachine"));
}

TEST_F(Floor3Test, CoffeeShakesTheMachineAndRunsIntoTheCup) {
  auto* slot = At<Ostrel::QuorraFloor3CoffeMachineArea>("CoffeeMachine/Machine/Cup");
  auto* machine = Object("CoffeeMachine/Machine");
  auto* cup = First<ItemDrinkable>("CoffeeMachine/Machine/Cup");
  const Vec3 at = cup->Position();
  slot->Open();
  EXPECT_FALSE(cup->IsEmpty());
  stage.Run(0.04f);
  EXPECT_NE(machine->LocalScale(), Vec3(1, 1, 1));
  // Closing in the middle of the shaking must restore the scale immediately. The second Open runs
  // for 1.2 s instead, to show that the shaking ends by itself and leaves the cup where it stood.
  slot->Close();
  EXPECT_EQ(machine->LocalScale(), Vec3(1, 1, 1));
  slot->Open();
  stage.Run(1.2f);
  EXPECT_EQ(machine->LocalScale(), Vec3(1, 1, 1));
  EXPECT_LT(Distance(cup->Position(), at), 0.001f);
  // When the cup is taken away, the jet of coffee stays at the machine. It keeps its size, though a touch enlarges the cup.
  cup->Component::Owner().SetLocalScale({1.2f, 1.2f, 1});
  // Had the jet stayed attached to the enlarged cup or taken over its scale, its own scale would
  // no longer be exactly 1.
  slot->InterruptAction(cup);
  EXPECT_EQ(Object("CoffeeMachine/Machine/Cup/Coffee")->Parent(), &slot->Transform());
  EXPECT_EQ(Object("CoffeeMachine/Machine/Cup/Coffee")->LocalScale(), Vec3(1, 1, 1));
}

TEST_F(Floor3Test, MachinesKeepTheirStateBetweenVisits) {
  auto* box = First<ItemPopcornBox>("PopcornMachine/Box");
  const auto heap = [](ItemDraggable* of) { return of->Component::Owner().Find("Popcorn")->Get<PictureRenderer>()->Enabled(); };
  EXPECT_FALSE(heap(box));
  At<QuorraFloor3PopcornMachine>("PopcornMachine")->Toggle();
  EXPECT_TRUE(heap(box));
  // The popcorn belongs to the box and not to the machine, so it remains after the box is put down
  // elsewhere on the floor.
  At<ActionAreaAttach>("")->TriggerAction(box, false, Vec2{14, 24.8f});
  EXPECT_TRUE(heap(box));

  At<QuorraFloor3Photobooth>("Photobooth")->OnTouch();
  // Touches step through three backgrounds, 0, 1, 2 and back to 0. Two touches leave the booth at
  // 2, which must survive the reload.
  At<QuorraFloor3Photobooth>("Photobooth")->OnTouch();
  Go(ClothesStore);
  Go(ShoppingCentre);
  EXPECT_TRUE(At<QuorraFloor3PopcornMachine>("PopcornMachine")->IsRunning());
  auto* booth = At<QuorraFloor3Photobooth>("Photobooth");
  EXPECT_TRUE(booth->CurrentIndex() == 2 && Object("Photobooth/Meadow")->IsActive() && !Object("Photobooth/Beach")->IsActive());
  booth->OnTouch();
  EXPECT_EQ(booth->CurrentIndex(), 0);
  // An index beyond the last background is not simply ignored: the next touch goes to 0, while
  // from the previous index 0 it would have gone to 1.
  booth->SetBackground(7);
  EXPECT_FALSE(Object("Photobooth/Beach")->IsActive());
  booth->OnTouch();
  EXPECT_EQ(booth->CurrentIndex(), 0);
}

/// The board has room for four photos beside the ticket that hangs there. Later photos land in front of the booth.
TEST_F(Floor3Test, PhotosFromTheBoothFillTheBoard) {
  stage.Device().screen = {540, 1170};  // a portrait screen, too narrow to show both the booth and the board
  // The place is opened once more so that it starts out with the changed screen size.
  Go(ShoppingCentre);
  for (int taken = 1; taken <= 6; ++taken) {
    // The blank is fetched before the shot because the photo leaves the printer afterwards. The
    // printer must offer a new blank in each of the six rounds.
    auto* photo = First<PrintedPicture>("Photobooth/Printer");
    ASSERT_TRUE(photo);
    std::string failure;
    ASSERT_TRUE(stage.RunScript("look world:29,28\nwait 0.5\ntap /ShoppingQuorra/Floor3/Floor/Photobooth/Lens\nwait 4", &failure)) << failure;
    EXPECT_FALSE(photo->Picture().empty());
    EXPECT_EQ(At<ActionAreaAttach>("PhotoBoard/Pins")->Holds(photo), taken <= 4) << taken;
    // The fifth and sixth photo find no room on the board, and they must still land where the
    // player can reach them.
    EXPECT_TRUE(PlaceEdges::View().Contains(photo->Position().XY())) << taken;
  }
}

TEST_F(Floor3Test, TheBeltServesFoodOnAnEmptyPlate) {
  auto* slot = At<QuorraFloor3ConveyorBeltSlot>("Belt/Slot4");
  EXPECT_FALSE(At<ActionArea>("Belt/Slot1")->TriggerAction(Thing("/ShoppingQuorra/Floor3/Floor/Coin"), false)) << "the slot already holds a plate";
  auto* plate = Make<OstrelHouse1Plate>("GameItems/Ostrel/House1/TeaPlate");
  ItemDraggable* food[] = {Make("food/Pizza"), Make("food/Donut")};
  // The cast gives the braced list a single element type, without which it can't be deduced. The
  // order matters too: the pizza goes in before the plate and the donut after it, and the plate
  // takes the first food.
  for (ItemDraggable* thing : {food[0], static_cast<ItemDraggable*>(plate), food[1]}) slot->ForceTriggerAction(thing);
  slot->PossessItemsInSlot();
  EXPECT_TRUE(plate->GetSaveableAreas().front()->Holds(food[0]));
  // The plate has room for one food, so the donut stays in the slot itself, hidden.
  EXPECT_EQ(food[1]->CurrentState(), ObjectState::InActiveAndHiding);
  EXPECT_TRUE(slot->Holds(food[1]));

  // Each of the six slots moves along the belt for 5.3 seconds, and starts again 7.2 seconds after its last start.
  const auto x = [&] { return slot->Position().x; };
  // Waiting for a moving slot before waiting for a hidden one ensures that the position read next
  // is the end of a run, not the place where a slot waits for its first start.
  ASSERT_TRUE(stage.RunUntil([&] { return slot->CurrentState() == ObjectState::Active; }));
  ASSERT_TRUE(stage.RunUntil([&] { return slot->CurrentState() == ObjectState::InActiveAndHiding; }));
  const float end = x();
  ASSERT_TRUE(stage.RunUntil([&] { return slot->CurrentState() == ObjectState::Active; }));
  EXPECT_NEAR(end - x(), 6.4f, 0.1f);
  // Half of the 5.3 s run must cover half of the 6.4 units, so the belt moves evenly. The plate
  // has to travel along with its slot.
  stage.Run(2.65f);
  EXPECT_NEAR(end - x(), 3.2f, 0.1f);
  EXPECT_LT(std::abs(plate->Position().x - x()), 0.01f);
}

TEST_F(Floor3Test, FoodTakenAtTheEndOfTheBeltStaysVisible) {
  auto* slot = At<QuorraFloor3ConveyorBeltSlot>("Belt/Slot1");
  auto* food = dynamic_cast<ItemDraggable*>(First("Belt/Slot1")->GetSaveableAreas().front()->PossessedObjects().front());
  auto* view = LocalSceneManager::Instance()->CameraController();
  // The finger is given in screen coordinates, so the view is moved to the belt and aligned at
  // once before the food's position is converted.
  view->SetCameraPosition(Object("Belt")->Position().XY());
  view->AlignCameraImmediately();
  const auto waitFor = [&](ObjectState state) { return stage.RunUntil([&] { return slot->CurrentState() == state; }); };
  ASSERT_TRUE(waitFor(ObjectState::InActiveAndHiding) && waitFor(ObjectState::Active));
  // The run has just started, so after 4.4 of its 5.3 s the food is grabbed with 0.9 s left. The
  // finger then holds still until the slot hides.
  stage.Run(4.4f);
  const Vec2 finger = view->MainCamera->WorldToScreen(Vec3(Seen::MiddleOf(*food))).XY();
  stage.Press(finger);
  ASSERT_TRUE(food->Drag()->IsTouched());
  ASSERT_TRUE(waitFor(ObjectState::InActiveAndHiding));
  // The drag goes 160 pixels upwards in 20 steps of 8, away from the belt.
  for (int step = 1; step <= 20; ++step) stage.MoveTo(finger + Vec2{0, 8.f * float(step)});
  EXPECT_EQ(food->CurrentState(), ObjectState::Active);
  EXPECT_FALSE(Seen::At(Seen::MiddleOf(*food)).empty());
  // The frontmost thing seen at the food's middle may be a part of it, so the search climbs to the
  // item that part belongs to.
  EXPECT_EQ(Seen::At(Seen::MiddleOf(*food)).front()->Owner().GetAbove<ItemDraggable>(), food);
  stage.Release();
}

TEST_F(Floor3Test, ClosedGlassDoorsBlockTheShelves) {
  auto* doors = At<QuorraFloor3CoffeeBarSlidingDoor>("Cabinet/Doors");
  const auto open = [](const char* area) { return At<ActionArea>(area)->CurrentState() == ObjectState::Active; };
  EXPECT_FALSE(open("Cabinet/ShelfLeft") || open("Cabinet/ShelfRight"));
  doors->OnTouch(true);
  // If this touch were accepted, the right shelf would be affected as well, but after 0.7 s only
  // the left one is open.
  doors->OnTouch(false);  // has no effect, as the left door still slides
  stage.Run(0.7f);
  EXPECT_TRUE(open("Cabinet/ShelfLeft") && !open("Cabinet/ShelfRight") && !doors->leftCollider->Enabled());
  doors->OnTouch(false);
  stage.Run(0.7f);
  EXPECT_FALSE(open("Cabinet/ShelfLeft") || open("Cabinet/ShelfRight"));
  // With both shelves blocked, the doors must also stand in their original order, left one on the
  // left.
  EXPECT_LT(doors->leftDoor->Position().x, doors->rightDoor->Position().x);

  auto* freezer = At<Ostrel::QuorraFloor3FreezerDoor>("Freezer");
  freezer->Toggle();
  // One frame after the toggle the freezer still blocks its shelf, which becomes usable by 0.5 s.
  // Shutting works the other way round and blocks the shelf at once.
  stage.Step();
  EXPECT_FALSE(open("Freezer/Shelf1"));
  stage.Run(0.5f);
  EXPECT_TRUE(open("Freezer/Shelf1"));
  freezer->Toggle();
  EXPECT_FALSE(open("Freezer/Shelf1"));
}

TEST_F(Floor3Test, TheFilmIsHeardThroughTheOpenDoor) {
  auto* door = At<QuorraFloor3CinemaDoor>("CinemaDoor");
  EXPECT_FLOAT_EQ(door->leftDoor->LocalPosition().x, -2.45f);
  const auto volume = [](int id) { return PlaceSounds::Player()->GetVolume(id); };
  // Both sounds have a volume from the start, and the toggle swaps the two volumes immediately,
  // while the door itself is still sliding and can't be used.
  EXPECT_TRUE(volume(door->OpenedSoundID()) == 0 && volume(door->ClosedSoundID()) == 1);
  door->ToggleDoor();
  EXPECT_TRUE(volume(door->OpenedSoundID()) == 1 && volume(door->ClosedSoundID()) == 0);
  EXPECT_FALSE(door->canInteract);
  stage.Run(0.8f);
  EXPECT_TRUE(door->canInteract);
  EXPECT_FLOAT_EQ(door->leftDoor->LocalPosition().x, -7.4f);
  EXPECT_FLOAT_EQ(door->rightDoor->LocalPosition().x, 7.2f);

  auto* sign = At<QuorraFloor3CinemaSign>("Cinema/Turning");
  sign->Toggle();
  const float angle = sign->leftSign->LocalAngle();
  stage.Run(0.5f);
  EXPECT_EQ(sign->leftSign->LocalAngle(), angle);
  sign->Toggle();
  stage.Run(0.5f);
  // The sign turns about 72 degrees in 0.5 s. The remainder brings the difference into the range
  // from -180 to 180, so a turn from 350 to 62 degrees, a difference of -288, still counts as 72.
  EXPECT_NEAR(std::remainder(sign->leftSign->LocalAngle() - angle, 360.0f), 72, 4);
}

TEST_F(Floor3Test, TheFrogBinEatsThingsIndividually) {
  auto* frog = At<Ostrel::QuorraFloor3TrashBinArea>("Bin/Mouth");
  auto *first = Thing("/ShoppingQuorra/Floor3/Floor/SodaCup"), *second = Thing("/ShoppingQuorra/Floor3/Floor/Coin");
  EXPECT_TRUE(frog->TriggerAction(first, true));
  stage.Run(0.2f);
  EXPECT_TRUE(frog->TriggerAction(second, true));
  // Both things count as used up as soon as the bin accepts them, long before they vanish.
  EXPECT_TRUE(IsUsedUp(first) && IsUsedUp(second));
  // The coin is taken back in the middle of the meal. It must leave the orphan items and stay
  // where it is, while the cup goes on shrinking: it is still there 1.3 s after its start and gone
  // at 2.3 s.
  frog->InterruptAction(second);
  const Vec3 at = second->Position();
  stage.Run(1.1f);
  EXPECT_TRUE(first->Component::Owner().IsActive() && first->Component::Owner().LocalScale().x < 0.9f) << "the thing shrinks in the frog's mouth";
  stage.Run(1);
  EXPECT_EQ(second->Position(), at);
  EXPECT_TRUE(!IsUsedUp(second) && IsUsedUp(first) && !first->Component::Owner().IsActive());
}

TEST_F(Floor3Test, ThingsOnThePhotoBoardCantBeWrapped) {
  auto* board = At<QuorraFloor3PhotoBoardArea>("PhotoBoard/Pins");
  auto* ticket = First("PhotoBoard/Pins");
  EXPECT_FALSE(ticket->EffectManager()->CanWrap());
  board->InterruptAction(ticket);
  EXPECT_TRUE(ticket->EffectManager()->CanWrap());
  ticket->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, false);
  // The rule holds both ways: a thing on the board can't be wrapped, and a wrapped thing can't be
  // put on the board.
  EXPECT_FALSE(board->TriggerAction(ticket, false));
}

using Floor3Play = ShopTest;  // not Floor3Test, whose SetUp opens the place: the script does that itself

TEST_F(Floor3Play, ThePlayScriptRunsWithoutFaults) {
  // The restart gives the script a fresh game to begin with, so nothing that other tests changed
  // influences the faults collected at the end.
  Restart("Quorra");
  Play("floor3");
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
