#pragma once
#include <memory>
#include <vector>

#include "common/NamedEnum.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Routine.h"
#include "game/content/Prelude.h"
#include "game/core/items/kinds/ItemRotateWhenDrag.h"
#include "game/core/items/kinds/OstrelHouse1DumpItem.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core {
class EffectController;
class ObjectTappable;
class OstrelSVGAnimator;
class SVGFrameAnimatorHelper;
class ToggleActiveHelper;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

/// An alarm clock that rings when it is picked up.
class OstrelHouse1AlramClock : public ItemDraggable {
  DESCRIBED(OstrelHouse1AlramClock, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1AlramClock")
 public:
  void HandleOnDragStartSpecificActions() override;
  void Reset() override;
  void OnDisable() override;

 private:
  void PlayAnimation();
  void StopAnimation();
  Ref<ClipPlayer> animation;
  Ref<EffectController> particle;
  int soundID = -1;
  RoutineHandle start, stop;
};

/// A phone. A tap makes it ring and lights its screen. Another tap ends that.
class OstrelHouse1Phone : public ItemDraggable {
  DESCRIBED(OstrelHouse1Phone, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1Phone")
 public:
  bool IsOn() const { return isOn; }
  void ToggleState() { isOn ? SetOff() : SetOn(); }
  void SetOn();
  void SetOff();

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void AnswerTap() override;
  void Reset() override;

 private:
  void OnWrapToggled(bool wrapped, bool bySaveData);
  void StopRinging();
  Ref<EffectController> particleEffect;
  Ref<SceneObject> onScreenEffect;  ///< the lit screen
  bool isOn = false;
  int soundID = -1;
};

/// A robot that waves and blinks when it is picked up.
class OstrelHouse1Robot : public ItemDraggable {
  DESCRIBED(OstrelHouse1Robot, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1Robot")
 public:
  void PlayRobotAnimation();
  void HandleOnDragStartSpecificActions() override;

 private:
  Ref<OstrelSVGAnimator> leftHand, rightHand;
  Ref<SVGFrameAnimatorHelper> eyes;
};

/// A portable lamp. Picking it up turns it on or off.
class OstrelHouse1LightingItem : public ItemDraggable {
  DESCRIBED(OstrelHouse1LightingItem, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1LightingItem")
 public:
  void DoToggle();
  void OnAreaTap() { DoToggle(); }
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  void SwitchBack();  // restores the initial state, without a sound
  Ref<ToggleActiveHelper> toggleActiveHelper;
  Ref<ObjectTappable> tapArea;
};

NAMED_ENUM(ForkType, Fork01, Fork02)

class OstrelHouse1ForkSaveData : public ItemSaveData {
  DESCRIBED(OstrelHouse1ForkSaveData, ItemSaveData, "QX.Vesk.Ostrel.OstrelHouse1ForkSaveData")
 public:
  ForkType forkType{};
};

class OstrelHouse1Fork : public ItemDraggable {
  DESCRIBED(OstrelHouse1Fork, ItemDraggable, "QX.Vesk.Ostrel.OstrelHouse1Fork")
 public:
  void UpdateVisual();
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  Ref<PictureRenderer> visual;
  ForkType currentForkType{};
  std::vector<std::shared_ptr<Picture>> svgAssetList;  ///< indexed by ForkType
};

/// Waters whatever it is held over.
class WateringCan : public OstrelHouse1DumpItem {
  NAMED(WateringCan, OstrelHouse1DumpItem, "QX.Vesk.Ostrel.WateringCan")
};

/// Salt or pepper. Both make the same sound.
class OstrelHouse1SaltPepperBottle : public ItemRotateWhenDrag {
  DESCRIBED(OstrelHouse1SaltPepperBottle, ItemRotateWhenDrag, "QX.Vesk.Ostrel.OstrelHouse1SaltPepperBottle")
 public:
  void PlaySound(const std::string& soundName) override;
  void PlayParticle() override;
  void StopParticel() override;

 private:
  Ref<EffectController> particle;
};

}  // namespace QX::Vesk::Ostrel
