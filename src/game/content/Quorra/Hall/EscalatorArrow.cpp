/*
 * Turns its object on and lets it pulse while Animal::OnAnimalDragToggled reports a drag, and
 * turns it off when the drag ends.
 */
#include "game/content/Quorra/Hall/EscalatorArrow.h"

#include "game/core/world/Animal.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Size = 1.5f, Time = 1;

}  // namespace

void EscalatorArrow::Describe(Description& d) { Component::Describe(d); }

void EscalatorArrow::Initialize() {
  Animal::OnAnimalDragToggled.AddOnce(this, &EscalatorArrow::OnAnimalDragToggled);
  HideArrow();
}

void EscalatorArrow::OnAnimalDragToggled(bool drag) {
  if (drag) ShowArrow();
  else HideArrow();
}

void EscalatorArrow::ShowArrow() {
  // A repeated call must not restart a running pulse.
  if (arrowTweener.IsActive()) return;
  Owner().SetActive(true);
  // HideArrow() can end the pulse at a scale between 1 and 1.5, so a new one starts from 1 again.
  Owner().SetLocalScale({1, 1, 1});
  arrowTweener = tween::Scale(&Owner(), Size, Time).SetEase(Ease::InOutQuad).SetLoops(-1, LoopKind::Yoyo);
}

void EscalatorArrow::HideArrow() {
  arrowTweener.Kill();
  Owner().SetActive(false);
}

void EscalatorArrow::OnDestroy() {
  Animal::OnAnimalDragToggled.Remove(this, &EscalatorArrow::OnAnimalDragToggled);
  arrowTweener.Kill();
}

}  // namespace QX::Vesk::Quorra
