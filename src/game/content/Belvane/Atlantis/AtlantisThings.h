#pragma once
#include <memory>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Belvane {

NAMED_ENUM(ShapeTypeEnum, Ractangle, Triangle, Circle, Star, Max)

struct ShapeType {
  ShapeTypeEnum Type{};
  std::shared_ptr<Picture> SVG;
  void Describe(Description& d);
};

/// A small statue for the crown of the stone king. It has one of four shapes.
class AtlantisStatueItem : public ItemDraggable {
  DESCRIBED(AtlantisStatueItem, ItemDraggable, "QX.Vesk.Belvane.AtlantisStatueItem")
 public:
  /// Raised with a statue's shape and `true` when a finger touches the statue, and again when the finger begins to carry it. Raised
  /// with `false` when the finger releases the statue. Not raised for wrapped statues.
  static inline Event<ShapeTypeEnum, bool> OnDragging;
  ShapeTypeEnum StatueType() const { return currentStatue; }
  void SetStatueSVG(ShapeTypeEnum shape);

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;
  void HandleOnDragEndSpecificActions() override;

 private:
  ShapeTypeEnum currentStatue{};
  Ref<PictureRenderer> statueSVG;
  std::vector<ShapeType> allStatue;
};

/// A slot whose thing can only be taken out. Nothing can be dropped here.
class ActionAreaAttachSlotOneTimeUse : public ActionAreaAttachSlot {
  NAMED(ActionAreaAttachSlotOneTimeUse, ActionAreaAttachSlot, "QX.Vesk.Belvane.ActionAreaAttachSlotOneTimeUse")
 public:
  void Initialize() override;
};

}  // namespace QX::Vesk::Belvane
