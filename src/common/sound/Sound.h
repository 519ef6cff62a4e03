#pragma once
#include <memory>

#include "common/sound/AudioSourcePool.h"
#include "common/sound/SoundInfo.h"

namespace QXCommon {

/// A sound to play, and the source that plays it, which belongs to `audioSourcePool`.
struct Sound {
  std::shared_ptr<SoundInfo> soundInfo;
  Ref<SoundSource> audioSource;
  std::shared_ptr<AudioSourcePool> audioSourcePool;
  bool isUnasked = false;  ///< true for a sound that plays now and then during another, see SoundInfo::among

  void RecycleAudioSource() const { audioSourcePool->Recycle(audioSource); }
};

}  // namespace QXCommon
