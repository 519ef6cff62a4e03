#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Listener.h"

namespace QX::Base {

/// One kind of message between modules that don't know each other. The newest handler hears it first. Each kind
/// is a class of its own, reached through the aggregator:
///
///     QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Subscribe(this, &Registry::HandleOnModuleLaunched);
///
/// What a handler throws reaches the publisher. Main thread only.
template <class... Payload>
class QXBaseEventBase {
 public:
  using EventAction = Listener<Payload...>;
  QXBaseEventBase() = default;
  QXBaseEventBase(const QXBaseEventBase&) = delete;

  /// With up to one value a handler is held once, and moves to the end when it comes again; with more it is held,
  /// and called, as often as it came.
  template <class T, class M> void Subscribe(T* object, M method) { Subscribe(EventAction(object, method)); }
  void Subscribe(EventAction action) {
    if constexpr (sizeof...(Payload) <= 1) Unsubscribe(action);
    subscriptions.push_back(std::move(action));
  }
  /// Takes away the first equal handler; none: nothing happens.
  template <class T, class M> void Unsubscribe(T* object, M method) { Unsubscribe(EventAction(object, method)); }
  void Unsubscribe(const EventAction& action) {
    for (auto at = subscriptions.begin(); at != subscriptions.end(); ++at)
      if (*at == action) { subscriptions.erase(at); return; }
  }

  /// Handlers may leave meanwhile; those that come meanwhile hear the next message.
  void Publish(Payload... payload) const {
    for (size_t i = subscriptions.size(); i-- > 0;) {
      if (i >= subscriptions.size()) continue;  // a handler took away several
      const EventAction action = subscriptions[i];
      if (!action.IsLost()) action(payload...);
    }
  }

 private:
  std::vector<EventAction> subscriptions;
};

}  // namespace QX::Base
