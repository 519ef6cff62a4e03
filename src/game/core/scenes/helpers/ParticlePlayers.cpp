/*
 * Plays particle systems that are either objects in the scene or assets, which must be copied
 * before they can play. ParticleCopies tells the two apart and owns the copies meant for a single
 * play. SimpleParticlePlayer handles one system and can keep it at a fixed drawing distance from a
 * renderer, ParticlePlayer handles several together, and OstrelToggleParticle pairs one with a
 * sound. With reuseParticle a single copy serves all plays; otherwise each play makes its own.
 * Both players prepare themselves on each use, so a call may come before Initialize().
 */
#include "game/core/scenes/helpers/ParticlePlayers.h"

#include "engine/math/Random.h"
#include "engine/objects/Template.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {

bool ParticleCopies::IsAsset(const ParticleSystem& particle) { return !particle.Owner().InScene(); }

ParticleSystem* ParticleCopies::Make(const ParticleSystem& original, SceneObject* parent, bool onlyOnce) {
  // Clears away single-play copies that have finished, and drops entries whose copy is already
  // gone. This happens only here, so finished copies remain until the next one is made.
  std::erase_if(playOnce, [](auto& copy) {
    if (copy && copy->IsPlaying()) return false;
    if (copy) Destroy(&copy->Owner());
    return true;
  });
  auto* copy = OstrelUtils::InstantiateParticle(original, parent);
  // The caller starts the copy itself, after it has set the parent and the scale.
  copy->playOnStart = false;
  if (onlyOnce) playOnce.push_back(copy);
  return copy;
}

void SimpleParticlePlayer::Describe(Description& d) {
  Component::Describe(d);
  d("particle", particle)("particleAsset", particleAsset)("particleParent", particleParent)("playWithChildren", playWithChildren);
  d("clearOnStop", clearOnStop)("reuseParticle", reuseParticle)("useParticleParent", useParticleParent);
  d("playWhenInitialized", playWhenInitialized)("resetScaleByParent", resetScaleByParent)("baseLayerRenderer", baseLayerRenderer);
  d("layerOffset", layerOffset)("sortedRendererController", sortedRendererController);
  d("Play", &SimpleParticlePlayer::Play)("Stop", &SimpleParticlePlayer::Stop)("Toggle", &SimpleParticlePlayer::Toggle);
  d("DelayStop", &SimpleParticlePlayer::DelayStop);
}

void SimpleParticlePlayer::Initialize() {
  if (!particleParent) particleParent = &Owner();
  // A system set in the scene file has priority, then the one in the asset, and last the one on
  // this object.
  if (!particle) particle = particleAsset ? particleAsset->Get<ParticleSystem>() : Get<ParticleSystem>();
  // Registered on each call, as this object may have been carried to another place.
  if (sortedRendererController) sortedRendererController->OnControllerUpdated.AddOnce(this, &SimpleParticlePlayer::SortParticles);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &SimpleParticlePlayer::OnSceneInitialized);
}

void SimpleParticlePlayer::OnSceneInitialized() {
  if (playWhenInitialized) Play();
}

void SimpleParticlePlayer::Play() {
  Initialize();
  if (!particle) return;
  isPlaying = true;
  const bool isAsset = ParticleCopies::IsAsset(*particle);
  // A system in the scene is played itself. For an asset, a copy is made unless one was kept from
  // an earlier play.
  if (!isAsset) particleInstance = particle;
  else if (!particleInstance) particleInstance = MakeCopy();
  particleInstance->Play(playWithChildren);
  SortParticles();
  // Must come after SortParticles(), which reads particleInstance. Dropping the reference makes
  // the next Play() create another copy, so several may overlap.
  if (isAsset && !reuseParticle) particleInstance = nullptr;
}

ParticleSystem* SimpleParticlePlayer::MakeCopy() {
  auto* copy = copies.Make(*particle, particleParent, !reuseParticle);
  SceneObject& object = copy->Owner();
  if (!useParticleParent) {
    // Leaving the parent can change the local scale, so it is read before and set again
    // afterwards. The copy is made under the parent first, and so begins at its place.
    const Vec3 scale = object.LocalScale();
    object.SetParent(nullptr);
    object.SetLocalScale(scale);
  } else if (resetScaleByParent) {
    object.SetLocalScale(particleParent->LocalScale());
  }
  return copy;
}

void SimpleParticlePlayer::Stop() {
  Initialize();
  if (!particleInstance) return;
  isPlaying = false;
  if (clearOnStop) particleInstance->Clear();
  particleInstance->Stop();
}

void SimpleParticlePlayer::Toggle() { isPlaying ? Stop() : Play(); }

