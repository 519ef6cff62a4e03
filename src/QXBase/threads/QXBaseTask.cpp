/*
 * Steps a routine by hand, so that it can be paused or stopped between its waits. RunTask is
 * itself a routine of the manager component: it calls TakeStep, polls until the inner routine's
 * wait is over, and looks at the flags before the next step.
 */
#include "QXBase/threads/QXBaseTask.h"

#include "QXBase/Single.h"
#include "QXBase/threads/QXBaseTaskManager.h"
#include "engine/objects/World.h"
#include "engine/time/RoutineState.h"

namespace QX::Base {

QXBaseTaskManager& QXBaseTaskManager::Instance() { return SingleComponent(instance); }

std::shared_ptr<QXBaseTaskState> QXBaseTaskManager::CreateTask(Routine routine) {
  return std::make_shared<QXBaseTaskState>(std::move(routine));
}

QXBaseTaskState::QXBaseTaskState(Routine routine) : routine(std::move(routine)) {}
QXBaseTaskState::~QXBaseTaskState() = default;

// `state` is declared before `Finished`, so it is set when the reference is bound to its event.
QXBaseTask::QXBaseTask(Routine routine, bool autoStart)
    : state(QXBaseTaskManager::CreateTask(std::move(routine))), Finished(state->Finished) {
  if (autoStart) Start();
}

void QXBaseTaskState::Start() {
  if (!std::exchange(running, true)) runningTask = QXBaseTaskManager::Instance().StartRoutine(RunTask(shared_from_this()));
}

void QXBaseTaskState::Stop() {
  running = false;
  stopped = true;
}

Routine QXBaseTaskState::StartAndWait() {
  const auto self = shared_from_this();
  Start();
  while (self->runningTask.Running()) co_await NextFrame();
}

bool QXBaseTaskState::TakeStep() {
  auto& host = QXBaseTaskManager::Instance();
  if (!steps) steps = std::make_unique<RoutineState>(&host, std::move(routine));
  if (steps->over) return false;
  steps->Resume();
  if (steps->error) World::Guard(host, "task", [&] { std::rethrow_exception(std::exchange(steps->error, nullptr)); });
  return !steps->over;
}

Routine QXBaseTaskState::RunTask(std::shared_ptr<QXBaseTaskState> self) {
  // Even with autoStart, the creator has the rest of this step to add handlers to Finished.
  co_await NextFrame();
  while (self->running && !self->stopped) {
    if (self->paused) {
      co_await NextFrame();
      continue;
    }
    if (!self->TakeStep()) break;
    // The polling uses the phase the routine waits for, so that a wait for the end of the frame
    // also resumes there.
    const auto phase = self->steps->stack.back().promise().wait.phase;
    do {
      co_await (phase == Wait::Phase::EndOfFrame ? EndOfFrame() : NextFrame());
    } while (!self->steps->IsReady(phase));
  }
  // Cleared first, so handlers of Finished see a task that no longer runs.
  self->running = false;
  self->Finished(self->stopped);
}

}  // namespace QX::Base
