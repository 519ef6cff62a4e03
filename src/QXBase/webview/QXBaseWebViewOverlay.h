#pragma once
#include <memory>
#include <string>

#include "QXBase/threads/QXBaseTask.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXBase/webview/QXBaseWebViewOrientationHelper.h"
#include "QXBase/webview/QXBaseWebViewToolbar.h"
#include "engine/ui/BackKey.h"

namespace engine { class WebPage; }

namespace QX::Base {

class QXSafeAreaScaler;

/// Shows a text with animated dots until the first page begins to load.
class QXBaseWebViewBackgroundLoadingIndicator : public Component {
  DESCRIBED(QXBaseWebViewBackgroundLoadingIndicator, Component, "QX.Base.WebView.QXBaseWebViewBackgroundLoadingIndicator")
 public:
  static constexpr int NumberOfDots = 3;
  static constexpr float TimeBetweenDots = 0.35f;
  Ref<Label> loadingText;
  void Show(std::string text);
  void Hide();

 private:
  static Routine Animate(Ref<QXBaseWebViewBackgroundLoadingIndicator> self);
  std::string baseText;
  std::unique_ptr<QXBaseTask> animationTask;
};

/// Shows Android's own loading indicator while a page loads. A plug-in draws it.
class QXBaseWebViewHelperAndroid {
 public:
  static constexpr const char* PluginName = "com.brollo.qxbase.webview.QXBaseWebViewHelper";
  static void ToggleCustomAndroidLoading(bool enabled);
  static void ShowLoadingIndicator();
  static void HideLoadingIndicator();
  static void SetLoadingIndicatorText(const std::string& text) { loadingText = text; }
  static void SetPageLoadingState(bool isLoading);
  static void HandleOnApplicationPause(bool paused);
  static void ResetStatics();

 private:
  static inline bool customAndroidLoadingEnabled = false, isShowing = false, isOffScreenByPause = false, isPageLoading = false;
  static inline std::string loadingText;
};

/// Shows a web page with a toolbar over the game. Turns the screen as the page needs it, and back at the end. The first page in
/// each run of the program waits for the browser's user agent.
class QXBaseWebViewOverlay : public Component, public BackKey::Handler {
  DESCRIBED(QXBaseWebViewOverlay, Component, "QX.Base.WebView.QXBaseWebViewOverlay")
 public:
  static constexpr const char *ClassName = "QXBaseWebViewOverlay", *DoneTextEnglishValue = "Done", *LoadingTextEnglishValue = "Loading...";
  static constexpr const char* CloseWebViewRawMessage = "vesk://home";
  static constexpr const char* HideWebViewNavigationButtonsRawMessage = "vesk://hideNavigationButtons";
  static constexpr const char* ShowWebViewNavigationButtonsRawMessage = "vesk://showNavigationButtons";
  /// Seconds after which the view closes if the browser hasn't reported its user agent.
  static constexpr double MostSecondsToWait = 10;
  Event<std::string> OnWebViewFinished, OnWebViewPageStarted, OnWebViewPageLoaded, OnWebViewErrorReceived;
  Event<std::string, std::string, QXBaseWebView::Arguments> OnWebViewMessageReceived;
  Ref<Image> background;
  Ref<QXBaseWebViewRect> webViewRect;
  Ref<QXBaseWebViewBackgroundLoadingIndicator> backgroundLoadingIndicator;
  Ref<SceneObject> spinner;                        ///< shown over the page while it loads
  Ref<Label> spinnerText;
  Ref<QXSafeAreaScaler> safeAreaScaler;
  Ref<QXBaseWebViewToolbarCustomVisual> portraitToolbarVisual, landscapeToolbarVisual;

  /// Returns false if web pages can't be shown.
  bool LoadWebView(const std::string& url, std::shared_ptr<const QXBaseWebViewConfig> webviewConfig);
  void LoadPage(const std::string& url);
  void ReloadPage();
  void EvaluateJavaScript(const std::string& javascript, QXBaseWebView::ScriptDone done);
  void ShowToolbar();
  void ToggleAndroidLoadingIndicator(bool enabled);
  bool TryConsumeTap();
  void CloseAndDestroyWebView();
  bool OnBack() override;
  void Update() override;
  void OnPause(bool paused) override { QXBaseWebViewHelperAndroid::HandleOnApplicationPause(paused); }
  void OnDestroy() override;
  static void ResetStatics() { cachedUserAgent.clear(); }

 private:
  void ApplyPreShowOptions();
  static Routine Prepare(Ref<QXBaseWebViewOverlay> self);
  void ShowPage();
  void SetPageLoadingState(bool isLoading);
  void HandleOnPageStarted(std::string url);
  void HandleOnPageFinished(int statusCode, std::string url);
  void HandleOnPageError(int statusCode, std::string url);
  void HandleOnMessage(std::string raw, std::string path, QXBaseWebView::Arguments arguments);
  void HandleOnOrientationRestored();
  Ref<WebPage> webView;
  std::unique_ptr<QXBaseWebViewToolbar> toolbar;
  std::unique_ptr<QXBaseWebViewOrientationHelper> orientationHelper;
  std::unique_ptr<QXBaseTask> preparationTask;
  std::shared_ptr<const QXBaseWebViewConfig> config;
  std::string initialUrl;
  bool isPendingDestroy = false, isInitialCacheClearingPending = false, showsSpinner = false;
  // The browser's user agent with the game's name added. Empty until the first page is shown.
  static inline std::string cachedUserAgent;
};

}  // namespace QX::Base
