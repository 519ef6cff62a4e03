#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/BookItemTypes.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A book, magazine or newspaper. It is open in a friend's hand and closed everywhere else.
class ItemBook : public ItemDraggable {
  DESCRIBED(ItemBook, ItemDraggable, "QX.Vesk.Core.ItemBook")
 public:
  void UpdateVisual();
  void PlayOpenCloseSound(bool isOpen);

  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;

 private:
  void SetInHand(bool inHand);
  bool isInHand = false;
  BookItemTypes bookType = BookItemTypes::Books01;
  Ref<PictureRenderer> visual;
};

}  // namespace QX::Vesk::Core
