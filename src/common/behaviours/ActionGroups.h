#pragma once
#include <vector>

#include "common/behaviours/TAction.h"

namespace QXCommon {

/// An action that is made of others.
class ActionGroup : public TAction {
  DESCRIBED(ActionGroup, TAction, "QXCommon.ActionGroup")
 public:
  void AddAction(TAction* actionToAdd);  ///< initialises it at once
  void CleanActionsList() { actions.clear(); }

  void InitImplementation() override;
  void ResetImplementation() override;

 protected:
  ActionGroup() = default;
  std::vector<Ref<TAction>> actions;
};

/// Runs its steps one after the other. An empty one never ends.
class SequenceAction : public ActionGroup {
  NAMED(SequenceAction, ActionGroup, "QXCommon.SequenceAction")
 public:
  void InitImplementation() override;
  void StartActionImplementation() override;
  void InterruptActionImplementation() override { currentExcuteIndex = -1; }  ///< the running step is just left
  void ResetImplementation() override;
  void CustomUpdate() override;

 private:
  int currentExcuteIndex = -1;
};

/// Runs its steps side by side, and ends in the update after the last of them has ended.
class CompositeAction : public ActionGroup {
  NAMED(CompositeAction, ActionGroup, "QXCommon.CompositeAction")
 public:
  void StartActionImplementation() override;
  void CustomUpdate() override;
};

}  // namespace QXCommon
