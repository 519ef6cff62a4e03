/*
 * Opens the edition's places one after the other, puts their things in, and collects the resulting
 * state in one database. Each place goes through the same steps: load, add things, initialize,
 * give ids, save. WriteDefaultData() then hands the database to SaveDataManager.
 */
#include "game/core/scenes/DefaultDataAuthor.h"

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "game/core/items/ItemBase.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/ids/StableIds.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"

namespace QX::Vesk::Core {
namespace {

/// Puts the things of the scene PLACEItems onto their areas in the open place. In that scene, they are grouped by the names of the
/// areas.
void AddItems(const std::string& place) {
  const std::string file = place + "Items";
  if (!Scenes::Exists(file) || !Scenes::Load(file, true)) return;
  // Loops over copies of the lists, here and below, as SetParent() takes items out of the list of
  // children during the loop.
  for (auto* group : std::vector(Scenes::Find(file)->Roots())) {
    auto* area = Scenes::FindObject(group->Name(), Inactive::Include);
    // The things of a group without an area stay in the items scene and disappear when it is
    // unloaded.
    if (!area) Log::Error("assets/scenes/" + file + ".json: " + place + " has no object " + group->Name());
    else for (auto* item : std::vector(group->Children())) item->SetParent(area, false);
  }
  Scenes::Unload(file);
}

}  // namespace

std::shared_ptr<SaveDatabase> DefaultDataAuthor::MakeDefaultData() {
  const auto* places = ItemTypeHelper::GetSceneType(static_cast<int>(VeskGameName::GameName()));
  if (!places) return {};
  auto defaults = std::make_shared<SaveDatabase>();
  atWork = true;
  // Places that can't be used are skipped with `continue`, so the loop still reaches the line that
  // clears `atWork`.
  for (auto& member : places->members) {
    const std::string place(member.name);
    if (!Scenes::Exists(place) || !Scenes::Load(place)) continue;
    AddItems(place);
    auto* manager = LocalSceneManager::Instance();
    if (!manager) continue;
    manager->dontLoadData = true;
    if (manager->uidHelper) manager->uidHelper->uidContainers.clear();  // the containers list doors, but may be outdated
    manager->Initialize();
    manager->CleanUpStaticUids();
    // Must come before the two saving steps, so that the stored data contains these ids.
    GiveStableIds(*manager, place);
    manager->SaveSceneDefaultDataToDatabase(*defaults);
    manager->SaveDefaultDockData(*defaults);
    Log::Info(place + ": " + std::to_string(manager->ActiveItems().size()) + " things");
  }
  atWork = false;
  // Null also if no place added anything, so that WriteDefaultData() doesn't replace the file with
  // an empty one.
  return defaults->HierarchyData.empty() ? nullptr : defaults;
}

bool DefaultDataAuthor::WriteDefaultData() {
  const auto defaults = MakeDefaultData();
  return defaults && SaveDataManager::SaveDefaultData(*defaults);
}

}  // namespace QX::Vesk::Core
