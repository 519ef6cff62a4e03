#pragma once
#include "common/Prelude.h"
#include "engine/time/Time.h"

namespace QXCommon {

/// Measures the real seconds since it was created or reset.
class StopWatch {
 public:
  void Reset() { lastTime = Time::Real(); }
  float GetTime() const { return static_cast<float>(Time::Real() - lastTime); }

 private:
  double lastTime = Time::Real();
};

}  // namespace QXCommon
