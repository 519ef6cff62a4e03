#pragma once
#include <map>
#include <memory>
#include <string>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
struct IFloatingBehaviour;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Lurra {

/// A fish in the pond. It can be caught, and darts away when it is let go.
class LurraResortFish : public SaveableObjectStatic, public ICameraBlocker {
  DESCRIBED(LurraResortFish, SaveableObjectStatic, "QX.Vesk.Lurra.LurraResortFish")
 public:
  virtual void FishSwim(float delay, float speed);
  virtual void GetNewTargetPos();
  void KillTweens();
  Vec2 TargetPosition() const { return targetPos; }
  void Initialize() override;
  void Update() override;
  void OnDestroy() override;

 private:
  void SwimToRandomPosition();
  void OnSceneInitialized();
  void OnDragStart(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);
  void PlayInstead(int& id, const std::string& sound);
  void ScheduleBubbles();

  Ref<QXPlane> boundaries;
  float swimSpeed = 1;
  std::string tapSoundName = "DeepSea_Fish_Drag", releaseSoundName = "DeepSea_Fish_Release";
  Ref<EffectController> effect;       ///< bubbles
  Ref<ItemDraggable> parentItem;      ///< thing whose camera is also used to drag the fish; may be null
  float intervalTime = 30;            ///< longest time between bubbles, in seconds

  Ref<QXDrag2D> currentQXDrag;
  Vec2 targetPos, swimAreaMin, swimAreaMax;
  Tween swimTween, idleTween;
  bool isDraging = false;
  float addTime = 0, randomIntervalTime = 0;
  int soundStartId = -1, soundEndId = -1;
};

/// A fish's eye. It blinks now and then.
class PetResortFishEye : public Component {
  DESCRIBED(PetResortFishEye, Component, "QX.Vesk.Lurra.PetResortFishEye")
 public:
  void Awake() override;
  void Update() override;

 private:
  void ScheduleBlink();
  Ref<OstrelSVGAnimator> fishEyeAnimator;
  float intervalTime = 10, addTime = 0, randomIntervalTime = 0;
};

/// Water in which light things float. It washes off mud.
class PetResortFloatArea : public ActionAreaAttach {
  DESCRIBED(PetResortFloatArea, ActionAreaAttach, "QX.Vesk.Lurra.PetResortFloatArea")
 public:
  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void Update() override;
  void OnDestroy() override;
  /// Light things float at the surface, friends wade, and heavy things sink to the ground.
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  bool AcceptsStains() const override { return false; }

 private:
  void OnScenePreparingSave();  // ends all bobbing, so that it isn't saved
  std::string floatSoundName = "DeepSea_WaterSurface_Splash";
  std::map<const ItemDraggable*, std::shared_ptr<IFloatingBehaviour>> diveBehaviourDIctionary;
};

class PoopBagSaveData : public ItemSaveData {
  DESCRIBED(PoopBagSaveData, ItemSaveData, "QX.Vesk.Lurra.PoopBagSaveData")
 public:
  bool Packed = false;
};

/// A bag for poop. Held over a poop, it picks the poop up and is tied.
class PetResortPoopBagItem : public ItemDraggable {
  DESCRIBED(PetResortPoopBagItem, ItemDraggable, "QX.Vesk.Lurra.PetResortPoopBagItem")
 public:
  bool Packed = false;
  void SetBagState(bool packed);
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void ResetData() override;
  void OnHoveringOverArea(ActionArea* area) override;

 private:
  void OnPoopInside(ActionAreaAttach* area, ItemDraggable* item);
  Ref<SceneObject> unpackObject, packObject;
  Ref<ActionAreaAttach> poopArea;
};

/// The area of a poop that bags look for. Its object must be named "PoopBagHover".
class PetResortPoopBagHoverArea : public ActionAreaAttachHover {
  NAMED(PetResortPoopBagHoverArea, ActionAreaAttachHover, "QX.Vesk.Lurra.PetResortPoopBagHoverArea")
};

class PetResortPetBoxSaveData : public ItemSaveData {
  DESCRIBED(PetResortPetBoxSaveData, ItemSaveData, "QX.Vesk.Lurra.PetResortPetBoxSaveData")
 public:
  bool isOpen = true;
};

/// A box for a pet and its bowl. A tap closes or opens it.
class PetResortPetBoxItem : public ItemDraggable {
  DESCRIBED(PetResortPetBoxItem, ItemDraggable, "QX.Vesk.Lurra.PetResortPetBoxItem")
 public:
  bool IsOpen() const { return isOpen; }
  void SetBoxState(bool opened);
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;
  void ToggleOwnedAreas(ObjectState state, bool withChildren) override;

 private:
  Ref<SceneObject> openObject, closeObject;
  Ref<ActionAreaAttach> petArea, bowlArea;
  bool isOpen = true;
};

}  // namespace QX::Vesk::Lurra
