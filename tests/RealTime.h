#pragma once
#include <unistd.h>

#include "engine/play/Stage.h"

/// Waits for what comes from another thread or a server. Game time runs slowly while a busy machine lets it wait, or the
/// game would take a line for dead that has only had milliseconds.
template <class Condition> bool RunUntilHeard(engine::Stage& stage, Condition condition, float limit = 10) {
  int steps = 0;
  return stage.RunUntil([&] { return condition() || (usleep(++steps < 60 ? 200 : 10000), condition()); }, limit);
}
