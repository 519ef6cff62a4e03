#pragma once
#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/ModuleInstance.h"
#include "QXCrossPromotion3/CP3Data.h"

namespace QX::CrossPromotion3 {

class CP3PanelBase;

/// The panel on the title screen that advertises the maker's other apps. The list of apps comes from the backend.
class QXCrossPromotion3 : public IQXBaseModuleProxy {
 public:
  static constexpr const char *ClassName = "QXCrossPromotion3", *ModuleKey = "QXCrosspromotion3", *APIVersion = "1";
  static QXCrossPromotion3& Instance() { return ModuleInstance<QXCrossPromotion3>::Get(); }
  ~QXCrossPromotion3() override;
  // Called by the title screen. They do nothing until the module is initialised.
  void AnimateIn() { Animate(true, false); }
  void AnimateInInstantly() { Animate(true, true); }
  void AnimateOut() { Animate(false, false); }
  void AnimateOutInstantly() { Animate(false, true); }

  void Initialize() override;
  void Launch() override;
  std::string GetModuleKey() const override { return ModuleKey; }
  /// True while a tap on an advertised app shows the parents' lock.
  bool IsModuleOnScreen() const override { return isOnScreen; }

 private:
  void Animate(bool in, bool instantly);
  void DataManagerOnDataLoaded(const CP3Icons& icons);
  void OnParentsLockOpened() { SetOnScreen(true); }
  void OnParentsLockClosed() { SetOnScreen(false); }
  void SetOnScreen(bool on);
  bool initialized = false, isOnScreen = false;
  std::unique_ptr<CP3DataManager> dataManager;
  Ref<CP3PanelBase> uiPanel;
  ModuleInstance<QXCrossPromotion3> instance{this};
};

}  // namespace QX::CrossPromotion3
