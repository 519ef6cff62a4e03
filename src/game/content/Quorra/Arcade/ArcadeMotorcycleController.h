#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

enum class EarthRoadType;

/// Steers the motorcycle. It leans towards the finger, and stays like that when the finger is lifted.
class ArcadeMotorcycleController : public ObjectInitializer {
  DESCRIBED(ArcadeMotorcycleController, ObjectInitializer, "QX.Vesk.Quorra.ArcadeMotorcycleController")
 public:
  void Initialize() override;
  void OnTouch(QXRaycastHit hit) { fingerID = hit.touch->fingerId; }
  void OnTouching(QXRaycastHit hit);
  void OnRelease(QXTouch* touch);
  void ToggleState(bool isEnable);  ///< starts or stops the engine, which shakes the motorcycle
  EarthRoadType GetCurrentDirection() const;
  void Update() override;
  void OnDestroy() override;

 private:
  void Release();
  void FollowHiddenFinger();
  Ref<SceneObject> moto;
  Ref<QXRaycastReceiver> receiver;
  int fingerID = QXTouch::freeFingerId;  ///< the finger that steers, if any
  float rotateSpeed = 90;                ///< in degrees per second
  float targetAngle = 0;                 ///< the angle to lean to, in degrees; positive: to the left
  Vec3 defaultMotoPosition;
  Tween runningTween;
  InvokeHelper::Handle curInvoke;
};

/// The motorcycle's seat. A friend who sits there leans with it.
class ArcadeMotorcycleSeatSlot : public ActionAreaAttachSlot {
  DESCRIBED(ArcadeMotorcycleSeatSlot, ActionAreaAttachSlot, "QX.Vesk.Quorra.ArcadeMotorcycleSeatSlot")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
};

}  // namespace QX::Vesk::Quorra
