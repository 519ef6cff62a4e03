#pragma once
#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/ISortingProxy.h"

namespace QX::Vesk::Core {

/// A spotlight: all grows darker but one thing, which is lifted in front.
///
///     FocusOnObjectHelper::Focus(monster);
///     FocusOnObjectHelper::CancelFocus();
class FocusOnObjectHelper : public Component {
  DESCRIBED(FocusOnObjectHelper, Component, "QX.Vesk.Core.FocusOnObjectHelper")
 public:
  static constexpr int MASK_ORDER = 100;
  static constexpr float FADE_DURATION = 0.3f;  ///< from no darkness to complete darkness

  /// One at a time. Not while a place is loaded, unless there is one here already.
  static void Focus(ISortingProxy* focusObject);
  static void CancelFocus();

  void Initialize();
  void SetFocusParameters(ISortingProxy* object);
  void ResetFocusParameters();
  void FadeOutBackground();  ///< into the dark
  void FadeInBackground();
  void SetRenderAlpha(float alpha);
  void KillTween() { tweener.Kill(); }
  void OnDestroy() override;

 private:
  void FadeTo(float alpha);
  static Ref<FocusOnObjectHelper> instance;
  Ref<Renderer> render;            // the mask
  Tween tweener;
  Ref<ISortingProxy> focusObject;
  int layerBackup = 0, orderBackup = 0;
  float fadeOutAlpha = 0;          // as dark as the mask was designed
};

}  // namespace QX::Vesk::Core
