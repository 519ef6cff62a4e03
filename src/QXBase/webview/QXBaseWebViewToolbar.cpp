/*
 * Lays out a web page below its toolbar and connects the toolbar's buttons to the page. The
 * toolbar drawn by the game picks one of two visuals in Setup and passes its button presses on to
 * the page or to the close callback. The visual also reports its size changes to the page's rect,
 * which then computes its place again. The phone's toolbar keeps no settings here and sends them
 * to a plug-in as text.
 */
#include "QXBase/webview/QXBaseWebViewToolbar.h"

#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Controls.h"
#include "engine/web/WebPage.h"

namespace QX::Base {

using PageRect = QXBaseWebViewRect;
using Visual = QXBaseWebViewToolbarCustomVisual;
using Custom = QXBaseWebViewToolbarCustom;

void PageRect::Describe(Description& d) {
  Component::Describe(d);
  d("webviewBorder", webviewBorder)("canvasRect", canvasRect)("safeAreaReference", safeAreaReference);
}

void PageRect::AdjustWebViewRectWithToolbar(UIRect* toolbarRect) {
  referenceToolbarRect = toolbarRect;
  Layout();
}

void PageRect::Layout() {
  auto* page = Get<UIRect>();
  if (!referenceToolbarRect) {
    page->anchorMin.y = 0, page->anchorMax.y = 1;
    page->sizeDelta.y = page->anchoredPosition.y = 0;
    if (webviewBorder) webviewBorder->anchorMin = {0, 0}, webviewBorder->anchorMax = {1, 1};
    return;
  }
  if (!safeAreaReference || !canvasRect) return;
  safeAreaReference->anchorMin.y = 0;  // the page reaches the lower edge of the screen
  safeAreaReference->Place();
  page->anchorMin = {safeAreaReference->anchorMin.x, 0};
  page->anchorMax = {safeAreaReference->anchorMax.x, 1};
  // The inset is what the page loses at its top: the part of the canvas outside the safe area plus
  // the toolbar. A canvas 1000 high with a safe area of 950 and a toolbar of 80 gives 130. The
  // page gets 130 less height and moves down by 65, so with a pivot in the middle its lower edge
  // stays in place.
  const float inset = canvasRect->Size().y - safeAreaReference->Size().y + referenceToolbarRect->Size().y;
  const Vec2 size{0, -inset}, place{0, -0.5f * inset};
  // Changing the rect can lead back here through OnRectChanged. An unchanged result ends that
  // circle and keeps OnWebViewRectUpdated for real changes.
  if (page->sizeDelta == size && page->anchoredPosition == place) return;
  page->sizeDelta = size, page->anchoredPosition = place;
  if (webviewBorder) webviewBorder->sizeDelta = size, webviewBorder->anchoredPosition = place;
  OnWebViewRectUpdated();
}

void Visual::Describe(Description& d) {
  Component::Describe(d);
  d("toolbackBackground", toolbackBackground)("doneButton", doneButton)("forwardButton", forwardButton)("backButton", backButton);
  d("doneButtonText", doneButtonText);
}

// Passes the clicks on as the visual's own events, and takes the label's colour for enabled
// buttons until SetTextColor replaces it.
void Visual::Initialize() {
  doneButton->onClick.AddOnce(&OnDoneButtonPressed, &Event<>::Raise);
  backButton->onClick.AddOnce(&OnBackButtonPressed, &Event<>::Raise);
  forwardButton->onClick.AddOnce(&OnForwardButtonPressed, &Event<>::Raise);
  textColor = doneButtonText->color;
  for (auto* button : {backButton.Get(), forwardButton.Get()}) button->tints = false;  // instead, SetState colours these buttons
}

void Visual::SetTextColor(const Color& color) {
  textColor = doneButtonText->color = color;
  // Sets the same states again, because only SetState brings the new colour to the enabled
  // buttons.
  SetNavigationButtonState(backButton->interactable, forwardButton->interactable);
}
void Visual::SetShowToolbarNavigationButtons(bool show) {
  backButton->Owner().SetActive(show);
  forwardButton->Owner().SetActive(show);
}
void Visual::DisableForwardNavigationButtons() { forwardButton->Owner().SetActive(false); }
void Visual::SetState(Button& button, bool on) const {
  button.interactable = on;
  if (auto* mark = button.Target()) mark->color = on ? textColor : DefaultDisabledButtonColor;
}
void Visual::SetNavigationButtonState(bool canGoBack, bool canGoForward) {
  SetState(*backButton, canGoBack);
  SetState(*forwardButton, canGoForward);
}

// The orientation is read once, so a later turn of the screen doesn't change the visual. Both
// visuals are hidden and stay so until Show is called.
void Custom::Setup(Visual* portrait, Visual* landscape, PageRect* rect, std::function<void()> whenDone) {
  close = std::move(whenDone);
  referenceWebRect = rect;
  portrait->Hide();
  landscape->Hide();
  const auto stands = Platform::Current().Orientation();
  visual = stands == ScreenOrientation::LandscapeLeft || stands == ScreenOrientation::LandscapeRight ? landscape : portrait;
  visual->OnBackButtonPressed.AddOnce(this, &Custom::HandleOnBack);
  visual->OnForwardButtonPressed.AddOnce(this, &Custom::HandleOnForward);
  visual->OnDoneButtonPressed.AddOnce(this, &Custom::HandleOnDone);
  visual->OnToolbarRectTransformDimensionsChange.AddOnce(rect, &PageRect::Layout);
  visual->Initialize();
  SetNavigationButtonState(false, false);
  rect->AdjustWebViewRectWithToolbar(visual->Get<UIRect>());
}
// Without Setup there is no visual to leave. Otherwise the handlers must go, since the visual can
// outlive the toolbar and still raise its events.
Custom::~QXBaseWebViewToolbarCustom() {
  if (!visual) return;
  for (auto* event : {&visual->OnBackButtonPressed, &visual->OnForwardButtonPressed, &visual->OnDoneButtonPressed}) event->RemoveAll(this);
}
void Custom::HandleOnBack() { if (webView) webView->GoBack(); }
void Custom::HandleOnForward() { if (webView) webView->GoForward(); }
// Asks the page again in each step, so the buttons follow its history without any event from the
// page.
void Custom::Execute() { if (webView) SetNavigationButtonState(webView->CanGoBack(), webView->CanGoForward()); }
void Custom::SetToolbarColors(const QXBaseWebViewConfig::ToolbarColorConfiguration& colors) {
  visual->SetTextColor(colors.ToolbarTextColor);
  visual->SetBackgroundColor(colors.ToolbarBackgroundColor);
}

namespace {
void Ask(const char* function, std::vector<std::string> arguments = {}) {
  Platform::Current().CallPlugin(QXBaseWebViewToolbarIOS::PluginName, function, arguments);
}
}  // namespace

QXBaseWebViewToolbarIOS::QXBaseWebViewToolbarIOS(WebPage* webView) : QXBaseWebViewToolbar(webView) { SetToolbarColors({White, ToolbarColor}); }
void QXBaseWebViewToolbarIOS::ShowNavigationButtons(bool show) { Ask("SetShowToolbarNavigationButtons", {show ? "true" : "false"}); }
void QXBaseWebViewToolbarIOS::SetToolbarColors(const QXBaseWebViewConfig::ToolbarColorConfiguration& colors) {
  Ask("SetToolbarTextColor", {colors.ToolbarTextColor.ToText()});
  Ask("SetToolbarTintColor", {colors.ToolbarBackgroundColor.ToText()});
}
void QXBaseWebViewToolbarIOS::SetDoneButtonText(const std::string& text) { Ask("SetToolbarDoneButtonText", {text}); }
void QXBaseWebViewToolbarIOS::Show() { Ask("SetShowToolbar", {"true"}); }
void QXBaseWebViewToolbarIOS::Hide() { Ask("SetShowToolbar", {"false"}); }

}  // namespace QX::Base
