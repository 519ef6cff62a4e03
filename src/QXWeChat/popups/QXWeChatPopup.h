#pragma once
#include <functional>
#include <memory>
#include <string>

#include "QXBase/ui/PressableButton.h"
#include "QXBase/web/SharedBytes.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; }

namespace QX::WeChat {

class QXWeChatUIButton : public PressableButton {
  NAMED(QXWeChatUIButton, PressableButton, "QX.WeChat.QXWeChatUIButton")
};

/// Animates the module's popups. They grow and shrink while their background fades in and out.
class QXWeChatPopupAnimator {
 public:
  using Action = std::function<void()>;
  static constexpr float PanelScaleUpDuration = 0.6f, PanelScaleDownDuration = 0.5f, PanelBlockerImgFadeInDuration = 0.4f, PanelBlockerImgFadeOutDuration = 0.4f;
  static void AnimateInPopup(Image* blockerImage, SceneObject* panelTransform, Action onComplete);
  static void AnimateOutPopup(Image* blockerImage, SceneObject* panelTransform, Action onComplete);
};

/// The popup that asks the user to follow the makers. The backend supplies its picture.
class QXWeChatPopup : public Component, public BackKey::Handler {
  DESCRIBED(QXWeChatPopup, Component, "QX.WeChat.QXWeChatPopup")
 public:
  Event<> OnCloseButtonTapped, OnOpenWeChatSubscriptionButtonTapped, OnBackButtonTapped;
  Ref<Image> popupRawImage, backgroundImage;
  Ref<QXWeChatUIButton> popupRawImageButton, closeButton;
  Ref<SceneObject> popupRectTransform;
  void Initialize();
  void AnimateIn();
  void AnimateOut();
  void SetImage(const SharedBytes& bytes) { popupImageBytes = bytes; }
  bool HasImage() const { return !popupImageBytes.Empty(); }
  void ApplyNewPopupImage();
  void ClearPopupImage();
  void ToggleButtonsInput(bool on);
  void ToggleRawImageButtonInteraction(bool on) { isRawImageButtonInteractable = on; }
  bool OnBack() override;

 private:
  SharedBytes popupImageBytes;
  bool isRawImageButtonInteractable = true;
};

/// Shows the popup that asks the user to follow the makers, once its picture is loaded.
class QXWeChatPopupManager {
 public:
  Event<> OnPopupClosed, OnPopupTapped;
  bool IsWaitingToShow() const { return isWaitingToShow; }
  bool IsShowing() const { return isShowing; }
  void Initialize();
  bool TryAnimateInPopup();
  bool TryAnimateOutPopup();
  void UpdatePopupImage(const SharedBytes& bytes);
  void SetPopupWaitingToShow() { isWaitingToShow = true; }
  void ToggleRawImageButtonInteraction(bool on) { isRawImageButtonInteractable = on; }
  void ParentsLockSuccess();

 private:
  void HandleOnTapped();
  void HandleOnClosed();
  void HandleOnBack() { if (isShowing) HandleOnClosed(); }
  Ref<QXWeChatPopup> popup;
  bool isWaitingToShow = false, isShowing = false, isRawImageButtonInteractable = true;
};

/// The visible parts of a short message: its text, buttons and background.
class QXWeChatCustomPopupUI : public Component {
  DESCRIBED(QXWeChatCustomPopupUI, Component, "QX.WeChat.QXWeChatCustomPopupUI")
 public:
  Event<> OnOneButtonPopupButtonTapped;
  Event<bool> OnTwoButtonPopupButtonTapped;
  Ref<Label> txt_Message, txt_OK, txt_Cancel;
  Ref<Button> btn_OK, btn_Cancel, btn_Blocker;
  Ref<Image> img_Blocker;
  Ref<SceneObject> tr_Panel;
  void Initialize();
  void AnimateIn();
  void AnimateOut();
  void ToggleButtons(bool on);
  void OneButtonPopupButtonTapped() { OnOneButtonPopupButtonTapped(); }
  void TwoButtonPopupButtonTapped(bool isOKButtonTapped) { OnTwoButtonPopupButtonTapped(isOKButtonTapped); }
};

/// Shows a short message with one or two buttons. The back key acts like the second button. If a message is already open, no new
/// one appears, and the new callback gets the answer to the open one.
class QXWeChatCustomPopup : public Component, public BackKey::Handler {
  NAMED(QXWeChatCustomPopup, Component, "QX.WeChat.QXWeChatCustomPopup")
 public:
  static constexpr const char *oneButtonPopupResourcePath = "QXWeChatCustomOneButtonPopup", *twoButtonPopupResourcePath = "QXWeChatCustomTwoButtonPopup";
  static void ShowOneButton(const std::string& messageTxt, const std::string& okButtonTxt, std::function<void()> callBack);
  static void ShowTwoButton(const std::string& messageTxt, const std::string& okButtonTxt, const std::string& cancelButtonTxt, std::function<void(bool)> callBack);
  static void Close();
  bool OnBack() override;

 private:
  static void Open(const char* resource, const std::string& message, const std::string& ok, const std::string& cancel, std::function<void(bool)> callBack);
  void HandleOnOneButton() { CloseWith(true); }
  void CloseWith(bool isOK);
  Ref<QXWeChatCustomPopupUI> popupUI;
  std::vector<std::function<void(bool)>> onClose;
  bool isShowing = false;
  static inline Ref<QXWeChatCustomPopup> instance;
};

}  // namespace QX::WeChat
