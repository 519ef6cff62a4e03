#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Template.h"
#include "engine/sound/Sound.h"

namespace QXCommon {

/// Lends sound sources, all copies of one template below one parent. It never refuses: when none is free it
/// makes another, and destroys what comes back beyond its size.
class AudioSourcePool {
 public:
  /// Without a template the sources are plain ones.
  AudioSourcePool(std::shared_ptr<Template> original, int poolSize, SceneObject& parent);

  SoundSource* GetInstance();          ///< the one that has been free for longest
  void Recycle(SoundSource* audioSrc); ///< stops it: a loop must not play on unheard
  /// Destroys the free sources now and the lent ones as they come back.
  void Close();

 private:
  SoundSource* Make() const;
  std::shared_ptr<Template> original;
  std::vector<Ref<SoundSource>> pool;
  int size;
  Ref<SceneObject> parent;
};

}  // namespace QXCommon
