#pragma once
#include <deque>
#include <memory>

#include "common/sound/SoundEvent.h"

namespace QXCommon::SoundInternal {

/// Keeps up to `poolSize` events for reuse, and creates more if they run out.
class SoundEventPool {
 public:
  explicit SoundEventPool(int poolSize);
  std::unique_ptr<SoundEvent> GetInstance();
  void Recycle(std::unique_ptr<SoundEvent> soundEvent);

 private:
  std::deque<std::unique_ptr<SoundEvent>> pool;
  int size;
};

/// Returns 1, 2, 3 and so on. After the largest number, it begins again at 0.
class SoundEventIDGenerator {
 public:
  explicit SoundEventIDGenerator(int curInUseNumber = 0) : curInUseNumber(curInUseNumber) {}
  int GetID();

 private:
  int curInUseNumber;
};

}  // namespace QXCommon::SoundInternal
