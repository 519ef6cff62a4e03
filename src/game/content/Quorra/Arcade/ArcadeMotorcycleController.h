#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

enum class EarthRoadType;

/// Steers the motorcycle: it leans towards the finger beside it, and keeps its lean when that is lifted.
class ArcadeMotorcycleController : public ObjectInitializer {
  DESCRIBED(ArcadeMotorcycleController, ObjectInitializer, "QX.Vesk.Quorra.ArcadeMotorcycleController")
 public:
  void Initialize() override;
  void OnTouch(QXRaycastHit hit) { fingerID = hit.touch->fingerId; }  ///< this finger steers from now on
  void OnTouching(QXRaycastHit hit);
  void OnRelease(QXTouch* touch);
  void ToggleState(bool isEnable);  ///< the engine: it trembles
  EarthRoadType GetCurrentDirection() const;
  void Update() override;
  void OnDestroy() override;

 private:
  void Release();
  void LetGoIfStillDown();
  Ref<SceneObject> moto;
  Ref<QXRaycastReceiver> receiver;
  int fingerID = QXTouch::freeFingerId;  ///< -1 would be the mouse
  float rotateSpeed = 90;                ///< degrees a second
  float targetAngle = 0;                 ///< above 0: to the left
  Vec3 defaultMotoPosition;
  Tween runningTween;
  InvokeHelper::Handle curInvoke;
};

/// The seat on the motorcycle. Who sits on it leans along.
class ArcadeMotorcycleSeatSlot : public ActionAreaAttachSlot {
  DESCRIBED(ArcadeMotorcycleSeatSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.ArcadeMotorcycleSeatSlot")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
};

}  // namespace QX::Vesk::Quorra
