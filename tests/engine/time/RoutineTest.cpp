/*
 * Tests coroutines and delayed calls that belong to a component. The routines of Teller write
 * words into the shared string `notes`, and each test compares that text to see what ran, in which
 * order and in which step. TakeNotes() also empties the string, so each check covers only what
 * happened since the last one. Most tests start a routine, advance the stage by whole steps and
 * then read the notes.
 */
#include "engine/time/Routine.h"

#include <gtest/gtest.h>

#include <stdexcept>

#include "engine/play/Stage.h"
#include "engine/time/Time.h"

using namespace engine;

namespace {

std::string notes;
std::string TakeNotes() { return std::exchange(notes, {}); }

/// Notes when a routine's local variables are destroyed.
struct Local {
  // Shows when a coroutine's frame is released, whether it ran to its end, was stopped or failed.
  ~Local() { notes += "freed "; }
};

class Teller : public Component {
  NAMED(Teller, Component, "Teller")
 public:
  std::function<void()> nextUpdate;
  // The function is taken out before it is called, so it runs once, and it may set another one for
  // the next update.
  void Update() override { if (auto f = std::exchange(nextUpdate, nullptr)) f(); }

  // Never ends by itself. A number is noted before each wait, so the highest number tells how many
  // waits are over.
  Routine Count(std::function<Wait()> wait) {
    for (int i = 0;; ++i) {
      notes += std::to_string(i) + " ";
      co_await wait();
    }
  }
  Routine Once(std::function<Wait()> wait) {
    co_await wait();
    notes += "done ";
  }
  // Calls itself down to depth 0, which is the only level that waits for a frame or throws. With
  // depth 1 the notes are "in1 in0 ", then "out0 out1 ". After an exception neither "out" is
  // noted.
  Routine Inner(int depth, bool fails) {
    notes += "in" + std::to_string(depth) + " ";
    if (depth) co_await Inner(depth - 1, fails);
    else co_await NextFrame();
    if (fails && !depth) throw std::runtime_error("oops");
    notes += "out" + std::to_string(depth) + " ";
  }
  Routine Outer(bool fails) {
    Local local;
    co_await Inner(1, fails);
    for (int i = 0; i < 100000; ++i) co_await Nothing();  // must not overflow the stack
    notes += "end ";
  }
  Routine Nothing() { co_return; }
  // Calls `how` while the routine itself is running. The code up to the next co_await still runs,
  // so "rest" is noted, but the routine must not come back from that wait.
  Routine SwitchOff(std::function<void()> how) {
    Local local;
    co_await NextFrame();
    how();
    notes += "rest ";
    co_await NextFrame();
    notes += "never ";
  }
  virtual void Ring() { notes += "ring "; }
  void Tick() { notes += "tick "; }
  void Again() {
    // Notes "free" if the call that is just running no longer counts as pending. Only then can it
    // schedule itself again.
    notes += IsCallPending(&Teller::Again) ? "pending " : "free ";
    CallLater(&Teller::Again, 0);
  }
};
class LoudTeller : public Teller {
  NAMED(LoudTeller, Teller, "LoudTeller")
 public:
  void Ring() override { notes += "RING "; }
};

class RoutineTest : public testing::Test {
 protected:
  RoutineTest() { notes.clear(); }
  Stage stage;
  SceneObject* home = stage.Add("Home");
  // The object is a LoudTeller behind a Teller pointer, which the tests of virtual methods and of
  // the logged class name rely on.
  Teller* teller = home->Add<LoudTeller>();
};

}  // namespace

TEST_F(RoutineTest, EachWaitTakesItsNumberOfSteps) {
  // The condition of the "until" case returns the old value and sets the flag, so it is false at
  // first and true when asked again, one step later.
  bool flag = false;
  const struct { const char* name; std::function<Wait()> wait; int steps; } cases[] = {
      {"next frame", [] { return NextFrame(); }, 1},   {"frames", [] { return Frames(3); }, 3},
      {"no frames", [] { return Frames(0); }, 0},      {"no time", [] { return Seconds(0); }, 1},
      {"seconds", [] { return Seconds(0.5f); }, 30},   {"real seconds", [] { return RealSeconds(0.1f); }, 6},
      {"already true", [] { return Until([] { return true; }); }, 0},
      {"until", [&] { return Until([&] { return std::exchange(flag, true); }); }, 1},
  };
  for (auto& c : cases) {
    RoutineHandle routine;
    // Starts the routine during a step. This step must not count for the wait.
    teller->nextUpdate = [&] {
        routine = teller->StartRoutine(teller->Once(c.wait));
    };
    stage.Step();
    // The routine must still run before each of the counted steps and be over right after the
    // last. With 0 steps it has already ended within the step that started it.
    for (int i = 0; i < c.steps; ++i, stage.Step()) EXPECT_TRUE(routine.Running()) << c.name << " " << i;
    EXPECT_FALSE(routine.Running()) << c.name;
    EXPECT_EQ(TakeNotes(), "done ") << c.name;
  }
}

