/*
 * Makes the classes of saves known to the registry, and gives the loop two functions to call on a
 * reset. It has to run before saves are read or written.
 */
#include "game/core/scenes/save/Module.h"

#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/ids/StableIds.h"
#include "game/core/scenes/ids/UniqueIDGenerator.h"
#include "game/core/scenes/save/AreaNumbers.h"
#include "game/core/scenes/save/DataMap.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/scenes/save/ObjectRecords.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

void RegisterSave() {
  // A new record class must be added to one of these lists. ObjectRecord isn't in them, as it is
  // only a base class.
  Registry::Add<SaveDatabase, HierarchyData, SaveData, ItemSaveData, LocalPositionData, AnimalSaveData>();
  Registry::Add<AnimalGlassesSaveData, AnimalHatSaveData>();
  Registry::Add<BookSaveData, CameraPictureSaveData, ConsumeableSaveData, DrinkableSaveData, FlowerSaveData, ItemPlantSaveData,
                HairSpraySaveData, LidSaveData, WearableSaveData>();
  // Old saves can contain these furniture records, so they must stay registered even if nothing
  // creates them any more.
  Registry::Add<PlantSaveData, PositionSaveData, SkeletonSaveData>();
  Registry::Add<SceneUidContainer, SceneUidHelper, DefaultDataMapper, AreaNumbers, LookNumbers>();
  Loop::HookReset(&SaveDataManager::ResetStatics);
  Loop::HookReset(&UniqueIDGenerator::ResetStatics);
}

}  // namespace QX::Vesk::Core
