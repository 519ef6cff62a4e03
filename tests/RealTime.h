#pragma once
#include <unistd.h>

#include "engine/play/Stage.h"

/// Runs steps until the condition is true. Sleeps in between: game time would otherwise pass so fast that a server's answer comes
/// too late.
template <class Condition> bool RunUntilHeard(engine::Stage& stage, Condition condition, float limit = 10) {
  int steps = 0;
  return stage.RunUntil([&] { return condition() || (usleep(++steps < 60 ? 200 : 10000), condition()); }, limit);
}
