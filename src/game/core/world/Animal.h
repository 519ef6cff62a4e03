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

/// A character: a thing like any other to pick up and put down, with a look, limbs that swing, and places of
/// its own for what it wears and holds. Where it is put tells it to sit, to lie down or to swim.
///
/// All are made from one template; the record tells who it is.
class Animal : public ItemDraggable, public IMudVisual {
  DESCRIBED(Animal, ItemDraggable, "QX.Vesk.Core.Animal")
 public:
  using AnimalDockHandler = Event<>;
  using AnimalSleepHandler = Event<>;

  /// Any character was taken or let go; whether at least one is in the air now.
  static inline Event<bool> OnAnimalDragToggled;
  /// The secret characters met so far, and whether each still hides.
  static std::map<AnimalType, bool>& SecretAnimalDictionary() { return secretAnimalDictionary; }

  AnimalDockHandler OnAttachToDock, OnDettachFromDock;
  AnimalSleepHandler OnAnimalSleep, OnAnimalWeekUp;
  bool IsHidden = false;  ///< a secret one, still in its hiding place

  ActionAreaAnimalHandSlot* LeftHandArea() const { return leftHandArea; }    ///< on the left of the screen
  ActionAreaAnimalHandSlot* RightHandArea() const { return rightHandArea; }
  ActionAreaHat* HatArea() const { return hatArea; }
  ActionAreaGlasses* GlassesArea() const { return glassesArea; }
  ActionAreaWear* ClothesArea() const { return clothesArea; }
  bool IsSecretAnimal() const { return isSecretAnimal; }
  Core::AnimalVisual* AnimalVisual() const { return visual; }
  Core::AnimalLimpManager* AnimalLimpManager() const { return limpManager; }
  ActionArea* CurrentArea() const { return currentArea; }
  float HeightBottom() const { return heightBottom; }  ///< from the feet to where it sits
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
  void LetItemMud() override;   ///< not while wrapped
  void CleanItemMud() override;

  Animal* AsAnimal() override { return this; }
  bool IsChildAnimal() const override;
  Vec2 FacePosition() const;
  Vec2 FaceIn(ActionArea& seat);  ///< where it would be there
  Vec2 PoseOffset(AnimalPose pose, AnimalSleepDirection direction) const override;

  void ToggleAttachAreas(bool enabled);
  /// Dozes on its feet for a while, unless it lies asleep.
  void ToogleAnimalStandSleep(bool isSleep, float wakeUpTime);
  void TrackUsage();
  void TryUpdateSecretAnimalState();
  void DisableSecretAnimalAvoidAreas();  ///< a secret one is neither dressed nor given glasses
  void PlaySecretAnimalEffect();
  int CalculateSortingOrderShift() const;
  void SetFallOnFloorPositionY(float y);
  void ResetFallOnFloorPosition();
  void OnAnimalRotateToNormal();
  static void ResetStatics();

 private:
  void FallAsleep(AnimalSleepDirection direction);
  void ShowFace();
  void RefreshMeasures();
  void CountDrag(bool starts);
  void Smile();  ///< unless it sleeps

  Ref<ActionAreaAnimalHandSlot> leftHandArea, rightHandArea;
  Ref<ActionAreaHat> hatArea;
  Ref<ActionAreaGlasses> glassesArea;
  Ref<ActionAreaWear> clothesArea;
  Ref<SceneObject> FallOnFloorPoint;
  Ref<EffectController> foundSecretAnimalParticle;
  bool isSecretAnimal = false;

  int orignalDefaultLocation = 0;  ///< where a secret one hides
  Ref<Core::AnimalVisual> visual;
  Ref<Core::AnimalLimpManager> limpManager;
  float heightBottom = 0, heightHead = 0, heightFace = 0;
  int lastDockPosition = std::numeric_limits<int>::max();
  Vec3 fallOnFloorPointPosition;
  Ref<ActionArea> currentArea;
  InvokeHelper::Handle wakeUpInvoke;
  int currentUsage = 0;
  bool dragged = false;  ///< counted in draggedAnimalCount

  static inline int draggedAnimalCount = 0;
  static inline std::map<AnimalType, bool> secretAnimalDictionary;
};

/// Where the secret characters hide at first.
class AnimalMonsterOrignalDefaultData {
 public:
  static int GetMonsterOrignalDefaultId(const Animal& monster);  ///< a location id; 0 for everyone else
};

}  // namespace QX::Vesk::Core
