/*
 * Picks the permission helper for the running system and puts the game's explanation in front of
 * the system's question where one is wanted. The helper's answers are passed on through the
 * handler's own two events, so listeners don't depend on the platform. Refusing the explanation
 * counts as a denial, and the system is then not asked. Initialize has to run first, because it
 * creates the helper.
 */
#include "QXBase/permissions/QXPermissionHandler.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/permissions/QXPermissionHelperAndroid.h"
#include "QXBase/permissions/QXPermissionHelperEditor.h"
#include "QXBase/permissions/QXPermissionHelperIOS.h"
#include "QXBase/permissions/QXPermissionLogger.h"
#include "QXBase/popups/QXNativeActionSheet.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

using Handler = QXPermissionHandler;

void Handler::Initialize() {
  instance.Set();
  switch (Platform::Current().System()) {
    case OperatingSystem::Android: permissionHelper = std::make_unique<QXPermissionHelperAndroid>(); break;
    case OperatingSystem::IOS: permissionHelper = std::make_unique<QXPermissionHelperIOS>(); break;
    case OperatingSystem::Desktop: permissionHelper = std::make_unique<QXPermissionHelperEditor>(); break;
  }
  // The helper is declared after the handler's events and so is destroyed before them. Its
  // forwarding therefore doesn't outlive its targets.
  permissionHelper->OnAuthorized.Add(&OnPermissionRequestAuthorized, &Event<std::string>::Raise);
  permissionHelper->OnDenied.Add(&OnPermissionRequestDenied, &Event<std::string>::Raise);
  // The event is published from the loader's callback because the popups take their texts from
  // this language data.
  QXBaseLanguageManager::Instance().LoadModuleLanguage(ModuleKey, [] {
    QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Publish(ModuleKey);
  });
}
void Handler::Launch() { QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Publish(ModuleKey); }

bool Handler::IsSensitivePermission(const std::string& permission) {
  // Compares whole type strings without the Android prefix: "CAMERA" matches,
  // "android.permission.CAMERA" doesn't.
  return std::ranges::any_of(AndroidSensitivePermissions, [&](auto* known) { return permission == known; });
}
bool Handler::IsAndroidChinaMarket() {
  if (Platform::Current().System() != OperatingSystem::Android) return false;
  return QXBase::Instance().RuntimeCoreData.gameInformationData.region == QXBaseRegion::China || QXBaseLanguageManager::Instance().IsCurrentLanguageChinese();
}

void Handler::RequestPermission(std::shared_ptr<QXPermissionRequestData> request) {
  const std::string type = request->permissionData->permissionType;
  if (!permissionHelper) return QXPermissionLogger::Log("The permission " + type + " can't be requested yet.");
  // For example, IfRequired with "CAMERA" explains on an Android device whose language is Chinese,
  // but goes straight to the helper on iOS.
  const bool explains = request->showRationale == ShowRationaleType::Always ||
                        (request->showRationale == ShowRationaleType::IfRequired && ShouldShowRationale(type));
  if (!explains) return permissionHelper->RequestPermission(*request->permissionData);
  // The lambda shares ownership of the request, which keeps the permission's data alive until the
  // user answers.
  ShowRationale(request->rationale, request->nativePopup, [this, request, type](bool accepted) {
    if (accepted) permissionHelper->RequestPermission(*request->permissionData);
    else OnPermissionRequestDenied(type);
  });
}

void Handler::ShowRationale(const std::string& text, bool nativePopup, std::function<void(bool)> callback) {
  using Texts = QXPermissionDefaultRationale;
  // Option 1 of the native popup counts as acceptance, and each other option as refusal.
  if (nativePopup)
    return QX::NativeUtilities::Popup::QXNativePopup::ShowPopup("", text, Texts::AcceptText(), Texts::DeclineText(),
                                                                [callback](int option) { callback(option == 1); });
  QXGenericPopupManager::ShowPopup(QXGenericPopupConfiguration(text, Texts::AcceptText(), Texts::DeclineText(), HeaderIcons::Brollo_PointAt, "", true, false),
                                   QXGenericPopupManager::CloseCallback(std::move(callback)));
}

// The callback may be empty here. Its argument tells whether the user agreed to open the settings,
// not whether the permission was then given.
void Handler::ShowSettingsPopup(const std::string& permission, std::function<void(bool)> callback, bool nativePopup) {
  ShowRationale(QXPermissionDefaultRationale::SettingsText(permission), nativePopup, [this, callback](bool accepted) {
    if (accepted) ShowAppSettings();
    if (callback) callback(accepted);
  });
}

}  // namespace QX::Base
