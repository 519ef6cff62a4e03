#pragma once
#include <functional>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Shows a flash that fades out in a second.
class StartSceneFlash : public Component {
  DESCRIBED(StartSceneFlash, Component, "QX.Vesk.Core.StartSceneFlash")
 public:
  Ref<Renderer> flash;  ///< if null, the first one on this object or below it
  void Flash(std::function<void()> onFaded = {});
  void Awake() override;
  void OnDestroy() override { flashTweener.Kill(); }

 private:
  void SetAlpha(float alpha) { flash->color.a = alpha; }
  Tween flashTweener;
};

}  // namespace QX::Vesk::Core
