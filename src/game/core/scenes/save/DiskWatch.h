#pragma once
#include <condition_variable>
#include <mutex>
#include <thread>

namespace QX::Vesk::Core {

/// Whoever waits for the disk has one of these meanwhile. A disk that hangs for good would keep the window from closing, for
/// ever: after half a minute the game ends, and the log says why.
class DiskWatch {
 public:
  DiskWatch();
  ~DiskWatch();
  static inline double patience = 30;  ///< seconds

 private:
  std::mutex mutex;
  std::condition_variable over;
  bool isOver = false;
  std::thread clock;
};

}  // namespace QX::Vesk::Core
