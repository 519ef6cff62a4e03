/*
 * Covers the supermarket's till with its scanner and bag, the coffee machine, the toothbrushes and
 * the surprise balls. The tests read prices both as the till's sum and as the digits on its
 * display, which are checked after some run time. Many steps call the areas directly to control
 * the timing; others use taps and drags to include the way from the finger to the thing. What must
 * outlast a visit is checked by going to the street and back.
 */
#include "../../HomeTest.h"
#include "game/content/Ostrel/Supermarket/Checkout.h"
#include "game/content/Ostrel/Supermarket/CoffeMachineArea.h"
#include "game/content/Ostrel/Supermarket/ItemToothbrush.h"
#include "game/content/Ostrel/Supermarket/ItemToyBall.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/Seen.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemDrinkable.h"

namespace QX::Vesk::Ostrel {
namespace {

struct SupermarketTest : HomeTest {
  void SetUp() override { Go(Supermarket); }

  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Supermarket/Floor/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  static ItemDraggable* Good(const std::string& path) { return At<ItemDraggable>(path); }
  // Reads the display from its pictures: the last character of each picture's name is the digit it
  // shows, so names ending in 0, 7 and 5 give "075".
  std::string Digits() {
    std::string shown;
    for (const char* digit : {"Digit1", "Digit2", "Digit3"}) shown += At<PictureRenderer>(std::string("Till/Head/Display/") + digit)->picture->Name().back();
    return shown;
  }
  // Gives a price as the display should show it, in hundredths and filled up to three digits: 0.75
  // becomes "075".
  std::string Shown(float price) {
    char digits[8];
    std::snprintf(digits, sizeof digits, "%03d", static_cast<int>(price * 100.0f));
    return digits;
  }
  CashRegisterArea* till = nullptr;
  // Tests that use `till` must call this first; until then it is null.
  void FindTill() { till = At<CashRegisterArea>("Till/Chin/Money"); }
};

TEST_F(SupermarketTest, AThingKeepsItsPriceAndTheSumEndsAt999) {
  FindTill();
  auto* milk = Good("Cow/Shelf1/Milk");
  till->AddItemPrice(milk, false);
  const float price = till->TotalPrice();
  EXPECT_GE(price, 0.5f);
  EXPECT_LE(price, 1);
  stage.Run(0.5f);
  EXPECT_EQ(Digits(), Shown(price));
  till->AddItemPrice(milk, false);
  // The second scan of the same milk must add the same amount, so the price is fixed per thing and
  // not drawn anew.
  EXPECT_FLOAT_EQ(till->TotalPrice(), 2 * price);

  // The price of a plate includes the things on it.
  till->AddItemPrice(Good("CakeTable/Top/FoodPlate"), false);
  // The plate must add at least 1, which is twice the lowest price allowed for the milk above: as
  // much as two things at that price.
  EXPECT_GE(till->TotalPrice(), 2 * price + 1);

  // Twenty times at least 0.5 adds 10.00 or more. That is 1000 hundredths, too much for three
  // digits, so the display must stop at 999.
  for (int i = 0; i < 20; ++i) till->AddItemPrice(milk, false);
  stage.Run(0.5f);
  EXPECT_EQ(Digits(), "999");
}

TEST_F(SupermarketTest, OnlyMoneyPays) {
  FindTill();
  till->AddItemPrice(Good("Cow/Shelf1/Milk"), false);
  stage.Run(0.5f);
  const std::string price = Digits();

  // If the drawer is closed without money in it, nothing is paid.
  till->Open();
  stage.Run(0.6f);
  till->Close();
  stage.Run(0.6f);
  EXPECT_EQ(Digits(), price);

  auto* money = Good("Money");
  // The till must refuse goods as payment, even though it accepts the money a few lines below.
  EXPECT_FALSE(till->TriggerAction(Good("Cow/Shelf1/Water"), false));
  // Money held over the till opens the drawer by its item id. The drawer must be open before the
  // money is put in.
  till->OpenByHoovering(money->ItemId());
  ASSERT_TRUE(till->IsOpen());
  stage.Run(0.6f);
  ASSERT_TRUE(till->TriggerAction(money, false));
  // Taking the money closes the drawer without a call to `Close`, and the sum on the display goes
  // back to zero.
  EXPECT_FALSE(till->IsOpen());
  stage.Run(0.7f);
  EXPECT_EQ(Digits(), "000");
  EXPECT_FALSE(money->Owner().ActiveSelf());

  Go(Street);
  Go(Supermarket);
  EXPECT_TRUE(Object("Money")) << "the money is back at the next visit";
}

TEST_F(SupermarketTest, TheScannerPassesThingsOnToTheBag) {
  FindTill();
  auto* scanner = At<ActionAreaScanner>("Till/Scanner");
  auto* bag = At<ActionAreaAttach>("Till/Bag");
  auto *milk = Good("Cow/Shelf1/Milk"), *water = Good("Cow/Shelf1/Water");
  // Each thing stays on the scanner for about a second. The milk is there at 0.95 seconds and in
  // the bag at 1.05. The water comes 0.2 seconds later, so it is still on the scanner at 1.05 and
  // in the bag at 1.25.
  scanner->TriggerAction(milk, false);
  stage.Run(0.2f);
  scanner->TriggerAction(water, false);
  stage.Run(0.75f);
  EXPECT_TRUE(scanner->Holds(milk));
  stage.Run(0.1f);
  EXPECT_TRUE(bag->Holds(milk));
  EXPECT_TRUE(scanner->Holds(water));
  stage.Run(0.2f);
  EXPECT_TRUE(bag->Holds(water));

  // If the bag takes nothing, things stay on the scanner.
  bag->ToggleArea(ObjectState::InActive, false);
  scanner->TriggerAction(milk, false);
  // This is more than twice the usual stay, so the milk would have left if the bag took it.
  stage.Run(2.5f);
  EXPECT_TRUE(scanner->Holds(milk));
}

TEST_F(SupermarketTest, ThingsHeldOverTheScannerArePricedEachSecond) {
  FindTill();
  auto* scanner = At<ActionAreaScanner>("Till/Scanner");
  auto* milk = Good("Cow/Shelf1/Milk");
  // Reports the milk as hovering once per frame, at 60 frames a second, as a finger holding it
  // there would.
  const auto holdOver = [&](float seconds) {
    for (int step = 0; step < static_cast<int>(seconds * 60); ++step) {
      scanner->OnItemHovering(milk);
      stage.Run(1 / 60.0f);
    }
  };
  holdOver(0.1f);
  const float price = till->TotalPrice();
  EXPECT_GT(price, 0);
  holdOver(3.4f);
  // After 3.5 seconds in all, the milk was priced at 0, 1, 2 and 3 seconds, which makes four
  // times. The drop below comes before the fourth second is over and adds nothing.
  EXPECT_NEAR(till->TotalPrice(), 4 * price, 0.001f);
  scanner->TriggerAction(milk, false);
  EXPECT_NEAR(till->TotalPrice(), 4 * price, 0.001f) << "a thing dropped within the same second isn't priced again";
}

TEST_F(SupermarketTest, TheElephantMachineFillsEmptyCups) {
  auto* machine = At<CoffeMachineArea>("CoffeeBar/Elephant/Cup");
  auto* cup = At<ItemDrinkable>("CoffeeBar/Elephant/Cup/CoffeeCup");
  // The size is noted before the first start, because switching off must bring back exactly this
  // scale.
  const Vec3 size = machine->Parent()->LocalScale();
  ASSERT_TRUE(cup->IsEmpty());
  machine->Toggle();
  // The cup counts as full at once, before any time has passed.
  EXPECT_FALSE(cup->IsEmpty());
  stage.Run(0.5f);
  EXPECT_TRUE(Object("CoffeeBar/Elephant/Cup/CoffeeCup/Coffee"));
  machine->Toggle();
  EXPECT_EQ(machine->Parent()->LocalScale(), size);
  machine->Toggle();
  stage.Run(6);
  EXPECT_TRUE(machine->IsOpen()) << "the machine runs until it is switched off";

  // While coffee runs, the jet is a child object of the cup. When the place reopens, the jet must be in the slot `Cup` again.
  Go(Street);
  Go(Supermarket);
  EXPECT_FALSE(Object("CoffeeBar/Elephant/Cup/CoffeeCup/Coffee"));
  EXPECT_TRUE(Object("CoffeeBar/Elephant/Cup/Coffee"));
}

TEST_F(SupermarketTest, ToothbrushesCantBeUnpackedInTheTooth) {
  auto* brush = At<ItemToothbrush>("Tooth/Hole2/ToothbrushBlue");
  brush->OnItemTap();
  EXPECT_FALSE(brush->IsClicked());
  Drop(brush, {53, 1});
  brush->OnItemTap();
  EXPECT_TRUE(brush->IsClicked());
  // After the drop, the brush lies directly on the floor, so its path no longer contains the hole.
  // It is found under the same path after the return.
  EXPECT_FALSE(Object("ToothbrushBlue/Packed")->ActiveSelf());

  Go(Street);
  Go(Supermarket);
  ASSERT_TRUE(Object("ToothbrushBlue"));
  EXPECT_TRUE(At<ItemToothbrush>("ToothbrushBlue")->IsClicked());
  EXPECT_TRUE(Object("ToothbrushBlue/Brush")->ActiveSelf());
}

TEST_F(SupermarketTest, OnlyUnpackedToothbrushesSoundAtAMouth) {
  auto* brush = At<ItemToothbrush>("Tooth/Hole2/ToothbrushBlue");
  Drop(brush, {53, 1});
  auto* friendOfOurs = Object("Animal");
  ASSERT_TRUE(friendOfOurs);
  auto* mouth = friendOfOurs->GetBelow<ActionAreaAnimalMouth>();
  ASSERT_TRUE(mouth);
  const auto sounds = [] { return ItemSoundManager::Instance()->IsSoundPlaying("ToothbrushBrush"); };
  brush->OnHoveringOverArea(mouth);
  EXPECT_FALSE(sounds());
  // Unpacks the brush without a tap, so that only its state differs between the two hoverings.
  brush->SetToClicked();
  brush->OnHoveringOverArea(mouth);
  EXPECT_TRUE(sounds());
  stage.Run(0.8f);  // the sound ends
  EXPECT_FALSE(sounds());
}

TEST_F(SupermarketTest, ATapUnpacksAToothbrushForUse) {
  auto *friendOfOurs = Good("Animal"), *brush = Good("Tooth/Hole3/ToothbrushYellow");
  Drop(friendOfOurs, {50, 1});
  Drop(brush, {53, 1});
  ASSERT_TRUE(stage.RunScript("look world:52,4\nwait 1"));
  const auto at = [&](ItemDraggable& thing) { return stage.ScreenPoint(Vec3(Seen::MiddleOf(thing))); };
  // The same way to the mouth is taken twice, first with the packed brush and then with the tapped
  // one. Only the second may sound.
  for (const bool isTapped : {false, true}) {
    if (isTapped) stage.Tap(at(*brush));
    stage.Run(1);
    stage.Press(at(*brush));
    stage.Run(0.1f);
    stage.MoveTo(stage.ScreenPoint(friendOfOurs->Owner().GetBelow<ActionAreaAnimalMouth>()->Position()));
    stage.Run(0.6f);
    EXPECT_EQ(ItemSoundManager::Instance()->IsSoundPlaying("ToothbrushBrush"), isTapped);
    // The brush goes back to where it lay, so that both rounds start alike.
    stage.MoveTo(stage.ScreenPoint({53, 1, 0}));
    stage.Run(0.3f);
    stage.Release();
    stage.Run(1);
  }
}

TEST_F(SupermarketTest, ATapOnTheMachineGivesOutAClosedBall) {
  auto* ball = At<ItemToyBall>("GumApple/Stock/ToyBall");
  ASSERT_TRUE(stage.RunScript("look GumApple\nwait 0.5\ntap GumApple\nwait 1"));
  EXPECT_EQ(ball->HoldingArea()->Path(), "/Supermarket/Floor");
  // The tap was meant for the machine and must not count as a tap on the ball as well.
  EXPECT_FALSE(ball->IsClicked());
}

TEST_F(SupermarketTest, TheSecondTapOpensAWrappedSurpriseBall) {
  auto* ball = At<ItemToyBall>("WallShelf1/Top/ToyBall");
  ball->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  ball->OnItemTap();
  // The first tap only takes off the wrapping, and the ball must still show its closed picture.
  // The next tap opens it, and the open picture must be there again at the next visit.
  EXPECT_FALSE(ball->IsWrapped());
  EXPECT_EQ(ball->Get<PictureRenderer>()->picture->Name(), "supermarket/ToyBallStar");
  ball->OnItemTap();
  Go(Street);
  Go(Supermarket);
  EXPECT_EQ(At<PictureRenderer>("WallShelf1/Top/ToyBall")->picture->Name(), "supermarket/ToyBallStarOpen");
}

}  // namespace
}  // namespace QX::Vesk::Ostrel
