/*
 * Shows the outcome of permission checks and requests on one label. The check buttons write their
 * answer at once, while the request buttons only pass a request to the permission handler. The
 * result of a request comes back through the handler's two events, to which OnModulesLaunched
 * subscribes. Each message replaces the one before it.
 */
#include "devtools/examples/PermissionsExample.h"

#include "QXBase/permissions/QXPermissionHandler.h"
#include "engine/ui/Elements.h"

namespace QX::Permissions {

using namespace Base;
using Storage = QXPermissionWriteExternalStorageDataAndroid;

namespace {
QXPermissionHandler& Handler() { return QXPermissionHandler::Instance(); }
const char* Text(bool yes) { return yes ? "True" : "False"; }
}  // namespace

// Lists the label and the click methods under string names, after the entries of the base class. A
// method that is renamed here needs the same change wherever its string is used.
void Example::Describe(Description& d) {
  FrameworkExample::Describe(d);
  d("txt", txt)("OnBtnShowAppSettingsClick", &Example::OnBtnShowAppSettingsClick);
  d("OnBtnHasCameraPermissionClick", &Example::OnBtnHasCameraPermissionClick);
  d("OnBtnCanRequestCameraPermissionClick", &Example::OnBtnCanRequestCameraPermissionClick);
  d("OnBtnRequestCameraPermissionClick", &Example::OnBtnRequestCameraPermissionClick);
  d("OnBtnHasMicrophonePermissionClick", &Example::OnBtnHasMicrophonePermissionClick);
  d("OnBtnCanRequestMicrophonePermissionClick", &Example::OnBtnCanRequestMicrophonePermissionClick);
  d("OnBtnRequestMicrophonePermissionClick", &Example::OnBtnRequestMicrophonePermissionClick);
  d("OnBtnHasPhotoLibraryAddOnlyPermissionClick", &Example::OnBtnHasPhotoLibraryAddOnlyPermissionClick);
  d("OnBtnHasPhotoLibraryReadWritePermissionClick", &Example::OnBtnHasPhotoLibraryReadWritePermissionClick);
  d("OnBtnCanRequestPhotoLibraryAddOnlyPermissionClick", &Example::OnBtnCanRequestPhotoLibraryAddOnlyPermissionClick);
  d("OnBtnCanRequestPhotoLibraryReadWritePermissionClick", &Example::OnBtnCanRequestPhotoLibraryReadWritePermissionClick);
  d("OnBtnRequestPhotoLibraryAddOnlyPermissionClick", &Example::OnBtnRequestPhotoLibraryAddOnlyPermissionClick);
  d("OnBtnRequestPhotoLibraryReadWritePermissionClick", &Example::OnBtnRequestPhotoLibraryReadWritePermissionClick);
  // The three notification entries lead to empty methods, so they leave the label as it was.
  d("OnBtnHasNotificationPermissionClick", &Example::OnBtnHasNotificationPermissionClick);
  d("OnBtnCanRequestNotificationPermissionClick", &Example::OnBtnCanRequestNotificationPermissionClick);
  d("OnBtnRequestNotificationPermissionClick", &Example::OnBtnRequestNotificationPermissionClick);
}

// Called by FrameworkExample once the modules are ready. Until then this object does not listen,
// so the result of an earlier request would not reach the label.
void Example::OnModulesLaunched() {
  Handler().OnPermissionRequestAuthorized.AddOnce(this, &Example::HandleOnAuthorized);
  Handler().OnPermissionRequestDenied.AddOnce(this, &Example::HandleOnDenied);
}
// Both result methods show the type text that the handler passes, which need not match the names
// that the check buttons use.
void Example::HandleOnAuthorized(std::string type) { txt->text = "Permission----> " + type + " Result: OnAuthorized"; }
void Example::HandleOnDenied(std::string type) { txt->text = "Permission----> " + type + " Result: OnDenied"; }

// The name is only for display, and the permission object decides what is checked. For a granted
// camera permission the label reads "Has Permission Camera ----> True".
void Example::ShowWhetherGranted(const char* name, const QXPermissionData& permission) {
  txt->text = std::string("Has Permission ") + name + " ----> " + Text(Handler().HasPermission(permission));
}
// Asks whether a request is possible, not whether the permission is held, and starts no request
// itself.
void Example::ShowWhetherAskable(const char* name, const QXPermissionData& permission) {
  txt->text = std::string("Can Request ") + name + " Permission ----> " + Text(Handler().CanRequestPermission(permission));
}

void Example::OnBtnShowAppSettingsClick() { Handler().ShowAppSettings(); }
void Example::OnBtnHasCameraPermissionClick() { ShowWhetherGranted("Camera", QXPermissionCameraData()); }
void Example::OnBtnCanRequestCameraPermissionClick() { ShowWhetherAskable("Camera", QXPermissionCameraData()); }
// Requests take their own data types, passed as shared pointers, and not the types used for the
// checks. The label changes only when a result event arrives.
void Example::OnBtnRequestCameraPermissionClick() { Handler().RequestPermission(std::make_shared<QXPermissionRequestCameraData>()); }
void Example::OnBtnHasMicrophonePermissionClick() { ShowWhetherGranted("Microphone", QXPermissionMicrophoneData()); }
void Example::OnBtnCanRequestMicrophonePermissionClick() { ShowWhetherAskable("Microphone", QXPermissionMicrophoneData()); }
void Example::OnBtnRequestMicrophonePermissionClick() { Handler().RequestPermission(std::make_shared<QXPermissionRequestMicrophoneData>()); }
// Photo access is checked through Android's permission to write external storage, so the label
// shows that name and not "Photo Library".
void Example::OnBtnHasPhotoLibraryAddOnlyPermissionClick() { ShowWhetherGranted("WRITE_EXTERNAL_STORAGE", Storage()); }
void Example::OnBtnCanRequestPhotoLibraryAddOnlyPermissionClick() { ShowWhetherAskable("WRITE_EXTERNAL_STORAGE", Storage()); }
// Requests the same permission that the two checks above look at. The read-write button ends up
// here too, through the header.
void Example::OnBtnRequestPhotoLibraryAddOnlyPermissionClick() {
  Handler().RequestPermission(std::make_shared<QXPermissionRequestWriteExternalStorageDataAndroid>());
}

}  // namespace QX::Permissions
