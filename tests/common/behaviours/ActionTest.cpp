/*
 * Checks how groups of actions start, update and end their members. Each Step writes "+" and its
 * name to the shared diary when it starts and "-" and its name when it ends, and Run adds "|"
 * after each update. The diary thus shows in which update something happened.
 */
#include <gtest/gtest.h>

#include "common/Module.h"
#include "common/behaviours/ActionGroups.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

std::string diary;

/// An action that takes `length` updates.
class Step : public TAction {
  NAMED(Step, TAction, "Step")
 public:
  std::string name;
  int length = 1, done = 0;
  // Setting done back to 0 lets the same action run again with its full length, as the repeated
  // sequence needs.
  void StartActionImplementation() override { diary += "+" + name; done = 0; }
  void ActionEndImplementation() override { diary += "-" + name; }
  void CustomUpdate() override { if (++done == length) ActionEnd(); }
};

struct ActionTest : testing::Test {
  ActionTest() { diary.clear(); }
  template <class T> T* Group(std::initializer_list<std::pair<const char*, int>> steps) {
    auto* group = stage.Add("Group")->Add<T>();
    for (auto& [name, length] : steps) {
      auto* step = stage.Add(name)->template Add<Step>();
      step->name = name;
      step->length = length;
      group->AddAction(step);
    }
    // Init comes after the last action has been added.
    group->Init();
    return group;
  }
  /// Returns the number of updates until the action ends, or 99 if it doesn't.
  static int Run(TAction* action) {
    action->StartAction();
    for (int i = 1; i < 20; ++i) {
      action->CustomUpdate();
      diary += "|";
      if (action->IsActionEnd()) return i;
    }
    return 99;
  }
  Stage stage;
};

TEST_F(ActionTest, ASequenceRunsItsActionsInOrder) {
  auto* steps = Group<SequenceAction>({{"a", 1}, {"b", 2}, {"c", 1}});
  EXPECT_EQ(Run(steps), 4);
  // Starting a isn't an update. Update 1 ends a and starts b at once, update 2 only advances b,
  // update 3 ends b and starts c, and update 4 ends c and the sequence with it.
  EXPECT_EQ(diary, "+a-a+b||-b+c|-c|");
  steps->Reset();
  EXPECT_EQ(Run(steps), 4);
  // An empty sequence doesn't end by itself, unlike an empty composite, which ends at its first
  // update.
  EXPECT_EQ(Run(Group<SequenceAction>({})), 99);
  // An interrupted sequence neither updates nor ends its current action.
  diary.clear();
  steps->Reset();
  steps->StartAction();
  steps->InterruptAction();
  EXPECT_EQ(diary, "+a");
  EXPECT_TRUE(steps->IsActionEnd());
  steps->CustomUpdate();
  EXPECT_EQ(diary, "+a");
}

TEST_F(ActionTest, ACompositeRunsItsActionsTogether) {
  EXPECT_EQ(Run(Group<CompositeAction>({{"a", 3}, {"b", 1}})), 4);
  // The composite ends one update after its longest action: a ends in update 3, and update 4 finds
  // nothing left to do.
  EXPECT_EQ(diary, "+a+b-b||-a||");
  EXPECT_EQ(Run(Group<CompositeAction>({})), 1);
}

}  // namespace
}  // namespace QXCommon
