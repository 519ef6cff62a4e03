#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

class AnimalDock;
class DataMap;
class DayNightController;
class HierarchyData;
class ItemDraggable;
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
  /// Throws when the save doesn't fit the place.
  void SetUpSceneFromDataBase(SaveDatabase& database);
  void SetUpHierarchy(SaveableObject& parent, const HierarchyData& hierarchyData, const SaveRecords& itemDatabase);
  /// Brings used-up items of this place home and tells which of their records are done with.
  std::vector<std::shared_ptr<SaveData>> SetUpOrphanItems(SaveDatabase& database);
  /// Into the area that holds it in the default data, or the nearest one around that takes it.
  bool ReturnOrphanToParent(ItemDraggable& orphan, bool toDefaultState);

 private:
  void InitializeDataMap();
  void RemoveItemsOutOfSeason(SaveDatabase& database, int location);
  SaveableObject* SetUpStatic(SaveableObject& parent, const std::string& id, int area, const SaveRecords& records);
  SaveableObject* SetUpItem(SaveableObject& parent, const std::string& id, int area, const SaveRecords& records);

  Ref<LocalSceneManager> localSceneManager;
  std::shared_ptr<SaveDatabase> defaultDataCache;
  std::shared_ptr<DataMap> sceneDefaultDataMap;
};

}  // namespace QX::Vesk::Core
