/*
 * Connects an engine button to a list of click actions and to the colours of chosen graphics.
 * Initialize has to come before presses and the methods for interactability, as it finds the
 * button and stores the colours to which a release returns.
 */
#include "QXBase/ui/PressableButton.h"

#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

// defaultColor is left out, as Initialize takes it from the graphic.
void PressableButton::PressedEffect::Describe(Description& d) { d("targetGraphic", targetGraphic)("pressedColor", pressedColor); }
void PressableButton::Describe(Description& d) {
  Component::Describe(d);
  d("pressedEffects", pressedEffects);
}

void PressableButton::Initialize() {
  button = Owner().GetBelow<Button>(Inactive::Include);
  button->tints = pressedEffects.empty();  // the effects replace the button's own tint
  button->disabledTint = White;            // buttons are disabled while their screen opens or closes, but look as usual
  button->onClick.AddOnce(this, &PressableButton::OnClicked);
  auto* trigger = button->Owner().GetOrAdd<PointerTrigger>();
  // Both events are emptied first, so that a second Initialize doesn't add the two handlers again.
  for (auto* event : {&trigger->onDown, &trigger->onUp}) {
    event->calls.clear();
    event->Clear();
  }
  trigger->onDown.Add(this, &PressableButton::OnPressed);
  trigger->onUp.Add(this, &PressableButton::OnReleased);
  for (auto& effect : pressedEffects) effect.defaultColor = effect.targetGraphic->color;
}

void PressableButton::AddOnClickListener(std::function<void()> action) { onClick.push_back(std::move(action)); }
void PressableButton::OnClicked() {
  const Ref<PressableButton> self = this;  // an action may destroy this button
  // Goes through a copy, as an action may add listeners, or destroy this button and its list. A
  // listener added during a click is first called at the next one.
  for (auto& action : std::vector(onClick)) if (self) action();
}
void PressableButton::ToggleInteractable(bool on) { button->interactable = on; }
bool PressableButton::IsInteractable() const { return button->IsInteractable(); }

void PressableButton::OnPressed() {
  if (IsInteractable()) for (auto& effect : pressedEffects) effect.targetGraphic->color = effect.pressedColor;
}
void PressableButton::OnReleased() {
  if (IsInteractable()) for (auto& effect : pressedEffects) effect.targetGraphic->color = effect.defaultColor;
}

}  // namespace QX::Base
