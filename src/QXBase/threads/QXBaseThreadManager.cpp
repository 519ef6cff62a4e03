/*
 * Moves work between threads through two queues and a pool. QueueOnMainThread fills the queues
 * under a mutex, and Update empties them on the main thread. RunAsync starts a routine that waits
 * for a free place, then hands the action to the pool. The lock is released before queued actions
 * run, so they can queue more.
 */
#include "QXBase/threads/QXBaseThreadManager.h"

#include <atomic>
#include <mutex>
#include <vector>

#include "QXBase/Single.h"
#include "QXBase/threads/QXBaseThreadPool.h"
#include "engine/data/Log.h"
#include "engine/time/Time.h"

namespace QX::Base {
namespace {

using Action = std::function<void()>;
struct DelayedQueueItem { double time; Action action; };

struct Queues {
  std::mutex mutex;
  std::vector<Action> actions;
  std::vector<DelayedQueueItem> delayed;
} queues;

std::atomic<double> gameTime = 0;  // Time::Now() of the current step, for other threads, which must not call that function
std::atomic<int> numThreads = 0;
std::unique_ptr<QXBaseThreadPool> pool;  // created by the first call of RunAsync

// Keeps an action's exception from leaving a pool thread, which would end the program, and lets
// the remaining actions of a step run.
void Run(const Action& action, const char* where) {
  try { action(); }
  catch (...) { Log::Error(std::string("QXBaseThreadManager: ") + where + ": " + Log::Caught()); }
}

std::vector<Action> TakeActions() {
  std::lock_guard lock(queues.mutex);
  return std::exchange(queues.actions, {});
}

std::vector<Action> TakeDue() {
  std::vector<Action> due;
  std::lock_guard lock(queues.mutex);
  // An action queued at 10 with a delay of 0.5 is due at 10.5, and runs in the first step from
  // about 10.49999 on.
  std::erase_if(queues.delayed, [&](DelayedQueueItem& item) {
    if (item.time > gameTime + 1e-5) return false;  // allows for rounding errors in sums of steps
    due.push_back(std::move(item.action));
    return true;
  });
  return due;
}

}  // namespace

QXBaseThreadManager* QXBaseThreadManager::Current() {
  Initialize();
  return current;
}

void QXBaseThreadManager::Initialize() {
  if (!initialized) SingleComponent(current);
}

void QXBaseThreadManager::Awake() {
  current = this;
  initialized = true;
  gameTime = Time::Now();
}
void QXBaseThreadManager::OnDisable() {
  if (current == this) current = nullptr;
}

void QXBaseThreadManager::QueueOnMainThread(Action action, float seconds) {
  std::lock_guard lock(queues.mutex);
  if (seconds == 0) queues.actions.push_back(std::move(action));
  else queues.delayed.push_back({gameTime + seconds, std::move(action)});
}

void QXBaseThreadManager::Update() {
  gameTime = Time::Now();
  for (auto& action : TakeActions()) Run(action, "on the main thread");
  for (auto& action : TakeDue()) Run(action, "on the main thread, delayed");
}

void QXBaseThreadManager::RunAsync(Action action) {
  if (auto* manager = Current()) manager->StartRoutine(RunWhenThreadIsFree(std::move(action)));
  else Log::Error("QXBaseThreadManager: this component is switched off, so a task for another thread isn't run");
}

Routine QXBaseThreadManager::RunWhenThreadIsFree(Action action) {
  while (numThreads >= maxThreads) co_await NextFrame();
  // Only the main thread raises the count, and nothing is awaited between the check and this line,
  // so two routines can't take the same place.
  ++numThreads;
  if (!pool) pool = std::make_unique<QXBaseThreadPool>(maxThreads);
  pool->QueueTask([action = std::move(action)] {
    Run(action, "on another thread");
    --numThreads;
  });
}

void QXBaseThreadManager::ResetStatics() {
  // Must come before the lock: the pool's destructor waits for its tasks, and one of them may need
  // the mutex in QueueOnMainThread. Clearing afterwards also drops what they queued.
  pool.reset();
  std::lock_guard lock(queues.mutex);
  queues.actions.clear();
  queues.delayed.clear();
  initialized = false;
}

}  // namespace QX::Base
