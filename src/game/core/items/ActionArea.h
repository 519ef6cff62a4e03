#pragma once
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/items/ItemKinds.h"
#include "game/core/items/SortedRendererCalculator.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/ObjectState.h"
#include "game/core/world/AnimalPose.h"

namespace engine {
class Collider2D;
class Renderer;
}  // namespace engine

namespace QX::Vesk::Core {

class Animal;
class ItemDraggable;
class SaveableObject;
struct ISortingProxy;
enum class FoodItemTypes;

/// Where things can be dropped: a shelf, a hand, a mouth, a bin. It decides whether it takes a thing, puts it
/// in its place and sorts it in depth, and lets go of it when the thing is picked up again. What it refuses,
/// it offers to its fallback area.
///
/// Owner() is the saveable thing that the area belongs to, and Transform() the area's scene object.
class ActionArea : public Component, public IInitializeable, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(ActionArea, Component, "QX.Vesk.Core.ActionArea")
 public:
  /// Flags: which of its lists and sizes count.
  enum class AcceptedItemFilterType { None = 0, Size = 1, ItemType = 2, ItemId = 4 };
  enum class ActionAreaSortingMode {
    Absolute = 0,              ///< itself: as set; its items: by their height on the screen
    SortingRenderer = 10,      ///< from a renderer
    ExternalSortingProxy = 20, ///< from another sorted thing
  };
  friend const EnumInfo& EnumOf(AcceptedItemFilterType);
  friend const EnumInfo& EnumOf(ActionAreaSortingMode);

  struct ActionAreaAbsoluteSortingSettings {
    std::string sortingLayerName;
    int sortingLayerValue = 0;
    int sortingOrder = 0;
    void Describe(Description& d);
  };
  struct ActionAreaSortingRendererSettings {
    Ref<Renderer> sortingRenderer;  ///< empty: the next one above the area
    int sortingOrderOffset = 0;
    void Describe(Description& d);
  };
  struct ActionAreaExternalSortingProxySettings {
    Ref<Component> externalSortingProxyObject;
    Ref<IQXRaycastReceiverSortingProxy> externalSortingProxy;  ///< found on it
    int sortingOrderOffset = 0;
    void Describe(Description& d);
  };
  struct ActionAreaSortingShiftingSettings {
    bool isSortingShiftingEnabled = false;
    int sortingOrderLevelsToShift = 0;
    void Describe(Description& d);
  };

  Event<ItemDraggable*> OnItemHoveringInArea;  ///< each step

  SceneObject& Transform() const { return Component::Owner(); }
  SaveableObject* Owner() const { return owner; }
  virtual void SetOwner(SaveableObject* to);
  Collider2D* AreaCollider() const { return areaCollider; }
  /// Switched on, and with it all that it lies in.
  bool IsThere() const;
  /// Normal unless the area puts characters into a pose.
  Core::AnimalPose AnimalPose() const { return triggerAnimalPose ? animalPose : Core::AnimalPose::Normal; }
  AnimalSleepDirection SleepDirection() const { return sleepDirection; }
  /// From this seat down to the floor.
  float LegRoom() const;
  ActionArea* FallbackArea() const { return fallbackArea; }
  ObjectState CurrentState() const { return currentState; }

