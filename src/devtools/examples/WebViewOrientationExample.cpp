/*
 * Opens the terms page in a customized web view. The three handlers, registered by name, differ
 * only in the orientation that they pass to Open.
 */
#include "devtools/examples/WebViewOrientationExample.h"

#include "QXBase/maker/MakerSettings.h"
#include "QXBase/webview/QXBaseWebView.h"

namespace QX::Base {
namespace {

void Open(WebViewOrientation orientation) {
  // Each call makes its own config, so an orientation chosen earlier can't carry over to the next
  // view.
  const auto config = std::make_shared<QXBaseWebViewConfig>();
  config->WebViewOrientation = orientation;
  QXBaseWebView::OpenCustomizedWebView(MakerSettings::Get().termsUrl, config);
}

}  // namespace

using Self = WebViewOrientationExample;

void Self::Describe(Description& d) {
  Component::Describe(d);
  d("OpenWebViewFollowApp", &Self::OpenWebViewFollowApp)("OpenWebViewPortrait", &Self::OpenWebViewPortrait);
  d("OpenWebViewLandscape", &Self::OpenWebViewLandscape);
}
void Self::OpenWebViewFollowApp() { Open(WebViewOrientation::FollowApp); }
void Self::OpenWebViewPortrait() { Open(WebViewOrientation::Portrait); }
void Self::OpenWebViewLandscape() { Open(WebViewOrientation::Landscape); }

}  // namespace QX::Base
