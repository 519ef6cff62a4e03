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

/// A toy on a shelf that does one thing when it is tapped, with a sound and an effect for as long as that lasts.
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
  Ref<EffectController> effect;  ///< may be missing
  std::string soundName;         ///< empty for none
  std::optional<int> soundId;
};

/// A toy that plays a flip-book.
class ToyStoreTapPlaySVGAnimation : public TapPlayAnimationInteract {
  DESCRIBED(ToyStoreTapPlaySVGAnimation, TapPlayAnimationInteract, "QX.Vesk.Quorra.ToyStoreTapPlaySVGAnimation")
 public:
  bool CanPlayAnimation() override;
  void DoPlayAnimation() override;

 private:
  void OnAnimationFinish(OstrelSVGAnimator* animator);
  Ref<OstrelSVGAnimator> animator;
};

/// A toy that plays a clip.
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
