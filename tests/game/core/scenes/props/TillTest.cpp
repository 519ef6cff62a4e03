/*
 * Checks a till in two stages: first the price display alone, then a whole shop in which a
 * simulated finger drags and taps. The display tests turn the pictures in the number places back
 * into text and compare that with the expected price. The shop tests move things and coins over
 * areas, let the stage run, and then read the price, the height of the drawer and the area that
 * holds a thing. The finger stays down after Hold() until stage.Release(), so a test must release
 * before it expects a thing to fly, fall or be paid.
 */
#include "PropsTest.h"
#include "engine/drawing/Picture.h"
#include "game/core/scenes/props/VeskCashRegister.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {
namespace {

// The ten pictures are empty. A digit is recognised by which object it is, so they must be ten
// separate objects.
struct TillTest : PropsTest {
  TillTest() { for (auto& digit : digits) digit = std::make_shared<Picture>(); }

  // Puts the places one unit apart, at x = 0, 1, 2 and so on. Shown() relies on this distance to
  // find the place of the point.
  VeskCashRegister::Display Display(int places, bool withDot) {
    VeskCashRegister::Display display;
    display.numberAssets = digits;
    for (int i = 0; i < places; ++i) {
      auto* place = stage.AddJson(R"({"name": "Digit", "PictureRenderer": {}})");
      place->SetPosition(Vec2{static_cast<float>(i), 0});
      display.numberRenders.push_back(place->Get<PictureRenderer>());
      // Begins with an 8 everywhere, so that a place which Show() forgets appears as an 8 instead
      // of looking empty.
      display.numberRenders.back()->picture = digits[8];
    }
    if (withDot) display.dot = stage.AddJson(R"({"name": "Dot", "PictureRenderer": {}})")->Get<PictureRenderer>();
    return display;
  }
  /// Returns the display as text, such as "_1.50" if the first digit is empty.
  std::string Shown(const VeskCashRegister::Display& display) const {
    std::string text;
    for (auto& place : display.numberRenders) {
      // Compares pointers. A picture that isn't one of the ten, or no picture at all, becomes "_".
      const auto digit = std::ranges::find(digits, place->picture);
      text += digit == digits.end() ? '_' : static_cast<char>('0' + (digit - digits.begin()));
      // The point belongs behind the place that is less than one unit to its left. With the point
      // at x = 1.5, place 1 is 0.5 away and gets it, while place 0 is 1.5 away and place 2 lies
      // behind it.
      const float before = display.dot ? display.dot->Position().x - place->Position().x : 0;
      if (display.dot && display.dot->Enabled() && before > 0 && before < 1) text += '.';
    }
    return text;
  }

