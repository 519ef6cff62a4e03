/*
 * Compares the database before and after a change. The object must therefore be created before the
 * change and destroyed after it, while the database still exists.
 */
#include "game/core/scenes/save/KeepUnread.h"

#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/UnreadSaveData.h"

namespace QX::Vesk::Core {

KeepUnread::KeepUnread(SaveDatabase& database) : database(database) {
  for (auto& [scene, records] : database.ItemData)
    for (auto& [id, record] : records) {
      if (&record->GetClass() != &UnreadSaveData::Info()) continue;
      kept.push_back({scene, id, record});
      SaveRecords within;
      // If the tree has no node with this id, the search returns null, and `within` stays empty.
      HierarchyHelper::GetSaveDataFromHierarchy(
          HierarchyHelper::GetHierarchyFromId(database.GetSceneHierarchyData(scene), id), records, within);
      // `within` also contains the unread record itself, which is already noted.
      for (auto& [heldId, held] : within) if (held != record) kept.push_back({scene, heldId, held});
    }
}

KeepUnread::~KeepUnread() {
  for (auto& [scene, id, record] : kept) {
    // Records that still exist are left alone, so that moves made in the meantime aren't undone.
    if (database.FindRecord(id)) continue;
    // Things have normal ids. They will reappear in their home place, while furniture stays where it was.
    if (SaveDataHelper::IsNormalID(id)) database.AddOrphinData(record);
    else database.ItemData[scene][id] = record;
  }
}

}  // namespace QX::Vesk::Core
