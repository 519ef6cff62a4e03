#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; class Template; }

namespace QX::Base {

class UIClickableText;

/// Lets the panel of a privacy question grow to its full size.
class QXPrivacyPolicyPopupUIPanelAnimation : public Component {
  DESCRIBED(QXPrivacyPolicyPopupUIPanelAnimation, Component, "QX.Base.LegalAgreement.QXPrivacyPolicyPopupUIPanelAnimation")
 public:
  Ref<SceneObject> popupTransform;
  float animateInDuration = 0.5f;
  Event<> OnPopupAnimateInDone;
  void AnimateIn();
  void Dispose();  ///< stops the animation without raising the event
};

/// One of the two privacy questions. Its buttons and links work as soon as it has its full size.
class QXPrivacyPolicyPopupUIPanel : public Component {
  DESCRIBED(QXPrivacyPolicyPopupUIPanel, Component, "QX.Base.LegalAgreement.QXPrivacyPolicyPopupUIPanel")
 public:
  Ref<Button> agreeButton, cancelButton;
  Ref<UIClickableText> clickableText;
  Ref<QXPrivacyPolicyPopupUIPanelAnimation> uiPanelAnimation;
  Event<> OnAgreeButtonTapped, OnQuitButtonTapped, OnPopupHidden;
  Event<std::string> OnHrefTextTapped;
  void Show(bool instantly);
  void Hide();
  void Dispose();

 private:
  void Wire();
};

/// Fades the background behind the privacy questions.
class QXPrivacyPolicyPopupUIAnimation : public Component {
  DESCRIBED(QXPrivacyPolicyPopupUIAnimation, Component, "QX.Base.LegalAgreement.QXPrivacyPolicyPopupUIAnimation")
 public:
  Ref<UIRect> backgroundContainer;
  void Initialize();
  void AnimateIn();
  void AnimateOut();

 private:
  std::vector<Ref<Image>> backgroundImages;
};

/// Asks for consent to the privacy policy. After a refusal, asks a second time.
class QXPrivacyPolicyPopupUI : public Component, public BackKey::Handler {
  DESCRIBED(QXPrivacyPolicyPopupUI, Component, "QX.Base.LegalAgreement.QXPrivacyPolicyPopupUI")
 public:
  static constexpr float delayToShowPopupTime = 0.3f;
  Ref<UIRect> customBackgroundRectTransform;
  Ref<QXPrivacyPolicyPopupUIAnimation> uiAnimation;
  Ref<QXPrivacyPolicyPopupUIPanel> firstStepPanel, secondStepPanel;
  Ref<Canvas> canvasScaler;
  Event<> OnAgreePrivacyPolicy, OnDisagreePrivacyPolicy;
  Event<std::string> OnHrefTextTapped;
  void LoadUI(const Template* background);  ///< `background` may be null
  void Dispose();
  bool OnBack() override { return true; }  ///< ignores the back key, and keeps it from the screens behind

 private:
  void HandleOnFirstAgreed();
  void HandleOnFirstCancelled();
  void HandleOnFirstHidden();
  void HandleOnSecondAgreed();
  void ShowSecond();
};

}  // namespace QX::Base
