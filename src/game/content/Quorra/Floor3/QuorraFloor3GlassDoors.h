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

/// Two sliding glass doors in front of the coffee bar's shelves. One at a time can be open, and things can be taken from the shelf
/// behind it.
class QuorraFloor3CoffeeBarSlidingDoor : public ObjectInitializer {
  DESCRIBED(QuorraFloor3CoffeeBarSlidingDoor, ObjectInitializer, "QX.Vesk.Quorra.QuorraFloor3CoffeeBarSlidingDoor")
 public:
  Ref<SceneObject> leftDoor, rightDoor;
  Ref<Collider2D> leftCollider, rightCollider;       ///< each is enabled while its door is shut
  std::vector<Ref<ActionArea>> leftAreas, rightAreas;
  float duration = 1;
  Ease easeType = Ease::Default;

  void OnTouch(bool isLeft);
  void OpenDoor(bool isLeft);
  /// Closes the door that wasn't tapped: the right one if `isLeft` is true.
  void CloseDoor(bool isLeft);
  void ToggleLeftArea(bool isActive);
  void ToggleRightArea(bool isActive);
  static void ToggleAreas(const std::vector<Ref<ActionArea>>& areas, bool isActive);

  void Initialize() override;
  void OnDestroy() override { currentTweener.Kill(); }

 private:
  void Slide(bool left, bool open);
  void ToggleSide(bool left, bool isActive);

  Vec3 leftPosition, rightPosition;                  // where the doors are when shut
  Tween currentTweener;
  bool isDoorOpened = false;
};

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Ostrel {

/// The door of a freezer. Things inside can only be taken when the door is fully open.
class QuorraFloor3FreezerDoor : public Component, public IInitializeable {
  DESCRIBED(QuorraFloor3FreezerDoor, Component, "QX.Vesk.Ostrel.QuorraFloor3FreezerDoor")
 public:
  Ref<Collider2D> doorClose, doorOpen;  ///< for taps on the door: the first while it is shut, the second while it is open
  bool isDoorOpen = false;
  Ref<SoundPlayerHelper> soundHelperPlayer;
  Ref<OstrelSVGAnimator> svgLegacyAnimator;          ///< opens the door when played forward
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
