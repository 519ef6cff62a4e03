#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Permissions {

struct QXPermissionDataAndroid { std::string permissionType; };
struct QXPermissionWriteExternalStorageDataAndroid : QXPermissionDataAndroid {
  QXPermissionWriteExternalStorageDataAndroid() : QXPermissionDataAndroid{"WRITE_EXTERNAL_STORAGE"} {}
};

/// Asks the system for permissions. A PC grants them all from the start.
class QXPermissionHelperAndroid {
 public:
  bool HasPermission(const QXPermissionDataAndroid&) const { return true; }
  bool CanRequestPermission(const QXPermissionDataAndroid&) const { return false; }
  void RequestPermission(const QXPermissionDataAndroid&) {}
};

}  // namespace QX::Permissions
