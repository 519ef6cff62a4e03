/*
 * Runs one web page from opening to closing. LoadWebView opens the page, applies the settings and
 * turns the screen. Then ShowPage sets the user agent and loads the address; if the agent isn't
 * cached yet, Prepare waits for it first. Page events update the loading indicators and are passed
 * on through the overlay's own events. CloseAndDestroyWebView hides everything, turns the screen
 * back and lets HandleOnOrientationRestored raise OnWebViewFinished. An animated text covers the
 * wait for the first page, while a spinner or an indicator from an Android plugin covers the
 * loading itself.
 */
#include "QXBase/webview/QXBaseWebViewOverlay.h"

#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/layout/QXSafeAreaScaler.h"
#include "QXBase/utilities/IsBlank.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"
#include "engine/time/Time.h"
#include "engine/web/WebPage.h"

namespace QX::Base {

using Indicator = QXBaseWebViewBackgroundLoadingIndicator;
using Android = QXBaseWebViewHelperAndroid;
using Overlay = QXBaseWebViewOverlay;

void Indicator::Describe(Description& d) {
  Component::Describe(d);
  d("loadingText", loadingText);
}
// Strips the dots from the text, as Animate adds its own: "Loading..." and "Loading…" both become
// "Loading". Dots inside the text go too.
void Indicator::Show(std::string text) {
  constexpr std::string_view ellipsis = "…";
  for (size_t at; (at = text.find(ellipsis)) != text.npos;) text.erase(at, ellipsis.size());
  std::erase(text, '.');
  while (text.ends_with(' ')) text.pop_back();
  baseText = loadingText->text = text;
  Owner().SetActive(true);
  animationTask = std::make_unique<QXBaseTask>(Animate(this));
}
Routine Indicator::Animate(Ref<Indicator> self) {
  // Counts from 1 up to NumberOfDots, then to 0 and on again. The loop ends once the indicator is
  // gone, which is tested after each pause.
  for (int dots = 1; self; dots = (dots + 1) % (NumberOfDots + 1)) {
    self->loadingText->text = self->baseText + std::string(dots, '.');
    co_await RealSeconds(TimeBetweenDots);
  }
}
void Indicator::Hide() {
  if (animationTask) animationTask->Stop();
  animationTask.reset();
  Owner().SetActive(false);
}

// Takes effect in the middle of a load: switching it on shows the indicator at once if a page is
// loading, and switching it off hides one that is visible.
void Android::ToggleCustomAndroidLoading(bool enabled) {
  customAndroidLoadingEnabled = enabled;
  if (enabled && isPageLoading) ShowLoadingIndicator();
  else if (isShowing) HideLoadingIndicator();
}
void Android::ShowLoadingIndicator() {
  if (!customAndroidLoadingEnabled) return;
  Platform::Current().CallPlugin(PluginName, "ShowLoadingIndicator", {loadingText});
  isShowing = true;
}
// SetPageLoadingState comes here on every system at the end of a load, so the plugin is called on
// Android only.
void Android::HideLoadingIndicator() {
  if (Platform::Current().System() == OperatingSystem::Android) Platform::Current().CallPlugin(PluginName, "HideLoadingIndicator", {});
  isShowing = false;
}
// The state is stored even while the indicator is switched off, so ToggleCustomAndroidLoading can
// catch up later.
void Android::SetPageLoadingState(bool isLoading) {
  isPageLoading = isLoading;
  isLoading ? ShowLoadingIndicator() : HideLoadingIndicator();
}
// Hides the indicator while the game is paused. On return it comes back only if the pause had
// hidden it and the page is still loading. The exchange clears the mark in either case, so it
// can't affect a later return.
void Android::HandleOnApplicationPause(bool paused) {
  if (paused && isShowing) {
    HideLoadingIndicator();
    isOffScreenByPause = true;
  } else if (!paused && std::exchange(isOffScreenByPause, false) && isPageLoading) {
    ShowLoadingIndicator();
  }
}
void Android::ResetStatics() {
  customAndroidLoadingEnabled = isShowing = isOffScreenByPause = isPageLoading = false;
  loadingText.clear();
}

void Overlay::Describe(Description& d) {
  Component::Describe(d);
  d("background", background)("webViewRect", webViewRect)("backgroundLoadingIndicator", backgroundLoadingIndicator);
  d("spinner", spinner)("spinnerText", spinnerText);
  d("safeAreaScaler", safeAreaScaler)("portraitToolbarVisual", portraitToolbarVisual)("landscapeToolbarVisual", landscapeToolbarVisual);
}

bool Overlay::LoadWebView(const std::string& url, std::shared_ptr<const QXBaseWebViewConfig> webviewConfig) {
  webView = webViewRect->Owner().GetOrAdd<WebPage>();
  // Nothing is tied or pushed yet at this point, so the caller can simply destroy the overlay
  // after a failure.
  if (!webView->Open()) return false;
  webView->OnPageStarted.Add(this, &Overlay::HandleOnPageStarted);
  webView->OnPageFinished.Add(this, &Overlay::HandleOnPageFinished);
  webView->OnPageErrorReceived.Add(this, &Overlay::HandleOnPageError);
  webView->OnMessageReceived.Add(this, &Overlay::HandleOnMessage);
  webView->OnClosed.Add(this, &Overlay::CloseAndDestroyWebView);
  config = std::move(webviewConfig);
  initialUrl = url;
  // Created before the turn, because its constructor stores the orientation to which the screen
  // returns.
  orientationHelper = std::make_unique<QXBaseWebViewOrientationHelper>();
  BackKey::Push(this);
  ApplyPreShowOptions();
  // The screen may finish turning after the overlay is gone, so the callback holds a Ref and tests
  // it.
  const Ref<Overlay> self = this;
  orientationHelper->OrientAppForWebView(url, *config, [self] {
    if (!self) return;
    // The user agent is shared by all overlays. Once one of them has found it, later ones skip the
    // wait.
    if (!cachedUserAgent.empty()) self->ShowPage();
    else self->preparationTask = std::make_unique<QXBaseTask>(Prepare(self));
  });
  return true;
}

void Overlay::ApplyPreShowOptions() {
  const auto system = Platform::Current().System();
  if (config->ClearCookiesBeforeShow && system != OperatingSystem::IOS) webView->CleanCookies();
  // Only noted here. HandleOnPageStarted cleans the cache when the first page starts.
  isInitialCacheClearingPending = config->CleanCacheBeforeShow;
  background->color = config->SafeAreaBorderColor;
  webView->SetLongPressMenu(config->LongPressContextMenuEnabled);
  const std::string words = IsBlank(config->LoadingIndicatorText)
                                ? QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXBase", LoadingTextEnglishValue)
                                : config->LoadingIndicatorText;
  backgroundLoadingIndicator->Show(words);
  spinnerText->text = words;
  // The plugin's indicator takes the place of the spinner, but only on Android. Other systems
  // ignore that setting and keep the spinner.
  const bool isPhonesOwn = system == OperatingSystem::Android && config->CustomAndroidLoadingIndicator;
  showsSpinner = config->ShowLoadingIndicator && !isPhonesOwn;
  if (!isPhonesOwn) return;
  // The words come first, as the next call may show the indicator at once.
  Android::SetLoadingIndicatorText(words);
  Android::ToggleCustomAndroidLoading(true);
}

Routine Overlay::Prepare(Ref<Overlay> self) {
  const double start = Time::Real();
  // Asks again in every frame until the page knows its user agent. The overlay can vanish between
  // two frames, so `self` is tested each time and once more after the loop.
  while (self && IsBlank(self->webView->GetUserAgent())) {
    // Closes the view, as users can't: its toolbar isn't shown yet.
    if (Time::Real() - start > MostSecondsToWait) co_return self->CloseAndDestroyWebView();
    co_await NextFrame();
  }
  if (!self) co_return;
  auto& device = Platform::Current();
  cachedUserAgent = self->webView->GetUserAgent() + "/brollo-" + device.AppId() + "-" + device.AppVersion();
  self->ShowPage();
}

void Overlay::ShowPage() {
  auto& device = Platform::Current();
  if (device.System() == OperatingSystem::Android && device.Orientation() == ScreenOrientation::Portrait) safeAreaScaler->EnableSafeAreaForAndroid();
  if (config->ShowToolbar) ShowToolbar();
  // The agent has to be set before Load, so that the first page is already requested with it.
  webView->SetUserAgent(cachedUserAgent);
  QXLogger::Log(ClassName, "Added \"/brollo-" + device.AppId() + "\" to the webview user agent " + cachedUserAgent);
  webView->ShowPage(true);
  device.ShowKeyboard(device.System() == OperatingSystem::Desktop);  // on a PC, starts text input for the page
  webView->Load(initialUrl);
}

// The toolbar is built on the first call; later calls only show it again. So it can also be
// requested for a page whose settings leave it out.
void Overlay::ShowToolbar() {
  if (toolbar) return toolbar->Show();
  if (Platform::Current().System() == OperatingSystem::IOS && !config->UseCustomToolbarOnIOS) {
    toolbar = std::make_unique<QXBaseWebViewToolbarIOS>(webView);
  } else {
    auto custom = std::make_unique<QXBaseWebViewToolbarCustom>(webView);
    // The callback can hold `this` because the overlay owns the toolbar and releases it in
    // OnDestroy.
    custom->Setup(portraitToolbarVisual, landscapeToolbarVisual, webViewRect, [this] { CloseAndDestroyWebView(); });
    toolbar = std::move(custom);
  }
  toolbar->SetDoneButtonText(IsBlank(config->DoneButtonText) ? QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXBase", DoneTextEnglishValue)
                                                             : config->DoneButtonText);
  if (config->ToolbarColorConfig) toolbar->SetToolbarColors(*config->ToolbarColorConfig);
  toolbar->ShowNavigationButtons(config->ShowToolbarNavigationButtons);
  if (config->DisableToolbarForwardButton) toolbar->DisableForwardNavigationButtons();
  toolbar->Show();
}

// Until the user agent is known, the address just replaces the one that ShowPage is going to load.
void Overlay::LoadPage(const std::string& url) {
  if (!cachedUserAgent.empty()) webView->Load(url);
  else initialUrl = url;
}
void Overlay::ReloadPage() { if (!cachedUserAgent.empty()) webView->Reload(); }
void Overlay::EvaluateJavaScript(const std::string& javascript, QXBaseWebView::ScriptDone done) {
  // The result may arrive after this call has returned, so the callback is copied into the
  // function. An empty one is allowed, and the result is dropped then.
  webView->Evaluate(javascript, [done](std::string id, std::string result, std::string code) { if (done) done({id, result, code}); });
}
bool Overlay::TryConsumeTap() { return webView && webView->TryConsumeTap(); }
void Overlay::ToggleAndroidLoadingIndicator(bool enabled) { Android::ToggleCustomAndroidLoading(enabled); }

void Overlay::Update() { if (toolbar && !isPendingDestroy) toolbar->Execute(); }

// Returns true in every case, even if the key is disabled or the view is closing. Otherwise it
// goes back one page, and closes the view if there is none.
bool Overlay::OnBack() {
  if (isPendingDestroy || !config->EnableAndroidBackButton) return true;
  if (!webView || !webView->StepBack()) CloseAndDestroyWebView();
  return true;
}

// Informs both indicators. The spinner obeys showsSpinner, while the Android one checks its own
// switch.
void Overlay::SetPageLoadingState(bool isLoading) {
  Android::SetPageLoadingState(isLoading);
  spinner->SetActive(isLoading && showsSpinner);
}
void Overlay::HandleOnPageStarted(std::string url) {
  QXLogger::Log(ClassName, "OnPageStarted - url: " + url);
  // The exchange resets the mark, so the cache is cleaned for the first page only and not at each
  // later one.
  if (std::exchange(isInitialCacheClearingPending, false)) webView->CleanCache();
  OnWebViewPageStarted(url);
  SetPageLoadingState(true);
  backgroundLoadingIndicator->Hide();
}
void Overlay::HandleOnPageFinished(int statusCode, std::string url) {
  QXLogger::Log(ClassName, "OnPageFinished - status code: " + std::to_string(statusCode) + " for url: " + url);
  OnWebViewPageLoaded(url);
  SetPageLoadingState(false);
}
void Overlay::HandleOnPageError(int statusCode, std::string url) {
  QXLogger::Log(ClassName, "OnPageErrorReceived - status code: " + std::to_string(statusCode) + " for url: " + url);
  OnWebViewErrorReceived(url);
  SetPageLoadingState(false);
  // HandleOnPageStarted normally hides this text. It is hidden here too, in case a page fails
  // without having started.
  backgroundLoadingIndicator->Hide();
}
// Commands are compared with the whole raw text. Those for the navigation buttons need a toolbar
// and DynamicToolbarNavigationButtons; without them, they are passed on like other messages but
// change nothing here.
void Overlay::HandleOnMessage(std::string raw, std::string path, QXBaseWebView::Arguments arguments) {
  if (raw == CloseWebViewRawMessage) CloseAndDestroyWebView();
  else if (toolbar && config->DynamicToolbarNavigationButtons && (raw == HideWebViewNavigationButtonsRawMessage || raw == ShowWebViewNavigationButtonsRawMessage))
    toolbar->ShowNavigationButtons(raw == ShowWebViewNavigationButtonsRawMessage);
  OnWebViewMessageReceived(raw, path, arguments);
}

// The toolbar, the back key, a page's message, the page itself and the time limit in Prepare can
// all lead here. The mark lets only the first call through, and also stops Update and OnBack from
// acting.
void Overlay::CloseAndDestroyWebView() {
  if (std::exchange(isPendingDestroy, true)) return;
  if (preparationTask) preparationTask->Stop();
  if (toolbar) toolbar->Hide();
  backgroundLoadingIndicator->Hide();
  webView->ShowPage(false);
  Platform::Current().ShowKeyboard(false);
  webView->OnPageStarted.RemoveAll(this);
  webView->OnPageFinished.RemoveAll(this);
  webView->OnPageErrorReceived.RemoveAll(this);
  webView->OnMessageReceived.RemoveAll(this);
  webView->OnClosed.RemoveAll(this);
  // The page's listeners are removed, so no finished page can switch the indicators off any more.
  // This does it instead.
  SetPageLoadingState(false);
  // Turning back can take a while, so this callback also tests whether the overlay still exists.
  const Ref<Overlay> self = this;
  orientationHelper->Close([self] { if (self) self->HandleOnOrientationRestored(); });
}

// Cleans up once the page is hidden and the screen is back. The event comes last, because
// QXBaseWebView destroys this overlay in answer to it.
void Overlay::HandleOnOrientationRestored() {
  if (config->ClearCookiesAfterShow && Platform::Current().System() != OperatingSystem::IOS) webView->CleanCookies();
  if (config->CleanCacheAfterShow) webView->CleanCache();
  OnWebViewFinished(initialUrl);
}

// Also covers an overlay that is destroyed without having been closed: Prepare must not go on
// waiting for its page.
void Overlay::OnDestroy() {
  if (preparationTask) preparationTask->Stop();
  toolbar.reset();
}

}  // namespace QX::Base
