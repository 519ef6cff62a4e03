#pragma once
#include <map>
#include <memory>
#include <string>

#include "QXMyCenter/QXMyCenterUI.h"
#include "QXMyCenter/news/NewsPageDataManager.h"

namespace engine { class Image; class Texture; }

namespace QX::MyCenter {

class NewsPageAnimationManager : public GrowingButton {
  NAMED(NewsPageAnimationManager, GrowingButton, "QX.MyCenter.NewsPageAnimationManager")
};

/// The news button on the title screen, with the page's icon, and perhaps a sticker and a speech bubble.
class NewsPageUI : public Component {
  DESCRIBED(NewsPageUI, Component, "QX.MyCenter.NewsPageUI")
 public:
  static constexpr const char* ClassName = "NewsPageUI";
  Event<> OnNewsPageEnter;
  Ref<Button> newsPageButton, speechBubbleCloseButton;
  Ref<Image> newsPageButtonIconRawImage, promptIconRawImage;
  Ref<SceneObject> sticker, speechBubble;
  Ref<Label> promptText, speechBubbleText;
  void Initialize();
  void TryShowNewsPageUI(bool instantly);
  void TryHideNewsPageUI(bool instantly);
  void PutAway();  ///< hides the button until there is news again
  void ReturnToForeground();
  void SendToBackground();
  void SetNewsPageButtonIcon(const SharedBytes& bytes);
  void SetStickerIcon(const SharedBytes& bytes);
  void SetUpSticker(bool enabled, const std::string& text);
  void SetUpSpeechBubble(const std::string& text);
  void SetUpUI(bool enabled, const std::string& stickerText, const std::string& bubbleText);
  bool HasNewsPageIcon() const { return hasIcon; }
  bool IsWaitingToShow() const { return isWaitingToShow; }
  void ToggleNewsPageUI(bool enable, bool instantly) { animationManager->Toggle(enable, instantly); }

 private:
  void HandleOnToggleInteractable(bool on);
  void HandleOnNewsButtonTapped();
  void HandleOnBubbleClosed();
  Ref<NewsPageAnimationManager> animationManager;
  bool hasIcon = false, hasSticker = false;
  bool isWaitingToShow = false, isShowing = false, isInBackground = false;
};

/// Handles messages from open news pages: the user has tapped a video or a link.
class NewsPageWebView {
 public:
  static constexpr const char *WebViewVideoTapPath = "NewsPageVideoTap", *WebViewLinkTapPath = "NewsPageLinkTap", *WebViewURLMessageDicKey = "Url=";
  ~NewsPageWebView() { ToggleNewsPageWebViewEventSubscription(false); }
  void ToggleNewsPageWebViewEventSubscription(bool subscribe);

 private:
  void HandleOnMessage(std::string rawMessage, std::string path, std::map<std::string, std::string> arguments);
};

/// Opens a web page when the news button on the title screen is tapped.
class QXMyCenterNewsPage {
 public:
  Event<> OnUIToggled;
  QXMyCenterNewsPage();
  ~QXMyCenterNewsPage();
  static bool IsNewsPageEnabled();
  void Launch();
  void Dispose();
  bool IsOnScreen() const { return isOnScreen; }
  void AnimateIn(bool instantly) { if (!hasBeenVisitedAndShouldHide) TryShowNewsPage(instantly); }
  void AnimateOut(bool instantly) { TryHideNewsPage(instantly); }
  void TryShowNewsPage(bool instantly) { if (newsPageUI) newsPageUI->TryShowNewsPageUI(instantly); }
  void TryHideNewsPage(bool instantly) { if (newsPageUI) newsPageUI->TryHideNewsPageUI(instantly); }
  void ReturnToForeground() { if (newsPageUI) newsPageUI->ReturnToForeground(); }
  void SendToBackground() { if (newsPageUI) newsPageUI->SendToBackground(); }
  void ApplyBackendData(QXMyCenterNewsPageData data) { dataManager.ApplyBackendData(std::move(data)); }

 private:
  void NewsPageIconAndStickerIconLoaded(SharedBytes iconBytes, SharedBytes stickerBytes);
  void HandleOnNoNews();
  void HandleOnNewsPageEnter();
  void HandleOnParentsLockOutcome(bool passed);
  void SetOnScreen(bool on);
  void HandleOnWebViewOpened(std::string url);
  void HandleOnWebViewClosed(std::string url);
  NewsPageDataManager dataManager;
  NewsPageWebView newsPageWebView;
  Ref<NewsPageUI> newsPageUI;
  // Address of the opened page. New data from the backend may have chosen another page since.
  std::string openedUrl;
  bool newsPageDataLoaded = false, hasBeenVisitedAndShouldHide = false, isOnScreen = false;
};

}  // namespace QX::MyCenter
