#pragma once
#include "engine/time/Tween.h"
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine {
class LineRenderer;
class Renderer;
}  // namespace engine
namespace QXCommon {
class QXDrag;
class QXDrag2D;
}  // namespace QXCommon
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A hose on the wall. It sprays while it is dragged about; a tap lets the water run, the next one stops it. When it is
/// let go it returns to its hook. Whoever gets some of its water is soon clean. Its tube hangs from the reel to the nozzle.
class WashingHose : public Component, public IInitializeable {
  DESCRIBED(WashingHose, Component, "QX.Vesk.Quorra.WashingHose")
 public:
  void Initialize() override;
  void LateUpdate() override;
  void OnDestroy() override;
  bool IsPlayingWaterEffect() const { return isPlayingWaterEffect; }

 private:
  void OnDragStart(QXDrag* drag);
  void OnDragging(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);
  void ToggleWater(bool on);
  void Wash(Vec2 nozzle);
  void SortInFront(bool front);
  void HangTube();

  Ref<QXDrag2D> drag;
  Ref<EffectController> particle;
  float tapTriggerTime = 0.2f;     ///< seconds: a shorter drag is a tap
  bool isPlayingWaterEffect = false;
  double dragStartTime = 0;
  Washing washing;
  Tween moveBackTween;
  Vec3 initPosition;
  int soundID = -1;
  Ref<LineRenderer> tube;          ///< drawn from its own object
  Ref<Renderer> render;
  Ref<Renderer> particleRender;    // found when water first runs
  SortingLayer layerAtRest;
  int orderAtRest = 0;
};

}  // namespace QX::Vesk::Quorra
