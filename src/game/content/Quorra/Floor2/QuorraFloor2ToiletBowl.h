#pragma once
#include "engine/objects/Event.h"
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaDestroy.h"
#include "game/core/items/areas/OpensForHeld.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/helpers/DoorMechanism.h"

namespace engine {
class Collider2D;
class PictureRenderer;
}  // namespace engine
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// What falls in is flushed away.
class QuorraFloor2FlushArea : public ActionAreaDestroy {
  NAMED(QuorraFloor2FlushArea, ActionAreaDestroy, "QX.Vesk.Quorra.QuorraFloor2FlushArea")
};

/// Its lid opens for whatever is held over it. Its owned areas are, in this order: the one that notices that, the seat,
/// and the one for things. It flushes after each visit.
class QuorraFloor2ToiletBowl : public SaveableObjectStatic, public OpensForHeld {
  DESCRIBED(QuorraFloor2ToiletBowl, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor2ToiletBowl")
 public:
  using DelegateOnItemAttached = Event<bool>;
  DelegateOnItemAttached delegateOnItemAttached;  ///< somebody or something came (true) or left

  Ref<DoorMechanism> doorMechanism;       ///< the lid
  Ref<EffectController> particle;
  Ref<Collider2D> toiletTapCollider, areaSitCollider;
  Ref<PictureRenderer> toiletClapDoor;            ///< the lid's picture

  void Toggle(bool isEnable);
  void SetCheckingCollidersEnable(bool isEnable);
  void FlushTheToilet();
  void FlushedOver();
  void CloseTheDoor();

  void Initialize() override;
  void ToggleObject(ObjectState, bool) override {}  ///< its cubicle calls Toggle instead
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 protected:
  bool IsMouth() const override { return true; }
  bool IsShut() const override { return !doorMechanism->IsOpen() && !doorMechanism->IsAnimating(); }
  void OpenForHeld() override;
  void ShutAgain() override { CloseTheDoor(); }

 private:
  void CallAnew(void (QuorraFloor2ToiletBowl::*method)(), float seconds);
  Ref<ActionAreaAttach> checkArea;
  Ref<ActionAreaAttachSlot> animalSlot, itemSlot;
  bool isAutoOpen = false;
  int cachedToiletDoorLayer = 0;  // the lid's order in the scene
};

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Ostrel {

/// The lid lies on the bowl's front, and stands behind whoever sits there.
class QuorraFloor2ToiletBowlDoor : public DoorMechanism {
  DESCRIBED(QuorraFloor2ToiletBowlDoor, DoorMechanism, "QX.Vesk.Ostrel.QuorraFloor2ToiletBowlDoor")
 public:
  Ref<PictureRenderer> toiletBack, toiletFront, toiletDoor;
  void ToggleDoor();               ///< for a tap
  void OnAnimationPlayedOver();    ///< for the lid's animation
};

}  // namespace QX::Vesk::Ostrel
