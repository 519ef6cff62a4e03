#pragma once
#include "QXBase/parentslock/QXParentsLockBase.h"

namespace QX::Base {

/// Shows one parents' lock at a time, and reports whether it was unlocked.
class QXParentsLockController {
 public:
  Event<> OnParentsLockOpen;
  Event<bool> OnParentsLockDestroy;
  std::function<void()> OnParentsLockPanelScaleFinished;
  bool IsActiveAndVisible = false;  ///< stays true until the lock's object is destroyed
  void Show(QXParentsLockDataManager::ShowData showData, QXParentsLockManager::StatusOutcome callback);
  void ForceClose();

 private:
  void HandleOnOpen();
  void HandleOnDestroy(bool unlocked);
  void HandleOnScaleFinished() { if (OnParentsLockPanelScaleFinished) OnParentsLockPanelScaleFinished(); }
  Ref<QXParentsLockBase> currentParentsLock;
};

}  // namespace QX::Base
