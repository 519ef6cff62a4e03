#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class DoorMechanism;

/// A box, present or envelope with a lid. A tap opens or closes it, and it also opens when a friend takes it. Its contents can't be
/// seen or reached while it is closed, and they can't be wrapped. Saves keep the state of the lid.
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
  int roomFor = 0;       ///< The most things that fit in. A further one pushes the first one out. 0: only the area sets a limit.
  bool wasOpen = false;  ///< whether the lid was open when the box was wrapped
};

}  // namespace QX::Vesk::Core
