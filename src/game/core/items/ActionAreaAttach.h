#pragma once
#include "engine/drawing/Renderer.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ObjectSortable;

/// An area that keeps what is put on it, such as a shelf, a table top or a plate. The things become its children, are saved with
/// its owner, and are sorted among each other. The owner is notified of each change.
class ActionAreaAttach : public ActionArea {
  DESCRIBED(ActionAreaAttach, ActionArea, "QX.Vesk.Core.ActionAreaAttach")
 public:
  using AreaHandler = Event<ActionAreaAttach*, ItemDraggable*>;
  AreaHandler OnItemAttached;     ///< raised when a thing is added, before it has reached its place
  AreaHandler OnItemInPosition;
  AreaHandler OnItemDetached;
  AreaHandler OnItemIsHovering;   ///< raised in each step in which a thing is held over the area

  void Initialize() override;
  /// Also attaches the things that the scene file has put here.
  void SetOwner(SaveableObject* to) override;
  void OnItemHovering(ItemDraggable* item) override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void SortInArea(ISortingProxy* proxy, Vec2 position) override;
  bool OnlyHolds() const override;
  void OnDestroy() override;

  /// Returns a copy of the list of objects in this area, in order of arrival.
  virtual std::vector<SaveableObject*> PossessedObjects() const;
  virtual void RemovePossessedObject(ItemDraggable* item);
  /// Sorts the things and friends again after the area's own drawing order has changed.
  virtual void UpdateAreaSorting();

  bool Holds(const SaveableObject* object) const;
  bool IsAreaFull() const;
  bool IsItemDepthAccepted(ItemDraggable* item) const;
  int MaxStackingDepth() const { return overrideMaxStackingDepth != -1 ? overrideMaxStackingDepth : maxStackingDepth; }
  int OverrideMaxStackingDepth() const { return overrideMaxStackingDepth; }
  void SetOverrideMaxStackingDepth(int depth) { overrideMaxStackingDepth = depth; }
  bool IsFloorArea() const override { return isFloorArea; }
  /// Returns the group that draws all things of this area as one. Null if they are drawn individually.
  SortingGroup* AreaSortingGroup();
  void ReleaseAllItems();
  void InitializeAreaObjects(SceneObject* parent);
  /// Updates the drawing order of the things in this area, and of those on them.
  void SortChildObjects();
  SaveableObject* GetPossessedObjectWithID(const std::string& id) const;
  /// Sets how many things may be in the stack that begins with this item. -1: as many as its areas allow.
  static void OverrideChildAreaStackingDepth(ItemDraggable* item, int maxDepth);

  struct PossessedSortingData {
    Ref<ISortingProxy> sortingProxy;
    float yPos = 0;        ///< height in the area, in thousandths of a unit, rounded
    double timeAdded = 0;  ///< when the thing was added, in seconds; different for each thing
    Vec2 at = {};          ///< position relative to the area
    std::optional<int> order = {};  ///< the drawing order that SortOnGround has given to the thing
  };
  void AddItemToPossessedSortingData(ISortingProxy* proxy, Vec2 position);
  void RemoveItemFromPossessedSortingData(ISortingProxy* proxy);
  // These return -1 if `a` is drawn behind `b`, 1 if in front. SortByLowestFirst puts lower things in front or, at the same
  // height, newer ones. SortByTimeAdded always puts newer ones in front.
  static int SortByLowestFirst(const PossessedSortingData& a, const PossessedSortingData& b);
  static int SortByTimeAdded(const PossessedSortingData& a, const PossessedSortingData& b);

 protected:
  /// Sets the drawing order of the things on the ground: lower ones are in front. A thing in front of a stack also covers the
  /// upper things of the stack.
  void SortOnGround(ISortingProxy* proxy, Vec2 position);

  int maxItems = -1;                 ///< -1: no limit
  int maxStackingDepth = -1;         ///< how many things may be stacked on each other; -1: no limit
  bool sortAbsoluteInside = true;    ///< draws lower things in front of higher ones
  bool isFloorArea = false;
  std::vector<Ref<SaveableObject>> possessedObjects;
  std::vector<Ref<ObjectSortable>> possessedSortableObjects;  ///< decorations that the scene file has put here
  std::vector<PossessedSortingData> sortedObjectList;
  int overrideMaxStackingDepth = -1;  ///< replaces `maxStackingDepth` while the owner lies in another area that limits stacking; else -1
  Ref<SortingGroup> areaSortingGroup;
};

}  // namespace QX::Vesk::Core
