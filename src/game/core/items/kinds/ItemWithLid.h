#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class DoorMechanism;

/// A box, a present or an envelope. A tap opens and shuts it, and whoever gets it opens it, too. What lies in it is out of sight
/// and reach while it is shut, and can't be wrapped. The lid stays as it was left. In a small one, what was in it makes way
/// for the next.
class ItemWithLid : public ItemDraggable {
  DESCRIBED(ItemWithLid, ItemDraggable, "QX.Vesk.Core.ItemWithLid")
 public:
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 protected:
  Ref<DoorMechanism> doorMechanism;  ///< the lid

 private:
  void MakeRoom(ActionAreaAttach& inside);
  int roomFor = 0;       ///< things; 0: as many as its area takes
  bool wasOpen = false;  ///< as it was wrapped
};

}  // namespace QX::Vesk::Core
