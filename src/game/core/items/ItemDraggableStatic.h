#pragma once
#include <memory>
#include <optional>

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core {

/// A tool that returns to its home when a finger lets go of it. The camera stands still while a finger holds the tool. The home is
/// the first area that took the tool, at the position in its save record.
class ItemDraggableStatic : public ItemDraggable {
  NAMED(ItemDraggableStatic, ItemDraggable, "QX.Vesk.Core.ItemDraggableStatic")
 public:
  void Initialize() override;
  /// False if the tool behaves like any other thing, such as a hammer that appeared away from its machine.
  bool HasHome() const override { return true; }
  void MoveBackToInitialPlace();
  void OnSceneInitialized();
  void OnCameraMoveToOtherFloor();  ///< ends the drag when the view changes the storey

  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;  ///< a tool with a home isn't enlarged, and the view doesn't follow it
  void HandleOnDragEndSpecificActions() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;  ///< the record has the home position, wherever the tool is

 protected:
  std::optional<PositionData> defaultPosition;
  Ref<ActionArea> parentArea;
};

}  // namespace QX::Vesk::Core
