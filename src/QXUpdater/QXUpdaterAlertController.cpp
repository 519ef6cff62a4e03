/*
 * Shows the update alert and acts on the answer. ShowAlert keeps the alert in shown, because the
 * answer comes back later as a bare number in text form. HandleOnAlertClosed turns this into a
 * button: Okay leads through the parents' lock to the shop, while Cancel ends the game if the
 * update is required. Analytics events record that the alert was requested and which button was
 * tapped.
 */
#include "QXUpdater/QXUpdaterAlertController.h"

#include <cstdlib>

#include "QXAnalytics/QXAnalytics.h"
#include "QXBase/QXNativePopup.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/utilities/IsBlank.h"
#include "QXBase/utilities/OpenStoreAddress.h"
#include "QXUpdater/QXUpdater.h"
#include "engine/platform/Platform.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

void LogEvent(const char* name, const TextParameters& parameters = {}) {
  Analytics::QXAnalytics::Instance().Flurry.LogEvent(name, parameters);
}
void LogTap(const char* button) { LogEvent(QXUpdaterConstants::EventTap, {{QXUpdaterConstants::EventTapButtonParam, button}}); }

}  // namespace

void QXUpdaterAndroidAlerter::ShowAlert(const QXUpdaterData::AlertData& alert) {
  if (alert.hasTwoButtons)
    Platform::Current().CallPlugin("QXUpdaterAlert", "_QXUpdaterShowAlertTwoButtons", {alert.title, alert.message, alert.buttonOkay, alert.buttonCancel});
  else Platform::Current().CallPlugin("QXUpdaterAlert", "_QXUpdaterShowAlertOneButton", {alert.title, alert.message, alert.buttonOkay});
}

void QXUpdaterDesktopAlerter::ShowAlert(const QXUpdaterData::AlertData& alert) {
  // The updater is looked up when the answer comes, as it may be gone by then.
  const auto tell = [](bool yes) { if (auto* updater = QXUpdater::Instance()) updater->OnAlertClosed(yes ? "0" : "1"); };
  // With a single button, closing the message counts as yes and sends "0".
  if (alert.hasTwoButtons) QXNativePopup::DisplayDialog(alert.title, alert.message, alert.buttonOkay, alert.buttonCancel, tell);
  else QXNativePopup::DisplayMessage(alert.title, alert.message, alert.buttonOkay, [tell] { tell(true); });
}

void QXUpdaterAlertController::Initialize() {
  // In the Editor nativeAlerter stays null, so ShowAlert logs its event but displays nothing.
  if (Platform::Current().InstallationKind() == Installation::Editor) return;
  const auto system = Platform::Current().System();
  if (system == OperatingSystem::IOS) nativeAlerter = std::make_unique<QXUpdaterIOSAlerter>();
  else if (system == OperatingSystem::Android) nativeAlerter = std::make_unique<QXUpdaterAndroidAlerter>();
  else nativeAlerter = std::make_unique<QXUpdaterDesktopAlerter>();
  nativeAlerter->Initialize();
}

void QXUpdaterAlertController::ShowAlert(const QXUpdaterData::AlertData& alert) {
  // Stored before the alerter runs, as handling the answer depends on it.
  shown = alert;
  LogEvent(QXUpdaterConstants::EventSeen);
  if (nativeAlerter) nativeAlerter->ShowAlert(alert);
}

void QXUpdaterAlertController::HandleOnAlertClosed(const std::string& alertValue) {
  const int button = std::atoi(alertValue.c_str());  // text that is no number becomes 0, which means yes
  // The numbers follow the order of AlertButton: "0" is Okay and "1" is Cancel. Another number,
  // such as "2", does nothing.
  if (button == int(AlertButton::Cancel)) {
    QXUpdater::Log("Cancel button tapped.");
    LogTap("Cancel");
    QuitIfRequired(shown.isRequired);
  } else if (button == int(AlertButton::Okay)) {
    QXUpdater::Log("Okay button tapped.");
    LogTap("Okay");
    OpenStore();
  }
}

void QXUpdaterAlertController::OpenStore() {
  if (IsBlank(shown.appStoreUrl)) return QXUpdater::LogWarning("App Store url is empty. Skipping.");
  // The lambda holds its own alert, so one shown while the lock is open can't change the address
  // or the required flag.
  QXParentsLockManager::Show([alert = shown](bool passed) {
    if (passed) OpenStoreAddress(alert.appStoreUrl);
    // Runs even if the lock wasn't passed, so a required update still ends the game. It comes
    // last, so that the shop's address is opened before quitting.
    QuitIfRequired(alert.isRequired);
  });
}

// Static, so the lambda in OpenStore can call it without holding on to the controller.
void QXUpdaterAlertController::QuitIfRequired(bool isRequired) {
  QXUpdater::Log(isRequired ? "Update is mandatory. Quitting." : "Update is not mandatory.");
  if (isRequired) Loop::Quit();
}

}  // namespace QX::Base
