/*
 * Adds the permission classes for Android, iOS and the desktop to the engine's registry in one
 * call, whatever system the program runs on.
 */
#include "QXBase/permissions/Module.h"

#include "QXBase/permissions/QXPermissionHelperAndroid.h"
#include "QXBase/permissions/QXPermissionHelperEditor.h"
#include "QXBase/permissions/QXPermissionHelperIOS.h"
#include "engine/objects/Registry.h"

namespace QX::Base {

void RegisterPermissionClasses() {
  Registry::Add<QXPermissionCallBackAndroid, QXPermissionAndroidSettings, QXPermissionEditorRequestPopUp,
                QXPermissionEditorAppSettingsPopUp, QXPermissionCallBackIOS>();
}

}  // namespace QX::Base
