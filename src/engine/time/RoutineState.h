#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "engine/time/Routine.h"

namespace engine {

/// A started routine with those it waits for, innermost last.
struct RoutineState {
  RoutineState(Component* owner, Routine r) : owner(owner), life(owner), routine(std::move(r)), stack{routine.handle} {}

  void Resume();  ///< up to the next wait; leaves the exception that ended it in `error`
  /// Its memory goes at once, or at its next wait when it is running now.
  void Stop();
  bool IsReady(Wait::Phase phase);

  Component* owner;
  Ref<Component> life;
  Routine routine;
  std::vector<Routine::Handle> stack;
  std::exception_ptr error;
  long long began = 0;  // the step in which the current wait began
  bool running = false, over = false;

 private:
  void Free();
};

}  // namespace engine
