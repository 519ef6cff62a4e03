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

/// A thing that a finger holds, as the camera sees it. If the finger rests near an edge of the view, the view moves on in that
/// direction.
class CameraControllerNavigationItem : public std::enable_shared_from_this<CameraControllerNavigationItem> {
 public:
  static constexpr float EdgeZone = 0.2f;     ///< width of the edge where a held thing moves the view, as a share of the view
  static constexpr float Rim = EdgeZone / 2;  ///< some tools in use keep the view still, except this close to its edge
  static constexpr float PoursFor = 4;        ///< seconds for which pouring at one spot keeps the view still
  static constexpr float RestTime = 0.85f;    ///< seconds that a finger must rest near an edge until the view moves
  static constexpr float StartTime = 0.25f;   ///< further seconds until the view moves at full speed
  /// Seconds that a friend must be held at the upper or lower edge to change the storey.
  static constexpr float StoreyTime = 1.35f;
  static constexpr float Wobble = 0.03f;      ///< how far a resting finger may move, as a share of the view's longer side

  /// The things that are held near an edge, the latest first.
  static inline std::vector<std::shared_ptr<CameraControllerNavigationItem>> ItemQueue;

  CameraControllerNavigationItem(ItemDraggable* item, QXDrag* drag);

  ItemDraggable* Item() const { return item; }
  CameraControllerDirection ItemDirection() const { return itemDirection; }
  float ItemTime() const { return itemTime; }  ///< seconds for which the finger has rested at this edge
  Vec2 ViewportPosition() const { return viewportPosition; }
  bool IsHeld() const { return Finger(); }
  /// Returns how strongly the thing moves the view, from 0 to 1. This grows slowly, as the finger may soon leave the edge.
  float Pull() const;
  bool WantsNextStorey() const { return isAnimal && itemTime >= StoreyTime; }

  /// True if the thing was last moved by the view, not by the finger. Its present spot may be unintended.
  bool IsCarriedAlong() const { return isCarriedAlong; }

  /// Whether the place continues to the left and to the right of the view.
  struct Room { bool left, right; };
  void Update(const Camera& view, Room room);
  void NoteView(const Camera& view);
  void SetDirection(CameraControllerDirection direction);
  void ResetTime() { itemTime = 0; }
  /// Keeps the view still while a tool is used near the view's left or right edge, but not if the finger is closer to the edge
  /// than `rim`, a share of the view's width. Must be called in each step.
  static void KeepViewStill(const ItemDraggable& tool, float rim = 0);
  void LeaveQueue();

 private:
  const QXTouch* Finger() const;
  CameraControllerDirection EdgeReached(Room room) const;

  Ref<ItemDraggable> item;
  Ref<QXDrag> drag;
  CameraControllerDirection itemDirection = CameraControllerDirection::None;
  float itemTime = 0;
  Vec2 viewportPosition;  // the finger's position in the view, from (0, 0) at the lower left to (1, 1) at the upper right
  float lowest = 1, highest = 0;  // range of the finger's y since the view last moved sideways
  Vec2 restsAt, wobble;
  bool isAnimal = false;
  bool isCarriedAlong = false;
  Vec2 carriedAt;                 // the finger's position in the view when the view last moved
  std::optional<Vec2> viewWasAt;
};

}  // namespace QX::Vesk::Core
