#pragma once
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
class Animal;
class ItemWearable;
class OstrelSVGAnimator;
class SecretAnimalHolder;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The fitting booth. Whoever steps in with something to wear in their hands has it on when the curtain opens again;
/// who brings nothing changes with what hangs in the booth. Large things wait before it until she takes them along again, and
/// what she has just taken off stays in her hand. A tap draws the curtain, and later changes clothes again, back into the old
/// ones, too. Somebody secret lives here, who comes out when the curtain opens and the booth isn't empty.
class ClothShopFittingRoom : public ActionAreaAttachSlot {
  DESCRIBED(ClothShopFittingRoom, ActionAreaAttachSlot, "QX.Vesk.Quorra.ClothShopFittingRoom")
 public:
  void Touch();
  void TriggerSequence();             ///< changes clothes, if somebody is in
  void ChangeSoon();                  ///< once it has been seen what she was given
  Animal* HasAnimalInside() const;    ///< null when the booth is free
  bool IsOpen() const;
  bool IsBusy() const { return busy; }

  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// Who is held before the opening is meant to go in, though her feet hang over the floor.
  bool Invites(const Animal& animal) const override;
  /// Who is let go beside or above the opening stands before the booth.
  bool WouldTake(ItemDraggable* item) override;
  /// Who has no reason to change has not arrived in the sense of other slots.
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void SetCurtainOpen(bool open);
  void ShowHung(ActionAreaAttach* area, ItemDraggable* item);  ///< what was hung behind the drawn curtain
  Routine OpenSequence(Ref<Animal> animal, bool alsoOldClothes);
  void TryEquipClothes(Animal* animal, bool alsoOldClothes);
  bool AnimalShouldTriggerSequence(ItemDraggable* item) const;
  ItemWearable* HungFor(const Animal& animal) const;  ///< null if she has brought something to put on
  void DropBigItem(Animal* animal);
  void DropItem(ActionAreaAttach* area, ItemDraggable* item);
  void HandleOnGiven(ActionAreaAttach* hand, ItemDraggable* item);  ///< also when a finger brings it right to her hand
  void TakeAlong(const Animal& animal);  ///< what she has put down, if it still lies there and her hand is free

  Ref<SceneObject> openCollider, closeCollider;  ///< to tap: the first while the curtain is closed, the second while it is open
  Ref<OstrelSVGAnimator> openAnimator;           ///< forward closes the curtain
  Ref<Collider2D> characterSlotCollider;
  Ref<SceneObject> blockingMask;                 ///< there while clothes are changed
  Ref<SecretAnimalHolder> monsterHolder;
  Ref<ActionAreaAttach> hanger;                  ///< may be missing
  std::string openSound = "ClothesShop_Curtain_Open", closeSound = "ClothesShop_Curtain_Close";
  InvokeHelper::Handle changesSoon;
  bool busy = false, swapLeftHandFirst = false, firstTouch = true;
  std::vector<Ref<ItemDraggable>> putDown;
};

/// The carpet before the booth: what is put here goes into a free hand of whoever is inside, who then changes.
class ActionAreaClothesRedirect : public ActionAreaAttach {
  DESCRIBED(ActionAreaClothesRedirect, ActionAreaAttach, "QX.Vesk.Quorra.ActionAreaClothesRedirect")
 public:
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool AcceptsStains() const override { return false; }
  bool YouCanDoIt() const;  ///< somebody is inside with both hands free

 private:
  Routine EquipAndTriggerRoom(Ref<ActionAreaAttach> hand, Ref<ItemDraggable> item);
  Ref<ClothShopFittingRoom> fittingRoom;
  bool busy = false;
};

}  // namespace QX::Vesk::Quorra
