/*
 * Remembers one piece of music for the whole program and looks up its key at the current playing
 * time.
 */
#include "common/sound/MusicKey.h"

#include "common/sound/SoundInfo.h"

namespace QXCommon {
namespace {

struct {
  std::weak_ptr<SoundInfo> info;
  Ref<SoundSource> source;
} music;

}  // namespace

void MusicKey::Follow(std::shared_ptr<SoundInfo> info, SoundSource& source) { music = {std::move(info), &source}; }

int MusicKey::Semitones() {
  // The lock keeps the info alive during the lookup.
  const auto info = music.info.lock();
  return info && music.source ? info->KeyAt(music.source->Time()) : 0;
}

}  // namespace QXCommon
