#include "devtools/SavesCheck.h"

#include <map>
#include <set>

#include "devtools/LaterPieces.h"
#include "engine/data/Json.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/ids/StableIds.h"
#include "game/core/scenes/save/SavedAreas.h"

namespace QX::Vesk::Core {
namespace {

/// Returns the first member with this name, at any depth. Null if there is none.
const Json* FindMember(const Json& json, std::string_view name) {
  if (const Json* member = json.Find(name)) return member;
  for (auto& [_, member] : json.Members()) if (const Json* found = FindMember(member, name)) return found;
  for (auto& item : json.Items()) if (const Json* found = FindMember(item, name)) return found;
  return nullptr;
}

/// Returns the first text at any depth, such as "hats/Cap" for an element of the list of hats.
std::string NameIn(const Json& json) {
  if (json.IsText()) return json.Text();
  for (auto& [_, member] : json.Members()) if (auto name = NameIn(member); !name.empty()) return name;
  for (auto& item : json.Items()) if (auto name = NameIn(item); !name.empty()) return name;
  return "";
}

const std::string List = "assets/data/" + std::string(AreaNumbers::location) + ".json";
}  // namespace

std::vector<std::string> AreasLostToSaves(const SaveableObject& owner) {
  const SavedAreas areas(owner);
  std::vector<std::string> mistakes;
  for (auto& name : areas.Names())
    if (name.find(':') != name.npos)
      mistakes.push_back(owner.Path() + " has several areas with the name " + name.substr(0, name.find(':')) +
                         ", which saves can't tell apart. Give the new one a name of its own");
  for (auto& name : areas.Numbered())
    if (!name.empty() && AreaNumbers::Find(areas.Names(), name) < 0)
      mistakes.push_back(owner.Path() + " no longer has the area " + name + ", but saves have things in it. If the area has a new name, write that name into " +
                         List + ". If the area was removed, write \"\" there, and its things will lie on the ground");
  return mistakes;
}

std::vector<std::string> PiecesLostToSaves(const LocalSceneManager& place) {
  std::vector<std::string> mistakes;
  std::map<std::string, int> paths;
  std::set<std::string> ids;
  for (auto* piece : place.Component::Owner().GetAllBelow<SaveableObjectStatic>(Inactive::Include)) {
    ids.insert(piece->UniqueDataID());
    if (paths[piece->Path()]++ == 1)
      mistakes.push_back("there are several pieces of furniture with the path " + piece->Path() +
                         ". Saves tell them apart only by their order, so give the new one a name of its own");
    const auto more = AreasLostToSaves(*piece);
    mistakes.insert(mistakes.end(), more.begin(), more.end());
  }
  const auto expect = [&](const std::string& id, const std::string& name, const std::string& list) {
    if (!ids.contains(id))
      mistakes.push_back(name + " was removed, renamed or moved to another parent. So saves lose the state of this furniture, "
                         "and its things lie on the ground. If the furniture still exists, write \"staticDataID\": \"" + id + "\" into it. "
                         "If the furniture was removed, delete its line in " + list);
  };
  const auto numbers = AreaNumbers::Load();
  if (!numbers) return mistakes;
  for (auto& [id, piece] : numbers->places[place.Name()]) expect(id, piece.name, List);
  for (auto& [id, name] : LaterPieces::In(place.Name())) expect(id, name, std::string("assets/data/") + LaterPieces::location + ".json");
  return mistakes;
}

std::vector<std::string> LooksLostToSaves() {
  std::vector<std::string> mistakes;
  const auto numbers = LookNumbers::Load();
  for (auto& [where, looks] : numbers ? numbers->lists : decltype(numbers->lists)()) {
    const size_t space = where.find(' ');
    const std::string file = where.substr(0, space) + ".json", member = where.substr(space + 1);
    const auto json = Json::ReadFile(Resources::Folder() + file);
    const Json* list = json ? FindMember(*json, member) : nullptr;
    if (list && !list->IsList()) list = FindMember(*list, "visuals");
    for (size_t i = 0; i < looks.size(); ++i)
      if (const std::string now = list && static_cast<int>(i) < list->Count() ? NameIn(list->Items()[i]) : "nothing"; now != looks[i]) {
        mistakes.push_back("assets/" + file + ": " + now + " is in the list " + member + " at the position where " + looks[i] +
                           " was, so things in saves change their look. Add new elements at the end of the list. "
                           "If the element was only renamed, write its new name into assets/data/" +
                           LookNumbers::location + ".json");
        break;
      }
  }
  return mistakes;
}

}  // namespace QX::Vesk::Core
