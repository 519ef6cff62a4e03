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

/// Something that moves when it is tapped. Its owner lists it among what it initialises.
class TapAnimation : public Component, public IInitializeable {
  DESCRIBED(TapAnimation, Component, "QX.Vesk.Core.TapAnimation")
 public:
  Ref<QXRaycastReceiver> touchReceiver;  ///< empty: the first one on its object or below
  void Initialize() override;
  virtual void HandleOnTouchAndRelease(QXRaycastHit touch) = 0;
};

/// Plays a flip-book or a clip or both, with a sound and an effect.
class VeskTapPlayAnimation : public TapAnimation, public IAnswersTools {
  DESCRIBED(VeskTapPlayAnimation, TapAnimation, "QX.Vesk.Core.VeskTapPlayAnimation")
 public:
  enum class AnimationMode { PlayOnlyWhenIdle = 0, AlwayReplay = 1 };
  friend const EnumInfo& EnumOf(AnimationMode);

  Ref<OstrelSVGAnimator> animator;
  Ref<ClipPlayer> animation;  ///< its default clip
  AnimationMode animationMode = AnimationMode::PlayOnlyWhenIdle;
  std::string touchSoundName;
  Ref<EffectController> effect;

  void HandleOnTouchAndRelease(QXRaycastHit touch) override;
  const std::string& SoundAtTap() const override { return touchSoundName; }
  void AnswerTool() override { HandleOnTouchAndRelease({}); }
  void PlayTouchSound();
};

/// Plays one clip at a tap, and another one after it.
class VeskTapPlayEngineAnimation : public TapAnimation, public IAnswersTools, public ITappedThrough {
  DESCRIBED(VeskTapPlayEngineAnimation, TapAnimation, "QX.Vesk.Core.VeskTapPlayEngineAnimation")
 public:
  Ref<ClipPlayer> animation;
  std::string touchSoundName;  ///< with either clip
  Ref<EffectController> effect;
  std::string idleName, tapName;

  void HandleOnTouchAndRelease(QXRaycastHit) override { PlayTapAnimation(); }
  const std::string& SoundAtTap() const override { return touchSoundName; }
  void AnswerTool() override { PlayTapAnimation(); }
  void OnHeldTapped(ItemDraggable& held) override;
  bool IsPushedWith(const ItemDraggable& held) const override;  ///< who sits on a swing, in a boat or on a carousel
  void PlayTapAnimation();
  void PlayIdleAnimation();
  void PlayTouchSound();
};

/// Two states with a flip-book between them or in one of them: a curtain that is drawn and opened, or a record
/// player that turns or stands still.
class VeskTapToggleAnimation : public TapAnimation {
  DESCRIBED(VeskTapToggleAnimation, TapAnimation, "QX.Vesk.Core.VeskTapToggleAnimation")
 public:
  enum class AnimationType { ToggleDirection = 0, TogglePlaying = 1 };
  friend const EnumInfo& EnumOf(AnimationType);

  Ref<OstrelSVGAnimator> animator;
  Ref<PictureRenderer> normalRender;  ///< shown instead of the animation while that stands still
  AnimationType animationType = AnimationType::ToggleDirection;
  std::string soundName;              ///< with no inverse one: it runs as long as the toggle is on, which ends with it
  std::string inverseSoundName;

  void Initialize() override;
  void HandleOnTouchAndRelease(QXRaycastHit touch) override;
  void ToggleDirection();             ///< runs to the other end
  bool IsAtEnd() const { return direction; }  ///< or on its way there
  void TogglePlaying();
  void Update() override;
  void TogglePlayRender(bool on);
  void PlaySound(bool direction);

 private:
  bool direction = false;             // the end it last went to; true: forward
  Ref<PictureRenderer> playRender;
  std::optional<int> soundId;         // of the sound that runs
};

}  // namespace QX::Vesk::Core
