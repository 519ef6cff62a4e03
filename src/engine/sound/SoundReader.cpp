/*
 * Runs jobs one at a time in a single thread, which starts with the first call of Add. One mutex
 * guards the queue and the flag for ending, and the condition variable wakes the thread when
 * either changes.
 */
#include "engine/sound/SoundReader.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <utility>

namespace engine {
namespace {

/// A thread with a queue of jobs. When the program ends, jobs that haven't started are dropped.
class Reader {
 public:
  // Waits for a job that is already running.
  ~Reader() {
    {
      std::lock_guard lock(mutex);
      ending = true;
    }
    changed.notify_one();
    thread.join();
  }
  void Add(std::function<void()> work, bool first) {
    {
      std::lock_guard lock(mutex);
      list.insert(first ? list.begin() : list.end(), std::move(work));
    }
    changed.notify_one();
  }

 private:
  void Run() {
    for (std::unique_lock lock(mutex);;) {
      changed.wait(lock, [&] { return ending || !list.empty(); });
      if (ending) return;
      {
        // The lock is released while the job runs, so Add doesn't have to wait for it. The inner
        // block destroys the job and what it captured before locking again.
        const auto work = std::move(list.front());
        list.pop_front();
        lock.unlock();
        work();
      }
      lock.lock();
    }
  }
  std::mutex mutex;
  std::condition_variable changed;
  std::deque<std::function<void()>> list;
  bool ending = false;
  // Must stay the last member: the thread starts at once and uses all the others.
  std::thread thread{[this] { Run(); }};
};

}  // namespace

void SoundReader::Add(std::function<void()> work, bool first) {
  static Reader reader;
  reader.Add(std::move(work), first);
}

}  // namespace engine
