#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Event.h"
#include "engine/time/Routine.h"

namespace engine { struct RoutineState; }

namespace QX::Base {

/// The state of a QXBaseTask. It exists until the routine has ended, even if the QXBaseTask is destroyed earlier.
class QXBaseTaskState : public std::enable_shared_from_this<QXBaseTaskState> {
 public:
  explicit QXBaseTaskState(Routine routine);
  ~QXBaseTaskState();
  Event<bool> Finished;  ///< called when the task ends; true: it was stopped
  bool Running() const { return running; }
  bool Paused() const { return paused; }
  void Start();
  void Stop();
  void Pause() { paused = true; }
  void Unpause() { paused = false; }
  Routine StartAndWait();  ///< starts the task and waits for its end; for use in another routine

 private:
  static Routine RunTask(std::shared_ptr<QXBaseTaskState> self);
  bool TakeStep();  ///< runs the routine up to its next wait; returns false if it has ended
  Routine routine;
  std::unique_ptr<RoutineState> steps;  // takes over `routine` at the first step; null before
  RoutineHandle runningTask;
  bool running = false, paused = false, stopped = false;
};

/// A routine that can be paused, stopped and waited for. It begins one step after Start. Pause and Stop take effect when its
/// current wait is over. The routine continues if this object is destroyed.
class QXBaseTask {
 public:
  explicit QXBaseTask(Routine routine, bool autoStart = true);
  bool Running() const { return state->Running(); }
  bool Paused() const { return state->Paused(); }
  void Start() { state->Start(); }
  void Stop() { state->Stop(); }
  void Pause() { state->Pause(); }
  void Unpause() { state->Unpause(); }

 private:
  std::shared_ptr<QXBaseTaskState> state;

 public:
  Event<bool>& Finished;  ///< called when the task ends; true: it was stopped
};

}  // namespace QX::Base
