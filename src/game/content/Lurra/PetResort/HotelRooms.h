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

// A hotel for pets that a child builds: rooms snap to each other's sides, from one that stands on the ground.
namespace QX::Vesk::Lurra {

NAMED_ENUM(SpecialRoomTypeEnum, Rectangle, HangTop, HangSide, Grass)

/// Hanging rooms take a place in it as one on another room.
class PetResortHotelRoomArea : public ActionAreaAttach {
  NAMED(PetResortHotelRoomArea, ActionAreaAttach, "QX.Vesk.Lurra.PetResortHotelRoomArea")
};

/// The floor or a board in a room. Guests stand on it side by side, and nobody sticks out through a wall.
class PetResortHotelFloor : public ActionAreaAttachRedirect {
  NAMED(PetResortHotelFloor, ActionAreaAttachRedirect, "QX.Vesk.Lurra.PetResortHotelFloor")
 public:
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
};

class PetResortHotelRoomBase;

/// One side of a room, for another room that fits there.
class PetResortHotelRoomAreaSlot : public ActionAreaAttachSlot {
  DESCRIBED(PetResortHotelRoomAreaSlot, ActionAreaAttachSlot, "QX.Vesk.Lurra.PetResortHotelRoomAreaSlot")
 public:
  DirectionTypeEnum DirectionType() const { return directionType; }
  void SetSlotAttachPoint(Vec3 position);
  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// A pool offers only the side below the half that hangs in the air, and a meadow its top while nobody lies there.
  bool IsOffered() const;
  /// Where the room's foot is, or will be, in this slot.
  Vec2 PointOfRoom() const;

 private:
  DirectionTypeEnum directionType = DirectionTypeEnum::Top;
  Vec3 originalAtttachLocalposition;
};

class PetResortHotelRoomBase : public ItemDraggable {
  DESCRIBED(PetResortHotelRoomBase, ItemDraggable, "QX.Vesk.Lurra.PetResortHotelRoomBase")
 public:
  DirectionTypeEnum AttachDirectionType() const { return attachDirection; }
  PetResortHotelRoomBase* GetParentRoot();  ///< the room that stands on the ground
  void InterruptArea();                     ///< falls off
  void GetRoomList();
  void CheckRoomPosition();                 ///< no two rooms in one place
  void PlayAttachSound();
  /// By which points of its lower edge it can rest on another room, and by which one it will.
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

  /// Another room that moved as this one was taken from under it.
  struct Moved {
    Ref<PetResortHotelRoomBase> room;
    Vec2 from, to;
  };
  void Remember(Moved other) { moved.push_back(std::move(other)); }
  void MakeWay() { makesWay = true; }  ///< unheard
  /// Where that room stood before, if it hasn't moved since; or where this one was taken.
  std::optional<Vec2> StoodBefore(const PetResortHotelRoomBase& room) const;

 protected:
  static AreaKinds NoRooms();

 private:
  DirectionTypeEnum attachDirection = DirectionTypeEnum::None;  ///< the sides of others on which it may hang
  Ref<PetResortHotelRoomAreaSlot> parentArea;
  std::vector<Ref<PetResortHotelRoomBase>> roomBaseList, roomChildList;  // of the tree it joins; what it brings
  Ref<PetResortHotelRoomBase> root;
  std::vector<Moved> moved;
  bool makesWay = false;
};

/// Two neighbours never offer the sides that face each other.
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
  Ref<ActionAreaAttach> roomLeftSlotArea, roomRightSlotArea;  ///< each may be missing
};

class PetResortHotelRoomSpecial : public PetResortHotelRoomNormal {
  DESCRIBED(PetResortHotelRoomSpecial, PetResortHotelRoomNormal, "QX.Vesk.Lurra.PetResortHotelRoomSpecial")
 public:
  void OnAttachedToArea(ActionArea* area) override;
  virtual void TriggerAreaState(ActionArea* /*area*/) {}  ///< after every arrival

 protected:
  SpecialRoomTypeEnum roomType{};
};

/// A pool, two rooms wide. Whoever bathes there comes out clean.
class PetResortHotelRoomRectangle : public PetResortHotelRoomSpecial {
  DESCRIBED(PetResortHotelRoomRectangle, PetResortHotelRoomSpecial, "QX.Vesk.Lurra.PetResortHotelRoomRectangle")
 public:
  void Initialize() override;
  void TriggerAreaState(ActionArea* area) override;
  std::vector<float> Grips() const override;
  void ChooseGrip(float x) override { grip = x; }

 private:
  bool RestsOnRight(const PetResortHotelRoomAreaSlot& slot) const;
  void PlaceByCell(PetResortHotelRoomAreaSlot& slot);
  void OnInWater(ActionAreaAttach* area, ItemDraggable* item);
  Ref<SceneObject> rectangleAttachLeftPoint, rectangleAttachRightPoint;
  Ref<PetResortHotelRoomAreaSlot> rectangleAttachLeftArea, rectangleAttachRightArea;  ///< below its two halves
  Ref<ActionAreaDiving> waterArea;
  std::optional<float> grip;
};

/// A swing or a wheel, which moves while somebody is in it and it hangs on a room.
class PetResortHotelRoomHang : public PetResortHotelRoomSpecial {
  DESCRIBED(PetResortHotelRoomHang, PetResortHotelRoomSpecial, "QX.Vesk.Lurra.PetResortHotelRoomHang")
 public:
  void Initialize() override;
  void Reset() override;
  void OnTaken() override;
  void OnDetachedFromArea(ActionArea* area) override;
  void TriggerAreaState(ActionArea* area) override;

 private:
  void Rest();
  void StopAnimation();
  void TryPlayAnimation();
  void OnPetArrived(ActionAreaAttach* area, ItemDraggable* item);
  void OnPetLeft(ActionAreaAttach* area, ItemDraggable* item);
  Ref<SceneObject> specialSVG;
  Ref<ClipPlayer> roomAnimation;
  Ref<ActionAreaAttach> petSlotArea;
  bool isAttachOtherRooom = false;
};

/// A meadow for a roof: either pets lie on it, or rooms stand on it.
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

/// A tap opens and shuts its doors.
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
