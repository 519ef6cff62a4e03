#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/WrapEffectType.h"

namespace QX::Vesk::Quorra {

/// A sheet of wrapping paper. It wraps the thing that it is dropped on, and always returns to its stack.
class ItemWrappingPaper : public ItemDraggable {
  DESCRIBED(ItemWrappingPaper, ItemDraggable, "QX.Vesk.Quorra.ItemWrappingPaper")
 public:
  WrapEffectType PaperType() const { return paperType; }
  void SetPaperType(WrapEffectType type);
  void UpdateVisual();
  void TryToWrapItem();
  void WrapItem(ItemDraggable* item);

  void Initialize() override;
  void HandleOnDragEndSpecificActions() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  /// Puts the sheet back on its stack, wherever it is dropped.
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {}, bool useTween = true) override;

 private:
  void OnPreparingSave();
  Ref<PictureRenderer> paperSVG;
  WrapEffectType paperType = WrapEffectType::ShoppingQuorraGiftBlue;
  Ref<ActionArea> parentArea;  // the stack: the first area that held the sheet
};

}  // namespace QX::Vesk::Quorra
