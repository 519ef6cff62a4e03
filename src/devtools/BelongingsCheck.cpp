/*
 * Finds mistakes in how the objects of a scene or template belong together, and returns one
 * sentence for each. LeftOutOfLists compares hand-written lists with what Belongings finds in the
 * object tree. PiecesOnNoFloor looks for furniture without an id, so it needs a place whose
 * objects have already been set up.
 */
#include "devtools/BelongingsCheck.h"

#include <algorithm>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/Belongings.h"
#include "game/core/scenes/SaveableObject.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
namespace {

/// Reports each component of `all` that is missing in `written`. An empty `written` stands for all components.
template <class T>
void Compare(const Component& owner, const char* list, const std::vector<Ref<T>>& written, const std::vector<Ref<T>>& all,
             std::vector<std::string>& mistakes) {
  if (written.empty()) return;
  // Looks in one direction only. If `written` has A and B and `all` has A, B and C, then C is
  // reported, but an entry of `written` that isn't in `all` is not.
  for (T* one : all)
    if (std::ranges::find(written, one, &Ref<T>::Get) == written.end())
      mistakes.push_back(owner.Path() + ": the list " + list + " must be empty or complete, but lacks " + one->Path() + "#" + std::string(one->GetClass().ShortName()));
}

/// Returns the path of the scene file that contains the object. Large scenes have several files.
std::string FileThatNames(const std::string& object, const std::string& place) {
  // A place is either a folder of parts or a single file. This searches the parts as plain text,
  // so the name must be written with exactly one space after the colon. An unreadable part counts
  // as empty, and without a match the path of the single file is returned.
  const std::string scenes = Resources::Folder() + "scenes/";
  for (auto& part : Files::List(scenes + place, ".json"))
    if (Files::Read(scenes + place + "/" + part).value_or("").find("\"name\": \"" + object + "\"") != std::string::npos) return "assets/scenes/" + place + "/" + part;
  return "assets/scenes/" + place + ".json";
}

}  // namespace

std::vector<std::string> LeftOutOfLists(const SceneObject& root) {
  std::vector<std::string> mistakes;
  // Inactive objects are included, as they can be switched on later with the same incomplete
  // lists.
  for (auto* owner : root.GetAllBelow<ObjectInitializer>(Inactive::Include))
    Compare(*owner, "initializeableComponents", owner->initializeableComponents, Belongings::Parts(*owner), mistakes);
  for (auto* owner : root.GetAllBelow<SaveableObject>(Inactive::Include))
    Compare(*owner, "ownedAreas", owner->ownedAreas, Belongings::Areas(*owner), mistakes);
  for (auto* owner : root.GetAllBelow<SortedRendererController>(Inactive::Include))
    Compare(*owner, "renderers", owner->renderers, Belongings::Pictures(*owner), mistakes);
  return mistakes;
}

std::vector<std::string> PiecesOnNoFloor(const SceneObject& place) {
  std::vector<std::string> mistakes;
  for (auto* piece : place.GetAllBelow<SaveableObjectStatic>(Inactive::Include))
    if (piece->UniqueDataID().empty())
      mistakes.push_back(FileThatNames(piece->Name(), place.Name()) + ": " + piece->Path() + " belongs to no floor, so it doesn't work, and nothing can lie on it. "
                         "Make it a child of a floor such as \"Downstairs\", even if it hangs on a wall");
  return mistakes;
}

}  // namespace QX::Vesk::Core
