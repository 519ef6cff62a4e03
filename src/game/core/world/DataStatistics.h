#pragma once
#include <deque>

namespace QX::Vesk::Core {

/// The mean of the last few numbers, to smooth what jumps about.
class DataStatistics {
 public:
  explicit DataStatistics(int length) : queueLength(length) {}
  void Append(float value);
  void Clear() { floatQueue.clear(); }
  float Average() const;  ///< 0 when there is none

 private:
  std::deque<float> floatQueue;
  int queueLength;
};

}  // namespace QX::Vesk::Core
