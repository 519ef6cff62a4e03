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

/// Each place has one manager. It sets up and saves everything in the place, and gives access to its camera, its sounds and the
/// dock.
class LocalSceneManager : public SaveableObjectStatic {
  DESCRIBED(LocalSceneManager, SaveableObjectStatic, "QX.Vesk.Core.LocalSceneManager")
 public:
  bool sandboxMode = false;   ///< the place is saved only when it is left
  bool dontLoadData = false;  ///< the place always opens as it was designed
  bool logEnterEvent = true;
  Ref<QXPlane> dragPlane;     ///< plane on which items are dragged, except over an item's own drag colliders
  Ref<Core::AnimalDock> animalDock;
  Ref<ItemDraggableFrontPlan> frontPlan;
  Ref<SceneBuilder> sceneBuilder;
  Ref<Core::CameraController> cameraController;
  Ref<Core::DayNightController> dayNightController;  ///< may be missing
  Ref<QXCommon::SoundPlayer> soundPlayer;                ///< may be missing

  Event<> OnSceneInitialized;
  Event<> OnScenePreparingSave;  ///< the last chance to end movements before the place is saved

  /// Returns the manager of the open place. Logs an error and returns null if there is none.
  static LocalSceneManager* Instance();
  /// Returns the manager of the open place, or null if there is none.
  static LocalSceneManager* Find();
  /// Scrolls the view to the spot. Does nothing while the place opens.
  static void Show(Vec2 spot);

  /// Sets up the place and everything in it from the save. Called by the loader.
  void Initialize() override;
  bool SetsUpItsParts() const override { return true; }
  /// Writes the place into the save file. Returns false if that fails, or if CanSave() is false.
  bool SaveSceneData();
  bool CanSave() const;  ///< false while the place opens, if it is broken, or in a scene that is no place of this edition
  /// Returns all items to the pool when the place is left. The place can't be saved afterwards.
  void CleanDynamicItems();

  void NotifyItemActivated(ItemBase* item);
  /// Must be called when an item disappears, such as food that is eaten. The item and everything on it will later reappear at their
  /// original spots. With `returnImmediately`, the item reappears now if its spot is in the open place.
  void NotifyOrphanItem(ItemDraggable* orphan, bool returnImmediately);
  void NotifyCancelledOrphanItem(ItemDraggable* orphan);
  /// Called before an item returns to the pool. If the item was used up, like eaten food, keeps its record for the next save of
  /// this place.
  void NotifyItemPooled(ItemDraggable* item);
  /// Notes that a friend leaves for another place. Only the first call for each friend counts.
  void NotifyAnimalTriggeredPortal(const PortalData& portalData);
  void CleanOrphanItems();  ///< returns used-up items, such as eaten food, to the pool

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

  // These three functions help to create the save of a new game.
  void SaveSceneDefaultDataToDatabase(SaveDatabase& database);
  void SaveDefaultDockData(SaveDatabase& database);  ///< does nothing if the dock is empty
  /// Logs objects that share an id, as saves would mix up their contents. Removes the ids of objects that no longer exist.
  void CleanUpStaticUids();

  void Start() override;  ///< calls Initialize() if the place was opened without the loader
  void OnDestroy() override;
  static void ResetStatics();

 private:
  void LoadLocalSaveData();
  void RecoverFromBrokenSave(const std::string& error);
  void PutAwayOrphans();
  void LetGo();

  std::vector<Ref<ItemBase>> activeItems;
  std::vector<Ref<ItemDraggable>> orphanItems;
  std::vector<std::shared_ptr<SaveData>> usedUp;  // records of items that disappeared since the last save; see NotifyOrphanItem
  std::vector<PortalData> portalData;
  bool initialized = false, curruptedScene = false;
};

/// Creates the music player of the running game from its template, such as "OstrelMusicPlayer".
void InstantiateMusicPlayer();

}  // namespace QX::Vesk::Core
