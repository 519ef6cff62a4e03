/*
 * Receives the backend's update data, keeps the last readable version and tells listeners when it
 * holds a valid alert. The proxy creates the component, whose Initialize subscribes to the data
 * event. HandleOnDataReceived then sets the flags, ShowAlert hands the core alert to
 * alertController, and the answer comes back through OnAlertClosed.
 */
#include "QXUpdater/QXUpdater.h"

#include "QXBase/QXBase.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/utilities/IsBlank.h"
#include "QXUpdater/QXUpdaterAlertController.h"
#include "QXUpdater/QXUpdaterProxy.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {
namespace {
constexpr const char* Tag = "<color=magenta>QXUpdater</color>";
// Largest size of the backend's data in bytes. It only contains two short messages.
constexpr size_t LongestData = 64 << 10;
}

// Defined here because the unique_ptr needs the complete type of QXUpdaterAlertController, which
// the header only declares.
QXUpdater::QXUpdater() = default;
QXUpdater::~QXUpdater() = default;

void QXUpdater::Describe(Description& d) {
  Component::Describe(d);
  d("OnAlertClosed", &QXUpdater::OnAlertClosed);
}

void QXUpdater::Log(const std::string& message) { QXLogger::Log(Tag, message); }
void QXUpdater::LogWarning(const std::string& message) { QXLogger::LogWarning(Tag, message); }

void QXUpdater::Initialize() {
  if (instance) return LogWarning("Already initialized. Cannot initialize twice.");
  QXBase::Instance().RuntimeCoreData.updaterInformationData.apiVersion = QXUpdaterConstants::ApiVersion;
  QXBaseEventAggregator::GetEvent<OnUpdaterReceiveDataEvent>().Subscribe(this, &QXUpdater::HandleOnDataReceived);
  instance = this;
  alertController = std::make_unique<QXUpdaterAlertController>();
  alertController->Initialize();
  Log("Well initialized!");
}

void QXUpdater::OnDestroy() {
  QXBaseEventAggregator::GetEvent<OnUpdaterReceiveDataEvent>().Unsubscribe(this, &QXUpdater::HandleOnDataReceived);
}

void QXUpdater::HandleOnDataReceived(std::string json) {
  // The limit is 64 * 1024 = 65536 bytes. A text of exactly this size is still accepted.
  if (IsBlank(json) || json.size() > LongestData) return LogWarning("Data is corrupted.");
  Log("Processing data.");
  auto received = QXUpdaterData::FromText(json);
  if (!received) return;  // the older data stays valid
  data = std::move(received);
  // The version is recorded even if neither alert passes its validation below.
  QXBase::Instance().RuntimeCoreData.updaterInformationData.cmsDataVersion = data->cmsDataVersion;
  if (QXUpdaterDataValidator::ValidateCoreData(*data)) {
    // Set before the event, so that a listener can call ShowAlert straight from its handler.
    isAlertPending = true;
    OnAlertPending();
  }
  // Checked apart from the core alert, so the same data can raise both events.
  if (QXUpdaterDataValidator::ValidateGameCustomisableData(*data)) {
    hasGameCustomisableAlert = true;
    OnGameCustomisableAlertReceived();
  }
}

void QXUpdater::ShowAlert() {
  if (!isAlertPending) return LogWarning("There is no alert pending.");
  isAlertPending = false;
  Log("Showing an alert.");
  // The flag is only set once data has been stored, and data is never emptied again, so there is a
  // value to read here.
  alertController->ShowAlert(data->core);
}

void QXUpdater::OnAlertClosed(const std::string& alertValue) {
  Log("Native alert closed with value: " + alertValue);
  alertController->HandleOnAlertClosed(alertValue);
}

std::optional<QXUpdaterData::AlertData> QXUpdater::GameCustomisableAlert() const {
  // Empty until the first data has been read. The result doesn't tell whether the alert passed its
  // validation.
  return data ? std::optional(data->gameCustomisable.Copy()) : std::nullopt;
}

void QXUpdaterProxy::Initialize() {
  if (QXUpdater::IsInitialized()) return;
  auto* home = SceneObject::Create("QXUpdater");
  home->KeepAcrossScenes();
  home->Add<QXUpdater>()->Initialize();
  QXBaseReadyModule::Initialize();
}

}  // namespace QX::Base
