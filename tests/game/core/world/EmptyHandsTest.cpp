/*
 * Checks that a friend's hand lets go of a ball on a slide that empties hands, and that a bath
 * seat removes mud. Each test first calls Make(), which builds the scene and sets the pointers the
 * other members use, then moves the friend onto the slide and lets the stage run until the ball
 * has fallen.
 */
#include "CharacterTest.h"
#include "game/core/items/ActionAreaAttachPortalDropItems.h"
#include "game/core/items/areas/ActionAreaBathSeat.h"
#include "game/core/items/areas/DropItemsOnAnimal.h"

namespace QX::Vesk::Core {
namespace {

/// A slide on which friends drop what they hold, and a friend with a ball.
struct EmptyHandsTest : CharacterTest {
  // T is the kind of area the slide becomes, and fields adds JSON to it. A failed ASSERT leaves
  // only this function, not the test that called it.
  template <class T = ActionAreaAttach> void Make(const std::string& fields = "") {
    slide = Area<T>("Slide", {5, 0}, {3, 3}, fields);
    Open();
    friendly = Character("Human01", -5);
    ball = Thing("Ball", {0, 0});
    hand = friendly->LeftHandArea();
    ASSERT_TRUE(hand->ForceTriggerAction(ball));
  }
  void ExpectDropped() const {
    EXPECT_EQ(ball->HoldingArea(), floor);
    EXPECT_EQ(ball->CurrentState(), ObjectState::Active);
    // Falling once isn't enough: the hand must also refuse the ball as long as the friend stays on
    // the slide.
    EXPECT_FALSE(hand->CanItemTriggerArea(ball, false));
  }
  ActionAreaAttach* slide;
  Animal* friendly;
  ItemDraggable* ball;
  ActionAreaAnimalHandSlot* hand;
};

TEST_F(EmptyHandsTest, HandsStayEmptyOnASlide) {
  Make();
  // The rule refers to the slide by its path, so Make() has to come first.
  auto* rule = stage.AddJson(R"({"name": "Rule", "at": [0, -4], "DropItemsOnAnimal": {"dropItemArea": "/Place/Slide"}})")->Get<DropItemsOnAnimal>();
  rule->Initialize();
  ASSERT_TRUE(slide->ForceTriggerAction(friendly, Vec2{5, 0}));
  EXPECT_EQ(ball->HoldingArea(), hand);  // the ball falls a moment later
  stage.Run(2);
  ExpectDropped();
  // If something is put into the hand nevertheless, it falls, too.
  ASSERT_TRUE(hand->ForceTriggerAction(ball));
  stage.Run(2);
  ExpectDropped();
  // Moving to the floor ends the rule: the hand accepts the ball again and still holds it a second
  // later.
  ASSERT_TRUE(floor->ForceTriggerAction(friendly));
  EXPECT_TRUE(hand->CanItemTriggerArea(ball, false));
  ASSERT_TRUE(hand->ForceTriggerAction(ball));
  stage.Run(1);
  EXPECT_EQ(ball->HoldingArea(), hand);
}

TEST_F(EmptyHandsTest, ArrivingFriendsDropTheirThings) {
  Make<ActionAreaAttachPortalDropItems>(R"("DropItemArea": ["LeftHandArea", "RightHandArea"])");
  ASSERT_TRUE(slide->ForceTriggerAction(friendly));
  stage.Run(2);
  ExpectDropped();
  // Once the friend has left the slide, the hand can hold things again.
  slide->ActionAreaAttach::OnActionInterrupted(friendly);
  EXPECT_TRUE(hand->CanItemTriggerArea(ball, false));
}

TEST_F(EmptyHandsTest, DroppedThingsWithoutAnAreaStayActive) {
  Make<ActionAreaAttachPortalDropItems>();
  // With the floor switched off, no area catches the ball, so its holding area is null, but it
  // must not become inactive.
  floor->ToggleArea(ObjectState::InActive, false);
  ASSERT_TRUE(slide->ForceTriggerAction(friendly));
  stage.Run(1);
  EXPECT_EQ(ball->HoldingArea(), nullptr);
  EXPECT_EQ(ball->CurrentState(), ObjectState::Active);
}

TEST_F(EmptyHandsTest, ABathCleansMuddyFriends) {
  Make<ActionAreaBathSeat>();
  friendly->LetItemMud();
  ASSERT_TRUE(friendly->AnimalVisual()->HaveMud);
  // The mud is gone as soon as the friend sits down, without a step of the stage.
  ASSERT_TRUE(slide->ForceTriggerAction(friendly));
  EXPECT_FALSE(friendly->AnimalVisual()->HaveMud);
}

}  // namespace
}  // namespace QX::Vesk::Core
