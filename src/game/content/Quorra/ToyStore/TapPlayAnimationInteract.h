#pragma once
#include <optional>
#include <string>

#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A toy that plays an animation when it is tapped, with an optional sound and effect.
class TapPlayAnimationInteract : public SaveableObjectStatic {
  DESCRIBED(TapPlayAnimationInteract, SaveableObjectStatic, "QX.Vesk.Quorra.TapPlayAnimationInteract")
 public:
  void Initialize() override;
  virtual bool CanPlayAnimation() { return true; }
  virtual void DoPlayAnimation() {}
  virtual void PlaySoundAndEffect();
  virtual void StopSoundAndEffect();
  void TryPlayAnimation();

 private:
  void HandleOnTouch(QXRaycastHit touch);

  Ref<QXRaycastReceiver> touchReceiver;
  Ref<EffectController> effect;  ///< may be null
  std::string soundName;         ///< empty: no sound
  std::optional<int> soundId;
};

/// A toy whose animation is a series of pictures.
class ToyStoreTapPlaySVGAnimation : public TapPlayAnimationInteract {
  DESCRIBED(ToyStoreTapPlaySVGAnimation, TapPlayAnimationInteract, "QX.Vesk.Quorra.ToyStoreTapPlaySVGAnimation")
 public:
  bool CanPlayAnimation() override;
  void DoPlayAnimation() override;

 private:
  void OnAnimationFinish(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> animator;
};

/// A toy whose animation is a clip that moves its parts.
class ToyStoreTapPlayEngineAnimation : public TapPlayAnimationInteract {
  DESCRIBED(ToyStoreTapPlayEngineAnimation, TapPlayAnimationInteract, "QX.Vesk.Quorra.ToyStoreTapPlayEngineAnimation")
 public:
  bool CanPlayAnimation() override;
  void DoPlayAnimation() override;

 private:
  void OnAnimationFinish() { StopSoundAndEffect(); }
  Ref<ClipPlayer> animation;
};

}  // namespace QX::Vesk::Quorra
