#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class AnimalDock;
class DataMap;
class DayNightController;
class HierarchyData;
class ItemDraggable;
class ItemSaveData;
class LocalSceneManager;
class SaveableObject;
class SaveDatabase;

/// Puts everything back where the child left it: takes the saved items from the pool and gives each to the
/// area that held it, holders before what they hold.
class SceneBuilder : public Component, public IInitializeable {
  DESCRIBED(SceneBuilder, Component, "QX.Vesk.Core.SceneBuilder")
 public:
  Ref<AnimalDock> animalDock;
  Ref<DayNightController> dayNightController;  ///< may be missing

  void Initialize() override;
  /// A thing that nothing in the place can take any more goes home.
  void SetUpSceneFromDataBase(SaveDatabase& database);
  void SetUpHierarchy(SaveableObject& parent, const HierarchyData& hierarchyData, const SaveRecords& itemDatabase);
  /// Brings used-up items of this place home and tells which of their records are done with.
  std::vector<std::shared_ptr<SaveData>> SetUpOrphanItems(SaveDatabase& database);
  /// Onto what holds it in the default data, wherever that is now, or the nearest area around that takes it, or the ground.
  /// Friends come as they are.
  bool ReturnOrphanToParent(ItemDraggable& orphan, bool toDefaultState);

 private:
  void InitializeDataMap();
  void OrphanWhatTheDockLacks(SaveDatabase& database, const std::shared_ptr<HierarchyData>& dock);
  void RemoveItemsOutOfSeason(SaveDatabase& database, int location);
  SaveableObject* SetUpStatic(ActionAreaAttach& area, const std::string& id, const SaveRecords& records);
  SaveableObject* SetUpItem(SaveableObject& parent, ActionAreaAttach& area, const std::string& id, const SaveRecords& records);
  void SendHome(const HierarchyData& node, const SaveRecords& records);
  std::shared_ptr<ItemSaveData> HomeRecord(const std::string& id) const;  // as the default data have it here
  SaveableObject* HolderWithId(const std::string& id) const;
  std::vector<ActionAreaAttach*> HomeAreas(const std::string& id) const;  // the nearest first
  std::string HomeId(ItemDraggable& orphan) const;

  Ref<LocalSceneManager> localSceneManager;
  std::shared_ptr<SaveDatabase> defaultDataCache;
  std::shared_ptr<DataMap> sceneDefaultDataMap;
  std::vector<std::shared_ptr<SaveData>> withoutPlace;  // what nothing in the place could take
};

}  // namespace QX::Vesk::Core
