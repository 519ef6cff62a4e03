#pragma once
#include <string>

#include "QXBase/permissions/QXPermissionData.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Asks the operating system for permissions. OnAuthorized or OnDenied brings the answer, with the permission's type.
struct IQXPermissionHelper {
  virtual ~IQXPermissionHelper() = default;
  Event<std::string> OnAuthorized, OnDenied;
  virtual void ShowAppSettings() = 0;
  virtual bool HasPermission(const QXPermissionData& data) = 0;
  virtual void RequestPermission(const QXPermissionData& data) = 0;
  /// True if the system can still ask the user. Otherwise only its settings can change the permission.
  virtual bool CanRequestPermission(const QXPermissionData& data) = 0;
};

}  // namespace QX::Base
