#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// What the program asks the system's leave for.
struct QXPermissionDataAndroid {
  std::string permissionType;
};
struct QXPermissionWriteExternalStorageDataAndroid : QXPermissionDataAndroid {
  QXPermissionWriteExternalStorageDataAndroid() : QXPermissionDataAndroid{"WRITE_EXTERNAL_STORAGE"} {}
};

/// On a desktop nobody gives leave: the folder that all editions share can be written or it can't. Phones and
/// tablets are asked through their plug-in.
class QXPermissionHelperAndroid {
 public:
  virtual ~QXPermissionHelperAndroid() = default;
  Event<std::string> OnAuthorized, OnDenied;  ///< the permission's type
  virtual bool HasPermission(const QXPermissionDataAndroid& data) const;
  virtual bool CanRequestPermission(const QXPermissionDataAndroid& data) const;  ///< else only people can give it
  virtual void RequestPermission(const QXPermissionDataAndroid& data);           ///< the answer comes a frame later at the earliest
  virtual void ShowAppSettings() const;       ///< the system's page about this app, where there is one
};

}  // namespace QX::Base
