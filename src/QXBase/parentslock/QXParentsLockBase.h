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

/// Translates what stands on the locks.
class QXBaseLanguageTextSnippetParentsLock : public QXBaseLanguageTextSnippet {
  NAMED(QXBaseLanguageTextSnippetParentsLock, QXBaseLanguageTextSnippet, "QX.Base.ParentsLock.QXBaseLanguageTextSnippetParentsLock")
 public:
  std::string GetModuleKey() const override { return "QXBase"; }
};

/// What all locks do: they ask for a grown-up aloud, pop up, shake at a wrong answer, and tell their one outcome. While
/// something moves they take no answers. A child who has come upon one gets back to the game by a tap beside it, or in a
/// minute without doing anything.
class QXParentsLockBase : public Component, public BackKey::Handler {
  DESCRIBED(QXParentsLockBase, Component, "QX.Base.ParentsLock.QXParentsLockBase")
 public:
  using ShowData = QXParentsLockDataManager::ShowData;
  static constexpr float Patience = 60;   ///< seconds
  static constexpr float ShakeDuration = 0.095f, DelayBeforeShakeDuration = 0.2f, ShakeOffset = 41;
  Ref<SceneObject> ScaleAnimationTarget;  ///< what pops up
  Ref<UIRect> FailedAnimationTarget;      ///< what shakes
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
  virtual void AddNumber(int /*digit*/) {}  ///< for locks that are answered by digits, also from a keyboard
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
  float untouched = 0;                    // seconds
  bool isInitialized = false, isUnlocked = false, isInteractable = true, isClosing = false;
  RoutineHandle closeOnSucceed, shake;
};

/// On the root of each lock's template, which holds it in two shapes.
class QXParentsLockOrientationSelector : public Component {
  DESCRIBED(QXParentsLockOrientationSelector, Component, "QX.Base.ParentsLock.QXParentsLockOrientationSelector")
 public:
  Ref<QXParentsLockBase> landscapeParentsLock, portraitParentsLock;
  QXParentsLockBase* Select() const;  ///< for how the screen stands; both are off then
};

}  // namespace QX::Base
