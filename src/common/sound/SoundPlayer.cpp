/*
 * Plays sounds by name and controls them by the number that Play returns. Play takes the sound
 * from the first list that has it and starts an event for it, which Update then advances. When an
 * event ends, its number is only noted in soundEventsToStop; LateUpdate removes the event, gives
 * back its source and tells the listeners. In between, HasEnded keeps functions such as Stop and
 * Mute away from it.
 */
#include "common/sound/SoundPlayer.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "engine/objects/World.h"

namespace QXCommon {
namespace {

constexpr size_t MostAtOnce = 2;
constexpr float SoftEnd = 0.06f;   // seconds for fading out a sound that is cut off
constexpr float InChorus = 0.25f;  // share of the usual volume if the same sound has just begun, too

}  // namespace

void SoundPlayer::Describe(Description& d) {
  Component::Describe(d);
  d("playMusic", playMusic)("soundLists", soundLists)("soundEventPoolSize", soundEventPoolSize);
  d("autoInitialize", autoInitialize);
  d("Play", static_cast<int (SoundPlayer::*)(const std::string&)>(&SoundPlayer::Play))("StopAll", &SoundPlayer::StopAll);
}

void SoundPlayer::Awake() {
  if (autoInitialize) Initialize();
}

void SoundPlayer::Initialize() {
  // Further calls do nothing, so the lists aren't copied twice and the mute listener isn't added
  // twice.
  if (initialized) return;
  initialized = true;
  // The switch may have been changed before this player existed, so its state is read here; later
  // changes arrive through the event.
  mute = playMusic ? sMusicdMute : sSoundMute;
  (playMusic ? onMusicMute : onSoundsMute).Add(this, &SoundPlayer::OnMuteStateChange);
  soundEventPool = std::make_unique<SoundInternal::SoundEventPool>(soundEventPoolSize);
  for (auto& list : soundLists) {
    if (!list) continue;
    // Lists on children needn't be copied. A copy of this object or a parent would contain a SoundPlayer that copies lists again.
    if (list->Parent() != &Owner() && !Owner().IsBelow(&list->Owner()))
      list = Copy(list->Owner(), Vec3{}, Quaternion{}, &Owner())->Get<SoundList>();
    list->Initialize(soundEventPoolSize);
  }
  curPlayingTraceableSounds.reserve(soundEventPoolSize);
  soundEventsToStop.reserve(soundEventPoolSize);
}

// This picks the event in the same way as Initialize, so playMusic mustn't change in between, or
// the listener would stay behind.
void SoundPlayer::OnDestroy() { (playMusic ? onMusicMute : onSoundsMute).RemoveAll(this); }

int SoundPlayer::Play(const std::string& name, SceneObject* parent, Vec3 position) {
  if (!initialized) {
    Log::Warning(Path() + ": \"" + name + "\" is played before the SoundPlayer is initialised");
    return -1;
  }
  for (auto& list : soundLists)
    if (auto sound = list ? list->GetSound(name) : std::nullopt) return StartSoundEvent(std::move(*sound), parent, position);
  // An empty name quietly plays nothing, while any other unknown name is logged. Both return -1.
  if (!name.empty())
    Log::Once(Log::Level::Error, Path() + " has no sound \"" + name + "\"" + (parent ? ", which should play at " + parent->Path() : ""));
  return -1;
}

void SoundPlayer::CutOffOldest(const std::string& name, const SceneObject* thing) {
  auto same = Running(&name);
  // Sounds that are already fading out don't count. Without a thing, both sides are null, so all
  // such sounds of this name form one group.
  std::erase_if(same, [&](auto* event) { return event->Thing() != thing || event->IsFadingOut(); });
  // Makes room for the sound that is about to start. With two running, 0 + 2 <= 2 stops the first
  // and 1 + 2 <= 2 fails, so one goes on beside the new one. New events are appended to the list,
  // so the first is the oldest.
  for (size_t i = 0; i + MostAtOnce <= same.size(); ++i) same[i]->Stop(SoftEnd);
}

int SoundPlayer::StartSoundEvent(Sound sound, SceneObject* parent, Vec3 position) {
  const std::string name = sound.soundInfo->Name();
  const bool isShort = !playMusic && !sound.soundInfo->looping;
  if (isShort) CutOffOldest(name, parent);
  // This is checked before the new event joins the list, or it would find itself. Tuned sounds are
  // left out, so notes that are struck together keep their volume.
  const bool joins = isShort && !sound.soundInfo->tuned && std::ranges::any_of(Running(&name), &SoundEvent::HasJustBegun);
  const int id = eventIDGenerator.GetID();
  auto event = soundEventPool->GetInstance();
  event->onComplete.Add(this, &SoundPlayer::OnSoundEventComplete);
  event->Start(id, std::move(sound), parent, position, mute);
  // Start sets the source and its shade anew, so softening has to come after it.
  if (joins) event->Soften(InChorus);
  curPlayingTraceableSounds.push_back(std::move(event));
  return id;
}

void SoundPlayer::Update() {
  if (initialized) UpdateSoundEvents();
}
void SoundPlayer::LateUpdate() {
  if (initialized) CleanCompletedSoundEvents();
}

void SoundPlayer::UpdateSoundEvents() {
  // StartSoundEvent appends to this vector, which would invalidate iterators. `event` stays valid,
  // because the vector holds pointers to the events.
  for (size_t i = 0; i < curPlayingTraceableSounds.size(); ++i) {
    auto& event = *curPlayingTraceableSounds[i];
    event.Update();
    if (auto among = event.TakeDueSound()) {
      const auto& pool = event.Sound().audioSourcePool;
      // The mixed-in sound uses the pool of the sound that it is mixed into. It follows no object,
      // and `true` marks it as unasked.
      StartSoundEvent({std::move(among), pool->GetInstance(), pool, true}, nullptr, {});
    }
  }
}

void SoundPlayer::OnSoundEventComplete(SoundEvent* event) {
  // An event can raise this from its own Update, so it mustn't be removed or reused here. Without
  // its listener, it can't be noted twice.
  soundEventsToStop.push_back(event->EventID());
  event->onComplete.Remove(this, &SoundPlayer::OnSoundEventComplete);
}

void SoundPlayer::CleanCompletedSoundEvents() {
  // Listeners may stop other sounds, so this list can grow during the loop.
  for (size_t i = 0; i < soundEventsToStop.size(); ++i) {
    // Copied, because a listener that stops a sound can make the vector grow and move its
    // elements.
    const int id = soundEventsToStop[i];
    auto at = std::ranges::find(curPlayingTraceableSounds, id, [](auto& event) { return event->EventID(); });
    if (at == curPlayingTraceableSounds.end()) continue;
    auto event = std::move(*at);
    curPlayingTraceableSounds.erase(at);
    // The source must go back first, since Recycle makes the event forget its sound. By the time
    // listeners are called, the event has left the list, so they may start new sounds.
    event->Sound().RecycleAudioSource();
    soundEventPool->Recycle(std::move(event));
    World::Guard(*this, "OnSoundComplete", [&] { OnSoundComplete.Raise(id); });
  }
  soundEventsToStop.clear();
}

SoundPlayer::SoundEvent* SoundPlayer::GetSoundEventFromID(int id) const {
  for (auto& event : curPlayingTraceableSounds) if (event->EventID() == id) return event.get();
  return nullptr;
}

// True only between the end of a sound and the cleaning in LateUpdate. After that, the number is
// found in neither list.
bool SoundPlayer::HasEnded(int id) const { return std::ranges::find(soundEventsToStop, id) != soundEventsToStop.end(); }

SoundPlayer::SoundEvent* SoundPlayer::Running(int id) const { return HasEnded(id) ? nullptr : GetSoundEventFromID(id); }

// Returns a copy of the matching pointers, for all names if `name` is null. Callers can stop these
// events in a loop, as the events stay alive until LateUpdate cleans up.
std::vector<SoundPlayer::SoundEvent*> SoundPlayer::Running(const std::string* name) const {
  std::vector<SoundEvent*> found;
  for (auto& event : curPlayingTraceableSounds)
    if ((!name || event->Name() == *name) && !HasEnded(event->EventID())) found.push_back(event.get());
  return found;
}

void SoundPlayer::Stop(int id, float fadeout) {
  if (auto* event = Running(id)) event->Stop(fadeout);
}
void SoundPlayer::Mute(int id, float fadeout) {
  if (auto* event = Running(id)) event->Mute(fadeout);
}
void SoundPlayer::UnMute(int id, float fadein) {
  if (auto* event = Running(id)) event->UnMute(fadein);
}
void SoundPlayer::SetPitch(int id, float pitch) {
  if (auto* event = GetSoundEventFromID(id)) event->SetPitch(pitch);
}
void SoundPlayer::SetVolume(int id, float volume, bool stopFade) {
  if (auto* event = GetSoundEventFromID(id)) event->SetVolume(volume, stopFade);
}
void SoundPlayer::SetNormalizedTime(int id, float normalizedTime) {
  if (auto* event = GetSoundEventFromID(id)) event->SetNormalizedTime(normalizedTime);
}

void SoundPlayer::SetInStep(int id, int withID) {
  auto *event = GetSoundEventFromID(id), *other = GetSoundEventFromID(withID);
  if (!event || !other || !event->Sound().audioSource || !other->Sound().audioSource) return;
  event->Sound().audioSource->SetInStepWith(*other->Sound().audioSource);
  // The first sound takes over the other's time of full volume, not the reverse.
  event->JoinTune(*other);
}
void SoundPlayer::Follow(int id, SceneObject& thing) {
  if (auto* event = Running(id)) event->Follow(thing);
}

float SoundPlayer::GetVolume(int id) const {
  const auto* event = GetSoundEventFromID(id);
  // -1 means that there is no such sound; an event without a source gives 0.
  return event ? event->GetVolume() : -1;
}
float SoundPlayer::GetTargetVolume(int id) const {
  const auto* event = GetSoundEventFromID(id);
  return event ? event->TargetVolume() : -1;
}
float SoundPlayer::GetNormalizedTime(int id) const {
  const auto* event = GetSoundEventFromID(id);
  return event ? event->GetNormalizedTime() : -1;
}
bool SoundPlayer::IsFadingIn(int id) const {
  const auto* event = GetSoundEventFromID(id);
  return event && event->IsFadingIn();
}
bool SoundPlayer::IsFadingOut(int id) const {
  const auto* event = GetSoundEventFromID(id);
  return event && event->IsFadingOut();
}

void SoundPlayer::Stop(const std::string& name, float fadeout) {
  for (auto* event : Running(&name)) event->Stop(fadeout);
}
void SoundPlayer::Mute(const std::string& name, float fadeout) {
  for (auto* event : Running(&name)) event->Mute(fadeout);
}
void SoundPlayer::UnMute(const std::string& name, float fadein) {
  for (auto* event : Running(&name)) event->UnMute(fadein);
}
void SoundPlayer::StopAll() {
  for (auto* event : Running(nullptr)) event->Stop(-1);
}
void SoundPlayer::StopAllButLoops() {
  for (auto* event : Running(nullptr))
    if (!event->Sound().soundInfo->looping) event->Stop(-1);
}
bool SoundPlayer::IsSoundPlaying(const std::string& name) const {
  // Unlike Running, this also counts a sound that has ended but hasn't been cleaned up yet.
  return std::ranges::any_of(curPlayingTraceableSounds, [&](auto& event) { return event->Name() == name; });
}
void SoundPlayer::SetVolumeForSoundPlayer(float volume, bool stopFade) {
  for (auto& event : curPlayingTraceableSounds) event->SetVolume(volume, stopFade);
}

void SoundPlayer::OnMuteStateChange(bool to) {
  if (to == mute) return;
  // Only running sounds need this, as later ones get `mute` in StartSoundEvent. Sounds of hidden
  // things stay silent even when the switch is turned back on.
  for (auto& event : curPlayingTraceableSounds) event->ToggleMute(to);
  mute = to;
}

void SoundPlayer::ToggleMusicMute(bool mute) {
  // Stored as well as raised, so that players initialized later start with the right state.
  sMusicdMute = mute;
  onMusicMute.Raise(mute);
}
void SoundPlayer::ToggleSoundsMute(bool mute) {
  sSoundMute = mute;
  onSoundsMute.Raise(mute);
}
void SoundPlayer::ResetStatics() {
  onTuneAlone.Clear();
  // No event is raised here, so players that are already initialized keep their state.
  sMusicdMute = sSoundMute = false;
  relativeVolume = 1;
}

}  // namespace QXCommon
