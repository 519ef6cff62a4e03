/*
 * Passes a name from an animation clip on to the scene's events: every entry with exactly that
 * name is raised in list order, and an unknown name does nothing.
 */
#include "game/core/world/AnimationActions.h"

namespace QX::Vesk::Core {

void AnimationAction::Describe(Description& d) { d("name", name)("actionEvent", actionEvent); }

void AnimationActions::Describe(Description& d) {
  Component::Describe(d);
  d("events", events)("InvokeAnimationAction", &AnimationActions::InvokeAnimationAction);
}

void AnimationActions::InvokeAnimationAction(std::string name) {
  for (auto& action : events)
    if (action.name == name) action.InvokeAnimationAction();
}

}  // namespace QX::Vesk::Core
