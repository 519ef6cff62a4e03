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

/// Whatever a place remembers: it has a record in the save, areas that hold other things, a depth as a
/// whole and a state. Owners override the hooks to react to what is put on their areas.
class SaveableObject : public ObjectInitializer, public ISortingProxy {
  DESCRIBED(SaveableObject, ObjectInitializer, "QX.Vesk.Core.SaveableObject")
 public:
  /// Its Belongings, unless they are listed. A class may know them by their order. Saves don't: what they call them says
  /// SavedAreas.
  std::vector<Ref<ActionArea>> ownedAreas;
  Ref<SortedRendererController> sortedRendererController;

  void Initialize() override;
  /// With children: what lies on its areas follows, at any depth. What was shut or hidden for itself, as an area
  /// under a lid, is still so when the whole is switched on again.
  virtual void ToggleObject(ObjectState state, bool withChildren);
  virtual void ToggleOwnedAreas(ObjectState state, bool withChildren);
  /// Back to how it was made, when it goes to the pool.
  virtual void Reset() {}
  void SetSortingLayerValueAndOrder(int sortingLayerValue, int sortingOrder) override;

  // Heard from its own attach areas.
  virtual void OnItemAttachedToOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}
  virtual void OnItemInPositionInOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}
  virtual void OnItemDetachedFromOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}
  virtual void OnItemHoveringInOwnedArea(ActionAreaAttach* /*area*/, ItemDraggable* /*item*/) {}  ///< every step

  /// Keeps the record itself, which it then shares with the save database.
  virtual void ApplySaveData(std::shared_ptr<SaveData> data);
  /// The record, up to date.
  virtual std::shared_ptr<SaveData> GetSaveData();
  virtual std::shared_ptr<SaveData> NewSaveData() = 0;
  /// Its node in the saved tree, without children yet.
  virtual std::shared_ptr<HierarchyData> GetHierarchyData();

  /// The record as it stands, made when there is none.
  const std::shared_ptr<SaveData>& OwnSaveData();
  void SetOwnSaveData(std::shared_ptr<SaveData> data) { saveData = std::move(data); }
  const std::string& UniqueDataID();
  int DefaultLocationID();
  /// One of so many looks: any, but the same at each visit.
  int OwnLook(int count);

  /// How its holder has it.
  ObjectState CurrentState() const { return currentState; }
  /// How its own pictures and areas are. Another one only in a parcel: there they are hidden, whatever becomes of that.
  ObjectState InnerState() const { return innerState; }
  int MaxSortingOrder() const { return maxSortingOrder; }
  int GetSortingLayerValue() final;
  int GetOrderInLayer() final;

  void ListenToOwnedAreaActions();
  std::vector<ActionAreaAttach*> GetSaveableAreas() const;
  void SortOwnedAreas();
  /// The largest width and the largest height among its renderers.
  Vec2 GetObjectDimensions() const;

 protected:
  void ToggleInside(ObjectState state, bool withChildren);

  std::shared_ptr<SaveData> saveData;
  ObjectState currentState = ObjectState::Active;
  int maxSortingOrder = 0;  ///< of its renderers at the last sort

 private:
  /// An area of its own, or a thing on one, that takes less than what it belongs to.
  struct Shut {
    Ref<ActionArea> area;
    Ref<SaveableObject> thing;  ///< empty: the area itself
    ObjectState state;
  };
  void NoteWhatIsShut();
  void KeepShut();
  ObjectState innerState = ObjectState::Active;
  std::vector<Shut> shut;
};

}  // namespace QX::Vesk::Core
