/*
 * Builds the door list as one JSON text. MakeDoors goes through the scenes of each game and asks
 * DoorsOf for an entry for each place that QXApplicationLinkerManager has. DoorsOf reads the scene
 * file, collects its portals and returns an empty string if the file can't be read or has no
 * portals, which leaves the place out.
 */
#include "game/core/scenes/portals/DoorAuthor.h"

#include "engine/data/Asset.h"
#include "engine/data/Log.h"
#include "engine/objects/SceneBuilder.h"
#include "engine/objects/SleepingScene.h"
#include "game/core/scenes/QXApplicationLinkerManager.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/portals/ScenePortal.h"

namespace QX::Vesk::Core {
namespace {

std::string Quoted(const std::string& text) { return Json(text).Write(-1); }

/// Returns the JSON text that lists the doors of a place. Empty if it has none.
std::string DoorsOf(int place) {
  const std::string name = ItemTypeHelper::GetSceneName(place);
  std::string problem, ids, doors;
  const auto file = SceneFile::Read(Resources::Folder(), name, &problem);
  if (!file) {
    Log::Error(problem);
    return {};
  }
  const SleepingScene scene(*file);
  for (auto* door : scene.FindAll<ScenePortal>()) {
    door->RefreshStaticID(false);
    // The comma is empty for the first door only. Both lists use it, so `ids` and `doors` stay in
    // the same order.
    const std::string id = Quoted(door->UniqueDataID()), comma = ids.empty() ? "" : ", ";
    ids += comma + id;
    // The third value must equal what TryGetTargetSceneAreaID() looks up from the other side: with
    // target 10100 and suffix 2 it is 10102.
    doors += comma + "[" + Quoted(door->Name()) + ", " + id + ", " + std::to_string(door->GetSceneIDWithSuffix(door->TargetSceneID())) + "]";
  }
  if (ids.empty()) return {};
  return "{\"name\": " + Quoted(name) + ", \"SceneUidContainer\": {\"sceneId\": " + std::to_string(place) + ", \"uids\": [" + ids +
         "],\n            \"doorAreaIDs\": [" + doors + "]}}";
}

}  // namespace

std::string DoorAuthor::MakeDoors() {
  std::string names, places;
  for (auto& pack : EnumOf(Games{}).members) {
    const auto* scenes = ItemTypeHelper::GetSceneType(pack.value);
    if (!scenes) continue;
    for (auto& scene : scenes->members) {
      const int id = pack.value + scene.value;
      const std::string doors = QXApplicationLinkerManager::HasPlace(id) ? DoorsOf(id) : "";
      // Skipping before both appends keeps `names` and `places` in step, with one entry each per
      // place.
      if (doors.empty()) continue;
      names += (names.empty() ? "" : ", ") + Quoted(std::string(scene.name));
      places += (places.empty() ? "" : ",\n        ") + doors;
    }
  }
  return "// The game generates this list from the doors in the scenes. It contains each door's name and id, and the id of the place to\n"
         "// which the door leads, plus the door's sceneIDSuffix. Friends who come from that place step out of this door.\n"
         "{\n    \"SceneUidHelper\": {\"uidContainers\": [" + names + "]},\n    \"children\": [\n        " + places + "\n    ]\n}\n";
}

}  // namespace QX::Vesk::Core
