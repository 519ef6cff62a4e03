/*
 * Declares a component that fades one image and can report the end of the fade.
 */
#pragma once
#include <functional>

#include "common/Prelude.h"
#include "engine/ui/Elements.h"

namespace QX::Base {

/// Fades an image in and out. All times are in seconds.
class QXStarterFader : public Component {
  DESCRIBED(QXStarterFader, Component, "QX.Starter2.Core.QXStarterFader")
 public:
  Ref<Image> image;
  void Show();
  void Hide();
  // Changes only the alpha; a hidden image must be enabled with Show first.
  void Fade(bool isFadeIn, float time, std::function<void()> callback = {});
  void FadeIn(float time, std::function<void()> callback = {}) { Fade(true, time, std::move(callback)); }
  void FadeOut(float time, std::function<void()> callback = {}) { Fade(false, time, std::move(callback)); }

 private:
  // Static, with parameters by value, so the waiting routine keeps its own copies.
  static Routine CallLater(float time, std::function<void()> callback);
};

}  // namespace QX::Base
