/*
 * Pulls at things with a simulated finger and measures how far they move, to find out which spots
 * pick a thing up. A test loads a place, looks a thing up by its path or by a spot, and hands it
 * to `Pull`, which moves the camera there, presses, drags, measures and lets go. How far the view
 * scrolled stays in `viewMoved` until the next pull. Some checks ask `PlaceInspector::ThingAt`
 * what is at a spot instead of dragging.
 */
#include "HomeTest.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

// A thing that a finger pulls along moves more than `Along` units, and any other less than `Still`.
constexpr float Along = 1, Still = 0.2f;

struct FriendsTouchTest : HomeTest {
  void LookAt(Vec2 spot) {
    auto& view = *LocalSceneManager::Find()->CameraController();
    view.SetCameraPosition(spot);
    view.AlignCameraImmediately();
  }
  /// Returns how far the thing moves, in units, if a finger pulls at this spot. -1 if there is no thing.
  float Pull(const ItemDraggable* thing, Vec2 at) {
    if (!thing) return -1;
    LookAt(at);
    // Both are read after `LookAt`, so the camera's jump to the spot doesn't count as scrolling.
    const Vec3 from = thing->Position(), view = Camera::Main()->Position();
    stage.Press(stage.ScreenPoint(Vec3(at)));
    // The finger goes about 1.58 units, so a thing that follows it passes `Along` even if it lags
    // behind a little.
    stage.MoveTo(stage.ScreenPoint(Vec3(at + Vec2{-1.5f, 0.5f})));
    stage.Run(0.8f);
    // Measured while the finger is still down, as a released thing may come to rest elsewhere.
    const float way = Distance(thing->Position(), from);
    viewMoved = Distance(Camera::Main()->Position(), view);
    stage.Release();
    stage.Run(1);
    return way;
  }
  float viewMoved = 0;
};

TEST_F(FriendsTouchTest, FriendsAreOnlyPickedUpWhereTheyAreVisible) {
  Go(10100);
  const auto* mum = PlaceInspector::ThingAt({28.6f, 7});
  EXPECT_LT(Pull(mum, {30, 9.2f}), Still) << "a finger beside the hair moved the friend";
  // Belongs to the pull just before. The next one overwrites `viewMoved`.
  EXPECT_GT(viewMoved, Along) << "a swipe beside the friend didn't scroll the view";
  EXPECT_GT(Pull(mum, {27.6f, 8.6f}), Along) << "a finger on the hair didn't move the friend";
  Go(10600);
  const auto* seller = Thing("/Park/Ground/Hut/Seller/Animal");
  EXPECT_LT(Pull(seller, {44, 2.7f}), Still) << "a finger on the counter moved the seller behind it";
  EXPECT_GT(Pull(seller, {43.45f, 4.2f}), Along) << "a finger on the seller's hair didn't move the seller";
}

TEST_F(FriendsTouchTest, HatsComeOffWithoutMovingTheFriend) {
  Go(10700);
  const auto* hat = Thing("/Ostrel1/Ground/Animal:2/Body/Breath/Head/Hat/ItemHat");
  ASSERT_TRUE(hat);
  // The wearer is looked up before the pull, while the hat is still below its wearer.
  const auto* cook = hat->Component::Owner().GetAbove<Animal>();
  const Vec3 stands = cook->Position();
  EXPECT_GT(Pull(hat, hat->Position().XY() + Vec2{0, 0.3f}), Along);
  EXPECT_LT(Distance(cook->Position(), stands), Still);
}

TEST_F(FriendsTouchTest, GlassesCanBePickedUpByATransparentLens) {
  Restart("Quorra");
  Go(20200);
  const auto* glasses = Thing("/ClothesStore/Upstairs/Drawers/Top/ItemGlasses");
  EXPECT_GT(Pull(glasses, glasses->Position().XY() + Vec2{0.37f, 0.27f}), Along);
}

TEST_F(FriendsTouchTest, BagsCanBePickedUpByTheirFront) {
  Go(10900);
  const auto* bag = Thing("/School/Floor/Cubbies/Box3/SchoolBag03");
  // The toy must be in the bag. If the finger got the toy instead, the bag would stay and `Pull`
  // would return about 0.
  ASSERT_EQ(Thing("ToyBee")->Parent(), bag);
  EXPECT_GT(Pull(bag, bag->Position().XY() + Vec2{0, 0.4f}), Along);
}

TEST_F(FriendsTouchTest, BasketsMoveByTheirFrontAndTrolleysByTheirHandle) {
  Go(10400);
  const auto* basket = Thing("ShoppingBasket");
  for (const float x : {-0.4f, 0.0f, 0.4f}) {
    auto* apple = ItemDraggablePoolManager::Instance().GetItem(300);
    apple->Owner().SetActive(true);
    apple->Initialize();
    Drop(apple, basket->Position().XY() + Vec2{x, 0.7f});
    ASSERT_EQ(apple->HoldingArea()->Owner(), basket);
  }
  LookAt(basket->Position().XY() + Vec2{-4, 2});
  stage.Run(0.3f);
  const Vec2 foot = basket->Position().XY();
  for (const float y : {0.05f, 0.2f, 0.35f}) EXPECT_EQ(PlaceInspector::ThingAt(foot + Vec2{-0.3f, y}), basket) << y;
  // The apples were dropped 0.7 above the foot, so a finger at 0.8 must not get the basket.
  EXPECT_NE(PlaceInspector::ThingAt(foot + Vec2{-0.2f, 0.8f}), basket);
  const auto* trolley = Thing("ShoppingCart");
  EXPECT_GT(Pull(trolley, trolley->Position().XY() + Vec2{-1.45f, 2.05f}), Along);
}

TEST_F(FriendsTouchTest, FingersReachFriendsBehindTheClosedDock) {
  Go(10200);
  const auto* sitter = Thing("/House2/Gallery/Armchair/Seat/Animal");
  // Moves the view between two storeys, as on its way upstairs.
  LocalSceneManager::Find()->CameraController()->Component::Owner().SetPosition(Vec2{29, 15});
  const Vec2 tummy = sitter->Position().XY() + Vec2{0, 1.5f};
  // Makes sure that the dock comes first at this spot. Otherwise the next check would say nothing
  // about reaching through it.
  ASSERT_TRUE(PlaceEdges::IsInDock(Seen::At(tummy).front()->Owner()));
  EXPECT_EQ(PlaceInspector::ThingAt(tummy), sitter);
}

}  // namespace
}  // namespace QX::Vesk::Core
