#pragma once
#include <functional>
#include <memory>
#include <string>

#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/ModuleInstance.h"
#include "QXBase/permissions/IQXPermissionHelper.h"

namespace QX::Base {

/// Asks the operating system for permissions. If necessary, first explains why the game needs them. Add listeners to the two
/// events, then request:
///
///     permissions.RequestPermission(std::make_shared<QXPermissionRequestCameraData>());
class QXPermissionHandler : public IQXBaseModuleProxy {
 public:
  static constexpr const char* ModuleKey = "QXPermissions";
  static constexpr const char* AndroidSensitivePermissions[] = {"CAMERA", "RECORD_AUDIO", "WRITE_EXTERNAL_STORAGE", "READ_EXTERNAL_STORAGE",
                                                                "ACCESS_FINE_LOCATION", "ACCESS_COARSE_LOCATION", "WRITE_SETTINGS"};
  static QXPermissionHandler& Instance() { return ModuleInstance<QXPermissionHandler>::Get(); }
  Event<std::string> OnPermissionRequestAuthorized, OnPermissionRequestDenied;  ///< raised with the permission's type

  // Before the module is initialised, there are no permissions, and requests are ignored.
  bool HasPermission(const QXPermissionData& data) { return permissionHelper && permissionHelper->HasPermission(data); }
  bool CanRequestPermission(const QXPermissionData& data) { return permissionHelper && permissionHelper->CanRequestPermission(data); }
  void RequestPermission(std::shared_ptr<QXPermissionRequestData> request);
  void ShowAppSettings() { if (permissionHelper) permissionHelper->ShowAppSettings(); }
  /// Tells the user that the permission is missing, and offers to open the system's settings.
  void ShowSettingsPopup(const std::string& permission, std::function<void(bool)> callback, bool nativePopup);
  void ShowRationale(const std::string& text, bool nativePopup, std::function<void(bool accepted)> callback);
  static bool ShouldShowRationale(const std::string& permission) { return IsSensitivePermission(permission) && IsAndroidChinaMarket(); }
  static bool IsSensitivePermission(const std::string& permission);
  static bool IsAndroidChinaMarket();

  void Initialize() override;
  void Launch() override;
  std::string GetModuleKey() const override { return ModuleKey; }

 private:
  std::unique_ptr<IQXPermissionHelper> permissionHelper;
  ModuleInstance<QXPermissionHandler> instance{this};
};

}  // namespace QX::Base
