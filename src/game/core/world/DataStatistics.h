#pragma once
#include <deque>

namespace QX::Vesk::Core {

/// The average of the last few numbers. It smooths a value that jumps, such as the speed of a finger.
class DataStatistics {
 public:
  explicit DataStatistics(int length) : queueLength(length) {}
  void Append(float value);
  void Clear() { floatQueue.clear(); }
  float Average() const;  ///< returns 0 if there are no numbers

 private:
  std::deque<float> floatQueue;
  int queueLength;
};

}  // namespace QX::Vesk::Core
