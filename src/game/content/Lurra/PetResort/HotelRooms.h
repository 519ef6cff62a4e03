#pragma once
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "common/NamedEnum.h"
#include "game/content/Lurra/PetResort/HotelPlan.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core {
class ActionAreaDiving;
class OstrelSVGAnimator;
class QXTapChecker;
struct TapInfo;
}  // namespace QX::Vesk::Core

// A hotel for pets, which the child builds. Rooms stand on the ground or are attached to the sides of other rooms.
namespace QX::Vesk::Lurra {

NAMED_ENUM(SpecialRoomTypeEnum, Rectangle, HangTop, HangSide, Grass)

/// The bough of a tree. Rooms that only fit below other rooms can hang here instead.
class PetResortHotelRoomArea : public ActionAreaAttach {
  NAMED(PetResortHotelRoomArea, ActionAreaAttach, "QX.Vesk.Lurra.PetResortHotelRoomArea")
};

/// The floor or a board in a room. Friends and pets stand on it side by side, and don't stick out through a wall.
class PetResortHotelFloor : public ActionAreaAttachRedirect {
  NAMED(PetResortHotelFloor, ActionAreaAttachRedirect, "QX.Vesk.Lurra.PetResortHotelFloor")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
};

class PetResortHotelRoomBase;

/// One side of a room, to which another room can be attached.
class PetResortHotelRoomAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(PetResortHotelRoomAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Lurra.PetResortHotelRoomAreaSlot")
 public:
  DirectionTypeEnum DirectionType() const { return directionType; }
  void SetSlotAttachPoint(Vec3 position);
  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// False while no room can be attached here, for example below a pool that stands on the ground.
  bool IsOffered() const;
  /// Returns the point to which an attached room moves.
  Vec2 PointOfRoom() const;

 private:
  DirectionTypeEnum directionType = DirectionTypeEnum::Top;
  Vec3 originalAtttachLocalposition;
};

class PetResortHotelRoomBase : public ItemDraggable {
  DESCRIBED(PetResortHotelRoomBase, ItemDraggable, "QX.Vesk.Lurra.PetResortHotelRoomBase")
 public:
  DirectionTypeEnum AttachDirectionType() const { return attachDirection; }
  PetResortHotelRoomBase* GetParentRoot();  ///< returns the room that carries the whole tower
  void InterruptArea();                     ///< detaches the room, so that it drops
  void GetRoomList();
  void CheckRoomPosition();                 ///< drops rooms that overlap with others
  void PlayAttachSound();
  /// Returns the x offsets that this room can have from the slot that holds it. ChooseGrip selects one.
  virtual std::vector<float> Grips() const { return {0}; }
  virtual void ChooseGrip(float /*x*/) {}

  void Initialize() override;
  void Reset() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  bool CanAttachArea(ActionArea* area) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void OnOnItemPositioned(ActionArea* area) override;
  void OnTaken() override;
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {}, bool useTween = true) override;
  virtual void OnSceneInitialized();

  /// Position of a room before and after this one was picked up.
  struct Moved {
    Ref<PetResortHotelRoomBase> room;
    Vec2 from, to;
  };
  void Remember(Moved other) { moved.push_back(std::move(other)); }
  void SilenceLanding() { makesWay = true; }  ///< lets a room that makes way land silently
  /// Returns where `room` was before a finger picked up `this`. Empty if `room` has moved since, or `this` wasn't picked up.
  std::optional<Vec2> OldPositionOf(const PetResortHotelRoomBase& room) const;

 protected:
  static AreaKinds RoomAreaKinds();

 private:
  DirectionTypeEnum attachDirection = DirectionTypeEnum::None;  ///< flags; Top: this room fits on top of others
  Ref<PetResortHotelRoomAreaSlot> parentArea;
  // `roomChildList`: this room and all that are attached to it. `roomBaseList`: the rest of its tower.
  std::vector<Ref<PetResortHotelRoomBase>> roomBaseList, roomChildList;
  Ref<PetResortHotelRoomBase> root;
  std::vector<Moved> moved;
  bool makesWay = false;
};

/// An ordinary room. On the side where it is attached to another room, no further room fits.
class PetResortHotelRoomNormal : public PetResortHotelRoomBase {
  DESCRIBED(PetResortHotelRoomNormal, PetResortHotelRoomBase, "QX.Vesk.Lurra.PetResortHotelRoomNormal")
 public:
  bool GetLeftAreaHaveChild() const;
  bool GetRightAreaHaveChild() const;
  void SetLeftAreaState(bool bActive);
  void SetRightAreaState(bool bActive);
  void Initialize() override;

