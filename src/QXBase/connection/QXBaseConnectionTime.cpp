/*
 * Adds up finished measurements and the running one, and cuts the sum down to whole seconds.
 */
#include "QXBase/connection/QXBaseConnectionTime.h"

#include "engine/time/Time.h"

namespace QX::Base {

QXBaseConnectionTime::~QXBaseConnectionTime() {
  if (instance == this) instance = nullptr;
}

void QXBaseConnectionTime::Initialize() {
  instance = this;
  started = -1;
  elapsed = 0;
}

double QXBaseConnectionTime::Running() const { return started < 0 ? 0 : Time::Real() - started; }
int QXBaseConnectionTime::ConnectionDuration() const { return static_cast<int>(elapsed + Running()); }

void QXBaseConnectionTime::StartTrackingConnection() {
  if (started < 0) started = Time::Real();
}
// Adds the running time before clearing `started`, which Running needs. Without a running
// measurement, it adds 0.
void QXBaseConnectionTime::StopTrackingConnection() {
  elapsed += Running();
  started = -1;
}

}  // namespace QX::Base
