/*
 * Turns a name sent by an animation clip into a method call on the registered listeners. Each
 * listener is searched through its own description, so one that doesn't describe such a method is
 * skipped.
 */
#include "game/core/world/AnimationEventRecevier.h"

#include <algorithm>

#include "engine/objects/WiredEvent.h"

namespace QX::Vesk::Core {

void AnimationEventRecevier::Describe(Description& d) {
  Component::Describe(d);
  d("OnAnimationEvent", &AnimationEventRecevier::OnAnimationEvent);
}

void AnimationEventRecevier::AddListener(IAnimationEventListener* listener) {
  if (std::ranges::none_of(listenerList, [&](auto& l) { return l.Get() == listener; })) listenerList.push_back(listener);
}

void AnimationEventRecevier::RemoveListener(IAnimationEventListener* listener) {
  std::erase_if(listenerList, [&](auto& l) { return l.Get() == listener; });
}

void AnimationEventRecevier::OnAnimationEvent(std::string eventName) {
  // The loop runs over a copy, because a called method may add or remove listeners and so
  // invalidate the iterators of listenerList.
  for (auto& listener : std::vector(listenerList)) TryCallFunction(listener, eventName);
}

void AnimationEventRecevier::TryCallFunction(IAnimationEventListener* listener, const std::string& functionName) {
  auto* described = dynamic_cast<Described*>(listener);
  if (!described) return;
  const Method method = FindMethod(*described, functionName);
  // Methods with parameters are passed over, as the clip supplies only a name.
  if (method.call && method.arguments == 0) method.call(method, described, {});
}

}  // namespace QX::Vesk::Core
