#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Core { class LightControllerBase; }

namespace QX::Vesk::Quorra {

/// A wind chime. Every minute or two, it softly rings some of its bars in random order.
class PlayGroundAeolianBellAnimation : public ObjectInitializer {
  DESCRIBED(PlayGroundAeolianBellAnimation, ObjectInitializer, "QX.Vesk.Quorra.PlayGroundAeolianBellAnimation")
 public:
  void Update() override;
  void PlayAnimation();
  void StopAnimation();

 private:
  void RingNext();
  std::vector<Ref<OstrelSVGAnimator>> animations, toRing;  // `toRing`: bars that are still to ring this time
  float untilNext = 0;      ///< value of `addTime` at which the next bar rings
  float addTime = 0;        ///< seconds since the chime last began to ring by itself
  float intervalTime = 10;
};

/// One bar of a wind chime. It rings when a drumstick is moved over it.
class PlayGroundAeolianBellArea : public ActionAreaAttachHover {
  DESCRIBED(PlayGroundAeolianBellArea, ActionAreaAttachHover, "QX.Vesk.Quorra.PlayGroundAeolianBellArea")
 public:
  void OnItemHovering(ItemDraggable* item) override;

 private:
  Ref<OstrelSVGAnimator> bellAnimation;
  long long lastHeld = -10;  ///< last step (`Time::Frame`) with a drumstick over this bar of the chime; -10: never
};

class QuorraPlayGroundDrumstickItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundDrumstickItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundDrumstickItem")
};

/// The inside of a tent. It refuses grown-up friends.
class PlaygroundTentArea : public ActionAreaAttach {
  DESCRIBED(PlaygroundTentArea, ActionAreaAttach, "QX.Vesk.Quorra.PlaygroundTentArea")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
};

/// A pool full of balls.
class PlayGroundOceanPool : public SaveableObjectStatic {
  DESCRIBED(PlayGroundOceanPool, SaveableObjectStatic, "QX.Vesk.Quorra.PlayGroundOceanPool")
};

/// The playground's door. While it is open, the place is a little brighter.
class PlaygroundSceneDoorByAnimator : public SceneDoorByAnimator {
  DESCRIBED(PlaygroundSceneDoorByAnimator, SceneDoorByAnimator, "QX.Vesk.Quorra.PlaygroundSceneDoorByAnimator")
 public:
  void PlayDoorAnimation(bool open) override;

 private:
  Ref<LightControllerBase> currentLight;
  float lightValue = 0.2f;
};

}  // namespace QX::Vesk::Quorra
