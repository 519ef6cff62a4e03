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

/// A region where things can be dropped, such as a shelf, a hand, a mouth or a bin. It decides whether it takes a thing, places it,
/// and sets its drawing order. Things that it refuses are offered to its fallback area.
///
/// `Owner()` is the place, furniture, thing or friend that the area belongs to.
class ActionArea : public Component, public IInitializeable, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(ActionArea, Component, "QX.Vesk.Core.ActionArea")
 public:
  /// Flags: the filters that decide which things the area takes.
  enum class AcceptedItemFilterType { None = 0, Size = 1, ItemType = 2, ItemId = 4 };
  /// Where the drawing order of the area, or of the things in it, comes from.
  enum class ActionAreaSortingMode {
    Absolute = 0,               ///< the area's order is fixed; its things are sorted by their height on the screen
    SortingRenderer = 10,       ///< the order of a renderer, plus an offset
    ExternalSortingProxy = 20,  ///< the order of another sorted object, plus an offset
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
    Ref<Renderer> sortingRenderer;  ///< null: the nearest one on this object or its parents
    int sortingOrderOffset = 0;
    void Describe(Description& d);
  };
  struct ActionAreaExternalSortingProxySettings {
    Ref<Component> externalSortingProxyObject;
    Ref<IQXRaycastReceiverSortingProxy> externalSortingProxy;  ///< looked up from externalSortingProxyObject
    int sortingOrderOffset = 0;
    void Describe(Description& d);
  };
  struct ActionAreaSortingShiftingSettings {
    bool isSortingShiftingEnabled = false;
    int sortingOrderLevelsToShift = 0;
    void Describe(Description& d);
  };

  Event<ItemDraggable*> OnItemHoveringInArea;  ///< raised in each step in which a thing is held over the area

  SceneObject& Transform() const { return Component::Owner(); }
  SaveableObject* Owner() const { return owner; }
  virtual void SetOwner(SaveableObject* to);
  Collider2D* AreaCollider() const { return areaCollider; }
  /// True if the area's collider is active.
  bool IsThere() const;
  /// The pose that friends take in this area.
  Core::AnimalPose AnimalPose() const { return triggerAnimalPose ? animalPose : Core::AnimalPose::Normal; }
  AnimalSleepDirection SleepDirection() const { return sleepDirection; }
  /// Returns the height of this seat above the floor, in units: the room for a friend's legs.
  float LegRoom() const;
  ActionArea* FallbackArea() const { return fallbackArea; }
  ObjectState CurrentState() const { return currentState; }

  /// Usually called before SetOwner, so `Owner()` may still be null.
  void Initialize() override;
  virtual void OnValidate();
  virtual void OnItemHovering(ItemDraggable* item);
  /// Sets the area's state and, with `withChildren`, that of everything in it. While the owner is hidden, the area stays hidden, too,
  /// whatever `state` is.
  virtual void ToggleArea(ObjectState state, bool withChildren);
  /// Puts the thing here immediately, even if the area is inactive. The area's filters still apply.
  virtual bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {});
  /// Drops the thing on this area. Returns true if this area or its fallback area has accepted it.
  virtual bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {});
  virtual void OnActionTriggered(ItemDraggable* item);
  virtual void InterruptAction(ItemDraggable* item);
  virtual void OnActionInterrupted(ItemDraggable* item);
  virtual void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData);
  virtual bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus);
  virtual bool CanItemTriggerHooverArea(ItemDraggable* item);
  /// False for a parcel: the area can't know what is in it, so its lists of classes and ids don't apply.
  bool KnowsKindOf(const ItemDraggable& item) const;
  /// True if the area would take the thing if it were dropped now. Override it for conditions beyond the filters.
  virtual bool WouldTake(ItemDraggable* item);
  virtual Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition);
  virtual Vec2 GetAnimalTargetPositionOffset(ItemDraggable* item);
  virtual void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition);
  /// Returns where the item would come to rest if it were dropped at `letGo`. If something hides that spot, RestingPlace later
  /// moves the item aside.
  virtual Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo);
  /// True if this is a door, stairs or the like, and the friend is held close enough to use it.
  virtual bool Invites(const Animal& /*animal*/) const { return false; }
  virtual SceneObject* ItemHolder() const { return &Transform(); }
  /// True if the area has a front that hides the lower part of its things, as a basket has.
  virtual bool HidesLowerEnds() const { return false; }
  virtual void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition);
  virtual Sequence DoPlaceSequence(ItemDraggable* item);
  virtual Sequence DoMoveSequence(ItemDraggable* item, Vec3 localTargetPosition);
  virtual void OnItemPositioned(ItemDraggable* item);
  virtual void SortInArea(ISortingProxy* proxy, Vec2 position);
  // The area's own drawing order.
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

  // Core code calls these functions instead of testing for certain classes.
  /// True if stains may fall here. By default, only areas whose owner is a thing refuse stains. Doors, bins and the like must do
  /// so, too.
  virtual bool AcceptsStains() const;
  /// True if the area takes nothing and only reacts to things that are held over it.
  virtual bool OnlyWatches() const { return false; }
  /// True if the area does nothing but hold things, unlike a slide or bin. It also takes things that are dropped close by.
  virtual bool OnlyHolds() const { return false; }
  /// True for areas that reach out or open when a thing is held over them, such as hands and bins. Of several such areas, only the
  /// one that would get the thing is notified by `OnItemHovering`.
  virtual bool ReachesOrOpens() const { return false; }
  /// True if this is the part of a body where the thing belongs, such as the mouth for a meal.
  virtual bool IsMadeFor(const ItemDraggable& /*item*/) const { return false; }
  virtual bool IsSlot() const { return false; }  ///< true if the area holds only one thing
  virtual bool IsFloorArea() const { return false; }
  virtual bool IsWater() const { return false; }
  virtual bool IsAnimalHand() const { return false; }
  virtual bool IsAnimalDock() const { return false; }  ///< true for the dock, the friends' room at the lower edge of the screen
  /// True if MaxSortingOrder(), the owner's highest drawing order, includes the things in this area.
  virtual bool RaisesOwnersOrder() const { return true; }

  void NotifyListeners(ItemDraggable* item) { OnItemHoveringInArea(item); }
  static Vec2 GetClampPositionInArea(Collider2D* collider, Vec2 targetPosition);
  int GetSortingOrderShift() const;
  void TryKillItemDraggableSequence(ItemDraggable* item);
  /// True while the thing is moving within this area, or from this area to another one.
  bool IsPlacing(const ItemDraggable* item) const;
  /// Completes the thing's movement immediately, callbacks included. Endless movements go on.
  void EndPlacement(const ItemDraggable* item);
  /// Stores the tween that moves a thing in this area, to kill it when the thing leaves. Kills the thing's earlier tween.
  void SetPlacementTween(ItemDraggable* item, Tween placement);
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
  // Tests of the filters by size, type and item id. Without such a filter, `Passes…` is true, but IsListed is false.
  bool PassesSizeTest(const ItemDraggable& item) const;
  bool PassesTypeTest(const ItemDraggable& item) const;
  bool IsListed(const ItemDraggable& item) const;
  /// Keeps a flag set during a call that may lead back to the same area.
  struct Busy {
    bool& flag;
    explicit Busy(bool& flag) : flag(flag) { flag = true; }
    ~Busy() { flag = false; }
  };
  /// Drops the thing on the fallback area. Returns false if there is none, or if it refuses the thing.
  bool OfferToFallback(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition);
  /// Plays `move`. Meanwhile turns the item as this area requires, and scales it to its normal size.
  void StartPlacement(ItemDraggable* item, Sequence move);
  /// Returns a callback for tweens that calls OnItemPositioned.
  std::function<void(ItemDraggable*)> ArrivalCallback();
  static void TakeUnder(ItemDraggable* item, SceneObject* holder);
  /// Puts the item at `target` immediately, with the rotation that things have in this area.
  void PlaceAt(ItemDraggable* item, Vec2 target);
  /// Brings the item to `target`, with or without a tween, at its normal size, and sets its drawing order.
  void SettleAt(ItemDraggable* item, Vec2 target, bool useTween);
  /// Returns the lowest drawing order of the area's things. Empty if they are sorted by their height on the screen.
  std::optional<SortedRendererCoordinates> ItemsReference();

  Ref<Collider2D> areaCollider;      ///< null: the collider on the area's object
  bool isItemTransitionSmooth = false;  ///< true: things glide to their place instead of falling
  ItemRotationType itemRotationType = ItemRotationType::Normal;
  AcceptedItemFilterType acceptedItemFilterType = AcceptedItemFilterType::None;
  ItemDraggableSize acceptedItemSizes = ItemDraggableSize::None;
  std::vector<std::string> acceptedItemTypes;  ///< full class names; derived classes are accepted, too
  bool filterSpecificFoodItemType = false;
  std::vector<FoodItemTypes> acceptedFoodItemTypes;
  std::vector<int> acceptedItems, excludeItems;  ///< ids of items that are accepted or refused, whatever their size and class
  /// Which wrapped things the area takes. Empty: it judges them only by their size, so an area for certain classes or ids takes none.
  /// True: it judges them by their contents. False: it takes none.
  std::optional<bool> allowWrappedItem;
  bool triggerAnimalPose = false;
  Core::AnimalPose animalPose = Core::AnimalPose::Normal;
  AnimalSleepDirection sleepDirection = AnimalSleepDirection::Left;
  /// Height of a seat above the floor, in units. 0 hides a sitting friend's legs. -1: calculated from the owner's position.
  float legRoom = -1;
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
  bool stateAffectsChildren = true;  ///< things that are put here take on the area's state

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
  std::vector<const ClassInfo*> acceptedClasses;  // the classes that acceptedItemTypes names; null for unknown names
  bool askingFallback = false;                    // prevents an endless loop if areas are each other's fallback
};

}  // namespace QX::Vesk::Core
