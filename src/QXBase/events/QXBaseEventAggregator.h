#pragma once
#include "QXBase/Single.h"

namespace QX::Base {

/// Gives access to the events through which modules communicate. There is one object of each event class.
class QXBaseEventAggregator {
 public:
  template <class EventClass> static EventClass& GetEvent() { return Single<EventClass>::Get(); }
};

}  // namespace QX::Base