TEST_F(RoutineTest, EndOfFrameIsReachedOnceInEachStep) {
  teller->nextUpdate = [&] {
    teller->StartRoutine(teller->Count([] { return EndOfFrame(); }));
  };
  stage.Step();
  // The routine starts during Update, so the end of the same step already completes its first
  // wait. The second wait lasts until the end of the next step.
  EXPECT_EQ(TakeNotes(), "0 1 ");
  stage.Step();
  EXPECT_EQ(TakeNotes(), "2 ");
}

TEST_F(RoutineTest, TimeScaleZeroOnlyStopsGameTime) {
  Time::SetScale(0);
  teller->StartRoutine(teller->Once([] { return Seconds(0.1f); }));
  stage.Run(1);
  EXPECT_EQ(TakeNotes(), "");
  teller->StartRoutine(teller->Once([] { return RealSeconds(0.1f); }));
  stage.Run(0.2f);
  EXPECT_EQ(TakeNotes(), "done ");
}

TEST_F(RoutineTest, RoutinesCanWaitForOtherRoutines) {
  teller->StartRoutine(teller->Outer(false));
  // StartRoutine() runs the routine at once up to its first real wait, before any step.
  EXPECT_EQ(TakeNotes(), "in1 in0 ");
  stage.Step();
  EXPECT_EQ(TakeNotes(), "out0 out1 end freed ");

  RoutineHandle failing = teller->StartRoutine(teller->Outer(true));
  stage.Step();
  // The exception passes through Inner and Outer. "end" is missing, but the local variable is
  // still destroyed.
  EXPECT_EQ(TakeNotes(), "in1 in0 freed ");
  EXPECT_FALSE(failing.Running());
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"/Home: LoudTeller.routine: oops"});
}

TEST_F(RoutineTest, RoutinesEndWhenStoppedOrDeactivated) {
  RoutineHandle handle;
  const struct { const char* name; std::function<void()> how; } cases[] = {
      {"RoutineHandle::Stop", [&] { handle.Stop(); }},
      {"StopRoutines", [&] { teller->StopRoutines(); }},
      {"deactivation", [&] { home->SetActive(false); }},
      {"destruction", [&] { DestroyNow(home); }},
  };
  // Each way of stopping is tried from within the running routine and from outside while it waits.
  for (bool within : {true, false})
    for (auto& c : cases) {
      // The previous case may have deactivated or destroyed the object, so each one gets a new
      // one.
      home = stage.Add("Home");
      teller = home->Add<Teller>();
      handle = teller->StartRoutine(teller->SwitchOff([&] { if (within) c.how(); }));
      // Disabling the component alone must not stop its routines: "rest" is still noted in the
      // next step.
      teller->SetEnabled(false);
      stage.Step();
      if (!within) c.how();  // stops the waiting routine, and destroys its variables immediately
      EXPECT_EQ(TakeNotes(), "rest freed ") << c.name;
      EXPECT_FALSE(handle.Running()) << c.name;
      stage.Step(3);
      EXPECT_EQ(TakeNotes(), "") << c.name;
    }
  home = stage.Add("Home");
  teller = home->Add<Teller>();
  home->SetActive(false);
  // On an inactive object neither routines nor delayed calls start, and activating it later
  // doesn't make up for them.
  EXPECT_FALSE(teller->StartRoutine(teller->Count([] { return NextFrame(); })).Running());
  teller->CallLater(&Teller::Tick, 0);
  home->SetActive(true);
  stage.Step(2);
  EXPECT_EQ(TakeNotes(), "");
}

TEST_F(RoutineTest, DelayedCallsCanRepeatAndBeCancelled) {
  teller->nextUpdate = [&] {
    teller->CallLater(&Teller::Tick, 0);
  };
  stage.Step();
  // A call with a delay of 0 that is made during a step waits for the next step.
  EXPECT_EQ(TakeNotes(), "");
  stage.Step();
  EXPECT_EQ(TakeNotes(), "tick ");

  teller->CallLater(&Teller::Tick, 0.5f, 0.25f);
  stage.Run(1);
  // The calls come after 0.5, 0.75 and 1 second.
  EXPECT_EQ(TakeNotes(), "tick tick tick ");
  teller->CancelCall(&Teller::Tick);
  stage.Run(1);
  EXPECT_EQ(TakeNotes(), "");

  // A virtual method and its override count as the same method. The override is called.
  teller->CallLater(&Teller::Ring, 0.1f);
  EXPECT_TRUE(teller->IsCallPending(&LoudTeller::Ring));
  EXPECT_FALSE(teller->IsCallPending(&Teller::Tick));
  stage.Run(0.1f);
  EXPECT_EQ(TakeNotes(), "RING ");
  teller->CallLater(&LoudTeller::Ring, 0.1f);
  teller->CancelCall(&Teller::Ring);
  stage.Run(0.2f);
  EXPECT_EQ(TakeNotes(), "");

  teller->Again();
  stage.Step(2);
  // One note comes from the direct call and one from each of the two steps, as each call schedules
  // the next.
  EXPECT_EQ(TakeNotes(), "free free free ");
  teller->CallLater(&Teller::Tick, 1);
  // Deactivation drops the pending calls, and activating the object again doesn't bring them back.
  home->SetActive(false);
  home->SetActive(true);
  stage.Run(2);
  EXPECT_EQ(TakeNotes(), "");
}
