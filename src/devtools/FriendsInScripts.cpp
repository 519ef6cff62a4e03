/*
 * Installs a function that resolves names starting with "friend:" to objects in the open scenes.
 * It picks the first animal whose visual has the given type and can then go on to an object below
 * it.
 */
#include "devtools/FriendsInScripts.h"

#include <string>

#include "engine/objects/Scenes.h"
#include "engine/play/ScriptPlace.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

/// Finds "friend:Bear", or an object below him, such as "friend:Bear/Body/Breath/Head".
SceneObject* FindFriend(const std::string& name) {
  constexpr std::string_view Prefix = "friend:";
  if (!name.starts_with(Prefix)) return nullptr;
  // Without a slash, this is the length of the name. In "friend:Bear/Body" it is 11, so the type
  // is the 4 letters from 7 on, and Find gets "Body".
  const auto slash = std::min(name.find('/'), name.size());
  const auto type = ParseEnum<AnimalType>(name.substr(Prefix.size(), slash - Prefix.size()), false);
  // An unknown type gives an empty list, and so null.
  for (auto* animal : type ? Scenes::FindAll<Animal>() : std::vector<Animal*>()) {
    if (!animal->AnimalVisual() || animal->AnimalVisual()->GetAnimalType() != *type) continue;
    auto& object = animal->Component::Owner();
    return slash < name.size() ? object.Find(name.substr(slash + 1)) : &object;
  }
  return nullptr;
}

}  // namespace

void AddFriendsToScripts() { findByGameName = &FindFriend; }

}  // namespace QX::Vesk::Core
