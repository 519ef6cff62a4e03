#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Template.h"
#include "engine/sound/Sound.h"

namespace QXCommon {

/// A pool of sound sources, which are copies of one template. If no source is free, it creates another one. It destroys sources
/// that are returned when it is full.
class AudioSourcePool {
 public:
  /// Without a template, the sources have default settings.
  AudioSourcePool(std::shared_ptr<Template> original, int poolSize, SceneObject& parent);

  SoundSource* GetInstance();          ///< returns the source that has been free for longest
  void Recycle(SoundSource* audioSrc);  ///< also stops the source
  /// Destroys the free sources now, and the others when they are returned.
  void Close();

 private:
  SoundSource* Make() const;
  std::shared_ptr<Template> original;
  std::vector<Ref<SoundSource>> pool;
  int size;
  Ref<SceneObject> parent;
};

}  // namespace QXCommon
