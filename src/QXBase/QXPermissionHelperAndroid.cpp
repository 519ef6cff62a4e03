#include "QXBase/QXPermissionHelperAndroid.h"

#include <unistd.h>

#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

bool QXPermissionHelperAndroid::HasPermission(const QXPermissionDataAndroid&) const {
  return access(engine::Platform::Current().SharedFolder().c_str(), W_OK) == 0;
}

void QXPermissionHelperAndroid::RequestPermission(const QXPermissionDataAndroid& data) {
  engine::Log::Warning("This system can't be asked for " + data.permissionType + ": " +
                       engine::Platform::Current().SharedFolder() + " must be made writable by hand");
}

}  // namespace QX::Base
