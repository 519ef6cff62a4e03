#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/IAreaColliderBlocker.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(PetEggTypeEnum, Egg01, Egg02, Egg03)
enum class PetEggStateEnum { Open = 0, Close = 1 };

/// A big toy egg for pets and small things. While its top is on, the contents are hidden. A tap makes the top jump off.
class QuorraPlayGroundEggItem : public ItemDraggable, public IAreaColliderBlocker {
  DESCRIBED(QuorraPlayGroundEggItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundEggItem")
 public:
  PetEggTypeEnum PetEggType() const { return petEggType; }
  PetEggStateEnum PetEggState() const { return petEggState; }

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void ToggleOwnedAreas(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;
  void ForceToSetAreaColliderState(bool bDisplayState) override { bForceDisplayAreaState = bDisplayState; }

  bool CheckOpenEggState() const;      ///< true if the egg's top is off
  void ToggleInventory(bool enabled);  ///< enables or disables the areas for contents and top
  void CloseTheEgg() { ToggleInventory(false); }
  void OpenTheEgg();

 private:
  PetEggTypeEnum petEggType{};
  Ref<ActionAreaAttach> petArea, eggTopArea;
  std::string soundName = "Item_Egg";
  PetEggStateEnum petEggState = PetEggStateEnum::Open;
  ToolSound soundId;
  bool bForceDisplayAreaState = true;
};

class QuorraPlayGroundEggTopItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundEggTopItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundEggTopItem")
 public:
  PetEggTypeEnum petEggType{};
};

/// The area on an egg's rim. It only takes the matching top.
class QuorraPlayGroundCombineEggArea : public ActionAreaAttachSlot {
  DESCRIBED(QuorraPlayGroundCombineEggArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraPlayGroundCombineEggArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool CheckEggType(const ItemDraggable* item) const;

 private:
  Ref<QuorraPlayGroundEggItem> petEggItem;
};

}  // namespace QX::Vesk::Quorra