 private:
  void OnLeftAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnLeftDetached(ActionAreaAttach* area, ItemDraggable* item);
  void OnRightAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnRightDetached(ActionAreaAttach* area, ItemDraggable* item);
  Ref<ActionAreaAttach> roomLeftSlotArea, roomRightSlotArea;  ///< each may be null
};

class PetResortHotelRoomSpecial : public PetResortHotelRoomNormal {
  DESCRIBED(PetResortHotelRoomSpecial, PetResortHotelRoomNormal, "QX.Vesk.Lurra.PetResortHotelRoomSpecial")
 public:
  void OnAttachedToArea(ActionArea* area) override;
  virtual void TriggerAreaState(ActionArea* /*area*/) {}  ///< called whenever an area takes the room

 protected:
  SpecialRoomTypeEnum roomType{};
};

/// A pool, two rooms wide. It washes off mud.
class PetResortHotelRoomRectangle : public PetResortHotelRoomSpecial {
  DESCRIBED(PetResortHotelRoomRectangle, PetResortHotelRoomSpecial, "QX.Vesk.Lurra.PetResortHotelRoomRectangle")
 public:
  void Initialize() override;
  void TriggerAreaState(ActionArea* area) override;
  std::vector<float> Grips() const override;
  void ChooseGrip(float x) override { grip = x; }

 private:
  bool RestsOnRight(const PetResortHotelRoomAreaSlot& slot) const;
  void ChooseRestingHalf(PetResortHotelRoomAreaSlot& slot);
  void OnInWater(ActionAreaAttach* area, ItemDraggable* item);
  Ref<SceneObject> rectangleAttachLeftPoint, rectangleAttachRightPoint;
  Ref<PetResortHotelRoomAreaSlot> rectangleAttachLeftArea, rectangleAttachRightArea;  ///< for rooms below the pool's left and right half
  Ref<ActionAreaDiving> waterArea;
  std::optional<float> grip;
};

/// A room that can also hang: a summer house below another room or a tree's bough, or a branch at the side of another room. It
/// moves while it hangs and somebody is in it. At the right of a room, the branch is mirrored, and stays so on the ground.
class PetResortHotelRoomHang : public PetResortHotelRoomSpecial {
  DESCRIBED(PetResortHotelRoomHang, PetResortHotelRoomSpecial, "QX.Vesk.Lurra.PetResortHotelRoomHang")
 public:
  void Initialize() override;
  void Reset() override;
  void OnTaken() override;
  void OnDetachedFromArea(ActionArea* area) override;
  void TriggerAreaState(ActionArea* area) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void Rest();
  void Mirror(bool isMirrored);  ///< turns the lizards' branch round
  void StopAnimation();
  void TryPlayAnimation();
  void OnPetArrived(ActionAreaAttach* area, ItemDraggable* item);
  void OnPetLeft(ActionAreaAttach* area, ItemDraggable* item);
  Ref<SceneObject> specialSVG;
  Ref<ClipPlayer> roomAnimation;
  Ref<ActionAreaAttach> petSlotArea;
  bool isAttachOtherRooom = false;
};

/// A roof with a meadow. It carries either pets or another room.
class PetResortHotelRoomGrass : public PetResortHotelRoomSpecial {
  DESCRIBED(PetResortHotelRoomGrass, PetResortHotelRoomSpecial, "QX.Vesk.Lurra.PetResortHotelRoomGrass")
 public:
  void Initialize() override;

 private:
  void OnPetArrived(ActionAreaAttach* area, ItemDraggable* item);
  void OnPetLeft(ActionAreaAttach* area, ItemDraggable* item);
  std::vector<Ref<ActionAreaAttachSlot>> petSlotArea;
  Ref<ActionAreaAttach> attachOtherRoomArea;
};

/// A room with doors. A tap opens and closes them.
class PetResortHotelRoomHaveAnimation : public PetResortHotelRoomNormal {
  DESCRIBED(PetResortHotelRoomHaveAnimation, PetResortHotelRoomNormal, "QX.Vesk.Lurra.PetResortHotelRoomHaveAnimation")
 public:
  bool IsDoorOpen() const { return isOpenedDoor; }
  void Initialize() override;
  void ToggleOwnedAreas(ObjectState state, bool withChildren) override;
  void Reset() override;

 private:
  void OnTap(TapInfo info);
  void OnDoorComplete(OstrelSVGAnimator* animator);
  void ToggleAreas();
  void PlaySound(const std::string& name);
  std::vector<Ref<OstrelSVGAnimator>> doorAnimation;
  std::vector<Ref<ActionAreaAttach>> area;       ///< behind the doors
  bool isOpenedDoor = false, isFinishAnimation = true;
  Ref<QXTapChecker> doorTapChecker;
  std::string openDoorSound, closeDoorSound;
  int soundId = -1;
};

}  // namespace QX::Vesk::Lurra
