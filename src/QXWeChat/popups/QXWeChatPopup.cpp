/*
 * Shows two kinds of popup that share one pair of animations. The picture popup is made once,
 * hidden after use and shown again by its manager, which allows it only when there is a picture.
 * The message popup is made for each message and destroyed after closing, and its callers get the
 * answer through callbacks. In both, the buttons work only after the opening animation has ended,
 * and the back key is registered for as long as the popup is open.
 */
#include "QXWeChat/popups/QXWeChatPopup.h"

#include "QXBase/ui/DownloadedPicture.h"
#include "QXBase/ui/Screens.h"
#include "QXWeChat/QXWeChatAnalyticsHelper.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"

namespace QX::WeChat {

using namespace Tween;

void QXWeChatPopupAnimator::AnimateInPopup(Image* blockerImage, SceneObject* panelTransform, Action onComplete) {
  // Ends a tween still running on the panel, or growing and shrinking would both change its scale.
  QXTweenTransform::StopAll(panelTransform);
  // Sets the blocker transparent at once, so that the fade starts from 0 whatever its alpha was
  // before.
  blockerImage->CrossFadeAlpha(0, 0);
  blockerImage->CrossFadeAlpha(1, PanelBlockerImgFadeInDuration);
  QXTweenTransform::QXScale(panelTransform, {1, 1, 1}, PanelScaleUpDuration, QXTweenEaseType::BackOut, std::move(onComplete));
}
void QXWeChatPopupAnimator::AnimateOutPopup(Image* blockerImage, SceneObject* panelTransform, Action onComplete) {
  QXTweenTransform::StopAll(panelTransform);
  blockerImage->CrossFadeAlpha(0, PanelBlockerImgFadeOutDuration);
  // The empty braces are a scale of zero, from which AnimateInPopup can grow the panel again. The
  // completion callback runs after the shrinking, so owners hide or destroy the panel there.
  QXTweenTransform::QXScale(panelTransform, {}, PanelScaleDownDuration, QXTweenEaseType::BackIn, std::move(onComplete));
}

void QXWeChatPopup::Describe(Description& d) {
  Component::Describe(d);
  d("popupRawImage", popupRawImage)("backgroundImage", backgroundImage)("popupRawImageButton", popupRawImageButton);
  d("closeButton", closeButton)("popupRectTransform", popupRectTransform);
}
void QXWeChatPopup::Initialize() {
  // Inactive buttons are included, since they would otherwise stay without their setup.
  for (auto* button : Owner().GetAllBelow<QXWeChatUIButton>(Inactive::Include)) button->Initialize();
  Owner().KeepAcrossScenes();
  popupRawImageButton->AddOnClickListener([this] { OnOpenWeChatSubscriptionButtonTapped(); });
  closeButton->AddOnClickListener([this] { OnCloseButtonTapped(); });
  ToggleButtonsInput(false);
  popupRectTransform->SetLocalScale({});  // AnimateIn makes it grow from this size
  Owner().SetActive(false);
}
// The picture's button needs both flags: if it has been made non-interactable,
// ToggleButtonsInput(true) enables the close button alone.
void QXWeChatPopup::ToggleButtonsInput(bool on) {
  closeButton->ToggleInteractable(on);
  popupRawImageButton->ToggleInteractable(on && isRawImageButtonInteractable);
}
void QXWeChatPopup::ApplyNewPopupImage() { ShowDownloadedPicture(popupRawImage, popupImageBytes, "the popup's picture"); }
void QXWeChatPopup::ClearPopupImage() { popupRawImage->texture = nullptr; }
// The picture is set before the object becomes active, so that the popup doesn't appear without
// it.
void QXWeChatPopup::AnimateIn() {
  ApplyNewPopupImage();
  Owner().SetActive(true);
  BackKey::Push(this);
  QXWeChatPopupAnimator::AnimateInPopup(backgroundImage, popupRectTransform, [this] { ToggleButtonsInput(true); });
}
void QXWeChatPopup::AnimateOut() {
  // The back key and the buttons are switched off before the shrinking starts, so no input can ask
  // for a second closing meanwhile.
  BackKey::Remove(this);
  ToggleButtonsInput(false);
  QXWeChatPopupAnimator::AnimateOutPopup(backgroundImage, popupRectTransform, [this] {
    Owner().SetActive(false);
    // Drops the texture only once the popup is hidden. The next AnimateIn builds it again from
    // popupImageBytes.
    ClearPopupImage();
  });
}
bool QXWeChatPopup::OnBack() {
  OnBackButtonTapped();
  return true;
}

using Manager = QXWeChatPopupManager;

void Manager::Initialize() {
  popup = MakeScreen<QXWeChatPopup>("QXWeChatPopup");
  popup->OnOpenWeChatSubscriptionButtonTapped.Add(this, &Manager::HandleOnTapped);
  popup->OnCloseButtonTapped.Add(this, &Manager::HandleOnClosed);
  popup->OnBackButtonTapped.Add(this, &Manager::HandleOnBack);
  popup->Initialize();
}
// True only if the popup opens now. Without a picture it returns false and notes in
// isWaitingToShow that a popup was wanted; if the popup is already open, it changes nothing.
bool Manager::TryAnimateInPopup() {
  if (isShowing) return false;
  isWaitingToShow = !popup->HasImage();
  if (isWaitingToShow) return false;
  isShowing = true;
  // Has to come before AnimateIn, whose final step reads this setting when it enables the buttons.
  popup->ToggleRawImageButtonInteraction(isRawImageButtonInteractable);
  popup->AnimateIn();
  QXWeChatAnalyticsHelper::SendPopupShownEvent();
  return true;
}
bool Manager::TryAnimateOutPopup() {
  // Also withdraws a wish to show that is still waiting for a picture, even if nothing is open and
  // the result is false.
  isWaitingToShow = false;
  if (!std::exchange(isShowing, false)) return false;
  popup->AnimateOut();
  return true;
}
void Manager::UpdatePopupImage(const SharedBytes& bytes) {
  popup->SetImage(bytes);
  // An open popup changes its picture at once; a hidden one takes the stored bytes at the next
  // AnimateIn.
  if (isShowing) popup->ApplyNewPopupImage();
}
void Manager::HandleOnTapped() {
  QXWeChatAnalyticsHelper::SendPopupTapEvent();
  OnPopupTapped();
}
void Manager::HandleOnClosed() {
  // Closes before the event is raised, so that a listener finds the popup no longer showing.
  TryAnimateOutPopup();
  QXWeChatAnalyticsHelper::SendPopupCancelEvent();
  OnPopupClosed();
}
void Manager::ParentsLockSuccess() { QXWeChatAnalyticsHelper::SendParentsLockSuccessEvent(); }

using UI = QXWeChatCustomPopupUI;
using Custom = QXWeChatCustomPopup;

void UI::Describe(Description& d) {
  Component::Describe(d);
  d("txt_Message", txt_Message)("txt_OK", txt_OK)("txt_Cancel", txt_Cancel)("btn_OK", btn_OK)("btn_Cancel", btn_Cancel)("btn_Blocker", btn_Blocker);
  d("img_Blocker", img_Blocker)("tr_Panel", tr_Panel)("OneButtonPopupButtonTapped", &UI::OneButtonPopupButtonTapped);
  d("TwoButtonPopupButtonTapped", &UI::TwoButtonPopupButtonTapped);
}
void UI::Initialize() {
  ToggleButtons(false);
  tr_Panel->SetLocalScale({});
}
// A message with one button may lack some of these controls, so null ones are skipped.
void UI::ToggleButtons(bool on) { for (auto* button : {btn_OK.Get(), btn_Cancel.Get(), btn_Blocker.Get()}) if (button) button->interactable = on; }
void UI::AnimateIn() {
  Owner().SetActive(true);
  QXWeChatPopupAnimator::AnimateInPopup(img_Blocker, tr_Panel, [this] { ToggleButtons(true); });
}
// Unlike the picture popup, this one isn't reused: the whole object is destroyed, but only after
// the shrinking has been seen.
void UI::AnimateOut() {
  QXWeChatPopupAnimator::AnimateOutPopup(img_Blocker, tr_Panel, [this] {
    ToggleButtons(false);
    Destroy(&Owner());
  });
}

// One message is open at a time. If a second is requested meanwhile, its texts are not shown, but
// its callback joins the list and gets the same answer as the first.
void Custom::Open(const char* resource, const std::string& message, const std::string& ok, const std::string& cancel, std::function<void(bool)> callBack) {
  if (!instance) {
    instance = MakeScreen<QXWeChatCustomPopup>(resource);
    auto* ui = instance->Get<QXWeChatCustomPopupUI>();
    instance->popupUI = ui;
    // Shrinks the panel to zero and disables the buttons, so it must come before AnimateIn.
    ui->Initialize();
    ui->txt_Message->text = message;
    ui->txt_OK->text = ok;
    if (!cancel.empty() && ui->txt_Cancel) ui->txt_Cancel->text = cancel;
    ui->OnOneButtonPopupButtonTapped.Add(instance.Get(), &Custom::HandleOnOneButton);
    ui->OnTwoButtonPopupButtonTapped.Add(instance.Get(), &Custom::CloseWith);
    // CloseWith does nothing while this is false, so it is set before the message can be closed.
    instance->isShowing = true;
    ui->AnimateIn();
    BackKey::Push(instance);
  }
  instance->onClose.push_back(std::move(callBack));
}
void Custom::ShowOneButton(const std::string& messageTxt, const std::string& okButtonTxt, std::function<void()> callBack) {
  // The wrapper ignores the answer, so the callback also runs when the message is closed with the
  // back key or by Close. An empty callback is allowed.
  Open(oneButtonPopupResourcePath, messageTxt, okButtonTxt, "", [callBack](bool) { if (callBack) callBack(); });
}
void Custom::ShowTwoButton(const std::string& messageTxt, const std::string& okButtonTxt, const std::string& cancelButtonTxt, std::function<void(bool)> callBack) {
  Open(twoButtonPopupResourcePath, messageTxt, okButtonTxt, cancelButtonTxt, std::move(callBack));
}
void Custom::CloseWith(bool isOK) {
  // Only the first closing counts, so a second tap during the animation can't run the callbacks
  // again.
  if (!std::exchange(isShowing, false)) return;
  BackKey::Remove(this);
  popupUI->AnimateOut();
  instance = nullptr;  // the callbacks may open another message
  // The list is taken out before the loop, so each callback runs once and none can change the list
  // being walked. A message opened by a callback gets its own object and list, as `instance` is
  // already null.
  for (auto& callBack : std::exchange(onClose, {})) if (callBack) callBack(isOK);
}
// Counts as a refusal: the waiting callbacks get false. Without an open message nothing happens.
void Custom::Close() { if (instance) instance->CloseWith(false); }
bool Custom::OnBack() {
  CloseWith(false);
  return true;
}

}  // namespace QX::WeChat
