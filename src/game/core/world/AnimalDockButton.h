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

/// The dock's button, which looks like a house. It opens and closes the dock when it is tapped, or pulled up or down. If the dock stays
/// closed for a while, the house stretches a little to attract attention. On narrow screens it is smaller, so that friends can stand
/// beside it.
class AnimalDockButton : public Component, public ICameraBlocker, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(AnimalDockButton, Component, "QX.Vesk.Core.AnimalDockButton")
 public:
  static constexpr float scaleDelayTime = 10;
  Event<> OnButtonTouch;

  void Initialize();
  void OnTouch() { OnButtonTouch(); }
  void SwitchSvg(bool isOpen);
  void ResetScaleTween();  ///< lets the button attract attention after `scaleDelayTime` seconds
  void ScaleDockButton();
  void StopScale();
  void KillScaleTween() { scaleTween.Kill(); }
  void KeepLarge();   ///< keeps the button large as long as this is called in each step
  void Swallow();  ///< animates the button when a friend enters the dock
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void Fit();  ///< adapts the button's size to the screen
  void OnFinger(QXCommon::QXRaycastHit hit);
  void OnPulled(QXCommon::QXTouch* touch);
  void OnLetGo(QXCommon::QXTouch* touch);
  void ForgetFinger();

  float size = 1;
  float fittedAspect = 0;                      // aspect ratio of the screen when the size was last adapted
  float growth = 1;
  double largeUntil = 0;
  std::optional<int> finger;
  Ref<PictureRenderer> svgRender;
  std::shared_ptr<Picture> svgOpen, svgClose;  ///< shown while a tap would open or close the dock
  Curve scaleCurve;
  Tween scaleTween;
  InvokeHelper::Handle scaleInvoke;
};

/// The area on the dock's button through which friends get into the dock. While the dock is closed, a friend must be held there
/// until the button grows.
class AnimalDockDoor : public ActionArea {
  NAMED(AnimalDockDoor, ActionArea, "QX.Vesk.Core.AnimalDockDoor")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnItemHovering(ItemDraggable* item) override;
  void ToggleArea(ObjectState, bool) override {}  ///< stays active while the dock is closed
  bool ReachesOrOpens() const override { return true; }
  bool AcceptsStains() const override { return false; }

 private:
  Ref<ItemDraggable> awaited;  // the friend who may enter the closed dock
};

}  // namespace QX::Vesk::Core
