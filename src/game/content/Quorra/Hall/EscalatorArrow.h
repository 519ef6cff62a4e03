#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Quorra {

/// An arrow above an escalator. It is only shown while a finger carries a friend.
class EscalatorArrow : public Component, public IInitializeable {
  DESCRIBED(EscalatorArrow, Component, "QX.Vesk.Quorra.EscalatorArrow")
 public:
  void Initialize() override;
  void ShowArrow();
  void HideArrow();
  void OnDestroy() override;

 private:
  void OnAnimalDragToggled(bool drag);
  Tween arrowTweener;
};

}  // namespace QX::Vesk::Quorra
