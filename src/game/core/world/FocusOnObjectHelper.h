#pragma once
#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/ISortingProxy.h"

namespace QX::Vesk::Core {

/// Darkens everything except one object, which is drawn in front:
///
///     FocusOnObjectHelper::Focus(monster);
///     FocusOnObjectHelper::CancelFocus();
class FocusOnObjectHelper : public Component {
  DESCRIBED(FocusOnObjectHelper, Component, "QX.Vesk.Core.FocusOnObjectHelper")
 public:
  static constexpr int MASK_ORDER = 100;
  static constexpr float FADE_DURATION = 0.3f;  ///< seconds for a complete fade, from transparent to opaque

  /// Darkens everything except this object, which replaces an earlier one. During loading, does nothing unless a
  /// FocusOnObjectHelper already exists.
  static void Focus(ISortingProxy* focusObject);
  static void CancelFocus();

  void Initialize();
  void SetFocusParameters(ISortingProxy* object);
  void ResetFocusParameters();
  void FadeOutBackground();  ///< darkens the background
  void FadeInBackground();
  void SetRenderAlpha(float alpha);
  void KillTween() { tweener.Kill(); }
  void OnDestroy() override;

 private:
  void FadeTo(float alpha);
  static Ref<FocusOnObjectHelper> instance;
  Ref<Renderer> render;            // the dark mask
  Tween tweener;
  Ref<ISortingProxy> focusObject;
  int layerBackup = 0, orderBackup = 0;
  float fadeOutAlpha = 0;          // alpha of the mask while it is shown, read from `render`
};

}  // namespace QX::Vesk::Core
