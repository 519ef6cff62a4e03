/*
 * Shows the "About" page with its links, app icon and version number, and a popup listing the
 * modules' versions. Overlay::Initialize must run before anything else: it ties the link buttons
 * to public events, which the owner listens to, and finds the popup that other methods use
 * unchecked. Overlay and popup each register with BackKey when shown and leave it when closed, so
 * the back key closes them through the same methods as their buttons.
 */
#include "QXMyCenter/services/AboutUsOverlay.h"

#include <cctype>

#include "QXBase/QXBase.h"
#include "QXBase/orientation/QXBaseOrientationController.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "QXBase/utilities/IsBlank.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Controls.h"

namespace QX::MyCenter {

using Popup = AboutUsVersionInfoPopup;
using Overlay = AboutUsOverlay;

void Popup::Describe(Description& d) {
  Component::Describe(d);
  d("title", title)("content", content)("paw", paw)("backendDataReceivedColor", backendDataReceivedColor)("Close", &Popup::Close);
}

void Popup::Initialize() {
  title->text = Platform::Current().AppVersion();
  // Each button below the popup closes it, so one added there for another purpose would do so too.
  for (auto* button : Owner().GetAllBelow<Button>(Inactive::Include)) button->onClick.AddOnce(this, &Popup::Close);
}
// Builds the text at each opening, so it follows the current module data and screen orientation.
void Popup::Show() {
  content->text = Content();
  Owner().SetActive(true);
  BackKey::Push(this);
}
void Popup::Close() {
  BackKey::Remove(this);
  Owner().SetActive(false);
}
bool Popup::OnBack() {
  Close();
  return true;
}
void Popup::SetPawToBackendDataReceivedColor() { paw->color = backendDataReceivedColor; }

// Drops a leading "QX" and keeps capitals and digits. "QXMyCenter" becomes "MyCenter" and then
// "MC". One capital or none is too little, so "QXBase" gives the first three letters of the rest,
// "Bas".
std::string Popup::GetModuleIdentifier(const std::string& moduleName) {
  const std::string rest = moduleName.starts_with("QX") ? moduleName.substr(2) : moduleName;
  std::string capitals;
  // The character is unsigned because isupper and isdigit have undefined behavior for negative
  // values.
  for (const unsigned char c : rest) if (std::isupper(c) || std::isdigit(c)) capitals += static_cast<char>(c);
  return capitals.size() > 1 ? capitals : rest.substr(0, 3);
}

std::string Popup::Content() {
  const auto& data = QXBase::Instance().RuntimeCoreData;
  const std::string& store = data.buildInformationData.platform;
  std::string text = "Platform - " + (store.empty() ? Platform::Current().DeviceName() : store) + "  |  UV - " + data.buildInformationData.engineVersion + "  |  RM - " +
                     (data.gameInformationData.reviewMode ? "T" : "F") + "  |  Base - " + data.baseInformationData.version + "\n\n";
  const bool inOneLine = QXBaseOrientationController::Instance().IsLandscape();
  for (auto* module : data.GetModuleInformationData()) {
    if (!module->enabled) continue;
    // Dashes mark a module without a CMS version. In landscape, such a module in version 1.2 reads
    // "MC - 1.2 | -----"; otherwise the dashes go on a second line.
    const std::string label = IsBlank(module->cmsDataVersion) ? "-----" : module->cmsDataVersion;
    text += GetModuleIdentifier(module->ModuleKey()) + " - " + module->version;
    // Both variants open the size and color tags that the next line closes, so change them
    // together.
    text += inOneLine ? " <size=45><color=#A2A2A2>| " : "\n<size=45><color=#A2A2A2>";
    text += label + "</color></size>\n\n";
  }
  return text;
}

void Overlay::Describe(Description& d) {
  Component::Describe(d);
  d("closeButton", closeButton)("brandIntroductionButton", brandIntroductionButton)("writeReviewButton", writeReviewButton);
  d("privacyPolicyButton", privacyPolicyButton)("newsletterButton", newsletterButton)("termOfServiceButton", termOfServiceButton);
  d("howToDeleteAccountButton", howToDeleteAccountButton)("appIconRawImage", appIconRawImage);
  d("versionNumberButton", versionNumberButton)("versionNumberText", versionNumberText);
}

void Overlay::Initialize() {
  for (auto* button : Owner().GetAllBelow<QXMyCenterUIButton>(Inactive::Include)) button->Initialize();
  Owner().KeepAcrossScenes();
  Owner().SetActive(false);
  closeButton->AddOnClickListener([this] { Hide(); });
  const std::pair<QXMyCenterUIButton*, Event<>*> links[] = {
      {brandIntroductionButton, &OnBrandIntroductionButtonPressed}, {writeReviewButton, &OnWriteReviewButtonPressed},
      {privacyPolicyButton, &OnPrivacyPolicyButtonPressed},         {newsletterButton, &OnNewsLetterButtonPressed},
      {termOfServiceButton, &OnBtnTermOfServicePressed},            {howToDeleteAccountButton, &OnBtnHowToDeleteAccountPressed}};
  // Copies the pointer to the event into the lambda, as the links array is gone when a button is
  // pressed. The events are members of this overlay and live as long as it does.
  for (auto& [button, event] : links) button->AddOnClickListener([event = event] { event->Raise(); });
  UpdateAccountModuleState();
  appIconRawImage->Owner().SetActive(false);
  // The overlay has been switched off above, so the search has to include inactive objects.
  popup = Owner().GetBelow<Popup>(Inactive::Include);
  popup->Initialize();
  versionNumberButton->onClick.AddOnce(this, &Overlay::ShowPopup);
  versionNumberText->text = Platform::Current().AppVersion();
}

// Starts from a hidden button, so it can be called again after the account data has changed. If
// the account module isn't online yet, its event shows the button later.
void Overlay::UpdateAccountModuleState() {
  howToDeleteAccountButton->Owner().SetActive(false);
  if (!QXBase::Instance().RuntimeCoreData.accountInformationData.enabled) return;
  auto& account = QXBaseAccountProxyManager::Instance();
  if (account.IsAccountModuleOnline()) ShowAccountButton();
  else account.OnAccountModuleOnline.AddOnce(this, &Overlay::ShowAccountButton);
}

// Only remembers the path; Show loads the picture and Hide lets go of it. A blank path leaves the
// image hidden, as Initialize set it.
void Overlay::SetAppIconImage(const std::string& pathInResources) {
  iconResourcesPath = pathInResources;
  if (!IsBlank(pathInResources)) appIconRawImage->Owner().SetActive(true);
}

void Overlay::Show() {
  Owner().SetActive(true);
  if (!IsBlank(iconResourcesPath)) appIconRawImage->picture = Resources::Load<Picture>(iconResourcesPath);
  BackKey::Push(this);
}
void Overlay::Hide() {
  BackKey::Remove(this);
  // Closes the popup too, or it would keep its BackKey entry and be open at the next Show.
  if (popup->Owner().ActiveSelf()) popup->Close();
  Owner().SetActive(false);
  appIconRawImage->picture = nullptr;
  // Raised last, so listeners find the overlay already closed.
  OnOverlayHidden();
}
bool Overlay::OnBack() {
  Hide();
  return true;
}
// The account manager outlives this overlay, so a handler still waiting for the module to come
// online must be removed.
void Overlay::OnDestroy() { QXBaseAccountProxyManager::Instance().OnAccountModuleOnline.RemoveAll(this); }

}  // namespace QX::MyCenter
