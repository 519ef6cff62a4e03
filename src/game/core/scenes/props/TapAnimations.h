#pragma once
#include <optional>
#include <string>

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/scenes/IInitializeable.h"

namespace engine {
class ClipPlayer;
class PictureRenderer;
}  // namespace engine

namespace QX::Vesk::Core {

class EffectController;
class OstrelSVGAnimator;

/// Base class for components that play an animation at a tap.
class TapAnimation : public Component, public IInitializeable {
  DESCRIBED(TapAnimation, Component, "QX.Vesk.Core.TapAnimation")
 public:
  Ref<QXRaycastReceiver> touchReceiver;  ///< null: the first one on this object or below it
  void Initialize() override;
  virtual void HandleOnTouchAndRelease(QXRaycastHit touch) = 0;
};

/// Plays a flip-book, a clip or both at a tap, with a sound and an effect.
class VeskTapPlayAnimation : public TapAnimation, public IAnswersTools {
  DESCRIBED(VeskTapPlayAnimation, TapAnimation, "QX.Vesk.Core.VeskTapPlayAnimation")
 public:
  enum class AnimationMode { PlayOnlyWhenIdle = 0, AlwayReplay = 1 };
  friend const EnumInfo& EnumOf(AnimationMode);

  Ref<OstrelSVGAnimator> animator;
  Ref<ClipPlayer> animation;  ///< only its first clip is played
  AnimationMode animationMode = AnimationMode::PlayOnlyWhenIdle;
  std::string touchSoundName;
  Ref<EffectController> effect;

  void HandleOnTouchAndRelease(QXRaycastHit touch) override;
  const std::string& SoundAtTap() const override { return touchSoundName; }
  void AnswerTool() override { HandleOnTouchAndRelease({}); }
  void PlayTouchSound();
};

/// Plays the clip `tapName` at a tap, and after that the clip `idleName`.
class VeskTapPlayEngineAnimation : public TapAnimation, public IAnswersTools, public ITappedThrough {
  DESCRIBED(VeskTapPlayEngineAnimation, TapAnimation, "QX.Vesk.Core.VeskTapPlayEngineAnimation")
 public:
  Ref<ClipPlayer> animation;
  /// Played at the tap. When the ride is over, it counts as a sound that no finger has caused, so it is usually silent.
  std::string touchSoundName;
  Ref<EffectController> effect;
  std::string idleName, tapName;

  void HandleOnTouchAndRelease(QXRaycastHit) override { PlayTapAnimation(); }
  const std::string& SoundAtTap() const override { return touchSoundName; }
  void AnswerTool() override { PlayTapAnimation(); }
  void OnHeldTapped(ItemDraggable& held) override;
  /// True if `held` is a friend who sits on this object, such as a swing.
  bool IsPushedWith(const ItemDraggable& held) const override;
  void PlayTapAnimation();
  void PlayIdleAnimation();
  void PlayTouchSound();
};

/// Starts and stops a flip-book at taps, as for a record player, or plays it forward and backward in turn, as for a curtain.
class VeskTapToggleAnimation : public TapAnimation {
  DESCRIBED(VeskTapToggleAnimation, TapAnimation, "QX.Vesk.Core.VeskTapToggleAnimation")
 public:
  enum class AnimationType { ToggleDirection = 0, TogglePlaying = 1 };
  friend const EnumInfo& EnumOf(AnimationType);

  Ref<OstrelSVGAnimator> animator;
  Ref<PictureRenderer> normalRender;  ///< still picture that is shown while the animation is off
  AnimationType animationType = AnimationType::ToggleDirection;
  /// Sound for switching on. Without an inverseSoundName, it stops at the next tap.
  std::string soundName;
  std::string inverseSoundName;

  void Initialize() override;
  void HandleOnTouchAndRelease(QXRaycastHit touch) override;
  void ToggleDirection();             ///< plays the flip-book to its other end
  bool IsAtEnd() const { return direction; }  ///< true if the flip-book is at its end or on the way there
  void TogglePlaying();
  void Update() override;
  void TogglePlayRender(bool on);
  void PlaySound(bool direction);

 private:
  bool direction = false;             // true: the flip-book last ran forward
  Ref<PictureRenderer> playRender;
  std::optional<int> soundId;         // the sound that stops at the next tap
};

}  // namespace QX::Vesk::Core
