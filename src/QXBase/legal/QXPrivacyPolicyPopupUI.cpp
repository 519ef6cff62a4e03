/*
 * Shows the privacy question in up to two steps. LoadUI connects the panels' events, prepares the
 * background and lets the first panel grow. A yes there ends the popup with OnAgreePrivacyPolicy;
 * a no brings the second panel after a short delay, and its buttons decide. The popup only reports
 * the answer: whoever listens must call Dispose to remove it.
 */
#include "QXBase/legal/QXPrivacyPolicyPopupUI.h"

#include "QXBase/legal/QXPrivacyPolicyPopupDataHelper.h"
#include "QXBase/orientation/QXBaseOrientationController.h"
#include "QXBase/popups/UIClickableText.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/objects/Template.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

using namespace Tween;

using PanelAnimation = QXPrivacyPolicyPopupUIPanelAnimation;
using Panel = QXPrivacyPolicyPopupUIPanel;
using Background = QXPrivacyPolicyPopupUIAnimation;
using UI = QXPrivacyPolicyPopupUI;
using Answers = QXPrivacyPolicyPopupAnalytics;

void PanelAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("popupTransform", popupTransform)("animateInDuration", animateInDuration);
}
void PanelAnimation::AnimateIn() {
  // Starts from nothing, so that the panel doesn't flash at full size before it grows.
  popupTransform->SetLocalScale({});
  // The callback uses this component, so Dispose must stop the animation before the component is
  // destroyed.
  QXTweenTransform::QXScale(popupTransform, {1, 1, 1}, animateInDuration, QXTweenEaseType::BackOut, [this] { OnPopupAnimateInDone(); });
}
void PanelAnimation::Dispose() { if (popupTransform) QXTweenTransform::StopAll(popupTransform); }

void Panel::Describe(Description& d) {
  Component::Describe(d);
  d("agreeButton", agreeButton)("cancelButton", cancelButton)("clickableText", clickableText)("uiPanelAnimation", uiPanelAnimation);
}
void Panel::Show(bool instantly) {
  Owner().SetActive(true);
  if (instantly) return Wire();
  // Leaves the buttons without handlers while the panel grows, so that an early tap can't answer.
  // The handler is added before the animation starts, so its end can't be missed.
  uiPanelAnimation->OnPopupAnimateInDone.AddOnce(this, &Panel::Wire);
  uiPanelAnimation->AnimateIn();
}
void Panel::Wire() {
  agreeButton->onClick.AddOnce(&OnAgreeButtonTapped, &Event<>::Raise);
  cancelButton->onClick.AddOnce(&OnQuitButtonTapped, &Event<>::Raise);
  clickableText->OnLinkClicked.AddOnce(&OnHrefTextTapped, &Event<std::string>::Raise);
  clickableText->ReEnable();
}
void Panel::Hide() {
  Owner().SetActive(false);
  // Listeners run inside Hide, after the panel is inactive. Anything they read must be set before
  // Hide is called.
  OnPopupHidden();
}
void Panel::Dispose() {
  uiPanelAnimation->Dispose();
  clickableText->OnLinkClicked.RemoveAll(&OnHrefTextTapped);
}

void Background::Describe(Description& d) {
  Component::Describe(d);
  d("backgroundContainer", backgroundContainer);
}
void Background::Initialize() {
  backgroundImages.clear();
  // Includes inactive images, so that those switched on later have been faded too.
  for (auto* image : backgroundContainer->Owner().GetAllBelow<Image>(Inactive::Include)) backgroundImages.push_back(image);
}
void Background::AnimateIn() {
  for (auto& image : backgroundImages) {
    // Sets the images to transparent at once; the next call then fades them in over half a second.
    image->CrossFadeAlpha(0, 0);
    image->CrossFadeAlpha(1, 0.5f);
  }
}
void Background::AnimateOut() { for (auto& image : backgroundImages) image->CrossFadeAlpha(0, 0.3f); }

void UI::Describe(Description& d) {
  Component::Describe(d);
  d("customBackgroundRectTransform", customBackgroundRectTransform)("uiAnimation", uiAnimation);
  d("firstStepPanel", firstStepPanel)("secondStepPanel", secondStepPanel)("canvasScaler", canvasScaler);
}

void UI::LoadUI(const Template* background) {
  canvasScaler->match = QXBaseOrientationController::Instance().IsLandscape() ? 1 : 0;
  firstStepPanel->OnAgreeButtonTapped.AddOnce(this, &UI::HandleOnFirstAgreed);
  firstStepPanel->OnQuitButtonTapped.AddOnce(this, &UI::HandleOnFirstCancelled);
  firstStepPanel->OnPopupHidden.AddOnce(this, &UI::HandleOnFirstHidden);
  secondStepPanel->OnAgreeButtonTapped.AddOnce(this, &UI::HandleOnSecondAgreed);
  // A refusal is reported directly, without hiding the panel, because a hidden second panel means
  // consent.
  secondStepPanel->OnQuitButtonTapped.AddOnce(&OnDisagreePrivacyPolicy, &Event<>::Raise);
  // Only HandleOnSecondAgreed may therefore hide this panel. Hiding it for another reason would
  // store a consent that nobody gave.
  secondStepPanel->OnPopupHidden.AddOnce(&OnAgreePrivacyPolicy, &Event<>::Raise);
  for (auto* panel : {firstStepPanel.Get(), secondStepPanel.Get()}) panel->OnHrefTextTapped.AddOnce(&OnHrefTextTapped, &Event<std::string>::Raise);
  // Must come before Initialize, which collects the images that exist below the container at that
  // moment.
  if (background) Copy(*background, &customBackgroundRectTransform->Owner());
  Owner().KeepAcrossScenes();
  BackKey::Push(this);
  uiAnimation->Initialize();
  uiAnimation->AnimateIn();
  firstStepPanel->Show(false);
}

void UI::HandleOnFirstAgreed() {
  // HandleOnFirstHidden reads this flag during Hide, so it has to be set first.
  Answers::PrivacyPolicyPopup_1_Agree = true;
  firstStepPanel->Hide();
}
void UI::HandleOnFirstCancelled() {
  Answers::PrivacyPolicyPopup_1_Agree = false;
  firstStepPanel->Hide();
}
void UI::HandleOnFirstHidden() {
  if (Answers::PrivacyPolicyPopup_1_Agree) OnAgreePrivacyPolicy();
  else CallLater(&UI::ShowSecond, delayToShowPopupTime);
}
void UI::ShowSecond() { secondStepPanel->Show(true); }
void UI::HandleOnSecondAgreed() {
  Answers::PrivacyPolicyPopup_2_Agree = true;
  secondStepPanel->Hide();
}

void UI::Dispose() {
  // A refusal may have scheduled ShowSecond, which must not run on a destroyed popup.
  CancelCalls();
  for (auto* panel : {firstStepPanel.Get(), secondStepPanel.Get()}) {
    // Clears the events completely, since some handlers are registered for this popup's events and
    // not for the popup itself.
    for (auto* event : {&panel->OnAgreeButtonTapped, &panel->OnQuitButtonTapped, &panel->OnPopupHidden}) event->Clear();
    panel->OnHrefTextTapped.Clear();
    panel->Dispose();
  }
  DestroyNow(&Owner());
}

}  // namespace QX::Base
