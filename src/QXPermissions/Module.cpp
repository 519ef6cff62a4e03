/*
 * Adds five permission classes to the Registry in one call: the callback classes for Android and
 * iOS, the Android settings and two editor pop-ups.
 */
#include "QXPermissions/Module.h"

#include "QXPermissions/QXPermissionHelperAndroid.h"
#include "QXPermissions/QXPermissionHelperEditor.h"
#include "QXPermissions/QXPermissionHelperIOS.h"
#include "engine/objects/Registry.h"

namespace QX::Base {

void RegisterPermissionClasses() {
  Registry::Add<QXPermissionCallBackAndroid, QXPermissionAndroidSettings, QXPermissionEditorRequestPopUp,
                QXPermissionEditorAppSettingsPopUp, QXPermissionCallBackIOS>();
}

}  // namespace QX::Base
