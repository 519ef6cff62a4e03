#include "game/core/world/InstrumentMusicPlayer.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/objects/Template.h"
#include "game/core/items/instruments/IInstrument.h"
#include "game/core/items/instruments/InstrumentType.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {

InstrumentMusicPlayer* InstrumentMusicPlayer::Instance() {
  if (_instance) return _instance;
  auto* original = ResourceManager::GetObject<InstrumentMusicPlayer>("InstrumentMusicPlayer");
  if (!original) return nullptr;
  _instance = CopyOf(*original);
  _instance->Initialize();
  _instance->Owner().KeepAcrossScenes();
  return _instance;
}

void InstrumentMusicPlayer::Initialize() { soundPlayer = Get<SoundPlayer>(); }

std::string InstrumentMusicPlayer::GetMusicNameByInstrumentType(InstrumentType type) {
  return "BGM_Instrument_" + NameOf(type);
}

int InstrumentMusicPlayer::AnyLoop() const {
  for (auto& [type, id] : instrumentSoundDictionary)
    if (soundPlayer->IsSoundPlaying(id)) return id;
  return -1;
}

float InstrumentMusicPlayer::GetCurrentNormalizedTime() const {
  return soundPlayer ? std::max(soundPlayer->GetNormalizedTime(AnyLoop()), 0.0f) : 0;
}

void InstrumentMusicPlayer::AddInstrument(const IInstrument& instrument) {
  const InstrumentType type = instrument.GetInstrumentType();
  AddInstrumentToDictionary(type);
  if (!soundPlayer || instrumentSoundDictionary.contains(type)) return;
  const int id = soundPlayer->Play(GetMusicNameByInstrumentType(type));
  const bool first = instrumentSoundDictionary.empty();
  soundPlayer->SetInStep(id, AnyLoop());
  instrumentSoundDictionary[type] = id;
  if (first) OnInstrumentMusicStart();
}

void InstrumentMusicPlayer::RemoveInstrumentFromDictionary(InstrumentType type) {
  const auto count = instrumentCountDictionary.find(type);
  if (count != instrumentCountDictionary.end() && --count->second <= 0) instrumentCountDictionary.erase(count);
}

void InstrumentMusicPlayer::RemoveInstrument(const IInstrument& instrument) {
  const InstrumentType type = instrument.GetInstrumentType();
  RemoveInstrumentFromDictionary(type);
  const auto loop = instrumentSoundDictionary.find(type);
  if (loop == instrumentSoundDictionary.end() || instrumentCountDictionary.contains(type)) return;
  if (soundPlayer) soundPlayer->Stop(loop->second);
  instrumentSoundDictionary.erase(loop);
  if (instrumentSoundDictionary.empty()) OnInstrumentMusicStop();
}

void InstrumentMusicPlayer::SetVolume(float volume) {
  if (soundPlayer) soundPlayer->SetVolumeForSoundPlayer(volume, true);
}

}  // namespace QX::Vesk::Core
