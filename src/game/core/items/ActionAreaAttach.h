#pragma once
#include "engine/drawing/Renderer.h"
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

class ObjectSortable;

/// An area that keeps what is put on it: a shelf, a table top, a plate. The things become its children, are
/// saved as its owner's, and are sorted among each other. Its owner hears of everyone who comes, settles or
/// leaves.
class ActionAreaAttach : public ActionArea {
  DESCRIBED(ActionAreaAttach, ActionArea, "QX.Vesk.Core.ActionAreaAttach")
 public:
  using AreaHandler = Event<ActionAreaAttach*, ItemDraggable*>;
  AreaHandler OnItemAttached;     ///< taken, not yet in its place
  AreaHandler OnItemInPosition;
  AreaHandler OnItemDetached;
  AreaHandler OnItemIsHovering;   ///< each step

  void Initialize() override;
  /// From now on also the owner of what stands here from the start.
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

  /// What it holds, in order of arrival: a list of the caller's own.
  virtual std::vector<SaveableObject*> PossessedObjects() const;
  virtual void RemovePossessedObject(ItemDraggable* item);
  /// Sorts the things again that came at run time, after the area itself moved in depth.
  virtual void UpdateAreaSorting();

  bool Holds(const SaveableObject* object) const;
  bool IsAreaFull() const;
  bool IsItemDepthAccepted(ItemDraggable* item) const;
  int MaxStackingDepth() const { return overrideMaxStackingDepth != -1 ? overrideMaxStackingDepth : maxStackingDepth; }
  int OverrideMaxStackingDepth() const { return overrideMaxStackingDepth; }
  void SetOverrideMaxStackingDepth(int depth) { overrideMaxStackingDepth = depth; }
  bool IsFloorArea() const override { return isFloorArea; }
  /// Draws the area's things as one, where it stacks them; otherwise null.
  SortingGroup* AreaSortingGroup();
  void ReleaseAllItems();
  void InitializeAreaObjects(SceneObject* parent);
  /// Sorts all that it holds, and all on those.
  void SortChildObjects();
  SaveableObject* GetPossessedObjectWithID(const std::string& id) const;
  /// How deep things may still be stacked on this item, in the area that holds it; -1: no limit.
  static void OverrideChildAreaStackingDepth(ItemDraggable* item, int maxDepth);

  /// Where a thing stands in the area's stack.
  struct PossessedSortingData {
    Ref<ISortingProxy> sortingProxy;
    float yPos = 0;        ///< height in the area, in whole thousandths
    double timeAdded = 0;  ///< seconds; no two are the same
    Vec2 at = {};          ///< in the area
    std::optional<int> order = {};  ///< on the ground, as last given to it
  };
  void AddItemToPossessedSortingData(ISortingProxy* proxy, Vec2 position);
  void RemoveItemFromPossessedSortingData(ISortingProxy* proxy);
  // Orders: -1 when a comes first and so lies behind, 1 when b does, 0 when they are equal.
  static int SortByLowestFirst(const PossessedSortingData& a, const PossessedSortingData& b);
  static int SortByTimeAdded(const PossessedSortingData& a, const PossessedSortingData& b);

 protected:
  /// By height in the view. Of two at the same height the later one lies in front. Each lies there with all that it holds:
  /// what is seen is what a finger takes.
  void SortOnGround(ISortingProxy* proxy, Vec2 position);

  int maxItems = -1;                 ///< -1: any number
  int maxStackingDepth = -1;         ///< -1: any
  bool sortAbsoluteInside = true;    ///< as a stack: lower things, and later ones, in front
  bool isFloorArea = false;
  std::vector<Ref<SaveableObject>> possessedObjects;
  std::vector<Ref<ObjectSortable>> possessedSortableObjects;  ///< decoration that was there from the start
  std::vector<PossessedSortingData> sortedObjectList;
  int overrideMaxStackingDepth = -1;  ///< from the area that holds the owner
  Ref<SortingGroup> areaSortingGroup;
};

}  // namespace QX::Vesk::Core
