#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "engine/time/Routine.h"

namespace engine {

/// A routine that was started. `stack` contains it and the routines that it waits for, the innermost last.
struct RoutineState {
  RoutineState(Component* owner, Routine r) : owner(owner), life(owner), routine(std::move(r)), stack{routine.handle} {}

  void Resume();  ///< runs up to the next wait; an exception that ends the routine is stored in `error`
  /// Ends the routine and deletes its local variables. If it is running now, this happens at its next wait.
  void Stop();
  bool IsReady(Wait::Phase phase);

  Component* owner;
  Ref<Component> life;
  Routine routine;
  std::vector<Routine::Handle> stack;
  std::exception_ptr error;
  long long began = 0;  // number of the step in which the current wait began
  bool running = false, over = false;

 private:
  void Free();
};

}  // namespace engine
