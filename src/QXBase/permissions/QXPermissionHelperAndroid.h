#pragma once
#include <functional>
#include <string>

#include "QXBase/permissions/IQXPermissionHelper.h"
#include "engine/data/Asset.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Receives the answer to one request for a permission. The plug-in may call it on any thread.
class QXPermissionCallBackAndroid : public Component {
  DESCRIBED(QXPermissionCallBackAndroid, Component, "QX.Base.Permissions.QXPermissionCallBackAndroid")
 public:
  using PermissionResult = std::function<void(const std::string& permission, const std::string& result)>;
  static QXPermissionCallBackAndroid* Create(std::string permission, PermissionResult callBack);
  void OnRequestPermissionResult(std::string result);  ///< called by the plug-in with the name of a QXPermissionStatus

 private:
  void ExecuteCallBack();
  std::string permission, result;
  PermissionResult callBack;
};

/// Asks Android for permissions through a plug-in. Other systems can't be asked. There, HasPermission only checks whether the
/// folder that all games share is writable.
class QXPermissionHelperAndroid : public IQXPermissionHelper {
 public:
  static constexpr const char *JavaClassName = "com.brollo.permissionhelper.PermissionHelper", *Prefix = "android.permission.";
  void ShowAppSettings() override;
  bool HasPermission(const QXPermissionData& data) override;
  void RequestPermission(const QXPermissionData& data) override;
  bool CanRequestPermission(const QXPermissionData& data) override;

 private:
  void RequestPermissionCallBack(const std::string& permission, const std::string& result);
};

/// Permission settings for Android builds, from assets/data/QXPermissionAndroidSettings.json. The game itself doesn't use them.
class QXPermissionAndroidSettings : public DataAsset {
  DESCRIBED(QXPermissionAndroidSettings, DataAsset, "QX.Base.Permissions.QXPermissionAndroidSettings")
 public:
  bool skipPermissionDialog = false, camera = false, microphone = false, writeExternalStorage = false;
};
class QXPermissionSettingsHandler {
 public:
  static inline QXPermissionAndroidSettings CachedPermissionAndroidSettings;
  static std::shared_ptr<QXPermissionAndroidSettings> GetPermissionSettings();
  static void CachePermissionSettings();
  static void SetPermissionSettingsToCache();
  static void ToggleAndroidSkipPermissionDialog(bool on) { GetPermissionSettings()->skipPermissionDialog = on; }
  static void ToggleCameraPermission(bool on) { GetPermissionSettings()->camera = on; }
  static void ToggleMicrophonePermission(bool on) { GetPermissionSettings()->microphone = on; }
  static void ToggleAndroidWriteExternalStoragePermission(bool on) { GetPermissionSettings()->writeExternalStorage = on; }
};

}  // namespace QX::Base
