#pragma once
#include <string>

#include "QXBase/permissions/QXPermissionData.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Asks one kind of operating system for permissions. The answer comes later, through one of the two events.
struct IQXPermissionHelper {
  virtual ~IQXPermissionHelper() = default;
  Event<std::string> OnAuthorized, OnDenied;
  virtual void ShowAppSettings() = 0;
  virtual bool HasPermission(const QXPermissionData& data) = 0;
  virtual void RequestPermission(const QXPermissionData& data) = 0;
  /// If false, only the system's settings can give the permission.
  virtual bool CanRequestPermission(const QXPermissionData& data) = 0;
};

}  // namespace QX::Base
