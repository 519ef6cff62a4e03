#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QXCommon {
class SoundInfo;
class SoundList;
class SoundPlayer;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class ItemDraggable;

/// Plays the sounds of things in all places: a few that all things share, and those that belong to single things. A sound follows
/// the object `parent`. Functions that play one return its id, or -1 if nothing is played.
class ItemSoundManager : public Component, public IInitializeable {
  DESCRIBED(ItemSoundManager, Component, "QX.Vesk.Core.ItemSoundManager")
 public:
  static constexpr const char* prefabPath = "Managers/ItemSoundManager";
  static constexpr const char* SOUND_GENERAL_PICKUP = "PickUpItem";
  static constexpr const char* SOUND_GENERAL_DROP = "DropItem";
  static constexpr const char* SOUND_GENERAL_DROP_BOUNCE = "DropItemBounce";
  static constexpr const char* SOUND_GENERAL_FILL_DRINKABLE = "FillDrinkable";
  static constexpr const char* SOUND_GENERAL_COOKING = "Cooking";
  static constexpr const char* SOUND_GENERAL_Wrapping = "Wrapping";

  int customItemSoundListIndexInSoundPlayer = 1;  ///< index of `customItemSoundList` among all lists below `soundPlayer`
  Ref<SoundPlayer> soundPlayer;
  Ref<SoundList> customItemSoundList;

  static ItemSoundManager* Instance();  ///< created at first use; null if its template is missing
  void Initialize() override;
  /// Refills `customItemSoundList` with the sounds of these things.
  void InitializeSoundList(const std::vector<ItemDraggable*>& itemList);

  int PlayGeneralPickUp(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_PICKUP, parent); }
  int PlayGeneralDrop(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_DROP, parent); }
  int PlayGeneralDropBounce(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_DROP_BOUNCE, parent); }
  int PlayGeneralFillDrinkable(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_FILL_DRINKABLE, parent); }
  int PlayGeneralCooking(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_COOKING, parent); }
  int PlayGeneralWrapping(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_Wrapping, parent); }

  /// Plays a sound that belongs to a single thing. Without `allowDuplicate`, does nothing while that sound is playing.
  int PlayCustomItemSound(const std::string& soundName, SceneObject* parent, bool allowDuplicate);
  void StopCustomItemSound(int id);  ///< the sound fades out within half a second
  bool IsSoundPlaying(const std::string& name) const;
  bool IsSoundPlaying(int id) const;
  void SetPitch(int soundID, float pitch);

 private:
  int PlayGeneral(const char* name, SceneObject* parent);
  SoundList* CustomList();
  static inline Ref<ItemSoundManager> _instance;
};

}  // namespace QX::Vesk::Core
