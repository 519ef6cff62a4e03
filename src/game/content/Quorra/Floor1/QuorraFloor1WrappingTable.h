#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/WrapEffectType.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A table with wrapping paper. A thing that is put on the paper is wrapped and hops aside.
class QuorraFloor1WrappingTable : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor1WrappingTable, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor1WrappingTable")
 public:
  Ref<PictureRenderer> paperSVG;
  Ref<EffectController> wrapEffect;

  WrapEffectType PaperType() const { return paperType; }
  void ChangePaperColor(WrapEffectType type);
  void UpdateVisual();

  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  void Wrap(ItemDraggable* item);
  void Hop(ItemDraggable* item);
  void OnHopped(ItemDraggable* item);

  Ref<ActionAreaAttach> tableArea;
  Ref<ActionAreaAttachSlot> wrappingArea;
  WrapEffectType paperType = WrapEffectType::ShoppingQuorraGiftBlue;
};

/// The paper on the wrapping table. It refuses wrapped things, but keeps a thing that is wrapped here.
class QuorraFloor1WrappingArea : public ActionAreaAttachSlot {
  NAMED(QuorraFloor1WrappingArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraFloor1WrappingArea")
 public:
  void OnItemWrapped(ItemDraggable* /*item*/, bool /*wrapped*/, bool /*fromSaveData*/) override {}
};

/// Things in this area can only be wrapped if `canWrap` is true. The area then refuses things that are already wrapped.
class ActionAreaAttachRejectWrappedItem : public ActionAreaAttach {
  DESCRIBED(ActionAreaAttachRejectWrappedItem, ActionAreaAttach, "QX.Vesk.Quorra.ActionAreaAttachRejectWrappedItem")
 public:
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;

 private:
  void LetWrap(ItemDraggable* item, bool can);
  bool canWrap = false;
};

}  // namespace QX::Vesk::Quorra
