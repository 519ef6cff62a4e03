#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace engine { class Collider2D; }
namespace QX::Vesk::Core {
class ActionArea;
class ActionAreaAttach;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core
namespace QX::Vesk::Core { class SoundPlayerHelper; }

namespace QX::Vesk::Quorra {

/// Two glass doors before the shelves of the coffee bar. One at a time slides over the other, and what is behind it can be
/// taken meanwhile.
class QuorraFloor3CoffeeBarSlidingDoor : public ObjectInitializer {
  DESCRIBED(QuorraFloor3CoffeeBarSlidingDoor, ObjectInitializer, "QX.Vesk.Quorra.QuorraFloor3CoffeeBarSlidingDoor")
 public:
  Ref<SceneObject> leftDoor, rightDoor;
  Ref<Collider2D> leftCollider, rightCollider;       ///< on while that door is shut
  std::vector<Ref<ActionArea>> leftAreas, rightAreas;
  float duration = 1;
  Ease easeType = Ease::Default;

  void OnTouch(bool isLeft);
  void OpenDoor(bool isLeft);
  void CloseDoor(bool isLeft);                       ///< the other one than was tapped
  void ToggleLeftArea(bool isActive);
  void ToggleRightArea(bool isActive);
  static void ToggleAreas(const std::vector<Ref<ActionArea>>& areas, bool isActive);

  void Initialize() override;
  void OnDestroy() override { currentTweener.Kill(); }

 private:
  void Slide(bool left, bool open);
  void ToggleSide(bool left, bool isActive);

  Vec3 leftPosition, rightPosition;                  // of the shut doors
  Tween currentTweener;
  bool isDoorOpened = false;
};

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Ostrel {

/// The door of a freezer. What is inside can be taken once it has swung open.
class QuorraFloor3FreezerDoor : public Component, public IInitializeable {
  DESCRIBED(QuorraFloor3FreezerDoor, Component, "QX.Vesk.Ostrel.QuorraFloor3FreezerDoor")
 public:
  Ref<Collider2D> doorClose, doorOpen;               ///< to tap: the first while it is shut
  bool isDoorOpen = false;
  Ref<SoundPlayerHelper> soundHelperPlayer;
  Ref<OstrelSVGAnimator> svgLegacyAnimator;          ///< forward opens
  std::vector<Ref<ActionAreaAttach>> areas;

  void Initialize() override;
  void Toggle();
  void SetArea(bool enableArea);
  void OnSceneInited() { SetArea(isDoorOpen); }
  void OnAnimationComplete(OstrelSVGAnimator* svgAnimator);

 private:
  bool initialized = false;
};

}  // namespace QX::Vesk::Ostrel
