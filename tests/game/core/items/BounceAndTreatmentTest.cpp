/*
 * Checks two kinds of slots that do more than hold a thing. The trampoline throws its ball in an
 * arc towards a landing line, so those tests step the stage and sample the ball's height and
 * position until the floor holds it. The treatment area places tools beside a sore spot, one of
 * each kind, and triggers the injector when it arrives.
 */
#include "ItemTest.h"
#include "engine/time/Time.h"
#include "game/core/items/FirstAidCenterTreatTool.h"
#include "game/core/items/WrapEffectType.h"
#include "game/core/items/areas/ActionAreaForTreatment.h"
#include "game/core/items/areas/VeskBounceSlot.h"

namespace QX::Vesk::Core {
namespace {

struct BounceTest : ItemTest {
  // The extra fields are pasted in after the bounce height, so they must be empty or begin with a
  // comma. The landing line lies on the floor's upper edge, at y = -3.
  void Make(const std::string& fields) {
    stage.AddJson(R"({"name": "Line", "at": [5, -3], "EdgeCollider2D": {"points": [[0, 0], [0.1, 0]]}})")->SetParent(&place->Owner());
    floor = Area("Floor", {0, -4}, {20, 2});
    slot = Area<VeskBounceSlot>("Trampoline", {0, -3}, {2, 1}, R"("landingAreas": ["/Place/Line"], "bounceHeight": 6)" + fields);
    Open();
    ball = Thing("Ball", {0, 0});
    ASSERT_TRUE(slot->ForceTriggerAction(ball));
  }
  // Samples the height after each step, since the peak lies somewhere within the flight. It also
  // moves the stage on, so later waits count from its end.
  float Highest(float seconds) {
    float y = -100;
    for (float t = 0; t < seconds; t += Time::Step) {
      stage.Step();
      y = std::max(y, ball->Position().y);
    }
    return y;
  }
  VeskBounceSlot* slot;
  ActionAreaAttach* floor;
  ItemDraggable* ball;
};

TEST_F(BounceTest, TheTrampolineThrowsAThingAndIsFreeAgain) {
  Make("");
  // The peak is the trampoline's y of -3 plus the bounce height of 6.
  EXPECT_NEAR(Highest(0.95f), 3, 0.2f);
  EXPECT_TRUE(slot->IsSlotTaken());
  stage.Run(2);
  EXPECT_EQ(ball->HoldingArea(), floor);
  EXPECT_NEAR(ball->Position().x, 5, 0.2f);
  EXPECT_FALSE(slot->IsSlotTaken());
}

TEST_F(BounceTest, TheSecondBounceGoesHalfAsFar) {
  Make(R"(, "secondBounceFactor": 0.5)");
  stage.Run(1.05f);
  // Half of the height is 3, so the second peak is at -3 + 3 = 0. The first bounce went 5 units to
  // the side, so the second adds 2.5 and ends at x = 7.5.
  EXPECT_NEAR(Highest(0.4f), 0, 0.2f);
  stage.Run(2);
  EXPECT_NEAR(ball->Position().x, 7.5f, 0.2f);
  EXPECT_EQ(ball->HoldingArea(), floor);
}

TEST_F(BounceTest, FlyingThingsCanBeCaughtAndLandBeforeSaving) {
  Make("");
  stage.Run(0.5f);
  // A short tap must leave the flight alone, while pressing and dragging catches the ball and
  // frees the slot.
  stage.Tap(At(ball->Position().XY()));
  const Vec2 at = ball->Position().XY();
  stage.Step(2);
  EXPECT_GT(Distance(ball->Position().XY(), at), 0.01f) << "a tap must not stop the flying ball";
  stage.Press(At(ball->Position().XY()));
  stage.MoveTo(At({-6, 3}));
  stage.Run(1);
  ExpectAt(ball, {-6, 3});
  EXPECT_FALSE(slot->IsSlotTaken());
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(ball->HoldingArea(), floor);
  ASSERT_TRUE(slot->ForceTriggerAction(ball));
  stage.Run(0.3f);
  // No stage time passes here, so saving itself must end the flight and put the ball on the floor.
  place->OnScenePreparingSave();
  EXPECT_EQ(ball->HoldingArea(), floor);
}

struct Syringe : ItemDraggable, FirstAidCenterTreatTool {
  NAMED(Syringe, ItemDraggable, "Syringe")
 public:
  // Returns the point where the tool goes, not a difference: a spot at (2, 1) gives (3, 1).
  Vec3 GetTreatOffset(Vec3 target) override { return target + Vec3{1, 0}; }
  Kind TreatToolKind() const override { return Kind::Injector; }
  void OnPistonTap() override { ++injections; }
  int injections = 0;
};
// Inherits the counter, so the test can see that a plaster is never injected.
struct Plaster : Syringe {
  NAMED(Plaster, Syringe, "Plaster")
 public:
  Kind TreatToolKind() const override { return Kind::BandagePatch; }
};

TEST_F(ItemTest, ASoreSpotTakesOneToolOfEachKind) {
  stage.Add("Spot", {2, 1}, &place->Owner());
  auto* spot = Area<ActionAreaForTreatment>("Patient", {2, 1}, {2, 2}, R"("attachPoint": "/Place/Spot")");
  auto* floor = Area("Floor", {0, -4}, {20, 1});
  Open();
  auto* first = Thing<Syringe>("First", {0, 0});
  first->Owner().SetAngle(30);
  ASSERT_TRUE(spot->ForceTriggerAction(first));
  ExpectAt(first, {3, 1});
  EXPECT_NEAR(first->Owner().Angle(), 0, 0.01f);
  EXPECT_EQ(first->injections, 1);

  // The second syringe is refused because its kind is taken, and the ball because it is no
  // treatment tool. The plaster is another kind and still fits.
  EXPECT_FALSE(spot->TriggerAction(Thing<Syringe>("Second", {0, 0}), true));
  EXPECT_FALSE(spot->TriggerAction(Thing("Ball", {0, 0}), true));
  auto* plaster = Thing<Plaster>("Plaster", {0, 0});
  // The plaster must take on the scale of 0.7, but its distance from the spot stays at 1.
  spot->Transform().SetLocalScale({0.7f, 0.7f, 1});
  ASSERT_TRUE(spot->TriggerAction(plaster, true));
  stage.Run(2);
  ExpectAt(plaster, {3, 1});
  EXPECT_NEAR(plaster->Owner().WorldScale().x, 0.7f, 0.01f) << "a small patient needs a small plaster";
  EXPECT_EQ(plaster->injections, 0);

  // Wrapping the plaster makes it leave the patient and fall to the floor.
  plaster->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  stage.Run(2);
  EXPECT_EQ(plaster->HoldingArea(), floor);
}

}  // namespace
}  // namespace QX::Vesk::Core
