#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

class ToyStoreDinosaurController;

/// The state that all activities of the toy dinosaur share.
struct ToyStoreDinosaurState {
  bool Busy = false;
};

/// Something that the toy dinosaur does, such as dancing, and the control that starts it. Until it ends, its animation replaces the
/// picture of the resting dinosaur.
class ToyStoreDinosaurActivity {
 public:
  void Describe(Description& d);
  void Setup(ToyStoreDinosaurState* state, std::function<void(bool)> activeCallback);
  void OnControllerTouch();

 private:
  bool CanInteract() const;
  void Interact();
  void OnAnimationFinish(OstrelSVGAnimator* finished);
  void TriggerEvent(bool active);

  std::function<void(bool)> ToggleActiveDelegate;
  Ref<OstrelSVGAnimator> animator;
  Ref<ToyStoreDinosaurController> controller;
  std::string soundName;         ///< empty: no sound
  Ref<EffectController> effect;  ///< may be null
  Ref<PictureRenderer> svgRender;
  ToyStoreDinosaurState* dinosaurState = nullptr;
};

/// A big toy dinosaur with controls. It does one thing at a time.
class ToyStoreDinosaur : public SaveableObjectStatic {
  DESCRIBED(ToyStoreDinosaur, SaveableObjectStatic, "QX.Vesk.Quorra.ToyStoreDinosaur")
 public:
  void Initialize() override;
  bool Busy() const { return state.Busy; }

 private:
  void OnActivityToggleState(bool active);

  std::vector<ToyStoreDinosaurActivity> activitys;
  Ref<PictureRenderer> dinosaurRender;  ///< the picture of the resting dinosaur
  ToyStoreDinosaurState state;
};

}  // namespace QX::Vesk::Quorra
