#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Listener.h"

namespace QX::Base {

/// An event through which modules communicate without knowing each other. Each kind of event is a class of its own:
///
///     QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Subscribe(this, &Registry::HandleOnModuleLaunched);
///
/// The handler that subscribed last is called first. Exceptions of a handler reach the publisher. Only for the main thread.
template <class... Payload>
class QXBaseEventBase {
 public:
  using EventAction = Listener<Payload...>;
  QXBaseEventBase() = default;
  QXBaseEventBase(const QXBaseEventBase&) = delete;

  /// Adds a handler. If it was added before, the new subscription replaces the old one. Events with several values keep both
  /// subscriptions, and call the handler twice.
  template <class T, class M> void Subscribe(T* object, M method) { Subscribe(EventAction(object, method)); }
  void Subscribe(EventAction action) {
    if constexpr (sizeof...(Payload) <= 1) Unsubscribe(action);
    subscriptions.push_back(std::move(action));
  }
  /// Removes the oldest subscription of this handler. Does nothing if there is none.
  template <class T, class M> void Unsubscribe(T* object, M method) { Unsubscribe(EventAction(object, method)); }
  void Unsubscribe(const EventAction& action) {
    for (auto at = subscriptions.begin(); at != subscriptions.end(); ++at)
      if (*at == action) { subscriptions.erase(at); return; }
  }

  /// Calls all handlers, the newest first.
  void Publish(Payload... payload) const {
    for (size_t i = subscriptions.size(); i-- > 0;) {
      if (i >= subscriptions.size()) continue;  // handlers have been removed meanwhile
      const EventAction action = subscriptions[i];
      if (!action.IsLost()) action(payload...);
    }
  }

 private:
  std::vector<EventAction> subscriptions;
};

}  // namespace QX::Base
