/*
 * Keeps a JSON list of the names that are in saves up to date with the game. CompleteText builds
 * the whole file anew: it starts each group with the names already listed, lets one of the Add
 * functions put in what the game has now, and writes the groups out. An Add function leaves its
 * group as it is while the matching check finds something lost, so that a renamed object isn't
 * listed as a new one. IsComplete compares this text with the file, and Complete writes it.
 */
#include "devtools/SavedNames.h"

#include <utility>

#include "devtools/GameCheck.h"
#include "devtools/RecordNames.h"
#include "devtools/SavedLooks.h"
#include "devtools/SavesCheck.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/SleepingScene.h"
#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/food/FoodManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/save/SavedAreas.h"

namespace QX::Vesk::Core {
namespace {

using Names = SavedNames::Names;

std::string File() { return Resources::Folder() + "data/" + SavedNames::location + ".json"; }

/// Adds the areas whose paths are in saves, because AreaNumbers.json has no number for them.
void AddAreas(SaveableObject& owner, const std::string& id, const std::string& name, Names& names) {
  const SavedAreas areas(owner);
  for (auto* area : owner.GetSaveableAreas())
    if (const std::string path = areas.NameOf(*area).name; !path.empty()) names.emplace(id + " " + path, name);
}

void AddThings(Names& names) {
  if (!ThingsLostToSaves().empty()) return;
  for (auto& name : GameCheck::ThingNames()) {
    const auto original = Resources::Load<Template>(name);
    auto* item = original ? original->Get<ItemDraggable>() : nullptr;
    if (!item) continue;
    // The areas are looked up on a copy, so that the loaded template stays as it is. The copy has
    // to be destroyed below even if its areas have mistakes and it isn't listed.
    auto* made = CopyWithOwner(*item);
    made->FindAreas();
    // The name loses its first folder: "GameItems/Ostrel/House1/Broom" is listed as
    // "Ostrel/House1/Broom". ThingsLostToSaves puts "GameItems/" in front again.
    const std::string id = std::to_string(item->ItemId()), shortName = name.substr(name.find('/') + 1);
    if (AreasLostToSaves(*made).empty()) {
      names.emplace(id, shortName);
      AddAreas(*made, id, shortName, names);
    }
    DestroyNow(&made->Component::Owner());
  }
}

void AddFurniture(const std::string& place, const std::map<std::string, AreaNumbers::Piece>& numbered, Names& names) {
  const auto file = SceneFile::Read(Resources::Folder(), place, nullptr);
  if (!file) return;
  const SleepingScene scene(*file);
  const auto pieces = scene.FindAll<SaveableObjectStatic>();
  // PiecesLostToSaves compares ids and areas, so all pieces need theirs before it is called.
  for (auto* piece : pieces) {
    piece->RefreshStaticID(false);
    piece->FindAreas();
  }
  const auto managers = scene.FindAll<LocalSceneManager>();
  if (managers.empty() || !PiecesLostToSaves(*managers.front()).empty()) return;
  for (auto* piece : pieces) {
    // In a place called House, "/House/Upstairs/BathLamp" becomes "Upstairs/BathLamp".
    const std::string path = piece->Path(), below = "/" + place + "/", name = path.starts_with(below) ? path.substr(below.size()) : "";
    // A numbered piece is in the other list already, but its areas may still need lines here.
    if (!numbered.contains(piece->UniqueDataID())) names.emplace(piece->UniqueDataID(), name);
    AddAreas(*piece, piece->UniqueDataID(), name, names);
  }
}

void AddRecords(Names& names) {
  if (!RecordsLostToSaves().empty()) return;
  for (auto& [type, members] : FindRecordNames()) {
    std::string text;
    for (auto& member : members) text += (text.empty() ? "" : " ") + member;
    // Replacing the text loses no listed member, as the check above has found all of them in the
    // code.
    names[type] = text;
  }
}

void AddLooks(Names& names) {
  if (!LooksLostToSaves().empty()) return;
  // This only creates an empty entry for a food that isn't listed yet. The loop below fills it,
  // and refreshes the lists that were already in the file.
  for (auto& food : FoodManager::FoodItemDataList()) names["data/Managers/FoodManager " + NameOf(food.foodType)];
  for (auto& [list, looks] : names) looks = LooksIn(list);
}

// The same names must give the same text each time, as IsComplete compares it with the file
// character by character. Within a group, the sorted map takes care of that.
std::string CompleteText() {
  if (!PlacesLostToSaves().empty()) return Files::Read(File()).value_or("");  // keeps the names of the missing places
  std::string text;
  const auto add = [&](const std::string& group, const Names& names) {
    if (names.empty()) return;
    text += (text.empty() ? "" : ",\n") + ("  " + Json(group).Write(-1)) + ": {";
    for (bool isFirst = true; auto& [id, name] : names)
      text += std::string(std::exchange(isFirst, false) ? "\n    " : ",\n    ") + Json(id).Write(-1) + ": " + Json(name).Write(-1);
    text += "}";
  };
  for (auto& [group, complete] : {std::pair(SavedNames::things, &AddThings), {SavedNames::records, &AddRecords}, {SavedNames::looks, &AddLooks}}) {
    Names names = SavedNames::In(group);
    complete(names);
    add(group, names);
  }
  const auto numbers = AreaNumbers::Load();
  for (const int id : GameCheck::BuiltPlaces()) {
    const std::string place = ItemTypeHelper::GetSceneName(id);
    Names names = SavedNames::In(place);
    AddFurniture(place, numbers->places[place], names);
    add(place, names);
  }
  return "// Names in saves, such as those of things, furniture and areas. \"vesk check\" adds new ones. docs/saves.md explains when to delete a\n"
         "// line.\n{\n" + text + "\n}\n";
}

}  // namespace

Names SavedNames::In(const std::string& group) {
  Names names;
  if (const auto known = Json::ReadFile(File()))
    for (auto& [id, name] : (*known)[group].Members()) names[id] = name.Text();
  return names;
}

std::vector<std::string> SavedNames::Places() {
  std::vector<std::string> places;
  if (const auto known = Json::ReadFile(File()))
    for (auto& [group, _] : known->Members()) if (group != things && group != records && group != looks) places.push_back(group);
  return places;
}

std::vector<std::string> SavedNames::AreasOf(SaveableObject& owner) {
  const auto* thing = dynamic_cast<ItemBase*>(&owner);
  // Furniture is grouped by place, and the topmost object bears the name of the place.
  const SceneObject* top = &owner.Component::Owner();
  while (top->Parent()) top = top->Parent();
  // The space at the end keeps the id 1012 from matching the areas of 10126, and skips the line of
  // the owner itself.
  const std::string start = (thing ? std::to_string(thing->ItemId()) : owner.UniqueDataID()) + " ";
  std::vector<std::string> areas;
  for (auto& [id, _] : In(thing ? things : top->Name())) if (id.starts_with(start)) areas.push_back(id.substr(start.size()));
  return areas;
}

bool SavedNames::IsComplete() { return Files::Read(File()) == CompleteText(); }

void SavedNames::Complete() {
  // Doesn't replace a damaged list, such as one with a merge conflict, as the names of removed things would be lost.
  if (Json::ReadFile(File()) && !IsComplete()) Files::Write(File(), CompleteText());
}

}  // namespace QX::Vesk::Core
