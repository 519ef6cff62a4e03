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

/// Copies of particle systems that come from templates. One that plays only once goes after it has run out.
class ParticleCopies {
 public:
  static bool IsAsset(const ParticleSystem& particle);  ///< of a template, so it can't play itself
  ParticleSystem* Make(const ParticleSystem& original, SceneObject* parent, bool onlyOnce);

 private:
  std::vector<Ref<ParticleSystem>> playOnce;
};

/// Plays one particle system, sorted like a picture: the one on its object or in its scene, or a copy of an asset.
/// An endless one that comes from an asset needs `reuseParticle`, else Stop can't reach it.
class SimpleParticlePlayer : public Component, public IInitializeable {
  DESCRIBED(SimpleParticlePlayer, Component, "QX.Vesk.Ostrel.SimpleParticlePlayer")
 public:
  Ref<ParticleSystem> particle;             ///< empty: the asset, or else the one on its object
  std::shared_ptr<Template> particleAsset;
  Ref<SceneObject> particleParent;          ///< of copies; empty: its own object
  bool playWithChildren = true, clearOnStop = true;
  bool reuseParticle = false;               ///< one copy for all times
  bool useParticleParent = true;            ///< else copies stay behind where they began
  bool playWhenInitialized = false;         ///< when the place is ready
  bool resetScaleByParent = false;
  Ref<Renderer> baseLayerRenderer;          ///< whose depth they take, plus the offset
  int layerOffset = 0;
  Ref<SortedRendererController> sortedRendererController;  ///< after whose sorting theirs is done anew

  bool IsPlaying() const { return isPlaying; }
  void Initialize() override;
  void Play();
  void Stop();
  void Toggle();
  void DelayStop(float delayTime);          ///< replaces the one before

 private:
  void OnSceneInitialized();
  void SortParticles();
  ParticleSystem* MakeCopy();
  bool isPlaying = false;
  Ref<ParticleSystem> particleInstance;     // which Stop reaches
  ParticleCopies copies;
  RoutineHandle delayedStop;
};

/// Plays one or several particle systems, together or any one of them.
class ParticlePlayer : public Component {
  DESCRIBED(ParticlePlayer, Component, "QX.Vesk.Ostrel.ParticlePlayer")
 public:
  Ref<ParticleSystem> particle;             ///< empty: the one on its object, if any
  std::vector<Ref<ParticleSystem>> particles;
  std::vector<std::shared_ptr<Template>> particleAssets;  ///< added to `particles`
  Ref<SceneObject> particleParent;          ///< of copies; empty: its own object
  bool playWithChildren = true, clearOnStop = true, reuseParticle = false;

  void Initialize();
  void Play();
  void TogglePlay();
  void PlayRandom();                        ///< one of `particles`

 private:
  void PlaySystem(Ref<ParticleSystem>& system);
  void StopSystem(ParticleSystem* system);
  bool isTogglePlay = false, isPlaying = false, initialized = false;
  ParticleCopies copies;
};

/// A jet of water with its sound: a tap, a shower.
class OstrelToggleParticle : public Component {
  DESCRIBED(OstrelToggleParticle, Component, "QX.Vesk.Ostrel.OstrelToggleParticle")
 public:
  std::string soundName;                    ///< of the place
  Ref<SimpleParticlePlayer> particleWater;
  bool isOpen = false;

  void Open();
  void Close();
  void Toggle() { isOpen ? Close() : Open(); }

 private:
  int soundID = -1;
};

}  // namespace QX::Vesk::Core
