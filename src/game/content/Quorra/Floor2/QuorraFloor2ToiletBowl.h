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

/// The opening of a toilet. Things that are dropped here are flushed away.
class QuorraFloor2FlushArea : public ActionAreaDestroy {
  NAMED(QuorraFloor2FlushArea, ActionAreaDestroy, "QX.Vesk.Quorra.QuorraFloor2FlushArea")
};

/// A toilet whose lid opens when a thing or friend is held over it. The first of its three areas notices what is held there, the
/// second is the seat, and the third takes things.
class QuorraFloor2ToiletBowl : public SaveableObjectStatic, public OpensForHeld {
  DESCRIBED(QuorraFloor2ToiletBowl, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor2ToiletBowl")
 public:
  using DelegateOnItemAttached = Event<bool>;
  /// Raised with true when a friend or thing is put here, and with false when one leaves.
  DelegateOnItemAttached delegateOnItemAttached;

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
  void ToggleObject(ObjectState, bool) override {}  ///< does nothing, as the cubicle calls Toggle() instead
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 protected:
  bool OpensForPassingThings() const override { return true; }
  bool IsShut() const override { return !doorMechanism->IsOpen() && !doorMechanism->IsAnimating(); }
  void OpenForHeld() override;
  void ShutAgain() override { CloseTheDoor(); }

 private:
  void CallAnew(void (QuorraFloor2ToiletBowl::*method)(), float seconds);
  Ref<ActionAreaAttach> checkArea;
  Ref<ActionAreaAttachSlot> animalSlot, itemSlot;
  bool isAutoOpen = false;
  int cachedToiletDoorLayer = 0;
};

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Ostrel {

/// The lid of a toilet. It is drawn in front of the bowl when shut, and behind a sitting friend when open.
class QuorraFloor2ToiletBowlDoor : public DoorMechanism {
  DESCRIBED(QuorraFloor2ToiletBowlDoor, DoorMechanism, "QX.Vesk.Ostrel.QuorraFloor2ToiletBowlDoor")
 public:
  Ref<PictureRenderer> toiletBack, toiletFront, toiletDoor;
  void ToggleDoor();               ///< called when the lid is tapped
  void OnAnimationPlayedOver();    ///< called when the lid's animation has ended
};

}  // namespace QX::Vesk::Ostrel
