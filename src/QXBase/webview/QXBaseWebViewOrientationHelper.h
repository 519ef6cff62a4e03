#pragma once
#include <functional>
#include <string>

#include "QXBase/orientation/QXBaseOrientationController.h"
#include "QXBase/webview/QXBaseWebViewConfig.h"

namespace QX::Base {

/// Turns the screen to the orientation that a web page needs, and back when the page is closed.
class QXBaseWebViewOrientationHelper {
 public:
  using Done = std::function<void()>;
  static constexpr const char *ClassName = "QXBaseWebViewOrientationHelper", *WebViewOrientationUrlParameter = "webview-orientation";
  static constexpr QXBaseOrientationController::RotationChangeExtraConfig RotationChangeExtraConfig{0.2f, 0.3f};
  QXBaseWebViewOrientationHelper();
  void OrientAppForWebView(const std::string& url, const QXBaseWebViewConfig& config, Done done);
  void Close(Done done);
  static WebViewOrientation GetWebViewOrientationFromUrl(const std::string& url);
  bool HasCorrectionOrientationForWebView(const std::string& url, const QXBaseWebViewConfig& config, WebViewOrientation& target) const;

 private:
  const ScreenOrientation defaultScreenOrientation;
};

}  // namespace QX::Base
