/*
 * The tests fill, empty, save, reuse and pour drinks, and check the liquid's colour, its
 * visibility and the special effect. A cup is either full or empty: filling works only on an empty
 * one and consuming only on a full one, and both report by their result whether they did anything.
 * Some tests call these methods directly, while others carry cups and jugs to taps and to each
 * other with a simulated finger, where the outcome also depends on how long a cup stays in one
 * spot.
 */
#include "../world/CharacterTest.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/food/ActionAreaFillItemDrinkable.h"
#include "game/core/items/food/ItemDrinkableSpecialEffectPlayer.h"
#include "game/core/items/food/ItemJug.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr Color Red{1, 0, 0, 1}, Blue{0, 0, 1, 1};
constexpr const char *Glass = "GameItems/Ostrel/House1/DrinkingGlass", *Milk = "GameItems/Ostrel/Supermarket/Milk";

struct DrinkTest : CharacterTest {
  // The place is open before any test body runs, so areas that a test adds later must be
  // initialized by the test itself.
  DrinkTest() { Open(); }
  static bool ShowsLiquid(ItemDrinkable* cup) {
    // The liquid can be invisible for two separate reasons: its renderer is disabled or it is
    // hidden. Both are checked. The cup needs a child named "Liquid".
    const auto* liquid = cup->Owner().Find("Liquid")->Get<PictureRenderer>();
    return liquid->Enabled() && !liquid->IsHidden();
  }
};

TEST_F(DrinkTest, ACupIsFilledOnceAndEmptiedOnce) {
  auto* cup = Make<ItemDrinkable>(Glass, {});
  EXPECT_TRUE(cup->IsEmpty());
  EXPECT_FALSE(ShowsLiquid(cup));
  EXPECT_TRUE(cup->Fill(Red, false));
  EXPECT_FALSE(cup->Fill(Blue, false));
  EXPECT_EQ(cup->LiquidColor(), Red);
  EXPECT_TRUE(ShowsLiquid(cup));
  // The effect is changed from the default, so the check below proves that consuming resets it to
  // Bubble.
  cup->EffectType = DrinkSpecialEffectType::Snow;
  EXPECT_TRUE(cup->Consume());
  EXPECT_FALSE(cup->Consume());
  EXPECT_FALSE(ShowsLiquid(cup));
  EXPECT_EQ(cup->EffectType, DrinkSpecialEffectType::Bubble);

  // A wrapped cup hides its liquid.
  cup->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // Filling succeeds inside the wrapping and only the picture is held back, so the tap that opens
  // the cup must reveal the liquid without another fill.
  EXPECT_TRUE(cup->Fill(Blue, false));
  EXPECT_FALSE(ShowsLiquid(cup));
  cup->OnItemTap();
  EXPECT_TRUE(ShowsLiquid(cup));
}

TEST_F(DrinkTest, TheRecordKeepsTheDrink) {
  auto *cup = Make<ItemDrinkable>(Glass, {}), *other = Make<ItemDrinkable>(Glass, {}), *milk = Make<ItemDrinkable>(Milk, {});
  cup->Fill(Red, false);
  cup->EffectType = DrinkSpecialEffectType::Heart;
  other->Fill(Blue, false);
  // The target is already full, so a plain fill would be refused. A record has to replace both
  // colour and effect regardless.
  other->ApplySaveData(cup->GetSaveData());
  EXPECT_EQ(other->LiquidColor(), Red);
  EXPECT_EQ(other->EffectType, DrinkSpecialEffectType::Heart);
  cup->Consume();
  // The record now says that the drink is empty. The carton ignores that, while the glass below
  // obeys it.
  milk->ApplySaveData(cup->GetSaveData());
  EXPECT_FALSE(milk->IsEmpty());  // a milk carton never gets empty
  other->ApplySaveData(cup->GetSaveData());
  EXPECT_TRUE(other->IsEmpty());
}

TEST_F(DrinkTest, AReusedDrinkIsFullAgain) {
  auto& pool = ItemDraggablePoolManager::Instance();
  auto* juice = dynamic_cast<ItemDrinkable*>(pool.GetItem(10415));
  ASSERT_TRUE(juice);
  juice->Owner().SetActive(true);
  juice->Initialize();
  juice->Consume();
  pool.ReturnItem(juice);
  // The pool must hand out the very same object, otherwise a new and naturally full drink would
  // make the checks below pass.
  ASSERT_EQ(pool.GetItem(10415), juice);
  juice->Owner().SetActive(true);
  juice->Initialize();
  EXPECT_FALSE(juice->IsEmpty());
  EXPECT_TRUE(ShowsLiquid(juice));
}

