#pragma once
#include <functional>
#include <string>

#include "QXBase/webview/QXBaseWebViewConfig.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; class WebPage; }

namespace QX::Base {

/// Keeps the page clear of the toolbar and of what covers the top of the screen.
class QXBaseWebViewRect : public Component, public IRectListener {
  DESCRIBED(QXBaseWebViewRect, Component, "QX.Base.WebView.QXBaseWebViewRect")
 public:
  Event<> OnWebViewRectUpdated;
  Ref<UIRect> webviewBorder, canvasRect, safeAreaReference;
  void AdjustWebViewRectWithToolbar(UIRect* toolbarRect);
  void Layout();
  void OnRectChanged() override { Layout(); }

 private:
  Ref<UIRect> referenceToolbarRect;
};

/// The look of the toolbar for one shape of the screen.
class QXBaseWebViewToolbarCustomVisual : public Component, public IRectListener {
  DESCRIBED(QXBaseWebViewToolbarCustomVisual, Component, "QX.Base.WebView.QXBaseWebViewToolbarCustomVisual")
 public:
  static constexpr Color DefaultDisabledButtonColor{0.7f, 0.7f, 0.7f, 1};
  Event<> OnDoneButtonPressed, OnBackButtonPressed, OnForwardButtonPressed, OnToolbarRectTransformDimensionsChange;
  Ref<Image> toolbackBackground;
  Ref<Button> doneButton, forwardButton, backButton;
  Ref<Label> doneButtonText;
  void Initialize();
  void Show() { Owner().SetActive(true); }
  void Hide() { Owner().SetActive(false); }
  void SetTextColor(const Color& color);
  void SetBackgroundColor(const Color& color) { toolbackBackground->color = color; }
  void SetDoneButtonText(const std::string& text) { doneButtonText->text = text; }
  void SetShowToolbarNavigationButtons(bool show);
  void DisableForwardNavigationButtons();
  void SetNavigationButtonState(bool canGoBack, bool canGoForward);
  void OnRectChanged() override { OnToolbarRectTransformDimensionsChange(); }

 private:
  void SetState(Button& button, bool on) const;
  Color textColor = Black;
};

/// The bar over a page: close, back and forward.
class QXBaseWebViewToolbar {
 public:
  explicit QXBaseWebViewToolbar(WebPage* webView) : webView(webView) {}
  virtual ~QXBaseWebViewToolbar() = default;
  virtual void ShowNavigationButtons(bool show) = 0;
  virtual void DisableForwardNavigationButtons() {}
  virtual void SetToolbarColors(const QXBaseWebViewConfig::ToolbarColorConfiguration& colors) = 0;
  virtual void Execute() {}  ///< once a step
  virtual void SetDoneButtonText(const std::string& text) = 0;
  virtual void Show() = 0;
  virtual void Hide() = 0;

 protected:
  const Ref<WebPage> webView;
};

/// Our own.
class QXBaseWebViewToolbarCustom : public QXBaseWebViewToolbar {
 public:
  using QXBaseWebViewToolbar::QXBaseWebViewToolbar;
  ~QXBaseWebViewToolbarCustom() override;
  void Setup(QXBaseWebViewToolbarCustomVisual* portrait, QXBaseWebViewToolbarCustomVisual* landscape, QXBaseWebViewRect* rect, std::function<void()> close);
  void SetNavigationButtonState(bool canGoBack, bool canGoForward) { visual->SetNavigationButtonState(canGoBack, canGoForward); }
  void ShowNavigationButtons(bool show) override { visual->SetShowToolbarNavigationButtons(show); }
  void DisableForwardNavigationButtons() override { visual->DisableForwardNavigationButtons(); }
  void SetToolbarColors(const QXBaseWebViewConfig::ToolbarColorConfiguration& colors) override;
  void Execute() override;
  void SetDoneButtonText(const std::string& text) override { visual->SetDoneButtonText(text); }
  void Show() override { visual->Show(); }
  void Hide() override { visual->Hide(); }

 private:
  void HandleOnDone() { close(); }
  void HandleOnBack();
  void HandleOnForward();
  Ref<QXBaseWebViewToolbarCustomVisual> visual;  // the one for how the screen stood
  Ref<QXBaseWebViewRect> referenceWebRect;
  std::function<void()> close;
};

/// A phone's own, which its plug-in draws.
class QXBaseWebViewToolbarIOS : public QXBaseWebViewToolbar {
 public:
  static constexpr const char* PluginName = "WebViewToolbar";
  static constexpr Color ToolbarColor{0, 0.5f, 1, 1};
  explicit QXBaseWebViewToolbarIOS(WebPage* webView);
  void ShowNavigationButtons(bool show) override;
  void SetToolbarColors(const QXBaseWebViewConfig::ToolbarColorConfiguration& colors) override;
  void SetDoneButtonText(const std::string& text) override;
  void Show() override;
  void Hide() override;
};

}  // namespace QX::Base
