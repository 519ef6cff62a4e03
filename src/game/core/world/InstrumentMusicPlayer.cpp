/*
 * Keeps one looping sound for each type of instrument in use and runs these loops in step.
 * AddInstrument and RemoveInstrument maintain two maps, the instruments by type and the sound ids
 * by type; a sound starts with the first instrument of its type and stops with the last. Update
 * moves each sound to the instrument nearest to the middle of the view. Listeners hear of the
 * music as a whole, when the map of sounds gets its first entry and when it loses its last.
 */
#include "game/core/world/InstrumentMusicPlayer.h"

#include <algorithm>
#include <limits>
#include <optional>

#include "common/sound/SoundPlayer.h"
#include "common/sound/UnaskedSound.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "game/core/items/instruments/IInstrument.h"
#include "game/core/items/instruments/InstrumentType.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

// Casts across from the interface to the component behind it; null if the instrument isn't a
// component.
SceneObject* ThingOf(const IInstrument& instrument) {
  const auto* component = dynamic_cast<const Component*>(&instrument);
  return component ? &component->Owner() : nullptr;
}

}  // namespace

InstrumentMusicPlayer* InstrumentMusicPlayer::Instance() {
  if (_instance) return _instance;
  auto* original = ResourceManager::GetObject<InstrumentMusicPlayer>("InstrumentMusicPlayer");
  if (!original) return nullptr;
  _instance = CopyWithOwner(*original);
  _instance->Initialize();
  _instance->Owner().KeepAcrossScenes();
  return _instance;
}

void InstrumentMusicPlayer::Initialize() { soundPlayer = Get<SoundPlayer>(); }

std::string InstrumentMusicPlayer::GetMusicNameByInstrumentType(InstrumentType type) {
  return "BGM_Instrument_" + NameOf(type);
}

// Takes the first sound that is really playing, since an id can remain in the map after its sound
// has ended. Returns -1 if there is none.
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
  // Recorded even if the type already has a sound, so that the sound lasts until the last of these
  // instruments is removed.
  instruments[type].push_back(&instrument);
  if (!soundPlayer || instrumentSoundDictionary.contains(type)) return;
  // Lives until the end of the method, so it still applies when Play is called below.
  std::optional<UnaskedSound> softly;
  if (VeskLoader::IsLoading()) softly.emplace();  // instruments that already play when a place opens are soft
  const int id = soundPlayer->Play(GetMusicNameByInstrumentType(type), ThingOf(instrument));
  const bool first = instrumentSoundDictionary.empty();
  // The new id isn't in the map yet, so AnyLoop finds another sound to follow, or -1 for the first
  // one.
  soundPlayer->SetInStep(id, AnyLoop());
  instrumentSoundDictionary[type] = id;
  if (first) OnInstrumentMusicStart();
}

void InstrumentMusicPlayer::RemoveInstrument(const IInstrument& instrument) {
  const InstrumentType type = instrument.GetInstrumentType();
  const auto players = instruments.find(type);
  if (players == instruments.end()) return;
  // Removes a single entry: an instrument that was added twice must be removed twice.
  if (const auto at = std::ranges::find(players->second, &instrument); at != players->second.end()) players->second.erase(at);
  if (!players->second.empty()) return;
  instruments.erase(players);
  const auto loop = instrumentSoundDictionary.find(type);
  if (loop == instrumentSoundDictionary.end()) return;
  if (soundPlayer) soundPlayer->Stop(loop->second);
  instrumentSoundDictionary.erase(loop);
  if (instrumentSoundDictionary.empty()) OnInstrumentMusicStop();
}

/// If friends play several instruments of one kind, their music comes from the one that is nearest to the middle of the view.
void InstrumentMusicPlayer::Update() {
  const auto* camera = Camera::Main();
  if (!camera || !soundPlayer) return;
  // An instrument without a scene object counts as farthest away, so any other is preferred.
  const auto away = [middle = camera->View().Center()](const IInstrument* instrument) {
    const auto* thing = ThingOf(*instrument);
    return thing ? Distance(thing->Position().XY(), middle) : std::numeric_limits<float>::max();
  };
  // Taking the minimum needs a list that isn't empty. RemoveInstrument ensures this by erasing a
  // type from both maps.
  for (auto& [type, id] : instrumentSoundDictionary)
    if (auto* nearest = ThingOf(**std::ranges::min_element(instruments[type], {}, away))) soundPlayer->Follow(id, *nearest);
}

void InstrumentMusicPlayer::SetVolume(float share) {
  if (!soundPlayer) return;
  // The share isn't stored, so a sound that starts later doesn't get it.
  for (auto& [type, id] : instrumentSoundDictionary) soundPlayer->SetVolume(id, share * soundPlayer->GetTargetVolume(id), true);
}

}  // namespace QX::Vesk::Core
