/*
 * Plays item sounds through one shared SoundPlayer, with a separate list for the sounds that
 * belong to single items. Instance copies the manager from its template and keeps it across
 * scenes. InitializeSoundList fills the list for a set of items, and PlayCustomItemSound adds the
 * sounds of an item that was left out. Without a SoundPlayer, playing returns -1 and the other
 * calls do nothing.
 */
#include "game/core/items/ItemSoundManager.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/data/Log.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr float FadeOut = 0.5f;

/// Adds the item's sounds that `to` doesn't contain yet. Returns true if there were any.
bool AddSounds(ItemDraggable& item, std::vector<std::shared_ptr<SoundInfo>>& to) {
  const size_t before = to.size();
  for (auto& sound : item.CustomSounds()) {
    if (!sound) Log::Error("Item " + item.Name() + " has a null assigned as custom sound!");
    else if (std::ranges::find(to, sound) == to.end()) to.push_back(sound);
  }
  return to.size() > before;
}

}  // namespace

void ItemSoundManager::Describe(Description& d) {
  Component::Describe(d);
  d("customItemSoundListIndexInSoundPlayer", customItemSoundListIndexInSoundPlayer)("soundPlayer", soundPlayer)
   ("customItemSoundList", customItemSoundList);
}

ItemSoundManager* ItemSoundManager::Instance() {
  if (_instance) return _instance;
  const auto original = ResourceManager::GetObject(prefabPath);
  if (!original) return nullptr;
  SceneObject* object = Copy(*original);
  _instance = object->Get<ItemSoundManager>();
  // `_instance` stays null after a failure, so each later call tries again. The useless copy must
  // therefore be destroyed, and the error is logged just once.
  if (!_instance) {
    Log::Once(Log::Level::Error, std::string(prefabPath) + " has no ItemSoundManager");
    DestroyNow(object);
    return nullptr;
  }
  _instance->Initialize();
  object->KeepAcrossScenes();
  return _instance;
}

void ItemSoundManager::Initialize() { soundPlayer = Get<SoundPlayer>(); }

SoundList* ItemSoundManager::CustomList() {
  if (customItemSoundList || !soundPlayer) return customItemSoundList;
  const auto lists = soundPlayer->Owner().GetAllBelow<SoundList>(Inactive::Include);
  // The default index 1 means the second list. If there is just one, 1 < 1 fails and a new list is
  // created. It must join `soundLists`, where PlayCustomItemSound looks for known sounds.
  if (customItemSoundListIndexInSoundPlayer < static_cast<int>(lists.size())) {
    customItemSoundList = lists.at(customItemSoundListIndexInSoundPlayer);
  } else {
    auto* object = SceneObject::Create("CustomSounds", &soundPlayer->Owner());
    customItemSoundList = object->Add<SoundList>();
    soundPlayer->soundLists.push_back(customItemSoundList);
  }
  return customItemSoundList;
}

void ItemSoundManager::InitializeSoundList(const std::vector<ItemDraggable*>& itemList) {
  std::vector<std::shared_ptr<SoundInfo>> sounds;
  for (ItemDraggable* item : itemList)
    if (item) AddSounds(*item, sounds);
  if (!soundPlayer) return;
  soundPlayer->Initialize();
  SoundList* list = CustomList();
  // Replaces the old sounds rather than adding to them, so those of items not in `itemList` are
  // dropped.
  list->sounds = std::move(sounds);
  list->Initialize(list->poolSize);
}

int ItemSoundManager::PlayGeneral(const char* name, SceneObject* parent) {
  return soundPlayer ? soundPlayer->Play(name, parent) : -1;
}

int ItemSoundManager::PlayCustomItemSound(const std::string& soundName, SceneObject* parent, bool allowDuplicate) {
  if (!soundPlayer || (!allowDuplicate && soundPlayer->IsSoundPlaying(soundName))) return -1;
  const auto isKnown = [&](auto& list) { return list && list->GetSoundInfo(soundName); };
  // If no list has the sound, the item was created after its place had opened. Its sounds are added now.
  auto* item = parent && std::ranges::none_of(soundPlayer->soundLists, isKnown) ? parent->GetAbove<ItemDraggable>() : nullptr;
  // The list is initialized again only if AddSounds has added something. Without a parent or an
  // item above it, nothing is added, and Play is still called with the unknown name.
  if (SoundList* list = item ? CustomList() : nullptr; list && AddSounds(*item, list->sounds))
    list->Initialize(soundPlayer->soundEventPoolSize);
  return soundPlayer->Play(soundName, parent);
}

void ItemSoundManager::StopCustomItemSound(int id) {
  if (soundPlayer) soundPlayer->Stop(id, FadeOut);
}
bool ItemSoundManager::IsSoundPlaying(const std::string& name) const { return soundPlayer && soundPlayer->IsSoundPlaying(name); }
bool ItemSoundManager::IsSoundPlaying(int id) const { return soundPlayer && soundPlayer->IsSoundPlaying(id); }
void ItemSoundManager::SetPitch(int soundID, float pitch) {
  if (soundPlayer) soundPlayer->SetPitch(soundID, pitch);
}

}  // namespace QX::Vesk::Core
