#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"
#include "game/core/world/CameraControllerDirection.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// A thing that is being dragged, as the camera sees it: near which edge of the view, and for how long.
class CameraControllerNavigationItem : public std::enable_shared_from_this<CameraControllerNavigationItem> {
 public:
  /// Those near an edge, the latest first. Each is in it once.
  static inline std::vector<std::shared_ptr<CameraControllerNavigationItem>> ItemQueue;

  explicit CameraControllerNavigationItem(ItemDraggable* item);

  ItemDraggable* Item() const { return item; }
  CameraControllerDirection ItemDirection() const { return itemDirection; }
  float ItemTime() const { return itemTime; }  ///< seconds near this edge
  Vec2 ViewportPosition() const { return viewportPosition; }
  bool IsAnimal() const { return isAnimal; }

  void UpdateDirection(Vec2 viewportPoint);  ///< 0 to 1; the sides win over top and bottom
  void SetDirection(CameraControllerDirection direction);
  float UpdateTime();
  void ResetTime() { itemTime = 0; }
  void LeaveQueue();

 private:
  Ref<ItemDraggable> item;
  CameraControllerDirection itemDirection = CameraControllerDirection::None;
  float itemTime = 0;
  Vec2 viewportPosition;
  bool isAnimal = false;
};

}  // namespace QX::Vesk::Core
