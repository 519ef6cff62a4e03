/*
 * Tests the moves, hops and sounds of items, and a tool that returns to its home. The tests start
 * a tween, run the game for exact times and compare the ball's height, so the expected numbers
 * depend on 60 steps a second. Sound calls return an id, or -1 when nothing is played.
 */
#include "game/core/items/ItemTweener.h"

#include "common/sound/SoundList.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/items/ItemSoundManager.h"
#include "ItemTest.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {
namespace {

struct ItemTweenerTest : ItemTest {
  ItemDraggable* ball = Thing("Ball", {0, 4}, R"("onDragEndSound": "sounds/BallBounce")");
  ItemSoundManager* sounds = ItemSoundManager::Instance();
  /// Runs the game for this time, and returns the ball's lowest and highest y.
  Vec2 Range(float seconds) {
    Vec2 range{1e9f, -1e9f};
    // Sixty steps make a second, and a part of a step counts as a whole one: 0.48 seconds are
    // 28.8, so 29 steps.
    for (int i = 0; i < seconds * 60; ++i) {
      stage.Step();
      range = {std::min(range.x, ball->Position().y), std::max(range.y, ball->Position().y)};
    }
    return range;
  }
};

TEST_F(ItemTweenerTest, AThingFallsAndBounces) {
  ItemDraggable* arrived = nullptr;
  ItemTweener::MoveItemDraggable(ball, {0, -3.5f}, false, [&](ItemDraggable* item) { arrived = item; });
  Range(0.48f);
  EXPECT_GT(ball->Position().y, -3.4f);
  // The ball lands between 0.48 and 0.58 seconds, as its sound shows.
  EXPECT_FALSE(sounds->IsSoundPlaying("BallBounce"));
  Range(0.1f);
  // The ball's sound wasn't loaded with the place, but must still play.
  EXPECT_TRUE(sounds->IsSoundPlaying("BallBounce"));
  const Vec2 bounce = Range(0.3f);
  // From the end at -3.5 the ball rises 1.2 units again, and the callback has to wait until it
  // rests.
  EXPECT_NEAR(bounce.y, -2.3f, 0.05f);
  EXPECT_FALSE(arrived);
  Range(0.7f);
  EXPECT_EQ(arrived, ball);
  ExpectAt(ball, {0, -3.5f});
}

TEST_F(ItemTweenerTest, AThingGlidesHopsAndGrows) {
  ItemTweener::MoveItemDraggable(ball, {0, 1}, true, {}, 2);
  // From 4 to 1 in two seconds, the ball is halfway at 2.5 after one.
  EXPECT_NEAR(Range(1).x, 2.5f, 0.1f);
  EXPECT_GT(Range(1.1f).x, 0.99f);  // the ball stops without a bounce
  ItemTweener::PlaceItemDraggable(ball);
  // The hop goes 0.8 above the resting height of 1 and is over within 0.3 seconds.
  EXPECT_NEAR(Range(0.3f).y, 1.8f, 0.01f);
  ExpectAt(ball, {0, 1});
  ItemTweener::ScaleUpItemDraggable(ball);
  Range(0.2f);
  EXPECT_FLOAT_EQ(ball->Owner().LocalScale().x, 1.16f);
}

TEST_F(ItemTweenerTest, AKilledMoveDoesntCallItsCallback) {
  bool arrived = false;
  ItemTweener::MoveItemDraggable(ball, {0, 0}, true, [&](ItemDraggable*) { arrived = true; });
  Range(0.1f);
  tween::Kill(&ball->Owner());
  Range(1);
  EXPECT_FALSE(arrived);
  EXPECT_GT(ball->Position().y, 1);
}

TEST_F(ItemTweenerTest, ACustomSoundPlaysTwiceOnlyIfAllowed) {
  SceneObject* at = &ball->Owner();
  sounds->InitializeSoundList({});
  EXPECT_NE(sounds->PlayGeneralPickUp(at), -1);
  const int id = sounds->PlayCustomItemSound("BallBounce", at, false);
  EXPECT_NE(id, -1);
  // Refused because the same sound still plays; with true it gets a second id.
  EXPECT_EQ(sounds->PlayCustomItemSound("BallBounce", at, false), -1);
  EXPECT_NE(sounds->PlayCustomItemSound("BallBounce", at, true), id);
  EXPECT_EQ(sounds->PlayCustomItemSound("Nobody", at, true), -1);
  sounds->InitializeSoundList({ball, ball});
  EXPECT_EQ(sounds->customItemSoundList->sounds.size(), 1u);
}

TEST_F(ItemTweenerTest, AStaticToolReturnsHomeWhenReleased) {
  auto* home = Area<ActionAreaAttachSlot>("Home", {-3, 0}, {2, 2});
  auto* other = Area("Other", {3, 0}, {3, 3});
  Open();
  auto* tool = Thing<ItemDraggableStatic>("Brush", {-3, 0});
  auto record = std::dynamic_pointer_cast<ItemSaveData>(tool->GetSaveData());
  tool->ApplySaveData(record);
  ASSERT_TRUE(home->ForceTriggerAction(tool, Vec2{-3, 0}));
  stage.Run(1);
  const Vec2 spot = tool->Position().XY();
  Hold(spot, {3, 0});
  EXPECT_GT(tool->Position().x, 0);
  // The record keeps the home at x -3 even while the tool is held elsewhere, so a save made now
  // doesn't move it.
  EXPECT_FLOAT_EQ(std::dynamic_pointer_cast<ItemSaveData>(tool->GetSaveData())->Position.position.x, -3);
  stage.Release();
  stage.Run(2);
  ExpectAt(tool, spot);
  EXPECT_TRUE(other->PossessedObjects().empty());
  EXPECT_EQ(tool->Parent(), place);

  // A reused tool's home is the first area that takes it.
  ItemDraggablePoolManager::Instance().ReturnItem(tool);
  tool->Owner().SetActive(true);
  tool->Initialize();
  record->Position.position = {3, 0};
  tool->ApplySaveData(record);
  ASSERT_TRUE(other->ForceTriggerAction(tool, Vec2{3, 0}));
  // The tool must stay in Other, which shows that its earlier home was forgotten.
  tool->MoveBackToInitialPlace();
  EXPECT_EQ(tool->HoldingArea(), other);
}

}  // namespace
}  // namespace QX::Vesk::Core