TEST_F(DrinkTest, AJugTiltsPoursAndSwingsBack) {
  auto* jug = Make<ItemDrinkable>(Milk, {});
  auto* look = jug->Owner().Find("Look");
  auto* stream = jug->Owner().Find("Look/Spout")->Get<EffectController>();
  // The jug must be told to rotate on every step. Once the calls stop, it swings back by itself.
  auto pour = [&](int steps) { while (steps-- > 0) jug->Rotate(), stage.Step(); };
  auto tilt = [&] { return AngleBetween(look->LocalRotation(), {}); };
  pour(6);  // 6 steps are 0.1 seconds. The jug tilts by 360 degrees per second.
  EXPECT_NEAR(tilt(), 36, 0.5f);
  EXPECT_FALSE(stream->IsPlaying());
  // 14 steps of 6 degrees would make 84, but the tilt ends at 70, and by then the stream is
  // running.
  pour(8);
  EXPECT_NEAR(tilt(), 70, 0.1f);
  EXPECT_TRUE(stream->IsPlaying());
  stage.Run(0.45f);
  EXPECT_NEAR(tilt(), 0, 0.1f);
  stage.Run(1);
  EXPECT_FALSE(stream->IsPlaying());
}

TEST_F(DrinkTest, JugsAndTapsFillCups) {
  auto* tap = Area<ActionAreaFillItemDrinkable>("Tap", {5, 2}, {1, 1}, R"("liquidColor": "#0000ff")");
  tap->Initialize();
  auto *cup = Make<ItemDrinkable>(Glass, {0, -4}), *other = Make<ItemDrinkable>(Glass, {-4, -4});
  auto* milk = Make<ItemJug>(Milk, {4, -4});
  for (auto* thing : std::vector<ItemDraggable*>{cup, other, milk}) ASSERT_TRUE(floor->ForceTriggerAction(thing));
  Hold(other->Position().XY() + Vec2{0, 0.2f}, {-0.4f, -2});
  EXPECT_TRUE(other->IsEmpty());
  Pass({-0.4f, -2}, {2, 2.2f});
  // The way from x 2 to x 8 leads straight through the tap at x 5. Only the later stop of one
  // second may fill the cup.
  Pass({2, 2.2f}, {8, 2.2f});
  EXPECT_TRUE(other->IsEmpty()) << "a cup that only passes the tap must stay empty";
  stage.MoveTo(At({5, 2.2f}));
  stage.Run(1);
  EXPECT_EQ(other->LiquidColor(), Blue);
  EXPECT_FALSE(tap->TriggerAction(other, false));
  // No stage time passes between emptying and refilling, so the tap has no chance to put its blue
  // in first.
  ASSERT_TRUE(other->Consume() && other->Fill(Red, false));
  stage.Run(1);
  EXPECT_EQ(other->LiquidColor(), Red) << "the tap must not change a full cup";
  stage.MoveTo(At({-0.4f, -2}));  // a cup doesn't pour into another one
  stage.Run(1);
  EXPECT_TRUE(cup->IsEmpty());
  // The cup is carried away from the other one before it is let go, so the jug test below finds
  // that glass alone and still empty.
  stage.MoveTo(At({-7, 2}));
  stage.Run(1);
  stage.Release();

  Hold(milk->Position().XY() + Vec2{0, 0.2f}, {-0.4f, -3});
  EXPECT_EQ(cup->LiquidColor(), milk->LiquidColor());
  // Pouring fills the cup without using up the milk.
  EXPECT_FALSE(cup->IsEmpty() || milk->IsEmpty());
  stage.Release();
  stage.Run(1);

  auto* bottle = Make<ItemDrinkable>("GameItems/Lurra/FairytaleRide/MagicPotion03", {-4, -4});
  // Consuming works only on a full drink, so this also proves that the bottle had something in it
  // before it is held under the tap.
  ASSERT_TRUE(floor->ForceTriggerAction(bottle) && bottle->Consume());
  Hold(bottle->Position().XY() + Vec2{0, 0.2f}, {5, 2.2f});
  EXPECT_FALSE(bottle->IsEmpty());
}

TEST_F(DrinkTest, OnlyFruitBecomesJuice) {
  // The press is a child of the glass. It is only asked what it would take, so nothing is moved or
  // filled.
  auto* press = Make<ItemDrinkable>(Glass, {})->Owner().Find("Press")->Get<ActionArea>();
  EXPECT_TRUE(press->WouldTake(Make<ItemDraggable>("food/Apple", {})));
  EXPECT_TRUE(press->WouldTake(Make<ItemDraggable>("food/Banana", {})));
  EXPECT_FALSE(press->WouldTake(Make<ItemDraggable>("food/Egg", {})));
}

TEST(DrinkableSpecialEffectTest, RandomEffectsExcludeTheGivenTypes) {
  using Type = DrinkSpecialEffectType;
  using Player = ItemDrinkableSpecialEffectPlayer;
  Stage stage;
  // With 400 rounds, each of the five types is practically certain to turn up if their chances are
  // roughly equal.
  std::map<Type, int> seen;
  for (int i = 0; i < 400; ++i) {
    ++seen[Player::GetRandomType()];
    const auto other = Player::GetRandomType(Type::Heart);
    EXPECT_TRUE(other != Type::Heart && other != Type::None);
  }
  EXPECT_EQ(seen.size(), 5u);
  // With these four types excluded, no effect is left to choose and the result is None, which
  // excluding Heart alone must never give.
  EXPECT_EQ(Player::GetRandomType({Type::Bubble, Type::Fireworks, Type::Heart, Type::Snow}), Type::None);
}

}  // namespace
}  // namespace QX::Vesk::Core
