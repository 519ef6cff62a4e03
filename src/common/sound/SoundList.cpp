/*
 * Finds sounds by name and pairs each with a source from its pool. Initialize has to run before
 * GetSound, which only knows sounds that had a pool made for them. Sounds without a source
 * template of their own share one pool.
 */
#include "common/sound/SoundList.h"

#include "engine/objects/Description.h"

namespace QXCommon {

void SoundList::Describe(Description& d) {
  Component::Describe(d);
  d("standardAudioSource", standardAudioSource)("poolSize", poolSize)("sounds", sounds);
}

void SoundList::Initialize(int standardPoolSize) {
  if (poolSize == -1) poolSize = standardPoolSize;
  InitializeAudioSourcePools();
}

void SoundList::InitializeAudioSourcePools() {
  // Some lists are filled again in each place. They must not keep their old sources.
  for (auto& [info, pool] : soundPoolDic) pool->Close();
  if (sharedPool) sharedPool->Close();
  soundPoolDic.clear();
  sharedPool = std::make_shared<AudioSourcePool>(standardAudioSource, poolSize, Owner());
  for (auto& info : sounds) {
    // A sound that is listed twice keeps its first pool; a second one would replace it in the map.
    if (!info || soundPoolDic.contains(info)) continue;
    soundPoolDic[info] = info->AudioSourceNotNull()
                             ? std::make_shared<AudioSourcePool>(info->audioSource, info->poolSize, Owner())
                             : sharedPool;
  }
}

std::shared_ptr<SoundInfo> SoundList::GetSoundInfo(std::string_view soundName) const {
  for (auto& info : sounds) if (info && info->Name() == soundName) return info;
  return nullptr;
}

std::optional<Sound> SoundList::GetSound(std::string_view soundName) {
  const auto info = GetSoundInfo(soundName);
  // For an unknown name, `info` is null. Null entries get no pool above, so this search fails as
  // well.
  const auto pool = soundPoolDic.find(info);
  if (pool == soundPoolDic.end()) return std::nullopt;
  return Sound{info, pool->second->GetInstance(), pool->second};
}

}  // namespace QXCommon
