/*
 * Compares the names that saves rely on with what the game has now, and returns messages that say
 * what is lost and how to mend it. The expected names come from two lists, the older one with
 * numbers and the newer one from SavedNames. PiecesLostToSaves needs an open place and calls
 * AreasLostToSaves for each piece, while the checks of places, things, records and looks need
 * none. SavedNames adds new names to a group only if the matching check returns nothing, so a
 * message here also holds back additions.
 */
#include "devtools/SavesCheck.h"

#include <cstdlib>
#include <filesystem>
#include <map>
#include <set>
#include <sstream>

#include "devtools/GameCheck.h"
#include "devtools/RecordNames.h"
#include "devtools/SavedLooks.h"
#include "devtools/SavedNames.h"
#include "engine/objects/Template.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/save/SavedAreas.h"

namespace QX::Vesk::Core {
namespace {

// Messages name the file that has to be edited, so each piece of advice must go with the list its
// name came from.
const std::string List = "assets/data/" + std::string(AreaNumbers::location) + ".json";
const std::string NewerList = "assets/data/" + std::string(SavedNames::location) + ".json";

}  // namespace

std::vector<std::string> AreasLostToSaves(SaveableObject& owner) {
  const SavedAreas areas(owner);
  std::vector<std::string> mistakes;
  for (auto& name : areas.Names())
    if (name.find(':') != name.npos)
      mistakes.push_back(owner.Path() + " has several areas with the name " + name.substr(0, name.find(':')) +
                         ", which saves can't tell apart. Give the new one a name of its own");
  // Skips empty names, which stand for areas that were removed on purpose. A negative result of
  // Find means that the owner has no area with this name now.
  const auto expect = [&](const std::string& name, const std::string& advice) {
    if (!name.empty() && AreaNumbers::Find(areas.Names(), name) < 0)
      mistakes.push_back(owner.Path() + " no longer has the area " + name + ", but saves have things in it. " + advice + ", and its things will lie on the ground");
  };
  for (auto& name : areas.Numbered())
    expect(name, "If the area has a new name, write that name into " + List + ". If the area was removed, write \"\" there");
  // These areas are in saves by their path instead of a number. A new name in the list wouldn't
  // help old saves, so the advice is to restore the old one.
  for (auto& name : SavedNames::AreasOf(owner))
    expect(name, "If the area has a new name, give it the old one again. If the area was removed, delete its line in " + NewerList);
  return mistakes;
}

std::vector<std::string> PiecesLostToSaves(const LocalSceneManager& place) {
  std::vector<std::string> mistakes;
  std::map<std::string, int> paths;
  std::map<std::string, SaveableObjectStatic*> pieces;
  for (auto* piece : place.Component::Owner().GetAllBelow<SaveableObjectStatic>(Inactive::Include)) {
    pieces[piece->UniqueDataID()] = piece;
    // True only for the second piece with a path, so a third one doesn't repeat the message.
    if (paths[piece->Path()]++ == 1)
      mistakes.push_back("there are several pieces of furniture with the path " + piece->Path() +
                         ". Saves tell them apart only by their order, so give the new one a name of its own");
    const auto more = AreasLostToSaves(*piece);
    mistakes.insert(mistakes.end(), more.begin(), more.end());
  }
  // Merges both lists into one map from id to name. Where both have an id, the name from the
  // numbered list wins.
  SavedNames::Names listed = SavedNames::In(place.Name());
  std::erase_if(listed, [](auto& entry) { return entry.first.find(' ') != entry.first.npos; });  // areas
  const auto numbers = AreaNumbers::Load();
  const auto numbered = numbers ? numbers->places[place.Name()] : decltype(numbers->places)::mapped_type();
  for (auto& [id, piece] : numbered) listed[id] = piece.name;
  for (auto& [id, name] : listed) {
    if (pieces.contains(id)) continue;
    std::string advice;
    const std::filesystem::path before = "/" + place.Name() + "/" + name;
    // Looks for pieces that the missing one may have become: unlisted ones with the same name or
    // the same parent. If "/House/Upstairs/BathLamp" is missing, "/House/Cellar/BathLamp" and
    // "/House/Upstairs/Lamp" are both suggested, but "/House/Cellar/Lamp" isn't, as it differs in
    // both.
    for (auto& [newId, piece] : pieces)
      if (const std::filesystem::path now = piece->Path();
          !listed.contains(newId) && (now.filename() == before.filename() || now.parent_path() == before.parent_path())) {
        // Keeps what follows the last dot of the class name, or the whole name if it has no dot.
        const std::string type(piece->GetClass().name);
        advice += " If it is now " + now.string() + ", write \"" + type.substr(type.rfind('.') + 1) + "\": {\"staticDataID\": \"" + id + "\"} into that object.";
      }
    mistakes.push_back(name + " was removed, renamed or moved to another parent. So saves lose the state of this furniture, "
                       "and its things lie on the ground." + advice + " If it was removed, delete the line with " + id + " in " +
                       (numbered.contains(id) ? List : NewerList));
  }
  return mistakes;
}

std::vector<std::string> PlacesLostToSaves() {
  std::set<std::string> built;
  // The list names places, whereas the game gives ids, so these are turned into names first.
  for (const int id : GameCheck::BuiltPlaces()) built.insert(ItemTypeHelper::GetSceneName(id));
  std::vector<std::string> mistakes;
  for (auto& place : SavedNames::Places())
    if (!built.contains(place))
      mistakes.push_back("the place " + place + " was removed or renamed, so everything vanishes that children have left there. Restore it with its old name. "
                         "If it was never published, delete the group " + place + " in " + NewerList);
  return mistakes;
}

std::vector<std::string> ThingsLostToSaves() {
  std::vector<std::string> mistakes;
  for (auto& [id, name] : SavedNames::In(SavedNames::things)) {
    if (id.find(' ') != id.npos) continue;  // an area
    // The list leaves out the folder "GameItems/", so it is added before the comparison. The
    // template's file is only looked for if the number still belongs to the same path.
    const std::string path = "GameItems/" + name, now = ItemFactory::ItemPath(std::atoi(id.c_str()));
    if (now != path)
      mistakes.push_back("in saves, the number " + id + " stands for " + path + ", but now it belongs to " + now +
                         ". So one thing turns into another in saves. Give all names in ItemNames.h their old positions and spelling again. "
                         "If the number was never published with " + path + ", delete its line in " + NewerList);
    else if (!Resources::Exists(Template::Info(), path))
      mistakes.push_back("assets/templates/" + path + ".json is missing, so this thing vanishes from all places where children have left it. "
                         "Restore the file. To leave the thing out of new games, only remove it from the places' lists of things. "
                         "If the thing was never published, delete its line in " + NewerList);
  }
  return mistakes;
}

std::vector<std::string> RecordsLostToSaves() {
  std::vector<std::string> mistakes;
  const auto now = FindRecordNames();
  const auto report = [&](const std::string& what) {
    mistakes.push_back(what + ", but saves contain this name. So things vanish from places where children have left them, or forget how they looked. "
                       "Restore the name. If it was never published, delete it in " + NewerList);
  };
  for (auto& [type, members] : SavedNames::In(SavedNames::records)) {
    const auto known = now.find(type);
    if (known == now.end()) {
      report("the code has no " + type + " any more");
      // One message for the missing type is enough, without one for each of its members.
      continue;
    }
    // The members are stored in one text with spaces between them, and are split there again.
    std::istringstream names(members);
    for (std::string name; names >> name;)
      if (!known->second.contains(name)) report(type + " no longer has " + name);
  }
  return mistakes;
}

std::vector<std::string> LooksLostToSaves() {
  std::vector<std::string> mistakes;
  for (auto& [list, looks] : SavedNames::In(SavedNames::looks)) {
    // Reads both lists in step, so equal positions are compared. With "Castle Space" saved and
    // "Castle Moon Space" now, the second step finds Moon where Space was. "Castle Space Moon"
    // passes, because reading ends with the saved names.
    std::istringstream saved(looks), current(LooksIn(list));
    for (std::string before; saved >> before;) {
      // Stays empty if the current list is shorter than the saved one, which the message then
      // calls "nothing".
      std::string now;
      if (current >> now && now == before) continue;
      const size_t space = list.find(' ');
      mistakes.push_back("assets/" + list.substr(0, space) + ".json: " + (now.empty() ? "nothing" : now) + " is in the list " + list.substr(space + 1) +
                         " at the position where " + before + " was, so things in saves change their look. Add new elements at the end of the list. "
                         "If the element was only renamed or never published, correct the copy of the list in " + NewerList);
      // One insertion shifts all later entries, so only the first difference is reported.
      break;
    }
  }
  return mistakes;
}

}  // namespace QX::Vesk::Core
