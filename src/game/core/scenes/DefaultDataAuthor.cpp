#include "game/core/scenes/DefaultDataAuthor.h"

#include <algorithm>
#include <cstdint>
#include <cstdio>
#include <map>
#include <set>

#include "engine/data/Log.h"
#include "engine/objects/Scenes.h"
#include "game/core/items/ItemBase.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

/// The second cup of a place keeps its id wherever it is put, so that saves made before know its home.
std::string StableId(const std::string& place, int itemId, int number) {
  std::uint64_t hash = 14695981039346656037u;
  for (unsigned char c : place + "/" + std::to_string(itemId) + "/" + std::to_string(number)) hash = (hash ^ c) * 1099511628211u;
  std::string id = std::to_string(static_cast<int>(VeskGameName::GameName()));
  for (int i = 0; i < 8; ++i, hash /= 36) id += "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789"[hash % 36];
  return id;
}

/// Puts the things of the file PLACEItems on the areas after which they are grouped.
void AddItems(const std::string& place) {
  const std::string file = place + "Items";
  if (!Scenes::Exists(file) || !Scenes::Load(file, true)) return;
  for (auto* group : std::vector(Scenes::Find(file)->Roots())) {
    auto* area = Scenes::FindObject(group->Name(), Inactive::Include);
    if (!area) Log::Error("assets/scenes/" + file + ".json: " + place + " has no object " + group->Name());
    else for (auto* item : std::vector(group->Children())) item->SetParent(area, false);
  }
  Scenes::Unload(file);
}

/// The number that a thing was given by its tag, "Number 15"; 0 without one.
int OwnNumber(const ItemBase& item) {
  int number = 0;
  std::sscanf(item.Owner().Tag().c_str(), "Number %d", &number);
  return number;
}

/// Things of one kind are counted in the order of their places, past the numbers that some have of their own. Who hides
/// comes last: all characters are of one kind, and these moved in later.
void GiveStableIds(const LocalSceneManager& manager, const std::string& place) {
  std::map<int, std::set<int>> taken;
  std::map<int, int> count;
  for (auto& item : manager.ActiveItems())
    if (const int own = OwnNumber(*item); own && !taken[item->ItemId()].insert(own).second)
      Log::Error(item->Path() + ": there is another number " + std::to_string(own));
  auto items = manager.ActiveItems();
  std::ranges::stable_partition(items, [](auto& item) {
    auto* animal = dynamic_cast<Animal*>(item.Get());
    return !animal || !animal->IsHidden;
  });
  for (auto& item : items) {
    int number = OwnNumber(*item);
    if (!number) do number = ++count[item->ItemId()]; while (taken[item->ItemId()].contains(number));
    item->OwnSaveData()->UniqueId = StableId(place, item->ItemId(), number);
  }
}

}  // namespace

std::shared_ptr<SaveDatabase> DefaultDataAuthor::MakeDefaultData() {
  const auto* places = ItemTypeHelper::GetSceneType(static_cast<int>(VeskGameName::GameName()));
  if (!places) return {};
  auto defaults = std::make_shared<SaveDatabase>();
  atWork = true;
  for (auto& member : places->members) {
    const std::string place(member.name);
    if (!Scenes::Exists(place) || !Scenes::Load(place)) continue;
    AddItems(place);
    auto* manager = LocalSceneManager::Instance();
    if (!manager) continue;
    manager->dontLoadData = true;
    if (manager->uidHelper) manager->uidHelper->uidContainers.clear();  // of an old list
    manager->Initialize();
    manager->CleanUpStaticUids();
    GiveStableIds(*manager, place);
    manager->SaveSceneDefaultDataToDatabase(*defaults);
    manager->SaveDefaultDockData(*defaults);
    Log::Info(place + ": " + std::to_string(manager->ActiveItems().size()) + " things");
  }
  atWork = false;
  return defaults->HierarchyData.empty() ? nullptr : defaults;
}

bool DefaultDataAuthor::WriteDefaultData() {
  const auto defaults = MakeDefaultData();
  return defaults && SaveDataManager::SaveDefaultData(*defaults);
}

}  // namespace QX::Vesk::Core
