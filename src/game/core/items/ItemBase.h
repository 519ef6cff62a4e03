#pragma once
#include "game/core/scenes/SaveableObjectDynamic.h"

namespace QX::Vesk::Core {

struct PositionData;

/// A thing made from the template of its item id.
class ItemBase : public SaveableObjectDynamic {
  DESCRIBED(ItemBase, SaveableObjectDynamic, "QX.Vesk.Core.ItemBase")
 public:
  int ItemId() const { return itemId; }
  void SetItemId(int id) { itemId = id; }

  void Initialize() override;
  /// Counts what stands on it towards its highest order.
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  /// Takes only an ItemSaveData; anything else throws before a field is changed.
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

  /// What stands on it follows it in depth.
  virtual void HandleOnSortedRendererControllerUpdated();
  virtual bool IsOwnSlot(const ActionArea* itemSlot) const;
  bool IsParentOf(const SceneObject* object) const { return object && object->IsBelow(&Owner()); }
  /// Stands free in the place, where it is.
  void LeaveParent();
  /// Leaves its parent and goes there, always at depth 0.
  void ApplyPositionData(const PositionData& data);

 protected:
  int itemId = 0;
};

}  // namespace QX::Vesk::Core
