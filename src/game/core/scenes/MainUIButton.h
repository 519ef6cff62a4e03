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

/// A round button that slides in from the edge of the screen. Small children often touch it by accident, so the first press only
/// tips it over. A second press while it moves back confirms; a sign shows that to children who can't read. Two fingertips that
/// come down together count as one press.
class MainUIButton : public Component, public IInitializeable, public BackKey::Handler {
  DESCRIBED(MainUIButton, Component, "QX.Vesk.Core.MainUIButton")
 public:
  enum class CheckPositionType {
    ViewPoint,      ///< `moveInPoint` and `moveOutPoint` are shares of the camera's view, from 0 to 1
    LocalPosition,
  };
  friend const EnumInfo& EnumOf(CheckPositionType);

  Event<> OnButtonConfirmed;
  Ref<UITransformAnimator> button, shadow;  ///< `shadow` may be null
  Ref<SceneObject> onceMore;                ///< sign that asks for a second press, with its animations below it; may be null
  Ref<QXCommon::SoundPlayer> soundPlayer;
  std::string soundNamePress, soundNameConfirm;
  Ref<Camera> camera;
  CheckPositionType moveType = CheckPositionType::ViewPoint;
  Vec3 moveInPoint, moveOutPoint;           ///< positions on the screen and beyond its edge; see `moveType`
  bool oneTap = false;                      ///< the first press already confirms
  bool confirmRotate = true;
  bool answerBackButton = false;            ///< the device's back key presses this button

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
  void ShowPressAgainSign(bool on);
  void CalculateTweenPoints();
  Vec3 inPoint, outPoint;  // `moveInPoint` and `moveOutPoint` in the parent's space
  Vec2 screenSize;         // window size for which these points were calculated, in pixels
  float shrunk = 1;        // current scale of the button for a narrow screen; 1: full size
  Tween moveTween;
  bool inScreen = false;
  std::optional<int> confirmingFinger;
};

}  // namespace QX::Vesk::Core
