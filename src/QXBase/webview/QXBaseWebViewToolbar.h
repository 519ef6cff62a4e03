/*
 * Defines the toolbar of a web page and the placing of the page beneath it. One interface has two
 * forms: one drives a visual inside the game, the other a plug-in on the phone. In the game's form
 * the visual raises events, the toolbar answers them, and changes of the visual's size make the
 * page's rect lay itself out again. Setup joins these parts and must run before any other call on
 * that form.
 */
#pragma once
#include <functional>
#include <string>

#include "QXBase/webview/QXBaseWebViewConfig.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; class WebPage; }

namespace QX::Base {

/// Places the page so that neither the toolbar nor a notch covers it.
class QXBaseWebViewRect : public Component, public IRectListener {
  DESCRIBED(QXBaseWebViewRect, Component, "QX.Base.WebView.QXBaseWebViewRect")
 public:
  // Raised after Layout has given the page a new size or position below a toolbar. The layout
  // without a toolbar doesn't raise it.
  Event<> OnWebViewRectUpdated;
  // The border is optional. With a toolbar, Layout leaves the page as it is if canvasRect or
  // safeAreaReference is not set.
  Ref<UIRect> webviewBorder, canvasRect, safeAreaReference;
  void AdjustWebViewRectWithToolbar(UIRect* toolbarRect);
  void Layout();
  void OnRectChanged() override { Layout(); }

 private:
  // While this is null, the page takes the full height.
  Ref<UIRect> referenceToolbarRect;
};

/// The toolbar's background, buttons and text. There is one for portrait screens and one for wide screens.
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
  // Colour of the enabled navigation buttons. Initialize replaces Black with the label's colour.
  Color textColor = Black;
};

/// The toolbar above a web page. Its buttons close the page, or go back and forward.
class QXBaseWebViewToolbar {
 public:
  explicit QXBaseWebViewToolbar(WebPage* webView) : webView(webView) {}
  virtual ~QXBaseWebViewToolbar() = default;
  virtual void ShowNavigationButtons(bool show) = 0;
  // The plug-in's toolbar doesn't override this, so there the call has no effect.
  virtual void DisableForwardNavigationButtons() {}
  virtual void SetToolbarColors(const QXBaseWebViewConfig::ToolbarColorConfiguration& colors) = 0;
  virtual void Execute() {}  ///< called once per step
  virtual void SetDoneButtonText(const std::string& text) = 0;
  virtual void Show() = 0;
  virtual void Hide() = 0;

 protected:
  // Fixed for the toolbar's life, so another page needs another toolbar.
  const Ref<WebPage> webView;
};

/// The toolbar that the game draws itself.
class QXBaseWebViewToolbarCustom : public QXBaseWebViewToolbar {
 public:
  using QXBaseWebViewToolbar::QXBaseWebViewToolbar;
  ~QXBaseWebViewToolbarCustom() override;
  // The close callback must not be empty, because HandleOnDone calls it without a check. Both
  // visuals and the rect are used unchecked as well, so none of them may be null.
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
  Ref<QXBaseWebViewToolbarCustomVisual> visual;  // the one for the screen's orientation at the time of Setup
  Ref<QXBaseWebViewRect> referenceWebRect;
  std::function<void()> close;
};

/// A toolbar that the phone's plug-in draws.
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
