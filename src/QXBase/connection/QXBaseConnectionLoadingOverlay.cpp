/*
 * Shows a loading popup from the first data fetch until the connection state is set, and measures
 * how long the player could see it. The popup counts as visible only from OnReleaseStart on, so
 * Initialize must subscribe before that event is raised. Closing reports either the visible
 * seconds or that the popup was never seen. If the settings disable the screen, nothing is shown,
 * subscribed or reported.
 */
#include "QXBase/connection/QXBaseConnectionLoadingOverlay.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXLoadingPopup.h"
#include "QXBase/Single.h"
#include "QXBase/connection/QXBaseConnectionAnalyticsLogger.h"
#include "QXBase/connection/QXBaseConnectionTime.h"
#include "QXBase/proxies/QXBaseStarterProxyManager.h"

namespace QX::Base {
namespace {
constexpr const char* AccessPoint = "QXBaseConnectionLoadingOverlay";
}

QXBaseConnectionLoadingOverlay::~QXBaseConnectionLoadingOverlay() {
  if (Single<QXBaseStarterProxyManager>::Exists())
    QXBaseStarterProxyManager::Instance().OnReleaseStart.Remove(this, &QXBaseConnectionLoadingOverlay::HandleOnReleaseStart);
}

void QXBaseConnectionLoadingOverlay::Initialize() {
  isEnabled = QXBase::Instance().RuntimeCoreData.baseInformationData.showConnectionScreen;
  if (isEnabled) QXBaseStarterProxyManager::Instance().OnReleaseStart.Add(this, &QXBaseConnectionLoadingOverlay::HandleOnReleaseStart);
}

void QXBaseConnectionLoadingOverlay::ShowConnectionLoadingOverlay() {
  if (isEnabled) QXLoadingPopup::ShowPopup(AccessPoint);
}

// Unsubscribes at once, so that a later release can't move the start of the measurement. If the
// release comes at second 4 and the popup closes at second 9, 5 seconds are reported.
void QXBaseConnectionLoadingOverlay::HandleOnReleaseStart() {
  QXBaseStarterProxyManager::Instance().OnReleaseStart.Remove(this, &QXBaseConnectionLoadingOverlay::HandleOnReleaseStart);
  isVisible = true;
  visibleSince = time.ConnectionDuration();
}

void QXBaseConnectionLoadingOverlay::CloseConnectionLoadingOverlay() {
  if (!isEnabled) return;
  QXLoadingPopup::ClosePopup(AccessPoint);
  QXBaseStarterProxyManager::Instance().OnReleaseStart.Remove(this, &QXBaseConnectionLoadingOverlay::HandleOnReleaseStart);
  if (std::exchange(isVisible, false)) QXBaseConnectionAnalyticsLogger::LogConnectionScreenVisibleDuration(time.ConnectionDuration() - visibleSince);
  else QXBaseConnectionAnalyticsLogger::LogConnectionScreenNotSeen();
}

}  // namespace QX::Base
