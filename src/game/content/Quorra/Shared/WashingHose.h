#pragma once
#include "engine/drawing/Renderer.h"
#include "engine/objects/Component.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine { class LineRenderer; }
namespace QXCommon {
class QXDrag;
class QXDrag2D;
}  // namespace QXCommon
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// The nozzle of a hose on a wall. While it is dragged, it washes friends and pets. When it is let go, it returns to the wall. A
/// tap turns the water on or off.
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
  float tapTriggerTime = 0.2f;     ///< seconds; a shorter drag is a tap
  bool isPlayingWaterEffect = false;
  double dragStartTime = 0;
  Washing washing;
  Tween moveBackTween;
  Vec3 initPosition;
  int soundID = -1;
  Ref<LineRenderer> tube;          ///< draws the tube, from its own object to the nozzle
  Ref<Renderer> render;
  Ref<Renderer> particleRender;    // the water; null until it runs for the first time
  SortingLayer layerAtRest;
  int orderAtRest = 0;
};

}  // namespace QX::Vesk::Quorra
