#pragma once
#include <vector>

#include "common/behaviours/TAction.h"

namespace QXCommon {

/// An action that runs a list of other actions.
class ActionGroup : public TAction {
  DESCRIBED(ActionGroup, TAction, "QXCommon.ActionGroup")
 public:
  void AddAction(TAction* actionToAdd);  ///< also initialises the action
  void CleanActionsList() { actions.clear(); }

  void InitImplementation() override;
  void ResetImplementation() override;

 protected:
  ActionGroup() = default;
  std::vector<Ref<TAction>> actions;
};

/// Runs its actions one after another. Without any action, it never ends.
class SequenceAction : public ActionGroup {
  NAMED(SequenceAction, ActionGroup, "QXCommon.SequenceAction")
 public:
  void InitImplementation() override;
  void StartActionImplementation() override;
  /// The current action is no longer updated, but its own InterruptAction isn't called.
  void InterruptActionImplementation() override { currentExcuteIndex = -1; }
  void ResetImplementation() override;
  void CustomUpdate() override;

 private:
  int currentExcuteIndex = -1;
};

/// Runs its actions at the same time. It ends one update after the last of them has ended.
class CompositeAction : public ActionGroup {
  NAMED(CompositeAction, ActionGroup, "QXCommon.CompositeAction")
 public:
  void StartActionImplementation() override;
  void CustomUpdate() override;
};

}  // namespace QXCommon
