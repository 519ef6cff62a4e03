#pragma once
#include "game/core/scenes/SaveableObjectDynamic.h"

namespace QX::Vesk::Core {

struct PositionData;

/// Base class of all things and friends. A thing is a copy of the template that belongs to its item id.
class ItemBase : public SaveableObjectDynamic {
  DESCRIBED(ItemBase, SaveableObjectDynamic, "QX.Vesk.Core.ItemBase")
 public:
  int ItemId() const { return itemId; }
  void SetItemId(int id) { itemId = id; }

  void Initialize() override;
  /// Also makes MaxSortingOrder() include the things that lie on this one.
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;
  /// Throws if the record isn't an ItemSaveData, before any field is changed.
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

  /// Called when this thing's drawing order has changed. Updates the order of the things on it.
  virtual void HandleOnSortedRendererControllerUpdated();
  virtual bool IsOwnSlot(const ActionArea* itemSlot) const;
  bool IsParentOf(const SceneObject* object) const { return object && object->IsBelow(&Owner()); }
  /// Detaches the object from its parent in the scene. It stays where it is.
  void LeaveParent();
  /// Detaches the object from its parent and gives it this position and rotation in the world, with z = 0.
  void ApplyPositionData(const PositionData& data);

 protected:
  int itemId = 0;
};

}  // namespace QX::Vesk::Core
