#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Opens the maker's terms upright, lying, or as the game stands.
class WebViewOrientationExample : public Component {
  DESCRIBED(WebViewOrientationExample, Component, "QX.Base.WebViewOrientationExample")
 public:
  void OpenWebViewFollowApp();
  void OpenWebViewPortrait();
  void OpenWebViewLandscape();
};

}  // namespace QX::Base
