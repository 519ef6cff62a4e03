#pragma once
#include <string>

#include "QXBase/permissions/QXPermissionData.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Asks one kind of system. A request is answered later, with the permission's type.
struct IQXPermissionHelper {
  virtual ~IQXPermissionHelper() = default;
  Event<std::string> OnAuthorized, OnDenied;
  virtual void ShowAppSettings() = 0;  ///< the system's page about this app
  virtual bool HasPermission(const QXPermissionData& data) = 0;
  virtual void RequestPermission(const QXPermissionData& data) = 0;
  virtual bool CanRequestPermission(const QXPermissionData& data) = 0;  ///< else only people can give it, in the settings
};

}  // namespace QX::Base
