/*
 * Answers questions about permissions in two ways. On Android each one goes to a plug-in, whose
 * reply is text; elsewhere the only test is whether the shared folder can be written, whatever
 * permission is named.
 */
#include "QXBase/QXPermissionHelperAndroid.h"

#include <unistd.h>

#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {
bool IsAndroid() { return Platform::Current().System() == OperatingSystem::Android; }
std::string Ask(const char* question, const std::string& type) {
  // Callers give the short name: "WRITE_EXTERNAL_STORAGE" becomes
  // "android.permission.WRITE_EXTERNAL_STORAGE".
  return Platform::Current().CallPlugin("QXPermissionsAndroid", question, {"android.permission." + type});
}
}  // namespace

bool QXPermissionHelperAndroid::HasPermission(const QXPermissionDataAndroid& data) const {
  if (IsAndroid()) return Ask("HasPermission", data.permissionType) == "true";
  // A folder that doesn't exist also gives false.
  return access(Platform::Current().SharedFolder().c_str(), W_OK) == 0;
}

bool QXPermissionHelperAndroid::CanRequestPermission(const QXPermissionDataAndroid& data) const {
  // False on other systems, where RequestPermission merely logs a warning.
  return IsAndroid() && Ask("CanRequestPermission", data.permissionType) == "true";
}

void QXPermissionHelperAndroid::RequestPermission(const QXPermissionDataAndroid& data) {
  // The reply is ignored here, so it doesn't tell whether leave was given.
  if (IsAndroid()) Ask("RequestPermission", data.permissionType);
  else
    Log::Warning("This system can't be asked for " + data.permissionType + ": " + Platform::Current().SharedFolder() +
                 " must be made writable by hand");
}

void QXPermissionHelperAndroid::ShowAppSettings() const {
  if (IsAndroid()) Platform::Current().CallPlugin("QXPermissionsAndroid", "ShowAppSettings", {Platform::Current().AppId()});
}

}  // namespace QX::Base
