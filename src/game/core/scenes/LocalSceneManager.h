#pragma once
#include <vector>

#include "engine/objects/Event.h"
#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QXCommon {
class QXPlane;
class SoundPlayer;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class AnimalDock;
class CameraController;
class DayNightController;
class ItemBase;
class ItemDraggableFrontPlan;
class SaveDatabase;
class SceneBuilder;

/// The head of a place, one in each. It sets everything up in order, is the way by which all things of the
/// place find its camera, dock, sounds and front plan, and writes the place into the save.
class LocalSceneManager : public SaveableObjectStatic {
  DESCRIBED(LocalSceneManager, SaveableObjectStatic, "QX.Vesk.Core.LocalSceneManager")
 public:
  bool sandboxMode = false;   ///< not saved when the program loses focus
  bool dontLoadData = false;  ///< stays as it was designed
  bool logEnterEvent = true;
  Ref<QXPlane> dragPlane;     ///< items move on it where nothing else is under the finger
  Ref<Core::AnimalDock> animalDock;
  Ref<ItemDraggableFrontPlan> frontPlan;
  Ref<SceneBuilder> sceneBuilder;
  Ref<Core::CameraController> cameraController;
  Ref<Core::DayNightController> dayNightController;  ///< may be missing
  Ref<QXCommon::SoundPlayer> soundPlayer;                ///< may be missing

  Event<> OnSceneInitialized;
  Event<> OnScenePreparingSave;  ///< the last chance to settle before the place is written down

  /// The manager of the loaded place. Null, with a log line, when there is none.
  static LocalSceneManager* Instance();
  /// The same without the log line.
  static LocalSceneManager* Find();
  /// Scrolls there for who rides off; nothing happens while the place opens.
  static void Show(Vec2 spot);

  /// Sets up the place and all that is in it, from the save. The loader calls it.
  void Initialize() override;
  bool SetsUpItsParts() const override { return true; }
  /// Writes the place into the save file. False when it did nothing: the place isn't ready, or broken.
  bool SaveSceneData();
  bool CanSave() const;  ///< false also in a scene that is no place of this edition
  /// Gives the items of the place back to the pool, when it is left. It can't be saved any more.
  void CleanDynamicItems();

  void NotifyItemActivated(ItemBase* item);
  /// An item is used up, with all that lies on it or in it, and will be back in its home place; at once, if asked
  /// for and that is here. Whoever makes things disappear tells it here.
  void NotifyOrphanItem(ItemDraggable* orphan, bool returnImmediately);
  void NotifyCancelledOrphanItem(ItemDraggable* orphan);
  /// The pool is about to take an item and will make another thing of it. What was reported as used up is
  /// written down before, for the next save of this place. Without one, the save still has it where it was.
  void NotifyItemPooled(ItemDraggable* item);
  /// A character leaves for another place. The first call for each one counts.
  void NotifyAnimalTriggeredPortal(const PortalData& portalData);
  void CleanOrphanItems();  ///< into the pool

  std::shared_ptr<HierarchyData> GetHierarchyData() override;

  const std::vector<Ref<ItemBase>>& ActiveItems() const { return activeItems; }
  const std::vector<Ref<ItemDraggable>>& OrphanItems() const { return orphanItems; }
  bool SandBoxMode() const { return sandboxMode; }
  bool DontLoadData() const { return dontLoadData; }
  bool Initialized() const { return initialized; }
  bool CurruptedScene() const { return curruptedScene; }
  Core::CameraController* CameraController() const { return cameraController; }
  Core::DayNightController* DayNightController() const { return dayNightController; }
  Core::AnimalDock* AnimalDock() const { return animalDock; }
  QXCommon::SoundPlayer* SoundPlayer() const { return soundPlayer; }

  // For making default data from the scenes.
  void SaveSceneDefaultDataToDatabase(SaveDatabase& database);
  void SaveDefaultDockData(SaveDatabase& database);  ///< nothing while the dock is empty
  /// Names objects that share an id, and so would mix up what lies on them. Forgets ids of objects that are gone.
  void CleanUpStaticUids();

  void Start() override;  ///< a place that was opened without the loader sets itself up
  void OnDestroy() override;
  static void ResetStatics();  ///< back to how it was at program start

 private:
  void LoadLocalSaveData();
  void RecoverFromBrokenSave(const std::string& error);
  void PutAwayOrphans();
  void LetGo();

  std::vector<Ref<ItemBase>> activeItems;
  std::vector<Ref<ItemDraggable>> orphanItems;
  std::vector<std::shared_ptr<SaveData>> usedUp;  // since the last save, and in the pool by now
  std::vector<PortalData> portalData;
  bool initialized = false, curruptedScene = false;
};

/// Makes the music player of the running pack, from the template named after it: "OstrelMusicPlayer".
void InstantiateMusicPlayer();

}  // namespace QX::Vesk::Core
