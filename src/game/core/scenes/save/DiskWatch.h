#pragma once
#include <condition_variable>
#include <mutex>
#include <thread>

namespace QX::Vesk::Core {

/// A time limit for work on the disk. If this object still exists after 30 seconds, it logs the reason and ends the game.
/// Otherwise, nobody could close the window while the disk hangs.
class DiskWatch {
 public:
  DiskWatch();
  ~DiskWatch();
  static inline double patience = 30;  ///< seconds until a disk that hangs ends the game

 private:
  std::mutex mutex;
  std::condition_variable over;
  bool isOver = false;
  std::thread clock;
};

}  // namespace QX::Vesk::Core
