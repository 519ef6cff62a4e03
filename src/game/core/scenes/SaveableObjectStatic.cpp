/*
 * Gives fixed objects an id that saves can find again. A new record starts with the id from the
 * scene file; if the record's id is empty, RefreshStaticID() calculates one during Initialize()
 * and writes it to both the field and the record.
 */
#include "game/core/scenes/SaveableObjectStatic.h"

#include <cstdint>

#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/ids/SceneUidContainer.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/ids/UniqueIDGenerator.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {
namespace {

/// Returns an id that is calculated from the object's path. It is the same in each run, so saves can find the object again.
std::string IdFromPath(const SceneObject& object) {
  // Saved ids depend on these numbers and on the order of the bytes, so a change here would cut
  // saves off from their objects.
  std::uint64_t hash = 14695981039346656037u;
  auto add = [&](unsigned char c) { hash = (hash ^ c) * 1099511628211u; };
  for (auto* o = &object; o; o = o->Parent()) {
    for (char c : o->Name()) add(c);
    // Counts earlier siblings of the same name, so the second of two shelves named alike adds 1.
    // Reordering them would swap their ids.
    int twins = 0;
    if (o->Parent())
      for (auto* sibling : o->Parent()->Children()) {
        if (sibling == o) break;
        twins += sibling->Name() == o->Name();
      }
    add(0);
    add(twins);
  }
  std::string id;
  // Writes eight digits in base 36, lowest first: a hash of 37 would give "BBAAAAAA".
  for (int i = 0; i < 8; ++i, hash /= 36) id += "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789"[hash % 36];
  return SaveDataHelper::CreateStaticID(id);
}

}  // namespace

void SaveableObjectStatic::Describe(Description& d) {
  SaveableObject::Describe(d);
  d("saveCustomData", saveCustomData)("staticDataID", staticDataID)("uidHelper", uidHelper);
}

void SaveableObjectStatic::Initialize() {
  SaveableObject::Initialize();
  RefreshStaticID(false);
}

void SaveableObjectStatic::RefreshStaticID(bool forceOverwrite) {
  if (!forceOverwrite && !OwnSaveData()->UniqueId.empty()) return;
  if (!forceOverwrite) {
    staticDataID = IdFromPath(Owner());
    auto* known = uidHelper ? uidHelper->GetUidContainer(LocationTypeHelper::GetCurrentLocationId()) : nullptr;
    // The check keeps the location's list free of duplicates of this id.
    if (known && !known->HasUid(staticDataID)) known->uids.push_back(staticDataID);
  } else if (uidHelper) {
    staticDataID = uidHelper->GetUid(LocationTypeHelper::GetCurrentLocationId());
  } else {
    staticDataID = SaveDataHelper::CreateStaticID(UniqueIDGenerator::GenerateID());
  }
  // The record may have been made before the id was known, so the id must be copied into it.
  OwnSaveData()->UniqueId = staticDataID;
}

std::shared_ptr<SaveData> SaveableObjectStatic::NewSaveData() {
  auto data = std::make_shared<SaveData>();
  data->UniqueId = staticDataID;
  return data;
}

void SaveableObjectStatic::ApplySaveData(std::shared_ptr<SaveData> data) { saveData = std::move(data); }

}  // namespace QX::Vesk::Core
