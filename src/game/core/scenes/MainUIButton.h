#pragma once
#include <optional>
#include <string>

#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "engine/ui/BackKey.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine { class Camera; }
namespace QXCommon {
class SoundPlayer;
struct QXRaycastHit;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class UITransformAnimator;

/// A round button that slides in from the screen's edge. Small hands hit it by chance, so the first press only
/// tips it over, and a tap while it rights itself counts: a sign shows that to those who can't read. Two fingertips that
/// land together are one press.
class MainUIButton : public Component, public IInitializeable, public BackKey::Handler {
  DESCRIBED(MainUIButton, Component, "QX.Vesk.Core.MainUIButton")
 public:
  enum class CheckPositionType {
    ViewPoint,      ///< the points are parts of the camera's view, 0 to 1
    LocalPosition,
  };
  friend const EnumInfo& EnumOf(CheckPositionType);

  Event<> OnButtonConfirmed;
  Ref<UITransformAnimator> button, shadow;  ///< the shadow may be missing
  Ref<SceneObject> onceMore;                ///< the sign, with its motions below it; may be missing
  Ref<QXCommon::SoundPlayer> soundPlayer;
  std::string soundNamePress, soundNameConfirm;
  Ref<Camera> camera;
  CheckPositionType moveType = CheckPositionType::ViewPoint;
  Vec3 moveInPoint, moveOutPoint;           ///< where it is on the screen, and beyond its edge
  bool oneTap = false;                      ///< the first press counts
  bool confirmRotate = true;
  bool answerBackButton = false;            ///< the device's back key presses it

  void Initialize() override;
  void Toggle(bool enabled);
  void Reset();
  bool CanPress() const;
  void OnButtonPressed();
  void RotateButton();
  void RotateButtonConfirm();
  bool IsPressedOnce() const;
  bool IsConfirmed() const;
  bool InScreen() const { return inScreen; }
  void ConfirmButton() { OnButtonConfirmed(); }
  void TryKillTween() { moveTween.Kill(); }

  bool OnBack() override;
  void Update() override;
  void OnDestroy() override { TryKillTween(); }

 private:
  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouchAndRelease(QXRaycastHit hit);
  void ShowOnceMore(bool on);
  void CalculateTweenPoints();
  Vec3 inPoint, outPoint;  // below its parent
  Vec2 screenSize;         // in pixels, for which they hold
  float shrunk = 1;        // by the screen's shape
  Tween moveTween;
  bool inScreen = false;
  std::optional<int> confirmingFinger;
};

}  // namespace QX::Vesk::Core