  std::vector<std::shared_ptr<Picture>> digits{10};
};

TEST_F(TillTest, PricesAreAlignedRightAndCutIfTooLong) {
  // Prices below 0 show as 0, and those too long for the places show as nines. 3.999 is rounded to
  // cents and gives "4.00", but places that don't fit are cut: 123.45 becomes "123.4", and 3.5 in
  // one place becomes "3".
  struct { int places; bool dot; float price; const char* text; } cases[]{
      {4, true, 0, "_0.00"}, {4, true, 12.5f, "12.50"}, {4, true, 123.45f, "123.4"}, {4, true, 15000, "9999"},
      {4, true, 9999, "9999"}, {4, true, -3, "_0.00"}, {4, false, 12.5f, "__12"}, {3, true, 3.999f, "4.00"}, {1, true, 3.5f, "3"}};
  for (auto& c : cases) {
    auto display = Display(c.places, c.dot);
    // Uses a small 0 as the decimal point.
    if (display.dot) display.dot->Owner().SetLocalScale({0.25f, 0.25f, 1}), display.dot->picture = digits[0];
    display.Show(c.price);
    EXPECT_EQ(Shown(display), c.text) << c.price;
  }
}

TEST_F(TillTest, TheDecimalPointDoesntOverlapDigits) {
  auto* shop = stage.AddJson(R"({"name": "Shop", "template": "furniture/Till"})");
  auto& display = shop->Get<VeskCashRegister>()->display;
  display.Show(1.51f);
  const Bounds point = display.dot->WorldBounds();
  // For 1.51, the point stands between places 1 and 2. Edges may touch, but not overlap.
  EXPECT_GE(point.min.x, display.numberRenders[1]->WorldBounds().max.x);
  EXPECT_LE(point.max.x, display.numberRenders[2]->WorldBounds().min.x);
}

/// A till with a scanner at x = 0, a drawer at 4 that opens downwards, and a belt for scanned things at -4.
struct ShopTest : TillTest {
  ShopTest() {
    auto* scanArea = Area("Scanner", {0, 0}, {1.5f, 1.5f});
    auto* coinArea = Area("Coins", {4, 0}, {1.5f, 1.5f});
    Area("Belt", {-4, 0}, {2, 2});
    Area("Floor", {0, -4}, {16, 1});
    // The goal lies in the middle of the belt, so a thing that reaches it lands in the area
    // "Belt".
    stage.AddJson(R"({"name": "Goal", "at": [-4, 0]})");
    // The drawer rests at height 3, and the offset of -0.5 makes 2.5 its open position. The tests
    // below expect these two heights.
    auto* object = stage.AddJson(R"({"name": "Till", "VeskCashRegister": {"drawer": "Drawer", "drawerOpenOffset": -0.5,
        "itemMoveTarget": "/Goal", "drawerTapCollider": "Drawer", "scanEffect": "."},
        "EffectController": {"fxPrefab": "effects/Sparkle"},
        "children": [{"name": "Drawer", "at": [4, 3], "BoxCollider2D": {}, "QXRaycastReceiver": {}, "QXTapChecker": {}, "PictureRenderer": {},
                      "ObjectSortingLink": {"sortingLinkType": "SortingRenderer", "linkedSortingRenderer": "."}}]})");
    Open();
    till = object->Get<VeskCashRegister>();
    till->scanArea = scanArea;
    till->coinArea = coinArea;
    till->Initialize();
    till->Initialize();  // a second call mustn't register the listeners twice
    stage.Step();
  }
  float Drawer() const { return till->drawer->LocalPosition().y; }
  /// Returns by how much the price has risen since the last call.
  float Rise() { return till->CurrentPrice() - std::exchange(known, till->CurrentPrice()); }
  VeskCashRegister* till = nullptr;
  // The price at the last call of Rise(). It starts at 0, so the first call returns the whole
  // price.
  float known = 0;
};

TEST_F(ShopTest, ScannedThingsMoveToTheBelt) {
  auto* milk = Thing("Milk", {-4, -4});
  Hold({-4, -4}, {0, 0});
  const float once = Rise();
  // The test doesn't set the price of a thing, so it can only check the range.
  EXPECT_GE(once, 0.1f);
  EXPECT_LE(once, 9.99f);
  stage.Run(2);
  EXPECT_EQ(Rise(), 0) << "a thing that is held over the scanner must only count once";
  stage.MoveTo(At({0, 3}));
  stage.Run(0.5f);
  stage.MoveTo(At({0, 0}));
  stage.Run(0.1f);
  EXPECT_TRUE(Heard("General_Scanner"));
  stage.Run(0.4f);
  EXPECT_GT(Rise(), 0) << "a thing that comes back must be scanned again";
  stage.Release();
  stage.Run(0.4f);
  EXPECT_GT(Rise(), 0) << "a thing that is put on the scanner must be scanned again";
  stage.Run(3);
  EXPECT_EQ(milk->HoldingArea()->Name(), "Belt");

  // A finger can take a thing that is on its way to the belt.
  Hold({-4, 0}, {0, 0});
  stage.Release();
  // Long enough for the thing to leave the scanner, but too short to reach the belt, so the finger
  // catches it in flight.
  stage.Run(0.6f);
  const Vec2 there = milk->Position().XY();
  Hold(there, {3, 3});
  // If the flight to the belt at x = -4 had gone on, the thing couldn't be here.
  EXPECT_GT(milk->Position().x, 2);
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(milk->HoldingArea()->Name(), "Floor");

  // A mere touch must not stop a thing on its way to the belt.
  Hold(milk->Position().XY(), {0, 0});
  stage.Release();
  stage.Run(0.6f);
  const Vec2 touched = milk->Position().XY();
  // Makes sure that the flight has begun; otherwise the touch would only meet a resting thing.
  EXPECT_LT(touched.x, -0.1f);
  Hold(touched, touched);
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(milk->HoldingArea()->Name(), "Belt");
}

