#pragma once
#include <memory>
#include <string>
#include <vector>

#include "game/core/scenes/ISortingProxy.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/scenes/ObjectState.h"

namespace QX::Vesk::Core {

class ActionArea;
class ActionAreaAttach;
class HierarchyData;
class ItemDraggable;
class SaveData;
class SortedRendererController;

/// An object whose state is saved: a place, furniture, a thing or a friend. It has a record, a depth, and areas that hold other
/// objects. Derived classes override the On… functions to react to what is put on these areas.
class SaveableObject : public ObjectInitializer, public ISortingProxy {
  DESCRIBED(SaveableObject, ObjectInitializer, "QX.Vesk.Core.SaveableObject")
 public:
  /// Areas of this object. If the scene file lists none, Belongings::Areas() finds them. Classes may rely on their order, but saves
  /// don't; see SavedAreas.
  std::vector<Ref<ActionArea>> ownedAreas;
  Ref<SortedRendererController> sortedRendererController;

  void Initialize() override;
  /// Sets the state of the object and its areas and, with `withChildren`, of the things on them. Areas and things that were
  /// switched off individually, such as an area under a lid, stay off when the object is switched on again.
  virtual void ToggleObject(ObjectState state, bool withChildren);
  virtual void ToggleOwnedAreas(ObjectState state, bool withChildren);
  /// Restores the original state. Called when the object returns to the pool.
  virtual void Reset() {}
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;

  // Called when a thing comes to one of the object's own areas, has come to rest there, leaves it, or is held over it.
  virtual void OnItemAttachedToOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}
  virtual void OnItemInPositionInOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}
  virtual void OnItemDetachedFromOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}
  virtual void OnItemHoveringInOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}  ///< called in each step

  /// Restores the state from a record. The object keeps this record, and shares it with the save database.
  virtual void ApplySaveData(std::shared_ptr<SaveData> data);
  /// Returns the record with the object's present state.
  virtual std::shared_ptr<SaveData> GetSaveData();
  virtual std::shared_ptr<SaveData> NewSaveData() = 0;
  /// Returns a new node for the saved tree of the place, without children.
  virtual std::shared_ptr<HierarchyData> GetHierarchyData();

  /// Returns the record without updating it. Creates a record if there is none.
  const std::shared_ptr<SaveData>& OwnSaveData();
  void SetOwnSaveData(std::shared_ptr<SaveData> data) { saveData = std::move(data); }
  const std::string& UniqueDataID();
  int DefaultLocationID();
  /// Chooses one of `count` looks by the object's id, so it is the same at each visit.
  int ChooseLookById(int count);

  /// The state that was last set with ToggleObject().
  ObjectState CurrentState() const { return currentState; }
  /// The state of the object's own pictures and areas. While the object is wrapped as a gift, they are hidden, whatever
  /// CurrentState() says.
  ObjectState InnerState() const { return innerState; }
  int MaxSortingOrder() const { return maxSortingOrder; }
  int GetSortingLayerValue() final;
  int GetOrderInLayer() final;

  void FindAreas();  ///< fills `ownedAreas`. Initialize() does it, too
  void ListenToOwnedAreaActions();
  std::vector<ActionAreaAttach*> GetSaveableAreas() const;
  void SortOwnedAreas();
  /// Returns the largest width and the largest height among the renderers.
  Vec2 GetObjectDimensions() const;

 protected:
  void ToggleInside(ObjectState state, bool withChildren);

  std::shared_ptr<SaveData> saveData;
  ObjectState currentState = ObjectState::Active;
  int maxSortingOrder = 0;  ///< highest order among the renderers when they were last sorted

 private:
  /// An area of this object, or a thing on it, that was switched off or hidden individually.
  struct Shut {
    Ref<ActionArea> area;
    Ref<SaveableObject> thing;  ///< null: `state` is that of the area
    ObjectState state;
  };
  void NoteWhatIsShut();
  void RestoreShutStates();
  ObjectState innerState = ObjectState::Active;
  std::vector<Shut> shut;
};

}  // namespace QX::Vesk::Core
