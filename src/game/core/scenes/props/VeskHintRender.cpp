/*
 * Shows a pulsing picture for as long as an animal is dragged. Initialize finds and hides the
 * picture and subscribes to the drag event. The handler then starts or kills the tween and
 * switches the picture on or off.
 */
#include "game/core/scenes/props/VeskHintRender.h"

#include "engine/data/Log.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

void VeskHintRender::Describe(Description& d) {
  Component::Describe(d);
  d("autoInitialize", autoInitialize)("render", render);
}

void VeskHintRender::Start() {
  if (autoInitialize) Initialize();
}

void VeskHintRender::Initialize() {
  if (initialized) return;
  if (!render) render = Owner().GetBelow<Renderer>(Inactive::Include);
  // Leaves `initialized` false, so a later call searches again, and OnDestroy has no subscription
  // to remove.
  if (!render) return Log::Error("VeskHintRender(" + Name() + "): can't find render.");
  ToggleRender(false);
  Animal::OnAnimalDragToggled.AddOnce(this, &VeskHintRender::OnAnimalDragToggled);
  initialized = true;
}

void VeskHintRender::OnAnimalDragToggled(bool onDrag) {
  if (onDrag) StartHintTween();
  else KillTween();
  ToggleRender(onDrag);
}

void VeskHintRender::StartHintTween() {
  if (hintTweener.IsActive() || !render) return;
  // The last tween may have been killed halfway, so the size is reset before the next.
  render->Owner().SetLocalScale({1, 1, 1});
  hintTweener = tween::Scale(&render->Owner(), 1.5f, 1).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
}

void VeskHintRender::KillTween() { hintTweener.Kill(); }

void VeskHintRender::ToggleRender(bool on) {
  if (render) render->SetEnabled(on);
}

void VeskHintRender::OnDestroy() {
  if (!initialized) return;
  KillTween();
  Animal::OnAnimalDragToggled.Remove(this, &VeskHintRender::OnAnimalDragToggled);
}

}  // namespace QX::Vesk::Core
