#pragma once
#include <memory>

#include "common/sound/AudioSourcePool.h"
#include "common/sound/SoundInfo.h"

namespace QXCommon {

/// One wish to hear a sound, with the source lent for it.
struct Sound {
  std::shared_ptr<SoundInfo> soundInfo;
  Ref<SoundSource> audioSource;
  std::shared_ptr<AudioSourcePool> audioSourcePool;
  bool isUnasked = false;  ///< it is one of `among`

  void RecycleAudioSource() const { audioSourcePool->Recycle(audioSource); }
};

}  // namespace QXCommon
