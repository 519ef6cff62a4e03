#pragma once
#include "QXBase/Single.h"

namespace QX::Base {

/// Keeps the one instance of each kind of event for the whole run.
class QXBaseEventAggregator {
 public:
  template <class EventClass> static EventClass& GetEvent() { return Single<EventClass>::Get(); }
};

}  // namespace QX::Base
