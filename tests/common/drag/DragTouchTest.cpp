/*
 * Checks which finger drags which thing, and when a drag starts and ends. Touches reach a thing
 * through its raycast receiver, or are handed to it by `ForceStartDragging`. The step in which a
 * drag starts doesn't move the thing yet; it follows from the next step on, which is why some
 * tests add a `Step` after `Press`. Several tests end a touch, a drag or an object at an awkward
 * moment, then move or press a finger again to show that nothing still follows it.
 */
#include <cmath>

#include "DragTest.h"
#include "common/touch/QXInput.h"
#include "engine/platform/Input.h"

namespace QXCommon {
namespace {

// Hands a touch to `drag` from within an input event, so that a test can try to start a drag while
// the touch is ending.
struct Late : Component {
  NAMED(Late, Component, "Late")
 public:
  Ref<QXDrag> drag;
  void Give(QXTouch* touch) { drag->ForceStartDragging({.touch = touch}); }
};

struct DragTouchTest : DragTest {
  DragListener* Listen(QXDrag* drag) {
    auto* listener = stage.Add("Listener")->Add<DragListener>();
    listener->Hear(drag);
    return listener;
  }
  // Makes a hit that contains just the finger's current touch, so a thing can receive it without
  // being under the finger.
  static QXRaycastHit Hit(int finger) { return {.touch = QXInput::GetTouch(finger)}; }
};

TEST_F(DragTouchTest, ThingsFollowTheFingerInTheSameStep) {
  QXDrag* drag = AddThing("Ball", {1, 1});
  auto* heard = Listen(drag);
  stage.Press(At(1.2f, 1.2f));
  EXPECT_EQ(heard->starts, 1);  // the threshold is 0, so no movement is needed
  // Starting the drag doesn't pull the ball to the finger, although that is 0.2 units off its
  // centre.
  ExpectNear(drag->Position(), {1, 1});
  for (Vec3 to : {Vec3{2, 1}, Vec3{-6, 4}, Vec3{0.5f, -3}}) {
    stage.MoveTo(At(to.x, to.y));
    ExpectNear(drag->Position(), to);
  }
  stage.Release();
  // The three moves raise one event each; neither the press nor the release adds one.
  EXPECT_EQ(heard->steps, 3);
  EXPECT_EQ(heard->ends, 1);
  stage.Press(At(4));  // a finger beside the ball doesn't move it
  stage.MoveTo(At(5));
  ExpectNear(drag->Position(), {0.5f, -3});
}

TEST_F(DragTouchTest, ADragStartsBeyondTheThreshold) {
  QXDrag* drag = AddThing("Ball");
  drag->settings.startDistanceThreshold = 0.5f;  // in centimetres: 31.496 pixels on this screen
  stage.Press(At(0));
  stage.MoveTo(At(0) + Vec2{16, 0});
  stage.MoveTo(At(0) + Vec2{1, 0});  // 31 pixels so far, as the way back counts, too
  EXPECT_FALSE(drag->IsDragging());
  // The way is now 16 + 15 + 1 = 32 pixels, more than 31.496, though the finger is just 2 pixels
  // from its start.
  stage.MoveTo(At(0) + Vec2{2, 0});
  EXPECT_TRUE(drag->IsDragging());
  stage.MoveTo(At(3));
  ExpectNear(drag->Position(), {3, 0});
  stage.Release();
  stage.Press(At(3));
  EXPECT_FALSE(drag->IsDragging());  // each touch must pass the threshold again
}

TEST_F(DragTouchTest, TenFingersCanDragTenThings) {
  constexpr int Fingers = 10;
  // The references become empty when their object is destroyed, which the check below relies on
  // for the second ball.
  std::vector<Ref<QXDrag>> drags;
  for (int f = 0; f < Fingers; ++f) {
    drags.push_back(AddThing("Ball", {f * 1.5f - 7, 0}));
    // The balls are 1 unit wide and 1.5 apart, so each finger hits just one. The input is set
    // directly, as all ten fingers must change within a single step.
    Input::Finger(f, TouchPhase::Began, At(f * 1.5f - 7));
  }
  stage.Step();
  for (int step = 1; step <= 8; ++step) {
    auto place = [&](int f) { return Vec3{f * 1.5f - 7, std::sin(step + f * 0.7f) * 4}; };
    for (int f = 0; f < Fingers; ++f) Input::Finger(f, TouchPhase::Moved, At(place(f).x, place(f).y));
    // Comes after the loop so that the finger's last state in this step is `Ended`, not `Moved`.
    if (step == 3) Input::Finger(0, TouchPhase::Ended, At(-7));
    if (step == 5) drags[4]->OnDragging.Add(drags[4].Get(), &QXDrag::ForceStopDragging);  // stops the drag during its own event
    if (step == 7) DestroyNow(&drags[1]->Owner());
    stage.Step();
    for (int f = 0; f < Fingers; ++f) {
      // Ball 0 is released in step 3 and ball 1 destroyed in step 7. Ball 4 still reaches its
      // place in step 5, as its drag is stopped by the event that reports this move.
      const bool held = f == 0 ? step < 3 : f == 1 ? step < 7 : f == 4 ? step <= 5 : true;
      if (held) ExpectNear(drags[f]->Position(), place(f));
      else EXPECT_TRUE(!drags[f] || !drags[f]->IsDragging());
    }
  }
}

TEST_F(DragTouchTest, AThingFollowsItsNewestFinger) {
  QXDrag* drag = AddThing("Plank");
  drag->settings.maxTouches = 2;
  auto* heard = Listen(drag);
  // The plank covers x = -3 to 3, so the three fingers all press on it.
  drag->Get<BoxCollider2D>()->size = {6, 1};
  stage.Press(At(-2), 1);
  stage.Press(At(2), 2);
  stage.Press(At(1), 3);  // a third finger is ignored
  stage.Step();
  ExpectNear(drag->Position(), {2, 0});
  stage.MoveTo(At(3, 1), 2);
  // Moving the older finger has no effect while the newer one is down, but its position counts as
  // soon as that one is lifted.
  stage.MoveTo(At(-3), 1);
  ExpectNear(drag->Position(), {3, 1});
  stage.Release(2);
  ExpectNear(drag->Position(), {-3, 0});
  EXPECT_EQ(heard->ends, 0);
  // Two fingers are down again, and stopping the drag must let go of both. Otherwise the moves to
  // At(5) would pull the plank along.
  stage.Press(At(-3), 2);
  drag->ForceStopDragging();
  EXPECT_EQ(heard->ends, 1);
  stage.MoveTo(At(5), 1);
  stage.MoveTo(At(5), 2);
  ExpectNear(drag->Position(), {-3, 0});
}

TEST_F(DragTouchTest, WithoutAutoStartStopOnlyCodeEndsADrag) {
  QXDrag* drag = AddThing("Animal");
  drag->settings.autoStartStop = false;
  drag->settings.startDistanceThreshold = 0.5f;
  stage.Press(At(0));
  stage.MoveTo(At(2));
  EXPECT_FALSE(drag->IsDragging());
  drag->settings.autoStartStop = true;  // lets fingers start drags; this finger has already moved far enough
  stage.Step();
  EXPECT_TRUE(drag->IsDragging());
  drag->settings.autoStartStop = false;
  stage.Release();
  EXPECT_TRUE(drag->IsDragging());
  // The first call fails because the drag is still running, and the second stop because it has
  // already ended. Both just write to the log.
  drag->StartDragging();
  drag->StopDragging();
  drag->StopDragging();
  EXPECT_EQ(stage.TakeLog(), (std::vector<std::string>{"You are already dragging this object.",
                                                       "This object is not being dragged."}));
}

struct OffsetReader : Component {
  NAMED(OffsetReader, Component, "OffsetReader")
 public:
  Vec2 atEnd;
  // Must read the offset during the event, as it is back to zero once the drag has ended.
  void Read(QXDrag* drag) { atEnd = drag->initialOffset; }
};

TEST_F(DragTouchTest, AThingCanKeepItsOffsetFromTheFinger) {
  QXDrag* drag = AddThing("Cup");
  drag->settings.keepInitialTouchScreenOffset = true;
  auto* reader = stage.Add("Reader")->Add<OffsetReader>();
  drag->OnDragEnd.Add(reader, &OffsetReader::Read);
  stage.Press(At(0.4f, 0.4f));
  stage.MoveTo(At(2.4f, 1.4f));
  ExpectNear(drag->Position(), {2, 1});
  stage.Release();
  // The offset leads from the finger to the thing, in pixels. The view is 10 units or 720 pixels
  // high, so 0.4 units are 0.4 * 72 = 28.8 pixels.
  EXPECT_NEAR(reader->atEnd.x, -28.8f, 0.1f);
  EXPECT_EQ(drag->initialOffset, Vec2());
  drag->settings.keepInitialTouchScreenOffset = false;
  drag->settings.customPivot = {true, {0, 1}};  // the finger holds this point of the thing, also when it is turned
  drag->Owner().SetAngle(90);
  stage.Press(At(2, 1));
  stage.Step();
  // Turned by 90 degrees, the pivot {0, 1} points to {-1, 0}. The finger at {2, 1} holds it there,
  // so the centre is at {2, 1} - {-1, 0} = {3, 1}.
  ExpectNear(drag->Position(), {3, 1});
}

TEST_F(DragTouchTest, ATouchCanBeHandedToAnotherThing) {
  QXDrag* drag = AddThing("Apple", {3, 3});
  stage.Press(At(0));
  drag->ForceStartDragging(Hit(0));
  drag->Get<QXRaycastReceiver>()->OnReceiverTouch(Hit(0));  // the same touch again changes nothing
  stage.MoveTo(At(1));
  stage.MoveTo(At(2));
  ExpectNear(drag->Position(), {2, 0});
  stage.Release();
  EXPECT_FALSE(drag->IsDragging());
  stage.Press(At(5));  // reuses the QXTouch object, but must not drag the apple
  ExpectNear(drag->Position(), {2, 0});
  QXInput::Instance().DisableInput();
  QXInput::Instance().EnableInput();
  stage.Release();

  // A touch that is just ending can't start a drag, or the drag would never end.
  auto* late = stage.Add("Late")->Add<Late>();
  late->drag = drag;
  // From here on, the apple is offered each touch as it ends.
  QXInput::Instance().OnTouchUp.Add(late, &Late::Give);
  stage.Press(At(-5));
  stage.Release();
  // If the ended touch had started a drag, the apple would now jump to this finger.
  stage.Press(At(-4));
  stage.Step();
  ExpectNear(drag->Position(), {2, 0});
  QXInput::Instance().DisableInput();  // ends the touch early
  QXInput::Instance().EnableInput();
  stage.Release();
  stage.Press(At(-3));
  stage.Step();
  ExpectNear(drag->Position(), {2, 0});
}

TEST_F(DragTouchTest, ADisabledThingWaitsUntilItIsEnabled) {
  QXDrag* drag = AddThing("Door");
  drag->SetEnabled(false);
  stage.Press(At(0));
  stage.MoveTo(At(2));
  ExpectNear(drag->Position(), {0, 0});
  drag->SetEnabled(true);
  // The finger went down on the door and moved on while the door was disabled. The door takes up
  // that touch now and moves to where the finger is.
  stage.Step(2);
  ExpectNear(drag->Position(), {2, 0});
  QXInput::Instance().DisableInput();
  EXPECT_FALSE(drag->IsDragging());
}

TEST_F(DragTouchTest, AThingThatWasNeverActiveTakesNoFinger) {
  SceneObject* shelf = stage.Add("Shelf");
  // Must happen before the toy is added, so that the toy is never active.
  shelf->SetActive(false);
  auto* drag = stage.Add("Toy", {}, shelf)->Add<QXDrag2D>();
  drag->SetMode(QXDragModeType::RotateTransform);
  stage.Press(At(0));
  drag->ForceStartDragging(Hit(0));
  drag->StartDragging();
  EXPECT_EQ(stage.TakeLog().size(), 2);
  DestroyNow(shelf);
  stage.Step(2);  // the finger must not reach the destroyed object
}

// Throws from an event, to show that the failure doesn't reach the code that raised it.
struct Clumsy : Component {
  NAMED(Clumsy, Component, "Clumsy")
 public:
  void Fail(QXDrag*) { throw std::runtime_error("dropped it"); }
};

TEST_F(DragTouchTest, AFailingListenerDoesNotKeepOthersDragged) {
  QXDrag *first = AddThing("Cup"), *second = AddThing("Saucer", {3, 0});
  first->OnDragEnd.Add(stage.Add("Hand")->Add<Clumsy>(), &Clumsy::Fail);
  stage.Press(At(0));
  // One finger now drags both things, so the release has to end the second drag although the first
  // one's listener throws.
  second->ForceStartDragging(Hit(0));
  stage.MoveTo(At(1));
  EXPECT_TRUE(first->IsDragging() && second->IsDragging());
  stage.Release();
  EXPECT_FALSE(first->IsDragging() || second->IsDragging());
  EXPECT_EQ(stage.TakeLog().size(), 1);
}

TEST_F(DragTouchTest, MissingPartsAreLogged) {
  stage.Add("Bare")->Add<QXDrag2D>();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"Please specify raycast receiver for Bare"});
  QXDrag2D* drag = AddThing("Ball");
  // The ball has no body, so the mode must stay as it was, with an entry in the log.
  drag->SetMode(QXDragModeType::MovePhysics);
  EXPECT_EQ(drag->settings.dragModeType, QXDragModeType::MoveTransform);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"To enable DragModePhysics, gameobject Ball needs a rigidbody2D component"});
  // Without a plane there is nothing to drag on: the ball stays where it is, and this is logged
  // once.
  drag->dragAreaController.fallbackPlane = nullptr;
  stage.Press(At(0));
  stage.MoveTo(At(2));
  ExpectNear(drag->Position(), {0, 0});
  EXPECT_EQ(stage.TakeLog().size(), 1);
  // The finger is still down at x = 2, so a single step with the new plane is enough to get there.
  drag->InstantiateDragPlane();
  stage.Step();
  ExpectNear(drag->Position(), {2, 0});
}

}  // namespace
}  // namespace QXCommon
