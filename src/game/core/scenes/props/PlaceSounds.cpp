/*
 * Passes sounds on to the player of the open place, which is looked up at each call, so no pointer
 * outlives a change of place. For items, Play() first adds the sound to the player if its lists
 * lack it.
 */
#include "game/core/scenes/props/PlaceSounds.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "game/core/items/ItemBase.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {
namespace {

/// Adds a sound that the place's lists don't contain, for things that were carried here from another place.
void AddMissingSound(SoundPlayer& player, const std::string& name) {
  constexpr const char* Brought = "Brought";
  const auto knows = [&](auto& list) { return list && list->GetSoundInfo(name); };
  const std::string file = "sounds/" + name;
  // Once added, a sound is found in the lists, so playing it again loads nothing.
  if (std::ranges::any_of(player.soundLists, knows) || !Resources::Exists(SoundInfo::Info(), file)) return;
  // All added sounds share one child object, found again by its name.
  auto* object = player.Owner().Find(Brought);
  auto* list = object ? object->Get<SoundList>() : nullptr;
  if (!list) {
    list = SceneObject::Create(Brought, &player.Owner())->Add<SoundList>();
    player.soundLists.push_back(list);
  }
  list->sounds.push_back(Resources::Load<SoundInfo>(file));
  list->Initialize(player.soundEventPoolSize);
}

}  // namespace

SoundPlayer* PlaceSounds::Player() {
  auto* place = LocalSceneManager::Find();
  return place ? place->SoundPlayer() : nullptr;
}

int PlaceSounds::Play(const std::string& name, SceneObject& at) {
  auto* player = name.empty() ? nullptr : Player();
  if (player && at.GetAbove<ItemBase>()) AddMissingSound(*player, name);
  return player ? player->Play(name, &at) : -1;
}

void PlaceSounds::Stop(int id, float fadeOut) {
  // Play() returns -1 when there is no player, so callers can pass its result on unchecked.
  if (auto* player = id == -1 ? nullptr : Player()) player->Stop(id, fadeOut);
}

}  // namespace QX::Vesk::Core
