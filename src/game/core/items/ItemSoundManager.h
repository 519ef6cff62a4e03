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

/// The voice of all things, in every place: a few sounds that they share, and those that some bring with
/// them. Sounds follow the object they are given. Playing gives the id, or -1 when nothing plays.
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

  int customItemSoundListIndexInSoundPlayer = 1;  ///< among all sound lists below, in tree order
  Ref<SoundPlayer> soundPlayer;
  Ref<SoundList> customItemSoundList;

  static ItemSoundManager* Instance();  ///< made at first use; null only without its template
  void Initialize() override;
  /// The items' own sounds from now on: those of these items and no others.
  void InitializeSoundList(const std::vector<ItemDraggable*>& itemList);

  int PlayGeneralPickUp(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_PICKUP, parent); }
  int PlayGeneralDrop(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_DROP, parent); }
  int PlayGeneralDropBounce(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_DROP_BOUNCE, parent); }
  int PlayGeneralFillDrinkable(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_FILL_DRINKABLE, parent); }
  int PlayGeneralCooking(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_COOKING, parent); }
  int PlayGeneralWrapping(SceneObject* parent) { return PlayGeneral(SOUND_GENERAL_Wrapping, parent); }

  /// Without `allowDuplicate`: not while that sound plays already.
  int PlayCustomItemSound(const std::string& soundName, SceneObject* parent, bool allowDuplicate);
  void StopCustomItemSound(int id);  ///< any sound of the manager, within half a second
  bool IsSoundPlaying(const std::string& name) const;
  bool IsSoundPlaying(int id) const;
  void SetPitch(int soundID, float pitch);

 private:
  int PlayGeneral(const char* name, SceneObject* parent);
  SoundList* CustomList();
  static inline Ref<ItemSoundManager> _instance;
};

}  // namespace QX::Vesk::Core
