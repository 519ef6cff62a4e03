#pragma once
#include <memory>
#include <optional>

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

/// A tool that belongs to one spot: it may be picked up and used, and returns there when it is let go. The
/// camera stands still meanwhile. Its home is the first area that took it, at the place its record tells.
class ItemDraggableStatic : public ItemDraggable {
  NAMED(ItemDraggableStatic, ItemDraggable, "QX.Vesk.Core.ItemDraggableStatic")
 public:
  void Initialize() override;
  /// Away from what it is a tool for, it is a thing like any other.
  virtual bool HasHome() const { return true; }
  void MoveBackToInitialPlace();
  void OnSceneInitialized();
  void OnCameraMoveToOtherFloor();  ///< ends the drag

  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;  ///< the view doesn't follow it, and it keeps its size
  void HandleOnDragEndSpecificActions() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;  ///< always at home, wherever it is held

 protected:
  std::optional<PositionData> defaultPosition;
  Ref<ActionArea> parentArea;
};

}  // namespace QX::Vesk::Core
