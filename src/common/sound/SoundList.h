#pragma once
#include <map>
#include <memory>
#include <optional>
#include <string_view>
#include <vector>

#include "common/sound/Sound.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// A group of sounds that share their sources, save those that have their own.
class SoundList : public Component {
  DESCRIBED(SoundList, Component, "QXCommon.SoundList")
 public:
  std::shared_ptr<Template> standardAudioSource;   ///< none: plain sources
  int poolSize = -1;                               ///< -1: as many as the player has events
  std::vector<std::shared_ptr<SoundInfo>> sounds;  ///< searched in this order

  /// Call it again after a change of `sounds`; what plays meanwhile plays on.
  void Initialize(int standardPoolSize);
  void InitializeAudioSourcePools();
  std::shared_ptr<SoundInfo> GetSoundInfo(std::string_view soundName) const;  ///< null when it isn't here
  std::optional<Sound> GetSound(std::string_view soundName);  ///< borrows a source

 private:
  std::map<std::shared_ptr<SoundInfo>, std::shared_ptr<AudioSourcePool>> soundPoolDic;
  std::shared_ptr<AudioSourcePool> sharedPool;
};

}  // namespace QXCommon