void SimpleParticlePlayer::DelayStop(float delayTime) {
  if (!IsActive()) return;
  // A new call replaces the waiting stop, so only the latest delay counts: DelayStop(5) at time 0
  // and DelayStop(1) at time 2 stop the particles at time 3.
  delayedStop.Stop();
  delayedStop = InvokeExtensions::Invoke(this, [this] { Stop(); }, delayTime);
}

// Runs after each Play and whenever the controller reports a change, since the base renderer may
// then have a new order. With an order of 10 and a layerOffset of 2, the particles get 12.
// Inactive systems are included, so they are right when they are switched on later.
void SimpleParticlePlayer::SortParticles() {
  if (!baseLayerRenderer || !particleInstance) return;
  for (auto* system : particleInstance->Owner().GetAllBelow<ParticleSystem>(Inactive::Include)) {
    system->sortingLayer = baseLayerRenderer->sortingLayer;
    system->sortingOrder = baseLayerRenderer->sortingOrder + layerOffset;
  }
}

void ParticlePlayer::Describe(Description& d) {
  Component::Describe(d);
  d("particle", particle)("particles", particles)("particleAssets", particleAssets)("particleParent", particleParent);
  d("playWithChildren", playWithChildren)("clearOnStop", clearOnStop)("reuseParticle", reuseParticle);
  d("Play", &ParticlePlayer::Play)("TogglePlay", &ParticlePlayer::TogglePlay)("PlayRandom", &ParticlePlayer::PlayRandom);
}

void ParticlePlayer::Initialize() {
  // A second run would append the systems of the assets to the list again, and each would then
  // play twice.
  if (initialized) return;
  initialized = true;
  if (!particleParent) particleParent = &Owner();
  if (!particle) particle = Get<ParticleSystem>();
  for (auto& asset : particleAssets)
    if (asset) particles.push_back(asset->Get<ParticleSystem>());
}

void ParticlePlayer::Play() {
  Initialize();
  isTogglePlay = false;
  isPlaying = true;
  PlaySystem(particle);
  for (auto& system : particles) PlaySystem(system);
}

void ParticlePlayer::TogglePlay() {
  Initialize();
  isTogglePlay = true;
  // All systems follow the same isPlaying, which is flipped only after the last one. Flipping it
  // earlier would start some and stop others.
  const auto toggle = [this](Ref<ParticleSystem>& system) { isPlaying ? StopSystem(system) : PlaySystem(system); };
  toggle(particle);
  for (auto& system : particles) toggle(system);
  isPlaying = !isPlaying;
}

void ParticlePlayer::PlayRandom() {
  Initialize();
  isTogglePlay = false;
  isPlaying = true;
  // Relies on the upper bound being exclusive: 3 systems give an index from 0 to 2. The single
  // `particle` takes no part in the draw.
  if (!particles.empty()) PlaySystem(particles[Random::Range(0, static_cast<int>(particles.size()))]);
}

// Takes a reference to the field itself, because a reused copy replaces the asset there. The next
// call then finds a system in the scene and plays it without copying, and StopSystem can reach it.
void ParticlePlayer::PlaySystem(Ref<ParticleSystem>& system) {
  if (!system) return;
  ParticleSystem* playing = system;
  if (ParticleCopies::IsAsset(*system)) {
    playing = copies.Make(*system, particleParent, !reuseParticle);
    if (reuseParticle) system = playing;
  }
  // A toggled system starts from its beginning each time: old particles are removed and its time
  // is set to 0. Play() and PlayRandom() leave particles from an earlier play in the air.
  if (isTogglePlay) {
    playing->Clear(playWithChildren);
    playing->Simulate(0);
  }
  playing->Play(playWithChildren);
}

void ParticlePlayer::StopSystem(ParticleSystem* system) {
  // An asset never plays itself, only its copies do, so there is nothing to stop in it.
  if (!system || ParticleCopies::IsAsset(*system)) return;
  if (clearOnStop) system->Clear();
  system->Stop();
}

void OstrelToggleParticle::Describe(Description& d) {
  Component::Describe(d);
  d("soundName", soundName)("particleWater", particleWater)("isOpen", isOpen);
  d("Open", &OstrelToggleParticle::Open)("Close", &OstrelToggleParticle::Close)("Toggle", &OstrelToggleParticle::Toggle);
}

void OstrelToggleParticle::Open() {
  isOpen = true;
  if (particleWater) particleWater->Play();
  PlaceSounds::Stop(soundID);  // or the sound of an earlier Open would never end
  soundID = PlaceSounds::Play(soundName, Owner());
}

void OstrelToggleParticle::Close() {
  isOpen = false;
  if (particleWater) particleWater->Stop();
  PlaceSounds::Stop(soundID);
  // Forgets the ended sound, so that a second Close() doesn't pass its old number on.
  soundID = -1;
}

}  // namespace QX::Vesk::Core
