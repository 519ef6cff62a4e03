#pragma once
#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Shows on the map that a friend is still hidden in the place beside this sign.
class SecretAnimalSign : public Component {
  DESCRIBED(SecretAnimalSign, Component, "QX.Vesk.Core.SecretAnimalSign")
 public:
  int sceneId = 0;
  Ref<PictureRenderer> misteryRender;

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
