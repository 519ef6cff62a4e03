/*
 * Keeps at most one overlay for web pages and passes calls and events between it and the game.
 * OpenCustomizedWebView creates the overlay, ties its events to the static ones and starts the
 * page; if web pages can't be shown, the address goes to OpenInBrowser instead. Closing runs the
 * other way: the overlay raises OnWebViewFinished, then HandleOnFinished destroys it and raises
 * OnWebViewClosed. currentOverlay is the shared state that tells whether a view is open.
 */
#include "QXBase/webview/QXBaseWebView.h"

#include <algorithm>

#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/ui/Screens.h"
#include "QXBase/versions/QXBaseVersionChecker.h"
#include "QXBase/webview/QXBaseWebViewOverlay.h"
#include "common/logging/QXLogger.h"
#include "engine/platform/Platform.h"
#include "engine/web/WebPage.h"
#include "engine/web/WebPageHost.h"

namespace QX::Base {

using View = QXBaseWebView;
using Checker = QXBaseWebViewSupportChecker;

bool Checker::IsWebViewSupported() {
  if (Platform::Current().System() == OperatingSystem::IOS) return QXBaseVersionChecker::IsEqualOrHigheriOSVersionThan("10");
  return WebPageHost::IsAvailable();
}
bool Checker::ShouldIgnoreRotationOnDevice() {
  return dynamic_cast<const Runtime::Platforms::BuBuGao*>(QXBaseRuntimePlatformHelper::CurrentPlatform()) ||
         std::ranges::find(UnsupportedDevicesForRotation, Platform::Current().DeviceName()) != std::end(UnsupportedDevicesForRotation);
}

void OpenInBrowser(const std::string& url) {
  if (url.starts_with("page:")) return Platform::Current().OpenOwnPage(WebPage::ResolveAddress(url));
  if (url.starts_with("https://") || url.starts_with("http://")) Platform::Current().OpenUrl(url);
  else QXLogger::LogError(View::ClassName, "This is no web address, so it isn't opened: " + url);
}

bool View::OpenCustomizedWebView(const std::string& url, std::shared_ptr<const QXBaseWebViewConfig> webviewConfig) {
  if (!Checker::IsWebViewSupported()) {
    OpenInBrowser(url);
    OnURLOpenedInBrowser(url);
    return false;
  }
  // An open view isn't replaced. The call fails without turning to the browser and raises no
  // event.
  if (currentOverlay) {
    QXLogger::LogError(ClassName, "WebView is already in use. Close the current webview instance before starting a new one.");
    return false;
  }
  currentOverlay = MakeScreen<QXBaseWebViewOverlay>("QXBaseWebViewOverlay");
  if (!currentOverlay) return false;
  // The events are tied before LoadWebView, because that call may already start the page if the
  // screen needn't turn.
  currentOverlay->OnWebViewPageStarted.Add(&OnWebViewPageStarted, &Event<std::string>::Raise);
  currentOverlay->OnWebViewPageLoaded.Add(&OnWebViewPageLoaded, &Event<std::string>::Raise);
  currentOverlay->OnWebViewErrorReceived.Add(&OnWebViewErrorReceived, &Event<std::string>::Raise);
  currentOverlay->OnWebViewMessageReceived.Add(&OnWebViewMessageReceived, &Event<std::string, std::string, Arguments>::Raise);
  currentOverlay->OnWebViewFinished.Add(&HandleOnFinished);
  if (!webviewConfig) webviewConfig = std::make_shared<QXBaseWebViewConfig>();
  // LoadWebView fails before it has tied itself to the page, so destroying the overlay is enough.
  // Neither OnWebViewOpened nor OnWebViewClosed is raised on this path.
  if (!currentOverlay->LoadWebView(url, webviewConfig)) {  // web pages can't be shown after all
    Destroy(&currentOverlay->Owner());
    currentOverlay = nullptr;
    OpenInBrowser(url);
    OnURLOpenedInBrowser(url);
    return false;
  }
  OnWebViewOpened(url);
  return true;
}

void View::HandleOnFinished(std::string initialUrl) {
  if (!currentOverlay) return;
  Destroy(&currentOverlay->Owner());
  // Cleared before the event is raised, so a listener can open the next page at once.
  currentOverlay = nullptr;
  OnWebViewClosed(initialUrl);
}

// Without an open view, this opens one with the default settings.
void View::OpenPageInCurrentWebView(const std::string& url) {
  if (currentOverlay) currentOverlay->LoadPage(url);
  else OpenWebView(url);
}
void View::ReloadCurrentPage() { if (currentOverlay) currentOverlay->ReloadPage(); }
void View::AddJavaScript(const std::string& javascript, ScriptDone done) { EvaluateJavaScript(javascript, std::move(done)); }
void View::EvaluateJavaScript(const std::string& javascript, ScriptDone done) {
  if (currentOverlay) currentOverlay->EvaluateJavaScript(javascript, std::move(done));
}
bool View::TryConsumeTap() { return currentOverlay && currentOverlay->TryConsumeTap(); }
void View::ShowToolbar() { if (currentOverlay) currentOverlay->ShowToolbar(); }
void View::ToggleAndroidLoadingIndicator(bool enabled) { if (currentOverlay) currentOverlay->ToggleAndroidLoadingIndicator(enabled); }

void View::ResetStatics() {
  // These six events have the same type, so one loop can clear them. The message event has other
  // arguments and is cleared separately.
  for (auto* event : {&OnWebViewOpened, &OnWebViewPageStarted, &OnWebViewPageLoaded, &OnWebViewErrorReceived, &OnWebViewClosed, &OnURLOpenedInBrowser})
    event->Clear();
  OnWebViewMessageReceived.Clear();
}

}  // namespace QX::Base
