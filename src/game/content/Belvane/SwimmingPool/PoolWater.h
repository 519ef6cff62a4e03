#pragma once
#include <deque>
#include <memory>
#include <string>
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/Particles.h"
#include "engine/objects/Template.h"
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaDiving.h"

namespace QX::Vesk::Belvane {

/// Splashes for a whole pool, a few at a time.
class BelvaneSplashEffect : public Component {
  DESCRIBED(BelvaneSplashEffect, Component, "QX.Vesk.Belvane.BelvaneSplashEffect")
 public:
  std::shared_ptr<Template> splash;
  int poolSize = 5;
  Ref<Renderer> touchedWater;  ///< before which fingers splash
  void PlayEffect(Vec3 position, SceneObject* parent, int layer, int order);
  void SplashAt(QXRaycastHit touch);  ///< where a finger touches the water
  bool TryGetParticle(ParticleSystem*& particle);
  ParticleSystem* GetNewInstance();

 private:
  std::deque<Ref<ParticleSystem>> particlePool;
};

/// Friends stand in it up to their shoulders. Small ones tread water: no face is below the surface.
class WadingWater : public ActionAreaDiving {
  DESCRIBED(WadingWater, ActionAreaDiving, "QX.Vesk.Belvane.WadingWater")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;

 private:
  float depth = 1.35f;      ///< of the feet of grown-ups below the waves
};

/// Water that splashes when somebody or something comes in.
class SwimmingPoolWater : public WadingWater {
  DESCRIBED(SwimmingPoolWater, WadingWater, "QX.Vesk.Belvane.SwimmingPoolWater")
 public:
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<BelvaneSplashEffect> splashes;
  Ref<Renderer> waterLine;  ///< at the height of the surface; splashes fly before it
};

/// Whoever is put on its top slides down, and falls from its end into whatever lies below. Many can slide at once.
class SwimmingPoolSlide : public ActionAreaAttach {
  DESCRIBED(SwimmingPoolSlide, ActionAreaAttach, "QX.Vesk.Belvane.SwimmingPoolSlide")
 public:
  /// The ride begins at its top, wherever somebody is let go.
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void LetGo(ItemDraggable* item);
  std::vector<Ref<SceneObject>> way;
  float duration = 2;  ///< seconds
  std::string soundName;
};

}  // namespace QX::Vesk::Belvane
