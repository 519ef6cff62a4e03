/*
 * Fills a popup template from a configuration, shows it and turns taps into events. Awake must run
 * before SetupPopupAndShow, as it finds the canvas and hides the popup until its content is ready.
 * The buttons and the back key all end in OnPopupButtonOneTapped. None of them closes the popup,
 * so whoever listens has to call Dispose.
 */
#include "QXBase/popups/QXGenericPopupUI.h"

#include <algorithm>

#include "QXBase/orientation/QXBaseOrientationController.h"
#include "QXBase/popups/UIClickableText.h"
#include "QXBase/utilities/IsBlank.h"
#include "engine/objects/Template.h"
#include "engine/time/Tween.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

using UI = QXGenericPopupUI;

void UI::HeaderIconConfig::Describe(Description& d) { d("IconType", IconType)("Icon", Icon); }

void UI::Describe(Description& d) {
  Component::Describe(d);
  d("window", window);
  d("headerIconRectTransform", headerIconRectTransform)("backgroundImage", backgroundImage)("messageText", messageText);
  d("leftButtonText", leftButtonText)("rightButtonText", rightButtonText)("waterMarkText", waterMarkText);
  d("leftButton", leftButton)("rightButton", rightButton)("defaultColor", defaultColor)("transparentColor", transparentColor);
  d("headerIconConfigs", headerIconConfigs);
}

void UI::Awake() {
  popupCanvasScaler = Get<Canvas>();
  QXBaseOrientationController::Instance().OnScreenOrientationChanged.AddOnce(this, &UI::AdjustCanvasScaler);
  Owner().SetActive(false);
}

void UI::OnDestroy() { QXBaseOrientationController::Instance().OnScreenOrientationChanged.RemoveAll(this); }

void UI::AdjustCanvasScaler() {
  const Vec2 screen = Platform::Current().ScreenSize();
  // A portrait screen of 1080 by 1920 gets 0.25; a landscape or square one gets 1.
  popupCanvasScaler->match = screen.x < screen.y ? PortraitCanvasScalerMatch : 1;
}

void UI::SetupPopupAndShow(const QXGenericPopupBaseConfiguration& configuration) {
  AdjustCanvasScaler();
  backgroundImage->color = configuration.IsTransparent ? transparentColor : defaultColor;
  messageText->SetText(configuration.MessageText);
  messageText->OnLinkClicked.AddOnce(&OnHrefTextTapped, &Event<std::string>::Raise);
  messageText->ReEnable();
  // Swapping the references before texts and handlers are set lets the rest ignore the preference:
  // `rightButton` now means the object on the left, yet it still shows RightButtonText and still
  // answers true.
  if (configuration.IsLeftPreferred) {
    std::swap(leftButton, rightButton);
    std::swap(leftButtonText, rightButtonText);
  }
  rightButtonText->text = configuration.RightButtonText;
  waterMarkText->text = configuration.WatermarkText;
  rightButton->onClick.AddOnce(this, &UI::TapRight);
  const bool hasLeft = !configuration.LeftButtonText.empty();
  if (hasLeft) {
    leftButtonText->text = configuration.LeftButtonText;
    leftButton->onClick.AddOnce(this, &UI::TapLeft);
  }
  // This comes after the swap, so a message without left text hides whichever object now has the
  // left role.
  leftButton->Owner().SetActive(hasLeft);
  if (auto* custom = dynamic_cast<const QXGenericPopupCustomConfiguration*>(&configuration)) SetCustomHeaderIcon(custom->CustomHeaderIconResourcesPath);
  else if (auto* usual = dynamic_cast<const QXGenericPopupConfiguration*>(&configuration)) SetHeaderIcon(usual->HeaderIcon);
  popupCanvasScaler->order = configuration.UseMaxCameraDepth() ? MaxCameraDepth : DefaultCameraDepth;
  Owner().SetActive(true);
  BackKey::Push(this);
  if (!window) return;
  window->SetLocalScale({0.8f, 0.8f, 1});
  // Real time lets the window grow even while game time is stopped.
  tween::Scale(window, 1, 0.25f).SetEase(Ease::OutBack).SetRealTime();
}

void UI::SetHeaderIcon(HeaderIcons icon) {
  // An icon without an entry, or with an empty one, leaves the header without a picture.
  const auto found = std::ranges::find(headerIconConfigs, icon, &HeaderIconConfig::IconType);
  if (found != headerIconConfigs.end() && found->Icon) found->Icon->SetActive(true);
}

void UI::SetCustomHeaderIcon(const std::string& resourcesPath) {
  if (IsBlank(resourcesPath)) return;
  const auto original = Resources::Load<Template>(resourcesPath);
  if (!original) return;
  auto* rect = Copy(*original, &headerIconRectTransform->Owner())->GetOrAdd<UIRect>();
  // Anchors and pivot at the bottom centre, with a zero position, set the header's lower edge on
  // its parent's lower edge, whatever its size.
  rect->anchorMin = rect->anchorMax = rect->pivot = RectBottomCenterAnchor;
  rect->anchoredPosition = {};
}

bool UI::OnBack() {
  if (!IsActive()) return false;
  // The back key answers false even if the message has no left button.
  TapLeft();
  return true;
}

void UI::Dispose() {
  // The back key must let go of this handler before its object is destroyed.
  BackKey::Remove(this);
  Owner().SetActive(false);
  Destroy(&Owner());
}

}  // namespace QX::Base
