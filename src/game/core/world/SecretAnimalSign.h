#pragma once
#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/world/AnimalType.h"

namespace QX::Vesk::Core {

/// On the hub map: somebody secret still hides here.
class SecretAnimalSign : public Component {
  DESCRIBED(SecretAnimalSign, Component, "QX.Vesk.Core.SecretAnimalSign")
 public:
  AnimalType animalType{};
  Ref<PictureRenderer> misteryRender;
  AnimalType Type() const { return animalType; }

  void Appear(float delay);
  void Pulse();
  void Disappear(float delay);
  void Disappear();
  void KillTween() { tweener.Kill(); }
  void OnDestroy() override { KillTween(); }

 private:
  void PlayAppearSound();
  Tween tweener;
};

}  // namespace QX::Vesk::Core
