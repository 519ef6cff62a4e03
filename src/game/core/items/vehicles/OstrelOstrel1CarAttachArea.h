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

/// The seat of something to ride on, which can be pulled only while someone sits there. A new rider pushes the old
/// one out, in an arc onto the ground beside it. The object above the seat is the vehicle's body. Its motor runs and
/// shakes it until the last rider has left.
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
  Ref<EdgeCollider2D> edgeCollider2d;            ///< the ground beside it
  std::vector<Ref<Collider2D>> dragColliders;    ///< by which it is pulled
  Ref<SimpleParticlePlayer> particlePlayer;
  Ref<QXDrag> drag;
  bool playShakeAnimation = true;                ///< and the engine's sound

  std::vector<Ref<Animal>> listAnimal;           // on their way out
  std::optional<int> soundID;
  InvokeHelper::Handle soundStart;
  bool isFallingDown = false;                    // a new rider is on the way in
  Tween swapTween;
};

}  // namespace QX::Vesk::Core
