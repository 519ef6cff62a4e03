#pragma once
#include "QXBase/parentslock/QXParentsLockBase.h"

namespace QX::Base {

/// Puts one lock on the screen and hands back how it ended.
class QXParentsLockController {
 public:
  Event<> OnParentsLockOpen;
  Event<bool> OnParentsLockDestroy;
  std::function<void()> OnParentsLockPanelScaleFinished;
  bool IsActiveAndVisible = false;  ///< also while the outcome is told
  void Show(QXParentsLockDataManager::ShowData showData, QXParentsLockManager::StatusOutcome callback);
  void ForceClose();

 private:
  void HandleOnOpen();
  void HandleOnDestroy(bool unlocked);
  void HandleOnScaleFinished() { if (OnParentsLockPanelScaleFinished) OnParentsLockPanelScaleFinished(); }
  Ref<QXParentsLockBase> currentParentsLock;
};

}  // namespace QX::Base
