#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Core { class LightControllerBase; }

namespace QX::Vesk::Quorra {

/// A wind chime, which rings softly by itself now and then: some of its bars, in another order each time.
class PlayGroundAeolianBellAnimation : public ObjectInitializer {
  DESCRIBED(PlayGroundAeolianBellAnimation, ObjectInitializer, "QX.Vesk.Quorra.PlayGroundAeolianBellAnimation")
 public:
  void Update() override;
  void PlayAnimation();
  void StopAnimation();

 private:
  void RingNext();
  std::vector<Ref<OstrelSVGAnimator>> animations, toRing;  // the bars, and those that still follow now
  float untilNext = 0;      ///< of these
  float addTime = 0;        ///< since it last rang
  float intervalTime = 10;
};

/// One bar of the chime. It rings as a drumstick sweeps over it.
class PlayGroundAeolianBellArea : public ActionAreaAttachHover {
  DESCRIBED(PlayGroundAeolianBellArea, ActionAreaAttachHover, "QX.Vesk.Quorra.PlayGroundAeolianBellArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;

 private:
  Ref<OstrelSVGAnimator> bellAnimation;
  long long lastHeld = -10;  ///< the step in which a stick was here
};

class QuorraPlayGroundDrumstickItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundDrumstickItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundDrumstickItem")
};

/// A tent. Grown-ups are too big for it.
class PlaygroundTentArea : public ActionAreaAttach {
  DESCRIBED(PlaygroundTentArea, ActionAreaAttach, "QX.Vesk.Quorra.PlaygroundTentArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// A pool full of balls.
class PlayGroundOceanPool : public SaveableObjectStatic {
  DESCRIBED(PlayGroundOceanPool, SaveableObjectStatic, "QX.Vesk.Quorra.PlayGroundOceanPool")
};

/// Daylight falls in while it is open.
class PlaygroundSceneDoorByAnimator : public SceneDoorByAnimator {
  DESCRIBED(PlaygroundSceneDoorByAnimator, SceneDoorByAnimator, "QX.Vesk.Quorra.PlaygroundSceneDoorByAnimator")
 public:
  void PlayDoorAnimation(bool open) override;

 private:
  Ref<LightControllerBase> currentLight;
  float lightValue = 0.2f;
};

}  // namespace QX::Vesk::Quorra
