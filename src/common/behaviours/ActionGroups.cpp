/*
 * Runs lists of actions as if each list were one action, either in sequence or all together. A
 * group passes initialising and resetting on to its members, and its CustomUpdate drives them and
 * calls ActionEnd when they are done. Empty references in a list are skipped.
 */
#include "common/behaviours/ActionGroups.h"

namespace QXCommon {

void ActionGroup::Describe(Description& d) {
  TAction::Describe(d);
  d("actions", actions);
}

// The action must not be null here, as it is initialised before it joins the list.
void ActionGroup::AddAction(TAction* actionToAdd) {
  actionToAdd->Init();
  actions.push_back(actionToAdd);
}

// These loop over a copy of the list, as an action may add others to its own group.
void ActionGroup::InitImplementation() {
  for (auto& action : std::vector(actions)) if (action) action->Init();
}
void ActionGroup::ResetImplementation() {
  for (auto& action : std::vector(actions)) if (action) action->Reset();
}

void SequenceAction::InitImplementation() {
  ActionGroup::InitImplementation();
  currentExcuteIndex = -1;
}

void SequenceAction::ResetImplementation() {
  ActionGroup::ResetImplementation();
  currentExcuteIndex = -1;
}

void SequenceAction::StartActionImplementation() {
  currentExcuteIndex = 0;
  if (!actions.empty() && actions.front()) actions.front()->StartAction();
}

void SequenceAction::CustomUpdate() {
  const auto isOver = [this] { return currentExcuteIndex >= static_cast<int>(actions.size()); };
  // An index of -1 means not started or interrupted.
  if (currentExcuteIndex < 0 || isOver()) return;
  // Keeps its own reference, as the update may change the list. With two actions the index goes
  // from 0 to 1 to 2, and 2 equals the size, so the group ends.
  const Ref<TAction> current = actions[currentExcuteIndex];
  if (current) current->CustomUpdate();
  if (current && !current->IsActionEnd()) return;
  ++currentExcuteIndex;
  if (isOver()) ActionEnd();
  else if (actions[currentExcuteIndex]) actions[currentExcuteIndex]->StartAction();
}

void CompositeAction::StartActionImplementation() {
  for (auto& action : std::vector(actions)) if (action) action->StartAction();
}

void CompositeAction::CustomUpdate() {
  bool updated = false;
  for (auto& action : std::vector(actions)) {
    if (!action || action->IsActionEnd()) continue;
    action->CustomUpdate();
    updated = true;
  }
  // In the update in which the last action ends, `updated` is still true, so the group ends in the
  // next one. A group without actions ends in its first update.
  if (!updated && !IsActionEnd()) ActionEnd();
}

}  // namespace QXCommon
