#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"
#include "game/core/world/CameraControllerDirection.h"

namespace engine { class Camera; }
namespace QXCommon {
class QXDrag;
class QXTouch;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class ItemDraggable;

/// A thing that a finger carries, as the camera sees it. This is the one rule for all four edges of the view: it goes on
/// when a finger rests there. Who only puts something down is gone before.
class CameraControllerNavigationItem : public std::enable_shared_from_this<CameraControllerNavigationItem> {
 public:
  static constexpr float EdgeZone = 0.2f;    ///< of the view, on each side
  static constexpr float Rim = EdgeZone / 2; ///< who holds a jug out there wants to go on, though it pours
  static constexpr float PoursFor = 4;       ///< seconds that a can or a jug has work at one spot; who holds on wants to go on
  static constexpr float RestTime = 0.85f;   ///< seconds that the finger rests there until the view goes on
  static constexpr float StartTime = 0.25f;  ///< seconds more until it does so with its full strength
  static constexpr float StoreyTime = 1.35f; ///< seconds that it rests at the upper or lower edge until a friend changes the storey
  static constexpr float Wobble = 0.03f;     ///< of the view's longer side: a resting finger keeps within it

  /// Those near an edge, the latest first. Each is in it once.
  static inline std::vector<std::shared_ptr<CameraControllerNavigationItem>> ItemQueue;

  CameraControllerNavigationItem(ItemDraggable* item, QXDrag* drag);

  ItemDraggable* Item() const { return item; }
  CameraControllerDirection ItemDirection() const { return itemDirection; }
  float ItemTime() const { return itemTime; }  ///< seconds that the finger has rested at this edge
  Vec2 ViewportPosition() const { return viewportPosition; }
  bool IsHeld() const { return Finger(); }
  /// How strongly it takes the view along: 0 to 1. It sets off gently, for some only rest a little longer.
  float Pull() const;
  bool WantsNextStorey() const { return isAnimal && itemTime >= StoreyTime; }

  /// Since the view last moved, the finger hasn't: the thing has met whatever is under it now by that alone.
  bool IsCarriedAlong() const { return isCarriedAlong; }

  /// Whether there is more of the place to the left and to the right of the view.
  struct Room { bool left, right; };
  void Update(const Camera& view, Room room);
  void NoteView(const Camera& view);
  void SetDirection(CameraControllerDirection direction);
  void ResetTime() { itemTime = 0; }
  /// This tool has work where it is, also near a side: the view stands still as long as this is called.
  /// Only within `rim` of the side, a share of the view, it goes on all the same.
  static void Works(const ItemDraggable& tool, float rim = 0);
  void LeaveQueue();

 private:
  const QXTouch* Finger() const;
  CameraControllerDirection EdgeReached(Room room) const;

  Ref<ItemDraggable> item;
  Ref<QXDrag> drag;
  CameraControllerDirection itemDirection = CameraControllerDirection::None;
  float itemTime = 0;
  Vec2 viewportPosition;  // of the finger: 0, 0 in the lower left corner, 1, 1 in the upper right one
  float lowest = 1, highest = 0;  // that it has been, since the view last went on sideways
  Vec2 restsAt, wobble;
  bool isAnimal = false;
  bool isCarriedAlong = false;
  Vec2 carriedAt;                 // in the view: where the finger was then
  std::optional<Vec2> viewWasAt;
};

}  // namespace QX::Vesk::Core
