/*
 * Shows Android's yes-or-no dialog through a plug-in and brings the answer back as an event. The
 * manager keeps the texts, creates a scene object for each dialog, and destroys it when the answer
 * comes. The answer travels from OnDialogPopUpCallBack through OnPopupComplete to the manager's
 * OnUserResponse. Initialize must set the texts before TriggerNativePopUp uses them.
 */
#include "QXBase/expansion/QXAndroidNativePopUp.h"

#include <charconv>

#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

std::string NameOf(QXAndroidNativePopUp::UserResponse response) {
  return response == QXAndroidNativePopUp::UserResponse::YES ? "YES" : "NO";
}

void QXAndroidNativePopUp::Describe(Description& d) {
  Component::Describe(d);
  // Makes the method known by its name, by which the plug-in calls it.
  d("OnDialogPopUpCallBack", &QXAndroidNativePopUp::OnDialogPopUpCallBack);
}

void QXAndroidNativePopUp::CreateAndroidNativePopUp(const std::string& title, const std::string& message, const std::string& yes,
                                                    const std::string& no) {
  try {
    Platform::Current().CallPlugin("QXNativePopUpAndroid", "ShowDialogPopup", {title, message, yes, no});
  } catch (...) {
    Log::Warning("No dialog could be shown: " + Log::Caught());
  }
}

void QXAndroidNativePopUp::OnDialogPopUpCallBack(const std::string& buttonIndex) {
  // The number stays -1 if the text isn't a number or doesn't fit, so "0" gives YES while "1", ""
  // and "x" give NO.
  short index = -1;
  std::from_chars(buttonIndex.data(), buttonIndex.data() + buttonIndex.size(), index);
  RaiseOnPopupComplete(index == 0 ? UserResponse::YES : UserResponse::NO);
}

void QXAndroidNativePopUpManager::Initialize(std::string title, std::string message, std::string yes, std::string no) {
  popUpTitle = std::move(title);
  popUpMessage = std::move(message);
  yesButtonText = std::move(yes);
  noButtonText = std::move(no);
}

void QXAndroidNativePopUpManager::TriggerNativePopUp() {
  // The plug-in looks for an object of exactly this name, so the two must change together.
  androidDialog = SceneObject::Create("QXAndroidNativePopUp");
  auto* dialog = androidDialog->Add<QXAndroidNativePopUp>();
  dialog->OnPopupComplete.Add(this, &QXAndroidNativePopUpManager::HandleOnPopupComplete);
  dialog->CreateAndroidNativePopUp(popUpTitle, popUpMessage, yesButtonText, noButtonText);
}

void QXAndroidNativePopUpManager::HandleOnPopupComplete(UserResponse response) {
  Log::Info(response == UserResponse::YES ? "Yes button pressed" : "No button pressed");
  if (androidDialog) Destroy(androidDialog);
  // Cleared before the answer is passed on, because a listener may show the next dialog at once.
  // Clearing it afterwards would lose the reference to that new dialog.
  androidDialog = nullptr;
  OnUserResponse(response);
}

void QXAndroidNativePopUpTexts::Texts::Describe(Description& d) { d("heading", heading)("mainText", mainText)("yes", yes)("no", no); }
void QXAndroidNativePopUpTexts::Describe(Description& d) {
  DataAsset::Describe(d);
  d("texts", texts);
}

// Chooses the device's language, then English. If the asset or both languages are missing, the
// four strings keep the values that the caller gave them.
void QXAndroidNativePopUpLocalisation::GetPopUpLocalisation(std::string& heading, std::string& mainText, std::string& ok, std::string& cancel) {
  Log::Info("trying to get the device language");
  const auto asset = Resources::Load<QXAndroidNativePopUpTexts>("QXBase/QXAndroidNativePopUpTexts");
  if (!asset) return;
  auto found = asset->texts.find(QXBaseLanguageChecker::GetLanguage());
  if (found == asset->texts.end()) found = asset->texts.find(QXBaseLanguage::English);
  if (found == asset->texts.end()) return;
  heading = found->second.heading;
  mainText = found->second.mainText;
  ok = found->second.yes;
  cancel = found->second.no;
}

}  // namespace QX::Base
