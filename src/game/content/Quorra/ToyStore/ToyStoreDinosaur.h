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

/// What all activities of one dinosaur know of each other.
struct ToyStoreDinosaurState {
  bool Busy = false;
};

/// One thing that the dinosaur does, and the control that starts it. Its flip-book stands in for the resting picture.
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
  std::string soundName;         ///< empty for none
  Ref<EffectController> effect;  ///< may be missing
  Ref<PictureRenderer> svgRender;
  ToyStoreDinosaurState* dinosaurState = nullptr;
};

/// A big toy with controls. It does one thing at a time.
class ToyStoreDinosaur : public SaveableObjectStatic {
  DESCRIBED(ToyStoreDinosaur, SaveableObjectStatic, "QX.Vesk.Quorra.ToyStoreDinosaur")
 public:
  void Initialize() override;
  bool Busy() const { return state.Busy; }

 private:
  void OnActivityToggleState(bool active);

  std::vector<ToyStoreDinosaurActivity> activitys;
  Ref<PictureRenderer> dinosaurRender;  ///< at rest
  ToyStoreDinosaurState state;
};

}  // namespace QX::Vesk::Quorra
