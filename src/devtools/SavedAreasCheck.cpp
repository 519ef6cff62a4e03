/*
 * Compares the furniture of an open place and its areas with the list of numbers that saves rely
 * on, and returns one message for each mismatch. PiecesLostToSaves walks through the furniture,
 * calls AreasLostToSaves for each piece and collects the ids on the way. Only then can it tell
 * which listed ids have no piece any more.
 */
#include "devtools/SavedAreasCheck.h"

#include <map>
#include <set>

#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/save/SavedAreas.h"

namespace QX::Vesk::Core {
namespace {
const std::string List = "assets/data/" + std::string(AreaNumbers::location) + ".json";
}  // namespace

std::vector<std::string> AreasLostToSaves(const SaveableObject& owner) {
  const SavedAreas areas(owner);
  std::vector<std::string> mistakes;
  for (auto& name : areas.Names())
    if (name.find(':') != name.npos)
      mistakes.push_back(owner.Path() + " has several areas " + name.substr(0, name.find(':')) +
                         ", which saves can't tell apart. Give the new one a name of its own");
  // An empty name marks an area that was given up on purpose, so it isn't looked for.
  for (auto& name : areas.Numbered())
    if (!name.empty() && AreaNumbers::Find(areas.Names(), name) < 0)
      mistakes.push_back(owner.Path() + " has no area " + name + " any more, in which saved games have things. If it has another name now, write that into " +
                         List + "; if it is gone for good, write \"\" there, and they will lie on the ground");
  return mistakes;
}

std::vector<std::string> PiecesLostToSaves(const LocalSceneManager& place) {
  std::vector<std::string> mistakes;
  std::map<std::string, int> paths;
  std::set<std::string> ids;
  for (auto* piece : place.Component::Owner().GetAllBelow<SaveableObjectStatic>(Inactive::Include)) {
    ids.insert(piece->UniqueDataID());
    // The count before the increment is 1 only at the second piece, so three pieces with one path
    // still give a single message.
    if (paths[piece->Path()]++ == 1)
      mistakes.push_back("there are several " + piece->Path() + ", which saves tell apart by their order. Give the new one a name of its own");
    const auto more = AreasLostToSaves(*piece);
    mistakes.insert(mistakes.end(), more.begin(), more.end());
  }
  const auto numbers = AreaNumbers::Load();
  // Without numbers, this iterator is only a placeholder of the right type. The next line returns
  // before it is compared or used.
  const auto known = numbers ? numbers->places.find(place.Name()) : decltype(numbers->places.end())();
  if (!numbers || known == numbers->places.end()) return mistakes;
  for (auto& [id, piece] : known->second)
    if (!ids.contains(id))
      mistakes.push_back(piece.name + " is gone, or has another name or place in the tree: saved games lose its state, and what they have in it lies on the "
                         "ground. If it is still there, write \"staticDataID\": \"" + id + "\" into it; if it is gone for good, take its line out of " + List);
  return mistakes;
}

}  // namespace QX::Vesk::Core
