/*
 * Turns down permission queries on iOS: HasPermission returns false for any input, and types
 * outside the list below are also logged as errors. The constructor creates a receiver object and
 * chains its two events to the helper's own, so an answer sent to the receiver reaches listeners
 * of the helper.
 */
#include "QXBase/permissions/QXPermissionHelperIOS.h"

#include <algorithm>
#include <array>

#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "engine/objects/SceneObject.h"

namespace QX::Base {
namespace {
constexpr std::array IOSPermissions{QXPermissionType::Camera, QXPermissionType::Microphone, QXPermissionType::IOSPhotoLibrary, QXPermissionType::IOSNotification};
}  // namespace

void QXPermissionCallBackIOS::Describe(Description& d) {
  Component::Describe(d);
  d("OnRequestPermissionAuthorizedIOS", &QXPermissionCallBackIOS::OnRequestPermissionAuthorizedIOS);
  d("OnRequestPermissionDeniedIOS", &QXPermissionCallBackIOS::OnRequestPermissionDeniedIOS);
}
void QXPermissionCallBackIOS::Initialize() { Owner().KeepAcrossScenes(); }

QXPermissionHelperIOS::QXPermissionHelperIOS() {
  // The plug-in looks the object up by this name, so the string can't be changed on this side
  // alone.
  callBackIOS = SceneObject::Create("QXPermissionCallBackIOS")->Add<QXPermissionCallBackIOS>();
  callBackIOS->Initialize();
  callBackIOS->OnAuthorized.Add(&OnAuthorized, &Event<std::string>::Raise);
  callBackIOS->OnDenied.Add(&OnDenied, &Event<std::string>::Raise);
}
bool QXPermissionHelperIOS::HasPermission(const QXPermissionData& data) {
  if (std::ranges::none_of(IOSPermissions, [&](auto* known) { return data.permissionType == known; }))
    engine::Log::Error("IOS platform don't have this permission! Please check the permission belongs to IOS platform!");
  return false;
}

}  // namespace QX::Base
