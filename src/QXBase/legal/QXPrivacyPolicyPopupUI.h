#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; class Template; }

namespace QX::Base {

class UIClickableText;

/// The body of one question, which grows in.
class QXPrivacyPolicyPopupUIPanelAnimation : public Component {
  DESCRIBED(QXPrivacyPolicyPopupUIPanelAnimation, Component, "QX.Base.LegalAgreement.QXPrivacyPolicyPopupUIPanelAnimation")
 public:
  Ref<SceneObject> popupTransform;
  float animateInDuration = 0.5f;
  Event<> OnPopupAnimateInDone;
  void AnimateIn();
  void Dispose();  ///< what runs stops without a word
};

/// One of the two questions. Its buttons and links work once it stands there.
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

/// Fades what lies behind the questions.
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

/// Asks for consent, and once more when that is refused.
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
  void LoadUI(const Template* background);  ///< null for none
  void Dispose();
  bool OnBack() override { return true; }  ///< only its buttons answer, and nothing below hears the key

 private:
  void HandleOnFirstAgreed();
  void HandleOnFirstCancelled();
  void HandleOnFirstHidden();
  void HandleOnSecondAgreed();
  void ShowSecond();
};

}  // namespace QX::Base
