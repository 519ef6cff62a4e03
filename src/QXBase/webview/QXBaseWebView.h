#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "QXBase/webview/QXBaseWebViewConfig.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseWebViewOverlay;

/// Shows web pages over the game, one at a time. Where that can't be, the system's browser gets the address:
///
///     QXBaseWebView::OnWebViewClosed.AddOnce(this, &Help::HandleOnClosed);
///     if (!QXBaseWebView::OpenWebView(url)) HandleOnClosed(url);
class QXBaseWebView {
 public:
  static constexpr const char* ClassName = "QXBaseWebView";
  using Arguments = std::map<std::string, std::string>;
  using ScriptDone = std::function<void(const QXBaseWebViewJavaScriptPayload&)>;
  static inline Event<std::string> OnWebViewOpened, OnWebViewPageStarted, OnWebViewPageLoaded, OnWebViewErrorReceived;
  static inline Event<std::string> OnWebViewClosed;       ///< with the address that it was opened for
  static inline Event<std::string> OnURLOpenedInBrowser;
  static inline Event<std::string, std::string, Arguments> OnWebViewMessageReceived;  ///< as the page sent it, its path, its arguments

  /// Whether a view opened. It didn't when the address went to the browser, or another page is open already.
  static bool OpenWebView(const std::string& url) { return OpenCustomizedWebView(url, nullptr); }
  static bool OpenCustomizedWebView(const std::string& url, std::shared_ptr<const QXBaseWebViewConfig> webviewConfig);
  static void OpenPageInCurrentWebView(const std::string& url);
  // Nothing happens while no view is open.
  static void ReloadCurrentPage();
  static void AddJavaScript(const std::string& javascript, ScriptDone done = {});
  static void EvaluateJavaScript(const std::string& javascript, ScriptDone done = {});
  static void ShowToolbar();
  static void ToggleAndroidLoadingIndicator(bool enabled);
  /// For pages that ask to open something outside: true once for each time that somebody has tapped the page.
  static bool TakeTouch();
  static void ResetStatics();

 private:
  static void HandleOnFinished(std::string initialUrl);
  static inline Ref<QXBaseWebViewOverlay> currentOverlay;
};

struct QXBaseWebViewSupportChecker {
  static constexpr const char* UnsupportedDevicesForRotation[] = {"iPad3,4", "iPad3,5", "iPad3,6"};
  static bool IsWebViewSupported();
  static bool ShouldIgnoreRotationOnDevice();
};

/// Opens a page of the web on the system; any other address is only logged. Pages may ask for this.
void OpenInBrowser(const std::string& url);

}  // namespace QX::Base
