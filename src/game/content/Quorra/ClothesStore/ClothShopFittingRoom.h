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

/// A fitting booth. If a friend brings a thing or finds clothes on the hanger, the curtain closes and he puts on what he can wear.
/// Large things wait in front of the booth until he leaves. In each visit to the place, the first tap opens or closes the curtain.
/// Later taps only do so while the booth is empty. Otherwise, they let the friend inside change clothes, even into his old ones. A
/// monster may hide here and come out when the curtain opens for a friend.
class ClothShopFittingRoom : public ActionAreaAttachSlot {
  DESCRIBED(ClothShopFittingRoom, ActionAreaAttachSlot, "QX.Vesk.Quorra.ClothShopFittingRoom")
 public:
  void Touch();
  void TriggerSequence();             ///< lets the friend in the booth change clothes, if there is one
  /// Calls TriggerSequence() after 1.5 seconds. Until then, the child sees the new thing in the friend's hand.
  void ChangeSoon();
  Animal* HasAnimalInside() const;    ///< returns the friend in the booth, or null
  bool IsOpen() const;
  bool IsBusy() const { return busy; }

  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  /// True if the friend's face or the middle of his body is in front of the opening.
  bool Invites(const Animal& animal) const override;
  /// Refuses friends who are dropped beside or above the opening. They land in front of the booth.
  bool WouldTake(ItemDraggable* item) override;
  /// Raises OnItemInPosition only for a friend who changes clothes.
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  void SetCurtainOpen(bool open);
  void OpenToShowClothes(ActionAreaAttach* area, ItemDraggable* item);  ///< opens the curtain if clothes were hung behind it
  Routine OpenSequence(Ref<Animal> animal, bool alsoOldClothes);
  void TryEquipClothes(Animal* animal, bool alsoOldClothes);
  bool AnimalShouldTriggerSequence(ItemDraggable* item) const;
  /// Returns the clothes on the hanger. Null if there are none, or if the friend won't put them on.
  ItemWearable* FindHangingClothesFor(const Animal& animal) const;
  void DropBigItem(Animal* animal);
  void DropItem(ActionAreaAttach* area, ItemDraggable* item);
  /// Called when a thing is put into a hand of the friend in the booth.
  void HandleOnGiven(ActionAreaAttach* hand, ItemDraggable* item);
  void ReturnBigItems(const Animal& animal);  ///< gives the friend back the large things that wait in front of the booth

  /// Taps reach `openCollider` while the curtain is closed, and `closeCollider` while it is open.
  Ref<SceneObject> openCollider, closeCollider;
  Ref<OstrelSVGAnimator> openAnimator;           ///< played forward to close the curtain, backward to open it
  Ref<Collider2D> characterSlotCollider;
  Ref<SceneObject> blockingMask;                 ///< blocks touches while a friend changes clothes
  Ref<SecretAnimalHolder> monsterHolder;
  Ref<ActionAreaAttach> hanger;                  ///< holds clothes that friends can change into; may be null
  std::string openSound = "ClothesShop_Curtain_Open", closeSound = "ClothesShop_Curtain_Close";
  InvokeHelper::Handle changesSoon;
  bool busy = false, swapLeftHandFirst = false, firstTouch = true;
  std::vector<Ref<ItemDraggable>> putDown;
};

/// The carpet in front of the fitting booth. Things that are dropped here go into a hand of the friend inside, who then changes
/// clothes.
class ActionAreaClothesRedirect : public ActionAreaAttach {
  DESCRIBED(ActionAreaClothesRedirect, ActionAreaAttach, "QX.Vesk.Quorra.ActionAreaClothesRedirect")
 public:
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool AcceptsStains() const override { return false; }
  bool YouCanDoIt() const;  ///< true if a friend is inside, with free hands or only old clothes in them

 private:
  Routine EquipAndTriggerRoom(Ref<ActionAreaAttach> hand, Ref<ItemDraggable> item);
  Ref<ClothShopFittingRoom> fittingRoom;
  bool busy = false;
};

}  // namespace QX::Vesk::Quorra
