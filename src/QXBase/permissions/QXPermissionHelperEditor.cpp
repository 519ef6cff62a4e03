/*
 * Plays the part of a phone's permission system on a computer and keeps its state in the
 * preferences. One entry for a permission exists while it is granted, and another holds the last
 * answer as text. A request is answered at once from that text, or opens the popup if nothing has
 * been decided. The popup reports back through events, and the helper stores the choice before
 * passing it on. The settings page changes both entries itself and raises no answer.
 */
#include "QXBase/permissions/QXPermissionHelperEditor.h"

#include "engine/data/Preferences.h"
#include "engine/objects/Description.h"
#include "engine/ui/Elements.h"

namespace QX::Base {
namespace {

// The presence of this entry means that the permission is granted. Its value isn't read.
std::string GrantedKey(const std::string& type) { return QXPermissionEditorConstStrings::HasPermissionKeyPrefix + type; }
std::string RequestKey(const std::string& type) { return QXPermissionEditorConstStrings::RequestPermissionKeyPrefix + type; }
// A missing entry counts as undecided, so types that the constructor doesn't prepare can be
// requested too.
std::string Status(const std::string& type) { return Preferences::GetText(RequestKey(type), "NotDetermined"); }

}  // namespace

using Request = QXPermissionEditorRequestPopUp;
using Settings = QXPermissionEditorAppSettingsPopUp;
using Helper = QXPermissionHelperEditor;

void Request::Describe(Description& d) {
  Component::Describe(d);
  d("txt_Permission", txt_Permission)("OnBtnAllowClick", &Request::OnBtnAllowClick)("OnBtnNotAllowClick", &Request::OnBtnNotAllowClick);
}
void Request::Show(const std::string& type) {
  // The type is kept for the buttons, which pass it on with the answer.
  permission = txt_Permission->text = type;
  Owner().SetActive(true);
  BackKey::Push(this);
}
// Initialize also calls this, so the removal from BackKey runs even when Show hasn't pushed the
// popup.
void Request::Hide() {
  BackKey::Remove(this);
  Owner().SetActive(false);
}
void Request::OnBtnAllowClick() {
  OnAuthorized(permission);
  Hide();
}
void Request::OnBtnNotAllowClick() {
  OnDenied(permission);
  Hide();
}
// Going back counts as a refusal, so the request still gets an answer.
bool Request::OnBack() {
  OnBtnNotAllowClick();
  return true;
}

void Settings::Describe(Description& d) {
  Component::Describe(d);
  d("go_CameraCheckMark", go_CameraCheckMark)("go_MicrophoneCheckMark", go_MicrophoneCheckMark);
  d("OnBtnCloseClick", &Settings::OnBtnCloseClick)("OnBtnCameraClick", &Settings::OnBtnCameraClick)("OnBtnMicrophoneClick", &Settings::OnBtnMicrophoneClick);
}
void Settings::Show() {
  // Read again each time the page opens, because a request may have changed the entries since.
  isCameraOn = Preferences::Has(GrantedKey(QXPermissionType::Camera));
  isMicrophoneOn = Preferences::Has(GrantedKey(QXPermissionType::Microphone));
  ShowMarks();
  Owner().SetActive(true);
  BackKey::Push(this);
}
void Settings::ShowMarks() {
  go_CameraCheckMark->SetActive(isCameraOn);
  go_MicrophoneCheckMark->SetActive(isMicrophoneOn);
}
// There is nothing to save here, as each click on a permission has already stored its change.
void Settings::OnBtnCloseClick() {
  BackKey::Remove(this);
  Owner().SetActive(false);
}
bool Settings::OnBack() {
  OnBtnCloseClick();
  return true;
}
// The parameter refers to the member flag, so ShowMarks already sees the new value. Both entries
// change together: switching the camera off deletes "HasPermissionCAMERA" and sets
// "RequestPermissionCAMERA" to "Denied".
void Settings::Flip(bool& on, const std::string& permissionType) {
  on = !on;
  ShowMarks();
  SetHasPermissionValue(on, GrantedKey(permissionType));
  SetRequestPermissionValue(on, RequestKey(permissionType), "Authorized", "Denied");
}
// Switching off deletes the entry, because a stored "false" would still count as granted.
void Settings::SetHasPermissionValue(bool on, const std::string& key) { on ? Preferences::Set(key, "true") : Preferences::Delete(key); }
void Settings::SetRequestPermissionValue(bool on, const std::string& key, const std::string& onValue, const std::string& offValue) {
  Preferences::Set(key, on ? onValue : offValue);
}

Helper::QXPermissionHelperEditor() {
  // Answers from earlier runs are kept; just missing entries are filled in.
  for (const std::string type : {QXPermissionType::Camera, QXPermissionType::Microphone})
    if (!Preferences::Has(RequestKey(type))) Preferences::Set(RequestKey(type), "NotDetermined");
  editorRequestPopUp = MakeScreen<Request>("QXPermissionEditorRequestPopUp");
  editorRequestPopUp->OnAuthorized.Add(this, &Helper::OnRequestPermissionAuthorizedEditor);
  editorRequestPopUp->OnDenied.Add(this, &Helper::OnRequestPermissionDeniedEditor);
  editorRequestPopUp->Initialize();
  editorAppSettingsPopUp = MakeScreen<Settings>("QXPermissionEditorAppSettingsPopUp");
  editorAppSettingsPopUp->Initialize();
}
Helper::~QXPermissionHelperEditor() {
  // The popups' events point at this helper, so the popups go with it. Either may already have
  // been destroyed, hence the checks.
  if (editorRequestPopUp) Destroy(&editorRequestPopUp->Owner());
  if (editorAppSettingsPopUp) Destroy(&editorAppSettingsPopUp->Owner());
}

void Helper::ShowAppSettings() { editorAppSettingsPopUp->Show(); }
bool Helper::HasPermission(const QXPermissionData& data) { return Preferences::Has(GrantedKey(data.permissionType)); }
bool Helper::CanRequestPermission(const QXPermissionData& data) { return Status(data.permissionType) == "NotDetermined"; }
void Helper::RequestPermission(const QXPermissionData& data) {
  const std::string status = Status(data.permissionType);
  // A remembered answer is raised before this call returns, so listeners must be added before the
  // request.
  if (status == "Authorized") OnRequestPermissionAuthorizedEditor(data.permissionType);
  else if (status == "Denied") OnRequestPermissionDeniedEditor(data.permissionType);
  else if (status == "NotDetermined") editorRequestPopUp->Show(data.permissionType);
}

void Helper::OnRequestPermissionAuthorizedEditor(std::string type) {
  // Without listeners nothing is stored, so the question stays open for a later request.
  if (OnAuthorized.Empty()) return;
  if (!Preferences::Has(GrantedKey(type))) {
    Preferences::Set(GrantedKey(type), "true");
    Preferences::Set(RequestKey(type), "Authorized");
  }
  OnAuthorized(type);
}
void Helper::OnRequestPermissionDeniedEditor(std::string type) {
  if (OnDenied.Empty()) return;
  // From now on CanRequestPermission is false, and further requests are denied without a popup
  // until the settings page changes the entry.
  Preferences::Set(RequestKey(type), "Denied");
  OnDenied(type);
}

}  // namespace QX::Base
