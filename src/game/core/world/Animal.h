#pragma once
#include <limits>
#include <map>

#include "game/core/items/ItemDraggable.h"
#include "game/core/world/AnimalType.h"
#include "game/core/world/IMudVisual.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class ActionAreaAnimalHandSlot;
class ActionAreaGlasses;
class ActionAreaHat;
class ActionAreaWear;
class AnimalLimpManager;
class AnimalVisual;
class EffectController;

/// A friend. He can be picked up like a thing, and has areas for what he wears and holds. The area that he is put into decides
/// whether he stands, sits, lies or swims.
///
/// All friends are copies of one template. Their saved records give them their looks.
class Animal : public ItemDraggable, public IMudVisual {
  DESCRIBED(Animal, ItemDraggable, "QX.Vesk.Core.Animal")
 public:
  using AnimalDockHandler = Event<>;
  using AnimalSleepHandler = Event<>;

  /// Raised when any friend is picked up or let go. The value is true while at least one is being dragged.
  static inline Event<bool> OnAnimalDragToggled;
  /// Monsters are friends who hide. True for each who was still hidden when he was last saved.
  static std::map<AnimalType, bool>& SecretAnimalDictionary() { return secretAnimalDictionary; }

  AnimalDockHandler OnAttachToDock, OnDettachFromDock;
  AnimalSleepHandler OnAnimalSleep, OnAnimalWeekUp;
  bool IsHidden = false;  ///< true for a friend who hides and hasn't been found

  ActionAreaAnimalHandSlot* LeftHandArea() const { return leftHandArea; }    ///< the hand on the left of the screen
  ActionAreaAnimalHandSlot* RightHandArea() const { return rightHandArea; }
  ActionAreaHat* HatArea() const { return hatArea; }
  ActionAreaGlasses* GlassesArea() const { return glassesArea; }
  ActionAreaWear* ClothesArea() const { return clothesArea; }
  bool IsSecretAnimal() const { return isSecretAnimal; }
  Core::AnimalVisual* AnimalVisual() const { return visual; }
  Core::AnimalLimpManager* AnimalLimpManager() const { return limpManager; }
  ActionArea* CurrentArea() const { return currentArea; }
  float HeightBottom() const { return heightBottom; }  ///< height of the hips above the feet, in units
  float HeightHead() const { return heightHead; }
  int LastDockPosition() const { return lastDockPosition; }
  void SetLastDockPosition(int position) { lastDockPosition = position; }
  int CurrentUsage() const { return currentUsage; }
  void SetCurrentUsage(int usage) { currentUsage = usage; }

  void Initialize() override;
  bool SetsUpItsParts() const override { return true; }
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;
  void HandleOnDragEndSpecificActions() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void OnDestroy() override;
  /// Covers the friend with mud, or cleans him. Does nothing while he is wrapped as a gift.
  void LetItemMud() override;
  void CleanItemMud() override;

  Animal* AsAnimal() override { return this; }
  bool IsChildAnimal() const override;
  Vec2 FacePosition() const;
  Vec2 FaceIn(ActionArea& seat);  ///< returns where his face would be if he were let go in this area
  Vec2 PoseOffset(AnimalPose pose, AnimalSleepDirection direction) const override;

  void ToggleAttachAreas(bool enabled);
  /// Lets an upright friend doze for `wakeUpTime` seconds, or wakes him. Does nothing if he lies asleep.
  void ToogleAnimalStandSleep(bool isSleep, float wakeUpTime);
  void TrackUsage();
  void TryUpdateSecretAnimalState();
  void DisableSecretAnimalAvoidAreas();  ///< switches off the areas for clothes and glasses if `isSecretAnimal` is true
  void PlaySecretAnimalEffect();
  int CalculateSortingOrderShift() const;
  void SetFallOnFloorPositionY(float y);
  void ResetFallOnFloorPosition();
  void OnAnimalRotateToNormal();
  static void ResetStatics();

 private:
  void FallAsleep(AnimalSleepDirection direction);
  void MakeFaceVisible();
  void RefreshMeasures();
  void CountDrag(bool starts);
  void Smile();  ///< shows a happy face for a second, unless the friend sleeps

  Ref<ActionAreaAnimalHandSlot> leftHandArea, rightHandArea;
  Ref<ActionAreaHat> hatArea;
  Ref<ActionAreaGlasses> glassesArea;
  Ref<ActionAreaWear> clothesArea;
  Ref<SceneObject> FallOnFloorPoint;
  Ref<EffectController> foundSecretAnimalParticle;
  bool isSecretAnimal = false;

  int orignalDefaultLocation = 0;  ///< id of the place where a monster hides at first, or 0
  Ref<Core::AnimalVisual> visual;
  Ref<Core::AnimalLimpManager> limpManager;
  float heightBottom = 0, heightHead = 0, heightFace = 0;
  int lastDockPosition = std::numeric_limits<int>::max();
  Vec3 fallOnFloorPointPosition;
  Ref<ActionArea> currentArea;
  InvokeHelper::Handle wakeUpInvoke;
  int currentUsage = 0;
  bool dragged = false;

  static inline int draggedAnimalCount = 0;
  static inline std::map<AnimalType, bool> secretAnimalDictionary;
};

class AnimalMonsterOrignalDefaultData {
 public:
  /// Returns the id of the place where a monster hides at first, or 0.
  static int GetMonsterOrignalDefaultId(const Animal& monster);
};

}  // namespace QX::Vesk::Core
