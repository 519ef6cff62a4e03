#pragma once
#include "QXBase/permissions/IQXPermissionHelper.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Hears the answers of an iPhone's plug-in, which calls it by its object's name.
class QXPermissionCallBackIOS : public Component {
  DESCRIBED(QXPermissionCallBackIOS, Component, "QX.Base.Permissions.QXPermissionCallBackIOS")
 public:
  Event<std::string> OnAuthorized, OnDenied;
  void Initialize();
  void OnRequestPermissionAuthorizedIOS(std::string permission) { OnAuthorized(permission); }
  void OnRequestPermissionDeniedIOS(std::string permission) { OnDenied(permission); }
};

/// Keeps the place for iPhones: no plug-in asks them yet, so nothing is allowed.
class QXPermissionHelperIOS : public IQXPermissionHelper {
 public:
  QXPermissionHelperIOS();
  void ShowAppSettings() override {}
  bool HasPermission(const QXPermissionData& data) override;
  void RequestPermission(const QXPermissionData& data) override { HasPermission(data); }
  bool CanRequestPermission(const QXPermissionData&) override { return false; }

 private:
  Ref<QXPermissionCallBackIOS> callBackIOS;
};

}  // namespace QX::Base
