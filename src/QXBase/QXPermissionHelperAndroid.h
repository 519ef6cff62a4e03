#pragma once
#include <string>

namespace QX::Base {

/// What the program asks the system's leave for.
struct QXPermissionDataAndroid {
  std::string permissionType;
};
struct QXPermissionWriteExternalStorageDataAndroid : QXPermissionDataAndroid {
  QXPermissionWriteExternalStorageDataAndroid() : QXPermissionDataAndroid{"WRITE_EXTERNAL_STORAGE"} {}
};

/// On a desktop nobody gives leave: the folder that all editions share can be written or it can't.
class QXPermissionHelperAndroid {
 public:
  virtual ~QXPermissionHelperAndroid() = default;
  virtual bool HasPermission(const QXPermissionDataAndroid& data) const;
  virtual bool CanRequestPermission(const QXPermissionDataAndroid&) const { return false; }
  virtual void RequestPermission(const QXPermissionDataAndroid& data);
};

}  // namespace QX::Base
