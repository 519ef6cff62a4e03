#pragma once
#include <map>
#include <memory>
#include <set>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class AnimalDock;
class AreaNumbers;
class DataMap;
class DayNightController;
class HierarchyData;
class ItemDraggable;
class ItemSaveData;
class LocalSceneManager;
class SaveableObject;
class SaveableObjectStatic;
class SaveDatabase;

/// Puts everything back where the child left it: takes the saved items from the pool and gives each to the
/// area that held it, holders before what they hold.
class SceneBuilder : public Component, public IInitializeable {
  DESCRIBED(SceneBuilder, Component, "QX.Vesk.Core.SceneBuilder")
 public:
  Ref<AnimalDock> animalDock;
  Ref<DayNightController> dayNightController;  ///< may be missing

  void Initialize() override;
  /// What lay in an area or a piece of furniture that is gone lies on the ground. Only what can't goes home.
  void SetUpSceneFromDataBase(SaveDatabase& database);
  /// Brings used-up items of this place home and tells which of their records are done with.
  std::vector<std::shared_ptr<SaveData>> SetUpOrphanItems(SaveDatabase& database);
  /// Onto what holds it in the default data, wherever that is now, or the nearest area around that has room, or the ground.
  /// What a child has put there stays. Friends come as they are.
  bool ReturnOrphanToParent(ItemDraggable& orphan, bool toDefaultState);

 private:
  void InitializeDataMap();
  void OrphanWhatTheDockLacks(SaveDatabase& database, const std::shared_ptr<HierarchyData>& dock);
  void RemoveItemsOutOfSeason(SaveDatabase& database, int location);
  void SetUpHierarchy(SaveableObject& parent, const HierarchyData& node, const SaveRecords& records);
  void SetUpWhatIsIn(SaveableObject& holder, const HierarchyData& node, const SaveRecords& records);
  void SetUpPiece(const HierarchyData& node, const SaveRecords& records);
  SaveableObject* SetUpItem(SaveableObject& parent, ActionAreaAttach& area, const std::string& id, const SaveRecords& records);
  void FindAnotherPlace(SaveableObject& holder, const HierarchyData& node, const SaveRecords& records);
  static bool Arrive(const ItemDraggable& item);
  bool LayDown(ItemDraggable& item, Vec2 at);
  void LayDownWhatIsLoose(const SaveRecords& records);
  void SeatRegulars(const HierarchyData& place, const SaveRecords& records);
  void SendHome(const HierarchyData& node, const SaveRecords& records);
  std::shared_ptr<ItemSaveData> HomeRecord(const std::string& id) const;  // as the default data have it here
  SaveableObject* HolderWithId(const std::string& id) const;
  std::vector<ActionAreaAttach*> HomeAreas(const std::string& id) const;  // its own first, null if that is gone; then the nearest
  bool IsSomethingElseAt(Vec2 spot, const ActionAreaAttach& area) const;
  bool PutHome(ItemDraggable& item, ActionAreaAttach& area, Vec2 at, bool exactly) const;
  std::string HomeId(ItemDraggable& thing) const;

  Ref<LocalSceneManager> localSceneManager;
  std::shared_ptr<SaveDatabase> defaultDataCache;
  std::shared_ptr<DataMap> sceneDefaultDataMap;
  std::shared_ptr<AreaNumbers> areaNumbers;  // at hand for each save while playing
  struct Loose {
    const HierarchyData* node;
    Vec2 at;
  };
  std::map<std::string, SaveableObjectStatic*> pieces;  // by id, while the place is set up
  std::set<std::string> regulars;                       // who have just come from elsewhere
  std::vector<Loose> withoutArea;                       // whose area is gone
  std::vector<std::shared_ptr<SaveData>> withoutPlace;  // what nothing in the place could take
};

}  // namespace QX::Vesk::Core
