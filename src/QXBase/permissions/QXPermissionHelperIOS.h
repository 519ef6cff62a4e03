#pragma once
#include "QXBase/permissions/IQXPermissionHelper.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Receives the answers of the plug-in for iPhones, which finds this component by the name of its object.
class QXPermissionCallBackIOS : public Component {
  DESCRIBED(QXPermissionCallBackIOS, Component, "QX.Base.Permissions.QXPermissionCallBackIOS")
 public:
  Event<std::string> OnAuthorized, OnDenied;
  void Initialize();
  void OnRequestPermissionAuthorizedIOS(std::string permission) { OnAuthorized(permission); }
  void OnRequestPermissionDeniedIOS(std::string permission) { OnDenied(permission); }
};

/// A placeholder for iPhones: there is no plug-in yet that asks for permissions, so none is ever given.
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
