/*
 * Hands queued tasks to a fixed set of threads that share one mutex and one condition variable. A
 * worker sleeps until there is a task and its own number is first in `idle`; it leaves that queue
 * to work and joins its end afterwards. Dispose refuses new tasks, waits until the task queue is
 * empty, and then joins the threads.
 */
#include "QXBase/threads/QXBaseThreadPool.h"

#include <pthread.h>

#include <condition_variable>
#include <deque>
#include <mutex>
#include <stdexcept>
#include <string>
#include <thread>
#include <utility>
#include <vector>

namespace QX::Base {

struct QXBaseThreadPool::Inside {
  std::mutex mutex;
  std::condition_variable changed;
  std::deque<int> idle;  // numbers of the idle threads; the first one has been idle longest
  std::deque<std::function<void()>> tasks;
  bool disallowAdd = false, disposed = false;
  std::vector<std::thread> threads;

  void Work(int worker) {
    pthread_setname_np(pthread_self(), ("Worker " + std::to_string(worker)).c_str());
    std::unique_lock lock(mutex);
    while (true) {
      changed.wait(lock, [&] { return disposed || (!tasks.empty() && idle.front() == worker); });
      if (disposed) return;
      {
        // Lives in this block so that it is destroyed before the mutex is locked again, as
        // destroying what it captured may queue a task.
        const auto task = std::move(tasks.front());
        tasks.pop_front();
        idle.pop_front();
        // Wakes all, as only the worker now at the front of `idle` may go on, and Dispose may be
        // waiting for the empty queue.
        changed.notify_all();
        lock.unlock();
        task();
      }
      lock.lock();
      idle.push_back(worker);
      changed.notify_all();
    }
  }
};

QXBaseThreadPool::QXBaseThreadPool(int size) : inside(std::make_unique<Inside>()) {
  for (int i = 0; i < size; ++i) inside->idle.push_back(i);
  for (int i = 0; i < size; ++i) inside->threads.emplace_back([this, i] { inside->Work(i); });
}

QXBaseThreadPool::~QXBaseThreadPool() { Dispose(); }

void QXBaseThreadPool::QueueTask(std::function<void()> task) {
  std::lock_guard lock(inside->mutex);
  if (inside->disallowAdd)
    throw std::logic_error("This ThreadPool instance is in the process of being disposed, can't add anymore");
  inside->tasks.push_back(std::move(task));
  inside->changed.notify_all();
}

void QXBaseThreadPool::Dispose() {
  {
    std::unique_lock lock(inside->mutex);
    // After an explicit call, the destructor calls Dispose again; that second call ends here.
    if (std::exchange(inside->disallowAdd, true)) return;
    inside->changed.wait(lock, [&] { return inside->tasks.empty(); });
    inside->disposed = true;
    inside->changed.notify_all();
  }
  for (auto& thread : inside->threads) thread.join();
}

}  // namespace QX::Base
