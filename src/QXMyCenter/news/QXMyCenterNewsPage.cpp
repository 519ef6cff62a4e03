/*
 * Runs the news button on the title screen, from its first appearance to the web page that a tap
 * opens. Launch creates the UI and Dispose destroys it, while the data manager lives as long as
 * the page object, so news can arrive with or without a UI. Pictures reach the UI through the data
 * manager's event. A tap travels back through OnNewsPageEnter and, if the page asks for it, the
 * parents' lock to OpenWebView. isOnScreen is set at the tap and cleared when the lock fails, the
 * page can't be opened or its web view closes.
 */
#include "QXMyCenter/news/QXMyCenterNewsPage.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/ui/DownloadedPicture.h"
#include "QXBase/versions/QXBaseVersionChecker.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXMyCenter/QXMyCenter.h"
#include "QXMyCenter/QXMyCenterAnalytics.h"
#include "QXMyCenter/QXMyCenterLogger.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Controls.h"

namespace QX::MyCenter {
namespace {

struct NewsPageAnalytics {
  static void Send(const std::string& eventName, const AnalyticsParameters& parameters = {}) {
    QXBaseAnalytics::LogToSensorsData(eventName, parameters);
    QXBaseAnalytics::LogToEngineAnalytics(eventName, parameters);
  }
};

}  // namespace

using UI = NewsPageUI;
using Page = QXMyCenterNewsPage;

void UI::Describe(Description& d) {
  Component::Describe(d);
  d("newsPageButton", newsPageButton)("speechBubbleCloseButton", speechBubbleCloseButton);
  d("newsPageButtonIconRawImage", newsPageButtonIconRawImage)("promptIconRawImage", promptIconRawImage);
  d("sticker", sticker)("speechBubble", speechBubble)("promptText", promptText)("speechBubbleText", speechBubbleText);
}

void UI::Initialize() {
  Owner().KeepAcrossScenes();
  animationManager = Owner().GetBelow<NewsPageAnimationManager>(Inactive::Include);
  // Added before Initialize, so that a change raised in there isn't missed.
  animationManager->OnToggleInteractable.Add(this, &UI::HandleOnToggleInteractable);
  animationManager->Initialize();
  newsPageButton->onClick.AddOnce(this, &UI::HandleOnNewsButtonTapped);
  speechBubbleCloseButton->onClick.AddOnce(this, &UI::HandleOnBubbleClosed);
}

void UI::HandleOnToggleInteractable(bool on) { newsPageButton->interactable = speechBubbleCloseButton->interactable = on; }
void UI::HandleOnNewsButtonTapped() {
  NewsPageAnalytics::Send("NewsPage_Enter");
  OnNewsPageEnter();
}
void UI::HandleOnBubbleClosed() {
  NewsPageAnalytics::Send("NewsPopupClosed");
  speechBubble->SetActive(false);
}

// Without an icon, only the wish to show is kept; NewsPageIconAndStickerIconLoaded calls again
// when the icon is there. In the background, isShowing is set but the animation is left to
// ReturnToForeground.
void UI::TryShowNewsPageUI(bool instantly) {
  if (isShowing) return;
  isWaitingToShow = !HasNewsPageIcon();
  if (isWaitingToShow) return;
  isShowing = true;
  if (!isInBackground) animationManager->Show(instantly);
}
// Also cancels a wish to show that still waits for an icon. The exchange makes sure that Hide runs
// only if the button counted as showing.
void UI::TryHideNewsPageUI(bool instantly) {
  isWaitingToShow = false;
  if (std::exchange(isShowing, false)) animationManager->Hide(instantly);
}
void UI::PutAway() {
  // Must be read before TryHideNewsPageUI, which clears both flags. Clearing hasIcon then makes
  // any later attempt to show wait for a new icon.
  const bool isWanted = isShowing || isWaitingToShow;
  TryHideNewsPageUI(true);
  hasIcon = false;
  isWaitingToShow = isWanted;  // true: the news button returns with the next news
}
// Leaves isShowing as it is, since ReturnToForeground uses it to decide whether the button comes
// back.
void UI::SendToBackground() {
  isInBackground = true;
  if (isShowing) animationManager->Hide(true);
}
void UI::ReturnToForeground() {
  isInBackground = false;
  if (isShowing) animationManager->Show(true);
}

// Bytes that aren't a picture count as no icon, so a button not yet shown goes on waiting.
void UI::SetNewsPageButtonIcon(const SharedBytes& bytes) {
  hasIcon = IsPicture(bytes);
  ShowDownloadedPicture(newsPageButtonIconRawImage, bytes, "the news page's icon");
}
// The bytes may be empty while the sticker is still loading. The image then keeps its former
// picture, and SetUpSticker hides the sticker because hasSticker is false.
void UI::SetStickerIcon(const SharedBytes& bytes) {
  hasSticker = IsPicture(bytes);
  if (hasSticker) ShowDownloadedPicture(promptIconRawImage, bytes, "the news page's sticker");
}
// Relies on hasSticker, so SetStickerIcon must be called first. An empty text keeps the label's
// present text, whereas an empty text hides the speech bubble.
void UI::SetUpSticker(bool enabled, const std::string& text) {
  if (enabled && !hasSticker) {
    QXMyCenterLogger::LogError(ClassName, "NewsPage sticker is enabled on backend but no sticker icon is set");
    enabled = false;
  }
  sticker->SetActive(enabled);
  if (!text.empty()) promptText->text = text;
}
void UI::SetUpSpeechBubble(const std::string& text) {
  speechBubble->SetActive(!text.empty());
  speechBubbleText->text = text;
}
void UI::SetUpUI(bool enabled, const std::string& stickerText, const std::string& bubbleText) {
  SetUpSticker(enabled, stickerText);
  SetUpSpeechBubble(bubbleText);
}

// Removes first, so subscribing twice still leaves one handler. The event is static and outlives
// this object, which is why the destructor calls this too.
void NewsPageWebView::ToggleNewsPageWebViewEventSubscription(bool subscribe) {
  QXBaseWebView::OnWebViewMessageReceived.RemoveAll(this);
  if (subscribe) QXBaseWebView::OnWebViewMessageReceived.Add(this, &NewsPageWebView::HandleOnMessage);
}

void NewsPageWebView::HandleOnMessage(std::string rawMessage, std::string path, std::map<std::string, std::string> arguments) {
  // A message without a TileID is reported with an empty one: operator[] adds the missing entry,
  // which it can do as arguments is a copy.
  const AnalyticsParameters told{{"TileID", arguments["TileID"]}};
  if (path == WebViewVideoTapPath) return NewsPageAnalytics::Send("NewsPage_VideoTap", told);
  if (path != WebViewLinkTapPath) return;
  const std::string key = WebViewURLMessageDicKey;
  if (const size_t at = rawMessage.find(key); at != rawMessage.npos) {
    // The address lies between two keys, or runs to the end if there is no second one. In
    // "Url=httpXUrl=", from is 4 and end is 9, which gives the five characters "httpX".
    const size_t from = at + key.size(), end = rawMessage.find(key, from);
    const std::string url = rawMessage.substr(from, end == rawMessage.npos ? end : end - from);
    // TryConsumeTap is asked last, so a message with an unusable address doesn't use up the tap.
    // The link tap is reported below whether or not the browser was opened.
    if (url.starts_with("http") && QXBaseWebView::TryConsumeTap()) OpenInBrowser(url);
  }
  NewsPageAnalytics::Send("NewsPageLinkTap", told);
}

Page::QXMyCenterNewsPage() {
  dataManager.OnNewsPageIconAndStickerIconLoaded.Add(this, &Page::NewsPageIconAndStickerIconLoaded);
  dataManager.OnNoNews.Add(this, &Page::HandleOnNoNews);
  dataManager.Initialize();
}
// The web view's events are static, so handlers left behind without a call to Dispose would point
// to a destroyed object.
Page::~QXMyCenterNewsPage() {
  QXBaseWebView::OnWebViewOpened.RemoveAll(this);
  QXBaseWebView::OnWebViewClosed.RemoveAll(this);
}

bool Page::IsNewsPageEnabled() {
  return Platform::Current().System() != OperatingSystem::IOS || QXBaseVersionChecker::IsEqualOrHigheriOSVersionThan("10");
}

// Does nothing if a UI exists already, so handlers aren't added again before Dispose has run.
void Page::Launch() {
  if (newsPageUI || !IsNewsPageEnabled()) return;
  newsPageUI = MakeScreen<NewsPageUI>("NewsPageUI");
  if (!newsPageUI) return;
  newsPageUI->OnNewsPageEnter.Add(this, &Page::HandleOnNewsPageEnter);
  newsPageUI->Initialize();
  newsPageWebView.ToggleNewsPageWebViewEventSubscription(true);
  // Pictures that came before the UI existed only set this flag. Raising the event again passes
  // them to the new UI.
  if (newsPageDataLoaded) dataManager.LoadNewsPageIconAndStickerIconFromCache();
  QXBaseWebView::OnWebViewOpened.AddOnce(this, &Page::HandleOnWebViewOpened);
  QXBaseWebView::OnWebViewClosed.AddOnce(this, &Page::HandleOnWebViewClosed);
}

void Page::Dispose() {
  if (!newsPageUI) return;
  QXBaseWebView::OnWebViewOpened.RemoveAll(this);
  QXBaseWebView::OnWebViewClosed.RemoveAll(this);
  newsPageWebView.ToggleNewsPageWebViewEventSubscription(false);
  DestroyNow(&newsPageUI->Owner());
  newsPageUI = nullptr;
}

void Page::NewsPageIconAndStickerIconLoaded(SharedBytes iconBytes, SharedBytes stickerBytes) {
  newsPageDataLoaded = true;
  if (!newsPageUI) return;
  newsPageUI->SetNewsPageButtonIcon(iconBytes);
  newsPageUI->SetStickerIcon(stickerBytes);
  // Comes after SetStickerIcon, whose result decides whether the sticker may be shown. The button
  // is shown last, when its content is complete, and only if someone has asked for it before.
  newsPageUI->SetUpUI(dataManager.GetNewsPageStickerStatus(), dataManager.GetNewsPageStickerTitle(), dataManager.GetNewsPageSpeechBubbleText());
  if (newsPageUI->IsWaitingToShow()) newsPageUI->TryShowNewsPageUI(false);
}

void Page::HandleOnNoNews() {
  newsPageDataLoaded = false;
  if (newsPageUI) newsPageUI->PutAway();
}

// Raises OnUIToggled even if the value stays the same.
void Page::SetOnScreen(bool on) {
  isOnScreen = on;
  OnUIToggled();
}

// Counts as on screen before the parents' lock appears, so the time spent in the lock is covered
// too. A page that needs no lock takes the same path as a passed one.
void Page::HandleOnNewsPageEnter() {
  if (QXBase::IsOnScreen()) return;
  SetOnScreen(true);
  if (!dataManager.GetNewsPageParentsLockOnEnter()) return HandleOnParentsLockOutcome(true);
  // The outcome comes later, and its handler uses newsPageUI without a check. The lambda therefore
  // keeps its own Ref to the tapped UI and ignores the outcome if that is empty by then.
  QXParentsLockManager::Show([this, shown = newsPageUI](bool passed) { if (shown) HandleOnParentsLockOutcome(passed); }, QXMyCenterAccessPoints::NewsPage);
}

void Page::HandleOnParentsLockOutcome(bool passed) {
  if (!passed) return SetOnScreen(false);
  if (dataManager.NewsPageShouldHideAfterVisit()) {
    // Makes AnimateIn leave the button hidden from now on; a direct call of TryShowNewsPage can
    // still show it.
    hasBeenVisitedAndShouldHide = true;
    newsPageUI->TryHideNewsPageUI(true);
  }
  // Set before the web view opens, because the handlers for opening and closing compare their
  // address with it.
  openedUrl = dataManager.GetNewsPageWebsiteUrl();
  if (!QXBaseWebView::OpenWebView(openedUrl)) SetOnScreen(false);
}

void Page::HandleOnWebViewOpened(std::string url) { if (url == openedUrl) isOnScreen = true; }
// The address check keeps the closing of some other web page from ending this visit.
void Page::HandleOnWebViewClosed(std::string url) { if (isOnScreen && url == openedUrl) SetOnScreen(false); }

}  // namespace QX::MyCenter
