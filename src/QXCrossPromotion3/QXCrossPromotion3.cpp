/*
 * Connects the cross promotion panel with its data and with the parents' lock. Initialize builds
 * the panel and the data manager, and from then on loaded icons flow from the data manager through
 * DataManagerOnDataLoaded into the panel. The parents' lock events go to SetOnScreen, which stores
 * the state and publishes it. Launch uses the data manager directly, so Initialize has to come
 * first.
 */
#include "QXCrossPromotion3/QXCrossPromotion3.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/data/QXBaseData.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/ui/Screens.h"
#include "QXCrossPromotion3/CP3GooglePanel.h"
#include "QXCrossPromotion3/CP3PlatformHelperManager.h"

namespace QX::CrossPromotion3 {

void QXCrossPromotion3::Initialize() {
  instance.Set();
  auto& record = QXBase::Instance().RuntimeCoreData.crossPromotion3InformationData;
  record.apiVersion = APIVersion;
  CP3Logger::Log(ClassName, "Initializing " + record.version);
  auto& helpers = CP3PlatformHelperManager::Instance();
  helpers.Initialize();
  helpers.OnParentsLockOpened.AddOnce(this, &QXCrossPromotion3::OnParentsLockOpened);
  helpers.OnParentsLockClosed.AddOnce(this, &QXCrossPromotion3::OnParentsLockClosed);
  const bool isGoogle = QXBaseRuntimePlatformHelper::IsCurrentPlatform<Base::Runtime::Platforms::Google>();
  uiPanel = MakeScreen<CP3PanelBase>(isGoogle ? "CP3GooglePanel" : "CP3Panel");
  if (uiPanel) uiPanel->Initialize();
  dataManager = std::make_unique<CP3DataManager>();
  // Subscribed before dataManager->Initialize below, so data that arrives during that call still
  // reaches the panel.
  dataManager->OnDataLoaded.Add(this, &QXCrossPromotion3::DataManagerOnDataLoaded);
  // Stays false when MakeScreen gave no panel, and Animate then returns without doing anything.
  initialized = uiPanel;
  dataManager->Initialize();
  QXBaseLanguageManager::Instance().LoadModuleLanguage(ModuleKey, [] {
    QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Publish(ModuleKey);
  });
}

QXCrossPromotion3::~QXCrossPromotion3() {
  // Initialize creates the data manager after adding the lock handlers, so without one there are
  // no handlers to remove.
  if (!dataManager) return;
  CP3PlatformHelperManager::Instance().OnParentsLockOpened.RemoveAll(this);
  CP3PlatformHelperManager::Instance().OnParentsLockClosed.RemoveAll(this);
}

void QXCrossPromotion3::Launch() {
  dataManager->HandleModuleLaunched();
  QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Publish(ModuleKey);
}

void QXCrossPromotion3::DataManagerOnDataLoaded(const CP3Icons& icons) {
  CP3Logger::Log(ClassName, "CP3 data loaded");
  if (uiPanel) uiPanel->RefreshPanel(icons);
}

void QXCrossPromotion3::Animate(bool in, bool instantly) {
  if (!initialized || !uiPanel) return;
  if (in) uiPanel->TryAnimateInPanel(instantly);
  else uiPanel->TryAnimateOutPanel(instantly);
}

void QXCrossPromotion3::SetOnScreen(bool on) {
  isOnScreen = on;
  QXBaseEventAggregator::GetEvent<OnModuleOnScreenEvent>().Publish(ModuleKey, on);
}

}  // namespace QX::CrossPromotion3
