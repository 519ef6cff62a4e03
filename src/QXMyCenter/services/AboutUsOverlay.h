#pragma once
#include <memory>
#include <string>
#include <vector>

#include "QXMyCenter/QXMyCenterUIButton.h"
#include "engine/ui/BackKey.h"

namespace engine { class Button; class Image; }

namespace QX::MyCenter {

/// Lists the versions of all modules, for customer support.
class AboutUsVersionInfoPopup : public Component, public BackKey::Handler {
  DESCRIBED(AboutUsVersionInfoPopup, Component, "QX.MyCenter.AboutUsVersionInfoPopup")
 public:
  Ref<Label> title, content;
  Ref<Image> paw;                     ///< gets backendDataReceivedColor when the backend's data has arrived
  Color backendDataReceivedColor;
  void Initialize();
  void Show();
  void Close();
  void SetPawToBackendDataReceivedColor();
  /// Returns an abbreviation, such as "MC" for "QXMyCenter".
  static std::string GetModuleIdentifier(const std::string& moduleName);
  static std::string Content();
  bool OnBack() override;
};

/// The page "About", with up to six links and the game's version.
class AboutUsOverlay : public Component, public BackKey::Handler {
  DESCRIBED(AboutUsOverlay, Component, "QX.MyCenter.AboutUsOverlay")
 public:
  Event<> OnBrandIntroductionButtonPressed, OnWriteReviewButtonPressed, OnPrivacyPolicyButtonPressed, OnNewsLetterButtonPressed;
  Event<> OnBtnTermOfServicePressed, OnBtnHowToDeleteAccountPressed, OnOverlayHidden;
  Ref<QXMyCenterUIButton> closeButton, brandIntroductionButton, writeReviewButton, privacyPolicyButton, newsletterButton;
  Ref<QXMyCenterUIButton> termOfServiceButton, howToDeleteAccountButton;
  Ref<Image> appIconRawImage;
  Ref<Button> versionNumberButton;
  Ref<Label> versionNumberText;
  void Initialize();
  void Show();
  void Hide();
  void SetAppIconImage(const std::string& pathInResources);
  void SetBackendDataIndicatorStateToReceived() { popup->SetPawToBackendDataReceivedColor(); }
  void UpdateAccountModuleState();
  bool OnBack() override;
  void OnDestroy() override;

 private:
  void ShowAccountButton() { howToDeleteAccountButton->Owner().SetActive(true); }
  void ShowPopup() { popup->Show(); }
  Ref<AboutUsVersionInfoPopup> popup;
  std::string iconResourcesPath;
};

}  // namespace QX::MyCenter
