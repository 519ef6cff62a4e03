#pragma once
#include "engine/math/Color.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class Collider2D;
class PictureRenderer;
}  // namespace engine
namespace QX::Vesk::Core {
class ActionAreaAttachSlot;
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

class SVGAnimatorExtension;

/// A juice machine. Its lever presses the fruit in the first owned area into juice, which pours into the glass in the second area.
class QuorraFloor3JuiceMachine : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor3JuiceMachine, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3JuiceMachine")
 public:
  Ref<SceneObject> joystick;                     ///< the lever
  Ref<Collider2D> tapCollider;                   ///< disabled while the machine works
  Ref<PictureRenderer> backSVG, frontSVG;        ///< the juice behind and in front of the fruit
  Ref<OstrelSVGAnimator> mixingAnimationBack;    ///< its duration is the time for pressing the fruit
  Ref<SVGAnimatorExtension> mixingAnimationFront;  ///< needs the animations "mix" and "reduce"
  Ref<EffectController> mixingParticle, flowOutParticle;
  Ref<SceneObject> fallDownTargetPoint;          ///< the pressed fruit sinks to this point

  float MixingTime() const { return mixingTime; }
  bool IsFlowingOut() const { return isFlowOut; }

  void OnClick();                                ///< called when the lever is pulled
  void TryToFillGlass();
  Color GetJuiceColor() const;                   ///< mixes the colours of all fruit; later fruit counts for more
  void Squeeze();
  void SqueezeFinished();
  void FlowOut();
  void FlowOutOver(OstrelSVGAnimator* svgAnimator);

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  void TurnLever(float angle);

  float mixingTime = 2;
  bool isFlowOut = false;
  Ref<ActionAreaAttach> squeezeArea;
  Ref<ActionAreaAttachSlot> fillArea;
  Color juiceColor = White;
  InvokeHelper::Handle currentInvoke;
  Sequence sequence;
};

}  // namespace QX::Vesk::Quorra
