/*
 * Matches the areas of an object with what a save says about them: an index in a numbered list, a
 * path below the owner, or both. The constructor collects the current paths and the numbered ones.
 * Find() leads from a save to an area, and NameOf() goes the other way, calling Find() to see
 * which number still leads to the area. `names` and `areas` must keep the same order, as an index
 * found in one is used in the other.
 */
#include "game/core/scenes/save/SavedAreas.h"

#include <algorithm>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemFactory.h"

namespace QX::Vesk::Core {
namespace {

std::string PathBelow(const SceneObject& owner, const SceneObject& object) {
  std::string path;
  for (auto* at = &object; at && at != &owner; at = at->Parent()) path = at->Name() + (path.empty() ? "" : "/") + path;
  return path;
}

AreaNumbers::Names NumberedAreasOf(const SaveableObject& owner) {
  const auto numbers = AreaNumbers::Load();
  if (!numbers) return {};
  if (auto* thing = dynamic_cast<const ItemBase*>(&owner)) {
    const std::string path = ItemFactory::ItemPath(thing->ItemId());
    // Cuts off the first folder. Without a slash, npos + 1 is 0, so the whole path stays.
    const auto known = numbers->things.find(path.substr(path.find('/') + 1));
    return known == numbers->things.end() ? AreaNumbers::Names() : known->second;
  }
  const SceneObject* top = &owner.Component::Owner();
  while (top->Parent()) top = top->Parent();
  const auto place = numbers->places.find(top->Name());
  if (place == numbers->places.end()) return {};
  const auto piece = place->second.find(const_cast<SaveableObject&>(owner).UniqueDataID());
  return piece == place->second.end() ? AreaNumbers::Names() : piece->second.areas;
}

}  // namespace

SavedAreas::SavedAreas(const SaveableObject& owner) : areas(owner.GetSaveableAreas()), numbered(NumberedAreasOf(owner)) {
  for (auto* area : areas) {
    const std::string name = PathBelow(owner.Component::Owner(), area->Transform());
    std::string own = name;
    // Three areas with the path Hook become Hook, Hook:2 and Hook:3, so the order of the areas
    // decides their names.
    for (int twin = 2; std::ranges::count(names, own); ++twin) own = name + ":" + std::to_string(twin);
    names.push_back(own);
  }
}

ActionAreaAttach* SavedAreas::Find(const SavedArea& saved) const {
  // A negative number becomes huge here and fails both range checks below.
  const auto at = static_cast<size_t>(saved.number);
  int found = -1;
  if (!saved.name.empty()) found = AreaNumbers::Find(names, saved.name);
  else if (at < numbered.size()) found = AreaNumbers::Find(names, numbered[at]);
  else if (numbered.empty() && at < areas.size()) found = saved.number;
  return found < 0 ? nullptr : areas[static_cast<size_t>(found)];
}

SavedArea SavedAreas::NameOf(const ActionAreaAttach& area) const {
  const auto index = static_cast<size_t>(std::ranges::find(areas, &area) - areas.begin());
  const std::string name = index < names.size() ? names[index] : "";
  const auto same = std::ranges::find(numbered, name);
  // The number alone is enough here, as the path is still in the numbered list.
  if (same != numbered.end()) return {static_cast<int>(same - numbered.begin()), ""};
  for (int number = 0; number < static_cast<int>(numbered.size()); ++number)
    // An area that was moved in the tree has a new name, but keeps its number for older editions.
    if (Find({number, ""}) == &area) return {number, name};
  return {0, name};  // a newer area without a number: older editions use 0, the owner's first area
}

}  // namespace QX::Vesk::Core
