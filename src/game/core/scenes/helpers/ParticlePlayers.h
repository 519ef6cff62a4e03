#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Particles.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine { class Template; }

namespace QX::Vesk::Core {

class SortedRendererController;

/// Copies particle systems out of templates, where they can't play. Make also destroys `onlyOnce` copies that have ended.
class ParticleCopies {
 public:
  static bool IsAsset(const ParticleSystem& particle);  ///< true if the system belongs to a template
  ParticleSystem* Make(const ParticleSystem& original, SceneObject* parent, bool onlyOnce);

 private:
  std::vector<Ref<ParticleSystem>> playOnce;
};

/// Plays a particle system of the scene, or a copy of one from a template. An endless system from a template needs `reuseParticle`,
/// or Stop has no effect.
class SimpleParticlePlayer : public Component, public IInitializeable {
  DESCRIBED(SimpleParticlePlayer, Component, "QX.Vesk.Ostrel.SimpleParticlePlayer")
 public:
  Ref<ParticleSystem> particle;             ///< if null, the one in `particleAsset` or on this object
  std::shared_ptr<Template> particleAsset;
  Ref<SceneObject> particleParent;          ///< parent of copies from templates; null: this object
  bool playWithChildren = true, clearOnStop = true;
  bool reuseParticle = false;               ///< plays the same copy each time
  bool useParticleParent = true;            ///< if false, copies don't move with `particleParent`
  bool playWhenInitialized = false;         ///< starts when the place is ready
  bool resetScaleByParent = false;
  Ref<Renderer> baseLayerRenderer;          ///< the particles get its layer, and its order plus `layerOffset`
  int layerOffset = 0;
  /// When this changes the drawing order, the particles are sorted again.
  Ref<SortedRendererController> sortedRendererController;

  bool IsPlaying() const { return isPlaying; }
  void Initialize() override;
  void Play();
  void Stop();
  void Toggle();
  void DelayStop(float delayTime);          ///< in seconds; replaces an earlier call that still waits

 private:
  void OnSceneInitialized();
  void SortParticles();
  ParticleSystem* MakeCopy();
  bool isPlaying = false;
  Ref<ParticleSystem> particleInstance;     // the system that Stop stops, or null
  ParticleCopies copies;
  RoutineHandle delayedStop;
};

/// Plays several particle systems together, or one of them at random.
class ParticlePlayer : public Component {
  DESCRIBED(ParticlePlayer, Component, "QX.Vesk.Ostrel.ParticlePlayer")
 public:
  Ref<ParticleSystem> particle;             ///< if null, the one on this object
  std::vector<Ref<ParticleSystem>> particles;
  std::vector<std::shared_ptr<Template>> particleAssets;  ///< their systems are added to `particles`
  Ref<SceneObject> particleParent;          ///< parent of copies from templates; null: this object
  bool playWithChildren = true, clearOnStop = true, reuseParticle = false;

  void Initialize();
  void Play();
  void TogglePlay();
  void PlayRandom();

 private:
  void PlaySystem(Ref<ParticleSystem>& system);
  void StopSystem(ParticleSystem* system);
  bool isTogglePlay = false, isPlaying = false, initialized = false;
  ParticleCopies copies;
};

/// Turns a jet of particles and its sound on and off, as for a shower.
class OstrelToggleParticle : public Component {
  DESCRIBED(OstrelToggleParticle, Component, "QX.Vesk.Ostrel.OstrelToggleParticle")
 public:
  std::string soundName;                    ///< name for PlaceSounds::Play
  Ref<SimpleParticlePlayer> particleWater;
  bool isOpen = false;

  void Open();
  void Close();
  void Toggle() { isOpen ? Close() : Open(); }

 private:
  int soundID = -1;
};

}  // namespace QX::Vesk::Core
