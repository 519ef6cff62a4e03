#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Event.h"
#include "engine/time/Routine.h"

namespace engine { struct RoutineState; }

namespace QX::Base {

/// The inside of a task. Its routine runs on an object of its own that outlives scenes.
class QXBaseTaskState : public std::enable_shared_from_this<QXBaseTaskState> {
 public:
  explicit QXBaseTaskState(Routine routine);
  ~QXBaseTaskState();
  Event<bool> Finished;  ///< whether it was stopped
  bool Running() const { return running; }
  bool Paused() const { return paused; }
  void Start();
  void Stop();
  void Pause() { paused = true; }
  void Unpause() { paused = false; }
  Routine StartAndWait();  ///< for another routine to wait for

 private:
  static Routine CallWrapper(std::shared_ptr<QXBaseTaskState> self);
  bool TakeStep();  ///< false when the routine is over
  Routine routine;
  std::unique_ptr<RoutineState> steps;  // of the routine, once it has begun
  RoutineHandle wrapper;
  bool running = false, paused = false, stopped = false;
};

/// A routine that can be paused, stopped and waited for. It never does anything in the frame in which it was
/// started; pause and stop take effect when its current wait is over. It goes on when this handle is dropped.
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
  Event<bool>& Finished;  ///< whether it was stopped
};

}  // namespace QX::Base
