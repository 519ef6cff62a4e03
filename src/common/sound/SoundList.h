#pragma once
#include <map>
#include <memory>
#include <optional>
#include <string_view>
#include <vector>

#include "common/sound/Sound.h"
#include "engine/objects/Component.h"

namespace QXCommon {

/// A list of sounds that share a pool of sources. Some sounds have a pool of their own.
class SoundList : public Component {
  DESCRIBED(SoundList, Component, "QXCommon.SoundList")
 public:
  std::shared_ptr<Template> standardAudioSource;   ///< null: the sources have default settings
  int poolSize = -1;                               ///< -1: the size of the SoundPlayer's pool
  std::vector<std::shared_ptr<SoundInfo>> sounds;  ///< of several with the same name, the first is played

  /// Creates the pools of sources that play `sounds`. Call this again after a change of the list.
  void Initialize(int standardPoolSize);
  void InitializeAudioSourcePools();
  std::shared_ptr<SoundInfo> GetSoundInfo(std::string_view soundName) const;
  std::optional<Sound> GetSound(std::string_view soundName);  ///< takes a source for the sound from its pool; no value for an unknown name

 private:
  std::map<std::shared_ptr<SoundInfo>, std::shared_ptr<AudioSourcePool>> soundPoolDic;
  std::shared_ptr<AudioSourcePool> sharedPool;
};

}  // namespace QXCommon
