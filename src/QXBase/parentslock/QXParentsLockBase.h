#pragma once
#include <functional>
#include <memory>

#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/parentslock/QXParentsLockAnalytics.h"
#include "QXBase/parentslock/QXParentsLockDataManager.h"
#include "engine/objects/Component.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/UIRect.h"

namespace QX::Base {

/// Translates the texts on the parents' locks.
class QXBaseLanguageTextSnippetParentsLock : public QXBaseLanguageTextSnippet {
  NAMED(QXBaseLanguageTextSnippetParentsLock, QXBaseLanguageTextSnippet, "QX.Base.ParentsLock.QXBaseLanguageTextSnippetParentsLock")
 public:
  std::string GetModuleKey() const override { return "QXBase"; }
};

/// The base of all parents' locks, which only grown-ups can open. A lock asks for a grown-up by voice, shakes after a wrong answer,
/// and reports its outcome once. It ignores input during animations. A child who got here by accident can leave by a tap beside the
/// panel or by waiting for a minute.
class QXParentsLockBase : public Component, public BackKey::Handler {
  DESCRIBED(QXParentsLockBase, Component, "QX.Base.ParentsLock.QXParentsLockBase")
 public:
  using ShowData = QXParentsLockDataManager::ShowData;
  static constexpr float Patience = 60;   ///< seconds without input after which the lock closes
  static constexpr float ShakeDuration = 0.095f, DelayBeforeShakeDuration = 0.2f, ShakeOffset = 41;
  Ref<SceneObject> ScaleAnimationTarget;  ///< the panel that grows when the lock is shown
  Ref<UIRect> FailedAnimationTarget;      ///< the part that shakes after a wrong answer
  float CloseDelayDuration = 0.4f, CloseDuration = 0.4f;
  Event<> OnParentsLockOpen, OnParentsLockPanelScaleFinished;
  Event<bool> OnParentsLockDestroy;

  void Show(QXParentsLockManager::StatusOutcome outcomeCallback, std::function<void()> onClose, ShowData showData);
  virtual void ForceClose();
  void OnCloseButtonPressed();
  bool IsInteractable() const { return isInteractable; }
  bool OnBack() override;
  void Update() override;
  void OnDestroy() override;
  virtual void AddNumber(int /*digit*/) {}  ///< called when a digit is entered, on the screen or by keyboard
  virtual void DeleteNumber() {}

 protected:
  virtual void Initialize();
  virtual std::unique_ptr<QXParentsLockAnalyticsBase> HandleOnInitialize() = 0;
  virtual void HandleOnShow();
  virtual void HandleOnPressAndroidBackButton();
  virtual void SetInteractable(bool on) { isInteractable = on; }
  void Close(bool unlocked);
  void DoFailedAnimation(std::function<void()> onCompleted);
  std::unique_ptr<QXParentsLockAnalyticsBase> AnalyticsHelper;
  ShowData showData;

 private:
  Routine CloseOnSucceed();
  Routine Shake(std::function<void()> onCompleted);
  void DoCloseActions(bool unlocked);
  QXParentsLockManager::StatusOutcome OnOutcomeCallback;
  std::function<void()> OnClose;
  float untouched = 0;                    // seconds since the last input
  bool isInitialized = false, isUnlocked = false, isInteractable = true, isClosing = false;
  RoutineHandle closeOnSucceed, shake;
};

/// Chooses the landscape or the portrait version of a parents' lock. The lock's template contains both.
class QXParentsLockOrientationSelector : public Component {
  DESCRIBED(QXParentsLockOrientationSelector, Component, "QX.Base.ParentsLock.QXParentsLockOrientationSelector")
 public:
  Ref<QXParentsLockBase> landscapeParentsLock, portraitParentsLock;
  QXParentsLockBase* Select() const;  ///< deactivates both, and returns the one that fits the screen
};

}  // namespace QX::Base
