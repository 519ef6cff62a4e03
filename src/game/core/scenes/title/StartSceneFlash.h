#pragma once
#include <functional>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// A flash that fades out.
class StartSceneFlash : public Component {
  DESCRIBED(StartSceneFlash, Component, "QX.Vesk.Core.StartSceneFlash")
 public:
  Ref<Renderer> flash;  ///< not set: the first one below
  void Flash(std::function<void()> onFaded = {});
  void Awake() override;
  void OnDestroy() override { flashTweener.Kill(); }

 private:
  void SetAlpha(float alpha) { flash->color.a = alpha; }
  Tween flashTweener;
};

}  // namespace QX::Vesk::Core
