/*
 * Puts permission questions to a Java plug-in as text and brings the answers back as events. For
 * each request, a receiver object is created and its name is given to the plug-in. The answer is
 * queued for the main thread, handed to the helper, and raised as OnAuthorized or OnDenied, after
 * which the receiver destroys itself. The last part copies the Android permission settings to a
 * cache and writes them back.
 */
#include "QXBase/permissions/QXPermissionHelperAndroid.h"

#include <unistd.h>

#include <algorithm>
#include <array>

#include "QXBase/threads/QXBaseThreadManager.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

constexpr std::array androidPermissions{QXPermissionType::Camera, QXPermissionType::Microphone, QXPermissionType::AndroidWriteExternalStorage,
                                        QXPermissionType::AndroidReadExternalStorage};
constexpr const char* UnsupportedPermission = "Android platform don't have this permission! Please check the permission belongs to Android platform!";

bool IsAndroid() { return Platform::Current().System() == OperatingSystem::Android; }
bool IsSupported(const std::string& type) { return std::ranges::any_of(androidPermissions, [&](auto* known) { return type == known; }); }
std::string Ask(const char* question, const std::vector<std::string>& arguments) {
  return Platform::Current().CallPlugin(QXPermissionHelperAndroid::JavaClassName, question, arguments);
}

}  // namespace

using CallBack = QXPermissionCallBackAndroid;
using Helper = QXPermissionHelperAndroid;

void CallBack::Describe(Description& d) {
  Component::Describe(d);
  d("OnRequestPermissionResult", &CallBack::OnRequestPermissionResult);
}
CallBack* CallBack::Create(std::string permission, PermissionResult callBack) {
  // The plug-in is given just the receiver's name, so the number keeps open requests apart: the
  // second receiver is "QXPermissionCallBackAndroid_2".
  static int count = 0;
  QXBaseThreadManager::Initialize();  // needed for answers that come on other threads
  auto* home = SceneObject::Create("QXPermissionCallBackAndroid_" + std::to_string(++count));
  // The scene may change while the system's dialog is open, and the answer still needs its
  // receiver.
  home->KeepAcrossScenes();
  auto* made = home->Add<CallBack>();
  made->permission = std::move(permission);
  made->callBack = std::move(callBack);
  return made;
}
void CallBack::OnRequestPermissionResult(std::string answer) {
  // The receiver may be gone by the time the main thread gets here, so the queue holds a Ref that
  // can be tested, along with a copy of the answer.
  QXBaseThreadManager::QueueOnMainThread([self = Ref<CallBack>(this), answer] {
    if (!self) return;
    self->result = answer;
    self->ExecuteCallBack();
  });
}
void CallBack::ExecuteCallBack() {
  // The function is taken out before it is called, so a second answer finds it empty and isn't
  // reported again.
  if (const auto once = std::exchange(callBack, nullptr)) once(permission, result);
  // Create made the whole object for this one answer, so the object goes and not just the
  // component.
  Destroy(&Owner());
}

void Helper::ShowAppSettings() { if (IsAndroid()) Ask("showAppSettings", {}); }

bool Helper::HasPermission(const QXPermissionData& data) {
  // The comma operator logs the message first and then yields false as the result.
  if (!IsSupported(data.permissionType)) return QXLogger::Log("QXPermission", UnsupportedPermission), false;
  if (IsAndroid()) return Ask("hasPermission", {Prefix + data.permissionType}) == "true";
  // access returns 0 on success. The type plays no part here, so each supported permission gets
  // the same answer.
  return access(Platform::Current().SharedFolder().c_str(), W_OK) == 0;
}

bool Helper::CanRequestPermission(const QXPermissionData& data) {
  return IsAndroid() && Ask("canRequestPermission", {Prefix + data.permissionType}) == "true";
}

void Helper::RequestPermission(const QXPermissionData& data) {
  // Here and on systems other than Android, the request ends with a log entry, and neither event
  // is raised.
  if (!IsSupported(data.permissionType)) return QXLogger::Log(UnsupportedPermission);
  if (!IsAndroid())
    return engine::Log::Warning("This system has no dialog for the permission " + data.permissionType + ". Allow writing to the folder " +
                                Platform::Current().SharedFolder() + " yourself");
  const std::string full = Prefix + data.permissionType;
  // The receiver must exist before the question is asked, because its name is one of the
  // arguments.
  auto* receiver = CallBack::Create(full, [this](auto& permission, auto& result) { RequestPermissionCallBack(permission, result); });
  Ask("requestPermission", {full, receiver->Name()});
}

void Helper::RequestPermissionCallBack(const std::string& permission, const std::string& result) {
  const auto status = ParseEnum<QXPermissionStatus>(result);
  if (!status) return QXLogger::LogError("QXPermission", "Android answered with an unknown status: " + result);
  // RequestPermission put the prefix in front, so its 19 characters can be cut off:
  // "android.permission.CAMERA" becomes "CAMERA", the form that listeners get.
  const std::string type = permission.substr(std::string(Prefix).size());
  // The remaining statuses, such as NotDetermined, raise no event.
  if (*status == QXPermissionStatus::Authorized) OnAuthorized(type);
  if (*status == QXPermissionStatus::Denied) OnDenied(type);
}

void QXPermissionAndroidSettings::Describe(Description& d) {
  DataAsset::Describe(d);
  d("skipPermissionDialog", skipPermissionDialog)("camera", camera)("microphone", microphone)("writeExternalStorage", writeExternalStorage);
}

using Settings = QXPermissionSettingsHandler;

std::shared_ptr<QXPermissionAndroidSettings> Settings::GetPermissionSettings() { return Resources::Load<QXPermissionAndroidSettings>("QXPermissionAndroidSettings"); }
// Copies the values and not the pointer, so later toggles leave the cache unchanged. The asset has
// to exist, as the pointer isn't checked.
void Settings::CachePermissionSettings() { CachedPermissionAndroidSettings = *GetPermissionSettings(); }
// Call CachePermissionSettings first. Otherwise the cache still holds its defaults, and all four
// settings become false.
void Settings::SetPermissionSettingsToCache() {
  ToggleAndroidSkipPermissionDialog(CachedPermissionAndroidSettings.skipPermissionDialog);
  ToggleCameraPermission(CachedPermissionAndroidSettings.camera);
  ToggleMicrophonePermission(CachedPermissionAndroidSettings.microphone);
  ToggleAndroidWriteExternalStoragePermission(CachedPermissionAndroidSettings.writeExternalStorage);
}

}  // namespace QX::Base
