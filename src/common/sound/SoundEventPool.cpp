/*
 * Keeps finished sound events in a queue for reuse: GetInstance takes from its front, and Recycle
 * appends at its end.
 */
#include "common/sound/SoundEventPool.h"

#include <limits>

#include "engine/data/Log.h"

namespace QXCommon::SoundInternal {

SoundEventPool::SoundEventPool(int poolSize) : size(poolSize) {
  for (int i = 0; i < size; ++i) pool.push_back(std::make_unique<SoundEvent>());
}

std::unique_ptr<SoundEvent> SoundEventPool::GetInstance() {
  if (pool.empty()) return std::make_unique<SoundEvent>();
  auto event = std::move(pool.front());
  pool.pop_front();
  return event;
}

void SoundEventPool::Recycle(std::unique_ptr<SoundEvent> soundEvent) {
  // Events made while the pool was empty can exceed `size` on their return. They are destroyed
  // here, and only stored ones need Forget.
  if (static_cast<int>(pool.size()) >= size) return;
  soundEvent->Forget();
  pool.push_back(std::move(soundEvent));
}

int SoundEventIDGenerator::GetID() {
  if (++curInUseNumber == std::numeric_limits<int>::max()) {
    curInUseNumber = 0;
    Log::Error("Current in use id is out of range, force to start at 0!");
  }
  return curInUseNumber;
}

}  // namespace QXCommon::SoundInternal
