#pragma once
#include <memory>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Belvane/WildAnimals/WildAnimalManager.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Belvane {

class PenguinBeak;

class WildAnimalSaveData : public ItemSaveData {
  DESCRIBED(WildAnimalSaveData, ItemSaveData, "QX.Vesk.Belvane.WildAnimalSaveData")
 public:
  WildAnimalTypes wildAnimalType{};
};

/// A small wild animal, such as a butterfly or a bird. It moves and calls now and then. A tap makes it move immediately.
class ItemWildAnimal : public ItemDraggable {
  DESCRIBED(ItemWildAnimal, ItemDraggable, "QX.Vesk.Belvane.ItemWildAnimal")
 public:
  Event<ItemWildAnimal*> OnActiveAnimationStart, OnActiveAnimationFinished;
  bool IsPlayingActiveAnimation = false;
  bool IsBeDragging() const { return isBeDragging; }
  bool IsCaught() const { return isBeCatched; }
  bool IsFrozen() const { return isBeFrozen; }
  WildAnimalTypes WildAnimalType() const { return wildAnimalType; }

  virtual void BeCatched(ActionArea* area);  ///< puts the animal into the area, unless that refuses it
  virtual void ReleaseFromFrozenCube();
  virtual void LeaveCurrentArea();
  virtual void UpdateVisual();
  /// Plays a random animation after a few seconds, unless one is being played. `isForce`: plays it immediately. `isActive`: plays a
  /// lively one; ignored without `isForce`.
  virtual void TryToPlayRandomAnimation(bool isForce, bool isActive);
  virtual void PlayAnimationFromList(const std::vector<WildAnimalManager::WildAnimalAnimationData>& list, bool isActive);
  virtual void OnAnimationComplete(OstrelSVGAnimator* animator);
  virtual void CancelAnimationInvoke();

  void Initialize() override;
  void Reset() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void HandleOnDragStartSpecificActions() override;
  void OnTaken() override;
  void HandleOnDragEndSpecificActions() override;
  void OnAttachedToArea(ActionArea* area) override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void HandleOnDetachedFromAnimalHand() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 protected:
  Ref<OstrelSVGAnimator> svgAnimation;
  WildAnimalManager::WildAnimalData currentData;

 private:
  void OnSceneInitialized();
  void PlayActiveSound();
  void CallByItself();
  void FitColliders(const engine::Picture& picture);
  void ShowStill();

  WildAnimalTypes wildAnimalType{};
  Ref<PictureRenderer> visual;
  Ref<BoxCollider2D> catchingCheckCollider, treatAreaCollider;
  Ref<SceneObject> treatPoint;
  bool isInHand = false, isBeCatched = false, isBeDragging = false, isBeFrozen = false, isInited = false;
  InvokeHelper::Handle animationInvoke, soundInvoke;
  std::shared_ptr<Picture> normalSVG;
  Ref<ActionArea> parentArea;
  int soundID = -1;
  int ownMoveCount = 0;
  Ref<Animal> parentAnimal;
};

/// A penguin. Until it has eaten a fish, its lively animations stop for a moment, and a thought bubble appears.
class ItemBelvaneMountainPenguin : public ItemWildAnimal {
  DESCRIBED(ItemBelvaneMountainPenguin, ItemWildAnimal, "QX.Vesk.Belvane.ItemBelvaneMountainPenguin")
 public:
  void TryToPlayRandomAnimation(bool isForce, bool isActive) override;
  void PlayAnimationFromList(const std::vector<WildAnimalManager::WildAnimalAnimationData>& list, bool isActive) override;
  void Initialize() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void OnAnimationFrameChange(OstrelSVGAnimator* animator, int index);
  void OnFishEaten();
  Ref<OstrelSVGAnimator> bubbleAnimation;
  Ref<PenguinBeak> beak;
  Tween bubbleTween;
  bool isHungry = true;  ///< false after eating, until the place is left
};

}  // namespace QX::Vesk::Belvane
