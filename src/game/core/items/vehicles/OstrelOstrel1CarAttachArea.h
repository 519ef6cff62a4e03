#pragma once
#include <optional>
#include <vector>

#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/world/InvokeHelper.h"

namespace QXCommon { class QXDrag; }

namespace QX::Vesk::Core {

class Animal;
class SimpleParticlePlayer;

/// A seat of a vehicle. The `dragColliders` are only enabled while somebody sits here. A new rider throws the old one out, onto the
/// ground beside the vehicle. The motor runs while the seat is taken, and shakes the seat's parent object.
class OstrelOstrel1CarAttachArea : public ActionAreaAttachSlot {
  DESCRIBED(OstrelOstrel1CarAttachArea, ActionAreaAttachSlot, "QX.Vesk.Ostrel.OstrelOstrel1CarAttachArea")
 public:
  void SetCarDrag(bool enable);
  void PlaySound();
  void TryStopSound();
  void OnScenePrepareSave();
  void OnSwapAnimalMoveComplete(Animal* animal);

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  SceneObject* GetSlotAttachPoint(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  bool IsSlotTaken() override { return false; }
  bool AcceptsStains() const override { return false; }

 private:
  void PushOut(ItemDraggable* rider);
  void StartMotor();
  void StopMotor();
  void Wobble(bool on);
  bool IsLeaving(const ItemDraggable* item) const;

  Ref<SceneObject> attachPointChild, attachPointAdult;
  Ref<EdgeCollider2D> edgeCollider2d;            ///< riders who are thrown out land on this line
  std::vector<Ref<Collider2D>> dragColliders;    ///< where a finger can take hold only of a vehicle with a rider; may be empty
  Ref<SimpleParticlePlayer> particlePlayer;
  Ref<QXDrag> drag;
  bool playShakeAnimation = true;                ///< true: the vehicle shakes and its motor is heard

  std::vector<Ref<Animal>> listAnimal;           // riders who are being thrown out
  std::optional<int> soundID;
  InvokeHelper::Handle soundStart;
  bool isFallingDown = false;                    // true while a new rider moves to the seat
  Tween swapTween;
};

}  // namespace QX::Vesk::Core
