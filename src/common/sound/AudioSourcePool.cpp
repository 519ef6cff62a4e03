/*
 * Keeps free sound sources in a queue: GetInstance takes from the front and Recycle adds at the
 * back. Sources in use aren't tracked, so the borrower must return them.
 */
#include "common/sound/AudioSourcePool.h"

namespace QXCommon {

AudioSourcePool::AudioSourcePool(std::shared_ptr<Template> original, int poolSize, SceneObject& parent)
    : original(std::move(original)), size(poolSize), parent(&parent) {
  for (int i = 0; i < size; ++i) pool.push_back(Make());
}

SoundSource* AudioSourcePool::Make() const {
  // The parent may have been destroyed meanwhile, so GetInstance can return null.
  if (!parent) return nullptr;
  SceneObject* object = original ? Copy(*original, parent) : SceneObject::Create("AudioSource", parent);
  return object->GetOrAdd<SoundSource>();
}

SoundSource* AudioSourcePool::GetInstance() {
  std::erase_if(pool, [](auto& source) { return !source; });  // removes sources that others have destroyed
  if (pool.empty()) return Make();
  SoundSource* source = pool.front();
  pool.erase(pool.begin());
  return source;
}

void AudioSourcePool::Recycle(SoundSource* audioSrc) {
  if (!audioSrc) return;
  // Stopped first, so that a source waiting in the pool is silent.
  audioSrc->Stop();
  if (static_cast<int>(pool.size()) < size) pool.push_back(audioSrc);
  else Destroy(&audioSrc->Owner());
}

void AudioSourcePool::Close() {
  for (auto& source : pool) if (source) Destroy(&source->Owner());
  pool.clear();
  // With a size of 0, Recycle finds no room and destroys each source that comes back.
  size = 0;
}

}  // namespace QXCommon
