#pragma once
#include <memory>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/math/Curve.h"
#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionArea.h"
#include "game/core/world/ICameraBlocker.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class Picture;
class PictureRenderer;
}  // namespace engine
namespace QXCommon {
class QXTouch;
struct QXRaycastHit;
}  // namespace QXCommon

namespace QX::Vesk::Core {

/// Opens and closes the dock, by a tap or pulled up or down. Left alone it breathes a little, to be found. Narrow screens
/// have a smaller one, so that friends can stand beside it.
class AnimalDockButton : public Component, public ICameraBlocker, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(AnimalDockButton, Component, "QX.Vesk.Core.AnimalDockButton")
 public:
  static constexpr float scaleDelayTime = 10;
  Event<> OnButtonTouch;

  void Initialize();
  void OnTouch() { OnButtonTouch(); }
  void SwitchSvg(bool isOpen);
  void ResetScaleTween();  ///< the hint comes a while from now
  void ScaleDockButton();
  void StopScale();
  void KillScaleTween() { scaleTween.Kill(); }
  void Invite();   ///< grows, as long as this is called
  void Swallow();  ///< somebody has gone in
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void Fit();  ///< to the screen
  void OnFinger(QXCommon::QXRaycastHit hit);
  void OnPulled(QXCommon::QXTouch* touch);
  void OnLetGo(QXCommon::QXTouch* touch);
  void ForgetFinger();

  float size = 1;
  float fittedAspect = 0;                      // of the screen
  float growth = 1;
  double invitesUntil = 0;
  std::optional<int> finger;
  Ref<PictureRenderer> svgRender;
  std::shared_ptr<Picture> svgOpen, svgClose;  ///< what a touch would do
  Curve scaleCurve;
  Tween scaleTween;
  InvokeHelper::Handle scaleInvoke;
};

/// The door of the house on that button. While the dock is shut it takes a friend whom a finger holds on it until it grows, and
/// while that is open whoever is let go on it.
class AnimalDockDoor : public ActionArea {
  NAMED(AnimalDockDoor, ActionArea, "QX.Vesk.Core.AnimalDockDoor")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnItemHovering(ItemDraggable* item) override;
  void ToggleArea(ObjectState, bool) override {}  ///< what lies behind it is switched off just then
  bool Beckons() const override { return true; }
  bool AcceptsStains() const override { return false; }

 private:
  Ref<ItemDraggable> awaited;  // for whom it has grown
};

}  // namespace QX::Vesk::Core
