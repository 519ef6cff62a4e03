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

/// Plays the splashes of a pool, at most `poolSize` at a time.
class BelvaneSplashEffect : public Component {
  DESCRIBED(BelvaneSplashEffect, Component, "QX.Vesk.Belvane.BelvaneSplashEffect")
 public:
  std::shared_ptr<Template> splash;
  int poolSize = 5;
  Ref<Renderer> touchedWater;  ///< SplashAt draws splashes in front of this
  void PlayEffect(Vec3 position, SceneObject* parent, int layer, int order);
  void SplashAt(QXRaycastHit touch);
  bool TryGetParticle(ParticleSystem*& particle);
  ParticleSystem* GetNewInstance();

 private:
  std::deque<Ref<ParticleSystem>> particlePool;
};

/// Water in which friends can stand. Small friends are placed higher, so that no face is under water.
class WadingWater : public ActionAreaDiving {
  DESCRIBED(WadingWater, ActionAreaDiving, "QX.Vesk.Belvane.WadingWater")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;

 private:
  float depth = 1.35f;      ///< units from the surface down to the feet of grown-ups
};

/// Water that splashes when a friend or thing is dropped into it.
class SwimmingPoolWater : public WadingWater {
  DESCRIBED(SwimmingPoolWater, WadingWater, "QX.Vesk.Belvane.SwimmingPoolWater")
 public:
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  Ref<BelvaneSplashEffect> splashes;
  Ref<Renderer> waterLine;  ///< its top is the surface; splashes are drawn in front of it
};

/// A slide. Friends and things that are dropped on it slide down, and fall into the area below. Many can slide at once.
class SwimmingPoolSlide : public ActionAreaAttach {
  DESCRIBED(SwimmingPoolSlide, ActionAreaAttach, "QX.Vesk.Belvane.SwimmingPoolSlide")
 public:
  /// Returns the top of the slide, whatever the arguments.
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void LetGo(ItemDraggable* item);
  std::vector<Ref<SceneObject>> way;
  float duration = 2;  ///< seconds from the top to the end
  std::string soundName;
};

}  // namespace QX::Vesk::Belvane
