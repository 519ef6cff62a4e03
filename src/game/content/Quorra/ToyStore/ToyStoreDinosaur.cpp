/*
 * Runs the dinosaur's activities one at a time. A touch on a control reaches its activity, which
 * starts only if the shared state isn't Busy and its own animation is at rest. It then reports
 * true, which sets Busy and hides the resting picture, and reports false when the animation
 * completes, which undoes both. Setup must come before the first touch, since it supplies the
 * state that is tested.
 */
#include "game/content/Quorra/ToyStore/ToyStoreDinosaur.h"

#include "game/content/Quorra/ToyStore/ToyStoreDinosaurController.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void ToyStoreDinosaurActivity::Describe(Description& d) {
  d("animator", animator)("controller", controller)("soundName", soundName)("effect", effect);
}

// The lambda keeps this activity's address and the activity keeps the state's address, so neither
// object may move afterwards. The list of activities therefore mustn't grow once they are set up.
void ToyStoreDinosaurActivity::Setup(ToyStoreDinosaurState* state, std::function<void(bool)> activeCallback) {
  dinosaurState = state;
  ToggleActiveDelegate = std::move(activeCallback);
  controller->Setup([this] { OnControllerTouch(); });
  svgRender = animator->Get<PictureRenderer>();
  svgRender->SetEnabled(false);
}

void ToyStoreDinosaurActivity::OnControllerTouch() {
  if (CanInteract()) Interact();
}

bool ToyStoreDinosaurActivity::CanInteract() const { return !dinosaurState->Busy && !animator->IsPlaying(); }

void ToyStoreDinosaurActivity::Interact() {
  svgRender->SetEnabled(true);
  animator->Restart();
  if (effect) effect->Play(0);
  PlaceSounds::Play(soundName, animator->Owner());
  animator->OnComplete.AddOnce(this, &ToyStoreDinosaurActivity::OnAnimationFinish);
  TriggerEvent(true);
}

void ToyStoreDinosaurActivity::OnAnimationFinish(OstrelSVGAnimator* finished) {
  finished->OnComplete.Remove(this, &ToyStoreDinosaurActivity::OnAnimationFinish);
  TriggerEvent(false);
  svgRender->SetEnabled(false);
}

void ToyStoreDinosaurActivity::TriggerEvent(bool active) {
  if (ToggleActiveDelegate) ToggleActiveDelegate(active);
}

void ToyStoreDinosaur::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("activitys", activitys)("dinosaurRender", dinosaurRender);
}

void ToyStoreDinosaur::Initialize() {
  SaveableObjectStatic::Initialize();
  state = {};
  for (auto& activity : activitys) activity.Setup(&state, [this](bool active) { OnActivityToggleState(active); });
}

void ToyStoreDinosaur::OnActivityToggleState(bool active) {
  state.Busy = active;
  dinosaurRender->SetEnabled(!active);
}

}  // namespace QX::Vesk::Quorra