TEST_F(ShopTest, CoinsOpenTheDrawerAndArePaid) {
  till->AddPrice(5);
  auto* coin = Thing("Coin", {1, -4});
  Hold({1, -4}, {4, 0});
  EXPECT_NEAR(Drawer(), 2.5f, 0.01f);
  stage.MoveTo(At({0, 3}));
  stage.Run(1.5f);
  EXPECT_NEAR(Drawer(), 3, 0.01f) << "the drawer must close when the coin is moved away";
  // Holding a coin over the drawer opens it, but the price is paid only after the coin is released
  // there.
  EXPECT_EQ(till->CurrentPrice(), 5);
  stage.MoveTo(At({4, 0}));
  stage.Run(1);
  stage.Release();
  stage.Run(2.5f);
  EXPECT_NEAR(Drawer(), 3, 0.01f);
  EXPECT_EQ(till->CurrentPrice(), 0);
  EXPECT_FALSE(coin->Owner().IsActive());
  ASSERT_EQ(place->OrphanItems().size(), 1u);
  EXPECT_EQ(place->OrphanItems().front(), coin) << "the paid coin must be listed, so that it reappears at its home later";
}

TEST_F(ShopTest, TheDrawerOpensInTimeForAQuickHand) {
  auto* coin = Thing("Coin", {1, -4});
  stage.Press(At({1, -4}));
  stage.MoveTo(At({4, 0}));
  stage.Run(0.05f);
  // The drawer has begun to move when the coin is dropped. The payment must not depend on it being
  // fully open.
  EXPECT_LT(Drawer(), 3);
  stage.Release();
  stage.Run(2);
  EXPECT_FALSE(coin->Owner().IsActive()) << "the coin must be paid and disappear";
}

TEST_F(ShopTest, CoinsInTheDrawerCanBeTakenOneByOne) {
  ItemDraggable* coins[]{Thing("Coin", {3.6f, -4}), Thing("Coin", {4.4f, -4})};
  for (auto* coin : coins) ASSERT_TRUE(till->coinArea->TriggerAction(coin, false, Vec2{coin->Position().x, 0}));
  stage.Run(2);
  stage.Tap(At({4, Drawer()}));
  stage.Run(1);
  for (auto* coin : coins) {
    // In the second round, this also checks that taking the first coin has left the other in the
    // drawer.
    ASSERT_EQ(coin->HoldingArea(), till->coinArea);
    Hold(coin->Position().XY(), {1, -3});
    stage.Release();
    stage.Run(1.5f);
    EXPECT_EQ(coin->HoldingArea()->Name(), "Floor");
  }
}

TEST_F(ShopTest, ATapOpensAndShutsTheDrawer) {
  till->AddPrice(5);
  // The first tap opens the drawer to 3 - 0.5 = 2.5, and the second shuts it again.
  for (float height : {2.5f, 3.0f}) {
    stage.Tap(At({4, Drawer()}));
    stage.Run(1);
    EXPECT_NEAR(Drawer(), height, 0.01f);
  }
  EXPECT_EQ(till->CurrentPrice(), 5) << "opening the drawer by a tap must not pay the price";
  // With an offset of 0, the open and shut positions are the same, so a tap must leave the drawer
  // at 3.
  till->drawerOpenOffset = 0;
  stage.Tap(At({4, 3}));
  stage.Run(1);
  EXPECT_NEAR(Drawer(), 3, 0.01f);
}

}  // namespace
}  // namespace QX::Vesk::Core
