#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Example that opens the terms of use in portrait or landscape format, or in the game's own orientation.
class WebViewOrientationExample : public Component {
  DESCRIBED(WebViewOrientationExample, Component, "QX.Base.WebViewOrientationExample")
 public:
  void OpenWebViewFollowApp();
  void OpenWebViewPortrait();
  void OpenWebViewLandscape();
};

}  // namespace QX::Base