  /// Its owner calls this, and only then becomes its Owner.
  void Initialize() override;
  virtual void OnValidate();
  virtual void OnItemHovering(ItemDraggable* item);
  virtual void ToggleArea(ObjectState state, bool withChildren);
  /// The drop, whatever state the area is in, and without a tween. For restoring a place and for content that
  /// puts things somewhere.
  virtual bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {});
  /// A drop. True: the thing is taken care of, here or by the fallback area.
  virtual bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {});
  virtual void OnActionTriggered(ItemDraggable* item);
  virtual void InterruptAction(ItemDraggable* item);
  virtual void OnActionInterrupted(ItemDraggable* item);
  virtual void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData);
  virtual bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus);
  virtual bool CanItemTriggerHooverArea(ItemDraggable* item);
  /// Whether a drop would end here; nothing happens. An area that is choosier than its filters says so here.
  virtual bool WouldTake(ItemDraggable* item);
  virtual Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition);
  virtual Vec2 GetAnimalTargetPositionOffset(ItemDraggable* item);
  virtual void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition);
  /// Where the item would come to rest if it were let go there, unless something hides that spot: then it makes way a little
  /// (RestingPlace). Nothing happens.
  virtual Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo);
  /// A door or stairs that this friend was let go at, though the feet may have missed it.
  virtual bool Invites(const Animal& /*animal*/) const { return false; }
  virtual SceneObject* ItemHolder() const { return &Transform(); }
  /// In a basket: its front is before the things.
  virtual bool HidesLowerEnds() const { return false; }
  virtual void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition);
  virtual Sequence DoPlaceSequence(ItemDraggable* item);
  virtual Sequence DoMoveSequence(ItemDraggable* item, Vec3 localTargetPosition);
  virtual void OnItemPositioned(ItemDraggable* item);
  virtual void SortInArea(ISortingProxy* proxy, Vec2 position);
  // Its own depth.
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

  // What core asks instead of knowing the classes.
  /// Whether stains may fall here. False for what belongs to an item, and for every area that does more than
  /// hold things: a stain must not open a door or fill a bin.
  virtual bool AcceptsStains() const;
  /// It hears of what is held over it, and takes nothing.
  virtual bool OnlyWatches() const { return false; }
  /// Things just lie here, so they may be drawn in from close by. Stairs, slides and bins take only what is right over them.
  virtual bool OnlyHolds() const { return false; }
  /// It shows that it would take what is held, as an arm that reaches or a lid that opens. So it hears only of what it would get.
  virtual bool Beckons() const { return false; }
  /// The part of a friend or a pet where this thing belongs: the mouth for a meal, the head for a hat.
  virtual bool IsMadeFor(const ItemDraggable& /*item*/) const { return false; }
  virtual bool IsSlot() const { return false; }  ///< for one thing, at one point
  virtual bool IsFloorArea() const { return false; }
  virtual bool IsWater() const { return false; }
  virtual bool IsAnimalHand() const { return false; }
  virtual bool IsAnimalDock() const { return false; }  ///< where characters wait who are in other places
  /// Whether what it holds counts towards its owner's highest order.
  virtual bool RaisesOwnersOrder() const { return true; }

  void NotifyListeners(ItemDraggable* item) { OnItemHoveringInArea(item); }
  static Vec2 GetClampPositionInArea(Collider2D* collider, Vec2 targetPosition);
  int GetSortingOrderShift() const;
  void TryKillItemDraggableSequence(ItemDraggable* item);
  /// It is still on its way: to its place here, or from here to another one.
  bool IsPlacing(const ItemDraggable* item) const;
  /// It is there at once, and all that comes of that has begun. Nothing happens to what moves for ever.
  void EndPlacement(const ItemDraggable* item);
  /// For whatever moves a thing that the area still holds. It ends when the thing leaves the area.
  void KeepPlacement(ItemDraggable* item, Tween placement);
  static void TryKillSequence(Tween sequence);

  bool IsOwnSortingAbsolute() const { return ownSortingMode == ActionAreaSortingMode::Absolute; }
  bool IsOwnSortingWithSortingRenderer() const { return ownSortingMode == ActionAreaSortingMode::SortingRenderer; }
  bool IsOwnSortingWithExternalSortingProxy() const { return ownSortingMode == ActionAreaSortingMode::ExternalSortingProxy; }
  bool IsItemsSortingAbsolute() const { return itemsSortingMode == ActionAreaSortingMode::Absolute; }
  bool IsItemsSortingWithSortingRenderer() const { return itemsSortingMode == ActionAreaSortingMode::SortingRenderer; }
  bool IsItemsSortingWithExternalSortingProxy() const { return itemsSortingMode == ActionAreaSortingMode::ExternalSortingProxy; }
  bool IsItemsSortingShiftingAllowed() const { return IsItemsSortingWithSortingRenderer() || IsItemsSortingWithExternalSortingProxy(); }
  bool IsItemsSortingShiftingEnabled() const { return itemsSortingShiftingSettings.isSortingShiftingEnabled; }
  bool IsFilteredBySize() const { return HasFlags(acceptedItemFilterType, AcceptedItemFilterType::Size); }
  bool IsFilteredByItemType() const { return HasFlags(acceptedItemFilterType, AcceptedItemFilterType::ItemType); }
  bool IsFilteredByItemId() const { return HasFlags(acceptedItemFilterType, AcceptedItemFilterType::ItemId); }
  bool IsFilteredByItemTypeConsumable() const;
  bool IsAnimalAccepted() const { return IsItemSizeAccepted(ItemDraggableSize::Animal); }
  bool IsItemSizeAccepted(ItemDraggableSize size) const { return HasFlags(acceptedItemSizes, size); }
  bool IsTriggeringPose() const { return triggerAnimalPose; }
  bool IsTriggeringSleepPose() const { return triggerAnimalPose && animalPose == Core::AnimalPose::Sleep; }

 protected:
  // The tests behind CanItemTriggerArea, each true when its filter is off.
  bool PassesSizeTest(const ItemDraggable& item) const;
  bool PassesTypeTest(const ItemDraggable& item) const;
  bool IsListed(const ItemDraggable& item) const;
  /// Raised while something runs that may come back to the same area.
  struct Busy {
    bool& flag;
    explicit Busy(bool& flag) : flag(flag) { flag = true; }
    ~Busy() { flag = false; }
  };
  /// False without a fallback area.
  bool OfferToFallback(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition);
  /// Plays the move together with the turn that the item takes here, as its placement: there is one at most.
  void StartPlacement(ItemDraggable* item, Sequence move);
  /// What a tween calls at its end.
  std::function<void(ItemDraggable*)> ArrivalCallback();
  static void TakeUnder(ItemDraggable* item, SceneObject* holder);
  /// At once, turned as things are turned here. The size stays.
  void PlaceAt(ItemDraggable* item, Vec2 target);
  /// The end of most placements: there by a tween or at once, in its own size, and in the depth of that place.
  void SettleAt(ItemDraggable* item, Vec2 target, bool useTween);
  /// The depth that the area's things are sorted by; none when each has its own.
  std::optional<SortedRendererCoordinates> ItemsReference();

  Ref<Collider2D> areaCollider;      ///< empty: the one on the area's object
  bool isItemTransitionSmooth = false;  ///< things glide in instead of falling
  ItemRotationType itemRotationType = ItemRotationType::Normal;
  AcceptedItemFilterType acceptedItemFilterType = AcceptedItemFilterType::None;
  ItemDraggableSize acceptedItemSizes = ItemDraggableSize::None;
  std::vector<std::string> acceptedItemTypes;  ///< full class names; a name stands for derived classes too
  bool filterSpecificFoodItemType = false;
  std::vector<FoodItemTypes> acceptedFoodItemTypes;
  std::vector<int> acceptedItems, excludeItems;  ///< item ids
  bool triggerAnimalPose = false;
  Core::AnimalPose animalPose = Core::AnimalPose::Normal;
  AnimalSleepDirection sleepDirection = AnimalSleepDirection::Left;
  float legRoom = -1;                ///< below a seat; -1: down to where its owner stands, 0: no legs are seen
  Ref<ActionArea> fallbackArea;

  ActionAreaSortingMode ownSortingMode = ActionAreaSortingMode::Absolute;
  ActionAreaAbsoluteSortingSettings ownAbsoluteSortingSettings;
  ActionAreaSortingRendererSettings ownSortingRendererSettings;
  ActionAreaExternalSortingProxySettings ownExternalSortingProxySettings;
  ActionAreaSortingMode itemsSortingMode = ActionAreaSortingMode::Absolute;
  ActionAreaSortingRendererSettings itemsSortingRendererSettings;
  ActionAreaExternalSortingProxySettings itemsExternalSortingProxySettings;
  ActionAreaSortingShiftingSettings itemsSortingShiftingSettings;

  Ref<SaveableObject> owner;
  ObjectState currentState = ObjectState::Active;
  bool stateAffectsChildren = true;  ///< things that arrive take on its state

 private:
  struct ItemSequence {
    Ref<ItemDraggable> item;
    Tween sequence;
  };
  void ValidateExternalSettings(ActionAreaExternalSortingProxySettings& settings);
  void ValidateSorting();
  void ResolveAcceptedTypes();
  void DescribeSorting(Description& d);
  SortedRendererCoordinates OwnDepth();

  std::vector<ItemSequence> itemDraggableSequences;
  std::vector<const ClassInfo*> acceptedClasses;  // of acceptedItemTypes; null where there is no such class
  bool askingFallback = false;                    // so that areas that fall back on each other end
};

}  // namespace QX::Vesk::Core
