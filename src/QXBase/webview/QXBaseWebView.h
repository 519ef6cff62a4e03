#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>

#include "QXBase/webview/QXBaseWebViewConfig.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXBaseWebViewOverlay;

/// Shows web pages over the game, one at a time. If that isn't possible, the page opens in the system's browser. OnWebViewClosed
/// isn't raised then, so check the result:
///
///     QXBaseWebView::OnWebViewClosed.AddOnce(this, &Help::HandleOnClosed);
///     if (!QXBaseWebView::OpenWebView(url)) HandleOnClosed(url);
class QXBaseWebView {
 public:
  static constexpr const char* ClassName = "QXBaseWebView";
  using Arguments = std::map<std::string, std::string>;
  using ScriptDone = std::function<void(const QXBaseWebViewJavaScriptPayload&)>;
  static inline Event<std::string> OnWebViewOpened, OnWebViewPageStarted, OnWebViewPageLoaded, OnWebViewErrorReceived;
  static inline Event<std::string> OnWebViewClosed;       ///< called with the address for which the view was opened
  static inline Event<std::string> OnURLOpenedInBrowser;
  /// Called with a page's message: the whole text, its path and its arguments.
  static inline Event<std::string, std::string, Arguments> OnWebViewMessageReceived;

  /// Returns true if a web view has opened. It hasn't if the page went to the system's browser, or if another page is already open.
  static bool OpenWebView(const std::string& url) { return OpenCustomizedWebView(url, nullptr); }
  static bool OpenCustomizedWebView(const std::string& url, std::shared_ptr<const QXBaseWebViewConfig> webviewConfig);
  static void OpenPageInCurrentWebView(const std::string& url);
  // The following functions do nothing while no web view is open.
  static void ReloadCurrentPage();
  static void AddJavaScript(const std::string& javascript, ScriptDone done = {});
  static void EvaluateJavaScript(const std::string& javascript, ScriptDone done = {});
  static void ShowToolbar();
  static void ToggleAndroidLoadingIndicator(bool enabled);
  /// Returns true if the user has tapped the page or pressed Enter since the last call. Only then may the page open anything
  /// outside the game.
  static bool TryConsumeTap();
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

/// Opens an address in the system's browser if it is a web address or one of the game's own pages. Web pages can request this, so
/// other addresses are refused.
void OpenInBrowser(const std::string& url);

}  // namespace QX::Base
