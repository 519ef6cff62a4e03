/*
 * Records the calls that components get from the engine and compares them with the expected lists.
 * `Add` puts a Diary on a new object, `Step` runs frames, and `Diary::Take` returns the lines so
 * far and empties them, so a test often calls it just to drop the lines of its preparation. To act
 * in the middle of a frame, a test sets `onCall`, which runs inside the noted call. A frame goes
 * through FixedUpdate, Update and LateUpdate, and then destroys what was marked.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <stdexcept>

#include "Diary.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

using Lines = std::vector<std::string>;

class LifeCycleTest : public testing::Test {
 protected:
  Diary* Add(const std::string& name, SceneObject* parent = nullptr) { return stage.Add(name, {}, parent)->Add<Diary>(); }
  Stage stage;
  // Must be declared after `stage`. It is then destroyed first and clears `onCall`, so no function
  // that refers to variables of the finished test can run while the stage is taken down.
  Diary::Session session;
};

TEST_F(LifeCycleTest, ComponentsGetTheirCallsInOrder) {
  Diary* a = Add("a");
  EXPECT_EQ(Diary::Take(), (Lines{"a.Awake", "a.OnEnable"}));
  // In its first step a component gets Start but no FixedUpdate, which begins with the second
  // step.
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.Start", "a.Update", "a.LateUpdate"}));
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "a.Update", "a.LateUpdate"}));
  a->SetEnabled(false);
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.OnDisable"}));
  // A component is only active if it is enabled and its object is active. While one of these is
  // off, switching the other makes no call.
  a->Owner().SetActive(false);
  a->SetEnabled(true);
  stage.Step();
  EXPECT_EQ(Diary::Take(), Lines{});
  a->Owner().SetActive(true);
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.OnEnable", "a.FixedUpdate", "a.Update", "a.LateUpdate"}));
  // Destroy only marks the component. It still takes part in the next step and gets its last calls
  // at the end of it.
  Destroy(a);
  EXPECT_EQ(Diary::Take(), Lines{});
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "a.Update", "a.LateUpdate", "a.OnDisable", "a.OnDestroy"}));
}

TEST_F(LifeCycleTest, InactiveObjectsAwakeWhenFirstActivated) {
  SceneObject* parent = stage.Add("parent");
  parent->SetActive(false);
  SceneObject* child = stage.Add("child", {}, parent);
  Diary* diary = child->Add<Diary>();
  stage.Step();
  EXPECT_EQ(Diary::Take(), Lines{});
  Diary::onCall = [&](Diary& d, const std::string& call) {
    if (call == "Awake") EXPECT_TRUE(d.Owner().IsActive());
  };
  // Awake was put off while the parent was inactive. It follows right here, without waiting for a
  // step.
  parent->SetActive(true);
  EXPECT_EQ(Diary::Take(), (Lines{"child.Awake", "child.OnEnable"}));
  EXPECT_TRUE(diary->IsActive());
  // A component that has never been awake gets no OnDestroy.
  SceneObject* other = stage.Add("other");
  other->SetActive(false);
  other->Add<Diary>();
  DestroyNow(other);
  EXPECT_EQ(Diary::Take(), Lines{});
}

TEST_F(LifeCycleTest, AwakeMayDeactivateItsObject) {
  Diary::onCall = [](Diary& d, const std::string& call) { if (call == "Awake") d.Owner().SetActive(false); };
  // Awake switches the object off, so OnEnable is left out. As Awake isn't repeated, the object
  // stays active when it is activated below.
  Diary* a = Add("a");
  stage.Step();
  EXPECT_EQ(Diary::Take(), Lines{"a.Awake"});
  a->Owner().SetActive(true);
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.OnEnable", "a.Start", "a.Update", "a.LateUpdate"}));
}

TEST_F(LifeCycleTest, NewComponentsStartInTheNextStep) {
  Add("a");
  stage.Step();
  Diary::Take();
  Diary::onCall = [&](Diary& d, const std::string& call) {
    if (d.Name() == "a" && call == "Update") Diary::onCall = nullptr, Add("b");
  };
  stage.Step();
  // `b` awakes right inside the Update of `a`, but gets no LateUpdate in this step. In the next
  // one, its Start comes after FixedUpdate and before the first Update.
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "a.Update", "b.Awake", "b.OnEnable", "a.LateUpdate"}));
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "b.Start", "a.Update", "b.Update", "a.LateUpdate", "b.LateUpdate"}));
}

TEST_F(LifeCycleTest, DisablingAndEnablingKeepsTheOrderOfUpdates) {
  Diary* a = Add("a");
  Add("b");
  stage.Step();
  Diary::Take();
  Diary::onCall = [&](Diary& d, const std::string& call) {
    // If enabling `a` again put it at the end of the list, the next step would call `b` first.
    if (d.Name() == "b" && call == "Update") a->SetEnabled(false), a->SetEnabled(true);
  };
  stage.Step();
  Diary::onCall = nullptr;
  Diary::Take();
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "b.FixedUpdate", "a.Update", "b.Update", "a.LateUpdate", "b.LateUpdate"}));
}

struct Early : Diary {
  NAMED(Early, Diary, "Test.Early")
 public:
  static constexpr int updateOrder = -10;
};

TEST_F(LifeCycleTest, LowerUpdateOrderGoesFirst) {
  Add("a");
  // Added after `a`, but it goes first in each of the three phases.
  stage.Add("early")->Add<Early>();
  stage.Step();
  Diary::Take();
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"early.FixedUpdate", "a.FixedUpdate", "early.Update", "a.Update", "early.LateUpdate", "a.LateUpdate"}));
}

TEST_F(LifeCycleTest, AnExceptionIsLoggedAndOtherComponentsStillRun) {
  Add("b", stage.Add("a"));
  Add("c");
  Diary::onCall = [](Diary& d, const std::string& call) {
    // The exception ends this one call. `c` comes later in the order, so its LateUpdate shows that
    // the frame went on.
    if (d.Name() == "b" && call == "Update") throw std::runtime_error("oh");
  };
  stage.Step();
  EXPECT_EQ(Diary::Take().back(), "c.LateUpdate");
  EXPECT_EQ(stage.TakeLog(), Lines{"/a/b: Diary.Update: oh"});
}

TEST_F(LifeCycleTest, OnFocusIsOnlyCalledWhenFocusChanges) {
  Add("a");
  stage.Step();
  Diary::Take();
  // The loop already has the focus, so this adds no call to the usual three of a step.
  Loop::SetFocused(true);
  stage.Step();
  EXPECT_EQ(Diary::Take().size(), 3u);
  Loop::SetFocused(false);
  stage.Step();
  EXPECT_EQ(Diary::Take().front(), "a.Blur");
}

// Destruction

TEST_F(LifeCycleTest, DestroyedObjectsStayUntilTheFrameEnds) {
  Diary* a = Add("a");
  Diary* b = Add("b", &a->Owner());
  const Ref<Diary> ref = b;
  stage.Step();
  Diary::Take();
  Diary::onCall = [&](Diary& d, const std::string& call) {
    if (&d != a || call != "Update") return;
    // This marks `b`, too, as it is below `a`. From here on, references and searches treat both as
    // gone, although they get the remaining calls of this frame.
    Destroy(&a->Owner());
    EXPECT_FALSE(ref);
    EXPECT_TRUE(ref.Lost());
    EXPECT_EQ(ref->Name(), "b");  // the object can still be used in this frame
    EXPECT_EQ(a->Owner().Get<Diary>(), nullptr);
    EXPECT_EQ(Scenes::FindObject("a"), nullptr);
  };
  stage.Step();
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "b.FixedUpdate", "a.Update", "b.Update", "a.LateUpdate", "b.LateUpdate",
                                  "a.OnDisable", "b.OnDisable", "a.OnDestroy", "b.OnDestroy"}));
  // Now the object is really gone, and the reference throws instead of leading to freed memory.
  EXPECT_THROW(ref->Name(), std::runtime_error);
}

TEST_F(LifeCycleTest, AComponentMayImmediatelyDestroyItsObject) {
  Diary* a = Add("a");
  Add("b", &a->Owner());
  stage.Step();
  Diary::Take();
  std::string after;
  Diary::onCall = [&](Diary& d, const std::string& call) {
    if (&d != a || call != "Update") return;
    DestroyNow(&d.Owner());
    // The second call must do nothing, so OnDisable and OnDestroy come once for each component.
    // `b` gets no Update, because it is destroyed before its turn.
    DestroyNow(&d.Owner());
    EXPECT_FALSE(d.Exists());
    after = d.Name();  // the object's memory isn't freed yet
  };
  stage.Step();
  EXPECT_EQ(after, "a");
  EXPECT_EQ(Diary::Take(), (Lines{"a.FixedUpdate", "b.FixedUpdate", "a.Update", "a.OnDisable", "b.OnDisable", "a.OnDestroy", "b.OnDestroy"}));
  EXPECT_TRUE(Scenes::Roots().empty());
}

TEST_F(LifeCycleTest, OnDestroyMayDestroyAndMoveOtherObjects) {
  Diary* a = Add("a");
  Diary* b = Add("b", &a->Owner());
  Diary* c = Add("c", &a->Owner());
  SceneObject* outside = stage.Add("outside");
  Diary* late = nullptr;
  Diary::onCall = [&](Diary& d, const std::string& call) {
    if (call != "OnDestroy") return;
    if (&d == a) {
      DestroyNow(c);                          // a component in the tree that is being destroyed
      Destroy(&b->Owner());
      b->Owner().SetParent(outside);          // too late: `b` is destroyed all the same
      // This Diary would also note "a.OnDestroy", as it has the same name. The count of one below
      // shows that it gets no such call.
      a->Owner().Add<Diary>();
      late = Add("late");
      late->Owner().SetParent(&a->Owner());   // moves into the tree that is being destroyed, and is destroyed, too
    }
  };
  DestroyNow(&a->Owner());
  // Gives objects that were only marked the time to go, and would bring a second OnDestroy to
  // light.
  stage.Step(2);
  const auto lines = Diary::Take();
  for (auto* line : {"a.OnDestroy", "b.OnDestroy", "c.OnDestroy", "late.OnDestroy"})
    EXPECT_EQ(std::ranges::count(lines, line), 1) << line;
  EXPECT_EQ(outside->ChildCount(), 0);
  EXPECT_TRUE(stage.TakeLog().empty());
}

TEST_F(LifeCycleTest, AChildCannotEscapeFromADestroyedParent) {
  SceneObject* parent = stage.Add("parent");
  Diary* child = Add("child", parent);
  Destroy(parent);
  // Destroy has marked the whole tree, so moving the child out of it afterwards doesn't save it.
  child->Owner().SetParent(nullptr);
  stage.Step();
  EXPECT_EQ(Diary::Take().back(), "child.OnDestroy");
  EXPECT_TRUE(Scenes::Roots().empty());
}

}  // namespace
}  // namespace engine
