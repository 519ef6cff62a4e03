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

/// Restores the open place from the save. Takes the saved items from the pool and puts each into the area that held it, containers
/// before their contents.
class SceneBuilder : public Component, public IInitializeable {
  DESCRIBED(SceneBuilder, Component, "QX.Vesk.Core.SceneBuilder")
 public:
  Ref<AnimalDock> animalDock;
  Ref<DayNightController> dayNightController;  ///< may be missing

  void Initialize() override;
  /// Sets up the place and the dock. If an area or a piece of furniture no longer exists, its contents are put on the ground.
  /// Things that find no room there go home.
  void SetUpSceneFromDataBase(SaveDatabase& database);
  /// Puts back items that have disappeared, if this place is their home and has room for them. Returns their records.
  std::vector<std::shared_ptr<SaveData>> SetUpOrphanItems(SaveDatabase& database);
  /// Puts an item back into its original area. If that area is gone or taken, the item goes to another one nearby or to the ground.
  /// With `toDefaultState`, things are also reset, but not friends.
  bool ReturnOrphanToParent(ItemDraggable& orphan, bool toDefaultState);

 private:
  void InitializeDataMap();
  void OrphanWhatTheDockLacks(SaveDatabase& database, const std::shared_ptr<HierarchyData>& dock);
  void RemoveItemsOutOfSeason(SaveDatabase& database, int location);
  void SetUpHierarchy(SaveableObject& parent, const HierarchyData& node, const SaveRecords& records);
  void SetUpWhatIsIn(SaveableObject& holder, const HierarchyData& node, const SaveRecords& records);
  void SetUpPiece(const HierarchyData& node, const SaveRecords& records);
  SaveableObject* SetUpItem(SaveableObject& parent, ActionAreaAttach& area, const std::string& id, const SaveRecords& records);
  void PostponeItem(SaveableObject& holder, const HierarchyData& node, const SaveRecords& records);
  static bool FinishMovement(const ItemDraggable& item);
  bool LayDown(ItemDraggable& item, Vec2 at);
  void LayDownWhatIsLoose(const SaveRecords& records);
  void PutFriendsHome(const HierarchyData& place, const SaveRecords& records);
  void NoteUnplaced(const HierarchyData& node, const SaveRecords& records);
  std::shared_ptr<ItemSaveData> HomeRecord(const std::string& id) const;  // the item's record in a new game
  SaveableObject* HolderWithId(const std::string& id) const;
  // Returns the item's home area and then others nearby. The first one is null if the home area is gone.
  std::vector<ActionAreaAttach*> HomeAreas(const std::string& id) const;
  bool IsSomethingElseAt(Vec2 spot, const ActionAreaAttach& area) const;
  bool PutHome(ItemDraggable& item, ActionAreaAttach& area, Vec2 at, bool exactly) const;
  std::string HomeId(ItemDraggable& thing) const;

  Ref<LocalSceneManager> localSceneManager;
  std::shared_ptr<SaveDatabase> defaultDataCache;
  std::shared_ptr<DataMap> sceneDefaultDataMap;
  std::shared_ptr<AreaNumbers> areaNumbers;  // held here so that saves needn't load the numbers of the areas again
  struct Loose {
    const HierarchyData* node;
    Vec2 at;
  };
  std::map<std::string, SaveableObjectStatic*> pieces;  // furniture by id; only while the place is set up
  std::set<std::string> friendsComingHome;                       // ids of friends who have just come from other places
  std::vector<Loose> withoutArea;                       // items whose area is gone
  std::vector<std::shared_ptr<SaveData>> unplaced;  // records of items that found no room in the place
};

}  // namespace QX::Vesk::Core
